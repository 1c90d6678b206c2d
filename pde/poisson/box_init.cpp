// The first step of a problem on a box: everything is noted, nothing checked.
#include "frame/core/pde.h"
#include "pde/exports.h"
#include "pde/poisson/box.h"
#include "simd/element.h"

namespace qbr::pde {
namespace {

// Fills the caller's problem words and reals for a problem on a plane or box, from the ends and
// interval count of each axis, a string of side letters and q. The exports, for each real type and
// rank, gather their pointers into small arrays and hand them to one template that goes through
// the axes in turn. An unknown letter is stored as -1 and stops nothing. The state word and stat
// say running during the work and ready after it.
constexpr int32_t unknown_letter = -1;

constexpr condition condition_of(char letter) {
  switch (letter) {
    case 'd':
    case 'D':
      return dirichlet;
    case 'n':
    case 'N':
      return neumann;
    case 'p':
    case 'P':
      return periodic;
    default:
      return condition(unknown_letter);
  }
}

template <class R>
void init(int rank, const R* const (&ends)[3][2], const int32_t* const (&intervals)[3], const char* letters, R q,
          problem_words& words, R* first_real, int32_t& stat) {
  auto& reals = problem_reals<R>::of(first_real);
  // Only the 3d problem in float keeps the count as passed and can have its intervals reduced; the
  // others store the count unchanged.
  const bool notes_reduction = rank == 3 && std::is_same_v<R, float>;
  words.state = stat = running;
  words.errors = words.warnings = words.wording = 1;
  for (int a = 0; a < rank; ++a) {
    words.intervals[a] = *intervals[a];
    // This is the whole length of the axis; it is not divided by the intervals here.
    reals.steps[a] = *ends[a][1] - *ends[a][0];
    // Two letters belong to each axis, so "DNPP" gives axis 0 dirichlet and neumann and axis 1
    // periodic twice. The string must hold 2 * rank letters, as its end is not looked for.
    for (int s : {0, 1}) words.sides[a][s] = condition_of(letters[2 * a + s]);
    if (notes_reduction) {
      // The passed count is kept before the next step lowers the working one. With 8 intervals,
      // two dirichlet sides leave 6, a periodic pair 7 and two neumann sides 8. The reduced word
      // is read but not set here, so the caller must fill it in beforehand.
      words.passed_intervals[a] = *intervals[a];
      // Points with given values are left out, and one of each periodic pair.
      if (words.reduced) words.intervals[a] -= (words.sides[a][0] != neumann) + (words.sides[a][1] == dirichlet);
    }
  }
  reals.q = q;
  reals.tolerance = reals.usual_tolerance(rank);
  core::pde_max_thread(&words.threads, &stat);
  words.state = stat = ready;
}

}  // namespace
}  // namespace qbr::pde

#define EXPORT_INIT(p, R)                                                                                       \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_init_helmholtz_2d(QBR_SPAN_2D(R), const int32_t* nx, const int32_t* ny,  \
                                                         const char* sides, const R* q, QBR_PROBLEM_STATE(R)) { \
    qbr::pde::init<R>(2, {{ax, bx}, {ay, by}}, {nx, ny}, sides, *q, *words, reals, *stat);                      \
  }                                                                                                             \
  QBR_EXPORT void qbr_pdepl_avx2_##p##_init_helmholtz_3d(QBR_SPAN_3D(R), const int32_t* nx, const int32_t* ny,  \
                                                         const int32_t* nz, const char* sides, const R* q,      \
                                                         QBR_PROBLEM_STATE(R)) {                                \
    qbr::pde::init<R>(3, {{ax, bx}, {ay, by}, {az, bz}}, {nx, ny, nz}, sides, *q, *words, reals, *stat);        \
  }
QBR_FOR_EACH_REAL(EXPORT_INIT)

QBR_EXPORT void qbr_pdepl_avx2_s_init_helmholtz_nonuniform_3d(QBR_SPAN_3D(float), const int32_t* nx, const int32_t* ny,
                                                              const int32_t* nz, const char* sides, const float* q,
                                                              QBR_PROBLEM_STATE(float)) {
  // This is the same call as the 3d export in float, so nothing stored tells which of the two made
  // the problem.
  qbr::pde::init<float>(3, {{ax, bx}, {ay, by}, {az, bz}}, {nx, ny, nz}, sides, *q, *words, reals, *stat);
}
