// op(A) packed once, alpha included, for several products. Staged GEMM keeps one such packing, each slot of a team
// array another; any number of callers may read it at once.
#pragma once

#include "blas/gemm/blocked/blocked_product.h"
#include "blas/gemm/level3.h"
#include "frame/core.h"

namespace qbr::gemm {

// The arguments of BLAS as a caller passes them. Those that a stage doesn't need may be missing.
template <class T>
struct gemm_arguments {
  const char *transa, *transb;
  const int *m, *n, *k;
  const T *alpha, *a;
  const int* lda;
  const T* b;
  const int* ldb;
  const T* beta;
  T* c;
  const int* ldc;

  view va() const { return transa ? view_of(transa) : view::n; }
  view vb() const { return transb ? view_of(transb) : view::n; }
  const T* row(int i) const { return a + i * (va() == view::n ? 1 : *lda); }

  matrix_desc op_a(range rows) const {
    return describe_matrix(letter_of(va()), rows.count(), *k, row(rows.first), *lda);
  }
  matrix_desc op_b() const { return describe_matrix(letter_of(vb()), *k, *n, b, *ldb); }
  matrix_desc result(range rows) const { return describe_matrix(nullptr, rows.count(), *n, c + rows.first, *ldc); }
  op_desc<T> operation(T factor) const {
    return describe_operation(op_gemm, {.transa = letter_of(va()), .transb = letter_of(vb())}, factor, *beta);
  }

  // These rows of the product without any packing from before.
  void multiply(range rows) const {
    gemm(va(), vb(), rows.count(), *n, *k, *alpha, row(rows.first), *lda, b, *ldb, *beta, c + rows.first, *ldc);
  }
};

// What a caller asks for by number.
enum stage : int32_t { set_up = 0, pack_factor = 1, compute = 2, drop = 3, tear_down = 4, query = 5 };

// One stage of a staged or team GEMM. False when it could not do what it is there for; a product is complete even then,
// only not by way of the packing.
template <class T>
bool staged_gemm(stage what, packed_a_state<T>** handle, const gemm_arguments<T>& x);
template <class T>
struct team_arguments;
template <class T>
bool team_gemm(stage what, const team_arguments<T>& team, const gemm_arguments<T>& x);

enum packing_status : int32_t { idle = -1, computing = 2 };

template <class T>
void forget(packed_a_state<T>& s) {
  s.a0 = nullptr;
  s.m = s.k = s.lda = -1;
  s.transa = 0;
}

// Room for m x k elements, nothing packed yet. False without memory.
template <class T>
bool prepare(packed_a_state<T>& s, const gemm_arguments<T>& x) {
  matrix_desc a = x.op_a({0, *x.m}), b = x.op_b();
  s = {};
  s.info = initialize_kernel_info(x.operation(*x.alpha), a, b, blocking<T>(class_packed_a));
  s.a = initialize_buffers<T>(a, b, s.info.blk);
  s.a.mode = panel_a;
  s.a.mb = s.a.a.count = std::max(s.a.mb, *x.m);
  s.a.kb = s.a.a.kb = std::max(s.a.kb, *x.k);
  s.a.get(&s.a);
  s.status = idle;
  forget(s);
  return s.a.base;
}

template <class T>
bool has_room(const packed_a_state<T>& s, int m, int k) {
  return s.a.base && m <= s.a.mb && k <= s.a.kb;
}

// Packs some rows of op(A) at their place.
template <class T>
void pack(const packed_a_state<T>& s, const gemm_arguments<T>& x, range rows) {
  matrix_desc block = x.op_a(rows);
  panel p = packed_block(s.a.a, *x.k, rows.count(), rows.first);
  int32_t diag = 0;
  s.info.pack_a(&block, &p, x.alpha, &diag);
}

template <class T>
void remember(packed_a_state<T>& s, const gemm_arguments<T>& x) {
  s.a0 = x.a;
  s.m = *x.m;
  s.k = *x.k;
  s.lda = *x.lda;
  s.transa = x.transa ? *x.transa : 'N';
}

constexpr int not_packed = -1;

// The packed row that x's op(A) starts with.
template <class T>
int first_row(const packed_a_state<T>& s, const gemm_arguments<T>& x) {
  if (!s.a0 || x.a < s.a0 || *x.k != s.k || *x.lda != s.lda || *x.m > s.m) return not_packed;
  uint32_t distance = reinterpret_cast<uintptr_t>(x.a) - reinterpret_cast<uintptr_t>(s.a0);
  uint64_t row_bytes = sizeof(T) * (is_letter(&s.transa, 'N') ? 1 : uint64_t(s.lda));
  uint64_t row = distance / row_bytes;
  bool at_group = distance % row_bytes == 0 && row % block_sizes<T>.mr == 0;
  return at_group && row <= uint32_t(s.m - *x.m) ? int(row) : not_packed;
}

// How many of m rows a packing serves from this one on. The groups of the last few rows are smaller, so rows that end
// inside a full group have to be computed from A itself.
template <class T>
int packed_rows(const packed_a_state<T>& s, int first, int m) {
  return first + m == s.m ? m : m - m % block_sizes<T>.mr;
}

// ---- Who uses the packing. Its lock is held by whoever changes it, and for a moment by those who come and go. ----

template <class T>
void lock_alone(packed_a_state<T>& s) {
  for (core::lock(&s.lock); s.readers > 0; core::lock(&s.lock)) {
    core::unlock(&s.lock);
    core::thread_yield();
  }
}

template <class T>
void drop_packing(packed_a_state<T>& s) {
  lock_alone(s);
  forget(s);
  core::unlock(&s.lock);
}

template <class T>
void count_reader(packed_a_state<T>& s, int change) {
  core::guard hold(&s.lock);
  s.readers += change;
  s.status = s.readers ? computing : idle;
}

}  // namespace qbr::gemm
