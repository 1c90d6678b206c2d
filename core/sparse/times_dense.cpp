// C := alpha * op(A) * B + beta * C for dense B and C.
#include "core/sparse.h"
#include "core/sparse/result_parts.h"
#include "simd/unrolled.h"

namespace qbr::sparse {

namespace {

// C := alpha * op(A) * B + beta * C by rows: each entry that counts adds a multiple of a row of B to a row of C.
template <class T>
void add_rows(const compressed_matrix& m, int lines, const line_work& work, int results, T alpha, const T* b,
              int columns, int ldb, T beta, T* c, int ldc) {
  for (int i = 0; i < results; ++i)
    for (T *x = c + ptrdiff_t(i) * ldc, *const end = x + columns; x < end; ++x)
      *x = is_zero(beta) ? T{} : product(beta, *x);
  auto add = [=](int to, T v, bool conjugate, int from) {
    const T factor = product(alpha, conjugate ? conj(v) : v), *const x = b + ptrdiff_t(from) * ldb;
    T* const y = c + ptrdiff_t(to) * ldc;
    in_vectors<T>(columns, [=](auto lanes, int j) QBR_ALWAYS_INLINE {
      const auto f = broadcast<lanes>(factor), xs = load<lanes>(x + j), ys = load<lanes>(y + j);
      if constexpr (is_complex<T>) store(y + j, ys + product(f, xs));
      else store(y + j, fma(f, xs, ys));
    });
  };
  const bool scatters = work.kind == line_work::scatter;
  for (int i = 0; i < lines; ++i) {
    if (work.unit) add(i, element<T>(1), false, i);
    for (int p = m.start[i] - m.base; p < m.end[i] - m.base; ++p) {
      const int k = m.index[p] - m.base;
      if (!work.part.holds(k - i)) continue;
      const T v = load<1>(static_cast<const T*>(m.values) + p);
      add(scatters ? k : i, v, work.conj_line, scatters ? i : k);
      if (work.kind == line_work::mirrored && k != i) add(k, v, work.conj_mirror, i);
    }
  }
}

template <class T>
int32_t times_dense(const handle& h, int32_t op, description d, int32_t layout, T alpha, const T* b, int columns,
                    int ldb, T beta, T* c, int ldc) {
  const bool rows = layout == by_rows;
  const int block = order_of_blocks(h);
  const int n = (op == plain ? h.columns : h.rows) * block, results = (op == plain ? h.rows : h.columns) * block;
  if (ldb < (rows ? columns : n) || ldc < (rows ? columns : results)) return bad_value;
  if (h.storage == csr && d.type == general && op == plain && h.matrix->three_arrays) {
    const compressed_matrix& m = *h.matrix;
    const T* value = static_cast<const T*>(m.values);
    in_pieces(m.rows, m.start, [&](int first, int last) {
      if (rows)
        kernel<T>::dense_by_rows(first, last, columns, alpha, value, m.index, m.start, m.end, b, ldb, c, ldc, beta,
                                 m.base);
      else
        kernel<T>::dense_by_columns(first, last, columns, alpha, value, m.index, m.start, m.end, b - m.base, ldb, c,
                                    ldc, beta, m.base);
    });
    return success;
  }
  const line_work work = work_of(h.storage == csc, op, d.type, d.fill, d.diagonal);
  const bool in_lines = h.storage == csr || h.storage == csc,
             diagonal_alone = d.type == diagonal || d.type == block_diagonal;
  if (rows && columns >= full_lanes<T> && in_lines && !diagonal_alone) {
    const bool shared = pieces_of_work(int64_t(h.matrix->entries) * columns) > 1;
    const int width = shared ? 64 / sizeof(T) : columns;  // a line of the cache
    run_pieces((columns - 1) / width + 1, [&](int piece) {
      const int first = piece * width;
      add_rows(*h.matrix, line_count(h), work, results, alpha, b + first, std::min(width, columns - first), ldb, beta,
               c + first, ldc);
    });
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

#define TIMES_DENSE(p, T)                                                                                           \
  int qbr_sparse_##p##_mm_i4(const qbr::sparse::handle* a, int op, qbr::sparse::description d, int layout, T alpha, \
                             const T* b, int columns, int ldb, T beta, T* c, int ldc) {                             \
    if (int wrong = qbr::sparse::check<T>(a, op, d, b, c)) return wrong;                                            \
    if ((layout != qbr::sparse::by_rows && layout != qbr::sparse::by_columns) || columns < 1)                       \
      return qbr::sparse::bad_value;                                                                                \
    return qbr::sparse::times_dense(*a, op, d, layout, alpha, b, columns, ldb, beta, c, ldc);                       \
  }
QBR_FOR_EACH_ELEMENT(TIMES_DENSE)
