/* Parts of the products in blas.h, for programs that drive them on their own, and what modules have for one another.
 * All others do without.
 */
#ifndef QBR_KERNELS_BLAS_PARTS_H
#define QBR_KERNELS_BLAS_PARTS_H

#include "../types.h"

/* ---- Blocked products: initialize_kernel_info chooses routines for an operation, whose addresses it leaves in `info`;
 * get_bufs finds memory for the packed panels. ---- */

/* One operand as the operation sees it, after transposition; also one block of it */
typedef struct qbr_matrix_desc qbr_matrix_desc;
/* Addresses are in bytes while the sizes count elements, so a step through the operand has to be
   multiplied by esize. One record type thus serves all four element types, and a wrong esize gives
   wrong addresses without any complaint from the compiler. */
struct qbr_matrix_desc {
  char* base; /* element (0, 0) */
  int rows;
  int cols;
  int ld;
  /* With its offsets a block can still be placed against the diagonal of the operand it was cut
     from. In a block cut at row 4, column 5, element (1, 0) lies on the diagonal, since 4 + 1 = 5
     + 0; its own indices alone would not show that. */
  int row_off;
  int col_off;
  int full_rows;
  int esize; /* bytes of an element */
  /* Bits that add up: 1 + 8 + 32 = 41 is an untransposed lower triangle with its diagonal stored.
     These are not the codes of the operation records. Shifting 1 by a transa_code gives 1, 2 or 4,
     but the triangle and diagonal run the other way: there upper is 0 and lower 1, here lower is 8
     and upper 16; there ones is 0 and stored 1, here stored is 32 and ones 64. Translate them case
     by case. */
  int flags; /* 1 N, 2 T, 4 C, 8 lower, 16 upper, 32 stored diagonal, 64 ones */
  /* Gets the descriptor itself as its last argument, as C passes no object along by itself. After
     copying a descriptor to describe a block, pass the copy, or the address is worked out from the
     old fields. */
  char*(QBR_CALL* addr)(int, int, const qbr_matrix_desc*);
};
/* One packed operand: groups of `group` rows or columns, each step by step */
typedef struct qbr_panel qbr_panel;
/* With group 4 and 3 steps, the panel holds the 4 values of step 0, then those of step 1, then
   those of step 2: 12 values before the next group begins. A kernel can therefore read its input
   straight through, without the jumps that the matrix needs from column to column. */
struct qbr_panel {
  char* ptr;
  int kb; /* steps */
  int count;
  int chunk_size;
  int ku;
  int group;
  int rkb;
  int esize;
  int align;
  /* Counterpart of addr in qbr_matrix_desc, but for the packed order. The two have different types
     because the same pair of indices leads to different places in a matrix and in a panel. */
  char*(QBR_CALL* addr)(int, int, const qbr_panel*);
};
/* The register block, and which kind of kernel it is for */
typedef struct qbr_blk_info qbr_blk_info;
/* Has no element type in it, so the four kinds of product share it. map_thread_to_kernel writes it
   first; initialize_buffers and initialize_kernel_info then take it as const, and have to be given
   the same one, or panels and kernel disagree about the register block. */
struct qbr_blk_info {
  int mode;
  /* Class 16 goes with the `direct` routine of the kernel records, whose arguments have neither
     panels nor a buffer record. */
  int kernel_class; /* 2 any product, 4 A is packed already, 16 no panels */
  int loop_order;
  int buffer_routines;
  /* Holds the place of three ints. With four-byte ints, mr stands at byte 28: four fields before
     this array and three in it. Removing it would shift the fields behind it for every module that
     exchanges this record. */
  int reserved[3];
  int mr;
  int nr;
  int ku;
  int mr_lines;
  int nr_lines;
  int ku_lines;
  int vector_length;
  int(QBR_CALL* adjust)(qbr_blk_info*);
};
/* Memory for panels */
typedef struct qbr_buf_rec qbr_buf_rec;
/* Goes through three stages: initialize_buffers writes the block sizes, get_bufs obtains memory by
   them, free_bufs gives it back. The panel records lie inside it by value, but their contents lie
   in the memory obtained, so their pointers are of no use after the release. A plain copy of the
   record refers to the same memory and must not be released as well. */
