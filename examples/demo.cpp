// Multiplies and solves with the library, and checks every result.
#include <algorithm>
#include <chrono>
#include <cstdio>
#include <vector>

#include "qbr/blas.h"
#include "qbr/lapack.h"

// Columns one after the other: element (i, j) is a[i + j * n]. Whole numbers, so that every sum is exact.
std::vector<double> matrix(int n, int values) {
  std::vector<double> a(n * n);
  for (int i = 0; i < n * n; ++i) a[i] = i % values - values / 2;
  return a;
}

// The shortest of some calls, since the first also loads the kernels.
double milliseconds(int calls, auto work) {
  double best = 1e9;
  for (int i = 0; i < calls; ++i) {
    auto start = std::chrono::steady_clock::now();
    work();
    std::chrono::duration<double, std::milli> time = std::chrono::steady_clock::now() - start;
    best = std::min(best, time.count());
  }
  return best;
}

int main() {
  const double one = 1, zero = 0;
  const int step = 1;

  // c := 1 * a * b + 0 * c
  const int n = 1000;
  const std::vector<double> a = matrix(n, 7), b = matrix(n, 5);
  std::vector<double> c(n * n), expected(n * n);
  const double quick = milliseconds(
      5, [&] { qbr_blas_dgemm("N", "N", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n); });
  const double plain = milliseconds(1, [&] {
    for (int j = 0; j < n; ++j)
      for (int k = 0; k < n; ++k)
        for (int i = 0; i < n; ++i) expected[i + j * n] += a[i + k * n] * b[k + j * n];
  });
  int wrong = 0;
  for (int i = 0; i < n * n; ++i) wrong += c[i] != expected[i];
  std::printf("%d x %d doubles multiplied in %.1f ms, by plain loops in %.0f ms; %d wrong elements\n", n, n, quick,
              plain, wrong);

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
