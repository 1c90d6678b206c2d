/*
 * Multiplies a vector in place by a triangular matrix, as a whole with trmv and in ranges of rows
 * with trmv_in_thread. Whole numbers are checked against plain loops, and the ranges against the
 * undivided product. For numbers that round, multiplied_in_order repeats the sums in the order
 * trmv has to keep, and the results must agree bit for bit. It works from the vector as it was, so
 * it has to run before trmv overwrites that.
 */
#include "tests/blas/level2/triangles.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(trmv, qbr_blas_avx2_x, trmv)
QBR_BY_ELEMENT(trmv_in_thread, qbr_blas_avx2_x, trmv_in_thread)

template <class T>
class Trmv : public testing::Test {};
TYPED_TEST_SUITE(Trmv, element_types);

TYPED_TEST(Trmv, exact_on_whole_numbers) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    for (int n : {0, 1, 3, 4, 6, 21, 32, 65, 130}) {
      random_values random;
      auto whole = [&](auto...) { return random.whole_value<T>(); };
      test_triangle<T> a(kind, n, whole);
      test_vector<T> x(n, kind.step, random);
      for (int i = 0; i < n; ++i) x.elements[i] = whole();
      test_vector<T> expected = x;
      a.multiply(x, expected);
      trmv<T>(kind.uplo(), kind.trans(), kind.diag(), &n, a.stored.data(), &a.stored.ld, x.memory, &kind.step);
      ASSERT_TRUE(compare_values(expected.memory, x.memory)) << kind << ", n " << n;
    }
  });
}

TYPED_TEST(Trmv, shares_make_the_whole) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    // The first share is empty. The others have 70, 7 and 73 rows.
    constexpr int n = 150, cuts[] = {0, 0, 70, 77, n};
    random_values random;
    auto whole = [&](auto...) { return random.whole_value<T>(); };
    test_triangle<T> a(kind, n, whole);
    test_vector<T> x(n, kind.step, random);
    std::vector<T> old(n);
    // The shares write to x, while later ones still need elements from before the product. They
    // read this copy, which has no gaps whatever the step of x.
    for (int i = 0; i < n; ++i) old[i] = x.elements[i] = whole();
    test_vector<T> expected = x;
    trmv<T>(kind.uplo(), kind.trans(), kind.diag(), &n, a.stored.data(), &a.stored.ld, expected.memory, &kind.step);
    for (int c = 0; c < 4; ++c) {
      int from = cuts[c], to = cuts[c + 1];
      // Whether the rows of op(A) run from the diagonal to the last column or from the first
      // column to the diagonal. Rows 70 to 76 take 80 terms from column 70 on in the first case,
      // and 77 terms from column 0 in the second.
      bool from_diagonal = (kind.u == triangle::upper) == (kind.op == view::n);
      int first = from_diagonal ? from : 0, terms = (from_diagonal ? n : to) - first, m = to - from;
      // Element (from, first) of op(A) lies at (first, from) in storage when the matrix is
      // transposed.
      const T* rows = kind.op == view::n ? &a.stored(from, first) : &a.stored(first, from);
      trmv_in_thread<T>(kind.uplo(), kind.trans(), kind.diag(), &terms, rows, &a.stored.ld,
                        x.elements.from(from).upwards(m).first, &kind.step, &m, old.data() + first);
    }
    EXPECT_TRUE(compare_values(expected.memory, x.memory)) << kind;
  });
}

