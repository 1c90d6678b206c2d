#include "dft/engine/roads/strand.h"

namespace qbr::dft::engine {

template <class R>
bool strand<R>::plan(strand_factors f, direction way) {
  factors_ = f;
  way_ = way;
  first_ = pass_of_length<R, pass_kind::columns>(f.first);
  middle_ = pass_of_length<R, pass_kind::turned_columns>(f.middle);
  turns_ = table<common_turn<R>>(f.length());
  if (!turns_) return false;
  for (int k = 0; k < f.first; ++k) make_turns(turns_ + k * f.middle, f.middle, k, f.length(), way);
  return true;
}

// Multiplies `count` vectors, `cell` elements apart, by one turn.
template <class R>
QBR_INLINE void turn_cells(complex<R>* x, int count, const turn<R>& t) {
  constexpr int n = full_lanes<R>;
  const auto c = t.cosines(), s = t.sines();
  for (; count > 0; --count, x += cell) {
    const auto v = load<n>(&x->re);
    store(&x->re, detail::fma_subtract_add(c, v, s * detail::swapped_parts(v)));
  }
}

// Element j = j1 * middle + j2, output k = k1 + first * k2.
template <class R>
void strand<R>::run(const element* x, int step, int gap, element* y, int y_step, const turn<R>* turns,
                    element* work) const {
  const auto [first, middle] = factors_;
  const int size = sizeof(element);
  first_({counted<R>(way_, first, middle * step + gap), {0, 0, row() * size}, cell, nullptr}, x, work, middle, step,
         cell);
  if (turns)
    for (int c = 0; c < cell; c += wide<R>)
      for (int k = 0; k < first; ++k, ++turns) turn_cells(work + k * row() + c, middle, *turns);
  middle_({{0, 0, cell * size}, counted<R>(way_, middle, first * y_step), cell, turns_.get()}, work, y, first, row(),
          y_step);
}

template class strand<double>;
template class strand<float>;

}  // namespace qbr::dft::engine
