// The kernel module as the core library sees it.
#pragma once

#include "frame/bound_function.h"
#include "frame/modules.h"

namespace qbr {
// Null if this process can run them.
const char* objection_to_kernels(void* library);

inline constinit library kernels{kernel_module, objection_to_kernels};

// Of a kernel that takes the arguments of a public routine. The attributes of exports are no part of it.
template <class... Arguments>
bound_function<void(Arguments...)> kernel_like(void (*)(Arguments...));

}  // namespace qbr
