/*
 * Expands the short line transforms for double in their own unit.
 */
#include "dft/engine/passes/short_lines.h"

namespace qbr::dft::engine {
QBR_SHORT_LINES(double)
}
