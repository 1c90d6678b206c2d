// Products with a matrix of which one triangle is stored.
#include "blas/gemm/drivers/drivers.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/whole_operation.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

template <class T, bool Hermitian>
void multiply_symmetric(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                        T* c, int ldc) {
  // The limit belongs to the element type and is known at compile time. Both dimensions must keep
  // to it, not just the order of A: a small triangle beside a long B still takes the driver.
  constexpr int direct = precision<T>.direct_symm;
  if (m <= direct && n <= direct) return symm_direct<T, Hermitian>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
  op_desc<T> op =
      describe_operation(Hermitian ? op_hemm : op_symm,
                         {.side = s == side::left ? "L" : "R", .uplo = u == triangle::upper ? "U" : "L"}, alpha, beta);
  // A is square, and its order is that of the dimension it meets: m from the left, n from the
  // right. B and C are both m by n.
  int order = s == side::left ? m : n;
  matrix_desc symmetric = describe_matrix(nullptr, order, order, a, lda),
              other = describe_matrix(nullptr, m, n, b, ldb), result = describe_matrix(nullptr, m, n, c, ldc);
  // Set before the kernel info is initialized, because that call receives this descriptor and
  // returns the driver to run.
  symmetric.flags = u == triangle::upper ? flag_upper : flag_lower;
  kernel_info<T> info = initialize_kernel_info(op, symmetric, other);
  info.driver(&op, &symmetric, &other, &result, nullptr, &info);
}

}  // namespace

// symm and hemm share one body. The flag chosen here decides between the two operations on both
// the direct road and the driver's.
template <class T>
void symm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  multiply_symmetric<T, false>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
}
template <class T>
void hemm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  multiply_symmetric<T, true>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
}

// One explicit instantiation and one exported wrapper for each use. The wrapper dereferences all
// its scalar arguments, so they must point to values even where a dimension is 0.
#define EXPORT(p, T, name)                                                                                         \
  template void name(side, triangle, int, int, T, const T*, int, const T*, int, T, T*, int);                       \
  QBR_EXPORT void qbr_blas_avx2_x##p##name(const char* side, const char* uplo, const int* m, const int* n,         \
                                           const T* alpha, const T* a, const int* lda, const T* b, const int* ldb, \
                                           const T* beta, T* c, const int* ldc) {                                  \
    name(side_of(side), triangle_of(uplo), *m, *n, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                      \
  }
// symm is exported for each element type, hemm for the complex ones alone: on real elements
// conjugation changes nothing, and the two would be the same.
#define EXPORT_SYMM(p, T) EXPORT(p, T, symm)
QBR_FOR_EACH_ELEMENT(EXPORT_SYMM)
#define EXPORT_HEMM(p, T) EXPORT(p, T, hemm)
QBR_FOR_EACH_COMPLEX(EXPORT_HEMM)

}  // namespace qbr::gemm
