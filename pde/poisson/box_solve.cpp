// The third step of a problem on a box: the right side becomes the solution.
#include "pde/exports.h"
#include "pde/poisson/box.h"
#include "pde/poisson/solve_stages.h"

namespace qbr::pde {
namespace {

// All sides with given slopes or periodic, and no q that would decide the mean.
template <class R>
bool is_singular(const box_solver& s, const problem_words& words, const problem_reals<R>& reals) {
  // Only nn and pp let the loop go on; one axis with any other pair, even a mixed one, settles the
  // answer before q is looked at.
  for (int a = 0; a < s.rank; ++a) {
    const pair p = pair_of(words.sides[a]);
    if (p != nn && p != pp) return false;
  }
  // q is weighed in units of the last axis' step: a step of 0.1 and q = 4 give 0.04 to hold
  // against the tolerance. An uneven box has no single step there, so q counts as it is. The
  // product is formed in double and then rounded to R.
  const double unit = s.uneven ? 1 : reals.steps[s.last];
  return counts_as_zero(s.rank, R(unit * unit * reals.q), reals.tolerance);
}

// Fills one step record that all stages share, then runs them in a mirrored order: transforms
// forward, the rows along the remaining axis, the same transforms backward in reverse. The status
// goes back to solve, which alone writes the state word.
template <class R>
int run(const box_solver& s, R* f, void** const (&handles)[2], problem_words& words, problem_reals<R>& reals) {
  using steps = core::pde_steps<R>;
  step_record r;
  // Without a record no stage runs and f stays untouched. The value running is neither ready nor
  // warned, so solve stops on it and leaves it as the state.
  if (!r) return running;
  field<R>(r->grid_d, r->grid_s) = f;
  field<R>(r->par_d, r->par_s) = reals.steps;
  r->iparp = &words;
  r->nx = words.intervals[0];
  r->ny = words.intervals[1];
  r->singular = is_singular(s, words, reals);
  R* first_spectrum = reals.at(words.spectra[0].first);
  const auto& [x, y, z] = words.sides;
  const box_grid g(s, words);
  if (s.rank == 2) {
    field<R>(r->spec_d, r->spec_s) = first_spectrum;
    // The plane transforms x only, so it needs one handle and one spectrum. The 2d export leaves
    // the second handle pointer null, and it must not be read on this path.
    r->handle = *handles[0];
    const solve_stage stages[] = {{step_for(steps::ft_2d, x), s.failed_transform},
                                  {step_for(steps::lu_2d, y), rows_not_solved},
                                  {step_for(steps::inv_ft_2d, x), s.failed_transform}};
    return run_stages<R>(stages, *r, reals.steps, f, g.points());
  }
  r->nz = words.intervals[2];
  r->reduced = g.reduced;
  field<R>(r->spec_a_d, r->spec_a_s) = first_spectrum;
  field<R>(r->spec_b_d, r->spec_b_s) = reals.at(words.spectra[1].first);
  // The meaning of the two handles depends on the caller: x and y for an even box, z and y for an
  // uneven one.
  r->handle_a = *handles[0];
  r->handle_b = *handles[1];
  if (s.uneven) {
    // Here the rows are solved along x, where the steps may differ, and z and y are transformed.
    // The backward steps must undo z before y.
    const solve_stage stages[] = {{step_for(steps::ft_3d_y, y), s.failed_transform},
                                  {step_for(core::ft_3d_z, z), s.failed_transform},
                                  {step_for(core::lu_nonuniform_3d, x), rows_not_solved},
                                  {step_for(core::inv_ft_3d_z, z), s.failed_transform},
                                  {step_for(steps::inv_ft_3d_y, y), s.failed_transform}};
    return run_stages<R>(stages, *r, reals.steps, f, g.points());
  }
  // With even steps x and y are transformed and the rows run along z. Each step is chosen by the
  // conditions on its own axis, so forward and backward steps always get the same pair.
  const solve_stage stages[] = {{step_for(steps::ft_3d_x, x), s.failed_transform},
                                {step_for(steps::ft_3d_y, y), s.failed_transform},
                                {step_for(steps::lu_3d, z), rows_not_solved},
                                {step_for(steps::inv_ft_3d_y, y), s.failed_transform},
                                {step_for(steps::inv_ft_3d_x, x), s.failed_transform}};
  return run_stages<R>(stages, *r, reals.steps, f, g.points());
}

template <class R>
void solve(const box_solver& s, R* f, const boundary_values<R>& values, void** const (&handles)[2],
           problem_words& words, R* first_real, int32_t& stat) {
  auto& reals = problem_reals<R>::of(first_real);
  auto fail = [&](problem_message message, int state) {
    tell(message, words, first_real);
    words.state = stat = state;
  };
  // This has to come before running is written into the state below, as the check reads the words
  // as the caller left them.
  if (!can_solve(words)) return fail(out_of_order, wrong_state);
  for (int a = 0; a < s.rank; ++a)
    if (words.intervals[a] < 1) return fail(size_messages[a], bad_parameter);
  words.state = stat = running;
  stat = run(s, f, handles, words, reals);
  // On failure the state repeats stat and the given boundary values are not written, so f holds
  // whatever the stages left.
  if (stat != ready && stat != warned) {
    words.state = stat;
    return;
  }
  const box_grid g(s, words);
  // The given values are put back on their sides after the stages have worked on f. A reduced grid
  // skips this.
  if (!g.reduced)
    for (int a = 0; a < s.rank; ++a)
      for (int side : {0, 1}) {
        if (words.sides[a][side] != dirichlet) continue;
        // Side 0 starts at f itself, side 1 at the last index of the axis times its stride: last 8
        // and stride 9 give f + 72.
        R* to = f + side * g.last[a] * g.step[a];
        const R* from = values[a][side];
        const int width = side_width(g, a);
        // Values on a side are packed with i running fastest: for a width of 9, i = 2 and j = 1
        // read from[11]. Where two dirichlet sides meet, the later axis or side writes last.
        over_side(g, a, [=](int at, int i, int j) { to[at] = from[i + j * width]; });
      }
  // Only the state word turns to ready here; stat keeps warned if the stages returned it.
  words.state = ready;
}

}  // namespace
}  // namespace qbr::pde

#define EXPORT_SOLVE(p, R)                                                                                      \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_helmholtz_2d(QBR_GRID_2D(R), void** x, QBR_PROBLEM_STATE(R)) {           \
    qbr::pde::solve<R>(qbr::pde::plane, f, {{ax, bx}, {ay, by}}, {x}, *words, reals, *stat);                    \
  }                                                                                                             \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_helmholtz_3d(QBR_GRID_3D(R), void** x, void** y, QBR_PROBLEM_STATE(R)) { \
    qbr::pde::solve<R>(qbr::pde::even_box<R>, f, {{ax, bx}, {ay, by}, {az, bz}}, {x, y}, *words, reals, *stat); \
  }
QBR_FOR_EACH_REAL(EXPORT_SOLVE)

QBR_EXPORT void qbr_pdepl_avx2_s_helmholtz_nonuniform_3d(QBR_GRID_3D(float), void** z, void** y,
                                                         QBR_PROBLEM_STATE(float)) {
  // The handles go in as z, then y, the order in which the uneven stages transform. Swapping them
  // would give each transform the other's handle.
  qbr::pde::solve<float>(qbr::pde::uneven_box, f, {{ax, bx}, {ay, by}, {az, bz}}, {z, y}, *words, reals, *stat);
}
