#include <pthread.h>
#include <sched.h>
#include <signal.h>

#include <initializer_list>

#include "core/threads.h"

namespace qbr {

namespace {

// Those that the process may use. Later its threads may choose among them.
const cpu_set_t processors = [] {
  cpu_set_t all{};
  sched_getaffinity(0, sizeof all, &all);
  return all;
}();

void* run_thread(void* p) {
  sched_setaffinity(0, sizeof processors, &processors);
  help(static_cast<pool*>(p));
  return nullptr;
}

}  // namespace

bool start_thread(pool* p) {
  pthread_attr_t attributes;
  pthread_attr_init(&attributes);
  pthread_attr_setdetachstate(&attributes, PTHREAD_CREATE_DETACHED);
  pthread_attr_setstacksize(&attributes, 1 << 20);
  sigset_t others, before;
  sigfillset(&others);
  for (int fault : {SIGSEGV, SIGBUS, SIGFPE, SIGILL, SIGTRAP, SIGSYS}) sigdelset(&others, fault);
  pthread_sigmask(SIG_SETMASK, &others, &before);
  pthread_t thread;
  const bool started = pthread_create(&thread, &attributes, run_thread, p) == 0;
  pthread_sigmask(SIG_SETMASK, &before, nullptr);
  pthread_attr_destroy(&attributes);
  return started;
}

void at_forks(void (*before)(), void (*in_parent)(), void (*in_child)()) {
  pthread_atfork(before, in_parent, in_child);
}

}  // namespace qbr
