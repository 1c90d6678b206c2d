// Called by other programs only: see dft/power_of_two/block.h.
#include "dft/power_of_two/runs.h"

#include "frame/export.h"

namespace qbr::dft::power_of_two {

namespace {

// Two stages on the four legs of one column.

template <class R>
struct group_turns {
  turn<block<R>> outer, inner, next;  // of the larger span; of the smaller one, in the first and in the second half
};
// A group has four numbers in the table, two for each span. The turn for the second half is
// derived from the same pair as the inner one, so it takes no place of its own.
template <bool Backward, class R>
QBR_INLINE group_turns<R> turns_of(const R* t) {
  using Z = block<R>;
  return {turn_of<Z, Backward>(t[0], t[1]), turn_of<Z, Backward>(t[2], t[3]), next_quarter<Z, Backward>(t[2], t[3])};
}

// The sum waits in a variable because the difference still needs the old a.
template <class Z>
QBR_INLINE void sum_difference(Z& a, Z& b) {
  Z sum = a + b;
  b = a - b;
  a = sum;
}
// b is written first, while a still has its old value. The turned b comes by value, so overwriting
// b does it no harm.
template <class Z>
QBR_INLINE void add_subtract(Z& a, Z& b, Z turned_b) {
  b = a - turned_b;
  a = a + turned_b;
}

// Turns come before the sums here. The outer stage joins legs 0 with 2 and 1 with 3, the inner one
// the neighbours 0 with 1 and 2 with 3.
template <class R>
QBR_INLINE void forward(block<R> (&a)[4], const group_turns<R>& t) {
  add_subtract(a[0], a[2], product(a[2], t.outer));
  add_subtract(a[1], a[3], product(a[3], t.outer));
  add_subtract(a[0], a[1], product(a[1], t.inner));
  add_subtract(a[2], a[3], product(a[3], t.next));
}
// The stages of forward in reverse order, with the turn after the difference instead of before the
// sum. Nothing is halved: with conjugate turns, each stage of the pair forward and backward gives
// twice its input, so any 1/n has to come in through scale.
template <class R>
QBR_INLINE void backward(block<R> (&a)[4], const group_turns<R>& t) {
  sum_difference(a[0], a[1]), a[1] = product(a[1], t.inner);
  sum_difference(a[2], a[3]), a[3] = product(a[3], t.next);
  sum_difference(a[0], a[2]), a[2] = product(a[2], t.outer);
  sum_difference(a[1], a[3]), a[3] = product(a[3], t.outer);
}

// Group 0 turns by quarters only.
template <class R>
QBR_INLINE void forward_0(block<R> (&a)[4], R scale) {
  // Scaling sits between the two stages, so that each leg is multiplied once and the second stage
  // only adds.
  for (int l : {0, 1}) {
    sum_difference(a[l], a[l + 2]);
    a[l] = scaled(a[l], scale), a[l + 2] = scaled(a[l + 2], scale);
  }
  sum_difference(a[0], a[1]);
  add_subtract(a[2], a[3], turned_back(a[3]));
}
// Group 1 of run 0 turns by a quarter and by eighths, with c = cos(pi/4).
template <class R>
QBR_INLINE void forward_1(block<R> (&a)[4], R c) {
  for (int l : {0, 1}) add_subtract(a[l], a[l + 2], turned_back(a[l + 2]));
  // A value plus its quarter turn points an eighth of a turn away and is sqrt(2) times as long; c,
  // about 0.7071, brings the length back. This saves a full complex product.
  add_subtract(a[0], a[1], scaled(a[1] + turned_back(a[1]), c));
  // An eighth and one more quarter: three eighths of a turn.
  add_subtract(a[2], a[3], turned_back(scaled(a[3] + turned_back(a[3]), c)));
}
template <class R>
QBR_INLINE void backward_0(block<R> (&a)[4], R scale) {
  sum_difference(a[0], a[1]);
  // Turning a finished difference would change the sign of one part, and so make -0 of an exact
  // zero. Subtracting two turned values that are equal gives +0.
  block<R> sum = a[2] + a[3], difference = turned(a[2]) - turned(a[3]);  // this way round an exact zero is +0
  a[2] = sum, a[3] = difference;
  sum_difference(a[0], a[2]), sum_difference(a[1], a[3]);
  scale_legs(a, scale);
}

// One stage on the whole run.
template <bool Backward, layout From, layout To, class R>
void single_stage(R* x, int half, const run<R>& r, R scale) {
  // Only run 0 changes the layout and applies the scale. A run of another index takes the split
  // layout on both sides and leaves scale unused.
  if (r.index == 0)
    each_column<2, From, To>(x, half, [&](int, auto& a) QBR_ALWAYS_INLINE {
      sum_difference(a[0], a[1]);
      a[0] = scaled(a[0], scale), a[1] = scaled(a[1], scale);
    });
  else {
    // The same two numbers that turns_of would read as the outer turn of group r.index.
    auto t = turn_of<block<R>, Backward>(r.turns[4 * r.index], r.turns[4 * r.index + 1]);
    each_column<2>(x, half, [&](int, auto& a) QBR_ALWAYS_INLINE {
      if constexpr (Backward) sum_difference(a[0], a[1]), a[1] = product(a[1], t);
      else add_subtract(a[0], a[1], product(a[1], t));
    });
  }
}

// Two stages on groups of 4 * step elements.
template <bool Backward, layout From, layout To, class R>
void double_stage(R* x, int groups, int step, const run<R>& r, R scale) {
  // Groups are numbered across all runs, since the table is: run 3 with 4 groups does groups 12 to
  // 15. A group has 4 * step complex elements, so x moves on by 8 * step numbers.
  for (int g = r.index * groups, end = g + groups; g < end; ++g, x += 8 * step) {
    if (g == 0) {
      each_column<4, From, To>(x, step, [&](int, auto& a) QBR_ALWAYS_INLINE {
        if constexpr (Backward) backward_0(a, scale);
        else forward_0(a, scale);
      });
    } else if (!Backward && g == 1 && r.index == 0) {
      // In the other tables, place 6 is 4 * 1 + 2, the first number of group 1's inner turn.
      const R c = r.turns[sizeof(R) == 4 ? 0 : 6];  // tables of floats have it in the place of group 0
      each_column<4>(x, step, [&](int, auto& a) QBR_ALWAYS_INLINE { forward_1(a, c); });
    } else {
      auto t = turns_of<Backward>(r.turns + 4 * g);
      each_column<4>(x, step, [&](int, auto& a) QBR_ALWAYS_INLINE {
        if constexpr (Backward) backward(a, t);
        else forward(a, t);
      });
    }
  }
}

}  // namespace

// Works on columns << stages complex elements, with stages at least 1. An odd count leaves one
// single stage, at the widest span in both directions. With 4 columns and 5 stages, forward does
// one stage with half = 64, then double stages with steps 16 and 4; backward does steps 4 and 16,
// then the single stage. The outer layout and the scale belong to the widest step, which is first
// forward and last backward, so the scale enters once.
template <bool Backward, layout Outer, class R>
void run_stages(R* x, int columns, int stages, run<R> r, R scale) {
  constexpr layout split = layout::split;
  if constexpr (!Backward) {
    int groups = 1, span = columns << stages;
    if (stages % 2) {
      single_stage<false, Outer, split>(x, span /= 2, r, scale);
      groups = 2;
    } else {
      double_stage<false, Outer, split>(x, 1, span /= 4, r, scale);
      groups = 4;
    }
    for (; span > columns; groups *= 4) double_stage<false, split, split>(x, groups, span /= 4, r, R(1));
  } else {
    int groups = (1 << stages) / 4, span = columns;
    for (; groups > 1; groups /= 4, span *= 4) double_stage<true, split, split>(x, groups, span, r, R(1));
    // For odd stages the division has ended at 0 groups, as in 8, 2, 0, and one stage is left. For
    // even stages it ends at 1.
    if (groups) double_stage<true, split, Outer>(x, 1, span, r, scale);
    else single_stage<true, split, Outer>(x, span, r, scale);
  }
}

// The forward entries get the whole length and derive the columns from it: 1024 with 5 stages
// gives 32. The backward entries get the number of columns itself. All of them work on run 0, and
// those with a scale have pairs on the outer side.
#define QBR_RUN_STAGES(p, R)                                                                                 \
  template void run_stages<false, layout::split>(R*, int, int, run<R>, R);                                   \
  template void run_stages<false, layout::pairs>(R*, int, int, run<R>, R);                                   \
  template void run_stages<true, layout::split>(R*, int, int, run<R>, R);                                    \
  template void run_stages<true, layout::pairs>(R*, int, int, run<R>, R);                                    \
                                                                                                             \
  QBR_EXPORT void qbr_dft_avx2_##p##r22b0h(R* x, const int* length, const R* turns, const int* /* chunk */,  \
                                           const int* stages) {                                              \
    run_stages<false>(x, *length >> *stages, *stages, {turns, 0});                                           \
  }                                                                                                          \
  QBR_EXPORT void qbr_dft_avx2_##p##r22b0sh(R* x, const int* length, const R* turns, const int* /* chunk */, \
                                            const int* stages, const R* scale) {                             \
    run_stages<false, layout::pairs>(x, *length >> *stages, *stages, {turns, 0}, *scale);                    \
  }                                                                                                          \
  QBR_EXPORT void qbr_dft_avx2_##p##r22ib0f(R* x, const int* span, const R* turns, const int* /* chunk */,   \
                                            const int* stages) {                                             \
    run_stages<true>(x, *span, *stages, {turns, 0});                                                         \
  }                                                                                                          \
  QBR_EXPORT void qbr_dft_avx2_##p##r22ibff(R* x, const int* span, const R* turns, const int* /* chunk */,   \
                                            const int* stages, const R* scale) {                             \
    run_stages<true, layout::pairs>(x, *span, *stages, {turns, 0}, *scale);                                  \
  }
QBR_RUN_STAGES(c, float)
QBR_RUN_STAGES(z, double)

}  // namespace qbr::dft::power_of_two
