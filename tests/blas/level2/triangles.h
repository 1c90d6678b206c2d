// Triangular matrices for tests. What is not theirs holds NaN: the other triangle, and the diagonal of a unit triangle.
#pragma once

#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"

namespace qbr::test {

struct triangle_kind {
  triangle u;
  view op;
  bool unit;
  int step;

  const char* uplo() const { return u == triangle::upper ? "U" : "L"; }
  const char* trans() const { return &"NTC"[int(op)]; }
  const char* diag() const { return unit ? "U" : "N"; }
};
inline std::ostream& operator<<(std::ostream& out, triangle_kind k) {
  return out << (k.u == triangle::upper ? "upper " : "lower ") << "ntc"[int(k.op)] << (k.unit ? " unit" : "")
             << ", step " << k.step;
}
void for_each_triangle(auto check) {
  for (triangle u : {triangle::upper, triangle::lower})
    for (view op : {view::n, view::t, view::c})
      for (bool unit : {false, true})
        for (int step : {1, 2, -256}) check(triangle_kind{u, op, unit, step});
}

// value(i, j) for each element of the triangle.
template <class T>
struct test_triangle {
  triangle_kind kind;
  test_matrix<T> stored;

  test_triangle(triangle_kind kind, int n, auto value) : kind(kind), stored(n, n) {
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < n; ++i)
        if (kind.u == triangle::upper ? i < j : i > j) stored(i, j) = value(i, j);
        else if (i == j && !kind.unit) stored(i, j) = value(i, j);
  }
  // Element (i, j) of op(A), zeros of the other triangle included.
  T operator()(int i, int j) const {
    if (i == j && kind.unit) return element<T>(1);
    if (kind.op != view::n) std::swap(i, j);
    if (kind.u == triangle::upper ? i > j : i < j) return T{};
    return kind.op == view::c ? conj(stored(i, j)) : stored(i, j);
  }
  // y := op(A) * x, exact on whole numbers.
  void multiply(const test_vector<T>& x, const test_vector<T>& y) const {
    for (int i = 0; i < x.n; ++i) {
      T sum{};
      for (int j = 0; j < x.n; ++j) sum = sum + product((*this)(i, j), x.elements[j]);
      y.elements[i] = sum;
    }
  }
};

// Element i of op(A) * x, or of a solution whose elements before it are known, as a few rows have it: one term after
// the other. Products begin at the diagonal, sums over a column in its first row, solutions with what was solved first.
template <class T>
T in_plain_order(const test_triangle<T>& a, int width, strided<T> x, int i, bool solved) {
  const auto [u, op, unit, step] = a.kind;
  const bool transposed = op != view::n, behind = (u == triangle::upper) != transposed;  // the diagonal
  const int m = std::min(width, behind ? a.stored.rows - 1 - i : i);
  T sum = unit || solved ? x[i] : product(a(i, i), x[i]);
  for (int t = 1; t <= m; ++t) {
    const int distance = solved || (transposed && !behind) ? m + 1 - t : t, j = behind ? i + distance : i - distance;
    const T aij = a(i, j), xj = solved ? -x[j] : x[j];
    if (transposed) sum = sum + product(xj, aij);
    else sum = add_scaled(xj, aij, sum);
  }
  return solved && !unit ? quotient(sum, a(i, i)) : sum;
}

}  // namespace qbr::test
