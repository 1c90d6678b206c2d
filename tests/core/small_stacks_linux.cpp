#include <gtest/gtest.h>
#include <ucontext.h>

#include "core/blas.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

#ifndef __SANITIZE_ADDRESS__  // which takes much more of a stack
ucontext_t here, there;

// Programs with thousands of threads or coroutines give them no more.
TEST(public_blas, products_take_less_than_64_kb_of_a_stack) {
  constexpr size_t size = 64 << 10, page = 4096;
  char* const stack = static_cast<char*>(map_pages(page + size));
  ASSERT_TRUE(stack);
  protect_pages(stack, page, false);
  getcontext(&there);
  there.uc_stack = {.ss_sp = stack + page, .ss_flags = 0, .ss_size = size};
  there.uc_link = &here;
  auto multiply = [] {
    const int n = 30, columns = 3;
    const double one = 1, zero = 0, a[n * n] = {1}, b[n * columns] = {2};
    double c[n * columns];
    qbr_blas_dsymm("L", "L", &n, &columns, &one, a, &n, b, &n, &zero, c, &n);
    EXPECT_EQ(c[0], 2);
  };
  multiply();  // looks for the kernels first
  makecontext(&there, multiply, 0);
  swapcontext(&here, &there);
  unmap_pages(stack, page + size);
}
#endif

}  // namespace
}  // namespace qbr::test
