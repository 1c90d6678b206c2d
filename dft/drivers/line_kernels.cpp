/*
 * Runs one-dimensional transforms through a plan kept in the record and multiplies the results by
 * the record's scale for the direction. prepare_line has to come first: it stores the plan that
 * the kernels run and the kernel pointers that entry_of_line compares to choose an entry. Kernels
 * and run_rows report done or no_memory. transform_together, transform_rows and run_real_columns
 * instead return false for a layout or length they decline, before they have written anything, so
 * a caller can still take another way. release_plans ends the life of the plans.
 */
#include "dft/drivers/line_kernels.h"

#include <utility>

#include "dft/drivers/lines.h"
#include "dft/engine/passes/memory.h"
#include "dft/engine/passes/only_rows.h"
#include "dft/engine/passes/real_columns.h"
#include "dft/engine/single_lines.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr::dft {

// How a kernel's spectra lie. Planes that have no room for the zeros hand Perm to the backward kernels.
static packing packing_for(const dfti_node& d, direction way) {
  const packing format = packing_of(d);
  // Only the backward way can differ from the record's format: a two-dimensional ccs record out of
  // place gives ccs forward and perm backward, while in place it stays ccs both ways.
  return way == backward && format == ccs && d.rank > 1 && d.placement == out_of_place ? perm : format;
}

template <class R>
static void multiply(R factor, int n, R* x) {
  in_vectors<R>(
      n, [=](auto lanes, int i) QBR_ALWAYS_INLINE { store(x + i, broadcast<lanes>(factor) * load<lanes>(x + i)); });
}
template <class R>
QBR_INLINE void scale(const dfti_node* d, direction way, int n, R* x) {
  // words<R> holds pointers to members, so one body reaches the fields of either precision. n
  // counts real numbers: a caller with complex values passes twice their count. A factor of 1
  // costs no pass over memory.
  const R& factor = d->*words<R>::scale[way];
  if (factor != 1) multiply(factor, n, x);
}

template <class R, direction way>
QBR_ENTRY int run_complex_line(const void* from, void* to, dfti_node* d, void*) {
  if (!plan_of<R>(*d)->run(way, static_cast<const complex<R>*>(from), static_cast<complex<R>*>(to))) return no_memory;
  scale(d, way, 2 * d->length, static_cast<R*>(to));
  return done;
}

// A single long line, which threads share.
template <class R, direction way>
QBR_ENTRY static int run_shared_line(const void* from, void* to, dfti_node* d, void*) {
  const plan<R>& own = *plan_of<R>(*d);
  const team helpers = helpers_of(*d);
  const R* const x = static_cast<const R*>(from);
  R* const y = static_cast<R*>(to);
  const packing format = packing_for(*d, way);
  // A forward ccs result has n / 2 + 1 complex values, so n = 8 gives 10 numbers to scale and n =
  // 7 gives 8. The other real results have n.
  const int n = d->length, reals = way == forward && format == ccs ? n / 2 * 2 + 2 : n;
  const bool complex_values = d->domain == complex_domain;
  if (!(complex_values ? own.run(way, static_cast<const complex<R>*>(from), static_cast<complex<R>*>(to), helpers)
                       : own.run_rows(way, format, 1, x, 0, y, 0, helpers)))
    return no_memory;
  // This has to precede the return below, which a scale of 1 takes. The scaling covers y[0] to y[n
  // - 1], so it does not touch this number.
  if (way == backward && !complex_values && x == y && leaves_zero(*d)) y[n] = 0;
  if (d->*words<R>::scale[way] == 1) return done;
  return share(&helpers, complex_values ? 2 * n : reals, 8192, [&](int first, int end) {
    scale(d, way, end - first, y + first);
    return int(done);
  });
}

// From the first number to beyond the last one.
template <class R>
static bool apart(int n, int count, const complex_lines<R>& a, const complex_lines<R>& b) {
  // With n = 4, count = 3, step 2, distance 8 and im = re + 1, the end is re + 1 + 6 + 16 + 1 = re
  // + 24. This holds only for positive steps and distances, which transform_together checks first.
  auto end = [=](const complex_lines<R>& x) {
    return std::max(x.re, x.im) + (n - 1) * x.step + (count - 1) * x.distance + 1;
  };
  // Whole spans are compared, so sets whose numbers interleave without meeting count as not apart.
  return end(a) <= std::min(b.re, b.im) || end(b) <= std::min(a.re, a.im);
}

