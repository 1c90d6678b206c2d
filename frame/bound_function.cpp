#include "frame/bound_function.h"

#include <cstdio>
#include <cstdlib>

#include "frame/library_search.h"

namespace qbr {

void* library::load() {
  std::string failure;
  void* loaded = load_library(file_, &failure);
  const char* objection = loaded && objection_ ? objection_(loaded) : nullptr;
  if (objection) failure = objection;
  if (loaded && !objection) return loaded;
  std::fprintf(stderr, "qbr: cannot use %s: %s\n", file_, failure.c_str());
  std::abort();
}

void* library::find(const char* function) {
  void* loaded = handle_.load(std::memory_order_acquire);
  if (!loaded) handle_.store(loaded = load(), std::memory_order_release);
  if (void* found = find_function(loaded, function)) return found;
  std::fprintf(stderr, "qbr: %s has no function %s\n", file_, function);
  std::abort();
}

}  // namespace qbr
