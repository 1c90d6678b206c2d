/*
 * Plans and runs transforms of lines of one length n, complex or real, in either direction.
 * Planning builds only the plans that the caller's uses name, and a run picks its plan by
 * direction, so a run needs its use to have been planned. Runs that need memory borrow a work area
 * for the call; where the engine cannot take the caller's layout, the line is first rearranged at
 * the front of that area.
 */
#include "dft/line.h"

#include <algorithm>

#include "dft/engine/many_lines.h"
#include "dft/engine/real_line.h"
#include "dft/engine/roads/choice.h"

namespace qbr::dft {

template <class R>
struct line<R>::plans {
  engine::many_lines<R> complex[2];
  engine::real_line<R> real[2];
};

// The plans come out of engine::keep as a bare pointer, so they go back through the engine's own
// release.
template <class R>
void line<R>::release::operator()(plans* p) const {
  engine::release()(p);
}

template <class R>
bool line<R>::plan(int n, int uses) {
  n_ = n;
  plans_.reset(engine::keep<plans>().release());
  if (!plans_) return false;
  for (int way : {forward, backward}) {
    // The shift binds tighter than the &, so this tests the bit complex_forward moved up by way.
    // The first plan that fails ends the planning.
    if (uses & complex_forward << way && !plans_->complex[way].plan(n, engine::direction(way), uses & many_lines))
      return false;
    if (uses & real_forward << way && !plans_->real[way].plan(n, engine::direction(way))) return false;
  }
  return true;
}

template <class R>
bool line<R>::run(direction way, const complex<R>* from, complex<R>* to) const {
  return plans_->complex[way].row().run(from, to);
}

template <class R>
bool line<R>::run(direction way, const R* re, const R* im, R* to_re, R* to_im) const {
  const auto& plan = plans_->complex[way].row();
  const int row = engine::row_of(n_);
  // One row for the joined line, then the plan's own work area behind it. The transform runs in
  // place in that row.
  return engine::with_work<complex<R>>(row + plan.work_elements(), [&](complex<R>* work) {
    engine::detail::join_parts(n_, re, im, work);
    plan.run(1, work, 0, work, 0, work + row);
    engine::detail::split_parts(n_, work, to_re, to_im);
  });
}

template <class R>
bool line<R>::run(direction way, int count, const line_places<const R>& from, const line_places<R>& to) const {
  const auto& plan = plans_->complex[way];
  return engine::with_work<complex<R>>(plan.work_elements(), [&](complex<R>* work) {
    plan.run(count, {from.re, from.im, from.step, from.distance}, {to.re, to.im, to.step, to.distance}, work);
  });
}

// ---- Real lines: packed spectra pass through one of complex values ----

template <class R>
bool line<R>::run_real(const R* from, R* spectrum, packing order) const {
  if (order == packing::complex_values) return plans_->real[forward].run(from, spectrum);
  return run_packed(from, spectrum, order);
}
template <class R>
bool line<R>::run_to_real(const R* spectrum, R* to, packing order) const {
  if (order == packing::complex_values) return plans_->real[backward].run(spectrum, to);
  return run_packed_to_real(spectrum, to, order);
}

template <class R>
__attribute__((noinline)) bool line<R>::run_packed(const R* from, R* spectrum, packing order) const {
  const auto& plan = plans_->real[forward];
  const int row = engine::row_of(n_ / 2 + 1);
  return engine::with_work<complex<R>>(row + plan.work_elements(), [&](complex<R>* work) {
    const R* const values = &work->re;
    plan.run(1, from, 0, &work->re, 0, work + row);
    *spectrum++ = values[0];
    // The imaginary part of output 0 is dropped, and for even n that of output n/2. With n = 8,
    // pack gives values 0, 2, 3 .. 8, and the other order gives 0, 8, 2, 3 .. 7. An odd n has no
    // output n/2, so the orders agree.
    if (order == packing::pack || n_ % 2 == 1) std::copy_n(values + 2, n_ - 1, spectrum);
    else *spectrum = values[n_], std::copy_n(values + 2, n_ - 2, spectrum + 1);
  });
}

template <class R>
__attribute__((noinline)) bool line<R>::run_packed_to_real(const R* spectrum, R* to, packing order) const {
  const auto& plan = plans_->real[backward];
  const int row = engine::row_of(n_ / 2 + 1);
  return engine::with_work<complex<R>>(row + plan.work_elements(), [&](complex<R>* work) {
    R* const values = &work->re;
    // Must come before the copy: for odd n the second place is the last imaginary part, which the
    // copy then fills. With n = 5 that is values[5], and the copy writes values[2] to values[5].
    values[1] = values[n_ / 2 * 2 + 1] = 0;  // whole vectors read them
    values[0] = *spectrum++;
    if (order == packing::pack || n_ % 2 == 1) std::copy_n(spectrum, n_ - 1, values + 2);
    else values[n_] = *spectrum, std::copy_n(spectrum + 1, n_ - 2, values + 2);
    plan.run(1, values, 0, to, 0, work + row);
  });
}

// All rows of a call share one work area, borrowed once.
template <class R>
static bool run_rows(const engine::real_line<R>& plan, int count, const R* from, int from_distance, R* to,
                     int to_distance) {
  return engine::with_work<complex<R>>(
      plan.work_elements(), [&](complex<R>* work) { plan.run(count, from, from_distance, to, to_distance, work); });
}
template <class R>
bool line<R>::run_real(int count, const R* from, int from_distance, R* spectra, int distance) const {
  return run_rows(plans_->real[forward], count, from, from_distance, spectra, distance);
}
template <class R>
bool line<R>::run_to_real(int count, const R* spectra, int distance, R* to, int to_distance) const {
  return run_rows(plans_->real[backward], count, spectra, distance, to, to_distance);
}

template class line<float>;
template class line<double>;

}  // namespace qbr::dft
