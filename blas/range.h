// Consecutive rows, columns or steps: first <= i < last, none where last is not above first.
#pragma once

namespace qbr {

struct range {
  int first, last;
  int count() const { return last - first; }
};

}  // namespace qbr
