// Some columns of a small matrix, one in each lane of a vector: they go through the same steps together.
#pragma once

#include <algorithm>

#include "simd/complex.h"

namespace qbr::gemm {

template <class T>
class columns_in_lanes {
  using R = real_of<T>;

 public:
  static constexpr int width = full_lanes<R>;
  using V = vec<R, width>;
  using row = std::conditional_t<is_complex<T>, complex<V>, V>;

  // The last column stands in for those that are missing.
  columns_in_lanes(int columns, int ld) : columns_(columns), ld_(ld) {
    for (int l = 0; l < width; ++l) at_[l] = std::min(l, columns - 1) * ld * int(sizeof(T) / sizeof(R));
  }
  row read(const T* from) const {
    if constexpr (is_complex<T>) return {gather<width>(&from->re, at_), gather<width>(&from->im, at_)};
    else return gather<width>(from, at_);
  }
  void write(T* to, row x) const {
    for (int l = 0; l < columns_; ++l) {
      if constexpr (is_complex<T>) to[l * ld_] = {x.re[l], x.im[l]};
      else to[l * ld_] = x[l];
    }
  }

 private:
  int columns_, ld_;
  int32_t at_[width];
};

// One complex number for all columns. Real ones need no help.
template <class C, class R>
QBR_INLINE C in_all_lanes(complex<R> x) {
  constexpr int lanes = lanes_of<decltype(C::re)>;
  return {broadcast<lanes>(x.re), broadcast<lanes>(x.im)};
}

}  // namespace qbr::gemm
