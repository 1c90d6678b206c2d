/*
 * Multiplies general and symmetric matrices block by block through a packing buffer. Both drivers
 * first let apply_beta reduce beta to 0 or 1, the two values blocked_product can take, and stop
 * there if no product remains. Then gemm_driver gets its panels and leaves the nesting of the
 * loops to multiply_blocks, while packed_a_driver finds op(A) packed already and only packs B.
 * Without a buffer both hand the operation, with the beta that remains, to the direct routine of
 * the record.
 */
#include <utility>

#include "blas/gemm/blocked/blocked_product.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

template <class T>
void multiply_blocks(const blocked_product<T>& product, int k, int loop_order) {
  // Any nesting must bring the first block of depth to a part of C before the later ones, as
  // multiply applies beta there and 1 afterwards. With k = 600 and kb = 256, beta goes with steps
  // 0 to 255, and the blocks from 256 and 512 add to the result.
  int m = product.c.rows, n = product.c.cols;
  const buf_rec& sizes = product.buffer;
  constexpr int chunk = block_sizes<T>.mr;
  auto each_m = [&](auto f) { in_blocks(m, sizes.mb, f); };
  auto each_k = [&](auto f) { in_blocks(k, sizes.kb, f); };
  auto each_n = [&](auto f) { in_blocks(n, sizes.nb, f); };
  switch (loop_order) {
    default:
      each_m([&](range rows) { each_k([&](range depth) { product.multiply_rows(rows, depth, chunk); }); });
      break;
    case order_kmn:
      each_k([&](range depth) { each_m([&](range rows) { product.multiply_rows(rows, depth, chunk); }); });
      break;
    case order_knm:
      // Here one packed block of B serves all rows, and A is packed anew for each block of
      // columns. The other orders go through multiply_rows, which keeps A packed and packs B anew
      // for each block of rows.
      each_k([&](range depth) {
        each_n([&](range cols) {
          panel packed_b = product.pack_b(depth, cols);
          each_m([&](range rows) { product.multiply(product.pack_a(rows, depth), packed_b, rows, depth, cols); });
        });
      });
      break;
    case order_whole_kmn:
      // A chunk as large as the block packs all its rows before the first multiplication.
      each_k([&](range depth) { each_m([&](range rows) { product.multiply_rows(rows, depth, rows.count()); }); });
      break;
  }
}

}  // namespace

template <class T>
QBR_ENTRY int32_t gemm_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec* supplied,
                              kernel_info<T>* info) {
  matrix_desc *left = a, *right = b;
  if (op->op == op_symm || op->op == op_hemm) {
    // With the symmetric matrix on the right the product is B * A, so B becomes the left factor.
    // initialize_kernel_info puts the symmetric pack into the slot of the right factor to match.
    if (op->side_code != code_left) {
      std::swap(left, right);
    } else {  // the packs of a symmetric A read it through its transpose
      a->flags |= flag_t;
      a->addr = matrix_elem_addr_row;
    }
  }
  // Read after the exchange: the inner dimension belongs to the left factor, which may be B.
  int k = left->cols;
  if (!apply_beta(*op, k, *c, *info, true)) return 0;
  buf_rec buffer = supplied ? *supplied : initialize_buffers<T>(*left, *right, info->blk);
  if (!supplied) buffer.mode = both_panels;  // for a symmetric matrix, whatever class the caller has
  const int32_t order = info->blk.loop_order;
  // One chunk of A suffices only if no later block of columns needs it again and the loop order
  // packs by chunks; each chunk then overwrites the one before. The other two orders need room for
  // a whole block of rows.
  get_panels<T>(buffer, !supplied && right->cols <= buffer.nb && (order == order_mkn || order == order_kmn));
  if (core::check_ptr_and_warn(buffer.base, routine_name<T>(op_gemm))) {
    // The direct routine gets a and b unexchanged, since it reads the side itself.
    info->direct(op, a, b, c);
    return 0;
  }
  multiply_blocks<T>({*info, *left, *right, *c, op->alpha, op->beta, buffer}, k, info->blk.loop_order);
  if (!supplied) buffer.release(&buffer);
  return 0;
}

template <class T>
QBR_ENTRY int32_t packed_a_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec* buffer,
                                  kernel_info<T>* info) {
  int k = a->cols;
  // For complex types a beta of 0 is applied to C here, and the kernels then add with a beta of 1;
  // real kernels store instead.
  if (!apply_beta(*op, k, *c, *info, !is_complex<T>)) return 0;
  if (core::check_ptr_and_warn(buffer->base, routine_name<T>(op_gemm))) {
    info->direct(op, a, b, c);
    return 0;
  }
  blocked_product<T>{*info, *a, *b, *c, op->alpha, op->beta, *buffer}.multiply_packed(k);
  return 0;
}

#define INSTANTIATE(p, T)                                                                                         \
  template int32_t gemm_driver(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, buf_rec*, kernel_info<T>*); \
  template int32_t packed_a_driver(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, buf_rec*, kernel_info<T>*);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
