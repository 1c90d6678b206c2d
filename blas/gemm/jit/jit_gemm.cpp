/*
 * Makes kernel objects for fixed GEMM problems and keeps a table of them, so that a repeated
 * product finds its kernel again. A problem holds the arguments by value, creates its object and
 * computes its place and key in the table. A product first searches the table without a lock, then
 * searches again under the bucket's write lock before it makes a kernel, and runs it after that
 * lock is released. Locks are taken in one order, bucket before count. When no kernel can be had,
 * the core library's ordinary GEMM does the work.
 */
#include "blas/gemm/jit/jit_gemm.h"

#include "blas/gemm/level3.h"
#include "frame/core/blas.h"
#include "frame/core/jit.h"
#include "frame/export.h"
#include "frame/records/jit.h"

namespace qbr::gemm {

int destroy_jit_object(void* object) {
  if (!object) return 0;
  auto* any = static_cast<jit_object<float>*>(object);  // all types begin alike
  // The kind is read before anything else is trusted, so a pointer to some other structure is left
  // alone and reported with 2.
  if (any->kind < first_jit_kind || any->kind > last_jit_kind) return 2;
  // The object is released through its own methods, which is why the cast to the float type does
  // no harm for the other types.
  any->methods->release(object, 1);
  return 0;
}

namespace {

// The kernel that every object gets.
template <class T>
QBR_ENTRY void multiply(const void* object, const T* a, const T* b, T* c) {
  const auto& p = *static_cast<const jit_object<T>*>(object);
  // Matrices by rows are transposed matrices by columns, and transposed A * B is transposed B
  // times transposed A, so the operands change places. Only the pointers do so here: sizes,
  // letters and leading dimensions are used as the object holds them.
  if (is_letter(&p.layout, 'R')) std::swap(a, b);
  gemm(view_of(&p.transa), view_of(&p.transb), p.m, p.n, p.k, p.alpha, a, p.lda, b, p.ldb, p.beta, c, p.ldc);
}

// The exported functions fill this by position, so the order of the members has to match their
// lists of arguments.
template <class T>
struct problem {
  char transa, transb;
  int m, n, k;
  T alpha;
  int lda, ldb;
  T beta;
  int ldc;

