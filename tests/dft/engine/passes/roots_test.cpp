#include "dft/engine/passes/roots.h"

#include <gtest/gtest.h>

#include <numbers>
#include <vector>

#include "tests/support/circle.h"

namespace qbr::test {
namespace {

using namespace dft::engine;

void expect_root(int m, int n, double re, double im) {
  const auto expected = on_circle(-2 * std::numbers::pi_v<long double> * m / n);
  EXPECT_NEAR(re - expected.re, 0, 0.8 * 0x1p-53) << m << " of " << n;
  EXPECT_NEAR(im - expected.im, 0, 0.8 * 0x1p-53) << m << " of " << n;
}

TEST(dft_roots, are_right_to_the_last_place) {
  for (int n : {1, 2, 3, 8, 12, 17, 100, 1009}) {
    std::vector<complex<double>> chirp(n);
    make_chirp(chirp.data(), n, n, dft::forward);
    for (int j = 0; j < n; ++j) expect_root(j * j % (2 * n), 2 * n, chirp[j].re, chirp[j].im);
    for (int step : {0, 1, n - 1}) {
      std::vector<common_turn<double>> turns(n);
      make_turns(turns.data(), n, step % n, n, dft::forward);
      for (int j = 0; j < n; ++j) expect_root(j * step % n, n, turns[j].c, turns[j].s.im);
    }
  }
  const int n = 360, count = 9;
  turn<double> turns[count];
  make_turns(turns, count, {350, 1, 200, 100}, n, dft::forward);
  for (int j = 0; j < count; ++j)
    for (int l = 0; l < 2; ++l)
      expect_root((350 + l + j * (200 + 100 * l)) % n, n, turns[j].factors[l].re, turns[j].factors[l].im);
}

}  // namespace
}  // namespace qbr::test
