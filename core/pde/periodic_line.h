// A periodic line: the discrete Fourier transform, with cosines and sines where core/pde/line_between_sides.h has them.
#pragma once

#include <algorithm>

#include "frame/core/real_line.h"
#include "frame/records/pde.h"
#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::pde {

// Threads may share it.
template <class R>
class periodic_line {
 public:
  static constexpr bool closes = true;  // its last value is the first one

  // The handle has a real line of half the length. An odd number of steps needs a whole one, which waits in the record
  // for the step back: setting it up takes as long as many transforms. Test it: memory may be missing.
  periodic_line(pde_step_rec& r, int direction, int n, void* handle)
      : n_(n), halves_(handle), whole_(reinterpret_cast<void**>(&r.work[direction])) {
    auto& reals = problem_reals<R>::of(field<R>(r.par_d, r.par_s));
    turns_ = reinterpret_cast<const complex<R>*>(reals.at(r.iparp->second_tables[direction].first) + 2);
    ready_ = n % 2 == 0 || *whole_ || core::real_line<R>(whole_).create(n);
  }
  explicit operator bool() const { return ready_; }

  static void release(pde_step_rec& r, int direction) {
    void** whole = reinterpret_cast<void**>(&r.work[direction]);
    if (*whole) core::free_transform(whole);
  }

  // Elements that each call needs beside its line.
  int work() const { return n_; }

  bool forward(R* f, R* work) const {
    f[0] = R(0.5) * (f[0] + f[n_]);
    if (!(n_ % 2 ? forward_whole(f, work) : forward_halves(f, work))) return false;
    f[n_] = 0;
    return true;
  }
  bool backward(R* f, R* work) const {
    if (!(n_ % 2 ? backward_whole(f, work) : backward_halves(f, work))) return false;
    f[n_] = f[0];
    return true;
  }

 private:
  static complex<R>* pairs(R* x) { return reinterpret_cast<complex<R>*>(x); }
  // Frequencies from 1 on of a line of m values.
  static complex<R>* frequencies(R* x, int m) { return pairs(x + (m % 2 ? 1 : 2)); }

  // Even and odd elements, n/2 of each, have transforms a and b. With w = exp(-i k pi/(n/2)), frequency k of the whole
  // line is a + w b, and n/2 - k the conjugate of a - w b.
  bool forward_halves(R* f, R* even) const {
    const int n = n_, m = n / 2;
    R* odd = even + m;
    in_vectors<R>(m, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      const auto v = load_parts<lanes>(pairs(f) + j);
      store(even + j, v.re);
      store(odd + j, v.im);
    });
    void* handle = halves_;
    core::real_line<R> line(&handle);
    if (!line.forward(even) || !line.forward(odd)) return false;

    const R scale = 1 / R(n);
    f[0] = scale * (even[0] + odd[0]);
    f[m] = scale * (even[0] - odd[0]);
    if (m % 2 == 0) {
      f[m / 2] = scale * even[1];
      f[m + m / 2] = -scale * odd[1];
    }
    const complex<R>*as = frequencies(even, m), *bs = frequencies(odd, m), *turns = turns_;
    in_vectors<R>((m - 1) / 2, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      const auto a = load_parts<lanes>(as + i), v = load_parts<lanes>(bs + i), t = load_parts<lanes>(turns + i);
      const decltype(a) b{fma(t.re, v.re, t.im * v.im), fma(t.re, v.im, -(t.im * v.re))};
      store(f + 1 + i, scale * (a.re + b.re));
      store(f + n - i - lanes, reverse(scale * (a.im + b.im)));
      store(f + m - i - lanes, reverse(scale * (a.re - b.re)));
      store(f + m + 1 + i, scale * (b.im - a.im));
    });
    return true;
  }
  bool backward_halves(R* f, R* even) const {
    const int n = n_, m = n / 2;
    R* odd = even + m;
    even[0] = f[0] + f[m];
    odd[0] = f[0] - f[m];
    if (m % 2 == 0) {
      even[1] = 2 * f[m / 2];
      odd[1] = -2 * f[m + m / 2];
    }
    complex<R>*as = frequencies(even, m), *bs = frequencies(odd, m);
    const complex<R>* turns = turns_;
    in_vectors<R>((m - 1) / 2, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      using C = complex<vec<R, lanes>>;
      const C u{load<lanes>(f + 1 + i), reverse(load<lanes>(f + n - i - lanes))};
      const C v{reverse(load<lanes>(f + m - i - lanes)), -load<lanes>(f + m + 1 + i)};
      const C d = u - v, t = load_parts<lanes>(turns + i);
      store(as + i, u + v);
      store(bs + i, C{fma(t.re, d.re, -(t.im * d.im)), fma(t.re, d.im, t.im * d.re)});
    });
    void* handle = halves_;
    core::real_line<R> line(&handle);
    if (!line.backward(even) || !line.backward(odd)) return false;
    in_vectors<R>(m, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      store(pairs(f) + j, complex<vec<R, lanes>>{load<lanes>(even + j), load<lanes>(odd + j)});
    });
    return true;
  }

  bool forward_whole(R* f, R* x) const {
    const int n = n_;
    std::copy(f, f + n, x);
    if (!core::real_line<R>(whole_).forward(x)) return false;
    const R scale = 1 / R(n);
    f[0] = scale * x[0];
    for (int k = 1; 2 * k < n; ++k) {
      f[k] = scale * x[2 * k - 1];
      f[n - k] = scale * x[2 * k];
    }
    return true;
  }
  bool backward_whole(R* f, R* x) const {
    const int n = n_;
    x[0] = f[0];
    for (int k = 1; 2 * k < n; ++k) {
      x[2 * k - 1] = f[k];
      x[2 * k] = f[n - k];
    }
    if (!core::real_line<R>(whole_).backward(x)) return false;
    std::copy(x, x + n, f);
    return true;
  }

  int n_;
  void* halves_;
  void** whole_;
  const complex<R>* turns_;
  bool ready_;
};

}  // namespace qbr::pde
