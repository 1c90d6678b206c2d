// Solves with A = L * U, factored with exchanges of adjacent rows.
#include "frame/export.h"
#include "lapack/tridiagonal/upper_band.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

template <class T>
struct lu_factor {
  int n;
  const T *dl, *d, *du, *du2;
  // Rows are 1-based here: ipiv[2] == 3 means that row 2, counted from 0, stayed; any other value
  // counts as an exchange with row 3.
  const int* ipiv;

  // Whether rows i and i + 1 changed places.
  bool exchanged(int i) const { return ipiv[i] != i + 1; }
};

template <view V, class T, class Columns>
void solve_columns(const lu_factor<T>& a, Columns b, const T* reciprocals) {
  constexpr int lanes = Columns::count;
  const int n = a.n, last = n - 1;
  auto element = [](T x) { return broadcast<lanes>(V == view::c ? conj(x) : x); };
  auto divide = [&](int i, vec<T, lanes> x) {
    if constexpr (lanes == 1) {
      // Complex columns that are left over from the groups divide in the last row but one all the same.
      const bool divided = is_complex<T> && V == view::n && i == n - 2;
      // Here d comes straight from the factor, so element has to conjugate it for view c.
      if (!reciprocals || divided) return quotient(x, element(a.d[i]));
    }
    // The reciprocals were taken of conj(d[i]) already for view c; element would undo that.
    return product(x, broadcast<lanes>(reciprocals[i]));
  };
  if constexpr (V == view::n) {
    auto x = b[0];
    // x carries the row that is not final yet. With b = (1, 4), dl[0] = 0.5 and an exchange, row 0
    // gets 4 and x becomes 1 - 0.5 * 4 = -1.
    for (int i = 0; i < last; ++i) {
      auto y = b[i + 1];
      if (a.exchanged(i)) std::swap(x, y);
      b.set(i, x);
      x = subtract_product(x, element(a.dl[i]), y);
    }
    b.set(last, x);
    solve_upper_band<T>(n, {a.du, 1}, {a.du2, 1}, b, element, divide);
  } else {
    // The transposed U is lower triangular; with rows and diagonals reversed it is an upper band
    // again. Row i of that view is row last - i of d.
    solve_upper_band<T>(n, {a.du, n - 1, -1}, {a.du2, n - 2, -1}, b.upside_down(n), element,
                        [&](int i, auto x) { return divide(last - i, x); });
    auto x = b[last];
    // Undoes the steps of L in reverse order, so the exchange follows the subtraction here. With b
    // = (5, 2), dl[0] = 0.5 and an exchange, y = 5 - 0.5 * 2 = 4 goes to row 1 and 2 to row 0.
    for (int i = last - 1; i >= 0; --i) {
      auto y = subtract_product(x, element(a.dl[i]), b[i]);
      if (a.exchanged(i)) std::swap(x, y);
      b.set(i + 1, x);
      x = y;
    }
    b.set(0, x);
  }
}

template <view V, class T>
void solve(const lu_factor<T>& a, int nrhs, T* b, int ldb) {
  solve_with_reciprocals(
      a.n, nrhs, b, ldb, [&](int i) { return quotient(element<T>(1), V == view::c ? conj(a.d[i]) : a.d[i]); },
      [&](auto columns, const T* reciprocals) { solve_columns<V>(a, columns, reciprocals); });
}

template <class T>
void solve(int itrans, const lu_factor<T>& a, int nrhs, T* b, int ldb) {
  // The sweeps read the first and last rows without a test, so an empty system must stop here.
  if (a.n <= 0 || nrhs <= 0) return;
  const view op = itrans == 0 ? view::n : itrans == 1 ? view::t : view::c;
  with_exact_quotients<T>([&] { with_view<T>(op, [&]<view V>() { solve<V>(a, nrhs, b, ldb); }); });
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT_GTTS2(p, T)                                                                                     \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gtts2(const int* itrans, const int* n, const int* nrhs, const T* dl, \
                                                const T* d, const T* du, const T* du2, const int* ipiv, T* b,  \
                                                const int* ldb) {                                              \
    qbr::lapack::solve(*itrans, qbr::lapack::lu_factor<T>{*n, dl, d, du, du2, ipiv}, *nrhs, b, *ldb);          \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_GTTS2)
