/*
 * Builds a transform of any rank from transforms of lines, by recursion: a grid keeps its
 * outermost dimension and an inner grid for what lies at each place of it, down to a single line.
 * Planning works out spans and the size of the work area from the inside out; a run takes that
 * area once and hands it down. Complex results and spectra grow from the innermost dimension
 * outwards, outer lines in place in the output. Transforms to real numbers go the other way,
 * through a copy of the spectra where the input has to survive.
 */
#include "dft/engine/grid.h"

#include <algorithm>

#include "dft/engine/roads/choice.h"

namespace qbr::dft::engine {

namespace {

constexpr size_t reach_of_caches = 4 << 20, most_staged = 400 << 10;

// A null second part has to stay null: real arrays have none, and an offset would hide that.
template <class R>
parts<R> moved(parts<R> p, int by) {
  return {p.re + by, p.im ? p.im + by : nullptr};
}
template <class R>
lines<R> lines_at(parts<R> p, int step, int distance) {
  return {p.re, p.im, step, distance};
}

}  // namespace

template <class R>
bool grid<R>::plan(kind what, std::span<const dimension> over, std::span<const dimension> along, R scale) {
  const table<dimension> all(over.size() + along.size());
  if (!all) return false;
  std::copy(along.begin(), along.end(), std::copy(over.begin(), over.end(), all.get()));
  return plan(what, all, int(over.size()), int(along.size()), scale);
}

// The scale belongs to the last dimension.
template <class R>
bool grid<R>::plan(kind what, const dimension* own, int over, int along, R scale) {
  const bool real = what == kind::to_spectra || what == kind::to_real;
  const direction way = what == kind::forward || what == kind::to_spectra ? direction::forward : direction::backward;
  kind_ = what;
  own_ = *own;
  transformed_ = over == 0;
  spectrum_step_ = what == kind::to_real ? own->from : own->to;
  inner_.reset();
  is_row_ = over + along == 1 && own->from == (what == kind::to_spectra ? 1 : 2) &&
            own->to == (what == kind::to_real ? 1 : 2);
  if (over + along == 1) {
    // Half a spectrum: 8 reals have 8 / 2 + 1 = 5 places, which at a distance of 2 span 4 * 2 + 2
    // = 10 reals.
    places_ = real ? own->n / 2 + 1 : own->n;
    distance_ = spectrum_step_;
    span_ = size_t(places_ - 1) * distance_ + 2;
    const bool ready = real ? real_.plan(own->n, way, scale) : lines_.plan(own->n, way, scale);
    work_elements_ = real ? real_.work_elements() : lines_.work_elements();
    return ready;
  }
  inner_ = keep<grid>();
  // Once `over` is used up, `along` counts down. Only the innermost level gets the scale; lines_
  // is planned with 1, or the scale would count once per dimension.
  if (!inner_ || !inner_->plan(what, own + 1, std::max(over - 1, 0), over ? along : along - 1, scale)) return false;
  if (transformed_ && !lines_.plan(own->n, way)) return false;
  distance_ = inner_->distance_;
  // Rows without gaps join into one run of places. For 4 rows of 8 complex numbers a step of 16
  // equals 8 * 2 and gives 32 places; a step of 20 gives 0, and lines_through goes row by row.
  places_ = spectrum_step_ == inner_->places_ * distance_ ? own->n * inner_->places_ : 0;
  span_ = inner_->span_ + size_t(own->n - 1) * spectrum_step_;
  work_elements_ = std::max(inner_->work_elements_, transformed_ ? lines_.work_elements() : 0);
  staged_row_ = 0;
  // This takes exactly three dimensions, all transformed. One plane has to fit most_staged while
  // the array exceeds the caches: 128 planes of 128 x 128 complex doubles are 256 KiB each before
  // padding, 32 MiB together.
  if (what != kind::to_real && transformed_ && inner_->inner_ && !inner_->inner_->inner_) {
    const int row = row_of(inner_->inner_->places_ + 4);
    const size_t plane = size_t(row) * inner_->own_.n;
    if (plane * sizeof(element) <= most_staged && plane * own->n * sizeof(element) > reach_of_caches) {
      staged_row_ = row;
      work_elements_ += plane;
    }
  }
  // Dimensions that are only looped over need room for one place at a time, so their span comes
  // from within.
  copied_ = what != kind::to_real ? 0 : transformed_ ? span_ : inner_->copied_;
  return true;
}

template <class R>
bool grid<R>::run(parts<const R> from, parts<R> to) const {
  const size_t copies = from.re == to.re ? 0 : elements_of_copy(from);
  return with_work<element>(copies + work_elements_, [&](element* work) {
    if (kind_ == kind::to_real) back(from, to, work);
    else run(from, to, work);
  });
}

// What lies at one place is finished while the caches hold it; the lines through all places follow.
template <class R>
void grid<R>::run(parts<const R> x, parts<R> y, element* work) const {
  const bool real = kind_ == kind::to_spectra;
  if (!inner_) {
    if (real) real_.run(1, lines_at(x, own_.from, 0), lines_at(y, own_.to, 0), work);
    else lines_.run(1, lines_at(x, own_.from, 0), lines_at(y, own_.to, 0), work);
    return;
  }
  if (!inner_->inner_) {
    const dimension& last = inner_->own_;
    const auto from = lines_at(x, last.from, own_.from);
    const auto to = lines_at(y, last.to, own_.to);
    if (real) inner_->real_.run(own_.n, from, to, work);
    else inner_->lines_.run(own_.n, from, to, work);
  } else {
    const bool staged = stages(y);
    for (int i = 0; i < own_.n; ++i) {
      const auto from = moved(x, i * own_.from);
      const auto to = moved(y, i * own_.to);
      if (staged) run_staged(from, to, work);
      else inner_->run(from, to, work);
    }
    // Streamed stores are weakly ordered; without the fence, other threads could see a later store
    // of this one before the results.
    if (staged) _mm_sfence();
  }
  if (transformed_) inner_->lines_through(lines_, y, own_.to, work);
}

// ---- Planes of large arrays: finished in the work area, where no two rows want the same place of the caches ----

template <class R>
bool grid<R>::stages(parts<R> y) const {
  if (!staged_row_ || y.im != y.re + 1 || inner_->inner_->own_.to != 2) return false;
  // _mm256_stream_si256 needs multiples of 32 bytes. Joining the start and both steps with |
  // checks all rows at once: a row step of 260 doubles, 2080 bytes, passes; 258 doubles, 2064
  // bytes, do not.
  return (uintptr_t(y.re) | own_.to * sizeof(R) | inner_->own_.to * sizeof(R)) % 32 == 0;
}

// Results pass by the caches: what they replace is not read first, and they are not wanted soon.
template <class R>
void grid<R>::run_staged(parts<const R> x, parts<R> y, element* work) const {
  const grid &rows = *inner_, &last = *rows.inner_;
  const int count = rows.own_.n, width = last.places_;
  const lines<R> plane = rows_at(work, staged_row_);
  element* const rest = work + size_t(count) * staged_row_;
  const auto from = lines_at(x, last.own_.from, rows.own_.from);
  if (kind_ == kind::to_spectra) last.real_.run(count, from, plane, rest);
  else last.lines_.run(count, from, plane, rest);
  rows.lines_.run(width, plane.turned(), plane.turned(), rest);
  constexpr int full = full_lanes<R>;
  for (int j = 0; j < count; ++j) {
    const R* row = plane.re + j * plane.distance;
    R* to = y.re + j * rows.own_.to;
    int i = 0;
    for (; i + full <= 2 * width; i += full)
      _mm256_stream_si256(reinterpret_cast<__m256i*>(to + i), (__m256i)load<full>(row + i));
    // The rest of a row is less than a vector: 65 places are 130 doubles, 32 vectors of 4 and 2
    // more.
    for (; i < 2 * width; ++i) to[i] = row[i];
  }
}

// Transforms the lines that start at all places of this grid and go on elsewhere.
template <class R>
void grid<R>::lines_through(const many_lines<R>& l, parts<R> x, int step, element* work) const {
  if (places_) l.run(places_, lines_at(x, step, distance_), lines_at(x, step, distance_), work);
  else
    for (int i = 0; i < own_.n; ++i) inner_->lines_through(l, moved(x, i * spectrum_step_), step, work);
}

// ---- To real numbers: in the other order, the last dimension at the end ----

// On their way spectra change. Parts of their own take twice the room.
template <class R>
size_t grid<R>::elements_of_copy(parts<const R> x) const {
  // copied_ counts reals. Interleaved parts share one span, so 80 reals take 40 elements; separate
  // parts need a span each, 80 elements together.
  return row_of(int(x.im == x.re + 1 ? copied_ / 2 : copied_));
}

template <class R>
void grid<R>::back(parts<const R> x, parts<R> y, element* work) const {
  if (!inner_) {
    real_.run(1, lines_at(x, own_.from, 0), lines_at(y, own_.to, 0), work);
  } else if (transformed_) {
    const bool joined = x.im == x.re + 1;
    if (x.re == y.re && joined) return back_in_place({y.re, y.re + 1}, y, work);
    R* copy = &work->re;
    const parts<R> spectra{copy, copy + (joined ? 1 : span_)};
    copy_spectra(x, spectra);
    back_in_place(spectra, y, work + elements_of_copy(x));
  } else if (!inner_->inner_) {
    const dimension& last = inner_->own_;
    inner_->real_.run(own_.n, lines_at(x, last.from, own_.from), lines_at(y, last.to, own_.to), work);
  } else {
    for (int i = 0; i < own_.n; ++i) inner_->back(moved(x, i * own_.from), moved(y, i * own_.to), work);
  }
}

// Outer lines go first, over all spectra: only after them is each line of the last dimension the
// half spectrum of real numbers that real_ expects.
template <class R>
void grid<R>::back_in_place(parts<R> x, parts<R> y, element* work) const {
  inner_->lines_through(lines_, x, own_.from, work);
  if (!inner_->inner_) {
    const dimension& last = inner_->own_;
    inner_->real_.run(own_.n, lines_at<const R>({x.re, x.im}, last.from, own_.from), lines_at(y, last.to, own_.to),
                      work);
  } else {
    for (int i = 0; i < own_.n; ++i) inner_->back_in_place(moved(x, i * own_.from), moved(y, i * own_.to), work);
  }
}

// The copy keeps the steps of the input, `from` on both sides, so that back_in_place runs on
// either with the same plan.
template <class R>
void grid<R>::copy_spectra(parts<const R> x, parts<R> y) const {
  if (inner_->inner_)
    for (int i = 0; i < own_.n; ++i) inner_->copy_spectra(moved(x, i * own_.from), moved(y, i * own_.from));
  else
    copy(inner_->places_, own_.n, lines_at(x, inner_->own_.from, own_.from), lines_at(y, inner_->own_.from, own_.from));
}

template class grid<double>;
template class grid<float>;

}  // namespace qbr::dft::engine
