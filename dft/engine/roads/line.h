// The discrete Fourier transform of one line of neighbours, of any length.
#pragma once

#include "dft/engine/roads/last_pass.h"
#include "dft/engine/roads/road.h"
#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

template <class R>
class line {
 public:
  using element = complex<R>;

  // Prepares transforms of n >= 1 numbers, each multiplied by `scale`. False if memory is missing.
  bool plan(int n, direction way = forward, R scale = 1);

  // `to` may be `from`; else they must not overlap, and `from` stays as it is. False if there is no memory for the work
  // area. A plan never changes, so that any number of threads may use it.
  bool run(const element* from, element* to) const {
    if (!alone_) return run_with_work(from, to);
    alone_(steps_, from, to, 1, 0, 0);
    return true;
  }
  // `count` lines, each at its distance from the last, in a work area of the caller's: work_elements() numbers at a
  // multiple of 64 bytes. `to` may be `from` if the distances agree.
  void run(int count, const element* from, int from_distance, element* to, int to_distance, element* work) const;
  // A single line, which threads share if it is long.
  void run_shared(const element* from, element* to, element* work, const team& helpers) const {
    if (road_) road_->run_shared(from, to, work, helpers);
    else run(1, from, 0, to, 0, work);
  }

  int length() const { return n_; }
  // What both passes transform, if there are two.
  strand_factors factors() const { return rows_ ? strand_factors{rows_, n_ / rows_} : strand_factors{}; }
  size_t work_elements() const {
    return road_ ? road_->work_elements() : first_ ? rows_ * pitch<R> * lines_together() : 0;
  }

 private:
  // How many lines go through both passes together.
  int lines_together() const { return rows_ > 0 && rows_ <= 16 ? 32 / rows_ : 1; }
  bool run_with_work(const element* from, element* to) const;
  void run_rows(int count, const element* from, int from_distance, element* to, int to_distance) const;
  void run_two_passes(int count, const element*, int, element*, int, element*) const;

  int n_ = 0;
  R scale_ = 1;
  // Short lines are one row of steps. A single one of some dozen numbers takes both passes in one function.
  pass_function<R> whole_ = nullptr, alone_ = nullptr;  // the latter only without a scale
  pass steps_{};
  // Others in the first cache take two passes: n = rows * columns.
  int rows_ = 0;
  pass_function<R> first_ = nullptr;
  pass columns_{};
  last_pass<R> last_;
  kept<road<complex<R>>> road_;  // for all others
};

}  // namespace qbr::dft::engine