struct qbr_buf_rec {
  void* base;
  unsigned* header;
  qbr_panel a;
  qbr_panel b;
  int mode;
  int mb;
  int nb;
  int kb;
  int a_offset;
  int a_align;
  int b_offset;
  int b_align;
  int copies;
  /* This and the next three pointers let a driver handle the memory without knowing the element
     type, as their arguments do not name it. This one has the type of the get_bufs functions and
     `release` that of the free_bufs functions. */
  int(QBR_CALL* get)(qbr_buf_rec*);
  unsigned(QBR_CALL* size)(qbr_buf_rec*);
  /* Takes the record second, after an untyped pointer; the other three take the record alone. */
  int(QBR_CALL* partition)(void*, qbr_buf_rec*);
  void(QBR_CALL* release)(qbr_buf_rec*);
};
/* An operation. Codes are 0 N, 1 T, 2 C, 3 none; 0 left, 1 right, 2 none; 0 upper, 1 lower, 2 none; 0 ones, 1 stored,
 * 2 none. op is 0 gemm, 1 symm, 2 hemm, 3 syrk, 4 herk, 5 syr2k, 6 her2k, 7 trmm, 8 trsm, 9 gemmt. */
typedef struct qbr_op_desc_s qbr_op_desc_s;
/* Zero is a real choice in each of the codes, not "absent": a record filled with zeros reads as
   gemm, left, upper, a diagonal of ones, and no transposition. What an operation lacks has to be
   set to its "none". A gemm with A as it is and B transposed has op 0, transa_code 0, transb_code
   1, and 2 for side, uplo and diag. */
struct qbr_op_desc_s {
  const char* side;
  const char* uplo;
  const char* diag;
  const char* transa;
  const char* transb;
  float alpha;
  float beta;
  /* From here on, the texts above as numbers, so that routines can compare ints. Text and code
     state the same thing twice; whoever changes one has to change the other. */
  int side_code;
  int uplo_code;
  int diag_code;
  int transa_code;
  int transb_code;
  int op;
};
typedef struct qbr_op_desc_d qbr_op_desc_d;
/* Same fields and codes as qbr_op_desc_s. A solve with a lower triangle on the left, untransposed
   and with its diagonal stored, has op 8, side_code 0, uplo_code 1, diag_code 1, transa_code 0 and
   transb_code 3, as there is no second operand to transpose. */
struct qbr_op_desc_d {
  const char* side;
  const char* uplo;
  const char* diag;
  const char* transa;
  const char* transb;
  /* With four-byte pointers the five texts end at byte 20, and these four bytes put alpha at 24, a
     multiple of 8, even under compilers that would align a double to 4 only. Without them the
     layout would depend on the compiler. */
  char gap[4];
  double alpha;
  double beta;
  int side_code;
  int uplo_code;
  int diag_code;
  int transa_code;
  int transb_code;
  int op;
};
typedef struct qbr_op_desc_c qbr_op_desc_c;
/* The factors follow the texts directly, as in qbr_op_desc_s; the gap stands only in the two
   records with double factors. */
