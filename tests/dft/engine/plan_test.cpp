#include "dft/engine/plan.h"

#include <algorithm>
#include <array>
#include <cfenv>
#include <set>

#include "dft/engine/roads/choice.h"
#include "tests/support/core_replacement.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"
#include "tests/support/transform.h"

namespace qbr::test {
namespace {

using dft::backward, dft::forward, dft::packing;
using dft::engine::road_plan;

template <class R>
class dft_line : public testing::Test {};
using reals = testing::Types<float, double>;
TYPED_TEST_SUITE(dft_line, reals);

template <class R>
double distance(const std::vector<complex<double>>& expected, const complex<R>* actual, int every) {
  double most = 0;
  for (size_t i = 0; i < expected.size(); ++i, actual += every) {
    raise_to(most, std::abs(expected[i].re - actual->re));
    raise_to(most, std::abs(expected[i].im - actual->im));
  }
  return most;
}
template <class R>
double distance(const std::vector<R>& expected, const R* actual) {
  double most = 0;
  for (size_t i = 0; i < expected.size(); ++i) raise_to(most, std::abs(double(expected[i]) - actual[i]));
  return most;
}

template <class R>
std::vector<complex<R>> random_numbers(int n) {
  random_values random(n);
  std::vector<complex<R>> x(n);
  for (auto& v : x) v = random.real_value<complex<R>>();
  return x;
}

// Complex lines in all their forms give the same bits.
template <class R>
void check_complex(int n, int every = 1) {
  SCOPED_TRACE(n);
  dft::plan<R> plan;
  ASSERT_TRUE(plan.prepare(n));
  const auto x = random_numbers<R>(n);
  guarded<complex<R>> from(n), to(n), in_place(n);
  guarded<R> re(n), im(n), to_re(n), to_im(n);
  for (int j = 0; j < n; ++j) from[j] = in_place[j] = x[j], re[j] = x[j].re, im[j] = x[j].im;
  for (auto way : {forward, backward}) {
    ASSERT_TRUE(plan.run(way, from, to));
    EXPECT_LE(distance(transform(way == forward ? -1 : 1, x, every), to.data(), every), transform_tolerance(x));
    EXPECT_SAME_VALUES(x, from);
    std::copy_n(x.begin(), n, in_place.begin());
    ASSERT_TRUE(plan.run(way, in_place, in_place));
    EXPECT_SAME_VALUES(to, in_place);
    ASSERT_TRUE(plan.run(way, re, im, to_re, to_im));
    for (int j = 0; j < n; ++j) in_place[j] = {to_re[j], to_im[j]};
    EXPECT_SAME_VALUES(to, in_place);
  }
}

// What steps cost decides on the road of a longer line and on the passes there.
class roads_taken {
 public:
  // Whether the road or one of its passes is new.
  bool add(const road_plan& p) {
    const size_t before = taken_.size();
    int place = 0;
    for (int n : {p.rows, p.columns, p.down.first, p.down.middle, p.across.first, p.across.middle})
      taken_.insert({p.road, ++place, n <= dft::engine::longest_pass ? n : 0});
    return taken_.size() > before;
  }
  bool has(int road) const { return taken_.lower_bound({road}) != taken_.lower_bound({road + 1}); }

