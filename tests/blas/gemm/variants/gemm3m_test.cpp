/*
 * Checks gemm3m, a complex matrix product, against whole_product, and the kernels that copy its
 * operands as real parts, imaginary parts and their sums. run adapts the routine's pointer
 * arguments to the form that is_computed_by calls.
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"
#include "tests/support/exports.h"

namespace qbr::test {
namespace {

QBR_BY_COMPLEX(gemm3m, qbr_blas_avx2_x, gemm3m)

template <class T>
class Gemm3m : public testing::Test {};
using complex_elements = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(Gemm3m, complex_elements);

// The letters are indexed by the value of view, so n, t and c must stay 0, 1 and 2.
template <class T>
void run(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
         int ldc) {
  const char letters[] = {'N', 'T', 'c'};
  gemm3m<T>(&letters[int(va)], &letters[int(vb)], &m, &n, &k, &alpha, a, &lda, b, &ldb, &beta, c, &ldc);
}

TYPED_TEST(Gemm3m, whole_numbers) {
  using T = TypeParam;
  struct {
    // With k = 0 only beta * C is left. Where failing_request isn't 0, the result must be the same
    // and no memory may stay held.
    int m, n, k, failing_request;
  } cases[] = {{8, 9, 9, 0},  {9, 9, 9, 0},  {20, 30, 0, 0},    {17, 35, 300, 0},
               {9, 12, 9, 1}, {9, 12, 9, 3}, {1001, 9, 129, 0}, {9, 1001, 10, 0}};
  for (auto s : cases)
    for (view va : {view::n, view::t, view::c})
      for (view vb : {view::n, view::t, view::c}) {
        whole_product<T> product(va, vb, s.m, s.n, s.k);
        for (T alpha : kinds_of_factor<T>())
          for (T beta : kinds_of_factor<T>()) {
            failing_memory memory(s.failing_request);
            EXPECT_TRUE(product.is_computed_by(run<T>, alpha, beta));
            EXPECT_EQ(memory.held(), 0);
          }
      }
}

// Real parts, imaginary parts and their sums of a block of op(X), which begins at row 2 and column 1.
TYPED_TEST(Gemm3m, copies_of_parts) {
  using T = TypeParam;
  using R = real_of<T>;
  constexpr int rows = 19, columns = 3;
  // Two rows and columns more than the block needs, so that it fits from row 2 and column 1,
  // transposed or not.
  const test_matrix<T> x = whole_numbers<T>(rows + 2, rows + 2, 1);
  for (const char* operand : {"a", "b"})
    for (const char* op : {"n", "t", "c"}) {
      guarded<R> parts[] = {guarded<R>(rows * columns), guarded<R>(rows * columns), guarded<R>(rows * columns)};
      const std::string name = std::string("qbr_blas_avx2_") + letter<T> + "gemm3m_copy" + operand + op;
      find_kernel<void(int, int, const T*, int, int, int, R*, R*, R*)>(name)(rows, columns, x.data(), x.ld, 2, 1,
                                                                             parts[0], parts[1], parts[2]);
      for (int j = 0; j < columns; ++j)
        for (int i = 0; i < rows; ++i) {
          // The sum is taken after conjugation: 3 + 4i under "c" must give 3, -4 and -1.
          const T e = *op == 'n' ? x(2 + i, 1 + j) : *op == 't' ? x(1 + j, 2 + i) : conj(x(1 + j, 2 + i));
          // Columns follow each other without gaps: row 2 of column 1 is at 21.
          const int place = i + j * rows;
          EXPECT_TRUE(parts[0][place] == e.re && parts[1][place] == e.im && parts[2][place] == e.re + e.im) << name;
        }
    }
}

}  // namespace
}  // namespace qbr::test
