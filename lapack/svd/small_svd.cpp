// Singular values and vectors of a small square matrix by Jacobi's two-sided method: a pair of rows and the same pair
// of columns are rotated until the elements where they cross beside the diagonal are negligible, pair after pair.
#include "blas/elementwise.h"
#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/machine.h"
#include "lapack/norms/scaled_norm.h"
#include "lapack/spaced.h"
#include "simd/extended_precision.h"

namespace qbr::lapack {
namespace {

// The rows or the columns of a matrix; of length 0 if the caller does not want them.
template <class T>
struct vectors {
  T* first;
  int apart, step, length;

  strided<T> operator[](int i) const { return {first + i * apart, step}; }
  // Factors come by address: on the stack of a 32-bit process a double complex argument is copied at once, and waits
  // for the two parts that were just written.
  void multiply(int i, const T& factor) const {
    const T f = load<1>(&factor);
    update_each(length, (*this)[i], [=](auto x) { return scaled(f, x); });
  }
  void swap(int i, int j) const {
    update_both(length, (*this)[i], (*this)[j], [](auto x, auto y) { return std::pair{y, x}; });
  }
  // (x, y) := (c*x + s*y, c*y - s*x) for vectors i and j
  void rotate(int i, int j, real_of<T> c, real_of<T> s) const {
    update_both(length, (*this)[i], (*this)[j], [=](auto x, auto y) {
      return std::pair{multiply_add(c, x, s * y), multiply_add(-s, x, c * y)};
    });
  }
  // (x, y) := (c*x + s*y, conj(c)*y - conj(s)*x)
  void rotate_complex(int i, int j, const T& cosine, const T& sine) const {
    const T c = load<1>(&cosine), s = load<1>(&sine);
    update_both(length, (*this)[i], (*this)[j], [=](auto x, auto y) {
      return std::pair{scaled(c, x) + scaled(s, y), scaled(conj(c), y) - scaled(conj(s), x)};
    });
  }
};

template <class R>
QBR_INLINE R larger(R a, R b) {
  return a > b ? a : b;
}

// Every step on the rows or columns of the matrix takes the inverse step on those of u or vt, so that the product of
// the three stays the same.
template <class T>
struct decomposition {
  using R = real_of<T>;

  vectors<T> rows, columns, u, vt;
  bool small_square;
  R scale = 0;  // the largest element that the diagonal has had so far

  int order() const { return rows.length; }
  T& at(int i, int j) const { return rows[i][j]; }

  R negligible() const { return R(0.1 * rounding_error<R> * double(scale)); }
  bool coupled(int p, int q, R threshold) const {
    return size_of(at(p, q)) > threshold || size_of(at(q, p)) > threshold;
  }
  void raise_scale(int p, int q) { scale = larger(scale, larger(size_of(at(p, p)), size_of(at(q, q)))); }

  // Makes an element of vector i real.
  void make_real(const T& element_of_i, int i, vectors<T> inner, vectors<T> outer) const {
    if constexpr (is_complex<T>) {
      const T x = load<1>(&element_of_i);
      if (!(magnitude(x.im) > safe_minimum<R>)) return;
      const T phase = divided(element<T>(modulus(x)), x);
      inner.multiply(i, phase);
      outer.multiply(i, conj(phase));
    }
  }

  // Makes the elements of the pair real and the one in row q, column p zero.
  void reduce(int p, int q) {
    T x = load<1>(&at(p, p)), y = load<1>(&at(q, p));
    if (size_of(x) < safe_minimum<R> && size_of(y) < safe_minimum<R>)  // their quotients need all digits
      x = R(0x1p64) * x, y = R(0x1p64) * y;
    const R length = hypotenuse(modulus(x), modulus(y));
    if (length == 0) {
      at(p, p) = at(q, p) = T{};
      make_real(at(p, q), p, rows, u);
    } else {
      const T c = conj(x) / length, s = conj(y / length);
      rows.rotate_complex(p, q, c, s);
      u.rotate_complex(p, q, conj(c), conj(s));
      make_real(at(p, q), q, columns, vt);
    }
    make_real(at(q, q), q, rows, u);
    raise_scale(p, q);
  }

  // Makes the real elements of the pair symmetric by a rotation from the left, and diagonal by one from both sides.
  void diagonalize(int p, int q) {
    const R pp = real_part(at(p, p)), pq = real_part(at(p, q)), qp = real_part(at(q, p)), qq = real_part(at(q, q));
    R c1 = 1, s1 = 0, c2 = 1, s2 = 0;
    // The cotangent x / y of an angle that is not 0 must be in the range.
    auto is_angle = [](R x, R y) { return !(safe_minimum<R> * (1 + magnitude(x)) > magnitude(y)); };
    if (const R sum = qq + pp, difference = qp - pq; is_angle(sum, difference)) {
      const R cotangent = sum / difference, length = hypotenuse(R(1), cotangent);
      c1 = cotangent / length, s1 = 1 / length;
    }
    const R beside = fma(c1, pq, s1 * qq), apart = fma(c1, qq - pp, fma(-s1, pq, -(s1 * qp)));
    if (is_angle(apart, 2 * beside)) {
      const R cotangent = R(0.5) * apart / beside, inverse = magnitude(cotangent) + hypotenuse(R(1), cotangent),
              tangent = cotangent > 0 ? 1 / inverse : -1 / inverse;
      c2 = 1 / hypotenuse(R(1), tangent), s2 = c2 * tangent;
    }
    const R c = fma(c1, c2, s1 * s2), s = fma(s1, c2, -(c1 * s2));
    // The same rotation, but the other product is rounded first.
    if (small_square) rows.rotate(p, q, c, s);
    else rows.rotate(q, p, c, -s);
    u.rotate(p, q, c, s);
    columns.rotate(p, q, c2, -s2);
    vt.rotate(p, q, c2, -s2);
    raise_scale(p, q);
  }

