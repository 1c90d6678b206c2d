/*
 * Adds alpha * x * y^H and its conjugate transpose to the stored rows of the end block's columns.
 * her2_nb takes short matrices column by column in scalars and leaves longer ones to update_many,
 * which works on pairs of columns. A pair shares all rows but one, so that the shared rows go
 * through level2::update_rows and the corner element follows by itself. Both paths form their sums
 * in `add`, whose order argument settles how the two products are rounded.
 */
#include "blas/level2/rank_updates.h"
#include "frame/core.h"
#include "frame/export.h"
#include "lapack/updates/end_block.h"

namespace qbr::lapack {
namespace {

// How an element takes its two products: one after the other, in either order, or, complex, as a sum.
enum class order { x_first, y_first, together };

// The orders of two neighbouring columns: of rows in whole vectors, of their other rows, and of the diagonal element
// that only one of the columns has.
struct pair_orders {
  order vectors = order::x_first, others = order::x_first, corner = order::x_first;
};
template <class T>
constexpr pair_orders orders_of(bool upper, bool shared_boundaries) {
  using enum order;
  constexpr order others = is_complex<T> ? together : x_first;
  if (upper && shared_boundaries) return {is_complex<T> ? together : y_first, others, x_first};
  return {x_first, others, is_complex<T> && !upper ? together : y_first};
}

// Holds either the two factors of a column or the entries of x and y in some rows. `add`
// multiplies x by x and y by y, so the factor called x is the one made from y[j].
template <class V>
struct terms {
  V x, y;
};

template <class T, class V>
QBR_INLINE V add(order o, terms<T> factors, terms<V> rows, V a) {
  constexpr int lanes = lanes_of<V>;
  const V with_x = broadcast<lanes>(factors.x), with_y = broadcast<lanes>(factors.y);
  if constexpr (!is_complex<T>) {
    // The inner fma is the product that goes in first. Real elements have no `together`: it would
    // be treated as x_first.
    if (o == order::y_first) return fma(with_x, rows.x, fma(with_y, rows.y, a));
    return fma(with_y, rows.y, fma(with_x, rows.x, a));
  } else {
    const V x = scaled(with_x, rows.x), y = scaled(with_y, rows.y);
    // The order shows in last bits. With a float part of 16777216 and two products of 1, adding
    // them in turn leaves 16777216, while adding their sum gives 16777218.
    return o == order::x_first ? a + x + y : o == order::y_first ? a + y + x : a + (x + y);
  }
}

template <class T>
void update_many(end_block block, T alpha, const T* x, const T* y, T* a, int lda) {
  // In stable mode columns still go in pairs, but with no lead and x first everywhere, which is
  // also the order of a single column.
  const bool stable = core::cbwr_get(1) != 1;
  const int lead = stable ? no_lead : common_lead(a, x, y, lda);
  const pair_orders orders = stable ? pair_orders{} : orders_of<T>(block.upper, lead != no_lead);
  auto row = [=](auto lanes, int i) { return terms{load<lanes>(x + i), load<lanes>(y + i)}; };

  block.for_each_group<2>([&](auto count, int j) {
    constexpr int K = count;
    T* columns[K];
    terms<T> factors[K];
    for (int k = 0; k < K; ++k) {
      columns[k] = a + (j + k) * lda;
      factors[k] = {scaled(alpha, conj(y[j + k])), scaled(conj(alpha), conj(x[j + k]))};
    }
    const pair_orders o = K == 1 ? pair_orders{} : orders;
    const range rows = block.shared_rows(j, K);
    // Those before the boundary do not go into vectors.
    const int parts[] = {rows.first, rows.first + rows_to_lead<T>(lead, rows), rows.last};
    // The first part has fewer rows than fill 16 bytes and is empty without a lead. The order for
    // vectors is a template argument, so the inner loop does not have to test it.
    auto update = [&]<order Vectors>() {
      for (int part = 0; part < 2; ++part)
        level2::update_rows<K, full_lanes<T>>(
            columns, factors, parts[part], parts[part + 1], row, [=](auto t, auto rows, auto aij) QBR_ALWAYS_INLINE {
              return add(lanes_of<decltype(aij)> == 1 ? o.others : Vectors, t, rows, aij);
            });
    };
    if (K == 1 || o.vectors == order::x_first) update.template operator()<order::x_first>();
    else update.template operator()<is_complex<T> ? order::together : order::y_first>();
    if constexpr (K == 2) {
      // For columns j and j + 1, upper shares rows 0 to j and leaves element (j + 1, j + 1) to the
      // second column. Lower shares the rows from j + 1 on and leaves (j, j) to the first.
      const int corner = block.upper;
      T& diagonal = columns[corner][j + corner];
      diagonal = add(o.corner, factors[corner], row(lane_count<1>{}, j + corner), diagonal);
    }
    // On the diagonal the two products are conjugates of each other and add up to a real number,
    // so this clears what the element held before, along with rounding.
    if constexpr (is_complex<T>)
      for (int k = 0; k < K; ++k) columns[k][j + k].im = 0;
  });
}

}  // namespace

template <class T>
QBR_INLINE void her2_nb(end_block block, T alpha, const T* x, const T* y, T* a, int lda) {
  if (block.empty()) return;
  if (block.n > (is_complex<T> ? 8 : 12)) return update_many(block, alpha, x, y, a, lda);
  // One column at a time in scalars, with x first, gives results that do not depend on addresses.
  block.for_each_group<1>([=](auto, int j) {
    const terms<T> factors{scaled(alpha, conj(y[j])), scaled(conj(alpha), conj(x[j]))};
    const range rows = block.shared_rows(j, 1);
    T* column = a + j * lda;
    for (int i = rows.first; i < rows.last; ++i)
      store(column + i, add(order::x_first, factors, terms<T>{x[i], y[i]}, column[i]));
    if constexpr (is_complex<T>) column[j].im = 0;
  });
}

// The steps of x and y are not read, as they must be 1.
#define EXPORT(name, T)                                                                                         \
  template void her2_nb(end_block, T, const T*, const T*, T*, int);                                             \
  QBR_EXPORT void qbr_lapack_ps_avx2_##name##_nb(const char* uplo, const int* n, const int* nb, const T* alpha, \
                                                 const T* x, const int*, const T* y, const int*, T* a,          \
                                                 const int* lda) {                                              \
    her2_nb({is_letter(uplo, 'U'), *n, *nb}, *alpha, x, y, a, *lda);                                            \
  }
EXPORT(ssyr2, float)
EXPORT(dsyr2, double)
EXPORT(cher2, complex<float>)
EXPORT(zher2, complex<double>)

}  // namespace qbr::lapack
