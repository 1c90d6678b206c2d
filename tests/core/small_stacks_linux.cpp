// Programs with thousands of threads or coroutines give each of them no more than 64 KB of a stack.
#include <gtest/gtest.h>
#include <ucontext.h>

#include <algorithm>
#include <functional>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

#ifndef __SANITIZE_ADDRESS__  // which takes much more of a stack
constexpr size_t small_stack = 64 << 10;

// How much of a stack f writes to. What it looks up at its first call does not count.
size_t stack_taken_by(const std::function<void()>& f) {
  static const std::function<void()>* running;
  static ucontext_t here, there;
  f();
  running = &f;
  constexpr size_t size = 4 * small_stack;
  char* const stack = static_cast<char*>(map_pages(size));
  getcontext(&there);
  there.uc_stack = {.ss_sp = stack, .ss_flags = 0, .ss_size = size};
  there.uc_link = &here;
  makecontext(
      &there, [] { (*running)(); }, 0);
  swapcontext(&here, &there);
  const size_t untouched = std::find_if(stack, stack + size, [](char c) { return c != 0; }) - stack;
  unmap_pages(stack, size);
  return size - untouched;
}

TEST(small_stacks, are_enough_for_products) {
  const int n = 30, columns = 3;
  const double one = 1, zero = 0, a[n * n] = {1}, b[n * columns] = {2};
  double c[n * columns];
  EXPECT_LE(stack_taken_by([&] { qbr_blas_dsymm("L", "L", &n, &columns, &one, a, &n, b, &n, &zero, c, &n); }),
            small_stack);
  EXPECT_EQ(c[0], 2);
}

TEST(small_stacks, are_enough_for_products_of_integers) {
  const int n = 40, none = 0;
  const float one = 1;
  const std::vector<int16_t> a(n * n, 2);
  const int16_t no_offset = 0;
  std::vector<int> c(n * n);
  EXPECT_LE(stack_taken_by([&] {
              qbr_blas_avx2_xgemm_s16s16s32("N", "N", "F", &n, &n, &n, &one, a.data(), &n, &no_offset, a.data(), &n,
                                            &no_offset, &one, c.data(), &n, &none);
            }),
            small_stack);
  EXPECT_EQ(c[0], 320);
}

TEST(small_stacks, are_enough_for_transforms) {
  // Rows of reals take most of it, above all on the way back and where threads share them.
  const std::vector<int> shapes[] = {{1000}, {1009}, {1024}, {480, 640}, {128, 1000}};
  for (const auto& lengths : shapes)
    for (int domain : {QBR_DFT_COMPLEX, QBR_DFT_REAL}) {
      void* transform = nullptr;
      std::vector<complex<double>> x(lengths[0] * (lengths.size() > 1 ? lengths[1] : 1)), y = x;
      auto commit = [&] {
        qbr_dft_dftifreedescriptor(&transform);
        qbr_dft_dfticreatedescriptor_d_md(&transform, domain, int(lengths.size()), lengths.data());
        qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, QBR_DFT_OUT_OF_PLACE);
        qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, QBR_DFT_COMPLEX_VALUES);
        EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), QBR_DFT_DONE);
      };
      EXPECT_LE(stack_taken_by(commit), small_stack);
      for (int round = 0; round < 5; ++round) {  // other threads may be quicker to take the rows
        EXPECT_LE(stack_taken_by([&] { qbr_dft_dfticomputeforward(transform, x.data(), y.data()); }), small_stack);
        EXPECT_LE(stack_taken_by([&] { qbr_dft_dfticomputebackward(transform, y.data(), x.data()); }), small_stack);
      }
      qbr_dft_dftifreedescriptor(&transform);
    }
}
#endif

}  // namespace
}  // namespace qbr::test
