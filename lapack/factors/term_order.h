// The order in which unrolled real factorizations and solves take the terms of a row. It is part of their results.
#pragma once

#include "simd/sums.h"
#include "simd/unrolled.h"

namespace qbr::lapack {

// Numbers of terms, counted from 0. Those from `apart` on are added up by themselves, the first product rounded.
struct term_order {
  int count, apart;
  int terms[6];
};

constexpr term_order ascending(int first, int last) {
  term_order order{last - first + 1, last - first + 1, {}};
  for (int i = 0; i < order.count; ++i) order.terms[i] = first + i;
  return order;
}
constexpr term_order descending(int last, int first) {
  term_order order = ascending(first, last);
  for (int i = 0; i < order.count; ++i) order.terms[i] = last - i;
  return order;
}

// value less the products of the terms; term(k) returns factors{a, x}.
template <term_order order, class R, class Term>
QBR_INLINE R subtract_terms(R value, Term term) {
  unrolled<order.apart>([&](auto i) {
    auto [a, x] = term(order.terms[i]);
    value = fnma(a, x, value);
  });
  if constexpr (order.apart < order.count) {
    R sum;
    unrolled<order.count - order.apart>([&](auto i) {
      auto [a, x] = term(order.terms[order.apart + i]);
      if constexpr (i == 0) sum = a * x;
      else sum = fma(a, x, sum);
    });
    value = value - sum;
  }
  return value;
}

}  // namespace qbr::lapack
