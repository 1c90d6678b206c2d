// C := alpha * op(A) * B + beta * C for dense B and C.
#include "core/sparse.h"
#include "core/sparse/matrix.h"

namespace qbr::sparse {

namespace {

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
