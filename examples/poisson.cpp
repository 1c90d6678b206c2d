// The temperature of a square plate that is heated from within: -laplacian(u) = f, with given temperatures on three
// sides and a given flow of heat through the fourth. The solution is known, so that the program can check the result.
#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <vector>

#include "qbr/poisson.h"

double temperature(double x, double y) {
  return std::sin(2 * x) * std::cos(y) + x * y;
}
double heating(double x, double y) {
  return 5 * std::sin(2 * x) * std::cos(y);
}
// Outwards, through the side x = 1.
double slope(double y) {
  return 2 * std::cos(2.0) * std::cos(y) + y;
}

int main() {
  const int n = 1000, points = n + 1;
  const double low = 0, high = 1, q = 0;

  qbr_problem_words words{};
  std::vector<double> reals(QBR_PLANE_REALS(n, n));
  int stat;
  // Sides at x = 0, x = 1, y = 0 and y = 1: D for given values, N for given slopes.
  qbr_pdepl_d_init_helmholtz_2d(&low, &high, &low, &high, &n, &n, "DNDD", &q, &words, reals.data(), &stat);

  std::vector<double> u(points * points), left(points), right(points), bottom(points), top(points);
  for (int i = 0; i <= n; ++i) {
    const double t = double(i) / n;
    left[i] = temperature(0, t);
    right[i] = slope(t);
    bottom[i] = temperature(t, 0);
    top[i] = temperature(t, 1);
    for (int j = 0; j <= n; ++j) u[i + j * points] = heating(t, double(j) / n);
  }
  void* transform = nullptr;
  qbr_pdepl_d_commit_helmholtz_2d(u.data(), left.data(), right.data(), bottom.data(), top.data(), &transform, &words,
                                  reals.data(), &stat);
  const auto start = std::chrono::steady_clock::now();
  if (stat == 0)
    qbr_pdepl_d_helmholtz_2d(u.data(), left.data(), right.data(), bottom.data(), top.data(), &transform, &words,
                             reals.data(), &stat);
  const std::chrono::duration<double, std::milli> time = std::chrono::steady_clock::now() - start;
  const bool solved = stat == 0;
  qbr_pdepl_free_helmholtz_2d(&transform, &words, &stat);
  if (!solved) return 1;  // the library has said why

  double error = 0;
  for (int j = 0; j <= n; ++j)
    for (int i = 0; i <= n; ++i)
      error = std::max(error, std::abs(u[i + j * points] - temperature(double(i) / n, double(j) / n)));
  std::printf("%d x %d unknowns in %.1f ms, largest error %.1e\n", n, n - 1, time.count(), error);
  return !(error < 1e-6);
}
