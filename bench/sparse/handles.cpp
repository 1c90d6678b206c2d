// The public routines on the matrix of a square grid, in the caches and beyond them: products and solves before and
// after optimising, transposed and half stored, a product with 16 columns, the matrix times itself.
#include "bench/ceiling.h"
#include "bench/sparse/grid.h"
#include "frame/records/sparse.h"

namespace qbr::sparse {
namespace {

template <class T>
struct routines;
#define ROUTINES(p, T)                                             \
  template <>                                                      \
  struct routines<T> {                                             \
    static constexpr auto create = qbr_sparse_##p##_create_csr_i4; \
    static constexpr auto mv = qbr_sparse_##p##_mv_i4;             \
    static constexpr auto trsv = qbr_sparse_##p##_trsv_i4;         \
    static constexpr auto mm = qbr_sparse_##p##_mm_i4;             \
  };
QBR_FOR_EACH_ELEMENT(ROUTINES)

constexpr description any{general, 0, 0}, low{triangular, lower, non_unit};

// work(handle, x, y, n)
template <class T, class Work>
void measure(benchmark::State& state, int columns, bool optimised, Work work) {
  bench::grid<T> a(int(state.range(0)));
  handle* h = nullptr;
  routines<T>::create(&h, 0, a.n, a.n, a.start.data(), a.start.data() + 1, a.column.data(), a.value.data());
  if (optimised) {
    qbr_sparse_set_mv_hint_i4(h, plain, any, 1000);
    qbr_sparse_set_sv_hint_i4(h, plain, low, 1000);
    qbr_sparse_optimize_i4(h);
  }
  std::vector<T> x(size_t(a.n) * columns, element<T>(1)), y(x);
  for (auto _ : state) work(h, x.data(), y.data(), a.n);
  bench::report_bytes(state, a.bytes());
  qbr_sparse_destroy_i4(h);
}

bool add_all() {
  return bench::add_for_each_element([]<class T>(const std::string& letter) {
    using call = routines<T>;
    auto add = [&](const char* what, int columns, bool optimised, auto work) {
      benchmark::RegisterBenchmark(("sparse/handle/" + letter + what).c_str(),
                                   [=](benchmark::State& state) { measure<T>(state, columns, optimised, work); })
          ->Arg(60)
          ->Arg(700);
    };
    for (bool optimised : {false, true}) {
      add(optimised ? "/optimised_product" : "/product", 1, optimised,
          [](handle* h, const T* x, T* y, int) { call::mv(h, plain, any, element<T>(1), x, T{}, y); });
      add(optimised ? "/optimised_solve" : "/solve", 1, optimised,
          [](handle* h, const T* x, T* y, int) { call::trsv(h, plain, low, element<T>(1), x, y); });
    }
    add("/transposed_product", 1, false,
        [](handle* h, const T* x, T* y, int) { call::mv(h, transposed, any, element<T>(1), x, T{}, y); });
    add("/half_stored_product", 1, false, [](handle* h, const T* x, T* y, int) {
      call::mv(h, plain, {symmetric, lower, non_unit}, element<T>(1), x, T{}, y);
    });
    add("/16_columns", 16, false, [](handle* h, const T* x, T* y, int) {
      call::mm(h, plain, any, by_rows, element<T>(1), x, 16, 16, T{}, y, 16);
    });
    add("/square", 1, false, [](handle* h, const T*, T*, int) {
      handle* product = nullptr;
      qbr_sparse_spmm_i4(plain, h, h, &product);
      qbr_sparse_destroy_i4(product);
    });
  });
}
const bool added = add_all();

}  // namespace
}  // namespace qbr::sparse
