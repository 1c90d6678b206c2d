// Short lines of floats whose factors fill no vector: two doubles do.
#include <algorithm>

#include "dft/engine/line.h"
#include "dft/engine/roads/road.h"

namespace qbr::dft::engine {

namespace {

template <class R>
class doubles_road : public road<R> {
 public:
  using element = complex<R>;

  bool plan(int n, direction way, R scale, const road_plan&) {
    if (!line_.plan(n, way, scale)) return false;
    this->work_elements_ = 2 * (2 * row_of(n) + line_.work_elements());
    return true;
  }

  // Two numbers at a time, the last two again if n is odd.
  void run(const element* from, element* to, element* work) const override {
    const int n = line_.length(), last = n - 2;
    auto* const x = reinterpret_cast<complex<double>*>(work);
    auto* const y = x + row_of(n);
    for (int i = 0; i < n; i += 2) {
      const int j = std::min(i, last);
      store(&x[j].re, __builtin_convertvector(load<4>(&from[j].re), vec<double, 4>));
    }
    line_.run(1, x, 0, y, 0, y + row_of(n));
    for (int i = 0; i < n; i += 2) {
      const int j = std::min(i, last);
      store(&to[j].re, __builtin_convertvector(load<4>(&y[j].re), vec<R, 4>));
    }
  }

 private:
  line<double> line_;
};

}  // namespace

QBR_DEFINE_ROAD(doubles, doubles_road)

}  // namespace qbr::dft::engine
