#include "core/threads.h"

#include <immintrin.h>

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <cstdint>
#include <cstdlib>
#include <exception>
#include <mutex>
#include <new>
#include <thread>

namespace qbr {

namespace {

// Of the thread that makes it. Roundings and denormal numbers depend on them.
class arithmetic_settings {
 public:
  arithmetic_settings() { asm volatile("fnstcw %0" : "=m"(x87_)); }
  void apply() const {
    _mm_setcsr(vectors_);
    asm volatile("fldcw %0" ::"m"(x87_));
  }

 private:
  uint32_t vectors_ = _mm_getcsr();
  uint16_t x87_;
};

struct job {
  void (*piece)(int, void*);
  void* context;
  int count;
  std::atomic<int> next{0};
  int helpers = 0;  // on it at this moment
  arithmetic_settings settings{};

  void work() {
    for (int i; (i = next++) < count;) piece(i, context);
  }
};

int allowed_threads() {
  static const int allowed = [] {
    const int processors = std::clamp(int(std::thread::hardware_concurrency()), 1, 16);
    const char* wanted = std::getenv("QBR_THREADS");
    return wanted ? std::clamp(std::atoi(wanted), 1, processors) : processors;
  }();
  return allowed;
}

class pool {
 public:
  // False if others have the threads.
  bool run(job& j) {
    if (busy_.exchange(true)) return false;
    if (!started_) start();
    {
      std::lock_guard guard(mutex_);
      current_ = &j;
    }
    wake_.notify_all();
    j.work();
    {
      std::unique_lock lock(mutex_);
      current_ = nullptr;
      finished_.wait(lock, [&] { return j.helpers == 0; });
    }
    busy_ = false;
    return true;
  }

 private:
  void start() {
    started_ = true;
    try {  // without a thread, or memory for it, the others do its share
      for (int i = 1; i < allowed_threads(); ++i) std::thread([this] { help(); }).detach();
    } catch (const std::exception&) {
    }
  }

  void help() {
    std::unique_lock lock(mutex_);
    for (;;) {
      // A job that has no pieces left may still be there.
      wake_.wait(lock, [&] { return current_ && current_->next < current_->count; });
      job& j = *current_;
      ++j.helpers;
      lock.unlock();
      j.settings.apply();
      j.work();
      lock.lock();
      if (--j.helpers == 0) finished_.notify_one();
    }
  }

  std::mutex mutex_;
  std::condition_variable wake_, finished_;
  job* current_ = nullptr;
  std::atomic<bool> busy_{false};
  bool started_ = false;
};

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
  job j{piece, context, count};
  pool* const helpers = count > 1 && allowed_threads() > 1 ? threads() : nullptr;
  if (!helpers || !helpers->run(j)) j.work();
}

int thread_count() {
  return allowed_threads();
}

}  // namespace qbr
