// Bands of so many diagonals whose elements fill so many kilobytes: inside the second-level cache, and far beyond all
// caches.
#include <vector>

#include "bench/ceiling.h"
#include "blas/level2/level2.h"

namespace qbr::level2 {
namespace {

// Matrix, vectors and timing loop shared by the products and the triangular routines. The band is
// stored without padding, so its leading dimension equals the number of diagonals.
template <class T>
struct band {
  // The order matters: n is computed from diagonals, and members are initialized in the order of
  // declaration. With 200 kB, 3 diagonals and doubles, n is 204800 / 3 / 8 = 8533.
  int diagonals, n;
  std::vector<T> a, x, y;

  explicit band(benchmark::State& state)
      : diagonals(int(state.range(1))),
        n(int(state.range(2) * 1024 / diagonals / sizeof(T))),
        a(size_t(n) * diagonals),
        x(n, element<T>(1)),
        y(n) {}
  void run(benchmark::State& state, auto work) {
    for (auto _ : state) {
      work(view(state.range(0)));
      benchmark::ClobberMemory();
    }
    // Counts the matrix alone, not the vectors.
    bench::report_bytes(state, double(n) * diagonals * sizeof(T));
  }
};
template <class T>
void product(benchmark::State& state) {
  band<T> b(state);
  // The main diagonal is the one subtracted: 9 diagonals give 4 above and 4 below.
  int above = b.diagonals / 2, below = b.diagonals - 1 - above;
  b.run(state, [&](view op) {
    gbmv(op, b.n, b.n, below, above, element<T>(1), b.a.data(), b.diagonals, strided<const T>(b.x.data(), 1),
         element<T>(1), strided(b.y.data(), 1));
  });
}
// A unit triangle of zeros leaves the vector as it is.
template <class T, bool Upper, bool Solve>
void triangular(benchmark::State& state) {
  // Here all diagonals but the main one lie on one side. The vector x is both input and output.
  band<T> b(state);
  b.run(state, [&](view op) {
    (Solve ? tbsv<T> : tbmv<T>)(Upper ? triangle::upper : triangle::lower, op, true, b.n, b.diagonals - 1, b.a.data(),
                                b.diagonals, strided(b.x.data(), 1));
  });
}
void sizes(benchmark::internal::Benchmark* b) {
  // The order of the lists fixes the indices of state.range: 0 is the view, 1 the diagonals, 2 the
  // kilobytes.
  b->ArgNames({"op", "diagonals", "kB"})->ArgsProduct({{int(view::n), int(view::t)}, {3, 9, 101}, {200, 128 << 10}});
}
#define MEASURE(p, T)                                                           \
  BENCHMARK(product<T>)->Name("gbmv/" #p)->Apply(sizes);                        \
  BENCHMARK(triangular<T, true, false>)->Name("tbmv/upper/" #p)->Apply(sizes);  \
  BENCHMARK(triangular<T, false, false>)->Name("tbmv/lower/" #p)->Apply(sizes); \
  BENCHMARK(triangular<T, true, true>)->Name("tbsv/upper/" #p)->Apply(sizes);   \
  BENCHMARK(triangular<T, false, true>)->Name("tbsv/lower/" #p)->Apply(sizes);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::level2
