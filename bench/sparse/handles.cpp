// The public routines: products and solves before and after optimising, a product with 16 columns, the matrix times
// itself.
#include "bench/sparse/grid.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

// The grid stores both triangles. Products take `any`, the whole matrix, while solves take `low`,
// its lower triangle with the diagonal as stored.
const qbr_sparse_description any{QBR_SPARSE_GENERAL, 0, 0},
    low{QBR_SPARSE_TRIANGULAR, QBR_SPARSE_LOWER, QBR_SPARSE_NON_UNIT};
constexpr int plain = QBR_SPARSE_PLAIN;

// call(matrix, x, y)
template <class T>
void add(const char* routine, auto create, bool optimised, cost (*entries)(double), auto call) {
  // `entries` does two jobs: it gives the cost, and measure_grid compares it with
  // times_16_columns<T> to make x and y 16 columns wide and the larger grid smaller. A new
  // function for several columns would have to be known there too.
  measure_grid<T>(name("sparse/", routine, optimised ? "/%/optimised" : "/%"), entries,
                  [=](grid<T>& a, T* x, T* y, stopwatch& time) {
                    qbr_sparse_matrix* m = nullptr;
                    // The n + 1 offsets serve twice: from the first on they say where rows begin,
                    // from the second on where they end.
                    create(&m, 0, a.n, a.n, a.start.data(), a.start.data() + 1, a.column.data(), a.value.data());
                    if (optimised) {
                      // Both hints are given whichever routine is timed, so products and solves
                      // meet a handle prepared in the same way. Optimising comes after the hints
                      // and before the timing, which leaves its cost out of the result.
                      qbr_sparse_set_mv_hint_i4(m, plain, any, 1000);
                      qbr_sparse_set_sv_hint_i4(m, plain, low, 1000);
                      qbr_sparse_optimize_i4(m);
                    }
                    time([&] { call(m, x, y); });
                    qbr_sparse_destroy_i4(m);
                  });
}

// Products and solves run on a plain and on an optimised handle, the other two on a plain one. The
// solve reads x and writes y, so its repeats have the same right side. The matrix product makes a
// new handle in each call and destroys it there, or the repeats would pile up results; its time
// therefore includes the release.
#define MEASURE(p, T)                                                                                                \
  for (bool optimised : {false, true}) {                                                                             \
    add<T>("spmv", qbr_sparse_##p##_create_csr_i4, optimised, each_read<T>,                                          \
           [](auto m, const T* x, T* y) { qbr_sparse_##p##_mv_i4(m, plain, any, element<T>(1), x, T{}, y); });       \
    add<T>("trsv", qbr_sparse_##p##_create_csr_i4, optimised, each_read<T>,                                          \
           [](auto m, const T* x, T* y) { qbr_sparse_##p##_trsv_i4(m, plain, low, element<T>(1), x, y); });          \
  }                                                                                                                  \
  add<T>("mm/16_columns", qbr_sparse_##p##_create_csr_i4, false, times_16_columns<T>, [](auto m, const T* x, T* y) { \
    qbr_sparse_##p##_mm_i4(m, plain, any, QBR_SPARSE_BY_ROWS, element<T>(1), x, 16, 16, T{}, y, 16);                 \
  });                                                                                                                \
  add<T>("spmm", qbr_sparse_##p##_create_csr_i4, false, only_listed, [](auto m, const T*, T*) {                      \
    qbr_sparse_matrix* product = nullptr;                                                                            \
    qbr_sparse_spmm_i4(plain, m, m, &product);                                                                       \
    qbr_sparse_destroy_i4(product);                                                                                  \
  });
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
