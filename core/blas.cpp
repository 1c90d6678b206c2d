// Each public routine checks its arguments, then hands them to the kernel of the same name.
#include "core/blas.h"

#include <algorithm>
#include <cstring>

#include "core/kernels.h"

extern "C" void qbr_serv_xerbla(const char* routine, const int* position, int length);

using qbr::is_complex;

namespace {

bool is(const char* letter, char wanted) {
  return (*letter & ~0x20) == wanted;
}

// Each returns the argument's position if its value is illegal, else 0.
int letter(int position, const char* given, const char* allowed) {
  while (*allowed)
    if (is(given, *allowed++)) return 0;
  return position;
}
int size(int position, const int* n) {
  return *n < 0 ? position : 0;
}
int rows(int position, const int* lda, int least) {
  return *lda < std::max(1, least) ? position : 0;
}
int step(int position, const int* inc) {
  return *inc == 0 ? position : 0;
}

// Whether all are legal; reports the first that is not.
template <class... Position>
bool legal(const char* routine, Position... positions) {
  int wrong = 0;
  ((wrong = wrong ? wrong : positions), ...);
  if (!wrong) return true;
  char name[16] = {};
  const int length = int(std::min(std::strlen(routine), sizeof name));
  std::transform(routine, routine + length, name, [](char c) { return c >= 'a' && c <= 'z' ? char(c - 0x20) : c; });
  qbr_serv_xerbla(name, &wrong, length);
  return false;
}

}  // namespace

#define FORWARD(result, name, kernel, parameters, arguments, ...)                                        \
  result qbr_blas_##name parameters {                                                                    \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_blas_avx2_" #kernel}; \
    if (!legal(#name __VA_OPT__(, ) __VA_ARGS__)) return result();                                       \
    return run arguments;                                                                                \
  }
QBR_FOR_EACH_BLAS_ROUTINE(FORWARD)
