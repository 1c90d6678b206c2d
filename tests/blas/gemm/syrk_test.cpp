/*
 * Checks the updates that write one triangle of a square matrix: gemmt, syrk, syr2k, herk and
 * her2k. Expected sums come from full products of whole numbers, and one helper adds beta * C,
 * runs the update and compares the whole square, including the triangle that must stay untouched.
 * The same helper looks for invalid operations and for memory that is still held, with a failing
 * request chosen through a variable shared by the tests. Separate tests cover updates without
 * terms, infinite beta, the halves of rank-2k updates and the rounding of small real ones.
 */
#include <cfenv>
#include <limits>

#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/gemm_complex.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

template <class T>
class TriangleEntries : public testing::Test {};
using element_types = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(TriangleEntries, element_types);

constexpr triangle triangles[] = {triangle::upper, triangle::lower};
constexpr view views[] = {view::n, view::t, view::c};

int failing_request = 0;  // for memory, in each call

// Runs `update(u, c, ldc)`, which has to add `sums` to beta * C in one triangle. The other triangle holds NaN, and the
// diagonal's imaginary parts a signalling one where they don't count.
template <class T, class Update>
void check(const test_matrix<T>& sums, T beta, bool hermitian, Update update) {
  int n = sums.rows;
  for (triangle u : triangles) {
    // c and expected start out alike, and the loop fills only the triangle under test. A write to
    // the other one therefore shows in the comparison.
    test_matrix<T> c(n, n), expected(n, n), old = whole_numbers<T>(n, n, 3);
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < n; ++i) {
        if (u == triangle::upper ? i > j : i < j) continue;
        // With a zero beta C keeps its NaN, so an update that multiplies it by zero instead of
        // overwriting it fails.
        if (!is_zero(beta)) c(i, j) = old(i, j);
        expected(i, j) = is_zero(beta) ? sums(i, j) : sums(i, j) + product(beta, old(i, j));
        if constexpr (is_complex<T>)
          if (hermitian && i == j) {
            // The diagonal of a Hermitian matrix is real: the update has to set the imaginary part
            // to 0 without using the old one, which raises FE_INVALID if it enters arithmetic.
            expected(i, j) = {sums(i, j).re + beta.re * old(i, j).re, 0};
            c(i, j).im = std::numeric_limits<real_of<T>>::signaling_NaN();
          }
        expected(i, j) = expected(i, j) + T{};
      }
    failing_memory memory(failing_request);
    // The expected values are complete by now, so a flag found after the update comes from the
    // update.
    std::feclearexcept(FE_ALL_EXCEPT);
    update(u, c.data(), c.ld);
    // Has to come before the additions below, which could set flags themselves.
    EXPECT_FALSE(std::fetestexcept(FE_INVALID));
    EXPECT_EQ(memory.held(), 0);
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < n; ++i)
        if (u == triangle::upper ? i <= j : i >= j) c(i, j) = c(i, j) + T{};  // the signs of zeros don't count
    ASSERT_TRUE(c == expected) << "triangle " << int(u) << ", order " << n << ", beta " << testing::PrintToString(beta);
  }
}

template <class T>
test_matrix<T> times(T factor, const test_matrix<T>& x) {
  // A zero factor gives exact zeros without touching x.
  return {x.rows, x.cols, [&](int i, int j) { return is_zero(factor) ? T{} : product(factor, x(i, j)); }};
}

template <class T>
test_matrix<T> operator+(const test_matrix<T>& x, const test_matrix<T>& y) {
  return {x.rows, x.cols, [&](int i, int j) { return x(i, j) + y(i, j); }};
}

