// The columns of a dense matrix by rows lie in the lanes, so layout and transposition of the blocks are only a question
// of how their factors are collected.
#include "sparse/bsr/times_dense_rows.h"

#include "simd/masks.h"
#include "sparse/bsr/block_sums.h"

namespace qbr::bsr {
namespace {

// Adds products of square blocks with rows of a dense matrix x to rows of y, at most four rows of
// y at a time. add_block_products picks one of three routes: sums per block that alpha joins
// later, real factors read straight from the blocks, or factors collected into a buffer together
// with pointers to their rows of x. Each route has for_columns outermost, so the sums for one
// vector of columns stay in local vectors across all terms and y is read and written once per
// pass. Rows of y are stored before x is read for the next four, so x and y must not overlap.
template <class T>
constexpr int lanes = 32 / int(sizeof(T));

// Calls f(q, read, write) for a vector of columns from q on until all are done.
template <class T, class F>
QBR_INLINE void for_columns(int width, F f) {
  // With 19 columns of float, q takes 0 and 8 with full vectors, then 16 with left = 3. A width of
  // 0 never calls f.
  int q = 0;
  for (; width - q >= lanes<T>; q += lanes<T>)
    f(
        q, [](const T* p) QBR_ALWAYS_INLINE { return load<lanes<T>>(p); },
        [](T* p, auto v) QBR_ALWAYS_INLINE { store(p, v); });
  const int left = width - q;
  // The rest goes through the same f, whose body is compiled a second time with masked access; the
  // full vectors thus carry no mask, and store_first leaves what lies behind the last column
  // untouched.
  if (left > 0)
    f(
        q, [=](const T* p) QBR_ALWAYS_INLINE { return load_first_quietly<lanes<T>>(p, left); },
        [=](T* p, auto v) QBR_ALWAYS_INLINE { store_first(p, left, v); });
}

// So many rows of y, each with the same rows of x times factors of its own: factors[4 * k + r] belongs to x[k].
template <int Rows, bool SplitsX, class T>
void add_terms(int terms, const T* factors, const T* const* x, const dense_rows<T>& y) {
  T* const to = y.data;
  const ptrdiff_t step = y.step;
  for_columns<T>(y.width, [&](int q, auto read, auto write) QBR_ALWAYS_INLINE {
    vec<T, lanes<T>> sums[Rows];
    unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE { sums[r] = read(to + r * step + q); });
    // With terms = 0 the rows of y are written back as they were read.
    for (int k = 0; k < terms; ++k) {
      const auto xk = read(x[k] + q);
      unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE {
        const auto factor = load_repeated<lanes<T>>(factors + 4 * k + r);
        sums[r] = SplitsX ? add_product(xk, factor, sums[r]) : add_scaled(factor, xk, sums[r]);
      });
    }
    unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE { write(to + r * step + q, sums[r]); });
  });
}

// The same for n blocks whose factors are read where they lie: those of one column are neighbours or `size` apart.
template <int Rows, bool ByColumns, bool Scaled, class T>
void add_in_place(const T* blocks, int size, const int* columns, int n, int first, T scale,
                  const dense_rows<const T>& x, const dense_rows<T>& y) {
  T* const to = y.row(first);
  const T* const from = x.data;
  const ptrdiff_t to_step = y.step, step = x.step;
  // Moves to row `first` inside the block; as every block has the same layout, the offset holds
  // for all n of them.
  blocks += first * (ByColumns ? 1 : size);
  for_columns<T>(y.width, [&](int q, auto read, auto write) QBR_ALWAYS_INLINE {
    vec<T, lanes<T>> sums[Rows];
    unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE { sums[r] = read(to + r * to_step + q); });
    for (int i = 0; i < n; ++i) {
      const T *factor = blocks + i * size * size, *xk = from + columns[i] * size * step + q;
      const int next = ByColumns ? size : 1;
      // One step per column of the block, along with one row of x. For size 6 by rows and first =
      // 4, factor runs from 24 to 29 and row r adds 6 * r; by columns it starts at 4 and moves by
      // 6.
      for (const T* end = factor + size * next; factor != end; factor += next, xk += step) {
        const auto row = read(xk);
        unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE {
          const auto e = load_repeated<lanes<T>>(factor + r * (ByColumns ? 1 : size));
          // The scaled factor is rounded before the fused step. Without Scaled the argument
          // `scale` is ignored, so that variant is right only for a scale of 1.
          sums[r] = fma(Scaled ? scale * e : e, row, sums[r]);
        });
      }
    }
    unrolled<Rows>([&](auto r) QBR_ALWAYS_INLINE { write(to + r * to_step + q, sums[r]); });
  });
}

