// Each public routine hands over to the kernel of the same name, which checks what it gets.
#include "core/kernels.h"
#include "frame/records/pde_routines.h"

// Programs see the first words of each record only.
using transform_words = qbr_transform_words;
using problem_words = qbr_problem_words;
static_assert(sizeof(transform_words) == sizeof(qbr::pde::transform_words));
static_assert(sizeof(problem_words) == sizeof(qbr::pde::problem_words));

#define FORWARD(result, family, name, parameters, arguments)                                                  \
  QBR_EXPORT result qbr_##family##_##name parameters {                                                        \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_" #family "_avx2_" #name}; \
    return run arguments;                                                                                     \
  }

namespace {

// The first public commit prepares a problem, further ones take in a right side and nothing else, and solves fail when
// all are solved: these states tell. Where the program has set another one, commits do what that asks for, and nobody
// knows how many right sides there are.
constexpr int committed = qbr::pde::warned;  // kernels solve in this state, too
constexpr int all_solved = 2;

// Right sides that commits have taken in and no solve has had yet.
int& waiting(problem_words& words) {
  return words.more[(offsetof(qbr::pde::problem_words, waiting) - offsetof(problem_words, more)) / sizeof(int)];
}

// Both tell how many there are before the step.
int before_commit(problem_words& words) {
  if (words.state == qbr::pde::ready) return 0;
  if (words.state != committed && words.state != all_solved) return qbr::pde::uncounted;
  words.state = qbr::pde::next_right_side;
  return waiting(words);
}
int before_solve(problem_words& words) {
  return words.state == qbr::pde::ready ? qbr::pde::uncounted : waiting(words);
}
void after(problem_words& words, int count) {
  waiting(words) = count;
  words.state = count ? committed : all_solved;
}

}  // namespace

#define FORWARD_STEP(before, more, name, parameters, arguments)                                       \
  QBR_EXPORT void qbr_pdepl_##name parameters {                                                       \
    static constinit qbr::bound_function<void parameters> run{qbr::kernels, "qbr_pdepl_avx2_" #name}; \
    const int count = before(*words);                                                                 \
    run arguments;                                                                                    \
    if (*stat >= 0) after(*words, count + more);                                                      \
  }
#define COMMIT(result, family, ...) FORWARD_STEP(before_commit, 1, __VA_ARGS__)
#define SOLVE(result, family, ...) FORWARD_STEP(before_solve, -1, __VA_ARGS__)
QBR_FOR_EACH_PDE_ROUTINE(FORWARD, COMMIT, SOLVE)
