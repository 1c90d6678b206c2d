/*
 * Checks the arguments of each exported product and carries it out. One of four makers describes
 * op(A) as strides into the caller's array, copying no elements, and answers arguments it rejects
 * with shape none. multiply then drops calls that leave y alone, sends small matrices without
 * bands through plain loops, and hands the others to multiply_many, which picks the type of the
 * sums.
 */
#include "frame/export.h"
#include "xblas/product.h"

namespace qbr::xblas {

namespace {

enum { no_trans = 111, conj_trans = 113, upper = 121, lower = 122 };
enum { prec_single = 211, prec_extra = 214 };

// Each is none where an argument makes no sense.
template <class T>
QBR_INLINE matrix<T> general(int trans, int m, int n, const T* a, int lda) {
  // m may be 0: transposed, that leaves n rows with empty sums, and y still becomes beta * y.
  if (m < 0 || n < 1 || lda < m) return {};
  if (trans == no_trans) return {shape::general, m, n, a, 1, lda};
  return {shape::general, n, m, a, lda, 1, trans == conj_trans};
}

template <class T>
QBR_INLINE matrix<T> band(int trans, int m, int n, int kl, int ku, const T* a, int lda) {
  // A stored column needs kl + ku + 1 places. The sum is taken in 64 bits, since two large ints
  // could overflow.
  if (trans < no_trans || trans > conj_trans || kl < 0 || kl >= m || ku < 0 || ku >= n || lda <= int64_t(kl) + ku)
    return {};
  matrix<T> result{.kind = shape::band, .rows = m, .columns = n, .a = a, .down = lda};
  if (trans == no_trans) {
    result.across = lda - 1, result.below = kl, result.above = ku;
    // Negative where the first rows lack diagonals; first() keeps reads inside the array. With kl
    // = ku = 1 and lda = 3 it is -1, and row 0 starts at j = 1, so at -1 + 2 = 1, the diagonal.
    result.origin = kl + ku - int64_t(kl) * lda;
  } else {
    std::swap(result.rows, result.columns);
    // A row of op(A) is now a stored column, which begins with its lowest diagonal, so origin
    // stays 0.
    result.across = 1, result.below = ku, result.above = kl;
    result.conjugated = trans == conj_trans;
  }
  return result;
}

template <class T>
QBR_INLINE matrix<T> symmetric(int uplo, int n, const T* a, int lda) {
  if (n < 1 || lda < n) return {};
  // Strides lead right from the diagonal within the stored triangle: along a row of the upper one,
  // down a column of the lower.
  if (uplo == upper) return {shape::symmetric, n, n, a, 1, lda};
  return {shape::symmetric, n, n, a, lda, 1};
}

template <class T>
QBR_INLINE matrix<T> hermitian(int uplo, int n, const T* a, int lda) {
  auto m = symmetric(uplo, n, a, lda);
  // A rejected matrix must stay none, for multiply tests that.
  if (m.symmetric()) m.kind = shape::hermitian;
  // From the diagonal on, the lower triangle supplies mirrored elements, which need conjugating;
  // left of it, the upper one does.
  m.conjugated = uplo == lower;
  m.left_conjugated = uplo != lower;
  m.unnamed_triangle = uplo != lower && uplo != upper;
  return m;
}

template <class T, int Parts>
void multiply_many(const matrix<T>& m, T alpha, const T* const (&x)[Parts], int incx, T beta, T* y, int incy,
                   int prec) {
  // Only the types of the two arguments count.
  auto with = [&](auto number, auto extra) {
    matrix_vector_product<T, decltype(number), extra, Parts>(m, alpha, x, incx, beta, strided(y, m.rows, incy)).run();
  };
  if (prec == prec_extra) with(double{}, std::true_type{});
  else if (prec == prec_single) with(real_of<T>{}, std::false_type{});
  else with(double{}, std::false_type{});
}

template <class T, int Parts>
QBR_INLINE void multiply(const matrix<T>& m, T alpha, const T* const (&x)[Parts], int incx, T beta, T* y, int incy,
                         int prec) {
  if (m.kind == shape::none || incx == 0 || incy == 0 || prec < prec_single || prec > prec_extra) return;
  // A general matrix goes on even so, and has y multiplied by one and stored again.
  if (m.kind != shape::general && is_zero(alpha) && is_one(beta)) return;
  if (m.unnamed_triangle && Parts == 1) return;
  auto multiply_few = [=]<class R>(R) QBR_ALWAYS_INLINE {
    matrix_vector_product<T, R, false, Parts>(m, alpha, x, incx, beta, strided(y, m.rows, incy)).run_few();
  };
  // run_few has no double-doubles and needs a nonzero alpha. The limits depend on T alone, so
  // double stands for any R here: 13 real rows of 39 columns are few, 14 are not.
  if (prec == prec_extra || is_zero(alpha) || !matrix_vector_product<T, double, false, Parts>::has_few_rows(m)) {
    const matrix<T> copy = m;  // which leaves the parts of m in registers elsewhere
    return multiply_many(copy, alpha, x, incx, beta, y, incy, prec);
  }
  if (std::is_same_v<real_of<T>, double> || prec != prec_single) multiply_few(double{});
  else multiply_few(real_of<T>{});
}

}  // namespace

// x comes as one vector, and in two parts. `matrix` is made out of the first parameters.
#define EXPORT_PAIR(name, T, matrix, ...)                                                                             \
  QBR_EXPORT void qbr_xblas_avx2_blas_##name##_x(__VA_ARGS__, const T* alpha, const T* a, const int* lda, const T* x, \
                                                 const int* incx, const T* beta, T* y, const int* incy,               \
                                                 const int* prec) {                                                   \
    multiply(matrix, *alpha, {x}, *incx, *beta, y, *incy, *prec);                                                     \
  }                                                                                                                   \
  QBR_EXPORT void qbr_xblas_avx2_blas_##name##2_x(__VA_ARGS__, const T* alpha, const T* a, const int* lda,            \
                                                  const T* head_x, const T* tail_x, const int* incx, const T* beta,   \
                                                  T* y, const int* incy, const int* prec) {                           \
    multiply(matrix, *alpha, {head_x, tail_x}, *incx, *beta, y, *incy, *prec);                                        \
  }
// The matrix expressions use parameters of the functions they expand into, so the names must
// agree. Signatures must also match those in xblas/exports.h.
#define EXPORT(p, T)                                                                                             \
  EXPORT_PAIR(p##gemv, T, general(*trans, *m, *n, a, *lda), const int* trans, const int* m, const int* n)        \
  EXPORT_PAIR(p##gbmv, T, band(*trans, *m, *n, *kl, *ku, a, *lda), const int* trans, const int* m, const int* n, \
              const int* kl, const int* ku)                                                                      \
  EXPORT_PAIR(p##symv, T, symmetric(*uplo, *n, a, *lda), const int* uplo, const int* n)
#define EXPORT_HERMITIAN(p, T) EXPORT_PAIR(p##hemv, T, hermitian(*uplo, *n, a, *lda), const int* uplo, const int* n)
QBR_FOR_EACH_ELEMENT(EXPORT)
QBR_FOR_EACH_COMPLEX(EXPORT_HERMITIAN)

}  // namespace qbr::xblas
