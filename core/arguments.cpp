/*
 * Puts a routine's name into capitals and hands it, with the position of the illegal argument, to
 * qbr_serv_xerbla.
 */
#include "core/arguments.h"

#include <algorithm>
#include <cstring>

#include "frame/public.h"

namespace qbr::arguments {

void complain(const char* routine, int position) {
  char name[32] = {};
  // Passed along because a name of 32 letters or more fills the array and leaves no ending zero.
  const int length = int(std::min(std::strlen(routine), sizeof name));
  std::transform(routine, routine + length, name, [](char c) { return c >= 'a' && c <= 'z' ? char(c - 0x20) : c; });
  qbr_serv_xerbla(name, &position, length);
}

}  // namespace qbr::arguments
