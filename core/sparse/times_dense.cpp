// C := alpha * op(A) * B + beta * C for dense B and C.
#include <atomic>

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
    static inline constinit bound_function<int(int first, int last, int, int columns, int block, int by_columns,      \
                                               I start, I column, V value, T alpha, int dense_by_columns, V b,        \
                                               int ldb, T beta, T* c, int ldc, int base)>                             \
        blocks_times_dense{kernels, "qbr_sparse_" #p "_bsr_ng_n_mm_rows_i4_avx2"};                                    \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

// For dense matrices by rows: each entry that counts adds a multiple of a row of B to a row of C.
template <class T>
void add_rows(const handle& h, const line_work& work, int results, T alpha, const T* b, int columns, int ldb, T beta,
              T* c, int ldc) {
  for (int i = 0; i < results; ++i)
    for (T *x = c + ptrdiff_t(i) * ldc, *const end = x + columns; x < end; ++x)
      *x = is_zero(beta) ? T{} : product(beta, *x);
  auto add = [=](int to, T v, bool conjugate, int from) {
    const T factor = product(alpha, conjugate ? conj(v) : v), *const x = b + ptrdiff_t(from) * ldb;
    T* const y = c + ptrdiff_t(to) * ldc;
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      store(y + j, add_product(broadcast<lanes>(factor), load<lanes>(x + j), load<lanes>(y + j)));
    });
  };
  const T* const values = static_cast<const T*>(h.storage == coo ? h.coordinates->values : h.matrix->values);
  for (int i = 0; work.unit && i < results; ++i) add(i, element<T>(1), false, i);
  const line_part part = work.part;
  const bool conj_line = work.conj_line, conj_mirror = work.conj_mirror;
  // The kind is a constant: to ask at every entry would take a fifth of the time.
  auto add_each = [&](auto kind) {
    each_entry(h, [=](int i, int k, int p) QBR_ALWAYS_INLINE {
      if (!part.holds(k - i)) return;
      const T v = load<1>(values + p);
      kind == line_work::scatter ? add(k, v, conj_line, i) : add(i, v, conj_line, k);
      if (kind == line_work::mirrored && k != i) add(k, v, conj_mirror, i);
    });
  };
  if (work.kind == line_work::dot) add_each(std::integral_constant<int, line_work::dot>{});
  else if (work.kind == line_work::scatter) add_each(std::integral_constant<int, line_work::scatter>{});
  else add_each(std::integral_constant<int, line_work::mirrored>{});
}

// For those of any layout, some columns at a time. Those of a matrix by columns are turned there and back.
template <class T>
int32_t add_entries(const handle& h, int32_t op, description d, bool rows, int n, int results, T alpha, const T* b,
                    int columns, int ldb, T beta, T* c, int ldc) {
  constexpr int line = 64 / sizeof(T);  // of the cache
  const line_work work = work_of(false, op, d.type, d.fill, d.diagonal);
  const int numbers = order_of_blocks(h) * order_of_blocks(h);
  const int64_t entries = h.storage == coo ? h.coordinates->entries : int64_t(h.matrix->entries) * numbers;
  const int width = pieces_of_work(entries * columns) > 1 ? line : rows ? columns : 4 * line;
  std::atomic<bool> complete = true;
  run_pieces((columns - 1) / width + 1, [&](int piece) {
    const int first = piece * width, count = std::min(width, columns - first);
    if (rows) return add_rows(h, work, results, alpha, b + first, count, ldb, beta, c + first, ldc);
    const core::buffer<T> from(uint64_t(n) * count), to(uint64_t(results) * count);
    if (!from || !to) return void(complete = false);
    T* const result = c + ptrdiff_t(first) * ldc;
    const T one = element<T>(1);
    omatcopy<T>('R', 'T', count, n, one, b + ptrdiff_t(first) * ldb, ldb, from, count);
    if (!is_zero(beta)) omatcopy<T>('R', 'T', count, results, one, result, ldc, to, count);
    add_rows(h, work, results, alpha, from.data(), count, count, beta, to.data(), count);
    omatcopy<T>('R', 'T', results, count, one, to, count, result, ldc);
  });
  return complete ? success : no_memory;
}

template <class T>
int32_t times_dense(const handle& h, int32_t op, description d, int32_t layout, T alpha, const T* b, int columns,
                    int ldb, T beta, T* c, int ldc) {
  const bool rows = layout == by_rows;
  const int block = order_of_blocks(h);
  const int n = (op == plain ? h.columns : h.rows) * block, results = (op == plain ? h.rows : h.columns) * block;
  if (ldb < (rows ? columns : n) || ldc < (rows ? columns : results)) return bad_value;
  const bool as_stored =
      (h.storage == csr || h.storage == bsr) && d.type == general && op == plain && h.matrix->three_arrays;
  if (as_stored && (rows || h.storage == csr)) {
    const compressed_matrix& m = *h.matrix;
    const T* value = static_cast<const T*>(m.values);
    in_pieces(m.rows, m.start,
              [&](int first, int last) {
                if (h.storage == bsr)
                  kernel<T>::blocks_times_dense(first, last, 0, columns, block, m.blocks_by_columns, m.start, m.index,
                                                value, alpha, 0, b, ldb, beta, c, ldc, m.base);
                else if (rows)
                  kernel<T>::dense_by_rows(first, last, columns, alpha, value, m.index, m.start, m.end, b, ldb, c, ldc,
                                           beta, m.base);
                else
                  kernel<T>::dense_by_columns(first, last, columns, alpha, value, m.index, m.start, m.end, b - m.base,
                                              ldb, c, ldc, beta, m.base);
              },
              // To look up an entry costs about as much as four columns.
              {std::max(30000 / block / block, 1), 50 / (4 + columns)});
    return success;
  }
  // Whole blocks are not taken apart, and lines that give an element each do well with one column after the other.
  const bool by_numbers = d.type <= triangular || (d.type == block_triangular && h.storage != bsr),
             gives_elements = (h.storage == csr || h.storage == csc) &&
                              work_of(h.storage == csc, op, d.type, d.fill, d.diagonal).kind == line_work::dot;
  if (columns >= full_lanes<T> && by_numbers && (rows || !(as_stored || gives_elements)))
    return add_entries(h, op, d, rows, n, results, alpha, b, columns, ldb, beta, c, ldc);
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
