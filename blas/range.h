#pragma once

namespace qbr {

// Consecutive rows, columns or steps: first <= i < last, none where last is not above first.
struct range {
  int first, last;
  int count() const { return last - first; }
};

}  // namespace qbr
