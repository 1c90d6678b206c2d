/*
 * Checks the rank-one update C = beta * C + alpha * x * y^T, with x and y conjugated on request,
 * bit by bit. Each case builds vectors for the given steps, forms the expected matrix element by
 * element with a fixed order of roundings, and then calls the routine once on C.
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(gemmger, qbr_blas_avx2_x, gemmger)

template <class T>
class RankOne : public testing::Test {};
TYPED_TEST_SUITE(RankOne, element_types);

// Steps as a product of depth one has them, and some that only vectors have: each begins at the address given.
TYPED_TEST(RankOne, one_formula_for_every_step) {
  using T = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.real_value<T>(); };
  T other = element<T>(-1.3);
  if constexpr (is_complex<T>) other.im = 0.4;
  constexpr int n = 3;
  for (int m : {1, 7, 16, 29, 300})
    for (const char* letters : {"NN", "TC", "cT", "RX"})
      for (int incx : {1, 0, 3, -2})
        for (int incy : {1, -5})
          for (T alpha : {element<T>(0), element<T>(1), other})
            for (T beta : {element<T>(0), element<T>(1), other}) {
              auto vector = [&](int count, int step) {
                // Just long enough for the step: 7 elements at step -2 need 13 places, and a step
                // of 0 needs one, which is read again for every row.
                return test_matrix<T>(std::abs(step) * (count - 1) + 1, 1, value);
              };
              const test_matrix<T> x = vector(m, incx), y = vector(n, incy);
              // With a negative step the address given is that of the last place, and the vector
              // runs down from it to index 0.
              const T* x0 = incx < 0 ? &x(x.rows - 1, 0) : x.data();
              const T* y0 = incy < 0 ? &y(y.rows - 1, 0) : y.data();
              test_matrix<T> c = is_zero(beta) ? test_matrix<T>(m, n) : test_matrix<T>(m, n, value), expected = c;
              for (int j = 0; j < n; ++j)
                for (int i = 0; i < m; ++i) {
                  auto taken = [](char letter, T e) { return letter == 'N' || letter == 'T' ? e : conj(e); };
                  // alpha goes to y first and x comes second; another order would round
                  // differently.
                  const T p = scaled(scaled(alpha, taken(letters[1], y0[j * incy])), taken(letters[0], x0[i * incx]));
                  T& e = expected(i, j);
                  // With alpha 0 neither vector enters the result, and with beta 0 the old C, left
                  // unfilled here, must not be read.
                  if (is_zero(alpha)) e = is_zero(beta) ? T{} : is_one(beta) ? e : scaled(beta, e);
                  else if (is_zero(beta)) e = p;
                  else if constexpr (is_complex<T>) e = (is_one(beta) ? e : scaled(beta, e)) + p;
                  else if (is_one(beta)) e = fma(alpha * y0[j * incy], x0[i * incx], e);
                  else e = fma(beta, e, p);
                }
              gemmger<T>(letters, letters + 1, &m, &n, &alpha, x0, &incx, y0, &incy, &beta, c.data(), &c.ld);
              ASSERT_TRUE(c == expected) << m << " rows, " << letters << ", steps " << incx << ' ' << incy << ", alpha "
                                         << testing::PrintToString(alpha) << ", beta " << testing::PrintToString(beta);
            }
}

}  // namespace
}  // namespace qbr::test
