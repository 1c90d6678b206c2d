// Poisson and Helmholtz problems, -laplacian(u) + q u = f, on rectangles, boxes and spheres, and the trigonometric
// transforms below them. Arguments go by address, and `stat` tells the outcome: 0, 1 after a warning, negative values
// after a failure. examples/poisson.cpp solves a problem from start to end.
//
// A problem has four steps:
//
// 1. qbr_pdepl_d_init_helmholtz_2d notes where it lies, how many intervals the grid has along each axis, q, and its
//    sides by two letters for each axis: D given values, N given outward slopes, P P periodic. The records of the
//    program then hold its state: `words`, which starts as zeros, and `reals` with plane_reals(..) elements.
// 2. qbr_pdepl_d_commit_helmholtz_2d takes f on all points, x fastest, with the values on each side, and prepares it.
// 3. qbr_pdepl_d_helmholtz_2d turns it into u. With stat 1 there is no unique solution: this one has the mean 0.
//    The next right side needs `words.state = 9` and steps 2 and 3 only.
// 4. qbr_pdepl_free_helmholtz_2d.
//
// Boxes have a handle for x and one for y. Where the steps along x differ, commit also takes all nx of them in `mesh`,
// and the handles are those of z and y.
//
// A transform likewise: init, commit, any number of forward and backward ones, free. Its types are sines and cosines
// between whole steps (0, 1), cosines and sines between whole and half steps (2, 3), and between half steps (4, 5).
#pragma once

#include "frame/pde_routines.h"

#define QBR_DECLARE(result, family, name, parameters, arguments) QBR_EXPORT result qbr_##family##_##name parameters;
QBR_FOR_EACH_PDE_ROUTINE(QBR_DECLARE)
#undef QBR_DECLARE
