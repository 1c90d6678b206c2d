// Two reflectors applied to a matrix together: it is read once for the sums of both, and once more to be updated.
#include <algorithm>

#include "frame/export.h"
#include "lapack/arithmetic.h"
#include "lapack/spaced.h"
#include "simd/sums.h"

namespace qbr::lapack {
namespace {

// The inner product of the two vectors. The second one begins a column earlier.
template <class T>
T coupling(const T* u, const T* w, int n) {
  constexpr sum_shape shape = is_complex<T>
                                  ? sum_shape{.lanes = 2, .accumulators = 4, .block = 8}
                                  : sum_shape{.lanes = 4, .accumulators = 4, .block = 16, .whole_vectors = true};
  return staged_sum<shape>(w[1], n - 2, [=](auto lanes, int i) {
    const auto ui = load<lanes>(u + 1 + i), wi = load<lanes>(w + 2 + i);
    if constexpr (is_complex<T>) return conj_product(ui, wi);
    else return factors{ui, wi};
  });
}

template <class T>
struct reflector_pair {
  int last;         // the last column
  const T *u, *w;   // in column c their elements are u[c - 1] and w[c]
  T first, second;  // -tau of each
  T second_of_first;

  // Takes some vectors of rows; of the last one only so many elements.
  template <int Vectors, bool Whole>
  void apply(T* a, int lda, int count) const {
    constexpr int lanes = full_lanes<T>;
    using V = vec<T, lanes>;
    auto at = [=](int column, int v) { return a + column * lda + v * lanes; };
    auto read = [=](const T* p) { return Whole ? load<lanes>(p) : load_first<lanes>(p, count); };
    auto write = [=](T* p, V x) { Whole ? store(p, x) : store_first(p, count, x); };
    auto all = [](const T* p) { return load_repeated<lanes>(p); };

    V with_u[Vectors], with_w[Vectors];
    for (int v = 0; v < Vectors; ++v) {
      with_u[v] = read(at(1, v));
      with_w[v] = add_scaled(all(w + 1), with_u[v], read(at(0, v)));
    }
    for (int c = 2; c < last; ++c)
#pragma GCC unroll 2
      for (int v = 0; v < Vectors; ++v) {
        const V x = read(at(c, v));
        with_u[v] = add_scaled(all(u + c - 1), x, with_u[v]);
        with_w[v] = add_scaled(all(w + c), x, with_w[v]);
      }
    for (int v = 0; v < Vectors; ++v) {
      with_u[v] = scaled(first, add_scaled(all(u + last - 1), read(at(last, v)), with_u[v]));
      with_w[v] = add_scaled(all(&second_of_first), with_u[v], scaled(second, with_w[v]));

      write(at(0, v), read(at(0, v)) + with_w[v]);
      write(at(1, v), add_scaled(conj(all(w + 1)), with_w[v], read(at(1, v)) + with_u[v]));
      write(at(last, v), add_scaled(conj(all(u + last - 1)), with_u[v], read(at(last, v))));
    }
    for (int c = 2; c < last; ++c)
#pragma GCC unroll 2
      for (int v = 0; v < Vectors; ++v) {
        const V x = add_scaled(conj(all(u + c - 1)), with_u[v], read(at(c, v)));
        write(at(c, v), add_scaled(conj(all(w + c)), with_w[v], x));
      }
  }
};

// A function of its own: inlined beside the copy, it would take twice the time.
template <class T>
[[gnu::noinline]] void apply(T* a, const T* v, int n, int m, int lda, int ldv) {
  const T *u = v, *w = v + ldv, second = -conj(w[0]);
  const reflector_pair<T> h{n, u, w, -conj(u[0]), second, scaled(second, coupling(u, w, n))};
  constexpr int lanes = full_lanes<T>;
  int i = 0;
  for (; m - i >= 2 * lanes; i += 2 * lanes) h.template apply<2, true>(a + i, lda, lanes);
  for (; i < m; i += lanes) h.template apply<1, false>(a + i, lda, std::min(lanes, m - i));
}

template <class T>
void apply_2hv(T* a, const T* v, int n, int m, int lda, int ldv) {
  if (n < 2) return;
  // Everything is read only twice. A copy takes longer, unless hardly any column stays in the cache.
  const int few = lda % 256 == 0 ? 32 : n + 1;
  const spaced<T> with_a(m, n + 1, a, lda, few);
  apply(a, v, n, m, lda, ldv);
}

}  // namespace

#define EXPORT(p, T)                                                                                              \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##apply_2hv(T* a, const T* v, const int* n, const int* m, const int* lda, \
                                                    const int* ldv) {                                             \
    apply_2hv(a, v, *n, *m, *lda, *ldv);                                                                          \
  }
EXPORT(d, double)
EXPORT(z, complex<double>)

}  // namespace qbr::lapack
