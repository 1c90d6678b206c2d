// A value less a few products, as unrolled real factorizations and solves form it. The order of the terms is part of
// their results, and so is the place of each minus sign: it decides about the sign of a zero.
#pragma once

#include "simd/sums.h"

namespace qbr::lapack {

// term(k) returns the factors of a product; the terms count from 0.
template <class Term>
struct short_sums {
  Term term;

  QBR_INLINE auto product(int k) const {
    auto [a, x] = term(k);
    return a * x;
  }
  // The sum with terms k, .. or without them, one after the other
  template <class R, class... Numbers>
  QBR_INLINE R add(R sum, Numbers... k) const {
    ((sum = fma(term(k).a, term(k).b, sum)), ...);
    return sum;
  }
  template <class R>
  QBR_INLINE R subtract(R sum, int k) const {
    return fnma(term(k).a, term(k).b, sum);
  }

  // value less four or six terms, in two groups
  template <class R>
  QBR_INLINE R less_four(R value) const {
    return -add(-value, 2, 0) - add(product(3), 1);
  }
  template <class R>
  QBR_INLINE R less_six(R value) const {
    return -add(product(4), 2, 0) - add(-value, 5, 3, 1);
  }
};
template <class Term>
short_sums(Term) -> short_sums<Term>;

}  // namespace qbr::lapack
