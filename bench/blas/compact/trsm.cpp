/*
 * Times triangular solves on batches of square matrices in compact format. Both sides and both
 * triangles run at order 8, then further sizes run on the left lower case alone.
 */
#include "bench/measure.h"
#include "blas/compact/pack.h"
#include "frame/core.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

using namespace compact;

QBR_BY_ELEMENT(trsm, qbr_blas_avx2_x, trsm_compact)

const bool added = for_each_element([]<class T>(T one) {
  auto add = [=](int n, int matrices, side s, triangle u) {
    // A triangular solve takes about half the multiply-adds of a full product, hence 0.5: 256 per
    // matrix of order 8.
    measure<T>(name("blas/%trsm_compact/", s, '/', u, '/', n, '/', matrices, "_matrices"),
               multiply_adds<T>(0.5, matrices, n, n, n), [=](stopwatch& time) {
                 constexpr int parts = is_complex<T> ? 2 : 1, width = full_lanes<real_of<T>>;
                 const int count = matrices * n * n * parts;
                 core::buffer<real_of<T>> a(count), b(count);
                 // Complex data alternates `width` real parts with `width` imaginary parts. If
                 // `width` is 4, k = 0 to 3 give one, 4 to 7 zero and 8 to 11 one; for real types
                 // `parts` is 1 and the remainder zero, so the whole buffer is ones.
                 for (int k = 0; k < count; ++k) a[k] = b[k] = k / width % parts == 0;  // ones
                 time([&] {
                   trsm<T>(column_major, s == side::left ? left : right, u == triangle::upper ? upper : lower,
                           not_transposed, non_unit, n, n, one, a, n, b, n, format_256, matrices);
                 });
               });
  };
  for (side s : {side::left, side::right})
    for (triangle u : {triangle::upper, triangle::lower}) add(8, 64, s, u);
  for (auto [n, matrices] : {std::pair{4, 64}, {16, 16}, {8, 10000}}) add(n, matrices, side::left, triangle::lower);
});

}  // namespace
}  // namespace qbr::bench
