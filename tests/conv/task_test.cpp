/*
 * Drives convolution tasks through their C functions: create, change settings, execute, copy and
 * delete. A small wrapper owns a record for most tests, while others call the functions directly
 * to reach more dimensions, a fixed x or failures. Results are compared with written-out numbers,
 * with plain sums or with a second run. The later tests cover the choice between the two methods,
 * errors that stay with a task, memory that runs out and data attached by the caller.
 */
#include "frame/records/convolution.h"

#include <vector>

#include "frame/core.h"
#include "frame/records/convolution_routines.h"
#include "qbr/kernels/convolution.h"
#include "tests/conv/models.h"
#include "tests/support/core_replacement.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using namespace conv;

// One dimension of doubles
class task {
 public:
  // Each array holds two lengths, so rank may be 2 at most, and the second dimension then has
  // length 1.
  task(int kind, int nx, int ny, int nz, int mode = directly, int rank = 1) {
    const int x[] = {nx, 1}, y[] = {ny, 1}, z[] = {nz, 1};
    // Creation succeeds even with lengths or ranks that make no sense. Such errors come out when
    // the task is run, which say_what_is_wrong relies on.
    EXPECT_EQ(qbr_conv_avx2_newtask(&record_, kind, 0, mode, real, twice, rank, x, y, z), done);
  }
  // Two owners of one record would delete it twice.
  task(const task&) = delete;
  ~task() { EXPECT_EQ(qbr_conv_avx2_deletetask(&record_), done); }
  operator qbr_conv_task*() const { return record_; }
  // Hands over a single int, which is enough for start and decimation in one dimension only.
  int set(int setting, int value) const { return qbr_conv_avx2_edittask(record_, setting, &value); }
  // Both operands get the same strides. Null strides, which z gets here each time, mean elements
  // without gaps.
  int run(const double* x, const double* y, double* z, const int* strides = nullptr) const {
    return qbr_conv_avx2_exec(record_, x, strides, y, strides, z, nullptr);
  }

 private:
  qbr_conv_task* record_ = nullptr;
};

// Powers of ten keep the terms of a sum apart in its digits: 123 is 1 * 100 + 2 * 10 + 3 * 1.
const double x[] = {1, 2, 3}, y[] = {1, 10, 100, 1000};

TEST(convolution_tasks, have_defaults_and_settings) {
  double z[6];
  // With no start set, a convolution begins at lag 0 and a correlation at 1 - nx, here -2, where
  // only x[2] meets y[0] and gives 3.
  const task convolve(convolution, 3, 4, 6), correlate(correlation, 3, 4, 6);
  EXPECT_EQ(convolve.run(x, y, z), done);
  EXPECT_SAME_VALUES((std::vector<double>{1, 12, 123, 1230, 2300, 3000}), std::vector<double>(z, z + 6));
  EXPECT_EQ(correlate.run(x, y, z), done);
  EXPECT_SAME_VALUES((std::vector<double>{3, 32, 321, 3210, 2100, 1000}), std::vector<double>(z, z + 6));

  const task some(correlation, 3, 4, 2);
  EXPECT_EQ(some.set(start_setting, -1), done);
  // The two results then have lags -1 and 2: 2 * 1 + 3 * 10 = 32 and 1 * 100 + 2 * 1000 = 2100.
  EXPECT_EQ(some.set(decimation_setting, 3), done);
  qbr_conv_task* copy = nullptr;
  ASSERT_EQ(qbr_conv_avx2_copytask(&copy, some), done);
  EXPECT_EQ(some.set(start_setting, 0), done);  // the copy has its own
  EXPECT_EQ(qbr_conv_avx2_exec(copy, x, nullptr, y, nullptr, z, nullptr), done);
  EXPECT_EQ(z[0], 32);
  EXPECT_EQ(z[1], 2100);
  EXPECT_EQ(qbr_conv_avx2_deletetask(&copy), done);
  EXPECT_FALSE(copy);
}

template <class Types>
class typed_convolution_tasks : public testing::Test {};
TYPED_TEST_SUITE(typed_convolution_tasks, convolution_types);

