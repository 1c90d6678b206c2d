// Locks of the kernels: each is a word of theirs, which holds 0 while it is free.
#include <sched.h>

#include <cstdint>

#include "frame/export.h"

QBR_EXPORT void qbr_serv_lock(int32_t* word) {
  while (__atomic_exchange_n(word, 1, __ATOMIC_ACQUIRE))
    while (__atomic_load_n(word, __ATOMIC_RELAXED)) sched_yield();
}

QBR_EXPORT void qbr_serv_unlock(int32_t* word) {
  __atomic_store_n(word, 0, __ATOMIC_RELEASE);
}

QBR_EXPORT void qbr_serv_thread_yield() {
  sched_yield();
}
