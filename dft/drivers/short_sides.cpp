// Rows first, in one call if the array has no gaps; then each further dimension, with lines of the first one in the
// lanes. The way from a half spectrum to reals runs the other way round. Most planes have a function of their own.
#include "dft/drivers/short_sides.h"

#include "dft/drivers/drivers.h"
#include "dft/drivers/line_kernels.h"
#include "dft/engine/passes/layout.h"
#include "dft/engine/passes/passes.h"
#include "dft/engine/passes/short_real_lines.h"

namespace qbr::dft {

namespace {

// Lines of up to 16 numbers take the same steps everywhere.
constexpr int longest_side = 32, common_side = 16, most_elements = 32 << 10;

// Columns whose elements share one set of the first cache, which keeps 12 at most. Those of half spectra lie in one of
// both arrays.
bool are_crowded(const dfti_node& d, const dfti_dim& along, int bytes) {
  // For complex values only the output step decides; for reals both steps have to be multiples of
  // 4096 bytes. With 8 bytes an element, a step of 512 is such a multiple, but a length of 12 or
  // less is accepted even so.
  const bool in = d.domain == complex_domain || along.in * bytes % 4096 == 0;
  return along.length > 12 && in && along.out * bytes % 4096 == 0;
}

template <class R>
engine::pass_function<R> pass_along(int n) {
  return n <= longest_side ? engine::pass_of_length<R, engine::pass_kind::columns>(n) : nullptr;
}
int row_of_spectrum(const dfti_node& d) {
  return d.domain == real_domain ? d.length / 2 + 1 : d.length;
}

// Where an array lies: for reals, steps count these.
template <class R>
struct place {
  R* first;
  int steps[most_dimensions];
};

// Describes the spectrum, so lengths[0] of a real record is its half length, 5 for 8 reals; the
// number of reals stays in record->length. The methods take places, which say where the input and
// output of one pass lie.
template <class R>
struct array {
  dfti_node* record;
  direction way;
  int rank = 0, lengths[most_dimensions];  // of the spectrum

  array(dfti_node* d, direction way) : record(d), way(way) {
    // The chain of children gives one length each and may end before rank says so. The first entry
    // is corrected afterwards, since the loop writes the number of reals there.
    for (const int all = std::min(d->rank, most_dimensions); d && rank < all; d = d->child) lengths[rank++] = d->length;
    lengths[0] = row_of_spectrum(*record);
  }
  int elements() const {
    int product = 1;
    for (int k = 0; k < rank; ++k) product *= lengths[k];
    return product;
  }
  // The last vector of a row overlaps the one before unless vectors divide the row.
  bool passes_work_in_place() const { return lengths[0] % engine::wide<R> == 0; }

  place<R> complex_at(const void* first, int dfti_node::*step) const {
    place<R> p{static_cast<R*>(const_cast<void*>(first)), {}};
    int k = 0;
    for (const dfti_node* d = record; k < rank; d = d->child) p.steps[k++] = 2 * d->*step;
    return p;
  }
  place<R> reals_at(const void* first, int dfti_node::*step) const {
    place<R> p = complex_at(first, step);
    for (int& s : p.steps) s /= 2;
    return p;
  }
  place<R> dense_at(R* first) const {
    // For lengths 5, 4 and 3 the steps are 2, 10 and 40: each row starts right behind the one
    // before.
    place<R> p{first, {2}};
    for (int k = 1; k < rank; ++k) p.steps[k] = p.steps[k - 1] * lengths[k - 1];
    return p;
  }