struct qbr_op_desc_c {
  const char* side;
  const char* uplo;
  const char* diag;
  const char* transa;
  const char* transb;
  /* alpha and beta are stored by value, while the routines in the kernel records take factors by
     address. An address taken from here is good only as long as this record lives. */
  qbr_complex_float alpha;
  qbr_complex_float beta;
  int side_code;
  int uplo_code;
  int diag_code;
  int transa_code;
  int transb_code;
  int op;
};
typedef struct qbr_op_desc_z qbr_op_desc_z;
struct qbr_op_desc_z {
  const char* side;
  const char* uplo;
  const char* diag;
  const char* transa;
  const char* transb;
  /* For the same reason as in qbr_op_desc_d: it brings the doubles in alpha to a multiple of 8. */
  char gap[4];
  qbr_complex_double alpha;
  qbr_complex_double beta;
  int side_code;
  int uplo_code;
  int diag_code;
  int transa_code;
  int transb_code;
  int op;
};
/* The routines for it */
typedef struct qbr_kernel_info_s qbr_kernel_info_s;
/* initialize_kernel_info fills this in, and the operation then runs through its pointers. A driver
   gets the record itself as its last argument, so that it can reach the scaling, packing and
   kernel routines chosen along with it. Mixing pointers from two fillings would let one routine
   write a panel in an order that another does not expect. */
struct qbr_kernel_info_s {
  int min_m;
  int min_n;
  int info_level;
  const char* routine_name;
  /* Has a routine of its own because C may take its factor only once, though a product cut into
     blocks adds to C several times. A factor of 0.5 applied in each of 3 passes would leave 0.125
     of the old C instead of half. */
  void(QBR_CALL* scale_c)(qbr_matrix_desc*, const float*);
  /* Reads a block and writes a panel. pack_a and pack_b have the same type, so the compiler does
     not notice if they are exchanged; the same goes for kernel and update, and for the two panels
     that those take. */
  void(QBR_CALL* pack_a)(const qbr_matrix_desc*, qbr_panel*, const float*, const int*);
  void(QBR_CALL* pack_b)(const qbr_matrix_desc*, qbr_panel*, const float*, const int*);
  /* Gets no matrix, so it can work only on what a panel already holds: the packing has to come
     first. */
  void(QBR_CALL* pack_tri)(qbr_panel*, int);
  void(QBR_CALL* kernel)(const float*, qbr_panel*, qbr_panel*, const float*, qbr_matrix_desc*, const int*);
  void(QBR_CALL* update)(const float*, qbr_panel*, qbr_panel*, const float*, qbr_matrix_desc*, const int*);
  /* Returns an int, while `direct` returns nothing: a driver works with a buffer record, whose
     `get` has a result to report, and `direct` has no such step. */
  int(QBR_CALL* driver)(qbr_op_desc_s*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_buf_rec*,
                        qbr_kernel_info_s*);
  void(QBR_CALL* direct)(qbr_op_desc_s*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*);
  void(QBR_CALL* tri_scale_c)(qbr_matrix_desc*, const float*, const int*);
  /* Differs from `driver` by an int pointer in fifth place, before the buffer record, so the two
     cannot be called through one another's type. */
  int(QBR_CALL* tri_driver)(qbr_op_desc_s*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, const int*,
                            qbr_buf_rec*, qbr_kernel_info_s*);
  /* Held by value: the record has its own register block and does not depend on the one passed to
     initialize_kernel_info staying alive. A later change to that one does not show here. */
  qbr_blk_info blk;
};
typedef struct qbr_kernel_info_d qbr_kernel_info_d;
/* The four kernel records have the same fields in the same order and differ only in the types
   behind the pointers, so a field stands at the same offset in each. A field added to one should
   be added to the others at the same place. */
