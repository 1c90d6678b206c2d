// Which routines carry out an operation. A new routine is one line in the tables of the second section.
#include <array>
#include <string_view>

#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/columns/scale.h"
#include "blas/gemm/small/gemm_real.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// Taken from the field itself, so that the tables below follow the signature in the record.
template <class T>
using pack_slot = decltype(kernel_info<T>::pack_a);
template <class T>
using kernel_slot = decltype(kernel_info<T>::kernel);

// ---- Slots that hand the contents of their records to a kernel ----

template <class T>
QBR_ENTRY void scale_c(matrix_desc* c, const T* beta) {
  scale_block(c->rows, c->cols, *beta, reinterpret_cast<T*>(c->base), c->ld);
}

// Packs the left factor: its depth runs along the columns of the block and its count along the
// rows. Both are written into the panel, from where the kernels read the depth. The offset is
// there only for the common signature, as a general matrix has no diagonal to find. The view is
// fixed at compile time; the flags of the block are not looked at.
template <class T, view V>
QBR_ENTRY void pack_rows(const matrix_desc* block, panel* p, const T* scale, const int32_t*) {
  p->kb = block->cols;
  p->count = block->rows;
  pack_a<T, V>(p->kb, p->count, reinterpret_cast<T*>(block->base), block->ld, *scale, reinterpret_cast<T*>(p->ptr));
}
// The mirror image for the right factor, whose depth runs down the rows of the block.
template <class T, view V>
QBR_ENTRY void pack_columns(const matrix_desc* block, panel* p, const T* scale, const int32_t*) {
  p->kb = block->rows;
  p->count = block->cols;
  pack_b<T, V>(p->kb, p->count, reinterpret_cast<T*>(block->base), block->ld, *scale, reinterpret_cast<T*>(p->ptr));
}

// Only one triangle of the matrix is stored, so the pack has to know where the diagonal crosses
// the block. *diag is the first step of depth less the first row or column of the block: rows from
// 96 with depth from 0 give -96. Without a pointer the block is taken to begin on the diagonal.
template <class T, side S, triangle U, bool Hermitian>
QBR_ENTRY void pack_whole(const matrix_desc* block, panel* p, const T* scale, const int32_t* diag) {
  p->kb = S == side::left ? block->cols : block->rows;
  p->count = S == side::left ? block->rows : block->cols;
  pack_symmetric<T, S, U, Hermitian>(p->kb, p->count, reinterpret_cast<T*>(block->base), block->ld, diag ? *diag : 0,
                                     *scale, reinterpret_cast<T*>(p->ptr));
}

// U is the triangle of op(A), not the stored one, and the view comes from the flags at run time,
// so one instance serves all three letters. Here `diag` must not be null.
template <class T, side S, triangle U>
QBR_ENTRY void pack_triangle(const matrix_desc* block, panel* p, const T* scale, const int32_t* diag) {
  p->kb = S == side::left ? block->cols : block->rows;
  p->count = S == side::left ? block->rows : block->cols;
  view v = block->flags & flag_n ? view::n : block->flags & flag_t ? view::t : view::c;
  pack_triangular<T, S, U>(v, p->kb, p->count, reinterpret_cast<T*>(block->base), block->ld, *diag, *scale,
                           reinterpret_cast<T*>(p->ptr));
}
// Works on a panel that is packed already, whose depth and count must therefore be set. The stored
// matrix stays as it is.
template <class T, side S, diagonal D>
QBR_ENTRY void replace_diagonal(panel* p, int32_t diag) {
  set_diagonal<T, S, D>(p->kb, p->count, diag, reinterpret_cast<T*>(p->ptr));
}

// The first parameter is not read: alpha went into the pack of A. Beta is only compared with zero,
// so any other value acts as 1, and apply_beta must have dealt with the rest before. With a beta
// of 0 the kernel stores and the old contents of C don't enter the result.
template <class T>
QBR_ENTRY void kernel_entry(const T*, panel* a, panel* b, const T* beta, matrix_desc* c, const int32_t*) {
  auto run = is_zero(*beta) ? micro_kernel<T, result::store> : micro_kernel<T, result::add>;
  run(c->rows, c->cols, a->kb, reinterpret_cast<T*>(a->ptr), reinterpret_cast<T*>(b->ptr),
      reinterpret_cast<T*>(c->base), c->ld);
}

