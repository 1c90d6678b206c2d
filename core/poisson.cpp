// Each public routine hands over to the kernel of the same name, which checks what it gets.
#include "core/poisson.h"

#include "core/kernels.h"

#define FORWARD(result, family, name, parameters, arguments)                                                  \
  result qbr_##family##_##name parameters {                                                                   \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_" #family "_avx2_" #name}; \
    return run arguments;                                                                                     \
  }
QBR_FOR_EACH_PDE_ROUTINE(FORWARD)
