/*
 * Checks that a kernel module was made for this processor's level.
 */
#include "core/kernels.h"

#include <cstdint>

#include "frame/library_search.h"
#include "frame/public.h"

namespace qbr {

const char* objection_to_kernels(void* library) {
  const int here = qbr_serv_cpu_detect();
  if (!here) return "its kernels need a processor with AVX2 and FMA";
  auto level = reinterpret_cast<int32_t (*)()>(find_function(library, "dll_cpu_version"));
  // A module that lacks the function is refused too, before any call.
  return level && level() == here ? nullptr : "its kernels are made for another level of processors";
}

}  // namespace qbr
