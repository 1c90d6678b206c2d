// Triangular solves with a grid of five points, whose matrix comes as single entries or by its diagonals.
#include <vector>

#include "bench/ceiling.h"
#include "bench/sparse/grid.h"

// One declaration without parameter types lets both kernels pass as `kernel`, though their
// arguments differ. Nothing but the calls below keeps number and order right.
#define DECLARE(p, T) \
  extern "C" void qbr_spblas_avx2_##p##coo0ntlnc__svout_seq(...), qbr_spblas_avx2_##p##dia1ntlnf__svout_seq(...);
QBR_FOR_EACH_ELEMENT(DECLARE)

namespace qbr::spblas {
namespace {

using kernel = void (*)(...);

template <class T>
void with_entries(benchmark::State& state, kernel run) {
  const bench::grid<T> a(int(state.range(0)));
  const int count = int(a.column.size());
  std::vector<int> row;
  // Turns row offsets into one row index for each entry: offsets 0, 3, 7 become 0, 0, 0, 1, 1, 1,
  // 1. The array ends up as long as a.column, whose length goes to the kernel as `count`.
  for (int i = 0; i < a.n; ++i) row.insert(row.end(), a.start[i + 1] - a.start[i], i);
  std::vector<T> x(a.n, element<T>(1));
  for (auto _ : state)
    run(&a.n, nullptr, nullptr, a.value.data(), row.data(), a.column.data(), &count, nullptr, x.data());
  bench::report_bytes(state, a.bytes() + double(count) * sizeof(int));
}

template <class T>
void with_diagonals(benchmark::State& state, kernel run) {
  // Needs no grid<T>: the distances describe its lower triangle. Counted from 1, diagonals 1 to 2
  // lie below the main one, which is the third.
  const int side = int(state.range(0)), n = side * side, distance[] = {-side, -1, 0}, first = 1, last = 2, main = 3;
  std::vector<T> value(size_t(n) * main, element<T>(-1)), x(n, element<T>(1));
  // The main diagonal is stored last, so the final n values become 4 and the rest stay -1.
  std::fill(value.end() - n, value.end(), element<T>(4));
  for (auto _ : state) run(&n, value.data(), &n, distance, x.data(), &first, &last, nullptr, &main);
  // Diagonals carry no index for their elements, so the values are the whole amount: side 60 in
  // doubles gives 3 * 3600 * 8 = 86400 bytes.
  bench::report_bytes(state, double(value.size()) * sizeof(T));
}

void measure(const char* name, kernel run, void (*f)(benchmark::State&, kernel)) {
  benchmark::RegisterBenchmark(name, f, run)->ArgName("side")->Arg(60)->Arg(500);
}
#define MEASURE(p, T)                                                                                  \
  measure("spblas/solves/" #p "/entries", qbr_spblas_avx2_##p##coo0ntlnc__svout_seq, with_entries<T>); \
  measure("spblas/solves/" #p "/diagonals", qbr_spblas_avx2_##p##dia1ntlnf__svout_seq, with_diagonals<T>);
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::spblas
