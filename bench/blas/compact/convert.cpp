#include "bench/measure.h"
#include "blas/compact/exports.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

using namespace compact;

const bool added = for_each_element([]<class T>(T one) {
  for (int n : {5, 8})
    for (int matrices : {64, 10000}) {
      auto add = [=](const char* routine, auto convert) {
        measure<T>(name("blas/%", routine, "_compact/", n, '/', matrices, "_matrices"), elements<T>(2, matrices, n, n),
                   [=](stopwatch& time) {
                     const int count = matrices * n * n;
                     core::buffer<T> full(count), packed(count);
                     std::fill_n(full.data(), count, one);
                     std::fill_n(packed.data(), count, one);
                     array<T*> address;
                     for (int k = 0; k < matrices; ++k) address.push_back(full + k * n * n);
                     time([&] {
                       convert(column_major, n, n, address.data(), n, (real_of<T>*)packed.data(), n, format_256,
                               matrices);
                     });
                   });
      };
      add("gepack", exports<T>::pack);
      add("geunpack", exports<T>::unpack);
    }
});

}  // namespace
}  // namespace qbr::bench
