// Transforms of a few values, with real factors only.
//
// With X[k] = sum of x[j] * exp(-2*pi*i*j*k/N), a network finds the sums c of x[j] * cos(2*pi*j*k/N) and s with sines,
// and hands them out as soon as it has them:
//   put(k, c)     output k is c
//   put(k, c, s)  output k is c - i*s and output N-k is c + i*s
// So a value may be anything with a sum and real factors: a real number, a column of them, complex numbers side by
// side. What i means for them comes last, in pass.h.
#pragma once

#include <numeric>

#include "dft/engine/small/angle.h"
#include "simd/complex.h"
#include "simd/unrolled.h"

namespace qbr::dft::engine {

// A constant. Its product with a value waits for the sum it belongs to and becomes one fused step with it:
// `a - k * b` rounds once, `V(k * b)` is a product of its own.
struct factor {
  double value;
  template <class V>
  struct product {
    V k, v;
    QBR_INLINE operator V() const { return k * v; }
    friend QBR_INLINE V operator+(V a, product p) { return fma(p.k, p.v, a); }
    friend QBR_INLINE V operator-(V a, product p) { return fma(-p.k, p.v, a); }
    friend QBR_INLINE V operator-(product p, V a) { return fma(p.k, p.v, -a); }
  };
  template <class V>
  friend QBR_INLINE product<V> operator*(factor k, V v) {
    return {broadcast<lanes_of<V>>(scalar_of<V>(k.value)), v};
  }
};

// Values come by index, loaded where a step needs them, so that they do not wait in registers.
template <class X>
using value_of = std::remove_cvref_t<decltype(std::declval<const X&>()[0])>;

// Puts a value that two steps need into a register. Where it has just been loaded, the compiler would rather keep it in
// memory, in a place of its own.
template <class V>
QBR_INLINE V held(V v) {
  asm("" : "+x"(v));
  return v;
}

constexpr bool is_power_of_two(int n) {
  return (n & (n - 1)) == 0;
}
constexpr int smallest_factor(int n) {
  int p = 2;
  while (n % p != 0) ++p;
  return p;
}
// All there is in n of its smallest prime.
constexpr int first_part(int n) {
  const int p = smallest_factor(n);
  int a = p;
  while (n / a % p == 0) a *= p;
  return a;
}

template <int N>
struct network;

// The sums of outputs 0 .. N/2, for a network that goes on with them.
template <int N, class V>
struct spectrum {
  V c[N / 2 + 1], s[N / 2 + 1];  // no sines of outputs 0 and N/2
};
template <int N, class V, class X>
QBR_INLINE spectrum<N, V> spectrum_of(const X& x) {
  spectrum<N, V> y;
  network<N>::run(x, [&](int k, V c, auto... s) QBR_ALWAYS_INLINE {
    const int place = 2 * k > N ? N - k : k;
    y.c[place] = c;
    if constexpr (sizeof...(s) == 1) y.s[place] = 2 * k > N ? -(s, ...) : (s, ...);
  });
  return y;
}

template <class Get>
struct indexed {
  Get get;
  QBR_INLINE auto operator[](int j) const { return get(j); }
};
template <class Get>
indexed(Get) -> indexed<Get>;

template <>
struct network<1> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    put(0, x[0]);
  }
};

template <>
struct network<2> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    auto a = held(x[0]), b = x[1];
    put(0, a + b);
    put(1, a - b);
  }
};

template <>
struct network<3> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    V a = x[0], b = held(x[1]), c = x[2], s = b + c;
    put(0, a + s);
    put(1, a - factor{0.5} * s, V(factor{sine(1, 3)} * (b - c)));
  }
};

