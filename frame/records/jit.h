// What the core library and the kernels share about products that are made for one problem: both read and write these
// records, so their layouts are fixed to the byte.
#pragma once

#include <cstddef>
#include <cstdint>

#include "simd/element.h"

namespace qbr {

// C := alpha * op(A) * op(B) + beta * C for the problem in the object.
template <class T>
using jit_kernel = void (*)(const void* object, const T* a, const T* b, T* c);

struct jit_methods {
  void (*release)(void* object, int flags);  // with flags 1
};

// The kinds of objects, one for each element type.
constexpr int32_t first_jit_kind = 201, last_jit_kind = 204;

template <class T>
struct jit_object {
  const jit_methods* methods;
  char reserved[936];
  int32_t kind;
  jit_kernel<T> kernel;
  // By columns. A problem by rows is stored as its transposed one; its kernel still gets A before B.
  int32_t m, n, k;
  T alpha, beta;
  int32_t lda, ldb, ldc;
  char transa, transb, layout;
};

// A kernel in the core library's cache, a chain for each of its buckets.
template <class T>
struct alignas(16) jit_node {
  uint32_t key;
  int32_t m, n, k, lda, ldc, ldb, unused;
  alignas(16) T alpha;
  alignas(16) T beta;
  alignas(16) jit_kernel<T> kernel;
  jit_node* next;
  jit_object<T>* object;
};

template <class T, int beta, int lda, int transa>
constexpr bool jit_layout = offsetof(jit_object<T>, kind) == 940 &&
                            offsetof(jit_object<T>, alpha) == 960 && beta == offsetof(jit_object<T>, beta) &&
                            lda == offsetof(jit_object<T>, lda) && transa == offsetof(jit_object<T>, transa) &&
                            sizeof(jit_node<T>) == 80 && offsetof(jit_node<T>, alpha) == 32 &&
                            offsetof(jit_node<T>, beta) == 48 && offsetof(jit_node<T>, kernel) == 64 &&
                            offsetof(jit_node<T>, object) == 72;
static_assert(jit_layout<float, 964, 968, 980> && jit_layout<double, 968, 976, 988>);
static_assert(jit_layout<complex<float>, 968, 976, 988> && jit_layout<complex<double>, 976, 992, 1004>);

constexpr int jit_buckets = 4096;

}  // namespace qbr
