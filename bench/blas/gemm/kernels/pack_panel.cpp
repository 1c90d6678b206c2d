/*
 * Times the packing of A and B panels and reports the bytes moved. The view and the choice of
 * panel are template arguments, so each combination is a benchmark of its own and the timed loop
 * makes no such choice at run time.
 */
#include "bench/ceiling.h"
#include "blas/gemm/kernels/kernel_set.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

// Both panels of a product of order `n`, packed from matrices that the caches hold.
template <class T, view V, bool PanelA>
void pack_panel(benchmark::State& state) {
  int n = int(state.range(0));
  core::buffer<T> source(n * n), panel(n * n);
  std::fill_n(source.data(), n * n, element<T>(1));
  // Scaling is part of the packing: by two for A, by one for B.
  T scale = element<T>(PanelA ? 2 : 1);
  for (auto _ : state)
    if constexpr (PanelA) gemm::pack_a<T, V>(n, n, source.data(), n, scale, panel.data());
    else gemm::pack_b<T, V>(n, n, source.data(), n, scale, panel.data());
  // Counts n * n elements read and as many written: 65,536 bytes for n = 64 in double.
  report_bytes(state, 2.0 * n * n * sizeof(T));
}

#define MEASURE(p, T)                                                                              \
  BENCHMARK(pack_panel<T, view::n, true>)->Name("gemm/pack_panel/" #p "/a/n")->Arg(64)->Arg(200);  \
  BENCHMARK(pack_panel<T, view::t, true>)->Name("gemm/pack_panel/" #p "/a/t")->Arg(64)->Arg(200);  \
  BENCHMARK(pack_panel<T, view::n, false>)->Name("gemm/pack_panel/" #p "/b/n")->Arg(64)->Arg(200); \
  BENCHMARK(pack_panel<T, view::t, false>)->Name("gemm/pack_panel/" #p "/b/t")->Arg(64)->Arg(200);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::bench
