/*
 * Tests the direct method on three levels: values against plain sums, last bits against a model
 * that adds in the same order, and side effects such as floating-point flags, traps and copies of
 * operands. Random problems supply lengths, strides and starts. Threads are imitated by replacing
 * core::do_parallel, so that pieces run one after another in the calling thread and results can be
 * repeated.
 */
#include "conv/direct.h"

#include <cfenv>

#include "frame/core/transform.h"
#include "tests/conv/models.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

template <class Types>
class direct_sums : public testing::Test {};
TYPED_TEST_SUITE(direct_sums, convolution_types);

TYPED_TEST(direct_sums, are_exact_for_whole_numbers) {
  using T = typename TypeParam::data;
  random_values random(3);
  for (int i = 0; i < 150; ++i) {
    const int rank = i % 2 ? 1 : random.between(2, 7), most = rank == 1 ? 60 : rank == 2 ? 9 : rank < 5 ? 4 : 2;
    const random_problem<T> r(random, rank, most, most, true);
    const auto p = r.view();
    ASSERT_EQ(check(p), done) << r;
    ASSERT_EQ((direct<T, typename TypeParam::arithmetic>(p)), done);
    // Each result is replaced by the unread value once it has been compared. After the loop the
    // whole array must hold that value, so a write into a gap between results shows up.
    for_each_result(p, [&](const place& k, T* z) {
      ASSERT_TRUE(same_value(plain_sum(p, k), *z)) << r << " at " << testing::PrintToString(k);
      *z = unread<T>();
    });
    // Nothing else was written.
    const T& nothing = unread<T>();
    for (const T& z : r.arrays[2]) ASSERT_TRUE(same_bits(z, nothing)) << r;
  }
}

// On operands as they are after the method has copied what it wants to.
TYPED_TEST(direct_sums, have_one_order) {
  using T = typename TypeParam::data;
  using W = typename TypeParam::arithmetic;
  random_values random(4);
  for (int i = 0; i < 300; ++i) {
    const int rank = i % 2 ? 1 : random.between(2, 4);
    const int most = rank == 1 ? (i % 10 == 1 ? 300 : 90) : rank == 2 ? (i % 20 ? 12 : 50) : 5;
    const random_problem<T> r(random, rank, most, most, false);
    const auto p = r.view();
    // The sums are set up by hand and passed straight to add_up_line or add_up_grid, so that the
    // model reads the very operands that the method adds up.
    sums<T> s{p.convolution, rank, box_of(rank, p.x), box_of(rank, p.y), box_of(rank, p.z), p.x.length, p.y.length,
              p.z.length,    {},   p.decimation};
    int elements = 1;
    for (int d = 0; d < rank; ++d) {
      // A convolution is added up as a correlation with x reversed, which moves the start back by
      // the length of x less one. With 3 elements and start 0 the first lag is -2, where only the
      // last reversed element meets y[0].
      s.start[d] = p.start[d] - (p.convolution ? p.x.length[d] - 1 : 0);
      elements *= p.x.length[d];
    }
    std::vector<T> reversed(elements);
    if (p.convolution) {
      // New random values do as well as a reversed copy of x, because method and model both read
      // them through s.
      for (T& x : reversed) x = random.real_value<T>();
      s.x = dense_box<const T>(rank, p.x.length, reversed.data());
    }
    if (rank == 1) add_up_line<T, W>(s);
    else add_up_grid<T, W>(s);
    const direct_model<T, W> model{s};
    for_each_result(p, [&](const place& k, const T* z) {
      ASSERT_TRUE(compare_bits(converted<T>(rank == 1 ? model.line(k[0]) : model.grid(k)), *z))
          << r << " at " << testing::PrintToString(k);
    });
  }
}

TYPED_TEST(direct_sums, raise_no_exception_for_what_no_result_needs) {
  using T = typename TypeParam::data;
  const int nx[] = {3, 3}, ny[] = {12, 12}, nz[] = {9, 8}, start[] = {2, 2}, ones[] = {1, 1};
  const int x_stride[] = {1, 3}, y_stride[] = {1, 12}, z_stride[] = {1, 9};
  std::vector<T> x(9), y(144), z(72);
  // Column 11 of y is infinite and x is all zeros, so touching that column would raise the invalid
  // flag. The last result in a row has lag 2 + 8 = 10 and needs columns 8 to 10 only.
  for (int i = 11; i < 144; i += 12) y[i] = element<T>(INFINITY);
  const problem<T> p{true,  2,   {x.data(), nx, x_stride}, {y.data(), ny, y_stride}, {z.data(), nz, z_stride},
                     start, ones};
  std::feclearexcept(FE_ALL_EXCEPT);
  EXPECT_EQ((direct<T, typename TypeParam::arithmetic>(p)), done);
  EXPECT_FALSE(std::fetestexcept(FE_INVALID));
}

