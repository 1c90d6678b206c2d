/*
 * Computes roots of one four at a time in doubles and writes them as turns for the lanes, as
 * common turns or as a chirp. The index of each root advances by addition alone, wrapped to stay
 * below a whole turn, so whole numbers remain exact however long the table. Scaling and rounding
 * to R come last.
 */
#include "dft/engine/passes/roots.h"

#include "simd/angles.h"

namespace qbr::dft::engine {

namespace {

using four = vec<double, 4>;

QBR_INLINE four all(double v) {
  return broadcast<4>(v);
}
// x + y with both in 0 .. n-1, without a whole turn.
QBR_INLINE four wrapped_sum(four x, four y, double n) {
  const four sum = x + y;
  // The sum is below 2*n, so one subtraction is enough.
  return select<four>(sum >= all(n), sum - all(n), sum);
}

// Finds four roots at a time.
class roots {
 public:
  roots(double n, direction way) : turn_(n), backward_(way == backward) {}

  QBR_INLINE complex<four> operator()(four m) const {
    const auto [c, s] = turn_(m);
    return {c, backward_ ? s : -s};
  }

 private:
  circle turn_;
  bool backward_;
};

}  // namespace

template <class R>
QBR_PASS void make_turns(turn<R>* t, int count, progression m, double n, direction way, R scale) {
  constexpr int w = wide<R>, together = 4 / w;  // turns at a time
  const roots root(n, way);
  const four lane = w == 2 ? four{0, 1, 0, 1} : four{0, 1, 2, 3};
  four step = all(m.step) + lane * all(m.step_lane), at = all(m.start) + lane * all(m.start_lane);
  // Two turns share the vector here, so its upper half starts one step ahead and the step doubles.
  // With start 0, step 0, step_lane 1 and n = 8, at is {0, 0, 0, 1}, then {0, 2, 0, 3}.
  if constexpr (together == 2) {
    at = join(lower_half(at), upper_half(wrapped_sum(at, step, n)));
    step = wrapped_sum(step, step, n);
  }
  for (int j = 0; j < count; j += together, at = wrapped_sum(at, step, n)) {
    auto [c, s] = root(at);
    if constexpr (together == 2) {
      c *= all(scale), s *= all(scale);
      store(&t[j].factors[0].re, __builtin_shufflevector(c, s, 0, 4, 1, 5));
      // With an odd count the last pair has only one turn, and a second store would write past the
      // array.
      if (j + 1 == count) break;
      store(&t[j + 1].factors[0].re, __builtin_shufflevector(c, s, 2, 6, 3, 7));
    } else {
      const auto cosines = __builtin_convertvector(c * all(scale), vec<float, 4>);
      const auto sines = __builtin_convertvector(s * all(scale), vec<float, 4>);
      store(&t[j].factors[0].re, __builtin_shufflevector(cosines, sines, 0, 4, 1, 5, 2, 6, 3, 7));
    }
  }
}

template <class R>
QBR_PASS void make_turns(common_turn<R>* t, int count, double step, double n, direction way) {
  const roots root(n, way);
  four at{0, step, 0, 0};
  four steps = all(step);
  // With step 3 and n = 8, steps is 6, at becomes {0, 3, 6, 1}, steps becomes 4, and the next four
  // are {4, 7, 2, 5}.
  steps = wrapped_sum(steps, steps, n);
  at = join(lower_half(at), lower_half(wrapped_sum(at, steps, n)));
  steps = wrapped_sum(steps, steps, n);
  for (int j = 0; j < count; j += 4, at = wrapped_sum(at, steps, n)) {
    const auto [c, s] = root(at);
    for (int l = 0; l < 4 && j + l < count; ++l) t[j + l] = {R(c[l]), 0, {R(-s[l]), R(s[l])}};
  }
}

template <class R>
QBR_PASS void make_chirp(complex<R>* x, int n, int count, direction way) {
  // The chirp is root j*j of 2*n, so squares count modulo 2*n.
  const roots root(2.0 * n, way);
  // j*j and what it grows by in four steps, 8*j + 16.
  const double turn = 2.0 * n;
  // Growth is 2*j + 1, the gap to the next square. For n = 5 the squares run 0, 1, 4, 9, 6.
  double square = 0, growth = 1;
  for (int j = 0; j < count; j += 4) {
    four at;
    for (int l = 0; l < 4; ++l) {
      at[l] = square;
      square += growth;
      if (square >= turn) square -= turn;
      growth += 2;
      if (growth >= turn) growth -= turn;
    }
    const auto [c, s] = root(at);
    for (int l = 0; l < 4 && j + l < count; ++l) x[j + l] = {R(c[l]), R(s[l])};
  }
}

#define QBR_ROOTS(R)                                                          \
  template void make_turns(turn<R>*, int, progression, double, direction, R); \
  template void make_turns(common_turn<R>*, int, double, double, direction);  \
  template void make_chirp(complex<R>*, int, int, direction);
QBR_ROOTS(double)
QBR_ROOTS(float)

}  // namespace qbr::dft::engine
