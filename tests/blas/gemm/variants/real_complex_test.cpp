/*
 * Checks products of a real matrix with a complex matrix or vector, and the helpers that split,
 * merge and scale complex matrices and hand out work areas. Tests with whole numbers have exact
 * results and compare values with a plain reference. Tests "in the stated order" use arbitrary
 * reals instead: their references repeat the routine's grouping of terms and its fused operations,
 * since the results must agree to the last bit. A change to the order of summation in a kernel
 * therefore needs the same change here.
 */
#include <cfenv>

#include "blas/strided.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

QBR_BY_PRECISION(gemm, qbr_blas_avx2_x, sc, dz, gemm)
QBR_BY_PRECISION(gemv, qbr_blas_avx2_, sc, dz, gemv)
QBR_BY_PRECISION(split, qbr_blas_avx2_, sc, dz, gemm_copyc_fwd)
QBR_BY_PRECISION(merge, qbr_blas_avx2_, sc, dz, gemm_copyc_bwd)
QBR_BY_PRECISION(scale, qbr_blas_avx2_, sc, dz, gemm_mscale)
QBR_BY_PRECISION(get_buffers, qbr_blas_avx2_, sc, dz, gemm_getbufs)
QBR_BY_PRECISION(free_buffers, qbr_blas_avx2_, sc, dz, gemm_freebufs)

constexpr view views[] = {view::n, view::t, view::c};
// Indexed by int(view), so the order has to match the values of view. The lower-case c also tries
// the other case.
constexpr char letters[] = {'N', 'T', 'c'};

template <class T>
class RealByComplex : public testing::Test {};
using complex_elements = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(RealByComplex, complex_elements);

// The imaginary parts are zero, so whole_product can form its complex reference from this matrix,
// while the routine under test gets the real parts alone.
template <class T>
test_matrix<T> with_real_numbers(int rows, int cols) {
  random_values random;
  return {rows, cols, [&](int, int) { return element<T>(random.whole_value<real_of<T>>()); }};
}

TYPED_TEST(RealByComplex, whole_matrices) {
  using T = TypeParam;
  using R = real_of<T>;
  struct {
    int m, n, k, failing_request;
  } cases[] = {{3, 9, 9, 0},   {9, 3, 9, 0},   {9, 9, 3, 0},      {4, 4, 4, 0},    {5, 4, 0, 0},
               {10, 12, 9, 1}, {10, 12, 9, 2}, {1001, 5, 193, 0}, {17, 193, 30, 0}};
  for (auto s : cases)
    for (view va : views)
      for (view vb : views) {
        const bool n_a = va == view::n, n_b = vb == view::n;
        const whole_product<T> product(va, vb, with_real_numbers<T>(n_a ? s.m : s.k, n_a ? s.k : s.m),
                                       whole_numbers<T>(n_b ? s.k : s.n, n_b ? s.n : s.k, 2));
        const test_matrix<R> a(product.a.rows, product.a.cols, [&](int i, int j) { return product.a(i, j).re; }),
            hidden(a.rows, a.cols);
        // The complex A that is_computed_by hands over is ignored, as is its leading dimension;
        // the real copy a takes its place.
        auto run = [&](view va, view vb, int m, int n, int k, T alpha, const T*, int, const T* b, int ldb, T beta, T* c,
                       int ldc) {
          // With alpha zero the routine gets hidden, which was given no values, so the result must
          // not depend on A.
          gemm<T>(&letters[int(va)], &letters[int(vb)], &m, &n, &k, &alpha, is_zero(alpha) ? hidden.data() : a.data(),
                  &a.ld, b, &ldb, &beta, c, &ldc);
        };
        for (T alpha : kinds_of_factor<T>())
          for (T beta : kinds_of_factor<T>()) {
            failing_memory memory(s.failing_request);
            EXPECT_TRUE(product.is_computed_by(run, alpha, beta));
            EXPECT_EQ(memory.held(), 0);
          }
      }
}

