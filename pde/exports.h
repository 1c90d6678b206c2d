// The exported trigonometric transforms and Poisson solvers. qbr/poisson.h says how they are used.
#pragma once

#include "frame/records/pde_routines.h"

using qbr::pde::problem_words, qbr::pde::transform_words;

#define QBR_DECLARE(result, family, name, parameters, arguments) \
  QBR_EXPORT result qbr_##family##_avx2_##name parameters;
QBR_FOR_EACH_PDE_ROUTINE(QBR_DECLARE, QBR_DECLARE, QBR_DECLARE)
// The same transforms under names of their own: qbr_pdett_avx2__d_commit_trig_transform.
QBR_TRIG_TRANSFORMS(QBR_DECLARE, _s, float, int32_t)
QBR_TRIG_TRANSFORMS(QBR_DECLARE, _d, double, int32_t)
QBR_TRIG_FREE(QBR_DECLARE, _free_trig_transform)
#undef QBR_DECLARE
