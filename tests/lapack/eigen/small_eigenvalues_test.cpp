/*
 * Runs the small eigenvalue kernel on real matrices and judges its results by their properties.
 * Constructing an eigen solves a copy of the matrix and keeps all outputs; residual then puts the
 * vectors back into the equations with the caller's unchanged matrix. Further tests cover values
 * near the ends of the range, outputs that were not asked for, and errors. For the errors a
 * fixture replaces xerbla by a function that records each call in the global reported.
 */
#include <cmath>
#include <complex>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

using real_matrix = test_matrix<double>;

// n is declared first because the sizes of the other members are taken from it. info starts at 77,
// so a result that was never written does not pass for success.
struct eigen {
  int n, info = 77;
  real_matrix a, left, right;
  guarded<double> wr, wi, work;

  explicit eigen(const real_matrix& matrix, const char* jobvl = "v", const char* jobvr = "V")
      : n(matrix.rows), a(matrix), left(n, n, 1), right(n, n, 2), wr(n), wi(n), work(4 * n) {
    // Four numbers for each row are enough with vectors; without them three are.
    const int lwork = 4 * n;
    qbr_lapack_ps_avx2_dgeev_small(jobvl, jobvr, &n, a.memory, &a.ld, wr, wi, left.memory, &left.ld, right.memory,
                                   &right.ld, work, &lwork, &info);
  }
};

// The largest element of A * v - w * v for right eigenvectors, of A^T * u - conj(w) * u for left ones.
double residual(const real_matrix& a, bool left, const eigen& e) {
  const real_matrix& v = left ? e.left : e.right;
  const real_matrix products = multiply(left ? view::t : view::n, a, v);
  double most = 0;
  for (int j = 0; j < e.n; ++j) {
    double length = 0;
    for (int i = 0; i < e.n; ++i) {
      // A complex pair shares two columns, the real part in the first and the imaginary part in
      // the second, and the first has the positive wi. For right vectors A * x = wr * x - |wi| * y
      // and A * y = wr * y + |wi| * x; for left ones both signs turn.
      const bool second = e.wi[j] < 0;
      const double sign = left == second ? -1 : 1;  // of the product with the other part
      // A real eigenvalue has no partner column, and looking for one could leave the matrix.
      const double other = e.wi[j] == 0 ? 0 : v(i, second ? j - 1 : j + 1);
      const double expected = e.wr[j] * v(i, j) + sign * std::abs(e.wi[j]) * other;
      most = std::max(most, std::abs(products(i, j) - expected));
      // Both parts count, so each column of a pair is tested for the length of the whole complex
      // vector.
      length += v(i, j) * v(i, j) + other * other;
    }
    EXPECT_NEAR(length, 1, 1e-13);
  }
  return most;
}

void expect_eigenvectors(const real_matrix& a, double size) {
  const eigen e(a);
  ASSERT_EQ(e.info, 0);
  EXPECT_LE(residual(a, false, e), 1e-14 * a.rows * size);
  EXPECT_LE(residual(a, true, e), 1e-14 * a.rows * size);
  // The residual alone would accept one eigenvalue found twice in place of another; the sum of all
  // of them has to match the trace. Imaginary parts cancel in pairs, so wr suffices.
  double trace = 0, sum = 0;
  for (int i = 0; i < a.rows; ++i) trace += a(i, i), sum += e.wr[i];
  EXPECT_NEAR(trace, sum, 1e-13 * a.rows * size);
}

