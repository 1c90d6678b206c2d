/*
 * Checks products with band matrices in two ways. On whole numbers, where rounding plays no part,
 * the export must agree with gemv on the same matrix stored in full. On random real numbers the
 * results must match models bit for bit: one adds columns to y in ascending order, the other takes
 * each transposed sum from sum_in_order and then adds alpha times that sum to y. The models read
 * the full matrix, while the kernels get the packed copy from band_of, so both must hold the same
 * elements.
 */
#include "blas/level2/band_columns.h"
#include "blas/level2/level2.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/level1/vectors.h"
#include "tests/blas/level2/storages.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(gbmv, qbr_blas_avx2_, gbmv)

template <class T>
class Gbmv : public testing::Test {};
TYPED_TEST_SUITE(Gbmv, element_types);

struct band_shape {
  int m, n, below, above;
};
constexpr int most = level2::narrow - 1;  // diagonals beside the main one in a narrow band
// The band of {7, 7, 12, 12} reaches past the matrix on both sides. {70, 60, 22, 21} has 43
// diagonals beside the main one, enough to pass both bounds in sum_in_order, 8 for step 1 and 40
// for others.
constexpr band_shape shapes[] = {{1, 1, 0, 0},     {5, 9, 0, 0},   {9, 4, 1, 2},      {4, 9, 2, 1},     {8, 8, 0, 3},
                                 {8, 8, 3, 0},     {7, 7, 12, 12}, {20, 21, 9, 10},   {40, 33, 20, 3},  {33, 60, 4, 17},
                                 {70, 60, 22, 21}, {40, 40, 1, 1}, {29, 40, 0, most}, {33, 29, 1, most}};
// GoogleTest finds this by argument-dependent lookup when PrintToString gets a shape.
void PrintTo(const band_shape& s, std::ostream* out) {
  *out << s.m << " x " << s.n << ", band " << s.below << " + " << s.above;
}

// `value` is called for places inside the band alone; the rest become zeros, which gemv can
// multiply without changing the result.
template <class T, class Value>
test_matrix<T> matrix_with_band(band_shape s, Value value) {
  return test_matrix<T>(s.m, s.n, [=](int i, int j) { return i - j > s.below || j - i > s.above ? T{} : value(i, j); });
}

TYPED_TEST(Gbmv, exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (const band_shape& shape : shapes)
    for (view op : {view::n, view::t, view::c})
      for (steps s : all_steps)
        for (T alpha : {element<T>(0), whole()})
          for (T beta : {element<T>(0), element<T>(1), element<T>(-1)}) {
            auto [m, n, below, above] = shape;
            int terms = op == view::n ? n : m, rows = op == view::n ? m : n;
            test_matrix<T> a = matrix_with_band<T>(shape, whole), band = band_of(a, below, above);
            test_vector<T> x(terms, s.x, random), y(rows, s.y, random);
            for (int i = 0; i < terms; ++i) x.elements[i] = whole();
            // A zero beta means that y is written without being read, so a kernel that did read it
            // would spread the unread value.
            for (int i = 0; i < rows; ++i) y.elements[i] = is_zero(beta) ? unread<T>() : whole();
            test_vector<T> expected = y;
            level2::gemv(op, m, n, alpha, a.data(), a.ld, x.elements, beta, expected.elements);
            // The same holds for the matrix when alpha is zero. gemv has its own copy in `a`,
            // which stays as it was.
            if (is_zero(alpha)) std::fill(band.memory.begin(), band.memory.end(), unread<T>());
            // The letter depends on n, t and c being numbered 0, 1 and 2. The vectors go in by the
            // start of their memory even for negative steps, as is usual in BLAS, whereas the
            // level2 functions take strided views.
            gbmv<T>(&"NTC"[int(op)], &m, &n, &below, &above, &alpha, band.data(), &band.ld, x.memory, &s.x, &beta,
                    y.memory, &s.y);
            ASSERT_TRUE(compare_values(expected.memory, y.memory))
                << testing::PrintToString(shape) << ", op " << int(op) << ", steps " << s.x << ' ' << s.y;
          }
}

