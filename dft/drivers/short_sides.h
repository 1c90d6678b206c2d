// Small arrays.
#pragma once

#include "frame/records/dft.h"

namespace qbr::dft {

// Whether run_short_sides can take a prepared record: all sides but the first are so short that the engine has a single
// pass for each. Where a core library may put the same transform together from exported pieces, it takes only those
// whose results agree with theirs to the last bit.
template <class R>
bool wants_short_sides(const dfti_node&, bool agrees_with_pieces);

}  // namespace qbr::dft
