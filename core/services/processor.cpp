// What kernels ask before they choose their steps: the processor's level and caches, and whether bits may vary.
#include <algorithm>
#include <cstdint>

#include "frame/public.h"

QBR_EXPORT int qbr_serv_cpu_detect() {
  return __builtin_cpu_supports("avx2") && __builtin_cpu_supports("fma") ? 7 : 0;
}

QBR_EXPORT uint64_t qbr_serv_get_cache_size(int level) {
  constexpr uint64_t sizes[] = {32 << 10, 1 << 20, 8 << 20};
  return sizes[std::clamp(level, 0, 2)];
}

// Not 1: the same input gives the same bits, wherever its arrays lie.
QBR_EXPORT int qbr_serv_cbwr_get(int) {
  return 0;
}
