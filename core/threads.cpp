#include "core/threads.h"

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <mutex>
#include <system_error>
#include <thread>

namespace qbr {

namespace {

struct job {
  void (*piece)(int, void*);
  void* context;
  int count;
  std::atomic<int> next{0};
  int helpers = 0;  // on it at this moment

  void work() {
    for (int i; (i = next++) < count;) piece(i, context);
  }
};

class pool {
 public:
  pool() {
    const int most = std::min(int(std::thread::hardware_concurrency()), 16);
    try {  // without a thread the others do its share
      for (; threads_ < most; ++threads_) std::thread([this] { help(); }).detach();
    } catch (const std::system_error&) {
    }
  }
  int threads() const { return threads_; }

  // False if others have the threads.
  bool run(job& j) {
    if (busy_.exchange(true)) return false;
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
  void help() {
    std::unique_lock lock(mutex_);
    for (;;) {
      // A job that has no pieces left may still be there.
      wake_.wait(lock, [&] { return current_ && current_->next < current_->count; });
      job& j = *current_;
      ++j.helpers;
      lock.unlock();
      j.work();
      lock.lock();
      if (--j.helpers == 0) finished_.notify_one();
    }
  }

  std::mutex mutex_;
  std::condition_variable wake_, finished_;
  job* current_ = nullptr;
  std::atomic<bool> busy_{false};
  int threads_ = 1;
};

// Lives as long as the process: its threads may still wait when static objects are destroyed.
pool& threads() {
  static pool& all = *new pool;
  return all;
}

}  // namespace

void run(int count, void (*piece)(int, void*), void* context) {
  job j{piece, context, count};
  if (count < 2 || threads().threads() < 2 || !threads().run(j)) j.work();
}

int thread_count() {
  return threads().threads();
}

}  // namespace qbr
