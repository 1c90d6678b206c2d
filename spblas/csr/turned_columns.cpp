#include "spblas/csr/turned_columns.h"

#include "simd/element.h"
#include "simd/turned_copy.h"

namespace qbr::spblas {

template <class T>
bool has_entries_to_turn(const compressed_rows<T>& a, int m, int rows) {
  return m > 0 && (a.end[m - 1] - a.start[0]) / 4 > rows;
}

template <class T>
int columns_named(const compressed_rows<T>& a, int m, int least) {
  const int* const column = a.column;
  int most = least - 1 + a.base;
  auto in_lanes = broadcast<8>(most);
  for (int i = 0; i < m;) {
    int k = a.start[i], end = std::max(k, a.end[i]);
    while (++i < m && a.start[i] == end) end = std::max(end, a.end[i]);  // most rows follow one another
    for (; end - k >= 8; k += 8) {
      const auto c = load<8>(column + k);
      in_lanes = c > in_lanes ? c : in_lanes;
    }
    for (; k < end; ++k) most = std::max(most, column[k]);
  }
  for (int l = 0; l < 8; ++l) most = std::max(most, in_lanes[l]);
  return most + 1 - a.base;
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
  template int columns_named(const compressed_rows<T>&, int m, int);        \
  template class turned_columns<T>;
QBR_FOR_EACH_ELEMENT(FOR_TYPE)

}  // namespace qbr::spblas
