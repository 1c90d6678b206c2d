/*
 * Looks up the real passes for floats by line length; a length outside the list matches no case
 * and gets four null pointers.
 */
#include "dft/engine/passes/real_pass.h"

namespace qbr::dft::engine {

template <>
real_passes<float> real_passes_of<float>(int n) {
  switch (n) {
#define CASE(N)                                                                                \
  case N:                                                                                      \
    return {first_real_pass<N, float>, last_real_pass<N, float>, first_pass_to_real<N, float>, \
            last_pass_to_real<N, float>};
    QBR_FOR_EACH_REAL_PASS(CASE)
  }
  return {};
}

}  // namespace qbr::dft::engine