// Side, triangle and operation are settled at compile time, so the slot holds one fixed kernel.
// Neither scalar is read; the last argument places the block relative to the diagonal of A and
// must not be null.
template <class T, operation Op, side S, triangle U>
QBR_ENTRY void update_entry(const T*, panel* a, panel* b, const T*, matrix_desc* c, const int32_t* position) {
  constexpr auto run = [] {
    if constexpr (Op == op_trsm && S == side::left) return trsm_left<T, U>;
    else if constexpr (Op == op_trsm) return trsm_right<T, U>;
    else return S == side::left ? trmm_left<T, U> : trmm_right<T, U>;
  }();
  run(c->rows, c->cols, a->kb, reinterpret_cast<T*>(a->ptr), reinterpret_cast<T*>(b->ptr),
      reinterpret_cast<T*>(c->base), c->ld, *position);
}

template <class T, bool Hermitian>
QBR_ENTRY void scale_triangle_of_c(matrix_desc* c, const T* beta, const int32_t* diag) {
  // Without flag_upper the lower triangle is taken. The kernels are chosen by the letter in the
  // operation instead, so the flags of C and that letter must name the same triangle.
  triangle u = c->flags & flag_upper ? triangle::upper : triangle::lower;
  scale_triangle<T, Hermitian>(u, c->rows, c->cols, *beta, reinterpret_cast<T*>(c->base), c->ld, *diag);
}
// As in kernel_entry, a beta other than 0 means adding. *diag is the first row of the block less
// its first column in C: a block from row 96 and column 0 gets 96, and with up to 96 columns it
// lies wholly below the diagonal.
template <class T, triangle U, bool Hermitian>
QBR_ENTRY void triangle_entry(const T*, panel* a, panel* b, const T* beta, matrix_desc* c, const int32_t* diag) {
  auto run =
      is_zero(*beta) ? triangle_kernel<T, result::store, U, Hermitian> : triangle_kernel<T, result::add, U, Hermitian>;
  run(c->rows, c->cols, a->kb, reinterpret_cast<T*>(a->ptr), reinterpret_cast<T*>(b->ptr),
      reinterpret_cast<T*>(c->base), c->ld, *diag);
}

// Small and thin real products: no buffer, no packing.
template <class T>
QBR_ENTRY int32_t unpacked_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc* c, buf_rec*,
                                  kernel_info<T>*) {
  // Beta goes on unchanged, whatever its value, because this driver doesn't call apply_beta.
  auto data = [](matrix_desc* m) { return reinterpret_cast<T*>(m->base); };
  small_real_gemm(view_of(op->transa), view_of(op->transb), c->rows, c->cols, a->cols, op->alpha, data(a), a->ld,
                  data(b), b->ld, op->beta, data(c), c->ld);
  return 0;
}

// ---- Routines by side (left, right) and triangle (upper, lower) ----

// What SYMM (HEMM) packs its A with.
template <class T, bool Hermitian>
constexpr pack_slot<T> symmetric_pack[2][2] = {
    {pack_whole<T, side::left, triangle::upper, Hermitian>, pack_whole<T, side::left, triangle::lower, Hermitian>},
    {pack_whole<T, side::right, triangle::upper, Hermitian>, pack_whole<T, side::right, triangle::lower, Hermitian>}};

// Updates of one triangle of C.
template <class T>
struct triangle_routines {
  // Applies beta to the triangle before any product, through apply_beta when it gets a `diag`.
  decltype(kernel_info<T>::tri_scale_c) scale;
  decltype(kernel_info<T>::tri_driver) driver, packed_a_driver;
  // Upper first, then lower, as the index in use_triangle expects.
  kernel_slot<T> kernel[2];
};
template <class T, bool Hermitian>
constexpr triangle_routines<T> triangle_update = {
    scale_triangle_of_c<T, Hermitian>,
    triangle_driver<T>,
    packed_a_triangle_driver<T>,
    {triangle_entry<T, triangle::upper, Hermitian>, triangle_entry<T, triangle::lower, Hermitian>}};

// Products and solves with a triangular A, by the triangle of op(A).
template <class T>
struct triangular_routines {
  // Goes into the slot of the side on which A stands; the other operand keeps its plain copy.
  pack_slot<T> pack;
  // Run on the packed panel after `pack`. The second is null for products, which use the diagonal
  // as it was packed; solves put reciprocals there, so that their kernels can multiply instead of
  // dividing.
  decltype(kernel_info<T>::pack_tri) unit_diagonal, diagonal;
  kernel_slot<T> update;
  decltype(kernel_info<T>::driver) driver;
};
template <class T, operation Op, side S, triangle U>
constexpr triangular_routines<T> triangular_on = {
    pack_triangle<T, S, U>, replace_diagonal<T, S, diagonal::one>,
    Op == op_trsm ? replace_diagonal<T, S, diagonal::reciprocal> : nullptr, update_entry<T, Op, S, U>,
    triangular_driver<T>};
