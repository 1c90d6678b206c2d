#include <dlfcn.h>
#include <stdlib.h>

#include "frame/library_search.h"

namespace qbr {

std::string module_folder() {
  Dl_info module;
  if (!dladdr(reinterpret_cast<void*>(&module_folder), &module)) return {};
  char* path = realpath(module.dli_fname, nullptr);  // a program is known by the name that it was called by
  if (!path) return {};
  std::string folder = path;
  free(path);
  return folder.erase(folder.rfind('/') + 1);
}

void* load_library(const char* name) {
  for (const std::string& path : library_paths(name, module_folder()))
    if (void* library = dlopen(path.c_str(), RTLD_NOW)) return library;
  return dlopen(name, RTLD_NOW);
}

void* find_function(void* library, const char* name) {
  return dlsym(library, name);
}

}  // namespace qbr
