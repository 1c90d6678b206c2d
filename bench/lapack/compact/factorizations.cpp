/*
 * Times LU, Cholesky, QR and inversion on packs of interleaved matrices, then LU on separate
 * matrices in a loop. The compact routines go through `add`, which registers a body for each
 * order; that body fills its buffers once and times repeated calls. The calls work in place and
 * nothing is restored between them, so the input has to stay bounded however often it is factored.
 */
#include "bench/measure.h"
#include "blas/compact/pack.h"
#include "frame/core.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

using namespace compact;

QBR_BY_ELEMENT(getrfnp, qbr_lapack_ps_avx2_, getrfnp_compact_ps)
QBR_BY_ELEMENT(potrf, qbr_lapack_ps_avx2_, potrf_compact_ps)
QBR_BY_ELEMENT(geqrf, qbr_lapack_ps_avx2_, geqrf_compact_ps)
QBR_BY_ELEMENT(getrinp, qbr_lapack_ps_avx2_, getrinp_compact_ps)
QBR_BY_ELEMENT(getrf, qbr_lapack_ps_avx2_, getrf_small)

// Jordan matrices, or identities: most factorizations leave them as they are, so they can be repeated.
template <class T>
void add(const std::string& routine, double steps, bool identity, auto run) {
  for (auto [n, matrices] : {std::pair{3, 64}, {4, 64}, {8, 64}, {16, 16}, {8, 10000}})
    measure<T>(name("lapack/%", routine, '/', n, '/', matrices, "_matrices"),
               multiply_adds<T>(steps, matrices, n, n, n), [=](stopwatch& time) {
                 constexpr int parts = is_complex<T> ? 2 : 1, width = full_lanes<real_of<T>>;
                 const int count = matrices * n * n * parts;
                 core::buffer<real_of<T>> a(count), tau(count), work(count);
                 for (int k = 0; k < count; ++k) {
                   // Lanes vary fastest, then real and imaginary part, row, column and pack. With
                   // 4 lanes, real elements and n = 3, k = 12 gives element 3, so i = 0 and j = 1:
                   // a one just above the diagonal.
                   const int i = k / (parts * width) % (n * n) % n, j = k / (parts * width) % (n * n) / n;
                   a[k] = k / width % parts == 0 && (i == j || (!identity && i + 1 == j));
                 }
                 time([&] { run(&n, &matrices, a.data(), tau.data(), work.data()); });
               });
}

const bool added = for_each_element([]<class T>(T) {
  using R = real_of<T>;
  // Static, so that the lambdas below can pass these addresses without capturing anything.
  static int info;
  static const int size = 0;
  add<T>("getrfnp_compact/lu", 1. / 3, false, [](const int* n, const int* matrices, R* a, R*, R*) {
    getrfnp<T>(&column_major, n, n, a, n, &info, &format_256, matrices);
  });
  add<T>("potrf_compact/cholesky", 1. / 6, true, [](const int* n, const int* matrices, R* a, R*, R*) {
    potrf<T>(&column_major, &lower, n, a, n, &info, &format_256, matrices);
  });
  add<T>("geqrf_compact/qr", 2. / 3, false, [](const int* n, const int* matrices, R* a, R* tau, R* work) {
    geqrf<T>(&column_major, n, n, a, n, tau, work, &size, &info, &format_256, matrices);
  });
  // Here the matrix does change: each call turns it into its inverse and the next one turns it
  // back, so the numbers stay small.
  add<T>("getrinp_compact/inverse", 2. / 3, false, [](const int* n, const int* matrices, R* a, R*, R* work) {
    getrinp<T>(&column_major, n, a, n, work, &size, &info, &format_256, matrices);
  });
});

// The same 10,000 factorizations one by one, for comparison.
const bool also_added = [] {
  constexpr int n = 8, matrices = 10000;
  measure<double>(name("lapack/%getrf/lu/", n, "/one_by_one/", matrices, "_matrices"),
                  multiply_adds<double>(1. / 3, matrices, n, n, n), [=](stopwatch& time) {
                    int pivots[n], info;
                    array<double> a(matrices * n * n);
                    // Ones on and above the diagonal: L is the identity and U the matrix itself,
                    // so every repetition meets the same input.
                    for (size_t k = 0; k < a.size(); ++k) a[k] = k % n <= k / n % n;
                    time([&] {
                      for (int k = 0; k < matrices; ++k) getrf<double>(&n, &n, &a[k * n * n], &n, pivots, &info);
                    });
                  });
  return true;
}();

}  // namespace
}  // namespace qbr::bench
