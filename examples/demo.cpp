// Multiplies and solves with the library, checks every result, and says how near the product came to what the processor
// can do.
#include <chrono>
#include <cstdio>
#include <vector>

#include "bench/peak.h"
#include "qbr/blas.h"
#include "qbr/lapack.h"

// Columns one after the other: element (i, j) is a[i + j * n]. Whole numbers, so that every sum is exact.
std::vector<double> matrix(int n, int values) {
  std::vector<double> a(n * n);
  for (int i = 0; i < n * n; ++i) a[i] = i % values - values / 2;
  return a;
}

// The shortest of a few calls, since the first also loads the kernels.
double seconds(auto work) {
  double best = 1e9;
  for (int round = 0; round < 5; ++round) {
    auto start = std::chrono::steady_clock::now();
    work();
    std::chrono::duration<double> time = std::chrono::steady_clock::now() - start;
    if (time.count() < best) best = time.count();
  }
  return best;
}

int main() {
  const double one = 1, zero = 0;
  const int step = 1;

  // c := 1 * a * b + 0 * c
  const int n = 1000;
  const std::vector<double> a = matrix(n, 7), b = matrix(n, 5);
  std::vector<double> c(n * n);
  const double rate = 2.0 * n * n * n / seconds([&] {
                        qbr_blas_dgemm("N", "N", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
                      });
  int wrong = 0;
  for (int j = 0; j < n; ++j) {
    std::vector<double> column(n);
    for (int k = 0; k < n; ++k)
      for (int i = 0; i < n; ++i) column[i] += a[i + k * n] * b[k + j * n];
    for (int i = 0; i < n; ++i) wrong += column[i] != c[i + j * n];
  }
  std::printf("%d x %d doubles multiplied: %.1f Gflop/s, %.0f %% of this processor's peak; %d wrong elements\n", n, n,
              rate / 1e9, 100 * rate / qbr::bench::peak(), wrong);

  // m * x = y for an x of ones
  const int order = 100;
  std::vector<double> m = matrix(order, 7), x(order, 1), y(order);
  for (int i = 0; i < order; ++i) m[i + i * order] = 1000;
  qbr_blas_dgemv("N", &order, &order, &one, m.data(), &order, x.data(), &step, &zero, y.data(), &step);
  std::vector<int> exchanges(order);
  int info;
  qbr_lapack_dgetrf(&order, &order, m.data(), &order, exchanges.data(), &info);
  qbr_lapack_dgetrs("N", &order, &step, m.data(), &order, exchanges.data(), y.data(), &order, &info);
  double error = 0;
  for (double value : y) error = std::max(error, value > 1 ? value - 1 : 1 - value);
  std::printf("%d equations solved: largest error %.1e\n", order, error);

  return wrong != 0 || !(error < 1e-12);
}
