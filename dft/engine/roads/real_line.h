// The transform of lines of real numbers: the half of its spectrum that the other half follows from, and back.
#pragma once

#include "dft/engine/passes/real_pass.h"
#include "dft/engine/passes/short_real_lines.h"
#include "dft/engine/roads/chirp.h"
#include "dft/engine/roads/line.h"
#include "dft/engine/roads/sums.h"

namespace qbr::dft::engine {

template <class R>
class real_line {
 public:
  // Prepares transforms of n >= 1 numbers: forward from n real numbers to outputs 0 .. n/2, backward from there to real
  // numbers. False if memory is missing.
  bool plan(int n, direction way);

  // Parts of complex numbers are neighbours. Backward the imaginary parts of outputs 0 and n/2 count as zero. Both may
  // start at the same address; else they must not overlap, and `from` stays as it is. False if there is no memory for
  // the work area. A plan never changes.
  bool run(const R* from, R* to) const {
    if (whole_) whole_(turns_, from, 0, to, 0, 1);
    else if (work_elements_ > 0) return run_with_work(from, to);
    else (this->*road_)(from, to, nullptr);
    return true;
  }
  // `count` lines, each at its distance from the last, in real numbers, in a work area of the caller's.
  void run(int count, const R* from, int from_distance, R* to, int to_distance, complex<R>* work) const;

  int length() const { return n_; }
  size_t work_elements() const { return work_elements_; }

 private:
  using element = complex<R>;
  using road = void (real_line::*)(const R* from, R* to, element* work) const;

  // Rows of the cheapest two passes, or 0 if none cost less than that.
  static int rows_of_passes(int n, double least);
  bool run_with_work(const R* from, R* to) const;
  bool plan_turns(int rows, int together, int last);
  bool plan_passes(int first, int last);
  void passes_there(const R*, R*, element*) const;
  void passes_back(const R*, R*, element*) const;
  bool plan_halves();
  void halves_there(const R*, R*, element*) const;
  void halves_back(const R*, R*, element*) const;
  void sums_there(const R* from, R* to, element*) const { sums_.run_real(from, to); }
  void sums_back(const R* from, R* to, element*) const { sums_.run_to_real(from, to); }
  bool plan_chirp();
  void chirp_there(const R*, R*, element*) const;
  void chirp_back(const R*, R*, element*) const;
  bool plan_powers(int length);
  void convolve(element* work) const;
  void powers_there(const R*, R*, element*) const;
  void powers_back(const R*, R*, element*) const;
  bool plan_parts();
  void turn_parts(element*) const;
  void parts_there(const R*, R*, element*) const;
  void parts_back(const R*, R*, element*) const;

  int n_ = 0;
  direction way_{};
  size_t work_elements_ = 0;
  real_lines_function<R> whole_ = nullptr;  // or else:
  road road_ = nullptr;
  int first_ = 0, last_ = 0;  // n = first * last
  real_passes<R> columns_{}, rows_{};
  odd_sums<R> sums_;
  chirp_convolution<R> chirp_;
  line<R> line_;  // of half as many complex numbers
  kept<real_line> part_, part_back_;
  table<element> spectrum_;
  table<int> powers_;
  pass_function<R> join_parts_ = nullptr;
  pass steps_{};
  table<turn<R>> turns_;
};

}  // namespace qbr::dft::engine
