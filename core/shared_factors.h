// LU factors of large matrices, and solves with them, on several threads.
#pragma once

#include <algorithm>
#include <utility>

#include "core/blocks.h"
#include "frame/export.h"

namespace qbr::blocks {

// Panel after panel of some columns. Those behind a panel take it in blocks of the same width; who has the first of
// them makes the next panel of it at once. Each element takes its products in the order of the whole.
//
// Whole makes factors, and Follow takes a panel to the columns behind.
template <auto& Whole, auto& Follow, class T>
QBR_ENTRY [[gnu::noinline]] void factor(const int* m, const int* n, T* a, const int* lda, int* ipiv, int* info) {
  constexpr int width = 64;
  const int steps = std::min(*m, *n), panels = steps / width;
  if (panels < 5 || !threads_are_free()) return Whole(m, n, a, lda, ipiv, info);

  // The last panel takes what is left, so that none is small enough for another road.
  auto border = [=](int i) { return i < panels ? i * width : std::min(steps + (i - panels) * width, *n); };
  const int all = panels + (*n - steps + width - 1) / width;
  auto make_panel = [=](int p) {
    const int first = border(p), rows = *m - first, columns = border(p + 1) - first;
    int zero;
    Whole(&rows, &columns, a + first * (*lda + 1), lda, ipiv + first, &zero);
    if (zero && *info == 0) *info = first + zero;
  };
  make_panel(0);
  for (int p = 0; p < panels; ++p)
    run_pieces(all - p - 1, [=](int i) {
      const int first = border(p), pivots = border(p + 1) - first, from = border(p + 1 + i);
      const int rows = *m - first, columns = border(p + 2 + i) - from;
      Follow(&rows, &columns, &pivots, a + first * (*lda + 1), lda, ipiv + first, a + first + from * *lda, lda);
      if (i == 0 && p + 1 < panels) make_panel(p + 1);
    });

  // Panels have counted rows from their own first one, and know nothing of later exchanges.
  for (int p = 1; p < panels; ++p)
    for (int k = border(p); k < border(p + 1); ++k) ipiv[k] += border(p);
  run_pieces(panels - 1, [=](int p) {
    for (int j = border(p); j < border(p + 1); ++j)
      for (int k = border(p + 1); k < steps; ++k) std::swap(a[k + j * *lda], a[ipiv[k] - 1 + j * *lda]);
  });
}

template <auto& Kernel, class T>
QBR_ENTRY [[gnu::noinline]] void solve(const char* trans, const int* n, const int* nrhs, const T* a, const int* lda,
                                       const int* ipiv, T* b, const int* ldb, int*) {
  in_blocks(double(*n) * *n * *nrhs, {*n}, cut(*nrhs, 16, 24, 480), [=](part, part columns) {
    int none;
    Kernel(trans, n, &columns.count, a, lda, ipiv, b + columns.first * *ldb, ldb, &none);
  });
}

}  // namespace qbr::blocks
