// The core library's public BLAS, as kernels call it for whole operations on their caller's data: it may spread them
// over threads. Values go in by value: core::gemv('T', m, n, alpha, a, lda, x, 1, beta, y, 1).
//
// core::blas<T> holds the functions themselves, for tests that replace one.
#pragma once

#include "frame/core.h"
#include "simd/element.h"

namespace qbr::core {

// Turns the core library's pointer-taking BLAS routines into templates on the element type. Each
// specialization of blas<T> holds function objects made from the name of a routine as a string;
// constinit makes sure that they hold it before any dynamic initializer runs. Dot products, isamax
// and syr stand outside as plain variables, because their signatures differ between element types
// or because they are here for real elements only. The function templates take values, pass the
// addresses of their own parameters and pick the object by T.
template <class T>
struct blas;

// Names are pasted from string pieces: p = c and "swap" give qbr_blas_cswap. The norm and the
// scaling come as whole names, since the complex ones begin with two letters, as in
// qbr_blas_scnrm2 and qbr_blas_csscal. The conjugated update comes before the unconjugated one in
// the parameters, but geru is declared before gerc.
#define QBR_CORE_BLAS(p, T, conjugated, unconjugated, norm, scaling)                                              \
  template <>                                                                                                     \
  struct blas<T> {                                                                                                \
    using R = real_of<T>;                                                                                         \
    using I = const int*;                                                                                         \
    static inline constinit function<void(I n, T*, I, T*, I)> swap{"qbr_blas_" #p "swap"};                        \
    static inline constinit function<void(I n, const T*, I, T*, I)> copy{"qbr_blas_" #p "copy"};                  \
    static inline constinit function<void(I n, const T* alpha, const T*, I, T*, I)> axpy{"qbr_blas_" #p "axpy"};  \
    static inline constinit function<void(I n, const R* alpha, T*, I)> scale{"qbr_blas_" #scaling};               \
    static inline constinit function<R(I n, const T*, I)> nrm2{"qbr_blas_" #norm};                                \
    static inline constinit function<void(const char*, I m, I n, const T* alpha, const T* a, I, const T* x, I,    \
                                          const T* beta, T* y, I)>                                                \
        gemv{"qbr_blas_" #p "gemv"};                                                                              \
    static inline constinit function<void(I m, I n, const T* alpha, const T* x, I, const T* y, I, T* a, I)> geru{ \
        "qbr_blas_" #p #unconjugated};                                                                            \
    static inline constinit function<void(I m, I n, const T* alpha, const T* x, I, const T* y, I, T* a, I)> gerc{ \
        "qbr_blas_" #p #conjugated};                                                                              \
    static inline constinit function<void(const char*, const char*, I m, I n, I k, const T* alpha, const T* a, I, \
                                          const T* b, I, const T* beta, T* c, I)>                                 \
        gemm{"qbr_blas_" #p "gemm"};                                                                              \
  };
// Real elements have a single rank-1 update, so geru and gerc both carry the name qbr_blas_sger
// here. They are still two objects: a test that replaces one leaves the other as it was.
QBR_CORE_BLAS(s, float, ger, ger, snrm2, sscal)
QBR_CORE_BLAS(d, double, ger, ger, dnrm2, dscal)
QBR_CORE_BLAS(c, complex<float>, gerc, geru, scnrm2, csscal)
QBR_CORE_BLAS(z, complex<double>, gerc, geru, dznrm2, zdscal)
#undef QBR_CORE_BLAS

inline constinit function<float(const int*, const float*, const int*, const float*, const int*)> sdot{"qbr_blas_sdot"};
inline constinit function<double(const int*, const double*, const int*, const double*, const int*)> ddot{
    "qbr_blas_ddot"};
// The complex result comes back through the first pointer, ahead of n, and not as a return value
// as in sdot and ddot.
inline constinit function<void(complex<float>*, const int*, const complex<float>*, const int*, const complex<float>*,
                               const int*)>
    cdotc{"qbr_blas_cdotc"};
inline constinit function<void(complex<double>*, const int*, const complex<double>*, const int*, const complex<double>*,
                               const int*)>
    zdotc{"qbr_blas_zdotc"};
inline constinit function<int(const int*, const float*, const int*)> isamax{"qbr_blas_isamax"};
inline constinit function<int(const int*, const double*, const int*)> idamax{"qbr_blas_idamax"};
// Adds alpha * x * transposed x to the triangle of the matrix that the first letter names; the
// other triangle is left alone.
inline constinit function<void(const char*, const int*, const float*, const float*, const int*, float*, const int*)>
    ssyr{"qbr_blas_ssyr"};
inline constinit function<void(const char*, const int*, const double*, const double*, const int*, double*, const int*)>
    dsyr{"qbr_blas_dsyr"};

// The library gets addresses of this call's parameters, as in all the wrappers below, so nothing
// may read them once the call has returned.
template <class T>
void swap(int n, T* x, int incx, T* y, int incy) {
  blas<T>::swap(&n, x, &incx, y, &incy);
}
template <class T>
void copy(int n, const T* x, int incx, T* y, int incy) {
  blas<T>::copy(&n, x, &incx, y, &incy);
}
// T is deduced from alpha as well as from the arrays, so both must agree exactly: with float
// arrays 2.0f compiles and 2.0 does not. The scale below avoids this by keeping its factor out of
// the deduction.
template <class T>
void axpy(int n, T alpha, const T* x, int incx, T* y, int incy) {
  blas<T>::axpy(&n, &alpha, x, &incx, y, &incy);
}
// Times a real factor, for complex elements too.
template <class T>
void scale(int n, std::type_identity_t<real_of<T>> alpha, T* x, int incx) {
  blas<T>::scale(&n, &alpha, x, &incx);
}
// The result is real for complex elements too: for the single element 3 + 4i it is 5.
template <class T>
real_of<T> nrm2(int n, const T* x, int incx) {
  return blas<T>::nrm2(&n, x, &incx);
}
// The sum of conj(x) * y.
template <class T>
T dotc(int n, const T* x, int incx, const T* y, int incy) {
  T result;
  // The branches must be if constexpr: only one of the four functions accepts pointers to T, and a
  // plain if would have to compile them all. Real results are returned, complex ones are written
  // through &result.
  if constexpr (std::is_same_v<T, float>) result = sdot(&n, x, &incx, y, &incy);
  else if constexpr (std::is_same_v<T, double>) result = ddot(&n, x, &incx, y, &incy);
  else if constexpr (std::is_same_v<real_of<T>, float>) cdotc(&result, &n, x, &incx, y, &incy);
  else zdotc(&result, &n, x, &incx, y, &incy);
  return result;
}
// 1-based, of the element with the largest magnitude.
template <class R>
int iamax(int n, const R* x, int incx) {
  // The result counts elements, not places in memory. For 1, -5, 3 it is 2, and with r as result
  // the element is x[(r - 1) * incx].
  if constexpr (std::is_same_v<R, float>) return isamax(&n, x, &incx);
  else return idamax(&n, x, &incx);
}
// For real elements only: everything but float goes to dsyr, whose pointers then accept double
// alone.
template <class R>
void syr(char uplo, int n, R alpha, const R* x, int incx, R* a, int lda) {
  if constexpr (std::is_same_v<R, float>) ssyr(&uplo, &n, &alpha, x, &incx, a, &lda);
  else dsyr(&uplo, &n, &alpha, x, &incx, a, &lda);
}
// m and n describe A as it is stored, by columns, whatever trans says. With m = 3 and n = 2, 'N'
// reads 2 elements of x and updates 3 of y; 'T' reads 3 and updates 2.
template <class T>
void gemv(char trans, int m, int n, T alpha, const T* a, int lda, const T* x, int incx, T beta, T* y, int incy) {
  blas<T>::gemv(&trans, &m, &n, &alpha, a, &lda, x, &incx, &beta, y, &incy);
}
// A += alpha * x * transposed y; gerc with conj(y).
template <class T>
void geru(int m, int n, T alpha, const T* x, int incx, const T* y, int incy, T* a, int lda) {
  blas<T>::geru(&m, &n, &alpha, x, &incx, y, &incy, a, &lda);
}
template <class T>
void gerc(int m, int n, T alpha, const T* x, int incx, const T* y, int incy, T* a, int lda) {
  blas<T>::gerc(&m, &n, &alpha, x, &incx, y, &incy, a, &lda);
}
// Here m, n and k describe the operands after transposition: op(A) is m by k, op(B) is k by n and
// C is m by n. The leading dimensions belong to the stored matrices: with m = 2, k = 4 and transa
// 'T', A is stored as 4 by 2 and lda must be at least 4.
template <class T>
void gemm(char transa, char transb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
          T* c, int ldc) {
  blas<T>::gemm(&transa, &transb, &m, &n, &k, &alpha, a, &lda, b, &ldb, &beta, c, &ldc);
}

}  // namespace qbr::core
