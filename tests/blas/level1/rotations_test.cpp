/*
 * Checks that rotations round each element in the stated way, by comparing updated vectors with a
 * function for one pair of elements. This is done for neighbouring elements and for mixed steps,
 * since the real rotations fuse another product in each case.
 */
#include "tests/blas/level1/vectors.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(rot, qbr_blas_avx2_x, rot)
QBR_BY_PRECISION(rot_by_real, qbr_blas_avx2_x, cs, zd, rot)
QBR_BY_REAL(rotm, qbr_blas_avx2_x, rotm)

constexpr steps both_kinds[] = {{1, 1}, {1, -2}};

template <class R>
class RealRotations : public testing::Test {};
TYPED_TEST_SUITE(RealRotations, real_types);

TYPED_TEST(RealRotations, round_each_element_as_written) {
  using R = TypeParam;
  R c = 0.8, s = 0.6;
  for (steps st : both_kinds) {
    bool side_by_side = st.x == 1 && st.y == 1;
    auto full = [=](R h11, R h21, R h12, R h22) {
      return [=](R& x, R& y) {
        R xi = x, yi = y;
        // The product rounded by itself depends on the steps: h11 * xi for neighbours, h12 * yi
        // otherwise.
        x = side_by_side ? fma(h12, yi, h11 * xi) : fma(h11, xi, h12 * yi);
        y = side_by_side ? fma(h22, yi, h21 * xi) : fma(h21, xi, h22 * yi);
      };
    };
    auto by = [](std::array<R, 5> h) { return [=](int n, auto x, auto y) { call(rotm<R>, n, x, y, h.data()); }; };
    R nan = unread<R>();
    compare_updates<R>(
        st, [=](int n, auto x, auto y) { call(rot<R>, n, x, y, c, s); }, full(c, -s, s, c));
    // The flag decides which entries count: -1 takes all four, and -2 is the identity, where NaN
    // would show that an entry was used.
    compare_updates<R>(st, by({-0.5, 0.1, 0.2, 0.3, 0.4}), full(0.1, 0.2, 0.3, 0.4));
    compare_updates<R>(st, by({-2, nan, nan, nan, nan}), [](R&, R&) {});
    // Flag 0, also as -0.0, implies h11 = h22 = 1; the NaN there must not be used.
    compare_updates<R>(st, by({-0.0, nan, 0.2, 0.3, nan}), [](R& x, R& y) {
      R xi = x;
      x = fma(R(0.3), y, x);
      y = fma(R(0.2), xi, y);
    });
    // A NaN as the flag acts like 1: h12 = 1 and h21 = -1 are implied.
    compare_updates<R>(st, by({nan, 0.1, nan, nan, 0.4}), [](R& x, R& y) {
      R xi = x;
      x = fma(R(0.1), x, y);
      y = fma(R(0.4), y, -xi);
    });
  }
}

template <class C>
class ComplexRotations : public testing::Test {};
TYPED_TEST_SUITE(ComplexRotations, complex_types);

TYPED_TEST(ComplexRotations, round_each_element_as_written) {
  using C = TypeParam;
  using R = real_of<C>;
  auto apart = [](R c, C x, C t) { return C{fma(c, x.re, t.re), fma(c, x.im, t.im)}; };
  R c = 0.8, real_s = 0.6;
  C s{0.5, 0.3};
  for (steps st : both_kinds) {
    compare_updates<C>(
        st, [=](int n, auto x, auto y) { call(rot<C>, n, x, y, c, s); },
        [=](C& x, C& y) {
          // y needs the old x, which the next assignment replaces.
          C xi = x;
          x = apart(c, x, scaled(s, y));
          y = apart(c, y, -scaled(conj(s), xi));
        });
    compare_updates<C>(
        st, [=](int n, auto x, auto y) { call(rot_by_real<C>, n, x, y, c, real_s); },
        [=](C& x, C& y) {
          C xi = x;
          x = apart(c, x, real_s * y);
          y = apart(c, y, -(real_s * xi));
        });
  }
}

}  // namespace
}  // namespace qbr::test
