#include "blas/level2/column_sweeps.h"
#include "blas/level2/corner_triangle.h"
#include "blas/level2/few_rows.h"
#include "blas/level2/level2.h"
#include "blas/level2/near_copy.h"
#include "frame/core/blas.h"
#include "frame/export.h"
#include "simd/extended_precision.h"
#include "simd/held.h"

namespace qbr::level2 {
namespace {

// Solves A * x = b column by column, the longest first. Each solved element is subtracted from the rows of its column.
template <class T>
void solve_small(const corner_triangle<T>& t, bool unit, strided<T> x) {
  strided<T> from_corner = t.by_position(x);
  bool first_last = is_double_complex<T> && !unit && !x.contiguous();  // of a group, in the rows of its other elements
  auto columns_from = [&](auto count, int p) {
    constexpr int K = count;
    T solved[K];  // negative, the first solved one in front
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) {
      int row = p + K - 1 - k;
      T sum = from_corner[row];
      auto subtract = [&](int l) { sum = add_scaled(solved[l], t(row, p + K - 1 - l), sum); };
      for (int l = first_last; l < k; ++l) subtract(l);
      if (first_last && k > 0) subtract(0);
      if (!unit) sum = quotient(sum, t(row, row));
      from_corner[row] = sum;
      solved[k] = -sum;
    }
    // The other rows take the columns in this order too; double complex ones take them as they lie in memory.
    bool reversed = t.upper && is_double_complex<T>, downwards = t.upper && !reversed;
    const T* lowest = t.rectangle(p, K);
    columns<K, T> group{downwards ? lowest + (K - 1) * t.lda : lowest, downwards ? -t.lda : t.lda, {}};
#pragma GCC unroll 4
    for (int k = 0; k < K; ++k) group.factor[k] = solved[reversed ? K - 1 - k : k];
    int whole = is_complex<T> ? p - p % full_lanes<T> : p & ~3;
    add_columns(p, x.contiguous() ? whole : 0, group, x.from(t.rows(p)));
  };
  constexpr int K = is_complex<T> ? 4 : 2;  // a group of four real columns would take another order
  int p = t.n;
  for (; p >= K; p -= K) columns_from(lane_count<K>{}, p - K);
  for (; p > 0; --p) columns_from(lane_count<1>{}, p - 1);
}

// a * x or conj(a) * x
template <view Op, bool Contiguous, class C>
QBR_INLINE C term(C a, C x) {
  if constexpr (Op == view::t) return product(a, x);
  else return Contiguous ? product_conj(x, a) : conj_product(a, x);
}

// Solves op(A) * x = b for a transposed A column by column, the shortest first. From each element goes the sum over the
// rows that were solved before its group; the group's own follow one by one.
template <view Op, bool Contiguous, class T>
void solve_small_transposed(const corner_triangle<T>& t, bool unit, strided<T> x) {
  constexpr int lanes = full_lanes<T>;
  strided<T> from_corner = t.by_position(x);
  for (int p = 0; p < t.n; ++p) {
    int in_group = is_double_complex<T> ? (p < t.n % 4 ? 0 : (p - t.n % 4) % 4)
                   : Contiguous         ? p % 2
                                        : 0,
        m = p - in_group;
    const T* column = t.a + t.columns(p, 1) * t.lda + t.rows(m);
    T sum = from_corner[p];
    strided<const T> rows = x.from(t.rows(m));
    auto subtract = [&]<sum_shape S, bool Backwards = false>() {
      sum = dot_column<S, Backwards>(sum, m, column, rows, [](auto a, auto xi) {
        if constexpr (is_complex<T>) return term<Op, Contiguous>(a, -xi);
        else return factors{a, -xi};
      });
    };
    if constexpr (is_complex<T>) {
      constexpr sum_shape shape{lanes, 1, is_double<T> ? 2 : 8};
      if (Contiguous || t.upper) subtract.template operator()<shape>();
      else if (Op == view::t && !is_double<T>) sum = subtract_dot_by_three(sum, m, column, rows);
      else subtract.template operator()<shape, true>();
    } else {
      if (t.upper) subtract.template operator()<sum_shape{lanes, 16 / lanes, 16}>();
      else subtract.template operator()<sum_shape{lanes / 2, 16 / lanes, 8}, true>();
    }
    for (int q = m; q < p; ++q) sum = sum - term<Op, Contiguous>(t(q, p), from_corner[q]);
    from_corner[p] = unit ? sum : quotient(sum, Op == view::c ? conj(t(p, p)) : t(p, p));
  }
}

// The same for up to 32 real elements side by side, two columns at a time: both sums run over the rows that were solved
// before, and the second one ends with the element that the first one gave. These two stay in registers, for memory
// would be late with them.
template <bool Upper, class R>
QBR_INLINE void solve_pairs(int n, const R* a, int lda, bool unit, R* x) {
  constexpr int lanes = full_lanes<R>, pairs = lanes / 2;
  auto pair_at = [](const R* p) QBR_ALWAYS_INLINE { return held((const complex<R>*)p).parts; };
  using pair = decltype(pair_at(a));
  const R* column = Upper ? a : a + n + (n - 1) * lda;
  R *rows = Upper ? x : x + n, last[2]{};
  int p = 0;  // so many are solved

  // Returns where the rows begin that fill no vector.
  auto subtract_vectors = [&]<sum_shape S>(const R* column, R& sum) QBR_ALWAYS_INLINE {
    int i = 0;
    if (p >= S.block) {
      sum = staged_sum<S>(sum, S.block, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
        auto solved = load<lanes>(rows + i);
        if constexpr (lanes == 4) solved = join(load<2>(rows + i), load<2>(rows + i + 2));  // as they were stored
        return factors{load<lanes>(column + i), -solved};
      });
      i = S.block;
    }
    if (!S.whole_vectors || p - i < lanes) return i;
    constexpr int late = Upper ? pairs - 1 : 0;  // the lanes that the last two go to: these are no vector
    pair others[pairs - 1]{seed<lanes_of<pair>>(Upper ? sum : 0)};
    R sums[2]{Upper ? 0 : sum};
    for (; p - i >= lanes; i += lanes) {
      unrolled<pairs - 1>([&](auto k) QBR_ALWAYS_INLINE {
        const int row = i + (late + 1 + k) % pairs * 2;
        others[k] = others[k] - pair_at(column + row) * pair_at(rows + row);
      });
      const int row = i + 2 * late;
      if (row == (Upper ? p - 2 : 0)) {
        sums[0] = sums[0] - column[row] * last[0];
        sums[1] = sums[1] - column[row + 1] * last[1];
      } else {
        const pair terms = pair_at(column + row) * pair_at(rows + row);
        sums[0] = sums[0] - terms[0];
        sums[1] = sums[1] - terms[1];
      }
    }
    auto join = [&](pair v) QBR_ALWAYS_INLINE { sums[0] = v[0] + sums[0], sums[1] = v[1] + sums[1]; };
    join(others[pairs / 2 - 1]);
    if constexpr (pairs == 4) join(others[0] + others[2]);
    sum = sums[0] + sums[1];
    return i;
  };
  auto solve = [&](auto both, auto many) QBR_ALWAYS_INLINE {
    const R* const other = column + (Upper ? lda : -lda);
    const int first = Upper ? p : -1, second = Upper ? p + 1 : -2;
    R sum = rows[first], next = both ? rows[second] : 0;
    int i = 0;
    if (many) {
      i = subtract_vectors.template operator()<sum_shape{lanes, both ? 2 : 16 / lanes, 16, both || is_double<R>}>(
          column, sum);
      if (both) subtract_vectors.template operator()<sum_shape{lanes, 1, 16, true, 0}>(other, next);
    }
    auto subtract = [&](R solved) QBR_ALWAYS_INLINE {
      sum = sum - column[i] * solved;
      if (both) next = next - other[i] * solved;
      ++i;
    };
    if (!Upper && i == 0 && p > 0) subtract(last[0]), subtract(last[1]);
    while (i < p - 2 * Upper) subtract(rows[i]);
    if (Upper && i < p) subtract(last[0]), subtract(last[1]);
    if (!unit) sum = sum / column[first];
    if (!both) {
      rows[first] = sum;
      return;
    }
    next = fnma(other[first], sum, next);
    if (!unit) next = next / other[second];
    last[!Upper] = sum;
    last[Upper] = next;
    put((complex<R>*)&rows[std::min(first, second)], in_one(complex<R>{last[0], last[1]}));
    column = other + (Upper ? lda : -lda - 2);
    if (!Upper) rows -= 2;
  };
  for (; p + 1 < n && p < lanes; p += 2) solve(std::true_type{}, std::false_type{});
  for (; p + 1 < n; p += 2) solve(std::true_type{}, std::true_type{});
  if (p < n) solve(std::false_type{}, std::true_type{});
}
template <class R>
QBR_INLINE void solve_in_pairs(const corner_triangle<R>& t, bool unit, strided<R> x) {
  with_shape(t.upper, [&]<bool Upper>() QBR_ALWAYS_INLINE { solve_pairs<Upper>(t.n, t.a, t.lda, unit, x.first); });
}

