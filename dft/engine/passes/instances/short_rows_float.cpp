/*
 * Expands the short row transforms for float in their own unit.
 */
#include "dft/engine/passes/short_rows.h"

namespace qbr::dft::engine {
QBR_ROWS(float)
}
