/* Every header serves programs in the oldest C. */
#include "qbr/blas.h"
#include "qbr/convolution.h"
#include "qbr/dft.h"
#include "qbr/lapack.h"
#include "qbr/poisson.h"
#include "qbr/services.h"
#include "qbr/sparse.h"
#include "qbr/trans.h"
