// What a program does to multiply on several threads: rows in ranges, each range with a result of its own where it
// writes anywhere, and the exported sum of those.
#include <gtest/gtest.h>

#include <numeric>
#include <thread>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/spblas.h"
#include "tests/support/guarded.h"

namespace qbr::test {
namespace {

constexpr int threads = 4;
constexpr double one = 1, zero = 0;

struct matrix {
  std::vector<int> start{0}, column;
  std::vector<double> value;
  int rows() const { return int(start.size()) - 1; }
  void add(int j, double v) { column.push_back(j), value.push_back(v); }
  void end_row() { start.push_back(int(column.size())); }
};

// run(thread, first, last) for a range of rows each, counted from 1.
template <class Run>
void on_threads(int rows, Run run) {
  std::vector<std::thread> team;
  for (int t = 0; t < threads; ++t) team.emplace_back(run, t, rows * t / threads + 1, rows * (t + 1) / threads);
  for (std::thread& thread : team) thread.join();
}

using product = decltype(qbr_spblas_avx2_dcsr0ng__c__mvout_par);

void multiply(product piece, const matrix& a, const double* x, double* y) {
  const int n = a.rows();
  on_threads(n, [&](int, int first, int last) {
    piece(&first, &last, &n, &n, &one, a.value.data(), a.column.data(), a.start.data(), a.start.data() + 1, x, y,
          &zero);
  });
}

// The same with a piece that writes in rows of other ranges. The first range writes into the result itself.
void multiply_apart(product piece, const matrix& a, const double* x, double* y) {
  const int n = a.rows();
  std::vector<double> apart((threads - 1) * n);
  on_threads(n, [&](int t, int first, int last) {
    double* own = t ? apart.data() + (t - 1) * n : y;
    piece(&first, &last, &n, &n, &one, a.value.data(), a.column.data(), a.start.data(), a.start.data() + 1, x, own,
          &zero);
  });
  on_threads(
      n, [&](int, int first, int last) { qbr_spblas_avx2_dsplit_par(&first, &last, &threads, &n, apart.data(), y); });
}

TEST(sparse_rows, are_shared_among_threads) {
  // Row i has i % 5 in the three columns from i on, as far as there are any.
  constexpr int n = 1003;
  matrix a;
  std::vector<double> x(n), expected(n), expected_transposed(n);
  for (int i = 0; i < n; ++i) x[i] = i % 7;
  for (int i = 0; i < n; ++i) {
    for (int j = i; j < std::min(n, i + 3); ++j) {
      a.add(j, i % 5);
      expected[i] += i % 5 * x[j], expected_transposed[j] += i % 5 * x[i];
    }
    a.end_row();
  }
  guarded<double> y(n);
  multiply(qbr_spblas_avx2_dcsr0ng__c__mvout_par, a, x.data(), y);
  EXPECT_TRUE(std::equal(y.begin(), y.end(), expected.begin()));
  multiply_apart(qbr_spblas_avx2_dcsr0tg__c__mvout_par, a, x.data(), y);
  EXPECT_TRUE(std::equal(y.begin(), y.end(), expected_transposed.begin()));
}

// The temperature of a plate whose edge is cold, by conjugate gradients. The lower triangle of the matrix is stored; it
// also solves the simpler system that guides the search: L * D^-1 * L^T, with the diagonal D.
TEST(sparse_rows, solve_a_grid_by_conjugate_gradients) {
  constexpr int side = 12, n = side * side;
  matrix a;
  for (int i = 0; i < n; ++i) {
    if (i >= side) a.add(i - side, -1);
    if (i % side) a.add(i - 1, -1);
    a.add(i, 4);
    a.end_row();
  }
  std::vector<double> exact(n), heat(n), x(n), direction(n), guide(n), image(n);
  for (int i = 0; i < n; ++i) exact[i] = i % 11 - 5;
  multiply_apart(qbr_spblas_avx2_dcsr0nslnc__mvout_par, a, exact.data(), heat.data());

  auto dot = [](const auto& u, const auto& v) { return std::inner_product(u.begin(), u.end(), v.begin(), 0.0); };
  std::vector<double> rest = heat;
  double before = 0;
  int steps = 0;
  for (; dot(rest, rest) > 1e-20 && steps < 40; ++steps) {
    const int *start = a.start.data(), *end = start + 1;
    guide = rest;
    qbr_spblas_avx2_dcsr0ntlnc__svout_seq(&n, nullptr, a.value.data(), a.column.data(), start, end, guide.data());
    for (double& g : guide) g *= 4;
    qbr_spblas_avx2_dcsr0ttlnc__svout_seq(&n, nullptr, a.value.data(), a.column.data(), start, end, guide.data());
    const double now = dot(rest, guide), turn = steps ? now / before : 0;
    before = now;
    for (int i = 0; i < n; ++i) direction[i] = guide[i] + turn * direction[i];
    multiply_apart(qbr_spblas_avx2_dcsr0nslnc__mvout_par, a, direction.data(), image.data());
    const double length = now / dot(direction, image);
    for (int i = 0; i < n; ++i) x[i] += length * direction[i], rest[i] -= length * image[i];
  }
  EXPECT_LT(steps, 30);
  for (int i = 0; i < n; ++i) ASSERT_NEAR(x[i], exact[i], 1e-9) << "at " << i;
}

}  // namespace
}  // namespace qbr::test
