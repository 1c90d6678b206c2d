// Products of a grid's matrix with a vector and with itself.
#include <vector>

#include "bench/ceiling.h"
#include "bench/sparse/grid.h"
#include "graph/types.h"

extern "C" {
int qbr_graph_mxv_plus_times_fp32_def_i32_i32_fp32_avx2(int64_t, int64_t, float* y, const float* x, const float* values,
                                                        const int* starts, const int* columns);
int qbr_graph_mxv_min_plus_i32_def_i32_i32_i32_avx2(int64_t, int64_t, int* y, const int* x, const int* values,
                                                    const int* starts, const int* columns);
int qbr_graph_mxm_gus_phase1_def_i32_i32_fp32_avx2(int64_t, int64_t, const int* a_starts, const int* a_columns,
                                                   const int* b_starts, const int* b_columns, int* counts,
                                                   int64_t* marks);
int qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_fp32_avx2(int64_t, int64_t, const int* a_starts,
                                                                   const int* a_columns, const float* a,
                                                                   const int* b_starts, const int* b_columns,
                                                                   const float* b, const int* c_starts, int* c_columns,
                                                                   float* c, int64_t* marks, int64_t base);
}

namespace qbr::graph {
namespace {

template <class V, auto Multiply>
void times_vector(benchmark::State& state) {
  const bench::grid<float> a(int(state.range(0)));
  const std::vector<V> value(a.column.size(), V(1)), x(a.n, V(1));
  std::vector<V> y(a.n);
  for (auto _ : state) Multiply(0, a.n, y.data(), x.data(), value.data(), a.start.data(), a.column.data());
  bench::report_bytes(state, double(a.column.size()) * (sizeof(int) + sizeof(V)));
}
BENCHMARK(times_vector<float, qbr_graph_mxv_plus_times_fp32_def_i32_i32_fp32_avx2>)
    ->Name("graph/plus_times")
    ->Arg(60)
    ->Arg(500);
BENCHMARK(times_vector<int, qbr_graph_mxv_min_plus_i32_def_i32_i32_i32_avx2>)
    ->Name("graph/min_plus")
    ->Arg(60)
    ->Arg(500);

// Multiply-adds, which are few beside the search for their places.
void squared(benchmark::State& state) {
  const bench::grid<float> a(int(state.range(0)));
  std::vector<int> start(a.n + 1);
  std::vector<int64_t> marks(a.n);
  std::vector<int> column;
  std::vector<float> value;
  const int *s = a.start.data(), *c = a.column.data();
  double products = 0;
  for (int j : a.column) products += a.start[j + 1] - a.start[j];
  for (auto _ : state) {
    std::fill(marks.begin(), marks.end(), 0);
    start[0] = 0;
    qbr_graph_mxm_gus_phase1_def_i32_i32_fp32_avx2(0, a.n, s, c, s, c, start.data(), marks.data());
    for (int i = 0; i < a.n; ++i) start[i + 1] += start[i];
    column.resize(start[a.n]), value.resize(start[a.n]);
    qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_fp32_avx2(0, a.n, s, c, a.value.data(), s, c, a.value.data(),
                                                                   start.data(), column.data(), value.data(),
                                                                   marks.data(), a.n + 1);
  }
  bench::report_operations<float>(state, 2 * products);
}
BENCHMARK(squared)->Name("graph/squared")->Arg(60)->Arg(500);

}  // namespace
}  // namespace qbr::graph
