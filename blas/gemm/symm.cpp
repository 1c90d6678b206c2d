// symm and hemm: products with a matrix of which one triangle is stored.
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/gemm/level3.h"
#include "frame/export.h"
#include "simd/complex.h"

namespace qbr::gemm {

namespace {

// Up to this order the symmetric matrix is written out for GEMM, which has roads of its own for small matrices. They
// round in other ways, so the number decides last bits.
constexpr int largest_whole = 32;

// Fills a square of leading dimension order with both triangles of A, then has GEMM multiply by it
// on the side where A stood. The caller must keep order within largest_whole, which is all the
// stack array has room for.
template <class T, bool Hermitian>
[[gnu::noinline]] void multiply_whole(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b,
                                      int ldb, T beta, T* c, int ldc) {
  const int order = s == side::left ? m : n;
  T whole[largest_whole * largest_whole];
  for (int j = 0; j < order; ++j, a += lda) {
    // The rows of column j beside the diagonal in the stored triangle. With order 3 and j = 1 an
    // upper A gives row 0 and a lower one row 2. The other triangle of A is not read, so it may
    // hold anything.
    const int first = u == triangle::upper ? 0 : j + 1, last = u == triangle::upper ? j : order;
    for (int i = first; i < last; ++i) {
      const T x = a[i];
      whole[i + j * order] = x;
      whole[j + i * order] = Hermitian ? conj(x) : x;
    }
    // The diagonal of a Hermitian matrix is real by definition: an imaginary part stored there is
    // dropped instead of reaching the product.
    T& diagonal = whole[j * (order + 1)];
    if constexpr (Hermitian) diagonal = element<T>(a[j].re);
    else diagonal = a[j];
  }
  // The order of the square is m on the left and n on the right, so the same number serves as its
  // leading dimension.
  if (s == side::left) gemm(view::n, view::n, m, n, m, alpha, whole, m, b, ldb, beta, c, ldc);
  else gemm(view::n, view::n, m, n, n, alpha, b, ldb, whole, n, beta, c, ldc);
}

template <class T, bool Hermitian>
void multiply_symmetric(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta,
                        T* c, int ldc) {
  if (m <= 0 || n <= 0) return;
  // A zero alpha goes on to the driver, since multiply_whole reads A whatever alpha is.
  if ((s == side::left ? m : n) <= largest_whole && !is_zero(alpha))
    return multiply_whole<T, Hermitian>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
  op_desc<T> op =
      describe_operation(Hermitian ? op_hemm : op_symm, {.side = letter_of(s), .uplo = letter_of(u)}, alpha, beta);
  int order = s == side::left ? m : n;
  matrix_desc symmetric = describe_matrix(nullptr, order, order, a, lda),
              other = describe_matrix(nullptr, m, n, b, ldb), result = describe_matrix(nullptr, m, n, c, ldc);
  // The descriptor is of the full square. This flag tells which half of it is stored.
  symmetric.flags = flag_of(u);
  // The driver is chosen from the descriptors, so the triangle flag has to be set before this
  // call.
  kernel_info<T> info = initialize_kernel_info(op, symmetric, other);
  info.driver(&op, &symmetric, &other, &result, nullptr, &info);
}

}  // namespace

template <class T>
void symm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  multiply_symmetric<T, false>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
}
template <class T>
void hemm(side s, triangle u, int m, int n, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  multiply_symmetric<T, true>(s, u, m, n, alpha, a, lda, b, ldb, beta, c, ldc);
}

// Instantiates the template for T and defines the exported function around it. That one takes each
// argument by pointer, as Fortran callers pass them, and turns the letters for side and triangle
// into enums.
#define EXPORT(p, T, name)                                                                                         \
  template void name(side, triangle, int, int, T, const T*, int, const T*, int, T, T*, int);                       \
  QBR_EXPORT void qbr_blas_avx2_x##p##name(const char* side, const char* uplo, const int* m, const int* n,         \
                                           const T* alpha, const T* a, const int* lda, const T* b, const int* ldb, \
                                           const T* beta, T* c, const int* ldc) {                                  \
    name(side_of(side), triangle_of(uplo), *m, *n, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                      \
  }
#define EXPORT_SYMM(p, T) EXPORT(p, T, symm)
QBR_FOR_EACH_ELEMENT(EXPORT_SYMM)
#define EXPORT_HEMM(p, T) EXPORT(p, T, hemm)
QBR_FOR_EACH_COMPLEX(EXPORT_HEMM)

}  // namespace qbr::gemm