// One block of the triangle, number by number. Places count from the corner where columns are shortest. Four columns
// at a time form a group; those left over lie at the corner.
template <class T>
std::vector<T> multiplied_in_order(const test_triangle<T>& a, int n, const test_vector<T>& vector) {
  triangle_kind kind = a.kind;
  bool transposed = kind.op != view::n, upper = kind.u == triangle::upper, side_by_side = kind.step == 1;
  // A lower triangle is turned round, so that in both kinds the column at place p has p elements
  // beside the diagonal.
  auto place = [=](int p) { return upper ? p : n - 1 - p; };
  auto at = [&](int row, int column) { return a(place(row), place(column)); };  // of op(A)
  std::vector<T> x(n);
  for (int p = 0; p < n; ++p) x[p] = vector.elements[place(p)];
  // Products take their factors from here, because x is overwritten place by place.
  std::vector<T> old = x;
  auto term = [&](int row, int column) { return product(at(row, column), old[column]); };
  auto add = [&](T sum, int row, int column) {
    if constexpr (is_complex<T>) return sum + term(row, column);
    else return fma(at(row, column), old[column], sum);
  };
  for (int p = 0; p < n; ++p) {
    // With n 7 places 0 to 2 stand alone and 3 to 6 form a group. Place 5 then has group 3 and end
    // 7.
    int lone = n % 4, group = p < lone ? p : p - (p - lone) % 4, end = p < lone ? p + 1 : group + 4;
    bool columns_alone = !is_complex<T> && transposed && !side_by_side;
    if (columns_alone) group = p, end = p + 1;
    // The square at the diagonal: up to three terms at a growing distance from it.
    int direction = transposed ? -1 : 1, beside = transposed ? p - group : end - 1 - p;
    auto next = [&](int distance) { return term(p, p + direction * distance); };
    T sum = kind.unit ? old[p] : term(p, p);
    if constexpr (is_complex<T>) {
      // In these cases the first row of a group adds up its three other terms and takes the
      // diagonal last.
      bool diagonal_last = std::is_same_v<T, complex<float>> && !transposed && beside == 3 &&
                           (upper ? kind.unit : !kind.unit || !side_by_side);
      if (diagonal_last) sum = ((next(1) + next(2)) + next(3)) + sum;
      else
        for (int d = 1; d <= beside; ++d) sum = sum + next(d);
    } else {
      bool fused = kind.unit ? !transposed && beside < 3 : true;
      // The neighbour's product is rounded first and the diagonal's is fused onto it. Begun at the
      // diagonal, the last bit could differ.
      if (!kind.unit && beside) sum = add(next(1), p, p);
      else if (beside) sum = fused ? add(sum, p, p + direction) : sum + next(1);
      if (beside == 2) sum = fused && !transposed ? add(sum, p, p + 2 * direction) : sum + next(2);
      if (beside == 3) sum = kind.unit ? (sum + next(2)) + next(3) : sum + (next(2) + next(3));
    }
    // So far this is only the square. The loop over columns below adds the terms beyond it.
    if (!transposed) {
      x[p] = sum;
      continue;
    }
    // The rows at places before the group, in the order in which they lie in memory.
    constexpr int lanes = full_lanes<T>;
    constexpr bool twice = std::is_same_v<T, double>;
    bool grouped = p >= lone && !columns_alone;
    sum_shape shape{.lanes = lanes, .accumulators = 1, .block = lanes, .fused_rest = twice};
    // Real columns that stand alone are summed in blocks of 16 with several accumulators, two of
    // them for 8 lanes. Columns in a group have one accumulator each.
    if (!is_complex<T> && !grouped) shape = {lanes, 16 / lanes, 16};
    x[p] = staged_model(shape, sum, group, [&](T sum, int i, bool fused) {
      // In a lower triangle the row next to the group comes first in memory, so places run down
      // from group - 1 to 0.
      int q = upper ? i : group - 1 - i;
      if constexpr (is_complex<T>) return sum + product(old[q], at(p, q));
      else return fused ? add(sum, p, q) : sum + term(p, q);
    });
  }
  if (!transposed)  // later columns add to earlier rows
    for (int p = 0, count; p < n; p += count) {
      count = p < n % 4 ? 1 : 4;
      for (int q = 0; q < p; ++q) {
        // The row's number in memory order, counted from the first one outside the group. It tells
        // whether the row lies in a whole vector of four or is left over.
        int row = upper ? q : p - 1 - q;
        if constexpr (is_complex<T>) {
          for (int k = 0; k < count; ++k) x[q] = x[q] + scaled(old[p + k], at(q, p + k));
        } else if (count == 4 && !(side_by_side && row < p / 4 * 4)) {
          // Two chains, columns 2 and 0 onto x and column 1 onto the product of column 3, are
          // added at the end. With step 1 and a group at place 7, rows 0 to 3 take the columns one
          // by one instead, and rows 4 to 6 come here.
          x[q] = add(add(x[q], q, p + 2), q, p) + add(term(q, p + 3), q, p + 1);
        } else {
          for (int k = 0; k < count; ++k) x[q] = add(x[q], q, p + k);
        }
      }
    }
  std::vector<T> result(n);
  for (int p = 0; p < n; ++p) result[place(p)] = x[p];
  return result;
}

TYPED_TEST(Trmv, keeps_its_order) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    for (int n : {1, 2, 3, 4, 7, 9, 20, 21, 31, 32}) {
      random_values random;
      test_triangle<T> a(kind, n, [&](int, int) { return random.real_value<T>(); });
      test_vector<T> x(n, kind.step, random);
      std::vector<T> expected = multiplied_in_order(a, n, x);
      trmv<T>(kind.uplo(), kind.trans(), kind.diag(), &n, a.stored.data(), &a.stored.ld, x.memory, &kind.step);
      for (int i = 0; i < n; ++i) EXPECT_SAME_BITS(expected[i], x.elements[i]) << kind << ", n " << n << ", " << i;
    }
  });
}

}  // namespace
}  // namespace qbr::test
