// Small arrays.
#pragma once

#include "dft/drivers/grids.h"

namespace qbr::dft {

// Whether run_short_sides can take a prepared record: all sides but the first are so short that the engine has a single
// pass for each. Where a core library may put the same transform together from exported pieces, it takes only those
// whose results agree with theirs to the last bit.
template <class R>
bool wants_short_sides(const dfti_node&, bool agrees_with_pieces);

// Small planes between reals and packed reals, by way of a half spectrum: line after line they would take up to twice
// as long. False, with nothing done, for any others.
template <direction way, class R>
bool run_packed_plane(const grid&, const R* in, R* out, dfti_node*);

}  // namespace qbr::dft
