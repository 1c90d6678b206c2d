/*
 * Times four norms of general and symmetric matrices, within and beyond small sizes. The matrix of
 * ones is only read, so it is filled once, outside the timed part.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

QBR_BY_ELEMENT(lange, qbr_lapack_ps_avx2_x, lange)
QBR_BY_ELEMENT(lansy, qbr_lapack_ps_avx2_x, lansy)

const bool added = for_each_element([]<class T>(T one) {
  for (const char* norm : {"max", "one", "infinity", "frobenius"})
    for (int n : {32, 3000}) {
      auto add = [=](const char* routine, cost c, auto run) {
        measure<T>(name("lapack/%", routine, "/norm_", norm, '/', n), c, [=](stopwatch& time) {
          const array<T> a(n * n, one);
          array<real_of<T>> work(n);
          time([&] { run(a.data(), work.data()); });
        });
      };
      add("lange", elements<T>(n, n), [=](auto a, auto work) { lange<T>(norm, &n, &n, a, &n, work); });
      // Only the upper triangle counts, about half the elements: 4,500,000 of 9,000,000 for order
      // 3000.
      add("lansy", elements<T>(0.5, n, n), [=](auto a, auto work) { lansy<T>(norm, "U", &n, a, &n, work); });
    }
});

}  // namespace
}  // namespace qbr::bench
