// y := alpha * op(A) * x + beta * y for a real A and complex vectors.
#include "blas/gemm/variants/real_complex.h"
#include "blas/level1/level1.h"
#include "blas/level2/level2.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// ---- On the vectors as they are stored ----

template <class R>
void add_product(int m, int n, complex<R> alpha, const R* a, int lda, strided<const complex<R>> x,
                 strided<complex<R>> y) {
  const bool side_by_side = x.contiguous() && y.contiguous();
  add_real_columns(
      m, n, a, 1, lda,
      [=](int j) {
        // Single precision splits alpha in groups of eight columns and in a pair, else x.
        const bool in_eight = j < n / 8 * 8, in_pair = j >= n / 4 * 4 && j < n / 2 * 2;
        // Both orders give the same number but may round differently. With n = 15, columns 0 to 7
        // are in groups of eight and 12 and 13 in a pair; 8 to 11 and 14 take the other order.
        if (std::is_same_v<R, float> && side_by_side && (in_eight || in_pair)) return product(alpha, x[j]);
        return product(x[j], alpha);
      },
      y);
}

// Columns in complete groups of four come first; the rest differ by whether both vectors lie
// without gaps.
enum class column { of_four, side_by_side, apart };

// How the column's products add up; the first one is the start.
template <class R, column C>
constexpr sum_shape column_shape = [] {
  constexpr int lanes = full_lanes<complex<R>>;
  sum_shape s{.lanes = lanes, .accumulators = 1, .block = 8};
  if (C == column::of_four) s.block = lanes, s.fused_rest = true;
  if (C == column::side_by_side) s.accumulators = 2, s.block = 2 * lanes;
  return s;
}();

template <class R>
void add_turned_product(int m, int n, complex<R> alpha, const R* a, int lda, strided<const complex<R>> x,
                        strided<complex<R>> y) {
  for (int j = 0; j < n; ++j, a += lda) {
    auto sum = [=]<column C>(std::integral_constant<column, C>) {
      // The first product starts the sum instead of a zero, and the remaining m - 1 follow from
      // index 1. This needs m >= 1, which `gemv` ensures.
      return real_by_complex_sum<column_shape<R, C>>(*a * x[0], m - 1, a + 1, x.from(1));
    };
    complex<R> s;
    // For n = 7, columns 0 to 3 count as of four, and 4 to 6 go by the layout of x and y.
    if (j < n / 4 * 4) s = sum(std::integral_constant<column, column::of_four>{});
    else if (x.contiguous() && y.contiguous()) s = sum(std::integral_constant<column, column::side_by_side>{});
    else s = sum(std::integral_constant<column, column::apart>{});
    y[j] = y[j] + scaled(alpha, s);
  }
}

template <class R>
void gemv(view v, int m, int n, complex<R> alpha, const R* a, int lda, const complex<R>* x0, int incx, complex<R> beta,
          complex<R>* y0, int incy) {
  if (m <= 0 || n <= 0 || (is_one(beta) && is_zero(alpha))) return;
  // x is as long as the rows of op(A), y as its columns: n and m for a plain A, m and n for a
  // turned one.
  const int terms = v == view::n ? n : m, results = v == view::n ? m : n;
  const strided<const complex<R>> x(x0, terms, incx);
  const strided<complex<R>> y(y0, results, incy);
  // Beta is done with here for all paths below, which only add to y. A zero beta clears y without
  // reading it.
  if (is_zero(beta))
    for (int i = 0; i < results; ++i) y[i] = {};
  else if (!is_one(beta)) scal(results, beta, y);
  if (is_zero(alpha)) return;

  auto direct = [&] { (v == view::n ? add_product<R> : add_turned_product<R>)(m, n, alpha, a, lda, x, y); };
  // With incy zero all results fall on one element. Separate parts would each start from its old
  // value and the last would win, while the direct way adds them all up.
  if (std::min(m, n) < 4 || incy == 0) return direct();
  auto missing = [](R* p) { return core::check_ptr_and_warn(p, std::is_same_v<R, float> ? "SCGEMV" : "DZGEMV") != 0; };
  // The unsigned long long factor keeps twice the length from overflowing an int.
  core::buffer<R> x_parts(2ull * terms);
  if (missing(x_parts)) return direct();
  core::buffer<R> y_parts(2ull * results);
  if (missing(y_parts)) return direct();

  // One real product for the real parts and one for the imaginary ones.
  for (int i = 0; i < results; ++i) y_parts[i] = y[i].re, y_parts[results + i] = y[i].im;
  // Alpha moves onto x, since A * (alpha * x) equals alpha * (A * x). The real products below can
  // then use the factor 1.
  for (int i = 0; i < terms; ++i) {
    const complex<R> e = is_one(alpha) ? x[i] : product(alpha, x[i]);
    x_parts[i] = e.re, x_parts[terms + i] = e.im;
  }
  for (int part = 0; part < 2; ++part)
    level2::gemv(v, m, n, R(1), a, lda, strided<const R>(x_parts + part * terms, 1), R(1),
                 strided<R>(y_parts + part * results, 1));
  // y is written only after both products are complete, as each gives just one of its parts.
  for (int i = 0; i < results; ++i) y[i] = {y_parts[i], y_parts[results + i]};
}

}  // namespace

#define EXPORT_GEMV(q, T)                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##q##gemv(const char* trans, const int* m, const int* n, const T* alpha,    \
                                          const real_of<T>* a, const int* lda, const T* x, const int* incx, \
                                          const T* beta, T* y, const int* incy) {                           \
    gemv(view_of(trans), *m, *n, *alpha, a, *lda, x, *incx, *beta, y, *incy);                               \
  }
EXPORT_GEMV(sc, complex<float>)
EXPORT_GEMV(dz, complex<double>)

}  // namespace qbr::gemm