// The first index is the side, the second the triangle of op(A), each 0 for left or upper. A new
// entry must keep this order, since use_triangular indexes with booleans.
template <class T, operation Op>
constexpr triangular_routines<T> triangular[2][2] = {
    {triangular_on<T, Op, side::left, triangle::upper>, triangular_on<T, Op, side::left, triangle::lower>},
    {triangular_on<T, Op, side::right, triangle::upper>, triangular_on<T, Op, side::right, triangle::lower>}};

}  // namespace

// A variable template, so that the exports below can replace single entries by specialization.
// Those must stand before initialize_kernel_info, because a specialization has to be declared
// before its first use.
template <class T, view V>
constexpr pack_slot<T> copy_a = pack_rows<T, V>;
template <class T, view V>
constexpr pack_slot<T> copy_b = pack_columns<T, V>;

// The copies of double precision leave the module, and records name them by their exports.
#define EXPORT_COPY(p, T, operand, how, letter, V)                                                                   \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm_copy##operand##letter(const matrix_desc* block, panel* to, const T* scale, \
                                                                const int32_t* diag) {                               \
    how<T, V>(block, to, scale, diag);                                                                               \
  }                                                                                                                  \
  template <>                                                                                                        \
  constexpr pack_slot<T> copy_##operand<T, V> = qbr_blas_avx2_##p##gemm_copy##operand##letter;
// Real types need no conjugated copy: use_general gives them the transposed one for the letter C.
// Single precision has no lines here and keeps pack_rows and pack_columns themselves.
EXPORT_COPY(d, double, a, pack_rows, n, view::n)
EXPORT_COPY(d, double, a, pack_rows, t, view::t)
EXPORT_COPY(d, double, b, pack_columns, n, view::n)
EXPORT_COPY(d, double, b, pack_columns, t, view::t)
EXPORT_COPY(z, complex<double>, a, pack_rows, n, view::n)
EXPORT_COPY(z, complex<double>, a, pack_rows, t, view::t)
EXPORT_COPY(z, complex<double>, a, pack_rows, c, view::c)
EXPORT_COPY(z, complex<double>, b, pack_columns, n, view::n)
EXPORT_COPY(z, complex<double>, b, pack_columns, t, view::t)
EXPORT_COPY(z, complex<double>, b, pack_columns, c, view::c)

template <class T>
const char* routine_name(int32_t op) {
  // The operation code is the index, so the order must follow the values of the codes.
  static constexpr std::string_view operations[] = {"GEMM",  "SYMM",  "HEMM", "SYRK", "HERK",
                                                    "SYR2K", "HER2K", "TRMM", "TRSM", "GEMMT"};
  static constexpr auto names = [] {
    // The zeros end the strings: the longest name, such as ZHER2K, takes 6 of the 8 characters.
    // The array is static, so the pointer stays valid after the return.
    std::array<std::array<char, 8>, std::size(operations)> all{};
    for (size_t i = 0; i < all.size(); ++i) {
      all[i][0] = is_complex<T> ? (sizeof(T) == 8 ? 'C' : 'Z') : (sizeof(T) == 4 ? 'S' : 'D');
      operations[i].copy(&all[i][1], 7);
    }
    return all;
  }();
  // Codes outside the table have no name, among them the -1 that initialize_kernel_info uses for a
  // Hermitian operation on real types.
  return op < 0 || op >= int32_t(names.size()) ? nullptr : names[op].data();
}