// Up to four rows of n blocks of size B. The products with one block are summed before alpha joins them.
template <int B, bool ByColumns, class T>
void add_shares(const T* blocks, const int* columns, int n, int first, const T& alpha, const dense_rows<const T>& x,
                const dense_rows<T>& y) {
  constexpr int rows = std::min(B, 4);
  T* const to = y.row(first);
  const T* const from = x.data;
  const ptrdiff_t to_step = y.step, step = x.step;
  for_columns<T>(y.width, [&](int q, auto read, auto write) QBR_ALWAYS_INLINE {
    vec<T, lanes<T>> sums[rows];
    unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE { sums[r] = read(to + r * to_step + q); });
    const T* block = blocks + first * (ByColumns ? 1 : B);
    for (int i = 0; i < n; ++i, block += B * B) {
      const T* xi = from + columns[i] * B * step + q;
      unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE {
        auto factor = [&](int c) QBR_ALWAYS_INLINE {
          return load_repeated<lanes<T>>(block + (ByColumns ? c * B + r : r * B + c));
        };
        // The share starts from the first product instead of from zero, which saves an addition;
        // the other B - 1 columns follow.
        auto share = product(factor(0), read(xi));
        unrolled<B - 1>([&](auto c)
                            QBR_ALWAYS_INLINE { share = add_scaled(factor(c + 1), read(xi + (c + 1) * step), share); });
        sums[r] = add_scaled(load_repeated<lanes<T>>(&alpha), share, sums[r]);
      });
    }
    unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE { write(to + r * to_step + q, sums[r]); });
  });
}

}  // namespace

template <class T>
void add_block_products(const block_rows<T>& a, const T* blocks, const int* columns, int n, bool transposed,
                        element_use u, const T& alpha, bool shares, const dense_rows<const T>& x,
                        const dense_rows<T>& y) {
  const int b = a.size;
  // This route looks at neither `transposed` nor `u`: blocks are taken as they lie, with alpha as
  // given. The last choice in each chain takes whatever size remains, so b has to be 2 or 3 by
  // columns, and 2, 3, 4 or 8 by rows.
  if (shares) {
    const auto add = a.by_columns ? (b == 2 ? add_shares<2, true, T> : add_shares<3, true, T>)
                     : b == 2     ? add_shares<2, false, T>
                     : b == 3     ? add_shares<3, false, T>
                     : b == 4     ? add_shares<4, false, T>
                                  : add_shares<8, false, T>;
    // Only size 8 needs a second round, for rows 4 to 7.
    for (int first = 0; first < b; first += 4) add(blocks, columns, n, first, alpha, x, y);
    return;
  }
  // Transposing a block stored by columns gives the same block read by rows, so the two flags
  // cancel out when both are set.
  const bool turned = a.by_columns != transposed;
  const T scale = u.negative ? -alpha : alpha;
  // add_in_place relies on fma, which accepts only float and double, so complex elements must not
  // even instantiate it.
  if constexpr (!is_complex<T>) {
    if (y.width <= few_columns<T>) {
      for (int first = 0; first < b; first += 4)
        unrolled_order<4>(std::min(b - first, 4), [&](auto r) {
          const auto add = scale == 1 ? (turned ? add_in_place<r, true, false, T> : add_in_place<r, false, false, T>)
                                      : (turned ? add_in_place<r, true, true, T> : add_in_place<r, false, true, T>);
          add(blocks, b, columns, n, first, scale, x, y);
        });
      return;
    }
  }
  // Each term has four slots, one per row of the current group, even when the last group has fewer
  // rows; add_terms counts on this spacing.
  alignas(32) T factors[4 * most_factors];
  const T* rows[most_factors];
  const auto collect = collector<T>(turned, b);
  for (int first = 0; first < b; first += 4) {
    // Starts at row `first`, since add_terms counts its rows from 0.
    const dense_rows<T> part{y.row(first), y.step, y.width};
    int terms = 0;
    auto finish = [&] {
      unrolled_order<4>(std::min(b - first, 4), [&](auto r) {
        if (is_complex<T> && u.splits_x) add_terms<r, true>(terms, factors, rows, part);
        else add_terms<r, false>(terms, factors, rows, part);
      });
      // The buffer is free again only once its terms are in y; without this reset they would be
      // added twice.
      terms = 0;
    };
    for (int k = 0; k < n; ++k) {
      // The casts come before the multiplications, so the offsets are not computed in int.
      const T *block = blocks + size_t(k) * b * b, *xk = x.row(ptrdiff_t(columns[k]) * b);
      if (b <= most_factors) {
        // The columns of a block are collected in one go, so all b must fit. After finish() they
        // do, because b <= most_factors here.
        if (terms + b > most_factors) finish();
        // Sign, alpha and conjugation go into the factors here, so add_terms needs to know nothing
        // of them.
        collect(b, block, first, scale, u.conjugated, factors + 4 * terms);
        for (int c = 0; c < b; ++c, xk += x.step) rows[terms++] = xk;
      } else {
        // A block with more columns than the buffer holds is added in pieces, element by element,
        // and finish() may come in the middle of it.
        for (int c = 0; c < b; ++c, xk += x.step) {
          for (int r = first; r < std::min(first + 4, b); ++r) {
            const T e = a.at(block, transposed ? c : r, transposed ? r : c);
            factors[4 * terms + r - first] = scaled(scale, u.conjugated ? conj(e) : e);
          }
          rows[terms] = xk;
          if (++terms == most_factors) finish();
        }
      }
    }
    // Adds what is left before the next four rows reuse the buffer with factors of their own.
    finish();
  }
}

// The template's body is in this source file, so other sources can link only against the element
// types instantiated here.
#define INSTANCE(p, T)                                                                                                 \
  template void add_block_products(const block_rows<T>&, const T*, const int*, int, bool, element_use, const T&, bool, \
                                   const dense_rows<const T>&, const dense_rows<T>&);
QBR_FOR_EACH_ELEMENT(INSTANCE)

}  // namespace qbr::bsr
