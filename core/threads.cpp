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

// Of this thread's arithmetic.
uint32_t raised_exceptions() {
  uint16_t x87;
  asm volatile("fnstsw %0" : "=m"(x87));
  return (_mm_getcsr() | x87) & _MM_EXCEPT_MASK;
}

// Only differences count, up to four seconds.
unsigned nanoseconds() {
  return std::chrono::nanoseconds(std::chrono::steady_clock::now().time_since_epoch()).count();
}

// About as long as it takes to sleep and to be woken up.
constexpr unsigned patience = 40000;
constexpr unsigned time_slice = 3000000;  // on Linux

// Whether that comes true so soon.
template <class Condition>
bool soon(const Condition& holds, unsigned most = patience) {
  const unsigned start = nanoseconds();
  do
    for (int i = 0; i < 20; ++i, _mm_pause())
      if (holds()) return true;
  while (nanoseconds() - start < most);
  return false;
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
    const unsigned begin = nanoseconds();
    int cancellation;  // would take the job away from the helpers
    pthread_setcancelstate(PTHREAD_CANCEL_DISABLE, &cancellation);
    const arithmetic_settings settings;
    job_ = {piece, context, count, &settings};
    exceptions_ = 0;
    complained_ = false;
    ++jobs_;
    left_ = count;
    if (threads_ < thread_count() - 1) {
      // Without a thread, or memory for it, the others do its share.
      std::lock_guard guard(mutex_);
      while (threads_ < thread_count() - 1 && start_thread(this)) ++threads_;
    }
    if (sleepers_ > 0) {
      { std::lock_guard guard(mutex_); }  // who is about to sleep does so now
      if (count > threads_) wake_.notify_all();
      else  // each takes a while
        for (int awake = threads_ - sleepers_; awake < count - 1; ++awake) wake_.notify_one();
    }
    work();
    const auto alone = [this] { return helpers_ == 0; };
    // Whoever sleeps may lose the processor to another program for its time slice. That is worth a wait, but none that
    // is longer than the job.
    if (!soon(alone, std::clamp(nanoseconds() - begin, patience, time_slice))) {
      std::unique_lock lock(mutex_);
      waits_ = true;
      finished_.wait(lock, alone);
      waits_ = false;
    }
    const uint32_t exceptions = exceptions_ | raised_exceptions();
    busy_ = false;
    pthread_setcancelstate(cancellation, nullptr);
    settings.restore(exceptions);
    return true;
  }

  bool is_free() const { return !busy_; }
  bool is_awake(unsigned work) {
    if (sleepers_ < threads_) return true;
    const unsigned now = nanoseconds();
    return now - asked_.exchange(now) < work + patience;
  }

  bool may_complain() { return !busy_ || !complained_.exchange(true); }

  // Until there has been no work for a while: a process may wait for all of its threads to end.
  void help() {
    const auto needed = [this] { return left_ > 0 && (is_open() || !asks_); };
    for (bool stays = true; stays;) {
      while (soon(needed))
        if (is_open() || ask()) take_part();
      std::unique_lock lock(mutex_);
      ++sleepers_;
      stays = wake_.wait_for(lock, std::chrono::seconds(1), needed);
      --sleepers_;
      threads_ -= !stays;
    }
  }

 private:
  // A static object of a module that is being loaded may have made this job. Its thread holds the loader's lock and
  // waits for helpers: one that looked for a function would wait for that lock. So the first asks for one beforehand.
  bool is_open() const { return open_ == jobs_; }
  bool ask() {
    if (asks_.exchange(true)) return false;
    const unsigned job = jobs_;
    find_function(nullptr, "malloc");
    open_ = job;
    asks_ = false;
    if (sleepers_ > 0) {  // whoever woke up meanwhile saw nothing to do
      std::lock_guard guard(mutex_);
      wake_.notify_all();
    }
    return is_open();
  }

  void work() {
    for (int left; (left = --left_) >= 0;) job_.piece(job_.count - 1 - left, job_.context);
  }

  void take_part() {
    ++helpers_;  // from here on the job stays, if it is still there
    if (left_ > 0 && is_open()) {
      job_.settings->apply();
      work();
      exceptions_ |= raised_exceptions();
    }
    if (--helpers_ == 0 && waits_) {
      std::lock_guard guard(mutex_);
      finished_.notify_one();
    }
  }

  std::mutex mutex_;
  std::condition_variable wake_, finished_;
  struct {
    void (*piece)(int, void*);
    void* context;
    int count;
    const arithmetic_settings* settings;
  } job_;
  std::atomic<int> left_{0};                 // pieces that nobody has begun; below 0 after the last one
  std::atomic<int> helpers_{0};              // at work
  std::atomic<uint32_t> exceptions_{0};      // that their arithmetic has raised
  std::atomic<unsigned> jobs_{0}, open_{0};  // how many so far, and the last one that may look for functions
  std::atomic<int> threads_{0}, sleepers_{0};
  std::atomic<unsigned> asked_{0};  // when somebody last wanted to know whether threads are awake
  std::atomic<bool> busy_{false}, waits_{false}, asks_{false}, complained_{false};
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

bool threads_are_awake(unsigned work) {
  return helpers.is_awake(work);
}

bool may_complain() {
  return helpers.may_complain();
}

void run(int count, void (*piece)(int, void*), void* context) {
  if (count > 1 && thread_count() > 1 && helpers.run(count, piece, context)) return;
  for (int i = 0; i < count; ++i) piece(i, context);
}

}  // namespace qbr
