// Forward and backward transforms of one line, scaled so that they undo each other.
#include "blas/level1/level1.h"
#include "pde/exports.h"
#include "pde/trig/half_steps.h"
#include "pde/trig/messages.h"
#include "pde/trig/quarter_steps.h"
#include "pde/trig/whole_steps.h"

namespace qbr::pde {
namespace {

// Commit writes no sine that is 0: where one is, the program has written onto the tables.
template <class R>
bool has_zero(const R* sines, int count) {
  bool found = false;
  // The scan runs to the end even after a hit. Negative zero counts as well, since it compares
  // equal to 0.
  in_vectors<R>(count, [&](auto lanes, int i) QBR_ALWAYS_INLINE {
    const auto zeros = load<lanes>(sines + i) == 0;
    if constexpr (lanes == 1) found |= zeros;
    else found |= lane_bits(zeros) != 0;
  });
  return found;
}

// Twice the sums.
template <class R>
int run_body(bool forward, int type, R* x, int n, const R* table, core::real_line<R>& line) {
  const trig_tables<R> t(type, n, table);
  // The test leans on the numbering: types from half_step_cosines up are checked, whole steps are
  // not. It comes before any write to x, so a refused line keeps its data.
  if (forward && type >= half_step_cosines && has_zero(t.halves, n / 2)) return zero_divisor;
  switch (type) {
    case whole_step_sines:
      return sines(x, n, t, line);
    case whole_step_cosines:
      return cosines(x, n, t, line);
    case half_step_cosines:
      return forward ? cosines_to_halves(x, n, t, line) : halves_to_cosines(x, n, t, line);
    case half_step_sines:
      return forward ? sines_to_halves(x, n, t, line) : halves_to_sines(x, n, t, line);
    case quarter_step_cosines:
      return quarter_cosines(x, n, t, line);
    // Stands for quarter-step sines: the caller has already turned away unknown types.
    default:
      return quarter_sines(x, n, t, line);
  }
}

// A failure is returned and also kept in words.state, so the next call with the same words stops
// at the first check. Success returns 0 and leaves the state alone.
template <class R>
int transform(bool forward, R* f, void** handle, transform_words& words, const R* reals) {
  auto fail = [&](transform_message m, int status) {
    tell(m, words, reals);
    return words.state = status;
  };
  if (words.state) return fail(not_ready, wrong_state);
  const int type = words.type, n = words.length;
  if (!is_trig_type(type)) return fail(unknown_type, bad_parameter);
  // Also keeps the forward factor 1/n below finite.
  if (forward && n == 0) return fail(changed_length, wrong_state);

  core::real_line<R> line(handle);
  // Unless raw, the values of this type start at f[1].
  const bool from_1 = type == half_step_sines && !words.raw;
  const int status = run_body(forward, type, f + from_1, n, reals + 2, line);
  if (status == zero_divisor) return fail(damaged_tables, status);
  if (status == bad_transform) {
    tell_about_line(line.status(), words, reals);
    return words.state = status;
  }

  if (!words.raw) {
    // There and back, the doubled sums multiply a line by 2n, which the two factors cancel: for n
    // = 8, 16 * 1/8 * 1/2 = 1.
    const R factor = forward ? 1 / R(n) : R(0.5);
    // The sines set f[0] to 0 and do not touch f[n], so backward only the n - 1 values between
    // them are scaled.
    if (type == whole_step_sines && !forward) scal(n - 1, factor, strided(f + 1, 1));
    else scal(type < quarter_step_cosines ? n + 1 : n, factor, strided(f, 1));
  }
  return 0;
}

}  // namespace
}  // namespace qbr::pde

// `direction` serves twice: as part of the exported name and as the local enumerator, 0 or 1, that
// becomes the bool `forward`.
#define EXPORT_TRANSFORM(name, direction, R)                                                                          \
  QBR_EXPORT int32_t qbr_pdett_avx2##name##_##direction##_trig_transform(R* f, void** handle, transform_words* words, \
                                                                         R* reals, int32_t* stat) {                   \
    enum { backward, forward };                                                                                       \
    return *stat = qbr::pde::transform<R>(direction, f, handle, *words, reals);                                       \
  }
EXPORT_TRANSFORM(_d, forward, double)
EXPORT_TRANSFORM(_d, backward, double)
EXPORT_TRANSFORM(__d, forward, double)
EXPORT_TRANSFORM(__d, backward, double)
EXPORT_TRANSFORM(_s, forward, float)
EXPORT_TRANSFORM(_s, backward, float)
EXPORT_TRANSFORM(__s, forward, float)
EXPORT_TRANSFORM(__s, backward, float)
