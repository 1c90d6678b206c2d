/*
 * Times the packing of the two operands of a product, each taken as stored and transposed. `add`
 * registers one case from a name and a pack function, with source and target of n * n elements.
 */
#include "bench/measure.h"
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

// Both panels of a product of order `n`, packed from matrices that the caches hold.
const bool added = for_each_element([]<class T>(T one) {
  for (int n : {64, 200}) {
    auto add = [=](const char* panel, auto pack) {
      // The factor two counts an element once as read and once as written.
      measure<T>(name("blas/%gemm/pack_", panel, '/', n), elements<T>(2, n, n), [=](stopwatch& time) {
        core::buffer<T> source(n * n), packed(n * n);
        std::fill_n(source.data(), n * n, one);
        time([&] { pack(source.data(), packed.data()); });
      });
    };
    // A is scaled by two while it is packed, B below by one.
    add("a/n", [=](const T* from, T* to) { gemm::pack_a<T, view::n>(n, n, from, n, element<T>(2), to); });
    add("a/t", [=](const T* from, T* to) { gemm::pack_a<T, view::t>(n, n, from, n, element<T>(2), to); });
    add("b/n", [=](const T* from, T* to) { gemm::pack_b<T, view::n>(n, n, from, n, one, to); });
    add("b/t", [=](const T* from, T* to) { gemm::pack_b<T, view::t>(n, n, from, n, one, to); });
  }
});

}  // namespace
}  // namespace qbr::bench
