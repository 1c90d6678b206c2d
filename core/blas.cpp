// Each public routine checks its arguments, then hands them to the kernel of the same name.
#include "core/blas.h"

#include "core/arguments.h"
#include "core/kernels.h"

using qbr::is_letter;
using namespace qbr::arguments;

#define FORWARD(result, name, kernel, parameters, arguments, ...)                                        \
  QBR_JUMP result qbr_blas_##name parameters {                                                           \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_blas_avx2_" #kernel}; \
    if (!legal(#name __VA_OPT__(, ) __VA_ARGS__)) return result();                                       \
    return run arguments;                                                                                \
  }
QBR_FOR_EACH_BLAS_ROUTINE(FORWARD)
