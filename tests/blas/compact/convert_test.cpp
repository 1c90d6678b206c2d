/*
 * Checks that packing separate matrices into a batch and unpacking them again keeps every bit and
 * writes nothing between the columns. Scrambled numbers go from one set of arrays through a batch
 * into a second set, and both are compared with the first by their bytes, since NaN equals
 * nothing. Two smaller tests cover targets that share an address, and arguments that describe no
 * batch.
 */
#include <array>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/compact/batch.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(gepack, qbr_blas_avx2_x, gepack_compact)
QBR_BY_ELEMENT(geunpack, qbr_blas_avx2_x, geunpack_compact)

template <class T>
class CompactConversion : public testing::Test {};
TYPED_TEST_SUITE(CompactConversion, element_types);

// Bits that no arithmetic leaves alone, signalling NaNs among them.
template <class R>
void scramble(R* p, size_t count, random_values& random) {
  // As a float, 0x7fa00000 plus 1 .. 99 is a signalling NaN, which arithmetic would make quiet. Of
  // the small integers the positive ones are subnormal floats and the negative ones quiet NaN.
  for (size_t i = 0; i < count * sizeof(R) / 4; ++i) {
    int32_t bits = random.between(0, 1) ? 0x7fa00000 + random.between(1, 99) : random.between(-9999, 9999);
    std::memcpy((char*)p + 4 * i, &bits, 4);
  }
}

TYPED_TEST(CompactConversion, there_and_back_bit_for_bit) {
  using T = TypeParam;
  random_values random;
  for (int format : {181, 182, 183})
    for (int layout : {column_major, row_major})
      for (auto [rows, columns] : {std::pair{1, 1}, {3, 2}, {5, 9}, {17, 4}})
        // Lines that have no gaps between them on either side move as one.
        for (auto [nm, gap, gap_in_pack] : {std::array{1, 1, 1}, {21, 1, 0}, {20, 0, 1}, {24, 0, 0}}) {
          SCOPED_TRACE(testing::Message()
                       << "format " << format << " layout " << layout << ' ' << rows << 'x' << columns << ", " << nm);
          int height = layout == column_major ? rows : columns, lda = height + gap;
          // For 3x2 by columns with a gap of 1, lda is 4 and length is 4 * 1 + 3 = 7: the gap
          // behind the last column is left out.
          int length = lda * (rows * columns / height - 1) + height;  // up to the last element
          std::vector<guarded<T>> from, back;
          std::vector<const T*> from_addresses;
          std::vector<T*> back_addresses;
          for (int k = 0; k < nm; ++k) {
            from.emplace_back(length), back.emplace_back(length);
            scramble(from[k].data(), length, random);
            from_addresses.push_back(from[k]), back_addresses.push_back(back[k]);
          }
          batch<T> packed(layout, format, nm, rows, columns, gap_in_pack);
          gepack<T>(layout, rows, columns, from_addresses.data(), lda, packed.numbers, packed.ld, format, nm);
          geunpack<T>(layout, rows, columns, back_addresses.data(), lda, packed.numbers, packed.ld, format, nm);
          // Lanes of the last pack without a matrix: with nm = 21 and a width of 8 there are 3,
          // with nm = 24 none.
          int spare = (packed.width - nm % packed.width) % packed.width;
          for (int i = 0; i < rows; ++i)
            for (int j = 0; j < columns; ++j) {
              int at = layout == column_major ? j * lda + i : i * lda + j;
              for (int k = 0; k < nm; ++k) {
                auto* p = packed.place(k, i, j);
                auto* part = (const real_of<T>*)&from[k][at];
                ASSERT_EQ(0, std::memcmp(p, part, sizeof *p));
                ASSERT_TRUE(!is_complex<T> || !std::memcmp(p + packed.width, part + 1, sizeof *p));
                ASSERT_EQ(0, std::memcmp(&from[k][at], &back[k][at], sizeof(T)));
                // Checked elements get the mark of untouched memory, so that the loop at the end
                // has to find this mark everywhere.
                back[k][at] = unread<T>();
              }
              // Lanes without a matrix must hold the identity: one on the diagonal, zero
              // elsewhere.
              for (int k = nm; k < nm + spare; ++k) ASSERT_TRUE(same_bits(element<T>(i == j), packed.get(k, i, j)));
            }
          for (auto& matrix : back)
            for (const T& x : matrix) ASSERT_TRUE(same_bits(unread<T>(), x));  // nothing between the columns
        }
}

TYPED_TEST(CompactConversion, of_equal_addresses_the_last_one_counts) {
  using T = TypeParam;
  const int n = 5, nm = 16;
  for (int format : {181, 182, 183}) {
    batch<T> packed(column_major, format, nm, n, 1);
    packed.fill([](int k, int, int) { return element<T>(k); });
    T to[3][n];
    T* addresses[nm];
    // Targets 1, 2 and 0 get matrices 13, 14 and 15 last, and these must win even where one pack
    // holds several matrices for the same target.
    for (int k = 0; k < nm; ++k) addresses[k] = to[k % 3];
    geunpack<T>(column_major, n, 1, addresses, n, packed.numbers, n, format, nm);
    for (int k = nm - 3; k < nm; ++k)
      for (const T& x : to[k % 3]) EXPECT_TRUE(same_bits(element<T>(k), x)) << "format " << format;
  }
}

TEST(compact_conversion, what_is_no_batch_is_left_alone) {
  double number = 5;
  const double* from[] = {&number};
  double to = 7;
  // `to` is not set back between calls, so one wrong write also fails the checks behind it.
  auto pack = [&](int rows, int columns, int lda, int ldap, int format, int nm) {
    gepack<double>(column_major, rows, columns, from, lda, &to, ldap, format, nm);
    return to;
  };
  EXPECT_EQ(7, pack(1, 1, 1, 1, 0, 1));
  EXPECT_EQ(7, pack(1, 1, 1, 1, 182, 0));
  EXPECT_EQ(7, pack(1, 1, 1, 1, 182, -3));
  EXPECT_EQ(7, pack(0, 1, 1, 1, 182, 1));
  EXPECT_EQ(7, pack(1, -1, 1, 1, 182, 1));
  EXPECT_EQ(7, pack(1, 1, 0, 1, 182, 1));
  EXPECT_EQ(7, pack(1, 1, 1, 0, 182, 1));
}

}  // namespace
}  // namespace qbr::test