// Returns whether it took the lines; status is set only then. Running out of memory also returns
// true, with no_memory in status, so false means solely that the layout was declined.
template <class R>
bool transform_together(int count, const complex_lines<R>& from, const complex_lines<R>& to, const stage<R>& run,
                        int& status) {
  if (std::min({from.step, from.distance, to.step, to.distance}) <= 0) return false;
  const dfti_node* const d = run.record;
  const int n = d->length;
  // Input and output may coincide exactly or lie apart; a partial overlap is declined, since
  // results could land on inputs still to be read.
  const bool same = from.re == to.re && from.im == to.im && from.step == to.step && from.distance == to.distance;
  if (!same && !apart(n, count, from, to)) return false;
  const bool ready = run.plan->run(run.way, count, from, to);
  status = ready ? done : no_memory;
  const R factor = d->*words<R>::scale[run.way];
  if (factor == 1 || status) return true;
  // The inner loop follows the smaller step. With n = 8, count = 4, step 8 and distance 2, it runs
  // over 4 neighbouring lines and the outer one over 8 elements, 8 numbers apart.
  const bool rows = to.step < to.distance;
  const int inner = rows ? n : count, outer = rows ? count : n;
  const auto [near, far] = std::minmax(to.step, to.distance);
  for (int i = 0; i < outer; ++i)
    if (to.im == to.re + 1 && near == 2) scale(d, run.way, 2 * inner, to.re + i * far);
    else
      for (int j = 0, at = i * far; j < inner; ++j, at += near) to.re[at] *= factor, to.im[at] *= factor;
  return true;
}
template bool transform_together(int, const complex_lines<float>&, const complex_lines<float>&, const stage<float>&,
                                 int&);
template bool transform_together(int, const complex_lines<double>&, const complex_lines<double>&, const stage<double>&,
                                 int&);

// Both addresses lead to a pair of arrays.
template <class R, direction way>
QBR_ENTRY static int run_separate_line(const void* from, void* to, dfti_node* d, void*) {
  auto in = static_cast<const R* const*>(from);
  auto out = static_cast<R* const*>(to);
  if (!plan_of<R>(*d)->run(way, in[0], in[1], out[0], out[1])) return no_memory;
  for (R* part : {out[0], out[1]}) scale(d, way, d->length, part);
  return done;
}

template <class R, direction way>
QBR_ENTRY int run_real_line(const void* from, void* to, dfti_node* d, void*) {
  const packing format = packing_for(*d, way);
  const R* const x = static_cast<const R*>(from);
  R* const y = static_cast<R*>(to);
  const int n = d->length;
  if constexpr (way == forward) {
    if (!plan_of<R>(*d)->run_real(x, y, format)) return no_memory;
    scale(d, way, format == ccs ? n / 2 * 2 + 2 : n, y);
  } else {
    if (!plan_of<R>(*d)->run_to_real(x, y, format)) return no_memory;
    scale(d, way, n, y);
    if (x == y && leaves_zero(*d)) y[n] = 0;
  }
  return done;
}

// It takes in the kernel: short lines take less time than a few calls.
template <dfti_kernel kernel>
QBR_INLINE static int only_line(dfti_node* d, const char* in, char* out) {
  return kernel(in, out, d, nullptr);
}
// Parts in arrays of their own: (record, re, im) or (record, re, im, re, im).
template <class R, direction way>
QBR_ENTRY __attribute__((flatten)) static int only_separate_line(dfti_node* d, void* re, ...) {
  va_list more;
  va_start(more, re);
  R *from[] = {static_cast<R*>(re), va_arg(more, R*)}, *to[] = {from[0], from[1]};
  // The second pair is read only if the record is not in place, because reading an argument that
  // was not passed is undefined. A null third pointer also leaves the results over the input, and
  // then the fourth is not read.
  if (d->placement != in_place)
    if (R* const to_re = va_arg(more, R*)) to[0] = to_re, to[1] = va_arg(more, R*);
  va_end(more);
  return run_separate_line<R, way>(from, to, d, nullptr);
}
// Chooses by the kernel stored in the record: one that is neither run_complex_line nor
// run_real_line, such as run_shared_line, gives nullptr. A function made for the length is
// preferred; otherwise only_line wraps the kernel.
template <class R, direction way>
dfti_compute* entry_of_line(const dfti_node& d) {
  const bool reals = d.domain == real_domain, is_scaled = d.*words<R>::scale[way] != 1;
  const dfti_kernel kernel = d.*(reals ? words<R>::real_kernel : words<R>::complex_kernel)[way];
  if (kernel == run_complex_line<R, way>) {
    if (d.complex_storage == separate_arrays) return only_separate_line<R, way>;
    dfti_compute* const row = engine::only_row_of_length<complex<R>>(d.length, way, is_scaled);
    return row ? row : with_output<char, only_line<run_complex_line<R, way>>>;
  }
  if (kernel == run_real_line<R, way>) {
    dfti_compute* const row = packing_of(d) == ccs ? engine::only_row_of_length<R>(d.length, way, is_scaled) : nullptr;
    return row ? row : with_output<char, only_line<run_real_line<R, way>>>;
  }
  return nullptr;
}

