// Turns the records of a call back into arguments, for the kernels that need no work buffer.
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/direct/whole_operation.h"
#include "frame/export.h"

namespace qbr::gemm {

template <class T>
QBR_ENTRY void direct_selector(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c) {
  struct operand {
    T* data;
    int ld;
  };
  auto operand_of = [](const matrix_desc* m) { return operand{reinterpret_cast<T*>(m->base), m->ld}; };
  operand x = operand_of(a), y = operand_of(b);
  T alpha = op->alpha, beta = op->beta;
  // Operand records hold the shape after transposition, so the columns of the first one are the
  // inner dimension whatever its letter says.
  int k = a->cols;

  // These two leave before `c` is read: B gives the shape and receives the result in place, so
  // neither the record of C nor beta plays a part.
  if (op->op == op_trmm || op->op == op_trsm) {
    auto run = op->op == op_trmm ? trmm_direct<T> : trsm_direct<T>;
    return run(side_of(op->side), triangle_of(op->uplo), view_of(op->transa), is_unit(op->diag), b->rows, b->cols,
               alpha, x.data, x.ld, y.data, y.ld);
  }

  operand z = operand_of(c);
  int m = c->rows, n = c->cols;
  // One triangle of alpha * op(left) * op(right), where exactly one of the two is taken over its diagonal.
  auto rank_k = [&](operand left, operand right, view turned) {
    // The views apply to the operands as stored. For SYRK with the letter N, `left` is used as
    // stored and `right` turned, A * A^T; with another letter it is the other way round, A^T * A.
    bool as_stored = view_of(op->transa) == view::n;
    gemmt_direct(triangle_of(op->uplo), as_stored ? view::n : turned, as_stored ? turned : view::n, m, k, alpha,
                 left.data, left.ld, right.data, right.ld, beta, z.data, z.ld);
  };
  auto symm = [&](auto run) {
    run(side_of(op->side), triangle_of(op->uplo), m, n, alpha, x.data, x.ld, y.data, y.ld, beta, z.data, z.ld);
  };
  switch (op->op) {
    case op_symm:
      return symm(symm_direct<T, false>);
    case op_syrk:
      return rank_k(x, x, view::t);
    case op_syr2k:
      return syr2k_direct(triangle_of(op->uplo), view_of(op->transa), m, k, alpha, x.data, x.ld, y.data, y.ld, beta,
                          z.data, z.ld);
    // Each half is one of the two products of SYR2K, A * B^T or B * A^T. The data and leading
    // dimensions change places together.
    case op_syr2k_half:
      return rank_k(x, y, view::t);
    case op_syr2k_half_swapped:
      return rank_k(y, x, view::t);
    case op_gemmt:
      return gemmt_direct(triangle_of(op->uplo), view_of(op->transa), view_of(op->transb), m, k, alpha, x.data, x.ld,
                          y.data, y.ld, beta, z.data, z.ld);
  }
  if constexpr (is_complex<T>) {
    switch (op->op) {
      case op_hemm:
        return symm(symm_direct<T, true>);
      case op_herk:
        // HERK has real scalars, so only the real parts of alpha and beta count; HER2K below keeps
        // a complex alpha.
        return herk_direct(triangle_of(op->uplo), view_of(op->transa), m, k, alpha.re, x.data, x.ld, beta.re, z.data,
                           z.ld);
      case op_her2k:
        return her2k_direct(triangle_of(op->uplo), view_of(op->transa), m, k, alpha, x.data, x.ld, y.data, y.ld,
                            beta.re, z.data, z.ld);
      case op_her2k_half:
      case op_her2k_half_swapped:
        if (op->op == op_her2k_half) rank_k(x, y, view::c);
        else rank_k(y, x, view::c);
        // The diagonal of one half is complex in general, that of a Hermitian C is real. For order
        // 1, x = i and y = 1 with alpha = 1 give i, whose conjugate comes from the other half: the
        // imaginary parts cancel in the sum, so they can be dropped here.
        for (int j = 0; j < m; ++j) z.data[j + j * z.ld].im = 0;
        return;
    }
  }
  gemm_direct(view_of(op->transa), view_of(op->transb), m, n, k, alpha, x.data, x.ld, y.data, y.ld, beta, z.data, z.ld);
}

#define INSTANTIATE(p, T) template void direct_selector(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
