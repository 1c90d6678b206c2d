/*
 * Drives a product of which one triangle of C is wanted, placed by *diag. Both entries work on a
 * copy of the operation, let apply_beta deal with C first, and stop there if it returns false. The
 * first then obtains memory and multiplies block by block, the second takes its memory as given
 * and multiplies in a single call. If there is no memory, both return no_buffer.
 */
#include "blas/gemm/blocked/blocked_product.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

template <class T>
QBR_ENTRY int32_t triangle_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, const int32_t* diag,
                                  buf_rec* supplied, kernel_info<T>* info) {
  int m = c->rows, k = a->cols;
  op_desc<T> rest = *op;  // the caller's record stays, for other blocks of C
  if (!apply_beta(rest, k, *c, *info, true, diag)) return 0;
  // A supplied record gives the sizes and routines, but its memory is still obtained and released
  // here.
  buf_rec own = supplied ? buf_rec{} : initialize_buffers<T>(*a, *b, info->blk), &buffer = supplied ? *supplied : own;
  buffer.get(&buffer);
  if (core::check_ptr_and_warn(buffer.base, info->routine_name)) {
    // C may have been scaled by now, so the caller gets back the beta that is left and doesn't
    // apply it twice.
    op->beta = rest.beta;
    return no_buffer;
  }
  blocked_product<T> product{*info, *a, *b, *c, rest.alpha, rest.beta, buffer, *diag};
  // As few row blocks as fit the buffer, all of about the same height.
  constexpr int mr = block_sizes<T>.mr;
  // With m 100, mb 48 and mr 4 there are 3 blocks of height 36, 36 and 28, where plain cutting
  // would give 48, 48 and 4.
  int blocks = (m + buffer.mb - 1) / buffer.mb, height = (m + blocks * mr - 1) / (blocks * mr) * mr;
  in_blocks(k, buffer.kb,
            [&](range depth) { in_blocks(m, height, [&](range rows) { product.multiply_rows(rows, depth, mr); }); });
  buffer.release(&buffer);
  return 0;
}

template <class T>
QBR_ENTRY int32_t packed_a_triangle_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c,
                                           const int32_t* diag, buf_rec* buffer, kernel_info<T>* info) {
  int k = a->cols;
  op_desc<T> rest = *op;
  if (!apply_beta(rest, k, *c, *info, true, diag)) return 0;
  // The memory belongs to the caller, who has to obtain it before this call and release it
  // afterwards. Unlike above, the record can't be null.
  if (core::check_ptr_and_warn(buffer->base, info->routine_name)) {
    op->beta = rest.beta;
    return no_buffer;
  }
  blocked_product<T>{*info, *a, *b, *c, rest.alpha, rest.beta, *buffer, *diag}.multiply_packed(k);
  return 0;
}

#define INSTANTIATE(p, T)                                                                                           \
  template int32_t triangle_driver(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, const int32_t*, buf_rec*, \
                                   kernel_info<T>*);                                                                \
  template int32_t packed_a_triangle_driver(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, const int32_t*,  \
                                            buf_rec*, kernel_info<T>*);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
