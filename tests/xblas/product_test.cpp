/*
 * Checks matrix-vector products with a choice of inner precision, y = alpha*op(A)*x + beta*y with
 * x in one or two parts. A product_call describes one call; operand stores a random matrix for it
 * and lists each row of op(A) in the order of summation. From these rows exact_row or plain_row
 * predicts the elements of y, and run makes the call itself. What a call must not read is left as
 * NaN, so that a read spoils the result. Further tests look at digits kept, exceptions raised and
 * arguments refused.
 */
#include <cfenv>
#include <vector>

#include "blas/strided.h"
#include "frame/public.h"
#include "qbr/kernels/xblas.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// The order matters: by_triangle takes everything from symmetric on.
enum kind { general, band, symmetric, hermitian };

// One call without its numbers. rows() and columns() are those of op(A), and so the lengths of y
// and x.
struct product_call {
  kind of;
  int code;  // trans or uplo
  int m, n, kl, ku, incx, incy, parts, prec;

  bool by_triangle() const { return of >= symmetric; }
  bool transposed() const { return !by_triangle() && code != 111; }
  int rows() const { return transposed() ? n : m; }
  int columns() const { return transposed() ? m : n; }
};

// Returns on either way, so RUN needs no else after it. With two parts the name gains a 2 and x[1]
// follows x[0].
#define CALL(name, T, ...)                                                                                         \
  if (c.parts == 1)                                                                                                \
    return qbr_xblas_avx2_blas_##name##_x(&c.code, __VA_ARGS__, &alpha, a, &lda, x[0], &c.incx, &beta, y, &c.incy, \
                                          &c.prec);                                                                \
  return qbr_xblas_avx2_blas_##name##2_x(&c.code, __VA_ARGS__, &alpha, a, &lda, x[0], x[1], &c.incx, &beta, y,     \
                                         &c.incy, &c.prec);
