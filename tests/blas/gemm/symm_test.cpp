/*
 * Checks products with a symmetric or Hermitian matrix of which one triangle is stored. The
 * expected result is an ordinary product with the matrix written out in full, and an adapter lets
 * each tested routine be called as if it were that product. The public entries are tried with both
 * sides, both triangles and a failing memory request. The other tests build the operation and
 * matrix descriptions themselves and call the routines of the kernel record.
 */
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/level3.h"
#include "tests/blas/gemm/blocked/kernels/symmetric.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

template <class T>
class SymmEntry : public testing::Test {};
TYPED_TEST_SUITE(SymmEntry, element_types);

template <class T, class Symm>
void check(bool hermitian, int m, int n, int failing_request, Symm symm) {
  random_values random;
  auto value = [&](int, int) { return random.whole_value<T>(); };
  for (side s : {side::left, side::right})
    for (triangle u : {triangle::upper, triangle::lower}) {
      const bool left = s == side::left;
      symmetric_matrix<T> a(u, hermitian, left ? m : n, value);
      const test_matrix<T> b(m, n, value);
      const whole_product<T> product(view::n, view::n, left ? a.whole : b, left ? b : a.whole);
      for (T alpha : kinds_of_factor<T>())
        for (T beta : kinds_of_factor<T>()) {
          // Made anew for each pair of factors, so requests are counted from the start, and held()
          // must be back at 0 once the products are done.
          failing_memory memory(failing_request);
          auto run = [&](view, view, int m, int n, int, T alpha, const T* x, int ldx, const T* y, int ldy, T beta, T* c,
                         int ldc) {
            // With a zero alpha the pointer that came in is passed on instead of the stored
            // triangle, so the routine gets just what the checker chose to hand over.
            const bool hidden = is_zero(alpha);
            const T *stored = hidden ? (left ? x : y) : a.stored.data(), *other = left ? y : x;
            // The triangle is read with the leading dimension of the full matrix it replaces, so
            // both must be laid out alike.
            symm(s, u, m, n, alpha, stored, left ? ldx : ldy, other, left ? ldy : ldx, beta, c, ldc);
          };
          ASSERT_TRUE(product.is_computed_by(run, alpha, beta)) << "side " << int(s) << ", triangle " << int(u);
          EXPECT_EQ(memory.held(), 0);
        }
    }
}

TYPED_TEST(SymmEntry, whole_numbers) {
  using T = TypeParam;
  struct {
    int m, n, failing_request;
  } cases[] = {{7, 7, 0}, {10, 9, 0}, {11, 3, 0}, {1, 30, 0}, {200, 25, 0}, {25, 200, 0}, {100, 90, 1}};
  for (auto c : cases) {
    check<T>(false, c.m, c.n, c.failing_request, gemm::symm<T>);
    // For real elements the Hermitian case would be the symmetric one again.
    if constexpr (is_complex<T>) check<T>(true, c.m, c.n, c.failing_request, gemm::hemm<T>);
  }
}

// Programs that call the driver may name any class of kernels.
TYPED_TEST(SymmEntry, classes_of_kernels) {
  using T = TypeParam;
  constexpr int n = 50;
  random_values random;
  auto value = [&](int, int) { return random.whole_value<T>(); };
  symmetric_matrix<T> a(triangle::upper, false, n, value);
  const test_matrix<T> b(n, n, value);
  whole_product<T> product(view::n, view::n, a.whole, b);
  for (int32_t kernels : {gemm::class_packed_a, gemm::class_unpacked}) {
    auto run = [&](view, view, int m, int n, int, T alpha, const T*, int, const T* b, int ldb, T beta, T* c, int ldc) {
      auto op = gemm::describe_operation(gemm::op_symm, {.side = "L", .uplo = "U"}, alpha, beta);
      auto symmetric = gemm::describe_matrix(nullptr, m, m, a.stored.data(), a.stored.ld);
      // The triangle is named twice, by uplo in the operation and by this flag on the matrix, and
      // both have to match what a stores.
      symmetric.flags = gemm::flag_upper;
      auto other = gemm::describe_matrix(nullptr, m, n, b, ldb), result = gemm::describe_matrix(nullptr, m, n, c, ldc);
      auto info = gemm::initialize_kernel_info(op, symmetric, other, gemm::blocking<T>(kernels));
      info.driver(&op, &symmetric, &other, &result, nullptr, &info);
    };
    EXPECT_TRUE(product.is_computed_by(run, element<T>(1), element<T>(0))) << kernels;
  }
}

// As with the other options, every letter but one means the same.
TYPED_TEST(SymmEntry, any_side_but_left_is_right) {
  using T = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.whole_value<T>(); };
  symmetric_matrix<T> a(triangle::upper, false, 3, value);
  whole_product<T> product(view::n, view::n, test_matrix<T>(7, 3, value), a.whole);
  for (bool packs : {false, true}) {
    // The symmetric matrix is the right factor here, of order n = 3. It is still described first
    // and passed as the first operand, so only the side tells the routine the order of
    // multiplication.
    auto run = [&](view, view, int m, int n, int, T alpha, const T* b, int ldb, const T*, int, T beta, T* c, int ldc) {
      auto op = gemm::describe_operation(gemm::op_symm, {.side = "X", .uplo = "U"}, alpha, beta);
      auto symmetric = gemm::describe_matrix(nullptr, n, n, a.stored.data(), a.stored.ld);
      symmetric.flags = gemm::flag_upper;
      auto other = gemm::describe_matrix(nullptr, m, n, b, ldb), result = gemm::describe_matrix(nullptr, m, n, c, ldc);
      auto info = gemm::initialize_kernel_info(op, symmetric, other);
      // The driver also takes the record itself, whereas the direct routine needs only the
      // operation and the matrices.
      if (packs) info.driver(&op, &symmetric, &other, &result, nullptr, &info);
      else info.direct(&op, &symmetric, &other, &result);
    };
    EXPECT_TRUE(product.is_computed_by(run, element<T>(1), element<T>(0))) << packs;
  }
}

}  // namespace
}  // namespace qbr::test
