// Symmetric products of a sparse matrix into the upper triangle of a dense one.
#include "core/sparse/outer_factors.h"
#include "core/sparse/row_shares.h"

namespace qbr::sparse {

namespace {

// Multiplies op(A) by its conjugate transpose, in triple with a dense matrix B between them, and
// adds the result to beta times C. The exported functions lead to square or triple, which check
// the arguments, have find_factors build both factors, and split the rows of C into shares of
// about equal work. Each share gets work memory and runs a kernel chosen by the layout of C.
// Failures return before the shares run, so C then stays as it was.
template <class T>
struct kernel;
// The layout picks from each pair as a bool: place 0 is for C by rows, place 1 for C by columns.
// The order of the two must not change.
#define KERNELS(p, T)                                                                                                  \
  template <>                                                                                                          \
  struct kernel<T> {                                                                                                   \
    using square = void(int first, int last, int n, rows_of<T>, rows_of<T>, int* passed, T alpha, T beta, T* c, int);  \
    using triple = void(int first, int last, int n, int inner, rows_of<T>, const T* b, int ldb, T alpha, T beta, T* c, \
                        int ldc, T* work);                                                                             \
    static inline constinit bound_function<square> squares[2]{                                                         \
        bound_function<square>{kernels, "qbr_sparse_" #p "_csr__g_n_syrkd_alf_c_ker_i4_avx2"},                         \
        bound_function<square>{kernels, "qbr_sparse_" #p "_csr__g_n_syrkd_alf_f_ker_i4_avx2"}};                        \
    static inline constinit bound_function<triple> triples[2]{                                                         \
        bound_function<triple>{kernels, "qbr_sparse_" #p "_csr__g_n_syprd_c_ker_i4_avx2"},                             \
        bound_function<triple>{kernels, "qbr_sparse_" #p "_csr__g_n_syprd_f_ker_i4_avx2"}};                            \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

template <class T>
int32_t check_dense(int32_t op, const handle* a, const T* c, int32_t layout, int32_t ldc) {
  if (!a || !c) return null_pointer;
  if (!is_operation(op) || (layout != by_rows && layout != by_columns) || a->element != element_code<T>)
    return bad_value;
  if (a->storage != csr) return unsupported;
  if (!a->matrix) return broken_handle;
  if (lack_arrays(all_at_once, *a->matrix)) return null_pointer;
  // C is square, of the order of op(A)'s rows, so one bound serves both layouts. For A of 300 rows
  // and 500 columns ldc must be at least 300 if op is plain, otherwise 500.
  return ldc < (op == plain ? a->matrix->rows : a->matrix->columns) ? bad_value : success;
}

// op(A) and its conjugate transposed.
template <class T>
int32_t find_factors(int32_t op, handle* a, std::optional<outer_factors<T>>& factors) {
  // This must come first: a->turned, read below, is the transpose that the call leaves in the
  // handle. The factors are put into the optional only then.
  if (int32_t failed = qbr_sparse_transposeMatrix_i4(a, is_complex<T> ? conjugated : transposed)) return failed;
  const compressed_matrix &m = *a->matrix, &t = *a->turned;
  factors.emplace(op, m.rows, m.columns, operand_of(m), operand_of<T>(t, conjugated), 1, true);
  return factors->exist() ? success : no_memory;
}

template <class T>
int32_t square(int32_t op, handle* a, T alpha, T beta, T* c, int32_t layout, int32_t ldc) {
  if (int32_t wrong = check_dense(op, a, c, layout, ldc)) return wrong;
  std::optional<outer_factors<T>> factors;
  if (int32_t failed = find_factors(op, a, factors)) return failed;
  factors->merge_repeats();
  // Asked again, as merging can leave the factors without memory.
  if (!factors->exist()) return no_memory;
  const int n = factors->outer, inner = factors->inner;
  const rows_of<T> left = as_kernels_see<T>(factors->left), right = as_kernels_see<T>(factors->right);
  // Row i costs its n - i elements from the diagonal on, plus its products. With n = 1000 row 0
  // counts 1000 elements and row 999 only one, so equal numbers of rows would be unequal work. The
  // memory has one int for each inner index.
  const row_shares shares(n, uint64_t(inner) * sizeof(int),
                          [&](int i) { return n - i + products_in_row(i, factors->left, factors->right); });
  if (!shares.exist()) return no_memory;
  const bool in_columns = layout == by_columns;
  shares.run([=](int first, int last, void* memory) {
    int* const passed = static_cast<int*>(memory);
    // A share that begins in the middle has not gone through the rows above it, so what the kernel
    // would have passed by then is found here for row first.
    find_passed(first, inner, right, passed);
    if (is_zero(beta))  // the kernel would multiply what is there
      for (int i = first; i < last; ++i)
        for (int j = i; j < n; ++j) c[in_columns ? i + j * ldc : i * ldc + j] = T{};
    // Where beta is 0 the triangle has just been cleared, and a factor of 1 keeps the zeros. An
    // old NaN would survive a multiplication by 0. Elements below the diagonal are not cleared.
    kernel<T>::squares[in_columns](first, last, n, left, right, passed, alpha, is_zero(beta) ? element<T>(1) : beta, c,
                                   ldc);
  });
  return success;
}

template <class T>
int32_t triple(int32_t op, handle* a, const T* b, int32_t ldb, T alpha, T beta, T* c, int32_t layout, int32_t ldc) {
  if (!b) return null_pointer;
  if (int32_t wrong = check_dense(op, a, c, layout, ldc)) return wrong;
  std::optional<outer_factors<T>> factors;
  if (int32_t failed = find_factors(op, a, factors)) return failed;
  const int n = factors->outer, inner = factors->inner;
  // B has the order of the inner dimension, which is known only once op has been applied to the
  // shape of A.
  if (ldb < inner) return bad_value;
  const rows_of<T> left = as_kernels_see<T>(factors->left);
  const int entries = left.end[n - 1] - left.start[0];
  // Row i times B costs its entries times inner; the product with rows i to n - 1 costs about
  // their part of all entries. With n = 100, inner = 50, 1000 entries and 10 in each row, row 0
  // counts 500 + 1000 and row 75 counts 500 + 250. This is only an estimate to balance the shares.
  const row_shares shares(n, uint64_t(inner) * sizeof(T), [=](int i) {
    return uint64_t(left.end[i] - left.start[i]) * inner + int64_t(entries) * (n - i) / n;
  });
  if (!shares.exist()) return no_memory;
  // The work memory holds inner elements of T for each share.
  shares.run([=](int first, int last, void* memory) {
    kernel<T>::triples[layout == by_columns](first, last, n, inner, left, b, ldb, alpha, beta, c, ldc,
                                             static_cast<T*>(memory));
  });
  return success;
}

}  // namespace

}  // namespace qbr::sparse

using namespace qbr::sparse;

// The handle does not carry its element type in C++, so check_dense compares it with T: a function
// called with a matrix of another type returns bad_value.
#define EXPORT(p, T)                                                                                                  \
  QBR_EXPORT int qbr_sparse_##p##_syrkd_i4(int op, handle* a, T alpha, T beta, T* c, int layout, int ldc) {           \
    return square<T>(op, a, alpha, beta, c, layout, ldc);                                                             \
  }                                                                                                                   \
  QBR_EXPORT int qbr_sparse_##p##_syprd_i4(int op, handle* a, const T* b, int ldb, T alpha, T beta, T* c, int layout, \
                                           int ldc) {                                                                 \
    return triple<T>(op, a, b, ldb, alpha, beta, c, layout, ldc);                                                     \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
