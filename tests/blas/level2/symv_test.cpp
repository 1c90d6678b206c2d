/*
 * Multiplies a symmetric matrix, of which one triangle is stored, by a vector. Tests on whole
 * numbers compare with gemv on the mirrored matrix, where no rounding hides a wrong term. Others
 * follow the rounding: in_order works out an element of y step by step, in the sequence that symv
 * has to keep. Two more watch the invalid flag of the floating-point environment, with an infinite
 * x or with signaling NaNs in the triangle that is not to be used.
 */
#include <cfenv>

#include "blas/level2/level2.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(symv_kernel, qbr_blas_avx2_x, symv_kernel)
QBR_BY_REAL(symv, qbr_blas_avx2_x, symv)

template <class R>
class Symv : public testing::Test {};
TYPED_TEST_SUITE(Symv, real_types);

// From this order on, the sums of columns are taken apart in blocks of 4096 bytes of x.
template <class R>
constexpr int large = 9600 / sizeof(R);

// `whole` is mirrored from its upper triangle, as value(i, j) and value(j, i) may be two different
// random numbers. `stored` gets the elements of triangle u only.
template <class R>
struct symmetric_matrix {
  test_matrix<R> whole, stored;

  symmetric_matrix(triangle u, int n, auto value) : whole(n, n, value), stored(n, n) {
    for (int j = 0; j < n; ++j)
      for (int i = 0; i <= j; ++i) {
        whole(j, i) = whole(i, j);
        (u == triangle::upper ? stored(i, j) : stored(j, i)) = whole(i, j);
      }
  }
};

// Orders 1 and 29 may not ask for memory, and the order above `large` has to ask exactly once. The
// result has to be the same for both settings of failing_memory, and nothing may be held after the
// call.
TYPED_TEST(Symv, needs_no_memory) {
  using R = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<R>(); };
  for (triangle u : {triangle::upper, triangle::lower})
    for (int n : {1, 29, large<R> + 1})
      for (R beta : {R(0), R(-1)}) {
        symmetric_matrix<R> a(u, n, whole);
        test_vector<R> x(n, 2, random), y(n, -1, random);
        // With beta 0 the old y may not enter the result, so it holds unread values.
        for (int i = 0; i < n; ++i) x.elements[i] = whole(), y.elements[i] = beta == 0 ? unread<R>() : whole();
        test_vector<R> expected = y;
        level2::gemv(view::n, n, n, R(2), a.whole.data(), a.whole.ld, x.elements, beta, expected.elements);
        for (int failing : {1, 0}) {
          test_vector<R> result = y;
          failing_memory memory(failing);
          level2::symv(u, n, R(2), a.stored.data(), a.stored.ld, x.elements, beta, result.elements);
          EXPECT_TRUE(compare_values(expected.memory, result.memory)) << "triangle " << int(u) << ", n " << n;
          EXPECT_EQ(memory.requests(), n > 48);
          EXPECT_EQ(memory.held(), 0);
        }
      }
}

TYPED_TEST(Symv, takes_letters) {
  using R = TypeParam;
  const R one = 1, beta = 3, a[] = {1, 20, 10, 1}, x[] = {1, 1};
  const int n = 2, step = 1;
  // Stored by columns, the upper triangle has 10 beside the diagonal and the lower one 20. The
  // first element is 3 * 1 + 1 + 10 = 14 or 3 * 1 + 1 + 20 = 24. Any other letter, here X, adds no
  // product and leaves beta * y = 3.
  for (auto [letter, sum] : {std::pair{"U", 14}, {"u", 14}, {"L", 24}, {"X", 3}}) {
    R y[] = {1, 1};
    symv<R>(letter, &n, &one, a, &n, x, &step, &beta, y, &step);
    EXPECT_EQ(y[0], sum) << letter;
  }
}

TYPED_TEST(Symv, panels_add_up) {
  using R = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<R>(); };
  // Columns count from 1 and both ends belong to a panel: 1 to 7, 8 alone, 9 to 11, 12 to 26 and
  // 27 to 29.
  const int n = 29, panels[] = {1, 8, 9, 12, 27, 30};
  const R alpha = 2;
  for (triangle u : {triangle::upper, triangle::lower}) {
    symmetric_matrix<R> a(u, n, whole);
    test_vector<R> x(n, 1, random), sum(n, 1, random), expected(n, 1, random);
    for (int i = 0; i < n; ++i) x.elements[i] = whole(), sum.elements[i] = unread<R>();
    // The first panel stores all of y, which is that of the last columns in an upper triangle.
    for (int p = 0; p < 5; ++p) {
      // An upper triangle begins with its last panel, since columns 27 to 29 reach every row and
      // columns 1 to 7 only the first seven.
      int panel = u == triangle::upper ? 4 - p : p, last = panels[panel + 1] - 1, stores = p == 0;
      symv_kernel<R>(u == triangle::upper ? "u" : "l", &n, &panels[panel], &last, &alpha, a.stored.data(), &a.stored.ld,
                     x.memory, &stores, sum.memory);
    }
    level2::gemv(view::n, n, n, alpha, a.whole.data(), a.whole.ld, x.elements, R(0), expected.elements);
    EXPECT_SAME_VALUES(expected.memory, sum.memory);
  }
}

