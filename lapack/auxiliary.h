// What LAPACK drivers call between their larger steps, as it leaves the module; `auxiliary<T>` names it for an element
// type.
//
// Every argument goes by address, matrices by columns. Only lasd3 checks them, and of option letters only the first one
// counts, in either case.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

// ---- Rotations ----

// Applies m - 1 plane rotations from the left, one after the other. Rotation k replaces its upper row x and lower row y
// with c*x + s*y and c*y - s*x. The last letters tell which rows these are, k and k + 1 (v), the first and k + 1 (t),
// or k and the last (b), and whether the first rotation (f) or the last one (b) begins.
#define QBR_DECLARE_LASR(p, T, name)                                                                          \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasr_##name(const int* m, const int* n, const ::qbr::real_of<T>* c, \
                                                      const ::qbr::real_of<T>* s, T* a, const int* lda);
#define QBR_DECLARE_ROTATIONS(p, T)                                                                         \
  QBR_DECLARE_LASR(p, T, lvf)                                                                               \
  QBR_DECLARE_LASR(p, T, lvb)                                                                               \
  QBR_DECLARE_LASR(p, T, ltf)                                                                               \
  QBR_DECLARE_LASR(p, T, ltb)                                                                               \
  QBR_DECLARE_LASR(p, T, lbf)                                                                               \
  QBR_DECLARE_LASR(p, T, lbb)                                                                               \
  /* (x, y) := (c*x + s*y, c*y - conj(s)*x) for n pairs, each with a rotation of its own */                 \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lartv(const int* n, T* x, const int* incx, T* y, const int* incy, \
                                                const ::qbr::real_of<T>* c, const T* s, const int* incc);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_ROTATIONS)

// ---- Reflectors H = I - tau * v * v^H ----

// [x y] := [x y] * H and [x y z] := [x y z] * H with v = (1, v2) and (1, v2, v3). The vectors' elements lie side by
// side; their steps are not read.
#define QBR_DECLARE_SHORT_REFLECTORS(p, T)                                                                         \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##rot2(const int* n, T* x, const int*, T* y, const int*, const T* tau,     \
                                               const T* v2);                                                       \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##rot3(const int* n, T* x, const int*, T* y, const int*, T* z, const int*, \
                                               const T* tau, const T* v2, const T* v3);
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_SHORT_REFLECTORS)

// C := H * C for the side L, else C * H; no element of v is taken for granted. `work` has an element for each column of
// C, or row on the right side. Orders of H up to 10 do without it.
#define QBR_DECLARE_LARFX(p, T)                                                                           \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##larfx(const char* side, const int* m, const int* n, const T* v, \
                                                const T* tau, T* c, const int* ldc, T* work);
QBR_DECLARE_LARFX(d, double)
QBR_DECLARE_LARFX(c, ::qbr::complex<float>)

// A := A * H1 * H2, or A * H1^H * H2^H for complex elements, with m rows and n + 1 columns, n > 1. A column of v holds
// tau and then the vector behind its 1, which belongs to column 1 of A (from 0) for H1 and to column 0 for H2.
#define QBR_DECLARE_2HV(p, T)                                                                                     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##apply_2hv(T* a, const T* v, const int* n, const int* m, const int* lda, \
                                                    const int* ldv);
QBR_DECLARE_2HV(d, double)
QBR_DECLARE_2HV(z, ::qbr::complex<double>)

// ---- Norms: M the largest modulus, O or 1 the largest sum of a column, I that of a row, F or E the root of the sum of
// squares; 0 for any other letter ----

// `work` has an element for each row. Of general matrices only the norm I needs it. Only one triangle of a symmetric or
// Hermitian matrix is read, the lower one unless uplo says U.
#define QBR_DECLARE_SYMMETRIC_NORM(p, T, name)                                                                 \
  QBR_EXPORT ::qbr::real_of<T> qbr_lapack_ps_avx2_x##p##name(const char* norm, const char* uplo, const int* n, \
                                                             const T* a, const int* lda, ::qbr::real_of<T>* work);
#define QBR_DECLARE_NORMS(p, T)                                                                                     \
  QBR_EXPORT ::qbr::real_of<T> qbr_lapack_ps_avx2_x##p##lange(const char* norm, const int* m, const int* n,         \
                                                              const T* a, const int* lda, ::qbr::real_of<T>* work); \
  QBR_DECLARE_SYMMETRIC_NORM(p, T, lansy)
