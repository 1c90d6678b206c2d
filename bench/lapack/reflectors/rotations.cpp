/*
 * Times sequences of plane rotations applied from the left to a matrix of ones. The matrix is
 * rotated again and again without a refill.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

QBR_BY_ELEMENT(lasr_lvf, qbr_lapack_ps_avx2_, lasr_lvf)
QBR_BY_ELEMENT(lasr_ltb, qbr_lapack_ps_avx2_, lasr_ltb)

// A rotation costs three multiply-adds for each number of a row.
const bool added = for_each_element([]<class T>(T one) {
  using R = real_of<T>;
  for (auto [m, n] : {std::pair{64, 64}, {64, 7}, {1000, 1000}}) {
    auto add = [=](const char* routine, auto run) {
      // The m - 1 rotations each join two rows: 64x7 takes 3 * 63 * 7 = 1323 multiply-adds, twice
      // that for complex elements.
      measure<T>(name("lapack/%", routine, '/', m, 'x', n), multiply_adds<R>(3, m - 1, n, sizeof(T) / sizeof(R)),
                 [=](stopwatch& time) {
                   // 0.64 + 0.36 = 1, so repeated rotations keep the size of the columns.
                   array<R> c(m, R(0.8)), s(m, R(0.6));
                   array<T> a(m * n, one);
                   time([&] { run(&m, &n, c.data(), s.data(), a.data(), &m); });
                 });
    };
    add("lasr_lvf", lasr_lvf<T>);
    add("lasr_ltb", lasr_ltb<T>);
  }
});

}  // namespace
}  // namespace qbr::bench
