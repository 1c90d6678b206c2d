// The public functions for convolution tasks, and threads for what kernels can share.
#include "core/kernels.h"
#include "core/threads.h"
#include "frame/records/convolution_routines.h"

#define PUBLIC(name, second_name, parameters, arguments)                                            \
  QBR_EXPORT int qbr_conv_##name parameters {                                                       \
    static constinit qbr::bound_function<int parameters> run{qbr::kernels, "qbr_conv_avx2_" #name}; \
    return run arguments;                                                                           \
  }
QBR_FOR_EACH_TASK_FUNCTION(PUBLIC)

// Calls piece(i, n, context) for each i below n.
QBR_EXPORT void qbr_conv_do_parallel(void (*piece)(int i, int n, void* context), void* context) {
  const int n = qbr::thread_count();
  qbr::run_pieces(n, [=](int i) { piece(i, n, context); });
}
