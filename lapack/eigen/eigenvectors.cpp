// Eigenvectors of T by substitution, which at once become those of the matrix that T comes from.
#include <algorithm>

#include "blas/column_updates.h"
#include "blas/level1/level1.h"
#include "lapack/eigen/shifted_solve.h"
#include "lapack/eigen/steps.h"

namespace qbr::lapack::eigen {
namespace {

struct triangular {
  int n;
  matrix t;
  double* above;  // for each column, the sum of the magnitudes above the diagonal
  double smallest = safe_minimum<double> * (n / epsilon<double>), largest = (1 - epsilon<double>) / smallest;

  triangular(int n, matrix t, double* above) : n(n), t(t), above(above) {
    for (int j = 0; j < n; ++j) above[j] = asum<double>(j, t.column(0, j));
  }
  // Whether rows i - 1 and i belong to one block.
  bool joined(int i) const { return i > 0 && i < n && t(i, i - 1) != 0; }
};

double part(double x, int) {
  return x;
}
double part(complex<double> x, int p) {
  return p ? x.im : x.re;
}

// T is complex for a pair of eigenvalues in rows k and k + 1; the vector of the first then has two parts.
template <class T>
struct eigenvector {
  static constexpr int parts = is_complex<T> ? 2 : 1;

  const triangular& s;
  int k;
  double* x[2];
  T w = eigenvalue();

  T eigenvalue() const {
    if constexpr (is_complex<T>) return {s.t(k, k), root(magnitude(s.t(k, k + 1))) * root(magnitude(s.t(k + 1, k)))};
    else return s.t(k, k);
  }

  // The elements in the eigenvalue's own rows; those of a right vector solve the block, those of a left one its
  // transposed kind.
  void begin(bool right) const {
    if constexpr (is_complex<T>) {
      const double upper = s.t(k, k + 1), lower = s.t(k + 1, k);
      const bool by_upper = magnitude(upper) >= magnitude(lower);
      const double other = by_upper ? w.im / upper : -w.im / lower;
      x[0][k] = by_upper == right ? 1 : other;
      x[1][k + 1] = by_upper == right ? other : 1;
      x[0][k + 1] = x[1][k] = 0;
    } else {
      x[0][k] = 1;
    }
  }

  void multiply(int first, int last, double factor) const {
    for (int p = 0; p < parts; ++p) scal<double>(last - first, factor, strided(x[p] + first, 1));
  }

  // The equations in one or two rows of T, or columns for the transposed kind.
  solution<T> solve_rows(int j, int rows, bool transposed) const {
    shifted_system<T> system{rows,
                             &s.t(j, j),
                             transposed ? s.t.ld : 1,
                             transposed ? 1 : s.t.ld,
                             transposed ? conj(w) : w,
                             std::max(epsilon<double> * size_of(w), s.smallest),
                             {}};
    for (int r = 0; r < rows; ++r)
      if constexpr (is_complex<T>) system.b[r] = {x[0][j + r], x[1][j + r]};
      else system.b[r] = x[0][j + r];
    return solve(system);
  }
  void store_rows(int j, int rows, const solution<T>& y) const {
    for (int p = 0; p < parts; ++p)
      for (int r = 0; r < rows; ++r) x[p][j + r] = part(y.x[r], p);
  }

  // v := v * x, where x has elements from `first` to before `last` beside those in its own rows; then its largest
  // element gets the size 1.
  void finish(matrix v, int first, int last) const {
    for (int p = 0; p < parts; ++p) {
      double* column = &v(0, k + p);
      scal<double>(s.n, x[p][k + p], strided(column, 1));
      add_columns(s.n, last - first, &v(0, first), v.ld, strided<const double>(x[p] + first, 1), column,
                  [](auto vj, auto xj, auto sum) { return fma(vj, xj, sum); });
    }
    double size = 0;
    for (int i = 0; i < s.n; ++i) {
      double element = 0;
      for (int p = 0; p < parts; ++p) element += magnitude(v(i, k + p));
      size = std::max(size, element);
    }
    for (int p = 0; p < parts; ++p) scal<double>(s.n, 1 / size, v.column(0, k + p));
  }

  void find_right(matrix v) const {
    const matrix t = s.t;
    auto subtract = [&](int rows, double factor, int column, double* from) {
      update_each(rows, strided<const double>(t.column(0, column)), strided(from, 1),
                  [=](auto ti, auto xi) { return fma(-factor, ti, xi); });
    };
    begin(true);
    for (int p = 0; p < parts; ++p)
      for (int i = 0; i < k; ++i) x[p][i] = -x[p][k + p] * t(i, k + p);
    for (int j = k - 1; j >= 0; --j) {
      const int rows = s.joined(j) ? 2 : 1;
      j -= rows - 1;
      solution<T> y = solve_rows(j, rows, false);
      if (y.size > 1 && std::max(s.above[j], s.above[j + rows - 1]) > s.largest * (1 / y.size)) y.multiply(1 / y.size);
      if (y.scale != 1) multiply(0, k + parts, y.scale);
      store_rows(j, rows, y);
      for (int p = 0; p < parts; ++p)
        for (int r = 0; r < rows; ++r) subtract(j, x[p][j + r], j + r, x[p]);
    }
    finish(v, 0, k);
  }

  void find_left(matrix v) const {
    const matrix t = s.t;
    const int next = k + parts;
    begin(false);
    for (int p = 0; p < parts; ++p)
      for (int i = next; i < s.n; ++i) x[p][i] = -x[p][k + p] * t(k + p, i);
    double size = 1, most = s.largest;
    for (int j = next, rows; j < s.n; j += rows) {
      rows = s.joined(j + 1) ? 2 : 1;
      if (std::max(s.above[j], s.above[j + rows - 1]) > most) {
        multiply(k, s.n, 1 / size);
        size = 1;
      }
      for (int p = 0; p < parts; ++p)
        for (int r = 0; r < rows; ++r)
          x[p][j + r] -= dotu<double>(j - next, t.column(next, j + r), strided(x[p] + next, 1));
      const solution<T> y = solve_rows(j, rows, true);
      if (y.scale != 1) multiply(k, s.n, y.scale);
      store_rows(j, rows, y);
      for (int p = 0; p < parts; ++p)
        for (int r = 0; r < rows; ++r) size = std::max(size, magnitude(x[p][j + r]));
      most = s.largest / size;
    }
    finish(v, next, s.n);
  }
};

}  // namespace

void right_eigenvectors(int n, matrix t, matrix v, double* work) {
  const triangular s(n, t, work);
  for (int k = n - 1; k >= 0; --k)
    if (s.joined(k)) eigenvector<complex<double>>{s, --k, {work + n, work + 2 * n}}.find_right(v);
    else eigenvector<double>{s, k, {work + n, work + 2 * n}}.find_right(v);
}

void left_eigenvectors(int n, matrix t, matrix v, double* work) {
  const triangular s(n, t, work);
  for (int k = 0; k < n; ++k)
    if (s.joined(k + 1)) eigenvector<complex<double>>{s, k++, {work + n, work + 2 * n}}.find_left(v);
    else eigenvector<double>{s, k, {work + n, work + 2 * n}}.find_left(v);
}

}  // namespace qbr::lapack::eigen