// Terms go to `sums` partial sums in turn, as long as there are `block` of them; what is left follows one by one.
template <class R>
complex<R> partial_sums(int sums, int block, bool fused_rest, complex<R> start, int n, const std::vector<R>& a,
                        const std::vector<complex<R>>& x) {
  std::vector<complex<R>> sum(sums);
  // The starting value joins the first partial sum, not the final total, and this affects
  // rounding.
  sum[0] = start;
  int i = 0;
  // Whole blocks only: with n = 75 and block = 8, terms 0 to 71 go to the partial sums in turn and
  // 72 to 74 are left for the end.
  for (; i < n / block * block; ++i) {
    complex<R>& s = sum[i % sums];
    s = {fma(a[i], x[i].re, s.re), fma(a[i], x[i].im, s.im)};
  }
  // Adds the upper half to the lower until one sum is left. From 8 sums, 4 to 7 go to 0 to 3, then
  // 2 and 3 to 0 and 1, then 1 to 0. This takes a power of two, and another order could change the
  // last bits.
  for (int half = sums / 2; half; half /= 2)
    for (int l = 0; l < half; ++l) sum[l] = sum[l] + sum[l + half];
  // A fused step rounds once; the other form rounds the product and then the sum.
  for (; i < n; ++i)
    if (fused_rest) sum[0] = {fma(a[i], x[i].re, sum[0].re), fma(a[i], x[i].im, sum[0].im)};
    else sum[0] = sum[0] + a[i] * x[i];
  return sum[0];
}

TYPED_TEST(RealByComplex, small_matrices_in_the_stated_order) {
  using T = TypeParam;
  using R = real_of<T>;
  constexpr bool single = std::is_same_v<R, float>;
  random_values random;
  auto real = [&](int, int) { return random.real_value<R>(); };
  auto any = [&](int, int) { return random.real_value<T>(); };
  const T alpha{R(1.1), R(-0.7)}, beta{R(0.3), R(2.1)}, one{1, 0}, zero{};
  for (int m : {1, 2, 3, 17})
    for (int k : {1, 7, 8, 75})
      for (view va : views)
        for (view vb : views)
          for (T b_factor : {zero, one, beta}) {
            const int n = 2;
            const bool n_a = va == view::n, n_b = vb == view::n;
            const test_matrix<R> a(n_a ? m : k, n_a ? k : m, real);
            const test_matrix<T> b(n_b ? k : n, n_b ? n : k, any);
            // With a zero factor c is given no values, so reading it could show in the result.
            test_matrix<T> c = is_zero(b_factor) ? test_matrix<T>(m, n) : test_matrix<T>(m, n, any), expected = c;
            for (int j = 0; j < n; ++j)
              for (int i = 0; i < m; ++i) {
                std::vector<R> row(k);
                std::vector<T> column(k);
                for (int l = 0; l < k; ++l) {
                  row[l] = n_a ? a(i, l) : a(l, i);
                  column[l] = n_b ? b(l, j) : vb == view::t ? b(j, l) : conj(b(j, l));
                }
                T& e = expected(i, j);
                // Here C is scaled first, and then each term is fused onto it with alpha already
                // multiplied into the element of B. In the other branch the whole sum is formed
                // first and alpha is applied once at the end.
                if (n_a || vb == view::c) {
                  e = is_zero(b_factor) ? T{} : is_one(b_factor) ? e : scaled(b_factor, e);
                  for (int l = 0; l < k; ++l) {
                    const T w = scaled(alpha, column[l]);
                    e = {fma(row[l], w.re, e.re), fma(row[l], w.im, e.im)};
                  }
                } else {
                  // The last row of an odd number of rows stands alone: row 2 when m = 3. With a
                  // transposed B of doubles it has blocks of 8 instead of 4.
                  const bool last = i == m - 1 && m % 2;
                  // With k = 7, a block of 8 leaves all terms to the rest, while a block of 4 puts
                  // four into partial sums and three into the rest.
                  const int sums = single ? (n_b ? 8 : 4) : n_b ? 4 : 2, block = single || (!n_b && last) ? 8 : 4;
                  const T sum = scaled(alpha, partial_sums(sums, block, false, T{}, k, row, column));
                  e = is_zero(b_factor) ? sum : scaled(b_factor, e) + sum;
                }
              }
            gemm<T>(&letters[int(va)], &letters[int(vb)], &m, &n, &k, &alpha, a.data(), &a.ld, b.data(), &b.ld,
                    &b_factor, c.data(), &c.ld);
            EXPECT_TRUE(c == expected) << m << " x " << k << ", views " << int(va) << int(vb) << ", beta "
                                       << testing::PrintToString(b_factor);
          }
}

