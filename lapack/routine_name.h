// A routine's name as messages spell it, with the letter of its element type: "DGETRS".
#pragma once

#include "simd/element.h"

namespace qbr::lapack {

struct routine_name {
  char text[8];
};

template <class T>
constexpr routine_name name_of(const char (&rest)[6]) {
  constexpr bool single = std::is_same_v<real_of<T>, float>;
  constexpr char letter = is_complex<T> ? (single ? 'C' : 'Z') : (single ? 'S' : 'D');
  return {letter, rest[0], rest[1], rest[2], rest[3], rest[4]};
}

}  // namespace qbr::lapack
