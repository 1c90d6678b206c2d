// The rows of a triangular solve on several threads.
//
// They are cut into short segments, and these belong to strips, one for each thread: in a grid whose lines follow each
// other, a strip is a part of every line, so that what a segment reads was mostly solved by its own thread. Who works
// on a strip solves one segment after the other, each as soon as the other strips are far enough. Every row is summed
// up as ever, whoever does it.
#pragma once

#include <atomic>

#include "core/sparse/matrix.h"

namespace qbr::sparse {

constexpr int most_strips = 16;

// In the order of the strips, and in each of them in the order of the solve.
struct segment {
  int32_t first, last;          // rows
  int32_t needed[most_strips];  // how many segments of each strip have to be solved before
};

struct strip_plan {
  int32_t strips;
  int32_t first[most_strips + 1];  // segment of each strip
  segment segments[1];             // and more
};

// Null where threads would gain nothing, or without memory. The rows' entries lie before the diagonal, seen in the
// order of the solve: upwards if `up`.
strip_plan* plan_strips(int rows, const int32_t* start, const int32_t* column, bool up);

// One solve. Solve(first, last) works on rows all of whose entries are final.
template <class Solve>
class strip_run {
 public:
  strip_run(const strip_plan& plan, const Solve& solve) : plan_(plan), solve_(solve) {}

  void run() {
    run_pieces(plan_.strips, [this](int s) { reach(s, segments_in(s)); });
    if (!stuck_) return;
    stuck_ = false;
    for (int s = 0; s < plan_.strips; ++s) reach(s, segments_in(s));
  }

 private:
  struct alignas(64) progress {
    std::atomic<int> solved{0};
    std::atomic<bool> taken{false};
  };

  // Some 0.2 ms: only a thread that lost its processor to another program is so late. Then the others go home, for
  // every step would wait for one that has none, and the caller finishes alone.
  static constexpr int patience = 10000;

  int segments_in(int strip) const { return plan_.first[strip + 1] - plan_.first[strip]; }

  // Waits until so many segments of the strip are solved; false if it gives up. While nobody is at them the caller
  // solves them: a strip's own thread may come late or never. What a segment needs lies before it, so somebody can
  // always go on.
  bool reach(int strip, int wanted) {
    progress& p = progress_[strip];
    for (int tries = 0; p.solved.load(std::memory_order_acquire) < wanted; ++tries) {
      if (tries == patience) stuck_ = true;
      if (stuck_.load(std::memory_order_relaxed)) return false;
      if (p.taken.load(std::memory_order_relaxed) || p.taken.exchange(true, std::memory_order_acquire)) {
        __builtin_ia32_pause();
        continue;
      }
      work(strip, wanted);
      p.taken.store(false, std::memory_order_release);
    }
    return true;
  }

  void work(int strip, int wanted) {
    int known[most_strips]{};
    std::atomic<int>& solved = progress_[strip].solved;
    for (int i = solved.load(std::memory_order_relaxed); i < wanted; ++i) {
      const segment& s = plan_.segments[plan_.first[strip] + i];
      for (int other = 0; other < plan_.strips; ++other)
        if (s.needed[other] > known[other]) {
          if (!reach(other, s.needed[other])) return;
          known[other] = progress_[other].solved.load(std::memory_order_acquire);
        }
      solve_(s.first, s.last);
      solved.store(i + 1, std::memory_order_release);
    }
  }

  const strip_plan& plan_;
  const Solve& solve_;
  std::atomic<bool> stuck_{false};
  progress progress_[most_strips];
};

}  // namespace qbr::sparse
