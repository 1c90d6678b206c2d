// Work memory for packed panels: how large the blocks are, and where their panels lie.
#include <algorithm>

#include "blas/gemm/blocked/drivers.h"
#include "frame/core.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

constexpr uint32_t page = 4096;
// Panels start so far behind a page boundary: A and B then never compete for the same lines of a cache.
constexpr uint32_t a_offset = 1664, b_offset = 768;
constexpr uint32_t alignment = 128;

template <class I>
I round_up(I value, std::type_identity_t<I> unit) {
  return (value + unit - 1) / unit * unit;
}

char* next_page(void* p) {
  return reinterpret_cast<char*>(round_up(reinterpret_cast<uintptr_t>(p), page));
}

// Where the group that starts `offset` rows or columns into the panel has its k-th step.
char* panel_elem_addr(int32_t k, int32_t offset, const panel* p) {
  return p->ptr + (uint32_t(k) * p->group + uint32_t(offset) * round_up(p->kb, p->ku)) * p->esize;
}

// Bytes of one panel, with room for its place within a page.
uint64_t bytes_of_a(const buf_rec& r) {
  return uint64_t(r.mb) * r.kb * r.a.esize + 2 * page + a_offset;
}
uint64_t bytes_of_b(const buf_rec& r) {
  return uint64_t(r.nb) * r.kb * r.b.esize + 2 * page + b_offset;
}

// A size that 32 bits can't count is no memory.
void* obtain(uint64_t bytes) {
  return bytes > UINT32_MAX ? nullptr : core::allocate(uint32_t(bytes), alignment);
}

}  // namespace

// The element's size stands in the record, so one routine serves every precision.
QBR_EXPORT int32_t qbr_blas_avx2_dgemm_get_bufs(buf_rec* r) {
  switch (r->mode) {
    case both_panels:
      r->base = obtain(bytes_of_b(*r) + bytes_of_a(*r));
      r->b.ptr = next_page(r->base) + b_offset;
      r->a.ptr = next_page(r->b.ptr + uint32_t(r->nb) * r->kb * r->b.esize) + a_offset;
      return 0;
    case panel_a:
      r->base = obtain(bytes_of_a(*r));
      r->a.ptr = next_page(r->base) + a_offset;
      return 0;
    case panel_b:
      r->base = obtain(bytes_of_b(*r));
      r->b.ptr = next_page(r->base) + b_offset;
      return 0;
    case copies_of_b:
      r->base = obtain(bytes_of_b(*r) * r->copies + 2 * page);
      r->b.ptr = next_page(r->base);
      return 0;
    default:
      return 1;
  }
}

QBR_EXPORT void qbr_blas_avx2_dgemm_free_bufs(buf_rec* r) {
  core::deallocate(r->base);
  r->base = nullptr;
}

#define EXPORT_SAME(p)                                          \
  QBR_EXPORT int32_t qbr_blas_avx2_##p##gemm_get_bufs(buf_rec*) \
      __attribute__((alias("qbr_blas_avx2_dgemm_get_bufs")));   \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm_free_bufs(buf_rec*) __attribute__((alias("qbr_blas_avx2_dgemm_free_bufs")));
EXPORT_SAME(s)
EXPORT_SAME(c)
EXPORT_SAME(z)

