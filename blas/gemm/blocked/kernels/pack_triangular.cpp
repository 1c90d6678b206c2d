/*
 * Packs a block of a triangular matrix group by group, skipping the steps that a group has wholly
 * outside of the triangle, then rewrites the diagonal within the panel. set_diagonal has to run
 * after pack_triangular and with the same k, count and diag, as it finds the diagonal by the same
 * layout.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "blas/gemm/blocked/kernels/panel.h"

namespace qbr::gemm {

namespace {

template <class T>
T negative_reciprocal(T p) {
  if constexpr (!is_complex<T>) {
    return -1 / p;
  } else if constexpr (std::is_same_v<real_of<T>, float>) {
    // In double the squares of finite floats neither overflow nor vanish. For 3+4i, square is 25
    // and the result -0.12+0.16i.
    double x = p.re, y = p.im, square = x * x + y * y;
    return {float(-(x / square)), float(y / square)};
  } else if (magnitude(p.im) >= magnitude(p.re)) {
    // Dividing by the larger part keeps ratio within 1, so neither part is squared itself. For
    // 3+4i: ratio 0.75, size 6.25.
    double ratio = p.re / p.im, size = p.im * fma(ratio, ratio, 1);
    return {-(ratio / size), 1 / size};
  } else {
    double ratio = p.im / p.re, size = p.re * fma(ratio, ratio, 1);
    return {-1 / size, ratio / size};
  }
}

}  // namespace

template <class T, side S, triangle U>
void pack_triangular(view v, int k, int count, const T* source, int ld, int diag, T scale, T* panel) {
  constexpr bool left = S == side::left;
  constexpr int full = left ? block_sizes<T>.mr : block_sizes<T>.nr;
  auto pack = left ? (v == view::n ? pack_a<T, view::n> : pack_a<T, view::t>)
                   : (v == view::n ? pack_b<T, view::n> : pack_b<T, view::t>);
  if constexpr (is_complex<T>)
    if (v == view::c) pack = left ? pack_a<T, view::c> : pack_b<T, view::c>;
  const int line = left == (v == view::n) ? 1 : ld, step = left == (v == view::n) ? ld : 1;
  auto pack_lines = [=](int first, int lines, int begin, int end) {
    // Skipped steps keep their room, so each group still starts at first * k.
    if (lines > 0 && end > begin)
      pack(end - begin, lines, source + first * line + begin * step, ld, scale, panel + first * k + begin * lines);
  };
  // Steps of a line: those from the diagonal on, or those up to it.
  constexpr bool from_diagonal = left == (U == triangle::upper);
  // Groups ahead of `before` meet the diagonal before step 0, those from `after` on at step k or
  // later: they are packed whole or not at all. With full 12, k 192, diag -24 and count 300 the
  // two are 24 and 216.
  const int before = std::clamp(-diag / full * full, 0, count);
  const int after = std::clamp((k - diag + full - 1) / full * full, before, count);
  if (from_diagonal) pack_lines(0, before, 0, k);
  for_each_group<full>(after - before, [=](int lines, int group) {
    const int first = before + group, place = diag + first;
    if (from_diagonal) pack_lines(first, lines, place, k);
    else pack_lines(first, lines, 0, std::min(place + lines, k));
  });
  if (!from_diagonal) pack_lines(after, count - after, 0, k);
}

template <class T, side S, diagonal D>
void set_diagonal(int k, int count, int diag, T* panel) {
  for_each_group<S == side::left ? block_sizes<T>.mr : block_sizes<T>.nr>(count, [=](int lines, int first) {
    for (int l = 0; l < lines; ++l) {
      const int place = diag + first + l;
      if (place < 0 || place >= k) continue;
      // p already carries the scale of the packing: 4 packed with scale -1 is -4 here, and its
      // reciprocal becomes 0.25.
      T& p = panel[first * k + place * lines + l];
      p = D == diagonal::one ? element<T>(1) : negative_reciprocal(p);
    }
  });
}

#define INSTANTIATE_SIDE(T, S)                                                                     \
  template void pack_triangular<T, S, triangle::upper>(view, int, int, const T*, int, int, T, T*); \
  template void pack_triangular<T, S, triangle::lower>(view, int, int, const T*, int, int, T, T*); \
  template void set_diagonal<T, S, diagonal::one>(int, int, int, T*);                              \
  template void set_diagonal<T, S, diagonal::reciprocal>(int, int, int, T*);
#define INSTANTIATE(p, T) INSTANTIATE_SIDE(T, side::left) INSTANTIATE_SIDE(T, side::right)
QBR_FOR_EACH_ELEMENT(INSTANTIATE)

}  // namespace qbr::gemm