  // False if there was nothing to do.
  bool treat(int p, int q) {
    if (!coupled(p, q, larger(safe_minimum<R>, negligible()))) return false;
    if constexpr (is_complex<T>) reduce(p, q);
    if (!is_complex<T> || coupled(p, q, negligible())) diagonalize(p, q);
    return true;
  }

  void iterate() {
    for (int i = 0; i < order(); ++i) scale = larger(scale, size_of(at(i, i)));
    if (order() == 2) {
      treat(0, 1);
      return;
    }
    bool changed = true;
    for (int sweep = 0; changed && sweep < 5 * order(); ++sweep) {
      changed = false;
      for (int p = 1; p < order(); ++p)
        for (int q = 0; q < p; ++q) changed |= treat(p, q);
    }
  }

  void make_positive(int i) const {
    T& x = at(i, i);
    if constexpr (is_complex<T>) {
      if (magnitude(x.im) > safe_minimum<R>) {
        const R size = modulus(x);
        u.multiply(i, x / size);
        x = element<T>(size);
      }
    }
    if (real_part(x) < 0) {
      x = element<T>(-real_part(x));
      update_each(u.length, u[i], [](auto v) { return -v; });
    }
  }

  void sort() const {
    for (int i = 0; i < order(); ++i) {
      int largest = i;
      for (int j = i + 1; j < order(); ++j)
        if (size_of(at(j, j)) > size_of(at(largest, largest))) largest = j;
      if (largest == i) continue;
      std::swap(at(i, i), at(largest, largest));
      u.swap(i, largest);
      vt.swap(i, largest);
    }
  }

  void multiply(R factor) const {
    for (int j = 0; j < order(); ++j) columns.multiply(j, element<T>(factor));
  }

  void run(R* s) {
    // Sums of several elements must not leave the range, and tiny ones must not count as zeros beside their like.
    constexpr R reserve = 0x1p32, rise = 0x1p120;
    R largest = 0;
    for (int j = 0; j < order(); ++j)
      for (int i = 0; i < order(); ++i) largest = larger(largest, size_of(at(i, j)));
    const bool huge = largest > std::numeric_limits<R>::max() / reserve;
    const bool tiny = largest > 0 && largest < safe_minimum<R> * R(0x1p64);
    if (huge) multiply(1 / reserve);
    if (tiny) multiply(rise);
    iterate();
    if (huge) multiply(reserve);
    for (int i = 0; i < order(); ++i) make_positive(i);
    if (tiny) multiply(1 / rise);
    sort();
    for (int i = 0; i < order(); ++i) s[i] = real_part(at(i, i));
  }
};

template <class T>
void set_identity(int rows, int columns, T* a, int lda) {
  for (int j = 0; j < columns; ++j)
    for (int i = 0; i < rows; ++i) a[i + j * lda] = element<T>(i == j);
}

template <class T>
void decompose(char jobu, char jobvt, int m, int n, T* a, int lda, real_of<T>* s, const int* ncu, T* u, const int* ldu,
               const int* nrvt, T* vt, const int* ldvt) {
  if (jobu == 'Y') set_identity(m, *ncu, u, *ldu);
  if (jobvt == 'Y') set_identity(*nrvt, n, vt, *ldvt);
  const int order = m < n ? m : n;
  int ld_right = jobvt == 'N' ? 0 : *ldvt;
  const spaced<T> matrix(order, order, a, lda), right(order, jobvt == 'N' ? 0 : n, vt, ld_right);
  decomposition<T> d{
      .rows = {a, 1, lda, order}, .columns = {a, lda, 1, order}, .u{}, .vt{}, .small_square = m == n && n <= 4};
  if (jobu != 'N') d.u = {u, *ldu, 1, m};
  if (jobvt != 'N') d.vt = {vt, 1, ld_right, n};
  with_exact_quotients<T>([&] { d.run(s); });
}

}  // namespace
}  // namespace qbr::lapack

#define EXPORT(p, T, ...)                                                                                        \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##gesvd_square_small(                                                    \
      const char* jobu, const char* jobvt, const int* m, const int* n, T* a, const int* lda, qbr::real_of<T>* s, \
      const int* ncu, T* u, const int* ldu, const int* nrvt, T* vt, const int* ldvt, T*, const int*,             \
      __VA_ARGS__ int* info) {                                                                                   \
    qbr::lapack::decompose(*jobu, *jobvt, *m, *n, a, *lda, s, ncu, u, ldu, nrvt, vt, ldvt);                      \
    *info = 0;                                                                                                   \
  }
#define EXPORT_REAL(p, T) EXPORT(p, T, )
#define EXPORT_COMPLEX(p, T) EXPORT(p, T, qbr::real_of<T>*, )
QBR_FOR_EACH_REAL(EXPORT_REAL)
QBR_FOR_EACH_COMPLEX(EXPORT_COMPLEX)
