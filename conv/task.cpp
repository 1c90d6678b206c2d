// Creates, copies, changes and deletes tasks.
#include <algorithm>
#include <utility>

#include "frame/core/transform.h"
#include "frame/records/convolution.h"
#include "frame/records/convolution_routines.h"

using namespace qbr::conv;

namespace {

// The first `rank` numbers into the record's own array. A higher rank than it has room for fails at the first run.
int32_t* keep(const int* from, int rank, int32_t (&own)[7]) {
  // Null in gives null out, so an unset start, decimation or stride stays recognisable. Otherwise
  // the result points into the record itself, never at the caller's array. A rank of -2 is clamped
  // to 0: nothing is copied, yet the pointer is set.
  if (!from) return nullptr;
  std::copy_n(from, std::clamp(rank, 0, most_dimensions), own);
  return own;
}

qbr_conv_task* new_record() {
  auto* task = static_cast<qbr_conv_task*>(qbr::core::malloc(sizeof(qbr_conv_task), 4096));
  // Allocated memory comes unfilled. Deletion and copying test pointers such as private_data for
  // null, so every field must start out empty.
  if (task) *task = {};
  return task;
}

}  // namespace

QBR_EXPORT int qbr_conv_avx2_newtaskx(qbr_conv_task** task, int kind, int tag, int mode, int data_type, int precision,
                                      int rank, const int* x_shape, const int* y_shape, const int* z_shape,
                                      const void* x, const int* x_stride) {
  // x and x_stride may be null; qbr_conv_avx2_newtask passes both that way.
  if (!task || !x_shape || !y_shape || !z_shape) return null_argument;
  qbr_conv_task* t = new_record();
  if (!t) return no_record;
  t->kind = kind;
  t->creation_tag = tag;
  t->mode = mode;
  t->data_type = data_type;
  // Both start out equal; arithmetic_setting later changes the internal one alone.
  t->data_precision = t->internal_precision = precision;
  t->rank = rank;
  t->x_shape = keep(x_shape, rank, t->x_shape_buf);
  t->y_shape = keep(y_shape, rank, t->y_shape_buf);
  t->z_shape = keep(z_shape, rank, t->z_shape_buf);
  t->x_stride = keep(x_stride, rank, t->x_stride_buf);
  // Only the address is kept, unlike the shapes and strides, which are copied.
  t->x_fixed = x;
  *task = t;
  return done;
}

QBR_EXPORT int qbr_conv_avx2_newtask(qbr_conv_task** task, int kind, int tag, int mode, int data_type, int precision,
                                     int rank, const int* x_shape, const int* y_shape, const int* z_shape) {
  return qbr_conv_avx2_newtaskx(task, kind, tag, mode, data_type, precision, rank, x_shape, y_shape, z_shape, nullptr,
                                nullptr);
}

QBR_EXPORT int qbr_conv_avx2_copytask(qbr_conv_task** copy, const qbr_conv_task* task) {
  if (!copy || !task) return null_argument;
  if (task->status) return task->status;
  qbr_conv_task* t = new_record();
  if (!t) return no_record;
  *t = *task;
  // The source keeps its transform. With a shared one, deleting both tasks would release it twice.
  t->choices = {};
  // After the assignment above these pointers still lead into the source's arrays and would dangle
  // once it is deleted. Each is set anew to the copy's own array.
  t->start = keep(task->start, t->rank, t->start_buf);
  t->decimation = keep(task->decimation, t->rank, t->decimation_buf);
  t->x_shape = keep(task->x_shape, t->rank, t->x_shape_buf);
  t->y_shape = keep(task->y_shape, t->rank, t->y_shape_buf);
  t->z_shape = keep(task->z_shape, t->rank, t->z_shape_buf);
  t->x_stride = keep(task->x_stride, t->rank, t->x_stride_buf);
  // At this point the field still holds the source's pointer. The hook has to replace it; without
  // a hook the copy fails, since both tasks would free the same block.
  if (t->private_data && (!t->copy_hook || t->copy_hook(t, &t->private_data, task->private_data))) {
    // Frees the record alone: private data still belongs to the source.
    qbr::core::free(t);
    return copy_failed;
  }
  *copy = t;
  return done;
}

QBR_EXPORT int qbr_conv_avx2_edittask(qbr_conv_task* task, int setting, const int* value) {
  if (!task) return null_argument;
  if (task->status) return task->status;
  task->committed = 0;
  // Happens before value and setting are looked at, so a refused change drops the choices too. The
  // exchange empties the field first, which leaves no pointer to a released transform.
  qbr::core::release(std::exchange(task->choices, {}).transform);
  if (!value) return null_argument;
  switch (setting) {
    case mode_setting:
      task->mode = *value;
      return done;
    case extra_setting:
      task->extra_setting = *value;
      return done;
    case start_setting:
      task->start = keep(value, task->rank, task->start_buf);
      return done;
    case decimation_setting:
      task->decimation = keep(value, task->rank, task->decimation_buf);
      return done;
    case arithmetic_setting:
      task->internal_precision = *value;
      return done;
  }
  // Settings 0 and 20 are unknown; one from 1 to 19 without a case above exists but cannot be
  // changed here.
  return setting < 1 || setting > 19 ? unknown_setting : fixed_setting;
}

QBR_EXPORT int qbr_conv_avx2_deletetask(qbr_conv_task** task) {
  if (!task) return null_argument;
  qbr_conv_task* t = *task;
  if (!t) return done;
  // A failure is only remembered: the remaining steps still run, the record is freed and the
  // caller's pointer cleared.
  int status = qbr::core::release(t->choices.transform) ? done : deletion_failed;
  if (t->private_data) {
    // Private data without a hook counts as a failure. The block itself is freed below in either
    // case, so a hook must leave it allocated.
    if (!t->delete_hook || t->delete_hook(t, t->private_data)) status = deletion_failed;
    qbr::core::free(t->private_data);
  }
  qbr::core::free(t);
  *task = nullptr;
  return status;
}

// The core library has the public functions.
#define HAND_ON(name, second_name, parameters, arguments)                                    \
  QBR_EXPORT int qbr_conv_avx2_##second_name parameters {                                    \
    static constinit qbr::core::function<int parameters> public_function{"qbr_conv_" #name}; \
    return public_function arguments;                                                        \
  }
// The second name goes into the exported function, the first into the name looked up in the core
// library.
QBR_FOR_EACH_TASK_FUNCTION(HAND_ON)
