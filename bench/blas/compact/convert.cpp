/*
 * Times the conversion of many small square matrices from separate column-major arrays to the
 * compact format and back. Cases are registered while `added` is initialised; the body given to
 * `measure` prepares the data and hands just the conversion to `time`.
 */
#include "bench/measure.h"
#include "blas/compact/pack.h"
#include "frame/core.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"

namespace qbr::bench {
namespace {

using namespace compact;

QBR_BY_ELEMENT(gepack, qbr_blas_avx2_x, gepack_compact)
QBR_BY_ELEMENT(geunpack, qbr_blas_avx2_x, geunpack_compact)

const bool added = for_each_element([]<class T>(T one) {
  for (int n : {5, 8})
    for (int matrices : {64, 10000}) {
      auto add = [=](const char* routine, auto convert) {
        measure<T>(name("blas/%", routine, "_compact/", n, '/', matrices, "_matrices"), elements<T>(2, matrices, n, n),
                   [=](stopwatch& time) {
                     const int count = matrices * n * n;
                     core::buffer<T> full(count), packed(count);
                     // Either buffer is the source in one of the two directions, so both get
                     // filled.
                     std::fill_n(full.data(), count, one);
                     std::fill_n(packed.data(), count, one);
                     array<T*> address;
                     // The matrices lie back to back: for n = 5, matrix 2 starts at element 50.
                     for (int k = 0; k < matrices; ++k) address.push_back(full + k * n * n);
                     time([&] {
                       convert(column_major, n, n, address.data(), n, (real_of<T>*)packed.data(), n, format_256,
                               matrices);
                     });
                   });
      };
      add("gepack", gepack<T>);
      add("geunpack", geunpack<T>);
    }
});

}  // namespace
}  // namespace qbr::bench
