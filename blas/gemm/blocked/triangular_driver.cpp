#include "blas/gemm/blocked/blocked_product.h"
#include "blas/gemm/small/triangle.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// f(block) for blocks of at most `size`, cut from the first one on; backwards, the last one comes first.
template <class F>
void in_order(bool backwards, range whole, int size, F f) {
  const int blocks = (whole.count() + size - 1) / size;
  for (int i = 0; i < blocks; ++i) {
    const int first = (backwards ? blocks - 1 - i : i) * size;
    f(range{whole.first + first, std::min(whole.first + first + size, whole.last)});
  }
}

template <class T>
bool has_subnormal_diagonal(const matrix_desc& a) {
  const T* pivot = reinterpret_cast<const T*>(a.base);
  for (int i = 0; i < a.rows; ++i, pivot += a.ld + 1)
    if (is_subnormal(*pivot)) return true;
  return false;
}

// One block on the diagonal of op(A) after the other meets B: the rows (on the left) or columns (on the right) of its
// own, and those that it reaches on one side of them. A solve takes a block's own first, and then takes the solution
// out of the others. A product takes the blocks in the opposite order, so that each still finds B as it was.
template <class T>
struct triangular_sweep {
  op_desc<T>& op;
  const kernel_info<T>& info;
  const matrix_desc &a, &b;
  buf_rec buffer;
  bool left, upper, solve;
  bool subnormal;  // whether a solve has such a pivot

  bool backwards() const { return left == (upper == solve); }

  // Applies packed rows or columns of op(A), and the others to which they belong, to a part of B.
  void apply(range block, panel packed_a, panel packed_b, range rows, range cols) const {
    const range lines = left ? rows : cols;
    const int first = std::clamp(block.first, lines.first, lines.last);
    const int end = std::clamp(block.last, lines.first, lines.last);
    auto run = [&](auto entry, range part) {
      if (part.count() <= 0) return;
      panel x = packed_a, y = packed_b;
      panel& packed = left ? x : y;
      packed = packed_block(packed, block.count(), part.count(), part.first - lines.first);
      matrix_desc c = block_of(b, left ? part : rows, left ? cols : part);
      int32_t position = solve && backwards() ? block.last - part.last : part.first - block.first;
      T one = element<T>(1);
      entry(&one, &x, &y, &one, &c, &position);
    };
    run(info.update, {first, end});
    run(info.kernel, {lines.first, first});
    run(info.kernel, {end, lines.last});
  }

  void pack_triangle(range rows, range cols, panel& p) const {
    matrix_desc source = block_of(a, rows, cols);
    int32_t diag = left ? rows.first - cols.first : cols.first - rows.first;
    T scale = element<T>(solve ? -1 : 1);
    (left ? info.pack_a : info.pack_b)(&source, &p, &scale, &diag);
    if (info.pack_tri) info.pack_tri(&p, diag);
  }
  void pack_other(range rows, range cols, panel& p) const {
    matrix_desc source = block_of(b, rows, cols);
    T one = element<T>(1);
    (left ? info.pack_b : info.pack_a)(&source, &p, &one, nullptr);
  }

  // `solved`: whether B has to be packed. A solve of the block does that itself.
  void from_left(range block, range reached, bool solved) const {
    in_order(backwards(), reached, buffer.mb, [&](range rows) {
      in_order(false, {0, b.cols}, buffer.nb, [&](range cols) {
        panel packed_b = packed_block(buffer.b, block.count(), cols.count());
        if (solved) pack_other(block, cols, packed_b);
        // Few rows of op(A) at a time are packed and used while they are in the cache.
        const bool first = cols.first == 0;
        in_order(backwards(), rows, first ? block_sizes<T>.mr : rows.count(), [&](range part) {
          const int place = cols.count() < b.cols ? part.first - rows.first : 0;
          panel packed_a = packed_block(buffer.a, block.count(), part.count(), place);
          if (first) pack_triangle(part, block, packed_a);
          apply(block, packed_a, packed_b, part, cols);
        });
      });
      solved = true;
    });
  }

  void from_right(range block, range reached, bool solved) const {
    in_order(false, {0, b.rows}, buffer.mb, [&](range rows) {
      panel packed_a = packed_block(buffer.a, block.count(), rows.count());
      if (solved) pack_other(rows, block, packed_a);
      in_order(backwards(), reached, buffer.nb, [&](range cols) {
        panel packed_b = packed_block(buffer.b, block.count(), cols.count());
        pack_triangle(block, cols, packed_b);
        apply(block, packed_a, packed_b, rows, cols);
      });
    });
  }

  void run() const {
    in_order(backwards(), {0, a.rows}, buffer.kb, [&](range block) {
      matrix_desc pivots = block_of(a, block, block);
      const bool alone = subnormal && has_subnormal_diagonal<T>(pivots);  // packs hold reciprocals
      if (alone) {
        matrix_desc own = left ? block_of(b, block, {0, b.cols}) : block_of(b, {0, b.rows}, block);
        info.direct(&op, &pivots, &own, nullptr);
      }
      const range reached =
          left == upper ? range{0, alone ? block.first : block.last} : range{alone ? block.last : block.first, a.rows};
      if (left) from_left(block, reached, !solve || alone);
      else from_right(block, reached, !solve || alone);
    });
  }
};

template <class T>
buf_rec triangular_buffers(bool left, bool solve, const matrix_desc& a, const matrix_desc& b) {
  const matrix_desc &first = left ? a : b, &second = left ? b : a;
  const blk_info blk = blocking<T>();  // the groups of the packs, whatever class the caller has
  if (solve) return trsm_initialize_buffers<T>(left ? side::left : side::right, first, second, blk);
  buf_rec buffer = initialize_buffers<T>(first, second, blk);
  const int group = left ? blk.mr : blk.nr;
  buffer.kb = (buffer.kb + group - 1) / group * group;
  return buffer;
}

}  // namespace

template <class T>
QBR_ENTRY int32_t triangular_driver(op_desc<T>* op, matrix_desc* a, matrix_desc* b, matrix_desc*, buf_rec* supplied,
                                    kernel_info<T>* info) {
  if (b->rows <= 0 || b->cols <= 0) return 0;
  if (!is_one(op->alpha)) {
    info->scale_c(b, &op->alpha);
    if (is_zero(op->alpha)) return 0;
    op->alpha = element<T>(1);
  }
  const bool left = op->side_code == code_left, solve = op->op == op_trsm;
  const bool upper = bool(a->flags & flag_upper) == bool(a->flags & flag_n);
  const bool subnormal = solve && !(a->flags & flag_unit) && has_subnormal_diagonal<T>(*a);
  buf_rec buffer = supplied ? *supplied : triangular_buffers<T>(left, solve, *a, *b);
  if (subnormal) buffer.kb = std::min(buffer.kb, 48);  // blocks with such a pivot are slow
  get_panels<T>(buffer, !supplied && left && b->cols <= buffer.nb);
  if (core::check_ptr_and_warn(buffer.base, info->routine_name)) {
    info->direct(op, a, b, nullptr);
    return 0;
  }
  triangular_sweep<T>{*op, *info, *a, *b, buffer, left, upper, solve, subnormal}.run();
  if (!supplied) buffer.release(&buffer);
  return 0;
}

#define INSTANTIATE(p, T) \
  template int32_t triangular_driver(op_desc<T>*, matrix_desc*, matrix_desc*, matrix_desc*, buf_rec*, kernel_info<T>*);
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
