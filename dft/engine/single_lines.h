// How a plan runs single lines, for callers that take it in: a call costs as much as the steps of a short line.
#pragma once

#include "dft/engine/plan.h"
#include "dft/engine/roads/many_lines.h"
#include "dft/engine/roads/real_line.h"

namespace qbr::dft {

template <class R>
struct plan<R>::lines {
  engine::many_lines<R> complex[2];
  engine::real_line<R> real[2];
};

template <class R>
bool plan<R>::run(direction way, const complex<R>* from, complex<R>* to) const {
  return lines_->complex[way].row().run(from, to);
}

template <class R>
bool plan<R>::run_real(const R* from, R* spectrum, packing format) const {
  if (format == ccs) return lines_->real[forward].run(from, spectrum);
  return run_packed_line<forward>(format, from, spectrum);
}
template <class R>
bool plan<R>::run_to_real(const R* spectrum, R* to, packing format) const {
  if (format == ccs) return lines_->real[backward].run(spectrum, to);
  return run_packed_line<backward>(format, spectrum, to);
}

}  // namespace qbr::dft
