/*
 * Adds the product of alpha, the end block and x to a y that beta has scaled, reading nothing of
 * the other triangle. An element beside the diagonal works twice: as it stands it adds to y in its
 * own row, and conjugated it goes into a sum for the row that mirrors its column. hemv_nb scales y
 * first and then chooses by the number of rows: up to few_rows, add_column_and_row takes single
 * columns, and beyond that multiply_many passes groups to add_columns_and_rows. Both just add to
 * y, so the scaling has to come before them.
 */
#include "blas/level2/column_sweeps.h"
#include "blas/level2/few_rows.h"
#include "frame/core.h"
#include "frame/export.h"
#include "lapack/updates/end_block.h"

namespace qbr::lapack {
namespace {

// sum + a * x, with conj(a) for complex elements
template <class V>
QBR_INLINE V add_conj_product(V sum, V a, V x) {
  if constexpr (is_complex<scalar_of<V>>) return sum + product_conj(x, a);
  else return fma(a, x, sum);
}

// What K columns from j on and their mirror image add to y.
template <int K, class T>
void add_columns_and_rows(end_block block, int j, int lead, T alpha, const T* a, int lda, const T* x, T* y) {
  constexpr int lanes = full_lanes<T>;
  const bool upper = block.upper;
  const T* square = a + j * (lda + 1);  // at the diagonal
  T* y_square = y + j;
  // The rows outside of it
  const int from = upper ? 0 : j + K, to = upper ? j : block.n;
  level2::columns<K, T> columns{a + j * lda + from, lda, {}};
  // The factors are read before x and y move on to `from`, because j + k counts from the start of
  // the vectors.
  for (int k = 0; k < K; ++k) columns.factor[k] = scaled(alpha, x[j + k]);
  x += from, y += from;

  T sums[K]{};
  // With floats, a lead of 1 and from = 4, unsigned(1 - 4) % 4 is 1: row 4 goes alone and the
  // vectors begin at row 5. An empty range gives 0 for both counts.
  const int single = rows_to_lead<T>(lead, {from, to}), rows = to - from - single;
  for (int i = 0; i < single; ++i) {
    for (int k = 0; k < K; ++k) sums[k] = add_conj_product(sums[k], columns[k][i], x[i]);
    if (is_complex<T> && upper) y[i] = y[i] + columns.add_all(i, T{});
    else y[i] = columns.add_all_singly(i, y[i]);
  }
  columns.first += single, x += single, y += single;
  if constexpr (K == 1) {
    constexpr sum_shape shape =
        is_complex<T> ? sum_shape{lanes, 1, 2 * lanes} : sum_shape{lanes, 2, 16, true, all, true};
    sums[0] = staged_sum<shape>(sums[0], rows, [=](auto lanes, int i) {
      // Formed before the store, behind which the column would be read again.
      const auto term = level2::term<view::c>(load<lanes>(columns[0] + i), load<lanes>(x + i));
      store(y + i, columns.add_all(i, load<lanes>(y + i)));
      return term;
    });
  } else {
    level2::sum_rows(sums, rows, rows / lanes * lanes, [=](auto lanes, auto& to, int i) {
      auto xi = load<lanes>(x + i), yi = load<lanes>(y + i);
#pragma GCC unroll 4
      for (int k = 0; k < K; ++k) to[k] = add_conj_product(to[k], load<lanes>(columns[k] + i), xi);
      if constexpr (lanes == 1) store(y + i, columns.add_all_singly(i, yi));
      else store(y + i, columns.add_all(i, yi));
    });
  }

  // Column k of the square, or its mirror image, in one row
  const bool first_last = upper && lead == 0;
  // Adds element (row, k) of the square times x's scaled entry k. In an upper triangle, row 2 of
  // column 1 is not stored, so the conjugate of row 1 of column 2 stands in for it. The diagonal
  // gives its real part alone.
  auto add = [&](int k, int row, T sum) {
    const T t = columns.factor[k];
    if (row == k) return multiply_add(real_part(square[k + k * lda]), t, sum);
    if (upper == (row < k)) return add_scaled(t, square[row + k * lda], sum);
    const T mirrored = conj(square[k + row * lda]);
    if constexpr (is_complex<T>) return sum + (first_last && k ? product(mirrored, t) : product(t, mirrored));
    else return fma(t, mirrored, sum);
  };
  for (int row = 0; row < K; ++row) {
    // sums[row] holds the conjugated column times x over the rows outside of the square. Upper
    // triangles add it before the square's elements and lower ones after them, and swapping the
    // two would change last bits.
    auto add_sum = [&](T yi) {
      if constexpr (is_complex<T>)
        if (K == 1 && !upper && lead == 0) return yi + product(alpha, sums[row]);
      return add_scaled(alpha, sums[row], yi);
    };
    T yi = y_square[row];
    if (upper) yi = add_sum(yi);
    // Two chains, columns 2 then 0 on top of y and columns 3 then 1 from zero, meet in one
    // addition. Other cases go column by column, and an upper triangle with lead 0 begins at
    // column 1 and ends with column 0. The total is the same but for rounding.
    if (K == 4 && !is_complex<T> && (!upper || lead > 0))
      yi = add(0, row, add(2, row, yi)) + add(1, row, add(3, row, T{}));
    else
      for (int k = 0; k < K; ++k) yi = add((k + first_last) % K, row, yi);
    y_square[row] = upper ? yi : add_sum(yi);
  }
}

template <class T>
void multiply_many(end_block block, T alpha, const T* a, int lda, const T* x, T beta, T* y) {
  level2::times_beta(block.n, beta, strided<T>(y, 1));
  auto add_columns = [=](int lead) {
    return [=](auto count, int j) { add_columns_and_rows<count>(block, j, lead, alpha, a, lda, x, y); };
  };
  // With any answer but 1, columns go singly and without a lead, so that the addresses of the
  // arrays choose no order of operations here.
  if (core::cbwr_get(1) == 1) block.for_each_group<4>(add_columns(common_lead(a, x, y, lda)));
  else block.for_each_group<1>(add_columns(no_lead));
}

// What column j, with m elements beside its diagonal, and its mirror image add to y: the steps of a single column
// above, in the same order.
template <bool Upper, class T>
QBR_INLINE void add_column_and_row(int j, int m, T alpha, const T* diagonal, const T* x, T* y) {
  constexpr int lanes = full_lanes<T>;
  constexpr sum_shape shape{lanes, 1, is_complex<T> ? 2 * lanes : lanes};
  const T* column = Upper ? diagonal - m : diagonal + 1;
  const T factor = scaled(alpha, x[j]);
  auto add_diagonal = [=](T yj) { return multiply_add(real_part(*diagonal), factor, yj); };
  // A lower column adds its diagonal to y[j] before the sum below it, an upper one after the sum
  // above it.
  const T yj = Upper ? T{} : add_diagonal(y[j]);
  const T* xi = Upper ? x : x + j + 1;
  T* yi = Upper ? y : y + j + 1;
  auto in_lanes = [=](auto lanes, int i) QBR_ALWAYS_INLINE {
    const auto a = load<lanes>(column + i);
    const auto term = level2::term<view::c>(a, load<lanes>(xi + i));
    if constexpr (is_complex<T>) store(yi + i, add_scaled(factor, a, load<lanes>(yi + i)));
    else  // the next column begins elsewhere, and would wait for a vector
      for (int l = i; l < i + lanes; ++l) yi[l] = add_scaled(factor, column[l], yi[l]);
    return term;
  };
  const T sum = m < shape.block ? level2::add_and_dot(m, factor, column, strided(xi, 1), strided(yi, 1))
                                : staged_sum<shape>(T{}, m, in_lanes);
  y[j] = Upper ? add_diagonal(add_scaled(alpha, sum, y[j])) : add_scaled(alpha, sum, yj);
}

}  // namespace

template <class T>
QBR_INLINE void hemv_nb(end_block block, T alpha, const T* a, int lda, const T* x, T beta, T* y) {
  if (block.empty()) return;
  const int n = block.n;
  if (n > few_rows<T>) return multiply_many(block, alpha, a, lda, x, beta, y);
  if (std::is_same_v<T, complex<float>> && n >= 8) level2::times_beta(n, beta, strided<T>(y, 1));
  else level2::times_beta_in_few(n, beta, strided<T>(y, 1));
  level2::with_shape(block.upper, [=]<bool Upper>() QBR_ALWAYS_INLINE {
    for (int k = 0; k < block.nb; ++k) {
      // Both shapes begin with the longest column. With n = 5 and k = 1, upper takes column 3 with
      // the three elements above it, lower takes column 1 with the three below it.
      const int j = Upper ? n - 1 - k : k;
      add_column_and_row<Upper>(j, n - 1 - k, alpha, a + j * (lda + 1), x, y);
    }
  });
}

// The steps of x and y are accepted but not read, as both must be 1. A letter that is_letter does
// not accept as U means a lower triangle.
#define EXPORT(name, T)                                                                                             \
  template void hemv_nb(end_block, T, const T*, int, const T*, T, T*);                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_##name##_nb(const char* uplo, const int* n, const int* nb, const T* alpha,     \
                                                 const T* a, const int* lda, const T* x, const int*, const T* beta, \
                                                 T* y) {                                                            \
    hemv_nb({is_letter(uplo, 'U'), *n, *nb}, *alpha, a, *lda, x, *beta, y);                                         \
  }
EXPORT(ssymv, float)
EXPORT(dsymv, double)
EXPORT(chemv, complex<float>)
EXPORT(zhemv, complex<double>)

}  // namespace qbr::lapack
