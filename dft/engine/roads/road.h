// A way to transform lines that are longer than two passes inside the first cache, or that have large factors.
#pragma once

#include "dft/engine/passes/memory.h"
#include "dft/engine/roads/choice.h"
#include "dft/engine/team.h"

namespace qbr::dft::engine {

// Of complex numbers, or of real ones: then forward to half a spectrum, backward from there, with the parts of complex
// numbers as neighbours.
template <class T>
class road {
 public:
  using element = complex<real_of<T>>;

  virtual ~road() = default;
  static void operator delete(void*) {}  // the memory has an owner of its own

  // `to` may be `from`. The work area holds work_elements() numbers.
  virtual void run(const T* from, T* to, element* work) const = 0;
  // The same, with threads that share the steps of long lines.
  virtual void run_shared(const T* from, T* to, element* work, const team&) const { run(from, to, work); }
  size_t work_elements() const { return work_elements_; }

 protected:
  size_t work_elements_ = 0;
};

// Transforms of n numbers that are multiplied by `scale`. Null if there is no memory, here and below.
#define QBR_ROAD(name) \
  template <class R>   \
  kept<road<complex<R>>> name(int n, direction, R scale, const road_plan&);
QBR_ROAD(three_passes)
QBR_ROAD(sweeps)
QBR_ROAD(chirp)
QBR_ROAD(plane)
QBR_ROAD(sums)
QBR_ROAD(powers)
#undef QBR_ROAD

// Transforms of n real numbers.
#define QBR_REAL_ROAD(name) \
  template <class R>        \
  kept<road<R>> name(int n, direction, const road_plan&);
QBR_REAL_ROAD(two_real_passes)
QBR_REAL_ROAD(halves)
QBR_REAL_ROAD(real_sums)
QBR_REAL_ROAD(real_powers)
QBR_REAL_ROAD(real_chirp)
QBR_REAL_ROAD(parts)
#undef QBR_REAL_ROAD

// Defines one by a class with a function plan(n, way, scale, road_plan), or without the scale.
#define QBR_DEFINE_ROAD(name, type)                                                    \
  template <class R>                                                                   \
  kept<road<complex<R>>> name(int n, direction way, R scale, const road_plan& p) {     \
    auto made = keep<type<R>>();                                                       \
    if (made && !made->plan(n, way, scale, p)) made.reset();                           \
    return made;                                                                       \
  }                                                                                    \
  template kept<road<complex<double>>> name(int, direction, double, const road_plan&); \
  template kept<road<complex<float>>> name(int, direction, float, const road_plan&);
#define QBR_DEFINE_REAL_ROAD(name, type)                              \
  template <class R>                                                  \
  kept<road<R>> name(int n, direction way, const road_plan& p) {      \
    auto made = keep<type<R>>();                                      \
    if (made && !made->plan(n, way, p)) made.reset();                 \
    return made;                                                      \
  }                                                                   \
  template kept<road<double>> name(int, direction, const road_plan&); \
  template kept<road<float>> name(int, direction, const road_plan&);

}  // namespace qbr::dft::engine
