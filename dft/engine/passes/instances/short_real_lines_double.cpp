/*
 * Expands the short transforms of real lines for double.
 */
#include "dft/engine/passes/short_real_lines.h"

namespace qbr::dft::engine {
QBR_SHORT_REAL_LINES(double)
}