constexpr int block = 32;

template <class T>
void solve_many(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x) noexcept {
  const near_copy of_x(n, x);
  const corner_triangle<T> t{u == triangle::upper, n, a, lda};
  auto solve = with_view<T>(op, [&]<view Op>() {
    if constexpr (Op == view::n) return solve_small<T>;
    else if constexpr (!is_complex<T>) return x.contiguous() ? solve_in_pairs<T> : solve_small_transposed<Op, false, T>;
    else return x.contiguous() ? solve_small_transposed<Op, true, T> : solve_small_transposed<Op, false, T>;
  });
  if (n <= block) return with_exact_quotients<T>([&] { solve(t, unit, x); });
  for_each_block(n, block, op != view::n, [&](int p, int count) {
    int columns = t.columns(p, count), rows = t.rows(p);
    // The core library may spread this over threads.
    auto subtract_rectangle = [&](int from, int from_count, int to, int to_count) {
      core::gemv("NTC"[int(op)], p, count, element<T>(-1), t.rectangle(p, count), lda,
                 x.from(from).upwards(from_count).first, x.step, element<T>(1), x.from(to).upwards(to_count).first,
                 x.step);
    };
    if (op != view::n && p > 0) subtract_rectangle(rows, p, columns, count);
    with_exact_quotients<T>([&] { solve(t.diagonal(p, count), unit, x.from(columns)); });
    if (op == view::n && p > 0) subtract_rectangle(columns, count, rows, p);
  });
}

}  // namespace

