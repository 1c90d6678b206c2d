/*
 * Tests the step of a divide-and-conquer SVD that merges two solved halves, and the root finder
 * for its secular equation. Synthetic halves with known vectors go through lasd3, and the returned
 * values and vectors must be orthonormal and multiply to the same matrix as the input. Direct
 * calls of lasd4 probe single roots that are hard to find or known in closed form. The merge is
 * run a second time with a core routine that reports failure, and wrong arguments must reach the
 * error handler with their position.
 */
#include <algorithm>
#include <cmath>

#include "frame/core/lapack.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

using real_types = testing::Types<float, double>;

QBR_BY_REAL(lasd3, qbr_lapack_ps_avx2_, lasd3)
QBR_BY_REAL(lasd4, qbr_lapack_ps_avx2_, lasd4)

// Two halves whose singular vectors are known, and what merges them: the matrix with z in its first row and dsigma
// below on the diagonal.
template <class R>
struct halves {
  // The groups count the vectors that live in the upper half only, in the lower half only and in
  // both; the fourth entry stays zero. The one extra in k is the row between the halves.
  int nl, nr, sqre, groups[4], k;
  // Members are initialised in the order of their declaration, so these must stand after the sizes
  // they use and before the matrices they shape. Halves of 6 and 7 with sqre 1 give n = 14 and m =
  // 15.
  int n = nl + nr + 1, m = n + sqre;
  test_matrix<R> u2, vt2;
  std::vector<int> places;
  std::vector<R> dsigma, z;

  halves(int nl, int nr, int sqre, std::array<int, 3> c, auto pole, auto weight)
      : nl(nl),
        nr(nr),
        sqre(sqre),
        groups{c[0], c[1], c[2]},
        k(1 + c[0] + c[1] + c[2]),
        u2(n, k, [](int, int) { return R(0); }),
        vt2(m, m, [](int, int) { return R(0); }),
        places(k) {
    // Each vector has elements of its own, in one half or 0.6 in the upper and 0.8 in the lower one.
    int row = 0, column = 0, low_row = nl + 1, low_column = nl + 1;
    // With groups 3, 4 and 2, vectors 1 to 3 are upper, 4 to 7 lower, and 8 and 9 span both. As no
    // two vectors share a row or column, they are orthogonal by construction, and 0.36 + 0.64 = 1
    // keeps the split ones at unit length.
    for (int p = 0; p < k; ++p) {
      const bool upper = p > c[0] + c[1] || (p > 0 && p <= c[0]), lower = p > c[0];
      const R share = upper && lower ? 0.6 : 1, low_share = upper && lower ? 0.8 : 1;
      if (p == 0) u2(nl, 0) = 1;
      if (upper) u2(row++, p) = share;
      if (lower) u2(low_row++, p) = low_share;
      // With sqre the lower half has one more column, and vector 0 spreads over both halves to use
      // it.
      const bool both = (upper && lower) || (p == 0 && sqre);
      if (upper || p == 0) vt2(p, column++) = both ? R(0.6) : 1;
      if (lower || (p == 0 && sqre)) vt2(p, low_column++) = both ? R(0.8) : 1;
      // Places count from 1. With k = 10, vector 1 belongs to the last pole and vector 9 to the
      // second, so a kernel that ignored the permutation would fail.
      places[p] = p == 0 ? 1 : k + 1 - p;  // backwards
      dsigma.push_back(pole(p));
      z.push_back(weight(p));
    }
  }
};

template <class R>
R sum_of(int n, auto term) {
  // The wider type keeps the rounding of the check itself well below the tolerance where long
  // double has more digits than R.
  long double sum = 0;
  for (int i = 0; i < n; ++i) sum += term(i);
  return R(sum);
}

