// Products of block rows with a vector: nine blocks a row, in the caches and beyond them.
#include <vector>

#include "bench/ceiling.h"

#define DECLARE(p, T)                                                                                             \
  extern "C" void qbr_sparse_##p##_bsr0ng_n_mv_ker_i4_avx2(int first, int last, int b, int base, T beta, T alpha, \
                                                           T* y, const T* x, const T* values, const int* starts,  \
                                                           const int* columns);
QBR_FOR_EACH_ELEMENT(DECLARE)

namespace qbr::sparse {
namespace {

template <class T, auto Multiply>
void blocks(benchmark::State& state) {
  constexpr int in_row = 9;
  const int b = int(state.range(0)), megabytes = int(state.range(1));
  const int rows = int(megabytes * 1e6 / (sizeof(T) * b * b * in_row));
  std::vector<int> start{0}, column;
  for (int i = 0; i < rows; ++i) {
    for (int k = 0; k < in_row; ++k) column.push_back((i + 7 * k) % rows);
    start.push_back(int(column.size()));
  }
  const std::vector<T> value(column.size() * b * b, element<T>(0.5f)), x(size_t(rows) * b, element<T>(1));
  std::vector<T> y(x.size());
  for (auto _ : state)
    Multiply(0, rows, b, 0, T{}, element<T>(1), y.data(), x.data(), value.data(), start.data(), column.data());
  bench::report_bytes(state, double(value.size() * sizeof(T)));
}

void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"size", "MB"});
  for (int size : {2, 3, 4, 8, 13})
    for (int megabytes : {1, 100}) b->Args({size, megabytes});
}
#define MEASURE(p, T) \
  BENCHMARK(blocks<T, qbr_sparse_##p##_bsr0ng_n_mv_ker_i4_avx2>)->Name("sparse/blocks/" #p)->Apply(cases);
QBR_FOR_EACH_ELEMENT(MEASURE)

}  // namespace
}  // namespace qbr::sparse
