/*
 * Packs blocks of a matrix that has only one triangle stored, and compares them with what the
 * general packing makes of the same blocks of the full matrix. Blocks on either side of the
 * diagonal and across it are covered, so elements come both directly from the stored triangle and
 * from their mirror images.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "tests/blas/gemm/blocked/kernels/symmetric.h"

namespace qbr::test {
namespace {

template <class T>
class PackSymmetric : public testing::Test {};
TYPED_TEST_SUITE(PackSymmetric, element_types);

// Blocks in every position to the diagonal give the panel of the whole matrix.
template <class T, side S, triangle U, bool Hermitian>
void check() {
  // The furthest blocks just fit: 17 + 53 lines and 37 + 33 steps both make 70.
  constexpr int order = 70;
  random_values random;
  symmetric_matrix<T> a(U, Hermitian, order, [&](int, int) { return random.real_value<T>(); });
  T factor = element<T>(S == side::left ? 1.7 : 1);
  if constexpr (is_complex<T>) factor.im = S == side::left ? -0.6 : 0;
  for (int lines : {1, 5, 26, 53})
    for (int k : {1, 4, 33})
      for (int line : {0, 3, 17})
        for (int step : {0, 2, 9, 16, 37}) {
          guarded<T> expected(lines * k), panel(lines * k);
          // Lines are rows of the matrix on the left and columns on the right.
          const int row = S == side::left ? line : step, column = S == side::left ? step : line;
          if constexpr (S == side::left)
            gemm::pack_a<T, view::n>(k, lines, &a.whole(row, column), a.whole.ld, factor, expected);
          else gemm::pack_b<T, view::n>(k, lines, &a.whole(row, column), a.whole.ld, factor, expected);
          gemm::pack_symmetric<T, S, U, Hermitian>(k, lines, &a.stored(step, line), a.stored.ld, step - line, factor,
                                                   panel);
          // On the right a Hermitian diagonal has imaginary parts of -0.
          if constexpr (Hermitian && S == side::right)
            for (int l = 0; l < lines; ++l)
              if (int p = line + l - step; p >= 0 && p < k) expected[l * k + p].im = -expected[l * k + p].im;
          // Bytes are compared, so the sign of a zero counts.
          ASSERT_EQ(std::memcmp(expected, panel, panel.size() * sizeof(T)), 0)
              << lines << " lines from " << line << ", " << k << " steps from " << step << ", side " << int(S)
              << ", triangle " << int(U);
        }
}

template <class T, bool Hermitian>
void check_all() {
  check<T, side::left, triangle::upper, Hermitian>();
  check<T, side::left, triangle::lower, Hermitian>();
  check<T, side::right, triangle::upper, Hermitian>();
  check<T, side::right, triangle::lower, Hermitian>();
}

TYPED_TEST(PackSymmetric, blocks_of_the_whole_matrix) {
  check_all<TypeParam, false>();
  if constexpr (is_complex<TypeParam>) check_all<TypeParam, true>();
}

}  // namespace
}  // namespace qbr::test
