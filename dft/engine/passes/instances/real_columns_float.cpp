/*
 * Expands the real column transforms for float in their own unit.
 */
#include "dft/engine/passes/real_columns.h"

namespace qbr::dft::engine {
QBR_REAL_COLUMNS(float)
}