// Every update of this order and depth.
template <class T>
void check_all(int n, int k) {
  SCOPED_TRACE(testing::Message() << "depth " << k);
  auto with_factors = [](auto f) {
    for (T alpha : kinds_of_factor<T>())
      for (T beta : kinds_of_factor<T>()) f(alpha, beta);
  };
  for (view va : views)
    for (view vb : views) {
      whole_product<T> p(va, vb, n, n, k);
      with_factors([&](T alpha, T beta) {
        check(times(alpha, p.sums), beta, false, [&](triangle u, T* c, int ldc) {
          gemm::gemmt(u, va, vb, n, k, alpha, p.a.data(), p.a.ld, p.b.data(), p.b.ld, beta, c, ldc);
        });
      });
    }
  for (view v : views) {
    test_matrix<T> a = v == view::n ? whole_numbers<T>(n, k, 1) : whole_numbers<T>(k, n, 1);
    test_matrix<T> b = v == view::n ? whole_numbers<T>(n, k, 2) : whole_numbers<T>(k, n, 2);
    // Forms x * turned(y) for view n and turned(x) * y for the other two. Views t and c thus
    // expect the same result here: syrk and syr2k transpose for either, herk and her2k conjugate
    // for either.
    auto sums = [&](auto& x, auto& y, view turned) {
      return v == view::n ? plain_product(view::n, x, turned, y, n, n, k)
                          : plain_product(turned, x, view::n, y, n, n, k);
    };
    // The second term of a rank-2k update is the first with A and B exchanged.
    test_matrix<T> aa = sums(a, a, view::t), ab = sums(a, b, view::t) + sums(b, a, view::t);
    with_factors([&](T alpha, T beta) {
      check(times(alpha, aa), beta, false,
            [&](triangle u, T* c, int ldc) { gemm::syrk(u, v, n, k, alpha, a.data(), a.ld, beta, c, ldc); });
      check(times(alpha, ab), beta, false, [&](triangle u, T* c, int ldc) {
        gemm::syr2k(u, v, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c, ldc);
      });
    });
    if constexpr (is_complex<T>) {
      test_matrix<T> aa = sums(a, a, view::c), ab = sums(a, b, view::c), ba = sums(b, a, view::c);
      with_factors([&](T alpha, T beta) {
        // If beta is 1 and there is nothing to add, C must stay as it is, with the imaginary parts
        // of its diagonal. The check then runs as for a symmetric update.
        bool changes = !is_one(element<T>(beta.re)) || (k > 0 && !is_zero(alpha));
        check(times(element<T>(alpha.re), aa), element<T>(beta.re), changes,
              [&](triangle u, T* c, int ldc) { gemm::herk(u, v, n, k, alpha.re, a.data(), a.ld, beta.re, c, ldc); });
        // The second term takes the conjugate of alpha. That makes it the conjugate transpose of
        // the first, so the sum is Hermitian.
        check(times(alpha, ab) + times(conj(alpha), ba), element<T>(beta.re), changes, [&](triangle u, T* c, int ldc) {
          gemm::her2k(u, v, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta.re, c, ldc);
        });
      });
    }
  }
}

}  // namespace

TYPED_TEST(TriangleEntries, whole_numbers) {
  // Depths on both sides of this limit are tried with order 16, and orders on both sides of 128
  // with depth 9. Order 7 has depth 0, which leaves only beta * C.
  constexpr int depth = gemm::largest_small_depth;
  struct {
    int n, k;
  } shapes[] = {{1, 3},  {3, 3},   {6, 6},   {7, 0},    {16, depth}, {16, depth + 1},
                {30, 5}, {128, 9}, {129, 9}, {31, 300}, {3, 300}};
  for (auto s : shapes) check_all<TypeParam>(s.n, s.k);
}

