// The second step of a problem on a box: checks, layout, transforms and spectra; then the right side is scaled and
// takes in the boundary values.
#include "blas/level1/level1.h"
#include "pde/exports.h"
#include "pde/poisson/boundary_terms.h"
#include "pde/poisson/commit_parts.h"
#include "pde/poisson/messages.h"
#include "pde/poisson/transformed_direction.h"

namespace qbr::pde {
namespace {

// Ends a commit: a message, if any, and the state that it leaves.
struct outcome {
  problem_message message;
  // A check's nonzero state counts as failure in `prepare`, whereas run_parts stops at a negative
  // one, so that a warning lets the later parts run.
  int state;
};
constexpr outcome fine{no_message, ready};

// Spans are indexed by direction, sides by 2 * direction + side: the upper y side is entry 3.
constexpr problem_message span_messages[] = {no_x_span, no_y_span, no_z_span},
                          side_messages[] = {bad_lower_x_side, bad_upper_x_side, bad_lower_y_side,
                                             bad_upper_y_side, bad_lower_z_side, bad_upper_z_side};

outcome check_sides(const box_solver& s, const problem_words& words) {
  // Directions go in order, lower side first, and the first bad one is reported. As unsigned, a
  // code of -1 becomes 4294967295 and fails the same comparison as one that is too large.
  for (int a = 0; a < s.rank; ++a)
    for (int side : {0, 1})
      if (uint32_t(words.sides[a][side]) > periodic) return {side_messages[2 * a + side], bad_parameter};
  return fine;
}

outcome check_flags_and_sides(const box_solver& s, const problem_words& words) {
  return uint32_t(words.flags) > s.most_flags ? outcome{s.bad_flags, bad_parameter} : check_sides(s, words);
}

// Places count from 1. The first transformed direction comes first; tables follow both spectra.
void lay_out(const box_solver& s, const box_grid& g, problem_words& words) {
  int next = 6;
  // Both ends of a range belong to it: the first call with a length of 9 gives places 6 to 14 and
  // leaves next at 15.
  auto take = [&](int length) {
    next += length;
    return place_range{next - length, next - 1};
  };
  const int n = g.intervals[s.transformed[0]];
  const auto& sides = words.sides[s.transformed[0]];
  const bool cycle = sides[0] == periodic;
  if (s.rank == 2) {
    words.spectra[0] = take(cycle ? n + 2 : n + 1);
    if (cycle) words.spectra[1] = take(g.intervals[1] + 2);
    // Mixed sides don't use the last value of the spectrum: its place serves the tables, which need one more.
    if (sides[0] != sides[1]) --next;
    // For n = 8, equal sides that are not periodic have their spectrum at 6 to 14 and 13 places of
    // tables from 15 on. Mixed sides take 14 places from 14 on, so both end at 27.
    words.tables[0] = take(cycle ? 3 * n / 4 + 1 : 3 * n / 2 + 1 + (sides[0] != sides[1]));
    if (cycle) words.second_tables[0] = take(3 * n / 4 + 1);
    return;
  }
  for (int d : {0, 1}) words.spectra[d] = take(g.intervals[s.transformed[d]] + 1);
  for (int d : {0, 1}) {
    const int m = g.intervals[s.transformed[d]];
    if (words.sides[s.transformed[d]][0] == periodic) {
      words.tables[d] = take(3 * m / 4 + 1);
      words.second_tables[d] = take(3 * m / 4 + 1);
    } else {
      // The first direction's second range is then a single place, the last one of the table just
      // taken.
      words.tables[d] = take(3 * m / 2 + 2);
      if (d == 0) words.second_tables[d] = {next - 1, next - 1};
    }
  }
}

template <class R>
outcome prepare(const box_solver& s, const box_grid& g, problem_words& words, problem_reals<R>& reals,
                void** const (&handles)[2], int32_t& stat) {
  if (outcome o = s.rank == 3 ? check_flags_and_sides(s, words) : check_sides(s, words); o.state) return o;
  // A period needs both of its sides. This must be settled before lay_out, which looks at the
  // lower side alone to recognise one.
  for (int a = 0; a < s.rank; ++a)
    if ((words.sides[a][0] == periodic) != (words.sides[a][1] == periodic)) return {s.lone_period[a], bad_parameter};
  for (int a = 0; a < s.rank; ++a) {
    // On entry `steps` holds the lengths of the box, which become steps here: a length of 1 with 4
    // intervals gives 0.25. The lengths must therefore be set anew before this runs again.
    if (reals.steps[a] <= 0) return {span_messages[a], bad_parameter};
    reals.steps[a] /= R(g.intervals[a]);
  }
  stat = running;
  const bool negative = reals.q < 0;
  // The warning is told at once and the work goes on. The return value then carries just the
  // state, so that it is not told twice.
  if (negative) tell(negative_q, words, &reals.steps[0]);

  lay_out(s, g, words);
  for (int d = 0; d < s.directions(); ++d) {
    const int a = s.transformed[d];
    const problem_message message = set_up_direction(words, reals, d, words.sides[a], g.intervals[a], handles[d],
                                                     s.first_half[d], s.second_half[d]);
    if (message != no_message) return {message, bad_transform};
  }
  const R unit = s.uneven ? 1 : reals.steps[s.last];
  for (int d = 0; d < s.directions(); ++d) {
    const int a = s.transformed[d];
    const auto& sides = words.sides[a];
    // A tiny positive length can still underflow to 0 when divided by its intervals, and the
    // spectrum divides by the step.
    if (reals.steps[a] == 0) return {rows_not_solved, bad_spectrum};
    // The stencil's 2 is shared out among the directions; the first one also takes q.
    const R share = s.uneven ? 0 : s.rank == 2 ? 2 : 1, q = s.uneven || d ? 0 : reals.q;
    const int first_mode = g.reduced && sides[0] == dirichlet && sides[1] == dirichlet;
    // In a box with a last step of 0.5 and q = 4, the first direction gets 4 * 0.25 + 1 = 2 and
    // the second 1, together the stencil's 2 plus q times the squared step.
    write_spectrum(sides, g.intervals[a], first_mode, (2 * unit) / reals.steps[a], fma(unit * q, unit, share),
                   reals.at(words.spectra[d].first));
  }
  return {no_message, negative ? warned : ready};
}

// The terms belong to the same discretisation as the tridiagonal solves and the spectra.
template <class R>
void take_in_boundaries(const box_solver& s, const box_grid& g, const problem_words& words,
                        const problem_reals<R>& reals, const R* mesh, const boundary_values<R>& values, R* f) {
  side_factors<R> factors[3][2];
  for (int a = 0; a < s.rank; ++a) {
    const R h = reals.steps[a], unit = s.uneven ? 1 : reals.steps[s.last];
    // With even steps the whole equation is multiplied by the square of the last step, so for that
    // direction the factors 1 / h^2 and 1 / h turn into 1 and h.
    for (side_factors<R>& side : factors[a])
      side = a == s.last ? side_factors<R>{1, h} : side_factors<R>{(unit / h) * (unit / h), (unit * unit) / h};
  }
  if (s.uneven)
    for (int side : {0, 1}) {
      const int n = g.intervals[0];
      // The mesh holds the widths of the intervals, counted inwards from the side. Two equal
      // widths h give 2 / (h * 2h), the usual 1 / h^2. A single interval serves as its own
      // neighbour, which keeps the index inside the mesh.
      const R first = mesh[side ? n - 1 : 0], second = n == 1 ? first : mesh[side ? n - 2 : 1];
      factors[0][side] = {2 / (first * (first + second)), 1 / first};
    }
  add_boundary_terms(s, g, words, values, factors, f);
}

template <class R>
outcome run_parts(const box_solver& s, R* f, const boundary_values<R>& values, void** const (&handles)[2],
                  problem_words& words, problem_reals<R>& reals, const R* mesh, int32_t& stat) {
  const commit_parts parts(words.state);
  if (parts.none()) return fine;
  // Handles are cleared before the first check that can fail.
  if (parts.prepares) clear(handles);
  for (int a = 0; a < s.rank; ++a)
    if (words.intervals[a] < 1) return {size_messages[a], bad_parameter};

  const box_grid g(s, words);
  outcome result = fine;
  stat = running;
  if (parts.prepares) {
    result = prepare(s, g, words, reals, handles, stat);
    if (result.state < 0) return result;
  }
  const bool scales = parts.scales && !s.uneven;
  // Read after `prepare`, which turns lengths into steps. A call that skips that part relies on
  // the step of an earlier one, hence the check below.
  const R h = reals.steps[s.last];
  if (scales && !parts.prepares && h <= 0) return {s.no_step, bad_parameter};
  // Wrong sides fail only after the right side has been scaled.
  const bool checks_again = parts.takes_boundaries && !parts.prepares;
  const outcome checked = checks_again ? check_flags_and_sides(s, words) : fine;
  // What lies on sides with given values may never have been set.
  if (parts.takes_boundaries && !checked.state && !g.reduced)
    over_sides(dirichlet, s, g, words, f, [](R& x) { x = 0; });
  // The factor matches the unit in the spectra and boundary factors, so the boundary terms, which
  // already contain it, have to be added after this.
  if (scales) scal(g.points(), h * h, strided(f, 1));
  if (checked.state) return checked;
  if (parts.takes_boundaries) take_in_boundaries(s, g, words, reals, mesh, values, f);
  return result;
}

template <class R>
void commit(const box_solver& s, R* f, const boundary_values<R>& values, void** const (&handles)[2],
            problem_words& words, R* first_real, const R* mesh, int32_t& stat) {
  auto& reals = problem_reals<R>::of(first_real);
  if (!commit_parts(words.state).are_known) {
    // An unknown state ends the call before f, the handles or the layout are touched.
    tell_about_state(out_of_order, words, first_real);
    words.state = stat = wrong_state;
    return;
  }
  words.waiting = uncounted;
  const outcome result = run_parts(s, f, values, handles, words, reals, mesh, stat);
  if (result.message != no_message) tell(result.message, words, first_real);
  // run_parts reads from the old state which parts to do, so the result may replace it no earlier
  // than here.
  words.state = stat = result.state;
  // A warned commit gets its reciprocals too. With 4 intervals in both y and z they begin at index
  // 5 * 8 / 2 + 13 = 33. The last one is repeated, so there are n[0] + 1 of them, and the test on
  // n[0] keeps that copy from reading in front of them.
  if (s.uneven && result.state >= 0) {
    const int *n = words.passed_intervals, first = 5 * (n[1] + n[2]) / 2 + 13;
    words.mesh = first;
    for (int i = 0; i < n[0]; ++i) first_real[first + i] = 1 / mesh[i];
    if (n[0] > 0) first_real[first + n[0]] = first_real[first + n[0] - 1];
  }
}

}  // namespace
}  // namespace qbr::pde