// Starts from a record for GEMM with both operands as stored, then lets the case of the operation
// replace the slots that differ. A slot that is null at the start and not set by its case stays
// null, and the driver of that case must not call it.
template <class T>
kernel_info<T> initialize_kernel_info(const op_desc<T>& op, const matrix_desc& a, const matrix_desc& b, blk_info blk) {
  constexpr sizes_of_type numbers = block_sizes<T>;
  bool hermitian = op.op == op_hemm || op.op == op_herk || op.op == op_her2k;
  // A Hermitian operation on a real type gets no name and falls to the default case below.
  int32_t operation = hermitian && !is_complex<T> ? -1 : op.op;
  // `blk` is a copy, so the caller's record doesn't change. It has to be adjusted before it is
  // copied into `info`, and its class is read again further down.
  blk.adjust(&blk);
  kernel_info<T> info{numbers.min_m,
                      numbers.min_n,
                      interface_level,
                      routine_name<T>(operation),
                      scale_c<T>,
                      copy_a<T, view::n>,
                      copy_b<T, view::n>,
                      nullptr,
                      kernel_entry<T>,
                      nullptr,
                      gemm_driver<T>,
                      direct_selector<T>,
                      nullptr,
                      nullptr,
                      blk};
  // Operations without a side also come out as `right`, which has no effect, as only the symmetric
  // and triangular cases use it. Both booleans serve as indices into the tables.
  bool right = op.side_code != code_left, lower = a.flags & flag_lower;
  // A reference into `info`: assigning to it changes the slot itself. With A on the right it is
  // the second factor, hence pack_b.
  pack_slot<T>& pack_special = right ? info.pack_b : info.pack_a;

  auto use_symmetric = [&](auto& packs) { pack_special = packs[right][lower]; };
  auto use_triangular = [&](auto& routines) {
    // Transposition exchanges the triangles. A lower A used as stored stays lower (true == true),
    // a lower A transposed becomes upper (true == false), and an upper A transposed becomes lower
    // (false == false).
    bool op_lower = lower == bool(a.flags & flag_n);
    const triangular_routines<T>& r = routines[right][op_lower];
    pack_special = r.pack;
    // A unit diagonal is never read from A by its caller's promise, so ones are put into the panel
    // for solves and products alike.
    info.pack_tri = a.flags & flag_unit ? r.unit_diagonal : r.diagonal;
    info.update = r.update;
    info.driver = r.driver;
  };
  auto use_general = [&] {
    // The letter C first counts as T, which is all a real type needs; complex types then replace
    // it by the conjugated copy.
    if (a.flags & (flag_t | flag_c)) info.pack_a = copy_a<T, view::t>;
    if (b.flags & (flag_t | flag_c)) info.pack_b = copy_b<T, view::t>;
    if constexpr (is_complex<T>) {
      if (a.flags & flag_c) info.pack_a = copy_a<T, view::c>;
      if (b.flags & flag_c) info.pack_b = copy_b<T, view::c>;
    }
    if (blk.kernel_class == class_packed_a) info.driver = packed_a_driver<T>;
    if constexpr (!is_complex<T>)
      if (operation == op_gemm && blk.kernel_class == class_unpacked) {
        // The unpacked driver reads the operands where they are, so there is nothing to pack with.
        // Only real types have such a driver; a complex call of this class keeps the packing one.
        info.pack_a = info.pack_b = nullptr;
        info.driver = unpacked_driver<T>;
      }
  };
  auto use_triangle = [&](const triangle_routines<T>& r) {
    // The operands are packed as in GEMM, so this runs first. The kernel must be set afterwards,
    // as the general one would write both triangles.
    use_general();
    info.tri_scale_c = r.scale;
    info.tri_driver = blk.kernel_class == class_packed_a ? r.packed_a_driver : r.driver;
    // Everything but the code for upper selects the lower kernel, the same default as in
    // scale_triangle_of_c.
    info.kernel = r.kernel[op.uplo_code != code_upper];
  };

  switch (operation) {
    case op_symm:
      use_symmetric(symmetric_pack<T, false>);
      break;
    case op_hemm:
      // Real types don't get here at run time, but the line is compiled for them too; the
      // condition spares them Hermitian instances.
      use_symmetric(symmetric_pack<T, is_complex<T>>);
      break;
    case op_trmm:
      use_triangular(triangular<T, op_trmm>);
      break;
    case op_trsm:
      use_triangular(triangular<T, op_trsm>);
      break;
    case op_syrk:
    case op_syr2k:
    // GEMMT differs from the other two in its operands, not in how it writes C, so it shares their
    // table.
    case op_gemmt:
      use_triangle(triangle_update<T, false>);
      break;
    case op_herk:
    case op_her2k:
      use_triangle(triangle_update<T, is_complex<T>>);
      break;
    default:
      use_general();
  }
  return info;
}

// `blk` may be the one inside *info, which is then adjusted in its place.
#define EXPORT_KERNEL_INFO(p, T)                                                                                       \
  template const char* routine_name<T>(int32_t);                                                                       \
  template kernel_info<T> initialize_kernel_info(const op_desc<T>&, const matrix_desc&, const matrix_desc&, blk_info); \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm_initialize_kernel_info(const op_desc<T>* op, const matrix_desc* a,           \
                                                                 const matrix_desc* b, const matrix_desc*,             \
                                                                 const blk_info* blk, kernel_info<T>* info) {          \
    *info = initialize_kernel_info(*op, *a, *b, *blk);                                                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_KERNEL_INFO)

}  // namespace qbr::gemm
