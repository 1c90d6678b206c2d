// op(A)*x where one stored triangle stands for the whole matrix: an entry acts in its row and, mirrored, in its column.
#include <climits>

#include "spblas/csr/arguments.h"
#include "spblas/csr/orders.h"
#include "spblas/csr/row_sum.h"

namespace qbr::spblas {

namespace {

// Cuts off what does not count at the end of a row of a lower triangle, or at the beginning of one of an upper
// triangle, and returns the new end or beginning. Fewer than eight such entries may stay.
template <bool Lower>
[[gnu::noinline]] int edge_of_used(const int* column, int k, int stop, int row) {
  const int flip = Lower ? 0 : -1, limit = (row ^ flip) + 1;
  for (; stop - k >= 8; Lower ? stop -= 8 : k += 8)
    if (lane_bits((load<8>(column + (Lower ? stop - 8 : k)) ^ flip) < limit)) break;
  return Lower ? stop : k;
}

template <form F, class T>
struct mirrored_rows {
  using V = in_register<T>;
  static constexpr sum_shape order = mirrored_order<T>(F);
  static constexpr bool running = order.block == all, stored = F.diagonal == 'n', lower = F.half == 'l';
  static constexpr bool conjugated = F.conjugated(), mirror_conjugated = conjugated != (F.kind == 'h');
  // Rows from this length on collect their first entries in blocks.
  static constexpr int long_row = running ? INT_MAX : order.whole_vectors ? order.second_lanes() : order.block;

  const T* value;
  const int* column;
  const T* x;
  T* y;  // both count as the columns do

  QBR_INLINE static bool used(int c, int row) { return lower ? c < row : c > row; }
  QBR_INLINE static bool counts(int c, int row) { return used(c, row) || (stored && c == row); }
  QBR_INLINE void mirror(V v, V t, int c) const {
    const V factor = conj_if(mirror_conjugated, v), old = held(y + c);
    put(y + c, running || F.unit() ? add_scaled(t, factor, old) : add_product(factor, t, old));
  }
  QBR_INLINE V times_x(int row, V alpha) const {
    const V t = scaled(alpha, held(x + row));
    return F.kind == 'a' ? -t : t;
  }
  QBR_INLINE void finish(int row, V sum, V alpha) const {
    const V result = add_scaled(alpha, sum, held(y + row));
    put(y + row, !running && F.unit() ? result + scaled(alpha, held(x + row)) : result);
  }

  QBR_INLINE void add_short(int row, int k, int stop, V alpha) const {
    // What a sorted row has in the other triangle is cut off: a few steps, or a call where there are more.
    for (int steps = 16; k < stop && !counts(column[lower ? stop - 1 : k], row); lower ? --stop : ++k)
      if (steps-- == 0) {
        (lower ? stop : k) = edge_of_used<lower>(column, k, stop, row);
        break;
      }
    const V xi = held(x + row), t = times_x(row, alpha);
    V sum = running && F.unit() ? xi : V{};
    for (; k < stop; ++k) {
      const int c = column[k];
      if (used(c, row)) {
        const V v = held(value + k), own = conj_if(conjugated, v), xc = held(x + c);
        mirror(v, t, c);
        if constexpr (!running) sum = add_entry(v, xc, sum, conjugated, order.fused_rest);
        else if constexpr (F.by_rows()) sum = add_product(own, xc, sum);
        else sum = add_scaled(own, xc, sum);
      } else if (stored && c == row) {
        const V v = held(value + k);
        if constexpr (!running) sum = add_entry(v, xi, sum, conjugated, order.fused_rest);
        else sum = add_product(xi, conj_if(conjugated, v), sum);
      }
    }
    finish(row, sum, alpha);
  }
  [[gnu::noinline]] void add_long(int row, int k, int stop, const T& factor) const {
    const V alpha = held(&factor), t = times_x(row, alpha);
    V sum{};
    if (order.lanes < 4 || stop - k < order.block) {
      sum = staged_sums<order>(sum, stop - k, [&](V sum, int n, bool fused) QBR_ALWAYS_INLINE {
        const int c = column[k + n];
        if (!counts(c, row)) return sum;
        const V v = held(value + k + n);
        if (c != row) mirror(v, t, c);
        return add_entry(v, held(x + c), sum, conjugated, fused);
      });
    } else if constexpr (order.lanes >= 4) {
      const stored_row<T> whole{value + k, column + k, stop - k, row};
      const T s = row_sum<order, true>(T{}, whole, used_side(F, row, stored), conjugated, x);
      sum = held(&s);
      (lower ? stop : k) = edge_of_used<lower>(column, k, stop, row);
      for (; k < stop; ++k)
        if (const int c = column[k]; used(c, row)) mirror(held(value + k), t, c);
    }
    finish(row, sum, alpha);
  }
};

// Adds rows from i on, up to the next long one, and returns its number. Long ones are left to a caller: what they need
// would take registers from this loop.
template <form F, class T>
[[gnu::noinline]] int add_short_rows(const mirrored_rows<F, T>& rows, const int* start, const int* end, int i, int last,
                                     const T& factor) {
  const auto r = rows;
  const auto alpha = held(&factor);
  for (; i < last; ++i) {
    const int k = start[i], stop = end[i];
    if (!r.running && stop - k >= r.long_row) break;
    r.add_short(i + F.base, k, stop, alpha);
  }
  return i;
}

// y := y + alpha*op(A)*x with the stored rows first .. last. Where all terms of a row go to one running sum, the ones
// on the diagonal begin it; else they join the finished element.
template <form F, class T>
void add_mirrored(compressed_rows<T> a, int first, int last, T alpha, const T* x, T* y) {
  const mirrored_rows<F, T> rows{a.value, a.column, row_zero(x, F.base), row_zero(y, F.base)};
  for (int i = first - 1; (i = add_short_rows(rows, a.start, a.end, i, last, alpha)) < last; ++i)
    rows.add_long(i + F.base, a.start[i], a.end[i], alpha);
}

}  // namespace

// Some pieces get their vectors from row `first` on.
#define VECTOR(p, T, letters, piece)                                                                        \
  QBR_EXPORT void QBR_CSR_NAME(p, letters, piece)(QBR_CSR_mvout_par(T)) {                                   \
    constexpr form f(#letters);                                                                             \
    constexpr one_column one;                                                                               \
    const int skipped = f.kind == 's' && f.operation == 'n' && f.half == 'u' && !f.unit() ? *first - 1 : 0; \
    scale(*n, *beta, y, one, one);                                                                          \
    add_mirrored<f, T>(QBR_CSR, *first, *last, *alpha, x - skipped, y - skipped);                           \
  }
#define ALL(p, T)                                           \
  QBR_TWO_BASES(QBR_TRIANGLES, VECTOR, p, T, ns, mvout_par) \
  QBR_TWO_BASES(QBR_SIDES, VECTOR, p, T, na, mvout_par)
#define COMPLEX(p, T)                                       \
  QBR_TWO_BASES(QBR_TRIANGLES, VECTOR, p, T, cs, mvout_par) \
  QBR_TWO_BASES(QBR_TRIANGLES, VECTOR, p, T, nh, mvout_par) \
  QBR_TWO_BASES(QBR_TRIANGLES, VECTOR, p, T, th, mvout_par) \
  QBR_TWO_BASES(QBR_SIDES, VECTOR, p, T, ca, mvout_par)
QBR_FOR_EACH_ELEMENT(ALL)
QBR_FOR_EACH_COMPLEX(COMPLEX)

}  // namespace qbr::spblas
