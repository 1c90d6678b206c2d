// The headers of programs, as the library itself sees them: with its own complex numbers, and exported. Definitions are
// extern "C", too: then none compiles that differs from its prototype. Headers of kernels are included behind this one.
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

namespace qbr {

template <class T, class S, class D>
constexpr auto by_precision(S in_single, D in_double) {
  if constexpr (std::is_same_v<real_of<T>, float>) return in_single;
  else return in_double;
}
template <class T, class S, class D, class C, class Z>
constexpr auto by_element(S s, D d, C c, Z z) {
  if constexpr (is_complex<T>) return by_precision<T>(c, z);
  else return by_precision<T>(s, d);
}

}  // namespace qbr

// name<T> for functions that have the letter of the element type between two parts of their names:
// QBR_BY_ELEMENT(dot, qbr_blas_, dot) makes dot<float> of qbr_blas_sdot.
#define QBR_BY_ELEMENT(name, before, after) \
  template <class T>                        \
  constexpr auto name = ::qbr::by_element<T>(before##s##after, before##d##after, before##c##after, before##z##after);
#define QBR_BY_PRECISION(name, before, s, d, after) \
  template <class T>                                \
  constexpr auto name = ::qbr::by_precision<T>(before##s##after, before##d##after);
#define QBR_BY_REAL(name, before, after) QBR_BY_PRECISION(name, before, s, d, after)
#define QBR_BY_COMPLEX(name, before, after) QBR_BY_PRECISION(name, before, c, z, after)
