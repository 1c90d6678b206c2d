// Solves with a tridiagonal factor. A single column is one or two chains of dependent steps, so its share of the
// peak is bound by their latency.
#include "bench/measure.h"
#include "lapack/tridiagonal/exports.h"

namespace qbr::bench {
namespace {

const int n = 200;
const bool added = for_each_element([]<class T>(T) {
  using call = lapack::tridiagonal<T>;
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
    add("dttrsb", 3, [=](data& s) {
      call::dttrsb("N", &n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.b.data(), &n, &s.info);
    });
    add("gtts2", 4, [=](data& s) {
      const int plain = 0;
      call::gtts2(&plain, &n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.du.data(), s.ipiv.data(), s.b.data(),
                  &n);
    });
    add("ptts2", 3, [=](data& s) {
      const int lower = 0;
      if constexpr (is_complex<T>) call::ptts2(&lower, &n, &columns, s.real_d.data(), s.du.data(), s.b.data(), &n);
      else call::ptts2(&n, &columns, s.d.data(), s.du.data(), s.b.data(), &n);
    });
    if constexpr (!is_complex<T>)
      add("gtsv", 4, [=](data& s) {
        call::gtsv_small(&n, &columns, s.dl.data(), s.d.data(), s.du.data(), s.b.data(), &n, &s.info);
      });
    if (columns == 1)
      add("dttrfb", 2, [=](data& s) { call::dttrfb(&n, s.dl.data(), s.d.data(), s.du.data(), &s.info); });
  }
});

}  // namespace
}  // namespace qbr::bench
