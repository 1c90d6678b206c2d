// The two directions of transforms.
#pragma once

namespace qbr::dft {

enum direction { forward, backward };  // exp(-2*pi*i*j*k/n), exp(+2*pi*i*j*k/n)

constexpr direction opposite(direction way) {
  return way == forward ? backward : forward;
}

}  // namespace qbr::dft
