/*
 * Applies Householder reflectors with larfx, in pairs with apply_2hv and in short form with rot2
 * and rot3, and compares the results with plain models. On whole numbers the order of steps does
 * not matter, and reflect_rows is the model. On random real values the model repeats the fused and
 * plain operations one by one, and the results must match it without tolerance. The routines
 * overwrite their matrix, so where a model needs the old elements it works on them before the
 * call.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(rot2, qbr_lapack_ps_avx2_, rot2)
QBR_BY_ELEMENT(rot3, qbr_lapack_ps_avx2_, rot3)
QBR_BY_PRECISION(larfx, qbr_lapack_ps_avx2_, c, d, larfx)
template <class T>
constexpr auto apply_2hv = by_element<T>(nullptr, qbr_lapack_ps_avx2_dapply_2hv, nullptr,
                                         qbr_lapack_ps_avx2_zapply_2hv);

// C * (I - tau * v * v^H) in exact numbers.
template <class T>
void reflect_rows(const test_matrix<T>& c, T tau, const T* v) {
  for (int i = 0; i < c.rows; ++i) {
    // The sum has to be complete before the row changes, since the elements being changed are its
    // terms.
    T sum{};
    for (int j = 0; j < c.cols; ++j) sum = sum + product(c(i, j), v[j]);
    for (int j = 0; j < c.cols; ++j) c(i, j) = c(i, j) - product(product(tau, sum), conj(v[j]));
  }
}

template <class T>
class Reflector : public testing::Test {};
using larfx_types = testing::Types<double, complex<float>>;
TYPED_TEST_SUITE(Reflector, larfx_types);

TYPED_TEST(Reflector, is_exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(3); };
  for (bool left : {false, true})
    for (int order = 0; order < 12; ++order)  // each up to 10 has steps of its own
      for (int others : {0, 1, 6, 9}) {
        SCOPED_TRACE(testing::Message() << (left ? "left, order " : "right, order ") << order << ", " << others);
        const int m = left ? order : others, n = left ? others : order;
        test_matrix<T> v(order, 1, whole, 0), c(m, n, whole), expected = c;
        // Orders 1 to 10 have to do without work space, so they get an array of length 0. The
        // other orders get one element for each row or column that is reflected.
        guarded<T> work(order < 1 || order > 10 ? others : 0);
        const T tau = whole();
        if (left) {  // H * C is the conjugate transposed of C^H * H^H
          test_matrix<T> turned(n, m, [&](int i, int j) { return conj(c(j, i)); });
          reflect_rows(turned, conj(tau), v.data());
          for (int j = 0; j < n; ++j)
            for (int i = 0; i < m; ++i) expected(i, j) = conj(turned(j, i));
        } else {
          reflect_rows(expected, tau, v.data());
        }
        larfx<T>(left ? "left" : "R", &m, &n, v.data(), &tau, c.data(), &c.ld, work);
        EXPECT_SAME_VALUES(expected.memory, c.memory);
      }
}

TYPED_TEST(Reflector, of_small_order_rounds_as_written) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  auto add = [](T factor, T x, T sum) {
    if constexpr (is_complex<T>) return sum + product(factor, x);
    else return fma(factor, x, sum);
  };
  const T tau = any();
  for (bool left : {false, true})
    for (int order : {1, 3}) {
      const int others = 9, m = left ? order : others, n = left ? others : order;
      test_matrix<T> v(order, 1, any, 0), c(m, n, any), expected = c;
      for (int k = 0; k < others; ++k) {
        auto x = [&](int i) -> T& { return left ? expected(i, k) : expected(k, i); };
        // From the left the sum takes conj(v) * x, from the right x * v. The update below then
        // uses the conjugate of whichever was taken.
        auto seen = [&](int i) { return left ? conj(v(i, 0)) : v(i, 0); };
        if (order == 1) {
          // The factor 1 - conj(v) * v * tau is formed and rounded first, then multiplies the
          // element. No sum is needed at order 1.
          x(0) = product(add(-conj(v(0, 0)), product(v(0, 0), tau), element<T>(1)), x(0));
          continue;
        }
        const T sum = add(seen(2), x(2), add(seen(1), x(1), product(seen(0), x(0))));
        for (int i = 0; i < order; ++i) {
          const T other = conj(seen(i));
          // Which of tau and other comes first is part of the model, because it can decide how a
          // complex product rounds.
          x(i) = add(-(left || i == order - 1 ? product(tau, other) : product(other, tau)), sum, x(i));
        }
      }
      larfx<T>(left ? "l" : "r", &m, &n, v.data(), &tau, c.data(), &c.ld, nullptr);
      EXPECT_TRUE(c == expected) << left << order;
    }
}

TYPED_TEST(Reflector, with_a_zero_factor_touches_nothing) {
  using T = TypeParam;
  const int n = 3;
  // A negative zero has to count as zero too. The side, both sizes, the vector and the matrix are
  // null, so the call must return before it reads them.
  const T tau = -T{};
  larfx<T>(nullptr, nullptr, nullptr, nullptr, &tau, nullptr, &n, nullptr);
}

template <class T>
class ReflectorPair : public testing::Test {};
using pair_types = testing::Types<double, complex<double>>;
TYPED_TEST_SUITE(ReflectorPair, pair_types);

TYPED_TEST(ReflectorPair, is_exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(2); };
  for (int n : {2, 3, 35})
    for (int m : {0, 1, 3, 8, 13}) {
      SCOPED_TRACE(testing::Message() << m << " rows, order " << n);
      // Also with columns 512 elements apart, of which so many are copied
      test_matrix<T> a(m, n + 1, whole, m == 13 ? 499 : 1), v(n, 2, whole), expected = a;
      for (int k : {0, 1}) {  // the first vector begins in column 1
        guarded<T> h(n + 1, T{});
        // Element 0 of a stored vector holds its factor, in the place of a leading 1 that is
        // understood. For k = 0 the vector covers columns 1 to n, for k = 1 columns 0 to n - 1.
        for (int i = 0; i < n; ++i) h[i + 1 - k] = i ? v(i, k) : element<T>(1);
        // Reflections do not commute in general, so vector 0 has to be applied before vector 1.
        reflect_rows(expected, conj(v(0, k)), h.data());
      }
      apply_2hv<T>(a.data(), v.data(), &n, &m, &a.ld, &v.ld);
      EXPECT_SAME_VALUES(expected.memory, a.memory);
    }
}

// A row (0, 1, 0 ...) and factors of -1 bring the inner product of both vectors to the first column.
TYPED_TEST(ReflectorPair, adds_up_the_inner_product_in_its_order) {
  using T = TypeParam;
  const sum_shape shape = is_complex<T> ? sum_shape{2, 4, 8} : sum_shape{4, 4, 16, true};
  random_values random;
  // These orders give sums of 5, 38 and 45 terms: fewer than one block of 16 or 8, and several
  // blocks with a rest.
  for (int n : {7, 40, 47}) {
    test_matrix<T> v(n, 2, [&](int i, int) { return i ? random.real_value<T>() : element<T>(-1); });
    test_matrix<T> a(1, n + 1, [](int, int j) { return element<T>(j == 1); });
    // The first reflection makes the row (0, 2, conj(v(1, 0)), conj(v(2, 0)) ...). The second
    // multiplies it by (1, v(1, 1), v(2, 1) ...), so a zero here removes the term with the 2 and
    // leaves the n - 2 products of the model.
    v(1, 1) = {};
    const int m = 1;
    const T expected = staged_model(shape, T{}, n - 2, [&](T sum, int i, bool fused) {
      const T x = conj(v(i + 1, 0)), y = v(i + 2, 1);
      if constexpr (is_complex<T>) return sum + product(x, y);
      else return fused ? fma(x, y, sum) : sum + x * y;
    });
    apply_2hv<T>(a.data(), v.data(), &n, &m, &a.ld, &v.ld);
    EXPECT_SAME_BITS(expected, a(0, 0)) << n;
  }
}

template <class T>
class ShortReflector : public testing::Test {};
TYPED_TEST_SUITE(ShortReflector, element_types);

TYPED_TEST(ShortReflector, rounds_each_element_as_written) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  auto add = [](T factor, T x, T sum) {
    if constexpr (is_complex<T>) return sum + scaled(factor, x);
    else return fma(factor, x, sum);
  };
  // Element 0 is a mere placeholder that lets v[k] match column k. The vector's leading 1 is
  // understood, which is why sum starts from the plain element of column 0.
  const T tau = any(), v[] = {{}, any(), any()};
  for (int order : {2, 3})
    for (int n : {0, 1, 8, 19}) {
      test_matrix<T> a(n, order, any, 0), expected = a;
      for (int i = 0; i < n; ++i) {
        T sum = expected(i, 0);
        for (int k = 1; k < order; ++k) sum = add(v[k], expected(i, k), sum);
        const T factor = scaled(tau, sum);
        // Elements behind the last whole vector are handled one at a time. For real types they
        // subtract the rounded factor from column 0, whereas whole vectors fuse tau * sum into the
        // subtraction.
        const bool alone = i >= n / full_lanes<T> * full_lanes<T>;
        expected(i, 0) = is_complex<T> || alone ? expected(i, 0) - factor : add(-tau, sum, expected(i, 0));
        for (int k = 1; k < order; ++k) expected(i, k) = add(-conj(v[k]), factor, expected(i, k));
      }
      // The matrix has no padding, so its columns lie n elements apart.
      T *x = a.data(), *y = x + n, *z = y + n;
      if (order == 2) rot2<T>(&n, x, nullptr, y, nullptr, &tau, &v[1]);
      else rot3<T>(&n, x, nullptr, y, nullptr, z, nullptr, &tau, &v[1], &v[2]);
      EXPECT_TRUE(a == expected) << "order " << order << ", " << n << " elements";
    }
}

}  // namespace
}  // namespace qbr::test
