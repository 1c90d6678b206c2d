#include <vector>

#include "bench/ceiling.h"
#include "blas/compact/exports.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

using namespace compact;

// Bytes read and written, against a plain copy.
template <class T>
void compact_convert(benchmark::State& state) {
  int n = state.range(0), nm = state.range(1), size = n * n;
  bool back = state.range(2);
  core::buffer<T> matrices(nm * size), packed(nm * size);
  std::fill_n(matrices.data(), nm * size, element<T>(1));
  std::fill_n(packed.data(), nm * size, element<T>(1));
  std::vector<T*> address;
  for (int k = 0; k < nm; ++k) address.push_back(matrices + k * size);
  for (auto _ : state)
    if (back) exports<T>::unpack(column_major, n, n, address.data(), n, (real_of<T>*)packed.data(), n, format_256, nm);
    else exports<T>::pack(column_major, n, n, address.data(), n, (real_of<T>*)packed.data(), n, format_256, nm);
  report_bytes(state, 2.0 * nm * size * sizeof(T));
}
void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"order", "matrices", "back"})->ArgsProduct({{5, 8}, {64, 10000}, {0, 1}});
}
BENCHMARK(compact_convert<float>)->Apply(cases);
BENCHMARK(compact_convert<double>)->Apply(cases);
BENCHMARK(compact_convert<complex<double>>)->Apply(cases);

}  // namespace
}  // namespace qbr::bench
