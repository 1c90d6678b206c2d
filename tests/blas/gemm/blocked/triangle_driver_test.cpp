/*
 * Runs info.tri_driver on elements of C to one side of a shifted diagonal and compares them with
 * the sums of whole_product. A is packed either by the driver or beforehand with info.pack_a; in
 * the second case buffer.get has to come before packed_block, which takes the panel from the
 * buffer. A second test repeats one call with the same records to show that they come through
 * unchanged.
 */
#include "blas/gemm/blocked/blocked_product.h"
#include "frame/core.h"
#include "tests/blas/gemm/whole_product.h"

namespace qbr::test {
namespace {

template <class T>
class TriangleDriver : public testing::Test {};
using element_types = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(TriangleDriver, element_types);

// A part of a larger triangle, with op(A) packed by the driver and by its caller.
TYPED_TEST(TriangleDriver, blocks_beside_the_diagonal) {
  using T = TypeParam;
  // The diagonal passes through the elements with i + diag == j. With -3 it enters at row 3 of
  // column 0, with 7 at column 7 of row 0. In the last shape it starts at row max_mb, so the rows
  // before that all lie on its upper side.
  struct {
    int m, n, diag;
  } shapes[] = {{40, 31, -3}, {40, 31, 7}, {gemm::block_sizes<T>.max_mb + 20, 3, -gemm::block_sizes<T>.max_mb}};
  constexpr int k = 5;
  for (auto [m, n, diag] : shapes)
    for (bool packed : {false, true})
      for (const char* uplo : {"U", "L"}) {
        // The caller packs all m rows as a single block, which may hold no more than max_mb.
        if (packed && m > gemm::block_sizes<T>.max_mb) continue;
        whole_product<T> p(view::t, view::n, m, n, k);
        test_matrix<T> c(m, n), expected(m, n);
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < m; ++i)
            if (*uplo == 'U' ? i + diag <= j : i + diag >= j) expected(i, j) = p.sums(i, j);

        T one = element<T>(1);
        auto op = gemm::describe_operation(gemm::op_gemmt, {.uplo = uplo, .transa = "T", .transb = "N"}, one, T{});
        auto a = gemm::describe_matrix("T", m, k, p.a.data(), p.a.ld),
             b = gemm::describe_matrix("N", k, n, p.b.data(), p.b.ld),
             result = gemm::describe_matrix("N", m, n, c.data(), c.ld);
        auto info = gemm::initialize_kernel_info(
            op, a, b, gemm::blocking<T>(packed ? gemm::class_packed_a : gemm::class_general));
        gemm::buf_rec buffer = gemm::initialize_buffers<T>(a, b, info.blk);
        if (packed) {
          buffer.mode = gemm::both_panels;
          buffer.get(&buffer);
          gemm::panel whole = gemm::packed_block(buffer.a, k, m);
          info.pack_a(&a, &whole, &one, &diag);
        }
        EXPECT_EQ(info.tri_driver(&op, &a, &b, &result, &diag, packed ? &buffer : nullptr, &info), 0);
        if (packed) buffer.release(&buffer);
        // Adding zero turns a negative zero into a positive one, so a zero may come out with
        // either sign.
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < m; ++i) c(i, j) = c(i, j) + T{}, expected(i, j) = expected(i, j) + T{};
        EXPECT_TRUE(c == expected) << uplo << ' ' << m << ' ' << diag << ' ' << packed;
      }
}

// One record of the call serves all blocks of C, and memory that the caller gives stays where he finds it.
TYPED_TEST(TriangleDriver, leaves_records_as_they_are) {
  using T = TypeParam;
  const T one = element<T>(1);
  T c = one;
  auto op = gemm::describe_operation(gemm::op_gemmt, {.uplo = "U", .transa = "N", .transb = "N"}, one, element<T>(2));
  auto factor = gemm::describe_matrix("N", 1, 1, &one, 1), result = gemm::describe_matrix("N", 1, 1, &c, 1);
  auto info = gemm::initialize_kernel_info(op, factor, factor);
  auto buffer = gemm::initialize_buffers<T>(factor, factor, info.blk);
  // Should the driver call release, base still stays in place for the check below; the test then
  // has to free it itself.
  buffer.release = [](gemm::buf_rec*) {};
  const int32_t diag = 0;
  // Each call makes c = 2 * c + 1, so 1 becomes 3 and then 7. A beta that the first call changed
  // in op would give another number.
  for (gemm::buf_rec* memory : {static_cast<gemm::buf_rec*>(nullptr), &buffer})
    info.tri_driver(&op, &factor, &factor, &result, &diag, memory, &info);
  EXPECT_TRUE(is_zero(c - element<T>(7)));
  EXPECT_TRUE(buffer.base);
  core::deallocate(buffer.base);
}

}  // namespace
}  // namespace qbr::test