// Neither a zero alpha nor a depth of zero takes anything from A and B, whatever they and alpha hold.
TYPED_TEST(TriangleEntries, without_terms) {
  using T = TypeParam;
  using R = real_of<T>;
  // An infinite alpha goes with depth 0 and a zero alpha with depth 3. The matrices are null
  // pointers, so reading an element of A or B would fail outright.
  const T infinite = element<T>(std::numeric_limits<R>::infinity()), two = element<T>(2);
  const T* none = nullptr;
  for (int n : {2, 7, 20, 40})
    for (auto [k, alpha] : {std::pair{3, T{}}, {0, infinite}})
      for (view v : {view::n, is_complex<T> ? view::c : view::t}) {
        auto expect_doubled = [&](const char* name, auto update) {
          test_matrix<T> c(n, n, [](int, int) { return element<T>(1); });
          update(c.data());
          // The top right corner lies in the upper triangle for each order, and 1 doubled must
          // give 2 there. An infinity or NaN taken from alpha would show.
          EXPECT_EQ(real_part(c(0, n - 1)), 2) << name << ", order " << n << ", depth " << k;
        };
        expect_doubled("syrk", [&](T* c) { gemm::syrk(triangle::upper, v, n, k, alpha, none, n, two, c, n); });
        expect_doubled("syr2k",
                       [&](T* c) { gemm::syr2k(triangle::upper, v, n, k, alpha, none, n, none, n, two, c, n); });
        expect_doubled("gemmt",
                       [&](T* c) { gemm::gemmt(triangle::upper, v, v, n, k, alpha, none, n, none, n, two, c, n); });
        if constexpr (is_complex<T>) {
          expect_doubled("herk", [&](T* c) { gemm::herk(triangle::upper, v, n, k, alpha.re, none, n, R(2), c, n); });
          expect_doubled("her2k",
                         [&](T* c) { gemm::her2k(triangle::upper, v, n, k, alpha, none, n, none, n, R(2), c, n); });
        }
      }
}

// What lies beside the triangle does not meet it, nor a zero in its place.
TYPED_TEST(TriangleEntries, an_infinite_beta_raises_no_exception) {
  using T = TypeParam;
  // Infinity times 1 + i is a valid product, but infinity times 0 raises FE_INVALID. The flag thus
  // reveals zeros that were put in place of the elements beside the triangle and then scaled.
  T one = element<T>(1), infinite = element<T>(std::numeric_limits<real_of<T>>::infinity());
  if constexpr (is_complex<T>) one.im = 1;
  constexpr int k = 40;
  for (int n : {3, 40})
    for (triangle u : triangles) {
      test_matrix<T> a(n, k, [=](int, int) { return one; });
      test_matrix<T> c(n, n,
                       [=](int i, int j) { return (u == triangle::upper ? i <= j : i >= j) ? one : unread<T>(); });
      std::feclearexcept(FE_ALL_EXCEPT);
      gemm::syrk(u, view::n, n, k, one, a.data(), a.ld, infinite, c.data(), c.ld);
      EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << "order " << n;
    }
}

// The first and the second buffer are missing, on the roads for small and for large orders.
TYPED_TEST(TriangleEntries, without_a_work_buffer) {
  // Order 129 lies beyond the 128 that the shapes above also try.
  for (int n : {75, 129})
    for (failing_request = 2; failing_request > 0; --failing_request) check_all<TypeParam>(n, 3);
}

