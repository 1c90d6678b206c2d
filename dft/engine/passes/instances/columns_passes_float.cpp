/*
 * Float passes whose lanes hold neighbouring columns and turn nothing.
 */
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {
QBR_PASSES(float, pass_kind::columns, QBR_FOR_EACH_PASS)
}
