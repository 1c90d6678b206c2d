// Roots of one, exp(-2*pi*i*m/n) or for the way back their conjugates, as the passes want them. Before they are scaled
// or rounded to floats, both parts are off by less than 1e-16.
#pragma once

#include "dft/engine/passes/direction.h"
#include "dft/engine/passes/pass.h"

namespace qbr::dft::engine {

// Lane l of turn j belongs to m = start + l*start_lane + j*(step + l*step_lane). Start and step are whole numbers from
// 0 to n-1 in every lane.
struct progression {
  double start, start_lane, step, step_lane;
};
template <class R>
void make_turns(turn<R>* t, int count, progression m, double n, direction way, R scale = 1);

// Turn j belongs to m = j*step.
template <class R>
void make_turns(common_turn<R>* t, int count, double step, double n, direction way);

// exp(-pi*i*j*j/n) for j < count <= n.
template <class R>
void make_chirp(complex<R>* x, int n, int count, direction way);

}  // namespace qbr::dft::engine
