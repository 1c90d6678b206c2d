/*
 * Checks the compact LU factorization without row exchanges, bit for bit, against scalar models.
 * Real matrices and larger or non-square complex ones subtract each finished column from those
 * that follow. Small square complex ones in plain arithmetic instead gather all terms of an
 * element in small_element just before it is needed. Both ways leave the multipliers below the
 * diagonal and U on and above it.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/compact/model.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(getrfnp, qbr_lapack_ps_avx2_, getrfnp_compact_ps)

template <class T>
class CompactLu : public testing::Test {};
TYPED_TEST_SUITE(CompactLu, element_types);

template <class T>
auto factor_all(int m, int n) {
  // m and n are captured by value, as their addresses are taken when the returned function runs,
  // after factor_all has ended.
  return [=](batch<T>& a, int layout, int format, int nm) {
    int info = 7;
    getrfnp<T>(&layout, &m, &n, a.numbers, &a.ld, &info, &format, &nm);
    EXPECT_EQ(0, info);
  };
}

// Column by column, each one subtracted from all that follow.
template <class R>
void factor_one(single_matrix<R>& a, rounding how) {
  int m = a.rows, n = a.columns;
  for (int j = 0; j < std::min(m, n); ++j) {
    R r = reciprocal(a(j, j), how);
    // In column n - 2 of a square matrix one multiplier is left to compute. Small plain matrices
    // divide for it, which may round differently from multiplying by r.
    bool divide = how.plain && m == n && n <= 5 && j == n - 2;
    for (int i = j + 1; i < m; ++i) a(i, j) = divide ? a(i, j) / a(j, j) : r * a(i, j);
    for (int k = j + 1; k < n; ++k)
      for (int i = j + 1; i < m; ++i) a(i, k) = fma(-a(i, j), a(j, k), a(i, k));
  }
}

// An element of a small matrix less its terms. The last ones come first, and longer sums are split.
template <class R>
complex<R> small_element(single_matrix<complex<R>>& a, int i, int j) {
  R re = a(i, j).re, im = a(i, j).im, lr[4], li[4], ur[4], ui[4];
  // Element (i, j) loses the products l(i, k) * u(k, j) for k below min(i, j). With n at most 5
  // that is four terms at most, the size of the arrays.
  int s = std::min(i, j);
  for (int k = 0; k < s; ++k) lr[k] = a(i, k).re, li[k] = a(i, k).im, ur[k] = a(k, j).re, ui[k] = a(k, j).im;
  if (s == 1) {
    // t holds the negated imaginary part, which the return turns back. Which cross product is
    // fused first depends on the side of the diagonal; the diagonal itself counts as below.
    R x = fma(li[0], ui[0], re), t = i >= j ? fma(lr[0], ui[0], -im) : fma(li[0], ur[0], -im);
    return {fma(-lr[0], ur[0], x), i >= j ? fma(-li[0], ur[0], -t) : fma(-lr[0], ui[0], -t)};
  }
  if (s == 2) {
    // The sign of x flips in each of the next two steps, so after them x is re + li[1] * ui[1] -
    // lr[1] * ur[1] + li[0] * ui[0].
    R x = fma(li[1], ui[1], re);
    x = fma(lr[1], ur[1], -x);
    x = fma(li[0], ui[0], -x);
    R y = i >= j ? fma(li[1], ur[1], fma(lr[1], ui[1], -im)) : fma(lr[1], ui[1], fma(li[1], ur[1], -im));
    y = fma(li[0], ur[0], y);
    return {fma(-lr[0], ur[0], x), fma(-lr[0], ui[0], -y)};
  }
  if (s == 3) {
    R p = fma(li[0], ui[0], fma(li[1], ui[1], fma(li[2], ui[2], re)));
    R q = fma(lr[0], ur[0], fma(lr[1], ur[1], lr[2] * ur[2]));
    R x = fma(lr[0], ui[0], fma(lr[1], ui[1], i >= j ? li[2] * ur[2] : lr[2] * ui[2]));
    R y = fma(li[0], ur[0], fma(li[1], ur[1], i >= j ? fma(lr[2], ui[2], -im) : fma(li[2], ur[2], -im)));
    return {p - q, -x - y};
  }
  if (s == 4) {
    // Terms 2 and 3 are summed apart from 0 and 1. y1 includes -re, so x1 - y1 brings the element
    // itself in with its own sign.
    R x1 = fma(li[2], ui[2], li[3] * ui[3]), y1 = fma(lr[2], ur[2], fma(lr[3], ur[3], -re));
    R x0 = fma(li[0], ui[0], li[1] * ui[1]), y0 = fma(lr[0], ur[0], lr[1] * ur[1]);
    R v1 = fma(lr[2], ui[2], fma(li[3], ur[3], -im)), w1 = fma(li[2], ur[2], lr[3] * ui[3]);
    R z = fma(lr[0], ui[0], lr[1] * ui[1]), w = fma(li[0], ur[0], li[1] * ur[1]);
    return {(x1 - y1) + (x0 - y0), (-v1 - w1) - (z + w)};
  }
  // Row 0 and column 0 have no terms to lose.
  return a(i, j);
}

template <class R>
void factor_one(single_matrix<complex<R>>& a, rounding how) {
  int m = a.rows, n = a.columns;
  bool small = how.plain && m == n && n <= 5;
  for (int j = 0; j < std::min(m, n); ++j) {
    if (small) {
      // Row j comes before column j, and both use only the rows and columns finished in earlier
      // rounds. The diagonal has to be final before its reciprocal is taken.
      for (int k = j; k < n; ++k) a(j, k) = small_element(a, j, k);
      for (int i = j + 1; i < m; ++i) a(i, j) = small_element(a, i, j);
    }
    complex<R> r = reciprocal(a(j, j), how);
    for (int i = j + 1; i < m; ++i) a(i, j) = how.plain ? product(a(i, j), r) : product(r, a(i, j));
    if (!small)
      for (int k = j + 1; k < n; ++k)
        for (int i = j + 1; i < m; ++i) {
          complex<R> l = a(i, j), u = a(j, k), &x = a(i, k);
          if (how.plain) x = {fma(-l.re, u.re, fma(l.im, u.im, x.re)), fma(-l.im, u.re, -fma(l.re, u.im, -x.im))};
          else x = x - product(u, l);
        }
  }
}

TYPED_TEST(CompactLu, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  // Orders 5 and 6 lie on both sides of the limit for small matrices, 5 x 6 is small but not
  // square, and 0 x 3 has no pivot at all.
  for (auto [m, n] : {std::pair{1, 1}, {2, 2}, {3, 3}, {4, 4}, {5, 5}, {6, 6}, {9, 9}, {5, 6}, {7, 3}, {1, 4}, {0, 3}})
    compare_with_model<T>(m, n, mixed_values<T>(random), factor_all<T>(m, n),
                          [](auto& a, auto r) { factor_one(a, r); });
}

}  // namespace
}  // namespace qbr::test
