// The factor of the operand that is overwritten: beta * C, or alpha * B before a solve.
#pragma once

#include "blas/compact/pack.h"

namespace qbr::compact {

// Zero gives +0 whatever x holds, and one changes no bit of it.
template <class T>
class scaling {
 public:
  explicit scaling(T factor) : factor_(factor), clears_(is_zero(factor)), keeps_(is_one(factor)) {}
  bool clears() const { return clears_; }
  bool keeps() const { return keeps_; }

  template <class V>
  QBR_INLINE V operator()(V x) const {
    return clears_ ? V{} : keeps_ ? x : product(x, in_all_lanes<V>(factor_));
  }

 private:
  T factor_;
  bool clears_, keeps_;
};

}  // namespace qbr::compact