template <class R>
void scale_rows(const dfti_node& d, direction way, int count, int n, R* rows, int distance) {
  for (int l = 0; l < count; ++l) multiply(d.*words<R>::scale[way], n, rows + l * distance);
}
template void scale_rows(const dfti_node&, direction, int, int, float*, int);
template void scale_rows(const dfti_node&, direction, int, int, double*, int);

template <class R>
int run_rows(const dfti_node& d, direction way, int count, const R* from, int from_distance, R* to, int to_distance,
             packing format) {
  const plan<R>& own = *plan_of<R>(d);
  const bool reals = d.domain == real_domain, zeros = way == forward && format == ccs;
  // These are the reals written per row: for n = 8, complex values give 16, a forward ccs row 10
  // and other real rows 8.
  const int n = d.length, written = !reals ? 2 * n : zeros ? n / 2 * 2 + 2 : n;
  if (!(reals ? own.run_rows(way, format, count, from, from_distance, to, to_distance)
              : own.run(way, count, {from, from + 1, 2, from_distance}, {to, to + 1, 2, to_distance})))
    return no_memory;
  if (d.*words<R>::scale[way] != 1) scale_rows(d, way, count, written, to, to_distance);
  return done;
}
template int run_rows(const dfti_node&, direction, int, const float*, int, float*, int, packing);
template int run_rows(const dfti_node&, direction, int, const double*, int, double*, int, packing);

// It takes in run_rows: few short lines take no longer than some calls.
template <class R>
__attribute__((flatten)) bool transform_rows(int count, const R* from, int from_distance, R* to, int to_distance,
                                             const stage<R>& run, int& status) {
  const int n = run.record->length, spectrum = n / 2 * 2 + 2;
  if (std::min(from_distance, to_distance) <= 0) return false;
  // For n = 8, three rows at a distance of 16 end at 2 * 16 + 10 = 42. The ends are exclusive, so
  // an output that starts right there is accepted.
  const R* const from_end = from + (count - 1) * from_distance + spectrum;
  const R* const to_end = to + (count - 1) * to_distance + spectrum;
  if (!(from == to && from_distance == to_distance) && from < to_end && to < from_end) return false;
  status =
      run_rows(*run.record, run.way, count, from, from_distance, to, to_distance, packing_for(*run.record, run.way));
  // run_rows does not clear the number beyond the reals, as run_real_line does for a single line,
  // so it happens here, after the scaling.
  if (run.way == backward && from == to && leaves_zero(*run.record))
    for (int l = 0; l < count; ++l) to[l * to_distance + n] = 0;
  return true;
}
template bool transform_rows(int, const float*, int, float*, int, const stage<float>&, int&);
template bool transform_rows(int, const double*, int, double*, int, const stage<double>&, int&);

