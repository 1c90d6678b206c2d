// Packed triangles are worked off in blocks of four columns. In the square that a block has at the diagonal each row,
// or column, is a sum of a few terms with an order of its own.
#pragma once

#include "simd/sums.h"

namespace qbr::level2 {

// The terms of a sum from left to right. One behind a * is fused with the sum in front of it; what stands behind a | is
// summed by itself. s is what was there before.
struct term_order {
  char steps[12]{};

  constexpr term_order(const char* text) {
    for (int i = 0; text[i]; ++i) steps[i] = text[i];
  }
  constexpr int term(int step) const { return steps[step] == 's' ? 4 : steps[step] - '0'; }
  constexpr bool operator==(const term_order&) const = default;
};

template <class V>
QBR_INLINE V finished(V v) {
  return v;
}
template <class V>
QBR_INLINE V finished(factors<V> f) {
  return f.a * f.b;
}
template <term_order Order, int Step, class V, class Term>
QBR_INLINE V add_terms(V sum, Term term) {
  constexpr char c = Order.steps[Step];
  if constexpr (c == 0) {
    return sum;
  } else if constexpr (c == '|') {
    V apart = finished(term.template operator()<Order.term(Step + 1)>());
    return sum + add_terms<Order, Step + 2>(apart, term);
  } else {
    constexpr bool fused = c == '*';
    auto next = term.template operator()<Order.term(Step + fused)>();
    return add_terms<Order, Step + fused + 1>(detail::add_terms<fused>(sum, next), term);
  }
}
// term.operator()<i>() returns term i, finished or as factors.
template <term_order Order, class Term>
QBR_INLINE auto sum_terms(Term term) {
  return add_terms<Order, 1>(finished(term.template operator()<Order.term(0)>()), term);
}

}  // namespace qbr::level2
