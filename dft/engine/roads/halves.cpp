// Long even lines of real numbers: one of half as many complex numbers, z[j] = x[2j] + i*x[2j+1].
#include "dft/engine/roads/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

// Joins elements k and h-k for 0 < k < h = n/2. With a = Z[k] and b = conj(Z[h-k]),
//   X[k] = (a + b + t) / 2,  X[h-k] = conj(a + b - t) / 2,  t = -i * exp(-2*pi*i*k/n) * (a - b),
// and the way back has the same form with the conjugate factor and without the halves. x and y may be the same.
// Takes the vectors of k from `first` to `end`; the one behind the last whole vector is what is left.
template <class R>
QBR_PASS void join_halves(const complex<R>* x, complex<R>* y, int h, const turn<R>* t, int first, int end) {
  constexpr int w = wide<R>;
  const int whole = (h - 1 + w) / (2 * w), until = 1 + std::min(end, whole) * w;
  int k = 1 + first * w, last = h - k;
  for (t += first; k < until; k += w, last -= w, ++t) {
    const auto a = load<w>(x + k).parts, b = reverse(load<w>(x + last - w + 1)).parts;
    const auto one = broadcast<2 * w>(R(1));
    const auto sum = detail::fma_add_subtract(a, one, b), turned_difference = turned(detail::subtract_add(a, b), *t);
    store(&y[k].re, sum + turned_difference);
    const complexes<R, w> other{sum - turned_difference};
    store(&y[last - w + 1].re, conj(reverse(other)).parts);
  }
  for (int l = 0; end > whole && k <= last; ++k, --last, ++l) {
    const complex<R> a = x[k], b = conj(x[last]), sum = a + b, turn = t->factors[l];
    const complex<R> turned_difference = product(turn, a - b);
    y[k] = sum + turned_difference;
    y[last] = conj(sum - turned_difference);
  }
}

template <class R>
class halves_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, const road_plan&) {
    const int groups = n / 4 / wide<R> + 1;
    way_ = way;
    turns_ = table<turn<R>>(groups);
    if (!turns_) return false;
    // A quarter of a turn more than k / n.
    make_turns<R>(turns_, groups, {n + 4.0, 4, 4 * wide<R>, 0}, 4.0 * n, way);
    if (!line_.plan(n / 2, way, way == forward ? R(0.5) : R(1))) return false;
    this->work_elements_ = line_.work_elements();
    return true;
  }
  void run(const R* from, R* to, element* work) const override { run_shared(from, to, work, {}); }
  void run_shared(const R* from, R* to, element* work, const team& helpers) const override {
    const int h = line_.length();
    const element* x = reinterpret_cast<const element*>(from);
    element* y = reinterpret_cast<element*>(to);
    auto join = [&](const element* from) {
      share(&helpers, h / 2 / wide<R> + 1, 1024, [&](int first, int end) {
        join_halves<R>(from, y, h, turns_, first, end);
        return int(done);
      });
    };
    if (way_ == forward) {
      line_.run_shared(x, y, work, helpers);
      const element first = y[0];
      join(y);
      y[0] = {2 * (first.re + first.im), 0};
      y[h] = {2 * (first.re - first.im), 0};
    } else {
      const element ends{x[0].re, x[h].re};
      join(x);
      y[0] = {ends.re + ends.im, ends.re - ends.im};
      line_.run_shared(y, y, work, helpers);
    }
  }

 private:
  direction way_{};
  table<turn<R>> turns_;
  line<R> line_;
};

}  // namespace

QBR_DEFINE_REAL_ROAD(halves, halves_road)

}  // namespace qbr::dft::engine
