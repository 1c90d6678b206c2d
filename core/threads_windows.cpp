#include <windows.h>

#include <cstdlib>
#include <thread>

#include "core/threads.h"
#include "frame/export.h"

namespace qbr {

// The C library has a copy of its own, which misses what programs set in other ways.
int wanted_threads(int otherwise) {
  char text[16] = "";
  return GetEnvironmentVariableA("QBR_THREADS", text, sizeof text) ? std::atoi(text) : otherwise;
}

int processors() {
  return int(std::thread::hardware_concurrency());
}

QBR_ENTRY static DWORD WINAPI run_thread(void* p) {
  help(static_cast<pool*>(p));
  return 0;
}

bool start_thread(pool* p) {
  const HANDLE thread = CreateThread(nullptr, 1 << 20, run_thread, p, STACK_SIZE_PARAM_IS_A_RESERVATION, nullptr);
  return thread && CloseHandle(thread);
}

void at_forks(void (*)(), void (*)(), void (*)()) {}  // processes are never copied

}  // namespace qbr
