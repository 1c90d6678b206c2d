// The kernel module as the core library sees it.
#pragma once

#include "frame/bound_function.h"

namespace qbr {
inline constinit library kernels{"qbr_avx2.1.so"};
}
