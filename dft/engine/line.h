// The discrete Fourier transform of one line of neighbours, of any length.
#pragma once

#include "dft/engine/passes/short_rows.h"
#include "dft/engine/prime_line.h"
#include "dft/engine/strand.h"

namespace qbr::dft::engine {

template <class R>
class line {
 public:
  using element = complex<R>;

  // Prepares transforms of n >= 1 numbers, each multiplied by `scale`. False if memory is missing.
  bool plan(int n, direction way = direction::forward, R scale = 1);

  // `to` may be `from`; else they must not overlap, and `from` stays as it is. False if there is no memory for the work
  // area. A plan never changes, so that any number of threads may use it.
  bool run(const element* from, element* to) const {
    if (!whole_ || scale_ != 1) return run_with_work(from, to);
    whole_(from, to, sign_, 1, 0, 0);
    return true;
  }
  // `count` lines, each at its distance from the last, in a work area of the caller's: work_elements() numbers at a
  // multiple of 64 bytes. `to` may be `from` if the distances agree.
  void run(int count, const element* from, int from_distance, element* to, int to_distance, element* work) const;

  int length() const { return n_; }
  size_t work_elements() const { return work_elements_ * lines_together(); }

 private:
  using road = void (line::*)(const element* from, element* to, element* work) const;

  // How many lines go through both passes together.
  int lines_together() const { return first_ && rows_ <= 16 ? 32 / rows_ : 1; }
  bool run_with_work(const element* from, element* to) const;
  bool plan_passes(int first, int last);
  bool plan_last(int rows, int last);
  bool plan_strand(strand_factors, int last);
  bool plan_long(strand_factors down, int columns);
  bool plan_plane(int rows, int columns);
  bool plan_chirp();
  bool make_sweep_turns();
  size_t area_of_strands() const;
  size_t area_of_lines() const;
  void run_rows(rows_function<R>, int count, const element* from, int from_distance, element* to,
                int to_distance) const;
  void run_two_passes(int count, const element*, int, element*, int, element*) const;
  void run_three_passes(const element*, element*, element*) const;
  void run_long(const element*, element*, element*) const;
  void run_doubles(const element*, element*, element*) const;
  void run_plane(const element*, element*, element*) const;
  void run_chirp(const element*, element*, element*) const;
  void run_prime(const element*, element*, element*) const;

  road road_ = nullptr;  // for one line at a time; two passes and short lines have their own
  direction way_{};
  int n_ = 0;
  R scale_ = 1;
  size_t work_elements_ = 0;

  int rows_ = 0, columns_ = 0;  // n = rows * columns, both more than 1
  // Short lines: in one row of steps, and for several lines the same side by side, which suits more lengths.
  rows_function<R> whole_ = nullptr, side_by_side_ = nullptr;
  R sign_ = 1;
  pass_function<R> first_ = nullptr, last_ = nullptr;
  pass columns_pass_{}, rows_pass_{};
  table<turn<R>> turns_, turns_of_middle_;
  strand<R> down_, across_;

  // Of a very long line: the transform along its rows. Of a chirp: the transform of the convolution, exp(-pi*i*j*j/n),
  // and what the spectrum of its conjugate is conjugate to.
  kept<line> there_;
  table<element> chirp_, spectrum_;
  kept<prime_line<R>> prime_;
  kept<line<double>> doubles_;
};

}  // namespace qbr::dft::engine
