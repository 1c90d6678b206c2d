// How factorizations go through a batch, and which of their two arithmetics they use.
#pragma once

#include <cmath>

#include "blas/compact/arithmetic.h"
#include "blas/compact/pack.h"
#include "frame/core.h"
#include "lapack/compact/exports.h"

namespace qbr::compact {

// The format that callers shall choose on this processor.
inline int default_format() {
  switch (core::cpu_detect()) {
    case 6:
    case 7:
      return format_256;
    case 8:
    case 9:
      return format_512;
    default:
      return format_128;
  }
}

// Packs of the default format, if that fills one vector, are factored in the plain arithmetic. All others are in the
// careful one, except that single precision takes quotients and roots of whole vectors from estimates.
enum class arithmetic { plain, careful };

template <arithmetic A, class S>
using quotients_of = quotients<A == arithmetic::careful && S::whole && std::is_same_v<typename S::real, float>>;

// What a pivot's column is multiplied by in place of a division.
template <arithmetic A, class S>
QBR_INLINE typename S::value reciprocal(typename S::value pivot) {
  if constexpr (!is_complex<typename S::value>) return quotients_of<A, S>::reciprocal(pivot);
  else return A == arithmetic::plain ? plain_reciprocal(pivot) : scaled_reciprocal(pivot);
}

// The size of a workspace, as a query answers it: no smaller than the count, though it may have more digits than a
// float.
template <class R>
R work_size(int count) {
  R size = count, most = std::nextafter(R(2147483648), R(0));
  if (size < double(count)) size = std::nextafter(size, most);
  return std::min(size, most);
}

// Calls body(constant of the arithmetic, strip, matrix, pack, lane) for all strips, those of a pack that is not full
// too.
template <class T, class Body>
void each_matrix(int layout, int format, int nm, operand<real_of<T>> a, Body body) {
  constexpr int full = full_lanes<real_of<T>>;
  auto run = [&]<arithmetic A>(std::integral_constant<arithmetic, A> kind, auto strip) {
    each_strip(strip, (nm + strip.width - 1) / strip.width, [&](auto strip, int pack, int lane) {
      if (layout == column_major) body(kind, strip, a.columns(strip, pack, lane), pack, lane);
      else body(kind, strip, a.rows(strip, pack, lane), pack, lane);
    });
  };
  constexpr std::integral_constant<arithmetic, arithmetic::plain> plain;
  constexpr std::integral_constant<arithmetic, arithmetic::careful> careful;
  bool by_default = format == default_format();
  if (format == format_128) run(careful, strip<T, full / 2>{});
  else if (format == format_512) run(careful, strip<T, full, 2 * full>{});
  else if (format == format_256 && by_default) run(plain, strip<T, full>{});
  else if (format == format_256) run(careful, strip<T, full>{});
}

}  // namespace qbr::compact
