/* A program that calls the BLAS by its usual names: with an xerbla of its own, and not with much care. */
#include <string.h>
#include <sys/mman.h>

void dscal_(const int* n, const double* alpha, double* x, const int* incx);
void dsyr_(const char* uplo, const int* n, const double* alpha, const double* x, const int* incx, double* a,
           const int* lda);
double ddot_(const int* n, const double* x, const int* incx, const double* y, const int* incy);
double dnrm2_(const int* n, const double* x, const int* incx);
typedef void subroutine(const int* n, const double* x, const int* incx, const double* y, const int* incy);

static int heard = 0;
void xerbla_(const char* routine, const int* position, int length) {
  heard = *position == 7 && length == 6 && memcmp(routine, "DSYR  ", 6) == 0;
}

int main(void) {
  const int n = 2, one = 1;
  const double three = 3;
  double x[] = {1, 2}, a[] = {1, 2, 3, 4};
  subroutine* volatile forgetful = (subroutine*)(void (*)(void))ddot_; /* whose results stay where they are */
  int i;
#ifndef __SANITIZE_ADDRESS__ /* It loads modules in place of those that ask, and looks for them beside itself. */
  /* Its data leave no room for the kernels, which the first call needs. */
  while (mmap(0, 8 << 20, PROT_NONE, MAP_PRIVATE | MAP_ANONYMOUS | MAP_NORESERVE, -1, 0) != MAP_FAILED) {
  }
#endif
  dscal_(&n, &three, x, &one);
  dsyr_("U", &n, &three, x, &one, a, &one);
  if (!heard || x[0] != 3 || x[1] != 6 || a[0] != 1) return 1;

  x[1] = 4;
  for (i = 0; i < 8; ++i) forgetful(&n, x, &one, x, &one);
  return dnrm2_(&n, x, &one) != 5;
}
