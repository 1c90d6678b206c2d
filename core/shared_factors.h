// LU factors of large matrices, and solves with them, on several threads.
#pragma once

#include <immintrin.h>
#include <sched.h>

#include <algorithm>
#include <atomic>

#include "core/blocks.h"
#include "frame/export.h"
#include "frame/shared/row_exchanges.h"

namespace qbr::blocks {

// Elements of matrices and of right sides. With fewer, threads would gain nothing: there are not enough panels or
// columns for them.
constexpr int least_to_factor = 100000, least_to_solve = 10000;

// Panels of some columns become factors one after the other. Each takes all those before it, in the order of the whole:
// whoever is free sees to the nearest one that lacks some, among those that lie in its own cache if it can.
//
// Whole makes factors, and Follow takes some of their pivots to columns behind.
template <auto& Whole, auto& Follow, class T>
QBR_ENTRY [[gnu::noinline]] void factor(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info) {
  constexpr int least = 10, most = 256;
  const int steps = std::min(*m, *n), width = (steps / (32 * most) + 1) * 32, panels = steps / width;
  if (panels < least || !threads_are_free()) return Whole(m, n, a, lda, ipiv, info);

  // The last panel takes what is left, so that none is small enough for another road.
  auto border = [=](int p) { return p < panels ? p * width : steps; };
  auto make = [=](int p) {
    const int first = border(p), end = border(p + 1), rows = *m - first, columns = end - first;
    int zero;
    Whole(&rows, &columns, a + first * (*lda + 1), lda, ipiv + first, &zero);
    if (zero && *info == 0) *info = first + zero;
    for (int k = first; k < end; ++k) ipiv[k] += first;
  };
  auto follow = [=](int first, int end, int from, int columns) {
    Follow(m, &columns, &first, &end, a, lda, ipiv, a + from * *lda, lda);
  };

  std::atomic<int> made{0}, taken[most]{};  // panels that are factors, and how many of them each other one has taken
  constexpr int busy = -1;                  // with taking some more
  const int members = thread_count();
  auto advance = [&](int member) {
    const int ready = made;
    for (bool any : {false, true})
      for (int p = ready; p < panels; ++p) {
        int count = taken[p];
        const bool wanted = p == ready || (count < ready && (any || p % members == member));
        if (!wanted || count == busy || !taken[p].compare_exchange_strong(count, busy)) continue;
        for (; count < made; ++count) follow(border(count), border(count + 1), border(p), border(p + 1) - border(p));
        if (count == p) make(p), made = p + 1;
        else taken[p] = count;
        return true;
      }
    return false;
  };
  std::atomic<int> exchanged{0};
  // Nobody waits for a thread that may never come: who is alone always finds something to do.
  run_pieces(members, [&](int member) {
    for (int tries = 0; made < panels;)
      if (advance(member)) tries = 0;
      else if (++tries < 1000) _mm_pause();
      else sched_yield();
    // Panels know nothing of later exchanges.
    for (int p; (p = exchanged++) < panels;)
      exchange_rows(border(p + 1) - border(p), a + border(p) * *lda, *lda, ipiv, border(p + 1), steps);
  });
  const int wide = *n - steps;
  if (wide > 0)
    in_blocks(1. * sizeof(T) * steps * steps * wide, {*m}, cut(wide, 16, 24, 1 << 20),
              [=](part, part q) { follow(0, steps, steps + q.first, q.count); });
}

template <auto& Kernel, class T>
QBR_ENTRY [[gnu::noinline]] void solve(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda,
                                       const int* ipiv, T* b, const int* ldb, int*) {
  in_blocks(1. * sizeof(T) * *n * *n * *nrhs, {*n}, cut(*nrhs, 16, *n > 128 ? 12 : 24, 480), [=](part, part columns) {
    int none;
    Kernel(trans, n, &columns.count, a, lda, ipiv, b + columns.first * *ldb, ldb, &none);
  });
}

// The kernel takes four columns at once, and for an element about as long as for 20 terms of a product.
template <auto& Kernel, class T>
QBR_ENTRY [[gnu::noinline]] void solve_tridiagonal(const char* trans, const int* n, const int* nrhs, const T* dl,
                                                   const T* d, const T* du, T* b, const int* ldb, int* info) {
  in_blocks(20. * sizeof(T) * *n * *nrhs, {*n}, cut(*nrhs, 16, 4, 1 << 20, 4), [=](part, part columns) {
    Kernel(trans, n, &columns.count, dl, d, du, b + columns.first * *ldb, ldb, info);
  });
}

}  // namespace qbr::blocks