#define QBR_DECLARE_HERMITIAN_NORM(p, T) QBR_DECLARE_SYMMETRIC_NORM(p, T, lanhe)
QBR_FOR_EACH_ELEMENT(QBR_DECLARE_NORMS)
QBR_FOR_EACH_COMPLEX(QBR_DECLARE_HERMITIAN_NORM)

// ---- Singular values of two merged problems ----

// lasd4 finds root i (from 1) of 1/rho + sum(z^2 / (d^2 - sigma^2)) = 0. d ascends; `delta` and `work` get d - sigma
// and d + sigma. info is 1 if it does not converge.
//
// lasd3 makes the k singular values d and vectors u, vt of the merged problem from those of its halves with nl and nr
// rows, u2 and vt2. Their columns and rows come in groups: one that belongs to both halves, then ctot(1) of the upper
// half, ctot(2) of the lower one and ctot(3) of both; idxc(j) is the place of number j in dsigma and z. q is a work
// matrix. info is that of lasd4 or the negative position of a bad argument.
#define QBR_DECLARE_SECULAR_STEPS(p, R)                                                                             \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasd4(const int* n, const int* i, const R* d, const R* z, R* delta,       \
                                                const R* rho, R* sigma, R* work, int* info);                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasd3(const int* nl, const int* nr, const int* sqre, const int* k, R* d,  \
                                                R* q, const int* ldq, R* dsigma, R* u, const int* ldu, const R* u2, \
                                                const int* ldu2, R* vt, const int* ldvt, R* vt2, const int* ldvt2,  \
                                                const int* idxc, const int* ctot, R* z, int* info);
QBR_FOR_EACH_REAL(QBR_DECLARE_SECULAR_STEPS)

namespace qbr::lapack {

#define QBR_AUXILIARY_FAMILY(p)                                      \
  static constexpr auto lasr_lvf = qbr_lapack_ps_avx2_##p##lasr_lvf; \
  static constexpr auto lasr_lvb = qbr_lapack_ps_avx2_##p##lasr_lvb; \
  static constexpr auto lasr_ltf = qbr_lapack_ps_avx2_##p##lasr_ltf; \
  static constexpr auto lasr_ltb = qbr_lapack_ps_avx2_##p##lasr_ltb; \
  static constexpr auto lasr_lbf = qbr_lapack_ps_avx2_##p##lasr_lbf; \
  static constexpr auto lasr_lbb = qbr_lapack_ps_avx2_##p##lasr_lbb; \
  static constexpr auto lartv = qbr_lapack_ps_avx2_##p##lartv;       \
  static constexpr auto rot2 = qbr_lapack_ps_avx2_##p##rot2;         \
  static constexpr auto rot3 = qbr_lapack_ps_avx2_##p##rot3;         \
  static constexpr auto lange = qbr_lapack_ps_avx2_x##p##lange;      \
  static constexpr auto lansy = qbr_lapack_ps_avx2_x##p##lansy;

template <class T>
struct auxiliary;
template <>
struct auxiliary<float> {
  QBR_AUXILIARY_FAMILY(s)
  static constexpr auto lasd3 = qbr_lapack_ps_avx2_slasd3;
  static constexpr auto lasd4 = qbr_lapack_ps_avx2_slasd4;
};
template <>
struct auxiliary<double> {
  QBR_AUXILIARY_FAMILY(d)
  static constexpr auto lasd3 = qbr_lapack_ps_avx2_dlasd3;
  static constexpr auto lasd4 = qbr_lapack_ps_avx2_dlasd4;
  static constexpr auto larfx = qbr_lapack_ps_avx2_dlarfx;
  static constexpr auto apply_2hv = qbr_lapack_ps_avx2_dapply_2hv;
};
template <>
struct auxiliary<complex<float>> {
  QBR_AUXILIARY_FAMILY(c)
  static constexpr auto larfx = qbr_lapack_ps_avx2_clarfx;
  static constexpr auto lanhe = qbr_lapack_ps_avx2_xclanhe;
};
template <>
struct auxiliary<complex<double>> {
  QBR_AUXILIARY_FAMILY(z)
  static constexpr auto apply_2hv = qbr_lapack_ps_avx2_zapply_2hv;
  static constexpr auto lanhe = qbr_lapack_ps_avx2_xzlanhe;
};

}  // namespace qbr::lapack
