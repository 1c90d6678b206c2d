// long double arithmetic with all of its 64 digits, whatever the caller's x87 unit is set to.
#pragma once

#include <cstdint>

#include "simd/vector.h"

namespace qbr {

// Runs f, which returns a long double, and restores the caller's setting. The rounding mode stays as it is.
template <class F>
QBR_INLINE long double in_extended_precision(F f) {
  uint16_t before, extended;
  asm volatile("fnstcw %0" : "=m"(before)::"memory");
  extended = before | 0x300;
  asm volatile("fldcw %0" ::"m"(extended) : "memory");
  long double result = f();
  // The result is an operand, so that it is complete before.
  asm volatile("fldcw %1" : "+t"(result) : "m"(before) : "memory");
  return result;
}

}  // namespace qbr
