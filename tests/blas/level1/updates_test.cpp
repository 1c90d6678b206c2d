/*
 * Checks bit for bit how the level 1 updates round, by running an export and a scalar model on
 * equal vectors. compare_updates calls the model for one pair of elements after the other on
 * copies, then compares the whole memory, so gaps between stepped elements must stay untouched.
 * Real sums into one element and complex scaling follow other orders and have models of their own.
 * The other tests use single elements for zero factors, NaNs and signalling NaNs.
 */
#include "tests/blas/level1/vectors.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(axpy, qbr_blas_avx2_x, axpy)
QBR_BY_ELEMENT(axpby, qbr_blas_avx2_x, axpby)
QBR_BY_ELEMENT(copy, qbr_blas_avx2_x, copy)
QBR_BY_ELEMENT(swap, qbr_blas_avx2_x, swap)
QBR_BY_ELEMENT(scal, qbr_blas_avx2_x, scal)
template <class T>
constexpr auto scal_by_real = by_element<T>(qbr_blas_avx2_xsscal, qbr_blas_avx2_xdscal, qbr_blas_avx2_xcsscal,
                                            qbr_blas_avx2_xzdscal);

template <class T>
class Updates : public testing::Test {
 protected:
  T number(real_of<T> re, real_of<T> im) {
    if constexpr (is_complex<T>) return {re, im};
    else return re;
  }
};
TYPED_TEST_SUITE(Updates, element_types);

TYPED_TEST(Updates, round_each_element_as_written) {
  using T = TypeParam;
  T alpha = this->number(0.7, 0.3), beta = this->number(-1.3, 1.9);
  for (steps s : all_steps) {
    if (is_complex<T> || s.y)  // a sum into one real element has an order of its own
      compare_updates<T>(
          s, [=](int n, auto x, auto y) { call(axpy<T>, n, alpha, x, y); },
          [=](T& x, T& y) { y = multiply_add(alpha, x, y); });
    compare_updates<T>(
        s, [=](int n, auto x, auto y) { call(axpby<T>, n, alpha, x, beta, y); },
        [=](T& x, T& y) {
          // The complex form rounds alpha * x before the addition, while the real form rounds beta
          // * y and fuses alpha * x. Exchanging these roles would change the last bits.
          if constexpr (is_complex<T>) y = multiply_add(beta, y, product(x, alpha));
          else y = fma(alpha, x, beta * y);
        });
    bool side_by_side = s.x == 1 && s.y == 1;
    compare_updates<T>(
        s, [=](int n, auto x, auto y) { call(axpby<T>, n, alpha, x, T{}, y); },
        [=](T& x, T& y) { y = side_by_side ? scaled(alpha, x) : product(x, alpha); });
    compare_updates<T>(
        s, [](int n, auto x, auto y) { call(copy<T>, n, x, y); }, [](T& x, T& y) { y = x; });
    // With step 0 the swaps form a chain: x = 9 and y = 1, 2, 3 end as x = 3 and y = 9, 1, 2.
    compare_updates<T>(
        s, [](int n, auto x, auto y) { call(swap<T>, n, x, y); }, [](T& x, T& y) { std::swap(x, y); });
    compare_updates<T>(
        s, [](int n, auto x, auto) { call(scal_by_real<T>, n, real_of<T>(0.7), x); },
        [](T& x, T&) { x = real_of<T>(0.7) * x; });
  }
}

TYPED_TEST(Updates, zero_factors) {
  using T = TypeParam;
  T zero{}, one = this->number(1, 0), nan = unread<T>();
  auto after = [&](T x, T y, auto update) {
    update(strided<const T>(&x, 1), strided(&y, 1));
    return y;
  };
  // A zero alpha must leave x out, and a zero beta y, or the NaN would reach the result.
  EXPECT_SAME_BITS(one, after(nan, one, [=](auto x, auto y) { call(axpy<T>, 1, zero, x, y); }));
  EXPECT_SAME_BITS(one, after(nan, one, [=](auto x, auto y) { call(axpby<T>, 1, zero, x, one, y); }));
  EXPECT_SAME_BITS(one, after(one, nan, [=](auto x, auto y) { call(axpby<T>, 1, one, x, zero, y); }));
  auto is_nan = [](T v) {
    if constexpr (is_complex<T>) return v.re != v.re;
    else return v != v;
  };
  // A NaN factor must not pass for zero. With both factors zero x is still multiplied, and scal
  // multiplies by zero instead of storing it, so these NaNs survive.
  EXPECT_TRUE(is_nan(after(one, one, [=](auto x, auto y) { call(axpy<T>, 1, nan, x, y); })));
  EXPECT_TRUE(is_nan(after(nan, one, [=](auto x, auto y) { call(axpby<T>, 1, zero, x, zero, y); })));
  EXPECT_TRUE(is_nan(after(one, nan, [=](auto, auto y) { call(scal<T>, 1, zero, y); })));
}

template <class R>
void check_sum_into_one_element(sum_shape shape) {
  with_vectors<R>({-2, 0}, [=](int n, strided<R> x, strided<R> y) {
    R alpha = 0.7;
    // Without elements the vectors own no memory, so *y.first can't be read. Otherwise the model
    // reads it before the call overwrites it.
    if (n <= 0) return;
    R expected = staged_model(shape, *y.first, n, [=](R sum, int i, bool fused) {
      return fused ? fma(alpha, x[i], sum) : sum + alpha * x[i];
    });
    call(axpy<R>, n, alpha, x, y);
    EXPECT_SAME_BITS(expected, *y.first);
  });
}

TEST(updates, real_axpy_into_one_element_keeps_its_order) {
  check_sum_into_one_element<float>({8, 2, 16});
  check_sum_into_one_element<double>({4, 4, 16, true});
}

template <class C>
void check_scal(int n, int step) {
  random_values random;
  test_vector<C> x(n, step, random), expected = x;
  C alpha{0.7, 0.3};
  for (int i = 0; i < n; ++i) {
    C& xi = expected.elements[i];
    // Last means the highest address. For n 9 and step 2 the memory holds 17 elements, and element
    // 8 sits at index 16.
    bool last = &xi == expected.memory.end() - 1;
    xi = last && step != 1 && n % 2 ? product(xi, alpha) : scaled(alpha, xi);
  }
  call(scal<C>, n, alpha, x.elements);
  EXPECT_TRUE(x == expected) << "n " << n << ", step " << step;
}

TEST(updates, complex_scal_treats_the_last_of_an_odd_number_apart) {
  for (int n : {1, 8, 9})
    for (int step : {1, 2, -2}) check_scal<complex<float>>(n, step), check_scal<complex<double>>(n, step);
}

TEST(updates, copies_keep_signalling_nans) {
  // Kept as integers, because a NaN never equals itself and arithmetic may turn a signalling one
  // quiet.
  uint64_t signalling = 0x7ff4000000000001, other = 0;
  auto x = reinterpret_cast<double*>(&signalling), y = reinterpret_cast<double*>(&other);
  for (int step : {1, 2}) {
    call(copy<double>, 1, strided(x, step), strided(y, step));
    EXPECT_EQ(other, signalling);
    other = 0;
    call(swap<double>, 1, strided(x, step), strided(y, step));
    // The swap has put 0 into `signalling`, hence the literal. The std::swap below brings the NaN
    // back for step 2.
    EXPECT_EQ(other, 0x7ff4000000000001);
    std::swap(signalling, other);
  }
}

}  // namespace
}  // namespace qbr::test
