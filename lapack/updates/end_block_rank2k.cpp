/*
 * Subtracts A * B^H + B * A^H from the stored rows of the end block, one column of C at a time.
 * her2k_nb cuts the column into groups of vectors, single vectors and a partial vector, and
 * subtract_all runs each of them through all k columns of A and B before anything is stored. The
 * order in which products are added depends on the element type and on whether a row lies in a
 * whole vector or in the rest. It does not depend on how many vectors go together, which can
 * therefore change without touching the results.
 */
#include "frame/export.h"
#include "lapack/spaced.h"
#include "lapack/updates/end_block.h"
#include "simd/unrolled.h"

namespace qbr::lapack {
namespace {

template <class T>
struct matrix {
  const T* first;
  int ld;

  const T* column(int l) const { return first + l * ld; }
};

// Which rows of C take their products together. Those behind the last whole vector add them up in another order.
enum class rows { vectors, rest };

// What K neighbouring columns of A and B give to a column of C: its rows of them, and the factors from its own row.
template <int K, class V>
struct terms {
  V a[K], b[K];
};

// Real C takes four columns in two halves. The rest begins with the other column of each half, and with B.
template <rows R, class V>
QBR_INLINE V sum_of_two(const V (&with)[2], const V (&x)[2]) {
  // Vectors round the product of column 1 first and fuse that of column 0 into it; the rest does
  // the reverse.
  constexpr bool rest = R == rows::rest;
  return fma(with[rest], x[rest], with[!rest] * x[!rest]);
}
struct second_half {
  template <rows R, class V>
  static QBR_INLINE V subtract(const terms<2, V>& with, const terms<2, V>& x, V c) {
    constexpr bool rest = R == rows::rest;
    auto from = [=](const V(&f)[2], const V(&y)[2]) QBR_ALWAYS_INLINE {
      // Begins with -c and turns the sign at the end, which gives c minus both products. An exact
      // cancellation leaves a negative zero: for c = 6 and products 2 and 4, -6 + 2 + 4 is +0 and
      // becomes -0.
      return flip_sign(fma(f[rest], y[rest], fma(f[!rest], y[!rest], -c)), broadcast<lanes_of<V>>(-scalar_of<V>(0)));
    };
    if constexpr (rest) return from(with.b, x.b) - sum_of_two<R>(with.a, x.a);
    else return from(with.a, x.a) - sum_of_two<R>(with.b, x.b);
  }
};
struct first_half {
  template <rows R, class V>
  static QBR_INLINE V subtract(const terms<2, V>& with, const terms<2, V>& x, V c) {
    // All four products are summed before c sees them, so c is rounded once here. second_half
    // instead fuses two of its products into c one after the other.
    return c - (sum_of_two<R>(with.a, x.a) + sum_of_two<R>(with.b, x.b));
  }
};
struct one_column {
  template <rows R, class V>
  static QBR_INLINE V subtract(const terms<1, V>& with, const terms<1, V>& x, V c) {
    return subtract_scaled(with.b[0], x.b[0], subtract_scaled(with.a[0], x.a[0], c));
  }
};

// Some vectors of column j of C take all products. `at` loads a vector of rows from a column of any of the matrices.
template <rows R, int vectors, class T, class At>
QBR_INLINE void subtract_all(matrix<T> a, matrix<T> b, int k, int j, vec<T, full_lanes<T>> (&sums)[vectors], At at) {
  constexpr int lanes = full_lanes<T>;
  auto some = [&]<int K, class Step>(lane_count<K>, int l, Step) QBR_ALWAYS_INLINE {
    terms<K, vec<T, lanes>> with, x;
#pragma GCC unroll 2
    for (int m = 0; m < K; ++m) {
      // The factors come from row j and cross over: rows of A are multiplied by the conjugate of
      // B's element, rows of B by that of A's.
      with.a[m] = conj(load_repeated<lanes>(b.column(l + m) + j));
      with.b[m] = conj(load_repeated<lanes>(a.column(l + m) + j));
    }
#pragma GCC unroll 4
    for (int v = 0; v < vectors; ++v) {
#pragma GCC unroll 2
      for (int m = 0; m < K; ++m) x.a[m] = at(a.column(l + m), v), x.b[m] = at(b.column(l + m), v);
      sums[v] = Step::template subtract<R>(with, x, sums[v]);
    }
  };
  // With k = 7, real elements take columns 2 and 3, then 0 and 1, then 4, 5 and 6 singly. Complex
  // ones take all columns singly.
  int l = 0;
  if constexpr (!is_complex<T>)
    for (; k - l >= 4; l += 4) {
      some(lane_count<2>{}, l + 2, second_half{});
      some(lane_count<2>{}, l, first_half{});
    }
  for (; l < k; ++l) some(lane_count<1>{}, l, one_column{});
}

}  // namespace

template <class T>
void her2k_nb(end_block block, int k, const T* a_first, int lda, const T* b_first, int ldb, T* c, int ldc) {
  // Without columns in A and B there is nothing to subtract, and C stays as it is.
  if (block.empty() || k < 1) return;
  const spaced<const T> with_a(block.n, k, a_first, lda), with_b(block.n, k, b_first, ldb);
  constexpr int lanes = full_lanes<T>;
  const matrix<T> a{a_first, lda}, b{b_first, ldb};
  block.for_each_group<1>([=](auto, int j) {
    T* column = c + j * ldc;
    const range updated = block.shared_rows(j, 1);
    // `whole` captures i by reference and moves it on, so each stage begins where the last one
    // stopped. With 8 lanes and 45 rows, three vectors together take 24 rows, two single ones 16,
    // and 5 are left.
    int i = updated.first;
    auto whole = [&]<int vectors>(lane_count<vectors>) QBR_ALWAYS_INLINE {
      for (; i <= updated.last - vectors * lanes; i += vectors * lanes) {
        auto at = [=](const T* x, int v) { return load<lanes>(x + i + v * lanes); };
        vec<T, lanes> sums[vectors];
#pragma GCC unroll 4
        for (int v = 0; v < vectors; ++v) sums[v] = at(column, v);
        subtract_all<rows::vectors>(a, b, k, j, sums, at);
#pragma GCC unroll 4
        for (int v = 0; v < vectors; ++v) store(column + i + v * lanes, sums[v]);
      }
    };
    constexpr int together = is_complex<T> ? 4 : 3;
    whole(lane_count<together>{});
    whole(lane_count<1>{});
    // Between 1 and lanes - 1 rows. The partial store matters: in an upper triangle the elements
    // behind row j belong to the other triangle and must keep their values.
    if (const int left = updated.last - i) {
      auto at = [=](const T* x, int) { return load_first<lanes>(x + i, left); };
      vec<T, lanes> sum[] = {at(column, 0)};
      subtract_all<rows::rest>(a, b, k, j, sum, at);
      store_first(column + i, left, sum[0]);
    }
  });
}

// The second letter and both scalars are not read: the products are always subtracted and C is not
// scaled.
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