struct qbr_kernel_info_d {
  int min_m;
  int min_n;
  int info_level;
  const char* routine_name;
  void(QBR_CALL* scale_c)(qbr_matrix_desc*, const double*);
  /* The dgemm copy functions declared further down have this type. Which one fits depends on the
     operand's transposition; real matrices need just n and t, as conjugating a real number changes
     nothing. */
  void(QBR_CALL* pack_a)(const qbr_matrix_desc*, qbr_panel*, const double*, const int*);
  void(QBR_CALL* pack_b)(const qbr_matrix_desc*, qbr_panel*, const double*, const int*);
  void(QBR_CALL* pack_tri)(qbr_panel*, int);
  void(QBR_CALL* kernel)(const double*, qbr_panel*, qbr_panel*, const double*, qbr_matrix_desc*, const int*);
  void(QBR_CALL* update)(const double*, qbr_panel*, qbr_panel*, const double*, qbr_matrix_desc*, const int*);
  int(QBR_CALL* driver)(qbr_op_desc_d*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_buf_rec*,
                        qbr_kernel_info_d*);
  void(QBR_CALL* direct)(qbr_op_desc_d*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*);
  void(QBR_CALL* tri_scale_c)(qbr_matrix_desc*, const double*, const int*);
  int(QBR_CALL* tri_driver)(qbr_op_desc_d*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, const int*,
                            qbr_buf_rec*, qbr_kernel_info_d*);
  qbr_blk_info blk;
};
typedef struct qbr_kernel_info_c qbr_kernel_info_c;
struct qbr_kernel_info_c {
  int min_m;
  int min_n;
  int info_level;
  const char* routine_name;
  void(QBR_CALL* scale_c)(qbr_matrix_desc*, const qbr_complex_float*);
  /* Here conjugation does matter, so a complex operand has three ways to be packed: as it is,
     transposed, and transposed with conjugation. The kernel learns nothing of this from its
     arguments; the packing has to settle it. */
  void(QBR_CALL* pack_a)(const qbr_matrix_desc*, qbr_panel*, const qbr_complex_float*, const int*);
  void(QBR_CALL* pack_b)(const qbr_matrix_desc*, qbr_panel*, const qbr_complex_float*, const int*);
  void(QBR_CALL* pack_tri)(qbr_panel*, int);
  void(QBR_CALL* kernel)(const qbr_complex_float*, qbr_panel*, qbr_panel*, const qbr_complex_float*, qbr_matrix_desc*,
                         const int*);
  void(QBR_CALL* update)(const qbr_complex_float*, qbr_panel*, qbr_panel*, const qbr_complex_float*, qbr_matrix_desc*,
                         const int*);
  int(QBR_CALL* driver)(qbr_op_desc_c*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_buf_rec*,
                        qbr_kernel_info_c*);
  void(QBR_CALL* direct)(qbr_op_desc_c*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*);
  void(QBR_CALL* tri_scale_c)(qbr_matrix_desc*, const qbr_complex_float*, const int*);
  int(QBR_CALL* tri_driver)(qbr_op_desc_c*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, const int*,
                            qbr_buf_rec*, qbr_kernel_info_c*);
  qbr_blk_info blk;
};
typedef struct qbr_kernel_info_z qbr_kernel_info_z;
struct qbr_kernel_info_z {
  int min_m;
  int min_n;
  int info_level;
  const char* routine_name;
  void(QBR_CALL* scale_c)(qbr_matrix_desc*, const qbr_complex_double*);
  /* The zgemm copy functions in n, t and c form, for A and for B, have the type of this field and
     the next. */
  void(QBR_CALL* pack_a)(const qbr_matrix_desc*, qbr_panel*, const qbr_complex_double*, const int*);
  void(QBR_CALL* pack_b)(const qbr_matrix_desc*, qbr_panel*, const qbr_complex_double*, const int*);
  void(QBR_CALL* pack_tri)(qbr_panel*, int);
  void(QBR_CALL* kernel)(const qbr_complex_double*, qbr_panel*, qbr_panel*, const qbr_complex_double*, qbr_matrix_desc*,
                         const int*);
  void(QBR_CALL* update)(const qbr_complex_double*, qbr_panel*, qbr_panel*, const qbr_complex_double*, qbr_matrix_desc*,
                         const int*);
  int(QBR_CALL* driver)(qbr_op_desc_z*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_buf_rec*,
                        qbr_kernel_info_z*);
  void(QBR_CALL* direct)(qbr_op_desc_z*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*);
  void(QBR_CALL* tri_scale_c)(qbr_matrix_desc*, const qbr_complex_double*, const int*);
  int(QBR_CALL* tri_driver)(qbr_op_desc_z*, qbr_matrix_desc*, qbr_matrix_desc*, qbr_matrix_desc*, const int*,
                            qbr_buf_rec*, qbr_kernel_info_z*);
  qbr_blk_info blk;
};

