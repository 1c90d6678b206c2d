// Transforms through public descriptors, from reals or complex numbers to complex numbers. An FFT of n complex numbers
// counts as 5 n log2(n) operations, one of reals as half of that.
#include <cmath>

#include "bench/measure.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

// `count` arrays with `rank` sides of n elements, one behind the other
template <class R>
void add(int domain, int rank, int n, int count = 1) {
  const bool real = domain == QBR_DFT_REAL;
  std::string shape = name(n);
  for (int k = 1; k < rank; ++k) shape += name('x', n);
  if (count > 1) shape += name('/', count, "_lines");
  const int rows = count * std::pow(n, rank - 1);
  measure<R>(name("dft/", real ? "real" : "complex", "_fft/%/", shape),
             multiply_adds<R>(real ? 1.25 : 2.5, rank, rows, n, std::log2(n)), [=](stopwatch& time) {
               const int row = real ? n / 2 + 1 : n;
               const array<int> lengths(rank, n);
               array<int> steps(rank + 1);
               for (int k = rank, step = 1; k > 0; --k) steps[k] = step, step *= k == rank ? row : n;
               void* transform = nullptr;
               (sizeof(R) == 4 ? qbr_dft_dfticreatedescriptor_s_md : qbr_dft_dfticreatedescriptor_d_md)(
                   &transform, domain, rank, lengths.data());
               qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, QBR_DFT_OUT_OF_PLACE);
               qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, QBR_DFT_COMPLEX_VALUES);
               qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_STEPS, steps.data());
               qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, count);
               qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, rows / count * n);
               qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_DISTANCE, rows / count * row);
               qbr_dft_dfticommitdescriptor(transform);
               array<complex<R>> x(real ? rows * n / 2 + 1 : rows * n), y(rows * row);
               time([&] { qbr_dft_dfticomputeforward(transform, x.data(), y.data()); });
               qbr_dft_dftifreedescriptor(&transform);
             });
}

const bool added = for_each_real([]<class R>(R) {
  for (int domain : {QBR_DFT_COMPLEX, QBR_DFT_REAL}) {
    for (int n : {1000, 1024, 1 << 20}) add<R>(domain, 1, n);
    for (int n : {8, 60, 100}) add<R>(domain, 1, n, 1000);
    for (int n : {8, 32, 256, 1000}) add<R>(domain, 2, n);
    for (int n : {8, 32, 64, 128}) add<R>(domain, 3, n);
  }
});

}  // namespace
}  // namespace qbr::bench