  int transform_rows(const place<R>& x, const place<R>& y) const {
    grid g;
    // Dimensions beyond the second go into the grid, and join may unite them with the second if no
    // gaps lie between: 4 by 3 dense rows can then run as 12 in one call.
    for (int k = 2; k < rank; ++k) g.add({lengths[k], x.steps[k], y.steps[k]});
    const dimension rows = g.join({lengths[1], x.steps[1], y.steps[1]});
    // Short complex rows need no plan.
    const bool plain = record->domain == complex_domain && record->*words<R>::scale[way] == 1;
    // Null for reals and scaled rows, which go through run_rows, because that one scales as well.
    // Offsets count R numbers for both, but run wants complex steps, hence the halves.
    const auto run = plain ? engine::rows_of_length<R>(record->length) : nullptr;
    const engine::pass steps = engine::pass_of_rows<R>(way);
    return for_each_index(g, 0, [&](int from, int to) {
      if (!run) return run_rows<R>(*record, way, rows.length, x.first + from, rows.from, y.first + to, rows.to);
      run(steps, reinterpret_cast<const complex<R>*>(x.first + from), reinterpret_cast<complex<R>*>(y.first + to),
          rows.length, rows.from / 2, rows.to / 2);
      return int(done);
    });
  }
  void transform_columns(int k, const place<R>& x, const place<R>& y) const {
    grid g;
    // Every dimension but the first and k is only repeated over. Steps are halved because this
    // method counts offsets in complex values, unlike transform_rows.
    for (int i = 1; i < rank; ++i)
      if (i != k) g.add({lengths[i], x.steps[i] / 2, y.steps[i] / 2});
    const dimension columns = g.join({lengths[0], 1, 1}), blocks = g.rank ? g.remove(0) : dimension{1, 0, 0};
    const int bytes = sizeof(R);
    // The input step is given in bytes, the output step in complex values.
    const engine::pass steps{
        {0, 0, x.steps[k] * bytes}, engine::counted<R>(way, lengths[k], y.steps[k] / 2), columns.length, nullptr};
    // Not tested for null here: wants_short_sides has to have accepted the record, as it asks
    // pass_along about each of these lengths.
    const auto run = pass_along<R>(lengths[k]);
    for_each_index(g, 0, [&](int from, int to) {
      run(steps, reinterpret_cast<const complex<R>*>(x.first) + from, reinterpret_cast<complex<R>*>(y.first) + to,
          blocks.length, blocks.from, blocks.to);
      return int(done);
    });
  }
};

// To a spectrum, or between complex values. `work` has room for one.
template <class R>
int rows_first(const array<R>& a, const place<R>& from, const place<R>& to, const place<R>& work) {
  const bool stays = a.passes_work_in_place();
  // Each column pass swaps the places, so the start is chosen for the last one to end in the
  // output. With rank 2 the rows go to work and one pass moves them to the output; with rank 3
  // they go to the output, then to work, then back. If passes work in place, both pointers are the
  // same and swaps change nothing.
  const place<R>*at = stays || a.rank % 2 ? &to : &work, *other = stays ? at : at == &to ? &work : &to;
  if (int status = a.transform_rows(from, *at)) return status;
  for (int k = 1; k < a.rank; ++k, std::swap(at, other)) a.transform_columns(k, *at, *other);
  return done;
}
// To reals. `work` has room for two spectra if the input has to stay as it is.
template <class R>
int rows_last(const array<R>& a, const place<R>& from, const place<R>& to, const place<R>& work,
              const place<R>& more_work) {
  // The first pass alone reads the input, and no column pass writes there. With rank 3 and passes
  // that need two places, dimension 2 goes from the input to work, dimension 1 from work to
  // more_work, and the rows from there to the reals.
  const place<R>*at = &from, *next = &work, *after = a.passes_work_in_place() ? &work : &more_work;
  for (int k = a.rank - 1; k > 0; --k) {
    a.transform_columns(k, *at, *next);
    at = next;
    std::swap(next, after);
  }
  return a.transform_rows(*at, to);
}

// Rows with fewer complex values than a vector holds: those beside them are zeros, in `room`.
template <class R>
int widened(array<R> a, const place<R>& from, const place<R>& to, R* room, bool to_reals) {
  // The array is a copy, so the caller's lengths stay. A row of 3 values in vectors of 4 gives row
  // = 6 and a length of 4, which lets all column passes run from wide to wide. Row transforms are
  // not affected, as they take their length from the record.
  const int row = 2 * std::exchange(a.lengths[0], engine::wide<R>);
  const place<R> wide = a.dense_at(room);
  auto copy = [&](const place<R>& x, const place<R>& y) {
    grid g;
    for (int k = 2; k < a.rank; ++k) g.add({a.lengths[k], x.steps[k], y.steps[k]});
    const dimension rows = g.join({a.lengths[1], x.steps[1], y.steps[1]});
    return for_each_index(g, 0, [&](int at, int there) {
      for (int i = 0; i < rows.length; ++i, at += rows.from, there += rows.to)
        store_first(y.first + there, row, load_first<full_lanes<R>>(x.first + at, row));
      return int(done);
    });
  };
  if (int status = to_reals ? copy(from, wide) : a.transform_rows(from, wide)) return status;
  for (int k = 1; k < a.rank; ++k) a.transform_columns(to_reals ? a.rank - k : k, wide, wide);
  return to_reals ? a.transform_rows(wide, to) : copy(wide, to);
}

// Complex planes whose rows fill a vector: what else there is to decide would take longer than the steps.
template <class R>
int run_plane(const dfti_node& d, direction way, bool in_place, const complex<R>* in, complex<R>* out, int count) {
  const dfti_node& second = *d.child;
  const int n0 = d.length, n1 = second.length, bytes = sizeof(complex<R>);
  const int from = second.in_stride, to = in_place ? from : second.out_stride;
  const bool stays = n0 % engine::wide<R> == 0;  // else the last vector of a row overlaps the one before
  scratch<complex<R>> room(stays ? 0 : n0 * n1);
  if (!room) return no_memory;
  const int between = stays ? to : n0;
  const engine::pass along = engine::pass_of_rows<R>(way);
  const engine::pass down{{0, 0, between * bytes}, engine::counted<R>(way, n1, to), n0, nullptr};
  const auto rows = engine::rows_of_length<R>(n0);
  const auto columns = pass_along<R>(n1);
  for (; count > 0; --count, in += d.in_distance, out += in_place ? d.in_distance : d.out_distance) {
    complex<R>* const spectra = stays ? out : room;
    rows(along, in, spectra, n1, from, between);
    // Columns are linear in their input, so scaling before them gives what scaling the results
    // would.
    if (d.*words<R>::scale[way] != 1) scale_rows(d, way, n1, 2 * n0, &spectra->re, 2 * between);
    columns(down, spectra, out, 1, 0, 0);
  }
  return done;
}

// The same between reals and half spectra, with so many elements from one row to the next. All wait in a work area, so
// both may lie in the same place.
template <class R>
QBR_INLINE int run_real_plane(const dfti_node& d, direction way, const R* in, int from, R* out, int to, int count) {
  constexpr int w = engine::wide<R>;
  const int n0 = d.length, n1 = d.child->length, half = n0 / 2 + 1, bytes = sizeof(complex<R>);
  // For n0 = 4 and vectors of 4 complex values, half is 3 and rows in the room are 4 apart.
  // Columns then run wholly inside the room, so both their steps are w, and copy moves the 3 true
  // values in or out.
  const bool narrow = w > 2 && half < w;  // beside zeros
  const int row = narrow ? w : half, outer = narrow ? w : way == forward ? to : from;
  scratch<complex<R>> room(row * n1);
  if (!room) return no_memory;
  R* const spectra = &room[0].re;
  if (narrow) std::fill_n(spectra, 2 * row * n1, R(0));
  auto copy = [=](const R* x, int x_row, R* y, int y_row) {
    for (int j = 0; j < n1; ++j)
      store_first(y + 2 * j * y_row, 2 * half, load_first<2 * w>(x + 2 * j * x_row, 2 * half));
  };
  const auto rows = engine::real_rows_of_length<R>(n0, way == backward);
  const auto columns = pass_along<R>(n1);
  const engine::pass down{{0, 0, (way == forward ? row : outer) * bytes},
                          engine::counted<R>(way, n1, way == forward ? outer : row),
                          row,
                          nullptr};
  const bool is_scaled = d.*words<R>::scale[way] != 1;
  // Distances count reals on the real side and complex values on the other, so only the latter are
  // doubled.
  for (; count > 0; --count)
    if (way == forward) {
      rows(nullptr, in, from, spectra, 2 * row, n1);
      if (is_scaled) scale_rows(d, way, n1, 2 * half, spectra, 2 * row);
      columns(down, room, narrow ? room : reinterpret_cast<complex<R>*>(out), 1, 0, 0);
      if (narrow) copy(spectra, row, out, to);
      in += d.in_distance, out += 2 * d.out_distance;
    } else {
      if (narrow) copy(in, from, spectra, row);
      columns(down, narrow ? room : reinterpret_cast<const complex<R>*>(in), room, 1, 0, 0);
      rows(nullptr, spectra, 2 * row, out, to, n1);
      if (is_scaled) scale_rows(d, way, n1, n0, out, to);
      in += 2 * d.in_distance, out += d.out_distance;
    }
  return done;
}

}  // namespace

template <class R>
bool wants_short_sides(const dfti_node& d, bool agrees_with_pieces) {
  const array<R> a(const_cast<dfti_node*>(&d), forward);
  if (a.rank < 2 || d.in_stride != 1 || d.out_stride != 1) return false;
  // A row shorter than a vector counts as a full one, as widened will pad it. The first dimension
  // has no limit of its own: 1000 by 32 gives 32000, which is within 32768. Testing after each
  // factor keeps the product from overflowing.
  int64_t elements = std::max(a.lengths[0], engine::wide<R>);
  for (int k = 1; k < a.rank; ++k) {
    const dfti_dim& along = d.dims.records[k];
    elements *= along.length;
    if (elements > most_elements || (agrees_with_pieces && along.length > common_side) || along.in <= 0 ||
        along.out <= 0 || are_crowded(d, along, sizeof(complex<R>)) || !pass_along<R>(along.length))
      return false;
  }
  return d.domain == complex_domain || complex_spectrum(d);
}

template <class R>
int run_short_sides(dfti_node* d, direction way, bool in_place, const void* in, void* out, int count, resources with) {
  const bool reals = d->domain == real_domain;
  // Real transforms in place go on only if both sides start at one address and lie_together
  // accepts their steps; otherwise run_half takes over.
  if (reals && in_place && !(in == out && lie_together(grid_of(d), way, d->in_distance, d->out_distance, count)))
    return run_half<R>(d, way, in_place, in, out, count, with);
  if (d->rank == 2) {
    if (!reals && d->length >= engine::wide<R> && engine::rows_of_length<R>(d->length))
      return run_plane(*d, way, in_place, static_cast<const complex<R>*>(in), static_cast<complex<R>*>(out), count);
    if (reals && d->length > 1 && engine::real_rows_of_length<R>(d->length, way == backward))
      return run_real_plane(*d, way, static_cast<const R*>(in), d->child->in_stride, static_cast<R*>(out),
                            d->child->out_stride, count);
  }
  const array<R> a(d, way);
  const bool narrow = a.lengths[0] < engine::wide<R>;
  // One unit is a dense spectrum in reals, with rows padded to a vector: 3 by 8 values in vectors
  // of 4 give 48 / 3 * 4 = 64.
  const int unit = 2 * a.elements() / a.lengths[0] * std::max(a.lengths[0], engine::wide<R>);
  // Passes that work in place need a room only towards reals, where one keeps the input from being
  // overwritten; others get two, and so do narrow rows.
  const int rooms = a.passes_work_in_place() ? reals && way == backward : 2;
  scratch<R> room(rooms * unit);
  if (!room) return no_memory;
  // Clearing once serves all count transforms, since columns of zeros transform to zeros again.
  if (narrow) std::fill_n(room + 0, unit, R(0));
  const auto out_step = in_place && !reals ? &dfti_node::in_stride : &dfti_node::out_stride;
  const bool from_reals = reals && way == forward, to_reals = reals && way == backward;
  place<R> from = from_reals ? a.reals_at(in, &dfti_node::in_stride) : a.complex_at(in, &dfti_node::in_stride);
  place<R> to = to_reals ? a.reals_at(out, out_step) : a.complex_at(out, out_step);
  const int in_distance = d->in_distance * (from_reals ? 1 : 2);
  const int out_distance = (in_place && !reals ? d->in_distance : d->out_distance) * (to_reals ? 1 : 2);
  place<R> work{}, more_work{};
  // With one room more_work points beyond it, but rows_last then uses work for both.
  if (rooms) work = a.dense_at(room), more_work = a.dense_at(room + unit);
  for (int t = 0; t < count; ++t, from.first += in_distance, to.first += out_distance)
    if (int status = narrow     ? widened<R>(a, from, to, room, to_reals)
                     : to_reals ? rows_last(a, from, to, work, more_work)
                                : rows_first(a, from, to, work))
      return status;
  return done;
}

// Returns false, with nothing written to out, for planes it declines and also if run_real_plane
// gets no memory.
template <direction way, class R>
bool run_packed_plane(const grid& g, const R* in, R* out, dfti_node* d) {
  const auto [n0, in0, out0] = g.dims[0];
  const auto [n1, in_row, out_row] = g.dims[1];
  const int half = n0 / 2 + 1, row = way == forward ? out_row : in_row;
  // Larger ones gain only where lines would be copied: rows with zeros lie as kernels need them, unless reals elsewhere
  // have no room for these.
  const packing format = packing_of(*d);
  const bool copies = format != ccs || (way == backward && d->placement == out_of_place);
  // The limit is 256 elements where lines would be copied, else 200: 16 by 13 is 208 and runs only
  // in the first case.
  const int most = copies ? common_side * common_side : 200;
  if (n0 < 2 || std::max(n0, n1) > common_side || n0 * n1 > most || in0 != 1 || out0 != 1 || !pass_along<R>(n1) ||
      !engine::real_rows_of_length<R>(n0, way == backward) || !real_stage<R>(d, way, {}).plan ||
      !real_stage<R>(d->child, way, {}).plan || !complex_stage<R>(d->child, way, {}).plan)
    return false;
  complex<R> spectrum[common_side * (common_side / 2 + 1)];
  if (way == forward && run_real_plane<R>(*d, way, in, in_row, &spectrum[0].re, half, 1)) return false;

  // Only the forward way writes through this pointer; backward, move reads from it.
  R* const packed = way == forward ? out : const_cast<R*>(in);
  const row_places across = places_in(format, n0), down = places_in(format, n1);
  auto move = [](auto& place, auto& value) { way == forward ? place = value : value = place; };
  for (int j = 0; j < n1; ++j) {
    const auto pairs = reinterpret_cast<complex<R>*>(packed + j * row + across.first_pair),
               values = spectrum + j * half;
    // For n0 = 8 these are k = 1 to 3, complex values in full for all n1 rows. Columns 0 and n0 /
    // 2 follow below, since they are spectra of reals and keep only half.
    for (int k = 1; 2 * k < n0; ++k) move(pairs[k - 1], values[k]);
  }
  for (int middle = 0; middle < 2 - n0 % 2; ++middle) {  // half spectra of columns of reals
    R* const column = packed + middle * across.middle;
    complex<R>* const values = spectrum + middle * (n0 / 2);
    if (way == forward && format == ccs) {
      // The loop below never writes the number beside a column, so its zeros come from here.
      for (int j = 0; j < n1; ++j) column[j * row + 1] = 0;
      column[row] = column[(n1 + 1) * row] = 0;
    }
    for (int k = 0; 2 * k <= n1; ++k) {
      complex<R>& value = values[k * half];
      // For n1 = 8, k = 1 to 3 are pairs, with the real part in one row and the imaginary part in
      // the next; k = 0 and 4 are real and take one row.
      const bool is_pair = k > 0 && 2 * k < n1;
      R* const place = column + (is_pair ? down.first_pair + 2 * (k - 1) : k ? down.middle : 0) * row;
      move(place[0], value.re);
      if (is_pair) move(place[row], value.im);
      else if (way == backward) value.im = 0;
      // Row n1 - k is the conjugate of row k in such a column: k = 3 fills row 5 if n1 = 8.
      // run_real_plane needs the full column.
      if (way == backward && is_pair) values[(n1 - k) * half] = conj(value);
    }
  }
  if (way == forward) return true;
  if (run_real_plane<R>(*d, way, &spectrum[0].re, half, out, out_row, 1)) return false;
  for (int j = 0; j < n1 && leaves_zero(*d); ++j) out[j * out_row + n0] = 0;
  return true;
}

// way is a template argument of run_packed_plane, so that one is instantiated for each direction
// as well as each precision.
#define SHORT_SIDES(R)                                                             \
  template bool run_packed_plane<forward>(const grid&, const R*, R*, dfti_node*);  \
  template bool run_packed_plane<backward>(const grid&, const R*, R*, dfti_node*); \
  template bool wants_short_sides<R>(const dfti_node&, bool);                      \
  template driver run_short_sides<R>;
SHORT_SIDES(float)
SHORT_SIDES(double)

}  // namespace qbr::dft
