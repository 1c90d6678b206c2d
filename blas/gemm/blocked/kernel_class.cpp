// The register block of each kernel class.
#include "blas/gemm/blocked/drivers.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// Rounds up to whole cache lines of 64 bytes. For double a line has 8 elements: 12 become (12 + 7)
// / 8 * 8 = 16, and 1 becomes 8.
template <class T>
constexpr int32_t whole_lines(int32_t elements) {
  constexpr int32_t line = 64 / sizeof(T);
  return (elements + line - 1) / line * line;
}

// Makes the record fit its class. Returns 1 when the register block did already.
template <class T>
int32_t adjust(blk_info* blk) {
  constexpr sizes_of_type numbers = block_sizes<T>;
  bool unpacked = blk->kernel_class == class_unpacked;
  int32_t mr = unpacked ? numbers.unpacked_mr : numbers.mr, nr = unpacked ? numbers.unpacked_nr : numbers.nr;
  // Must be compared before the assignments below overwrite the old register block. A record fresh
  // from `unadjusted` has the packed sizes, so it can fail the test only for the unpacked class.
  bool fitted = blk->mr == mr && blk->nr == nr && blk->ku == 1;
  blk->mr = mr;
  blk->nr = nr;
  blk->ku = 1;
  blk->mr_lines = whole_lines<T>(mr);
  blk->nr_lines = whole_lines<T>(nr);
  blk->ku_lines = whole_lines<T>(1);
  // The unpacked class forces its mode, whereas the defaults below replace only zeros, so that a
  // mode, class or loop order chosen by the caller stays.
  if (unpacked) blk->mode = 4;
  if (blk->mode == 0) blk->mode = 2;
  if (blk->kernel_class == 0) blk->kernel_class = class_general;
  if (blk->loop_order == 0) blk->loop_order = order_mkn;
  return fitted;
}

// Starts a record with the register block of the packed kernels and with `adjust` as its own
// routine, which initialize_kernel_info calls through the record. Until `adjust` has run, the
// counts rounded to cache lines are zero and a register block for the unpacked class is not in
// place.
template <class T>
blk_info unadjusted(int32_t kernel_class) {
  constexpr sizes_of_type numbers = block_sizes<T>;
  return {0, kernel_class, 0, 0, {}, numbers.mr, numbers.nr, 1, 0, 0, 0, numbers.vector_length, adjust<T>};
}

}  // namespace

template <class T>
blk_info blocking(int32_t kernel_class) {
  blk_info blk = unadjusted<T>(kernel_class);
  // The result only tells whether the register block fitted before, which doesn't matter for a
  // record made here.
  adjust<T>(&blk);
  return blk;
}

// The core library says in word 19 of a record of its own what kind of work it has.
#define EXPORT_BLOCKING(p, T)                                                                                  \
  template blk_info blocking<T>(int32_t);                                                                      \
  QBR_EXPORT int32_t qbr_blas_avx2_##p##gemm_map_thread_to_kernel(const int32_t* core_record, blk_info* blk) { \
    constexpr int32_t classes[] = {class_general,     class_packed_a, class_general,                           \
                                   class_general_too, class_general,  class_unpacked};                         \
    int32_t kind = core_record[19];                                                                            \
    *blk = unadjusted<T>(kind < 0 || kind > 5 ? class_general : classes[kind]);                                \
    return adjust<T>(blk);                                                                                     \
  }                                                                                                            \
  QBR_EXPORT int32_t qbr_blas_avx2_##p##gemm_api_support() {                                                   \
    return interface_level;                                                                                    \
  }
// In the export that maps a kind of work to a class, kinds 0 to 5 index the table: 1 gives
// class_packed_a, 5 class_unpacked, and a kind outside, such as 7 or -1, class_general. The caller
// gets the 0 or 1 of `adjust`, so 0 is no error: it says that the register block had to be
// changed.
QBR_FOR_EACH_ELEMENT(EXPORT_BLOCKING)

#define EXPORT_VERSION(kernels, version)                           \
  QBR_EXPORT int32_t qbr_blas_avx2_get_##kernels##_api_version() { \
    return version;                                                \
  }
EXPORT_VERSION(kernel, 2)
EXPORT_VERSION(bkernel, 1)
EXPORT_VERSION(hkernel, 1)
EXPORT_VERSION(ikernel, 1)

}  // namespace qbr::gemm
