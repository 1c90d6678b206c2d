/*
 * Looks up the real passes for doubles by line length; the switch is filled from the list of
 * existing lengths, and others get four null pointers.
 */
#include "dft/engine/passes/real_pass.h"

namespace qbr::dft::engine {

template <>
real_passes<double> real_passes_of<double>(int n) {
  switch (n) {
#define CASE(N)                                                                                   \
  case N:                                                                                         \
    return {first_real_pass<N, double>, last_real_pass<N, double>, first_pass_to_real<N, double>, \
            last_pass_to_real<N, double>};
    QBR_FOR_EACH_REAL_PASS(CASE)
  }
  return {};
}

}  // namespace qbr::dft::engine
