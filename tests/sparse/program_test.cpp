// A program's whole way with a sparse matrix, through the public routines alone: it is collected entry by entry,
// converted, optimised, and its equations are solved by conjugate gradients.
#include <gtest/gtest.h>

#include <cmath>
#include <vector>

#include "frame/records/sparse.h"

namespace qbr::test {
namespace {

using namespace sparse;
using vector = std::vector<double>;

// All four read the same stored matrix: the whole of it, one triangle with the diagonal, or the
// diagonal alone. No separate factors are kept.
constexpr description any{general, 0, 0}, low{triangular, lower, non_unit}, high{triangular, upper, non_unit},
    diagonal_alone{diagonal, 0, non_unit};

double dot(const vector& x, const vector& y) {
  double sum = 0;
  for (size_t i = 0; i < x.size(); ++i) sum += x[i] * y[i];
  return sum;
}
void add(vector& y, double a, const vector& x) {
  for (size_t i = 0; i < x.size(); ++i) y[i] += a * x[i];
}

vector times(handle* a, description d, const vector& x) {
  vector y(x.size());
  // The factors 1 and 0 make this y = A * x. EXPECT is used because ASSERT would need a function
  // that returns void.
  EXPECT_EQ(qbr_sparse_d_mv_i4(a, plain, d, 1, x.data(), 0, y.data()), success);
  return y;
}
vector solved(handle* a, description d, const vector& b) {
  vector x(b.size());
  EXPECT_EQ(qbr_sparse_d_trsv_i4(a, plain, d, 1, b.data(), x.data()), success);
  return x;
}

// A * x = b for a symmetric positive definite A. A sweep down and one up bring the residual nearer to the error.
vector conjugate_gradients(handle* a, const vector& b, int& steps) {
  // x starts at zero, so the first residual is b itself.
  vector x(b.size()), residual = b, direction(b.size());
  double before = 1;
  // The squares are compared, so this stops at a residual of 1e-12 times the length of b. A zero b
  // ends the loop at once, with x = 0.
  for (steps = 0; steps < 100 && dot(residual, residual) > 1e-24 * dot(b, b); ++steps) {
    // With A = L + D + U this applies the inverse of (L + D) * D^-1 * (D + U), which is symmetric
    // and positive definite like A, as conjugate gradients need.
    const vector z = solved(a, high, times(a, diagonal_alone, solved(a, low, residual)));
    // The first step has no earlier direction to add, so share is 0 and the initial value of
    // before is not read.
    const double now = dot(residual, z), share = steps ? now / before : 0;
    for (size_t i = 0; i < b.size(); ++i) direction[i] = z[i] + share * direction[i];
    const vector image = times(a, any, direction);
    const double step = now / dot(direction, image);
    add(x, step, direction);
    // The residual follows from the image already at hand, which spares another product with A.
    add(residual, -step, image);
    before = now;
  }
  return x;
}

TEST(sparse_program, heat_on_a_plate) {
  const int side = 24, n = side * side;
  std::vector<int> row, column;
  vector value;
  auto connect = [&](int i, int j) {  // numbered from 1
    for (auto [r, c, v] : {std::tuple{i, j, -1.0}, {j, i, -1.0}})
      row.push_back(r), column.push_back(c), value.push_back(v);
  };
  // Each link is made once, from its lower number, and connect() stores both halves. Point 24 ends
  // a row of the plate and gets no link to 25, only the one to 48. That gives 576 diagonal entries
  // and 2 * 1104 others.
  for (int i = 1; i <= n; ++i) {
    row.push_back(i), column.push_back(i), value.push_back(4);
    if (i % side) connect(i, i + 1);
    if (i + side <= n) connect(i, i + side);
  }
  handle *collected = nullptr, *a = nullptr, *square = nullptr;
  ASSERT_EQ(qbr_sparse_d_create_coo_i4(&collected, 1, n, n, int(value.size()), row.data(), column.data(), value.data()),
            success);
  ASSERT_EQ(qbr_sparse_convert_csr_i4(collected, plain, &a), success);
  // The converted matrix has to stand on its own from here on.
  ASSERT_EQ(qbr_sparse_destroy_i4(collected), success);
  // The hints come before the optimisation, which is to act on them.
  ASSERT_EQ(qbr_sparse_set_mv_hint_i4(a, plain, any, 100), success);
  ASSERT_EQ(qbr_sparse_set_sv_hint_i4(a, plain, low, 100), success);
  ASSERT_EQ(qbr_sparse_set_sv_hint_i4(a, plain, high, 100), success);
  ASSERT_EQ(qbr_sparse_optimize_i4(a), success);

  vector heat(n);
  for (int i = 0; i < n; ++i) heat[i] = std::sin(i);
  int steps = 0;
  // The right side is made from a known solution, so the error itself can be checked.
  vector x = conjugate_gradients(a, times(a, any, heat), steps);
  EXPECT_LT(steps, 45);
  for (int i = 0; i < n; ++i) ASSERT_NEAR(x[i], heat[i], 1e-9) << i;

  // Twice the matrix, and its square.
  int base, rows, columns, *start, *end, *index;
  double* stored;
  ASSERT_EQ(qbr_sparse_d_export_csr_i4(a, &base, &rows, &columns, &start, &end, &index, &stored), success);
  // No place was collected twice, so the matrix stores as many values as were collected. The copy
  // keeps their stored order, which the update without row and column numbers relies on.
  vector doubled(stored, stored + value.size());
  for (double& v : doubled) v *= 2;
  ASSERT_EQ(qbr_sparse_d_update_values_i4(a, int(doubled.size()), nullptr, nullptr, doubled.data()), success);
  ASSERT_EQ(qbr_sparse_spmm_i4(plain, a, a, &square), success);
  // Both sides use the new values, so each is four times A * A * heat.
  const vector once = times(a, any, times(a, any, heat)), at_once = times(square, any, heat);
  for (int i = 0; i < n; ++i) ASSERT_NEAR(once[i], at_once[i], 1e-12) << i;
  EXPECT_EQ(qbr_sparse_destroy_i4(square), success);
  EXPECT_EQ(qbr_sparse_destroy_i4(a), success);
}

}  // namespace
}  // namespace qbr::test
