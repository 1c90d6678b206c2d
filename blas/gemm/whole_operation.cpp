/*
 * Computes updates of one triangle of a matrix, and products and solutions with a triangular
 * matrix, straight from the caller's arrays. The updates choose a pair of views and leave the sums
 * to gemmt_direct, calling it twice where A and B change places. The triangular operations
 * overwrite B line by line, reading A through operand, which hides transposition and conjugation
 * behind the indices. As their input and output share memory, the direction in which a line is
 * walked decides whether the result is right.
 */
#include "blas/gemm/whole_operation.h"

#include "simd/complex.h"

namespace qbr::gemm {

namespace {

template <class T>
QBR_INLINE T times(T a, T b) {
  if constexpr (is_complex<T>) return product(a, b);
  else return a * b;
}

// Element (i, j) of op(A).
template <class T>
struct operand {
  // Element (i, j) lies at i * down + j * across. With ld 5, element (1, 2) is at 1 + 2 * 5 = 11
  // as stored, and at 1 * 5 + 2 = 7 when transposed.
  const T* a;
  int down, across;
  bool conjugated;

  operand(view v, const T* a, int ld)
      : a(a), down(v == view::n ? 1 : ld), across(v == view::n ? ld : 1), conjugated(v == view::c) {}
  T operator()(int i, int j) const {
    T x = a[i * down + j * across];
    return conjugated ? conj(x) : x;
  }
};

// c = alpha * sum + beta * c; beta 0 never reads c.
template <class T>
void finish(T alpha, T sum, T beta, T& c) {
  T scaled_sum = times(alpha, sum);
  c = is_zero(beta) ? scaled_sum : scaled_sum + times(beta, c);
}

// Row i of op(A) times column j of op(B), added up in order of p. Without terms the sum is zero.
template <class T>
T dot(int k, operand<T> a, int i, operand<T> b, int j) {
  T sum{};
  for (int p = 0; p < k; ++p) sum = sum + times(a(i, p), b(p, j));
  return sum;
}

// The diagonal of a Hermitian matrix is real, but an imaginary part in the old c or left by
// rounding could remain there. For real elements this does nothing.
template <class T>
void real_diagonal(int n, T* c, int ldc) {
  if constexpr (is_complex<T>)
    for (int j = 0; j < n; ++j) c[j + j * ldc].im = 0;
}

}  // namespace

template <class T>
void syr2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                  int ldc) {
  view first = v == view::n ? view::n : view::t, second = v == view::n ? view::t : view::n;
  gemmt_direct(u, first, second, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
  // The first call has already applied beta, so the second adds to its result with a factor of 1.
  gemmt_direct(u, first, second, n, k, alpha, b, ldb, a, lda, element<T>(1), c, ldc);
}

template <class T>
void herk_direct(triangle u, view v, int n, int k, real_of<T> alpha, const T* a, int lda, real_of<T> beta, T* c,
                 int ldc) {
  // The conjugated view stands on the side that makes the product A * A^H, or A^H * A when v is
  // not n.
  view first = v == view::n ? view::n : view::c, second = v == view::n ? view::c : view::n;
  gemmt_direct(u, first, second, n, k, element<T>(alpha), a, lda, a, lda, element<T>(beta), c, ldc);
  real_diagonal(n, c, ldc);
}

template <class T>
void her2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, real_of<T> beta,
                  T* c, int ldc) {
  view first = v == view::n ? view::n : view::c, second = v == view::n ? view::c : view::n;
  gemmt_direct(u, first, second, n, k, alpha, a, lda, b, ldb, element<T>(beta), c, ldc);
  // With alpha conjugated and A and B exchanged, this product is the conjugate transpose of the
  // first, which makes their sum Hermitian.
  gemmt_direct(u, first, second, n, k, conj(alpha), b, ldb, a, lda, element<T>(1), c, ldc);
  real_diagonal(n, c, ldc);
}

template <class T>
void trmm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  operand op_a(v, a, lda);
  // Transposing an upper triangle gives a lower one, so this tells which triangle op(A) has, not
  // which one is stored.
  bool upper = (u == triangle::upper) == (v == view::n);
  bool left = s == side::left;
  // A line is a column of B when A stands on the left, and a row of B when it stands on the right.
  int order = left ? m : n, lines = left ? n : m, step = left ? 1 : ldb, next_line = left ? ldb : 1;
  // Element i of a line needs those on one side of it, unchanged: walk away from them.
  bool needs_later = left == upper;
  for (int l = 0; l < lines; ++l) {
    T* x = b + l * next_line;
    for (int at = 0; at < order; ++at) {
      int i = needs_later ? at : order - 1 - at;
      // With a unit diagonal the stored diagonal of A is not read.
      T sum = unit ? x[i * step] : times(op_a(i, i), x[i * step]);
      for (int p = needs_later ? i + 1 : 0; p < (needs_later ? order : i); ++p)
        sum = sum + times(left ? op_a(i, p) : op_a(p, i), x[p * step]);
      // Overwriting x[i] is harmless now: the elements still to come lie on the other side and do
      // not use it.
      x[i * step] = times(alpha, sum);
    }
  }
}

template <class T>
void trsm_direct(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  operand op_a(v, a, lda);
  bool upper = (u == triangle::upper) == (v == view::n);
  bool left = s == side::left;
  int order = left ? m : n, lines = left ? n : m, step = left ? 1 : ldb, next_line = left ? ldb : 1;
  bool needs_later = left == upper;
  for (int l = 0; l < lines; ++l) {
    T* x = b + l * next_line;
    for (int at = 0; at < order; ++at) {
      // The walk is opposite to that in trmm_direct, since element i needs the others already
      // solved. For the upper matrix [2 1; 0 4] and the right side (8, 8), the last element is 8 /
      // 4 = 2, and then the first is (8 - 1 * 2) / 2 = 3.
      int i = needs_later ? order - 1 - at : at;
      // Alpha is applied when an element is first reached; the solved ones subtracted below
      // already contain it.
      T rest = times(alpha, x[i * step]);
      for (int p = needs_later ? i + 1 : 0; p < (needs_later ? order : i); ++p)
        rest = rest - times(left ? op_a(i, p) : op_a(p, i), x[p * step]);
      if (unit) x[i * step] = rest;
      else if constexpr (is_complex<T>) x[i * step] = quotient(rest, op_a(i, i));
      else x[i * step] = rest / op_a(i, i);
    }
  }
}

#define INSTANTIATE(p, T)                                                                            \
  template void syr2k_direct(triangle, view, int, int, T, const T*, int, const T*, int, T, T*, int); \
  template void trmm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);        \
  template void trsm_direct(side, triangle, view, bool, int, int, T, const T*, int, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_HERMITIAN(p, T)                                                                       \
  template void herk_direct<T>(triangle, view, int, int, real_of<T>, const T*, int, real_of<T>, T*, int); \
  template void her2k_direct<T>(triangle, view, int, int, T, const T*, int, const T*, int, real_of<T>, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE_HERMITIAN)

}  // namespace qbr::gemm
