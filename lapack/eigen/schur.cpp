// The double-shift QR iteration: small reflectors sweep down the matrix until elements beside the diagonal vanish.
#include <algorithm>

#include "lapack/eigen/steps.h"
#include "lapack/machine.h"
#include "lapack/norms/scaled_norm.h"

namespace qbr::lapack::eigen {
namespace {

// ---- Sweeps ----

double length(double x, double y, double z) {
  x = magnitude(x), y = magnitude(y), z = magnitude(z);
  const double longer = std::max(y, z), ratio = std::min(y, z) / longer, square = fma(ratio, ratio, 1);
  if (x >= longer && x * x >= longer * longer * square) return x * root(fma(square, (longer / x) * (longer / x), 1));
  return longer * root(fma(x / longer, x / longer, square));
}

// I + factors * v^T turns x into (beta, 0, 0); of size 2, without the last element.
template <int Size>
struct small_reflector {
  double beta, v[Size]{1}, factors[Size]{};

  explicit small_reflector(const double* x) : beta(x[0]) {
    constexpr double smallest = safe_minimum<double> / rounding_error<double>;
    std::copy_n(x + 1, Size - 1, v + 1);
    if (v[1] == 0 && v[Size - 1] == 0) return;
    double alpha = beta, size;
    if constexpr (Size == 3) size = length(alpha, v[1], v[2]);
    else size = hypotenuse(alpha, v[1]);
    const bool tiny = size < smallest;
    if (tiny) {  // one step brings even the smallest number back
      alpha /= smallest;
      for (int i = 1; i < Size; ++i) v[i] /= smallest;
      size = hypotenuse(alpha, Size == 3 ? hypotenuse(v[1], v[2]) : v[1]);
    }
    beta = alpha >= 0 ? -size : size;
    const double divisor = alpha - beta;
    if constexpr (Size == 3) v[1] *= 1 / divisor, v[2] *= 1 / divisor;
    else v[1] /= divisor;
    factors[0] = divisor / beta;
    for (int i = 1; i < Size; ++i) factors[i] = factors[0] * v[i];
    if (tiny) beta *= smallest;
  }