// Lanes also find what lies between the results. Without traps, as in the emulator, a flag tells what would have ended
// the process.
TYPED_TEST(direct_sums, trap_only_what_results_need) {
  using T = typename TypeParam::data;
  const int nx[] = {1, 1}, ny[] = {96, 8}, nz[] = {24, 8}, start[] = {0, 0}, decimation[] = {4, 1},
            y_stride[] = {1, 96}, z_stride[] = {1, 24};
  const T x{};
  std::vector<T> y(96 * 8), z(24 * 8);
  // With a decimation of 4 the results read y[0], y[4] and so on, which are all 1. The infinities
  // between them would give 0 * infinity, an invalid operation.
  for (size_t i = 0; i < y.size(); ++i) y[i] = element<T>(i % 4 ? INFINITY : 1);
  const unsigned before = _mm_getcsr(), trapping = before & ~(_MM_MASK_INVALID | _MM_EXCEPT_MASK);
  for (bool needed : {false, true})
    for (int rank : {1, 2}) {
      // y[40] belongs to result 10. If it is infinite the trap is justified and would end a real
      // process, so this half runs in the emulator only.
      if (needed && !emulated()) break;
      y[40] = element<T>(needed ? INFINITY : 1);
      const problem<T> p{true,  rank,      {&x, nx, nx}, {y.data(), ny, y_stride}, {z.data(), nz, z_stride},
                         start, decimation};
      _mm_setcsr(trapping);
      const int status = direct<T, typename TypeParam::arithmetic>(p);
      // The flag has to be read before the next line, which restores the old register and its
      // flags.
      const bool raised = _mm_getcsr() & _MM_EXCEPT_INVALID;
      _mm_setcsr(before);
      EXPECT_EQ(status, done);
      EXPECT_EQ(raised, needed) << rank;
    }
}

// Threads trap nothing, and tell at the end what they raised.
void run_without_traps(void (*piece)(int, int, void*), void* context) {
  const unsigned before = _mm_getcsr();
  _mm_setcsr(before | _MM_MASK_MASK);
  piece(0, 1, context);
  // Loading a flag whose exception is not masked does not trap by itself, so the caller gets the
  // flag without being stopped here.
  _mm_setcsr(before | (_mm_getcsr() & _MM_EXCEPT_MASK));
}

TYPED_TEST(direct_sums, trap_only_what_results_need_on_several_threads) {
  using T = typename TypeParam::data;
  const int nx = 8, nz = 130000, start = 8, decimation = 2, ny = start + decimation * nz, one = 1;
  const T small = element<T>(1), large = element<T>(sizeof(real_of<T>) == 4 ? 1e30 : 1e200);
  std::vector<T> x(nx), y(ny, small), z(nz);  // large numbers meet in every second sum only
  // In results, which have even lags, x[0] meets a large number and x[1] a small one. At odd lags
  // x[1] meets a large one, and in float 1e30 * 1e30 overflows. Those sums are not asked for, so
  // their overflow must neither trap nor be reported.
  x[0] = small, x[1] = large;
  for (int i = 0; i < ny; i += 2) y[i] = large;
  const replaced parallel(core::do_parallel, run_without_traps);
  const unsigned before = _mm_getcsr();
  _mm_setcsr(before & ~(_MM_MASK_OVERFLOW | _MM_EXCEPT_MASK));
  direct<T, typename TypeParam::arithmetic>(
      {true, 1, {x.data(), &nx, &one}, {y.data(), &ny, &one}, {z.data(), &nz, &one}, &start, &decimation});
  const bool raised = _mm_getcsr() & _MM_EXCEPT_OVERFLOW;
  _mm_setcsr(before);
  EXPECT_FALSE(raised);
}

