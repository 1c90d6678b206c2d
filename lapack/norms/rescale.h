// Products with a ratio that may itself lie beyond the range.
#pragma once

#include "blas/elementwise.h"
#include "lapack/machine.h"

namespace qbr::lapack {

// A := (to / from) * A
template <class R>
void rescale(R from, R to, int m, int n, R* a, int lda) {
  constexpr R smallest = safe_minimum<R>, largest = 1 / smallest;
  for (bool last = false; !last;) {
    const R less = from * smallest, more = to / largest;
    R factor = to / from;
    if (less == from) {  // 0 or infinite
      last = true;
    } else if (more == to) {
      factor = to;
      last = true;
    } else if (magnitude(less) > magnitude(to)) {
      factor = smallest;
      from = less;
    } else if (magnitude(more) > magnitude(from)) {
      factor = largest;
      to = more;
    } else {
      last = true;
    }
    for (int j = 0; j < n; ++j) update_each(m, strided(a + j * lda, 1), [=](auto x) { return factor * x; });
  }
}

}  // namespace qbr::lapack