  // To n rows or columns of Size elements, `apart` from one another; x has their first elements.
  void apply(int n, strided<double> x, int apart) const {
    in_steps<double>(n, x.contiguous(), x.first, [=, *this](auto lanes, int i) {
      vec<double, lanes> xi[Size];
#pragma GCC unroll 3
      for (int k = 0; k < Size; ++k) xi[k] = load<lanes>(&x[i] + k * apart);
      auto sum = xi[0];
#pragma GCC unroll 3
      for (int k = 1; k < Size; ++k) sum = fma(broadcast<lanes>(v[k]), xi[k], sum);
#pragma GCC unroll 3
      for (int k = 0; k < Size; ++k) store(&x[i] + k * apart, fma(sum, broadcast<lanes>(factors[k]), xi[k]));
    });
  }
};

// ---- Shifts ----

// Two eigenvalues re + i*im and re - i*im, or the real one twice.
struct shift {
  double re, im;
};

// Those of [a b; c d]; of two real ones, the one closer to d.
shift eigenvalue_near(double a, double b, double c, double d) {
  const double scale = magnitude(b) + magnitude(c) + magnitude(a) + magnitude(d);
  if (scale == 0) return {0, 0};
  a /= scale, b /= scale, c /= scale, d /= scale;
  const double middle = (a + d) * 0.5, square = fma(a - middle, d - middle, -(b * c)),
               distance = root(magnitude(square));
  if (square >= 0) return {middle * scale, distance * scale};
  const double upper = middle + distance, lower = middle - distance;
  return {(magnitude(lower - d) >= magnitude(upper - d) ? upper : lower) * scale, 0};
}

// ---- Blocks of two rows ----

bool opposite_signs(double a, double b) {
  return (a >= 0 && b < 0) || (a < 0 && b >= 0);
}

// The rotation that turns [a b; c d] into an upper triangle, or if its eigenvalues are complex into a block with a = d
// and b, c of opposite signs.
rotation standardize(double& a, double& b, double& c, double& d) {
  if (c == 0) return {1, 0};
  if (b == 0) {
    std::swap(a, d);
    b = -c, c = 0;
    return {0, 1};
  }
  const double difference = a - d;
  if (difference == 0 && opposite_signs(b, c)) return {1, 0};
  // In this order the magnitudes of b and c leave a NaN in one of the results.
  const double larger = std::max(magnitude(b), magnitude(c)), least = std::min(magnitude(c), magnitude(b)),
               smaller = opposite_signs(b, c) ? -least : least;
  const double half = 0.5 * difference, scale = std::max(magnitude(half), larger);
  const double square = fma(larger / scale, smaller, (half / scale) * half);
  if (square >= 4 * epsilon<double>) {  // two real eigenvalues
    const double distance = fma(half >= 0 ? root(scale) : -root(scale), root(square), half),
                 size = hypotenuse(c, distance);
    const rotation turn{distance / size, c / size};
    a = d + distance;
    d = fma(-(larger / distance), smaller, d);
    b = b - c, c = 0;
    return turn;
  }
  // Complex ones, or real ones that are nearly the same: makes the diagonal equal.
  const double sum = b + c, size = hypotenuse(sum, difference), cosine = root(fma(0.5, magnitude(sum) / size, 0.5)),
               sine = half / (size * cosine);
  rotation turn{cosine, sum < 0 ? sine : -sine};
  const double aa = fma(a, turn.c, b * turn.s), bb = fma(b, turn.c, -(a * turn.s)), cc = fma(c, turn.c, d * turn.s),
               dd = fma(d, turn.c, -(c * turn.s));
  b = fma(bb, turn.c, dd * turn.s);
  c = fma(cc, turn.c, -(aa * turn.s));
  a = d = 0.5 * fma(aa + dd, turn.c, (cc - bb) * turn.s);
  if (c == 0) return turn;
  if (b == 0) {
    b = -c, c = 0;
    return {-turn.s, turn.c};
  }
  if (opposite_signs(b, c)) return turn;
  const double root_b = root(magnitude(b)), root_c = root(magnitude(c)), inverse = 1 / root(magnitude(b + c)),
               distance = c < 0 ? -(root_b * root_c) : root_b * root_c;
  const rotation second{root_b * inverse, root_c * inverse};
  a += distance, d -= distance;
  b -= c, c = 0;
  return {fma(turn.c, second.c, -(turn.s * second.s)), fma(turn.c, second.s, turn.s * second.c)};
}

// ---- The iteration ----

struct iteration {
  int n;
  range b;
  matrix h, q;
  double smallest = safe_minimum<double> * (b.count() / epsilon<double>);

  // Whether the element beside the diagonal in row k counts as zero; roughly: beside the diagonal's rounding errors.
  bool negligible(int k, bool roughly) const {
    const double below = magnitude(h(k, k - 1)), above = magnitude(h(k - 1, k)), d = magnitude(h(k, k));
    if (below <= smallest) return true;
    double around = magnitude(h(k - 1, k - 1)) + d;
    if (around == 0) {
      if (k - 2 >= b.first) around += magnitude(h(k - 1, k - 2));
      if (k + 1 < b.last) around += magnitude(h(k + 1, k));
    }
    if (!(below <= epsilon<double> * around)) return false;
    if (roughly) return true;
    const double difference = magnitude(h(k - 1, k - 1) - h(k, k)),
                 sum = std::max(d, difference) + std::max(below, above);
    return std::min(below, above) * (std::max(below, above) / sum) <=
           std::max(smallest, (epsilon<double> * std::min(d, difference)) * (std::max(d, difference) / sum));
  }

  shift choose_shift(int round, int top, int bottom) const {
    auto exceptional = [](double x, double y, double diagonal) {
      const double size = magnitude(x) + magnitude(y), d = fma(0.75, size, diagonal);
      return eigenvalue_near(d, -0.4375 * size, size, d);
    };
    if (round == 10) return exceptional(h(top + 1, top), h(top + 2, top + 1), h(top, top));
    if (round == 20) return exceptional(h(bottom, bottom - 1), h(bottom - 1, bottom - 2), h(bottom, bottom));
    return eigenvalue_near(h(bottom - 1, bottom - 1), h(bottom - 1, bottom), h(bottom, bottom - 1), h(bottom, bottom));
  }

