// Dense matrices by columns beside compressed rows: eight columns are turned into rows and back, so that an entry of
// the sparse matrix meets neighbours.
#pragma once

#include "frame/core.h"
#include "spblas/csr/rows.h"
#include "spblas/dense.h"
#include "spblas/reach.h"

namespace qbr::spblas {

constexpr lane_count<8> turned_together;

// Up to how many rows turning pays: while the cache holds them.
template <class T>
constexpr int most_turned = (1 << 18) / sizeof(T);
// It also takes some entries for each of them.
template <class T>
bool has_entries_to_turn(const compressed_rows<T>& a, int m, int rows);

// How many columns the first m rows name, or `outside`. With a half, none on the other side of the diagonal count.
template <class T>
int columns_named(const compressed_rows<T>& a, int m, char half);

// Eight columns of x and y as rows.
template <class T>
class turned_columns {
 public:
  turned_columns(const T* x, int x_rows, int ldx, T* y, int y_rows, int ldy);
  explicit operator bool() const { return memory_; }
  const T* x() const { return memory_; }
  T* y() const { return memory_ + x_rows_ * turned_together; }
  // Columns from number j on, counted from 1.
  void read(int j);
  void write(int j);

 private:
  const T* from_;
  T* to_;
  int x_rows_, ldx_, y_rows_, ldy_;
  core::buffer<T> memory_;
};

// As in_groups, beside the first m rows of `a`, and with columns turned where that pays, for up to Most rows. x_rows()
// tells how many rows of x are read: none where a system is solved in place, and `outside` where entries are added
// outside of y. y_rows may be 0: entries still count.
//
// All this is long, so functions that are not inlined call it, one for many exports. Nor are the loops that `work`
// calls there: each needs all registers. Only sums of rows, whose order is a constant, have it in each export.
template <int Most, class T, class Rows, class Work>
QBR_INLINE void in_turned_groups(bool by_rows, const compressed_rows<T>& a, int m, int first, int last, const T* x,
                                 Rows x_rows, int ldx, T* y, int y_rows, int ldy, Work work) {
  constexpr auto n = turned_together;
  auto pays = [&](int rows) { return rows <= Most && has_entries_to_turn(a, m, rows); };
  if constexpr (Most > 0)
    if (!by_rows && last - first + 1 >= n && y_rows > 0 && ldy >= y_rows && pays(y_rows))
      if (const int rows = x_rows(); pays(rows)) {
        turned_columns<T> turned(x, rows, ldx, y, y_rows, ldy);
        for (; turned && last - first + 1 >= n; first += n) {
          turned.read(first);
          work(turned.x(), turned.y(), n, n, n);
          turned.write(first);
        }
      }
  in_groups(by_rows, first, last, x, ldx, y, ldy, work);
}

}  // namespace qbr::spblas
