#include "core/threads.h"

namespace qbr {

void at_forks(void (*)(), void (*)(), void (*)()) {}  // processes are never copied

}  // namespace qbr
