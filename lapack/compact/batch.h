// How factorizations go through a batch, and which of their two arithmetics they use.
#pragma once

#include <cmath>

#include "blas/compact/arithmetic.h"
#include "blas/compact/pack.h"
#include "frame/core.h"

namespace qbr::compact {

// Two ways to round. The plain one serves packs that fill one vector where the processor has this as its default
// format; the careful one all others, though in single precision it takes quotients and roots of whole vectors from
// estimates.
enum class arithmetic { plain, careful };

template <arithmetic A, class S>
using quotients_of = quotients<A == arithmetic::careful && S::whole && std::is_same_v<typename S::real, float>>;

// What a pivot's column is multiplied by in place of a division.
template <arithmetic A, class S>
QBR_INLINE typename S::value reciprocal(typename S::value pivot) {
  if constexpr (!is_complex<typename S::value>) return quotients_of<A, S>::reciprocal(pivot);
  else return A == arithmetic::plain ? plain_reciprocal(pivot) : scaled_reciprocal(pivot);
}

// The size of a workspace of n elements, as a query answers it: no smaller than the count, which may have more digits
// than a float.
template <class T>
real_of<T> work_size(int format, int n) {
  using R = real_of<T>;
  int width = pack_width<T>(format), count = (width ? width : -1) * n * (is_complex<T> ? 2 : 1);
  R size = count, most = std::nextafter(R(2147483648), R(0));
  if (size < double(count)) size = std::nextafter(size, most);
  return std::min(size, most);
}

// In a pack that is not full, the other places repeat its last matrix: so they raise no exception that it does not
// raise itself. A line of a matrix is `length` numbers, as in the conversion to packs.
template <class S>
void fill_up(S, int matrices, int lines, int length, int ld, typename S::real* pack) {
  using V = typename S::part;
  using places = vec<int32_t, sizeof(V) / 4>;
  for (int lane = 0; lane < S::width; lane += S::lanes) {
    const auto held = (mask_of<V>)(lane_numbers<places>() < (matrices - lane) * (lanes_of<places> / S::lanes));
    for (int j = 0; j < lines; ++j)
      for (int q = 0; q < length; ++q) {
        auto* p = pack + (j * ld + q) * S::width;
        store(p + lane, select<V>(held, load<S::lanes>(p + lane), broadcast<S::lanes>(p[matrices - 1])));
      }
  }
}

// Calls body(constant of the arithmetic, strip, matrix, pack, lane) for the m by n matrices of all strips, also those
// of a pack that is not full.
template <class T, class Body>
void each_matrix(int layout, int format, int nm, int m, int n, real_of<T>* ap, int ldap, Body body) {
  constexpr int full = full_lanes<real_of<T>>, parts = is_complex<T> ? 2 : 1;
  const bool by_columns = layout == column_major;
  const operand<real_of<T>> a{ap, ldap, by_columns ? n : m};
  auto run = [&]<arithmetic A>(std::integral_constant<arithmetic, A> kind, auto strip) {
    const int last = nm / strip.width, left = nm % strip.width;
    if (left > 0)
      fill_up(strip, left, a.lines, parts * (by_columns ? m : n), parts * ldap, a.columns(strip, last, 0).first);
    each_strip(strip, last + (left > 0), [&](auto strip, int pack, int lane) {
      if (by_columns) body(kind, strip, a.columns(strip, pack, lane), pack, lane);
      else body(kind, strip, a.rows(strip, pack, lane), pack, lane);
    });
  };
  constexpr std::integral_constant<arithmetic, arithmetic::plain> plain;
  constexpr std::integral_constant<arithmetic, arithmetic::careful> careful;
  int processor = core::cpu_detect();
  bool by_default = processor == 6 || processor == 7;
  if (format == format_128) run(careful, strip<T, full / 2>{});
  else if (format == format_512) run(careful, strip<T, full, 2 * full>{});
  else if (format == format_256 && by_default) run(plain, strip<T, full>{});
  else if (format == format_256) run(careful, strip<T, full>{});
}

}  // namespace qbr::compact