TYPED_TEST(RealByComplex, vectors) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  struct {
    int m, n, failing_request;
  } cases[] = {{1, 5, 0}, {20, 3, 0}, {4, 4, 0}, {30, 17, 0}, {30, 17, 1}, {9, 30, 2}};
  for (auto s : cases)
    for (bool turned : {false, true})
      for (int incx : {1, -2})
        for (int incy : {1, 3, -1})
          for (T alpha : kinds_of_factor<T>())
            for (T beta : kinds_of_factor<T>()) {
              const int terms = turned ? s.m : s.n, results = turned ? s.n : s.m;
              const test_matrix<R> a(s.m, s.n, [&](int, int) { return random.whole_value<R>(); });
              auto vector = [&](int n, int inc) {
                // Room for n elements at a distance of |inc|: 5 elements with a step of -2 take 9
                // places.
                return test_matrix<T>((n - 1) * std::abs(inc) + 1, 1,
                                      [&](int, int) { return random.whole_value<T>(); });
              };
              const test_matrix<T> x = vector(terms, incx);
              test_matrix<T> y = vector(results, incy);
              // strided resolves the step, negative ones included, so the reference can count
              // elements from 0.
              const strided<const T> xs(x.data(), terms, incx);
              const strided<T> ys(y.data(), results, incy);
              std::vector<T> expected(results);
              for (int r = 0; r < results; ++r) {
                T sum{};
                for (int p = 0; p < terms; ++p) sum = sum + (turned ? a(p, r) : a(r, p)) * xs[p];
                // The old y is used before the next line replaces it. With beta zero the routine
                // then starts from unread<T>() and must not let it into the result.
                expected[r] = product(alpha, sum) + product(beta, ys[r]);
                if (is_zero(beta)) ys[r] = unread<T>();
              }
              failing_memory memory(s.failing_request);
              gemv<T>(turned ? "C" : "n", &s.m, &s.n, &alpha, a.data(), &a.ld, x.data(), &incx, &beta, y.data(), &incy);
              EXPECT_EQ(memory.held(), 0);
              for (int r = 0; r < results; ++r) EXPECT_TRUE(same_value(ys[r], expected[r])) << r;
            }
}

// With a step of 0 the results all add up in the one element of y. The 55 elements of a are 2 and
// those of x are 3 + i, which gives 110 * (3 + i) = 330 + 110i for either value of trans.
TYPED_TEST(RealByComplex, one_element_takes_all_rows) {
  using T = TypeParam;
  const int m = 11, n = 5, step = 1, none = 0;
  const T one = element<T>(1);
  const std::vector<real_of<T>> a(m * n, 2);
  const std::vector<T> x(m, T{3, 1});
  for (const char* trans : {"N", "T"}) {
    T y{7, 0};
    gemv<T>(trans, &m, &n, &one, a.data(), &m, x.data(), &step, &one, &y, &none);
    EXPECT_TRUE(same_value(y, T{7 + 330, 110}));
  }
}

