/*
 * Checks the product and the solver for band triangles bit for bit against models that compute one
 * element of the result at a time. A model picks the order of the terms from the kind of triangle,
 * the step of x and the sizes, and band_row supplies the terms; small or narrow cases go to
 * in_plain_order. The product model reads an x that stays unchanged. The solving model reads
 * solutions found before, so the test must start at the row that depends on no other and store
 * each result at once.
 */
#include <climits>

#include "blas/level1/level1.h"
#include "blas/level2/band_columns.h"
#include "blas/level2/level2.h"
#include "tests/blas/level2/storages.h"
#include "tests/blas/level2/triangles.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

using level2::narrow;

// One row of op(A), A a band: its elements beside the diagonal times those of x.
template <class T>
struct band_row {
  static constexpr int lanes = full_lanes<T>;
  static constexpr bool is_double = std::is_same_v<real_of<T>, double>;

  const test_triangle<T>& a;
  strided<T> x;
  int i;
  bool subtracted;
  bool transposed = a.kind.op != view::n, upper = a.kind.u == triangle::upper, side_by_side = a.kind.step == 1;
  // An upper triangle as stored and a lower one transposed have the elements of row i in columns i
  // + 1 and up, the other two in columns below i.
  bool behind = upper != transposed;  // the diagonal

  // The sign goes on x[j] and not on the product, so that a fused step subtracts with a single
  // rounding. Complex terms ignore `fused`.
  T add(T sum, int j, bool fused = true) const {
    T xj = subtracted ? -x[j] : x[j];
    if constexpr (!is_complex<T>) return fused ? fma(a(i, j), xj, sum) : sum + a(i, j) * xj;
    else return sum + (transposed ? product(xj, a(i, j)) : scaled(xj, a(i, j)));
  }
  // The elements number j, j + step, ...
  T add(T start, int j, int step, int count, sum_shape shape) const {
    return staged_model(shape, start, count, [&](T sum, int t, bool fused) { return add(sum, j + t * step, fused); });
  }
  // As one of the kernels of level 1 does.
  T dot(int first, int count) const {
    // dotc conjugates its first vector itself, so the conjugation that a(i, j) already holds for
    // view::c is taken back before the call.
    std::vector<T> row(count);
    bool conjugated = a.kind.op == view::c;
    for (int t = 0; t < count; ++t) row[t] = conjugated ? conj(a(i, first + t)) : a(i, first + t);
    strided<const T> r(row.data(), 1);
    return conjugated ? dotc(count, r, x.from(first)) : dotu(count, r, x.from(first));
  }
};

