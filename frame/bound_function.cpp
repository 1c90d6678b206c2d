#include "frame/bound_function.h"

#include "frame/library_search.h"

namespace qbr {

void* library::load() {
  std::string failure;
  void* loaded = load_library(file_, &failure);
  const char* objection = loaded && objection_ ? objection_(loaded) : nullptr;
  if (objection) failure = objection;
  if (loaded && !objection) return loaded;
  end_process(std::string("cannot use ") + file_ + ": " + failure);
}

void* library::find(const char* function) {
  void* loaded = handle_.load(std::memory_order_acquire);
  if (!loaded) handle_.store(loaded = load(), std::memory_order_release);
  if (void* found = find_function(loaded, function)) return found;
  end_process(std::string(file_) + " has no function " + function);
}

}  // namespace qbr
