#include "bench/measure.h"
#include "blas/gemm/variants/exports.h"

namespace qbr::bench {
namespace {

// Three real products in place of four.
const bool added = for_each_complex([]<class T>(T one) {
  for (int n : {64, 250, 1000})
    measure<T>(name("blas/%gemm3m/", n), multiply_adds<T>(0.75, n, n, n), [=](stopwatch& time) {
      const T zero{};
      const array<T> a(n * n, one), b(a);
      array<T> c(n * n);
      time([&] {
        gemm::gemm3m_exports<T>::multiply("N", "T", &n, &n, &n, &one, a.data(), &n, b.data(), &n, &zero, c.data(), &n);
      });
    });
});

}  // namespace
}  // namespace qbr::bench
