// Symmetric and Hermitian matrices, of which so many kilobytes are read: a few rows, inside the second-level cache, and
// far beyond all caches.
#include <cmath>
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

// How the matrix is stored, which selects the routine at compile time as well as the formula for
// its order.
enum storage { full, band, packed };
constexpr int width = 50;

template <storage S, class T>
void multiply(benchmark::State& state) {
  auto u = triangle(state.range(0));
  // Elements read, not elements allocated: a full matrix has about twice as many.
  double count = state.range(1) * 1024.0 / sizeof(T);
  // A triangle has about n * n / 2 elements, a band n * (width + 1). With 100 kB of doubles count
  // is 12800, so n is 160 for a triangle and 250 for a band.
  int n = int(S == band ? count / (width + 1) : std::sqrt(2 * count));
  // Rounding n down gives n * (n + 1) / 2 <= count + n / 2, so the n spare elements are enough for
  // a packed triangle.
  std::vector<T> a(S == full ? size_t(n) * n : size_t(count) + n, element<T>(1)), x(n, element<T>(1)), y(n);
  strided<const T> in(x.data(), 1);
  strided<T> out(y.data(), 1);
  T one = element<T>(1);
  for (auto _ : state) {
    if constexpr (S == band) hbmv(u, n, width, one, a.data(), width + 1, in, one, out);
    else if constexpr (S == packed) hpmv(u, n, one, a.data(), in, one, out);
    else if constexpr (is_complex<T>) hemv(u, n, one, a.data(), n, in, one, out);
    else symv(u, n, one, a.data(), n, in, one, out);
    benchmark::ClobberMemory();
  }
  bench::report_bytes(state, count * sizeof(T));
}
void sizes(benchmark::internal::Benchmark* b) {
  b->ArgNames({"lower", "kB"})->ArgsProduct({{0, 1}, {1, 100, 64 << 10}});
}
#define MEASURE(p, T)                                           \
  BENCHMARK(multiply<full, T>)->Name("hemv/" #p)->Apply(sizes); \
  BENCHMARK(multiply<band, T>)->Name("hbmv/" #p)->Apply(sizes); \
  BENCHMARK(multiply<packed, T>)->Name("hpmv/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::level2
