// Both modules: a public routine, its kernel, and the threads to which that hands large copies.
#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/trans.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(omatcopy, qbr_trans_, omatcopy)
QBR_BY_ELEMENT(omatcopy2, qbr_trans_, omatcopy2)
QBR_BY_ELEMENT(omatadd, qbr_trans_, omatadd)
QBR_BY_ELEMENT(imatcopy, qbr_trans_, imatcopy)
QBR_BY_ELEMENT(omatcopy_batch, qbr_trans_, omatcopy_batch)
QBR_BY_ELEMENT(imatcopy_batch, qbr_trans_, imatcopy_batch)
QBR_BY_ELEMENT(omatcopy_batch_strided, qbr_trans_, omatcopy_batch_strided)
QBR_BY_ELEMENT(imatcopy_batch_strided, qbr_trans_, imatcopy_batch_strided)

template <class T>
class public_copies : public testing::Test {};
TYPED_TEST_SUITE(public_copies, element_types);

TYPED_TEST(public_copies, share_large_matrices_among_threads) {
  using T = TypeParam;
  // For double n = 1323 and m = 1321, so that even the square of m takes 13.96 million bytes. Both
  // sides are odd and thus no multiple of a vector or block length.
  const int n = int(std::sqrt(14e6 / sizeof(T))) | 1, m = n - 2;  // threads turn no square of less than 12 MB
  random_values random;
  std::vector<T> a(m * n), b(m * n), apart(2 * m * n), y(m * n), square(m * m);
  // Whole numbers times 2 come out exactly, so that the results can be compared bit by bit with
  // ones computed in another way.
  for (T& x : a) x = random.whole_value<T>();
  const T one = element<T>(1), two = element<T>(2);
  // Row i, column j of a goes to b[j * m + i], conjugated and doubled.
  omatcopy<T>('R', 'C', m, n, two, a.data(), n, b.data(), m);
  // The same with a step of 2 between elements of the result, hence twice the room in apart.
  omatcopy2<T>('R', 'C', m, n, two, a.data(), n, 1, apart.data(), 2 * m, 2);
  // By columns with n rows is the same layout as by rows with n columns; 'R' conjugates without
  // transposing, so y keeps the order of a.
  omatcopy2<T>('C', 'R', n, m, two, a.data(), n, 1, y.data(), n, 1);
  for (int i = 0; i < m; ++i)
    for (int j = 0; j < n; ++j) {
      const T want = scaled(two, conj(a[i * n + j]));
      ASSERT_TRUE(same_value(want, b[j * m + i]) && same_value(want, apart[2 * (j * m + i)]) &&
                  same_value(want, y[i * n + j]))
          << i << ' ' << j;
    }
  // y = 2 conj(a) - conj(b), where b is 2 conj(a) transposed: 2 conj(a) - 2 a
  omatadd<T>('R', 'N', 'C', m, n, one, y.data(), n, element<T>(-1), b.data(), m, y.data(), n);
  // The result has replaced y, one of the operands. For a = 3 + i it is (6 - 2i) - (6 + 2i) = -4i;
  // for reals it is 0.
  for (int i = 0; i < m * n; ++i) ASSERT_TRUE(same_value(scaled(two, conj(a[i])) - scaled(two, a[i]), y[i])) << i;

  // Takes the first m * m elements as rows of m, not of n, so this is not a corner of the matrix
  // a.
  std::copy_n(a.begin(), m * m, square.begin());
  // In place: elements on the two sides of the diagonal trade places, so threads must not both
  // touch one pair.
  imatcopy<T>('C', 'T', m, m, one, square.data(), m, m);
  for (int i = 0; i < m; ++i)
    for (int j = 0; j < m; ++j) ASSERT_TRUE(same_value(a[i * m + j], square[j * m + i])) << i << ' ' << j;
}

