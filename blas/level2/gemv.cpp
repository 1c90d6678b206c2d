#include "blas/level2/column_sweeps.h"
#include "blas/level2/level2.h"
#include "frame/export.h"
#include "simd/sums.h"

namespace qbr::level2 {
namespace {

template <class T>
constexpr bool is_double = std::is_same_v<real_of<T>, double>;

// y += alpha * A * x
template <class T>
void add_product(int m, int n, T alpha, const T* a, int lda, strided<const T> x, strided<T> y) {
  bool whole_groups = y.contiguous() && (is_double<T> || x.contiguous());
  int whole = y.step == 0 ? 0 : is_complex<T> ? m - m % full_lanes<T> : whole_groups ? m & ~3 : m & ~15;
  int j = 0;
  auto columns_by = [&](auto count) {
    constexpr int K = count;
    for (; n - j >= K; j += K) {
      columns<K, T> group{a + j * lda, lda, {}};
      for (int k = 0; k < K; ++k) group.factor[k] = product(x[j + k], alpha);
      add_columns(m, whole, group, y);
    }
  };
  if constexpr (std::is_same_v<T, double>)
    if (y.contiguous()) columns_by(lane_count<8>{});
  columns_by(lane_count<4>{});
  columns_by(lane_count<2>{});
  columns_by(lane_count<1>{});
}

// y += alpha * transposed A * x
template <class R>
void add_dots(int m, int n, R alpha, const R* a, int lda, strided<const R> x, strided<R> y) {
  constexpr int lanes = full_lanes<R>;
  int j = 0;
  auto finish = [&](R sum) {
    y[j] = fma(alpha, sum, y[j]);
    ++j;
  };
  bool fused_rest = is_double<R> || !x.contiguous() || !y.contiguous();
  while (n - j >= 4) {
    const R* first = a + j * lda;
    R sums[4];
    for (int k = 0; k < 4; ++k) sums[k] = x[0] * first[k * lda];
    dot_columns(sums, m - 1, (m - 1) / lanes * lanes, first + 1, lda, x.from(1), [=](auto sum, auto aik, auto xi) {
      if (lanes_of < decltype(sum) >> 1 || fused_rest) return fma(aik, xi, sum);
      else return sum + aik * xi;
    });
    for (R sum : sums) finish(sum);
  }
  auto lone = [&]<sum_shape S>() {
    const R* column = a + j * lda;
    R start = x[0] * column[0];
    if (x.contiguous())
      finish(staged_sum<S>(start, m - 1, [=](auto lanes, int i) {
        return factors{load<lanes>(column + 1 + i), load<lanes>(x.first + 1 + i)};
      }));
    else
      finish(staged_sum<S>(start, m - 1, [=](auto lanes, int i) {
        return factors{load<lanes>(column + 1 + i), load<lanes>(x, 1 + i)};
      }));
  };
  if constexpr (is_double<R>) {
    // The first of two columns has two accumulators, the second one.
    if (n - j >= 2 && y.contiguous()) {
      if (x.contiguous()) {
        lone.template operator()<sum_shape{4, 2, 16, true}>();
        lone.template operator()<sum_shape{4, 1, 16, true, 0}>();
      } else {
        lone.template operator()<sum_shape{4, 2, 16, true, all, true}>();
        lone.template operator()<sum_shape{4, 1, 16, true, 1, true}>();
      }
    }
    while (j < n) {
      if (x.contiguous()) lone.template operator()<sum_shape{4, 4, 16, true}>();
      else lone.template operator()<sum_shape{4, 4, 16}>();
    }
  } else {
    while (j < n) lone.template operator()<sum_shape{8, 2, 16}>();
  }
}

// Whose parts are split in the products of a column's sum: those of the matrix element or of x. For row 0, for rows in
// vectors and for rows one by one.
struct splits_matrix {
  bool first, vectors, rest;
};
// Groups of four columns, pairs, lone columns; with other steps than 1 there are no groups of four.
struct splits {
  splits_matrix pair, lone, four_unit, pair_unit, lone_unit;
};
constexpr splits split_factors[2][2] = {
    // single: transposed, conjugate transposed
    {{{0, 1, 1}, {0, 1, 1}, {0, 1, 1}, {0, 0, 0}, {1, 0, 0}}, {{0, 1, 0}, {0, 0, 0}, {0, 0, 0}, {0, 0, 0}, {1, 0, 0}}},
    // double
    {{{1, 1, 1}, {1, 1, 1}, {1, 1, 1}, {1, 0, 0}, {1, 0, 0}}, {{1, 1, 0}, {1, 0, 0}, {}, {1, 0, 0}, {0, 0, 0}}},
};

// y += alpha * transposed A * x, or with conj(A)
template <bool Conjugated, class R>
void add_dots(int m, int n, complex<R> alpha, const complex<R>* a, int lda, strided<const complex<R>> x,
              strided<complex<R>> y) {
  using T = complex<R>;
  constexpr splits split = split_factors[is_double<R>][Conjugated];
  int j = 0;
  auto columns_by = [&]<int K, splits_matrix S, int Block>() {
    for (; n - j >= K; j += K) {
      const T* first = a + j * lda;
      auto times = [](bool split_matrix, auto aik, auto xi) {
        if (Conjugated) aik = conj(aik);
        return split_matrix ? product(aik, xi) : product(xi, aik);
      };
      T sums[K];
      for (int k = 0; k < K; ++k) sums[k] = times(S.first, first[k * lda], x[0]);
      dot_columns(sums, m - 1, (m - 1) / Block * Block, first + 1, lda, x.from(1), [=](auto sum, auto aik, auto xi) {
        return sum + times(lanes_of<decltype(sum)> > 1 ? S.vectors : S.rest, aik, xi);
      });
      for (int k = 0; k < K; ++k)
        y[j + k] = (is_double<R> ? product(alpha, sums[k]) : product(sums[k], alpha)) + y[j + k];
    }
  };
  constexpr int pair_block = is_double<R> ? 4 : 8;
  if (x.contiguous() && y.contiguous()) {
    if constexpr (!(is_double<R> && Conjugated)) columns_by.template operator()<4, split.four_unit, full_lanes<T>>();
    columns_by.template operator()<2, split.pair_unit, pair_block>();
    columns_by.template operator()<1, split.lone_unit, 8>();
  } else {
    columns_by.template operator()<2, split.pair, pair_block>();
    columns_by.template operator()<1, split.lone, 8>();
  }
}

}  // namespace

template <class T>
void gemv(view op, int m, int n, T alpha, const T* a, int lda, std::type_identity_t<strided<const T>> x, T beta,
          strided<T> y) {
  if (m <= 0 || n <= 0 || (is_zero(alpha) && is_one(beta))) return;
  times_beta(op == view::n ? m : n, beta, y);
  if (is_zero(alpha)) return;
  if (op == view::n) add_product(m, n, alpha, a, lda, x, y);
  else if constexpr (!is_complex<T>) add_dots(m, n, alpha, a, lda, x, y);
  else if (op == view::t) add_dots<false>(m, n, alpha, a, lda, x, y);
  else add_dots<true>(m, n, alpha, a, lda, x, y);
}

#define EXPORT(p, T)                                                                                                  \
  template void gemv(view, int, int, T, const T*, int, strided<const T>, T, strided<T>);                              \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemv(const char* trans, const int* m, const int* n, const T* alpha, const T* a, \
                                           const int* lda, const T* x, const int* incx, const T* beta, T* y,          \
                                           const int* incy) {                                                         \
    view op = view_of(trans);                                                                                         \
    int rows = op == view::n ? *m : *n, terms = op == view::n ? *n : *m;                                              \
    gemv(op, *m, *n, *alpha, a, *lda, strided(x, terms, *incx), *beta, strided(y, rows, *incy));                      \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