  // The row where the sweep can begin, and the first column of (H - shift) * (H - conj(shift)) from there on.
  int choose_start(shift w, int top, int bottom, double* x) const {
    for (int k = bottom - 2;; --k) {
      const double d = h(k, k) - w.re, scale = (magnitude(d) + magnitude(w.im)) + magnitude(h(k + 1, k)),
                   below = h(k + 1, k) / scale;
      x[0] = below * h(k, k + 1) + d * (d / scale) + w.im * (w.im / scale);
      x[1] = below * ((d - w.re) + h(k + 1, k + 1));
      x[2] = below * h(k + 2, k + 1);
      const double size = magnitude(x[0]) + magnitude(x[1]) + magnitude(x[2]);
      if (size == 0) {  // all of it was too small: the sweep begins further up, or changes nothing
        if (k > top) continue;
        return k;
      }
      for (int i = 0; i < 3; ++i) x[i] /= size;
      if (k == top) return k;
      const double diagonal = magnitude(h(k - 1, k - 1)) + magnitude(h(k, k)) + magnitude(h(k + 1, k + 1));
      if (epsilon<double> * diagonal * magnitude(x[0]) >= magnitude(h(k, k - 1)) * (magnitude(x[1]) + magnitude(x[2])))
        return k;
    }
  }

  // The rows and columns that change: nobody needs more than the block's own where only the eigenvalues count.
  range changed(int top, int bottom) const { return q.first ? range{0, n} : range{top, bottom + 1}; }

  template <int Size>
  void sweep_step(int k, int start, int top, int bottom, const double* x) const {
    const small_reflector<Size> reflector(k > start ? &h(k, k - 1) : x);
    if (k > start) {
      h(k, k - 1) = reflector.beta;
      for (int i = 1; i < Size; ++i) h(k + i, k - 1) = 0;
    } else if (start > top) {
      h(k, k - 1) = fma(reflector.factors[0], h(k, k - 1), h(k, k - 1));
    }
    const range rows = changed(top, bottom);
    reflector.apply(rows.last - k, h.row(k, k), 1);
    reflector.apply(std::min(k + 3, bottom) + 1 - rows.first, h.column(rows.first, k), h.ld);
    if (q.first) reflector.apply(b.count(), q.column(b.first, k), q.ld);
  }

  void split(int bottom, double* wr, double* wi) const {
    const int i = bottom - 1, j = bottom;
    const rotation turn = standardize(h(i, i), h(i, j), h(j, i), h(j, j));
    wr[i] = h(i, i), wr[j] = h(j, j);
    wi[i] = h(j, i) == 0 ? 0 : root(magnitude(h(i, j))) * root(magnitude(h(j, i)));
    wi[j] = 0 - wi[i];
    if (!q.first) return;
    turn.apply(n - j - 1, h.row(i, j + 1), h.row(j, j + 1));
    turn.apply(i, h.column(0, i), h.column(0, j));
    turn.apply(b.count(), q.column(b.first, i), q.column(b.first, j));
  }

  int run(double* wr, double* wi) const {
    const int most_rounds = 30 * std::max(10, b.count());
    for (int bottom = b.last - 1; bottom >= b.first;) {
      int top = b.first;
      for (int round = 0;; ++round) {
        // Equal elements on the diagonal can keep tiny ones beside it for good.
        if (round > 2 * most_rounds) return bottom + 1;
        int k = bottom;
        while (k > top && !negligible(k, round > most_rounds)) --k;
        top = k;
        if (top > b.first) h(top, top - 1) = 0;
        if (top >= bottom - 1) break;
        double x[3];
        const int start = choose_start(choose_shift(round, top, bottom), top, bottom, x);
        for (k = start; k < bottom - 1; ++k) sweep_step<3>(k, start, top, bottom, x);
        sweep_step<2>(k, start, top, bottom, x);
      }
      if (top == bottom) wr[bottom] = h(bottom, bottom), wi[bottom] = 0;
      else split(bottom, wr, wi);
      bottom = top - 1;
    }
    return 0;
  }
};

}  // namespace

int find_eigenvalues(int n, range b, matrix h, double* wr, double* wi, matrix q) {
  for (int i = 0; i < n; ++i)
    if (i < b.first || i >= b.last) wr[i] = h(i, i), wi[i] = 0;
  // Where the reflectors of the reduction stand, a sweep must find zeros.
  for (int j = b.first; j < b.last; ++j)
    for (int i = j + 2; i < std::min(j + 4, b.last); ++i) h(i, j) = 0;
  const int unfound = iteration{n, b, h, q}.run(wr, wi);
  if (q.first || unfound)
    for (int j = 0; j < n; ++j)
      for (int i = j + 2; i < n; ++i) h(i, j) = 0;
  return unfound;
}

}  // namespace qbr::lapack::eigen