TEST(SmallEigenvalues, vectors_belong_to_their_values) {
  random_values random;
  for (int n : {1, 2, 3, 4, 5, 8, 17, 40}) {
    SCOPED_TRACE(testing::Message() << "order " << n);
    expect_eigenvectors(filled<double>(n, n, 1, [&](int, int) { return random.real_value<double>(); }), 8);
    expect_eigenvectors(filled<double>(n, n, 1, [&](int, int) { return random.whole_value<double>(1); }), 1);
    // Circles the eigenvalues without an exceptional shift
    expect_eigenvectors(filled<double>(n, n, 0, [&](int i, int j) { return i == (j + 1) % n; }), 1);
    // One eigenvector
    expect_eigenvectors(filled<double>(n, n, 0, [&](int i, int j) { return i == j || i + 1 == j; }), 1);
    // Triangular once its rows and columns are exchanged
    auto place = [=](int i) { return i * 7 % n; };
    // Multiplying by 7 modulo n permutes the indices unless 7 divides n: for n = 5 they become 0,
    // 2, 4, 1, 3. The diagonal then holds the eigenvalues 1 to n in mixed order.
    if (n != 7)
      expect_eigenvectors(
          filled<double>(n, n, 0, [&](int i, int j) { return place(i) <= place(j) ? 1 + place(i) : 0; }), n);
    // One eigenvalue is seen in its row, another one only in its column
    expect_eigenvectors(filled<double>(n, n, 1,
                                       [&](int i, int j) {
                                         return i != j && (i == n / 3 || j == n / 2) ? 0 : random.real_value<double>();
                                       }),
                        8);
    expect_eigenvectors(filled<double>(n, n, 0, [](int, int) { return 0; }), 1);
  }
}

TEST(SmallEigenvalues, of_blocks_that_random_numbers_do_not_lead_to) {
  // In the second case half the difference of the diagonal, 2^-29, has the square 2^-58, and the
  // product beside it is -2^-58, so the discriminant is exactly 0.
  const double cases[][3][3] = {
      {{5, 1, 1}, {1e-30, 1, 0}, {0, 2, 3}},                 // a lower triangle
      {{1, -0x1p-57, 0}, {0.5, 1 + 0x1p-28, 0}, {0, 0, 7}},  // an eigenvalue twice, but for rounding
      {{1, 0x1p-53, 0}, {1, 1, 0}, {0, 0, 7}},               // two that are nearly the same
      {{1, 1, 1}, {0x1p-935, 1, -1}, {0, 0x1p-15, 1}},       // a reflector of the smallest numbers
      {{1, 1, 0}, {0x1p-837, 1, -1}, {0, 0x1p-375, 1}},      // no sweep changes the element below the diagonal
      {{1, 1, 1}, {-0x1p-858, 1, 1}, {0, -0x1p-858, 1}},     // nothing is left of a sweep's first column
  };
  for (const auto& c : cases) expect_eigenvectors(filled<double>(3, 3, 0, [&](int i, int j) { return c[i][j]; }), 5);
}

// A circle of n elements has the n-th roots of their product as eigenvalues.
TEST(SmallEigenvalues, keep_their_accuracy_at_the_ends_of_the_range) {
  const struct {
    double root, spread, beside;
  } cases[] = {{1e-170, 1, 1}, {1e-250, 1, 1e-250}, {1e300, 1, 1}, {1, 1e100, 1}, {1e-170, 1e100, 1}};
  for (const auto& c : cases)
    for (const char* job : {"V", "N"}) {
      const int n = 5;
      const eigen e(
          filled<double>(n + 1, n + 1, 0,
                         [&](int i, int j) {
                           // The last row and column are zero but for beside, an eigenvalue of its
                           // own that is expected to keep the last place.
                           if (i == n || j == n) return i == j ? c.beside : 0;
                           // One element is multiplied by spread and another divided by it. The
                           // product stays root^n, and so do the eigenvalues, while the matrix
                           // becomes badly balanced.
                           return i != (j + 1) % n ? 0 : c.root * (i == 1 ? c.spread : i == 2 ? 1 / c.spread : 1);
                         }),
          job, job);
      EXPECT_EQ(e.info, 0);
      EXPECT_DOUBLE_EQ(e.wr[n], c.beside);
      for (int i = 0; i < n; ++i) {
        // The division comes before the power, because 1e-170 to the fifth would vanish and 1e300
        // to the fifth overflow.
        const std::complex<double> w(e.wr[i] / c.root, e.wi[i] / c.root);
        EXPECT_LE(std::abs(std::pow(w, n) - 1.0), 1e-13) << c.root;
      }
    }
}