// Even solvers pass no mesh, which is read for uneven ones alone.
#define EXPORT_COMMIT(p, R)                                                                                            \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_commit_helmholtz_2d(QBR_GRID_2D(R), void** x, QBR_PROBLEM_STATE(R)) {           \
    qbr::pde::commit<R>(qbr::pde::plane, f, {{ax, bx}, {ay, by}}, {x}, *words, reals, nullptr, *stat);                 \
  }                                                                                                                    \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_commit_helmholtz_3d(QBR_GRID_3D(R), void** x, void** y, QBR_PROBLEM_STATE(R)) { \
    qbr::pde::commit<R>(qbr::pde::even_box<R>, f, {{ax, bx}, {ay, by}, {az, bz}}, {x, y}, *words, reals, nullptr,      \
                        *stat);                                                                                        \
  }
QBR_FOR_EACH_REAL(EXPORT_COMMIT)

QBR_EXPORT void qbr_pdepl_avx2_s_commit_helmholtz_nonuniform_3d(QBR_GRID_3D(float), void** z, void** y,
                                                                problem_words* words, float* reals, const float* mesh,
                                                                int32_t* stat) {
  // `prepare` pairs handles[d] with transformed direction d, so z before y has to agree with the
  // order in uneven_box.
  qbr::pde::commit<float>(qbr::pde::uneven_box, f, {{ax, bx}, {ay, by}, {az, bz}}, {z, y}, *words, reals, mesh, *stat);
}
