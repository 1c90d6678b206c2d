// Operands that a caller of the core library packs once for many products: plain matrices by columns, with alpha
// already in them where the element type allows it.
#include "blas/elementwise.h"
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/variants/short_floats.h"
#include "frame/export.h"
#include "simd/turned_copy.h"

namespace qbr::gemm {

namespace {

// Rows and columns are padded so that no two columns start in the same place of a cache.
template <class E>
int32_t padded(int count) {
  // Both are counts of elements: for float 512 and 128, for double 256 and 64, for two-byte types
  // 1024 and 256.
  constexpr int64_t unit = 2048 / sizeof(E), gap = 512 / sizeof(E);
  // Rounds up to whole units and then adds the gap, even to a count that is already a multiple:
  // 100 floats become 512 + 128 = 640, and so do 512. The sum is done in 64 bits and capped, since
  // a count near the limit of int would overflow.
  return int32_t(std::min<int64_t>((count + unit - 1) / unit * unit + gap, INT32_MAX));
}

// Bytes with the header that the buffer's own routines write. A size beyond 32 bits is one that nobody can allocate.
template <class R>
uint32_t packed_size(const char* identifier, int m, int n, int k) {
  const bool of_a = is_letter(identifier, 'A');
  // A letter other than A or B has no size; 0 says so.
  if (!of_a && !is_letter(identifier, 'B')) return 0;
  blk_info blk = blocking<R>();
  blk.buffer_routines = 2;
  // The descriptors carry null for the data, as only the shapes matter for a size. They describe
  // untransposed operands, m by k and k by n, because that is how the packed ones lie.
  buf_rec buffer =
      initialize_buffers<R>(describe_matrix<R>("N", m, k, nullptr, m), describe_matrix<R>("N", k, n, nullptr, k), blk);
  buffer.mode = of_a ? panel_a : panel_b;
  // The padded counts replace those that the set-up chose. They have to be in place before size()
  // is called, which works from this buffer.
  buffer.mb = padded<R>(m);
  buffer.nb = padded<R>(n);
  buffer.kb = padded<R>(k);
  return buffer.size(&buffer);
}
// The same for the short types, whose header the core library writes.
template <class E>
uint32_t packed_size_of_short(const char* identifier, int m, int n, int k) {
  constexpr uint64_t header = 12416;
  // An operand is m by k or n by k here, and each side is padded. For A with m = k = 100 and
  // two-byte elements, that is 1280 * 1280 * 2 + 12416 = 3289216 bytes. Two 31-bit counts times
  // the element size still fit in 64 bits, so the cap sees the true value.
  const uint64_t elements = uint64_t(padded<E>(is_letter(identifier, 'A') ? m : n)) * padded<E>(k);
  return uint32_t(std::min<uint64_t>(elements * sizeof(E) + header, UINT32_MAX));
}

// to := value(op(from)), element by element
template <class E, class F>
void pack(const char* identifier, const char* trans, int m, int n, int k, const E* from, int from_ld, E* to, int to_ld,
          F value) {
  const bool of_a = is_letter(identifier, 'A');
  // The shape after op() has been applied: A is m by k and B is k by n, whatever the caller's
  // storage.
  const int rows = of_a ? m : k, columns = of_a ? k : n;
  // Every view but n is treated as a transposition. Conjugates need no case, since the elements
  // are real.
  if (view_of(trans) != view::n) return copy_turned(rows, columns, from, from_ld, value, to, to_ld);
  // Runs along the stored columns, so both sides are read and written contiguously. The value
  // function gets whatever width a step loads and has to accept each of them.
  for (int j = 0; j < columns; ++j)
    in_steps(rows, true, to + j * to_ld,
             [=](auto lanes, int i) { store(to + i + j * to_ld, value(load<lanes>(from + i + j * from_ld))); });
}

// alpha * x, cut to half precision
struct scaled_half {
  float alpha;
  // Alpha comes from half precision too, so the product of two 11-bit significands is exact in a
  // float. Precision is lost only on the way back to half.
  QBR_INLINE uint16_t operator()(uint16_t x) const { return half::truncate(alpha * half::widen(x)); }
  QBR_INLINE vec<uint16_t, 8> operator()(vec<uint16_t, 8> x) const { return half::truncate(alpha * half::widen(x)); }
  // Sixteen widened elements would need two 256-bit registers, so each half goes through the
  // version for eight.
  QBR_INLINE vec<uint16_t, 16> operator()(vec<uint16_t, 16> x) const {
    return join((*this)(lower_half(x)), (*this)(upper_half(x)));
  }
};

// Also serves the integer and bf16 types, whose alpha is accepted but not read: it is not in their
// packed elements and has to enter with the product. As bits are merely copied, an unsigned type
// of the right size will do for signed elements.
constexpr auto same = [](auto x) { return x; };

}  // namespace

// Alpha is captured by value, and the generic lambda multiplies single elements and vectors alike.
#define EXPORT_PACK(p, R)                                                                                              \
  QBR_EXPORT uint32_t qbr_blas_avx2_##p##gemm_pack_get_size(const char* identifier, const int* m, const int* n,        \
                                                            const int* k) {                                            \
    return packed_size<R>(identifier, *m, *n, *k);                                                                     \
  }                                                                                                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm_pack(const char* identifier, const char* trans, const int* m, const int* n, \
                                                const int* k, const R* alpha, const R* from, const int* from_ld,       \
                                                R* to, const int* to_ld) {                                             \
    pack(identifier, trans, *m, *n, *k, from, *from_ld, to, *to_ld, [alpha = *alpha](auto x) { return alpha * x; });   \
  }
QBR_FOR_EACH_REAL(EXPORT_PACK)

#define EXPORT_SHORT_SIZE(name, E)                                                                             \
  QBR_EXPORT uint32_t qbr_blas_avx2_##name##_pack_get_size(const char* identifier, const int* m, const int* n, \
                                                           const int* k) {                                     \
    return packed_size_of_short<E>(identifier, *m, *n, *k);                                                    \
  }
#define EXPORT_SHORT(name, E)                                                                                         \
  EXPORT_SHORT_SIZE(name, E)                                                                                          \
  QBR_EXPORT void qbr_blas_avx2_x##name##_pack(const char* identifier, const char* trans, const int* m, const int* n, \
                                               const int* k, const E*, const E* from, const int* from_ld, E* to,      \
                                               const int* to_ld) {                                                    \
    pack(identifier, trans, *m, *n, *k, from, *from_ld, to, *to_ld, same);                                            \
  }
EXPORT_SHORT(gemm_bf16bf16f32, uint16_t)
EXPORT_SHORT(gemm_s16s16s32, uint16_t)
EXPORT_SHORT(gemm_s8u8s32, uint8_t)
EXPORT_SHORT_SIZE(hgemm, uint16_t)
QBR_EXPORT void qbr_blas_avx2_xhgemm_pack(const char* identifier, const char* trans, const int* m, const int* n,
                                          const int* k, const uint16_t* alpha, const uint16_t* from, const int* from_ld,
                                          uint16_t* to, const int* to_ld) {
  const scaled_half value{half::widen(*alpha)};
  // A factor of 1 needs no trip through float, and plain copies keep every bit, those of a NaN
  // included.
  if (value.alpha == 1) pack(identifier, trans, *m, *n, *k, from, *from_ld, to, *to_ld, same);
  else pack(identifier, trans, *m, *n, *k, from, *from_ld, to, *to_ld, value);
}

}  // namespace qbr::gemm
