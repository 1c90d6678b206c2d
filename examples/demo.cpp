// Multiplies two matrices, checks every element, and says how near that came to what the processor can do.
#include <chrono>
#include <cstdio>
#include <vector>

#include "bench/peak.h"
#include "core/blas.h"

int main() {
  // Columns one after the other: element (i, j) is a[i + j * n]. Whole numbers, so that every sum is exact.
  const int n = 1000;
  std::vector<double> a(n * n), b(n * n), c(n * n);
  for (int i = 0; i < n * n; ++i) {
    a[i] = i % 7 - 3;
    b[i] = i % 5 - 2;
  }

  // c := 1 * a * b + 0 * c, a few times, since the first call also loads the kernels.
  const double one = 1, zero = 0;
  double seconds = 1e9;
  for (int round = 0; round < 5; ++round) {
    auto start = std::chrono::steady_clock::now();
    qbr_blas_dgemm("N", "N", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
    std::chrono::duration<double> time = std::chrono::steady_clock::now() - start;
    if (time.count() < seconds) seconds = time.count();
  }

  int wrong = 0;
  for (int j = 0; j < n; ++j) {
    std::vector<double> column(n);
    for (int k = 0; k < n; ++k)
      for (int i = 0; i < n; ++i) column[i] += a[i + k * n] * b[k + j * n];
    for (int i = 0; i < n; ++i) wrong += column[i] != c[i + j * n];
  }

  const double rate = 2.0 * n * n * n / seconds;
  std::printf("%d x %d doubles: %.1f Gflop/s, %.0f %% of this processor's peak; %d wrong elements\n", n, n, rate / 1e9,
              100 * rate / qbr::bench::peak(), wrong);
  return wrong != 0;
}
