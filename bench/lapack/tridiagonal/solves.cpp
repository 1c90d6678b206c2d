// Solves with a tridiagonal factor. A single column is one or two chains of dependent steps, so its share of the
// peak is bound by their latency.
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

QBR_BY_ELEMENT(dttrsb, qbr_lapack_ps_avx2_x, dttrsb)
QBR_BY_ELEMENT(gtts2, qbr_lapack_ps_avx2_, gtts2)
QBR_BY_ELEMENT(ptts2, qbr_lapack_ps_avx2_, ptts2)
QBR_BY_REAL(gtsv, qbr_lapack_ps_avx2_, gtsv_small)
QBR_BY_ELEMENT(dttrfb, qbr_lapack_ps_avx2_, dttrfb)

const int n = 200;
const bool added = for_each_element([]<class T>(T) {
  struct data {
    int info;
    array<T> dl, d, du, b;
    array<int> ipiv = array<int>(n);
    array<real_of<T>> real_d = array<real_of<T>>(n, 1);
  };
  for (int columns : {1, 16}) {
    // So many multiply-adds for an element of b. Solved again and again it would leave the range of normal numbers.
    auto add = [=](const char* routine, int steps, auto run) {
      measure<T>(name("lapack/%", routine, '/', n, 'x', columns), multiply_adds<T>(steps, n, columns),
                 [=](stopwatch& time) {
                   const array<T> quarters(n, element<T>(real_of<T>(0.25))), ones(n, element<T>(1)),
                       b(n * columns, element<T>(1));
                   data s{0, quarters, ones, quarters, b};
                   for (int i = 0; i < n; ++i) s.ipiv[i] = i + 1;
                   time([&] {
                     s.dl = quarters, s.d = ones, s.du = quarters, s.b = b;
                     run(s);
                   });
                 });
    };
    add("dttrsb", 3,
        [=](data& s) { dttrsb<T>("N", &n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.b.data(), &n, &s.info); });
    add("gtts2", 4, [=](data& s) {
      const int plain = 0;
      gtts2<T>(&plain, &n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.du.data(), s.ipiv.data(), s.b.data(), &n);
    });
    add("ptts2", 3, [=](data& s) {
      const int lower = 0;
      if constexpr (is_complex<T>) ptts2<T>(&lower, &n, &columns, s.real_d.data(), s.du.data(), s.b.data(), &n);
      else ptts2<T>(&n, &columns, s.d.data(), s.du.data(), s.b.data(), &n);
    });
    if constexpr (!is_complex<T>)
      add("gtsv", 4,
          [=](data& s) { gtsv<T>(&n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.b.data(), &n, &s.info); });
    if (columns == 1) add("dttrfb", 2, [=](data& s) { dttrfb<T>(&n, s.dl.data(), s.d.data(), s.du.data(), &s.info); });
  }
});

}  // namespace
}  // namespace qbr::bench
