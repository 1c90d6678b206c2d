/*
 * A plain scalar solver runs beside the batched triangular solve, and the results of both are
 * compared. solve walks the triangle and calls divided and update for its steps; solve_case tells
 * all of them which order of rounding to imitate, so they have to change together with the kernels
 * they model. The first test takes one matrix at a time out of the batch, scales and solves it,
 * and puts it into a copy of the input that serves as the expected result. The other two need no
 * model: one has systems solved by hand, the other has arguments for which nothing is solved.
 */
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "simd/complex.h"
#include "tests/blas/compact/batch.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(trsm, qbr_blas_avx2_x, trsm_compact)

template <class T>
class CompactTrsm : public testing::Test {};
TYPED_TEST_SUITE(CompactTrsm, element_types);

// Describes the system in column-major terms: for a row-major call, left and lower are already
// flipped. whole_vectors changes only how results are rounded, not which system is solved.
struct solve_case {
  bool left, lower;
  int trans;
  bool unit, whole_vectors;
};

// t - a * x with one rounding a step; a is conjugated with code 113.
template <class R>
R update(const solve_case&, R t, R a, R x) {
  return fma(-a, x, t);
}
template <class R>
complex<R> update(const solve_case& c, complex<R> t, complex<R> a, complex<R> x) {
  bool conjugated = c.trans == conjugate_transposed;
  // Both forms give t - a * x, but each fma rounds, so it matters which product goes in first.
  // Here the real part takes a.im * x.im before a.re * x.re; the form below starts with the
  // products of a.re in both parts.
  if (sizeof(R) == 4 && c.whole_vectors) {
    if (conjugated) return {fma(-a.re, x.re, -fma(a.im, x.im, -t.re)), fma(-a.re, x.im, fma(a.im, x.re, t.im))};
    return {fma(-a.re, x.re, fma(a.im, x.im, t.re)), fma(-a.im, x.re, -fma(a.re, x.im, -t.im))};
  }
  R u = fma(a.re, x.re, -t.re), v = fma(a.re, x.im, -t.im);
  if (conjugated) return {fma(-a.im, x.im, -u), fma(a.im, x.re, -v)};
  return {fma(a.im, x.im, -u), fma(-a.im, x.re, -v)};
}

template <class R>
R over(const solve_case& c, R n, R square) {
  if constexpr (sizeof(R) == 4)
    if (c.whole_vectors) {
      R estimate = reciprocal_estimate(square);
      // One Newton step turns the estimate e of 1 / square into e * (2 - e * square). With square
      // = 4 and e = 0.2499 the bracket is 1.0004 and the result 0.24999996. The last bits can
      // differ from those of n / square, so a true division can't stand in for it.
      return n * (fma(-estimate, square, 2) * estimate);
    }
  return n / square;
}

// x / a, and x times one reciprocal of a.
template <class R>
R divided(const solve_case& c, R x, R a) {
  // The reciprocal is rounded before it is multiplied, so the two forms can differ in the last
  // bit: in doubles 3 / 10 gives 0.3, but 1 / 10 * 3 gives 0.30000000000000004.
  return c.left ? x / a : 1 / a * x;
}
template <class R>
complex<R> divided(const solve_case& c, complex<R> x, complex<R> a) {
  R square = fma(a.re, a.re, a.im * a.im);
  if (!c.left) {
    // The reciprocal of a is conj(a) / square, so the imaginary part changes its sign unless a is
    // to be conjugated itself. For a = 1 + i, square is 2 and r is 0.5 - 0.5i.
    complex<R> r{over(c, a.re, square), over(c, c.trans == conjugate_transposed ? a.im : -a.im, square)};
    return {fma(x.re, r.re, -(r.im * x.im)), fma(x.im, r.re, r.im * x.re)};
  }
  if (c.trans == conjugate_transposed)
    return {over(c, fma(a.re, x.re, -(a.im * x.im)), square), over(c, fma(a.re, x.im, a.im * x.re), square)};
  // The sum is the same either way, but one product is rounded by itself and the other is fused.
  // Transposed systems without whole vectors round a.re * x.re first, the rest a.im * x.im.
  R re = !c.whole_vectors && c.trans == transposed ? fma(a.im, x.im, a.re * x.re) : fma(a.re, x.re, a.im * x.im);
  return {over(c, re, square), over(c, fma(a.re, x.im, -(a.im * x.re)), square)};
}

