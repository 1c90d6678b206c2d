// What kernels report, and how long it took: lines on stderr, as the standard output is the program's own.
#include <chrono>
#include <cstdio>

#include "core/threads.h"
#include "frame/public.h"

QBR_EXPORT void qbr_serv_xerbla(const char* routine, const int* position, int length) {
  std::fprintf(stderr, "qbr: parameter %d of %.*s has an illegal value\n", *position, length, routine);
}

QBR_EXPORT int qbr_serv_check_ptr(const void* pointer, const char*) {
  return pointer == nullptr;
}

QBR_EXPORT int qbr_serv_check_ptr_and_warn(const void* pointer, const char* routine) {
  if (!pointer && qbr::may_complain())
    std::fprintf(stderr, "qbr: no memory for the work buffer of %s, which runs slower without it\n", routine);
  return pointer == nullptr;
}

// A program that stores 1 here gets a line for each call that can be traced.
QBR_EXPORT int* qbr_serv_verbose_mode() {
  static int mode = 0;
  return &mode;
}

QBR_EXPORT void qbr_serv_print_verbose_info(int, const char* line, double seconds) {
  std::fprintf(stderr, "qbr: %s %.3f ms\n", line, 1e3 * seconds);
}

QBR_EXPORT double qbr_serv_dsecnd() {
  return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}
