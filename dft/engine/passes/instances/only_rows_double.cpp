/*
 * Defines only_row_of_length for complex doubles, null for unlisted lengths.
 */
#include "dft/engine/passes/only_rows.h"

namespace qbr::dft::engine {
QBR_ONLY_ROWS(complex<double>)
}
