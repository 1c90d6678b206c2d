#include "dft/engine/roads/powers.h"

#include "dft/engine/roads/chirp.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class powers_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    const int m = n - 1;
    scale_ = scale;
    powers_ = powers_of_generator(n);
    spectrum_ = table<element>(m);
    const table<common_turn<R>> turns(n);
    if (!powers_ || !spectrum_ || !turns || !line_.plan(m)) return false;
    make_turns(turns.get(), n, 1, n, way);
    for (int q = 0; q < m; ++q) {
      const common_turn<R>& t = turns[powers_[q]];
      spectrum_[q ? m - q : 0] = (scale / m) * element{t.c, t.s.im};
    }
    if (!line_.run(spectrum_, spectrum_)) return false;
    for (int k = 0; k < m; ++k) spectrum_[k] = conj(spectrum_[k]);
    this->work_elements_ = row_of(m) + line_.work_elements();
    return true;
  }

  void run(const element* from, element* to, element* work) const override {
    const int m = line_.length();
    element* const rest = work + row_of(m);
    const element first = scale_ * from[0];
    for (int q = 0; q < m; ++q) store(work + q, load<1>(from + powers_[q]));
    line_.run(1, work, 0, work, 0, rest);
    to[0] = first + scale_ * work[0];
    // The way back is one there for conjugate numbers.
    multiply<true, R>(work, spectrum_, work, m);
    line_.run(1, work, 0, work, 0, rest);
    for (int q = 0; q < m; ++q) store(to + powers_[q ? m - q : 0], first + conj(load<1>(work + q)));
  }

 private:
  R scale_ = 1;
  line<R> line_;
  table<int> powers_;
  table<element> spectrum_;  // conjugate
};

}  // namespace

QBR_DEFINE_ROAD(powers, powers_road)

}  // namespace qbr::dft::engine
