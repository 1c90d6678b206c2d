// An elementary reflector times a matrix. Orders up to 10 go once through the matrix, larger ones through the core
// library's products.
#include "blas/elementwise.h"
#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/reflectors/columns_in_lanes.h"

namespace qbr::lapack {
namespace {

// Overwrites C with H * C or C * H, where H = I - tau * v * v^H. For orders 2 to 10 larfx picks a
// kernel of fixed size, which loads a short_reflector and applies it to several columns or rows at
// once, one in each lane. Order 1 is a mere scaling. The first element of v is read like the
// others, not taken to be 1.
constexpr int largest_unrolled = 10;

// x := x - update * (dot . x), the sum from the first element on
template <class T, int Order>
struct short_reflector {
  T dot[Order], update[Order];

  // The sum must be complete before the first x changes, as it needs all the old values.
  template <class V>
  QBR_INLINE void apply(V (&x)[Order]) const {
    V sum = scaled(dot[0], x[0]);
#pragma GCC unroll 10
    for (int i = 1; i < Order; ++i) sum = add_scaled(dot[i], x[i], sum);
#pragma GCC unroll 10
    for (int i = 0; i < Order; ++i) x[i] = subtract_scaled(update[i], sum, x[i]);
  }
};

template <int Order, class T>
void reflect_columns(int n, const T* v, T tau, T* c, int ldc) {
  short_reflector<T, Order> h;
  // From the left, each column becomes c - tau * v * (v^H * c), hence the conjugate in dot.
  for (int i = 0; i < Order; ++i) h.dot[i] = conj(v[i]), h.update[i] = scaled(tau, v[i]);
  // All columns in one place take the reflector one after the other.
  const int width = ldc ? columns_in_lanes<T>::width : 1;
  columns_in_lanes<T> columns(width, ldc);
  for (int j = 0; j < n; j += width) {
    // With 6 columns and a width of 4, the second group has 2; its spare lanes repeat column 5 and
    // store equal values there.
    if (n - j < width) columns = {n - j, ldc};
    typename columns_in_lanes<T>::row rows[Order];
    columns.read(c + j * ldc, rows);
    h.apply(rows);
    columns.write(c + j * ldc, rows);
  }
}

template <int Order, class T>
void reflect_rows(int m, const T* v, T tau, T* c, int ldc) {
  // From the right, the sum is a row of C times v, and the conjugate moves to update.
  short_reflector<T, Order> h;
  for (int j = 0; j < Order; ++j) {
    h.dot[j] = v[j];
    h.update[j] = j < Order - 1 ? scaled(conj(v[j]), tau) : scaled(tau, conj(v[j]));
  }
  in_vectors<T>(m, [&](auto lanes, int i) {
    vec<T, lanes> x[Order];
#pragma GCC unroll 10
    for (int j = 0; j < Order; ++j) x[j] = load<lanes>(c + i + j * ldc);
    h.apply(x);
#pragma GCC unroll 10
    for (int j = 0; j < Order; ++j) store(c + i + j * ldc, x[j]);
  });
}

template <class T>
void larfx(bool left, int m, int n, const T* v, T tau, T* c, int ldc, T* work) {
  const int order = left ? m : n;
  if (order < 1 || order > largest_unrolled) {
    // work receives C^H * v, n elements, or C * v, m elements. The other routes do not touch it.
    core::gemv(left ? 'C' : 'N', m, n, element<T>(1), c, ldc, v, 1, T{}, work, 1);
    core::gerc(m, n, -tau, left ? v : work, 1, left ? work : v, 1, c, ldc);
  } else if (order == 1) {
    // The factor is 1 - tau * |v[0]|^2: v[0] = 1 and tau = 2 give -1.
    const T factor = subtract_scaled(conj(v[0]), scaled(v[0], tau), element<T>(1));
    update_each(left ? n : m, strided(c, left ? ldc : 1), [=](auto x) { return scaled(factor, x); });
  } else {
    unrolled_order<largest_unrolled>(order, [=](auto fixed) {
      if constexpr (fixed > 1)
        left ? reflect_columns<fixed>(n, v, tau, c, ldc) : reflect_rows<fixed>(m, v, tau, c, ldc);
    });
  }
}

}  // namespace

// With tau = 0, H is the identity, so C stays as it is and v is not read.
#define EXPORT(p, T)                                                                                      \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##larfx(const char* side, const int* m, const int* n, const T* v, \
                                                const T* tau, T* c, const int* ldc, T* work) {            \
    if (!is_zero(*tau)) larfx(is_letter(side, 'L'), *m, *n, v, *tau, c, *ldc, work);                      \
  }
EXPORT(d, double)
EXPORT(c, complex<float>)

}  // namespace qbr::lapack