template <class R>
bool run_real_columns(const stage<R>& stage, int count, const R* from, int from_step, R* to, int to_step) {
  const dfti_node& d = *stage.record;
  const direction way = stage.way;
  const auto run = engine::real_columns_of_length<R>(d.length, way == backward);
  if (!run || !stage.plan) return false;
  // For length 8, forward reads 8 rows and writes 5, backward reads 5 and writes 8 + 5 - 5 = 8.
  const int half = d.length / 2 + 1, inputs = way == forward ? d.length : half, outputs = d.length + half - inputs;
  const int read = way == forward ? 1 : 2, written = 3 - read;  // numbers of an element
  constexpr int w = full_lanes<R>;
  if (count >= w) {
    run(from, from_step, to, to_step, count);
  } else {  // beside zeros
    // Fewer columns than lanes are padded to a full vector. The two extra rows are for spectra: n
    // / 2 + 1 complex values in w lanes take (n + 2) * w numbers if n is even. With w = 8 and 5
    // complex columns, the loads ask for 10 numbers and then 2.
    R x[(engine::longest_real_column + 2) * w], y[(engine::longest_real_column + 2) * w];
    for (int j = 0; j < inputs; ++j)
      for (int i = 0; i < read * w; i += w)
        store(x + j * read * w + i, load_first<w>(from + j * from_step + i, count * read - i));
    run(x, read * w, y, written * w, w);
    for (int k = 0; k < outputs; ++k)
      for (int i = 0; i < written * w; i += w)
        store_first(to + k * to_step + i, count * written - i, load<w>(y + k * written * w + i));
  }
  for (int k = 0; k < outputs; ++k) scale(&d, way, written * count, to + k * to_step);
  return true;
}
template bool run_real_columns(const stage<float>&, int, const float*, int, float*, int);
template bool run_real_columns(const stage<double>&, int, const double*, int, double*, int);

template <class R>
static void release_plan(dfti_node& d) {
  engine::kept<plan<R>>(static_cast<plan<R>*>(std::exchange(d.*words<R>::plan, nullptr)));
}

template <class R>
int prepare_line(dfti_node& d) {
  release_plan<R>(d);  // the core library may commit twice
  const auto own = engine::keep<plan<R>>().release();
  // The record holds the plan from here, even if prepare fails below, so release_plan can still
  // find it.
  d.*words<R>::plan = own;
  if (!own) return no_memory;
  // The first dimension of real numbers has no complex ones; the others have real columns, too.
  const int of_complex = complex_forward | complex_backward | many_lines, of_reals = real_forward | real_backward;
  if (!own->prepare(d.length, d.domain == complex_domain ? of_complex
                              : d.dim_index == 0         ? of_reals
                                                         : of_complex | of_reals))
    return no_memory;

  d.*words<R>::complex_kernel[forward] = run_complex_line<R, forward>;
  d.*words<R>::complex_kernel[backward] = run_complex_line<R, backward>;
  if (d.domain == real_domain) {
    d.*words<R>::real_kernel[forward] = run_real_line<R, forward>;
    d.*words<R>::real_kernel[backward] = run_real_line<R, backward>;
  }
  constexpr double quarter_of_millisecond = 250e3;  // shorter ones gain little
  if (d.rank == 1 && d.howmany == 1 && duration(d) >= quarter_of_millisecond) {
    auto& kernels = d.domain == complex_domain ? words<R>::complex_kernel : words<R>::real_kernel;
    d.*kernels[forward] = run_shared_line<R, forward>;
    d.*kernels[backward] = run_shared_line<R, backward>;
  }
  d.kernel_init = 1;
  return done;
}
template <class R>
void use_separate_kernels(dfti_node& d) {
  // Has to follow prepare_line, which would set these two pointers back; it also replaces
  // run_shared_line where that was chosen.
  d.*words<R>::complex_kernel[forward] = run_separate_line<R, forward>;
  d.*words<R>::complex_kernel[backward] = run_separate_line<R, backward>;
}
template void use_separate_kernels<float>(dfti_node&);
template void use_separate_kernels<double>(dfti_node&);
template int prepare_line<float>(dfti_node&);
template int prepare_line<double>(dfti_node&);

#define LINE_KERNELS(R, way)                              \
  template dfti_kernel_function run_complex_line<R, way>; \
  template dfti_kernel_function run_real_line<R, way>;    \
  template dfti_compute* entry_of_line<R, way>(const dfti_node&);
LINE_KERNELS(float, forward)
LINE_KERNELS(float, backward)
LINE_KERNELS(double, forward)
LINE_KERNELS(double, backward)

void release_plans(dfti_node& d) {
  release_plan<float>(d);
  release_plan<double>(d);
}

}  // namespace qbr::dft
