#include <pthread.h>

#include "core/threads.h"

namespace qbr {

void at_forks(void (*before)(), void (*in_parent)(), void (*in_child)()) {
  pthread_atfork(before, in_parent, in_child);
}

}  // namespace qbr
