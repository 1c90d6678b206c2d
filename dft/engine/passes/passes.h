// The passes that exist, by their length.
#pragma once

#include "dft/engine/passes/pass.h"

// Lengths of the passes from columns and from rows, with what a vector of columns costs in each (tenths of a
// nanosecond, measured).
// clang-format off
#define QBR_FOR_EACH_PASS(M)                                                                                     \
  M(2, 9, 25) M(3, 15, 35) M(4, 22, 43) M(5, 45, 65) M(6, 43, 75) M(7, 80, 124) M(8, 65, 100) M(9, 96, 150)      \
  M(10, 90, 153) M(11, 180, 240) M(12, 106, 168) M(13, 235, 300) M(14, 185, 255) M(15, 187, 263)                 \
  M(16, 150, 232) M(17, 500, 590) M(18, 225, 320) M(19, 640, 735) M(20, 222, 314) M(21, 344, 419)                \
  M(24, 252, 390) M(25, 367, 572) M(27, 460, 640) M(28, 440, 600) M(32, 397, 548) M(36, 450, 660)                \
  M(40, 580, 720) M(45, 800, 1100) M(48, 616, 950) M(50, 950, 1200) M(64, 1150, 1410)
#define QBR_FOR_EACH_SHORT_PASS(M)                                                                               \
  M(2, , ) M(3, , ) M(4, , ) M(5, , ) M(6, , ) M(7, , ) M(8, , ) M(9, , ) M(10, , ) M(11, , ) M(12, , ) M(13, , ) \
  M(14, , ) M(15, , ) M(16, , ) M(17, , ) M(19, , ) M(20, , ) M(25, , ) M(32, , )
// clang-format on

namespace qbr::dft::engine {

// Null where there is no such pass.
template <class R, pass_kind Kind>
pass_function<R> pass_of_length(int n);

// Defines it. Each kind and precision has a file of its own, because these files take long to compile.
#define QBR_PASS_CASE(N, first, last) \
  case N:                             \
    return run_pass<N, pass_number, kind>;
#define QBR_PASSES(R, Kind, FOR_EACH)                    \
  template <>                                            \
  pass_function<R> pass_of_length<R, Kind>(int length) { \
    using pass_number = R;                               \
    constexpr pass_kind kind = Kind;                     \
    switch (length) { FOR_EACH(QBR_PASS_CASE) }          \
    return nullptr;                                      \
  }

}  // namespace qbr::dft::engine
