// What public routines ask of their arguments.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

namespace qbr::arguments {

// What must hold for the argument at a position. Nothing is reported for a negative one.
struct demand {
  int position;
  bool met;
};
template <int Size>
QBR_INLINE demand letter(int position, const char* given, const char (&allowed)[Size]) {
  bool met = false;
#pragma GCC unroll 4
  for (int i = 0; i < Size - 1; ++i) met |= is_letter(given, allowed[i]);
  return {position, met};
}
QBR_INLINE demand size(int position, const int* n) {
  return {position, *n >= 0};
}
// Without a branch, behind which routines would copy all arguments to where they are.
template <class I>
QBR_INLINE demand rows(int position, const int* lda, I least) {
  const bool met = (*lda > 0) & (*lda >= least);
  return {position, met};
}
QBR_INLINE demand step(int position, const int* inc) {
  return {position, *inc != 0};
}
// Otherwise the routine does nothing.
QBR_INLINE demand step_forward(const int* inc) {
  return {-1, *inc > 0};
}

// Reports an illegal argument of the routine with this name, in small letters.
QBR_ENTRY void complain(const char* routine, int position);

// Reports the first illegal argument and returns its position, or 0 if all are legal.
template <class... Demand>
QBR_INLINE int illegal(const char* routine, Demand... of) {
  int position = 0;
  static_cast<void>(((of.met || (position = of.position, false)) && ...));
  if (position > 0) complain(routine, position);
  return position;
}
template <class... Demand>
QBR_INLINE bool legal(const char* routine, Demand... of) {
  return !illegal(routine, of...);
}

}  // namespace qbr::arguments