// Kernels round complex floats of squares without gaps, and of a few elements, in ways of their own.
TEST(public_copies, of_complex_floats_have_the_same_bits_from_one_thread_and_from_several) {
  using T = complex<float>;
  random_values random;
  const T factor = random.real_value<T>();
  auto numbers = [&](int count) {
    std::vector<T> all(count);
    for (T& x : all) x = random.real_value<T>();
    return all;
  };
  // At 8 bytes an element they take 18 and nearly 19 million bytes.
  for (auto [m, n] : {std::pair{1500, 1500}, {16 * 384, 384}}) {  // a square, and a pile of squares
    std::vector<T> shared = numbers(m * n), alone = shared;
    imatcopy<T>('R', 'N', m, n, factor, shared.data(), n, n);
    // The kernel gets its own copy of the same numbers, as both calls overwrite their input.
    qbr_trans_avx2_qbr_cimatcopy('R', 'N', m, n, factor, alone.data(), n, n);
    EXPECT_SAME_VALUES(alone, shared);
  }
  // If these three lines became a share of their own, a kernel could round them as it does a few
  // elements, and the bits would differ from those of a single run.
  const int m = 30 * 8256 + 3, n = 4;  // three lines more than equal shares have
  const std::vector<T> a = numbers(m * n);
  std::vector<T> shared(m * n), alone(m * n);
  omatcopy<T>('R', 'T', m, n, factor, a.data(), n, shared.data(), m);
  // With steps of 1 this variant does the same as the plain copy above.
  qbr_trans_avx2_qbr_comatcopy2_seq('R', 'T', m, n, factor, a.data(), n, 1, alone.data(), m, 1);
  EXPECT_SAME_VALUES(alone, shared);
}

TYPED_TEST(public_copies, batches) {
  using T = TypeParam;
  const char letters[] = {'T', 'N'};
  // Two groups: three matrices of 7 x 5 to be transposed, and two of 30 x 40 to be copied as they
  // are. So ldb is the number of rows, 7, in the first and of columns, 40, in the second.
  const int m[] = {7, 30}, n[] = {5, 40}, lda[] = {5, 40}, ldb[] = {7, 40}, sizes[] = {3, 2};
  const T alpha[] = {element<T>(2), element<T>(3)};
  random_values random;
  std::vector<std::vector<T>> a, b, want;
  std::vector<T*> from, to;
  for (int g = 0; g < 2; ++g)
    for (int k = 0; k < sizes[g]; ++k) {
      std::vector<T> matrix(m[g] * n[g]), copy(matrix.size());
      for (T& x : matrix) x = random.whole_value<T>();
      // In the first group row 1, column 2 is matrix[1 * 5 + 2] = matrix[7] and goes to copy[2 * 7
      // + 1] = copy[15].
      for (int i = 0; i < m[g]; ++i)
        for (int j = 0; j < n[g]; ++j) copy[g ? i * n[g] + j : j * m[g] + i] = scaled(alpha[g], matrix[i * n[g] + j]);
      a.push_back(matrix), b.emplace_back(copy.size()), want.push_back(copy);
    }
  for (auto& matrix : a) from.push_back(matrix.data());
  for (auto& matrix : b) to.push_back(matrix.data());
  // The 2 is the number of groups; the pointers of both groups follow each other in one list of 3
  // + 2 = 5.
  omatcopy_batch<T>('R', letters, m, n, alpha, from.data(), lda, to.data(), ldb, 2, sizes);
  for (int i = 0; i < 5; ++i) EXPECT_SAME_VALUES(want[i], b[i]) << i;
  // Comes after the copy because it overwrites a, from which the copy reads.
  imatcopy_batch<T>('R', letters, m, n, alpha, from.data(), lda, ldb, 2, sizes);
  for (int i = 0; i < 5; ++i) EXPECT_SAME_VALUES(want[i], a[i]) << i;
}

