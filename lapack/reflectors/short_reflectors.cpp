/*
 * Applies I - tau * v * v^H from the right to n rows whose elements lie in two or three separate
 * arrays, a batch of rows at a time: each row is summed up with the factors v, and multiples of
 * that sum are taken from its elements.
 */
#include "blas/elementwise.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"

namespace qbr::lapack {
namespace {

// Column 0 belongs to the 1 that v begins with; v[0] is not read.
template <int Order, class T>
void reflect(int n, T* const (&columns)[Order], T tau, const T (&v)[Order]) {
  in_vectors<T>(n, [&](auto lanes, int i) {
    vec<T, lanes> x[Order];
    for (int k = 0; k < Order; ++k) x[k] = load<lanes>(columns[k] + i);
    auto sum = x[0];
    for (int k = 1; k < Order; ++k) sum = add_scaled(v[k], x[k], sum);
    // With tau = 1, v = (1, 1) and the row (3, 5) the sum is 8, so the row becomes (-5, -3).
    const auto factor = scaled(tau, sum);
    // Whole vectors of real numbers take the product with tau unrounded.
    x[0] = is_complex<T> || lanes == 1 ? x[0] - factor : subtract_scaled(tau, sum, x[0]);
    for (int k = 1; k < Order; ++k) x[k] = subtract_scaled(conj(v[k]), factor, x[k]);
    for (int k = 0; k < Order; ++k) store(columns[k] + i, x[k]);
  });
}

}  // namespace

// The strides have no names because they are not used: the elements of x, y and z must be
// adjacent.
#define EXPORT(p, T)                                                                                               \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##rot2(const int* n, T* x, const int*, T* y, const int*, const T* tau,     \
                                               const T* v2) {                                                      \
    if (*n > 0) reflect<2>(*n, {x, y}, *tau, {{}, *v2});                                                           \
  }                                                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##rot3(const int* n, T* x, const int*, T* y, const int*, T* z, const int*, \
                                               const T* tau, const T* v2, const T* v3) {                           \
    if (*n > 0) reflect<3>(*n, {x, y, z}, *tau, {{}, *v2, *v3});                                                   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::lapack
