#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

QBR_BY_REAL(lasd3, qbr_lapack_ps_avx2_, lasd3)

// Two halves of the same order, where nothing is left out. Only the products with their vectors count.
const bool added = for_each_real([]<class R>(R) {
  for (int half : {50, 300}) {
    const int n = 2 * half + 1, m = n + 1;
    measure<R>(name("lapack/%lasd3/", n), multiply_adds<R>(2, n, n, n), [=](stopwatch& time) {
      const int one = 1, groups[] = {0, 0, 2 * half};
      array<R> u(n * n), u2(n * n, R(1)), vt(m * m), vt2(m * m, R(1)), q(n * n), d(n), dsigma(n), z(n);
      array<int> places(n);
      for (int j = 0; j < n; ++j) places[j] = j + 1;
      int info;
      time([&] {
        for (int j = 0; j < n; ++j) dsigma[j] = R(j), z[j] = 1;
        lasd3<R>(&half, &half, &one, &n, d.data(), q.data(), &n, dsigma.data(), u.data(), &n, u2.data(), &n, vt.data(),
                 &m, vt2.data(), &m, places.data(), groups, z.data(), &info);
      });
    });
  }
});

}  // namespace
}  // namespace qbr::bench
