/*
 * Checks the QR factorisation of small matrices by multiplying the factors together again, and by
 * comparing results bit for bit where the rounding is fixed. A helper copies a matrix, factors the
 * copy in its constructor and can then rebuild the product from R and the reflectors stored below
 * it. Further tests take tiny inputs, a processor mode that flushes small results to zero, empty
 * shapes and workspace queries. The last one repeats the arithmetic of a real 2 x 2 matrix step by
 * step.
 */
#include <immintrin.h>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(geqrf, qbr_lapack_ps_avx2_, geqrf_small)

template <class T>
class SmallQr : public testing::Test {};
TYPED_TEST_SUITE(SmallQr, element_types);

// After construction `a` holds R on and above the diagonal and the tails of the reflectors below
// it; `tau` has one factor for each of the min(rows, cols) reflectors.
template <class T>
struct qr_factor {
  test_matrix<T> a;
  guarded<T> tau, work;

  explicit qr_factor(const test_matrix<T>& matrix) : a(matrix), tau(std::min(a.rows, a.cols)), work(1) {
    // The odd start value of info shows that the zero checked below was written by the kernel.
    int lwork = 77, info = 77;
    geqrf<T>(&a.rows, &a.cols, a.memory, &a.ld, tau, work, &lwork, &info);
    EXPECT_EQ(info, 0);
  }
  // Q * R, the reflectors applied one by one.
  test_matrix<T> product() const {
    test_matrix<T> result = filled<T>(a.rows, a.cols, 0, [&](int i, int j) { return i <= j ? a(i, j) : T{}; });
    // Q is the product of the reflectors in ascending order, so the last one must meet R first.
    for (int k = int(tau.size()) - 1; k >= 0; --k) {
      // The leading 1 of a reflector is not stored, since its place holds the diagonal of R. Above
      // row k the vector is zero, which is why the loops start there.
      auto v = [&](int i) { return i == k ? element<T>(1) : a(i, k); };
      for (int j = 0; j < a.cols; ++j) {
        T sum{};
        // The sum over the whole column must be complete before the next loop changes that column.
        for (int i = k; i < a.rows; ++i) sum = sum + qbr::product(conj(v(i)), result(i, j));
        for (int i = k; i < a.rows; ++i) result(i, j) = result(i, j) - qbr::product(v(i), qbr::product(tau[k], sum));
      }
    }
    return result;
  }
};

TYPED_TEST(SmallQr, factors_give_the_matrix_back) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  for (auto [m, n] : {std::pair{1, 1}, {2, 2}, {3, 3}, {5, 5}, {6, 6}, {4, 1}, {1, 4}, {9, 5}, {5, 9}, {35, 33}}) {
    SCOPED_TRACE(testing::Message() << m << " x " << n);
    const test_matrix<T> a = filled<T>(m, n, 1, [&](int, int) { return random.real_value<T>(); });
    const qr_factor<T> factor(a);
    const test_matrix<T> product = factor.product();
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i)
        EXPECT_LE(modulus(product(i, j) - a(i, j)), 100 * (m + n) * std::numeric_limits<R>::epsilon());
    // An element minus its conjugate is twice its imaginary part, so the diagonal of R must be
    // real for complex matrices too.
    for (int k = 0; k < std::min(m, n); ++k) EXPECT_EQ(modulus(factor.a(k, k) - conj(factor.a(k, k))), 0);
    EXPECT_SAME_BITS(element<T>(n), factor.work[0]);
  }
}

// Below a size where reciprocals would leave the range, a column is scaled first and its length scaled back.
TYPED_TEST(SmallQr, tiny_matrices_have_the_same_reflectors) {
  using T = TypeParam;
  using R = real_of<T>;
  // A power of two changes only the exponent while numbers stay normal, so tau and the reflectors
  // must not change and R must shrink by exactly this factor.
  const R scale = std::is_same_v<R, float> ? 0x1p-110f : 0x1p-1000;
  random_values random;
  const test_matrix<T> a = filled<T>(4, 3, 0, [&](int, int) { return random.real_value<T>(); });
  const qr_factor<T> whole(a), tiny(filled<T>(4, 3, 0, [&](int i, int j) { return scale * a(i, j); }));
  EXPECT_SAME_VALUES(whole.tau, tiny.tau);
  EXPECT_TRUE(
      equal(filled<T>(4, 3, 0, [&](int i, int j) { return i > j ? whole.a(i, j) : scale * whole.a(i, j); }), tiny.a));
}

