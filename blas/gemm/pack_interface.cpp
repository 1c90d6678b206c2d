// Operands that a caller of the core library packs once for many products: plain matrices by columns, with alpha
// already in them.
#include "blas/gemm/drivers.h"
#include "blas/gemm/exports.h"
#include "blas/level1/level1.h"
#include "blas/turned_copy.h"

namespace qbr::gemm {

namespace {

// Rows and columns are padded so that no two columns start in the same place of a cache.
template <class R>
int32_t padded(int count) {
  constexpr int64_t unit = 2048 / sizeof(R), gap = 512 / sizeof(R);
  return int32_t(std::min<int64_t>((count + unit - 1) / unit * unit + gap, INT32_MAX));
}

// Bytes with the header that the buffer's own routines write. A size beyond 32 bits is one that nobody can allocate.
template <class R>
uint32_t packed_size(const char* identifier, int m, int n, int k) {
  const bool of_a = is_letter(identifier, 'A');
  if (!of_a && !is_letter(identifier, 'B')) return 0;
  blk_info blk = blocking<R>();
  blk.buffer_routines = 2;
  buf_rec buffer =
      initialize_buffers<R>(describe_matrix<R>("N", m, k, nullptr, m), describe_matrix<R>("N", k, n, nullptr, k), blk);
  buffer.mode = of_a ? panel_a : panel_b;
  buffer.mb = padded<R>(m);
  buffer.nb = padded<R>(n);
  buffer.kb = padded<R>(k);
  return buffer.size(&buffer);
}

template <class R>
void pack(view v, int rows, int columns, R alpha, const R* from, int from_ld, R* to, int to_ld) {
  if (v != view::n)
    return copy_turned(
        rows, columns, from, from_ld, [=](auto x) { return alpha * x; }, to, to_ld);
  for (int j = 0; j < columns; ++j)
    axpby(rows, alpha, strided<const R>(from + j * from_ld, 1), R(0), strided<R>(to + j * to_ld, 1));
}

}  // namespace

#define EXPORT_PACK(p, R)                                                                                              \
  QBR_EXPORT uint32_t qbr_blas_avx2_##p##gemm_pack_get_size(const char* identifier, const int* m, const int* n,        \
                                                            const int* k) {                                            \
    return packed_size<R>(identifier, *m, *n, *k);                                                                     \
  }                                                                                                                    \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemm_pack(const char* identifier, const char* trans, const int* m, const int* n, \
                                                const int* k, const R* alpha, const R* from, const int* from_ld,       \
                                                R* to, const int* to_ld) {                                             \
    const bool of_a = is_letter(identifier, 'A');                                                                      \
    pack(view_of(trans), of_a ? *m : *k, of_a ? *k : *n, *alpha, from, *from_ld, to, *to_ld);                          \
  }
QBR_FOR_EACH_REAL(EXPORT_PACK)

}  // namespace qbr::gemm
