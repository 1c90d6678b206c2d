/*
 * Checks operations on a sparse x, whose element i belongs to place places[i] of a full y, against
 * loops that take the places one by one. Places count from 1 and may repeat, so later steps see
 * what earlier ones wrote. Sums are compared bit for bit with models of their order.
 */
#include "tests/blas/level1/vectors.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(axpyi, qbr_blas_avx2_, axpyi)
QBR_BY_ELEMENT(gthr, qbr_blas_avx2_, gthr)
QBR_BY_ELEMENT(gthrz, qbr_blas_avx2_, gthrz)
QBR_BY_ELEMENT(sctr, qbr_blas_avx2_, sctr)
QBR_BY_REAL(roti, qbr_blas_avx2_, roti)
QBR_BY_REAL(doti, qbr_blas_avx2_, doti)
QBR_BY_COMPLEX(dotui, qbr_blas_avx2_, dotui)
QBR_BY_COMPLEX(dotci, qbr_blas_avx2_, dotci)

template <class T>
class SparseVectors : public testing::Test {
 protected:
  // Calls check(n, x, places, y) at lengths around every border. Places repeat.
  void with_places(auto check) {
    random_values random;
    // Lengths -1 and 0 have to leave everything alone; the models' loops do nothing for them.
    for (int n = -1; n < 40; ++n) {
      test_vector<T> x(n, 1, random), y(30, 1, random);
      guarded<int> places(std::max(n, 0));
      // Above 30 elements some place has to occur twice, as y has just 30.
      for (int& place : places) place = random.between(1, 30);
      SCOPED_TRACE(n);
      check(n, x, places.data(), y);
    }
  }
};
TYPED_TEST_SUITE(SparseVectors, element_types);

TYPED_TEST(SparseVectors, go_through_the_places_in_order) {
  using T = TypeParam;
  // `run` gets whole arrays, `each` one element of x and of y after the other.
  auto compare = [this](auto run, auto each) {
    this->with_places([=](int n, test_vector<T>& x, int* places, test_vector<T>& y) {
      // The copies are taken before `run` changes x and y. Comparing both vectors afterwards also
      // finds changes at places not listed.
      test_vector<T> x_expected = x, y_expected = y;
      run(n, x.memory.data(), places, y.memory.data());
      for (int i = 0; i < n; ++i) each(x_expected.elements[i], y_expected.elements[places[i] - 1]);
      EXPECT_TRUE(x == x_expected && y == y_expected);
    });
  };
  T alpha = element<T>(0.7);
  if constexpr (is_complex<T>) alpha.im = 0.3;
  compare([=](int n, T* x, int* places, T* y) { call(axpyi<T>, n, alpha, x, places, y); },
          [=](T& x, T& y) {
            if constexpr (is_complex<T>) y = y + scaled(alpha, x);
            else y = fma(alpha, x, y);
          });
  compare([](int n, T* x, int* places, T* y) { gthr<T>(&n, y, x, places); }, [](T& x, T& y) { x = y; });
  // A place that comes a second time yields zero, for the first visit has cleared it.
  compare([](int n, T* x, int* places, T* y) { gthrz<T>(&n, y, x, places); }, [](T& x, T& y) { x = y, y = T{}; });
  // Of several elements for one place, the last stays.
  compare([](int n, T* x, int* places, T* y) { sctr<T>(&n, x, places, y); }, [](T& x, T& y) { y = x; });
  if constexpr (!is_complex<T>)
    for (auto [c, s] : {std::pair<T, T>{0.8, 0.6}, {1, 0.5}, {-1, 0}})
      compare([=, c = c, s = s](int n, T* x, int* places, T* y) { call(roti<T>, n, x, places, y, c, s); },
              [=, c = c, s = s](T& x, T& y) {
                T before = x;
                // s * y is rounded first, then fused with c * x; y needs the x from before.
                x = fma(c, x, s * y);
                y = fma(-s, before, c * y);
              });
}

TYPED_TEST(SparseVectors, factors_without_effect_hide_a_nan) {
  using T = TypeParam;
  const T one = element<T>(1);
  const int place = 1;
  // alpha = 0, or c = 1 with s = -0, has no effect, so y must not pick up the NaN that 0 * NaN
  // would give.
  T x = unread<T>(), y = one;
  call(axpyi<T>, 1, T{}, &x, &place, &y);
  if constexpr (!is_complex<T>) call(roti<T>, 1, &x, &place, &y, T(1), T(-0.0));
  EXPECT_SAME_BITS(one, y);
}

TYPED_TEST(SparseVectors, sums_keep_their_order) {
  using T = TypeParam;
  this->with_places([](int n, test_vector<T>& x, int* places, test_vector<T>& y) {
    auto yi = [&](int i) { return y.elements[places[i] - 1]; };
    if constexpr (!is_complex<T>) {
      sum_shape shape = sizeof(T) == 4 ? sum_shape{8, 2, 16} : sum_shape{2, 4, 8};
      EXPECT_SAME_BITS(staged_model(shape, T(0), n,
                                    [&](T sum, int i, bool fused) {
                                      return fused ? fma(x.elements[i], yi(i), sum) : sum + x.elements[i] * yi(i);
                                    }),
                       doti<T>(&n, x.memory, places, y.memory));
    } else {
      constexpr bool single = std::is_same_v<real_of<T>, float>;
      sum_shape shape{full_lanes<T>, 1, 8};
      T plain, conjugated;
      dotui<T>(&plain, &n, x.memory, places, y.memory);
      dotci<T>(&conjugated, &n, x.memory, places, y.memory);
      EXPECT_SAME_BITS(
          staged_model(shape, T{}, n, [&](T sum, int i, bool) { return sum + product(yi(i), conj(x.elements[i])); }),
          conjugated);
      T sums[4]{}, sum;
      if (single) {
        // Whole blocks of eight take x as the first factor, the rest y, as `product` may round
        // differently when they are swapped. For n = 13 these are elements 0 to 7 and 8 to 12.
        sum = staged_model(shape, T{}, n, [&](T sum, int i, bool) {
          return sum + (i < n / 8 * 8 ? product(x.elements[i], yi(i)) : product(yi(i), x.elements[i]));
        });
      } else {
        // Four running sums take the elements in turn and are joined from left to right before the
        // rest is added: for n = 11, 8 elements go in turn and 3 follow.
        for (int i = 0; i < n / 4 * 4; ++i) sums[i % 4] = sums[i % 4] + product(yi(i), x.elements[i]);
        sum = sums[0] + sums[1] + sums[2] + sums[3];
        for (int i = std::max(n, 0) / 4 * 4; i < n; ++i) sum = sum + product(yi(i), x.elements[i]);
      }
      EXPECT_SAME_BITS(sum, plain);
    }
  });
}

}  // namespace
}  // namespace qbr::test