// The whole vectors above the diagonal go to the column's sum as rounded products, the other rows in fused steps.
TYPED_TEST(Symv, sums_a_lone_stored_column) {
  using R = TypeParam;
  // With 8 lanes n is 26: rows 0 to 23 fill three vectors, row 24 is left over and row 25 is the
  // diagonal.
  constexpr int lanes = full_lanes<R>, n = 3 * lanes + 2, whole = 3 * lanes;
  const int stores = 1;
  const R alpha = 1;
  random_values random;
  symmetric_matrix<R> a(triangle::upper, n, [&](auto...) { return random.real_value<R>(); });
  test_vector<R> x(n, 1, random), y(n, 1, random);
  symv_kernel<R>("U", &n, &n, &n, &alpha, a.stored.data(), &a.stored.ld, x.memory, &stores, y.memory);
  R sums[lanes]{};
  for (int i = 0; i < n; ++i) {
    // The diagonal goes to lane 0, as does the row left over, whose number is a multiple of
    // `lanes`.
    R &sum = sums[i == n - 1 ? 0 : i % lanes], xi = x.elements[i], ai = a.whole(i, n - 1);
    sum = i < whole ? sum + xi * ai : fma(xi, ai, sum);
  }
  EXPECT_SAME_BITS(sum_pairs(load<lanes>(sums)), y.elements[n - 1]);
}

// In a matrix of ones each row meets the infinite element once, so each sum is infinite. A product
// of infinity and a zero, such as one that fills up a vector, would give NaN and raise FE_INVALID.
TYPED_TEST(Symv, infinities_stay_infinite) {
  using R = TypeParam;
  const R infinity = std::numeric_limits<R>::infinity();
  random_values random;
  for (triangle u : {triangle::upper, triangle::lower})
    for (int n : {3, 8, 13, 53})
      for (int place = 0; place < n; ++place) {
        symmetric_matrix<R> a(u, n, [](int, int) { return R(1); });
        test_vector<R> x(n, 1, random), y(n, 1, random);
        x.elements[place] = infinity;
        // The flags stay set until they are cleared, so one left from before would count against
        // this call.
        std::feclearexcept(FE_ALL_EXCEPT);
        level2::symv(u, n, R(1), a.stored.data(), a.stored.ld, x.elements, R(0), y.elements);
        EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << "triangle " << int(u) << ", n " << n << ", place " << place;
        for (R yi : y.memory) ASSERT_EQ(yi, infinity) << "triangle " << int(u) << ", n " << n << ", place " << place;
      }
}

// Arithmetic on a signaling NaN raises FE_INVALID even if its result is thrown away. A quiet NaN
// would show only in a result that was used.
TYPED_TEST(Symv, the_other_triangle_raises_no_exception) {
  using R = TypeParam;
  random_values random;
  for (triangle u : {triangle::upper, triangle::lower})
    for (int n : {3, 11, 20, 53}) {
      symmetric_matrix<R> a(u, n, [](int, int) { return R(1); });
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < j; ++i)
          (u == triangle::upper ? a.stored(j, i) : a.stored(i, j)) = std::numeric_limits<R>::signaling_NaN();
      test_vector<R> x(n, 1, random), y(n, 1, random);
      std::feclearexcept(FE_ALL_EXCEPT);
      level2::symv(u, n, R(1), a.stored.data(), a.stored.ld, x.elements, R(0), y.elements);
      EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << "triangle " << int(u) << ", n " << n;
    }
}

