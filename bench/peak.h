// What the processor's arithmetic can do at most.
#pragma once

#include <algorithm>
#include <chrono>

namespace qbr::bench {

// Operations a second in fused multiply-adds on full vectors of doubles, two for each lane; twice as many on floats.
// Eight registers hold too few sums to hide the latency of a step, so new sums start while the last ones finish.
__attribute__((target("avx2"))) inline double peak() {
  using clock = std::chrono::steady_clock;
  std::chrono::duration<double> best{1};
  for (int round = 0; round < 20; ++round) {
    int left = 500000;
    auto start = clock::now();
    asm volatile(
        "vzeroall\n"
        "1:\n"
        ".irp sum, 1, 2, 3, 4, 5, 6, 7\n vmovapd %%ymm0, %%ymm\\sum\n .endr\n"
        ".rept 4\n"
        ".irp sum, 1, 2, 3, 4, 5, 6, 7\n vfmadd231pd %%ymm0, %%ymm0, %%ymm\\sum\n .endr\n"
        ".endr\n"
        "dec %0\n"
        "jnz 1b\n"
        : "+r"(left)
        :
        : "xmm0", "xmm1", "xmm2", "xmm3", "xmm4", "xmm5", "xmm6", "xmm7");
    best = std::min<std::chrono::duration<double>>(best, clock::now() - start);
  }
  return 4 * 7 * 8 * 5e5 / best.count();
}

}  // namespace qbr::bench
