// Letters, messages, modes, time and threads for the kernels.
#include <sched.h>

#include <algorithm>
#include <chrono>
#include <cstdarg>
#include <cstdint>
#include <cstdio>

#include "frame/public.h"

QBR_EXPORT int qbr_serv_check_ptr(const void* pointer, const char*) {
  return pointer == nullptr;
}

// Returns 1 for null even though the line is written: the caller still has to take its way without
// a buffer.
QBR_EXPORT int qbr_serv_check_ptr_and_warn(const void* pointer, const char* routine) {
  if (!pointer)
    std::fprintf(stderr, "qbr: no memory for the work buffer of %s, which runs slower without it\n", routine);
  return pointer == nullptr;
}

// Compares first characters only. Just a to z are folded, so the locale has no influence.
QBR_EXPORT int qbr_serv_lsame(const char* a, const char* b, int, int) {
  auto upper_case = [](char c) { return c >= 'a' && c <= 'z' ? c - 0x20 : c; };
  return upper_case(*a) == upper_case(*b);
}

// The name needs no 0 at its end, as `length` limits what is read.
QBR_EXPORT void qbr_serv_xerbla(const char* routine, const int* position, int length) {
  std::fprintf(stderr, "qbr: parameter %d of %.*s has an illegal value\n", *position, length, routine);
}

// Not 1: the same input gives the same bits, wherever its arrays lie.
QBR_EXPORT int qbr_serv_cbwr_get(int) {
  return 0;
}

QBR_EXPORT int qbr_serv_cpu_detect() {
  return __builtin_cpu_supports("avx2") && __builtin_cpu_supports("fma") ? 7 : 0;
}

// Fixed sizes, not measured ones. Levels below 0 count as 0, and those above 2 as 2.
QBR_EXPORT uint64_t qbr_serv_get_cache_size(int level) {
  constexpr uint64_t sizes[] = {32 << 10, 1 << 20, 8 << 20};
  return sizes[std::clamp(level, 0, 2)];
}

QBR_EXPORT void qbr_serv_get_version_string_c(char* text, int size) {
  std::snprintf(text, size, "qbr 1");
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

// Returns the characters stored, not those wanted: with size 8, most 3 and the text abcdef, room
// is 4 and the result 3.
QBR_EXPORT int qbr_serv_snprintf_s(char* buffer, size_t size, size_t most, const char* format, ...) {
  // Adding 1 only where `most` is below `size` keeps the largest size_t from wrapping to 0.
  size_t room = most < size ? most + 1 : size;
  if (room == 0) return 0;
  va_list values;
  va_start(values, format);
  int length = std::vsnprintf(buffer, room, format, values);
  va_end(values);
  return length < 0 ? 0 : size_t(length) < room ? length : int(room) - 1;
}

// Waiting threads only read until they see 0, which spares the cache line. A thread that takes a
// lock twice waits for itself forever.
QBR_EXPORT void qbr_serv_lock(int32_t* word) {
  while (__atomic_exchange_n(word, 1, __ATOMIC_ACQUIRE))
    while (__atomic_load_n(word, __ATOMIC_RELAXED)) sched_yield();
}

// Only the holder may call this: it stores 0 whoever has the lock.
QBR_EXPORT void qbr_serv_unlock(int32_t* word) {
  __atomic_store_n(word, 0, __ATOMIC_RELEASE);
}

QBR_EXPORT void qbr_serv_thread_yield() {
  sched_yield();
}
