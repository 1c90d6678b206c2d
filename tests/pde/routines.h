// The exported routines by precision: solve_2d<double>(..).
#pragma once

#include <gtest/gtest.h>

#include "pde/exports.h"
#include "simd/element.h"

namespace qbr::test {

using real_types = testing::Types<float, double>;

// A typed test calls init<R>, commit<R> and the rest with R as float or double, so one test body
// serves both precisions. The prefix and the suffix are the parts of a routine's name on either
// side of its precision. For a transform the tests call init, then commit, then forward or
// backward.
QBR_BY_REAL(init, qbr_pdett_avx2_, _init_trig_transform)
QBR_BY_REAL(commit, qbr_pdett_avx2_, _commit_trig_transform)
QBR_BY_REAL(forward, qbr_pdett_avx2_, _forward_trig_transform)
QBR_BY_REAL(backward, qbr_pdett_avx2_, _backward_trig_transform)
QBR_BY_REAL(init_2d, qbr_pdepl_avx2_, _init_helmholtz_2d)
QBR_BY_REAL(commit_2d, qbr_pdepl_avx2_, _commit_helmholtz_2d)
QBR_BY_REAL(solve_2d, qbr_pdepl_avx2_, _helmholtz_2d)
QBR_BY_REAL(init_3d, qbr_pdepl_avx2_, _init_helmholtz_3d)
QBR_BY_REAL(commit_3d, qbr_pdepl_avx2_, _commit_helmholtz_3d)
QBR_BY_REAL(solve_3d, qbr_pdepl_avx2_, _helmholtz_3d)
QBR_BY_REAL(init_np, qbr_pdepl_avx2_, _init_sph_np)
QBR_BY_REAL(commit_np, qbr_pdepl_avx2_, _commit_sph_np)
QBR_BY_REAL(solve_np, qbr_pdepl_avx2_, _sph_np)
QBR_BY_REAL(init_p, qbr_pdepl_avx2_, _init_sph_p)
QBR_BY_REAL(commit_p, qbr_pdepl_avx2_, _commit_sph_p)
QBR_BY_REAL(solve_p, qbr_pdepl_avx2_, _sph_p)

}  // namespace qbr::test
