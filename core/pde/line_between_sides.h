// A line of a grid between two sides: what it becomes when its direction is transformed, and back.
//
// A line has n+1 values. Modes lie where the spectrum has their eigenvalues: sines of periodic lines from the upper end
// down. What lies on a side with given values, and behind the last mode, means nothing and is left as 0.
#pragma once

#include <cstring>

#include "core/kernels.h"
#include "frame/records/pde.h"
#include "simd/element.h"

namespace qbr::pde {

// The kernels' transforms, backward and forward.
template <class R>
struct trig_transforms;
#define TRIG_TRANSFORMS(p, R)                                                                              \
  template <>                                                                                              \
  struct trig_transforms<R> {                                                                              \
    using function = bound_function<int(R * f, void** handle, transform_words*, R* reals, int32_t* stat)>; \
    static inline constinit function run[] = {{kernels, "qbr_pdett_avx2_" #p "_backward_trig_transform"},  \
                                              {kernels, "qbr_pdett_avx2_" #p "_forward_trig_transform"}};  \
  };
QBR_FOR_EACH_REAL(TRIG_TRANSFORMS)
#undef TRIG_TRANSFORMS

// Threads may share it.
template <class R>
class line_between_sides {
 public:
  static constexpr bool closes = false;

  // `direction` counts the transformed ones.
  line_between_sides(const pde_step_rec& r, int direction, pair sides, int n, void* handle)
      : sides_(sides), n_(n), handle_(handle), words_(r.iparp->transforms[direction].words) {
    auto& reals = problem_reals<R>::of(field<R>(r.par_d, r.par_s));
    reals_ = reals.at(r.iparp->tables[direction].first);
    if (sides == dn) words_.type = half_step_sines;  // with the tables of the cosines
  }

  int work() const { return 0; }

  bool forward(R* f, R*) const {
    const int n = n_;
    // Commit has halved sides with given slopes.
    if (sides_ == nn || sides_ == nd) f[0] *= 2;
    if (sides_ == nn || sides_ == dn) f[n] *= 2;
    if (sides_ == nd) f[n] = 0;
    if (sides_ == dn) f[0] = 0;
    if (!run(true, f)) return false;
    if (sides_ == dn) std::memmove(f, f + 1, n * sizeof(R));
    if (sides_ != nn) f[n] = 0;
    return true;
  }
  bool backward(R* f, R*) const {
    if (sides_ == dn) {
      std::memmove(f + 1, f, n_ * sizeof(R));
      f[0] = 0;
    }
    return run(false, f);
  }

 private:
  // With a copy of the words: transforms keep their status there.
  bool run(bool forward, R* f) const {
    transform_words words = words_;
    void* handle = handle_;
    int32_t stat;
    return trig_transforms<R>::run[forward](f, &handle, &words, reals_, &stat) == 0;
  }

  pair sides_;
  int n_;
  void* handle_;
  transform_words words_;
  R* reals_;
};

}  // namespace qbr::pde
