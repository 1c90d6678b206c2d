// C := alpha * op(A) * B + beta * C for dense B and C.
#include "core/blocks.h"
#include "core/sparse/result_parts.h"
#include "frame/public.h"
#include "simd/unrolled.h"

namespace qbr::sparse {

namespace {

QBR_BY_ELEMENT(omatcopy, qbr_trans_, omatcopy)

template <class T>
struct kernel;
#define KERNELS(p, T)                                                                                                 \
  template <>                                                                                                         \
  struct kernel<T> {                                                                                                  \
    using V = const T*;                                                                                               \
    using I = const int*;                                                                                             \
    static inline constinit bound_function<int(int first, int last, int columns, T alpha, V value, I column, I start, \
                                               I end, V b, int ldb, T*c, int ldc, T beta, int base)>                  \
        dense_by_rows{kernels, "qbr_sparse_" #p "_csr_ng_n_mm_c_ker_i4_avx2"},                                        \
        dense_by_columns{kernels, "qbr_sparse_" #p "_csr_ng_n_mm_f_ker_i4_avx2"};                                     \
    static inline constinit bound_function<void(int first, int last, int base, T beta, T alpha, T* y, V x, V value,   \
                                                I start, I column)>                                                   \
        vector{kernels, "qbr_sparse_" #p "_csr_ng_n_mv_ker_beta_i4_avx2"};                                            \
    static inline constinit bound_function<int(int first, int last, int, int columns, int block, int by_columns,      \
                                               I start, I column, V value, T alpha, int dense_by_columns, V b,        \
                                               int ldb, T beta, T* c, int ldc, int base)>                             \
        blocks_times_dense{kernels, "qbr_sparse_" #p "_bsr_ng_n_mm_rows_i4_avx2"};                                    \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

// A dense matrix by rows.
template <class T>
struct dense_rows {
  T* first;
  int step;
  T* row(int i) const { return first + ptrdiff_t(i) * step; }
};

// y += alpha * blocks * x for neighbours in one row of blocks, where y begins with this row. If Transposed, x does, and
// each block counts transposed. Up to four rows of numbers stay in registers meanwhile.
template <bool Transposed, class T>
void add_blocks(const compressed_matrix& m, int first, int last, bool conjugated, T alpha, dense_rows<const T> x,
                dense_rows<T> y, int columns) {
  const int b = m.block, down = m.blocks_by_columns ? 1 : b, along = m.blocks_by_columns ? b : 1, base = m.base;
  const int* const column = m.index;
  const T* const values = static_cast<const T*>(m.values);
  auto add_part = [=](auto rows, int r0) QBR_ALWAYS_INLINE {
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      const auto scale = broadcast<lanes>(alpha);
      vec<T, lanes> own[rows];
      unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE {
        if constexpr (Transposed) own[r] = product(scale, load<lanes>(x.row(r0 + r) + j));
        else own[r] = load<lanes>(y.row(r0 + r) + j);
      });
      for (int p = first; p < last; ++p) {
        const int at = (column[p] - base) * b;
        const T *element = values + ptrdiff_t(p) * b * b + r0 * down, *from = x.row(at) + j;
        T* to = y.row(at) + j;
        for (int c = 0; c < b; ++c, element += along, from += x.step, to += y.step) {
          auto factor = [&](auto r) QBR_ALWAYS_INLINE {
            const auto v = load_repeated<lanes>(element + r * down);
            return conjugated ? conj(v) : v;
          };
          if constexpr (Transposed) {
            auto sum = load<lanes>(to);
            unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE { sum = add_product(factor(r), own[r], sum); });
            store(to, sum);
          } else {
            const auto other = product(scale, load<lanes>(from));
            unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE { own[r] = add_product(factor(r), other, own[r]); });
          }
        }
      }
      if constexpr (!Transposed) unrolled<rows>([&](auto r) QBR_ALWAYS_INLINE { store(y.row(r0 + r) + j, own[r]); });
    });
  };
  for (int r = 0; r < b; r += 4) unrolled_order<4>(std::min(b - r, 4), [&](auto rows) { add_part(rows, r); });
}

// Blocks that count as a whole go together. Of those on the diagonal a part may count: add_entry(row, column, place of
// the value) asks for each number.
template <class T, class AddEntry>
void add_block_rows(const compressed_matrix& m, const line_work& work, T alpha, dense_rows<const T> x, dense_rows<T> y,
                    int columns, const AddEntry& add_entry) {
  const int b = m.block;
  const bool all_count = work.kind != line_work::mirrored && work.part.span == every_entry.span;
  for (int i = 0; i < m.rows; ++i) {
    const dense_rows<const T> own_x{x.row(i * b), x.step};
    const dense_rows<T> own_y{y.row(i * b), y.step};
    auto distance = [&](int p) { return m.index[p] - m.base - i; };
    for (int p = m.start[i] - m.base, last = m.end[i] - m.base; p < last; ++p) {
      const int from = p;
      while (p < last && (all_count || (distance(p) != 0 && work.part.holds(distance(p))))) ++p;
      if (p > from) {
        const bool mirrored = work.kind == line_work::mirrored;
        if (work.kind != line_work::scatter) add_blocks<false>(m, from, p, work.conj_line, alpha, x, own_y, columns);
        if (work.kind != line_work::dot)
          add_blocks<true>(m, from, p, mirrored ? work.conj_mirror : work.conj_line, alpha, own_x, y, columns);
      }
      if (p < last && distance(p) == 0)
        for (int r = 0; r < b; ++r)
          for (int c = 0; c < b; ++c)
            add_entry(i * b + r, i * b + c, p * b * b + (m.blocks_by_columns ? c * b + r : r * b + c));
    }
  }
}

// An element_range that costs no look.
struct all_rows {
  int first, last;
  static constexpr bool holds(int) { return true; }
};

// For dense matrices by rows: each entry that counts adds a multiple of a row of B to a row of C. Of C only the rows in
// `own` are wanted, and lines `first` to `end` - 1 of the matrix give all that is added to them.
template <class T, class Rows>
void add_rows(const handle& h, const line_work& work, Rows own, int first, int end, T alpha, const T* b, int columns,
              int ldb, T beta, T* c, int ldc) {
  const bool fresh = is_zero(beta);
  for (int i = own.first; i < own.last; ++i)
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      T* const x = c + ptrdiff_t(i) * ldc + j;
      store(x, fresh ? vec<T, lanes>{} : product(broadcast<lanes>(beta), load<lanes>(x)));
    });
  auto add = [=](int to, T v, bool conjugate, int from) {
    if (!own.holds(to)) return;
    const T factor = product(alpha, conjugate ? conj(v) : v), *const x = b + ptrdiff_t(from) * ldb;
    T* const y = c + ptrdiff_t(to) * ldc;
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      store(y + j, add_product(broadcast<lanes>(factor), load<lanes>(x + j), load<lanes>(y + j)));
    });
  };
  const T* const values = static_cast<const T*>(h.storage == coo ? h.coordinates->values : h.matrix->values);
  for (int i = own.first; work.unit && i < own.last; ++i) add(i, element<T>(1), false, i);
  const line_part part = work.part;
  const bool conj_line = work.conj_line, conj_mirror = work.conj_mirror;
  // The kind is a constant: to ask at every entry would take a fifth of the time.
  auto add_each = [&](auto kind) {
    auto add_entry = [=](int i, int k, int p) QBR_ALWAYS_INLINE {
      if (!part.holds(k - i)) return;
      const T v = load<1>(values + p);
      kind == line_work::scatter ? add(k, v, conj_line, i) : add(i, v, conj_line, k);
      if (kind == line_work::mirrored && k != i) add(k, v, conj_mirror, i);
    };
    if (order_of_blocks(h) == 1) each_entry(h, add_entry, first, end);
    else add_block_rows<T>(*h.matrix, work, alpha, {b, ldb}, {c, ldc}, columns, add_entry);
  };
  if (work.kind == line_work::dot) add_each(std::integral_constant<int, line_work::dot>{});
  else if (work.kind == line_work::scatter) add_each(std::integral_constant<int, line_work::scatter>{});
  else add_each(std::integral_constant<int, line_work::mirrored>{});
}

