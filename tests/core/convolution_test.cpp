// A program that smoothes a picture: through the public functions, which call the kernels' module.
#include <vector>

#include "frame/records/convolution_routines.h"
#include "qbr/kernels/convolution.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_convolution, smoothes_a_picture) {
  const int weights[] = {3, 3}, picture[] = {40, 30}, result[] = {38, 28}, inside[] = {2, 2};
  const std::vector<float> w{1, 2, 1, 2, 4, 2, 1, 2, 1};
  std::vector<float> from(40 * 30), to(38 * 28);
  for (int i = 0; i < 40 * 30; ++i) from[i] = float(i % 40 + 3 * (i / 40));
  qbr_conv_task* task = nullptr;
  ASSERT_EQ(qbr_conv_newtask(&task, conv::convolution, 0, conv::quickest, conv::real, conv::single, 2, weights, picture,
                             result),
            0);
  EXPECT_EQ(qbr_conv_edittask(task, conv::start_setting, inside), 0);
  EXPECT_EQ(qbr_conv_exec(task, w.data(), nullptr, from.data(), nullptr, to.data(), nullptr), 0);
  EXPECT_EQ(qbr_conv_deletetask(&task), 0);
  for (int i = 0; i < 38 * 28; ++i)  // an even slope stays as it is
    ASSERT_EQ(to[i], 16 * (i % 38 + 1 + 3 * (i / 38 + 1))) << i;
}

TEST(public_convolution, second_names_lead_to_the_same_functions) {
  qbr_conv_task* task = nullptr;
  const int n = 1;
  EXPECT_EQ(qbr_conv_avx2_NewTask(&task, 1, 0, 0, 1, 2, 1, &n, &n, &n), 0);
  EXPECT_TRUE(task);
  EXPECT_EQ(qbr_conv_avx2_DeleteTask(&task), 0);
  EXPECT_FALSE(task);
}

}  // namespace
}  // namespace qbr::test