namespace {

// ---- Buffers that describe themselves: a header of 32-bit words, then the panel at least a page later. Several panels
// have no header, and A and B together no such buffer. ----

bool several(const buf_rec& r) {
  return r.mode == copies_of_a || r.mode == copies_of_b;
}
bool of_a(const buf_rec& r) {
  return r.mode == panel_a || r.mode == copies_of_a;
}

uint32_t header_bufs_size(buf_rec* r) {
  if (r->mode == both_panels) r->a.ptr = r->b.ptr = nullptr;
  if (r->mode < panel_a || r->mode > copies_of_a || r->mode == both_panels) return 0;
  uint64_t panel = of_a(*r) ? bytes_of_a(*r) : bytes_of_b(*r);
  uint64_t bytes = alignment + page + (several(*r) ? panel * r->copies + page : panel);
  return uint32_t(std::min<uint64_t>(bytes, UINT32_MAX));
}

int32_t header_partition(void* memory, buf_rec* r) {
  if (r->mode < panel_a || r->mode > copies_of_a) return 1;
  char* start = reinterpret_cast<char*>(round_up(reinterpret_cast<uintptr_t>(memory), alignment));
  r->base = start;
  panel& p = of_a(*r) ? r->a : r->b;
  if (r->mode == both_panels) {
    r->a.ptr = r->b.ptr = nullptr;
  } else if (several(*r)) {
    p.ptr = next_page(start);
  } else {
    r->header = reinterpret_cast<uint32_t*>(start);
    p.ptr = next_page(start + page) + (of_a(*r) ? a_offset : b_offset);
    r->header[0] = uint32_t(p.ptr - start) / p.esize;
  }
  return 0;
}

int32_t header_get_bufs(buf_rec* r) {
  if (r->mode < panel_a || r->mode > copies_of_a) return 1;
  if (r->mode == both_panels) return r->partition(nullptr, r);
  void* memory = core::allocate(r->size(r), alignment);
  r->base = memory;
  if (!memory) return 0;
  r->partition(memory, r);
  if (!several(*r)) {
    r->header[1] = r->mb;
    r->header[2] = r->nb;
    r->header[3] = r->kb;
    r->header[10] = 0;
    r->header[11] = uint32_t(-1);
    r->header[20] = 1;
  }
  return 0;
}

// ---- Block sizes ----

template <class T>
buf_rec sized_buffers(int kb, int m, int n, int max_nb, const blk_info& blk) {
  int32_t mb = round_up(std::clamp(m, blk.mr, block_sizes<T>.max_mb), blk.mr);
  int32_t nb = round_up(std::clamp(n, blk.nr, std::max(blk.nr, max_nb)), blk.nr);
  auto part = [&](int32_t count, int32_t group) {
    return panel{nullptr, kb, count, group * kb, blk.ku, group, kb, sizeof(T), alignment, panel_elem_addr};
  };
  return {nullptr,
          nullptr,
          part(mb, blk.mr),
          part(nb, blk.nr),
          blk.kernel_class == class_packed_a ? panel_b : both_panels,
          mb,
          nb,
          kb,
          a_offset,
          page,
          b_offset,
          page,
          1,
          qbr_blas_avx2_dgemm_get_bufs,
          nullptr,
          nullptr,
          qbr_blas_avx2_dgemm_free_bufs};
}

}  // namespace

template <class T>
buf_rec initialize_buffers(const matrix_desc& a, const matrix_desc& b, const blk_info& blk) {
  int k = a.cols;
  buf_rec r =
      sized_buffers<T>(product_depth(k), a.rows, b.cols, k < shallow_depth ? shallow_nb : block_sizes<T>.max_nb, blk);
  if (blk.buffer_routines == 2) {
    r.get = header_get_bufs;
    r.size = header_bufs_size;
    r.partition = header_partition;
  }
  return r;
}

template <class T>
buf_rec trsm_initialize_buffers(side s, const matrix_desc& a, const matrix_desc& b, const blk_info& blk) {
  int k = a.cols, kb = round_up(block_depth(k, k / 2), s == side::left ? blk.mr : blk.nr);
  return sized_buffers<T>(kb, a.rows, b.cols, k < shallow_depth ? kb : block_sizes<T>.max_nb, blk);
}

#define EXPORT_BUFFERS(p, T)                                                                                  \
  template buf_rec initialize_buffers<T>(const matrix_desc&, const matrix_desc&, const blk_info&);            \
  template buf_rec trsm_initialize_buffers<T>(side, const matrix_desc&, const matrix_desc&, const blk_info&); \
  QBR_EXPORT void qbr_blas_avx2_##p##gemm_initialize_buffers(const matrix_desc* a, const matrix_desc* b,      \
                                                             const blk_info* blk, buf_rec* r) {               \
    *r = initialize_buffers<T>(*a, *b, *blk);                                                                 \
  }
QBR_FOR_EACH_ELEMENT(EXPORT_BUFFERS)

}  // namespace qbr::gemm
