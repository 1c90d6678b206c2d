// What a program does to multiply on several threads: rows in ranges, each range with a result of its own where it
// writes anywhere, and the exported sum of those.
#include <gtest/gtest.h>

#include <thread>
#include <vector>

#include "tests/support/guarded.h"

using I = const int*;
extern "C" {
void qbr_spblas_avx2_dcsr0ng__c__mvout_par(I first, I last, I m, I n, const double* alpha, const double* values,
                                           I columns, I starts, I ends, const double* x, double* y, const double* beta);
void qbr_spblas_avx2_dcsr0tg__c__mvout_par(I first, I last, I m, I n, const double* alpha, const double* values,
                                           I columns, I starts, I ends, const double* x, double* y, const double* beta);
void qbr_spblas_avx2_dsplit_par(I first, I last, I parts, I stride, const double* vectors, double* y);
}

namespace qbr::test {
namespace {

constexpr int threads = 4, n = 1003;

// run(thread, first, last) for a range of rows each, counted from 1.
template <class Run>
void on_threads(Run run) {
  std::vector<std::thread> team;
  for (int t = 0; t < threads; ++t) team.emplace_back(run, t, n * t / threads + 1, n * (t + 1) / threads);
  for (std::thread& thread : team) thread.join();
}

TEST(sparse_rows, are_shared_among_threads) {
  // Row i has i % 5 in the three columns from i on, as far as there are any.
  std::vector<int> column, start{0};
  std::vector<double> value, x(n), expected(n), expected_transposed(n);
  for (int i = 0; i < n; ++i) x[i] = i % 7;
  for (int i = 0; i < n; ++i) {
    for (int j = i; j < std::min(n, i + 3); ++j) {
      column.push_back(j), value.push_back(i % 5);
      expected[i] += value.back() * x[j], expected_transposed[j] += value.back() * x[i];
    }
    start.push_back(int(column.size()));
  }
  const double one = 1, zero = 0;
  guarded<double> y(n);
  on_threads([&](int, int first, int last) {
    qbr_spblas_avx2_dcsr0ng__c__mvout_par(&first, &last, &n, &n, &one, value.data(), column.data(), start.data(),
                                          start.data() + 1, x.data(), y, &zero);
  });
  EXPECT_TRUE(std::equal(y.begin(), y.end(), expected.begin()));

  // The first range writes into the result itself.
  std::vector<double> apart((threads - 1) * n);
  on_threads([&](int t, int first, int last) {
    double* own = t ? apart.data() + (t - 1) * n : y.data();
    qbr_spblas_avx2_dcsr0tg__c__mvout_par(&first, &last, &n, &n, &one, value.data(), column.data(), start.data(),
                                          start.data() + 1, x.data(), own, &zero);
  });
  on_threads(
      [&](int, int first, int last) { qbr_spblas_avx2_dsplit_par(&first, &last, &threads, &n, apart.data(), y); });
  EXPECT_TRUE(std::equal(y.begin(), y.end(), expected_transposed.begin()));
}

}  // namespace
}  // namespace qbr::test