// For those of any layout, some columns at a time. Those of a matrix by columns are turned there and back.
template <class T>
void add_entries(const handle& h, int32_t op, description d, bool rows, int n, int results, T alpha, const T* b,
                 int columns, int ldb, T beta, T* c, int ldc) {
  constexpr int line = 64 / sizeof(T);  // of the cache
  const line_work work = work_of(false, op, d.type, d.fill, d.diagonal);
  const int block = order_of_blocks(h);
  // add(b, ldb, beta, c, ldc, columns) for those from number `first` on
  auto add_columns = [=](int first, int count, auto add) {
    if (rows) return add(b + first, ldb, beta, c + first, ldc, count);
    const T* const factor = b + ptrdiff_t(first) * ldb;
    T* const result = c + ptrdiff_t(first) * ldc;
    const core::buffer<T> from(uint64_t(n) * count), to(uint64_t(results) * count);
    if (!from || !to) {  // a single column lies by rows, too
      for (int j = 0; j < count; ++j) add(factor + ptrdiff_t(j) * ldb, 1, beta, result + ptrdiff_t(j) * ldc, 1, 1);
      return;
    }
    const T one = element<T>(1);
    omatcopy<T>('R', 'T', count, n, one, factor, ldb, from, count);
    if (!is_zero(beta)) omatcopy<T>('R', 'T', count, results, one, result, ldc, to, count);
    add(from.data(), count, beta, to.data(), count, count);
    omatcopy<T>('R', 'T', results, count, one, to, count, result, ldc);
  };
  auto in_groups = [=](int width, bool at_once, auto add) {
    auto add_group = [=](int i) { add_columns(i * width, std::min(width, columns - i * width), add); };
    const int groups = (columns - 1) / width + 1;
    if (at_once) return run_pieces(groups, add_group);
    for (int i = 0; i < groups; ++i) add_group(i);
  };
  const int usual = rows ? columns : 4 * line;
  const double entries = h.storage == coo ? h.coordinates->entries : double(h.matrix->entries) * block * block;
  const bool large = blocks::worth_sharing(4 * sizeof(T) * entries * columns);  // what costs four dense terms each

  // Each thread makes some rows of C if few lines add to them.
  if (large && (h.storage == csr || h.storage == csc) && (rows || columns < usual)) {
    const bool in_own = (work.kind == line_work::dot) == (h.storage == csr);
    const line_pieces pieces(*h.matrix, line_count(h),
                             work.kind == line_work::mirrored ? line_pieces::named | line_pieces::own
                             : in_own                         ? line_pieces::own
                                                              : line_pieces::named,
                             columns);
    const result_parts parts(
        results, pieces.count(), [&](int piece) { return pieces.reach(piece); }, entries < 300000);
    if (parts.count())
      return in_groups(usual, false, [&](const T* b, int ldb, T beta, T* c, int ldc, int columns) {
        run_pieces(parts.count(), [&](int p) {
          const result_part& part = parts[p];
          add_rows(h, work, part.own, pieces.first_line(part.first_piece), pieces.first_line(part.last_piece), alpha, b,
                   columns, ldb, beta, c, ldc);
        });
      });
  }
  // Else each takes some columns. Where these lie by rows, a few lines of the cache are too little: threads would wait
  // for each other's neighbours, unless blocks give them enough to do.
  constexpr int strip = 8 * line;
  const bool any_width = !rows || block > 1;
  const int width = any_width ? line : std::max(strip, ((columns - 1) / (thread_count() * line) + 1) * line);
  const bool share = large && (any_width || columns >= 4 * strip);
  in_groups(share ? width : usual, share, [&](const T* b, int ldb, T beta, T* c, int ldc, int columns) {
    add_rows(h, work, all_rows{0, results}, 0, INT32_MAX, alpha, b, columns, ldb, beta, c, ldc);
  });
}

