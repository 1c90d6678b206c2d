/*
 * Checks syr2k_direct, her2k_direct and herk_direct against a scalar model of every element in the
 * stored triangle. updated() follows one element through the same roundings, with dot() supplying
 * the sums when the factors are transposed, and check() runs both over orders, depths, triangles,
 * views and betas. The comparison is exact and covers the whole matrix, so a write to the other
 * triangle would show as well.
 */
#include "blas/gemm/direct/whole_operation.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// Sum `number` (0 or 1) of conj(x) * y, or of x * y.
template <class T>
T dot(bool hermitian, int block, int number, int k, const T* x, const T* y) {
  constexpr int lanes = full_lanes<T>;
  if constexpr (is_complex<T>) {
    return staged_model<T>({lanes, 1, block}, T{}, k,
                           [&](T sum, int l, bool) { return sum + product(y[l], hermitian ? conj(x[l]) : x[l]); });
  } else {
    // For real numbers the first sum has two accumulators and the second only one, so they may
    // round differently even over equal data. Complex sums, above, make no such difference and
    // take their block from the caller.
    const sum_shape s = number ? sum_shape{lanes, 1, 16, true, 1, true} : sum_shape{lanes, 2, 16, true, all, true};
    return staged_model<T>(s, 0, k,
                           [&](T sum, int l, bool fused) { return fused ? fma(x[l], y[l], sum) : sum + x[l] * y[l]; });
  }
}

// Element (i, j) after an update; without b it is one of rank k, which only Hermitian matrices have.
template <class T, class Beta>
T updated(bool hermitian, bool upper, view v, int i, int j, int k, T alpha, const test_matrix<T>& a,
          const test_matrix<T>* b, Beta beta, T c) {
  auto seen = [=](T x) {
    if constexpr (is_complex<T>) return hermitian ? conj(x) : x;
    else return x;
  };
  auto times_beta = [=](T x) {
    if constexpr (std::is_same_v<T, Beta>) return scaled(beta, x);
    else return beta * x;
  };
  // A real beta is fused into the real and the imaginary part separately. When it is zero, c is
  // not read.
  auto fuse_beta = [=](T p) {
    if constexpr (std::is_same_v<T, Beta>) return p;  // not for these
    else return beta == 0 ? p : T{fma(beta, c.re, p.re), fma(beta, c.im, p.im)};
  };
  if (v == view::n) {
    c = is_zero(beta) ? T{} : is_one(beta) ? c : times_beta(c);
    for (int l = 0; l < k; ++l) {
      // A step is left out only when the numbers in row j of both factors are zero, or that of `a`
      // when there is no b. check() puts a zero at (0, 0) of both to get here.
      if (is_zero(a(j, l)) && (!b || is_zero((*b)(j, l)))) continue;
      if (!b) {
        if constexpr (is_complex<T>) c = add_scaled(alpha.re * conj(a(j, l)), a(i, l), c);
      } else {
        // Each step makes two separate updates, with b in the factor first and then with a. In the
        // second the conjugate is taken after alpha is multiplied in, so it covers alpha too.
        c = add_scaled(scaled(alpha, seen((*b)(j, l))), a(i, l), c);
        c = add_scaled(seen(scaled(alpha, a(j, l))), (*b)(i, l), c);
      }
    }
    return c;
  }
  const int block = b ? 2 * full_lanes<T> : 8;
  // In this view the factors are stored k x n, so row i of the product reads column i, which lies
  // in one piece.
  const T *ai = a.data() + i * a.ld, *aj = a.data() + j * a.ld;
  if (!b) {
    if constexpr (is_complex<T>) {
      if (i != j) return fuse_beta(alpha.re * dot(true, block, 0, k, ai, aj));
      // On the diagonal the sum is real: 3 + 4i adds 9 + 16 = 25. Only the square of the imaginary
      // part is rounded by itself, and the terms are added one by one without lanes.
      real_of<T> squares = 0;
      for (int l = 0; l < k; ++l) squares = squares + fma(aj[l].re, aj[l].re, aj[l].im * aj[l].im);
      return fuse_beta({alpha.re * squares, 0});
    }
  }
  const T *bi = b->data() + i * b->ld, *bj = b->data() + j * b->ld;
  const T first = dot(hermitian, block, 0, k, ai, bj), second = dot(hermitian, block, 1, k, bi, aj);
  if constexpr (is_complex<T>) {
    // The Hermitian case multiplies each sum by its own factor, alpha or its conjugate, and fuses
    // beta * c into the first. The symmetric case below adds the sums first and multiplies once.
    if (hermitian) return fuse_beta(scaled(alpha, first)) + scaled(conj(alpha), second);
    const T q = scaled(alpha, first + second);
    return is_zero(beta) ? q : q + times_beta(c);
  } else {
    const T sum = first + second;
    // The two triangles round differently. The upper one rounds alpha * sum and fuses beta * c,
    // the lower one does it the other way round.
    return beta == 0 ? alpha * sum : upper ? fma(beta, c, alpha * sum) : fma(alpha, sum, beta * c);
  }
}