template <>
struct network<5> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    constexpr factor sin72{sine(1, 5)}, ratio{sine(2, 5) / sine(1, 5)}, root5_4{0.5590169943749475};
    V a1 = x[1], a4 = x[4], a2 = x[2], a3 = x[3], a0 = x[0];
    V p1 = a1 + a4, p2 = a2 + a3, d1 = a1 - a4, d2 = a3 - a2;
    V p = p1 + p2, d = p1 - p2;
    put(0, a0 + p);
    V m = a0 - factor{0.25} * p;
    put(1, m + root5_4 * d, V(sin72 * (d1 - ratio * d2)));
    put(2, m - root5_4 * d, V(sin72 * (d2 + ratio * d1)));
  }
};

template <>
struct network<7> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    constexpr factor c1{0.9009688679024191}, c2{0.6920214716300959}, c3{0.35689586789220945};
    constexpr factor s1{0.9749279121818236}, s2{0.8019377358048383}, s3{0.5549581320873712};
    V a1 = x[1], a6 = x[6], a2 = x[2], a5 = x[5], a3 = x[3], a4 = x[4], a0 = x[0];
    V p1 = a1 + a6, p2 = a2 + a5, p3 = a3 + a4, d1 = a1 - a6, d2 = a2 - a5, d3 = a3 - a4;
    put(0, a0 + (p1 + (p3 + p2)));
    put(1, a0 - c1 * (p3 - c2 * (p1 - c3 * p2)), V(s1 * (d2 + s2 * (d1 + s3 * d3))));
    put(2, a0 - c1 * (p2 - c2 * (p3 - c3 * p1)), V(s1 * (d1 - s2 * (d3 + s3 * d2))));
    put(3, a0 - c1 * (p1 - c2 * (p2 - c3 * p3)), V(s1 * (d3 - s2 * (d2 - s3 * d1))));
  }
};

template <>
struct network<13> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    constexpr factor a1{0.30147926004770986}, a2{0.2261094450357824}, a3{0.6865583707817543}, a4{0.5149187780863158},
        a5{0.8595425350987749}, a6{0.5817047785105157}, a7{0.2517685164318833}, a8{0.5035370328637666},
        a9{0.7693388175729806}, a10{0.3004626062886658}, a11{0.5165207806234897};
    constexpr factor b1{0.3027756377319947}, b2{0.03863295464434817}, b3{0.6122646503767566}, b4{0.853480001859824},
        b5{0.9578059925946651}, b6{0.5220263851612751}, b7{0.6004772719326653}, b8{0.9041762219908482},
        b9{0.5751407294740031}, twelfth{0.08333333333333333}, half{0.5}, sin60{0.8660254037844386};
    V x0 = x[0], x1 = x[1], x12 = x[12];
    auto pair = [&](int i, int j, V& sum, V& difference) QBR_ALWAYS_INLINE {
      V a = x[i], b = x[j];
      sum = a + b;
      difference = b - a;
    };
    V s1, d1, s2, d2, s3, d3, s4, d4, s5, d5;
    pair(5, 8, s1, d1), pair(4, 10, s2, d2), pair(3, 9, s3, d3), pair(6, 11, s4, d4), pair(2, 7, s5, d5);
    V cc = x12 + s2, hc = half * s2 - x12, ca = x1 + s3, ha = x1 - half * s3;
    V s45 = s4 + s5, g45 = s4 - s5, dm = d4 - d5, dp = d4 + d5;
    V u3 = ca - cc, cac = cc + ca, h1 = d1 - half * dp, w3 = d1 + dp;
    V cbd = s1 + s45, hbd = s1 - half * s45;
    V u0 = cac + cbd, u6 = cac - cbd, t = x0 - twelfth * u0;
    put(0, x0 + u0);
    V em = d2 - d3, ep = d2 + d3, v5 = h1 + sin60 * ep, v1 = h1 - sin60 * ep;
    V hm = ha - hc, hp = hc + ha, u4 = hbd + hm, u2 = hm - hbd;
    V v4 = dm + em, v2 = em - dm;
    V u5 = hp + sin60 * g45, u1 = hp - sin60 * g45;
    // cosine sums
    V p2 = v4 + a1 * u4, q2 = u4 - a2 * v4, q1 = v2 + a3 * u2, p1 = u2 - a4 * v2;
    V e = u6 - a5 * p1, f = p1 + a6 * u6, g1 = t - a7 * p2, g0 = t + a8 * p2;
    V hplus = q2 + a9 * q1, hminus = q2 - a9 * q1, jplus = g1 + a10 * e, jminus = g1 - a10 * e;
    // sine sums
    V k3 = u3 + b1 * w3, l3 = w3 - b1 * u3, l5 = v5 + b2 * u5, k5 = u5 - b2 * v5, k1 = u1 - b3 * v1, l1 = v1 + b3 * u1;
    V mminus = l5 - b4 * l1, mplus = l5 + b4 * l1, nminus = k5 - b4 * k1, nplus = k5 + b4 * k1;
    V l3b = l3 - b6 * mminus, k3b = k3 - b6 * nminus;
    put(12, g0 + a11 * f, V(b7 * (mminus + b5 * l3)));
    put(5, g0 - a11 * f, V(b7 * (nminus + b5 * k3)));
    put(2, jminus + a8 * hplus, V(b9 * (k3b + b8 * mplus)));
    put(6, jminus - a8 * hplus, V(b9 * (k3b - b8 * mplus)));
    put(10, jplus + a8 * hminus, V(b9 * (l3b - b8 * nplus)));
    put(4, jplus - a8 * hminus, V(b9 * (l3b + b8 * nplus)));
  }
};