// The steps in the order that callers rely on, for A column by column. a(i, j) and b(i, j) are functions.
template <class T, class A, class B>
void solve(const solve_case& c, int m, int n, A a, B b) {
  int order = c.left ? m : n;
  bool plain = c.trans == not_transposed;
  // The solve has to start at the line with a single unknown. Left, lower and not transposed
  // starts at 0; changing one of the three reverses the direction, and changing two restores it.
  bool forward = c.lower == (plain == c.left);
  for (int step = 0; step < order; ++step) {
    int i = forward ? step : order - 1 - step;
    if (c.left) {
      for (int j = 0; j < n; ++j) {
        if (!c.unit) b(i, j) = divided(c, b(i, j), a(i, i));
        // Takes the finished b(i, j) out of the rows still to be solved, which lie below when
        // going forward and above otherwise. It must come after the division, since it uses the
        // final value.
        for (int k = forward ? i + 1 : 0; k < (forward ? m : i); ++k)
          b(k, j) = update(c, b(k, j), plain ? a(k, i) : a(i, k), b(i, j));
      }
      continue;
    }
    // The stored part of column i of A without its diagonal. A plain system gathers the solved
    // columns k into column i before the division; a transposed one spreads the solved column i
    // over the columns k after it.
    int from = c.lower ? i + 1 : 0, to = c.lower ? n : i;
    for (int r = 0; r < m; ++r) {
      if (plain) {
        // Products are summed in chunks of 4, 2 or 1, and each chunk is subtracted as a whole: i =
        // 7 gives chunks of 4, 2 and 1. Subtracting product by product, as the other branch does,
        // would round differently.
        if (!is_complex<T> && !c.lower && c.whole_vectors)
          for (int k = 0; k < i;) {
            int chunk = i - k >= 4 ? 4 : i - k >= 2 ? 2 : 1;
            if constexpr (!is_complex<T>) {
              T p = a(k, i) * b(r, k);
              for (int s = 1; s < chunk; ++s) p = fma(a(k + s, i), b(r, k + s), p);
              b(r, i) = b(r, i) - p;
            }
            k += chunk;
          }
        else
          for (int k = from; k < to; ++k) b(r, i) = update(c, b(r, i), a(k, i), b(r, k));
      }
      if (!c.unit) b(r, i) = divided(c, b(r, i), a(i, i));
      if (!plain)
        for (int k = from; k < to; ++k) b(r, k) = update(c, b(r, k), a(k, i), b(r, i));
    }
  }
}

TYPED_TEST(CompactTrsm, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  for (int format : {0, 181, 182, 183})
    for (int layout : {column_major, row_major})
      for (int side : {left, right})
        for (int uplo : {upper, lower})
          for (int trans : {not_transposed, transposed, conjugate_transposed})
            for (int diag : {non_unit, unit})
              for (auto [m, n] : {std::pair{1, 2}, {8, 5}, {3, 8}}) {
                SCOPED_TRACE(testing::Message() << "format " << format << " layout " << layout << " case " << side
                                                << ' ' << uplo << ' ' << trans << ' ' << diag << ' ' << m << 'x' << n);
                int order = side == left ? m : n, nm = format == 183 ? 17 : 9;
                // Just the 1 x 2 shape runs with alpha one, where the model leaves out the
                // multiplication.
                T alpha = m == 1 ? element<T>(1) : random.real_value<T>();
                batch<T> a(layout, format, nm, order, order, 1), b(layout, format, nm, m, n, 2);
                auto values = mixed_values<T>(random);
                a.fill([&](int k, int i, int j) {
                  // Elements outside the named triangle, and the diagonal of a unit matrix, get
                  // the unread value, so that a kernel that uses them by mistake spoils its
                  // result.
                  bool read = uplo == upper ? i < j : i > j;
                  return read || (i == j && diag == non_unit) ? values(k, i, j) : unread<T>();
                });
                b.fill(values);
                batch<T> expected = b;
                bool rows = layout == row_major;
                // A row-major system is solved as its transpose, which swaps side and triangle but
                // leaves trans as it is. whole_vectors asks for 32 bytes: a width of 4 doubles
                // reaches that, a width of 2 does not.
                solve_case c{(side == left) != rows, (uplo == lower) != rows, trans, diag == unit,
                             b.width * sizeof(real_of<T>) >= 32};
                for (int k = 0; k < b.full(); ++k) {
                  std::vector<T> x(m * n);
                  int height = rows ? n : m, width = rows ? m : n;
                  auto at = [&](int i, int j) -> T& { return x[i + j * height]; };
                  for (int i = 0; i < height; ++i)
                    for (int j = 0; j < width; ++j) {
                      T y = rows ? b.get(k, j, i) : b.get(k, i, j);
                      at(i, j) = is_one(alpha) ? y : product(y, alpha);
                    }
                  solve<T>(
                      c, height, width, [&](int i, int j) { return rows ? a.get(k, j, i) : a.get(k, i, j); }, at);
                  for (int i = 0; i < m; ++i)
                    for (int j = 0; j < n; ++j) expected.set(k, i, j, rows ? at(j, i) : at(i, j));
                }
                trsm<T>(layout, side, uplo, trans, diag, m, n, alpha, a.numbers, a.ld, b.numbers, b.ld, format, nm);
                ASSERT_TRUE(same_numbers(expected, b));
              }
}