 private:
  std::set<std::array<int, 3>> taken_;
};

TYPED_TEST(dft_line, transforms_complex_numbers) {
  for (int n = 1; n <= 128; ++n) check_complex<TypeParam>(n);  // many have functions of their own
  for (int n : {1024, 4096, 8192, 10007, 16384}) check_complex<TypeParam>(n, n / 3);
}

TYPED_TEST(dft_line, takes_every_road_of_complex_numbers) {
  roads_taken taken;
  for (int n = 129; n <= 5000; ++n)
    if (taken.add(dft::engine::best_road<TypeParam>(n))) check_complex<TypeParam>(n, n / 37);
  EXPECT_TRUE(taken.has(road_plan::split)) << "the last road begins later";
}

// Lines anywhere in memory have the bits of single ones, and nothing between them is touched.
template <class R>
void check_many(int n, int count, bool planned) {
  dft::plan<R> plan;
  ASSERT_TRUE(plan.prepare(n, dft::complex_forward | dft::complex_backward | (planned ? dft::many_lines : 0)));
  std::vector<complex<R>> x = random_numbers<R>(n * count), y(x);
  const struct {
    const char* name;
    int step, distance;
    bool apart;
  } layouts[] = {{"rows", 2, 2 * n, false},
                 {"rows with gaps", 2, 2 * n + 3, false},
                 {"columns", 2 * count, 2, false},
                 {"columns with gaps", 2 * count + 2, 2, false},
                 {"steps", 3, 3 * n, false},
                 {"rows, parts apart", 1, n, true},
                 {"columns, parts apart", count, 1, true}};
  for (auto way : {forward, backward}) {
    for (int l = 0; l < count; ++l) ASSERT_TRUE(plan.run(way, &x[l * n], &y[l * n]));
    for (const auto& a : layouts) {
      SCOPED_TRACE(testing::Message() << a.name << ", " << count << " of " << n << ", direction " << way);
      const int extent = (n - 1) * a.step + (count - 1) * a.distance + (a.apart ? 1 : 2);
      guarded<R> re(extent), im(a.apart ? extent : 0), to_re(extent), to_im(a.apart ? extent : 0), expected(extent),
          expected_im(a.apart ? extent : 0);
      R *const from = a.apart ? im.data() : re + 1, *const to = a.apart ? to_im.data() : to_re + 1,
               *const wanted = a.apart ? expected_im.data() : expected + 1;
      for (int l = 0; l < count; ++l)
        for (int j = 0; j < n; ++j) {
          const int place = j * a.step + l * a.distance;
          re[place] = x[l * n + j].re, from[place] = x[l * n + j].im;
          expected[place] = y[l * n + j].re, wanted[place] = y[l * n + j].im;
        }
      ASSERT_TRUE(plan.run(way, count, {re, from, a.step, a.distance}, {to_re, to, a.step, a.distance}));
      EXPECT_SAME_VALUES(expected, to_re);
      EXPECT_SAME_VALUES(expected_im, to_im);
      const failing_memory memory(1);  // there is enough for one long line
      ASSERT_TRUE(plan.run(way, count, {re, from, a.step, a.distance}, {re, from, a.step, a.distance}));
      EXPECT_SAME_VALUES(expected, re);
    }
  }
}

TYPED_TEST(dft_line, transforms_many_lines) {
  for (int n : {1, 2, 7, 13, 16, 18, 27, 33, 37, 45, 49, 54, 64, 100, 360, 512, 1000})
    for (int count : {1, 3, 6, 37}) check_many<TypeParam>(n, count, count > 1);
}

// A spectrum as callers store it.
template <class R>
std::vector<R> packed(const std::vector<complex<double>>& spectrum, packing format) {
  const int n = int(spectrum.size());
  std::vector<R> y;
  for (int k = 0; k <= n / 2; ++k) {
    const bool real = k == 0 || 2 * k == n;
    if (format == packing::perm && 2 * k == n && n > 1) y.insert(y.begin() + 1, R(spectrum[k].re));
    else y.push_back(R(spectrum[k].re));
    if (format == packing::ccs || !real) y.push_back(real ? R(0) : R(spectrum[k].im));
  }
  return y;
}
template <class R>
void check_real(int n) {
  SCOPED_TRACE(n);
  dft::plan<R> plan;
  ASSERT_TRUE(plan.prepare(n));
  auto x = random_numbers<R>(n);
  for (auto& v : x) v.im = 0;
  const auto spectrum = transform(-1, x);
  std::vector<R> line;
  for (const auto& v : x) line.push_back(n * v.re);
  for (packing format : {packing::ccs, packing::pack, packing::perm}) {
    const auto expected = packed<R>(spectrum, format);
    const int room = int(expected.size());
    guarded<R> from(n), to(room), in_place(room);
    for (int j = 0; j < n; ++j) from[j] = in_place[j] = x[j].re;
    ASSERT_TRUE(plan.run_real(from, to, format));
    EXPECT_LE(distance(expected, to.data()), transform_tolerance(x));
    ASSERT_TRUE(plan.run_real(in_place, in_place, format));
    EXPECT_SAME_VALUES(to, in_place);

    // And back, whatever stands where zeros belong.
    std::copy_n(expected.begin(), room, to.begin());
    if (format == packing::ccs) {
      to[1] = unread<R>();
      if (n % 2 == 0) to[n + 1] = unread<R>();
    }
    guarded<R> home(n);
    ASSERT_TRUE(plan.run_to_real(to, home, format));
    EXPECT_LE(distance(line, home.data()), std::sqrt(n) * transform_tolerance(x));
    ASSERT_TRUE(plan.run_to_real(to, to, format));
    EXPECT_SAME_VALUES(home, to);
  }
}

TYPED_TEST(dft_line, transforms_real_numbers) {
  for (int n = 1; n <= 256; ++n) check_real<TypeParam>(n);  // many have functions of their own
  roads_taken taken;
  for (int n = 257; n <= 2500; ++n)
    if (taken.add(dft::engine::best_real_road<TypeParam>(n))) check_real<TypeParam>(n);
}

// Each road that threads share: with some that never start, too, the bits are those of one alone.
TYPED_TEST(dft_line, is_shared_by_as_many_threads_as_start) {
  static int starting;
  dfti_thread_iface slots{};
  slots.run[0] = [](int pieces, dfti_thread_iface::piece piece, void* context) {
    for (int i = 0; i < std::min(starting, pieces); ++i) piece(i, pieces, context);
  };
  int split = 4096;
  while (dft::engine::best_road<TypeParam>(split).road != road_plan::split) ++split;
  for (int n : {1 << 16, split, 32771, 2 * 32771}) {  // sweeps, and chirps around them
    dft::plan<TypeParam> plan;
    ASSERT_TRUE(plan.prepare(n));
    const auto x = random_numbers<TypeParam>(n + 2);
    const TypeParam* const reals = &x[0].re;
    std::vector<complex<TypeParam>> expected(n), y(n);
    std::vector<TypeParam> expected_reals(n + 2), real_y(n + 2);
    for (auto way : {forward, backward}) {
      ASSERT_TRUE(plan.run(way, x.data(), expected.data()));
      ASSERT_TRUE(plan.run_rows(way, packing::ccs, 1, reals, 0, expected_reals.data(), 0));
      for (int i : {0, 1, 4}) {
        starting = i;
        ASSERT_TRUE(plan.run(way, x.data(), y.data(), {&slots, 4}));
        EXPECT_SAME_VALUES(expected, y) << n;
        ASSERT_TRUE(plan.run_rows(way, packing::ccs, 1, reals, 0, real_y.data(), 0, {&slots, 4}));
        EXPECT_SAME_VALUES(expected_reals, real_y) << n;
      }
    }
  }
}

TEST(dft_line_plans, do_not_depend_on_the_mode_of_rounding) {
  for (int n : {137, 1000}) {
    dft::plan<double> plans[2];
    ASSERT_TRUE(plans[0].prepare(n));
    std::fesetround(FE_UPWARD);
    const bool ready = plans[1].prepare(n);
    std::fesetround(FE_TONEAREST);
    ASSERT_TRUE(ready);
    std::vector<double> x(n), spectra[2];
    for (int j = 0; j < n; ++j) x[j] = j % 7;
    for (int i : {0, 1}) {
      spectra[i].resize(n + 2);
      ASSERT_TRUE(plans[i].run_real(x.data(), spectra[i].data(), packing::ccs));
    }
    EXPECT_LE(distance(spectra[0], spectra[1].data()), 1e-12) << n;
  }
}

// Each request for memory fails once: the plan or the call says so, and nothing stays behind.
TEST(dft_line_memory, may_be_missing) {
  const int n = 1009;
  std::vector<complex<double>> x(n, {1, 1}), y(n);
  for (int failing = 1; failing > 0; ++failing) {
    failing_memory memory(failing);
    bool done;
    {
      dft::plan<double> plan;
      done = plan.prepare(n) && plan.run(forward, x.data(), y.data());
    }
    EXPECT_EQ(memory.held(), 0);
    if (memory.requests() < failing) {
      EXPECT_TRUE(done);
      break;
    }
    EXPECT_FALSE(done) << failing;
    EXPECT_EQ(y[0].re, 0);
  }
}

}  // namespace
}  // namespace qbr::test