TYPED_TEST(SmallQr, ends_where_the_processor_has_no_subnormal_numbers) {
  using T = TypeParam;
  using R = real_of<T>;
  const unsigned mode = _mm_getcsr();
  // Flushing concerns results, not operands: the subnormal elements still reach the kernel, but a
  // subnormal product becomes zero.
  _mm_setcsr(mode | _MM_FLUSH_ZERO_ON);
  T smallest = element<T>(std::numeric_limits<R>::denorm_min());
  // A purely imaginary column still needs a reflector that makes its first element real.
  if constexpr (is_complex<T>) smallest = times_i(smallest);
  const qr_factor<T> factor(filled<T>(2, 2, 0, [=](int, int) { return smallest; }));
  // The old mode returns before the checks, so that they and later tests do not run with flushing.
  _mm_setcsr(mode);
  // For a proper reflector tau lies within 1 of 1, hence the bound. A NaN would fail it as well.
  for (T tau : factor.tau) EXPECT_LE(modulus(tau), 2);
}

TYPED_TEST(SmallQr, empty_matrices_and_questions) {
  using T = TypeParam;
  const int zero = 0, query = -1;
  // Where work is written it holds max(1, n): 4 x 0 gives 1 and 0 x 4 gives 4. With both sizes
  // zero or negative and no query it stays untouched. The matrix and tau are null, so no case may
  // access them.
  struct {
    int m, n, lwork;
    T work;
  } const cases[] = {{0, 0, 1, unread<T>()},   {-2, -2, 1, unread<T>()},     {4, 0, 1, element<T>(1)},
                     {0, 4, 1, element<T>(4)}, {3, 7, query, element<T>(7)}, {3, -3, query, element<T>(1)}};
  for (const auto& c : cases) {
    T work = unread<T>();
    int info = 77;
    geqrf<T>(&c.m, &c.n, nullptr, &zero, nullptr, &work, &c.lwork, &info);
    EXPECT_EQ(info, 0);
    EXPECT_TRUE(same_value(c.work, work)) << c.m << " x " << c.n;
  }
}

template <class T>
class RealQr : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(RealQr, real_elements);

TYPED_TEST(RealQr, single_precision_rounds_every_product) {
  using T = TypeParam;
  // Despite its name only double fuses here; for float the product is rounded before the sum.
  auto add_product = [](T a, T b, T c) { return std::is_same_v<T, float> ? c + a * b : fma(a, b, c); };
  random_values random;
  for (int round = 0; round < 20; ++round) {
    const test_matrix<T> a = filled<T>(2, 2, 0, [&](int, int) { return random.real_value<T>(); });
    // With alpha 3 and x 4 the ratio is 0.75 and the length 4 * 1.25 = 5, so beta is -5, tau is 8
    // / 5 = 1.6 and v is 4 / 8 = 0.5. Beta takes the sign opposite to alpha, so alpha - beta adds
    // two magnitudes and cannot cancel.
    const T alpha = a(0, 0), x = a(1, 0), longer = std::max(magnitude(alpha), magnitude(x)),
            ratio = std::min(magnitude(alpha), magnitude(x)) / longer,
            length = longer * root(add_product(ratio, ratio, 1)), beta = alpha >= 0 ? -length : length,
            tau = (beta - alpha) / beta, v = x / (alpha - beta), factor = -(tau * (a(0, 1) + v * a(1, 1)));
    const qr_factor<T> result(a);
    EXPECT_SAME_BITS(beta, result.a(0, 0));
    EXPECT_SAME_BITS(v, result.a(1, 0));
    EXPECT_SAME_BITS(a(0, 1) + factor, result.a(0, 1));
    EXPECT_SAME_BITS(add_product(factor, v, a(1, 1)), result.a(1, 1));
    EXPECT_SAME_BITS(tau, result.tau[0]);
    // The last row has nothing below it to remove, so its reflector is the identity.
    EXPECT_SAME_BITS(T(0), result.tau[1]);
  }
}

}  // namespace
}  // namespace qbr::test
