// The exported routines by precision: routines<double>::solve_2d.
#pragma once

#include <gtest/gtest.h>

#include "pde/exports.h"
#include "simd/element.h"

namespace qbr::test {

using real_types = testing::Types<float, double>;

template <class R>
struct routines;
#define ROUTINES(p, R)                                                              \
  template <>                                                                       \
  struct routines<R> {                                                              \
    static constexpr auto init = qbr_pdett_avx2__##p##_init_trig_transform;         \
    static constexpr auto commit = qbr_pdett_avx2_##p##_commit_trig_transform;      \
    static constexpr auto forward = qbr_pdett_avx2_##p##_forward_trig_transform;    \
    static constexpr auto backward = qbr_pdett_avx2__##p##_backward_trig_transform; \
    static constexpr auto init_2d = qbr_pdepl_avx2_##p##_init_helmholtz_2d;         \
    static constexpr auto commit_2d = qbr_pdepl_avx2_##p##_commit_helmholtz_2d;     \
    static constexpr auto solve_2d = qbr_pdepl_avx2_##p##_helmholtz_2d;             \
    static constexpr auto init_3d = qbr_pdepl_avx2_##p##_init_helmholtz_3d;         \
    static constexpr auto commit_3d = qbr_pdepl_avx2_##p##_commit_helmholtz_3d;     \
    static constexpr auto solve_3d = qbr_pdepl_avx2_##p##_helmholtz_3d;             \
    static constexpr auto init_np = qbr_pdepl_avx2_##p##_init_sph_np;               \
    static constexpr auto commit_np = qbr_pdepl_avx2_##p##_commit_sph_np;           \
    static constexpr auto solve_np = qbr_pdepl_avx2_##p##_sph_np;                   \
    static constexpr auto init_p = qbr_pdepl_avx2_##p##_init_sph_p;                 \
    static constexpr auto commit_p = qbr_pdepl_avx2_##p##_commit_sph_p;             \
    static constexpr auto solve_p = qbr_pdepl_avx2_##p##_sph_p;                     \
  };
QBR_FOR_EACH_REAL(ROUTINES)
#undef ROUTINES

}  // namespace qbr::test
