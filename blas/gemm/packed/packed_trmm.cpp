/*
 * Multiplies B in place by a triangular matrix that is stored packed, column after column. Larger
 * problems are cut into blocks along the diagonal: pieces of the triangle are unpacked into a work
 * buffer as ordinary matrices, so that GEMM and TRMM can do the work. Small ones, and those that
 * get no buffer, run directly on the packed triangle. The direction of the sweep is what makes
 * working in place possible, as a block of B must be used before it is overwritten.
 */
#include "blas/gemm/blocked/blocked_product.h"
#include "blas/gemm/direct/triangular_product.h"
#include "blas/gemm/level3.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// The triangle lies column after column, without gaps.
template <class R>
struct packed_columns {
  bool upper;
  int order;
  const R* a;
  // Points to where row 0 of the column would be, so that a(j)[i] is element (i, j) for both
  // triangles. In a lower one of order 4, column 2 gives 2 * 5 / 2 = 5, and its first stored
  // element, row 2, is at 7. Rows outside the triangle belong to other columns.
  const R* operator()(int j) const { return a + int64_t(j) * (upper ? j + 1 : 2 * order - j - 1) / 2; }
};

// Visits a range in pieces of at most `most`, the short one last.
template <class F>
void each_piece(range whole, int most, bool backwards, F f) {
  in_blocks(whole.count(), most, [=](range part) {
    // Backwards, 300 in pieces of 128 gives 172 to 300, 44 to 172 and 0 to 44.
    const int first = backwards ? whole.last - part.last : whole.first + part.first;
    f(range{first, first + part.count()});
  });
}

// What lies in the triangle of some rows and columns, as an ordinary matrix.
template <class R>
void unpack(const packed_columns<R>& a, range rows, range columns, R* to) {
  for (int j = columns.first; j < columns.last; ++j, to += rows.count()) {
    // Limits matter only in a block on the diagonal. Elsewhere the whole column is copied. What
    // lies outside the triangle keeps its old contents in the target, so a reader must know which
    // triangle counts.
    const int from = a.upper ? rows.first : std::max(rows.first, j),
              end = a.upper ? std::min(rows.last, j + 1) : rows.last;
    std::copy(a(j) + from, a(j) + end, to + from - rows.first);
  }
}

template <class R>
void multiply_in_place(side s, triangle u, view v, bool unit, int m, int n, R alpha, packed_columns<R> a, R* b,
                       int ldb) {
  if (s == side::right) return multiply_right(u, v, unit, m, n, alpha, a, b, ldb);
  // multiply_left takes one column at a time, so alpha is applied to all of B beforehand and
  // passed on as 1.
  if (alpha != 1) scale_block(m, n, alpha, b, ldb);
  for (int j = 0; j < n; ++j) multiply_left(u, v, unit, false, m, R(1), a, b + j * ldb);
}

// Block by block along the diagonal. The part of B that belongs to a block goes into the finished part before it is
// multiplied itself.
template <class R>
void multiply_by_blocks(side s, triangle u, view v, bool unit, int m, int n, R alpha, packed_columns<R> a, R* b,
                        int ldb, R* work) {
  constexpr int block = 128, columns_at_once = 1000, rows_at_once = std::is_same_v<R, double> ? 512 : 1024;
  const bool left = s == side::left, as_stored = v == view::n;
  // The sweep starts at the end whose results depend on all other blocks. For an upper A from the
  // left, as stored, row block 0 needs every later one, so it goes first and collects the others'
  // shares as they come up.
  const bool forward = left == ((u == triangle::upper) == as_stored);
  const int order = left ? m : n;
  auto sweep = [&](int n, R* b) {
    each_piece({0, order}, block, !forward, [&](range now) {
      const range finished = forward ? range{0, now.first} : range{now.last, order};
      const bool from_the_end = !forward && (left || u == triangle::lower);
      each_piece(finished, left ? rows_at_once : columns_at_once, from_the_end, [&](range piece) {
        // Chooses the block that lies in the stored triangle: op(A) between finished and current
        // part is either that block or its transpose, which v then turns.
        const bool rows_finished = left == as_stored;
        const range rows = rows_finished ? piece : now;
        unpack(a, rows, rows_finished ? now : piece, work);
        // Beta is 1 because the finished part already holds alpha times its own share. The current
        // block of B is still unscaled, so alpha belongs in this product too.
        if (left)
          return gemm(v, view::n, piece.count(), n, now.count(), alpha, work, rows.count(), b + now.first, ldb, R(1),
                      b + piece.first, ldb);
        in_blocks(m, rows_at_once, [&](range r) {
          gemm(view::n, v, r.count(), piece.count(), now.count(), alpha, b + r.first + now.first * ldb, ldb, work,
               rows.count(), R(1), b + r.first + piece.first * ldb, ldb);
        });
      });
      // Overwrites the last piece in the same buffer, which is no longer needed. This step must
      // follow the loop above, which reads the current block of B in its old state.
      unpack(a, now, now, work);
      trmm(s, u, v, unit, left ? now.count() : m, left ? n : now.count(), alpha, work, now.count(),
           b + now.first * (left ? 1 : ldb), ldb);
    });
  };
  // From the left, columns of B don't affect each other, so each panel gets a full sweep. From the
  // right they are mixed, and B is cut by rows inside the sweep instead.
  if (left) in_blocks(n, columns_at_once, [&](range panel) { sweep(panel.count(), b + panel.first * ldb); });
  else sweep(n, b);
}

template <class R>
void packed_trmm(side s, triangle u, view v, bool unit, int m, int n, R alpha, const R* ap, R* b, int ldb) {
  if (n <= 0) return;
  // Zero makes B vanish without a look at A.
  if (alpha == 0) return scale_block(m, n, alpha, b, ldb);
  const packed_columns<R> a{u == triangle::upper, s == side::left ? m : n, ap};
  // The buffer's size follows from the block sizes in multiply_by_blocks() and has to change with
  // them. For double, 512 * 128 = 65536 is less than the 128000 of the right side.
  if (m >= 4 && n >= 4) {
    // The largest piece: 128 by 1000 elements, or 1024 by 128.
    const core::buffer<R> work(std::is_same_v<R, double> ? 128000 : 131072);
    if (work) return multiply_by_blocks(s, u, v, unit, m, n, alpha, a, b, ldb, work.data());
  }
  multiply_in_place(s, u, v, unit, m, n, alpha, a, b, ldb);
}

}  // namespace

#define EXPORT_PACKED(p, R)                                                                                           \
  QBR_EXPORT void qbr_blas_avx2_x##p##ptrmm(const char* side, const char* uplo, const char* transa, const char* diag, \
                                            const int* m, const int* n, const R* alpha, const R* ap, R* b,            \
                                            const int* ldb) {                                                         \
    packed_trmm(side_of(side), triangle_of(uplo), view_of(transa), is_unit(diag), *m, *n, *alpha, ap, b, *ldb);       \
  }
QBR_FOR_EACH_REAL(EXPORT_PACKED)

}  // namespace qbr::gemm
