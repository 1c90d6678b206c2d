/*
 * Gives the thread pool its helpers on Linux. Static initialization records once which processors
 * the process may use and how large a stack has to be, and the later calls only read both. A new
 * helper inherits the processors of the thread that makes it, perhaps just one, so it first takes
 * back the recorded set and then stays in help until that returns. It is detached: nobody joins
 * it.
 */
#include <link.h>
#include <pthread.h>
#include <sched.h>
#include <signal.h>

#include <cstdlib>
#include <initializer_list>

#include "core/threads.h"

namespace qbr {

namespace {

// Later the program's threads may choose among them.
const cpu_set_t all_processors = [] {
  cpu_set_t all{};
  sched_getaffinity(0, sizeof all, &all);
  return all;
}();

// A stack begins with the thread's own copy of what the program declares thread_local: large arrays, in some.
const size_t stack_size = [] {
  size_t size = 1 << 20;
  auto add_copy = [](dl_phdr_info* module, size_t, void* sum) {
    for (int i = 0; i < module->dlpi_phnum; ++i)
      if (module->dlpi_phdr[i].p_type == PT_TLS) *static_cast<size_t*>(sum) += module->dlpi_phdr[i].p_memsz;
    return 0;
  };
  dl_iterate_phdr(add_copy, &size);
  return size;
}();

void* run_thread(void* p) {
  sched_setaffinity(0, sizeof all_processors, &all_processors);
  help(static_cast<pool*>(p));
  return nullptr;
}

}  // namespace

int wanted_threads(int otherwise) {
  const char* text = std::getenv("QBR_THREADS");
  return text && *text ? std::atoi(text) : otherwise;
}

int processors() {
  return CPU_COUNT(&all_processors);
}

bool start_thread(pool* p) {
  pthread_attr_t attributes;
  pthread_attr_init(&attributes);
  pthread_attr_setdetachstate(&attributes, PTHREAD_CREATE_DETACHED);
  pthread_attr_setstacksize(&attributes, stack_size);
  sigset_t others;
  sigfillset(&others);
  for (int fault : {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGTRAP, SIGSYS}) sigdelset(&others, fault);
  // As part of the attributes, the mask holds from the helper's start. Set in run_thread, it would
  // leave a moment in which a signal for the program could land there.
  pthread_attr_setsigmask_np(&attributes, &others);
  pthread_t thread;
  const bool started = pthread_create(&thread, &attributes, run_thread, p) == 0;
  pthread_attr_destroy(&attributes);
  return started;
}

void at_forks(void (*before)(), void (*in_parent)(), void (*in_child)()) {
  pthread_atfork(before, in_parent, in_child);
}

}  // namespace qbr
