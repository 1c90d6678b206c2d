// What a commit does by the state that it finds: each digit 9 leaves out one of three parts.
#pragma once

namespace qbr::pde {

struct commit_parts {
  bool prepares, takes_boundaries, scales;
  bool are_known;  // no other digits than 0 and 9

  explicit constexpr commit_parts(int state)
      : prepares(state % 10 == 0),
        takes_boundaries(state / 10 % 10 == 0),
        scales(state / 100 == 0),
        are_known(state == 9 * !prepares + 90 * !takes_boundaries + 900 * !scales) {}

  constexpr bool none() const { return !prepares && !takes_boundaries && !scales; }
};

}  // namespace qbr::pde