TYPED_TEST(typed_convolution_tasks, have_the_values_of_plain_sums) {
  using T = typename TypeParam::data;
  using W = typename TypeParam::arithmetic;
  // The size of one real part decides, so complex<float> counts as single.
  auto precision_of = [](auto element) { return sizeof(real_of<decltype(element)>) == 4 ? single : twice; };
  const int arithmetic = precision_of(W{});
  random_values random;
  for (int mode : {quickest, directly, with_transforms})
    for (int rank : {1, 2, 3})
      for (int most : {4, rank == 1 ? 700 : 15})
        expect_sums<W>(random_problem<T>(random, rank, most, most, true), [=](const problem<T>& p) {
          qbr_conv_task* t = nullptr;
          EXPECT_EQ(qbr_conv_avx2_newtask(&t, p.convolution ? convolution : correlation, 0, mode,
                                          is_complex<T> ? complex_numbers : real, precision_of(T{}), rank, p.x.length,
                                          p.y.length, p.z.length),
                    done);
          qbr_conv_avx2_edittask(t, start_setting, p.start);
          qbr_conv_avx2_edittask(t, decimation_setting, p.decimation);
          qbr_conv_avx2_edittask(t, arithmetic_setting, &arithmetic);
          // Addresses are those of the lowest element, also where strides are negative.
          const int status =
              qbr_conv_avx2_exec(t, p.x.lowest, p.x.stride, p.y.lowest, p.y.stride, p.z.lowest, p.z.stride);
          EXPECT_EQ(qbr_conv_avx2_deletetask(&t), done);
          return status;
        });
}

TEST(convolution_tasks, keep_a_fixed_x) {
  const int nx = 3, ny = 4, nz = 6, backwards = -1;
  qbr_conv_task* fixed = nullptr;
  // The record keeps x together with its stride, so execx takes only y and z. Read backwards, x is
  // 3, 2, 1, which turns the convolution into the correlation of the first test with the same six
  // numbers.
  ASSERT_EQ(qbr_conv_avx2_newtaskx(&fixed, convolution, 0, quickest, real, twice, 1, &nx, &ny, &nz, x, &backwards),
            done);
  double z[6];
  EXPECT_EQ(qbr_conv_avx2_execx(fixed, y, nullptr, z, nullptr), done);
  EXPECT_SAME_VALUES((std::vector<double>{3, 32, 321, 3210, 2100, 1000}), std::vector<double>(z, z + 6));
  EXPECT_EQ(qbr_conv_avx2_deletetask(&fixed), done);
}

TEST(convolution_tasks, may_write_onto_an_operand) {
  const int weights[] = {5, 5}, picture[] = {300, 300}, inside[] = {2, 2};
  random_values random;
  std::vector<double> w(25), apart(300 * 300), there(300 * 300);
  for (int mode : {quickest, directly, with_transforms}) {
    // The previous round has written its results into there, so both arrays are filled again for
    // each mode.
    for (double& v : w) v = random.real_value<double>();
    for (double& v : there) v = random.real_value<double>();
    qbr_conv_task* t = nullptr;
    ASSERT_EQ(qbr_conv_avx2_newtask(&t, convolution, 0, mode, real, twice, 2, weights, picture, picture), done);
    // With start 2 in both dimensions the 5 by 5 weights are centred, and a result needs elements
    // up to two places before and after its own. Results written onto the picture must therefore
    // not reach elements that are still to be read.
    EXPECT_EQ(qbr_conv_avx2_edittask(t, start_setting, inside), done);
    EXPECT_EQ(qbr_conv_avx2_exec(t, w.data(), nullptr, there.data(), nullptr, apart.data(), nullptr), done);
    // This run must come second, because it destroys the operand that the first one reads.
    EXPECT_EQ(qbr_conv_avx2_exec(t, w.data(), nullptr, there.data(), nullptr, there.data(), nullptr), done);
    EXPECT_EQ(qbr_conv_avx2_deletetask(&t), done);
    EXPECT_EQ(there, apart);
  }
}

TEST(convolution_tasks, keep_a_transform_until_a_setting_changes) {
  const std::vector<double> ones(600, 1);
  std::vector<double> z(300);
  const task t(convolution, 600, 600, 300, with_transforms);
  // At lag 0 one pair of ones meets, and at lag 450 there are 451 pairs. The second run repeats
  // the first with nothing changed, and the third must notice the new start.
  for (double want : {1, 1, 451}) {
    if (want > 1) {
      EXPECT_EQ(t.set(start_setting, 450), done);
    }
    EXPECT_EQ(t.run(ones.data(), ones.data(), z.data()), done);
    EXPECT_NEAR(z[0], want, 1e-9);
    // A copy is made and deleted after each run, which must leave the original able to run again.
    qbr_conv_task* copy = nullptr;
    EXPECT_EQ(qbr_conv_avx2_copytask(&copy, t), done);
    EXPECT_EQ(qbr_conv_avx2_deletetask(&copy), done);
  }
}

