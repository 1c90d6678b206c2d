// The public convolutions of qbr_core.1: qbr_conv_newtask, qbr_conv_exec and so on.
//
//   conv_task* task;
//   const int nx = 3, ny = 1000, nz = 1002;
//   qbr_conv_newtask(&task, qbr::conv::convolution, 0, qbr::conv::quickest, qbr::conv::real, qbr::conv::twice, 1, &nx,
//                    &ny, &nz);
//   int status = qbr_conv_exec(task, x, nullptr, y, nullptr, z, nullptr);
//   qbr_conv_deletetask(&task);
#pragma once

#include "frame/convolution_tasks.h"

#define QBR_DECLARE_TASK_FUNCTION(name, second_name, parameters, arguments) QBR_EXPORT int qbr_conv_##name parameters;
QBR_FOR_EACH_TASK_FUNCTION(QBR_DECLARE_TASK_FUNCTION)
#undef QBR_DECLARE_TASK_FUNCTION
