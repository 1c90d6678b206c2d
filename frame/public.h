// The headers of programs, as the library itself sees them: with its own complex numbers, and exported. Definitions are
// extern "C", too, and stand in no namespace: then none compiles that differs from its prototype.
#pragma once

#include "frame/export.h"
#include "simd/element.h"

#define QBR_API QBR_JUMP
#define QBR_COMPLEX_FLOAT qbr::complex<float>
#define QBR_COMPLEX_DOUBLE qbr::complex<double>
#include "qbr/blas.h"
#include "qbr/convolution.h"
#include "qbr/dft.h"
#include "qbr/lapack.h"
#include "qbr/poisson.h"
#include "qbr/services.h"
#include "qbr/sparse.h"
#include "qbr/trans.h"
