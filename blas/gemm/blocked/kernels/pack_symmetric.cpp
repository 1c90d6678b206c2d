#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"

namespace qbr::gemm {

namespace {

// One block of the full matrix in two readings of its stored triangle: line l at step p is along[l + p * ld] where the
// triangle has it in column p, and across[p + l * ld] where it has it in column l. It lies on the diagonal where
// l = p + diag.
template <class T, side S, triangle U, bool Hermitian>
struct symmetric_block {
  static constexpr int full = S == side::left ? block_sizes<T>.mr : block_sizes<T>.nr;
  static constexpr view mirrored = Hermitian ? view::c : view::t;
  const T *along, *across;
  int ld, diag;
  T scale;

  // Lines from l on, at steps from p on, all on one side of the diagonal.
  void pack(bool above, int lines, int steps, int l, int p, T* panel) const {
    if (lines <= 0 || steps <= 0) return;
    if (above == (U == triangle::upper)) pack_along(lines, steps, along + l + p * ld, ld, panel);
    else if (S == side::left) pack_a<T, mirrored>(steps, lines, across + p + l * ld, ld, scale, panel);
    else pack_b<T, view::n>(steps, lines, across + p + l * ld, ld, scale, panel);
  }
  void pack_along(int lines, int steps, const T* source, int source_ld, T* panel) const {
    if (S == side::left) pack_a<T, view::n>(steps, lines, source, source_ld, scale, panel);
    else pack_b<T, mirrored>(steps, lines, source, source_ld, scale, panel);
  }

  // The steps at which the diagonal crosses a group.
  void pack_crossing(int lines, int steps, int l, int p, T* panel) const {
    T tile[full * full];
    for (int q = 0; q < steps; ++q)
      for (int i = 0; i < lines; ++i) {
        int below = l + i - (p + q + diag);
        bool is_along = U == triangle::upper ? below <= 0 : below >= 0;
        T x = is_along ? along[l + i + (p + q) * ld] : across[p + q + (l + i) * ld];
        if constexpr (Hermitian) {
          if (!is_along) x = conj(x);
          if (below == 0) x.im = 0;
        }
        tile[i + q * lines] = x;
      }
    pack_along(lines, steps, tile, lines, panel);
  }
};

}  // namespace

template <class T, side S, triangle U, bool Hermitian>
void pack_symmetric(int k, int count, const T* source, int ld, int diag, T scale, T* panel) {
  using block = symmetric_block<T, S, U, Hermitian>;
  constexpr int full = block::full;
  const block from{source + diag * (ld - 1), source, ld, diag, scale};
  // Whole groups before and after those that the diagonal crosses.
  int first = diag >= count ? count : std::max(diag / full * full, 0);
  int last = std::clamp((diag + k + full - 1) / full * full, first, count);
  from.pack(true, first, k, 0, 0, panel);
  for_each_group<full>(last - first, [&](int lines, int group) {
    int l = first + group;
    T* to = panel + l * k;
    int begin = std::clamp(l - diag, 0, k), end = std::clamp(l - diag + lines, 0, k);
    from.pack(false, lines, begin, l, 0, to);
    from.pack_crossing(lines, end - begin, l, begin, to + lines * begin);
    from.pack(true, lines, k - end, l, end, to + lines * end);
  });
  from.pack(false, count - last, k, last, 0, panel + last * k);
}

#define INSTANTIATE_TRIANGLES(T, S, Hermitian)                                                         \
  template void pack_symmetric<T, S, triangle::upper, Hermitian>(int, int, const T*, int, int, T, T*); \
  template void pack_symmetric<T, S, triangle::lower, Hermitian>(int, int, const T*, int, int, T, T*);
#define INSTANTIATE(p, T)                     \
  INSTANTIATE_TRIANGLES(T, side::left, false) \
  INSTANTIATE_TRIANGLES(T, side::right, false)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)
#define INSTANTIATE_HERMITIAN(p, T)          \
  INSTANTIATE_TRIANGLES(T, side::left, true) \
  INSTANTIATE_TRIANGLES(T, side::right, true)
QBR_FOR_EACH_COMPLEX(INSTANTIATE_HERMITIAN)

}  // namespace qbr::gemm
