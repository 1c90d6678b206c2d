// The module's own functions for tasks: see frame/records/convolution_routines.h.
#pragma once

#include "frame/records/convolution_routines.h"

#define QBR_DECLARE_TASK_FUNCTION(name, second_name, parameters, arguments) \
  QBR_EXPORT int qbr_conv_avx2_##name parameters;
QBR_FOR_EACH_TASK_FUNCTION(QBR_DECLARE_TASK_FUNCTION)
#undef QBR_DECLARE_TASK_FUNCTION
