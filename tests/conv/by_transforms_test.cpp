/*
 * Checks convolutions computed by transforms against plain sums and against the direct method,
 * then makes memory requests and transform calls fail one by one. Every run goes through a helper
 * that hands in fresh choices and releases the transform left there. The failure tests look at the
 * status, at the memory still held and at a marker in z.
 */
#include "conv/by_transforms.h"

#include "frame/core/transform.h"
#include "tests/conv/models.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

// With a transform for this time only.
template <class T, class W>
int run(const problem<T>& p) {
  qbr_conv_choices choices{};
  const int status = by_transforms<T, W>(p, choices);
  EXPECT_TRUE(core::release(choices.transform));
  return status;
}

template <class Types>
class sums_by_transforms : public testing::Test {};
TYPED_TEST_SUITE(sums_by_transforms, convolution_types);

TYPED_TEST(sums_by_transforms, have_the_values_of_plain_ones) {
  using T = typename TypeParam::data;
  using W = typename TypeParam::arithmetic;
  random_values random(6);
  for (int i = 0; i < 60; ++i) {
    // The limit on lengths falls as the rank grows, which keeps the slow plain sums short: at rank
    // 7 no length is above 2.
    const int rank = i % 2 ? 1 : random.between(2, 7), most = rank == 1 ? 70 : rank == 2 ? 9 : rank < 5 ? 4 : 2;
    expect_sums<W>(random_problem<T>(random, rank, most, most, true), run<T, W>);
  }
  // So many results that they are cut into tiles
  expect_sums<W>(random_problem<T>(random, 1, 20, 9000, true), run<T, W>);
  expect_sums<W>(random_problem<T>(random, 2, 3, 130, true), run<T, W>);
}

int fail(void*) {
  return 7;
}
int transforms_before_failure;
// One counter serves both directions. With 1 in it the first call returns 0, the second finds 0
// and returns 7, which has to come out as transform_failed.
int fail_later(void*, void*, ...) {
  return transforms_before_failure-- ? 0 : 7;
}

TEST(sums_by_transforms, fail_without_traces) {
  const int n = 300, nz = 599, step = 1;
  const std::vector<double> x(n, 1);
  std::vector<double> z(nz, 7);
  const int start = 0;
  const problem<double> p{true, 1, {x.data(), &n, &step}, {x.data(), &n, &step}, {z.data(), &nz, &step}, &start, &step};
  // Each round refuses a later request, until a run needs fewer requests than that and succeeds.
  for (int failing = 1;; ++failing) {
    const failing_memory memory(failing);
    const int status = run<double, double>(p);
    EXPECT_EQ(memory.held(), 0);
    if (status == done) break;
    EXPECT_EQ(status, no_memory);
    EXPECT_EQ(z[0], 7);
  }
  EXPECT_NEAR(z[n - 1], n, 1e-10);
  // The successful run has overwritten the marker. Set again, it shows at the end that none of the
  // failed transforms below wrote to z[0].
  z[0] = 7;
  for (int before : {0, 1, 2}) {  // with the first operand, with the second one or on the way back
    transforms_before_failure = before;
    const replaced forward(core::transforms::forward, fail_later), backward(core::transforms::backward, fail_later);
    EXPECT_EQ((run<double, double>(p)), transform_failed);
  }
  const replaced commit(core::transforms::commit, fail);
  EXPECT_EQ((run<double, double>(p)), transform_failed);
  EXPECT_EQ(z[0], 7);
}

TEST(sums_by_transforms, share_tiles_among_threads_that_have_memory) {
  const int nx = 40, ny = 60000, nz = nx + ny - 1, step = 1, start = 0;
  random_values random;
  std::vector<float> x(nx), y(ny), z(nz), want(nz);
  for (float& v : x) v = random.whole_value<float>();
  for (float& v : y) v = random.whole_value<float>();
  problem<float> p{true, 1, {x.data(), &nx, &step}, {y.data(), &ny, &step}, {want.data(), &nz, &step}, &start, &step};
  // A sum has at most 40 products of at most 16, so 640 at most, which float holds exactly. The
  // direct result can therefore serve as the reference.
  ASSERT_EQ((direct<float, float>(p)), done);
  p.z.lowest = z.data();
  auto is_right = [&] {
    return std::equal(z.begin(), z.end(), want.begin(), [](float a, float b) { return std::abs(a - b) < 0.01f; });
  };
  EXPECT_EQ((run<float, float>(p)), done);
  EXPECT_TRUE(is_right());

  // Two requests for the spectrum that all share, then two for each thread
  const replaced parallel(core::do_parallel, run_in_turn<3>);
  // Requests 3 and 4 belong to the first piece, which runs before the others. When it gets no
  // memory, the remaining pieces must still fill all of z.
  for (int failing : {1, 2, 3, 4}) {
    const failing_memory memory(failing);
    std::fill(z.begin(), z.end(), 7);
    EXPECT_EQ((run<float, float>(p)), failing < 3 ? no_memory : done);
    EXPECT_EQ(is_right(), failing >= 3);
    EXPECT_EQ(memory.held(), 0);
  }
}

}  // namespace
}  // namespace qbr::test
