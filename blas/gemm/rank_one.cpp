// General products of depth one: C := alpha * op(x) * transposed op(y) + beta * C.
#include "blas/elementwise.h"
#include "blas/gemm/columns/scale.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

template <class T>
struct vector_factor {
  // Conjugation happens on reading, one element at a time, so the vector itself stays as the
  // caller stored it.
  strided<const T> elements;
  bool conjugated;

  T operator[](int i) const { return conjugated ? conj(elements[i]) : elements[i]; }
};

// c(i, j) := add(alpha * y_j, x_i, address of c(i, j)), element by element
template <class T, class Add>
void set_each(int m, int n, T alpha, vector_factor<T> x, vector_factor<T> y, T* c, int ldc, Add add) {
  // Vector loads need neighbouring elements with their final values. Such an x is read in place,
  // in a single pass over all rows. Any other is first copied, piece by piece, into a buffer of
  // fixed size on the stack.
  const bool as_stored = x.elements.contiguous() && !x.conjugated;
  constexpr int most = 16384 / sizeof(T);
  T copy[most];
  for (int first = 0, rows; first < m; first += rows) {
    // A piece holds at most 16384 bytes, which is 4096 floats or 1024 complex doubles. A float x
    // of 5000 elements with step 2 takes two passes, of 4096 and 904 rows, and each pass goes
    // through all columns.
    rows = as_stored ? m : std::min(most, m - first);
    if (!as_stored)
      for (int i = 0; i < rows; ++i) copy[i] = x[first + i];
    const T* xi = as_stored ? x.elements.first : copy;
    for (int j = 0; j < n; ++j) {
      // Computed once for each column and pass; y is read by element, so its step and conjugation
      // need no copy.
      const T t = scaled(alpha, y[j]);
      T* column = c + first + j * ldc;
      in_steps(rows, true, column,
               [=](auto lanes, int i) { store(column + i, add(t, load<lanes>(xi + i), column + i)); });
    }
  }
}

template <class T>
void rank_one(int m, int n, T alpha, vector_factor<T> x, vector_factor<T> y, T beta, T* c, int ldc) {
  // x and y are not read here, so a NaN in them does not reach C. With beta one as well, C is left
  // untouched.
  if (is_zero(alpha)) {
    if (!is_one(beta)) scale_block(m, n, beta, c, ldc);
  } else if (is_zero(beta)) {
    // The old C is never loaded, so it may hold anything, even NaN.
    set_each(m, n, alpha, x, y, c, ldc, [](T t, auto xi, const T*) { return scaled(t, xi); });
  } else if (is_one(beta)) {
    set_each(m, n, alpha, x, y, c, ldc,
             [](T t, auto xi, const T* cij) { return add_scaled(t, xi, load<lanes_of<decltype(xi)>>(cij)); });
  } else {
    set_each(m, n, alpha, x, y, c, ldc, [=](T t, auto xi, const T* cij) {
      auto old = load<lanes_of<decltype(xi)>>(cij);
      // For real elements the fused step rounds beta * old and the sum together; only the product
      // with x is rounded before.
      if constexpr (is_complex<T>) return scaled(beta, old) + scaled(t, xi);
      else return fma(beta, old, scaled(t, xi));
    });
  }
}

}  // namespace

// The first element is the one at the address given, whatever the sign of the step.
#define EXPORT_RANK_ONE(p, T)                                                                                     \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemmger(const char* transa, const char* transb, const int* m, const int* n, \
                                              const T* alpha, const T* x, const int* incx, const T* y,            \
                                              const int* incy, const T* beta, T* c, const int* ldc) {             \
    auto factor = [](const char* trans, const T* first, int step) {                                               \
      return vector_factor<T>{{first, step}, is_complex<T> && view_of(trans) == view::c};                         \
    };                                                                                                            \
    if (*m > 0 && *n > 0)                                                                                         \
      rank_one(*m, *n, *alpha, factor(transa, x, *incx), factor(transb, y, *incy), *beta, c, *ldc);               \
  }
// An empty C returns before alpha, beta or the vectors are read. Of the two trans arguments only
// conjugation matters, and only for complex elements: plain and transposed give the same result.
QBR_FOR_EACH_ELEMENT(EXPORT_RANK_ONE)

}  // namespace qbr::gemm
