// Each public routine hands over to the kernel of the same name, which checks what it gets.
#include "core/kernels.h"
#include "frame/records/pde_routines.h"

// Programs see the first words of each record only.
using transform_words = qbr_transform_words;
using problem_words = qbr_problem_words;
static_assert(sizeof(transform_words) == sizeof(qbr::pde::transform_words));
static_assert(sizeof(problem_words) == sizeof(qbr::pde::problem_words));

#define FORWARD(result, family, name, parameters, arguments)                                                  \
  QBR_EXPORT result qbr_##family##_##name parameters {                                                        \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_" #family "_avx2_" #name}; \
    return run arguments;                                                                                     \
  }
// A solved problem waits for its next right side: commit then takes in that alone, and no solve comes before it.
#define FORWARD_SOLVE(result, family, name, parameters, arguments)                                            \
  QBR_EXPORT result qbr_##family##_##name parameters {                                                        \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_" #family "_avx2_" #name}; \
    run arguments;                                                                                            \
    if (*stat >= 0) words->state = QBR_NEXT_RIGHT_SIDE;                                                       \
  }
QBR_FOR_EACH_PDE_ROUTINE(FORWARD, FORWARD_SOLVE)