QBR_API void QBR_CALL qbr_blas_avx2_sgemm_initialize_kernel_info(const qbr_op_desc_s* op, const qbr_matrix_desc* a,
                                                                 const qbr_matrix_desc* b,
                                                                 const qbr_matrix_desc* unused, const qbr_blk_info* blk,
                                                                 qbr_kernel_info_s* info);
/* Needs the operation, the descriptors and the register block ready beforehand, and reads them as
   const; `info` is what it writes. It returns nothing, so a caller gets no status to test. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_initialize_kernel_info(const qbr_op_desc_d* op, const qbr_matrix_desc* a,
                                                                 const qbr_matrix_desc* b,
                                                                 const qbr_matrix_desc* unused, const qbr_blk_info* blk,
                                                                 qbr_kernel_info_d* info);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_initialize_kernel_info(const qbr_op_desc_c* op, const qbr_matrix_desc* a,
                                                                 const qbr_matrix_desc* b,
                                                                 const qbr_matrix_desc* unused, const qbr_blk_info* blk,
                                                                 qbr_kernel_info_c* info);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_initialize_kernel_info(const qbr_op_desc_z* op, const qbr_matrix_desc* a,
                                                                 const qbr_matrix_desc* b,
                                                                 const qbr_matrix_desc* unused, const qbr_blk_info* blk,
                                                                 qbr_kernel_info_z* info);
/* The register block for a kind of work, which stands in word 19 of a record of the core library */
QBR_API int QBR_CALL qbr_blas_avx2_sgemm_map_thread_to_kernel(const int* core_record, qbr_blk_info* blk);
/* Reads the record as ints, so the address must lead to a record long enough to contain word 19.
   This is the first step of a product, as the functions for buffers and kernels both need the
   `blk` that it writes. */
QBR_API int QBR_CALL qbr_blas_avx2_dgemm_map_thread_to_kernel(const int* core_record, qbr_blk_info* blk);
QBR_API int QBR_CALL qbr_blas_avx2_cgemm_map_thread_to_kernel(const int* core_record, qbr_blk_info* blk);
QBR_API int QBR_CALL qbr_blas_avx2_zgemm_map_thread_to_kernel(const int* core_record, qbr_blk_info* blk);
/* Block sizes for a product; then memory for them, and back */
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_initialize_buffers(const qbr_matrix_desc* a, const qbr_matrix_desc* b,
                                                             const qbr_blk_info* blk, qbr_buf_rec* r);
/* Does without a descriptor of C, as A and B determine its size: being described after
   transposition, a 100 by 30 A and a 30 by 50 B give a 100 by 50 C. Writes sizes into `r` and
   returns no status; memory comes with get_bufs. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_initialize_buffers(const qbr_matrix_desc* a, const qbr_matrix_desc* b,
                                                             const qbr_blk_info* blk, qbr_buf_rec* r);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_initialize_buffers(const qbr_matrix_desc* a, const qbr_matrix_desc* b,
                                                             const qbr_blk_info* blk, qbr_buf_rec* r);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_initialize_buffers(const qbr_matrix_desc* a, const qbr_matrix_desc* b,
                                                             const qbr_blk_info* blk, qbr_buf_rec* r);
QBR_API int QBR_CALL qbr_blas_avx2_sgemm_get_bufs(qbr_buf_rec* r);
/* Expects a record that initialize_buffers has filled, since the sizes come from there. Unlike
   that step it returns an int, because obtaining memory can fail; look at the result before
   packing anything. */
