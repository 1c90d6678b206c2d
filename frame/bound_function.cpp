#include "frame/bound_function.h"

#include <cstdio>
#include <cstdlib>

#include "frame/library_search.h"

namespace qbr {

void* library::find(const char* function) {
  void* loaded = handle_.load(std::memory_order_acquire);
  if (!loaded) handle_.store(loaded = load_library(file_), std::memory_order_release);
  void* found = loaded ? find_function(loaded, function) : nullptr;
  if (!found) {
    std::fprintf(stderr, loaded ? "qbr: %s has no function %s\n" : "qbr: cannot load %s, which has %s\n", file_,
                 function);
    std::abort();
  }
  return found;
}

}  // namespace qbr