// The sum of column j with x. Columns that the matrix leaves whole lie between those that it cuts at the top and the
// others; in each of these parts they go in pairs.
template <class T>
T sum_in_order(band_shape s, bool unit, int j, auto term) {
  constexpr int lanes = full_lanes<T>;
  constexpr bool twice = std::is_same_v<real_of<T>, double>;
  // For {70, 60, 22, 21}, cut is 21 and whole is max(60 - 22, 21) = 38, so the parts are columns 0
  // to 20, 21 to 37 and 38 to 59. Pairs start afresh in each part.
  int cut = std::min(s.above, s.n), whole = std::max(std::min(s.m, s.n) - s.below, cut);
  int from = j < cut ? 0 : j < whole ? cut : whole, to = j < cut ? cut : j < whole ? whole : s.n;
  int first = std::max(0, j - s.above), last = std::min(s.m, j + s.below + 1), rows = last - first;
  // A wide matrix can have columns entirely below the band's reach: in {4, 9, 2, 1} column 8 would
  // start at row 7 and end before row 4.
  if (rows <= 0) return T{};
  if (s.m <= 12 || s.below + s.above < (unit ? 8 : 40)) {
    T sum{};
    for (int i = first; i < last; ++i) sum = term(sum, i, false);
    return sum;
  }
  auto sum_up = [&](sum_shape shape, T start, int first, int count) {
    return staged_model(shape, start, count, [&](T sum, int i, bool fused) { return term(sum, first + i, fused); });
  };
  // Stepped whole columns add two rows to each other first. The real form rounds the product of
  // the second row and fuses that of the first onto it; an odd last row follows at the end.
  if (!unit && j >= cut && j < whole) {
    sum_shape shape = is_complex<T> ? sum_shape{2, 1, 4} : sum_shape{lanes, 2, 16, true};
    T sum = staged_model(shape, T{}, rows / 2, [&](T sum, int pair, bool) {
      int i = first + 2 * pair;
      return sum +
             (is_complex<T> ? term(T{}, i, false) + term(T{}, i + 1, false) : term(term(T{}, i + 1, false), i, true));
    });
    return rows % 2 ? term(sum, last - 1, true) : sum;
  }
  // A column without a partner in its part goes alone: of columns 21 to 37, the pairs end with 35
  // and 36, and 37 is left.
  bool second = (j - from) % 2, paired = unit && (second || j + 1 < to);
  if (!paired) {
    sum_shape alone{lanes, is_complex<T> ? 1 : 16 / lanes, is_complex<T> ? 8 : 16, unit && !is_complex<T> && twice};
    return sum_up(alone, T{}, first, rows);
  }
  sum_shape pair = is_complex<T> ? sum_shape{lanes, 1, twice ? 4 : 8}
                   : second
                       ? sum_shape{.lanes = lanes, .accumulators = 1, .block = 16, .whole_vectors = true, .fused = 0}
                       : sum_shape{lanes, 2, 16, true};
  // A pair shares the rows that both columns have. With 22 below and 21 above, column 21 has rows
  // 0 to 43 and column 22 has 1 to 44. Rows 1 to 43 are shared, row 0 starts the first sum, and
  // row 44 is fused onto the second one at the end. Columns cut at the top both start at row 0 and
  // need no such start.
  if (!second)
    return j < cut ? sum_up(pair, T{}, first, rows) : sum_up(pair, term(T{}, first, false), first + 1, rows - 1);
  bool longer = j + s.below < s.m;  // than the first column of the pair
  T sum = sum_up(pair, T{}, first, rows - longer);
  return longer ? term(sum, last - 1, true) : sum;
}

TYPED_TEST(Gbmv, adds_columns_in_ascending_order) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (const band_shape& shape : shapes) {
    auto [m, n, below, above] = shape;
    test_matrix<T> a = matrix_with_band<T>(shape, any), band = band_of(a, below, above);
    test_vector<T> x(n, 1, random), y(m, 1, random), expected = y;
    T alpha = any();
    for (int j = 0; j < n; ++j)
      for (int i = std::max(0, j - above); i < std::min(m, j + below + 1); ++i) {
        // x[j] * alpha is rounded once for the whole column, before the matrix element comes in.
        T t = product(x.elements[j], alpha), &yi = expected.elements[i];
        if constexpr (is_complex<T>) yi = yi + scaled(t, a(i, j));
        else yi = fma(t, a(i, j), yi);
      }
    level2::gbmv(view::n, m, n, below, above, alpha, band.data(), band.ld, x.elements, element<T>(1), y.elements);
    EXPECT_TRUE(expected == y) << testing::PrintToString(shape);
  }
}

TYPED_TEST(Gbmv, transposed_keeps_its_order) {
  using T = TypeParam;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (const band_shape& shape : shapes)
    for (view op : {view::t, view::c})
      for (int step : {1, 2}) {
        auto [m, n, below, above] = shape;
        test_matrix<T> a = matrix_with_band<T>(shape, any), band = band_of(a, below, above);
        test_vector<T> x(m, step, random), y(n, 1, random), expected = y;
        T alpha = any();
        for (int j = 0; j < n; ++j) {
          T sum = sum_in_order<T>(shape, step == 1, j, [&](T sum, int i, bool fused) {
            T aij = a(i, j), xi = x.elements[i];
            if constexpr (is_complex<T>) return sum + product(xi, op == view::c ? conj(aij) : aij);
            else return fused ? fma(aij, xi, sum) : sum + aij * xi;
          });
          T& yj = expected.elements[j];
          // The condition for complex numbers repeats the bounds of the plain loop in sum_in_order
          // and has to change together with them, since sums from that loop join y in another way.
          if constexpr (!is_complex<T>) yj = fma(alpha, sum, yj);
          else
            yj =
                m <= 12 || below + above < (step == 1 ? 8 : 40) ? add_scaled(alpha, sum, yj) : yj + product(alpha, sum);
        }
        level2::gbmv(op, m, n, below, above, alpha, band.data(), band.ld, x.elements, element<T>(1), y.elements);
        ASSERT_TRUE(expected == y) << testing::PrintToString(shape) << ", op " << int(op) << ", step " << step;
      }
}

}  // namespace
}  // namespace qbr::test
