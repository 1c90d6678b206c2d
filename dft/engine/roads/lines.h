// Where lines of complex numbers lie.
#pragma once

namespace qbr::dft::engine {

// Element j of line l lies j*step + l*distance real numbers from `re` and `im`. Usually im = re + 1; with arrays of
// their own for both parts it lies elsewhere.
template <class R>
struct lines {
  R *re, *im;
  int step, distance;

  bool joined() const { return im == re + 1; }
  bool are_rows() const { return joined() && step == 2; }
  bool are_columns() const { return joined() && distance == 2; }
  lines from_line(int l) const { return {re + l * distance, im + l * distance, step, distance}; }
  lines turned() const { return {re, im, distance, step}; }
  operator lines<const R>() const { return {re, im, step, distance}; }
};

}  // namespace qbr::dft::engine
