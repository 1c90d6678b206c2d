// Products made for one problem. The kernel of each is compiled already: an object holds the problem, and the routine
// that its caller gives for it.
#include <sched.h>

#include <atomic>
#include <cstdlib>
#include <new>
#include <shared_mutex>

#include "core/threads.h"
#include "frame/export.h"
#include "frame/records/jit.h"

namespace {

using namespace qbr;

constexpr jit_methods methods{[](void* object, int) { std::free(object); }};

template <class T>
int generate(jit_object<T>** slot, char layout, char transa, char transb, int m, int n, int k, const T* alpha, int lda,
             int ldb, const T* beta, int ldc, jit_kernel<T> kernel) {
  constexpr int32_t kind = first_jit_kind + 2 * is_complex<T> + std::is_same_v<real_of<T>, double>;
  enum { usable, failed = 2 };
  auto is_view = [](char letter) {
    return is_letter(&letter, 'N') || is_letter(&letter, 'T') || is_letter(&letter, 'C');
  };
  *slot = nullptr;
  const bool by_rows = is_letter(&layout, 'R');
  if (!is_view(transa) || !is_view(transb) || (!by_rows && !is_letter(&layout, 'C'))) return failed;
  auto* object = static_cast<jit_object<T>*>(std::calloc(1, sizeof(jit_object<T>)));
  if (!object) return failed;
  if (by_rows) {
    std::swap(transa, transb);
    std::swap(m, n);
    std::swap(lda, ldb);
  }
  *object = {&methods, {}, kind, kernel, m, n, k, *alpha, *beta, lda, ldb, ldc, transa, transb, layout};
  *slot = object;
  return usable;
}

// For one that writes or many that read. On Windows the runtime's locks take memory at their first use, and a
// std::shared_mutex lets in all threads that come at that moment; std::atomic::wait may never return.
class word_lock {
 public:
  void lock() {
    for (int none = 0; !users_.compare_exchange_strong(none, writer); none = 0) sched_yield();
  }
  void unlock() { users_ = 0; }
  void lock_shared() {
    for (int users = users_; users == writer || !users_.compare_exchange_strong(users, users + 1); users = users_)
      sched_yield();
  }
  void unlock_shared() { --users_; }

 private:
  static constexpr int writer = -1;
  std::atomic<int> users_{0};
};

struct bucket {
  word_lock lock;
  std::atomic<void*> first;  // nodes are only added, so that readers may do without the lock
};
bucket buckets[jit_buckets];

word_lock count_lock;
int count;

// The child of a fork has none of the threads that held these locks. What they guard is whole at any moment. No lock is
// taken before a fork: a thread may need others' locks while it holds one of these.
[[maybe_unused]] const bool free_in_forks = (at_forks(nullptr, nullptr,
                                                      [] {
                                                        for (bucket& b : buckets) new (&b.lock) word_lock;
                                                        new (&count_lock) word_lock;
                                                      }),
                                             true);

}  // namespace

#define EXPORT_GENERATOR(p, T)                                                                                      \
  QBR_EXPORT int qbr_blas_jit_##p##gemm_generate_internal(jit_object<T>** slot, int layout, int transa, int transb, \
                                                          int m, int n, int k, const T* alpha, int lda, int ldb,    \
                                                          const T* beta, int ldc, int, jit_kernel<T> fallback) {    \
    return generate(slot, layout, transa, transb, m, n, k, alpha, lda, ldb, beta, ldc, fallback);                   \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_GENERATOR)

QBR_EXPORT void qbr__blas_read_lock_jit_hashtable(int i) {
  buckets[i].lock.lock_shared();
}
QBR_EXPORT void qbr__blas_read_unlock_jit_hashtable(int i) {
  buckets[i].lock.unlock_shared();
}
QBR_EXPORT void qbr__blas_write_lock_jit_hashtable(int i) {
  buckets[i].lock.lock();
}
QBR_EXPORT void qbr__blas_write_unlock_jit_hashtable(int i) {
  buckets[i].lock.unlock();
}
QBR_EXPORT void qbr__blas_read_no_lock_jit_hashtable(void** first, int i) {
  *first = buckets[i].first.load(std::memory_order_acquire);
}
QBR_EXPORT void qbr__blas_read_with_lock_jit_hashtable(void** first, int i) {
  std::shared_lock guard(buckets[i].lock);
  *first = buckets[i].first;
}
QBR_EXPORT void qbr__blas_write_jit_hashtable(void* node, int i) {
  buckets[i].first.store(node, std::memory_order_release);
}
QBR_EXPORT void qbr__blas_lock_total_jits() {
  count_lock.lock();
}
QBR_EXPORT void qbr__blas_unlock_total_jits() {
  count_lock.unlock();
}
QBR_EXPORT int qbr__blas_get_total_jits() {
  return count;
}
QBR_EXPORT void qbr__blas_incr_number_jits(int) {
  ++count;
}
