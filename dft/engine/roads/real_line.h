// The transform of lines of real numbers: the half of its spectrum that the other half follows from, and back.
#pragma once

#include "dft/engine/passes/short_real_lines.h"
#include "dft/engine/roads/road.h"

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
    else if (road_->work_elements() > 0) return run_with_work(from, to);
    else road_->run(from, to, nullptr);
    return true;
  }
  // `count` lines, each at its distance from the last, in real numbers, in a work area of the caller's.
  void run(int count, const R* from, int from_distance, R* to, int to_distance, complex<R>* work) const;

  // A single line, which threads share if it is long.
  void run_shared(const R* from, R* to, complex<R>* work, const team& helpers) const {
    if (road_) road_->run_shared(from, to, work, helpers);
    else run(1, from, 0, to, 0, work);
  }

  int length() const { return n_; }
  size_t work_elements() const { return road_ ? road_->work_elements() : 0; }

 private:
  bool run_with_work(const R* from, R* to) const;

  int n_ = 0;
  real_lines_function<R> whole_ = nullptr;  // for short lines, of which some need turns
  table<turn<R>> turns_;
  kept<road<R>> road_;  // for all others
};

}  // namespace qbr::dft::engine
