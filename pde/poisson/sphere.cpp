// Problems on a sphere, between two meridians and two parallels or all round. The first angle is transformed.
//
// All round there are two transforms of half the length, each with a handle of its own.
#include <algorithm>
#include <cmath>

#include "blas/level1/level1.h"
#include "pde/exports.h"
#include "pde/poisson/commit_parts.h"
#include "pde/poisson/solve_stages.h"
#include "pde/poisson/transformed_direction.h"
#include "simd/angles.h"

namespace qbr::pde {
namespace {

// Prepares and solves problems on a sphere or a part of it, in three calls that share the caller's
// words and reals. The first notes spans, counts and q; commit checks them, fills the spectrum,
// sine and transform tables inside reals, and scales f; solve transforms f along phi, solves along
// theta and transforms back. The state word steers this: commit reads its digits to choose its
// parts, and solve refuses a state that does not fit. Both work out the table places from the
// counts, so a change of counts between them is noticed.
template <class R>
void init(bool all_round, const R* const (&phi)[2], const R* const (&theta)[2], int n_phi, int n_theta, R q,
          problem_words& words, R* first_real, int32_t& stat) {
  auto& reals = problem_reals<R>::of(first_real);
  words.state = stat = running;
  // The steps hold whole spans until commit divides the first two by the counts. The third stays
  // the starting theta, from which commit tabulates the sines. The tolerance must be stored here,
  // as the test for the poles below reads it.
  reals = {{*phi[1] - *phi[0], *theta[1] - *theta[0], *theta[0]}, q, reals.usual_tolerance(2)};
  words.intervals[0] = n_phi;
  words.intervals[1] = n_theta;
  words.errors = words.warnings = words.wording = 1;
  const bool from_pole_to_pole =
      magnitude(*theta[0]) <= reals.tolerance && magnitude(R(M_PI) - *theta[1]) <= reals.tolerance;
  // The flag is 0 only for a full sphere, all round and from pole to pole; every other shape gets
  // 1. The choice of the solver in run rests on it.
  words.flags = !(all_round && from_pole_to_pole);
  core::pde_max_thread(&words.threads, &stat);
  words.state = stat = ready;
}

// Places in reals of the phi spectrum, the sines of the parallels and the transform tables, packed
// one after another. For n = 8 and 4 theta intervals on a part of the sphere they are 6 to 15, 16
// to 21, 22 to 34 and 35 to 47; the last range is used only all round.
struct layout {
  place_range spectra[2], tables, second_tables;