// A diagonal times a dense matrix by rows: each line is looked through for its entry once. If that is missing, the
// product is 0, whatever B holds.
template <class T>
void scale_rows(const compressed_matrix& m, bool conjugated, int first, int last, T alpha, const T* b, int columns,
                int ldb, T beta, T* c, int ldc) {
  const int* const index = m.index - m.base;
  const T* const values = static_cast<const T*>(m.values) - m.base;
  for (int i = first; i < last; ++i) {
    int p = m.start[i];
    const int own = i + m.base, end = m.end[i];
    while (p < end && index[p] != own) ++p;
    const bool found = p < end;
    const T v = found ? load<1>(values + p) : T{}, entry = conjugated ? conj(v) : v;
    const T* const x = b + ptrdiff_t(i) * ldb;
    T* const y = c + ptrdiff_t(i) * ldc;
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      vec<T, lanes> t{};
      if (found) t = product(broadcast<lanes>(entry), scaled(broadcast<lanes>(alpha), load<lanes>(x + j)));
      store(y + j, is_zero(beta) ? t : add_product(load<lanes>(y + j), broadcast<lanes>(beta), t));
    });
  }
}

template <class T>
int32_t times_dense(const handle& h, int32_t op, description d, int32_t layout, T alpha, const T* b, int columns,
                    int ldb, T beta, T* c, int ldc) {
  const bool rows = layout == by_rows;
  const int block = order_of_blocks(h);
  const int n = (op == plain ? h.columns : h.rows) * block, results = (op == plain ? h.rows : h.columns) * block;
  if (ldb < (rows ? columns : n) || ldc < (rows ? columns : results)) return bad_value;
  const bool in_blocks = block > 1;
  const line_work work = work_of(h.storage == csc, op, d.type, d.fill, d.diagonal);
  // As rows do in a plain product, and columns in a transposed one.
  const bool gives_elements = h.storage != coo && work.kind == line_work::dot;
  const bool as_stored =
      gives_elements && d.type == general && !(is_complex<T> && work.conj_line) && h.matrix->three_arrays;
  if (as_stored && (rows || !in_blocks)) {
    const compressed_matrix& m = *h.matrix;
    const T* value = static_cast<const T*>(m.values);
    in_pieces(line_count(h), m.start,
              [&](int first, int last) {
                if (in_blocks)
                  kernel<T>::blocks_times_dense(first, last, 0, columns, block, m.blocks_by_columns, m.start, m.index,
                                                value, alpha, 0, b, ldb, beta, c, ldc, m.base);
                else if (rows)
                  kernel<T>::dense_by_rows(first, last, columns, alpha, value, m.index, m.start, m.end, b, ldb, c, ldc,
                                           beta, m.base);
                else if (const int at = m.start[first] - m.base; (m.start[last] - m.start[first]) / 16 > last - first)
                  // Long rows gain more by several sums at once than by a look at each entry for all columns.
                  for (int j = 0; j < columns; ++j)
                    kernel<T>::vector(first, last, m.base, beta, alpha, c + ptrdiff_t(j) * ldc + first,
                                      b + ptrdiff_t(j) * ldb - m.base, value + at, m.start + first, m.index + at);
                else
                  kernel<T>::dense_by_columns(first, last, columns, alpha, value, m.index, m.start, m.end, b - m.base,
                                              ldb, c, ldc, beta, m.base);
              },
              // To look up an entry costs about as much as four columns.
              {std::max(piece_size{}.entries / block / block, 1), 50 / (4 + columns)});
    return success;
  }
  if (rows && columns >= full_lanes<T> && h.storage != coo && !in_blocks && work.kind == line_work::diagonal) {
    auto scale = [&](int first, int last) {
      scale_rows(*h.matrix, work.conj_line, first, last, alpha, b, columns, ldb, beta, c, ldc);
    };
    h.matrix->three_arrays ? in_pieces(h.matrix->rows, h.matrix->start, scale) : scale(0, h.matrix->rows);
    return success;
  }
  // Whole blocks are not taken apart, and lines that give an element each do well with one column after the other.
  const bool by_numbers = d.type <= triangular || (d.type == block_triangular && !in_blocks),
             one_by_one = as_stored || (gives_elements && !in_blocks);
  if (columns >= full_lanes<T> && by_numbers && (rows || !one_by_one)) {
    add_entries(h, op, d, rows, n, results, alpha, b, columns, ldb, beta, c, ldc);
    return success;
  }
  // Column by column; those of a matrix by rows are copied there and back.
  core::buffer<T> from(rows ? n : 0), to(rows ? results : 0);
  if (!from || !to) return no_memory;
  for (int j = 0; j < columns; ++j) {
    if (!rows) {
      if (int32_t failed = multiply(h, op, d, alpha, b + j * ldb, beta, c + j * ldc)) return failed;
      continue;
    }
    for (int i = 0; i < n; ++i) from[i] = b[i * ldb + j];
    if (!is_zero(beta))
      for (int i = 0; i < results; ++i) to[i] = c[i * ldc + j];
    if (int32_t failed = multiply(h, op, d, alpha, from.data(), beta, to.data())) return failed;
    for (int i = 0; i < results; ++i) c[i * ldc + j] = to[i];
  }
  return success;
}

}  // namespace

}  // namespace qbr::sparse

using namespace qbr::sparse;

#define TIMES_DENSE(p, T)                                                                                        \
  QBR_EXPORT int qbr_sparse_##p##_mm_i4(const handle* a, int op, description d, int layout, T alpha, const T* b, \
                                        int columns, int ldb, T beta, T* c, int ldc) {                           \
    if (int wrong = check<T>(a, op, d, b, c)) return wrong;                                                      \
    if ((layout != by_rows && layout != by_columns) || columns < 1) return bad_value;                            \
    return times_dense(*a, op, d, layout, alpha, b, columns, ldb, beta, c, ldc);                                 \
  }
QBR_FOR_EACH_ELEMENT(TIMES_DENSE)
