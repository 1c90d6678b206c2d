/* Convolutions and correlations of 1 to 7 dimensions. A task describes one and runs it as often as you like:
 *
 *   qbr_conv_task *task = NULL;
 *   const int nx = 3, ny = 1000, nz = 1002;
 *   qbr_conv_newtask(&task, QBR_CONV_CONVOLUTION, 0, QBR_CONV_QUICKEST, QBR_CONV_REAL, QBR_CONV_DOUBLE, 1, &nx, &ny,
 *                    &nz);
 *   status = qbr_conv_exec(task, x, NULL, y, NULL, z, NULL);
 *   qbr_conv_deletetask(&task);
 *
 *   convolution  z[k] = sum of x[i] * y[t - i]
 *   correlation  z[k] = sum of x[i] * y[t + i],  t = start + k * decimation in each dimension,
 *
 * over all i for which both elements exist. Complex elements are not conjugated. A convolution starts at 0 and a
 * correlation at 1 - x_shape unless the task says otherwise. From there x_shape + y_shape - 1 sums exist, and z must
 * not reach beyond them. With START {1, 1} an image that 3 by 3 numbers blur keeps its shape.
 *
 * Shapes and strides have an entry for each dimension, that of neighbouring elements first (other than in dft.h). Null
 * strides: no gaps. A negative one stores its dimension backwards, from the same lowest address on. z may lie where x
 * or y does. A task keeps copies of shapes and strides, but of x only its address. A run with transforms leaves their
 * tables in it, up to twice as large as the arrays. It serves one thread at a time.
 */
#ifndef QBR_CONVOLUTION_H
#define QBR_CONVOLUTION_H

#include "types.h"

typedef struct qbr_conv_task qbr_conv_task;

enum { QBR_CONV_CONVOLUTION = 1, QBR_CONV_CORRELATION = 2 }; /* kind */
/* Mode: `quickest` chooses between the others, and all of them sum short lines directly */
enum { QBR_CONV_QUICKEST = 0, QBR_CONV_DIRECTLY = 1, QBR_CONV_WITH_TRANSFORMS = 2 };
enum { QBR_CONV_REAL = 1, QBR_CONV_COMPLEX = 2 }; /* data_type */
enum { QBR_CONV_FLOAT = 1, QBR_CONV_DOUBLE = 2 }; /* precision */

/* What can be changed in a task */
enum {
  QBR_CONV_MODE = 3,
  QBR_CONV_START = 5, /* an entry for each dimension, like the next one */
  QBR_CONV_DECIMATION = 6,
  QBR_CONV_ARITHMETIC = 9 /* the precision in which it computes */
};

/* Every function returns a status. Shapes and starts are checked by the run; one that fails leaves its status in the
 * task, which can then only be deleted. */
enum {
  QBR_CONV_DONE = 0,
  QBR_CONV_NO_RECORD = -4, /* no memory for a task */
  QBR_CONV_NULL_ARGUMENT = -5,
  QBR_CONV_MIXED_PRECISIONS = -2000, /* double elements of one dimension in single arithmetic */
  QBR_CONV_NO_MEMORY = -2001,
  QBR_CONV_UNKNOWN_SETTING = -2211,
  QBR_CONV_FIXED_SETTING = -2212,
  QBR_CONV_COPY_FAILED = -2230,
  QBR_CONV_DELETION_FAILED = -2240,
  QBR_CONV_WRONG_RANK = -2301,
  QBR_CONV_WRONG_START = -2302,
  QBR_CONV_WRONG_END = -2303, /* z reaches beyond the last sum, or a decimation is below 1 */
  QBR_CONV_WRONG_X_LENGTH = -2311,
  QBR_CONV_WRONG_Y_LENGTH = -2312,
  QBR_CONV_WRONG_Z_LENGTH = -2313,
  QBR_CONV_WRONG_Z_STRIDE = -2323,
  QBR_CONV_NO_X = -2331,
  QBR_CONV_NO_Y = -2332,
  QBR_CONV_NO_Z = -2333,
  QBR_CONV_TRANSFORM_FAILED = -2800
};

/* `tag` is not used. */
QBR_API int QBR_CALL qbr_conv_newtask(qbr_conv_task** task, int kind, int tag, int mode, int data_type, int precision,
                                      int rank, const int* x_shape, const int* y_shape, const int* z_shape);
QBR_API int QBR_CALL qbr_conv_exec(qbr_conv_task* task, const void* x, const int* x_stride, const void* y,
                                   const int* y_stride, void* z, const int* z_stride);
/* The same for an x that stays where it is, with the same values. */
QBR_API int QBR_CALL qbr_conv_newtaskx(qbr_conv_task** task, int kind, int tag, int mode, int data_type, int precision,
                                       int rank, const int* x_shape, const int* y_shape, const int* z_shape,
                                       const void* x, const int* x_stride);
QBR_API int QBR_CALL qbr_conv_execx(qbr_conv_task* task, const void* y, const int* y_stride, void* z,
                                    const int* z_stride);

QBR_API int QBR_CALL qbr_conv_edittask(qbr_conv_task* task, int setting, const int* value);
QBR_API int QBR_CALL qbr_conv_copytask(qbr_conv_task** copy, const qbr_conv_task* task);
QBR_API int QBR_CALL qbr_conv_deletetask(qbr_conv_task** task);

#endif
