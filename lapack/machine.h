// Properties of the number types that thresholds are made of.
#pragma once

#include <limits>

namespace qbr::lapack {

// The smallest number whose reciprocal does not overflow.
template <class R>
constexpr R safe_minimum = std::numeric_limits<R>::min();
// The distance from 1 to the next number.
template <class R>
constexpr R epsilon = std::numeric_limits<R>::epsilon();
// The largest relative error of one rounding.
template <class R>
constexpr R rounding_error = epsilon<R> / 2;

}  // namespace qbr::lapack