template <class T>
QBR_INLINE void trsv(triangle u, view op, bool unit, int n, const T* a, int lda, strided<T> x) {
  if constexpr (!is_complex<T>)
    if (op != view::n && x.contiguous() && n <= block) {
      if (is_double<T> || u == triangle::upper || n <= 8 || n > 20)
        return solve_in_pairs<T>({u == triangle::upper, n, a, lda}, unit, x);
      // Some floats of a lower triangle would wait too long for each other: they take plain loops, with constant steps.
      return solve_few(stored_triangle<T>::full(triangle::lower, n, a, lda), view::t, unit, {x.first, 1});
    }
  if (n > 20) return solve_many(u, op, unit, n, a, lda, x);
  solve_few(stored_triangle<T>::full(u, n, a, lda), op, unit, x);
}

#define EXPORT(p, T)                                                                                            \
  template void trsv(triangle, view, bool, int, const T*, int, strided<T>);                                     \
  QBR_EXPORT void qbr_blas_avx2_x##p##trsv(const char* uplo, const char* trans, const char* diag, const int* n, \
                                           const T* a, const int* lda, T* x, const int* incx) {                 \
    trsv(triangle_of(uplo), view_of(trans), is_unit(diag), *n, a, *lda, strided(x, *n, *incx));                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::level2
