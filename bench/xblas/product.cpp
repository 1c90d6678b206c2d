/*
 * Times products of a matrix and a vector for the four element types, at two sizes and two
 * precisions. The `add` function makes constant data and hands over addresses, and the lambdas in
 * MEASURE arrange these for the general or the symmetric kernel. Code 112 appears in the name as
 * "t/".
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/xblas.h"

namespace qbr::bench {
namespace {

// For each element of the matrix a product and a sum, in double or, for `prec` 214, in double-double arithmetic
template <class T>
void add(char kind, int code, auto run) {
  for (int n : {20, 200})
    for (int prec : {212, 214})
      measure<T>(name("xblas/%", kind == 'g' ? "gemv_x/" : "symv_x/", code == 112 ? "t/" : "", n, "/prec_", prec),
                 results(n, n), [=](stopwatch& time) {
                   const int one = 1;
                   // The same 0.5 fills the data and scales both the product and the old y. This
                   // keeps repeats bounded: with n = 20 a call adds 0.5 * 20 * 0.25 = 2.5 to half
                   // of y, which settles at 5.
                   const T factor = element<T>(0.5f);
                   const array<T> a(n * n, factor), x(n, factor);
                   array<T> y(n, factor);
                   time([&] { run(&code, &n, &factor, a.data(), x.data(), &one, y.data(), &prec); });
                 });
}

// The general kernel takes n twice as its size, the symmetric one once; both take it again after
// the matrix.
#define MEASURE(p, T)                                                                                   \
  for (int code : {111, 112})                                                                           \
    add<T>('g', code, [](auto code, auto n, auto factor, auto a, auto x, auto one, auto y, auto prec) { \
      qbr_xblas_avx2_blas_##p##gemv_x(code, n, n, factor, a, n, x, one, factor, y, one, prec);          \
    });                                                                                                 \
  add<T>('s', 121, [](auto code, auto n, auto factor, auto a, auto x, auto one, auto y, auto prec) {    \
    qbr_xblas_avx2_blas_##p##symv_x(code, n, factor, a, n, x, one, factor, y, one, prec);               \
  });
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
