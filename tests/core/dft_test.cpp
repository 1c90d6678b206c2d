/*
 * Checks Fourier transforms through the qbr_dft functions: their values, array layouts, threads
 * and refusals. A transform is created, given settings, committed, computed and freed, in that
 * order; the commit judges the layout, and a setting changed later needs another commit. Expected
 * values come from sums known beforehand, a reference transform, or the same data transformed in
 * another layout. Without a scale, going there and back multiplies by the number of values, so
 * tests divide by it or expect it. Templated helpers repeat the checks in both precisions, and
 * commit_columns sets one layout for several tests.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <cfenv>
#include <initializer_list>
#include <limits>
#include <set>
#include <string>
#include <vector>

#include "dft/drivers/half_planes.h"
#include "dft/engine/passes/pass.h"
#include "dft/engine/passes/real_columns.h"
#include "frame/core.h"
#include "frame/records/dft.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"
#include "tests/support/system.h"
#include "tests/support/transform.h"

namespace qbr::test {
namespace {

using namespace dft;

// Large spectra are not copied on the way back.
TEST(public_transforms, there_and_back) {
  // The second plane has just enough rows of 600 doubles to exceed most_copied bytes, so both
  // sides of that limit are tried.
  for (auto [rows, n] : {std::pair{4, 6}, {int(dft::most_copied / sizeof(double)) / 600 + 1, 600}}) {
    void* transform = nullptr;
    const int lengths[] = {rows, n};
    ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 2, lengths), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, int(out_of_place)), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, int(complex_values)), 0);
    // The forward sum grows with the number of values. This scale takes it out again, so back can
    // be compared with x directly.
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_BACKWARD_SCALE, 1.0 / (rows * n)), 0);
    EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
    std::vector<double> x(rows * n), back(rows * n);
    // Only n / 2 + 1 values of a row are used, 4 of 6 in the small plane, but the rows still begin
    // n values apart.
    std::vector<complex<double>> spectrum(rows * n);  // rows of n complex values, too
    double sum = 0, worst = 0;
    random_values random;
    for (double& value : x) sum += value = random.real_value<double>();
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x.data(), spectrum.data()), 0);
    EXPECT_EQ(qbr_dft_dfticomputebackward(transform, spectrum.data(), back.data()), 0);
    // The first value of an unscaled spectrum is the sum of the input.
    EXPECT_NEAR(sum, spectrum[0].re, 1e-13 * rows * n);
    for (int i = 0; i < rows * n; ++i) raise_to(worst, std::abs(x[i] - back[i]));
    EXPECT_LE(worst, 1e-13) << rows;
    EXPECT_EQ(qbr_dft_dftifreedescriptor(&transform), 0);
    EXPECT_EQ(transform, nullptr);
  }
}

// What other calls left on the stack may be signalling NaN.
[[gnu::noinline]] void leave_signals() {
  // This fills 64000 bytes of stack, which the next call's frames then reuse. The elements are
  // volatile so that the stores are kept, though nothing reads them.
  volatile double room[8000];
  for (volatile double& value : room) value = std::numeric_limits<double>::signaling_NaN();
}
TEST(public_transforms, raise_nothing_for_finite_packed_reals) {
  // 137, 263 and 1009 are primes, 1331 is 11 cubed and 2047 is 23 * 89, beside products of small
  // factors such as 1000.
  for (int n : {12, 15, 137, 263, 525, 1000, 1009, 1331, 2047})  // on each road
    for (int count : {1, 3}) {
      void* transform = nullptr;
      ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_PACKING, int(perm)), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, count), 0);
      // The packed form perm holds a spectrum in exactly n reals, so lines can follow each other
      // without a gap.
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, n), 0);
      EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
      std::vector<double> x(3 * n);
      x[0] = 1, x[1] = 2, x[2] = 3;
      for (auto compute : {qbr_dft_dfticomputebackward, qbr_dft_dfticomputeforward}) {
        // The stack is filled before the flags are cleared, since handling a signalling NaN may
        // itself raise the flag that is tested.
        leave_signals();
        std::feclearexcept(FE_ALL_EXCEPT);
        EXPECT_EQ(compute(transform, x.data()), 0);
        // Arithmetic on a signalling NaN raises FE_INVALID, so a value read from the stack before
        // it was written shows here even if the results are right.
        EXPECT_FALSE(std::fetestexcept(FE_INVALID)) << count << " of " << n;
      }
      qbr_dft_dftifreedescriptor(&transform);
    }
}

// Two planes whose elements alternate, against each on its own.
TEST(public_transforms, steps_and_distances) {
  const int lengths[] = {3, 5};
  random_values random;
  std::vector<complex<float>> both(30), alone[2];
  // Even places go to plane 0 and odd ones to plane 1, so the same numbers lie in both layouts.
  for (int i = 0; i < 30; ++i) alone[i % 2].push_back(both[i] = random.real_value<complex<float>>());
  void* transform = nullptr;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_s_md(&transform, complex_domain, 2, lengths), 0);
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  // The single planes are done first, while the descriptor still has its first layout of 5
  // neighbours to a row.
  for (auto& plane : alone) EXPECT_EQ(qbr_dft_dfticomputeforward(transform, plane.data()), 0);
  // An offset of 0, then 10 from row to row and 2 from column to column. With a distance of 1, row
  // 1, column 2 of plane 1 lies at 10 + 4 + 1 = 15, which is alone[1][7].
  const int steps[] = {0, 10, 2};
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, 2), 0);
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), int(inconsistent)) << "no distance";
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, 1), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, steps), 0);
  // Changed settings make the earlier commit void: computing is refused until the next one.
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, both.data()), int(inconsistent)) << "not committed";
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, both.data()), 0);
  for (int i = 0; i < 30; ++i) {
    EXPECT_NEAR(both[i].re, alone[i % 2][i / 2].re, 1e-5) << i;
    EXPECT_NEAR(both[i].im, alone[i % 2][i / 2].im, 1e-5) << i;
  }
  qbr_dft_dftifreedescriptor(&transform);
}

// In place a half spectrum has a distance of its own.
TEST(public_transforms, need_a_distance_between_results) {
  void* transform = nullptr;
  // Three lines side by side: number j of line l lies at 3 * j + l, in reals before and in complex
  // values after.
  const int n = 4, count = 3, steps[] = {0, count};
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
  for (auto [parameter, value] : {std::pair{QBR_DFT_HALF_SPECTRUM, int(complex_values)},
                                  {QBR_DFT_TRANSFORMS, count},
                                  {QBR_DFT_INPUT_DISTANCE, 1}})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), 0);
  for (int parameter : {QBR_DFT_INPUT_STEPS, QBR_DFT_OUTPUT_STEPS})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, steps), 0);
  // An input distance alone is not enough here, because the result has other units and needs its
  // own.
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), int(inconsistent));
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_DISTANCE, 1), 0);
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  // Line l holds n times the number l + 1. The array has 18 reals, as 3 complex values for each of
  // 3 lines need.
  double x[(n + 2) * count] = {1, 2, 3, 1, 2, 3, 1, 2, 3, 1, 2, 3};
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x), 0);
  // The first value of line l is complex value l, so its real part is at 2 * l. It is the sum of 4
  // equal numbers, such as 12 for the last line.
  for (int l = 0; l < count; ++l) EXPECT_EQ(x[2 * l], n * (l + 1));
  qbr_dft_dftifreedescriptor(&transform);
}

// Spectra are longer than their reals: no thread may write where another one still reads.
TEST(public_transforms, write_onto_their_input_if_it_is_given_twice) {
  constexpr int count = 100;
  // Output line l begins at (n + 2) * l and input line l at n * l. With n = 8 the first spectrum
  // covers reals 0 to 9, although the second line is read from 8 on.
  for (auto [n, threads] : {std::pair{1000, 0}, {8, 1}}) {  // on one thread, short ones have a function of their own
    void* transform = nullptr;
    ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
    for (auto [parameter, value] : {std::pair{QBR_DFT_PLACEMENT, int(out_of_place)},
                                    {QBR_DFT_HALF_SPECTRUM, complex_values},
                                    {QBR_DFT_TRANSFORMS, count},
                                    {QBR_DFT_INPUT_DISTANCE, n},
                                    {QBR_DFT_OUTPUT_DISTANCE, n / 2 + 1},
                                    {QBR_DFT_THREAD_LIMIT, threads}})
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), 0);
    ASSERT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
    std::vector<double> x((n + 2) * count), y = x;
    random_values random;
    for (double& value : x) value = random.real_value<double>();
    // The separate array is filled first, for the second call destroys the input.
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x.data(), y.data()), 0);
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x.data(), x.data()), 0);
    // Spectra fill x completely, 100 times n + 2 reals, so whole vectors can be compared, and
    // exactly.
    EXPECT_TRUE(x == y) << n;
    qbr_dft_dftifreedescriptor(&transform);
  }
}

// An offset counts complex values in a spectrum and reals behind it: they begin at different places.
TEST(public_transforms, go_back_onto_their_input_from_an_offset) {
  // The steps are an offset of 1 and a step of 1. The spectrum begins at complex value 1, which is
  // x[2], but the reals behind it begin at x[1]: 18 complex values end at x[37], 34 reals at
  // x[34].
  constexpr int n = 34, steps[] = {1, 1};
  void* transform = nullptr;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, int(out_of_place)), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, int(complex_values)), 0);
  for (int parameter : {QBR_DFT_INPUT_STEPS, QBR_DFT_OUTPUT_STEPS})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, steps), 0);
  ASSERT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  double x[n + 4] = {}, y[n + 4] = {};
  for (int i = 2; i < n + 4; ++i) x[i] = i;
  // This result in y is the measure for the next call, which overwrites its own input.
  EXPECT_EQ(qbr_dft_dfticomputebackward(transform, x, y), 0);
  EXPECT_EQ(qbr_dft_dfticomputebackward(transform, x, x), 0);
  for (int i = 1; i <= n; ++i) EXPECT_NEAR(x[i], y[i], 1e-9);
  qbr_dft_dftifreedescriptor(&transform);
}

// Rows of a packed plane have room for its zeros then, on the way back, too. With an odd length the columns move on the
// way: more of them than are copied at once, and then enough for several threads. Columns side by side need no room
// between them: longer ones end on zeros.
TEST(public_transforms, of_packed_planes_there_and_back_in_one_array) {
  // The three sizes are an even length, an odd one with few columns, and an odd one with 1801
  // columns.
  for (auto [rows, n] : {std::pair{4, 6}, {4, 41}, {64, 1801}})
    for (auto [down, along] : {std::pair{n + 2, 1}, {1, rows}}) {
      const int lengths[] = {rows, n}, steps[] = {0, down, along};
      void* transform = nullptr;
      ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 2, lengths), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, int(out_of_place)), 0);
      for (int parameter : {QBR_DFT_INPUT_STEPS, QBR_DFT_OUTPUT_STEPS})
        EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, steps), 0);
      ASSERT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
      // A packed plane may have two more rows and two more columns than its reals: 4 x 6 needs 6 x
      // 8 places.
      std::vector<double> x((rows + 2) * (n + 2));
      for (int i = 0; i < rows; ++i)
        for (int j = 0; j < n; ++j) x[i * down + j * along] = i + 2 * j;
      EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x.data(), x.data()), 0);
      EXPECT_EQ(qbr_dft_dfticomputebackward(transform, x.data(), x.data()), 0);
      int wrong = 0;
      // Differences are counted, not reported one by one, as the largest plane has 115264 numbers.
      // The comparison is negated so that a NaN counts as wrong too.
      for (int i = 0; i < rows; ++i)
        for (int j = 0; j < n; ++j)
          wrong += !(std::abs(x[i * down + j * along] / (rows * n) - (i + 2 * j)) < 1e-12 * n);
      EXPECT_EQ(wrong, 0) << rows << " x " << n << ", columns " << along << " apart";
      qbr_dft_dftifreedescriptor(&transform);
    }
}

// Calls a function whose arguments end at an unreadable page.
int call_at_gap(void* function, std::initializer_list<void*> arguments) {
  const guarded<void*> stack(1 << 18, nullptr);
  // The arguments end exactly at the end of the block, and top is the first of them. The room
  // below serves as the stack of the called function.
  void** const top = std::copy_backward(arguments.begin(), arguments.end(), stack.end());
  int status;
  // The old stack pointer waits in ebx, which a called function must preserve. The function comes
  // in eax, where its status is returned, and the registers that a call may change are listed so
  // that nothing is kept in them.
  asm volatile("mov %%esp, %%ebx\n mov %2, %%esp\n call *%1\n mov %%ebx, %%esp"
               : "=a"(status)
               : "0"(function), "S"(top)
               : "ebx", "ecx", "edx", "memory", "cc", "xmm0", "xmm1", "xmm2", "xmm3", "xmm4", "xmm5", "xmm6", "xmm7");
  return status;
}

// A program passes less in place than elsewhere.
TEST(public_transforms, in_place_leave_what_lies_behind_their_arguments) {
  const int lengths[] = {8, 8};
  for (int rank : {1, 2})
    for (int storage : {complex_values, separate_arrays}) {
      void* transform = nullptr;
      ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, complex_domain, rank, lengths), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_COMPLEX_STORAGE, storage), 0);
      EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
      // One number at the start becomes a spectrum of ones, and on the way back they add up at the
      // start again: 8 for a line, 64 for a plane.
      double data[2 * 64] = {1}, im[64] = {};
      for (auto* compute : {qbr_dft_dfticomputeforward, qbr_dft_dfticomputebackward}) {
        void* const function = reinterpret_cast<void*>(compute);
        const bool separate = storage == separate_arrays;
        // Separate arrays need a third argument for the imaginary parts. Otherwise the transform
        // and one array are everything that may be read.
        EXPECT_EQ(separate ? call_at_gap(function, {transform, data, im}) : call_at_gap(function, {transform, data}),
                  0);
      }
      EXPECT_EQ(data[0], rank == 1 ? 8 : 64);
      qbr_dft_dftifreedescriptor(&transform);
    }
}

// Packed rows have two zeros more than the reals, and so have columns, for which planes have no room unless a program
// makes it.
TEST(public_transforms, refuse_packed_rows_that_run_into_each_other) {
  void* transform = nullptr;
  const int lengths[] = {4, 6, 5};
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 2, lengths), 0);
  // By default rows are 6 apart, but a packed row of 6 reals takes 8 places.
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), int(inconsistent));
  // A packed plane of 4 x 6 takes 6 rows of 8 places, so a second one may begin 48 places on, not
  // 40 or 44. With a column step of 3 and three planes, a row reaches 7 * 3 + 2 = 23: the next may
  // begin at 24, not at 20. With a step of 2 and a distance of 7, place 14 belongs to the first
  // plane and to the third.
  for (auto [row, column, transforms, distance, status] :
       {std::tuple{7, 1, 1, 0, int(inconsistent)},
        {8, 1, 1, 0, int(done)},
        {8, 1, 2, 5 * 8, int(inconsistent)},
        {8, 1, 2, 5 * 8 + 4, int(inconsistent)},
        {8, 1, 2, 6 * 8, int(done)},
        {16, 1, 2, 8, int(done)},          // the rows of two planes alternate
        {20, 3, 3, 1, int(inconsistent)},  // so do their numbers: the last plane's rows reach the first one's
        {24, 3, 3, 1, int(done)},
        {64, 2, 3, 7, int(inconsistent)},  // the first one's zeros reach the third one
        {1, 4, 1, 0, int(done)},           // columns side by side
        {-1, 4, 1, 0, int(inconsistent)},  // which end on the column before
        {1, 4, 2, 7 * 4, int(inconsistent)},
        {1, 4, 2, 8 * 4, int(done)},
        {1, 8, 2, 4, int(inconsistent)}}) {  // with a second plane below
    const int steps[] = {0, row, column};
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, steps), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, transforms), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, distance), 0);
    // The same descriptor takes layouts in turn, so a refused commit must not spoil the next one.
    EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), status) << row << ", " << column << ", " << distance;
  }
  qbr_dft_dftifreedescriptor(&transform);
  // With rank 3 the last length, 5, is used as well.
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 3, lengths), 0);
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), int(unsupported)) << "packed boxes";
  qbr_dft_dftifreedescriptor(&transform);
}

// Elsewhere each direction writes into an array of its own: rows of reals have no room for a packed spectrum.
TEST(public_transforms, refuse_only_the_way_to_packed_rows_without_room) {
  void* transform = nullptr;
  // The input's rows are 8 apart, enough for a packed spectrum, while the output keeps the default
  // of 6, enough for reals only.
  const int lengths[] = {4, 6}, steps[] = {0, 8, 1};
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 2, lengths), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_PLACEMENT, int(out_of_place)), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, steps), 0);
  // The commit does not know yet which way will be asked for, so it passes, and the forward call
  // refuses.
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  double in[6 * 8] = {24}, out[6 * 8] = {};
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, in, out), int(inconsistent));
  EXPECT_EQ(qbr_dft_dfticomputebackward(transform, in, out), 0);
  // A spectrum with only its first value, 24, gives 24 everywhere. The last of the 4 x 6 reals is
  // at 23, as the output's rows are 6 apart.
  EXPECT_EQ(out[4 * 6 - 1], 24);
  qbr_dft_dftifreedescriptor(&transform);
}

// Their last zero would replace what the next transform has yet to read. Lines of neighbours are written without it.
TEST(public_transforms, refuse_odd_packed_lines_that_run_into_each_other) {
  const int lengths[] = {5, 7};
  // Seven reals with a step of 2 take 9 places, so a distance of 8 * 2 is too short, while as
  // neighbours they take only 8. A plane of 5 rows takes 7, so 6 * 8 is too short.
  for (auto [rank, row, step, distance, status] : {std::tuple{2, 8, 1, 6 * 8, int(inconsistent)},
                                                   {2, 8, 1, 7 * 8, int(done)},
                                                   {1, 0, 2, 8 * 2, int(inconsistent)},
                                                   {1, 0, 2, 9 * 2, int(done)},
                                                   {1, 0, 1, 8, int(done)}}) {
    void* transform = nullptr;
    // The lengths are taken from the end: 7 alone for a line, 5 and 7 for a plane.
    ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, rank, lengths + 2 - rank), 0);
    const int steps[] = {0, rank == 1 ? step : row, step};
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, steps), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, 2), 0);
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, distance), 0);
    EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), status) << rank << ", " << distance;
    // The third block leaves room behind the second transform.
    std::vector<double> data(3 * distance, 1);
    if (status == done) {
      EXPECT_EQ(qbr_dft_dfticomputeforward(transform, data.data()), 0);
      // The second transform is the one at risk, as the first could have overwritten its start.
      // Its ones add up to 7 or 35.
      EXPECT_NEAR(data[distance], rank == 1 ? 7 : 35, 1e-12) << rank << ", " << distance;
    }
    qbr_dft_dftifreedescriptor(&transform);
  }
}

// Of 6 reals each: 4 complex values, which would replace what is read next.
TEST(public_transforms, refuse_half_spectra_in_place_that_run_into_each_other) {
  const int lengths[] = {2, 6};
  for (int rank : {1, 2})
    for (int distance : {3, 4}) {
      void* transform = nullptr;
      ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, rank, lengths + 2 - rank), 0);
      // The same places in two units: 3 complex values are the 6 reals of a line, too few for its
      // spectrum, and 4 are 8 reals, just enough.
      const int reals[] = {0, 2 * distance, 1}, values[] = {0, distance, 1};
      for (auto [parameter, value] : {std::pair{QBR_DFT_HALF_SPECTRUM, int(complex_values)},
                                      {QBR_DFT_TRANSFORMS, 3 - rank},
                                      {QBR_DFT_INPUT_DISTANCE, reals[1]},
                                      {QBR_DFT_OUTPUT_DISTANCE, distance}})
        EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), 0);
      if (rank == 2) {
        EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, reals), 0);
        EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_OUTPUT_STEPS, values), 0);
      }
      EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), distance == 3 ? int(inconsistent) : int(done)) << rank;
      qbr_dft_dftifreedescriptor(&transform);
    }
}

TEST(public_transforms, refuse_half_spectra_in_separate_arrays) {
  void* transform = nullptr;
  const int n = 8;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_HALF_SPECTRUM, int(complex_values)), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_COMPLEX_STORAGE, int(separate_arrays)), 0);
  // Each setting is accepted by itself, and only the commit sees that they do not go together.
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), int(unsupported));
  qbr_dft_dftifreedescriptor(&transform);
}

// What a spectrum with zeros has longer than its reals. Programs need not clear it.
TEST(public_transforms, leave_a_zero_behind_reals_in_place) {
  for (int n : {8, 100})
    for (int count : {1, 3}) {
      void* transform = nullptr;
      ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_TRANSFORMS, count), 0);
      EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_DISTANCE, n + 2), 0);
      EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
      // Everything starts as 1, so the zero found behind the reals must have been written by the
      // transform: for n = 8 and the second line at 10 + 8 = 18.
      std::vector<double> x((n + 2) * count, 1);
      EXPECT_EQ(qbr_dft_dfticomputebackward(transform, x.data()), 0);
      for (int l = 0; l < count; ++l) EXPECT_EQ(x[l * (n + 2) + n], 0) << n << ", " << l;
      qbr_dft_dftifreedescriptor(&transform);
    }
}

// On one thread most of these lengths have functions of their own, for one line, for several, and for a vector of them
// side by side.
template <class R>
void check_short_lines(int domain, int (*create)(void**, int domain, int rank, const int* lengths)) {
  random_values random;
  constexpr int vector = dft::engine::wide<R>;
  // The counts around the vector width try a vector that is not filled, one that is, and one with
  // a line left over.
  for (int n = 1; n <= 33; ++n)
    for (auto [count, side_by_side] :
         {std::pair{1, false}, {3, false}, {vector - 1, true}, {vector, true}, {vector + 1, true}}) {
      const bool reals = domain == real_domain;
      // A real line of n = 7 has 4 outputs. Side by side, the next number of a line lies count
      // places on, otherwise it is the neighbour.
      const int outputs = reals ? n / 2 + 1 : n, step = side_by_side ? count : 1, steps[] = {0, step};
      // From one line to the next, where reals or all numbers lie, and where outputs do.
      const int distance = side_by_side ? 1 : reals ? 2 * outputs : n, next = side_by_side ? 1 : outputs;
      // Complex values serve as storage for reals as well: a line then has 2 * outputs reals,
      // enough for its spectrum in place.
      std::vector<complex<R>> x(outputs * count), line(n);
      for (auto& value : x) value = random.real_value<complex<R>>();
      // Gives number j of line l in either domain, with an imaginary part of 0 for reals, so that
      // the checks below need no cases.
      auto input = [=](const std::vector<complex<R>>& from, int l, int j) {
        const int place = l * distance + j * step;
        return reals ? complex<R>{(&from[0].re)[place], 0} : from[place];
      };
      // The reference is computed in double precision before the tested functions run, one line at
      // a time and unscaled.
      std::vector<std::vector<complex<double>>> wanted;
      for (int l = 0; l < count; ++l) {
        for (int j = 0; j < n; ++j) line[j] = input(x, l, j);
        wanted.push_back(transform(-1, line));
      }
      const double tolerance = transform_tolerance(x);
      void* lines = nullptr;
      ASSERT_EQ(create(&lines, domain, 1, &n), 0);
      for (int parameter : {QBR_DFT_INPUT_STEPS, QBR_DFT_OUTPUT_STEPS})
        EXPECT_EQ(qbr_dft_dftisetvalue(lines, parameter, steps), 0);
      for (int placement : {in_place, out_of_place})
        for (double scale : {1.0, 0.5}) {
          for (int which : {QBR_DFT_FORWARD_SCALE, QBR_DFT_BACKWARD_SCALE})
            EXPECT_EQ(qbr_dft_dftisetvalue(lines, which, scale), 0);
          // Takes its input by value and works on further copies, so x and the spectra stay as
          // they were for the comparisons.
          auto compute = [&](int sign, std::vector<complex<R>> from) {
            const bool back = sign > 0;
            // Input and output distances belong to the direction of a call, so they change places
            // on the way back, and the descriptor is committed anew.
            for (auto [parameter, value] : {std::pair{QBR_DFT_PLACEMENT, placement},
                                            {QBR_DFT_HALF_SPECTRUM, int(complex_values)},
                                            {QBR_DFT_THREAD_LIMIT, 1},
                                            {QBR_DFT_TRANSFORMS, count},
                                            {QBR_DFT_INPUT_DISTANCE, back ? next : distance},
                                            {QBR_DFT_OUTPUT_DISTANCE, back ? distance : next}})
              EXPECT_EQ(qbr_dft_dftisetvalue(lines, parameter, value), 0);
            EXPECT_EQ(qbr_dft_dfticommitdescriptor(lines), 0);
            auto to = from, in = from;
            const auto run = back ? qbr_dft_dfticomputebackward : qbr_dft_dfticomputeforward;
            EXPECT_EQ(placement == in_place ? run(lines, to.data()) : run(lines, from.data(), to.data()), 0);
            // The input of a transform to another array must not change. In place the work is done
            // in to, so this holds anyway.
            EXPECT_SAME_VALUES(from, in) << n;
            return to;
          };
          const auto spectra = compute(-1, x), back = compute(1, spectra);
          for (int l = 0; l < count; ++l) {
            for (int k = 0; k < outputs; ++k) {
              // Outputs of line l begin at l * next, counted in complex values even when the input
              // was counted in reals.
              const complex<R> found = spectra[l * next + k * step];
              EXPECT_NEAR(found.re, scale * wanted[l][k].re, tolerance) << n << ", " << k;
              EXPECT_NEAR(found.im, scale * wanted[l][k].im, tolerance) << n << ", " << k;
            }
            for (int j = 0; j < n; ++j) {
              const complex<R> found = input(back, l, j), start = input(x, l, j);
              // Both directions are scaled, and the sum brings a factor of n: with n = 8 and a
              // scale of 0.5 the input returns as 8 * 0.25 = 2 times itself.
              EXPECT_NEAR(found.re, n * scale * scale * start.re, n * tolerance) << n << ", " << j;
              EXPECT_NEAR(found.im, n * scale * scale * start.im, n * tolerance) << n << ", " << j;
            }
          }
        }
      qbr_dft_dftifreedescriptor(&lines);
    }
}
TEST(public_transforms, of_short_lines) {
  for (int domain : {complex_domain, real_domain}) {
    check_short_lines<float>(domain, qbr_dft_dfticreatedescriptor_s_md);
    check_short_lines<double>(domain, qbr_dft_dfticreatedescriptor_d_md);
  }
}

// Lines of reals side by side, to half spectra in another array.
void commit_columns(void* transform, int count) {
  // Number j of line l lies at j * count + l. With a count of 1 this is a plain line, so one
  // function commits both layouts that check_columns compares.
  const int steps[] = {0, count};
  for (auto [parameter, value] : {std::pair{QBR_DFT_PLACEMENT, int(out_of_place)},
                                  {QBR_DFT_HALF_SPECTRUM, complex_values},
                                  {QBR_DFT_TRANSFORMS, count},
                                  {QBR_DFT_INPUT_DISTANCE, 1},
                                  {QBR_DFT_OUTPUT_DISTANCE, 1}})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), 0);
  for (int parameter : {QBR_DFT_INPUT_STEPS, QBR_DFT_OUTPUT_STEPS})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, steps), 0);
  ASSERT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
}

// Many lengths have steps of their own for them.
template <class R>
void check_columns(int (*create)(void**, int domain, int rank, const int* lengths)) {
  constexpr int count = 12;
  random_values random;
  // Goes two lengths past the longest with steps of its own, so an even and an odd length on the
  // general road are tried too.
  for (int n = 1; n <= dft::engine::longest_real_column + 2; ++n) {
    // A half spectrum has at most n + 2 reals for each line, and one less for an odd n, where the
    // last place stays unused.
    std::vector<R> x(n * count), spectra((n + 2) * count), back = x, line(n), spectrum(n + 2);
    for (R& value : x) value = random.real_value<R>();
    void* transform = nullptr;
    ASSERT_EQ(create(&transform, real_domain, 1, &n), 0);
    commit_columns(transform, count);
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x.data(), spectra.data()), 0);
    EXPECT_EQ(qbr_dft_dfticomputebackward(transform, spectra.data(), back.data()), 0);
    // The descriptor now becomes one for single lines. The results for the columns are already
    // complete in their own arrays.
    commit_columns(transform, 1);
    double worst = 0;
    for (int l = 0; l < count; ++l) {
      for (int j = 0; j < n; ++j) line[j] = x[j * count + l];
      EXPECT_EQ(qbr_dft_dfticomputeforward(transform, line.data(), spectrum.data()), 0);
      // Number k belongs to complex value k / 2, and these lie count apart. For k = 3 and l = 5
      // that is 1 * 24 + 10 + 1 = 35.
      for (int k = 0; k < n / 2 * 2 + 2; ++k)
        raise_to(worst, std::abs(spectra[k / 2 * 2 * count + 2 * l + k % 2] - spectrum[k]));
      for (int j = 0; j < n; ++j) raise_to(worst, std::abs(back[j * count + l] / n - line[j]));
    }
    EXPECT_LE(worst, 200 * std::numeric_limits<R>::epsilon()) << n;
    qbr_dft_dftifreedescriptor(&transform);
  }
}
TEST(public_transforms, of_columns_are_those_of_lines) {
  check_columns<float>(qbr_dft_dfticreatedescriptor_s_md);
  check_columns<double>(qbr_dft_dfticreatedescriptor_d_md);
}

// Behind the second row the address space ends before a third one would begin.
TEST(public_transforms, of_columns_before_the_last_address) {
  // The step of 72089600 complex values is 1153433600 bytes, and two such steps are more than half
  // of a 32-bit address space. Computing the address of a row that does not exist could therefore
  // wrap.
  constexpr int n = 2, count = 3, step = 1100 << 16, steps[] = {0, step};
  const size_t size = (size_t(step) + count) * sizeof(complex<double>);
  auto* const rows = static_cast<complex<double>*>(map_pages(size));
  if (!rows) GTEST_SKIP() << "needs a gigabyte of addresses";
  void* transform = nullptr;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, complex_domain, 1, &n), 0);
  for (auto [parameter, value] :
       {std::pair{QBR_DFT_TRANSFORMS, count}, {QBR_DFT_INPUT_DISTANCE, 1}, {QBR_DFT_THREAD_LIMIT, 1}})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), 0);
  EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_INPUT_STEPS, steps), 0);
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  // Only the starts of the two rows are touched, not the pages between them. A transform of two
  // values is their sum and their difference, here l + 10 and l - 10, exact in a double.
  for (int l = 0; l < count; ++l) rows[l].re = l, rows[step + l].re = 10;
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, rows), 0);
  for (int l = 0; l < count; ++l) {
    EXPECT_EQ(rows[l].re, l + 10);
    EXPECT_EQ(rows[step + l].re, l - 10);
  }
  qbr_dft_dftifreedescriptor(&transform);
  unmap_pages(rows, size);
}

// Threads have some columns each, or a single one.
TEST(public_transforms, of_columns_have_the_same_bits_on_any_number_of_threads) {
  // A spectrum of 64 reals has 33 complex values, hence n + 2 reals for each column.
  constexpr int n = 64, count = 1000, spectrum = (n + 2) * count;
  void* transform = nullptr;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n), 0);
  std::vector<double> room(spectrum + n * count + spectrum), alone;
  // One block holds a result, the input and another result without gaps, so the two calls write
  // right before and right behind what they read.
  double *const before = room.data(), *const x = before + spectrum, *const behind = x + n * count;
  random_values random;
  for (double* value = x; value < behind; ++value) *value = random.real_value<double>();
  // One thread must come first, since its result is kept as the measure for the others. With 700
  // threads for 1000 columns some have two and others one.
  for (int threads : {1, 3, 700}) {
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, QBR_DFT_THREAD_LIMIT, threads), 0);
    commit_columns(transform, count);
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x, before), 0);
    EXPECT_EQ(qbr_dft_dfticomputeforward(transform, x, behind), 0);
    if (threads == 1) alone.assign(before, x);
    // Results are compared exactly: how the columns are divided must not change the rounding. The
    // next check asks the same of the place of the output.
    EXPECT_TRUE(std::equal(before, x, alone.begin())) << threads;
    EXPECT_TRUE(std::equal(before, x, behind)) << threads;
  }
  qbr_dft_dftifreedescriptor(&transform);
}

TEST(public_transforms, of_lines_by_address) {
  void* transform = nullptr;
  // These functions take their arguments by address, the transform's handle included.
  const double precision = 36;
  const int domain = real_domain, one = 1, n = 12, which = QBR_DFT_PACKING, format = perm;
  ASSERT_EQ(qbr_dft_dfti_create_descriptor_d_1d(&transform, &precision, &domain, &one, &n), 0);
  EXPECT_EQ(qbr_dft_dfti_set_value_intval(&transform, &which, &format), 0);
  EXPECT_EQ(qbr_dft_dfti_commit_descriptor_external(&transform), 0);
  double y[n], sum = 0, alternating = 0;
  for (int i = 0; i < n; ++i) y[i] = i * i, sum += y[i], alternating += i % 2 ? -y[i] : y[i];
  EXPECT_EQ(qbr_dft_dfti_compute_forward_d(&transform, y), 0);
  // For an even length the packed form perm begins with the two real values of the spectrum, the
  // plain sum and the one with alternating signs: 506 and -66 here.
  EXPECT_NEAR(y[0], sum, 1e-11);
  EXPECT_NEAR(y[1], alternating, 1e-11);
  EXPECT_EQ(qbr_dft_dfti_compute_backward_d(&transform, y), 0);
  // Nothing is scaled, so the 25 at place 5 returns 12 times as large.
  EXPECT_NEAR(y[5], n * 25, 1e-10);
  const int placement = QBR_DFT_PLACEMENT, elsewhere = out_of_place;
  EXPECT_EQ(qbr_dft_dfti_set_value_intval(&transform, &placement, &elsewhere), 0);
  EXPECT_EQ(qbr_dft_dfti_commit_descriptor_external(&transform), 0);
  // The commit accepts another array as the target, but this function takes only one, so the
  // refusal comes when it is called.
  EXPECT_EQ(qbr_dft_dfti_compute_forward_d(&transform, y), int(inconsistent)) << "no second array";
  EXPECT_EQ(qbr_dft_dfti_free_descriptor_external(&transform), 0);
}

TEST(public_transforms, are_described_in_verbose_mode) {
  void* transform = nullptr;
  const int n = 1000;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, complex_domain, 1, &n), 0);
  // The text is written during the commit, so capturing begins before it. The mode is set back
  // right afterwards to keep later tests quiet.
  testing::internal::CaptureStderr();
  *core::verbose_mode() = 1;
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0);
  *core::verbose_mode() = 0;
  const std::string said = testing::internal::GetCapturedStderr();
  EXPECT_TRUE(said.starts_with("qbr: FFT(dci1000,")) << said;
  qbr_dft_dftifreedescriptor(&transform);
}

TEST(public_transforms, refuse_unknown_settings) {
  void* transform = nullptr;
  const int n = 8;
  ASSERT_EQ(qbr_dft_dfticreatedescriptor_d_md(&transform, complex_domain, 1, &n), 0);
  // Values that exist for other settings, zeros, a negative count and an unknown parameter are
  // each refused when they are set.
  for (auto [parameter, value] : {std::pair{int(QBR_DFT_PLACEMENT), int(complex_values)},
                                  {QBR_DFT_HALF_SPECTRUM, ccs},
                                  {QBR_DFT_PACKING, 0},
                                  {QBR_DFT_COMPLEX_STORAGE, packed_reals},
                                  {QBR_DFT_USER_THREADS, 0},
                                  {QBR_DFT_TRANSFORMS, -1},
                                  {99, 1}})
    EXPECT_EQ(qbr_dft_dftisetvalue(transform, parameter, value), int(inconsistent)) << parameter;
  // A refused value must leave the setting before it in force, so the descriptor can still be
  // committed.
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(transform), 0) << "as it was";
  EXPECT_EQ(qbr_dft_dfticomputeforward(transform, nullptr), int(inconsistent));
  qbr_dft_dftifreedescriptor(&transform);
}

TEST(public_transforms, say_what_a_status_means) {
  std::set<std::string> messages;
  char text[100];
  for (int status : {done, no_memory, inconsistent, unsupported, internal_error, too_long}) {
    EXPECT_EQ(qbr_dft_dfti_error_message_external(text, sizeof text, &status), 0);
    // Inserting fails for a text that is already there, so two statuses with the same message are
    // found.
    EXPECT_TRUE(messages.insert(text).second) << text;
  }
  const int status = done;
  // The size includes the ending zero: 4 leaves room for three characters.
  EXPECT_EQ(qbr_dft_dfti_error_message_external(text, 4, &status), 0);
  EXPECT_STREQ(text, "no ");
}

TEST(public_transforms, without_a_descriptor) {
  void* none = nullptr;
  const int n = 0;
  double x[2] = {1, 2};
  // A length of 0 is refused at creation, so none goes on standing for a missing transform in the
  // calls below.
  EXPECT_EQ(qbr_dft_dfticreatedescriptor_d_md(&none, complex_domain, 1, &n), int(inconsistent));
  EXPECT_EQ(qbr_dft_dftisetvalue(none, QBR_DFT_PLACEMENT, int(in_place)), int(inconsistent));
  EXPECT_EQ(qbr_dft_dfticommitdescriptor(none), int(inconsistent));
  EXPECT_EQ(qbr_dft_dfticomputeforward(none, x), int(inconsistent));
  // Here the address is valid and the handle behind it is null; in the next call the address
  // itself is null. Both must give a status and not a crash.
  EXPECT_EQ(qbr_dft_dfti_compute_backward_d(&none, x), int(inconsistent));
  EXPECT_EQ(qbr_dft_dfti_commit_descriptor_external(nullptr), int(inconsistent));
  EXPECT_EQ(qbr_dft_dftifreedescriptor(&none), int(inconsistent));
}

}  // namespace
}  // namespace qbr::test
