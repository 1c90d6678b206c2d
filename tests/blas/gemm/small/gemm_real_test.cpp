/*
 * Checks small real products bit by bit against a model of the order of summation. The model cuts
 * the depth into blocks, sums each from zero by fused steps, multiplies the sum by alpha and only
 * then adds it to C. Further tests compare the routine with the general entry on tiny products and
 * check that C is merely scaled when there is nothing to add.
 */
#include "blas/gemm/small/gemm_real.h"

#include "blas/gemm/level3.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

// The steps of k that are summed before alpha and C come in.
template <class R>
int next_block(bool ta, bool tb, int left) {
  // While two full blocks remain, a full one is taken; between one and two, the rest is halved
  // with the larger half first. A depth of 600 with nothing turned gives 256, 172, 172; with B
  // turned a depth of 97 gives 49 and 48.
  int most = tb ? 96 : ta && std::is_same_v<R, double> ? 192 : 256;
  return left >= 2 * most ? most : left > most ? (left + 1) / 2 : left;
}

template <class R>
R chain(int from, int to, auto a, auto b) {
  R sum = 0;
  for (int p = from; p < to; ++p) sum = fma(a(p), b(p), sum);
  return sum;
}

// Up to 4 x 6 elements of A^T * B in single precision: eight sums at a time, then four, two and one.
template <class R>
R dot(int from, int to, auto a, auto b) {
  R sums[8]{};
  for (int lanes = 8; lanes; lanes /= 2) {
    for (; to - from >= lanes; from += lanes)
      for (int l = 0; l < lanes; ++l) sums[l] = fma(a(from + l), b(from + l), sums[l]);
    // Folds the sums for the next width: eight become four by adding 4 places apart, then
    // neighbours are added. Writing in place is fine, as place l is written no earlier than it is
    // read. 29 steps are three rounds of eight, one of four and a single one.
    for (int l = 0; l < lanes / 2; ++l) sums[l] = lanes == 8 ? sums[l] + sums[l + 4] : sums[2 * l] + sums[2 * l + 1];
  }
  return sums[0];
}

template <class R>
class SmallRealGemm : public testing::Test {};
using reals = testing::Types<float, double>;
TYPED_TEST_SUITE(SmallRealGemm, reals);

TYPED_TEST(SmallRealGemm, sums_in_the_stated_order) {
  using R = TypeParam;
  random_values random;
  auto value = [&](int, int) { return random.real_value<R>(); };
  struct shape {
    int m, n, k;
  };
  std::vector<shape> shapes{{1, 1, 1},   {2, 3, 2},     {4, 6, 29},  {3, 5, 16},   {5, 6, 9},
                            {4, 7, 9},   {7, 13, 15},   {8, 12, 4},  {13, 20, 97}, {33, 1, 200},
                            {3, 3, 600}, {9, 150, 260}, {3, 110, 97}};
  for (int m : {2, 3, 6, 9, 13, 17, 21, 25, 33, 41, 49})  // up to six vectors, the last one shared with the one before
    for (int n : {1, 2, 3}) shapes.push_back({m, n, 7});
  for (shape s : shapes)
    for (view va : {view::n, view::t, view::c})
      for (view vb : {view::n, view::t})
        for (R beta : {R(0), R(1), R(0.3)}) {
          const bool ta = va != view::n, tb = vb != view::n;
          const R alpha = R(1.7);
          test_matrix<R> a(ta ? s.k : s.m, ta ? s.m : s.k, value), b(tb ? s.n : s.k, tb ? s.k : s.n, value);
          // With beta 0 C is left unfilled, so that reading it would show in the result.
          test_matrix<R> c = beta == 0 ? test_matrix<R>(s.m, s.n) : test_matrix<R>(s.m, s.n, value), expected = c;
          for (int j = 0; j < s.n; ++j)
            for (int i = 0; i < s.m; ++i)
              for (int p = 0; p < s.k;) {
                auto x = [&](int p) { return ta ? a(p, i) : a(i, p); };
                auto y = [&](int p) { return tb ? b(j, p) : b(p, j); };
                const int to = p + next_block<R>(ta, tb, s.k - p);
                // Decided by the whole product, not by the block: 4 x 6 uses eight sums, 5 x 6 and
                // 4 x 7 a single chain.
                const bool tiny = std::is_same_v<R, float> && ta && !tb && s.m <= 4 && s.n <= 6;
                const R sum = alpha * (tiny ? dot<R>(p, to, x, y) : chain<R>(p, to, x, y));
                R& e = expected(i, j);
                // beta enters with the first block only; later ones add to what is already there.
                e = p ? sum + e : beta == 0 ? sum : sum + beta * e;
                p = to;
              }
          gemm::small_real_gemm(va, vb, s.m, s.n, s.k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
          EXPECT_TRUE(c == expected) << s.m << " x " << s.n << " x " << s.k << ", views " << int(va) << int(vb)
                                     << ", beta " << beta;
        }
}

// The least products have a road of their own, but no bits.
TYPED_TEST(SmallRealGemm, has_the_bits_of_tiny_products) {
  using R = TypeParam;
  constexpr int n = 3;
  random_values random;
  auto value = [&](int, int) { return random.real_value<R>(); };
  const test_matrix<R> a(n, n, value), b(n, n, value);
  for (view va : {view::n, view::t})
    for (view vb : {view::n, view::t})
      for (int k : {1, 2, 3}) {
        test_matrix<R> small(n, n), tiny(n, n);
        gemm::small_real_gemm<R>(va, vb, n, n, k, 1, a.data(), a.ld, b.data(), b.ld, 0, small.data(), n + 1);
        gemm::gemm<R>(va, vb, n, n, k, 1, a.data(), a.ld, b.data(), b.ld, 0, tiny.data(), n + 1);
        EXPECT_TRUE(small == tiny) << int(va) << int(vb) << ' ' << k;
      }
}

TYPED_TEST(SmallRealGemm, without_a_product_scales_c) {
  using R = TypeParam;
  const R nan = unread<R>();
  // Either alpha is 0 or the depth is. In the second case alpha itself is a value that must not be
  // used, and the one-element operands must not be read in either.
  for (auto [alpha, k] : {std::pair{R(0), 3}, {nan, 0}}) {
    test_matrix<R> c(9, 5);
    auto scale = [&, alpha = alpha, k = k](R beta) {
      gemm::small_real_gemm(view::n, view::n, 9, 5, k, alpha, &nan, 9, &nan, 3, beta, c.data(), c.ld);
    };
    // C is unfilled here, so beta 0 has to write zeros and not multiply.
    scale(0);
    EXPECT_TRUE(c == test_matrix<R>(9, 5, [](int, int) { return R(0); }));
    c(8, 4) = 3;
    scale(2);
    EXPECT_EQ(c(8, 4), 6);
    // beta 1 is then tried with an unreadable value in C, which must not spread to other elements.
    c(0, 0) = nan;
    scale(1);
    EXPECT_EQ(c(8, 4), 6);
  }
}

}  // namespace
}  // namespace qbr::test