  layout(bool all_round, const problem_words& words) {
    // Both cases give three halves of the transform length: n = 8 makes 12 for one transform of
    // length 8, and 6 for each of two transforms of length 4.
    const int n = words.intervals[0], table = all_round ? 3 * n / 4 : 3 * n / 2;
    spectra[0] = {6, n + 7};
    spectra[1] = {n + 8, n + words.intervals[1] + 9};
    tables = {spectra[1].last + 1, spectra[1].last + 1 + table};
    second_tables = {tables.last + 1, tables.last + 1 + table};
  }
};

template <class R>
void commit(bool all_round, R* f, void** const (&handles)[2], problem_words& words, R* first_real, int32_t& stat) {
  auto& reals = problem_reals<R>::of(first_real);
  auto end = [&](int state) { words.state = stat = state; };
  auto fail = [&](problem_message message, int state) {
    tell(message, words, first_real);
    end(state);
  };
  // The digits are read before any call to end overwrites the state. State 0 does every part, 9
  // leaves out the preparation but still scales, 999 does nothing, and 5 is refused as unknown.
  const commit_parts parts(words.state);
  const int n = words.intervals[0], n_theta = words.intervals[1];
  if (!parts.are_known) {
    tell_about_state(sphere_out_of_order, words, first_real);
    return end(wrong_state);
  }
  words.waiting = uncounted;
  if (parts.none()) return end(ready);
  // Cleared before the first check that can fail, so an early return does not leave the caller's
  // old handle values in place.
  if (parts.prepares) clear(handles);
  if (n < 1) return fail(no_phi_intervals, bad_parameter);
  if (n_theta < 1) return fail(no_theta_intervals, bad_parameter);
  // All round works with two transforms of length n / 2, and an odd n would lose a point in that
  // division.
  if (all_round && n % 2) return fail(odd_phi_intervals, bad_parameter);
  // The cast turns negative numbers into large ones, so one comparison lets only 0 and 1 through.
  if (parts.prepares && uint32_t(words.warnings) > 1) return fail(bad_switch_for_warnings, bad_parameter);

  const layout places(all_round, words);
  R *spectrum = reals.at(places.spectra[0].first), *sines = reals.at(places.spectra[1].first);
  const bool negative = parts.prepares && reals.q < 0;
  stat = running;
  if (parts.prepares) {
    // The places are recorded in the words because run finds its tables through them, and solve
    // compares them with a fresh layout.
    std::copy(places.spectra, places.spectra + 2, words.spectra);
    words.tables[0] = places.tables;
    if (all_round) words.second_tables[0] = places.second_tables;
    else words.tables[1] = {0, 0};
    // A negative q is reported but does not stop the commit; it only turns the final state into
    // warned.
    if (negative) tell(negative_q_on_sphere, words, first_real);

    const int m = all_round ? n / 2 : n;
    // Both set-ups are handed the spectrum's place as well, so the spectrum itself must be written
    // after them, further down.
    if (!set_up_transform(words, words.transforms[0].words, m, whole_step_sines, spectrum, handles[0],
                          reals.at(places.tables.first)))
      return fail(first_half_not_set_up, bad_transform);
    if (all_round && !set_up_transform(words, words.second_transforms[0].words, m, whole_step_cosines, spectrum,
                                       handles[1], reals.at(places.second_tables.first)))
      return fail(second_half_not_set_up, bad_transform);

    // The span is taken anew as the rounded upper end less theta, which can differ from steps[1]
    // in the last digits. This must come before steps[1] is divided, as it needs the whole span.
    const R theta = reals.steps[2], step = ((theta + reals.steps[1]) - theta) / R(n_theta);
    for (int j = 0; j <= n_theta; ++j) sines[j] = R(sine(double(fma(R(j), step, theta))));
    if (reals.steps[0] <= 0) return fail(no_phi_span, bad_parameter);
    // The steps, and q below, are changed in place. Preparing twice without a new init would
    // divide and scale them again; for a further right side the caller sets the state to 9.
    reals.steps[0] /= R(n);
    if (reals.steps[1] <= 0) return fail(no_theta_span, bad_parameter);
    reals.steps[1] /= R(n_theta);
    // A positive span can still underflow to zero when divided by n, and the spectrum below
    // divides by this step.
    if (reals.steps[0] == 0) return fail(no_phi_spectrum, bad_spectrum);
    const int32_t both_given[] = {dirichlet, dirichlet}, both_periodic[] = {periodic, periodic};
    // The factor is twice the theta step over the phi step: 0.25 and 0.5 give 1. Both steps must
    // already be divided by their counts.
    write_spectrum(all_round ? both_periodic : both_given, n, 0, (2 * reals.steps[1]) / reals.steps[0], R(0), spectrum);
    // Once for all right sides that follow.
    reals.q *= reals.steps[1] * reals.steps[1];
  }
  if (parts.scales) {
    // Repeated here because a commit that only scales has skipped the checks above. Such a commit
    // also relies on the steps and sines left by an earlier preparation.
    if (reals.steps[1] <= 0) return fail(no_theta_step, bad_parameter);
    const R square = reals.steps[1] * reals.steps[1];
    for (int j = 0; j <= n_theta; ++j) {
      // Only the first and last rows can count as a pole. There an infinite value times a zero
      // sine would become NaN, so the row is overwritten instead of scaled.
      const bool at_pole = (j == 0 || j == n_theta) && magnitude(sines[j]) <= reals.tolerance;
      // Rows run along phi with n + 1 points each, so for n = 8 row 2 starts at f[18].
      R* row = f + j * (n + 1);
      if (at_pole) std::fill_n(row, n + 1, R(0));  // f may be infinite there
      else scal(n + 1, square * sines[j], strided(row, 1));
    }
  }
  end(negative ? warned : ready);
}

template <class R>
int run(bool all_round, R* f, void** handle, problem_words& words, problem_reals<R>& reals) {
  using steps = core::pde_steps<R>;
  step_record r;
  if (!r) return running;
  field<R>(r->grid_d, r->grid_s) = f;
  field<R>(r->par_d, r->par_s) = reals.steps;
  // The tables are found through the recorded places, not a new layout, so they are the ones
  // commit filled even if the counts have changed since.
  field<R>(r->spec_d, r->spec_s) = reals.at(words.spectra[0].first);
  field<R>(r->sintab_d, r->sintab_s) = reals.at(words.spectra[1].first);
  // This is q already multiplied by the square of the theta step, as commit left it.
  field<R>(r->q_d, r->q_s) = reals.q;
  r->iparp = &words;
  r->nx = words.intervals[0];
  r->ny = words.intervals[1];
  r->handle = *handle;
  // A part of the sphere has zeros at both ends, which decide the mean.
  r->singular = all_round && words.flags == 0 && counts_as_zero(2, reals.q, reals.tolerance);
  const pair sides = all_round ? pp : dd;
  // A part of the sphere always takes the dd solver. All round, flag 1 takes it too, flag 0 takes
  // the pp solver, and any other value leaves the step null.
  core::pde_step* solve = !all_round || words.flags == 1 ? &steps::lu_sph_2d_dd
                          : words.flags == 0             ? &steps::lu_sph_2d_pp
                                                         : nullptr;
  // The pair serves as an offset into the tables of steps, so the forward and backward transforms
  // must use the same one.
  const solve_stage stages[] = {{steps::ft_2d + sides, grid_not_transformed},
                                {solve, rows_not_solved},
                                {steps::inv_ft_2d + sides, grid_not_transformed}};
  return run_stages<R>(stages, *r, reals.steps, f, (r->nx + 1) * (r->ny + 1));
}

template <class R>
void solve(bool all_round, R* f, void** handle, problem_words& words, R* first_real, int32_t& stat) {
  auto fail = [&](problem_message message, int state) {
    tell(message, words, first_real);
    words.state = stat = state;
  };
  if (!can_solve(words)) return fail(sphere_out_of_order, wrong_state);
  if (words.intervals[0] < 1) return fail(no_phi_intervals, bad_parameter);
  if (words.intervals[1] < 1) return fail(no_theta_intervals, bad_parameter);
  words.state = stat = running;

  const layout places(all_round, words);
  auto differs = [](place_range a, place_range b) { return a.first != b.first || a.last != b.last; };
  // The second tables count only all round, since a commit for a part of the sphere never records
  // them.
  const bool moved = differs(words.spectra[0], places.spectra[0]) || differs(words.spectra[1], places.spectra[1]) ||
                     differs(words.tables[0], places.tables) ||
                     (all_round && differs(words.second_tables[0], places.second_tables));
  if (moved) tell(layout_changed, words, first_real);
  stat = run(all_round, f, handle, words, problem_reals<R>::of(first_real));
  // A moved layout lowers only a ready result to warned; an error from run is passed on as it is.
  if (stat == ready && moved) stat = warned;
  words.state = stat;
}

}  // namespace
}  // namespace qbr::pde

