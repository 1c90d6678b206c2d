// How programs call a committed record: with as many arrays as its settings ask for. Only the first one is a parameter.
// A function may keep things in the places of its parameters, and what lies behind a program's arguments is the
// program's.
#pragma once

#include <cstdarg>

#include "frame/export.h"
#include "frame/records/dft.h"

namespace qbr::dft {

// Takes in run(record, in, out), for calls with (data) or (in, out). A null output stands for the input.
template <class T, int run(dfti_node*, const T* in, T* out)>
QBR_ENTRY __attribute__((flatten)) int with_output(dfti_node* d, void* in, ...) {
  T* out = nullptr;
  if (d->placement != in_place) {
    va_list more;
    va_start(more, in);
    out = va_arg(more, T*);
    va_end(more);
  }
  return run(d, static_cast<const T*>(in), out ? out : static_cast<T*>(in));
}

}  // namespace qbr::dft
