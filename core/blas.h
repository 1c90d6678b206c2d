// Every routine of qbr/blas.h, with its kernel and what is checked.
#pragma once

#include "frame/public.h"

// One line for each routine: its kernel, its name's middle, its parameters and how they are handed on.
// M(result, public name, kernel name, parameters, arguments, what must hold for them, in the order of the checks)
#define QBR_BLAS_OF_EACH_ELEMENT(M, p, T)                                                                              \
  M(void, p##swap, x##p##swap, (const int* n, T* x, const int* incx, T* y, const int* incy), (n, x, incx, y, incy))    \
  M(void, p##copy, x##p##copy, (const int* n, const T* x, const int* incx, T* y, const int* incy),                     \
    (n, x, incx, y, incy))                                                                                             \
  M(void, p##scal, x##p##scal, (const int* n, const T* alpha, T* x, const int* incx), (n, alpha, x, incx),             \
    step_forward(incx))                                                                                                \
  M(void, p##axpy, x##p##axpy, (const int* n, const T* alpha, const T* x, const int* incx, T* y, const int* incy),     \
    (n, alpha, x, incx, y, incy))                                                                                      \
  M(void, p##axpby, x##p##axpby,                                                                                       \
    (const int* n, const T* alpha, const T* x, const int* incx, const T* beta, T* y, const int* incy),                 \
    (n, alpha, x, incx, beta, y, incy))                                                                                \
  M(int, i##p##amax, xi##p##amax, (const int* n, const T* x, const int* incx), (n, x, incx))                           \
  M(int, i##p##amin, xi##p##amin, (const int* n, const T* x, const int* incx), (n, x, incx))                           \
  M(void, p##axpyi, p##axpyi, (const int* n, const T* alpha, const T* x, const int* places, T* y),                     \
    (n, alpha, x, places, y))                                                                                          \
  M(void, p##gthr, p##gthr, (const int* n, const T* y, T* x, const int* places), (n, y, x, places))                    \
  M(void, p##gthrz, p##gthrz, (const int* n, T* y, T* x, const int* places), (n, y, x, places))                        \
  M(void, p##sctr, p##sctr, (const int* n, const T* x, const int* places, T* y), (n, x, places, y))                    \
  M(void, p##gemv, x##p##gemv,                                                                                         \
    (const char* trans, const int* m, const int* n, const T* alpha, const T* a, const int* lda, const T* x,            \
     const int* incx, const T* beta, T* y, const int* incy),                                                           \
    (trans, m, n, alpha, a, lda, x, incx, beta, y, incy), letter(1, trans, "NTC"), size(2, m), size(3, n),             \
    rows(6, lda, *m), step(8, incx), step(11, incy))                                                                   \
  M(void, p##gbmv, p##gbmv,                                                                                            \
    (const char* trans, const int* m, const int* n, const int* kl, const int* ku, const T* alpha, const T* a,          \
     const int* lda, const T* x, const int* incx, const T* beta, T* y, const int* incy),                               \
    (trans, m, n, kl, ku, alpha, a, lda, x, incx, beta, y, incy), letter(1, trans, "NTC"), size(2, m), size(3, n),     \
    size(4, kl), size(5, ku), rows(8, lda, int64_t(1) + *kl + *ku), step(10, incx), step(13, incy))                    \
  QBR_BLAS_FULL_TRIANGLE(M, p##trmv, T)                                                                                \
  QBR_BLAS_FULL_TRIANGLE(M, p##trsv, T)                                                                                \
  QBR_BLAS_BAND_TRIANGLE(M, p##tbmv, T)                                                                                \
  QBR_BLAS_BAND_TRIANGLE(M, p##tbsv, T)                                                                                \
  QBR_BLAS_PACKED_TRIANGLE(M, p##tpmv, T)                                                                              \
  QBR_BLAS_PACKED_TRIANGLE(M, p##tpsv, T)                                                                              \
  QBR_BLAS_MATRIX_TRIANGLE(M, p##trmm, T)                                                                              \
  QBR_BLAS_MATRIX_TRIANGLE(M, p##trsm, T)                                                                              \
  QBR_BLAS_SYMMETRIC_MATRIX(M, p##symm, T)                                                                             \
  M(void, p##gemmt, x##p##gemmt,                                                                                       \
    (const char* uplo, const char* transa, const char* transb, const int* n, const int* k, const T* alpha, const T* a, \
     const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc),                                 \
    (uplo, transa, transb, n, k, alpha, a, lda, b, ldb, beta, c, ldc), letter(1, uplo, "UL"),                          \
    letter(2, transa, "NTC"), letter(3, transb, "NTC"), size(4, n), size(5, k),                                        \
    rows(8, lda, is_letter(transa, 'N') ? *n : *k), rows(10, ldb, is_letter(transb, 'N') ? *k : *n),                   \
    rows(13, ldc, *n))                                                                                                 \
  M(void, p##gemm, x##p##gemm,                                                                                         \
    (const char* transa, const char* transb, const int* m, const int* n, const int* k, const T* alpha, const T* a,     \
     const int* lda, const T* b, const int* ldb, const T* beta, T* c, const int* ldc),                                 \
    (transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc), letter(1, transa, "NTC"),                          \
    letter(2, transb, "NTC"), size(3, m), size(4, n), size(5, k), rows(8, lda, is_letter(transa, 'N') ? *m : *k),      \
    rows(10, ldb, is_letter(transb, 'N') ? *k : *n), rows(13, ldc, *m))

// Triangles stored in a full matrix, for trmv and trsv. Positions count the public parameters from
// 1, so lda is 6 and incx is 8; a new parameter in front would shift them. All conditions are
// computed before the first one is judged: n, lda and incx are read even if uplo is illegal, so
// they must point somewhere. With n = 100 and lda = 80, complain gets position 6. With n = 0 an
// lda of 0 is still refused, as rows also asks for more than 0. A negative incx is legal, only 0
// is not.
#define QBR_BLAS_FULL_TRIANGLE(M, name, T)                                                                          \
  M(void, name, x##name,                                                                                            \
    (const char* uplo, const char* trans, const char* diag, const int* n, const T* a, const int* lda, T* x,         \
     const int* incx),                                                                                              \
    (uplo, trans, diag, n, a, lda, x, incx), letter(1, uplo, "UL"), letter(2, trans, "NTC"), letter(3, diag, "UN"), \
    size(4, n), rows(6, lda, *n), step(8, incx))
// For trmm and trsm. The triangle stands left or right of B, so its order is m or n and the least
// lda depends on side: with m = 3 and n = 500 it is 3 for L and 500 for R, while ldb needs 3 both
// times. An illegal side also selects n here, but position 1 is judged before 9 and is the one
// reported. Keep m and n as the first two numbers after the letters: area in blas.cpp skips the
// letters and multiplies the next two when it decides whether threads share the work.
#define QBR_BLAS_MATRIX_TRIANGLE(M, name, T)                                                               \
  M(void, name, x##name,                                                                                   \
    (const char* side, const char* uplo, const char* transa, const char* diag, const int* m, const int* n, \
     const T* alpha, const T* a, const int* lda, T* b, const int* ldb),                                    \
    (side, uplo, transa, diag, m, n, alpha, a, lda, b, ldb), letter(1, side, "LR"), letter(2, uplo, "UL"), \
    letter(3, transa, "NTC"), letter(4, diag, "UN"), size(5, m), size(6, n),                               \
    rows(9, lda, is_letter(side, 'L') ? *m : *n), rows(11, ldb, *m))
// For symm of all four element types and hemm of the complex ones; the conditions are the same,
// only the names differ. There is no letter for a transposition or a diagonal, so the sizes are at
// 3 and 4, not at 5 and 6 as in trmm. A is square, of order m on the left and n on the right,
// whereas B and C are both m by n, so ldb and ldc are compared with m whatever side says. With
// side R, m = 200, n = 50, lda = 50, ldb = 200 and ldc = 100, the first two lengths pass and
// position 12 is reported.
#define QBR_BLAS_SYMMETRIC_MATRIX(M, name, T)                                                                          \
  M(void, name, x##name,                                                                                               \
    (const char* side, const char* uplo, const int* m, const int* n, const T* alpha, const T* a, const int* lda,       \
     const T* b, const int* ldb, const T* beta, T* c, const int* ldc),                                                 \
    (side, uplo, m, n, alpha, a, lda, b, ldb, beta, c, ldc), letter(1, side, "LR"), letter(2, uplo, "UL"), size(3, m), \
    size(4, n), rows(7, lda, is_letter(side, 'L') ? *m : *n), rows(9, ldb, *m), rows(12, ldc, *m))
// A and B are their factors' types, `letters` the transpositions that make sense.
#define QBR_BLAS_RANK_K(M, one, two, T, A, B, letters)                                                              \
  M(void, one, x##one,                                                                                              \
    (const char* uplo, const char* trans, const int* n, const int* k, const A* alpha, const T* a, const int* lda,   \
     const B* beta, T* c, const int* ldc),                                                                          \
    (uplo, trans, n, k, alpha, a, lda, beta, c, ldc), letter(1, uplo, "UL"), letter(2, trans, letters), size(3, n), \
    size(4, k), rows(7, lda, is_letter(trans, 'N') ? *n : *k), rows(10, ldc, *n))                                   \
  M(void, two, x##two,                                                                                              \
    (const char* uplo, const char* trans, const int* n, const int* k, const T* alpha, const T* a, const int* lda,   \
     const T* b, const int* ldb, const B* beta, T* c, const int* ldc),                                              \
    (uplo, trans, n, k, alpha, a, lda, b, ldb, beta, c, ldc), letter(1, uplo, "UL"), letter(2, trans, letters),     \
    size(3, n), size(4, k), rows(7, lda, is_letter(trans, 'N') ? *n : *k),                                          \
    rows(9, ldb, is_letter(trans, 'N') ? *n : *k), rows(12, ldc, *n))
// For tbmv and tbsv. A triangle with k diagonals beside the main one is kept in k + 1 rows, so lda
// is compared with that and not with n: n = 1000 and k = 2 need an lda of 3. The sum is made in 64
// bits, because k = 2147483647 would overflow an int; as it is, the least becomes 2147483648,
// which no int reaches, and position 7 is reported. A k of -5 gives a least of -4, which any
// positive lda meets, so size(5, k) is what catches it. The kernels' names have no x in front.
#define QBR_BLAS_BAND_TRIANGLE(M, name, T)                                                                             \
  M(void, name, name,                                                                                                  \
    (const char* uplo, const char* trans, const char* diag, const int* n, const int* k, const T* a, const int* lda,    \
     T* x, const int* incx),                                                                                           \
    (uplo, trans, diag, n, k, a, lda, x, incx), letter(1, uplo, "UL"), letter(2, trans, "NTC"), letter(3, diag, "UN"), \
    size(4, n), size(5, k), rows(7, lda, int64_t(1) + *k), step(9, incx))
// For tpmv and tpsv. Packed columns follow each other without gaps, n (n + 1) / 2 elements in all,
// so n = 4 takes 10. That is why there is no lda, and no argument from which too short an array
// could be noticed. The position of incx is 7 here, against 8 for a full triangle and 9 for a
// band; it has to follow the parameter list, since complain passes it on unchanged. An n of 0 is
// legal and still reaches the kernel, which has no x in its name.
#define QBR_BLAS_PACKED_TRIANGLE(M, name, T)                                                                   \
  M(void, name, name,                                                                                          \
    (const char* uplo, const char* trans, const char* diag, const int* n, const T* a, T* x, const int* incx),  \
    (uplo, trans, diag, n, a, x, incx), letter(1, uplo, "UL"), letter(2, trans, "NTC"), letter(3, diag, "UN"), \
    size(4, n), step(7, incx))
// For ger of real and geru and gerc of complex elements. Without letters the sizes come first, at
// 1 and 2. x runs along the m rows and y along the n columns, so only m limits lda: m = 10, n =
// 1000 and lda = 10 are legal. Just the first condition that fails is reported: with m = -1 and
// incx = 0 that is position 1, and the routine returns without calling its kernel. These routines
// may be shared among threads, and area in blas.cpp then takes the product of m and n, here 10000,
// as their size.
#define QBR_BLAS_RANK_ONE(M, name, T)                                                                            \
  M(void, name, x##name,                                                                                         \
    (const int* m, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a, \
     const int* lda),                                                                                            \
    (m, n, alpha, x, incx, y, incy, a, lda), size(1, m), size(2, n), step(5, incx), step(7, incy), rows(9, lda, *m))
// Products with a symmetric or Hermitian matrix
#define QBR_BLAS_SYMMETRIC_PRODUCTS(M, full, kernel, band, packed, T)                                              \
  M(void, full, kernel,                                                                                            \
    (const char* uplo, const int* n, const T* alpha, const T* a, const int* lda, const T* x, const int* incx,      \
     const T* beta, T* y, const int* incy),                                                                        \
    (uplo, n, alpha, a, lda, x, incx, beta, y, incy), letter(1, uplo, "UL"), size(2, n), rows(5, lda, *n),         \
    step(7, incx), step(10, incy))                                                                                 \
  M(void, band, band,                                                                                              \
    (const char* uplo, const int* n, const int* k, const T* alpha, const T* a, const int* lda, const T* x,         \
     const int* incx, const T* beta, T* y, const int* incy),                                                       \
    (uplo, n, k, alpha, a, lda, x, incx, beta, y, incy), letter(1, uplo, "UL"), size(2, n), size(3, k),            \
    rows(6, lda, int64_t(1) + *k), step(8, incx), step(11, incy))                                                  \
  M(void, packed, packed,                                                                                          \
    (const char* uplo, const int* n, const T* alpha, const T* a, const T* x, const int* incx, const T* beta, T* y, \
     const int* incy),                                                                                             \
    (uplo, n, alpha, a, x, incx, beta, y, incy), letter(1, uplo, "UL"), size(2, n), step(6, incx), step(9, incy))
// Four routines from one set of names: the 2 for the update with two vectors is pasted on here, so
// ssyr with kernel xssyr also gives ssyr2 with xssyr2. Pass the names without it. The factor is an
// R for one vector and a T for two. This matters for her and hpr: x times its conjugate transpose
// stays Hermitian only under a real factor, while the form with two vectors adds the conjugate
// transpose of its first term and so allows a complex one. y and incy stand before a, which moves
// lda from 7 to 9. Packed forms have no lda.
#define QBR_BLAS_TRIANGLE_UPDATES(M, full, kernel, packed, T, R)                                                      \
  M(void, full, kernel,                                                                                               \
    (const char* uplo, const int* n, const R* alpha, const T* x, const int* incx, T* a, const int* lda),              \
    (uplo, n, alpha, x, incx, a, lda), letter(1, uplo, "UL"), size(2, n), step(5, incx), rows(7, lda, *n))            \
  M(void, full##2, kernel##2,                                                                                         \
    (const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a,  \
     const int* lda),                                                                                                 \
    (uplo, n, alpha, x, incx, y, incy, a, lda), letter(1, uplo, "UL"), size(2, n), step(5, incx), step(7, incy),      \
    rows(9, lda, *n))                                                                                                 \
  M(void, packed, packed, (const char* uplo, const int* n, const R* alpha, const T* x, const int* incx, T* a),        \
    (uplo, n, alpha, x, incx, a), letter(1, uplo, "UL"), size(2, n), step(5, incx))                                   \
  M(void, packed##2, packed##2,                                                                                       \
    (const char* uplo, const int* n, const T* alpha, const T* x, const int* incx, const T* y, const int* incy, T* a), \
    (uplo, n, alpha, x, incx, y, incy, a), letter(1, uplo, "UL"), size(2, n), step(5, incx), step(7, incy))
// Routines with real results or factors: `name` is their letters, s for single, sc for single complex.
#define QBR_BLAS_SUMS(M, name, T, R)                                                                             \
  M(R, name##asum, x##name##asum, (const int* n, const T* x, const int* incx), (n, x, incx), step_forward(incx)) \
  M(R, name##nrm2, x##name##nrm2, (const int* n, const T* x, const int* incx), (n, x, incx))
// No conditions follow the arguments, so legal gets the name alone; its fold over nothing is true,
// the position stays 0 and the kernel is called. An n of 0 or less and an increment of 0 therefore
// arrive there and are the kernel's to deal with. The cosine is an R throughout, the sine has a
// type of its own: crot is made with a complex S, csrot with a real one, and srot with the same
// type for all three.
#define QBR_BLAS_ROTATION(M, name, T, R, S)                                                                    \
  M(void, name, x##name, (const int* n, T* x, const int* incx, T* y, const int* incy, const R* c, const S* s), \
    (n, x, incx, y, incy, c, s))
// What real elements have beyond QBR_BLAS_OF_EACH_ELEMENT. syrk and syr2k accept C besides T,
// because conjugation changes nothing in a real matrix. Some kernels have an x in front and
// others, such as those of sbmv and spmv, have none; FORWARD makes the looked-up name from this
// text, xssymv becoming qbr_blas_avx2_xssymv, so the spelling must be exact. An asum whose incx is
// 0 or less returns 0 and reports nothing, since step_forward has position -1. nrm2, dot and the
// rotations have no conditions and reach their kernels with any increment.
#define QBR_BLAS_REAL(M, p, R)                                                                               \
  QBR_BLAS_RANK_K(M, p##syrk, p##syr2k, R, R, R, "NTC")                                                      \
  QBR_BLAS_RANK_ONE(M, p##ger, R)                                                                            \
  QBR_BLAS_SYMMETRIC_PRODUCTS(M, p##symv, x##p##symv, p##sbmv, p##spmv, R)                                   \
  QBR_BLAS_TRIANGLE_UPDATES(M, p##syr, x##p##syr, p##spr, R, R)                                              \
  QBR_BLAS_SUMS(M, p, R, R)                                                                                  \
  QBR_BLAS_ROTATION(M, p##rot, R, R, R)                                                                      \
  M(void, p##rotm, x##p##rotm, (const int* n, R* x, const int* incx, R* y, const int* incy, const R* param), \
    (n, x, incx, y, incy, param))                                                                            \
  M(void, p##rotg, p##rotg, (R * a, R * b, R * c, R * s), (a, b, c, s))                                      \
  M(void, p##rotmg, p##rotmg, (R * d1, R * d2, R * x1, const R* y1, R* param), (d1, d2, x1, y1, param))      \
  M(R, p##dot, x##p##dot, (const int* n, const R* x, const int* incx, const R* y, const int* incy),          \
    (n, x, incx, y, incy))                                                                                   \
  M(R, p##doti, p##doti, (const int* n, const R* x, const int* places, const R* y), (n, x, places, y))       \
  M(void, p##roti, p##roti, (const int* n, R* x, const int* places, R* y, const R* c, const R* s),           \
    (n, x, places, y, c, s))
// The result goes through the pointer in front of n and the routine returns nothing. kind is
// pasted into the names: with p = z, u gives zdotu and zdotui, c gives zdotc and zdotci. Those
// ending in i take places where the others take increments, and their kernels have no x. Nothing
// is checked, and FORWARD does not write the result itself, so for n = 0 too it is up to the
// kernel. None of the overloads of area in blas.cpp begins with such a pointer; sharing these
// routines among threads would need a further one.
#define QBR_BLAS_COMPLEX_DOT(M, p, kind, T)                                                                        \
  M(void, p##dot##kind, x##p##dot##kind,                                                                           \
    (T * result, const int* n, const T* x, const int* incx, const T* y, const int* incy),                          \
    (result, n, x, incx, y, incy))                                                                                 \
  M(void, p##dot##kind##i, p##dot##kind##i, (T * result, const int* n, const T* x, const int* places, const T* y), \
    (result, n, x, places, y))
// p is the letter of the complex type and r that of its real one, joined in both orders: r##p
// where the result is real, as in scasum and dznrm2, p##r where a complex vector meets real
// factors, as in csrot and zdscal. syrk takes N and T, herk N and C, because the plain transpose
// gives a symmetric product and the conjugate one a Hermitian product; another letter is reported
// at position 2. herk has two real factors, her2k a complex alpha and a real beta. symm is not
// repeated here: QBR_BLAS_OF_EACH_ELEMENT has it, and a second line would define it twice.
#define QBR_BLAS_COMPLEX(M, p, r, T, R)                                                                          \
  QBR_BLAS_RANK_ONE(M, p##geru, T)                                                                               \
  QBR_BLAS_RANK_ONE(M, p##gerc, T)                                                                               \
  QBR_BLAS_SYMMETRIC_PRODUCTS(M, p##hemv, p##hemv, p##hbmv, p##hpmv, T)                                          \
  QBR_BLAS_TRIANGLE_UPDATES(M, p##her, p##her, p##hpr, T, R)                                                     \
  QBR_BLAS_SYMMETRIC_MATRIX(M, p##hemm, T)                                                                       \
  QBR_BLAS_RANK_K(M, p##syrk, p##syr2k, T, T, T, "NT")                                                           \
  QBR_BLAS_RANK_K(M, p##herk, p##her2k, T, R, R, "NC")                                                           \
  QBR_BLAS_COMPLEX_DOT(M, p, u, T)                                                                               \
  QBR_BLAS_COMPLEX_DOT(M, p, c, T)                                                                               \
  QBR_BLAS_SUMS(M, r##p, T, R)                                                                                   \
  QBR_BLAS_ROTATION(M, p##rot, T, R, T)                                                                          \
  QBR_BLAS_ROTATION(M, p##r##rot, T, R, R)                                                                       \
  M(void, p##rotg, p##rotg, (T * a, const T* b, R* c, T* s), (a, b, c, s))                                       \
  M(void, p##r##scal, x##p##r##scal, (const int* n, const R* alpha, T* x, const int* incx), (n, alpha, x, incx), \
    step_forward(incx))                                                                                          \
  M(R, r##cabs1, r##cabs1, (const T* x), (x))

// Calls M once for each routine, so with FORWARD a name listed twice would be defined twice. M
// needs five fixed parameters and a variable rest that may be empty: sswap passes 5 arguments,
// sgemm 13, as its 8 conditions follow. Parameter lists stay whole because their commas are inside
// parentheses. The last two are written out since their types fit no pattern above: dsdot takes
// float vectors and returns a double, sdsdot has an additional float at position 2, which moves x
// to 3, and returns a float. Neither has conditions.
#define QBR_FOR_EACH_BLAS_ROUTINE(M)                                                                         \
  QBR_BLAS_OF_EACH_ELEMENT(M, s, float)                                                                      \
  QBR_BLAS_OF_EACH_ELEMENT(M, d, double)                                                                     \
  QBR_BLAS_OF_EACH_ELEMENT(M, c, qbr::complex<float>)                                                        \
  QBR_BLAS_OF_EACH_ELEMENT(M, z, qbr::complex<double>)                                                       \
  QBR_BLAS_REAL(M, s, float)                                                                                 \
  QBR_BLAS_REAL(M, d, double)                                                                                \
  QBR_BLAS_COMPLEX(M, c, s, qbr::complex<float>, float)                                                      \
  QBR_BLAS_COMPLEX(M, z, d, qbr::complex<double>, double)                                                    \
  M(double, dsdot, xdsdot, (const int* n, const float* x, const int* incx, const float* y, const int* incy), \
    (n, x, incx, y, incy))                                                                                   \
  M(float, sdsdot, xsdsdot,                                                                                  \
    (const int* n, const float* start, const float* x, const int* incx, const float* y, const int* incy),    \
    (n, start, x, incx, y, incy))
