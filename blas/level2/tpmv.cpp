/*
 * Multiplies x in place by a packed triangle or its transpose. Blocks of columns come first: the
 * square at the diagonal gives new values for the block's own elements, while the rows outside it
 * either take products of the block's old elements or, in transposed products, add theirs to the
 * sums. Columns that fill no block follow singly. The direction of the work is chosen so that
 * elements are still old when they serve as factors. The order in which terms are added is fixed
 * at compile time, and changing it changes rounding.
 */
#include "blas/level2/band_columns.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "blas/level2/stored_matrix.h"
#include "frame/export.h"
#include "simd/sums.h"

namespace qbr::level2 {
namespace {

// Of the four rows of a square, or of its columns in transposed products.
struct square_orders {
  term_order rows[4];
};
// The triangle decides which terms an entry names, and the other conditions just their order. In
// blocks of four, row 1 of an upper square needs columns 1, 2 and 3, row 1 of a lower one columns
// 0 and 1; transposing swaps the two. A term left out or named twice would change the product
// itself.
template <class T>
constexpr square_orders orders_of(bool upper, view op, bool contiguous, bool unit) {
  if (op == view::n && is_complex<T>) {
    if (!upper) return {"0", "0+1", "0+1+2", "0+1+2+3"};
    if (contiguous) return {"1+2+3+0", "1+2+3", "2+3", "3"};
    if (is_double<T>) return {"0+1+2+3", "1+2+3", "2+3", "3"};
    return {"0+1", "1", "", ""};  // two columns at a time
  }
  if (op == view::n) {
    if (!upper) return {"0", "1&0", unit ? "2&0&1" : "1&0&2", "1&0&2&3"};
    if (unit) return {contiguous ? "2&1&3&0" : "0+1+2+3", "1&2&3", "2&3", "3"};
    return {contiguous ? "2&1&3&0" : "1&0+(2+3)", "2&1&3", "3&2", "3"};
  }
  // For single complex elements of an upper triangle with contiguous x the entries name s. In this
  // case multiply adds the square after the rows outside it, so the sums are no longer zero by
  // then. The condition for s and square_last have to change together.
  if (is_complex<T>) {
    if (!upper) return {"0+1+2+3", "1+2+3", "2+3", "3"};
    if (is_double<T> && contiguous) return {"0", "0+1", "1+2+0", unit ? "3+1+2+0" : "2+1+3+0"};
    if (is_double<T>) return {"0", "0+1", unit ? "2+0+1" : "0+1+2", unit ? "3+0+1+2" : "0+1+2+3"};
    if (contiguous) return {"s+0", "1+s+0", "1+2+s+0", unit ? "1+3+2+0+s" : op == view::c ? "1+2+3+0+s" : "0+s+1+2+3"};
    return {"0", "0+1", unit ? "0+2+1" : "0+1+2", unit ? "0+3+1+2" : "0+1+2+3"};
  }
  if (!upper) return {unit ? "0+1+2+3" : "1&0+(2+3)", "2&1+3", "3&2", "3"};
  if (contiguous) return {"0", "0&1", "1&2+0", unit ? "3+1+2+0" : "1&3+(2+0)"};
  return {"0", "0&1", unit ? "2+0+1" : "0+1&2", unit ? "3+0+1+2" : "0&3+(1+2)"};
}

// What the K elements at the square come to. Their old values are the factors.
template <square_orders Orders, view Op, bool Unit, int K, class T, int Growth>
QBR_INLINE void sum_square(in_register<T> (&sums)[K], const columns<K, T, Growth>& square,
                           const in_register<T> (&old)[K]) {
  // For op n a row walks across the columns, otherwise down a single one. In a unit triangle the
  // term at the diagonal is old[k] alone, and the stored diagonal is not read. Factors come from
  // old, so the rows do not disturb each other.
  unrolled<K>([&](auto row) QBR_ALWAYS_INLINE {
    sums[row] = sum_terms<Orders.rows[row]>(sums[row], [&](auto k) QBR_ALWAYS_INLINE {
      if constexpr (k == row && Unit) return old[k];
      else return term<Op>(held(Op == view::n ? square[k] + row : square[row] + k), old[k]);
    });
  });
}

// Columns whose products are summed before they are added to a row.
template <int K, class T, int Growth>
struct summed_columns : columns<K, T, Growth> {
  template <term_order Order, class V>
  QBR_INLINE V add_in_order(int i, V y) const {
    constexpr int lanes = lanes_of<V>;
    return sum_terms<Order>(
        y, [&](auto k) { return term<view::n>(load<lanes>((*this)[k] + i), broadcast<lanes>(this->factor[k])); });
  }
  template <class V>
  QBR_INLINE V add_all(int i, V y) const {
    constexpr term_order order = !is_complex<T> ? "1&0&2&3+s" : K == 2 ? "0+1+s" : "0+1+2+3+s";
    return add_in_order<order>(i, y);
  }
  QBR_INLINE T add_all_singly(int i, T y) const {
    constexpr term_order order = "s&2&1+(3&0)";
    if constexpr (is_complex<T>) return add_all(i, y);
    else return add_in_order<order>(i, y);
  }
};

// x := op(A) * x, K columns at a time. Those that are left over come last.
template <bool Upper, view Op, bool Contiguous, class T>
QBR_INLINE void multiply(const stored_triangle<T>& a, bool unit, strided<T> x) {
  // An upper product without transposing runs from the first column: a block adds to rows above it
  // that have their new values already, while later blocks still find their elements old.
  // Transposed, a block reads the rows above, so the work starts at the end. Lower triangles
  // reverse both.
  constexpr bool transposed = Op != view::n, from_first = Upper != transposed;
  // Along a row, the step between packed columns grows by one in an upper triangle and shrinks by
  // one in a lower one. Row 0 of the upper columns 4, 5 and 6 lies at 10, 15 and 21: steps of 5
  // and 6.
  constexpr int growth = Upper ? 1 : -1, lanes = full_lanes<T>;
  constexpr bool single_complex_upper = is_complex<T> && !is_double<T> && Upper;
  constexpr int K = single_complex_upper && !transposed && !Contiguous ? 2 : 4;
  constexpr bool square_last = single_complex_upper && transposed && Contiguous;  // after the sums over other rows
  constexpr bool backwards = single_complex_upper && transposed && !Contiguous;
  // Callers must choose Contiguous to match x, as a mismatch is undefined behaviour.
  if (x.contiguous() != Contiguous) __builtin_unreachable();

  // With n = 10 eight columns go in blocks. From the first column, blocks of four start at 0 and
  // 4, and columns 8 and 9 follow; from the last they start at 6 and 2, and columns 1 and 0
  // follow.
  int in_blocks = a.n / 4 * 4;
  for (int done = 0; done < in_blocks; done += K) {
    int j = from_first ? done : a.n - K - done;
    int first = Upper ? 0 : j + K, m = Upper ? j : a.n - first;  // the rows outside the square
    summed_columns<K, T, growth> block{{a.column(j) + j, a.step_from(j), {}}};
    in_register<T> old[K], sums[K]{};
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) block.factor[k] = in_two(old[k] = held(&x[j + k]));
    auto add_square = [&]() QBR_ALWAYS_INLINE {
      if (unit) sum_square<orders_of<T>(Upper, Op, Contiguous, true), Op, true>(sums, block, old);
      else sum_square<orders_of<T>(Upper, Op, Contiguous, false), Op, false>(sums, block, old);
    };
    if (!square_last) add_square();
    block.first += first - j;
    const strided<T> rows = x.from(first);
    if constexpr (transposed) {
      auto add = [](auto sum, auto aik, auto xi) QBR_ALWAYS_INLINE {
        constexpr bool fused = lanes_of<decltype(sum)> == full_lanes<T> || is_double<T> || !Contiguous;
        return detail::add_terms<fused>(sum, term<Op>(aik, xi));
      };
      dot_columns<backwards>(sums, m, m - m % lanes, block, strided<const T>(rows), add);
      // The square counts its rows from row j, and add_square may still come, so the pointer has
      // to go back.
      block.first -= first - j;
    } else {
      add_columns(m, !Contiguous ? 0 : Upper || is_complex<T> ? m - m % lanes : m, block, rows);
    }
    if (square_last) add_square();
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) put(&x[j + k], sums[k]);
  }

