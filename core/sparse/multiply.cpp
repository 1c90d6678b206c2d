// y := alpha * op(A) * x + beta * y: chooses the kernel, and cuts the rows into pieces. Pieces depend on the matrix
// alone, so that results do not change with the number of threads.
#include "core/blas.h"
#include "core/sparse.h"
#include "core/sparse/matrix.h"

namespace qbr::sparse {

namespace {

// run(first, last) for pieces of some 30,000 entries. Kernels choose the order of their sums by piece.
template <class Run>
void for_pieces(int lines, const int* start, int base, Run run) {
  // A piece ends at the first line that starts at least this many entries after the piece does, so
  // lines are kept whole. With base 0 and lines of 20,000 entries the limit is 30,000, and the
  // first piece takes two lines, or 40,000 entries.
  constexpr int most = 30000;
  for (int first = 0; first < lines;) {
    // Near the top of int the sum would overflow. The margin of twice the piece also covers the
    // base.
    const int limit = start[first] - base > INT32_MAX - 2 * most ? INT32_MAX : start[first] + most;
    // The binary search needs starts that do not descend, which is why the caller asks for
    // three_arrays first.
    int last = int(std::lower_bound(start + first, start + lines, limit) - start);
    // At least one line is taken, or the loop could stand still.
    last = std::min(std::max(last, first + 1), lines);
    run(first, last);
    first = last;
  }
}

// Multiplies with the form that optimise left, diagonals before slices. False means that y is
// untouched and the caller must go on. Lines are handled by eights: 20 lines are 2 full groups and
// 4 more for diagonals, but 3 slices, the last with 4 lines.
template <class T>
bool multiply_optimized(const compressed_matrix& m, int lines, int others, T alpha, const T* x, T beta, T* y) {
  const optimized_data* o = m.optimized;
  if (!o) return false;
  if (const product_data* p = o->diagonals)
    kernel<T>::diagonals(lines / 8, lines % 8, others, p->start, p->index, static_cast<T*>(p->values), alpha, beta, x,
                         y);
  else if (const product_data* p = o->slices)
    kernel<T>::slices(0, (lines + 7) / 8, lines % 8, 0, static_cast<T*>(p->values), p->index, p->start, p->start + 1, x,
                      y, 0, alpha, beta);
  else return false;
  return true;
}

// The values come apart from m, so that a turned matrix can be used with its conjugated numbers.
template <class T>
int32_t multiply_matrix(const compressed_matrix& m, bool by_columns, const void* values, int32_t op, description d,
                        T alpha, const T* x, T beta, T* y) {
  const line_work work = work_of(by_columns, op, d.type, d.fill, d.diagonal);
  const int lines = by_columns ? m.columns : m.rows, others = by_columns ? m.rows : m.columns;
  const T* value = static_cast<const T*>(values);
  // The kernels for whole matrices are told neither op nor description. They can serve only if no
  // entry is left out, no unit diagonal is implied and nothing needs conjugating, which for real
  // numbers is so anyway.
  const bool everything = !work.unit && work.part.span == every_entry.span && (!work.conj_line || !is_complex<T>);
  // The optimised forms hold values of their own, so another array, such as the conjugated one,
  // must not reach them.
  if (everything && work.kind == line_work::dot && values == m.values) {
    if (multiply_optimized(m, lines, others, alpha, x, beta, y)) return success;
    if (m.three_arrays) {
      for_pieces(lines, m.start, m.base, [&](int first, int last) {
        // The arrays of the piece are moved to its first line or entry, while x stays whole
        // because a row may name any column. Taking the base off x lets an index be used as it is:
        // with base 1, index 1 reads x[0].
        const int at = m.start[first] - m.base;
        kernel<T>::rows(first, last, m.base, beta, alpha, y + first, x - m.base, value + at, m.start + first,
                        m.index + at);
      });
      return success;
    }
  }
  if (everything && work.kind == line_work::scatter && m.three_arrays) {
    const int at = m.start[0] - m.base;
    kernel<T>::scatter(lines, others, m.base, beta, alpha, y, x, value + at, m.start, m.index + at);
    return success;
  }
  // These kernels get both start and end, so they also serve lines with gaps between them, and
  // they apply op and the description themselves.
  auto& run = by_columns ? kernel<T>::lines_of_columns : kernel<T>::lines_of_rows;
  auto multiply_lines = [&](int first, int last, T* to) {
    run(first, last, m.base, m.start, m.end, m.index, value, alpha, beta, x, to, op, d.type, d.fill, d.diagonal);
  };
  if (work.own_lines_only()) {
    multiply_lines(0, lines, y);
    return success;
  }
  // The lines add to a vector of zeros, which then enters with alpha: y itself where nothing else is in it.
  const int n = op == plain ? m.rows : m.columns;
  // Memory is taken before anything is written, so y is unchanged if there is none. With beta zero
  // no length is needed, and the old y is overwritten by zeros without being read.
  core::buffer<T> apart(is_zero(beta) ? 0 : n);
  if (!apart) return no_memory;
  T* const sum = is_zero(beta) ? y : apart.data();
  std::fill_n(sum, n, T{});
  multiply_lines(0, lines, sum);
  // With beta zero and alpha 2 this scales y in place; with alpha one y is finished already.
  if (sum != y || !is_one(alpha)) kernel<T>::merge(0, n, n, 1, alpha, beta, sum, y);
  return success;
}

float dot(int n, const float* x, const float* y) {
  const int one = 1;
  return qbr_blas_sdot(&n, x, &one, y, &one);
}
double dot(int n, const double* x, const double* y) {
  const int one = 1;
  return qbr_blas_ddot(&n, x, &one, y, &one);
}
// The complex products conjugate neither vector, whatever op was, and the result comes back
// through the first argument.
complex<float> dot(int n, const complex<float>* x, const complex<float>* y) {
  const int one = 1;
  complex<float> sum;
  qbr_blas_cdotu(&sum, &n, x, &one, y, &one);
  return sum;
}
complex<double> dot(int n, const complex<double>* x, const complex<double>* y) {
  const int one = 1;
  complex<double> sum;
  qbr_blas_zdotu(&sum, &n, x, &one, y, &one);
  return sum;
}

}  // namespace

// Tries a matrix derived for this description, then the transposed copy, and last the matrix as
// stored, which serves any case the others do not.
template <class T>
int32_t multiply(const handle& h, int32_t op, description d, T alpha, const T* x, T beta, T* y) {
  const bool by_columns = h.storage == csc;
  // The derived matrix is multiplied as a general one by rows, even if the handle is csc.
  if (const compressed_matrix* m = h.derived[0]; m && m->word0 == code_of(d) && changes_nothing(op, d))
    return multiply_matrix(*m, false, m->values, plain, {general, full, non_unit}, alpha, x, beta, y);
  // A transposed copy that optimise left makes a product of rows from one that scatters.
  const bool scatters = work_of(by_columns, op, d.type, d.fill, d.diagonal).kind == line_work::scatter;
  // Symmetric and hermitian matrices are left out: one triangle stands for both, so their lines
  // would scatter after turning, too.
  if (const compressed_matrix* turned = h.turned;
      turned && scatters && op != plain && d.type != symmetric && d.type != hermitian) {
    // This is null if no conjugated copy was made; the stored matrix is then used with the
    // original op.
    const void* values = is_complex<T> && op == conjugated ? turned->conjugated_values : turned->values;
    // Turning moves an entry from (3, 1) to (1, 3), so a lower triangle becomes an upper one. op
    // becomes plain because the copy already contains it.
    const description flipped{d.type, d.fill == lower ? upper : lower, d.diagonal};
    if (values) return multiply_matrix(*turned, by_columns, values, plain, flipped, alpha, x, beta, y);
  }
  return multiply_matrix(*h.matrix, by_columns, h.matrix->values, op, d, alpha, x, beta, y);
}

}  // namespace qbr::sparse