// Small systems whose every step is exact.
TEST(compact_trsm, known_solutions) {
  using C = complex<double>;
  for (int format : {format_128, format_256}) {
    auto real = [&](int uplo, int trans) {
      // Upper and not transposed means 2 * x0 + x1 = 3 and 4 * x1 = 8, so x1 = 2 and x0 = 0.5.
      // Transposed, x0 = 3 / 2 = 1.5 comes first, and then x1 = (8 - 1.5) / 4 = 1.625.
      double off = 1, a01 = uplo == upper ? off : unread<double>(), a10 = uplo == lower ? off : unread<double>();
      auto a = repeated<double>(format, 2, {2, a01, a10, 4}), b = repeated<double>(format, 1, {3, 8});
      trsm<double>(column_major, left, uplo, trans, non_unit, 2, 1, 1, a.numbers, 2, b.numbers, 2, format, b.nm);
      return std::pair{b.get(1, 0, 0), b.get(1, 1, 0)};
    };
    EXPECT_EQ(std::pair(0.5, 2.0), real(upper, not_transposed));
    EXPECT_EQ(std::pair(1.5, 1.625), real(upper, transposed));
    EXPECT_EQ(std::pair(1.5, 1.625), real(upper, conjugate_transposed));
    EXPECT_EQ(std::pair(1.5, 1.625), real(lower, not_transposed));
    EXPECT_EQ(std::pair(0.5, 2.0), real(lower, transposed));

    auto expect = [&](int side, int uplo, int trans, C x0, C x1) {
      // The squared magnitude of 1 + i is 2, which keeps the quotients exact. Left, upper and not
      // transposed: x1 = 3 + i, then (1 + i) * x0 = 2 - 2 * x1 = -4 - 2i, so x0 = -3 + i.
      C off{2, 0}, a01 = uplo == upper ? off : unread<C>(), a10 = uplo == lower ? off : unread<C>();
      auto a = repeated<C>(format, 2, {C{1, 1}, a01, a10, C{1, 0}});
      auto b = repeated<C>(format, side == left ? 1 : 2, {C{2, 0}, C{3, 1}});
      trsm<C>(column_major, side, uplo, trans, non_unit, b.rows, b.columns, C{1, 0}, a.numbers, 2, b.numbers, b.ld,
              format, b.nm);
      C y0 = b.get(1, 0, 0), y1 = side == left ? b.get(1, 1, 0) : b.get(1, 0, 1);
      // Parts are compared by value, so a zero of either sign passes.
      EXPECT_TRUE(x0.re == y0.re && x0.im == y0.im && x1.re == y1.re && x1.im == y1.im)
          << side << ' ' << uplo << ' ' << trans << ": " << testing::PrintToString(y0) << testing::PrintToString(y1);
    };
    expect(left, upper, not_transposed, {-3, 1}, {3, 1});
    expect(left, upper, transposed, {1, -1}, {1, 3});
    expect(left, upper, conjugate_transposed, {1, 1}, {1, -1});
    expect(left, lower, not_transposed, {1, -1}, {1, 3});
    expect(left, lower, transposed, {-3, 1}, {3, 1});
    expect(left, lower, conjugate_transposed, {-1, -3}, {3, 1});
    expect(right, upper, not_transposed, {1, -1}, {1, 3});
    expect(right, upper, transposed, {-3, 1}, {3, 1});
    expect(right, upper, conjugate_transposed, {-1, -3}, {3, 1});
  }
}

TEST(compact_trsm, odd_arguments) {
  random_values random;
  batch<double> a(column_major, format_256, 4, 3, 3), before(column_major, format_256, 4, 3, 2);
  a.fill([&](int, int, int) { return random.real_value<double>(); });
  before.fill([&](int, int, int) { return random.real_value<double>(); });
  auto run = [&](int trans, int diag, double alpha, int lda, int ldb, int nm) {
    batch<double> b = before;
    trsm<double>(column_major, left, lower, trans, diag, 3, 2, alpha, a.numbers, lda, b.numbers, ldb, format_256, nm);
    return b;
  };
  batch<double> doubled = before, zero = before;
  for (double& x : doubled.numbers) x *= 2;
  for (double& x : zero.numbers) x = 0;
  EXPECT_TRUE(same_numbers(doubled, run(114, non_unit, 2, 3, 3, 4)));  // scaled, but not solved
  EXPECT_TRUE(same_numbers(doubled, run(not_transposed, 130, 2, 3, 3, 4)));
  EXPECT_TRUE(same_numbers(zero, run(not_transposed, non_unit, -0.0, 3, 3, 4)));
  // A leading dimension below the 3 rows leaves B as it was, without even scaling it. So does a
  // count of 3 in the last call, although its alpha is zero.
  EXPECT_TRUE(same_numbers(before, run(not_transposed, non_unit, 2, 2, 3, 4)));
  EXPECT_TRUE(same_numbers(before, run(not_transposed, non_unit, 2, 3, 2, 4)));
  EXPECT_TRUE(same_numbers(before, run(not_transposed, non_unit, 0, 3, 3, 3)));
}

}  // namespace
}  // namespace qbr::test
