#include "frame/export.h"
#include "lapack/updates/end_block.h"

namespace qbr::lapack {
namespace {

template <class T>
struct matrix {
  const T* first;
  int ld;

  const T* column(int l) const { return first + l * ld; }
};

// Elements of A and B in `count` neighbouring columns.
template <int count, class V>
struct terms {
  V a[count], b[count];
};

// c := f(factors, rows, c) for column j of C, whose rows of A are multiplied by the factors from row j of B and the
// other way round. Not inlined: its loop needs all registers.
template <int count, class T, class F>
[[gnu::noinline]] void update_column(matrix<T> a, matrix<T> b, int l, int j, T* c, row_range rows, F f) {
  constexpr int lanes = full_lanes<T>;
  terms<count, T> factors;
  terms<count, vec<T, lanes>> repeated;
  for (int m = 0; m < count; ++m) {
    factors.a[m] = conj(b.column(l + m)[j]), factors.b[m] = conj(a.column(l + m)[j]);
    repeated.a[m] = broadcast<lanes>(factors.a[m]), repeated.b[m] = broadcast<lanes>(factors.b[m]);
  }
  const T *al = a.column(l), *bl = b.column(l);
  auto update = [=]<class V>(const terms<count, V>& t, int i) {
    terms<count, V> r;
#pragma GCC unroll 2
    for (int m = 0; m < count; ++m) {
      r.a[m] = load<lanes_of<V>>(al + m * a.ld + i);
      r.b[m] = load<lanes_of<V>>(bl + m * b.ld + i);
    }
    store(c + i, f(t, r, load<lanes_of<V>>(c + i)));
  };
  int i = rows.from;
  for (int end : {rows.boundary, rows.to}) {
    for (; i <= end - lanes; i += lanes) update(repeated, i);
    for (; i < end; ++i) update(factors, i);
  }
}

// Real C takes four columns in two halves. Single rows begin with the other column of each half, and with B.
template <class V>
QBR_INLINE V sum_of_two(const V (&t)[2], const V (&r)[2]) {
  constexpr int last = lanes_of<V> == 1;
  return fma(t[last], r[last], t[!last] * r[!last]);
}
constexpr auto subtract_second_half = [](auto t, auto r, auto c) {
  constexpr int lanes = lanes_of<decltype(c)>, last = lanes == 1;
  if (lanes == 1) std::swap(t.a, t.b), std::swap(r.a, r.b);
  auto less = fma(t.a[last], r.a[last], fma(t.a[!last], r.a[!last], -c));
  return flip_sign(less, broadcast<lanes>(-scalar_of<decltype(c)>(0))) - sum_of_two(t.b, r.b);
};
constexpr auto subtract_first_half = [](auto t, auto r, auto c) {
  return c - (sum_of_two(t.a, r.a) + sum_of_two(t.b, r.b));
};
constexpr auto subtract_one = [](auto t, auto r, auto c) {
  return subtract_scaled(t.b[0], r.b[0], subtract_scaled(t.a[0], r.a[0], c));
};

}  // namespace

template <class T>
void her2k_nb(end_block block, int k, const T* a_first, int lda, const T* b_first, int ldb, T* c, int ldc) {
  if (block.empty() || k < 1) return;
  const matrix<T> a{a_first, lda}, b{b_first, ldb};
  block.for_each_group<1>([=](auto, int j) {
    T* column = c + j * ldc;
    const row_range rows = block.shared_rows<T>(j, 1, no_lead);
    int l = 0;
    if constexpr (!is_complex<T>)
      for (; k - l >= 4; l += 4) {
        update_column<2>(a, b, l + 2, j, column, rows, subtract_second_half);
        update_column<2>(a, b, l, j, column, rows, subtract_first_half);
      }
    for (; l < k; ++l) update_column<1>(a, b, l, j, column, rows, subtract_one);
  });
}

#define EXPORT(name, T)                                                                                           \
  template void her2k_nb(end_block, int, const T*, int, const T*, int, T*, int);                                  \
  QBR_EXPORT void qbr_lapack_ps_avx2_##name##_nb(const char* uplo, const char*, const int* n, const int* k,       \
                                                 const int* nb, const T*, const T* a, const int* lda, const T* b, \
                                                 const int* ldb, const T*, T* c, const int* ldc) {                \
    her2k_nb({is_letter(uplo, 'U'), *n, *nb}, *k, a, *lda, b, *ldb, c, *ldc);                                     \
  }
EXPORT(ssyr2k, float)
EXPORT(dsyr2k, double)
EXPORT(cher2k, complex<float>)
EXPORT(zher2k, complex<double>)

}  // namespace qbr::lapack
