// Each public routine hands its arguments to the kernel of the same name.
#include "core/blas.h"

#include "core/kernels.h"

#define FORWARD(result, name, kernel, parameters, arguments)                                             \
  result qbr_blas_##name parameters {                                                                    \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_blas_avx2_" #kernel}; \
    return run arguments;                                                                                \
  }
QBR_FOR_EACH_BLAS_ROUTINE(FORWARD)
