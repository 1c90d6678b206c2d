// long double arithmetic with all of its 64 digits, whatever the caller's x87 unit is set to: programs for Windows
// begin with 53.
#pragma once

#include <cstdint>

#include "simd/element.h"

namespace qbr {

namespace detail {
// The rounding mode stays as it is.
class all_digits {
 public:
  all_digits() {
    asm volatile("fnstcw %0" : "=m"(before_)::"memory");
    const uint16_t all = before_ | 0x300;
    asm volatile("fldcw %0" ::"m"(all) : "memory");
  }
  all_digits(const all_digits&) = delete;
  ~all_digits() { asm volatile("fldcw %0" ::"m"(before_) : "memory"); }

 private:
  uint16_t before_;
};

// A call of its own, so that no step of f moves past the settings.
template <class F>
[[gnu::noinline]] auto call(const F& f) {
  return f();
}
}  // namespace detail

template <class F>
QBR_INLINE auto in_extended_precision(const F& f) {
  const detail::all_digits set;
  return detail::call(f);
}

// For an f that divides elements or takes their moduli: of the four types only complex doubles need long double.
template <class T, class F>
QBR_INLINE auto with_exact_quotients(const F& f) {
  if constexpr (std::is_same_v<T, complex<double>>) return in_extended_precision(f);
  else return f();
}

}  // namespace qbr
