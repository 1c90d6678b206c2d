#include "core/kernels.h"

#include <cstdint>

#include "frame/core.h"
#include "frame/library_search.h"

extern "C" int qbr_serv_cpu_detect();

namespace qbr {

const char* objection_to_kernels(void* library) {
  auto level = reinterpret_cast<int32_t (*)()>(find_function(library, "dll_cpu_version"));
  if (!level || level() != qbr_serv_cpu_detect()) return "its kernels are made for another level of processors";
  if (!__builtin_cpu_supports("avx2") || !__builtin_cpu_supports("fma"))
    return "its kernels need a processor with AVX2 and FMA";
  return nullptr;
}

}  // namespace qbr
