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
};
inline std::ostream& operator<<(std::ostream& out, triangle_kind k) {
  return out << (k.u == triangle::upper ? "upper " : "lower ") << "ntc"[int(k.op)] << (k.unit ? " unit" : "")
             << ", step " << k.step;
}
void for_each_triangle(auto check) {
  for (triangle u : {triangle::upper, triangle::lower})
    for (view op : {view::n, view::t, view::c})
      for (bool unit : {false, true})
        for (int step : {1, 2, -1}) check(triangle_kind{u, op, unit, step});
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

}  // namespace qbr::test
