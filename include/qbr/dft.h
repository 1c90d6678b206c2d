/* Fourier transforms of 1 to 7 dimensions.
 *
 *   void *t;
 *   const int lengths[] = {480, 640};             480 rows of 640 complex numbers
 *   qbr_dft_dfticreatedescriptor_d_md(&t, QBR_DFT_COMPLEX, 2, lengths);
 *   qbr_dft_dftisetvalue(t, QBR_DFT_BACKWARD_SCALE, 1 / (480.0 * 640));
 *   qbr_dft_dfticommitdescriptor(t);              after the last setting, before the first transform
 *   qbr_dft_dfticomputeforward(t, image);         in place
 *   qbr_dft_dfticomputebackward(t, image);
 *   qbr_dft_dftifreedescriptor(&t);
 *
 * Forward is z[k] = forward scale * sum of x[j] exp(-2 pi i j k / n), backward has the other sign. Every function
 * returns a status. A committed descriptor may transform in several threads at once; everything else needs it for
 * itself.
 *
 * Real data have n/2 + 1 complex results R0, R1 + i I1 ..; the others are their conjugates:
 *
 *   qbr_dft_dfticreatedescriptor_d_md(&t, QBR_DFT_REAL, 1, &n);
 *   qbr_dft_dftisetvalue(t, QBR_DFT_HALF_SPECTRUM, QBR_DFT_COMPLEX_VALUES);
 *   qbr_dft_dftisetvalue(t, QBR_DFT_PLACEMENT, QBR_DFT_OUT_OF_PLACE);
 *   qbr_dft_dfticommitdescriptor(t);
 *   qbr_dft_dfticomputeforward(t, signal, spectrum);
 *
 * Without PLACEMENT a call works in its first array alone and leaves a second one as it was. The first then needs room
 * for n + 2 numbers: what lies behind n is overwritten, too.
 *
 * Several rows of them begin n, not n/2 + 1, complex values apart in the spectrum: for 480 rows of 640 numbers it takes
 * 479 * 640 + 321 of them, unless output steps {0, 321, 1} say otherwise. In place, steps and distances must lead to
 * the same places on both sides, like {0, 642, 1} and {0, 321, 1}. They belong to what a call reads and writes: for the
 * way back exchange both and commit again.
 */
#ifndef QBR_DFT_H
#define QBR_DFT_H

#include "types.h"

/* Status */
enum {
  QBR_DFT_DONE = 0,
  QBR_DFT_NO_MEMORY = 1,
  QBR_DFT_INCONSISTENT = 3, /* an argument or a setting that makes no sense, or no commit after the last setting */
  QBR_DFT_UNSUPPORTED = 6,
  QBR_DFT_INTERNAL = 7,
  QBR_DFT_TOO_LONG = 9
};
/* Domain: what is transformed forward */
enum { QBR_DFT_COMPLEX = 32, QBR_DFT_REAL = 33 };

/* What can be set, with the type of its value. No compiler checks that: a scale of 1 must be written 1.0. */
enum {
  QBR_DFT_FORWARD_SCALE = 4, /* double: 1.0 unless it is set */
  QBR_DFT_BACKWARD_SCALE = 5,
  QBR_DFT_HALF_SPECTRUM = 10,   /* int, of real data: PACKED_REALS (as at first; 1 or 2 dimensions) or COMPLEX_VALUES */
  QBR_DFT_PLACEMENT = 11,       /* int: IN_PLACE (as at first) or OUT_OF_PLACE */
  QBR_DFT_PACKING = 21,         /* int, of packed reals: CCS (as at first), PACK, PERM */
  QBR_DFT_USER_THREADS = 26,    /* int: how many threads of the program will share the descriptor */
  QBR_DFT_TRANSFORMS = 101,     /* int: how many a call does. More than 1 need distances. */
  QBR_DFT_INPUT_DISTANCE = 102, /* int: elements from the start of one transform to that of the next */
  QBR_DFT_OUTPUT_DISTANCE = 103,
  QBR_DFT_INPUT_STEPS = 104, /* const int *: an offset, then for each length the elements between neighbours */
  QBR_DFT_OUTPUT_STEPS = 105,
  QBR_DFT_THREAD_LIMIT = 106,   /* int: for one call; 0 sets none */
  QBR_DFT_COMPLEX_STORAGE = 107 /* int, of complex data: COMPLEX_VALUES (as at first) or SEPARATE_ARRAYS */
};
/* In planes of packed reals the columns of R0 and R(n/2) are half spectra, too, and packed alike. CCS needs room for
 * two more lines there, and steps like {0, n + 2, 1}. */
