/*
 * Checks the packing entry points against plain matrices: how many bytes a packed factor is said
 * to need, and what lands in the buffer. The size tests need no matrices, only dimensions passed
 * by address. The packing tests fill a source, pack it as stored and turned, and compare the
 * result with op(A) or op(B) laid out by columns, each element multiplied by alpha where the type
 * takes one. Expected values are compared exactly, since a packed element is a copy or a single
 * rounded product.
 */
#include <climits>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(pack_size, qbr_blas_avx2_, gemm_pack_get_size)
QBR_BY_REAL(pack, qbr_blas_avx2_x, gemm_pack)

TEST(PackInterface, sizes) {
  // Both cases of the identifier letter are accepted, and an unknown one such as "C" gives 0. A
  // size that does not fit 32 bits comes back as UINT32_MAX, not wrapped round: INT_MAX rows by
  // INT_MAX steps must not turn into a small number.
  struct {
    const char* identifier;
    int m, n, k;
    uint32_t in_double, in_single;
  } cases[] = {{"A", 1000, 7, 1000, 9484032, 5322496},
               {"b", 7, 1000, 1000, 9483136, 5321600},
               {"a", 256, 1, 1, 833280, 1652480},
               {"A", 1 << 22, 1, 1, UINT32_MAX, UINT32_MAX},
               {"A", INT_MAX, 1, INT_MAX, UINT32_MAX, UINT32_MAX},
               {"C", 10, 10, 10, 0, 0}};
  for (auto& c : cases) {
    EXPECT_EQ(pack_size<double>(c.identifier, &c.m, &c.n, &c.k), c.in_double) << c.m;
    EXPECT_EQ(pack_size<float>(c.identifier, &c.m, &c.n, &c.k), c.in_single) << c.m;
  }
}

// One unit of padding in each dimension; two in the second case.
TEST(PackInterface, sizes_of_short_types) {
  const int one = 1, more = 1025, most = INT_MAX;
  EXPECT_EQ(qbr_blas_avx2_gemm_bf16bf16f32_pack_get_size("A", &one, &most, &one), 3289216u);
  EXPECT_EQ(qbr_blas_avx2_gemm_s16s16s32_pack_get_size("b", &most, &more, &one), 5910656u);
  EXPECT_EQ(qbr_blas_avx2_gemm_s8u8s32_pack_get_size("a", &more, &most, &one), 2560u * 2560 + 12416);
  EXPECT_EQ(qbr_blas_avx2_hgemm_pack_get_size("A", &most, &one, &most), UINT32_MAX);
}

TEST(PackInterface, short_types_keep_their_bits) {
  const int m = 37, n = 5, k = 20;
  random_values random;
  // The values cover the whole range of the type, so a conversion through a signed or
  // floating-point type on the way would show as a changed bit pattern.
  const test_matrix<uint8_t> bytes(m, k, [&](int, int) { return random.between(0, 255); });
  const test_matrix<uint8_t> turned_bytes(k, m, [&](int i, int j) { return bytes(j, i); });
  const test_matrix<uint16_t> words(k, m, [&](int, int) { return random.between(0, 65535); });
  test_matrix<uint8_t> packed_bytes(m, k, 3), packed_from_turned(m, k, 3);
  // The 8-bit and 16-bit forms get a null alpha, as their elements are only copied.
  qbr_blas_avx2_xgemm_s8u8s32_pack("A", "N", &m, &n, &k, nullptr, bytes.data(), &bytes.ld, packed_bytes.data(),
                                   &packed_bytes.ld);
  qbr_blas_avx2_xgemm_s8u8s32_pack("A", "T", &m, &n, &k, nullptr, turned_bytes.data(), &turned_bytes.ld,
                                   packed_from_turned.data(), &packed_from_turned.ld);
  test_matrix<uint16_t> packed_words(m, k, 3), packed_integers(m, k, 3);
  // "C" on real data means the same as "T", so words(j, i) is expected from both calls.
  qbr_blas_avx2_xgemm_bf16bf16f32_pack("a", "C", &m, &n, &k, nullptr, words.data(), &words.ld, packed_words.data(),
                                       &packed_words.ld);
  qbr_blas_avx2_xgemm_s16s16s32_pack("a", "t", &m, &n, &k, nullptr, words.data(), &words.ld, packed_integers.data(),
                                     &packed_integers.ld);
  for (int j = 0; j < k; ++j)
    for (int i = 0; i < m; ++i) {
      EXPECT_EQ(packed_bytes(i, j), bytes(i, j));
      EXPECT_EQ(packed_from_turned(i, j), bytes(i, j));
      EXPECT_EQ(packed_words(i, j), words(j, i));
      EXPECT_EQ(packed_integers(i, j), words(j, i));
    }
}

TEST(PackInterface, half_precision_takes_alpha) {
  const int n = 25, k = 17;
  // Bit patterns of alpha, the source and the result. Doubling 0x3c01 only raises the exponent and
  // gives 0x4001; 80000 is beyond the largest finite half and becomes infinity, 0x7c00; half of
  // the least subnormal is a tie that goes to even, thus 0.
  struct {
    uint16_t alpha, from, to;
  } cases[] = {{0x3c00, 0x7c01, 0x7c01},  // 1 keeps a signalling NaN
               {0x4000, 0x78e2, 0x7c00},  // 2 * 40000
               {0x4000, 0x3c01, 0x4001},
               {0x3800, 0x0001, 0}};
  for (auto c : cases)
    for (const char* trans : {"N", "T"}) {
      const std::vector<uint16_t> from(k * n, c.from);
      std::vector<uint16_t> to(k * n);
      // op(B) is k by n, so the stored matrix has k rows as it is and n rows when turned.
      const int ld = *trans == 'N' ? k : n;
      qbr_blas_avx2_xhgemm_pack("B", trans, &n, &n, &k, &c.alpha, from.data(), &ld, to.data(), &k);
      EXPECT_EQ(to, std::vector<uint16_t>(k * n, c.to));
    }
}

template <class R>
class PackedOperand : public testing::Test {};
using real_elements = testing::Types<float, double>;
TYPED_TEST_SUITE(PackedOperand, real_elements);

TYPED_TEST(PackedOperand, is_a_scaled_matrix_by_columns) {
  using R = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.real_value<R>(); };
  struct {
    int m, n, k;
  } shapes[] = {{1, 2, 3}, {9, 21, 16}, {35, 4, 18}};
  for (auto s : shapes)
    for (const char* identifier : {"A", "b"})
      for (const char* trans : {"N", "t"}) {
        const bool of_a = *identifier == 'A', turned = *trans == 't';
        // The size of op(A) or op(B), not of the stored matrix. For m, n, k = 9, 21, 16 the factor
        // "b" is 16 x 21, and with "t" the source is stored as 21 x 16.
        const int rows = of_a ? s.m : s.k, columns = of_a ? s.k : s.n;
        const test_matrix<R> from(turned ? columns : rows, turned ? rows : columns, value);
        const R alpha = R(1.3);
        test_matrix<R> to(rows, columns, 5),
            expected(
                rows, columns, [&](int i, int j) { return alpha * (turned ? from(j, i) : from(i, j)); }, 5);
        pack<R>(identifier, trans, &s.m, &s.n, &s.k, &alpha, from.data(), &from.ld, to.data(), &to.ld);
        EXPECT_TRUE(to == expected) << identifier << trans << ' ' << rows << " x " << columns;
      }
}

}  // namespace
}  // namespace qbr::test
