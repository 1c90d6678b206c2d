// Products of a grid's matrix with a vector and with itself.
#include "bench/sparse/grid.h"
#include "frame/public.h"
#include "qbr/kernels/graph.h"

namespace qbr::bench {
namespace {

// V is the type of the numbers multiplied. Only the pattern of the grid's matrix is used, with
// ones as values, so that one grid serves floats and ints. Both have four bytes, which keeps the
// cost for floats right.
template <class V>
void add_product(const char* kind, auto multiply) {
  measure_grid<float>(
      name("graph/mxv/", kind), each_read<float>, [=](const grid<float>& a, float*, float*, stopwatch& time) {
        const array<V> value(a.column.size(), V(1)), x(a.n, V(1));
        array<V> y(a.n);
        time([&] { multiply(0, a.n, y.data(), x.data(), value.data(), a.start.data(), a.column.data()); });
      });
}

const bool added = [] {
  add_product<float>("plus_times_float", qbr_graph_mxv_plus_times_fp32_def_i32_i32_fp32_avx2);
  add_product<int>("min_plus_int", qbr_graph_mxv_min_plus_i32_def_i32_i32_i32_avx2);
  measure_grid<float>(
      "graph/mxm/plus_times_float", only_listed, [](const grid<float>& a, float*, float*, stopwatch& time) {
        // One entry more than rows, as row i of the product lies between start[i] and start[i +
        // 1].
        array<int> start(a.n + 1);
        array<int64_t> marks(a.n);
        array<int> column;
        array<float> value;
        // Passed twice below, because the matrix is both the left and the right factor.
        const int *s = a.start.data(), *c = a.column.data();
        time([&] {
          // Both phases work on marks, so each repetition must clear what the last one left.
          std::fill(marks.begin(), marks.end(), 0);
          start[0] = 0;
          qbr_graph_mxm_gus_phase1_def_i32_i32_fp32_avx2(0, a.n, s, c, s, c, start.data(), marks.data());
          // Phase one leaves the length of row i in start[i + 1]; the running sum turns lengths
          // into offsets, such as 3, 4, 3 into 0, 3, 7, 10.
          for (int i = 0; i < a.n; ++i) start[i + 1] += start[i];
          // The last offset is the size of the whole product. The arrays must have it before phase
          // two gets their pointers.
          column.resize(start[a.n]), value.resize(start[a.n]);
          qbr_graph_mxm_gus_phase2_plus_times_fp32_def_i32_i32_fp32_avx2(0, a.n, s, c, a.value.data(), s, c,
                                                                         a.value.data(), start.data(), column.data(),
                                                                         value.data(), marks.data(), a.n + 1);
        });
      });
  return true;
}();

}  // namespace
}  // namespace qbr::bench
