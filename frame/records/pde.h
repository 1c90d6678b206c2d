// What programs keep for trigonometric transforms and Poisson problems, and what kernels hand to the core library.
// Both modules read these words; none may move.
#pragma once

#include <cstddef>
#include <cstdint>
#include <type_traits>

namespace qbr::pde {

// What routines return and leave in the state words.
constexpr int ready = 0, warned = 1, bad_spectrum = -2, bad_parameter = -100, zero_divisor = -200,
              bad_transform = -1000, wrong_state = -10000, running = -99999;
// For a commit after the first one: it takes in the right side and nothing else.
constexpr int next_right_side = 9;
// Only public steps count the right sides that wait for their solve. A kernel's commit leaves this number.
constexpr int uncounted = 1 << 30;

// qbr/poisson.h has their sums.
enum trig_type : int32_t {
  whole_step_sines,
  whole_step_cosines,
  half_step_cosines,
  half_step_sines,
  quarter_step_cosines,
  quarter_step_sines
};
constexpr bool is_trig_type(int32_t type) {
  return type >= 0 && type <= quarter_step_sines;
}

// Messages: 0 says nothing, a positive switch writes to the screen, a negative one to a log file.
struct transform_words {
  int32_t length;
  int32_t errors, warnings;  // messages
  int32_t unused[2];
  int32_t type;
  int32_t state;    // 0 ready; everything else keeps the next call from working
  int32_t builds;   // commit writes the tables and sets up the real transform
  int32_t wording;  // of messages: not 0 counts array elements from 0
  int32_t threads;
  int32_t raw;  // results as the bodies leave them, not scaled
};
static_assert(sizeof(transform_words) == 44);

enum condition : int32_t { dirichlet, neumann, periodic };

// Places count elements of the real array from 1.
struct place_range {
  int32_t first, last;
};

// Directions of `spectra`, `tables` and `transforms` are the transformed ones, in the order of their solver.
struct problem_words {
  int32_t state;
  int32_t errors, warnings;  // messages
  int32_t unused_3;
  int32_t reduced;  // the grid holds unknowns only
  int32_t flags;    // on a sphere: 0 from pole to pole, 1 a part
  int32_t sides[3][2];
  int32_t intervals[3];  // one less than the points that the grid holds
  place_range spectra[2];
  place_range tables[2];
  int32_t wording;
  int32_t threads;
  place_range second_tables[2];  // of periodic directions
  int32_t waiting;               // right sides between commit and solve, or `uncounted`
  int32_t unused_30[10];
  struct {
    transform_words words;
    int32_t unused[9];
  } transforms[2], second_transforms[2];
  int32_t mesh;  // index of the first reciprocal mesh step
  int32_t unused_121;
  int32_t passed_intervals[3];
};
static_assert(offsetof(problem_words, transforms) == 40 * 4 && offsetof(problem_words, second_transforms) == 80 * 4);
static_assert(offsetof(problem_words, wording) == 23 * 4 && sizeof(problem_words) == 125 * 4);

// The first words of a problem's real array; spectra and tables follow.
template <class R>
struct problem_reals {
  R steps[3];  // spans until commit divides them. On a sphere the third is where the second angle starts
  R q;
  R tolerance;

  // What init leaves, for two or three dimensions.
  static constexpr R usual_tolerance(int rank) { return std::is_same_v<R, float> && rank == 2 ? R(1e-4) : R(1e-10); }
  static problem_reals& of(R* array) { return *reinterpret_cast<problem_reals*>(array); }
  R* at(int place) { return reinterpret_cast<R*>(this) + place - 1; }
};

// The sides across one axis: what is given on the lower and on the upper one. Steps of solves have these letters.
enum pair { no_pair = -1, dd, dn, nd, nn, pp };
constexpr pair pair_of(const int32_t (&sides)[2]) {
  const int code = 2 * sides[0] + sides[1];
  return code >= 0 && code < 4 ? pair(code) : code == 6 ? pp : no_pair;
}
constexpr bool has_given_lower_side(pair p) {
  return p == dd || p == dn;
}
constexpr bool has_given_upper_side(pair p) {
  return p == dd || p == nd;
}
}  // namespace qbr::pde

// One solve. A step works in place on the grid; if it fails it stores a negative status.
struct pde_step_rec {
  double* grid_d;
  float* grid_s;
  double* par_d;
  float* par_s;
  double* spec_d;
  float* spec_s;
  double* spec_a_d;
  float* spec_a_s;
  double* spec_b_d;
  float* spec_b_s;
  qbr::pde::problem_words* iparp;
  double* sintab_d;
  float* sintab_s;
  int32_t unused_13;
  alignas(8) double q_d;
  float q_s;
  int32_t nx, ny, nz;
  int32_t singular;
  int32_t status;
  int32_t reduced;
  void* handle;
  void *handle_a, *handle_b;
  int32_t unused_26;
  int32_t work[14];
  int32_t unused_41;
};
static_assert(sizeof(pde_step_rec) == 168 && offsetof(pde_step_rec, q_d) == 56 && offsetof(pde_step_rec, handle) == 92);

namespace qbr::pde {
// The field of the precision at hand: field<R>(r.grid_d, r.grid_s).
template <class R, class D, class S>
constexpr auto& field(D& d, S& s) {
  if constexpr (std::is_same_v<R, double>) return d;
  else return s;
}
}  // namespace qbr::pde
