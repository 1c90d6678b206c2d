// Products made for one problem, for callers that repeat them.
#pragma once

namespace qbr::gemm {

// 0, also for null, or 2 for something else than such an object, which stays what it is.
int destroy_jit_object(void* object);

}  // namespace qbr::gemm