  int create(jit_object<T>** slot, char layout) const {
    // Alpha and beta are passed as addresses of this problem's own members, which last no longer
    // than the problem itself.
    return core::jit<T>::generate(slot, layout, transa, transb, m, n, k, &alpha, lda, ldb, &beta, ldc, 1, multiply<T>);
  }
  uint32_t bucket() const {
    // Unsigned arithmetic, so large sizes wrap around harmlessly. With m = n = k = 8, h is 8 + 128
    // + 2048 = 2184; the shift adds 1, and 2185 is reduced to the number of buckets.
    const uint32_t h = uint32_t(m) + 16 * uint32_t(n) + 256 * uint32_t(k);
    return (h + (h >> 11)) % jit_buckets;
  }
  // The low bits of a letter are the same in upper and lower case.
  uint32_t key() const {
    // float gives 0, double 1, complex float 2 and complex double 3. All types share one table,
    // and this number keeps their nodes apart. The letters N, T and C leave 2, 0 and 3 in their
    // two bits.
    constexpr uint32_t type = 2 * is_complex<T> + std::is_same_v<real_of<T>, double>;
    return (bucket() | (transa & 3) << 12 | (transb & 3) << 14) + (type << 24);
  }
  // A NaN factor is like no other.
  bool is_of(const jit_node<T>& node) const {
    auto same = [](T x, T y) {
      if constexpr (is_complex<T>) return x.re == y.re && x.im == y.im;
      else return x == y;
    };
    // The key goes first: only when it agrees, type included, may alpha and beta of the node be
    // read as T.
    return key() == node.key && m == node.m && n == node.n && k == node.k && lda == node.lda && ldb == node.ldb &&
           ldc == node.ldc && same(alpha, node.alpha) && same(beta, node.beta);
  }
};

// ---- The core library's table of kernels ----

constexpr int most_kernels = 4096;

// Holds a bucket's write lock for a scope, so that early returns release it too. It can't be
// copied, as a copy would unlock twice.
struct held_bucket {
  explicit held_bucket(int bucket) : bucket(bucket) { core::write_lock_jit_table(bucket); }
  held_bucket(const held_bucket&) = delete;
  ~held_bucket() { core::write_unlock_jit_table(bucket); }
  const int bucket;
};

// The same for the lock on the number of kernels, which is one for the whole table.
struct held_count {
  held_count() { core::lock_jit_count(); }
  held_count(const held_count&) = delete;
  ~held_count() { core::unlock_jit_count(); }
};

template <class T>
jit_node<T>* first_node(int bucket) {
  void* first;
  core::read_jit_table(&first, bucket);
  return static_cast<jit_node<T>*>(first);
}

template <class T>
const jit_node<T>* known(const problem<T>& p) {
  // Without the lock this may miss a node that another thread is just adding. That costs only a
  // second search under the lock.
  const jit_node<T>* node = first_node<T>(p.bucket());
  while (node && !p.is_of(*node)) node = node->next;
  return node;
}

// Null without a kernel.
template <class T>
jit_node<T>* make_node(const problem<T>& p, const char* routine) {
  // The guard lives as long as the if statement, so the count is not locked while the kernel is
  // made. The answer may be out of date by then, and keep() asks again.
  if (held_count guard; core::jit_count() >= most_kernels) return nullptr;
  jit_object<T>* object = nullptr;
  if (const int status = p.create(&object, 'C')) {
    // The object starts as null, which destroy accepts, so a failure that left nothing behind
    // needs no case of its own.
    if (status != 2) destroy_jit_object(object);
    return nullptr;
  }
  auto* node = static_cast<jit_node<T>*>(core::malloc(sizeof(jit_node<T>), 64));
  if (core::check_ptr_and_warn(node, routine)) {
    // The node would have owned the object, so without a node it has to go here.
    destroy_jit_object(object);
    return nullptr;
  }
  *node = {p.key(), p.m, p.n, p.k, p.lda, p.ldc, p.ldb, 0, p.alpha, p.beta, object->kernel, first_node<T>(p.bucket()),
           object};
  return node;
}

// False when there can be no more kernels.
template <class T>
bool keep(jit_node<T>* node, int bucket) {
  // One lock spans the test, the write and the raise. Otherwise two threads with different buckets
  // could both see 4095 and both add a kernel.
  held_count guard;
  if (core::jit_count() >= most_kernels) return false;
  // The node already points to the bucket's first node as its next. The caller must therefore hold
  // the bucket's write lock from make_node() to here, or a node added in between would drop out of
  // the chain.
  core::write_jit_table(node, bucket);
  core::raise_jit_count(bucket);
  return true;
}

// False without a kernel. Kernels stay once they are in the table, so that looking for them takes no lock. None is held
// while they work: a program may leave them by an exception that it traps.
template <class T>
bool multiply_with_kernel(const problem<T>& p, const T* a, const T* b, T* c, const char* routine) {
  const jit_node<T>* node = known(p);
  jit_node<T>* own = nullptr;  // for this call alone
  if (!node) {
    held_bucket writer(p.bucket());
    // Another thread may have added the same kernel while this one waited for the lock.
    node = known(p);
    if (!node) {
      node = own = make_node(p, routine);
      // Nothing has been written to C yet, so the caller can still compute the whole product in
      // another way.
      if (!own) return false;
      // Once kept, the node belongs to the table and must not be freed below. If the table filled
      // up in the meantime, the kernel serves this call and is then destroyed.
      if (keep(own, p.bucket())) own = nullptr;
    }
  }
  node->kernel(node->object, a, b, c);
  if (own) {
    destroy_jit_object(own->object);
    core::free(own);
  }
  return true;
}

}  // namespace

// A transa of U, for instance, becomes T with layout R, while transb passes unchanged. The
// multiply function hands its original pointers to the core library when no kernel was made.
#define EXPORT_JIT(p, T, routine)                                                                                     \
  QBR_EXPORT int qbr_blas_avx2_jit_create_x##p##gemm(                                                                 \
      jit_object<T>** slot, const char* layout, const char* transa, const char* transb, const int* m, const int* n,   \
      const int* k, const T* alpha, const int* lda, const int* ldb, const T* beta, const int* ldc) {                  \
    return problem<T>{*transa, *transb, *m, *n, *k, *alpha, *lda, *ldb, *beta, *ldc}.create(slot, *layout);           \
  }                                                                                                                   \
  QBR_EXPORT int qbr_blas_avx2_qbr_jit_create_##p##gemm(                                                              \
      jit_object<T>** slot, const char* transa, const char* transb, const int* m, const int* n, const int* k,         \
      const T* alpha, const int* lda, const int* ldb, const T* beta, const int* ldc) {                                \
    const char by_rows = *transa == 'O' ? 'N' : *transa == 'U' ? 'T' : *transa == 'V' ? 'C' : 0;                      \
    return problem<T>{by_rows ? by_rows : *transa, *transb, *m, *n, *k, *alpha, *lda, *ldb, *beta, *ldc}.create(      \
        slot, by_rows ? 'R' : 'C');                                                                                   \
  }                                                                                                                   \
  QBR_EXPORT jit_kernel<T> qbr_blas_avx2_qbr_jit_get_##p##gemm_ptr(const jit_object<T>* object) {                     \
    return object ? object->kernel : nullptr;                                                                         \
  }                                                                                                                   \
  QBR_EXPORT void qbr_blas_avx2_qbr_##p##gemm_jit(const char* transa, const char* transb, const int* m, const int* n, \
                                                  const int* k, const T* alpha, const T* a, const int* lda,           \
                                                  const T* b, const int* ldb, const T* beta, T* c, const int* ldc) {  \
    if (!multiply_with_kernel<T>({*transa, *transb, *m, *n, *k, *alpha, *lda, *ldb, *beta, *ldc}, a, b, c, routine))  \
      core::blas<T>::gemm(transa, transb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc);                              \
  }
