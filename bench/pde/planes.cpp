/*
 * Times a Helmholtz solver on a square for floats and doubles, with four choices of sides and two
 * sizes. Before the timing, init and commit run once, in this order. Commit and the timed solve
 * then share one handle, and all three work with the same words and reals. The handle is freed
 * after the last solve.
 */
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/poisson.h"

namespace qbr::bench {
namespace {

// Solves on n x n intervals: kernels need no commit between them
template <class R>
void add(auto init, auto commit, auto solve) {
  for (const char* sides : {"DDDD", "NNNN", "PPPP", "DNDN"})
    for (int n : {64, 1000})
      measure<R>(name("poisson/helmholtz_2d/%/", sides, '/', n, 'x', n), results(n, n), [=](stopwatch& time) {
        // Counts points, not intervals: n = 64 takes 65 * 65 = 4225 values.
        array<R> f((n + 1) * (n + 1)), zeros(n + 1), reals(QBR_PLANE_REALS(n, n));
        qbr_problem_words words{};
        const R low = 0, high = 1, q = 1, *z = zeros.data();
        void* handle = nullptr;
        int stat;
        init(&low, &high, &low, &high, &n, &n, sides, &q, &words, reals.data(), &stat);
        commit(f.data(), z, z, z, z, &handle, &words, reals.data(), &stat);
        time([&] { solve(f.data(), z, z, z, z, &handle, &words, reals.data(), &stat); });
        qbr_pdepl_avx2_free_helmholtz_2d(&handle, &words, &stat);
      });
}

const bool added = [] {
  add<float>(qbr_pdepl_avx2_s_init_helmholtz_2d, qbr_pdepl_avx2_s_commit_helmholtz_2d, qbr_pdepl_avx2_s_helmholtz_2d);
  add<double>(qbr_pdepl_avx2_d_init_helmholtz_2d, qbr_pdepl_avx2_d_commit_helmholtz_2d, qbr_pdepl_avx2_d_helmholtz_2d);
  return true;
}();

}  // namespace
}  // namespace qbr::bench