// Element r of y, one fused step after the other. Columns go in groups of four; as many as a vector has lanes share the
// square at the diagonal.
template <class R>
R in_order(bool upper, int n, int r, R alpha, const test_matrix<R>& a, const R* x, R y) {
  constexpr int lanes = full_lanes<R>;
  // Below `large` there is one block. Above it a block has 1024 floats or 512 doubles.
  const int block = n < large<R> ? n : 4096 / sizeof(R);
  // With 8 lanes, n 23 and r 18, the square starts at 16 and is 7 wide, and the row's own block
  // starts at 0.
  const int square = r / lanes * lanes, width = std::min(lanes, n - square), own = r / block * block;
  // Runs from `first` up or down to `last`, which is left out. If both are equal, the start comes
  // back unchanged.
  auto chain = [&](R start, int first, int last) {
    R sum = start;
    for (int c = first; c != last; c += first < last ? 1 : -1) sum = fma(x[c], a(r, c), sum);
    return sum;
  };
  // Columns beside the square: a group is summed from zero and reaches y in one fused step with
  // alpha. The last group may be short.
  auto add_groups = [&](int first, int last) {
    for (int c = first; c < last; c = std::min(c + 4, last)) y = fma(alpha, chain(0, c, std::min(c + 4, last)), y);
  };
  // Rows of column r, which by symmetry are elements of row r. Lanes count from `first`, not from
  // row 0.
  auto add_rows = [&](R(&sums)[lanes], int first, int last) {
    for (int i = first; i < last; ++i) sums[(i - first) % lanes] = fma(x[i], a(i, r), sums[(i - first) % lanes]);
  };
  auto in_pairs = [](const R(&s)[lanes]) { return sum_pairs(load<lanes>(s)); };
  // Each block has its own sums and its own step with alpha, so where the blocks are cut changes
  // the rounding.
  auto add_blocks = [&](int first, int last) {
    for (int i = first; i < last; i += block) {
      R sums[lanes]{};
      add_rows(sums, i, std::min(last, i + block));
      y = fma(alpha, in_pairs(sums), y);
    }
  };
  // Three parts make one sum before alpha comes in: the rows of the block outside the square, the
  // stored part of column r inside it, and the rest of row r in the square. An upper triangle
  // takes the outside rows first and a lower one last, which is the order of rows in the column.
  auto add_square = [&](int first, int last) {  // with the other rows of its block
    R sums[lanes]{};
    if (upper) add_rows(sums, first, last);
    for (int i = upper ? square : r; i < (upper ? r + 1 : square + width); ++i)
      sums[i - square] = fma(x[i], a(i, r), sums[i - square]);
    if (!upper) add_rows(sums, first, last);
    R sum = in_pairs(sums);
    int middle = square + 4, end = square + width;
    if (!upper) sum = width == 2 ? chain(sum, square, r) : sum + chain(0, square, r);
    else if (r >= middle) sum = sum + chain(0, r + 1, end);
    else {
      // With 8 lanes, a full square and r = 1, columns 2 and 3 are summed from zero and then
      // added, and columns 4 to 7 follow one by one. If the square is 7 wide, columns 3 and 2 go
      // straight into the sum, in that order, before 4 to 6.
      bool from_last = lanes == 4 || width < lanes;
      int last = std::min(middle, end);
      sum = from_last ? chain(sum, last - 1, r) : sum + chain(0, r + 1, last);
      if (end > middle) sum = chain(sum, middle, end);
    }
    y = fma(alpha, sum, y);
  };
  // Each call rounds y anew, so the three may not change places. Together they take each column of
  // row r once.
  if (upper) {
    add_blocks(0, own);
    add_square(own, square);
    add_groups(square + width, n);
  } else {
    add_groups(0, square);
    add_square(square + width, std::min(n, own + block));
    add_blocks(own + block, n);
  }
  return y;
}

TYPED_TEST(Symv, keeps_its_order) {
  using R = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<R>(); };
  // The last two orders lie on either side of `large`. At large + 5 both types have three blocks,
  // the last one short: 2405 floats are 1024, 1024 and 357.
  for (triangle u : {triangle::upper, triangle::lower})
    for (int n : {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 16, 23, 39, large<R> - 1, large<R> + 5}) {
      symmetric_matrix<R> a(u, n, any);
      test_vector<R> x(n, 1, random), y(n, 1, random), expected = y;
      R alpha = any();
      for (int i = 0; i < n; ++i)
        expected.elements[i] = in_order(u == triangle::upper, n, i, alpha, a.whole, x.memory.data(), y.elements[i]);
      level2::symv(u, n, alpha, a.stored.data(), a.stored.ld, x.elements, R(1), y.elements);
      ASSERT_TRUE(compare_values(expected.memory, y.memory)) << "triangle " << int(u) << ", n " << n;
    }
}

}  // namespace
}  // namespace qbr::test
