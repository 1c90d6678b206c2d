/*
 * Keeps prepared transforms of one length, complex and real, and runs them on single lines,
 * strided lines, split arrays and packed spectra. prepare must succeed first, with the uses that
 * later runs need, since a run takes complex[way] or real[way] without a check. Running changes
 * nothing in the plan: scratch memory is taken per call, so several threads can share it.
 */
#include "dft/engine/plan.h"

#include <algorithm>

#include "dft/engine/single_lines.h"

namespace qbr::dft {

// The header only declares lines, so its unique_ptr needs a deleter defined here, matching
// engine::keep.
template <class R>
void plan<R>::release::operator()(lines* p) const {
  engine::release()(p);
}

// Planning again frees the former lines. After false some ways may be missing, so the plan must
// not be run.
template <class R>
bool plan<R>::prepare(int n, int uses) {
  n_ = n;
  lines_.reset(engine::keep<lines>().release());
  if (!lines_) return false;
  for (direction way : {forward, backward}) {
    // Shifting by way turns 1 into 2 and 4 into 8, which relies on forward being 0 and backward 1.
    if (uses & complex_forward << way && !lines_->complex[way].plan(n, way, uses & many_lines)) return false;
    if (uses & real_forward << way && !lines_->real[way].plan(n, way)) return false;
  }
  return true;
}

template <class R>
bool plan<R>::run(direction way, const complex<R>* from, complex<R>* to, const team& helpers) const {
  const auto& line = lines_->complex[way].row();
  return engine::with_work<complex<R>>(line.work_elements(),
                                       [&](complex<R>* work) { line.run_shared(from, to, work, helpers); });
}

template <class R>
bool plan<R>::run(direction way, const R* re, const R* im, R* to_re, R* to_im) const {
  const auto& line = lines_->complex[way].row();
  const int row = engine::row_of(n_);
  // The first row of work holds the joined numbers and is transformed in place, with scratch
  // behind it. Inputs are read in full before any output is written.
  return engine::with_work<complex<R>>(row + line.work_elements(), [&](complex<R>* work) {
    engine::detail::join_parts(n_, re, im, work);
    line.run(1, work, 0, work, 0, work + row);
    engine::detail::split_parts(n_, work, to_re, to_im);
  });
}

// There may be memory for one of several long lines.
template <class Line, class From, class To>
[[gnu::noinline, gnu::cold]] static bool run_one_by_one(const Line& line, int count, const From& from, const To& to) {
  // Tried after with_work has failed for the full size; an empty buffer gives false and leaves the
  // output alone.
  const core::buffer<typename Line::element> work(line.work_elements_for_one(from, to));
  if (work) line.run(count, from, to, work, true);
  return work;
}

template <class R>
bool plan<R>::run(direction way, int count, const engine::lines<const R>& from, const engine::lines<R>& to) const {
  const auto& line = lines_->complex[way];
  return engine::with_work<complex<R>>(line.work_elements(),
                                       [&](complex<R>* work) { line.run(count, from, to, work); }) ||
         run_one_by_one(line, count, from, to);
}

// ---- Real lines. Packed spectra pass through rows of complex values, several short ones at once. ----

template <class R>
template <direction way>
QBR_INLINE bool plan<R>::run_packed(packing format, int count, const R* from, int from_distance, R* to, int to_distance,
                                    const team& helpers) const {
  const auto& line = lines_->real[way];
  // For n = 1000 a row takes 504 elements, so up to 4 lines go together; for n = 10000 it takes
  // 5016, and the lower bound keeps 1.
  const int n = n_, row = engine::row_of(n / 2 + 1), together = std::min(count, std::clamp(2048 / row, 1, 16));
  const row_places places = places_in(format, n);
  auto copy_pairs = [=](const R* x, R* y) QBR_ALWAYS_INLINE {
    in_vectors<R>(numbers_in_pairs(n), [=](auto lanes, int i) QBR_ALWAYS_INLINE { store(y + i, load<lanes>(x + i)); });
  };
  return engine::with_work<complex<R>>(together * row + line.work_elements(), [&](complex<R>* work) QBR_ALWAYS_INLINE {
    complex<R>* const more_work = work + together * row;
    for (int lines; count > 0; count -= lines) {
      lines = std::min(count, together);
      R* values = &work->re;
      if constexpr (way == forward) {
        // run_shared takes no count, so several threads need count to be 1.
        if (helpers.threads > 1) line.run_shared(from, values, more_work, helpers);
        else line.run(lines, from, from_distance, values, 2 * row, more_work);
        from += lines * from_distance;
        for (int l = 0; l < lines; ++l, values += 2 * row, to += to_distance) {
          to[places.middle] = values[n];  // for odd n, what stands there comes below
          to[0] = values[0];
          copy_pairs(values + 2, to + places.first_pair);
        }
      } else {
        for (int l = 0; l < lines; ++l, values += 2 * row, from += from_distance) {
          values[n] = from[places.middle];
          values[0] = from[0];
          // For n = 6 this clears values[7], the imaginary part of number 3. For n = 5 it is
          // values[5], part of the last pair, so copy_pairs has to come after.
          values[1] = values[n / 2 * 2 + 1] = 0;  // whole vectors read them
          copy_pairs(from + places.first_pair, values + 2);
        }
        if (helpers.threads > 1) line.run_shared(&work->re, to, more_work, helpers);
        else line.run(lines, &work->re, 2 * row, to, to_distance, more_work);
        to += lines * to_distance;
      }
    }
  });
}

// A single one takes a quarter less time without the loops.
template <class R>
template <direction way>
__attribute__((noinline)) bool plan<R>::run_packed_line(packing format, const R* from, R* to) const {
  return run_packed<way>(format, 1, from, 0, to, 0, {});
}

template <class R>
bool plan<R>::run_rows(direction way, packing format, int count, const R* from, int from_distance, R* to,
                       int to_distance, const team& helpers) const {
  // The real lines read and write ccs themselves, so it needs no rows in between.
  if (format != ccs)
    return way == forward ? run_packed<forward>(format, count, from, from_distance, to, to_distance, helpers)
                          : run_packed<backward>(format, count, from, from_distance, to, to_distance, helpers);
  const auto& line = lines_->real[way];
  return engine::with_work<complex<R>>(line.work_elements(), [&](complex<R>* work) {
    if (helpers.threads > 1) line.run_shared(from, to, work, helpers);
    else line.run(count, from, from_distance, to, to_distance, work);
  });
}

// The members are defined only here, so another number type needs its own line.
template class plan<float>;
template class plan<double>;

}  // namespace qbr::dft