// Defines the overload of run for T. What is neither general nor band reaches symv, so hermitian
// calls must leave in run_hermitian before that; it is empty for real T.
#define RUN(p, T, run_hermitian)                                                                   \
  void run(const product_call& c, T alpha, const T* a, int lda, const T* const* x, T beta, T* y) { \
    run_hermitian;                                                                                 \
    if (c.of == general) {                                                                         \
      CALL(p##gemv, T, &c.m, &c.n)                                                                 \
    }                                                                                              \
    if (c.of == band) {                                                                            \
      CALL(p##gbmv, T, &c.m, &c.n, &c.kl, &c.ku)                                                   \
    }                                                                                              \
    CALL(p##symv, T, &c.n)                                                                         \
  }
#define RUN_REAL(p, T) RUN(p, T, )
#define RUN_COMPLEX(p, T) RUN(p, T, if (c.of == hermitian){CALL(p##hemv, T, &c.n)})
QBR_FOR_EACH_REAL(RUN_REAL)
QBR_FOR_EACH_COMPLEX(RUN_COMPLEX)

template <class R, class T>
complex<R> parts_of(T x) {
  if constexpr (is_complex<T>) return {R(x.re), R(x.im)};
  else return {R(x), 0};
}

// A row of op(A) in runs of neighbouring elements, as far as they are stored.
template <class T>
struct run_of {
  int first;
  std::vector<T> elements;
  bool real;
};
template <class T>
using row_of = std::vector<run_of<T>>;

// The matrix as the library sees it, by columns with one unused element between them, and as the
// models see it, by rows of op(A).
template <class T>
struct operand {
  int lda;
  guarded<T> a;  // NaN where no element lies
  std::vector<row_of<T>> rows;

  // The last column lacks the gap: for a band with kl = 1, ku = 2 and n = 5, lda is 5 and a has 5
  // * 4 + 4 = 24 elements.
  operand(const product_call& c, random_values& random)
      : lda((c.of == band ? c.kl + c.ku + 1 : c.m) + 1), a(lda * (c.n - 1) + lda - 1), rows(c.rows()) {
    // In a band the diagonal lies at place ku of each column: with ku = 2 and lda = 5, element (2,
    // 1) is at 2 + 2 - 1 + 5 = 8.
    auto place = [&](int i, int j) { return c.of == band ? c.ku + i - j + j * lda : i + j * lda; };
    auto is_stored = [&](int i, int j) {
      if (c.of == band) return j - i <= c.ku && i - j <= c.kl;
      return !c.by_triangle() || (c.code == 121 ? i <= j : i >= j);
    };
    for (int j = 0; j < c.n; ++j)
      for (int i = 0; i < c.m; ++i) {
        if (!is_stored(i, j)) continue;
        T& x = a[place(i, j)] = random.real_value<T>();
        // The imaginary part of a hermitian diagonal is NaN, so the product must get by without
        // it.
        if constexpr (is_complex<T>)
          if (c.of == hermitian && i == j) x.im = unread<real_of<T>>();
      }
    for (int i = 0; i < c.rows(); ++i) {
      // plain_row treats the last element of an odd run apart, so a row must be split where its
      // stored part begins or ends.
      auto add = [&](int from, int to, bool real = false) {
        rows[i].push_back({from, {}, real});
        for (int j = from; j < to; ++j) {
          int r = c.transposed() ? j : i, s = c.transposed() ? i : j;
          bool mirrored = !is_stored(r, s);
          T x = a[mirrored ? place(s, r) : place(r, s)];
          if (real) x = element<T>(parts_of<real_of<T>>(x).re);
          rows[i].back().elements.push_back(c.code == 113 || (c.of == hermitian && mirrored && !real) ? conj(x) : x);
        }
      };
      // Turning exchanges the widths of the band. A row beyond the band gets a run without
      // elements, such as from 18 to 9 for row 20 of a 40 by 9 matrix with kl = 2, and so is not
      // empty to plain_row.
      int below = c.transposed() ? c.ku : c.kl, above = c.transposed() ? c.kl : c.ku;
      if (c.of == general) add(0, c.columns());
      else if (c.of == band) add(std::max(0, i - below), std::min(c.columns(), i + above + 1));
      else if (c.of == symmetric) add(0, i), add(i, c.n);
      else add(0, i), add(i, i + 1, true), add(i + 1, c.n);
    }
  }
};

template <class T>
T exact_row(const row_of<T>& row, const product_call& c, T alpha, const strided<T>* x, T beta, T y) {
  using Q = complex<__float128>;
  auto times = [](Q a, Q b) { return Q{a.re * b.re - a.im * b.im, a.re * b.im + a.im * b.re}; };
  auto wide = [](T v) { return parts_of<__float128>(v); };
  Q sum{};
  for (auto& run : row)
    for (size_t t = 0; t < run.elements.size(); ++t)
      for (int p = 0; p < c.parts; ++p) sum = sum + times(wide(run.elements[t]), wide(x[p][run.first + int(t)]));
  sum = times(wide(alpha), sum) + times(wide(beta), wide(y));
  if constexpr (is_complex<T>) return {real_of<T>(double(sum.re)), real_of<T>(double(sum.im))};
  else return T(double(sum.re));
}

// Sums of plain numbers over R, step by step.
template <class R, class T>
T plain_row(const row_of<T>& row, int i, const product_call& c, T alpha_, const strided<T>* x, T beta_, T y_) {
  using W = std::conditional_t<is_complex<T>, complex<R>, R>;
  auto wide = [](T v) {
    if constexpr (is_complex<T>) return W{R(v.re), R(v.im)};
    else return R(v);
  };
  auto add = [](W s, W a, W b) {  // s + a * b, real numbers in one step
    if constexpr (is_complex<T>) return s + product(a, b);
    else return fma(a, b, s);
  };
  W alpha = wide(alpha_), beta = wide(beta_), y = wide(y_), sums[2]{};
  bool one = is_one(alpha), unread = c.of == general && is_zero(beta);
  // These small matrices round each product before adding it. Over double that changes nothing, as
  // the 24 + 24 bits of two floats fit in 53.
  bool few = std::is_same_v<T, float> && c.of != band && c.rows() < (c.by_triangle() ? 40 : 14) && c.columns() < 40;
  // If y is not read, rows in whole groups are fused. With 8 lanes, 21 rows, one part and factor 1
  // a group is 16, so rows 0 to 15 are fused and 16 to 20 are not. 1 << 20 leaves no whole group.
  int lanes = full_lanes<R>, group = c.parts == 2 ? lanes : one ? 2 * lanes : 1 << 20;
  for (int p = 0; p < c.parts; ++p)
    for (auto& run : row)
      for (size_t t = 0; t < run.elements.size(); ++t) {
        W a = wide(run.elements[t]), b = wide(x[p][run.first + int(t)]);
        // True for t = 4 of 5 elements, and for none of 6.
        bool last_of_odd = t + 1 == run.elements.size() && t % 2 == 0;
        if constexpr (is_complex<T>) {
          if (run.real) {
            sums[p] = {fma(a.re, b.re, sums[p].re), fma(a.re, b.im, sums[p].im)};
            continue;
          }
        }
        bool fused = !few && (unread ? i < c.rows() / group * group : last_of_odd);
        // In complex products the order of the factors can show in the last bit.
        if (c.of == band) std::swap(a, b);
        sums[p] = fused ? add(sums[p], a, b) : sums[p] + product(a, b);
      }
  auto add_y = [&](W s) { return c.of == band ? add(s, beta, y) : add(s, y, beta); };
  // Added to -0, a real product keeps even the sign of a zero: -0 + -0 is -0, where 0 + -0 would
  // be 0.
  W h = sums[0], t = sums[1], beta_y = add_y(element<W>(-R(0))), result;
  if (row.empty()) {
    result = beta_y;
  } else if (c.by_triangle()) {
    if (c.parts == 1 && one) result = is_zero(beta) ? h : add_y(h);
    else result = add(beta_y, c.parts == 2 ? h + t : h, alpha);
  } else if (c.parts == 1) {
    result = !unread ? add(beta_y, h, alpha) : one ? h : product(h, alpha);
  } else {
    // The second part is multiplied by alpha and rounded, then the first joins it. A band goes
    // this way even if alpha is 1.
    W both = one && c.of == general ? h + t : add(product(t, alpha), h, alpha);
    result = unread ? both : add_y(both);
  }
  if constexpr (is_complex<T>) return {real_of<T>(result.re), real_of<T>(result.im)};
  else return T(result);
}

template <class T>
class ExtendedProducts : public testing::Test {};
using element_types = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(ExtendedProducts, element_types);

TYPED_TEST(ExtendedProducts, all_matrices_and_precisions) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  // The sizes lie on both sides of the limits in plain_row, and the increments have both signs.
  struct {
    int m, n, kl, ku, incx, incy;
  } sizes[] = {{1, 1, 0, 0, 1, 1},    {3, 5, 1, 2, -1, 2}, {21, 18, 3, 1, 1, -1},
               {18, 45, 9, 12, 2, 1}, {40, 9, 2, 0, 1, 1}, {20, 22, 2, 1, 1, 1}};
  for (auto s : sizes)
    for (kind of : {general, band, symmetric, hermitian})
      for (int code : {111, 112, 113, 121, 122}) {
        if ((of >= symmetric) != (code > 120) || (of == hermitian && !is_complex<T>)) continue;
        product_call c{of, code, of >= symmetric ? s.n : s.m, s.n, s.kl, s.ku, s.incx, s.incy, 0, 0};
        operand<T> a(c, random);
        // 2 counts of parts * 4 precisions * 3 alphas * 3 betas = 72. Number 29 has 2 parts,
        // precision 213, alpha 0 and beta 1.
        for (int combination = 0; combination < 72; ++combination) {
          c.parts = 1 + combination % 2;
          c.prec = 211 + combination / 2 % 4;
          T v = random.real_value<T>(), w = random.real_value<T>();
          T alpha = std::vector<T>{element<T>(0), element<T>(1), v}[combination / 8 % 3];
          T beta = std::vector<T>{element<T>(0), element<T>(1), w}[combination / 24];
          // What is not read holds NaN.
          bool only_y = is_zero(alpha) && (of == general || (of >= symmetric && c.parts == 1));
          // Here y must come through untouched, so its old value is expected rather than a
          // computed one.
          bool done = is_zero(alpha) && is_one(beta) && of != general;
          bool writes_only = is_zero(beta) && (of == general || (of >= symmetric && c.parts == 1 && is_one(alpha)));
          guarded<T> memory[2] = {guarded<T>((c.columns() - 1) * std::abs(s.incx) + 1),
                                  guarded<T>((c.columns() - 1) * std::abs(s.incx) + 1)};
          guarded<T> y_memory((c.rows() - 1) * std::abs(s.incy) + 1), expected(y_memory.size());
          strided<T> x[2] = {{memory[0], c.columns(), s.incx}, {memory[1], c.columns(), s.incx}};
          strided<T> y(y_memory, c.rows(), s.incy), y_expected(expected, c.rows(), s.incy);
          for (int p = 0; p < c.parts && !only_y; ++p)
            for (int j = 0; j < c.columns(); ++j) x[p][j] = random.real_value<T>();
          for (int i = 0; i < c.rows(); ++i) {
            if (!writes_only) y[i] = random.real_value<T>();
            // exact_row multiplies y by beta even if that is 0, and NaN would stay NaN, so the
            // models get zero for a y that is not read.
            T old = writes_only ? T{} : y[i];
            row_of<T> row = only_y ? row_of<T>{} : a.rows[i];
            if (done) y_expected[i] = old;
            else if (c.prec == 214) y_expected[i] = exact_row(row, c, alpha, x, beta, old);
            else if (c.prec == 211) y_expected[i] = plain_row<R>(row, i, c, alpha, x, beta, old);
            else y_expected[i] = plain_row<double>(row, i, c, alpha, x, beta, old);
          }
          const T* parts[] = {memory[0], memory[1]};
          run(c, alpha, a.a.data(), a.lda, parts, beta, y_memory.data());
          // Runs over the memory rather than the strided views, so elements that the increments
          // skip must keep their NaN too.
          for (size_t i = 0; i < expected.size(); ++i)
            ASSERT_TRUE(compare_bits(expected[i] + T{}, y_memory[i] + T{}))  // -0 counts as 0
                << "at " << i << " kind " << of << " code " << code << " m " << c.m << " n " << c.n << " parts "
                << c.parts << " prec " << c.prec << " alpha " << testing::PrintToString(alpha) << " beta "
                << testing::PrintToString(beta);
        }
      }
}

TEST(ExtendedProduct, each_precision_keeps_its_digits) {
  auto row = [](auto large, int prec) {
    using R = decltype(large);
    product_call c{general, 111, 1, 3, 0, 0, 1, 1, 1, prec};
    // In float 1e8 + 1 is 1e8 again and the 1 is lost, while double holds it. 1e16 + 1 needs 54
    // bits, one more than double has.
    R a[] = {large, 1, -large}, ones[] = {1, 1, 1}, y = 0;
    const R* x[] = {ones};
    run(c, R(1), a, 1, x, R(0), &y);
    return y;
  };
  EXPECT_EQ(row(1e8f, 211), 0);
  EXPECT_EQ(row(1e8f, 212), 1);
  EXPECT_EQ(row(1e16, 211), 0);  // never less than the elements have
  EXPECT_EQ(row(1e16, 213), 0);
  EXPECT_EQ(row(1e16, 214), 1);
  EXPECT_EQ(row(1.7e308, 214), 1);  // no factor overflows on the way
}

TEST(ExtendedProduct, what_it_only_writes_raises_no_exception) {
  const std::vector<float> a(400, 1);
  for (kind of : {general, symmetric})
    for (int n : {2, 20})
      for (int prec : {212, 214}) {
        const float* x[] = {a.data()};
        std::vector<float> y(n);
        // Arithmetic on a signaling NaN raises FE_INVALID, so a y that enters a sum shows. The
        // flags are cleared after this loop, so that they tell of the call alone.
        for (float& value : y) store(&value, std::numeric_limits<float>::signaling_NaN());
        std::feclearexcept(FE_ALL_EXCEPT);
        run({of, of == general ? 111 : 121, n, n, 0, 0, 1, 1, 1, prec}, 1.f, a.data(), n, x, 0.f, y.data());
        EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << "kind " << of << " order " << n << " precision " << prec;
      }
}

TEST(ExtendedProduct, arguments_without_sense_change_nothing) {
  using Z = complex<double>;
  // Each case has one thing that stops the call: a precision outside 211 to 214, a size or width
  // below its range, a zero increment, an lda too small, an unknown code, or a band width that
  // reaches the matrix's side.
  struct {
    product_call call;
    int lda;
  } cases[] = {
      {{general, 111, 2, 2, 0, 0, 1, 1, 1, 210}, 2},   {{general, 111, 2, 2, 0, 0, 1, 1, 1, 215}, 2},
      {{general, 111, -1, 2, 0, 0, 1, 1, 1, 212}, 2},  {{general, 112, 2, 0, 0, 0, 1, 1, 1, 212}, 2},
      {{general, 111, 2, 2, 0, 0, 0, 1, 1, 212}, 2},   {{general, 111, 2, 2, 0, 0, 1, 0, 2, 212}, 2},
      {{general, 111, 2, 2, 0, 0, 1, 1, 1, 212}, 1},   {{band, 114, 2, 2, 0, 0, 1, 1, 1, 212}, 1},
      {{band, 111, 2, 2, 2, 0, 1, 1, 1, 212}, 3},      {{band, 111, 2, 2, 0, 2, 1, 1, 1, 212}, 3},
      {{band, 111, 2, 2, -1, 0, 1, 1, 1, 212}, 3},     {{band, 111, 2, 2, 1, 1, 1, 1, 1, 212}, 2},
      {{symmetric, 121, 2, 2, 0, 0, 1, 1, 1, 212}, 1}, {{symmetric, 121, 0, 0, 0, 0, 1, 1, 1, 212}, 1},
      {{hermitian, 120, 2, 2, 0, 0, 1, 1, 1, 212}, 2},
  };
  for (auto& w : cases) {
    // With alpha 2 and beta 3, a general call that went through would turn y[0] into 2 * 2 + 3 *
    // (5, 6) = (19, 18).
    Z a[8] = {{1, 0}, {1, 0}, {1, 0}, {1, 0}}, ones[2] = {{1, 0}, {1, 0}}, y[2] = {{5, 6}, {7, 8}};
    const Z* x[] = {ones, ones};
    run(w.call, Z{2, 0}, a, w.lda, x, Z{3, 0}, y);
    EXPECT_TRUE(same_bits(y[0], Z{5, 6}) && same_bits(y[1], Z{7, 8})) << "case " << &w - cases;
  }
}

}  // namespace
}  // namespace qbr::test