// The explicit instantiation lets other sources link to multiply. In dotmv a null dot is refused
// before y changes, and a is read for its sizes only after the product succeeded. The dot product
// thus uses the new y, over the shorter of the two dimensions. The parameter dot hides the
// functions of that name, hence the qualified call.
#define PRODUCTS(p, T)                                                                                                 \
  template int32_t qbr::sparse::multiply(const handle&, int32_t, description, T, const T*, T, T*);                     \
  int qbr_sparse_##p##_mv_i4(const qbr::sparse::handle* a, int op, qbr::sparse::description d, T alpha, const T* x,    \
                             T beta, T* y) {                                                                           \
    const int wrong = qbr::sparse::check<T>(a, op, d, x, y);                                                           \
    return wrong ? wrong : qbr::sparse::multiply(*a, op, d, alpha, x, beta, y);                                        \
  }                                                                                                                    \
  int qbr_sparse_##p##_dotmv_i4(const qbr::sparse::handle* a, int op, qbr::sparse::description d, T alpha, const T* x, \
                                T beta, T* y, T* dot) {                                                                \
    const int failed = dot ? qbr_sparse_##p##_mv_i4(a, op, d, alpha, x, beta, y) : int(qbr::sparse::null_pointer);     \
    if (!failed) *dot = qbr::sparse::dot(std::min(a->rows, a->columns), x, y);                                         \
    return failed;                                                                                                     \
  }
QBR_FOR_EACH_ELEMENT(PRODUCTS)
