// What public routines ask of their arguments.
#pragma once

#include <algorithm>
#include <cstring>

#include "simd/element.h"

extern "C" void qbr_serv_xerbla(const char* routine, const int* position, int length);

namespace qbr::arguments {

// Each returns the argument's position if its value is illegal, else 0.
inline int letter(int position, const char* given, const char* allowed) {
  while (*allowed)
    if (is_letter(given, *allowed++)) return 0;
  return position;
}
inline int size(int position, const int* n) {
  return *n < 0 ? position : 0;
}
inline int rows(int position, const int* lda, int64_t least) {
  return *lda < std::max<int64_t>(1, least) ? position : 0;
}
inline int step(int position, const int* inc) {
  return *inc == 0 ? position : 0;
}

// Whether all are legal; reports the first that is not.
template <class... Position>
bool legal(const char* routine, Position... positions) {
  int wrong = 0;
  ((wrong = wrong ? wrong : positions), ...);
  if (!wrong) return true;
  char name[32] = {};
  const int length = int(std::min(std::strlen(routine), sizeof name));
  std::transform(routine, routine + length, name, [](char c) { return c >= 'a' && c <= 'z' ? char(c - 0x20) : c; });
  qbr_serv_xerbla(name, &wrong, length);
  return false;
}

}  // namespace qbr::arguments
