// Products made for one problem, for callers that repeat them.
#pragma once

#include "frame/jit_records.h"

namespace qbr::gemm {

// Null without an object. Call the kernel with the object.
template <class T>
jit_kernel<T> kernel_of(const jit_object<T>* object) {
  return object ? object->kernel : nullptr;
}

// 0, also for null, or 2 for something else than such an object, which stays what it is.
int destroy_jit_object(void* object);

}  // namespace qbr::gemm
