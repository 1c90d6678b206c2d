// Sequences of plane rotations, and rotations of single pairs.
#include "blas/elementwise.h"
#include "frame/export.h"
#include "lapack/reflectors/columns_in_lanes.h"
#include "simd/cache_lines.h"

namespace qbr::lapack {
namespace {

// The rows that rotation k combines: k and k + 1, the first and k + 1, or k and the last.
enum class plane { neighbours, with_first, with_last };

// Which product is fused into a new element; the other one is rounded first.
enum class fused { cosine, sine, none };

// The same for both rows of a rotation: the one that all rotations share and the one that it meets.
struct rounding {
  fused shared, met;
};
template <rounding By>
constexpr std::integral_constant<rounding, By> by{};

// c * own + s * other, or minus
template <fused Product, bool Minus, class V>
QBR_INLINE V rotated(V c, V s, V own, V other) {
  if constexpr (Product == fused::sine) return Minus ? fnma(s, other, c * own) : fma(s, other, c * own);
  const V product = Minus ? -(s * other) : s * other;
  return Product == fused::cosine ? fma(c, own, product) : c * own + product;
}

// The numbers of a row, parts of complex elements apart
template <class V>
QBR_INLINE auto& numbers(V& row) {
  if constexpr (is_complex<scalar_of<V>>) return row.parts;
  else return row;
}

// Takes at most four vectors of columns through the whole sequence. The shared row meets all others in turn; where
// neighbours rotate, the two change places after each rotation. A constant number of columns saves a tenth of the time.
template <plane Rows, bool Forward, rounding By, class Columns, class T>
void rotate_columns(int rotations, Columns columns, const real_of<T>* c, const real_of<T>* s, T* a, int lda) {
  using group = columns_in_lanes<T>;
  using row = typename group::row;
  constexpr bool changing = Rows == plane::neighbours, from_top = changing ? Forward : Rows == plane::with_first;
  constexpr int at_once = std::max(2, group::width / 2);

  const int first = from_top ? 0 : rotations, last = changing ? rotations - first : first;
  group at[4];
  row shared[4][1];
  int vectors = 0;
  for (; vectors * group::width < columns; ++vectors) {
    at[vectors] = group(columns - vectors * group::width, lda);
    at[vectors].read(a + first + vectors * group::width * lda, shared[vectors]);
  }

  auto rotate = [&](auto count, int done) {
    const int k = Forward ? done : rotations - done - count;
    T *from = a + k + from_top, *to = a + k + (changing ? !from_top : from_top);
    for (int v = 0; v < vectors; ++v, from += group::width * lda, to += group::width * lda) {
      row rows[count];
      at[v].read(from, rows);
      auto own = numbers(shared[v][0]);
      using V = decltype(own);
      unrolled<count>([&](auto i) QBR_ALWAYS_INLINE {
        constexpr int r = Forward ? i : count - 1 - i;
        const V cosine = broadcast<lanes_of<V>>(c[k + r]), sine = broadcast<lanes_of<V>>(s[k + r]);
        V& other = numbers(rows[r]);
        const V stays = rotated<By.shared, !from_top>(cosine, sine, own, other);
        const V leaves = rotated<By.met, from_top>(cosine, sine, other, own);
        own = changing ? leaves : stays;
        other = changing ? stays : leaves;
      });
      numbers(shared[v][0]) = own;
      at[v].write(to, rows);
    }
  };
  int done = 0;
  for (; rotations - done >= at_once; done += at_once) rotate(lane_count<at_once>{}, done);
  for (; done < rotations; ++done) rotate(lane_count<1>{}, done);

  for (int v = 0; v < vectors; ++v) at[v].write(a + last + v * group::width * lda, shared[v]);
}

// How elements round depends on the number of columns behind them.
template <plane Rows, bool Forward, class T>
void lasr(int m, int n, const real_of<T>* c, const real_of<T>* s, T* a, int lda) {
  if (m < 2 || n < 1) return;
  constexpr bool changing = Rows == plane::neighbours;
  constexpr rounding cosines{fused::cosine, fused::cosine}, sine_met{fused::cosine, fused::sine};
  constexpr rounding rest = Rows == plane::with_first ? cosines : sine_met;
  constexpr int most = 4 * full_lanes<T>;
  // Together only as many as the first cache keeps
  const int few = std::min(lines_kept<T>(lda), 32);
  auto rotate = [&]<rounding By>(std::integral_constant<rounding, By>, auto columns) {
    if (columns > few)
      for (int j = 0; j < columns; j += few)
        rotate_columns<Rows, Forward, By>(m - 1, std::min(columns - j, few), c, s, a + j * lda, lda);
    else rotate_columns<Rows, Forward, By>(m - 1, columns, c, s, a, lda);
    a += columns * lda;
    n -= columns;
  };
  while (n >= most) rotate(by<cosines>, lane_count<most>{});
  if constexpr (is_complex<T> && changing) {
    constexpr rounding fours = Forward ? rounding{fused::sine, fused::cosine} : rest;
    constexpr rounding single = Forward ? rounding{fused::sine, fused::none} : rest;
    if (n >= 8) rotate(by<fours>, lane_count<8>{});
    if (n >= 4) rotate(by<fours>, lane_count<4>{});
    if (n >= 2) rotate(by<cosines>, lane_count<2>{});
    if (n) rotate(by<single>, lane_count<1>{});
  } else if (n) {
    rotate(by<rest>, n);
  }
}

// Adds x times factors that each serve both parts of an element.
template <class V, class R>
QBR_INLINE V multiply_add_each(const R* factors, V x, V y) {
  constexpr int lanes = lanes_of<V>;
  const auto each = load<lanes>(factors);
  if constexpr (!is_complex<scalar_of<V>> || lanes == 1) return multiply_add(each, x, y);
  else if constexpr (lanes == 2) return {fma(__builtin_shufflevector(each, each, 0, 0, 1, 1), x.parts, y.parts)};
  else return {fma(__builtin_shufflevector(each, each, 0, 0, 1, 1, 2, 2, 3, 3), x.parts, y.parts)};
}

template <class T>
void lartv(int n, T* x, int incx, T* y, int incy, const real_of<T>* c, const T* s, int incc) {
  const bool side_by_side = incx == 1 && incy == 1 && incc == 1;
  auto rotate = [=](auto lanes, int i) {
    T *xi = x + i * incx, *yi = y + i * incy;
    const auto si = load<lanes>(s + i * incc), before = load<lanes>(xi), other = load<lanes>(yi);
    const bool splits_sine = std::is_same_v<T, complex<float>> && side_by_side && lanes == 1;
    const auto from_y = side_by_side ? product(si, other) : product(other, si);
    const auto from_x = splits_sine ? product(conj(si), before) : product(before, conj(si));
    store(xi, multiply_add_each(c + i * incc, before, from_y));
    store(yi, multiply_add_each(c + i * incc, other, -from_x));
  };
  if (side_by_side) in_vectors<T>(n, rotate);
  else
    for (int i = 0; i < n; ++i) rotate(lane_count<1>{}, i);
}

}  // namespace

#define EXPORT_LASR(p, T, name, rows, forward)                                                         \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasr_##name(const int* m, const int* n, const real_of<T>* c, \
                                                      const real_of<T>* s, T* a, const int* lda) {     \
    lasr<rows, forward>(*m, *n, c, s, a, *lda);                                                        \
  }
#define EXPORT(p, T)                                                                                        \
  EXPORT_LASR(p, T, lvf, plane::neighbours, true)                                                           \
  EXPORT_LASR(p, T, lvb, plane::neighbours, false)                                                          \
  EXPORT_LASR(p, T, ltf, plane::with_first, true)                                                           \
  EXPORT_LASR(p, T, ltb, plane::with_first, false)                                                          \
  EXPORT_LASR(p, T, lbf, plane::with_last, true)                                                            \
  EXPORT_LASR(p, T, lbb, plane::with_last, false)                                                           \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lartv(const int* n, T* x, const int* incx, T* y, const int* incy, \
                                                const real_of<T>* c, const T* s, const int* incc) {         \
    lartv(*n, x, *incx, y, *incy, c, s, *incc);                                                             \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)

}  // namespace qbr::lapack
