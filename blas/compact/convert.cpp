// Batches of ordinary matrices, each with its own address, into compact packs and back.
//
// Nothing here knows rows or real parts: a line of a matrix (a column, or a row of a row-major one) is `length`
// numbers, and number q of `width` such lines stands together in the pack. Numbers move as integers, which keep every
// bit.
#include "blas/compact/pack.h"
#include "frame/export.h"

namespace qbr::compact {
namespace {

struct shape {
  int lines, length;
  int ld, ld_pack;  // numbers from one line to the next: in a matrix, in a pack for each of its lanes
};

enum class direction { to_pack, to_matrices };

template <direction D, class I, class T>
QBR_INLINE void move(const T* matrix, I* pack) {
  if constexpr (D == direction::to_pack) store(pack, load<1>((const I*)matrix));
  else store((I*)matrix, load<1>(pack));
}

// A full pack, in squares: Side numbers of as many lines, or of twice as many, in the halves of the vectors. A square
// of eight floats would need more registers than there are.
template <direction D, int Width, class I, class T>
void convert_pack(shape s, const T* const* matrices, I* pack) {
  for (int j = 0; j < s.lines; ++j) {
    I* to = pack + j * s.ld_pack * Width;
    auto squares = [=]<int Side, int Lanes>(int q) QBR_ALWAYS_INLINE {
      for (; s.length - q >= Side; q += Side)
        for (int lane = 0; lane < Width; lane += Lanes) {
          auto line = [=](int l) QBR_ALWAYS_INLINE { return (I*)matrices[lane + l] + j * s.ld + q; };
          vec<I, Lanes> v[Side];
#pragma GCC unroll 4
          for (int r = 0; r < Side; ++r)
            if constexpr (D == direction::to_matrices) v[r] = load<Lanes>(to + (q + r) * Width + lane);
            else if constexpr (Lanes == Side) v[r] = load<Side>(line(r));
            else v[r] = join(load<Side>(line(r)), load<Side>(line(Side + r)));
          transpose(v);
#pragma GCC unroll 4
          for (int r = 0; r < Side; ++r)
            if constexpr (D == direction::to_pack) store(to + (q + r) * Width + lane, v[r]);
            else if constexpr (Lanes == Side) store(line(r), v[r]);
            else store(line(r), lower_half(v[r]));
          if constexpr (D == direction::to_matrices && Lanes > Side)  // of equal addresses the last one counts
#pragma GCC unroll 4
            for (int r = 0; r < Side; ++r) store(line(Side + r), upper_half(v[r]));
        }
      return q;
    };
    constexpr int small = 16 / sizeof(I);
    int q = 0;
    if constexpr (Width > small) q = squares.template operator()<4, 2 * small>(q);
    if constexpr (Width == small || small < 4) q = squares.template operator()<small, small>(q);
    for (; q < s.length; ++q)
      for (int lane = 0; lane < Width; ++lane) move<D>((const I*)matrices[lane] + j * s.ld + q, to + q * Width + lane);
  }
}

// The last pack of a batch that does not fill it. The lanes without a matrix get the identity.
template <direction D, class I, class T>
void convert_part(shape s, int width, int matrices_left, const T* const* matrices, I* pack) {
  constexpr int parts = is_complex<T> ? 2 : 1;
  const real_of<T> identity[] = {0, 1};
  for (int j = 0; j < s.lines; ++j)
    for (int q = 0; q < s.length; ++q) {
      I* to = pack + (j * s.ld_pack + q) * width;
      for (int l = 0; l < matrices_left; ++l) move<D>((const I*)matrices[l] + j * s.ld + q, to + l);
      if (D == direction::to_pack)
        for (int l = matrices_left; l < width; ++l) move<D>(&identity[q == parts * j], to + l);
    }
}

template <direction D, class T>
void convert(int layout, int rows, int columns, const T* const* matrices, int lda, const real_of<T>* ap, int ldap,
             int format, int nm) {
  using I = scalar_of<mask_of<real_of<T>>>;
  constexpr int parts = is_complex<T> ? 2 : 1;
  if (layout != column_major) std::swap(rows, columns);
  int width = pack_width<T>(format);
  if (!width || nm <= 0 || rows <= 0 || columns <= 0 || lda < rows || ldap < rows) return;
  shape s{columns, parts * rows, parts * lda, parts * ldap};
  I* pack = (I*)ap;
  // Without gaps between them, all lines are one.
  const bool gaps = s.ld > s.length || s.ld_pack > s.length;
  const shape full = gaps ? s : shape{1, s.lines * s.length, 0, 0};
  for (; nm >= width; nm -= width) {
    if (format == format_128) convert_pack<D, 16 / sizeof(I)>(full, matrices, pack);
    else if (format == format_256) convert_pack<D, 32 / sizeof(I)>(full, matrices, pack);
    else convert_pack<D, 64 / sizeof(I)>(full, matrices, pack);
    matrices += width;
    pack += s.lines * s.ld_pack * width;
  }
  if (nm) convert_part<D>(s, width, nm, matrices, pack);
}

#define EXPORT_CONVERSION(p, T)                                                                                     \
  QBR_EXPORT void qbr_blas_avx2_x##p##gepack_compact(int layout, int rows, int columns, const T* const* a, int lda, \
                                                     real_of<T>* ap, int ldap, int format, int nm) {                \
    convert<direction::to_pack>(layout, rows, columns, a, lda, ap, ldap, format, nm);                               \
  }                                                                                                                 \
  QBR_EXPORT void qbr_blas_avx2_x##p##geunpack_compact(int layout, int rows, int columns, T* const* a, int lda,     \
                                                       const real_of<T>* ap, int ldap, int format, int nm) {        \
    convert<direction::to_matrices>(layout, rows, columns, (const T* const*)a, lda, ap, ldap, format, nm);          \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_CONVERSION)

}  // namespace
}  // namespace qbr::compact
