// The core library's service for products that are made for one problem: it makes them, and keeps a table of them.
#pragma once

#include "frame/core.h"
#include "frame/records/jit.h"

namespace qbr::core {

// Stores an object, or null, in *slot. Returns 0 for a kernel that may be cached, 2 for an error, which stores nothing,
// and anything else for an object that only its owner may use.
template <class T>
using jit_generator = int(jit_object<T>** slot, int layout, int transa, int transb, int m, int n, int k, const T* alpha,
                          int lda, int ldb, const T* beta, int ldc, int, jit_kernel<T> fallback);
template <class T>
struct jit;
#define QBR_CORE_JIT(p, T)                                                                                    \
  template <>                                                                                                 \
  struct jit<T> {                                                                                             \
    static inline constinit function<jit_generator<T>> generate{"qbr_blas_jit_" #p "gemm_generate_internal"}; \
  };
QBR_FOR_EACH_ELEMENT(QBR_CORE_JIT)
#undef QBR_CORE_JIT

// The table, each bucket with a lock of its own that many readers share. Take the lock of a bucket before that of the
// count of kernels.
inline constinit function<void(int bucket)> read_lock_jit_table{"qbr__blas_read_lock_jit_hashtable"};
inline constinit function<void(int bucket)> read_unlock_jit_table{"qbr__blas_read_unlock_jit_hashtable"};
inline constinit function<void(int bucket)> write_lock_jit_table{"qbr__blas_write_lock_jit_hashtable"};
inline constinit function<void(int bucket)> write_unlock_jit_table{"qbr__blas_write_unlock_jit_hashtable"};
inline constinit function<void(void** first_node, int bucket)> read_jit_table{"qbr__blas_read_no_lock_jit_hashtable"};
inline constinit function<void(void** first_node, int bucket)> read_jit_table_locked{
    "qbr__blas_read_with_lock_jit_hashtable"};
// The node already leads to the one that was first.
inline constinit function<void(void* node, int bucket)> write_jit_table{"qbr__blas_write_jit_hashtable"};
inline constinit function<void()> lock_jit_count{"qbr__blas_lock_total_jits"};
inline constinit function<void()> unlock_jit_count{"qbr__blas_unlock_total_jits"};
inline constinit function<int()> jit_count{"qbr__blas_get_total_jits"};
inline constinit function<void(int bucket)> raise_jit_count{"qbr__blas_incr_number_jits"};

}  // namespace qbr::core
