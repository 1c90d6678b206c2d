/*
 * Float passes over work area rows, N turns per vector of rows.
 */
#include "dft/engine/passes/passes.h"

namespace qbr::dft::engine {
QBR_PASSES(float, pass_kind::rows, QBR_FOR_EACH_PASS)
}