enum {
  QBR_DFT_COMPLEX_VALUES = 39,
  QBR_DFT_PACKED_REALS = 40,
  QBR_DFT_SEPARATE_ARRAYS = 42,
  QBR_DFT_IN_PLACE = 43,
  QBR_DFT_OUT_OF_PLACE = 44,
  QBR_DFT_CCS = 54,  /* R0 0 R1 I1 ..: a line needs room for n + 2 numbers, in place, too */
  QBR_DFT_PACK = 55, /* R0 R1 I1 .. */
  QBR_DFT_PERM = 56  /* R0 R(n/2) R1 I1 .. */
};

/* s transforms floats, d doubles. Of the lengths, the last one is that of neighbours. */
QBR_API int QBR_CALL qbr_dft_dfticreatedescriptor_s_md(void** handle, int domain, int rank, const int* lengths);
QBR_API int QBR_CALL qbr_dft_dfticreatedescriptor_d_md(void** handle, int domain, int rank, const int* lengths);
QBR_API int QBR_CALL qbr_dft_dftisetvalue(void* handle, int setting, ...);
/* INCONSISTENT: several transforms lack distances, or half spectra lack steps and distances that fit. Where only packed
 * results elsewhere lack room, the forward call says so. */
QBR_API int QBR_CALL qbr_dft_dfticommitdescriptor(void* handle);
/* The arrays that the settings ask for: (data), (in, out), or separate ones (re, im), (re, im, out_re, out_im). */
QBR_API int QBR_CALL qbr_dft_dfticomputeforward(void* handle, void* in, ...);
QBR_API int QBR_CALL qbr_dft_dfticomputebackward(void* handle, void* in, ...);
QBR_API int QBR_CALL qbr_dft_dftifreedescriptor(void** handle);
/* Not 0 if the status is that error. */
QBR_API int QBR_CALL qbr_dft_dftierrorclass(int status, int error);
/* Writes what a status means: at most `size` bytes, with the zero at their end. */
QBR_API int QBR_CALL qbr_dft_dfti_error_message_external(char* text, int size, const int* status);

/* The same for lines in place, with every argument by address. `precision` and `dimension` are not read, and only
 * settings with an int can be set. Unless PACKING says otherwise, n reals need room for n + 2 here, too. */
QBR_API int QBR_CALL qbr_dft_dfti_create_descriptor_s_1d(void** handle, const void* precision, const int* domain,
                                                         const int* dimension, const int* length);
QBR_API int QBR_CALL qbr_dft_dfti_create_descriptor_d_1d(void** handle, const void* precision, const int* domain,
                                                         const int* dimension, const int* length);
QBR_API int QBR_CALL qbr_dft_dfti_set_value_intval(void** handle, const int* setting, const int* value);
QBR_API int QBR_CALL qbr_dft_dfti_commit_descriptor_external(void** handle);
QBR_API int QBR_CALL qbr_dft_dfti_compute_forward_s(void** handle, float* data);
QBR_API int QBR_CALL qbr_dft_dfti_compute_forward_d(void** handle, double* data);
QBR_API int QBR_CALL qbr_dft_dfti_compute_backward_s(void** handle, float* data);
QBR_API int QBR_CALL qbr_dft_dfti_compute_backward_d(void** handle, double* data);
QBR_API int QBR_CALL qbr_dft_dfti_free_descriptor_external(void** handle);

#endif
