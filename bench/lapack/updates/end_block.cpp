// The last or first 32 columns of matrices in and beyond the caches.
#include "lapack/updates/end_block.h"

#include "bench/measure.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

// Both the width of the block and the rank of the her2k update.
const int nb = 32;
const bool added = for_each_element([]<class T>(T one) {
  for (triangle u : {triangle::upper, triangle::lower})
    for (int n : {200, 2000})
      for (bool fast : {false, true}) {
        auto add = [=](const char* routine, cost c, auto run) {
          measure<T>(name("lapack/%", routine, '/', u, '/', n, fast ? "/fast" : ""), c, [=](stopwatch& time) {
            // Swaps the function that reports the reproducibility setting for one with a fixed
            // answer, 1 for fast and 0 otherwise. The old one has to come back afterwards, or
            // later measurements would run under this setting.
            auto before = core::cbwr_get.exchange(fast ? [](int) { return 1; } : [](int) { return 0; });
            array<T> a(n * n), x(n * nb, one), y(x);
            time([&] { run(lapack::end_block(u == triangle::upper, n, nb), x.data(), y.data(), a.data()); });
            core::cbwr_get.exchange(before);
          });
        };
        // The block's columns less half of its square corner: 200 * 32 - 512 = 5888 elements for n
        // = 200.
        const int count = n * nb - nb * nb / 2;
        add("hemv_nb", elements<T>(count),
            [=](auto block, T* x, T* y, T* a) { lapack::hemv_nb(block, one, a, n, x, one, y); });
        add("her2_nb", elements<T>(count),
            [=](auto block, T* x, T* y, T* a) { lapack::her2_nb(block, one, x, y, a, n); });
        // Each element takes two products for each of the 32 columns of x and y, 64 multiply-adds.
        add("her2k_nb", multiply_adds<T>(2, count, nb),
            [=](auto block, T* x, T* y, T* a) { lapack::her2k_nb(block, nb, x, n, y, n, a, n); });
      }
});

}  // namespace
}  // namespace qbr::bench
