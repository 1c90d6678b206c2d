/*
 * Computes alpha times the product of B and a symmetric or Hermitian matrix with one stored
 * triangle, plus beta * C. symm_direct settles empty sizes and a zero alpha, then hands over to
 * one routine for each side. On the left, symm_left gathers columns of B and C into lanes, and
 * multiply_left walks once through the triangle, where an element off the diagonal serves twice.
 * On the right, symm_right adds up columns of B, some rows at a time. With beta zero, neither side
 * reads C before writing it.
 */
#include <algorithm>

#include "blas/gemm/columns/scale.h"
#include "blas/gemm/direct/columns_in_lanes.h"
#include "blas/gemm/direct/whole_operation.h"
#include "simd/sums.h"

namespace qbr::gemm {

namespace {

// The matrix on the left takes each column of B through one recurrence: row i adds t * A(k, i) to the rows k that are
// done, its partners, and takes their sum of A(k, i) * B(k, j) with it. It runs on several columns at once, one in each
// lane: V is a vector or a plain number. Orders 3 to 5 have roundings of their own.
constexpr bool is_short(int order) {
  return order >= 3 && order <= 5;
}

// The first parameter has no name, since a real element is its own conjugate. b and c must not
// overlap: the sums read rows of b whose results are already in c.
template <bool, class V, class R>
void multiply_left(triangle u, int m, R alpha, const R* a, int lda, const V* b, R beta, V* c) {
  const bool upper = u == triangle::upper;
  for (int done = 0; done < m; ++done) {
    // Upper goes down from row 0 and lower goes up from the last, so there are `done` partners
    // either way. For m = 5 and lower, done = 2 gives i = 2 with partners 3 and 4.
    const int i = upper ? done : m - 1 - done, first = upper ? 0 : i + 1;
    const R *column = a + first + i * lda, diagonal = a[i + i * lda];
    const V* y = b + first;
    const V t = alpha * b[i];
    // The partners got their share of beta when they were row i, so here they only gain.
    for (int k = 0; k < done; ++k) c[first + k] = fma(column[k], t, c[first + k]);

    // With beta zero, c[i] may hold anything, even NaN, and has to stay unread.
    auto with_beta = [&](V x) { return beta == 0 ? x : fma(beta, c[i], x); };
    if (!is_short(m)) {
      constexpr sum_shape shape{
          .lanes = full_lanes<R>, .accumulators = 2, .block = 16, .whole_vectors = true, .fused_whole = true};
      const V sum = staged_sums<shape>(
          V{}, done, [&](V s, int k, bool fused) { return fused ? fma(column[k], y[k], s) : s + column[k] * y[k]; });
      c[i] = with_beta(diagonal * t) + alpha * sum;
    } else if (done == 0) {
      // No partners yet: alpha times an empty sum would be NaN for an infinite alpha.
      c[i] = with_beta(diagonal * t);
    } else if (m == 4 && !upper && done == 3) {
      const V two = fma(column[0], y[0], column[1] * y[1]);
      c[i] = with_beta(diagonal * t) + fma(alpha, two, alpha * (column[2] * y[2]));
    } else {
      V sum = done == 1 ? column[0] * y[0] : fma(column[0], y[0], column[1] * y[1]);
      for (int k = 2; k < done; ++k) sum = fma(column[k], y[k], sum);
      // The branches differ in what is fused and what is added last. For m = 5, upper and beta
      // zero, done = 1 and 2 take the fourth, 3 the third and 4 the second.
      if (m == 3 && done == 2) c[i] = with_beta(diagonal * t) + alpha * sum;
      else if (done == 4) c[i] = fma(diagonal, t, with_beta(alpha * sum));
      else if (beta != 0 || (m == 5 && upper && done == 3)) c[i] = fma(alpha, sum, with_beta(diagonal * t));
      else c[i] = fma(diagonal, t, alpha * sum);
    }
  }
}

template <bool Hermitian, class V, class R>
void multiply_left(triangle u, int m, complex<R> alpha, const complex<R>* a, int lda, const complex<V>* b,
                   complex<R> beta, complex<V>* c) {
  using C = complex<V>;
  constexpr bool single = std::is_same_v<R, float>;
  constexpr int lanes = full_lanes<complex<R>>;
  const bool upper = u == triangle::upper, brief = is_short(m);
  for (int done = 0; done < m; ++done) {
    const int i = upper ? done : m - 1 - done, first = upper ? 0 : i + 1;
    const complex<R>*column = a + first + i * lda, diagonal = a[i + i * lda];
    const C t = product(b[i], in_all_lanes<C>(alpha));
    for (int k = 0; k < done; ++k) {
      const C x = in_all_lanes<C>(column[k]);
      // The stored element is A(k, i) itself and goes in as it is; `term` conjugates it where it
      // stands for its mirror A(i, k).
      c[first + k] = c[first + k] + (single && !brief ? product(t, x) : product(x, t));
    }

    auto term = [&](int k, bool split_b) {
      const C x = in_all_lanes<C>(Hermitian ? conj(column[k]) : column[k]), y = b[first + k];
      return split_b ? product(y, x) : product(x, y);
    };
    C sum{};
    if (brief) {
      for (int k = 0; k < done; ++k) {
        // In single precision with m = 4, upper and done = 2, a Hermitian sum splits b for k = 0
        // and the matrix element for k = 1; a symmetric one splits b in both.
        const bool odd = single && upper && done <= 2 && (!Hermitian || (m < 5 && k == 0));
        const C x = term(k, odd || (Hermitian && !single));
        sum = k ? sum + x : x;
      }
    } else {
      // With 4 lanes and done = 13 this is 8: a Hermitian sum in single precision splits b in the
      // first 8 terms and the matrix element in the other 5.
      const int in_lanes = done / (2 * lanes) * (2 * lanes);
      sum = staged_sums<sum_shape{lanes, 1, 2 * lanes}>(
          sum, done, [&](C s, int k, bool) { return s + term(k, Hermitian && (!single || k < in_lanes)); });
    }

    C with_alpha = single ? product(sum, in_all_lanes<C>(alpha)) : product(in_all_lanes<C>(alpha), sum);
    const bool no_sum = brief && done == 0;
    if constexpr (Hermitian) {
      // The diagonal of a Hermitian matrix is real, so whatever is stored as its imaginary part is
      // ignored.
      auto add_diagonal = [&](C x) { return C{fma(diagonal.re, t.re, x.re), fma(diagonal.re, t.im, x.im)}; };
      if (!is_zero(beta)) {
        const C x = add_diagonal(product(c[i], in_all_lanes<C>(beta)));
        c[i] = no_sum ? x : x + with_alpha;
      } else {
        c[i] = no_sum ? C{diagonal.re * t.re, diagonal.re * t.im} : add_diagonal(with_alpha);
      }
    } else {
      // In the last row, order 3 splits t for lower but not for upper; orders 4 and 5 do so for
      // both.
      const bool split_t = single && brief && done == m - 1 && (!upper || m > 3);
      C x = split_t ? product(t, in_all_lanes<C>(diagonal)) : product(in_all_lanes<C>(diagonal), t);
      if (!is_zero(beta)) x = product(c[i], in_all_lanes<C>(beta)) + x;
      c[i] = no_sum ? x : x + with_alpha;
    }
  }
}

template <bool Hermitian, class T>
void symm_left(triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  using lanes = columns_in_lanes<T>;
  constexpr int small = 16;
  // x and y have room for 16 rows, so larger orders go column by column, with plain numbers in
  // place of vectors.
  if (m > small) {
    for (int j = 0; j < n; ++j) multiply_left<Hermitian>(u, m, alpha, a, lda, b + j * ldb, beta, c + j * ldc);
    return;
  }
  typename lanes::row x[small], y[small];
  for (int j = 0; j < n; j += lanes::width, b += lanes::width * ldb, c += lanes::width * ldc) {
    const int columns = std::min(lanes::width, n - j);
    const lanes of_b(columns, ldb), of_c(columns, ldc);
    for (int i = 0; i < m; ++i) x[i] = of_b.read(b + i);
    // With beta zero y stays unset, which works because multiply_left sets each row before it adds
    // to it.
    if (!is_zero(beta))
      for (int i = 0; i < m; ++i) y[i] = of_c.read(c + i);
    multiply_left<Hermitian>(u, m, alpha, a, lda, x, beta, y);
    for (int i = 0; i < m; ++i) of_c.write(c + i, y[i]);
  }
}

// Each column of C is a sum of columns of B: that of the diagonal first, then the others from left to right.
template <bool Hermitian, class T>
void symm_right(triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  constexpr int most = 16, width = full_lanes<T>;
  constexpr bool single_complex = std::is_same_v<T, complex<float>>;
  for (int j = 0; j < n; ++j, c += ldc)
    for (int begin = 0; begin < n; begin += most) {
      const int count = std::min(most, n - begin);
      T factor[most];
      const T* column[most];
      for (int q = 0; q < count; ++q) {
        // For j = 2 and n = 4, p = 0, 1, 2, 3 gives the columns 2, 0, 1, 3.
        const int p = begin + q, l = p == 0 ? j : p <= j ? p - 1 : p;
        const bool stored = u == triangle::upper ? l <= j : l >= j;
        const T x = stored ? a[l + j * lda] : a[j + l * lda];
        column[q] = b + l * ldb;
        if constexpr (Hermitian) factor[q] = l == j ? x.re * alpha : scaled(alpha, stored ? x : conj(x));
        else factor[q] = scaled(alpha, x);
      }
      auto update = [&](auto lanes, int i) {
        auto with = [&](int q) { return broadcast<lanes>(factor[q]); };
        vec<T, lanes> x;
        // Later passes go on from the partial sums in C. Beta and the diagonal belong to the first
        // pass alone, or they would count again for every further 16 columns.
        if (begin) {
          x = load<lanes>(c + i);
        } else {
          x = scaled(with(0), load<lanes>(column[0] + i));
          if constexpr (!is_complex<T>) x = beta == 0 ? x : fma(broadcast<lanes>(beta), load<lanes>(c + i), x);
          else if (!is_zero(beta)) x = scaled(broadcast<lanes>(beta), load<lanes>(c + i)) + x;
        }
        // Term 0 of the first pass is already in x, so q starts at 1 there and at 0 in later
        // passes.
        for (int q = !begin; q < count; ++q) {
          const auto y = load<lanes>(column[q] + i);
          if constexpr (!is_complex<T>) x = fma(with(q), y, x);
          else if constexpr (single_complex && lanes == 1) x = x + product(y, with(q));
          else x = x + scaled(with(q), y);
        }
        store(c + i, x);
      };
      int i = 0;
      for (; i + width <= m; i += width) update(lane_count<width>{}, i);
      // With 8 lanes of float, m = 15 takes 8 rows, then 4, then 3 single ones.
      if constexpr (std::is_same_v<T, float>)
        if (i + 4 <= m) update(lane_count<4>{}, i), i += 4;
      for (; i < m; ++i) update(lane_count<1>{}, i);
    }
}

}  // namespace

template <class T, bool Hermitian>
void symm_direct(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                 int ldc) {
  if (m <= 0 || n <= 0) return;
  if (is_zero(alpha)) {
    if (!is_one(beta)) scale_block(m, n, beta, c, ldc);
    return;
  }
  // A has order m on the left and order n on the right.
  const auto run = s == side::left ? symm_left<Hermitian, T> : symm_right<Hermitian, T>;
  run(u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
}

#define INSTANTIATE(p, T) \
  template void symm_direct<T, false>(side, triangle, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_HERMITIAN(p, T) \
  template void symm_direct<T, true>(side, triangle, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE_HERMITIAN)

}  // namespace qbr::gemm
