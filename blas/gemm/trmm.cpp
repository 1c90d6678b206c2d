// trmm and trsm: products and solves with a triangular matrix, in place. Each road of solves rounds in its own way, and
// so do products with one line of B or few real elements: the numbers by which this file chooses them decide last bits.
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/columns/steps.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/triangle.h"
#include "blas/gemm/small/trmm_unrolled.h"
#include "blas/level2/level2.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

template <class T>
void run_blocked(operation what, side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda,
                 T* b, int ldb) {
  op_desc<T> op =
      describe_operation(what, {letter_of(s), letter_of(u), unit ? "U" : "N", letter_of(v)}, alpha, element<T>(1));
  matrix_desc factor = describe_triangular_matrix(u, v, unit, s == side::left ? m : n, a, lda);
  matrix_desc result = describe_matrix(nullptr, m, n, b, ldb);
  kernel_info<T> info = initialize_kernel_info(op, factor, result);
  info.driver(&op, &factor, &result, nullptr, nullptr, &info);
}

// `few`: whether larger triangles belong to the small ones where they meet few lines.
template <class T>
bool is_small(side s, int m, int n, bool few) {
  const int order = s == side::left ? m : n, lines = s == side::left ? n : m;
  return order <= largest_small_triangle<T> ||
         (is_complex<T> && few && order <= largest_for_few_lines<T> && 1 < lines && lines <= few_lines);
}

// One line of B: packing the triangle takes longer than using it.
template <class T, class Operation>
void run_on_vector(Operation run, side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda,
                   T* b, int ldb) {
  if (!is_one(alpha)) scale_block(m, n, alpha, b, ldb);
  if (is_zero(alpha)) return;
  if (s == side::left) return run(u, v, unit, m, a, lda, strided<T>(b, 1));
  // A row times op(A) is the other view of A times a column, and all conjugated where op(A) is.
  const strided<T> row(b, ldb);
  auto conjugate = [&] {
    if (v == view::c)
      for (int j = 0; j < n; ++j) row[j] = seen_as(v, row[j]);
  };
  conjugate();
  run(u, v == view::n ? view::t : view::n, unit, n, a, lda, row);
  conjugate();
}

// For pivots whose reciprocals could be infinite.
template <class T>
[[gnu::noinline]] void solve_small_without_reciprocals(side s, triangle u, view v, int m, int n, T alpha, const T* a,
                                                       int lda, T* b, int ldb) {
  if constexpr (is_complex<T>) {
    trsm_direct(s, u, v, false, m, n, alpha, a, lda, b, ldb);
  } else {
    if (!is_one(alpha)) scale_block(m, n, alpha, b, ldb);
    solve_small_by_quotients(s, u, v, false, m, n, a, lda, b, ldb);
  }
}

}  // namespace

template <class T>
QBR_INLINE void trmm(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (m <= 0 || n <= 0) return;
  if constexpr (!is_complex<T>) {
    constexpr int many = 10;
    const int order = s == side::left ? m : n, lines = s == side::left ? n : m;
    if (order <= largest_unrolled && lines >= many) return trmm_unrolled(s, u, v, unit, m, n, alpha, a, lda, b, ldb);
  }
  if (is_small<T>(s, m, n, true)) return trmm_small(s, u, v, unit, m, n, alpha, a, lda, b, ldb);
  if ((s == side::left ? n : m) == 1) return run_on_vector(level2::trmv<T>, s, u, v, unit, m, n, alpha, a, lda, b, ldb);
  run_blocked(op_trmm, s, u, v, unit, m, n, alpha, a, lda, b, ldb);
}

template <class T>
QBR_INLINE void trsm(side s, triangle u, view v, bool unit, int m, int n, T alpha, const T* a, int lda, T* b, int ldb) {
  if (m <= 0 || n <= 0) return;
  if (is_small<T>(s, m, n, s == side::left && m % full_lanes<T> == 0)) {
    if (!trsm_small(s, u, v, unit, m, n, alpha, a, lda, b, ldb))
      solve_small_without_reciprocals(s, u, v, m, n, alpha, a, lda, b, ldb);
    return;
  }
  if ((s == side::left ? n : m) == 1) return run_on_vector(level2::trsv<T>, s, u, v, unit, m, n, alpha, a, lda, b, ldb);
  run_blocked(op_trsm, s, u, v, unit, m, n, alpha, a, lda, b, ldb);
}

#define EXPORT(p, T, name)                                                                                           \
  template void name(side, triangle, view, bool, int, int, T, const T*, int, T*, int);                               \
  QBR_EXPORT void qbr_blas_avx2_x##p##name(const char* side, const char* uplo, const char* transa, const char* diag, \
                                           const int* m, const int* n, const T* alpha, const T* a, const int* lda,   \
                                           T* b, const int* ldb) {                                                   \
    name(side_of(side), triangle_of(uplo), view_of(transa), is_unit(diag), *m, *n, *alpha, a, *lda, b, *ldb);        \
  }
#define EXPORT_TRIANGULAR(p, T) EXPORT(p, T, trmm) EXPORT(p, T, trsm)
QBR_FOR_EACH_ELEMENT(EXPORT_TRIANGULAR)

}  // namespace qbr::gemm
