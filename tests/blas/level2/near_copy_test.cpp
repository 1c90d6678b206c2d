#include "blas/level2/near_copy.h"

#include "tests/support/core_replacement.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// 16 elements that lie 4096 bytes apart stay where they are, more of them are copied if there is memory.
TEST(NearCopy, changes_reach_the_vector) {
  constexpr int step = -512;
  for (int n : {16, 17})
    for (int failing : {0, 1}) {
      guarded<double> all((n - 1) * -step + 1, 1);
      const strided<double> original(all.data(), n, step);
      strided<double> x = original;
      failing_memory memory(failing);
      {
        const level2::near_copy of_x(n, x);
        const bool copied = n > 16 && !failing;
        EXPECT_EQ(x.first != original.first, copied);
        EXPECT_EQ(memory.held(), copied);
        for (int i = 0; i < n; ++i) x[i] += i;
      }
      EXPECT_EQ(memory.held(), 0);
      for (int i = 0; i < n; ++i) EXPECT_EQ(original[i], i + 1) << n << ' ' << failing;
    }
}

}  // namespace
}  // namespace qbr::test
