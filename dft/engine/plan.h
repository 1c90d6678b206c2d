// What transforms lines of one length, whichever that is, not scaled. Everybody in this module transforms lines through
// a plan; the roads that it can choose from are in dft/engine/roads/.
#pragma once

#include <memory>

#include "dft/engine/passes/direction.h"
#include "dft/engine/roads/lines.h"
#include "dft/engine/team.h"
#include "frame/records/dft.h"
#include "simd/element.h"

namespace qbr::dft {

// What a plan is for. Each use takes the time of a few transforms to prepare; the last one makes complex lines side by
// side quicker.
enum { complex_forward = 1, complex_backward = 2, real_forward = 4, real_backward = 8, all_uses = 15, many_lines = 16 };

template <class R>
class plan {
 public:
  // n >= 1. False if there is no memory, here and below. Whoever plans for a single run names what it needs.
  bool prepare(int n, int uses = all_uses);

  // Input and output may be the same array; else they don't overlap, and the input stays as it is. Many threads may
  // share one plan.
  bool run(direction, const complex<R>* from, complex<R>* to) const;
  bool run(direction, const R* re, const R* im, R* to_re, R* to_im) const;
  // Threads share the steps of a long line, here and below: those of a single one.
  bool run(direction, const complex<R>* from, complex<R>* to, const team&) const;
  // Many lines at once, with steps and distances not less than 0. Both places are the same, or they share no memory.
  bool run(direction, int count, const engine::lines<const R>& from, const engine::lines<R>& to) const;
  // Zeros of a spectrum are written, and may hold anything on the way back.
  bool run_real(const R* from, R* spectrum, packing) const;
  bool run_to_real(const R* spectrum, R* to, packing) const;
  // Rows of reals at a distance from each other, to their spectra or back. Both arrays are the same, with one distance,
  // or they share no memory.
  bool run_rows(direction, packing, int count, const R* from, int from_distance, R* to, int to_distance,
                const team& = {}) const;

 private:
  template <direction>
  bool run_packed(packing, int count, const R* from, int from_distance, R* to, int to_distance, const team&) const;
  template <direction>
  bool run_packed_line(packing, const R* from, R* to) const;

  struct lines;
  struct release {
    void operator()(lines*) const;
  };

  int n_ = 0;
  std::unique_ptr<lines, release> lines_;
};

}  // namespace qbr::dft