// ---- Powers of two: split radix. The even values, and x[4m+1] with x[4m-1], whose factors are conjugate. ----

namespace detail {
// One turn of the two small children gives the outputs k, L/4-k, L/4+k and L/2-k of a node. A factor enters as
// cos * (1 - i*tan), so that every product is part of a fused step.
template <int L, int K, class V, class Put>
QBR_INLINE void join(const spectrum<L / 2, V>& even, const spectrum<L / 4, V>& a, const spectrum<L / 4, V>& b,
                     Put put) {
  constexpr int q = L / 4, h = L / 2;
  if constexpr (K == 0) {
    V p = a.c[0] + b.c[0];
    put(0, even.c[0] + p);
    put(h, even.c[0] - p);
    put(q, even.c[q], V(a.c[0] - b.c[0]));
  } else if constexpr (8 * K == L) {
    constexpr factor c{cosine(1, 8)};
    V p = a.c[K] + b.c[K], r = a.c[K] - b.c[K];
    put(K, even.c[K] + c * p, V(even.s[K] + c * r));
    put(h - K, even.c[K] - c * p, V(c * r - even.s[K]));
  } else {
    constexpr factor c{cosine(K, L)}, t{sine(K, L) / cosine(K, L)};
    V ac = a.c[K] - t * a.s[K], as = a.s[K] + t * a.c[K], bc = b.c[K] + t * b.s[K], bs = b.s[K] - t * b.c[K];
    V uc = ac + bc, us = as + bs, vc = ac - bc, vs = as - bs;
    put(K, even.c[K] + c * uc, V(even.s[K] + c * us));
    put(h - K, even.c[K] - c * uc, V(c * us - even.s[K]));
    put(q - K, even.c[q - K] + c * vs, V(even.s[q - K] + c * vc));
    put(q + K, even.c[q - K] - c * vs, V(c * vc - even.s[q - K]));
  }
}
}  // namespace detail

template <int N>
requires(N > 2 && is_power_of_two(N)) struct network<N> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    auto even = spectrum_of<N / 2, V>(indexed([&](int m) QBR_ALWAYS_INLINE { return x[2 * m]; }));
    auto a = spectrum_of<N / 4, V>(indexed([&](int m) QBR_ALWAYS_INLINE { return x[4 * m + 1]; }));
    auto b = spectrum_of<N / 4, V>(indexed([&](int m) QBR_ALWAYS_INLINE { return x[(4 * m + N - 1) % N]; }));
    unrolled<N / 8 + 1>([&](auto k) QBR_ALWAYS_INLINE { detail::join<N, k, V>(even, a, b, put); });
  }
};

// ---- All others ----

