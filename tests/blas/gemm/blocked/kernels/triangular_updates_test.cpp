// The kernels that meet the diagonal of a triangular matrix: results to the last bit, and what they may read.
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "tests/blas/gemm/blocked/kernels/panels.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

template <class T>
class TriangularUpdates : public testing::Test {};
TYPED_TEST_SUITE(TriangularUpdates, element_types);

// A call on m x n elements of B. Its lines (rows of B with the triangle on the left, columns else) lie at positions
// from `first` on of a diagonal block of order k.
template <class T>
struct update {
  side s;
  triangle u;
  int m, n, k, first;
  guarded<T> a, b;  // the panels; what no kernel may use holds NaN
  test_matrix<T> c;
  random_values random;

  update(side s, triangle u, int m, int n, int k, int first, bool solve)
      : s(s), u(u), m(m), n(n), k(k), first(first), a(m * k), b(k * n), c(m, n) {
    for (int p = 0; p < k; ++p) {
      for (int i = 0; i < m; ++i)
        if (s == side::right ? !solve || solved(p) : in_triangle(i, p)) at_a(i, p) = random.template real_value<T>();
      for (int j = 0; j < n; ++j)
        if (s == side::left ? !solve || solved(p) : in_triangle(j, p)) at_b(p, j) = random.template real_value<T>();
    }
    if (solve)
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i) c(i, j) = random.template real_value<T>();
  }

  T& at_a(int i, int p) const { return a[in_a<T>(i, p, m, k).index]; }
  T& at_b(int p, int j) const { return b[in_b<T>(p, j, n, k).index]; }
  int lines() const { return s == side::left ? m : n; }
  // Lines that need the positions from their own on, not those up to it.
  bool from_own() const { return (s == side::left) == (u == triangle::upper); }
  bool in_triangle(int line, int p) const { return from_own() ? p >= first + line : p <= first + line; }
  bool solved(int p) const { return from_own() ? p >= first + lines() : p < first; }
  int solved_count() const { return from_own() ? k - first - lines() : first; }

  T sum(int i, int j, int from, int to) const {
    return panel_sum<T>(
        from, to, false, [&](int p) { return at_a(i, p); }, [&](int p) { return at_b(p, j); });
  }
};

template <class T, class Check>
void for_updates(bool solve, Check check) {
  constexpr int mr = gemm::block_sizes<T>.mr;
  for (side s : {side::left, side::right})
    for (triangle u : {triangle::upper, triangle::lower})
      for (int m : {1, 3, mr / 2, mr - 1, mr, 2 * mr + 7})
        for (int n : {1, 2, 7, 41})
          for (int before : {0, 5})
            for (int after : {0, 9}) {
              SCOPED_TRACE(testing::Message() << "side " << int(s) << ", triangle " << int(u) << ", " << m << " x " << n
                                              << ", " << before << " before, " << after << " after");
              check(update<T>(s, u, m, n, before + (s == side::left ? m : n) + after, before, solve));
            }
}

// y := the solution of its system, whose reciprocal is given.
template <class T>
T finished(T reciprocal, T y) {
  if constexpr (is_complex<T>)
    return {fma(-reciprocal.im, y.im, reciprocal.re * y.re), fma(reciprocal.im, y.re, reciprocal.re * y.im)};
  else return reciprocal * y;
}

}  // namespace

// Sums over what other groups have solved come first, then the element of B, then the group's own lines one by one.
TYPED_TEST(TriangularUpdates, solves) {
  using T = TypeParam;
  for_updates<T>(true, [](update<T> x) {
    const bool left = x.s == side::left, upper = x.u == triangle::upper, from_own = x.from_own();
    update<T> expected(x.s, x.u, x.m, x.n, x.k, x.first, true);
    auto solution = [&](int i, int j, int p) -> T& { return left ? expected.at_b(p, j) : expected.at_a(i, p); };
    for (int step = 0; step < x.lines(); ++step) {
      const int line = from_own ? x.lines() - 1 - step : step, own = x.first + line;
      const place group = in_panel(line, 0, x.lines(), 2, left ? gemm::block_sizes<T>.mr : gemm::block_sizes<T>.nr);
      const int begin = own + group.index - 2 * line, end = begin + group.group_lines;
      for (int other = 0; other < (left ? x.n : x.m); ++other) {
        const int i = left ? line : other, j = left ? other : line;
        T y = x.c(i, j) + (from_own ? expected.sum(i, j, end, x.k) : expected.sum(i, j, 0, begin));
        auto take = [&](int p) {
          y = left ? multiply_add(expected.at_a(i, p), solution(i, j, p), y)
                   : multiply_add(expected.at_b(p, j), solution(i, j, p), y);
        };
        if (from_own)
          for (int p = end - 1; p > own; --p) take(p);
        else
          for (int p = begin; p < own; ++p) take(p);
        expected.c(i, j) = solution(i, j, own) = finished(left ? x.at_a(i, own) : x.at_b(own, j), y);
      }
    }
    auto run = [&](auto solve) { solve(x.m, x.n, x.k, x.a.data(), x.b.data(), x.c.data(), x.c.ld, x.solved_count()); };
    if (left) run(upper ? gemm::trsm_left<T, triangle::upper> : gemm::trsm_left<T, triangle::lower>);
    else run(upper ? gemm::trsm_right<T, triangle::upper> : gemm::trsm_right<T, triangle::lower>);
    EXPECT_TRUE(expected.c == x.c);
    EXPECT_EQ(0, std::memcmp(expected.a, x.a, x.a.size() * sizeof(T)));
    EXPECT_EQ(0, std::memcmp(expected.b, x.b, x.b.size() * sizeof(T)));
  });
}

TYPED_TEST(TriangularUpdates, products) {
  using T = TypeParam;
  for_updates<T>(false, [](update<T> x) {
    test_matrix<T> expected(x.m, x.n, [&](int i, int j) {
      const int own = x.first + (x.s == side::left ? i : j);
      return x.from_own() ? x.sum(i, j, own, x.k) : x.sum(i, j, 0, own + 1);
    });
    auto run = [&](auto multiply) { multiply(x.m, x.n, x.k, x.a, x.b, x.c.data(), x.c.ld, x.first); };
    const bool upper = x.u == triangle::upper;
    if (x.s == side::left) run(upper ? gemm::trmm_left<T, triangle::upper> : gemm::trmm_left<T, triangle::lower>);
    else run(upper ? gemm::trmm_right<T, triangle::upper> : gemm::trmm_right<T, triangle::lower>);
    EXPECT_TRUE(expected == x.c);
  });
}

}  // namespace qbr::test