TYPED_TEST(RealByComplex, short_vectors_in_the_stated_order) {
  using T = TypeParam;
  using R = real_of<T>;
  constexpr bool single = std::is_same_v<R, float>;
  random_values random;
  const T alpha{R(1.1), R(-0.7)}, one{1, 0};
  for (auto [m, n] : {std::pair{3, 15}, {12, 3}, {30, 7}, {1, 9}, {2, 2}})
    for (bool turned : {false, true})
      for (int incx : {1, 2}) {
        const int terms = turned ? m : n, results = turned ? n : m, incy = 1;
        const test_matrix<R> a(m, n, [&](int, int) { return random.real_value<R>(); });
        const test_matrix<T> x(terms * incx, 1, [&](int, int) { return random.real_value<T>(); });
        test_matrix<T> y(results, 1, [&](int, int) { return random.real_value<T>(); }), expected = y;
        for (int r = 0; r < results; ++r) {
          T& e = expected(r, 0);
          if (!turned) {
            for (int j = 0; j < n; ++j) {
              // With n = 15, columns 0 to 7 are in_eight and 12 and 13 in_pair; 8 to 11 and 14 are
              // neither. For float and incx = 1 these groups decide the order of the factors in
              // product, which can matter for the last bit.
              const bool in_eight = j < n / 8 * 8, in_pair = j >= n / 4 * 4 && j < n / 2 * 2;
              const T xj = x(j * incx, 0);
              const T w = single && incx == 1 && (in_eight || in_pair) ? product(alpha, xj) : product(xj, alpha);
              e = {fma(a(r, j), w.re, e.re), fma(a(r, j), w.im, e.im)};
            }
          } else {
            std::vector<R> column;
            std::vector<T> values;
            // Row 0 is left out because its product is the starting value of the sum; the other m
            // - 1 terms follow.
            for (int i = 1; i < m; ++i) column.push_back(a(i, r)), values.push_back(x(i * incx, 0));
            const bool of_four = r < n / 4 * 4;
            // For float with m = 30, n = 7 and incx = 1, columns 0 to 3 use 4 sums over 28 terms
            // and fuse the last one. Columns 4 to 6 use 8 sums over 24 terms and add the other
            // five unfused.
            const int lanes = single ? 4 : 2, sums = !of_four && incx == 1 ? 2 * lanes : lanes;
            const T sum = partial_sums(sums,
                                       of_four     ? lanes
                                       : incx == 1 ? 2 * lanes
                                                   : 8,
                                       of_four, a(0, r) * x(0, 0), m - 1, column, values);
            e = e + scaled(alpha, sum);
          }
        }
        // The expected bits are the same although a memory request is made to fail.
        failing_memory memory(1);
        gemv<T>(turned ? "T" : "N", &m, &n, &alpha, a.data(), &a.ld, x.data(), &incx, &one, y.data(), &incy);
        EXPECT_TRUE(y == expected) << m << " x " << n << ' ' << turned << ' ' << incx;
      }
}

TYPED_TEST(RealByComplex, an_infinite_element_raises_no_exception) {
  using T = TypeParam;
  const int m = 3, n = 2, step = 1;
  // Both parts of alpha are nonzero, so alpha * x[0] has no 0 * infinity. Treating the real a as
  // complex with a zero imaginary part would form one, raise FE_INVALID and give a NaN.
  const T one{1, 0}, alpha{2, 1}, x[n]{{INFINITY, 1}, {1, 1}};
  const real_of<T> a[m * n]{1, 1, 1, 1, 1, 1};
  T y[m]{};
  std::feclearexcept(FE_ALL_EXCEPT);
  gemv<T>("N", &m, &n, &alpha, a, &m, x, &step, &one, y, &step);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
  EXPECT_EQ(y[2].re, INFINITY);
}

