// How a level-3 call runs on packed blocks. Its entry describes the call (describe.h), initialize_kernel_info chooses
// the routines for it, and the driver among them works through the blocks.
#pragma once

#include "blas/gemm/blocked/describe.h"
#include "blas/gemm/blocked/kernels/block_sizes.h"

namespace qbr::gemm {

// The version of these records that callers ask for.
constexpr int32_t interface_level = 4;

// The blocking record of a kernel class, its register block set.
template <class T>
blk_info blocking(int32_t kernel_class = class_general);

// The routines that carry out one operation. The triangle of a symmetric or triangular A stands in its flags.
template <class T>
kernel_info<T> initialize_kernel_info(const op_desc<T>& op, const matrix_desc& a, const matrix_desc& b,
                                      blk_info blk = blocking<T>());
// The name in warnings: "DGEMM".
template <class T>
const char* routine_name(int32_t op);

// Block sizes for C (m x n) += A (m x k) * B (k x n). The buffer is not there yet: call `get`, then test `base`.
template <class T>
buf_rec initialize_buffers(const matrix_desc& a, const matrix_desc& b, const blk_info& blk);
// The same for a triangular solve with A on that side of B; its diagonal blocks have whole register blocks.
template <class T>
buf_rec trsm_initialize_buffers(side s, const matrix_desc& a, const matrix_desc& b, const blk_info& blk);

// What kinds of panels a work buffer holds.
enum buffer_mode : int32_t { panel_a = 1, panel_b = 2, both_panels = 3, copies_of_b = 4, copies_of_a = 5 };

// ---- Routines that the record names. None reports anything but a missing buffer, as the core library's warning. ----

// General and symmetric products; without a buffer through the direct selector.
template <class T>
int32_t gemm_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec* buffer,
                    kernel_info<T>* info);
// Products with the whole of op(A) already packed in the caller's buffer.
template <class T>
int32_t packed_a_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec* buffer,
                        kernel_info<T>* info);
// Updates of one triangle of C, whose first row lies *diag rows below its first column's diagonal element. Without a
// buffer they return `no_buffer` and leave the product to the direct selector.
constexpr int32_t no_buffer = 2;
template <class T>
int32_t triangle_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, const int32_t* diag,
                        buf_rec* buffer, kernel_info<T>* info);
// The same with the whole of op(A) already packed in the caller's buffer.
template <class T>
int32_t packed_a_triangle_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, const int32_t* diag,
                                 buf_rec* buffer, kernel_info<T>* info);
// Products and solves with a triangular A, in place in B; the record of C is not read. Without a buffer through the
// direct selector.
template <class T>
int32_t triangular_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc*, buf_rec* buffer,
                          kernel_info<T>* info);
// Any operation on unpacked operands, without a buffer.
template <class T>
void direct_selector(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c);

}  // namespace qbr::gemm
