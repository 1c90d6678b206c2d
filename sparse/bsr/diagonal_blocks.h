// Diagonal blocks of which one triangle counts, in products with nothing prepared: each sum goes on from what is there
// (use::joined). Blocks come as they are multiplied, whatever their layout and whether they are turned.
#pragma once

#include "sparse/bsr/orders.h"
#include "sparse/bsr/triangle_products.h"

namespace qbr::bsr {

template <class T>
struct placed_block {
  const T* first;
  int down, along;
  placed_block(const T* block, int size, bool by_columns)
      : first(block), down(by_columns ? 1 : size), along(by_columns ? size : 1) {}
  T operator()(int r, int c) const { return first[r * down + c * along]; }
};

// y += block * x for up to three real rows. part::whole is the symmetric block that the upper triangle stands for.
template <int B, part Kept, class T>
QBR_INLINE void join_few_rows(const placed_block<T>& block, const T* x, T* y) {
  constexpr bool whole = Kept == part::whole, lower = Kept == part::lower;
  constexpr term_order rows[3][3] = {{"s&0", "", ""},
                                     {lower ? "s&0" : "s&0&1", whole || lower ? "s&1&0" : "s&1", ""},
                                     {lower ? "s&0" : "s&2&0&1",
                                      whole   ? "s&2&1&0"
                                      : lower ? "s&1&0"
                                              : "s&2&1",
                                      whole   ? "s&2&0&1"
                                      : lower ? "s&2&1&0"
                                              : "s&2"}};
  unrolled<B>([&](auto r) QBR_ALWAYS_INLINE {
    y[r] = sum_terms<rows[B - 1][r]>(y[r], [&](auto c) QBR_ALWAYS_INLINE {
      constexpr bool mirrored = whole && c < r;
      return factors{x[c], mirrored ? block(c, r) : block(r, c)};
    });
  });
}

// The same for a triangle of any size: an upper one is summed up row by row from the diagonal on, a lower one column by
// column.
template <class Size, class T>
QBR_INLINE void join_triangle(Size b, const placed_block<T>& block, bool upper, const part_use& u, const T* x, T* y) {
  constexpr order rows = order_of<T>(use::joined, false, 16);
  const bool unit = u.on_diagonal == diagonal::unit;
  auto element = [&](int r, int c)
                     QBR_ALWAYS_INLINE { return u.conjugated_diagonal ? conj(block(r, c)) : block(r, c); };
  auto join = [&](auto k, int from) QBR_ALWAYS_INLINE {
    if (upper)
      y[k] = staged_sums<rows.larger>(y[k], b - from, [&](T sum, int c, bool fused) QBR_ALWAYS_INLINE {
        const T e = element(k, from + c), v = x[from + c];
        return fused ? add_product(v, e, sum) : sum + product(v, e);
      });
    else
      for (int r = from; r < b; ++r) y[r] = add_product(x[k], element(r, k), y[r]);
  };
  if constexpr (!std::is_same_v<Size, int>)
    if (!unit) return unrolled<b>([&](auto k) QBR_ALWAYS_INLINE { join(k, k); });
  for (int k = 0; k < b; ++k) {
    if (unit) y[k] = y[k] + x[k];
    join(k, k + unit);
  }
}

// The same for the symmetric or Hermitian block that an upper triangle stands for. What is behind the diagonal in a row
// has a sum of its own.
template <class Size, class T>
QBR_INLINE void join_symmetric(Size b, const placed_block<T>& block, const part_use& u, const T* x, T* y) {
  constexpr sum_shape apart = std::is_same_v<T, float>    ? sum_shape{8, 2, 16, true, all, true, true}
                              : std::is_same_v<T, double> ? sum_shape{4, 2, 8}
                                                          : one_by_one;
  const bool lower = u.kept == part::lower;
  const element_use here = lower ? u.mirrored : u.direct, there = lower ? u.direct : u.mirrored;
  if constexpr (is_complex<T> && !std::is_same_v<Size, int>)
    if (u.on_diagonal == diagonal::stored) {
      // Few rows are summed up first.
      T sums[b];
      unrolled<b>([&](auto r) QBR_ALWAYS_INLINE {
        sums[r] = product(x[r], detail::used_as({true, u.conjugated_diagonal}, block(r, r)));
        unrolled<b>([&](auto c) QBR_ALWAYS_INLINE {
          if constexpr (c > r) sums[r] = sums[r] + product(x[c], detail::used_as(here, block(r, c)));
          if constexpr (c < r) sums[r] = sums[r] + product(x[c], detail::used_as(there, block(c, r)));
        });
      });
      unrolled<b>([&](auto r) QBR_ALWAYS_INLINE { y[r] = y[r] + sums[r]; });
      return;
    }
  for (int r = 0; r < b; ++r) {
    if (u.on_diagonal == diagonal::unit) y[r] = y[r] + x[r];
    else y[r] = add_product(x[r], detail::used_as({true, u.conjugated_diagonal}, block(r, r)), y[r]);
    const int from = r + 1;
    for (int t = from; t < b; ++t) y[t] = add_product(x[r], detail::used_as(there, block(r, t)), y[t]);
    if (from < b)
      y[r] = y[r] + staged_sums<apart>(T{}, b - from, [&](T sum, int t, bool fused) QBR_ALWAYS_INLINE {
               const T e = detail::used_as(here, block(r, from + t)), v = x[from + t];
               return fused ? add_product(v, e, sum) : sum + product(v, e);
             });
  }
}

}  // namespace qbr::bsr
