/*
 * Times six kinds of trigonometric transforms for floats and doubles, at two lengths. Init and
 * commit run once outside the timing, since the forward transform takes the words and reals that
 * went through both and the handle from commit. One array f serves for the repeats and is not
 * filled again between them.
 */
#include <cmath>

#include "bench/measure.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

// Counted like an FFT of n reals
template <class R>
void add(auto init, auto commit, auto forward) {
  // The place in this list is the number that init gets as its type, so the order must stay.
  const char* const types[] = {"sine",           "cosine", "staggered_cosine", "staggered_sine", "staggered2_cosine",
                               "staggered2_sine"};
  // With n = 64 the cost is 2 * 1.25 * 64 * 6 = 960 operations.
  for (int type = 0; type < 6; ++type)
    for (int n : {64, 1024})
      measure<R>(name("poisson/", types[type], "_transform/%/", n), multiply_adds<R>(1.25, n, std::log2(n)),
                 [=](stopwatch& time) {
                   array<R> f(n + 1), reals(QBR_TRANSFORM_REALS(n));
                   qbr_transform_words words{};
                   void* handle = nullptr;
                   int stat;
                   init(&n, &type, &words, reals.data(), &stat);
                   commit(f.data(), &handle, &words, reals.data(), &stat);
                   time([&] { forward(f.data(), &handle, &words, reals.data(), &stat); });
                   qbr_pdett_free_trig_transform(&handle, &words, &stat);
                 });
}

const bool added = [] {
  add<float>(qbr_pdett_s_init_trig_transform, qbr_pdett_s_commit_trig_transform, qbr_pdett_s_forward_trig_transform);
  add<double>(qbr_pdett_d_init_trig_transform, qbr_pdett_d_commit_trig_transform, qbr_pdett_d_forward_trig_transform);
  return true;
}();

}  // namespace
}  // namespace qbr::bench