TYPED_TEST(RealByComplex, real_parts_stay_in_place) {
  using T = TypeParam;
  using R = real_of<T>;
  const int m = 300, n = 2;
  std::vector<T> c;
  for (int e = 0; e < m * n; ++e) c.push_back({R(e), 0});
  std::vector<R> im(m * n);
  // The output for the real parts is the front of the input itself. Real part e moves from place 2
  // * e to place e, so going upwards overwrites nothing that is still to be read.
  R* const re = &c[0].re;
  split<T>(&m, &n, c.data(), &m, re, im.data(), &m);
  for (int e = 0; e < m * n; ++e) ASSERT_EQ(re[e], e);
}

TYPED_TEST(RealByComplex, parts_and_areas) {
  using T = TypeParam;
  using R = real_of<T>;
  // ld is the leading dimension of re and im: 19 rows and the 2 extra ones they are built with.
  const int m = 19, n = 3, ld = 21;
  const test_matrix<T> c = whole_numbers<T>(m, n, 1);
  test_matrix<R> re(m, n, 2), im(m, n, 2);
  split<T>(&m, &n, c.data(), &c.ld, re.data(), im.data(), &ld);
  test_matrix<T> back(m, n);
  merge<T>(&m, &n, back.data(), &back.ld, re.data(), im.data(), &ld);
  EXPECT_TRUE(back == c);

  const T factor{2, -1};
  scale<T>(&m, &n, &factor, back.data(), &back.ld);
  EXPECT_TRUE(same_value(back(18, 2), product(factor, c(18, 2))));
  test_matrix<T> hidden(m, n);
  const T zero{};
  // hidden has no values of its own, so a zero factor has to store zeros instead of multiplying.
  scale<T>(&m, &n, &zero, hidden.data(), &hidden.ld);
  EXPECT_TRUE(hidden == test_matrix<T>(m, n, [](int, int) { return T{}; }));

  void* base;
  char* areas[4];
  get_buffers<T>(nullptr, nullptr, nullptr, &base, &areas[0], &areas[1], &areas[2], &areas[3]);
  ASSERT_TRUE(base);
  for (char* area : areas) EXPECT_EQ(reinterpret_cast<uintptr_t>(area) % 4096, 0u);
  const int small = std::is_same_v<R, double> ? 5120000 : 2560000;
  EXPECT_GE(areas[1] - areas[0], 20000000);
  EXPECT_GE(areas[2] - areas[1], 20000000);
  EXPECT_GE(areas[3] - areas[2], small);
  // No area follows the last one to measure a distance to, so its bytes are written to show that
  // the memory reaches that far.
  std::memset(areas[3], 1, small);
  free_buffers<T>(base);
  free_buffers<T>(nullptr);
  failing_memory memory(1);
  get_buffers<T>(nullptr, nullptr, nullptr, &base, &areas[0], &areas[1], &areas[2], &areas[3]);
  // After a failed request the base and the four areas must all be null, though the earlier call
  // had set them.
  EXPECT_FALSE(base || areas[0] || areas[1] || areas[2] || areas[3]);
}

TEST(RealByComplexCopy, takes_alpha) {
  using T = complex<double>;
  const int rows = 9, columns = 4, ld = 9;
  const test_matrix<T> b = whole_numbers<T>(rows, rows, 1);
  for (const char* trans : {"n", "T", "c"})
    for (T alpha : {T{1, 0}, T{2, 1}}) {
      double re[36], im[36];
      // Copies op(B) into separate real and imaginary parts and multiplies by alpha on the way,
      // after any conjugation. The arrays of 36 hold 4 columns of 9.
      qbr_blas_avx2_dzgemm_copyb(trans, &rows, &columns, b.data(), &b.ld, re, im, &ld, &alpha);
      for (int j = 0; j < columns; ++j)
        for (int i = 0; i < rows; ++i) {
          const T want = product(alpha, *trans == 'n' ? b(i, j) : *trans == 'T' ? b(j, i) : conj(b(j, i)));
          EXPECT_TRUE(same_value(want, T{re[i + j * ld], im[i + j * ld]}));
        }
    }
}

}  // namespace
}  // namespace qbr::test
