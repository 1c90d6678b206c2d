#include "blas/level2/band_columns.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"

namespace qbr::level2 {
namespace {

// y += alpha * A * x for a narrow band: neighbouring elements of y stand in lanes. Contiguous: x and y have a step
// of 1.
template <bool Contiguous, class T>
void multiply_narrow(const general_band<T>& a, T alpha, strided<const T> x, strided<T> y) {
  auto add_row = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    const int first = std::max(0, i - a.below), last = std::min(a.n, i + a.above + 1);
    const T* aij = a.column(first) + i;
    auto sum = load_from<lanes, Contiguous>(&y[i], y.step);
    for (int j = first; j < last; ++j, aij += a.lda - 1) {
      auto factor = product(load_from<lanes, Contiguous>(&x[j], x.step), broadcast<lanes>(alpha));
      auto row = load_strided<lanes>(aij, a.lda);
      sum = add_scaled(factor, row, sum);
    }
    if (Contiguous) store(&y[i], sum);
    else store(y, i, sum);
  };
  constexpr int lanes = full_lanes<T>;
  const int end = std::min(a.m, a.n - a.above);  // of the rows that have all diagonals
  int i = 0;
  for (; i < std::min(a.m, a.below); ++i) add_row(lane_count<1>{}, i);
  for (; i <= end - lanes; i += lanes) add_row(lane_count<lanes>{}, i);
  for (; i < a.m; ++i) add_row(lane_count<1>{}, i);
}

// y += alpha * A * x
template <class T>
void multiply(const general_band<T>& a, T alpha, strided<const T> x, strided<T> y) {
  if (a.below + a.above < narrow && y.step)
    return (x.contiguous() && y.contiguous() ? multiply_narrow<true, T> : multiply_narrow<false, T>)(a, alpha, x, y);
  const near_copy of_y(a.m, y);
  int j = 0;
  // The memory gives two columns at once more slowly than one after the other.
  const bool in_pairs = y.step && uint64_t(a.n) * a.lda * sizeof(T) <= 1 << 20;
  for (; in_pairs && a.n - j >= 2; j += 2) {
    columns<2, T> pair{a.column(j), a.lda - 1, {product(x[j], alpha), product(x[j + 1], alpha)}};
    auto add = [&](int k, int from, int to) {
      for (int i = from; i < to; ++i) y[i] = pair.add(k, i, y[i]);
    };
    // The left column begins above the rows that both have, the right one ends below them.
    const range left = a.rows_of(j), right = a.rows_of(j + 1);
    const int m = std::max(0, left.last - right.first);
    add(0, left.first, std::min(left.last, right.first));
    add(1, right.first + m, right.last);
    pair.first += right.first;
    add_columns(m, y.contiguous() ? m & ~3 : 0, pair, y.from(right.first));
  }
  for (; j < a.n; ++j) {
    auto [first, last] = a.rows_of(j);
    add_column(last - first, product(x[j], alpha), a.column(j) + first, y.from(first));
  }
}

// y += alpha * transposed A * x, or with conj(A). Columns go in pairs where x and y have a step of 1.
template <view Op, bool InPairs, class T>
void multiply_transposed(const general_band<T>& a, T alpha, strided<const T> x, strided<T> y) {
  if (InPairs) x.step = y.step = 1;  // a constant from here on
  // Columns that begin in the first row, whole ones, and the rest; no pair belongs to two of these parts.
  int cut = std::min(a.above, a.n), whole = std::max(std::min(a.m, a.n) - a.below, cut);
  const int parts[] = {0, cut, whole, a.n};
  for (int part = 0; part < 3; ++part)
    for (int j = parts[part]; j < parts[part + 1]; ++j) {
      const T* column = a.column(j);
      auto [first, last] = a.rows_of(j);
      T sum{};
      auto add_rows = [&](place p, int from, int to) QBR_ALWAYS_INLINE {
        sum =
            dot_column(p, sum, to - from, column + from, x.from(from), [](auto a, auto xi) { return term<Op>(a, xi); });
      };
      if (!InPairs && part == 1) {
        sum = dot_row_pairs<Op>(sum, last - first, strided<const T>(column + first, 1), x.from(first));
      } else if (!InPairs) {
        add_rows(place::apart, first, last);
      } else if ((j - parts[part]) % 2) {
        int shared = a.rows_of(j - 1).last;
        add_rows(place::second, first, shared);
        if (last > shared) sum = add_fused_term<Op>(sum, column[shared], x[shared]);
      } else if (j + 1 == parts[part + 1]) {
        add_rows(place::alone, first, last);
      } else {
        if (part > 0 && first < last) sum = times<Op>(column[first], x[first]), ++first;
        add_rows(place::first, first, last);
      }
      y[j] = add_fused_term<view::t>(y[j], sum, alpha);
    }
}

template <class T>
void multiply_many(view op, int m, int n, int below, int above, T alpha, const T* a, int lda, strided<const T> x,
                   T beta, strided<T> y) {
  times_beta(op == view::n ? m : n, beta, y);
  if (is_zero(alpha)) return;
  const general_band<T> matrix{m, n, below, above, a, lda};
  if (op == view::n) return multiply(matrix, alpha, x, y);
  const near_copy of_x(m, x);
  with_view<T>(op, [&]<view Op>() {
    if constexpr (Op != view::n)
      (x.contiguous() && y.contiguous() ? multiply_transposed<Op, true, T>
                                        : multiply_transposed<Op, false, T>)(matrix, alpha, x, y);
  });
}

}  // namespace

template <class T>
QBR_INLINE void gbmv(view op, int m, int n, int below, int above, T alpha, const T* a, int lda,
                     std::type_identity_t<strided<const T>> x, T beta, strided<T> y) {
  if (m <= 0 || n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  // Transposed sums with so few terms are quicker without vectors too.
  const int few_terms = op == view::n ? 0 : x.contiguous() ? 8 : 40;
  if (m <= 12 || below + above < few_terms)
    multiply_few(general_band<T>{m, n, below, above, a, lda}, op, alpha, x, beta, y);
  else multiply_many(op, m, n, below, above, alpha, a, lda, x, beta, y);
}

#define EXPORT(p, T)                                                                                                   \
  template void gbmv(view, int, int, int, int, T, const T*, int, strided<const T>, T, strided<T>);                     \
  QBR_EXPORT void qbr_blas_avx2_##p##gbmv(const char* trans, const int* m, const int* n, const int* kl, const int* ku, \
                                          const T* alpha, const T* a, const int* lda, const T* x, const int* incx,     \
                                          const T* beta, T* y, const int* incy) {                                      \
    view op = view_of(trans);                                                                                          \
    int rows = op == view::n ? *m : *n, terms = op == view::n ? *n : *m;                                               \
    gbmv(op, *m, *n, *kl, *ku, *alpha, a, *lda, strided(x, terms, *incx), *beta, strided(y, rows, *incy));             \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
