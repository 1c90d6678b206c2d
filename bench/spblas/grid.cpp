// Products and solves with the matrix of a grid that comes by its rows, as single entries, or by its diagonals.
#include "bench/sparse/grid.h"
#include "frame/public.h"
#include "qbr/kernels/spblas.h"

namespace qbr::bench {
namespace {

// The kernels take numbers by address. This one stands outside the functions, so the lambdas use
// it without a copy of their own.
const int first = 1;

template <class T>
void add_product(const char* kind, auto run) {
  // The three kinds of products share this argument list, so they differ in name and kernel alone.
  measure_grid<T>(name("spblas/%csrmv/", kind), each_read<T>, [=](const grid<T>& a, T* x, T* y, stopwatch& time) {
    const int* start = a.start.data();
    const T one = element<T>(1), zero{};
    time([&] { run(&first, &a.n, &a.n, &a.n, &one, a.value.data(), a.column.data(), start, start + 1, x, y, &zero); });
  });
}

template <class T>
void add_others(auto many_columns, auto solve, auto solve_entries, auto solve_diagonals) {
  const T one = element<T>(1);
  measure_grid<T>("spblas/%csrmm/16_columns", times_16_columns<T>, [=](const grid<T>& a, T* x, T* y, stopwatch& time) {
    // This 16 must agree with the one in measure_grid, which makes x and y hold n * 16 elements.
    // The address of `columns` is also passed after x and after y: one row of the 16 columns
    // follows the other.
    const int columns = 16, *start = a.start.data();
    const T zero{};
    time([&] {
      many_columns(&first, &a.n, &a.n, &columns, &a.n, &one, a.value.data(), a.column.data(), start, start + 1, x,
                   &columns, y, &columns, &zero);
    });
  });
  // The solve gets one vector, x, for the right side and the result; y stays unused here and in
  // the two solves below.
  measure_grid<T>("spblas/%csrsv", each_read<T>, [=](const grid<T>& a, T* x, T*, stopwatch& time) {
    const int* start = a.start.data();
    time([&] { solve(&a.n, &one, a.value.data(), a.column.data(), start, start + 1, x); });
  });
  // A single entry comes with two indices: for doubles 8 + 2 * 4 = 16 bytes, against 12 by rows.
  measure_grid<T>("spblas/%coosv", each_read<T, 2>, [=](const grid<T>& a, T* x, T*, stopwatch& time) {
    const int count = int(a.column.size());
    array<int> row;
    // Writes out the row of each entry. The first grid point has three entries and the second
    // four, so the array begins 0, 0, 0, 1, 1, 1, 1. This happens before the timing.
    for (int i = 0; i < a.n; ++i) row.insert(row.end(), a.start[i + 1] - a.start[i], i);
    time([&] {
      solve_entries(&a.n, nullptr, nullptr, a.value.data(), row.data(), a.column.data(), &count, nullptr, x);
    });
  });
  measure_grid<T>("spblas/%diasv", each_read<T, 0>, [=](const grid<T>& a, T* x, T*, stopwatch& time) {
    // The lower triangle of the same grid as three diagonals. Positions count from 1: `first` to
    // `last` are the two below the main diagonal, and `main` is the third, at distance 0.
    const int distance[] = {-a.side, -1, 0}, last = 2, main = 3;
    array<T> value(size_t(a.n) * main, element<T>(-1));
    // The diagonals follow one another, n values each, in the order of `distance`. With side 60
    // that makes 10800 values, of which the last 3600 become 4 and the others stay -1.
    std::fill(value.end() - a.n, value.end(), element<T>(4));
    time([&] { solve_diagonals(&a.n, value.data(), &a.n, distance, x, &first, &last, nullptr, &main); });
  });
}

// The four kernels for add_others must come in the order of its parameters: many columns, then
// solves by rows, by entries and by diagonals.
#define MEASURE(p, T)                                                                                 \
  add_product<T>("general", qbr_spblas_avx2_##p##csr0ng__c__mvout_par);                               \
  add_product<T>("transposed", qbr_spblas_avx2_##p##csr0tg__c__mvout_par);                            \
  add_product<T>("symmetric", qbr_spblas_avx2_##p##csr0nslnc__mvout_par);                             \
  add_others<T>(qbr_spblas_avx2_##p##csr0ng__c__mmout_par, qbr_spblas_avx2_##p##csr0ntlnc__svout_seq, \
                qbr_spblas_avx2_##p##coo0ntlnc__svout_seq, qbr_spblas_avx2_##p##dia1ntlnf__svout_seq);
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