template <class T>
T multiplied_in_order(const test_triangle<T>& a, int width, strided<T> x, int i) {
  if (a.stored.rows <= 20 || (!is_complex<T> && width < 28)) return in_plain_order(a, width, x, i, false);
  band_row<T> row{a, x, i, false};
  auto [u, op, unit, step] = a.kind;
  constexpr int lanes = row.lanes;
  // m counts the elements beside the diagonal that lie inside the matrix, and `out` leads away
  // from it. For n 24, width 18 and an upper triangle as stored, row 10 has min(18, 13) = 13 of
  // them, in columns 11 to 23.
  int n = a.stored.rows, m = std::min(width, row.behind ? n - 1 - i : i), out = row.behind ? 1 : -1;
  T aii = a(i, i), sum = unit ? x[i] : op == view::t && !row.upper ? product(x[i], aii) : product(aii, x[i]);
  if (!row.transposed) {
    bool chained = is_complex<T> && (row.is_double ? n >= (row.upper ? 900 : 128) : !row.upper);
    auto add = [&](int j) { sum = chained ? multiply_add(x[j], a(i, j), sum) : row.add(sum, j); };
    for (int t = 1; t <= m; ++t) {
      // Whole columns of a lower triangle go in pairs, the left one first.
      int j = i + t * out, pair = n - width - 1 - j;
      // `pair` counts back from the last whole column, n - width - 1, so an even value marks the
      // right one of a pair. For n 70 and width 36 that is column 33: a real row 40 adds columns
      // 39 to 34, then 32 and 33, then 30 and 31. Without t < m the left partner could lie outside
      // the band.
      bool swapped = !row.upper && row.side_by_side && !chained && pair >= 0 && pair % 2 == 0 && t < m;
      if (swapped) add(j - 1), ++t;
      add(j);
    }
    return sum;
  }
  int first = row.behind ? i + 1 : i - m;
  if (is_complex<T> && n >= (row.is_double ? 128 : row.upper ? 500 : INT_MAX)) return sum + row.dot(first, m);
  if (row.side_by_side) {
    int place = row.upper ? n - 1 - i : i;
    // For n 91 and width 44 there are 47 whole columns, so places 0 to 45 are paired and place 46
    // goes alone.
    bool paired = place < (n - width) / 2 * 2;
    sum_shape alone{lanes, 16 / lanes, 16, row.is_double};
    sum_shape pair =
        place % 2 ? sum_shape{lanes, 1, 16, true, 8 / lanes, true} : sum_shape{lanes, 2, 16, true, all, true};
    if (is_complex<T>) alone = {lanes, 1, 8}, pair = {lanes, 1, row.is_double ? 4 : 8};
    return row.add(sum, first, 1, m, paired ? pair : alone);
  }
  if (!is_complex<T>)
    return row.add(sum, i + out, out, m,
                   row.upper ? sum_shape{lanes / 2, 16 / lanes, 8} : sum_shape{lanes, 16 / lanes, 16});
  // Two neighbours are added to each other before they join a sum. With m 5 these are elements 1
  // and 2, then 3 and 4, counted from the diagonal; the fifth comes last.
  sum = staged_model({2, 1, 4}, sum, m / 2, [&](T sum, int t, bool) {
    int j = i + out * (2 * t + 1);
    return sum + (row.add(T{}, j) + row.add(T{}, j + out));
  });
  return m % 2 ? row.add(sum, i + out * m) : sum;
}

template <class T>
T solved_in_order(const test_triangle<T>& a, int width, strided<T> x, int i) {
  band_row<T> row{a, x, i, true};
  const int few = level2::few_to_solve<T>(a.kind.u, a.kind.op, a.stored.rows, row.side_by_side);
  if (a.stored.rows <= 20 || std::min(a.stored.rows, width) <= few) return in_plain_order(a, width, x, i, true);
  constexpr int lanes = row.lanes;
  int n = a.stored.rows, m = std::min(width, row.behind ? n - 1 - i : i);
  // `far` is the column farthest from the diagonal and `in` steps towards it. The farthest
  // solution is known first, so a solver that works by columns also subtracts it first.
  int first = row.behind ? i + 1 : i - m, last = first + m - 1, in = row.behind ? -1 : 1,
      far = row.behind ? last : first;
  T sum = x[i];
  constexpr bool double_complex = is_complex<T> && row.is_double;
  if (!row.transposed) {
    bool chained = double_complex && (row.upper || n >= 400);
    for (int t = 0; t < m; ++t) {
      int j = far + t * in;
      sum = chained ? multiply_add(-x[j], a(i, j), sum) : row.add(sum, j);
    }
  } else if (double_complex || (is_complex<T> && n >= 500)) {
    sum = sum - row.dot(first, m);
  } else if (row.side_by_side) {
    int place = row.upper ? i : n - 1 - i, pair = place - std::min(n, width);
    sum_shape alone{lanes, 16 / lanes, 16, row.is_double}, shapes[] = {{lanes, 2, 16, true}, {lanes, 1, 16, true, 0}};
    if (is_complex<T>) alone = shapes[0] = shapes[1] = {lanes, 1, 8};
    // Rows with a full band go in pairs that share width - 1 terms. For width 36 and an upper
    // transposed triangle, row 36 has columns 0 to 35 and row 37 has 1 to 36. Both sum up 1 to 35
    // in vectors; then row 36 adds column 0, and row 37 adds column 36, whose solution its partner
    // has to deliver first. Shorter rows, and a final one without a partner, go alone.
    if (pair < 0 || (pair % 2 == 0 && place == n - 1)) sum = row.add(sum, first, 1, m, alone);
    else if (m == 0) {
    } else if (pair % 2) {
      sum = row.add(sum, first + row.behind, 1, m - 1, shapes[1]);
      sum = row.add(sum, i - in);
    } else {
      if (row.behind) sum = row.add(sum, last);
      sum = row.add(sum, first + !row.behind, 1, m - 1, shapes[0]);
      if (!row.behind) sum = row.add(sum, first);
    }
  } else if (!is_complex<T>) {
    sum = row.add(sum, far, in, m, row.upper ? sum_shape{lanes, 16 / lanes, 16} : sum_shape{lanes / 2, 16 / lanes, 8});
  } else if (row.upper || a.kind.op == view::c) {
    sum = row.add(sum, far, in, m, {lanes, 1, 8});
  } else {
    // Of every four elements the first and the third have sums of their own, while the second and
    // the fourth share one. With fewer than four the sums aren't joined, as adding a zero could
    // turn -0 into +0.
    T sums[3] = {sum};
    int t = 0;
    for (; m - t >= 4; t += 4)
      for (int k = 0; k < 4; ++k) {
        T& s = sums[k % 2 ? 1 : k];
        s = s - product(a(i, far - t - k), x[far - t - k]);
      }
    if (m >= 4) sum = (sums[0] + sums[1]) + sums[2];
    for (; t < m; ++t) sum = sum - product(a(i, far - t), x[far - t]);
  }
  return a.kind.unit ? sum : quotient(sum, a(i, i));
}

