// Tridiagonal matrices that need no row exchanges, factored from both ends towards the middle row n/2.
//
// A = L1 * U * L2. U has the pivots on its diagonal and du, unchanged, above it. L1 and L2 have ones on theirs; below,
// L1 has entries in rows 1 to n/2 and L2 in the rows after them, so that dl holds both. d holds the reciprocals of the
// pivots: a solve divides nowhere.
#include "frame/core.h"
#include "frame/export.h"
#include "lapack/routine_name.h"
#include "lapack/tridiagonal/columns.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

template <class T>
bool is_zero_or_nan(T pivot) {
  if constexpr (is_complex<T>) return is_zero(pivot) || pivot.re != pivot.re || pivot.im != pivot.im;
  else return pivot == 0 || pivot != pivot;
}

// Returns 0, or the 1-based row of the first pivot that is zero or NaN; what was done before it stays. Rows 1 to n/2
// of a column b are solved with L1 on the way.
template <class T>
int factor(int n, T* dl, T* d, const T* du, T* b) {
  if (n <= 0) return 0;
  // Eliminates the off-diagonal element number i beside the pivot; false if there is no pivot.
  auto eliminate = [&](int pivot, int i, int next) {
    if (is_zero_or_nan(d[pivot])) return false;
    d[pivot] = divided(element<T>(1), d[pivot]);
    dl[i] = scaled(d[pivot], dl[i]);
    d[next] = subtract_product(du[i], dl[i], d[next]);
    return true;
  };
  const int middle = n / 2;
  for (int top = 0; top < middle; ++top) {
    if (!eliminate(top, top, top + 1)) return top + 1;
    if (b) b[top + 1] = subtract_scaled(dl[top], b[top], b[top + 1]);
    int bottom = n - 1 - top;
    if (bottom > middle && !eliminate(bottom, bottom - 1, bottom - 1)) return bottom + 1;
  }
  if (is_zero_or_nan(d[middle])) return middle + 1;
  d[middle] = divided(element<T>(1), d[middle]);
  return 0;
}

// The factor as a solve goes through it: for a transposed system from the last row to the first.
template <class T>
struct two_ended {
  int n, middle;
  strided<const T> unit;   // below the diagonals of L1 and L2
  strided<const T> d;      // the reciprocals of U's diagonal
  strided<const T> upper;  // above it
};

template <view V, class T>
two_ended<T> seen(int n, const T* dl, const T* d, const T* du) {
  if constexpr (V == view::n) return {n, n / 2, {dl, 1}, {d, 1}, {du, 1}};
  else return {n, n - 1 - n / 2, {du, n - 1, -1}, {d, n, -1}, {dl, n - 1, -1}};
}

// Three sweeps: with L1 down to the middle, with U all the way up, with L2 down from the middle. The rows above the
// middle and those below it need each other only there, so that two chains of dependent steps run side by side.
template <view V, class T, class Columns>
void solve_columns(const two_ended<T>& a, Columns b, bool first_sweep_done = false) {
  constexpr int lanes = Columns::count;
  using values = vec<T, lanes>;
  auto entry = [](strided<const T> from, int i) { return broadcast<lanes>(V == view::c ? conj(from[i]) : from[i]); };
  auto subtract = [](values factor, values x, values y) {
    return V == view::c ? subtract_product(x, factor, y) : subtract_product(factor, x, y);
  };
  values upper_row = b[0], lower_row;
  auto down = [&](int i) { b.set(i, upper_row = subtract(entry(a.unit, i - 1), upper_row, b[i])); };
  auto up = [&](int i) { b.set(i, lower_row = product(entry(a.d, i), subtract(entry(a.upper, i), lower_row, b[i]))); };

  const int last = a.n - 1;
  if (a.middle > 0 && !first_sweep_done) down(1);
  lower_row = V == view::n ? product(entry(a.d, last), b[last]) : scaled(entry(a.d, last), b[last]);
  b.set(last, lower_row);
  for (int k = 2; k <= a.n - a.middle; ++k) {
    if (k <= a.middle && !first_sweep_done) down(k);
    up(a.n - k);
  }
  upper_row = lower_row;
  for (int k = 1; k <= a.middle || k < a.n - a.middle; ++k) {
    if (k <= a.middle) up(a.middle - k);
    if (k < a.n - a.middle) down(a.middle + k);
  }
}

template <view V, class T>
void solve(int n, int nrhs, const T* dl, const T* d, const T* du, T* b, int ldb) {
  for_column_groups(nrhs, b, ldb, [a = seen<V>(n, dl, d, du)](auto columns) {
    solve_columns<V>(a, V == view::n ? columns : columns.upside_down(a.n));
  });
}

template <class T>
void solve(const char* trans, int n, int nrhs, const T* dl, const T* d, const T* du, T* b, int ldb) {
  if (n > 0 && (is_letter(trans, 'N') || is_letter(trans, 'T') || is_letter(trans, 'C')))
    with_view<T>(view_of(trans), [=]<view V>() { solve<V>(n, nrhs, dl, d, du, b, ldb); });
}

template <class T>
int factor_and_solve(int n, int nrhs, T* dl, T* d, const T* du, T* b, int ldb) {
  if (n <= 0 || nrhs == 0) return 0;
  int info = with_exact_quotients<T>([=] { return factor(n, dl, d, du, nrhs == 1 ? b : nullptr); });
  if (info != 0) return info;
  if (nrhs != 1) solve<view::n>(n, nrhs, dl, d, du, b, ldb);
  else solve_columns<view::n>(seen<view::n>(n, dl, d, du), columns<1, T>{{b, 1}, 0}, true);
  return 0;
}

// One line for the core library about a call that began at `start`.
template <class T>
void trace(double start, int n, int nrhs, const T* dl, const T* d, const T* du, const T* b, int ldb, int info) {
  constexpr routine_name name = name_of<T>("DTSVB");
  char line[300] = {};
  core::snprintf_s(line, sizeof line, sizeof line - 1, "%s(%d,%d,%p,%p,%p,%p,%d,%d)", name.text, n, nrhs, dl, d, du, b,
                   ldb, info);
  core::print_verbose_info(0, line, core::dsecnd() - start);
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT_TWO_ENDED(p, T)                                                                                   \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##dttrfb(const int* n, T* dl, T* d, const T* du, int* info) {            \
    *info = qbr::with_exact_quotients<T>([=] { return qbr::lapack::factor<T>(*n, dl, d, du, nullptr); });        \
  }                                                                                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_x##p##dttrsb(const char* trans, const int* n, const int* nrhs, const T* dl, \
                                                  const T* d, const T* du, T* b, const int* ldb, int* info) {    \
    *info = 0;                                                                                                   \
    qbr::lapack::solve(trans, *n, *nrhs, dl, d, du, b, *ldb);                                                    \
  }                                                                                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##dtsvb(const int* n, const int* nrhs, T* dl, T* d, const T* du, T* b,   \
                                                const int* ldb, int* info) {                                     \
    const bool traced = *qbr::core::verbose_mode() == 1;                                                         \
    const double start = traced ? qbr::core::dsecnd() : 0;                                                       \
    *info = qbr::lapack::factor_and_solve(*n, *nrhs, dl, d, du, b, *ldb);                                        \
    if (traced) qbr::lapack::trace(start, *n, *nrhs, dl, d, du, b, *ldb, *info);                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_TWO_ENDED)
