/*
 * Measures how far compressed rows reach into dense columns, and moves eight such columns at a
 * time into a buffer stored by rows and back. The two counting functions tell a caller whether a
 * copy pays and how large it must be; then come read, the work on the buffer, and write, in this
 * order for each group of columns.
 */
#include "spblas/csr/turned_columns.h"

#include "simd/element.h"
#include "simd/turned_copy.h"

namespace qbr::spblas {

template <class T>
bool has_entries_to_turn(const compressed_rows<T>& a, int m, int rows) {
  // With 100 rows it takes 404 entries: 403 / 4 is 100, which is not more.
  return m > 0 && (a.end[m - 1] - a.start[0]) / 4 > rows;
}

// Whether the first m rows lie one behind the other, as most do.
template <class T>
bool are_joined(const compressed_rows<T>& a, int m) {
  int i = 0;
  // More than 8 rows must be left, since start is read one row further than end.
  for (; m - i > 8; i += 8) {
    const auto end = load<8>(a.end + i);
    if (lane_bits((end != load<8>(a.start + i + 1)) | (end < load<8>(a.start + i)))) return false;
  }
  for (; i < m; ++i)
    if (a.end[i] < a.start[i] || (i + 1 < m && a.end[i] != a.start[i + 1])) return false;
  return true;
}

template <class T>
int columns_named(const compressed_rows<T>& a, int m, char half) {
  reach named(a.base);
  if (are_joined(a, m)) named.include(a.column + a.start[0], a.end[m - 1] - a.start[0]);
  else
    for (int i = 0; i < m; ++i) named.include(a.column + a.start[i], a.end[i] - a.start[i]);
  const int columns = named.rows(half);
  // `outside` must survive the limit, or a caller would take it for m columns.
  return half == 'l' && columns < outside ? std::min(m, columns) : columns;
}

template <class T>
turned_columns<T>::turned_columns(const T* x, int x_rows, int ldx, T* y, int y_rows, int ldy)
    : from_(x),
      to_(y),
      x_rows_(x_rows),
      ldx_(ldx),
      y_rows_(y_rows),
      ldy_(ldy),
      memory_((uint64_t(x_rows) + y_rows) * turned_together) {}

template <class T>
void turned_columns<T>::read(int j) {
  copy_turned(turned_together, x_rows_, from_ + (j - 1) * ldx_, ldx_, memory_.data(), turned_together);
  copy_turned(turned_together, y_rows_, to_ + (j - 1) * ldy_, ldy_, y(), turned_together);
}

template <class T>
void turned_columns<T>::write(int j) {
  copy_turned(y_rows_, turned_together, y(), turned_together, to_ + (j - 1) * ldy_, ldy_);
}

#define FOR_TYPE(p, T)                                                      \
  template bool has_entries_to_turn(const compressed_rows<T>&, int m, int); \
  template int columns_named(const compressed_rows<T>&, int m, char);       \
  template class turned_columns<T>;
QBR_FOR_EACH_ELEMENT(FOR_TYPE)

}  // namespace qbr::spblas