// The merged vectors are orthonormal, and with the singular values they give the product of the halves.
template <class R>
void expect_merged(const halves<R>& h) {
  const int k = h.k;
  // The kernel gets copies, because the expected product is formed from the untouched input after
  // the call.
  test_matrix<R> u(h.n, k), vt(h.m, h.m), q(k, k), u2 = h.u2, vt2 = h.vt2;
  std::vector<R> d(k), dsigma = h.dsigma, z = h.z;
  int info = 77;
  lasd3<R>(&h.nl, &h.nr, &h.sqre, &k, d.data(), q.data(), &q.ld, dsigma.data(), u.data(), &u.ld, u2.data(), &u2.ld,
           vt.data(), &vt.ld, vt2.data(), &vt2.ld, h.places.data(), h.groups, z.data(), &info);
  ASSERT_EQ(info, 0);
  // The values ascend, so the last is the largest and sets the scale for errors in the product.
  const R near = 4 * k * std::numeric_limits<R>::epsilon(), size = d[k - 1];
  for (int a = 0; a < k; ++a) {
    EXPECT_GT(d[a], a ? d[a - 1] : 0);
    for (int b = 0; b < k; ++b) {
      EXPECT_NEAR(sum_of<R>(h.n, [&](int i) { return u(i, a) * u(i, b); }), a == b, near) << a << ' ' << b;
      EXPECT_NEAR(sum_of<R>(h.m, [&](int j) { return vt(a, j) * vt(b, j); }), a == b, near) << a << ' ' << b;
    }
  }
  for (int i = 0; i < h.n; ++i)
    for (int j = 0; j < h.m; ++j) {
      const R merged = sum_of<R>(k, [&](int a) { return u(i, a) * d[a] * vt(a, j); });
      // Vector p contributes its z through the first column of u2 and its pole through column p.
      // The first pole is zero, so p = 0 has the z term only.
      const R expected = sum_of<R>(k, [&](int p) {
        const int at = h.places[p] - 1;
        return h.u2(i, 0) * h.z[at] * h.vt2(p, j) + (p ? h.u2(i, p) * h.dsigma[at] * h.vt2(p, j) : 0);
      });
      EXPECT_NEAR(merged, expected, near * size) << i << ' ' << j;
    }
}

template <class R>
void merge_all() {
  random_values random;
  auto any = [&](int) { return random.real_value<R>(); };
  auto apart = [](int p) { return R(p); };
  auto tiny = [](int) { return R(1e-6); };
  // Poles and weights of very different sizes
  auto close = [](int p) { return p == 0 ? R(0) : 1 + 64 * p * std::numeric_limits<R>::epsilon(); };
  // One pole at 2e-6 lies next to zero, far from the others at 4, 6 and so on.
  auto lonely = [](int p) { return p < 2 ? R(p * 2e-6) : R(2 * p); };
  // Each pole is eight times the one before, from 2^-27 up to 2^-3 for the ninth.
  auto graded = [](int p) { return p == 0 ? R(0) : std::ldexp(R(1), 3 * p - 30); };
  for (auto groups : {std::array{3, 4, 2},
                      {0, 4, 2},
                      {3, 0, 2},
                      {3, 4, 0},
                      {0, 3, 0},
                      {4, 0, 0},
                      {0, 0, 3},
                      {1, 0, 0},
                      {0, 1, 0},
                      {0, 0, 1},
                      {0, 0, 0}})
    for (int sqre : {0, 1}) {
      SCOPED_TRACE(testing::Message() << groups[0] << ' ' << groups[1] << ' ' << groups[2] << ", sqre " << sqre);
      expect_merged(halves<R>(6, 7, sqre, groups, apart, any));
      expect_merged(halves<R>(6, 7, sqre, groups, apart, tiny));
      expect_merged(halves<R>(6, 7, sqre, groups, close, any));
      expect_merged(halves<R>(6, 7, sqre, groups, lonely, any));
      expect_merged(halves<R>(6, 7, sqre, groups, graded, any));
      expect_merged(halves<R>(6, 7, sqre, groups, graded, tiny));
    }
}

template <class R>
class Secular : public testing::Test {};
TYPED_TEST_SUITE(Secular, real_types);

TYPED_TEST(Secular, merged_halves_keep_their_product) {
  merge_all<TypeParam>();
}

TYPED_TEST(Secular, one_pole_has_one_root) {
  using R = TypeParam;
  // The root is sqrt(d * d + rho * z * z) = sqrt(9 + 16) = 5.
  const R d = 3, z = 2, rho = 4;
  const int one = 1;
  R delta = 0, work = 0, sigma = 0;
  int info = 77;
  lasd4<R>(&one, &one, &d, &z, &delta, &rho, &sigma, &work, &info);
  EXPECT_EQ(info, 0);
  EXPECT_EQ(sigma, 5);
  EXPECT_EQ(delta, 1);
  EXPECT_EQ(work, 1);
}

