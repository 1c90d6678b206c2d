/*
 * Float passes over neighbouring columns, N common_turns per block, from the short list.
 */
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {
QBR_PASSES(float, pass_kind::turned_columns, QBR_FOR_EACH_SHORT_PASS)
}
