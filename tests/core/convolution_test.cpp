// A program that smoothes a picture: through the public functions, which call the kernels' module.
#include <vector>

#include "frame/records/convolution_routines.h"
#include "qbr/kernels/convolution.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_convolution, smoothes_a_picture) {
  // Only places where the weights lie wholly inside the picture are wanted: 40 - 3 + 1 = 38 and 30
  // - 3 + 1 = 28.
  const int weights[] = {3, 3}, picture[] = {40, 30}, result[] = {38, 28}, inside[] = {2, 2};
  const std::vector<float> w{1, 2, 1, 2, 4, 2, 1, 2, 1};
  std::vector<float> from(40 * 30), to(38 * 28);
  // The first dimension runs fastest: a row has 40 numbers, rising by 1 along it and by 3 from row
  // to row.
  for (int i = 0; i < 40 * 30; ++i) from[i] = float(i % 40 + 3 * (i / 40));
  qbr_conv_task* task = nullptr;
  ASSERT_EQ(qbr_conv_newtask(&task, conv::convolution, 0, conv::quickest, conv::real, conv::single, 2, weights, picture,
                             result),
            0);
  // The full result begins where a single weight touches the picture. Skipping 2 in each dimension
  // leads to the first place with full overlap.
  EXPECT_EQ(qbr_conv_edittask(task, conv::start_setting, inside), 0);
  EXPECT_EQ(qbr_conv_exec(task, w.data(), nullptr, from.data(), nullptr, to.data(), nullptr), 0);
  EXPECT_EQ(qbr_conv_deletetask(&task), 0);
  // The weights add up to 16, and the middle of the window lies one row and one column further on.
  // At i = 0 that is 16 * (1 + 3) = 64. Such small integers are exact in a float.
  for (int i = 0; i < 38 * 28; ++i)  // an even slope stays as it is
    ASSERT_EQ(to[i], 16 * (i % 38 + 1 + 3 * (i / 38 + 1))) << i;
}

// Public names, and the kernel module's second ones for the same functions
constexpr struct {
  // The types are taken from the public functions, so the second row compiles only if the kernel
  // module's functions have the same signatures.
  decltype(&qbr_conv_newtask) create;
  decltype(&qbr_conv_newtaskx) create_with_x;
  decltype(&qbr_conv_edittask) edit;
  decltype(&qbr_conv_copytask) copy;
  decltype(&qbr_conv_exec) run;
  decltype(&qbr_conv_execx) run_with_x;
  decltype(&qbr_conv_deletetask) remove;
} names[] = {{qbr_conv_newtask, qbr_conv_newtaskx, qbr_conv_edittask, qbr_conv_copytask, qbr_conv_exec, qbr_conv_execx,
              qbr_conv_deletetask},
             {qbr_conv_avx2_NewTask, qbr_conv_avx2_NewTaskX, qbr_conv_avx2_EditTask, qbr_conv_avx2_CopyTask,
              qbr_conv_avx2_Exec, qbr_conv_avx2_ExecX, qbr_conv_avx2_DeleteTask}};

TEST(public_convolution, copies_of_a_task_share_its_x) {
  const int nx = 2, ny = 3, nz = 2, start = 1;
  const double x[] = {1, 2}, y[] = {1, 10, 100};
  for (auto& f : names) {
    qbr_conv_task *plain = nullptr, *fixed = nullptr, *copy = nullptr;
    double z[3][2] = {};
    EXPECT_EQ(f.create(&plain, conv::convolution, 0, 0, conv::real, conv::twice, 1, &nx, &ny, &nz), 0);
    EXPECT_EQ(f.create_with_x(&fixed, conv::convolution, 0, 0, conv::real, conv::twice, 1, &nx, &ny, &nz, x, nullptr),
              0);
    // The start is set before copying, so the copy has to take it over along with x.
    for (auto* task : {plain, fixed}) EXPECT_EQ(f.edit(task, conv::start_setting, &start), 0);
    EXPECT_EQ(f.copy(&copy, fixed), 0);
    EXPECT_EQ(f.run(plain, x, nullptr, y, nullptr, z[0], nullptr), 0);
    EXPECT_EQ(f.run_with_x(fixed, y, nullptr, z[1], nullptr), 0);
    EXPECT_EQ(f.run_with_x(copy, y, nullptr, z[2], nullptr), 0);
    // The full result is 1, 12, 120, 200, as 10 + 2 = 12 and 100 + 20 = 120. Starting at 1 with
    // two results leaves the middle pair.
    for (auto& result : z) EXPECT_EQ(std::vector<double>(result, result + 2), (std::vector<double>{12, 120}));
    // The copy is removed after the task it was made from, and each removal must clear the
    // caller's pointer.
    for (auto** task : {&plain, &fixed, &copy}) {
      EXPECT_EQ(f.remove(task), 0);
      EXPECT_FALSE(*task);
    }
  }
}

}  // namespace
}  // namespace qbr::test
