#include "dft/engine/grid.h"

#include <numeric>

#include "tests/support/guarded.h"
#include "tests/support/numbers.h"
#include "tests/support/transform.h"

namespace qbr::test {
namespace {

using dft::engine::dimension, dft::engine::grid, dft::engine::kind;
using sizes = std::vector<int>;

// How arrays lie in memory: lines of neighbours one after the other or side by side, both parts together or apart, and
// with places that nobody may write after each element and each row.
struct layout {
  const char* name;
  bool side_by_side, apart;
  int gap;
};
constexpr layout layouts[] = {{"rows", false, false, 0},
                              {"columns", true, false, 0},
                              {"columns with gaps", true, false, 2},
                              {"rows with gaps", false, false, 3},
                              {"rows, parts apart", false, true, 0},
                              {"columns, parts apart", true, true, 0}};

// The first size counts the arrays, the others are transformed.
struct placed {
  sizes n, step;
  int extent;
  placed(const sizes& n, const layout& l, int unit) : n(n), step(n.size()), extent(unit) {
    int next = unit + (l.side_by_side ? 0 : l.gap);
    auto place = [&](int i) { step[i] = next, next = next * n[i] + l.gap; };
    if (l.side_by_side) place(0);
    for (int i = int(n.size()) - 1; i >= l.side_by_side; --i) place(i);
    for (size_t i = 0; i < n.size(); ++i) extent += (n[i] - 1) * step[i];
  }
  int count() const { return std::accumulate(n.begin(), n.end(), 1, std::multiplies<>()); }
  int place(int i) const {
    int sum = 0;
    for (int d = int(n.size()) - 1; d >= 0; i /= n[d--]) sum += i % n[d] * step[d];
    return sum;
  }
};

// Along all sizes but the first.
std::vector<complex<double>> transform_all(int sign, const sizes& n, std::vector<complex<double>> v) {
  int inner = 1;
  for (int d = int(n.size()) - 1; d > 0; inner *= n[d--])
    for (int i = 0; i < int(v.size()); ++i) {
      if (i / inner % n[d] != 0) continue;
      std::vector<complex<double>> line(n[d]);
      for (int j = 0; j < n[d]; ++j) line[j] = v[i + j * inner];
      line = transform(sign, line);
      for (int j = 0; j < n[d]; ++j) v[i + j * inner] = line[j];
    }
  return v;
}

template <class R>
void check(kind what, const sizes& n, const layout& l) {
  SCOPED_TRACE(testing::PrintToString(n) + ", " + l.name + ", kind " + std::to_string(int(what)));
  const bool from_real = what == kind::to_spectra, to_real = what == kind::to_real;
  const int last = n.back(), unit = l.apart ? 1 : 2;
  sizes half = n;
  half.back() = last / 2 + 1;
  const placed in(to_real ? half : n, l, from_real ? 1 : unit), out(from_real ? half : n, l, to_real ? 1 : unit);
  auto among_all = [&](int i, const placed& p) { return i / p.n.back() * last + i % p.n.back(); };

  random_values random;
  std::vector<complex<double>> x(std::accumulate(n.begin(), n.end(), 1, std::multiplies<>()));
  for (auto& v : x) v = {random.real_value<R>(), from_real || to_real ? 0.0 : random.real_value<R>()};
  const double scale = 0.5, tolerance = scale * transform_tolerance(x) * (sizeof(R) == 4 ? 5e8 : 1);
  auto y = transform_all(what == kind::backward ? 1 : -1, n, x);
  if (to_real) {  // the spectrum of real numbers goes back to a multiple of them
    std::swap(x, y);
    for (auto& v : x) v.re *= double(n[0]) / y.size(), v.im *= double(n[0]) / y.size();
  }

  guarded<R> from(in.extent), from_im(l.apart ? in.extent : 0), to(out.extent), to_im(l.apart ? out.extent : 0);
  R *im = l.apart ? from_im.data() : from + 1, *result_im = l.apart ? to_im.data() : to + 1;
  for (int i = 0; i < in.count(); ++i) {
    from[in.place(i)] = R(x[among_all(i, in)].re);
    if (!from_real) im[in.place(i)] = R(x[among_all(i, in)].im);
  }
  const std::vector<R> before(from.begin(), from.end());
  std::vector<dimension> d;
  for (size_t i = 0; i < n.size(); ++i) d.push_back({n[i], in.step[i], out.step[i]});
  const std::span<const dimension> all(d);
  grid<R> plan;
  ASSERT_TRUE(plan.plan(what, all.first(1), all.subspan(1), R(scale)));
  ASSERT_TRUE(plan.run({from, im}, {to, result_im}));
  EXPECT_SAME_VALUES(before, from);

  double worst = 0;
  for (int i = 0; i < out.count(); ++i) {
    const auto expected = y[among_all(i, out)];
    worst = std::max(worst, std::abs(scale * expected.re - to[out.place(i)]));
    if (!to_real) worst = std::max(worst, std::abs(scale * expected.im - result_im[out.place(i)]));
  }
  EXPECT_LE(worst, tolerance);
  const auto written = std::count_if(to.begin(), to.end(), [](R v) { return v == v; });
  EXPECT_EQ(written, out.count() * (l.apart || to_real ? 1 : 2)) << "numbers written";

  if (from_real || to_real || l.apart) return;
  ASSERT_TRUE(plan.run({from, im}, {from, im}));
  EXPECT_SAME_VALUES(to, from);
}

TEST(dft_grid, transforms_arrays_in_all_layouts) {
  const sizes shapes[] = {{3, 1},     {5, 8},       {4, 37},         {3, 64},      {2, 8, 8},
                          {1, 9, 37}, {1, 3, 4, 5}, {2, 3, 4, 5, 2}, {1, 1, 2, 3}, {9, 80}};
  for (const sizes& n : shapes)
    for (const layout& l : layouts)
      for (kind what : {kind::forward, kind::backward, kind::to_spectra, kind::to_real}) {
        check<double>(what, n, l);
        check<float>(what, n, l);
      }
}

}  // namespace
}  // namespace qbr::test
