#include "core/threads.h"

namespace qbr {

void in_forked_child(void (*)()) {}  // processes are never copied

}  // namespace qbr
