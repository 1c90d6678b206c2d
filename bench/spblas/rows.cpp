// Products and solves with compressed rows: a grid of five points, in the caches and beyond them.
#include <vector>

#include "bench/ceiling.h"
#include "bench/sparse/grid.h"

// Declared with (...), all kernels fit the one pointer type `kernel` and can be handed to the same
// functions. In return the compiler checks neither number nor types of the arguments, so each call
// must match its kernel exactly. Numbers go by address here, too.
#define DECLARE(p, T)                                                                                             \
  extern "C" void qbr_spblas_avx2_##p##csr0ng__c__mvout_par(...), qbr_spblas_avx2_##p##csr0tg__c__mvout_par(...), \
      qbr_spblas_avx2_##p##csr0nslnc__mvout_par(...), qbr_spblas_avx2_##p##csr0ntlnc__svout_seq(...),             \
      qbr_spblas_avx2_##p##csr0ng__c__mmout_par(...);
QBR_FOR_EACH_ELEMENT(DECLARE)

namespace qbr::spblas {
namespace {

using bench::grid;

using kernel = void (*)(...);

// The side comes from the registration: 60 gives 3600 unknowns. What stands before the loop over
// `state` is not timed. x and y are separate, so each round multiplies the same vector.
template <class T>
void times_vector(benchmark::State& state, kernel run) {
  const grid<T> a(int(state.range(0)));
  const int first = 1, *start = a.start.data();
  const T one = element<T>(1), zero{};
  std::vector<T> x(a.n, one), y(a.n);
  for (auto _ : state)
    run(&first, &a.n, &a.n, &a.n, &one, a.value.data(), a.column.data(), start, start + 1, x.data(), y.data(), &zero);
  bench::report_bytes(state, a.bytes());
}

// There is no second vector: the kernel gets x alone, for the right side and the result.
template <class T>
void solves(benchmark::State& state, kernel run) {
  const grid<T> a(int(state.range(0)));
  const int* start = a.start.data();
  const T one = element<T>(1);
  std::vector<T> x(a.n, one);
  for (auto _ : state) run(&a.n, &one, a.value.data(), a.column.data(), start, start + 1, x.data());
  bench::report_bytes(state, a.bytes());
}

template <class T>
void times_columns(benchmark::State& state, kernel run) {
  const grid<T> a(int(state.range(0)));
  const int first = 1, columns = 16, *start = a.start.data();
  const T one = element<T>(1), zero{};
  // The size is computed in size_t. Side 500 gives 250000 * 16 = 4000000 elements in each of the
  // two arrays, stored so that the 16 values of a row lie together.
  std::vector<T> b(size_t(a.n) * columns, one), c(b);
  for (auto _ : state)
    run(&first, &a.n, &a.n, &columns, &a.n, &one, a.value.data(), a.column.data(), start, start + 1, b.data(), &columns,
        c.data(), &columns, &zero);
  // A real multiply-add counts as 2 operations, a complex one as 8. Side 60 has 5 * 3600 - 122 =
  // 17878 entries, as neighbours before the first or after the last point are left out; for reals
  // that makes 17878 * 16 * 2 = 572096 operations a round.
  bench::report_operations<T>(state, double(a.column.size()) * columns * (is_complex<T> ? 8 : 2));
}

// The library keeps `run` and passes it to f after the state, once for side 60 and once for side
// 500.
void measure(const char* name, kernel run, void (*f)(benchmark::State&, kernel)) {
  benchmark::RegisterBenchmark(name, f, run)->ArgName("side")->Arg(60)->Arg(500);
}
// The letter becomes part of the name and of the kernel, as in spblas/rows/d/solve. T must belong
// to that letter, since the kernels' declarations would accept pointers to another type.
#define MEASURE(p, T)                                                                                   \
  measure("spblas/rows/" #p, qbr_spblas_avx2_##p##csr0ng__c__mvout_par, times_vector<T>);               \
  measure("spblas/rows/" #p "/transposed", qbr_spblas_avx2_##p##csr0tg__c__mvout_par, times_vector<T>); \
  measure("spblas/rows/" #p "/symmetric", qbr_spblas_avx2_##p##csr0nslnc__mvout_par, times_vector<T>);  \
  measure("spblas/rows/" #p "/solve", qbr_spblas_avx2_##p##csr0ntlnc__svout_seq, solves<T>);            \
  measure("spblas/rows/" #p "/16_columns", qbr_spblas_avx2_##p##csr0ng__c__mmout_par, times_columns<T>);
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::spblas
