/*
 * Expands the passes over real numbers for double.
 */
#include "dft/engine/passes/real_pass.h"

namespace qbr::dft::engine {
QBR_REAL_PASSES(double)
}
