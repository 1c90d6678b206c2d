// The functions for tasks of qbr/convolution.h, and the values that they take. Both modules have them.
#pragma once

#include "frame/public.h"

namespace qbr::conv {

// Gives the public QBR_CONV_ constants short names and lists the task functions once, so that code
// for all of them can be generated from one place. The list at the end hands each function's two
// names, its parameters and the matching argument list to a macro M, which can then declare,
// define or forward it; parameters and arguments must be changed together. The limit of 7 is also
// the length of the arrays inside qbr_conv_task and qbr_conv_choices, which spell it as a number:
// raising it here alone would let a task of higher rank run past them.
constexpr int most_dimensions = 7;

enum kind { convolution = QBR_CONV_CONVOLUTION, correlation = QBR_CONV_CORRELATION };
// What a caller asks for. What proved the quickest is kept apart from it, in
// qbr_conv_choices::mode, where 0 means not known.
enum mode { quickest = QBR_CONV_QUICKEST, directly = QBR_CONV_DIRECTLY, with_transforms = QBR_CONV_WITH_TRANSFORMS };
enum data_type { real = QBR_CONV_REAL, complex_numbers = QBR_CONV_COMPLEX };
// Double precision is called twice because double is a keyword. The enums here are unscoped: their
// names share the namespace, and their values convert to the int parameters of the task functions.
enum precision { single = QBR_CONV_FLOAT, twice = QBR_CONV_DOUBLE };

// Values for the setting parameter of edittask, which gets the new value through a pointer.
// extra_setting is the only one written as a number, so it has to stay different from the public
// constants beside it.
enum setting {
  mode_setting = QBR_CONV_MODE,
  extra_setting = 4,
  start_setting = QBR_CONV_START,
  decimation_setting = QBR_CONV_DECIMATION,
  arithmetic_setting = QBR_CONV_ARITHMETIC
};

// The codes come from the public header, so the library and the programs that compare against them
// cannot drift apart. A task keeps one in its status word, where an earlier failure is not
// replaced by a later one.
enum status {
  done = QBR_CONV_DONE,
  no_record = QBR_CONV_NO_RECORD,
  null_argument = QBR_CONV_NULL_ARGUMENT,
  mixed_precisions = QBR_CONV_MIXED_PRECISIONS,
  no_memory = QBR_CONV_NO_MEMORY,
  unknown_setting = QBR_CONV_UNKNOWN_SETTING,
  fixed_setting = QBR_CONV_FIXED_SETTING,
  copy_failed = QBR_CONV_COPY_FAILED,
  deletion_failed = QBR_CONV_DELETION_FAILED,
  wrong_rank = QBR_CONV_WRONG_RANK,
  wrong_start = QBR_CONV_WRONG_START,
  wrong_end = QBR_CONV_WRONG_END,
  wrong_x_length = QBR_CONV_WRONG_X_LENGTH,
  wrong_y_length = QBR_CONV_WRONG_Y_LENGTH,
  wrong_z_length = QBR_CONV_WRONG_Z_LENGTH,
  wrong_z_stride = QBR_CONV_WRONG_Z_STRIDE,
  no_x = QBR_CONV_NO_X,
  no_y = QBR_CONV_NO_Y,
  no_z = QBR_CONV_NO_Z,
  transform_failed = QBR_CONV_TRANSFORM_FAILED
};

}  // namespace qbr::conv

// M(name, its second exported name, parameters, arguments)
#define QBR_FOR_EACH_TASK_FUNCTION(M)                                                                                \
  M(newtask, NewTask,                                                                                                \
    (qbr_conv_task * *task, int kind, int tag, int mode, int data_type, int precision, int rank, const int* x_shape, \
     const int* y_shape, const int* z_shape),                                                                        \
    (task, kind, tag, mode, data_type, precision, rank, x_shape, y_shape, z_shape))                                  \
  /* With an x that stays the same. It is not copied. */                                                             \
  M(newtaskx, NewTaskX,                                                                                              \
    (qbr_conv_task * *task, int kind, int tag, int mode, int data_type, int precision, int rank, const int* x_shape, \
     const int* y_shape, const int* z_shape, const void* x, const int* x_stride),                                    \
    (task, kind, tag, mode, data_type, precision, rank, x_shape, y_shape, z_shape, x, x_stride))                     \
  M(edittask, EditTask, (qbr_conv_task * task, int setting, const int* value), (task, setting, value))               \
  M(copytask, CopyTask, (qbr_conv_task * *copy, const qbr_conv_task* task), (copy, task))                            \
  M(deletetask, DeleteTask, (qbr_conv_task * *task), (task))                                                         \
  M(exec, Exec,                                                                                                      \
    (qbr_conv_task * task, const void* x, const int* x_stride, const void* y, const int* y_stride, void* z,          \
     const int* z_stride),                                                                                           \
    (task, x, x_stride, y, y_stride, z, z_stride))                                                                   \
  M(execx, ExecX, (qbr_conv_task * task, const void* y, const int* y_stride, void* z, const int* z_stride),          \
    (task, y, y_stride, z, z_stride))