TEST(SmallEigenvalues, unwanted_vectors_are_not_touched) {
  random_values random;
  const int n = 20;  // so many columns may move to memory of their own
  const real_matrix a = filled<double>(n, n, 0, [&](int, int) { return random.real_value<double>(); });
  // Letters of either case ask for vectors; a blank, N or x does not.
  const eigen both(a), left(a, "v", "N"), right(a, " ", "v"), none(a, "N", "x");
  // Built with the same arguments as the members of eigen, these hold what the outputs contained
  // before the call.
  const real_matrix untouched_left(n, n, 1), untouched_right(n, n, 2);
  EXPECT_TRUE(equal(both.left, left.left));
  EXPECT_TRUE(equal(untouched_right, left.right));
  EXPECT_TRUE(equal(untouched_left, right.left));
  EXPECT_TRUE(equal(both.right, right.right));
  EXPECT_TRUE(equal(untouched_left, none.left));
  EXPECT_TRUE(equal(untouched_right, none.right));
  // The eigenvalues have to be the same whether or not vectors are computed.
  EXPECT_SAME_VALUES(both.wr, none.wr);
  EXPECT_SAME_VALUES(both.wi, none.wi);
}

// Global, because the replacement for xerbla is a plain function pointer and its lambda cannot
// capture anything.
struct {
  int count, position;
  std::string routine;
} reported;

class EigenvalueReports : public testing::Test {
  replaced<void (*)(const char*, const int*, int)> replacement_{
      core::xerbla, [](const char* routine, const int* position, int length) {
        ++reported.count;
        reported.position = *position;
        // The length is passed along, so the name need not end in a zero.
        reported.routine.assign(routine, length);
      }};

 protected:
  // reported outlives each test, so the count starts again here.
  EigenvalueReports() { reported.count = 0; }
};

TEST_F(EigenvalueReports, a_nan_is_reported_once) {
  for (int n : {1, 2, 3, 6})
    for (double others : {1.0, 1e300})
      for (int place = 0; place < n * n; ++place) {
        SCOPED_TRACE(testing::Message() << n << " " << others << " " << place);
        reported.count = 0;
        const eigen e(
            filled<double>(n, n, 0, [&](int i, int j) { return i + j * n == place ? unread<double>() : others; }));
        // For order 1 no report is required, only the outcome below.
        if (n > 1) {
          EXPECT_EQ(reported.count, 1);
          EXPECT_EQ(reported.position, 3);
          EXPECT_EQ(reported.routine, "DGEBAL");
        }
        // Either a positive info or a NaN among the real parts is enough; ordinary eigenvalues
        // with info 0 would hide the bad input.
        bool found = e.info > 0;
        for (double w : e.wr) found |= std::isnan(w);
        EXPECT_TRUE(found);
      }
}

TEST_F(EigenvalueReports, too_little_work_memory) {
  // An lwork of -1 only asks for the size: 3 * 5 = 15 without vectors, 4 * 5 = 20 with either
  // kind. One number too few, 19, is an error, and so is -2 even for order 0, but the needed size
  // is still returned.
  const struct {
    int n, lwork;
    const char *jobvl, *jobvr;
    int info, needed;
  } cases[] = {{5, -1, "N", "N", 0, 15},
               {5, -1, "N", "V", 0, 20},
               {5, 19, "v", "N", -13, 20},
               {0, -2, "N", "N", -13, 0},
               {0, -1, "N", "N", 0, 0}};
  for (const auto& c : cases) {
    int info = 77;
    double work = unread<double>();
    reported.count = 0;
    // The null pointers are possible because none of these calls gets as far as the matrix or its
    // results.
    qbr_lapack_ps_avx2_dgeev_small(c.jobvl, c.jobvr, &c.n, nullptr, &c.n, nullptr, nullptr, nullptr, &c.n, nullptr,
                                   &c.n, &work, &c.lwork, &info);
    EXPECT_EQ(info, c.info);
    EXPECT_EQ(work, c.needed);
    // The comparison yields 0 or 1, so an error has to be reported exactly once and a query not at
    // all.
    EXPECT_EQ(reported.count, c.info != 0);
    if (c.info) {
      EXPECT_EQ(reported.routine, "DGEEV");
      // xerbla gets the position as a positive number, info the same one negated.
      EXPECT_EQ(reported.position, 13);
    }
  }
}

}  // namespace
}  // namespace qbr::test