template <class T>
class BandTriangles : public testing::Test {};
TYPED_TEST_SUITE(BandTriangles, element_types);

TYPED_TEST(BandTriangles, keep_their_order) {
  using T = TypeParam;
  constexpr struct {
    int n, width;
  } sizes[] = {{5, 0},   {6, 3},   {33, 2},  {50, narrow - 1}, {24, 18},  {46, 21}, {70, 36},
               {90, 43}, {91, 44}, {128, 9}, {400, 21},        {500, 22}, {500, 9}, {900, 3}};
  for_each_triangle([&](triangle_kind kind) {
    bool upper = kind.u == triangle::upper, from_end = upper == (kind.op == view::n);
    for (auto [n, width] : sizes) {
      if (n > 128 && kind.step != 1) continue;  // to save time
      random_values random;
      test_triangle<T> a(kind, n, [&, width = width](int i, int j) {
        return std::abs(i - j) > width ? T{} : scaled(element<T>(i == j ? 1 : 0.125), random.real_value<T>());
      });
      test_matrix<T> band = band_of(a.stored, upper ? 0 : width, upper ? width : 0);
      test_vector<T> x(n, kind.step, random), product = x, solution = x, result = x;
      for (int i = 0; i < n; ++i) product.elements[i] = multiplied_in_order(a, width, x.elements, i);
      level2::tbmv(kind.u, kind.op, kind.unit, n, width, band.data(), band.ld, result.elements);
      EXPECT_TRUE(product == result) << "product, " << kind << ", n " << n << ", width " << width;
      for (int p = 0; p < n; ++p) {
        // Row i needs the solutions on its side of the diagonal, so the rows run towards that
        // side's opposite end.
        int i = from_end ? n - 1 - p : p;
        solution.elements[i] = solved_in_order(a, width, solution.elements, i);
      }
      // Solves in place, so it has to come after the product model has read x.
      level2::tbsv(kind.u, kind.op, kind.unit, n, width, band.data(), band.ld, x.elements);
      EXPECT_TRUE(solution == x) << "solution, " << kind << ", n " << n << ", width " << width;
    }
  });
}

}  // namespace
}  // namespace qbr::test