QBR_API int QBR_CALL qbr_blas_avx2_dgemm_get_bufs(qbr_buf_rec* r);
QBR_API int QBR_CALL qbr_blas_avx2_cgemm_get_bufs(qbr_buf_rec* r);
QBR_API int QBR_CALL qbr_blas_avx2_zgemm_get_bufs(qbr_buf_rec* r);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_free_bufs(qbr_buf_rec* r);
/* Takes the record, not an address, as the record knows what was obtained. Finish with both panels
   first. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_free_bufs(qbr_buf_rec* r);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_free_bufs(qbr_buf_rec* r);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_free_bufs(qbr_buf_rec* r);
/* Copies a block of A or B, as it is (n), transposed (t) or conjugated, too (c), into a panel, times *scale */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_copyan(const qbr_matrix_desc* block, qbr_panel* to, const double* scale,
                                                 const int* diag);
/* Fills the same kind of panel as copyan; only the path through the source differs. In BLAS column
   order with ld 10, element (2, 3) of the operand is stored at 2 + 3 * 10 = 32 for n, but at 3 + 2
   * 10 = 23 for t. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_copyat(const qbr_matrix_desc* block, qbr_panel* to, const double* scale,
                                                 const int* diag);
/* B has copy functions of its own because the kernel goes through the two operands differently,
   and each panel has its own `group`. Packing B with a function for A would produce values in the
   wrong order, though the types match. */
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_copybn(const qbr_matrix_desc* block, qbr_panel* to, const double* scale,
                                                 const int* diag);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_copybt(const qbr_matrix_desc* block, qbr_panel* to, const double* scale,
                                                 const int* diag);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copyan(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copyat(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
/* The conjugation applies to the element, not to *scale. An element 3 + 4i with scale i goes in as
   (3 - 4i) * i = 4 + 3i; conjugating after the scaling would give -4 - 3i. */
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copyac(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copybn(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copybt(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
/* Conjugates as copyac does. If both operands are to be conjugated, each is treated in its own
   packing, and the kernel multiplies as usual. */
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_copybc(const qbr_matrix_desc* block, qbr_panel* to,
                                                 const qbr_complex_double* scale, const int* diag);
/* For products by three real ones: real parts, imaginary parts and their sums of some rows and columns of op(X) */
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copyan(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
/* The sums save the fourth product. For (1 + 2i)(3 + 4i) the three are 1 * 3 = 3, 2 * 4 = 8 and (1
   + 2)(3 + 4) = 21; the real part is 3 - 8 = -5 and the imaginary part 21 - 3 - 8 = 10. Rows and
   columns count in op(X): here 2 rows from first_row 5 are the stored columns 5 and 6. */
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copyat(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
/* The sum has to be that of the conjugated element: 3 + 4i gives 3, -4 and -1. With 7 as the sum,
   the imaginary part of the product would come out wrong. */
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copyac(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
/* Each element yields one value in each of re, im and sum, so each needs room for at least rows *
   columns doubles. There is no factor among the arguments, unlike in the zgemm copies, so alpha
   has to be applied in another step. */
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copyan(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copyat(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copyac(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
/* The functions for B have the same argument lists as those for A, so a mix-up compiles without a
   warning. */
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copybn(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copybt(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm3m_copybc(int rows, int columns, const qbr_complex_float* x, int ld,
                                                   int first_row, int first_column, float* re, float* im, float* sum);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copybn(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copybt(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm3m_copybc(int rows, int columns, const qbr_complex_double* x, int ld,
                                                   int first_row, int first_column, double* re, double* im,
                                                   double* sum);
/* For products of real and complex matrices: real and imaginary parts apart, and together again */
QBR_API void QBR_CALL qbr_blas_avx2_scgemm_copyc_fwd(const int* m, const int* n, const qbr_complex_float* c,
                                                     const int* ldc, float* re, float* im, const int* ld);
/* Works because a real A leaves the parts apart: A * (X + iY) = A * X + i(A * Y), which is two
   real products. re and im share one ld, which counts real numbers, while ldc counts complex ones.
   With ld 4, the second column begins at re[4] and im[4]. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_copyc_fwd(const int* m, const int* n, const qbr_complex_double* c,
                                                     const int* ldc, double* re, double* im, const int* ld);
QBR_API void QBR_CALL qbr_blas_avx2_scgemm_copyc_bwd(const int* m, const int* n, qbr_complex_float* c, const int* ldc,
                                                     const float* re, const float* im, const int* ld);
/* The last step, after the real products: now re and im are read and C is written. Pass the same
   m, n and ld as on the way out, or values land in other elements of C. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_copyc_bwd(const int* m, const int* n, qbr_complex_double* c, const int* ldc,
                                                     const double* re, const double* im, const int* ld);
/* Takes alpha along because a complex factor mixes the two parts and cannot be handed to a real
   product afterwards. With alpha 2 + i, an element 3 + 4i gives re 2 and im 11. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_copyb(const char* trans, const int* rows, const int* columns,
                                                 const qbr_complex_double* b, const int* ldb, double* re, double* im,
                                                 const int* ld, const qbr_complex_double* alpha);
/* C := factor * C */
QBR_API void QBR_CALL qbr_blas_avx2_scgemm_mscale(const int* m, const int* n, const qbr_complex_float* factor,
                                                  qbr_complex_float* c, const int* ldc);
/* Needs both parts of an element at once: a factor i turns 2 + 3i into -3 + 2i. It therefore works
   on the complex C, not on the separated parts. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_mscale(const int* m, const int* n, const qbr_complex_double* factor,
                                                  qbr_complex_double* c, const int* ldc);
/* Four areas of work memory, and their release */
QBR_API void QBR_CALL qbr_blas_avx2_scgemm_getbufs(const void* unused, const void* unused2, const void* unused3,
                                                   void** base, char** area1, char** area2, char** area3, char** area4);
/* The first three arguments are there for the call's form. Results come back through the pointers:
   the areas are for use, and `base` has to be kept for freebufs, which accepts nothing else. No
   status is returned. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_getbufs(const void* unused, const void* unused2, const void* unused3,
                                                   void** base, char** area1, char** area2, char** area3, char** area4);
QBR_API void QBR_CALL qbr_blas_avx2_scgemm_freebufs(void* base);
/* Ends the use of all four areas together. It gets `base` by value, so the caller's own copies of
   the addresses stay as they were and must not be used again. */
QBR_API void QBR_CALL qbr_blas_avx2_dzgemm_freebufs(void* base);
/* Versions of these interfaces */
QBR_API int QBR_CALL qbr_blas_avx2_sgemm_api_support(void);
/* The records above pass between modules by address and carry no size of their own, so a
   difference in layout would go unnoticed in the calls themselves. */
QBR_API int QBR_CALL qbr_blas_avx2_dgemm_api_support(void);
QBR_API int QBR_CALL qbr_blas_avx2_cgemm_api_support(void);
QBR_API int QBR_CALL qbr_blas_avx2_zgemm_api_support(void);
QBR_API int QBR_CALL qbr_blas_avx2_get_kernel_api_version(void);
QBR_API int QBR_CALL qbr_blas_avx2_get_bkernel_api_version(void);
QBR_API int QBR_CALL qbr_blas_avx2_get_hkernel_api_version(void);
QBR_API int QBR_CALL qbr_blas_avx2_get_ikernel_api_version(void);

/* ---- The core library's table of products made for one problem: locks, entries, and how many there are ---- */

QBR_API int QBR_CALL qbr__blas_get_total_jits(void);
QBR_API void QBR_CALL qbr__blas_incr_number_jits(int i);
/* The count has a lock of its own, which takes no argument, unlike the locks of the table. Reading
   the count and then raising it are two calls; hold this lock across both if a decision rests on
   the number. */
QBR_API void QBR_CALL qbr__blas_lock_total_jits(void);
QBR_API void QBR_CALL qbr__blas_read_lock_jit_hashtable(int i);
/* Gives back the first entry of a bucket through `first`; following the entries from there is up
   to the caller. Keep the table's read lock during that walk, or a writer may change the bucket
   meanwhile. */
QBR_API void QBR_CALL qbr__blas_read_no_lock_jit_hashtable(void** first, int bucket);
/* Must match read_lock with the same `i`. Leave no path out of the caller without it, as a reader
   that stays registered holds up writers. */
QBR_API void QBR_CALL qbr__blas_read_unlock_jit_hashtable(int i);
QBR_API void QBR_CALL qbr__blas_read_with_lock_jit_hashtable(void** first, int bucket);
QBR_API void QBR_CALL qbr__blas_unlock_total_jits(void);
/* Takes the entry as an untyped pointer, so the compiler cannot check it. Complete the entry
   before this call: once in the table, other threads can find it. */
QBR_API void QBR_CALL qbr__blas_write_jit_hashtable(void* node, int bucket);
QBR_API void QBR_CALL qbr__blas_write_lock_jit_hashtable(int i);
/* The partner of write_lock, not of read_lock; the two kinds of lock are released by different
   functions. */
QBR_API void QBR_CALL qbr__blas_write_unlock_jit_hashtable(int i);

/* ---- The module ---- */

/* The processor level that it is made for: 7, which has AVX2 and FMA */
QBR_API int QBR_CALL dll_cpu_version(void);
/* These do nothing: modules for other processors have them. */
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_get_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_set_blks_size(void);
/* Returns nothing, like its neighbours, whatever the names promise: no size, count or kernel can
   be had from these calls, and a caller must not take a result from them. */
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_get_bufs_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_get_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_get_optimal_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_num_kernels(void);
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_zero_desc(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_get_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_set_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_get_bufs_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_get_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_get_optimal_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_num_kernels(void);
QBR_API void QBR_CALL qbr_blas_avx2_dgemm_zero_desc(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_get_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_set_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_get_bufs_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_get_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_get_optimal_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_num_kernels(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_zero_desc(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_get_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_set_blks_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_get_bufs_size(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_get_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_get_optimal_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_num_kernels(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_zero_desc(void);
/* This group and the xgemm_bdz names after it have s, c and z forms but no d form here, while the
   _par names cover all four. */
QBR_API void QBR_CALL qbr_blas_avx2_sgemm_blk_info_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_cgemm_blk_info_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_zgemm_blk_info_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_xsgemm_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_xcgemm_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_xzgemm_bdz(void);
QBR_API void QBR_CALL qbr_blas_avx2_xsgemm_par(void);
QBR_API void QBR_CALL qbr_blas_avx2_xdgemm_par(void);
QBR_API void QBR_CALL qbr_blas_avx2_xcgemm_par(void);
QBR_API void QBR_CALL qbr_blas_avx2_xzgemm_par(void);
/* The sgemm to zgemm functions for these three steps take records and fill them. These take none,
   so a buffer or kernel record for such a product stays as the caller left it and must not be used
   as if it were set up. */
QBR_API void QBR_CALL qbr_blas_avx2_gemm_bf16bf16f32_initialize_buffers(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_bf16bf16f32_initialize_kernel_info(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_bf16bf16f32_map_thread_to_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s8u8s32_initialize_buffers(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s8u8s32_initialize_kernel_info(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s8u8s32_map_thread_to_kernel(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s16s16s32_initialize_buffers(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s16s16s32_initialize_kernel_info(void);
QBR_API void QBR_CALL qbr_blas_avx2_gemm_s16s16s32_map_thread_to_kernel(void);
/* The same holds for hgemm: the names can be called, but no register block, buffer sizes or
   routines come of it. */
QBR_API void QBR_CALL qbr_blas_avx2_hgemm_initialize_buffers(void);
QBR_API void QBR_CALL qbr_blas_avx2_hgemm_initialize_kernel_info(void);
QBR_API void QBR_CALL qbr_blas_avx2_hgemm_map_thread_to_kernel(void);

#endif
