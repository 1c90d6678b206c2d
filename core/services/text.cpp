// Texts in buffers, on the screen and in files, as kernels put them together. The screen is stderr: the standard output
// is the program's own.
#include <algorithm>
#include <atomic>
#include <cstdarg>
#include <cstdio>
#include <cstring>
#include <iterator>

#include "core/services/messages.h"
#include "frame/export.h"

namespace {

// At most `most` characters; 0 when nothing but that limit cut the text.
int append(char* buffer, size_t size, size_t used, const char* text, size_t most) {
  if (size <= used) return 1;
  const size_t length = strnlen(text, most), room = size - used - 1, fits = std::min(length, room);
  std::memmove(buffer + used, text, fits);
  buffer[used + fits] = 0;
  return fits < length;
}

}  // namespace

QBR_EXPORT int qbr_serv_strncpy_s(char* buffer, size_t size, const char* text, size_t most) {
  return append(buffer, size, 0, text, most);
}
QBR_EXPORT int qbr_serv_strncat_s(char* buffer, size_t size, const char* text, size_t most) {
  return append(buffer, size, strnlen(buffer, size), text, most);
}

QBR_EXPORT int qbr_serv_lsame(const char* a, const char* b, int, int) {
  auto upper_case = [](char c) { return c >= 'a' && c <= 'z' ? c - 0x20 : c; };
  return upper_case(*a) == upper_case(*b);
}
QBR_EXPORT void qbr_serv_get_version_string_c(char* text, int size) {
  std::snprintf(text, size, "qbr 1");
}

#define FORMATTED(result, call)    \
  va_list values;                  \
  va_start(values, last_argument); \
  result = call;                   \
  va_end(values)

QBR_EXPORT int qbr_serv_sprintf_s(char* buffer, size_t size, const char* last_argument, ...) {
  FORMATTED(const int length, std::vsnprintf(buffer, size, last_argument, values));
  return length;
}
QBR_EXPORT int qbr_serv_snprintf_s(char* buffer, size_t size, size_t most, const char* last_argument, ...) {
  if (size == 0) return 0;
  const size_t room = std::min(most, size - 1) + 1;
  FORMATTED(const int length, std::vsnprintf(buffer, room, last_argument, values));
  return std::clamp(length, 0, int(room) - 1);
}
QBR_EXPORT int qbr_serv_printf_s(const char* last_argument, ...) {
  FORMATTED(const int length, std::vfprintf(stderr, last_argument, values));
  return length;
}
QBR_EXPORT int qbr_serv_format_print(int, const char* format, int last_argument, ...) {
  FORMATTED(const int length, std::vfprintf(stderr, format, values));
  return length;
}
QBR_EXPORT int qbr_serv_fprintf_s(FILE* to, const char* last_argument, ...) {
  FORMATTED(const int length, std::vfprintf(to, last_argument, values));
  return length;
}
QBR_EXPORT FILE* qbr_serv_fopen(const char* name, const char* mode) {
  return std::fopen(name, mode);
}
QBR_EXPORT int qbr_serv_fclose(FILE* file) {
  return std::fclose(file);
}

// Callers copy the text at once: it stays until many others were asked for. A thread_local one would take memory at a
// thread's first message, which often is that there is none, and end the process.
QBR_EXPORT const char* qbr_serv_get_msg(int id, int last_argument, ...) {
  static char texts[64][1024];
  static std::atomic<unsigned> asked_for{0};
  char(&text)[1024] = texts[asked_for++ % std::size(texts)];
  FORMATTED([[maybe_unused]] const int length,
            std::vsnprintf(text, sizeof text, qbr::message_format(id, last_argument), values));
  return text;
}
QBR_EXPORT void qbr_serv_print(int, int id, int last_argument, ...) {
  FORMATTED([[maybe_unused]] const int length, std::vfprintf(stderr, qbr::message_format(id, last_argument), values));
  std::fputc('\n', stderr);
}
