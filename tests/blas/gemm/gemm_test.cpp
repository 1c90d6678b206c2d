/*
 * Checks the general matrix product at the sizes where its method changes, and in the cases where
 * special values, missing memory or unusual settings matter. Most tests build a whole_product,
 * which holds the operands, and hand it a function with the ordinary argument list together with
 * alpha and beta. That function is either the public gemm or one from by_driver, which describes
 * the operands, has a kernel record filled in and calls the driver named there. The remaining
 * tests call the product or its driver directly and look at C themselves.
 */
#include <cfenv>

#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/gemm_complex.h"
#include "blas/gemm/small/thin_complex.h"
#include "blas/gemm/small/tiny_product.h"
#include "frame/public.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {

// Declares the exported initializer of one element type. The letter p becomes part of the name, so
// these declarations must come before initialize is put together from them.
#define DECLARE(p, T)                                                                                                \
  extern "C" void qbr_blas_avx2_##p##gemm_initialize_kernel_info(const gemm::op_desc<T>*, const gemm::matrix_desc*,  \
                                                                 const gemm::matrix_desc*, const gemm::matrix_desc*, \
                                                                 const gemm::blk_info*, gemm::kernel_info<T>*);
QBR_FOR_EACH_ELEMENT(DECLARE)

namespace {

QBR_BY_ELEMENT(initialize, qbr_blas_avx2_, gemm_initialize_kernel_info)

constexpr view views[] = {view::n, view::t, view::c};

template <class T>
class Gemm : public testing::Test {};
using elements = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(Gemm, elements);

// Sizes on both sides of every border: of the roads, of the register blocks, of the blocks that are packed.
TYPED_TEST(Gemm, whole_numbers) {
  using T = TypeParam;
  using namespace gemm;
  // The borders are read from the library's own constants, so the shapes below move along when a
  // limit is changed.
  constexpr int nb = block_sizes<T>.max_nb, shallow = shallow_depth, deep = largest_depth, deeper = 2 * usual_depth;
  constexpr int tiny = largest_tiny<T>, small = largest_small_depth, rows = most_thin_rows, cols = most_thin_columns;
  struct shape {
    int m, n, k;
  };
  // Many shapes come in pairs at a border and just past it, such as k = small and small + 1, or m
  // = rows and rows + 1. The shape {2, 1, 0} has no depth, which leaves only beta to act on C.
  const shape shapes[] = {{tiny, tiny, tiny}, {2, tiny, tiny + 1},   {2, 1, 0},         {5, 6, 7},
                          {9, 4, 9},          {10, 10, 10},          {1, 8, 8},         {1, 9, 8},
                          {7, 3, small},      {7, 3, small + 1},     {rows, 14, 300},   {rows + 1, 14, 40},
                          {13, cols, 40},     {13, cols + 1, 40},    {71, 24, 3},       {72, 23, 3},
                          {72, 24, 1},        {101, 10, 10},         {101, 10, 11},     {101, 1, 30},
                          {55, 56, 2},        {56, 56, shallow - 1}, {79, 57, shallow}, {73, 58, least_depth},
                          {95, 57, deep + 1}, {74, 59, deeper + 1},  {77, nb, shallow}, {83, nb + 1, shallow}};
  for (shape s : shapes)
    for (view va : views)
      for (view vb : views) {
        whole_product<T> product(va, vb, s.m, s.n, s.k);
        for (T alpha : kinds_of_factor<T>())
          for (T beta : kinds_of_factor<T>()) EXPECT_TRUE(product.is_computed_by(gemm::gemm<T>, alpha, beta));
      }
}

TYPED_TEST(Gemm, more_rows_than_a_block) {
  using T = TypeParam;
  whole_product<T> product(view::n, view::n, gemm::block_sizes<T>.max_mb + 50, 30, 10);
  EXPECT_TRUE(product.is_computed_by(gemm::gemm<T>, element<T>(1), element<T>(2)));
}

// The only column of each factor may name any distance to the next one.
TYPED_TEST(Gemm, columns_4_gb_apart) {
  using T = TypeParam;
  whole_product<T> product(view::n, view::t, 18, 18, 1);
  // The distance is 2^32 bytes for each type, for example 2^30 elements of float. That fits an int
  // as a count, but a byte offset kept in 32 bits would wrap to 0.
  product.a.ld = product.b.ld = int((uint64_t(1) << 32) / sizeof(T));
  EXPECT_TRUE(product.is_computed_by(gemm::gemm<T>, element<T>(1), element<T>(0)));
}

TYPED_TEST(Gemm, a_factor_that_is_no_number_reaches_every_element) {
  using T = TypeParam;
  for (int order : {6, 80}) {
    test_matrix<T> a = whole_numbers<T>(order, order, 1), c = a;
    gemm::gemm(view::n, view::n, order, order, order, unread<T>(), a.data(), a.ld, a.data(), a.ld, element<T>(0),
               c.data(), c.ld);
    // x - x is zero for a finite number and not for a NaN or an infinity, and the test works for
    // complex elements as well.
    for (int j = 0; j < order; ++j)
      for (int i = 0; i < order; ++i) EXPECT_FALSE(is_zero(c(i, j) - c(i, j))) << i << ' ' << j;
  }
}

// Nor do the lanes that no row fills.
TYPED_TEST(Gemm, infinite_sums_raise_no_exception) {
  using T = TypeParam;
  T one = element<T>(1), infinite = element<T>(std::numeric_limits<real_of<T>>::infinity());
  // With an imaginary part of zero, infinity times zero would itself be invalid. With ones, (1 +
  // i)(inf + i) has the parts inf - 1 and 1 + inf, which raise nothing.
  if constexpr (is_complex<T>) one.im = infinite.im = 1;
  // 95 is odd, so the last vector of a column is only partly filled.
  constexpr int n = 95;
  test_matrix<T> a(n, n, [=](int, int) { return one; }), b = a, c = a;
  b(0, 0) = infinite;
  // The flags are sticky, so those left by earlier work have to go before the call.
  std::feclearexcept(FE_ALL_EXCEPT);
  gemm::gemm(view::n, view::n, n, n, n, element<T>(1), a.data(), a.ld, b.data(), b.ld, element<T>(0), c.data(), c.ld);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
}

TYPED_TEST(Gemm, an_empty_product_ignores_its_factor) {
  using T = TypeParam;
  for (view va : {view::n, view::t})
    for (int m : {3, 9}) {
      test_matrix<T> c(m, m, [](int, int) { return element<T>(3); });
      // With k = 0 neither alpha nor the null factors may be used, and beta alone gives 2 * 3 = 6.
      gemm::gemm<T>(va, view::n, m, m, 0, unread<T>(), nullptr, m, nullptr, m, element<T>(2), c.data(), c.ld);
      EXPECT_TRUE(c == test_matrix<T>(m, m, [](int, int) { return element<T>(6); }));
    }
}

TYPED_TEST(Gemm, without_a_work_buffer) {
  using T = TypeParam;
  // Static, because the replacement below has no captures and could not reach a local variable.
  static std::string warning;
  whole_product<T> product(view::t, view::c, 80, 70, 30);
  for (T beta : kinds_of_factor<T>()) {
    failing_memory memory(1);
    replaced warn(core::check_ptr_and_warn, [](const void* pointer, const char* routine) -> int {
      if (!pointer) warning = routine;
      return !pointer;
    });
    // Without this a name left from the previous beta could satisfy the check.
    warning.clear();
    EXPECT_TRUE(product.is_computed_by(gemm::gemm<T>, element<T>(2), beta));
    EXPECT_EQ(warning, gemm::routine_name<T>(gemm::op_gemm));
  }
  failing_memory memory(0);
  EXPECT_TRUE(product.is_computed_by(gemm::gemm<T>, element<T>(2), element<T>(1)));
  // After a failure the product must go on without asking again.
  EXPECT_EQ(memory.requests(), 1);
  EXPECT_EQ(memory.held(), 0);
}

// The product as programs have it made that choose its routines themselves.
template <class T>
auto by_driver(const gemm::blk_info& blk, gemm::buf_rec* buffer = nullptr) {
  // blk is held by reference and must outlive the returned function.
  return [&blk, buffer](view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb,
                        T beta, T* c, int ldc) {
    const char *transa = gemm::letter_of(va), *transb = gemm::letter_of(vb);
    auto op = gemm::describe_operation(gemm::op_gemm, {.transa = transa, .transb = transb}, alpha, beta);
    // The sizes are those of op(A) and op(B), m x k and k x n, whatever the view.
    auto x = gemm::describe_matrix(transa, m, k, a, lda), y = gemm::describe_matrix(transb, k, n, b, ldb),
         z = gemm::describe_matrix(nullptr, m, n, c, ldc);
    gemm::kernel_info<T> info;
    // Fills info, which has no values before, and so has to come before the call through
    // info.driver.
    initialize<T>(&op, &x, &y, &z, &blk, &info);
    info.driver(&op, &x, &y, &z, buffer, &info);
  };
}

// One record of the call serves all blocks of C.
TYPED_TEST(Gemm, without_a_product_clears_every_block) {
  using T = TypeParam;
  T c[] = {unread<T>(), unread<T>()};
  auto op = gemm::describe_operation(gemm::op_gemm, {.transa = "N", .transb = "N"}, T{}, T{});
  // Both factors point to c[0], which starts as unread<T>(). As alpha and beta are zero, neither
  // that value nor the old C may reach the result.
  auto factor = gemm::describe_matrix("N", 1, 1, c, 1);
  auto info = gemm::initialize_kernel_info(op, factor, factor);
  for (T& block : c) {
    auto result = gemm::describe_matrix("N", 1, 1, &block, 1);
    info.driver(&op, &factor, &factor, &result, nullptr, &info);
    EXPECT_TRUE(is_zero(block));
  }
}

// Callers may ask for any order of the loops, and for a class whose register block is not that of the packs.
TYPED_TEST(Gemm, every_order_of_blocks) {
  using T = TypeParam;
  // There are more columns than one block takes, so the loop over columns has to go round again.
  whole_product<T> product(view::n, view::t, 100, gemm::block_sizes<T>.max_nb + 10, 400);
  // The plus signs turn the enumerators into integers, so that the list has one type together with
  // the bare 5.
  for (int32_t order : {+gemm::order_mkn, +gemm::order_kmn, +gemm::order_knm, +gemm::order_whole_kmn, 5})
    for (int32_t kernel_class : {0, +gemm::class_unpacked}) {
      gemm::blk_info blk = gemm::blocking<T>(kernel_class);
      blk.loop_order = order;
      EXPECT_TRUE(product.is_computed_by(by_driver<T>(blk), element<T>(1), element<T>(0))) << order;
    }
}

TYPED_TEST(Gemm, without_memory_for_a_packed_factor) {
  using T = TypeParam;
  whole_product<T> product(view::t, view::n, 20, 9, 5);
  failing_memory silent(0);
  gemm::buf_rec none{};
  // The blocking record is a temporary that by_driver refers to. It lasts until the whole check
  // has been evaluated, so the function must not be kept for later.
  for (T beta : kinds_of_factor<T>())
    EXPECT_TRUE(
        product.is_computed_by(by_driver<T>(gemm::blocking<T>(gemm::class_packed_a), &none), element<T>(1), beta));
}

}  // namespace
}  // namespace qbr::test
