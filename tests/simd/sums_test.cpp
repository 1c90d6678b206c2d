/*
 * Checks that the sums over vectors add their terms in a fixed order, bit for bit. A slow model
 * adds the same random terms one at a time in the stated order, and the vector version must agree
 * for each length from 0 up, which covers empty sums, whole blocks and the rests behind them. The
 * tests differ in how lanes, accumulators and blocks are arranged.
 */
#include "simd/sums.h"

#include <vector>

#include "tests/support/numbers.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <sum_shape S, class R>
void check_real() {
  random_values random;
  std::vector<R> x(100), y(100);
  for (R& v : x) v = random.real_value<R>();
  for (R& v : y) v = random.real_value<R>();
  for (int n = 0; n <= 100; ++n) {
    R expected = staged_model<R>(
        S, R(0.7), n, [&](R sum, int i, bool fused) { return fused ? fma(x[i], y[i], sum) : sum + x[i] * y[i]; });
    // The function returns both factors instead of their product, so that the sum can decide
    // whether to fuse them. The model is told the same through `fused`.
    R got = staged_sum<S>(R(0.7), n, [&](auto lanes, int i) {
      return factors{load<lanes>(&x[i]), load<lanes>(&y[i])};
    });
    EXPECT_SAME_BITS(expected, got) << S.lanes << ' ' << S.accumulators << ' ' << S.block << ", n " << n;
  }
}

TEST(sums, staged_sum_keeps_its_order) {
  check_real<sum_shape{4, 4, 16, true}, double>();
  check_real<sum_shape{2, 4, 8}, double>();
  check_real<sum_shape{.lanes = 4, .accumulators = 1, .block = 16, .whole_vectors = true, .fused = 1}, double>();
  check_real<sum_shape{.lanes = 4, .accumulators = 1, .block = 4, .fused_rest = true}, double>();
  check_real<sum_shape{8, 4, 32, true, all, true}, float>();
  check_real<sum_shape{8, 2, 16, false, 0}, float>();
  check_real<sum_shape{4, 2, 8}, float>();
  check_real<sum_shape{8, 1, 8}, float>();
}

template <class C, int Lanes, int Block>
void check_complex() {
  random_values random;
  std::vector<C> x(50), y(50);
  for (C& v : x) v = random.real_value<C>();
  for (C& v : y) v = random.real_value<C>();
  for (int n = 0; n <= 50; ++n) {
    // A new start for each length shows that it enters the sum at the right place.
    C start = random.real_value<C>();
    C expected =
        staged_model<C>({Lanes, 1, Block}, start, n, [&](C sum, int i, bool) { return sum + product(x[i], y[i]); });
    C got = lane_sum<Lanes, Block>(start, n,
                                   [&](auto lanes, int i) { return product(load<lanes>(&x[i]), load<lanes>(&y[i])); });
    EXPECT_SAME_BITS(expected, got) << n;
  }
}

TEST(sums, lane_sum_keeps_its_order) {
  check_complex<complex<float>, 4, 8>();
  check_complex<complex<float>, 4, 4>();
  check_complex<complex<double>, 2, 4>();
  check_complex<complex<double>, 2, 8>();
}

TEST(sums, written_orders_are_read_from_left_to_right) {
  random_values random;
  double s = random.real_value<double>(), x[4], y[4];
  for (int k = 0; k < 4; ++k) x[k] = random.real_value<double>(), y[k] = random.real_value<double>();
  // Terms are handed over as factors, since & fuses a product into the sum before it while + adds
  // a product already rounded, as p gives it. So "1+s&2+0" is fma(x[2], y[2], p(1) + s) + p(0). In
  // the last case the function given joins the bracket to the sum, and the plain term 2 is still
  // added.
  auto term = [&](auto k) { return factors{x[k], y[k]}; };
  auto p = [&](int k) { return x[k] * y[k]; };
  EXPECT_SAME_BITS(fma(x[2], y[2], p(1) + s) + p(0), (sum_terms<"1+s&2+0">(s, term)));
  EXPECT_SAME_BITS((s + (fma(x[0], y[0], p(3)) + (p(1) + p(2)))), (sum_terms<"s+(3&0+(1+2))">(s, term)));
  EXPECT_SAME_BITS((s - (p(0) + p(1))) + p(2),
                   (sum_terms<"s+(0+1)+2">(s, term, [](double sum, double part) { return sum - part; })));
}

template <int K, int Lanes>
void check_halving() {
  random_values random;
  std::vector<double> x(80);
  for (double& v : x) v = random.real_value<double>();
  for (int n = 0; n <= 80; ++n) {
    // The model starts with K * Lanes partial sums, 16 for <4, 4>. The function under test is
    // called with sums of different widths, so the load takes its number of lanes from the sum it
    // is given.
    double expected = halving_model<double>(K * Lanes, n, [&](double sum, int i) { return sum + x[i]; });
    double got = halving_sum<K, vec<double, Lanes>>(
        n, [&](auto sum, int at) { return sum + load<lanes_of<decltype(sum)>>(&x[at]); });
    EXPECT_SAME_BITS(expected, got) << K << ' ' << Lanes << ", n " << n;
  }
}

TEST(sums, halving_sum_keeps_its_order) {
  check_halving<4, 4>();
  check_halving<2, 4>();
  check_halving<1, 2>();
  check_halving<4, 1>();
}

}  // namespace
}  // namespace qbr::test