// The routine's name is what the check of the node's memory gets for its warning.
EXPORT_JIT(s, float, "SGEMM")
EXPORT_JIT(d, double, "DGEMM")
EXPORT_JIT(c, complex<float>, "CGEMM")
EXPORT_JIT(z, complex<double>, "ZGEMM")

QBR_EXPORT int qbr_blas_avx2_qbr_jit_destroy(void* object) {
  return destroy_jit_object(object);
}

// The table's functions under their own names. They are bound by address to the core library's: by name these here
// would call themselves.
#define FORWARD(name, to)                   \
  QBR_EXPORT void qbr__blas_##name(int i) { \
    core::to(i);                            \
  }
// Each lock call here has to be paired by the caller with its unlock for the same bucket.
FORWARD(read_lock_jit_hashtable, read_lock_jit_table)
FORWARD(read_unlock_jit_hashtable, read_unlock_jit_table)
FORWARD(write_lock_jit_hashtable, write_lock_jit_table)
FORWARD(write_unlock_jit_hashtable, write_unlock_jit_table)
FORWARD(incr_number_jits, raise_jit_count)
QBR_EXPORT void qbr__blas_read_no_lock_jit_hashtable(void** first, int bucket) {
  // Fit for a search that can bear to miss the newest node, as known() does.
  core::read_jit_table(first, bucket);
}
QBR_EXPORT void qbr__blas_read_with_lock_jit_hashtable(void** first, int bucket) {
  core::read_jit_table_locked(first, bucket);
}
QBR_EXPORT void qbr__blas_write_jit_hashtable(void* node, int bucket) {
  // The node must already link to the bucket's present first node, and the caller holds the write
  // lock, as in keep().
  core::write_jit_table(node, bucket);
}
QBR_EXPORT void qbr__blas_lock_total_jits() {
  core::lock_jit_count();
}
QBR_EXPORT void qbr__blas_unlock_total_jits() {
  core::unlock_jit_count();
}
QBR_EXPORT int qbr__blas_get_total_jits() {
  // Takes no lock itself. A caller that decides by the number holds the count's lock around both
  // the reading and the decision.
  return core::jit_count();
}

}  // namespace qbr::gemm