// An odd prime: cosines meet the sums x[j] + x[N-j], sines the differences.
template <int N>
requires(N > 7 && smallest_factor(N) == N) struct network<N> {
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    constexpr int half = N / 2;
    V x0 = x[0], sums[half], differences[half], total = x0;
    unrolled<half>([&](auto i) QBR_ALWAYS_INLINE {
      V a = x[i + 1], b = x[N - 1 - i];
      sums[i] = a + b;
      differences[i] = a - b;
      total += sums[i];
    });
    put(0, total);
    V cosines[half];  // all of them first: the sums wait in registers meanwhile
    unrolled<half>([&](auto i) QBR_ALWAYS_INLINE {
      V c = x0;
      unrolled<half>([&](auto j) QBR_ALWAYS_INLINE { c = c + factor{cosine((i + 1) * (j + 1), N)} * sums[j]; });
      cosines[i] = c;
    });
    unrolled<half>([&](auto i) QBR_ALWAYS_INLINE {
      V s = factor{sine(i + 1, N)} * differences[0];
      unrolled<half - 1>([&](auto j)
                             QBR_ALWAYS_INLINE { s = s + factor{sine((i + 1) * (j + 2), N)} * differences[j + 1]; });
      put(i + 1, cosines[i], s);
    });
  }
};

// N = A * B: B transforms of length A, then transforms of length B across them, of the cosine sums and of the sine
// sums. If A and B have no common factor, nothing stands between the two.
template <int N>
requires(!is_power_of_two(N) && smallest_factor(N) != N) struct network<N> {
  static constexpr int A = first_part(N) == N ? smallest_factor(N) : first_part(N), B = N / A;
  static constexpr bool coprime = std::gcd(A, B) == 1;
  static constexpr int input(int i, int r) { return coprime ? (B * i + A * r) % N : B * i + r; }
  static constexpr int output(int k, int l) {
    if (!coprime) return k + A * l;
    while (k % B != l) k += A;
    return k;
  }
  template <class X, class Put>
  static QBR_INLINE void run(const X& x, Put put) {
    using V = value_of<X>;
    spectrum<A, V> part[B];
    unrolled<B>([&](auto r) QBR_ALWAYS_INLINE {
      part[r] = spectrum_of<A, V>(indexed([&](int i) QBR_ALWAYS_INLINE { return x[input(i, r)]; }));
      if constexpr (!coprime && r > 0)
        unrolled<A / 2>([&](auto i) QBR_ALWAYS_INLINE {
          constexpr factor cos{cosine((i + 1) * r, N)}, sin{sine((i + 1) * r, N)};
          V &c = part[r].c[i + 1], &s = part[r].s[i + 1], turned = V(cos * c) - sin * s;
          s = V(cos * s) + sin * c;
          c = turned;
        });
    });
    unrolled<A / 2 + 1>([&](auto k) QBR_ALWAYS_INLINE {
      const auto cosines = indexed([&](int r) QBR_ALWAYS_INLINE { return part[r].c[k]; });
      const auto sines = indexed([&](int r) QBR_ALWAYS_INLINE { return part[r].s[k]; });
      if constexpr (k == 0 || 2 * k == A) {
        network<B>::run(cosines, [&](int l, V c, auto... s) QBR_ALWAYS_INLINE { put(output(k, l), c, s...); });
      } else {
        V c[B], s[B];
        network<B>::run(cosines, [&](int l, V cosine, auto... sine) QBR_ALWAYS_INLINE {
          c[l] = cosine;
          ((s[l] = sine), ...);
        });
        network<B>::run(sines, [&](int l, V cosine, auto... sine) QBR_ALWAYS_INLINE {
          if constexpr (sizeof...(sine) == 0) put(output(k, l), c[l], cosine);
          else {
            put(output(k, l), c[l] - (sine, ...), V(s[l] + cosine));
            put(output(k, (B - l) % B), c[l] + (sine, ...), V(cosine - s[l]));
          }
        });
      }
    });
  }
};

}  // namespace qbr::dft::engine