// Transforms spread an infinity to the results beside it. Short lines never go that way.
TEST(convolution_tasks, take_the_method_that_is_set_or_quicker) {
  const std::vector<double> x(600, 1);
  std::vector<double> y(600, 1), z(1199);
  y[1] = INFINITY;
  // The pairs on both sides of a limit fix where the choice changes: 63 and 64 elements against
  // 600, then 422 and 423 against 90. Even with_transforms falls back to direct sums below it.
  const struct {
    int mode, nx, ny;
    bool by_transforms;
  } cases[] = {{quickest, 100, 600, false},       {quickest, 600, 600, true},       {directly, 600, 600, false},
               {with_transforms, 63, 600, false}, {with_transforms, 64, 600, true}, {with_transforms, 90, 422, false},
               {with_transforms, 90, 423, true}};
  for (auto& c : cases) {
    // The task starts with the opposite mode, so the expected method is taken only if the setting
    // has an effect.
    const task t(convolution, c.nx, c.ny, c.nx + c.ny - 1, c.by_transforms ? directly : with_transforms);
    EXPECT_EQ(t.set(mode_setting, c.mode), done);
    EXPECT_EQ(t.run(x.data(), y.data(), z.data()), done);
    // Result 0 is x[0] * y[0] = 1 and does not involve the infinity in y[1], so a direct sum
    // leaves it exactly 1.
    EXPECT_EQ(z[0] == 1, !c.by_transforms) << c.mode << ' ' << c.nx << ' ' << c.ny;
  }
}

// Transforms would spread it.
TEST(convolution_tasks, keep_an_infinity_in_a_line_to_its_results) {
  const std::vector<double> weights(60, 1);
  std::vector<double> line(5000, 1), z(5059), want(5059, 60);
  line[2000] = INFINITY;
  // Element 2000 of the line enters results 2000 to 2059 and no others.
  std::fill_n(want.begin() + 2000, 60, INFINITY);
  // At both ends the weights overlap the line only in part, so the sums climb from 1 to 59 and
  // fall again in the same way.
  for (int i = 0; i < 59; ++i) want[i] = want[5058 - i] = i + 1;
  EXPECT_EQ(task(convolution, 60, 5000, 5059, with_transforms).run(weights.data(), line.data(), z.data()), done);
  EXPECT_EQ(z, want);
}

TEST(convolution_tasks, say_what_is_wrong) {
  double z[6] = {7};
  const struct {
    int kind, nx, ny, nz, start, decimation;
    const double *x, *y;
    double* z;
    int status;
  } cases[] = {
      {convolution, 0, 0, 6, 0, 1, nullptr, y, z, no_x},
      {convolution, 0, 0, 6, 0, 1, x, nullptr, z, wrong_x_length},  // lengths of one dimension come between addresses
      {convolution, 3, 4, 0, 0, 1, x, y, nullptr, no_z},
      {convolution, 3, 4, 0, 0, 1, x, y, z, wrong_z_length},
      {convolution, 3, 4, 6, -1, 1, x, y, z, wrong_start},
      {correlation, 3, 4, 1, -3, 1, x, y, z, wrong_start},
      {correlation, 3, 4, 1, 4, 0, x, y, z, wrong_start},
      {convolution, 3, 4, 6, 0, 0, x, y, z, wrong_end},
      {convolution, 3, 4, 6, 1, 1, x, y, z, wrong_end},
      {convolution, 3, 4, 2, 0, 2147483647, x, y, z, wrong_end},
  };
  for (const auto& c : cases) {
    const task t(c.kind, c.nx, c.ny, c.nz);
    t.set(start_setting, c.start), t.set(decimation_setting, c.decimation);
    EXPECT_EQ(t.run(c.x, c.y, c.z), c.status);
    // The arguments are now right, yet the first error is returned again, as it also is by a later
    // setting and by a copy.
    EXPECT_EQ(t.run(x, y, z), c.status) << "a failed task stays so";
    EXPECT_EQ(t.set(start_setting, 0), c.status);
    qbr_conv_task* copy = nullptr;
    EXPECT_EQ(qbr_conv_avx2_copytask(&copy, t), c.status);
  }
  // No failed run has written to z.
  EXPECT_EQ(z[0], 7);

  const task single_sums(convolution, 3, 4, 6), grid(convolution, 3, 4, 6, directly, 2);
  const task no_dimension(convolution, 3, 4, 6, directly, 0);
  // Single arithmetic on doubles is refused for a line but accepted for a grid, even one whose
  // second length is 1.
  for (const task* t : {&single_sums, &grid}) EXPECT_EQ(t->set(arithmetic_setting, single), done);
  EXPECT_EQ(single_sums.run(x, y, z), mixed_precisions);
  EXPECT_EQ(grid.run(x, y, z), done);
  EXPECT_EQ(no_dimension.run(x, y, z), wrong_rank);

  const task t(convolution, 3, 4, 6);
  EXPECT_EQ(t.set(extra_setting, 1), done);  // means nothing
  EXPECT_EQ(t.set(7, 0), fixed_setting);
  EXPECT_EQ(t.set(20, 0), unknown_setting);
  EXPECT_EQ(qbr_conv_avx2_edittask(t, start_setting, nullptr), null_argument);
  EXPECT_EQ(qbr_conv_avx2_exec(nullptr, x, nullptr, y, nullptr, z, nullptr), null_argument);
  // The wrapper has room for two lengths only, so nine dimensions need an array of their own.
  const std::vector<int> ones(9, 1);
  qbr_conv_task* too_high = nullptr;
  EXPECT_EQ(qbr_conv_avx2_newtask(&too_high, 1, 0, 1, 1, 2, 9, ones.data(), ones.data(), ones.data()), done);
  EXPECT_EQ(qbr_conv_avx2_exec(too_high, x, nullptr, y, nullptr, z, nullptr), wrong_rank);
  EXPECT_EQ(qbr_conv_avx2_deletetask(&too_high), done);
}