// `run(u, v, n, k, a, b, beta, c)` against the model.
template <class T, class Beta>
void check(bool hermitian, bool twice, T alpha, std::initializer_list<Beta> betas, auto run) {
  random_values random;
  auto value = [&](int, int) { return random.real_value<T>(); };
  for (int n : {1, 4, 11})
    for (int k : {1, 3, 9, 16, 31, 40})
      for (triangle u : {triangle::upper, triangle::lower})
        for (view v : {view::n, hermitian ? view::c : view::t})
          for (Beta beta : betas) {
            const bool upper = u == triangle::upper;
            // Plain factors are n x k, the others k x n. c gets numbers only in its triangle, and
            // none at all for a zero beta.
            test_matrix<T> a(v == view::n ? n : k, v == view::n ? k : n, value), b(a.rows, a.cols, value), c(n, n);
            a(0, 0) = b(0, 0) = T{};
            for (int j = 0; j < n && !is_zero(beta); ++j)
              for (int i = upper ? 0 : j; i < (upper ? j + 1 : n); ++i) c(i, j) = value(i, j);
            test_matrix<T> expected = c;
            for (int j = 0; j < n; ++j)
              for (int i = upper ? 0 : j; i < (upper ? j + 1 : n); ++i) {
                expected(i, j) = updated(hermitian, upper, v, i, j, k, alpha, a, twice ? &b : nullptr, beta, c(i, j));
                // The old diagonal has random imaginary parts, yet a Hermitian result must have
                // exact zeros there, also when beta is one.
                if constexpr (is_complex<T>)
                  if (hermitian && i == j) expected(i, j).im = 0;
              }
            run(u, v, n, k, a, b, beta, c);
            EXPECT_TRUE(c == expected) << "order " << n << ", k " << k << ", triangle " << int(u) << ", view " << int(v)
                                       << ", beta " << testing::PrintToString(beta) << ", hermitian " << hermitian
                                       << twice;
          }
}

template <class T>
class DirectRankK : public testing::Test {};
TYPED_TEST_SUITE(DirectRankK, element_types);

TYPED_TEST(DirectRankK, every_element_has_its_stated_roundings) {
  using T = TypeParam;
  T alpha = element<T>(-1.7), beta = element<T>(0.3);
  if constexpr (is_complex<T>) alpha.im = 0.9, beta.im = -1.1;
  check<T, T>(false, true, alpha, {T{}, element<T>(1), beta},
              [=](auto u, auto v, int n, int k, auto& a, auto& b, T beta, auto& c) {
                gemm::syr2k_direct(u, v, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
              });
  if constexpr (is_complex<T>) {
    using R = real_of<T>;
    // Beta is a real number for Hermitian updates, which is why its type is a parameter of its
    // own.
    check<T, R>(true, true, alpha, {0, 1, R(0.3)},
                [=](auto u, auto v, int n, int k, auto& a, auto& b, R beta, auto& c) {
                  gemm::her2k_direct(u, v, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
                });
    // herk takes only the real part of alpha, and the model does the same when it gets no b.
    check<T, R>(true, false, alpha, {0, 1, R(0.3)}, [=](auto u, auto v, int n, int k, auto& a, auto&, R beta, auto& c) {
      gemm::herk_direct<T>(u, v, n, k, alpha.re, a.data(), a.ld, beta, c.data(), c.ld);
    });
  }
}

TYPED_TEST(DirectRankK, a_zero_factor_reads_only_c) {
  using T = TypeParam;
  const T nan = unread<T>();
  test_matrix<T> c(3, 3, [](int i, int j) { return i <= j ? element<T>(2) : unread<T>(); });
  const test_matrix<T> expected(3, 3, [](int i, int j) { return i <= j ? element<T>(6) : unread<T>(); });
  // Both factors point at a single number although their sizes call for more, so they must not be
  // read. The upper triangle goes from 2 to 6, and the lower one keeps its marks.
  gemm::syr2k_direct(triangle::upper, view::t, 3, 5, T{}, &nan, 5, &nan, 5, element<T>(3), c.data(), c.ld);
  EXPECT_TRUE(c == expected);
}

}  // namespace
}  // namespace qbr::test
