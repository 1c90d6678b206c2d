// What callers keep between calls: the description of a convolution or correlation.
#pragma once

#include <cstdint>

#include "frame/records/convolution_routines.h"

// What a run leaves for the next ones, until a setting changes. Threads that run one task at once leave the same
// numbers.
struct qbr_conv_choices {
  void* transform;  // null: not prepared
  int32_t mode;     // the quickest one; 0: not known
  int32_t knows_lengths;
  int32_t lengths[7], results[7];  // of the transform, and how many results it gives at once
};

// The core library sees the address alone. Arrays that `start` to `x_stride` lead to are the record's own.
struct qbr_conv_task {
  int32_t status;  // the first one that was not 0 stays
  int32_t kind;    // everything but a convolution is a correlation
  int32_t creation_tag;
  int32_t mode;
  int32_t extra_setting;
  int32_t *start, *decimation;                 // null: all there is
  int32_t data_type;                           // real if not complex
  int32_t data_precision, internal_precision;  // double if not single
  int32_t rank;
  int32_t *x_shape, *y_shape, *z_shape;
  int32_t* x_stride;  // null: without gaps
  const void* x_fixed;
  int32_t start_buf[7], decimation_buf[7], x_shape_buf[7], y_shape_buf[7], z_shape_buf[7], x_stride_buf[7];
  int32_t committed;
  void* private_data;
  int32_t (*delete_hook)(qbr_conv_task*, void* private_data);
  int32_t (*copy_hook)(qbr_conv_task* copy, void** private_data_of_copy, void* private_data);
  qbr_conv_choices choices;
  int32_t reserved[4];
};
#ifdef __i386__
static_assert(sizeof(qbr_conv_task) == 332);
#endif
