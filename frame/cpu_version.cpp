#include <cstdint>

#include "frame/core.h"
#include "frame/export.h"
#include "frame/library_search.h"

// The processor level that these kernels are made for: 256-bit vectors and fused multiply-add.
QBR_EXPORT int32_t dll_cpu_version() {
  // The core library asks this when it has loaded the kernels. The first request for memory takes some itself, to find
  // that library and for its locks: later there may be none. A program may ask where there is no core library.
  using namespace qbr;
  if (load_library(core_module)) core::deallocate(core::allocate(1, 1));
  return 7;
}