  for (int done = in_blocks; done < a.n; ++done) {
    int j = from_first ? done : a.n - 1 - done;
    auto [first, last] = a.rows_of(j);
    const T* column = a.column(j);
    const auto old = held(&x[j]);
    auto sum = unit ? old : times<Op>(held(column + j), old);
    int i = 0;
    // The next loop goes on from i: with 8 lanes and 11 rows, it takes the last three.
    if constexpr (!transposed && Contiguous)
      for (; i <= last - first - lanes; i += lanes) {
        T* rows = x.first + first + i;
        store(rows, add_scaled(in_two(old), load<lanes>(column + first + i), load<lanes>(rows)));
      }
    for (; i < last - first; ++i) {
      const int row = backwards ? last - 1 - i : first + i;
      const auto aij = held(column + row), xi = held(&x[row]);
      if constexpr (transposed) sum = sum + times<Op>(aij, xi);
      else put(&x[row], add_scaled(old, aij, xi));
    }
    put(&x[j], sum);
  }
}

template <class T>
QBR_INLINE void multiply(triangle u, view op, bool unit, int n, const T* a, strided<T> x) {
  with_triangle<T>(u == triangle::upper, op, [&]<bool Upper, view Op>() QBR_ALWAYS_INLINE {
    const auto matrix = stored_triangle<T>::packed(Upper ? triangle::upper : triangle::lower, n, a);
    if (!is_complex<T> && n < 4) multiply_few(matrix, Op, unit, x);  // in the same order
    else if (x.contiguous()) multiply<Upper, Op, true>(matrix, unit, x);
    else multiply<Upper, Op, false>(matrix, unit, x);
  });
}

}  // namespace

template <class T>
void tpmv(triangle u, view op, bool unit, int n, const T* a, strided<T> x) {
  const near_copy of_x(n, x);
  multiply(u, op, unit, n, a, x);
}

// Up to n = 12 a call goes straight to multiply, without near_copy.
#define EXPORT(p, T)                                                                                           \
  template void tpmv(triangle, view, bool, int, const T*, strided<T>);                                         \
  QBR_EXPORT void qbr_blas_avx2_##p##tpmv(const char* uplo, const char* trans, const char* diag, const int* n, \
                                          const T* a, T* x, const int* incx) {                                 \
    const strided<T> vector(x, *n, *incx);                                                                     \
    if (*n <= 12) multiply(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, vector);                   \
    else tpmv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, vector);                                \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
