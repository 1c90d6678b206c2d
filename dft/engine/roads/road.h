// A way to transform lines that are longer than two passes inside the first cache, or that have large factors.
#pragma once

#include "dft/engine/passes/memory.h"
#include "dft/engine/roads/choice.h"

namespace qbr::dft::engine {

template <class R>
class road {
 public:
  using element = complex<R>;

  virtual ~road() = default;
  static void operator delete(void*) {}  // the memory has an owner of its own

  // `to` may be `from`. The work area holds work_elements() numbers.
  virtual void run(const element* from, element* to, element* work) const = 0;
  size_t work_elements() const { return work_elements_; }

 protected:
  size_t work_elements_ = 0;
};

// Transforms of n numbers that are multiplied by `scale`. Null if there is no memory.
#define QBR_ROAD(name) \
  template <class R>   \
  kept<road<R>> name(int n, direction, R scale, const road_plan&);
QBR_ROAD(three_passes)
QBR_ROAD(sweeps)
QBR_ROAD(chirp)
QBR_ROAD(plane)
QBR_ROAD(sums)
QBR_ROAD(powers)
#undef QBR_ROAD

// Defines one by a class with a function plan(n, way, scale, road_plan).
#define QBR_DEFINE_ROAD(name, type)                                           \
  template <class R>                                                          \
  kept<road<R>> name(int n, direction way, R scale, const road_plan& p) {     \
    auto made = keep<type<R>>();                                              \
    if (made && !made->plan(n, way, scale, p)) made.reset();                  \
    return made;                                                              \
  }                                                                           \
  template kept<road<double>> name(int, direction, double, const road_plan&); \
  template kept<road<float>> name(int, direction, float, const road_plan&);

}  // namespace qbr::dft::engine