// For the sphere all round, commit takes both handles but the solving export ignores the first and
// passes on the cosines' handle.
#define EXPORT_SPHERE(p, R)                                                                                      \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_init_sph_np(QBR_SPAN_2D(R), const int32_t* n_phi, const int32_t* n_theta, \
                                                   const R* q, QBR_PROBLEM_STATE(R)) {                           \
    qbr::pde::init<R>(false, {ax, bx}, {ay, by}, *n_phi, *n_theta, *q, *words, reals, *stat);                    \
  }                                                                                                              \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_init_sph_p(QBR_SPAN_2D(R), const int32_t* n_phi, const int32_t* n_theta,  \
                                                  const R* q, QBR_PROBLEM_STATE(R)) {                            \
    qbr::pde::init<R>(true, {ax, bx}, {ay, by}, *n_phi, *n_theta, *q, *words, reals, *stat);                     \
  }                                                                                                              \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_commit_sph_np(R* f, void** handle, QBR_PROBLEM_STATE(R)) {                \
    qbr::pde::commit<R>(false, f, {handle}, *words, reals, *stat);                                               \
  }                                                                                                              \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_commit_sph_p(R* f, void** sines, void** cosines, QBR_PROBLEM_STATE(R)) {  \
    qbr::pde::commit<R>(true, f, {sines, cosines}, *words, reals, *stat);                                        \
  }                                                                                                              \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_sph_np(R* f, void** handle, QBR_PROBLEM_STATE(R)) {                       \
    qbr::pde::solve<R>(false, f, handle, *words, reals, *stat);                                                  \
  }                                                                                                              \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_sph_p(R* f, void**, void** cosines, QBR_PROBLEM_STATE(R)) {               \
    qbr::pde::solve<R>(true, f, cosines, *words, reals, *stat);                                                  \
  }
QBR_FOR_EACH_REAL(EXPORT_SPHERE)