TYPED_TEST(Secular, a_nan_ends_the_search) {
  using R = TypeParam;
  const R d[] = {0, 1, 2, 3}, z[] = {1, unread<R>(), 1, 1}, rho = 1;
  R delta[4], work[4], sigma;
  const int n = 4;
  // Root 2 lies between two poles and root 4 beyond the last one.
  for (int i : {2, 4}) {
    int info = 77;
    lasd4<R>(&n, &i, d, z, delta, &rho, &sigma, work, &info);
    EXPECT_EQ(info, 1);
  }
}

TYPED_TEST(Secular, a_root_beside_a_tiny_pole_is_not_the_pole) {
  using R = TypeParam;
  // Near the pole its own term rules the equation: sigma^2 - small^2 is about rho * z[1]^2 =
  // small^3 / 2^18, so delta[1] is about -small^2 / 2^19. For float that is 2^-31 of the pole, too
  // little to show in sigma, so the distance has to be kept by itself.
  const R small = std::is_same_v<R, float> ? 0x1p-12 : 0x1p-27;
  const R d[] = {0, small, 1}, z[] = {small, small / 64, 1}, rho = small / 64;
  R delta[3], work[3], sigma;
  const int n = 3, i = 2;
  int info = 77;
  lasd4<R>(&n, &i, d, z, delta, &rho, &sigma, work, &info);
  EXPECT_EQ(info, 0);
  EXPECT_NEAR(delta[1] / (small * small), -0x1p-19, 0x1p-30);
}

TYPED_TEST(Secular, the_last_root_follows_a_large_weight) {
  using R = TypeParam;
  // The squares 0.36, 0.36 and 0.28 add up to 1, so for large rho the last root approaches
  // sqrt(rho). At 1e4 the poles still add about 7e-5 to the ratio, within the tolerance.
  const R d[] = {0, 1, 2}, z[] = {0.6, 0.6, 0.5291503};
  R delta[3], work[3], sigma;
  const int n = 3;
  for (R rho : {R(1e4), R(1e8), R(1e12)}) {
    int info = 77;
    lasd4<R>(&n, &n, d, z, delta, &rho, &sigma, work, &info);
    EXPECT_EQ(info, 0);
    EXPECT_NEAR(sigma / std::sqrt(rho), 1, 1e-3) << rho;
  }
}

int reported;
void report(const char* routine, const int* position, int length) {
  // The first letter names the precision and is skipped, so one handler serves both types.
  EXPECT_EQ(std::string(routine + 1, length - 1), "LASD3");
  reported = *position;
}

TYPED_TEST(Secular, bad_arguments_are_reported) {
  using R = TypeParam;
  replaced listening(core::xerbla, report);
  const int good[] = {2, 2, 1, 3, 3, 5, 5, 6, 6};  // nl, nr, sqre, k and the leading dimensions
  // The index into `good`, the value that spoils it and the position of that argument in the call.
  // Here n is 5 and m is 6, so k = 6 is too large and a leading dimension of 5 is too small for
  // vt.
  const struct {
    int argument, value, position;
  } cases[] = {{0, 0, 1}, {1, 0, 2},  {2, 2, 3},  {3, 0, 4},  {3, 6, 4},
               {4, 2, 7}, {5, 4, 10}, {6, 4, 12}, {7, 5, 14}, {8, 5, 16}};
  for (auto [argument, value, position] : cases) {
    int a[9], info = 77;
    std::copy_n(good, 9, a);
    a[argument] = value;
    // With sqre 2 there would be 2 + 2 + 1 + 2 = 7 columns; the larger leading dimensions leave
    // sqre as the only wrong argument.
    if (argument == 2) a[7] = a[8] = 7;  // one more column
    lasd3<R>(&a[0], &a[1], &a[2], &a[3], nullptr, nullptr, &a[4], nullptr, nullptr, &a[5], nullptr, &a[6], nullptr,
             &a[7], nullptr, &a[8], nullptr, nullptr, nullptr, &info);
    EXPECT_EQ(info, -position);
    EXPECT_EQ(reported, position);
  }
}

// Reports failure and leaves the root unwritten, so a caller that ignored info would go on with
// whatever was there.
template <class R>
void fail(const int*, const int*, const R*, const R*, const R*, const R*, R*, int* info) {
  *info = 1;
}
TYPED_TEST(Secular, roots_are_found_without_help_of_the_core_library) {
  replaced failing(core::secular<TypeParam>::laed6, fail<TypeParam>);
  merge_all<TypeParam>();
}

}  // namespace
}  // namespace qbr::test
