/*
 * Times Householder reflectors applied singly, in pairs and across three vectors. All work in
 * place on data that is never refilled, which is possible because `tau_of` scales each one to a
 * true reflection that neither grows nor shrinks its operand.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

QBR_BY_PRECISION(larfx, qbr_lapack_ps_avx2_, c, d, larfx)
template <class T>
constexpr auto apply_2hv = by_element<T>(nullptr, qbr_lapack_ps_avx2_dapply_2hv, nullptr,
                                         qbr_lapack_ps_avx2_zapply_2hv);
QBR_BY_ELEMENT(rot3, qbr_lapack_ps_avx2_, rot3)

// All elements of v are 1 and tau is 2 divided by their number: real reflectors, which keep the size of what they meet.
// Each takes two multiply-adds for an element.
template <class T>
T tau_of(int order) {
  // For order 4 tau is 0.5: a column of ones sums to 4, and 1 - 0.5 * 4 = -1. The next application
  // brings back 1.
  return element<T>(real_of<T>(2) / order);
}

const bool larfx_added = for_each<double, complex<float>>([]<class T>(T one) {
  for (side s : {side::left, side::right})
    for (int order : {2, 3, 4, 7, 10}) {
      // The reflector's order has to be the side it acts on: rows from the left, columns from the
      // right.
      const int m = s == side::left ? order : 64, n = s == side::left ? 64 : order;
      measure<T>(name("lapack/%larfx/", s, '/', m, 'x', n), multiply_adds<T>(2, m, n), [=](stopwatch& time) {
        const T tau = tau_of<T>(order);
        array<T> v(order, one), c(m * n, one);
        time([&] { larfx<T>(s == side::left ? "L" : "R", &m, &n, v.data(), &tau, c.data(), &m, nullptr); });
      });
    }
});

// Just these two types, as `apply_2hv` is null for the others.
const bool apply_2hv_added = for_each<double, complex<double>>([]<class T>(T one) {
  for (auto [m, n] : {std::pair{48, 48}, {500, 100}})
    measure<T>(name("lapack/%apply_2hv/", m, 'x', n), multiply_adds<T>(4, m, n), [=](stopwatch& time) {
      array<T> v(2 * n, one), a((n + 1) * m, one);
      // Each of the two vectors carries its tau in its first place.
      v[0] = v[n] = tau_of<T>(n);
      time([&] { apply_2hv<T>(a.data(), v.data(), &n, &m, &m, &n); });
    });
});

const bool rot3_added = for_each_element([]<class T>(T one) {
  const int n = 200;
  measure<T>(name("lapack/%rot3/", n), multiply_adds<T>(2, 3, n), [=](stopwatch& time) {
    const T tau = tau_of<T>(3);
    array<T> x(n, one), y(x), z(x);
    time([&] { rot3<T>(&n, x.data(), nullptr, y.data(), nullptr, z.data(), nullptr, &tau, &one, &one); });
  });
});

}  // namespace
}  // namespace qbr::bench