// Each has a code of its own, for callers that use the routines of a record themselves.
TYPED_TEST(TriangleEntries, halves_of_rank_2k_updates) {
  using T = TypeParam;
  constexpr int n = 9, k = 6;
  struct {
    gemm::operation op;
    view turned;
    bool exchanged;
  } cases[] = {{gemm::op_syr2k_half, view::t, false},
               {gemm::op_syr2k_half_swapped, view::t, true},
               {gemm::op_her2k_half, view::c, false},
               {gemm::op_her2k_half_swapped, view::c, true}};
  // The halves have no entry of their own in this test, so gemmt supplies the expected triangle,
  // with A and B exchanged for the swapped codes.
  for (auto s : cases)
    for (view v : {view::n, view::t})
      for (triangle u : triangles)
        for (T alpha : kinds_of_factor<T>()) {
          const bool hermitian = s.turned == view::c;
          if (hermitian && !is_complex<T>) continue;
          // For view n the right factor is turned, otherwise the left one. A and B are stored the
          // same way in both cases, as rank-2k updates need them.
          const view left = v == view::n ? view::n : s.turned, right = v == view::n ? s.turned : view::n;
          whole_product<T> p(v, v == view::n ? view::t : view::n, n, n, k);
          test_matrix<T> c = whole_numbers<T>(n, n, 3), expected = c;
          const test_matrix<T>&x = s.exchanged ? p.b : p.a, &y = s.exchanged ? p.a : p.b;
          gemm::gemmt(u, left, right, n, k, alpha, x.data(), x.ld, y.data(), y.ld, element<T>(2), expected.data(),
                      c.ld);
          // In a full her2k the imaginary parts on the diagonal cancel between the two halves. A
          // single half has to drop them, and those of C as well.
          if constexpr (is_complex<T>)
            for (int i = 0; i < n && hermitian; ++i) expected(i, i).im = 0;

          const char* letter = gemm::letter_of(v);
          auto op =
              gemm::describe_operation(s.op, {.uplo = gemm::letter_of(u), .transa = letter}, alpha, element<T>(2));
          // Both matrices get the same letter and the sizes n by k that they have after it is
          // applied. With view t they are stored k by n.
          auto a = gemm::describe_matrix(letter, n, k, p.a.data(), p.a.ld),
               b = gemm::describe_matrix(letter, n, k, p.b.data(), p.b.ld),
               result = gemm::describe_matrix(nullptr, n, n, c.data(), c.ld);
          gemm::initialize_kernel_info(op, a, b).direct(&op, &a, &b, &result);
          for (int j = 0; j < n; ++j)
            for (int i = 0; i < n; ++i) c(i, j) = c(i, j) + T{}, expected(i, j) = expected(i, j) + T{};
          EXPECT_TRUE(c == expected) << "operation " << s.op << ", view " << int(v) << ", triangle " << int(u);
        }
}

// The last bits of a small real rank-2k update: whole vectors from a column's first row on round otherwise than the
// rows after them.
TEST(SmallRank2k, rounds_whole_vectors_otherwise_than_the_last_rows) {
  constexpr int n = 15, k = 6;
  random_values random;
  auto any = [&](int, int) { return random.real_value<double>(); };
  test_matrix<double> a(n, k, any), b(n, k, any), old(n, n, any), w(n, n);
  // w(i, j) holds the term of A * B^T, and w(j, i) that of B * A^T at the same place.
  gemm::gemm(view::n, view::t, n, n, k, 1.0, a.data(), a.ld, b.data(), b.ld, 0.0, w.data(), w.ld);
  for (triangle u : triangles)
    for (double beta : {0.0, 1.0, 0.7}) {
      test_matrix<double> c = old, expected = old;
      double alpha = 1.1;
      for (int j = 0; j < n; ++j) {
        // The upper triangle starts each column at row 0, the lower one at the diagonal. Column 8
        // of the lower has 7 rows, 8 to 14.
        int first = u == triangle::upper ? 0 : j, rows = u == triangle::upper ? j + 1 : n - j;
        for (int r = 0; r < rows; ++r) {
          int i = first + r;
          double here = w(i, j), there = w(j, i);
          // Of 7 rows the first 4 fill a vector and the last 3 are computed singly.
          bool in_vector = r < rows / 4 * 4;
          // In vectors alpha meets each term by itself and beta * C is added last. Single rows add
          // the two terms first, and then alpha times their sum to the rounded beta * C. With a
          // zero beta both use the sum and never read C.
          expected(i, j) = beta == 0   ? fma(alpha, here + there, 0.0)
                           : in_vector ? fma(beta, old(i, j), fma(alpha, here, alpha * there))
                                       : fma(alpha, here + there, beta * old(i, j));
        }
      }
      gemm::syr2k(u, view::n, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
      EXPECT_TRUE(c == expected) << int(u) << ' ' << beta;
    }
}

}  // namespace qbr::test
