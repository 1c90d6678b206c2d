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

#include "frame/library_search.h"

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
  void restore(uint32_t exceptions) const {
    asm volatile("fldenv %0" ::"m"(x87_));
    _mm_setcsr(vectors_ | exceptions);
    constexpr struct {
      uint32_t exception;
      float a, b;  // a / b raises it
    } quotients[] = {{_MM_EXCEPT_INVALID, 0, 0},          {_MM_EXCEPT_DENORM, 1e-40f, 1},
                     {_MM_EXCEPT_DIV_ZERO, 1, 0},         {_MM_EXCEPT_OVERFLOW, 1e38f, 1e-38f},
                     {_MM_EXCEPT_UNDERFLOW, 1e-38f, 3e9}, {_MM_EXCEPT_INEXACT, 1, 3}};
    for (auto [exception, a, b] : quotients)
      if (exceptions & ~(vectors_ >> 7) & exception) asm volatile("divss %1, %0" : "+x"(a) : "x"(b));
  }

 private:
  uint32_t vectors_ = _mm_getcsr();
  struct {
    uint32_t control, others[6];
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

}  // namespace

int thread_count() {
  static std::atomic<int> count{0};
  if (count == 0) {
    const int most = std::clamp(processors(), 1, 16);
    count = std::clamp(wanted_threads(most), 1, most);
  }
  return count;
}

class pool {
 public:
  // On Windows a lock takes memory at its first use, and so does a wait: later there may be none.
  pool() {
    std::unique_lock first(mutex_);
    finished_.wait_for(first, std::chrono::seconds(0));
  }

  // False if others have the threads.
  bool run(int count, void (*piece)(int, void*), void* context) {
    if (busy_.exchange(true)) return false;
    int cancellation;  // would take the job away from the helpers
    pthread_setcancelstate(PTHREAD_CANCEL_DISABLE, &cancellation);
    job j{piece, context, count};
    {
      std::lock_guard guard(mutex_);
      current_ = &j;
      ++jobs_;
      // Without a thread, or memory for it, the others do its share.
      while (threads_ < thread_count() - 1 && start_thread(this)) ++threads_;
    }
    wake_.notify_all();
    j.work();
    {
      std::unique_lock lock(mutex_);
      current_ = nullptr;
      finished_.wait(lock, [&] { return j.helpers == 0; });
    }
    busy_ = false;
    pthread_setcancelstate(cancellation, nullptr);
    j.settings.restore(j.exceptions | raised_exceptions());
    return true;
  }

  bool is_free() const { return !busy_; }

  // Until there has been no work for a while: a process may wait for all of its threads to end.
  void help() {
    std::unique_lock lock(mutex_);
    // A job that has no pieces left may still be there.
    const auto needed = [this] { return current_ && current_->next < current_->count; };
    while (wake_.wait_for(lock, std::chrono::seconds(1), needed)) {
      // A static object of a module that is being loaded may have made this job. Its thread holds the loader's lock and
      // waits for helpers: one that looked for a function would wait for that lock. So each asks for one beforehand.
      const unsigned met = jobs_;
      lock.unlock();
      find_function(nullptr, "malloc");
      lock.lock();
      if (jobs_ != met || !needed()) continue;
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
  unsigned jobs_ = 0;  // so far
  int threads_ = 0;
  std::atomic<bool> busy_{false};
};

void help(pool* p) {
  p->help();
}

namespace {

// Never destroyed: its threads may still wait when static objects are. The child of a fork has none of them and begins
// with a new one.
alignas(pool) char room[sizeof(pool)];
pool& helpers = *new (room) pool;
[[maybe_unused]] const bool new_in_forks = (at_forks(nullptr, nullptr, [] { new (room) pool; }), true);

}  // namespace

bool threads_are_free() {
  return thread_count() > 1 && helpers.is_free();
}

void run(int count, void (*piece)(int, void*), void* context) {
  if (count > 1 && thread_count() > 1 && helpers.run(count, piece, context)) return;
  for (int i = 0; i < count; ++i) piece(i, context);
}

}  // namespace qbr
