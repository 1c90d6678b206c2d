/* What programs may ask of the library itself, or do in its place.
 *
 * Large work is shared among threads, as many as there are processors, up to 16: products, solves and LU factors of
 * dense matrices, transforms, convolutions, Poisson problems, sparse matrices and copies. To have fewer, set the
 * environment variable QBR_THREADS before the first call. Results have the same bits with any number.
 */
#ifndef QBR_SERVICES_H
#define QBR_SERVICES_H

#include "types.h"

/* 7 where the library works, on processors with AVX2 and FMA; elsewhere 0. There the first call of another routine ends
 * the process with a message. */
QBR_API int QBR_CALL qbr_serv_cpu_detect(void);

/* Routines that find an illegal argument call this with its position, from 1 on, and return. It writes a line to
 * stderr. On Linux a program that has a function of this name gets the call instead. */
QBR_API void QBR_CALL qbr_serv_xerbla(const char* routine, const int* position, int length);

#endif
