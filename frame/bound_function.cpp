/*
 * The first lookup loads the library and keeps its handle for later ones; a refused library or a
 * missing function ends the process, so no caller sees null.
 */
#include "frame/bound_function.h"

#include "frame/library_search.h"

namespace qbr {

void* library::load() {
  std::string reason;
  if (void* loaded = load_library(file_, &reason)) {
    const char* objection = objection_ ? objection_(loaded) : nullptr;
    if (!objection) return loaded;
    reason = objection;
  }
  end_process(std::string("cannot use ") + file_ + ": " + reason);
}

void* library::find(const char* function) {
  void* loaded = handle_.load(std::memory_order_acquire);
  // Without a lock, threads that arrive together may each call load, and the handle stored last
  // stays.
  if (!loaded) handle_.store(loaded = load(), std::memory_order_release);
  if (void* found = find_function(loaded, function)) return found;
  end_process(std::string(file_) + " has no function " + function);
}

}  // namespace qbr