// Programs look at flags after the call.
TYPED_TEST(direct_sums, leave_flags_of_exceptions_that_are_not_trapped) {
  using T = typename TypeParam::data;
  const int one = 1, start = 0;
  // The square of 0.1 has to be rounded, either in the product or when a double result becomes a
  // float, so the inexact flag must be set after the call.
  const T x = element<T>(0.1);
  T z;
  const unsigned before = _mm_getcsr();
  _mm_setcsr(before & ~(_MM_MASK_INVALID | _MM_EXCEPT_MASK));
  direct<T, typename TypeParam::arithmetic>(
      {true, 1, {&x, &one, &one}, {&x, &one, &one}, {&z, &one, &one}, &start, &one});
  const bool raised = _mm_getcsr() & _MM_EXCEPT_INEXACT;
  _mm_setcsr(before);
  EXPECT_TRUE(raised);
}

int shared;  // sums
// Counts the calls that the method really divides, so that the test can tell whether it has
// compared anything.
void run_shared(void (*piece)(int, int, void*), void* context) {
  ++shared;
  run_in_turn<3>(piece, context);
}

TYPED_TEST(direct_sums, are_the_same_on_several_threads) {
  using T = typename TypeParam::data;
  using W = typename TypeParam::arithmetic;
  random_values random(5);
  for (int rank : {1, 2, 3}) {
    constexpr int most[][2] = {{300, 60000}, {16, 400}, {7, 60}};
    shared = 0;
    for (int i = 0; i < 100 && shared < 3; ++i) {  // many are too small
      const random_problem<T> r(random, rank, most[rank - 1][0], most[rank - 1][1], false);
      auto results = [&](auto* run) {
        // Gaps between results get the same value before both runs, which lets memcmp compare the
        // whole arrays.
        std::fill(r.arrays[2].begin(), r.arrays[2].end(), unread<T>());
        const replaced parallel(core::do_parallel, run);
        EXPECT_EQ((direct<T, W>(r.view())), done);
        return std::vector<T>(r.arrays[2].begin(), r.arrays[2].end());
      };
      const auto alone = results(run_in_turn<1>), together = results(run_shared);
      ASSERT_EQ(std::memcmp(alone.data(), together.data(), alone.size() * sizeof(T)), 0) << r;
    }
    // Without this the test would pass even if no problem had been large enough to be shared.
    EXPECT_EQ(shared, 3) << rank;
  }
}

// Copies decide in which order sums are added up, and so their last bits.
TEST(direct_sums, copy_operands_with_gaps_where_that_pays) {
  const int few[] = {4, 1}, many[] = {10, 1}, ones[] = {1, 1};
  const std::vector<double> x(7), y(19);
  std::vector<double> z(6);
  for (int rank : {1, 2})
    for (int gaps_in_x : {0, 1})
      for (int gaps_in_y : {0, 1})
        for (int n : {4, 5, 6}) {
          // In a grid only those between rows count.
          const int x_stride[] = {rank == 2 || gaps_in_x ? 2 : 1, 4 + gaps_in_x},
                    y_stride[] = {rank == 2 || gaps_in_y ? 2 : 1, 10 + gaps_in_y}, nz[] = {n, 1};
          const operand<const double> shorter{x.data(), few, x_stride}, longer{y.data(), many, y_stride};
          auto expect_copies = [&](int copies, bool convolution, auto& first, auto& second) {
            const int start[] = {convolution ? 0 : -3, 0};
            // With 0 no request fails, and the object merely counts them. Each copy of an operand
            // makes one request.
            const failing_memory memory(0);
            EXPECT_EQ((direct<double, double>({convolution, rank, first, second, {z.data(), nz, ones}, start, ones})),
                      done);
            EXPECT_EQ(memory.requests(), copies) << rank << gaps_in_x << gaps_in_y << n << convolution;
          };
          // Five results are enough to make a correlation copy each operand that has gaps, while
          // four are not. A convolution copies the longer operand from six results on, hence the
          // three values of n.
          const int correlated = n > 4 ? gaps_in_x + gaps_in_y : 0;
          expect_copies(correlated, false, shorter, longer);
          expect_copies(correlated, false, longer, shorter);
          const int convolved = 1 + (n > 5 ? gaps_in_y : 0);  // the shorter one is always reversed
          expect_copies(convolved, true, shorter, longer);
          expect_copies(convolved, true, longer, shorter);
        }
}

}  // namespace
}  // namespace qbr::test
