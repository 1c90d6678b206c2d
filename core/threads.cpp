#include "core/threads.h"

#include <immintrin.h>
#include <pthread.h>

#include <algorithm>
#include <atomic>
#include <chrono>
#include <condition_variable>
#include <cstdint>
#include <mutex>
#include <new>
#include <thread>

namespace qbr {

namespace {

// Of the thread that makes it. Roundings and denormal numbers depend on them.
//
// From then until `restore`, and wherever they are applied, exceptions of arithmetic are only noted: a program that
// catches one would leave helpers at work on a job that is gone, and those of a helper would end the process.
class arithmetic_settings {
 public:
  arithmetic_settings() {
    asm volatile("fnstenv %0" : "=m"(x87_));
    apply();
  }
  void apply() const {
    _mm_setcsr((vectors_ | _MM_MASK_MASK) & ~_MM_EXCEPT_MASK);
    const uint16_t control = x87_.control | _MM_EXCEPT_MASK;
    asm volatile("fnclex; fldcw %0" ::"m"(control));
  }
  // Of the exceptions that were noted, those that the program traps reach it now.
  void restore(uint32_t exceptions) {
    _mm_setcsr(vectors_ | exceptions);
    const uint32_t masked = vectors_ >> 7 | x87_.control;
    x87_.status |= exceptions & ~masked;
    asm volatile("fldenv %0; fwait" ::"m"(x87_));
  }

 private:
  uint32_t vectors_ = _mm_getcsr();
  struct {
    uint32_t control, status, others[5];
  } x87_;
};

struct job {
  void (*piece)(int, void*);
  void* context;
  int count;
  std::atomic<int> next{0};
  int helpers = 0;          // on it at this moment
  uint32_t exceptions = 0;  // that their arithmetic has raised
  arithmetic_settings settings{};

  void work() {
    for (int i; (i = next++) < count;) piece(i, context);
  }
};

// Of this thread's arithmetic.
uint32_t raised_exceptions() {
  uint16_t x87;
  asm volatile("fnstsw %0" : "=m"(x87));
  return (_mm_getcsr() | x87) & _MM_EXCEPT_MASK;
}

int allowed_threads() {
  static const int allowed = [] {
    const int processors = std::clamp(int(std::thread::hardware_concurrency()), 1, 16);
    return std::clamp(wanted_threads(processors), 1, processors);
  }();
  return allowed;
}

}  // namespace

class pool {
 public:
  // False if others have the threads.
  bool run(int count, void (*piece)(int, void*), void* context) {
    if (busy_.exchange(true)) return false;
    job j{piece, context, count};
    {
      std::lock_guard guard(mutex_);
      current_ = &j;
      // Without a thread, or memory for it, the others do its share.
      while (threads_ < allowed_threads() - 1 && start_thread(this)) ++threads_;
    }
    wake_.notify_all();
    j.work();
    int cancellation;  // would take the job away from the others
    pthread_setcancelstate(PTHREAD_CANCEL_DISABLE, &cancellation);
    {
      std::unique_lock lock(mutex_);
      current_ = nullptr;
      finished_.wait(lock, [&] { return j.helpers == 0; });
    }
    pthread_setcancelstate(cancellation, nullptr);
    busy_ = false;
    j.settings.restore(j.exceptions | raised_exceptions());
    return true;
  }

  // Until there has been no work for a while: a process may wait for all of its threads to end.
  void help() {
    std::unique_lock lock(mutex_);
    // A job that has no pieces left may still be there.
    const auto needed = [this] { return current_ && current_->next < current_->count; };
    while (wake_.wait_for(lock, std::chrono::seconds(1), needed)) {
      job& j = *current_;
      ++j.helpers;
      lock.unlock();
      j.settings.apply();
      j.work();
      lock.lock();
      j.exceptions |= raised_exceptions();
      if (--j.helpers == 0) finished_.notify_one();
    }
    --threads_;
  }

 private:
  std::mutex mutex_;
  std::condition_variable wake_, finished_;
  job* current_ = nullptr;
  int threads_ = 0;
  std::atomic<bool> busy_{false};
};

void help(pool* p) {
  p->help();
}

namespace {

// Lives as long as the process: its threads may still wait when static objects are destroyed. The child of a fork has
// none of them and gets a pool of its own.
std::atomic<pool*> shared;
[[maybe_unused]] const bool forgotten_in_forks = (at_forks(nullptr, nullptr, [] { shared = nullptr; }), true);

// Null without memory for it.
pool* threads() {
  pool* known = shared;
  if (known) return known;
  pool* made = new (std::nothrow) pool;
  if (shared.compare_exchange_strong(known, made)) return made;
  delete made;
  return known;
}

}  // namespace

void run(int count, void (*piece)(int, void*), void* context) {
  pool* const helpers = count > 1 && allowed_threads() > 1 ? threads() : nullptr;
  if (helpers && helpers->run(count, piece, context)) return;
  for (int i = 0; i < count; ++i) piece(i, context);
}

int thread_count() {
  return allowed_threads();
}

}  // namespace qbr
