/* Convolutions and correlations: the kernels below qbr/convolution.h, which describes tasks, settings and statuses and
 * has the same functions. Programs link with -lqbr_avx2.
 *
 * A task may be made here and run there, or the other way round. Names in capitals hand over to the core library.
 */
#ifndef QBR_KERNELS_CONVOLUTION_H
#define QBR_KERNELS_CONVOLUTION_H

#include "../convolution.h"

/* Makes a task; the second one with an x that stays the same, which is not copied */
QBR_API int QBR_CALL qbr_conv_avx2_newtask(qbr_conv_task** task, int kind, int tag, int mode, int data_type,
                                           int precision, int rank, const int* x_shape, const int* y_shape,
                                           const int* z_shape);
QBR_API int QBR_CALL qbr_conv_avx2_newtaskx(qbr_conv_task** task, int kind, int tag, int mode, int data_type,
                                            int precision, int rank, const int* x_shape, const int* y_shape,
                                            const int* z_shape, const void* x, const int* x_stride);
/* Changes a setting; copies a task; releases one */
QBR_API int QBR_CALL qbr_conv_avx2_edittask(qbr_conv_task* task, int setting, const int* value);
QBR_API int QBR_CALL qbr_conv_avx2_copytask(qbr_conv_task** copy, const qbr_conv_task* task);
QBR_API int QBR_CALL qbr_conv_avx2_deletetask(qbr_conv_task** task);
/* z := x * y; the second one for tasks that have their x */
QBR_API int QBR_CALL qbr_conv_avx2_exec(qbr_conv_task* task, const void* x, const int* x_stride, const void* y,
                                        const int* y_stride, void* z, const int* z_stride);
QBR_API int QBR_CALL qbr_conv_avx2_execx(qbr_conv_task* task, const void* y, const int* y_stride, void* z,
                                         const int* z_stride);
/* The core library's functions */
QBR_API int QBR_CALL qbr_conv_avx2_NewTask(qbr_conv_task** task, int kind, int tag, int mode, int data_type,
                                           int precision, int rank, const int* x_shape, const int* y_shape,
                                           const int* z_shape);
QBR_API int QBR_CALL qbr_conv_avx2_NewTaskX(qbr_conv_task** task, int kind, int tag, int mode, int data_type,
                                            int precision, int rank, const int* x_shape, const int* y_shape,
                                            const int* z_shape, const void* x, const int* x_stride);
QBR_API int QBR_CALL qbr_conv_avx2_EditTask(qbr_conv_task* task, int setting, const int* value);
QBR_API int QBR_CALL qbr_conv_avx2_CopyTask(qbr_conv_task** copy, const qbr_conv_task* task);
QBR_API int QBR_CALL qbr_conv_avx2_DeleteTask(qbr_conv_task** task);
QBR_API int QBR_CALL qbr_conv_avx2_Exec(qbr_conv_task* task, const void* x, const int* x_stride, const void* y,
                                        const int* y_stride, void* z, const int* z_stride);
QBR_API int QBR_CALL qbr_conv_avx2_ExecX(qbr_conv_task* task, const void* y, const int* y_stride, void* z,
                                         const int* z_stride);

#endif
