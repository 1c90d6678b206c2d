/*
 * Finds and loads libraries through the dynamic linker. load_library passes the folder from
 * module_folder to library_paths, tries the paths that it gets back and then the bare name, which
 * leaves the search to the system. Its handle is what find_function takes.
 */
#include <dlfcn.h>
#include <limits.h>
#include <link.h>
#include <unistd.h>

#include <cstdio>
#include <cstdlib>

#include "frame/library_search.h"

namespace qbr {

std::string module_folder() {
  Dl_info module;
  link_map* loaded = nullptr;
  char path[PATH_MAX];
  if (!dladdr1(reinterpret_cast<void*>(&module_folder), &module, reinterpret_cast<void**>(&loaded), RTLD_DL_LINKMAP))
    return {};
  // The main program has an empty name in the linker's list, so code linked into it goes on to
  // /proc/self/exe.
  if (*loaded->l_name) {
    // The folder as it was when the module was loaded: its name may be relative to another one.
    return dlinfo(loaded, RTLD_DI_ORIGIN, path) == 0 ? std::string(path) + '/' : std::string();
  }
  const ssize_t length = readlink("/proc/self/exe", path, sizeof path);  // the program itself
  const std::string_view program(path, length < 0 ? 0 : size_t(length));
  // Without a slash, or after a failed readlink, rfind gives npos, and npos + 1 is 0: the folder
  // is empty.
  return std::string(program.substr(0, program.rfind('/') + 1));
}

void* load_library(const char* name, std::string* failure) {
  auto paths = library_paths(name, module_folder());
  paths.push_back(name);
  for (const std::string& path : paths) {
    if (void* library = dlopen(path.c_str(), RTLD_NOW)) return library;
    // Read at once, because the next dlopen would replace the message.
    const char* reason = dlerror();
    if (failure) *failure += (failure->empty() ? "" : "; ") + std::string(reason);
  }
  return nullptr;
}

void* find_function(void* library, const char* name) {
  return dlsym(library, name);
}

void end_process(const std::string& reason) {
  std::fprintf(stderr, "qbr: %s\n", reason.c_str());
  std::abort();
}

}  // namespace qbr
