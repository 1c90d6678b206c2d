// Measurements for `make bench`. A file adds its own before the program starts:
//
//   const bool added = for_each_element([]<class T>(T one) {
//     for (int n : {64, 1000})
//       measure<T>(name("blas/%gemm/", n), multiply_adds<T>(n, n, n), [=](stopwatch& time) {
//         const array<T> a(n * n, one), b(a);
//         array<T> c(n * n);
//         time([&] { gemm::gemm(view::n, view::n, n, n, n, one, a.data(), n, b.data(), n, T{}, c.data(), n); });
//       });
//   });
//
// A name begins with the public header and the routine that somebody would look for, then says which kind and sizes.
// `%` is the letter of the type: s, d, c or z.
#pragma once

#include <algorithm>
#include <chrono>
#include <functional>
#include <new>
#include <sstream>
#include <string>
#include <vector>

#include "simd/element.h"

namespace qbr::bench {

// ---- Names ----

inline std::ostream& operator<<(std::ostream& out, view v) {
  return out << "ntc"[int(v)];
}
inline std::ostream& operator<<(std::ostream& out, triangle u) {
  return out << (u == triangle::upper ? "upper" : "lower");
}
inline std::ostream& operator<<(std::ostream& out, side s) {
  return out << (s == side::left ? "left" : "right");
}
std::string name(const auto&... parts) {
  std::ostringstream all;
  (all << ... << parts);
  return all.str();
}

// ---- What a call does: the product of some factors ----

// What the processor can do at most, if a comparison says something
enum class ceiling { none, singles, doubles, reading, copying };
struct cost {
  double amount = 0;
  const char* unit = "";
  ceiling most = ceiling::none;
};

template <class T>
cost multiply_adds(auto... factors) {
  return {((is_complex<T> ? 8e-9 : 2e-9) * ... * factors), "Gflop/s",
          std::is_same_v<real_of<T>, float> ? ceiling::singles : ceiling::doubles};
}
// Elements of type T that a call gets through. Each counts once, whether it is read or changed: memory takes as long
// for both. For copies it counts where it is read and where it is written. A few come from a cache, whatever the memory
// can do.
template <class T, ceiling most = ceiling::reading>
cost elements(auto... factors) {
  const double amount = ((1e-9 * sizeof(T)) * ... * factors);
  return {amount, "GB/s", amount < 0.12 ? ceiling::none : most};
}
// For methods whose operations nobody counts
cost results(auto... factors) {
  return {(1e-6 * ... * factors), "M results/s", ceiling::none};
}
constexpr cost time_only{};

// ---- Data ----

// Arrays begin at a cache line in every run: else luck would decide how many elements lie across two of them.
template <class T>
struct at_cache_lines {
  using value_type = T;
  static constexpr std::align_val_t line{64};
  at_cache_lines() = default;
  template <class U>
  at_cache_lines(at_cache_lines<U>) {}
  T* allocate(size_t n) { return static_cast<T*>(operator new(n * sizeof(T), line)); }
  void deallocate(T* p, size_t) { operator delete(p, line); }
  bool operator==(at_cache_lines) const { return true; }
};
template <class T>
using array = std::vector<T, at_cache_lines<T>>;

// ---- Measuring ----

// Calls again and again what it is given, and keeps the time of a call in the quickest round.
class stopwatch {
 public:
  explicit stopwatch(double seconds) : seconds_(seconds) {}
  void operator()(auto call) {
    using clock = std::chrono::steady_clock;
    int calls = 1;
    double spent = 0;
    for (int round = 0; round < 3 || spent < seconds_; ++round) {
      const auto start = clock::now();
      for (int i = 0; i < calls; ++i) {
        call();
        asm volatile("" ::: "memory");
      }
      const double time = std::chrono::duration<double>(clock::now() - start).count();
      best_ = std::min(best_, time / calls);
      spent += time;
      if (time < 5e-4) calls *= 2;
    }
  }
  double best() const { return best_; }

 private:
  double seconds_, best_ = 1e9;
};

// `body` makes the data and gives a call to the stopwatch.
void measure(const std::string& name, char letter, cost, std::function<void(stopwatch&)> body);
template <class T>
void measure(const std::string& name, cost c, std::function<void(stopwatch&)> body) {
  constexpr bool single = std::is_same_v<real_of<T>, float>;
  measure(name, is_complex<T> ? single ? 'c' : 'z' : single ? 's' : 'd', c, body);
}

// Calls add(one) with the 1 of each type.
template <class... T>
bool for_each(auto add) {
  (add(element<T>(1)), ...);
  return true;
}
bool for_each_real(auto add) {
  return for_each<float, double>(add);
}
bool for_each_complex(auto add) {
  return for_each<complex<float>, complex<double>>(add);
}
bool for_each_element(auto add) {
  return for_each_real(add) && for_each_complex(add);
}

}  // namespace qbr::bench
