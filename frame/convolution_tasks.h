// The functions for tasks: convolutions and correlations that are described once and run often. Both modules have them.
//
//   convolution  z[k] = sum of x[i] * y[t - i]
//   correlation  z[k] = sum of x[i] * y[t + i],  t = start + k * decimation in each dimension,
//
// over all i for which both elements exist. Complex elements are not conjugated. A convolution starts at 0 and a
// correlation at 1 - x_shape unless the task says otherwise.
#pragma once

#include "frame/export.h"

struct conv_task;

namespace qbr::conv {

constexpr int most_dimensions = 7;

enum kind { convolution = 1, correlation = 2 };
// `quickest` chooses between the other two, and all of them sum short lines directly. With `directly`, z must lie apart
// from x and y.
enum mode { quickest = 0, directly = 1, with_transforms = 2 };
enum data_type { real = 1, complex_numbers = 2 };
enum precision { single = 1, twice = 2 };

// What can be changed in a task. Start and decimation are arrays with an entry for each dimension.
enum setting { mode_setting = 3, extra_setting = 4, start_setting = 5, decimation_setting = 6, arithmetic_setting = 9 };

// A run that fails leaves its status in the task, which can then only be deleted.
enum status {
  done,
  no_record = -4,  // no memory for it
  null_argument = -5,
  mixed_precisions = -2000,  // double elements of one dimension in single arithmetic
  no_memory = -2001,
  unknown_setting = -2211,
  fixed_setting = -2212,
  copy_failed = -2230,
  deletion_failed = -2240,
  wrong_rank = -2301,
  wrong_start = -2302,
  wrong_end = -2303,  // or decimation
  wrong_x_length = -2311,
  wrong_y_length = -2312,
  wrong_z_length = -2313,
  wrong_z_stride = -2323,
  no_x = -2331,
  no_y = -2332,
  no_z = -2333,
  transform_failed = -2800
};

}  // namespace qbr::conv

// Shapes and strides have an entry for each dimension, that of neighbouring elements first. Null strides: no gaps. A
// negative one stores its dimension backwards, from the same lowest address on. All functions return a status.
//
// M(name, its second exported name, parameters, arguments)
#define QBR_FOR_EACH_TASK_FUNCTION(M)                                                                            \
  M(newtask, NewTask,                                                                                            \
    (conv_task * *task, int kind, int tag, int mode, int data_type, int precision, int rank, const int* x_shape, \
     const int* y_shape, const int* z_shape),                                                                    \
    (task, kind, tag, mode, data_type, precision, rank, x_shape, y_shape, z_shape))                              \
  /* With an x that stays the same. It is not copied. */                                                         \
  M(newtaskx, NewTaskX,                                                                                          \
    (conv_task * *task, int kind, int tag, int mode, int data_type, int precision, int rank, const int* x_shape, \
     const int* y_shape, const int* z_shape, const void* x, const int* x_stride),                                \
    (task, kind, tag, mode, data_type, precision, rank, x_shape, y_shape, z_shape, x, x_stride))                 \
  M(edittask, EditTask, (conv_task * task, int setting, const int* value), (task, setting, value))               \
  M(copytask, CopyTask, (conv_task * *copy, const conv_task* task), (copy, task))                                \
  M(deletetask, DeleteTask, (conv_task * *task), (task))                                                         \
  M(exec, Exec,                                                                                                  \
    (conv_task * task, const void* x, const int* x_stride, const void* y, const int* y_stride, void* z,          \
     const int* z_stride),                                                                                       \
    (task, x, x_stride, y, y_stride, z, z_stride))                                                               \
  M(execx, ExecX, (conv_task * task, const void* y, const int* y_stride, void* z, const int* z_stride),          \
    (task, y, y_stride, z, z_stride))
