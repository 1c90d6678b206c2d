// The BLAS under its usual names, dgemm_ and so on, as a module of its own. It serves programs that link with it, and
// those that have another BLAS already:
//
//   LD_PRELOAD=/usr/local/lib/qbr_blas.1.so program
#include "core/blas.h"

#include <string_view>

#ifndef _WIN32
#include <dlfcn.h>

#include <cstdio>

// Where the program or a library that it links with has an xerbla_, this hears of illegal arguments, as from any BLAS.
extern "C" __attribute__((weak)) void xerbla_(const char* routine, const int* position, int length);

QBR_EXPORT void qbr_serv_xerbla(const char* routine, const int* position, int length) {
  if (xerbla_) {
    char name[40];  // of six letters at least, which many an xerbla_ reads whatever the length
    xerbla_(name, position, std::snprintf(name, sizeof name, "%-6.*s", length, routine));
  } else {
    const auto report = reinterpret_cast<decltype(&qbr_serv_xerbla)>(dlsym(RTLD_NEXT, "qbr_serv_xerbla"));
    report(routine, position, length);
  }
}

// The kernels take 16 MB of addresses. Another BLAS takes none, so a program may have used up all by its first call:
// they are there from the start, found like the core library. Where they cannot be, that call tells why.
[[maybe_unused]] void* const kernels = [] {
  void* const found = qbr_serv_cpu_detect() ? dlopen("qbr_avx2.1.so", RTLD_NOW) : nullptr;
  dlerror();  // would be taken for that of this module, which the program has just loaded
  return found;
}();
#endif

// A program that calls a function like a subroutine leaves its result in the x87 unit. Eight of them fill it, and then
// all that functions return is a NaN. Norms, which iterations take in every step, make room.
#define USUAL(result, name, kernel, parameters, arguments, ...)                    \
  QBR_JUMP result name##_ parameters {                                             \
    if constexpr (std::string_view(#name).ends_with("nrm2")) asm volatile("emms"); \
    return qbr_blas_##name arguments;                                              \
  }

// Fortran returns a complex number, which the library writes to its first argument.
using complex_c = float _Complex;
using complex_z = double _Complex;
#define RETURNED(p, T, name, parameters, ...)                    \
  QBR_JUMP complex_##p name##_ parameters {                      \
    complex_##p result;                                          \
    qbr_blas_##name(reinterpret_cast<T*>(&result), __VA_ARGS__); \
    return result;                                               \
  }
#undef QBR_BLAS_COMPLEX_DOT
#define QBR_BLAS_COMPLEX_DOT(M, p, kind, T)                                                                          \
  RETURNED(p, T, p##dot##kind, (const int* n, const T* x, const int* incx, const T* y, const int* incy), n, x, incx, \
           y, incy)                                                                                                  \
  RETURNED(p, T, p##dot##kind##i, (const int* n, const T* x, const int* places, const T* y), n, x, places, y)

QBR_FOR_EACH_BLAS_ROUTINE(USUAL)
