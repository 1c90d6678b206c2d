#include "blas/elementwise.h"
#include "frame/export.h"

namespace qbr::lapack {
namespace {

// A column whose factor in x is zero does not see the infinities and NaNs of the others.
template <class T>
void add_square(bool upper, int n, T alpha, strided<const T> x, T* a) {
  if (is_zero(alpha)) return;
  for (int j = 0, rows; j < n; ++j, a += rows) {
    rows = upper ? j + 1 : n - j;
    if (is_zero(x[j])) continue;
    const bool split_element = upper && j == 0 && x.contiguous();
    const T factor = split_element ? product(x[j], alpha) : product(alpha, x[j]);
    update_each(rows, x.from(upper ? 0 : j), strided<T>(a, 1),
                [=](auto xi, auto ai) { return ai + scaled(factor, xi); });
  }
}

}  // namespace
}  // namespace qbr::lapack

QBR_EXPORT void qbr_lapack_ps_avx2_cspr(const char* uplo, const int* n, const qbr::complex<float>* alpha,
                                        const qbr::complex<float>* x, const int* incx, qbr::complex<float>* a) {
  using namespace qbr;
  lapack::add_square(is_letter(uplo, 'U'), *n, *alpha, strided(x, *n, *incx), a);
}
