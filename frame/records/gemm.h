// The records through which a level-3 call passes from its entry to the blocked drivers. Other modules read some of
// them, so their layouts are fixed to the word.
#pragma once

#include <cstddef>
#include <cstdint>

#include "simd/element.h"

namespace qbr::gemm {

enum operation : int32_t {
  op_gemm = 0,
  op_symm = 1,
  op_hemm = 2,
  op_syrk = 3,
  op_herk = 4,
  op_syr2k = 5,
  op_her2k = 6,
  op_trmm = 7,
  op_trsm = 8,
  op_gemmt = 9,
  // Half of a rank-2k update, on operands as given or exchanged; only the direct selector meets them.
  op_syr2k_half = 12,
  op_syr2k_half_swapped = 13,
  op_her2k_half = 14,
  op_her2k_half_swapped = 15,
};

// Letters as codes. -1 stands for a letter that is none of these.
enum : int32_t { code_n = 0, code_t = 1, code_c = 2, code_absent = 3 };  // transposition
enum : int32_t { code_upper = 0, code_lower = 1 };
enum : int32_t { code_left = 0, code_right = 1 };
enum : int32_t { code_unit = 0, code_non_unit = 1 };
enum : int32_t { code_none = 2 };  // the operation has no side, triangle or diagonal

enum matrix_flags : int32_t {
  flag_n = 1,
  flag_t = 2,
  flag_c = 4,
  flag_lower = 8,
  flag_upper = 16,
  flag_non_unit = 32,
  flag_unit = 64,
};

// One operand as the operation sees it, after transposition; also one block of it.
struct matrix_desc {
  char* base;
  int32_t rows, cols, ld, row_off, col_off, full_rows, esize, flags;
  char* (*addr)(int32_t row, int32_t col, const matrix_desc*);
};

// One packed operand: groups of `group` rows or columns, each k step by k step.
struct panel {
  char* ptr;
  int32_t kb, count, chunk_size, ku, group, rkb, esize, align;
  char* (*addr)(int32_t k, int32_t offset, const panel*);
};

struct blk_info {
  int32_t mode, kernel_class, loop_order, buffer_routines, reserved[3];
  int32_t mr, nr, ku, mr_lines, nr_lines, ku_lines, vector_length;
  int32_t (*adjust)(blk_info*);
};

// Callers use class_general_too, which is class_general.
enum kernel_class : int32_t { class_general = 2, class_packed_a = 4, class_unpacked = 16, class_general_too = 32 };
// The loops of a blocked product from the outermost inwards, over blocks of m rows, n columns and the depth k. A is
// packed in chunks that are used while they lie in the cache; order_whole_kmn packs a block at once.
enum loop_order : int32_t { order_mkn = 4, order_kmn = 32, order_knm = 64, order_whole_kmn = 128 };

struct buf_rec {
  void* base;
  uint32_t* header;
  panel a, b;
  int32_t mode, mb, nb, kb, a_offset, a_align, b_offset, b_align, copies;
  int32_t (*get)(buf_rec*);
  uint32_t (*size)(buf_rec*);
  int32_t (*partition)(void*, buf_rec*);
  void (*release)(buf_rec*);
};

template <class T>
struct op_desc {
  const char *side, *uplo, *diag, *transa, *transb;
  alignas(sizeof(real_of<T>)) T alpha;  // i386 alone would align doubles to 4 bytes
  T beta;
  int32_t side_code, uplo_code, diag_code, transa_code, transb_code, op;
};

template <class T>
struct kernel_info {
  int32_t min_m, min_n, info_level;
  const char* routine_name;
  void (*scale_c)(matrix_desc*, const T*);
  void (*pack_a)(const matrix_desc*, panel*, const T* scale, const int32_t* diag);
  void (*pack_b)(const matrix_desc*, panel*, const T* scale, const int32_t* diag);
  void (*pack_tri)(panel*, int32_t diag);
  void (*kernel)(const T*, panel* a, panel* b, const T* beta, matrix_desc* c, const int32_t* diag);
  void (*update)(const T*, panel* a, panel* b, const T*, matrix_desc* c, const int32_t* position);
  int32_t (*driver)(op_desc<T>*, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec*, kernel_info*);
  void (*direct)(op_desc<T>*, matrix_desc* a, matrix_desc* b, matrix_desc* c);
  void (*tri_scale_c)(matrix_desc*, const T*, const int32_t* diag);
  int32_t (*tri_driver)(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, const int32_t* diag, buf_rec*,
                        kernel_info*);
  blk_info blk;
};

// op(A) packed once for several products: what a staged GEMM keeps between its calls, and what each member of a team
// shares with the others in a slot of its own.
template <class T>
struct packed_a_state {
  kernel_info<T> info;
  buf_rec a;
  buf_rec shared_b;  // team only, like the next
  buf_rec* shared;
  const T* a0;
  alignas(sizeof(real_of<T>)) T first;
  int32_t m, k, lda;
  char transa;
  int32_t lock, status, readers;
};

struct team_barrier {
  uint64_t arrived;
  char unused[56];
  uint64_t generation;
};

template <class T, int op_size, int alpha, int side, int state, int m, int lock>
constexpr bool layout =
    op_size == sizeof(op_desc<T>) && alpha == offsetof(op_desc<T>, alpha) && side == offsetof(op_desc<T>, side_code) &&
    sizeof(kernel_info<T>) == 116 && offsetof(kernel_info<T>, blk) == 56 &&
    sizeof(buf_rec) == 140 && state == sizeof(packed_a_state<T>) && m == offsetof(packed_a_state<T>, m) &&
    lock == offsetof(packed_a_state<T>, lock);
static_assert(layout<float, 52, 20, 28, 436, 408, 424> && layout<double, 64, 24, 40, 448, 416, 432>);
static_assert(layout<complex<float>, 60, 20, 36, 440, 412, 428> && layout<complex<double>, 80, 24, 56, 456, 424, 440>);

}  // namespace qbr::gemm