TEST(convolution_tasks, give_back_their_memory) {
  const int apart = 2;
  const std::vector<double> a(600, 1);
  // Each round refuses the next request in turn. The first belongs to the record, so creation
  // itself fails; later ones fail during the run, which must leave z[299] at 7. The loop ends with
  // the first round in which nothing fails.
  for (int failing = 1;; ++failing) {
    const failing_memory memory(failing);
    std::vector<double> z(599, 7);
    qbr_conv_task* t = nullptr;
    const int n = 300, nz = 599;
    int status = qbr_conv_avx2_newtask(&t, convolution, 0, directly, real, twice, 1, &n, &n, &nz);
    EXPECT_EQ(status, failing == 1 ? no_record : done);
    if (!status) {
      // A stride of 2 makes 300 elements span 599 of the 600. The middle result adds up 300
      // products of ones.
      status = qbr_conv_avx2_exec(t, a.data(), &apart, a.data(), &apart, z.data(), nullptr);
      EXPECT_EQ(z[299], status ? 7 : 300);
      EXPECT_EQ(qbr_conv_avx2_deletetask(&t), done);
    }
    EXPECT_EQ(memory.held(), 0);
    if (!status) break;
    EXPECT_EQ(status, failing == 1 ? no_record : no_memory);
  }
}

// Callers may attach data of their own.
int hooks;
TEST(convolution_tasks, hand_private_data_to_its_owner) {
  qbr_conv_task *t = nullptr, *copy = nullptr;
  const int n = 1;
  ASSERT_EQ(qbr_conv_avx2_newtask(&t, convolution, 0, directly, real, twice, 1, &n, &n, &n), done);
  t->private_data = core::malloc(8, 8);
  // Without a copy hook nobody can say how private data is to be duplicated, so copying fails and
  // leaves copy null.
  EXPECT_EQ(qbr_conv_avx2_copytask(&copy, t), copy_failed);
  EXPECT_FALSE(copy);
  t->copy_hook = [](qbr_conv_task*, void** to, void*) -> int32_t { return ++hooks, *to = core::malloc(8, 8), 0; };
  t->delete_hook = [](qbr_conv_task*, void*) -> int32_t { return ++hooks, 0; };
  EXPECT_EQ(qbr_conv_avx2_copytask(&copy, t), done);
  EXPECT_NE(copy->private_data, t->private_data);
  EXPECT_EQ(qbr_conv_avx2_deletetask(&copy), done);
  // One call came from copying and one from deleting the copy.
  EXPECT_EQ(hooks, 2);
  t->delete_hook = nullptr;
  // With private data but no delete hook an error is returned, and the caller's pointer is still
  // set to null.
  EXPECT_EQ(qbr_conv_avx2_deletetask(&t), deletion_failed);
  EXPECT_FALSE(t);
}

}  // namespace
}  // namespace qbr::test
