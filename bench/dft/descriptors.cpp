// Transforms through public descriptors. Operations are counted as 5*n*log2(n) for complex numbers and half of that for
// real ones.
#include <array>
#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "frame/records/dft.h"
#include "simd/element.h"

namespace qbr::bench {
namespace {

using namespace dft;

auto create(float) {
  return qbr_dft_dfticreatedescriptor_s_md;
}
auto create(double) {
  return qbr_dft_dfticreatedescriptor_d_md;
}

// So many arrays one after the other, from reals or complex values to complex values.
template <class R, int domain, int rank>
void arrays(benchmark::State& state) {
  const int n = int(state.range(0)), count = int(state.range(1));
  std::array<int, rank> lengths;
  lengths.fill(n);
  int rows = count;
  for (int k = 1; k < rank; ++k) rows *= n;
  const int row = domain == real_domain ? n / 2 + 1 : n;
  void* transform = nullptr;
  create(R())(&transform, domain, rank, lengths.data());
  int steps[rank + 1] = {}, step = 1;
  for (int k = rank; k > 0; --k) steps[k] = step, step *= k == rank ? row : n;
  qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, int(out_of_place));
  qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, int(complex_values));
  qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_STEPS, steps);
  qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, count);
  qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, rows / count * n);
  qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_DISTANCE, step);
  qbr_dft_dftisetvalue(transform, QBR_DFT_THREAD_LIMIT, int(state.range(2)));
  if (qbr_dft_dfticommitdescriptor(transform)) state.SkipWithError("not committed");
  std::vector<complex<R>> x(rows * n), y(rows * row);
  for (auto _ : state) qbr_dft_dfticomputeforward(transform, x.data(), y.data());
  report_operations<R>(state, (domain == real_domain ? 2.5 : 5) * rows * n * rank * std::log2(n));
  qbr_dft_dftifreedescriptor(&transform);
}

template <int rank>
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"n", "transforms", "threads"});
  if (rank == 1)
    for (int n : {8, 60, 100}) b->Args({n, 1000, 1});
  if (rank == 2)
    for (int n : {8, 32, 256, 1000}) b->Args({n, 1, 1});
  if (rank == 3)
    for (int n : {8, 32, 64, 128}) b->Args({n, 1, 1});
  if (rank > 1) b->Args({rank == 2 ? 1000 : 128, 1, 8});
}
#define ARRAYS(R, rank)                                           \
  BENCHMARK(arrays<R, complex_domain, rank>)->Apply(sizes<rank>); \
  BENCHMARK(arrays<R, real_domain, rank>)->Apply(sizes<rank>);
ARRAYS(double, 1)
ARRAYS(double, 2)
ARRAYS(double, 3)
ARRAYS(float, 1)
ARRAYS(float, 2)
ARRAYS(float, 3)

}  // namespace
}  // namespace qbr::bench
