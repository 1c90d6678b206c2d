// Products of packed blocks, as the drivers of GEMM and of the triangle updates walk through them.
#pragma once

#include <algorithm>

#include "blas/gemm/blocked/drivers.h"
#include "blas/range.h"

namespace qbr::gemm {

template <class F>
void in_blocks(int count, int size, F f) {
  for (int first = 0; first < count; first += size) f(range{first, std::min(first + size, count)});
}

inline matrix_desc block_of(const matrix_desc& m, range rows, range cols) {
  matrix_desc block = m;
  block.base = m.addr(rows.first, cols.first, &m);
  block.rows = rows.count();
  block.cols = cols.count();
  return block;
}

// A packed block of so many rows or columns, `place` of them into its panel.
inline panel packed_block(panel p, int depth, int count, int place = 0) {
  p.kb = depth;
  p.count = count;
  p.ptr = p.addr(0, place, &p);
  return p;
}

// Memory for the panels. A that is packed and used chunk by chunk needs room for one.
template <class T>
void get_panels(buf_rec& buffer, bool by_chunks) {
  const int32_t rows = buffer.mb;
  if (by_chunks) buffer.mb = block_sizes<T>.mr;
  buffer.get(&buffer);
  buffer.mb = rows;
}

// C := beta * C + op(A) * op(B) for a beta of 0 or 1, which the first k steps apply.
template <class T>
struct blocked_product {
  const kernel_info<T>& info;
  const matrix_desc &a, &b, &c;
  T alpha, beta;
  const buf_rec& buffer;
  int32_t diag = 0;  // of C, for kernels that write one triangle: its first row less its first column

  panel pack_a(range rows, range depth, int place = 0) const {
    panel p = packed_block(buffer.a, depth.count(), rows.count(), place);
    matrix_desc block = block_of(a, rows, depth);
    int32_t offset = depth.first - rows.first;
    info.pack_a(&block, &p, &alpha, &offset);
    return p;
  }

  panel pack_b(range depth, range cols) const {
    panel p = packed_block(buffer.b, depth.count(), cols.count());
    matrix_desc block = block_of(b, depth, cols);
    int32_t offset = depth.first - cols.first;
    T one = element<T>(1);
    info.pack_b(&block, &p, &one, &offset);
    return p;
  }

  void multiply(panel packed_a, panel packed_b, range rows, range depth, range cols) const {
    matrix_desc block = block_of(c, rows, cols);
    int32_t offset = diag + rows.first - cols.first;
    T one = element<T>(1), scale = depth.first == 0 ? beta : one;
    info.kernel(&one, &packed_a, &packed_b, &scale, &block, &offset);
  }

  // These rows with all columns. A is packed in chunks, each multiplied while it is in the cache; it stays packed for
  // the later blocks of columns, if there are any.
  void multiply_rows(range rows, range depth, int chunk) const {
    bool reused = c.cols > buffer.nb;
    in_blocks(c.cols, buffer.nb, [&](range cols) {
      panel packed_b = pack_b(depth, cols);
      if (cols.first > 0) {
        multiply(packed_block(buffer.a, depth.count(), rows.count()), packed_b, rows, depth, cols);
      } else {
        in_blocks(rows.count(), chunk, [&](range part) {
          range here{rows.first + part.first, rows.first + part.last};
          multiply(pack_a(here, depth, reused ? part.first : 0), packed_b, here, depth, cols);
        });
      }
    });
  }

  // The whole product, with all of op(A) packed before.
  void multiply_packed(int k) const {
    range rows{0, c.rows}, depth{0, k};
    panel packed_a = packed_block(buffer.a, k, c.rows);
    in_blocks(c.cols, buffer.nb, [&](range cols) { multiply(packed_a, pack_b(depth, cols), rows, depth, cols); });
  }
};

// Applies what of beta the kernels can't, and all of it when there is no product to add. Returns whether there is; the
// beta that remains then stands in op. A zero stays there where kernels clear, for callers with further blocks of C.
// `diag` is there when only a triangle of C counts.
template <class T>
bool apply_beta(op_desc<T>& op, int k, matrix_desc& c, const kernel_info<T>& info, bool kernels_clear,
                const int32_t* diag = nullptr) {
  if (c.rows <= 0 || c.cols <= 0) return false;
  bool product = k > 0 && !is_zero(op.alpha);
  if (!is_one(op.beta) && !(product && kernels_clear && is_zero(op.beta))) {
    if (diag) info.tri_scale_c(&c, &op.beta, diag);
    else info.scale_c(&c, &op.beta);
    if (k > 0 && !(kernels_clear && is_zero(op.beta))) op.beta = element<T>(1);
  }
  return product;
}

}  // namespace qbr::gemm
