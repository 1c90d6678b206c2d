/*
 * Updates one triangle of C with products of A and its own transpose, or of A and B in both
 * orders, symmetric or Hermitian. Untransposed operands are added column by column after beta has
 * been applied; transposed ones give each element from dot products, and beta enters as the
 * element is finished. Hermitian updates clear the imaginary part of the diagonal before and after
 * the work on a column, so both ends of the loop body matter.
 */
#include "blas/gemm/columns/steps.h"
#include "blas/gemm/direct/whole_operation.h"
#include "simd/sums.h"

namespace qbr::gemm {

namespace {

// The sum of x * y over two columns, x seen as in the other triangle; the element of y is split. A complex block holds
// `Block` products. Of the two real sums of an element, the second rounds every other vector of products.
template <bool Hermitian, int Block, bool Second, class T>
T dot(int k, const T* x, const T* y) {
  constexpr int lanes = full_lanes<T>;
  if constexpr (is_complex<T>) {
    return lane_sum<lanes, Block>(T{}, k, [=](auto lanes, int l) {
      return product(load<lanes>(y + l), seen_as(Hermitian ? view::c : view::t, load<lanes>(x + l)));
    });
  } else {
    constexpr sum_shape shape{.lanes = lanes,
                              .accumulators = Second ? 1 : 2,
                              .block = 16,
                              .whole_vectors = true,
                              .fused = Second ? 1 : all,
                              .fused_whole = true};
    return staged_sum<shape>(T(0), k, [=](auto lanes, int l) {
      return factors{load<lanes>(x + l), load<lanes>(y + l)};
    });
  }
}

// beta * c + p, fused in each part.
template <class R>
complex<R> add_beta(R beta, complex<R> c, complex<R> p) {
  // A zero beta drops c altogether, so a NaN in it does not reach the result.
  return beta == 0 ? p : complex<R>{fma(beta, c.re, p.re), fma(beta, c.im, p.im)};
}

// Real elements round in another way in each triangle.
template <class T>
T finish(triangle u, T alpha, T first, T second, T beta, T c) {
  const T sum = first + second;
  if (is_zero(beta)) return scaled(alpha, sum);
  // The product inside an fma is not rounded by itself: the upper triangle rounds alpha * sum and
  // fuses beta * c, the lower one does the reverse. Swapping them can change the last bits.
  if constexpr (is_complex<T>) return scaled(alpha, sum) + scaled(beta, c);
  else return u == triangle::upper ? fma(beta, c, alpha * sum) : fma(alpha, sum, beta * c);
}
template <class R>
complex<R> finish(triangle, complex<R> alpha, complex<R> first, complex<R> second, R beta, complex<R> c) {
  // The two sums cannot be joined before scaling as above, since one takes alpha and the other its
  // conjugate.
  return add_beta(beta, c, scaled(alpha, first)) + scaled(conj(alpha), second);
}

template <bool Hermitian, class T, class Beta>
void rank_2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, Beta beta, T* c,
             int ldc) {
  // This return comes before the diagonal is touched, so C keeps even its imaginary parts there.
  if ((is_zero(alpha) || k == 0) && is_one(beta)) return;
  for (int j = 0; j < n; ++j, c += ldc) {
    const range r = triangle_rows(u, j, n);
    if constexpr (Hermitian) c[j].im = 0;  // whatever it held
    if (is_zero(alpha)) {
      apply_beta(r, beta, c);
    } else if (v == view::n) {
      apply_beta(r, beta, c);
      for (int l = 0; l < k; ++l) {
        const T x = a[j + l * lda], y = b[j + l * ldb];
        // A skipped term also keeps infinities and NaNs in column l of A and B out of C, where a
        // product with zero would give NaN.
        if (is_zero(x) && is_zero(y)) continue;
        add_column(r, scaled(alpha, seen_as(Hermitian ? view::c : view::t, y)), a + l * lda, c);
        // Conjugating after the scaling yields conj(alpha) * conj(x), the factor that the second
        // product of a Hermitian update needs.
        add_column(r, seen_as(Hermitian ? view::c : view::t, scaled(alpha, x)), b + l * ldb, c);
      }
    } else {
      constexpr int block = 2 * full_lanes<T>;
      for (int i = r.first; i < r.last; ++i)
        c[i] = finish(u, alpha, dot<Hermitian, block, false>(k, a + i * lda, b + j * ldb),
                      dot<Hermitian, block, true>(k, b + i * ldb, a + j * lda), beta, c[i]);
    }
    // On the diagonal the two products are conjugates of each other, but their imaginary parts may
    // round differently and leave a remainder.
    if constexpr (Hermitian) c[j].im = 0;
  }
}

}  // namespace

template <class T>
void syr2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
                  int ldc) {
  rank_2k<false>(u, v, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
}

template <class T>
void her2k_direct(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, real_of<T> beta,
                  T* c, int ldc) {
  rank_2k<true>(u, v, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
}

template <class T>
void herk_direct(triangle u, view v, int n, int k, real_of<T> alpha, const T* a, int lda, real_of<T> beta, T* c,
                 int ldc) {
  using R = real_of<T>;
  if ((alpha == 0 || k == 0) && beta == 1) return;
  for (int j = 0; j < n; ++j, c += ldc) {
    const range r = triangle_rows(u, j, n);
    c[j].im = 0;  // whatever it held
    // The dot products below apply beta themselves, so scaling here as well would count it twice.
    if (alpha == 0 || v == view::n) apply_beta(r, beta, c);
    if (alpha != 0 && v == view::n) {
      for (int l = 0; l < k; ++l)
        if (const T x = a[j + l * lda]; !is_zero(x)) add_column(r, alpha * conj(x), a + l * lda, c);
    } else if (alpha != 0) {
      // The diagonal is left to the sum of squares below, which is real from the start and needs
      // half the products.
      for (int i = r.first; i < r.last; ++i)
        if (i != j) c[i] = add_beta(beta, c[i], alpha * dot<true, 8, false>(k, a + i * lda, a + j * lda));
      // One chain in the order of the rows: for 3 + 4i the square 16 is rounded first, then 3 * 3
      // is fused to it, which gives 25.
      R squares = 0;
      for (const T *x = a + j * lda, *end = x + k; x < end; ++x) squares = squares + fma(x->re, x->re, x->im * x->im);
      c[j] = add_beta(beta, c[j], T{alpha * squares, 0});
    }
    // Added columns can leave a rounding remainder here, and a negative beta turns the zero set
    // above into a negative zero.
    c[j].im = 0;
  }
}

#define INSTANTIATE(p, T) \
  template void syr2k_direct(triangle, view, int, int, T, const T*, int, const T*, int, T, T*, int);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_HERMITIAN(p, T)                                                                       \
  template void herk_direct<T>(triangle, view, int, int, real_of<T>, const T*, int, real_of<T>, T*, int); \
  template void her2k_direct<T>(triangle, view, int, int, T, const T*, int, const T*, int, real_of<T>, T*, int);
QBR_FOR_EACH_COMPLEX(INSTANTIATE_HERMITIAN)

}  // namespace qbr::gemm