// One is no work for threads; of many each thread takes some.
TYPED_TEST(public_copies, batches_at_equal_distances) {
  using T = TypeParam;
  // A matrix has 35 elements, so 5 unused ones lie between it and the next.
  const int m = 7, n = 5, distance = 40;
  const T two = element<T>(2);
  random_values random;
  for (int count : {1, 4000}) {
    std::vector<T> a(count * distance), b(a.size());
    for (T& x : a) x = random.whole_value<T>();
    // The call in place destroys a, so the expected values come from this copy.
    const auto before = a;
    omatcopy_batch_strided<T>('R', 'T', m, n, two, a.data(), n, distance, b.data(), m, distance, count);
    imatcopy_batch_strided<T>('R', 'T', m, n, two, a.data(), n, m, distance, count);
    for (int first = 0; first < int(a.size()); first += distance)
      for (int i = 0; i < m; ++i)
        for (int j = 0; j < n; ++j) {
          const T want = scaled(two, before[first + i * n + j]);
          // The transposed matrix starts where the original did; its rows have m elements.
          const int at = first + j * m + i;
          ASSERT_TRUE(same_value(want, a[at]) && same_value(want, b[at])) << first << ' ' << i << ' ' << j;
        }
  }
}

TEST(public_copies, the_first_illegal_argument_is_reported_and_nothing_written) {
  const double a[] = {1, 2, 3, 4, 5, 6};
  double b[] = {7, 7, 7, 7, 7, 7};
  // Runs a call and returns what it wrote to the error stream, which is empty if it had nothing to
  // complain about.
  auto complaint = [&](auto run) {
    testing::internal::CaptureStderr();
    run();
    return testing::internal::GetCapturedStderr();
  };
  // A transposed 2 x 3 matrix has rows of 2 elements, so a distance of 1 between them, the ninth
  // argument, is too small.
  EXPECT_EQ(complaint([&] { omatcopy<double>('R', 'T', 2, 3, 1., a, 3, b, 1); }),
            "qbr: parameter 9 of DOMATCOPY has an illegal value\n");
  EXPECT_EQ(complaint([&] { omatadd<double>('C', 'N', 'x', 2, 3, 1., a, 2, 1., a, 2, b, 2); }),
            "qbr: parameter 3 of DOMATADD has an illegal value\n");
  const int* const sizes = nullptr;
  // The group count of -1 has to be found before the arrays are read, for sizes is null.
  EXPECT_EQ(complaint([&] { imatcopy_batch<double>('R', "", sizes, sizes, a, nullptr, sizes, sizes, -1, sizes); }),
            "qbr: parameter 9 of DIMATCOPY_BATCH has an illegal value\n");
  for (double x : b) EXPECT_EQ(x, 7);
  // The same call as the first one, but with the distance of 2 that it needs.
  EXPECT_EQ(complaint([&] { omatcopy<double>('R', 'T', 2, 3, 1., a, 3, b, 2); }), "");
  // b now holds 1, 4, 2, 5, 3, 6.
  EXPECT_EQ(b[1], 4);
}

// Public routines would complain.
TEST(public_copies, kernels_ignore_unknown_letters) {
  const double a[] = {1, 2, 3, 4, 5, 6};
  double b[] = {7, 7, 7, 7, 7, 7};
  // First an unknown operation with a known layout, then the reverse.
  for (const char* letters : {"Rx", "xN"}) {
    qbr_trans_avx2_qbr_domatcopy(letters[0], letters[1], 2, 3, 2, a, 3, b, 3);
    qbr_trans_avx2_qbr_domatcopy2_seq(letters[0], letters[1], 2, 3, 2, a, 3, 1, b, 3, 1);
    qbr_trans_avx2_qbr_dimatcopy(letters[0], letters[1], 2, 3, 2, b, 3, 3);
  }
  // The unknown letter stands once for the first matrix and once for the second.
  qbr_trans_avx2_qbr_domatadd('R', 'x', 'N', 2, 3, 1, a, 3, 1, a, 3, b, 3);
  qbr_trans_avx2_qbr_domatadd('R', 'N', 'x', 2, 3, 1, a, 3, 1, a, 3, b, 3);
  // Any write would show: the copies and sums could give just even numbers from 2 to 12, and
  // scaling b in place would give 14.
  for (double x : b) EXPECT_EQ(x, 7);
}

}  // namespace
}  // namespace qbr::test
