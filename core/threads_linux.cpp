#include <pthread.h>

#include "core/threads.h"

namespace qbr {

void in_forked_child(void (*f)()) {
  pthread_atfork(nullptr, nullptr, f);
}

}  // namespace qbr
