// The core library's functions, as kernels call them: `core::allocate(bytes, 128)`.
//
// Each is found by name at its first call, in qbr_core.1 beside this module. A test puts another function in its place
// (tests/support/core_replacement.h).
#pragma once

#include <cstddef>
#include <cstdint>

#include "frame/bound_function.h"

namespace qbr::core {

inline constinit library module{"qbr_core.1.so"};

template <class Signature>
struct function : bound_function<Signature> {
  constexpr explicit function(const char* name) : bound_function<Signature>(module, name) {}
};

// ---- Memory ----

// A block of at least so many bytes with that alignment, or null. Released blocks are kept for the next request.
inline constinit function<void*(uint32_t bytes, uint32_t alignment)> allocate{"qbr_serv_allocate"};
inline constinit function<void(void*)> deallocate{"qbr_serv_deallocate"};

// Blocks that outlive the call; another module may release them.
inline constinit function<void*(uint32_t bytes, uint32_t alignment)> malloc{"qbr_serv_malloc"};
inline constinit function<void*(uint32_t count, uint32_t bytes, uint32_t alignment)> calloc{"qbr_serv_calloc"};
inline constinit function<void(void*)> free{"qbr_serv_free"};

// Nonzero when the pointer is null; the second then also warns that the routine runs without its buffer.
inline constinit function<int(const void*, const char* routine)> check_ptr{"qbr_serv_check_ptr"};
inline constinit function<int(const void*, const char* routine)> check_ptr_and_warn{"qbr_serv_check_ptr_and_warn"};

// Work memory for one call, released at the end of the scope. Test it: there may be none.
template <class T>
class buffer {
 public:
  // More bytes than 32 bits can count are no memory.
  explicit buffer(uint64_t count, uint32_t alignment = 128)
      : data_(count > UINT32_MAX / sizeof(T) ? nullptr
                                             : static_cast<T*>(allocate(uint32_t(count * sizeof(T)), alignment))) {}
  buffer(const buffer&) = delete;
  ~buffer() {
    if (data_) deallocate(data_);
  }
  T* data() const { return data_; }
  operator T*() const { return data_; }

 private:
  T* data_;
};

// ---- Messages and modes ----

// Reports a bad argument by its 1-based position and returns.
inline constinit function<void(const char* routine, const int* position, int length)> xerbla{"qbr_serv_xerbla"};

// At most `most` characters and a terminating zero; returns how many were written.
inline constinit function<int(char* buffer, size_t size, size_t most, const char* format, ...)> snprintf_s{
    "qbr_serv_snprintf_s"};

// 1 where last bits may depend on the addresses of arrays, anything else where they may not. Ask with 1, once a call.
inline constinit function<int(int)> cbwr_get{"qbr_serv_cbwr_get"};

// The processor's type, the same throughout a process.
inline constinit function<int()> cpu_detect{"qbr_serv_cpu_detect"};

// The address of the word that holds 1 while calls are traced.
inline constinit function<int*()> verbose_mode{"qbr_serv_verbose_mode"};
inline constinit function<void(int, const char* line, double seconds)> print_verbose_info{
    "qbr_serv_print_verbose_info"};
inline constinit function<double()> dsecnd{"qbr_serv_dsecnd"};

// ---- Threads: a free lock is a word that holds 0 ----

inline constinit function<void(int32_t*)> lock{"qbr_serv_lock"};
inline constinit function<void(int32_t*)> unlock{"qbr_serv_unlock"};
inline constinit function<void()> thread_yield{"qbr_serv_thread_yield"};

class guard {
 public:
  explicit guard(int32_t* word) : word_(word) { lock(word_); }
  guard(const guard&) = delete;
  ~guard() { unlock(word_); }

 private:
  int32_t* word_;
};

}  // namespace qbr::core
