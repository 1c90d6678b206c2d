/*
 * Checks how the buffer records for packed panels are filled in, sized, allocated and freed.
 * gemm_initialize_buffers derives the block sizes from the operands, after which size, get and
 * release work from the record alone, guided by its mode. The tests put their own allocator in
 * place of core::allocate to see the number of bytes asked for, or to notice that it is called at
 * all.
 */
#include <gtest/gtest.h>

#include "blas/gemm/blocked/drivers.h"
#include "frame/public.h"
#include "tests/support/core_replacement.h"
#include "tests/support/exports.h"

namespace qbr::test {

using namespace gemm;

#define DECLARE(p, T)                                                                                                 \
  extern "C" void qbr_blas_avx2_##p##gemm_initialize_buffers(const matrix_desc*, const matrix_desc*, const blk_info*, \
                                                             buf_rec*);
QBR_FOR_EACH_ELEMENT(DECLARE)

namespace {

QBR_BY_ELEMENT(initialize, qbr_blas_avx2_, gemm_initialize_buffers)

// Sizes for C (m x n) += A (m x k) * B (k x n).
template <class T>
buf_rec sized(int m, int n, int k, blk_info blk = blocking<T>()) {
  // The operands have sizes but no data, so a routine that touched an element here would read
  // through null.
  const matrix_desc a = describe_matrix<T>(nullptr, m, k, nullptr, m),
                    b = describe_matrix<T>(nullptr, k, n, nullptr, k);
  buf_rec r;
  initialize<T>(&a, &b, &blk, &r);
  return r;
}

TEST(WorkBuffer, block_sizes) {
  // Depths of 257 and 383 are split into halves rounded up, 129 and 192, while 256 stays whole.
  for (auto [k, kb] : {std::pair{100, 128}, {256, 256}, {257, 129}, {383, 192}, {384, 192}})
    EXPECT_EQ(sized<double>(500, 500, k).kb, kb);
  EXPECT_EQ(sized<double>(5, 1, 50).mb, 12);
  // The upper limits are 417 times 12, 24, 12 and 6 rows for the four types. Small sizes are
  // rounded up, as the 5 rows above become 12.
  EXPECT_EQ(sized<double>(6000, 500, 50).mb, 5004);
  EXPECT_EQ(sized<float>(20000, 500, 50).mb, 10008);
  EXPECT_EQ(sized<complex<float>>(6000, 500, 50).mb, 5004);
  EXPECT_EQ(sized<complex<double>>(6000, 500, 50).mb, 2502);
  EXPECT_EQ(sized<double>(500, 500, 10).nb, 24);
  EXPECT_EQ(sized<float>(500, 500, 50).nb, 384);

  auto solve = [](side s, int order) {
    auto a = describe_matrix<double>(nullptr, order, order, nullptr, order);
    return trsm_initialize_buffers<double>(s, a, a, blocking<double>());
  };
  // Half of 300 is 150, and the next multiple of 12 is 156.
  EXPECT_EQ(solve(side::left, 300).kb, 156);
  EXPECT_EQ(solve(side::right, 257).kb, 128);
  EXPECT_EQ(solve(side::left, 40).nb, 40);
}

// Carries the size out of count_bytes, which then reports that there is no memory.
uint32_t asked;
void* count_bytes(uint32_t bytes, uint32_t) {
  asked = bytes;
  return nullptr;
}

TEST(WorkBuffer, places_panels_within_their_pages) {
  buf_rec r = sized<double>(1000, 1000, 1000);
  {
    replaced allocate(core::allocate, count_bytes);
    r.get(&r);
    // The panels take 1008 * 192 * 8 + 192 * 192 * 8 = 1843200 bytes; the other 18816 leave room
    // to place them within their pages.
    EXPECT_EQ(asked, 1862016u);
    EXPECT_EQ(r.base, nullptr);
  }
  auto address = [](const panel& p) { return reinterpret_cast<uintptr_t>(p.ptr); };
  for (const char* type : {"s", "d", "c", "z"}) {  // all serve records of any type
    const std::string name = std::string("qbr_blas_avx2_") + type + "gemm_";
    failing_memory memory(0);
    find_kernel<int32_t(buf_rec*)>(name + "get_bufs")(&r);
    EXPECT_EQ(address(r.b) % 4096, 768u);
    EXPECT_EQ(address(r.a) % 4096, 1664u);
    EXPECT_GE(address(r.a), address(r.b) + 192 * 192 * 8);
    // 24 rows of depth 192 with 8 bytes to a number make 36864 bytes.
    EXPECT_EQ(r.a.addr(0, 24, &r.a) - r.a.ptr, 36864);
    find_kernel<void(buf_rec*)>(name + "free_bufs")(&r);
    EXPECT_EQ(r.base, nullptr);
    EXPECT_EQ(memory.held(), 0);
  }
}

TEST(WorkBuffer, a_size_beyond_the_address_space_is_no_memory) {
  replaced allocate(core::allocate, [](uint32_t, uint32_t) -> void* {
    ADD_FAILURE() << "asked for too little";
    return nullptr;
  });
  buf_rec r = sized<double>(1000, 1000, 1000);
  r.mode = panel_a;
  r.mb = 4194312;
  r.get(&r);
  EXPECT_EQ(r.base, nullptr);
}

TEST(WorkBuffer, with_a_header) {
  blk_info blk = blocking<double>();
  blk.buffer_routines = 2;
  buf_rec r = sized<double>(1000, 1000, 1000, blk);
  r.copies = 3;
  // Bytes of one panel without padding: 1000 rows are rounded up to 1008, and the depth is 192.
  constexpr uint32_t a = 1008 * 192 * 8, b = 192 * 192 * 8;
  struct {
    int32_t mode;
    uint32_t bytes, place;  // of the panel in its page
  } cases[] = {{panel_a, a + 14080, 1664},
               {panel_b, b + 13184, 768},
               {copies_of_a, 3 * (a + 9856) + 8320, 0},
               {copies_of_b, 3 * (b + 8960) + 8320, 0}};
  for (auto c : cases) {
    r.mode = c.mode;
    // The header of the case before has been released, so its pointer must not reach the next one.
    r.header = nullptr;
    EXPECT_EQ(r.size(&r), c.bytes);
    failing_memory memory(0);
    EXPECT_EQ(r.get(&r), 0);
    const char* panel = c.mode == panel_a || c.mode == copies_of_a ? r.a.ptr : r.b.ptr;
    EXPECT_EQ(reinterpret_cast<uintptr_t>(panel) % 4096, c.place);
    if (c.place) {
      // The first word of the header gives the distance to the panel in units of 8 bytes.
      EXPECT_EQ(panel, reinterpret_cast<char*>(r.header) + r.header[0] * 8);
      EXPECT_EQ(r.header[1], 1008u);
      EXPECT_EQ(r.header[3], 192u);
    }
    r.release(&r);
    EXPECT_EQ(memory.held(), 0);
  }
  // There is none for both panels: who asks for its size, or for it, has none of the old ones left.
  r.mode = both_panels;
  // Copied while r is still as the last case left it, so that size and get each start from old
  // pointers.
  buf_rec only_sized = r;
  EXPECT_EQ(only_sized.size(&only_sized), 0u);
  EXPECT_EQ(r.get(&r), 0);
  for (const buf_rec& x : {only_sized, r}) EXPECT_TRUE(!x.a.ptr && !x.b.ptr);
}

}  // namespace
}  // namespace qbr::test
