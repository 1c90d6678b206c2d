#include "bench/measure.h"
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "frame/core.h"

namespace qbr::bench {
namespace {

// One block of a large product: m rows of A, all in the second-level cache or beyond, against n columns of B.
const bool added = for_each_element([]<class T>(T one) {
  for (auto [m, n, k] : {std::array{960, 192, 192}, {64, 64, 64}, {47, 5, 256}})
    measure<T>(name("blas/%gemm/micro_kernel/", m, 'x', n, 'x', k), multiply_adds<T>(m, n, k), [=](stopwatch& time) {
      core::buffer<T> a(m * k), b(k * n), c(m * n);
      std::fill_n(a.data(), m * k, one);
      std::fill_n(b.data(), k * n, one);
      std::fill_n(c.data(), m * n, T{});
      time([&] { gemm::micro_kernel<T, gemm::result::add>(m, n, k, a.data(), b.data(), c.data(), m); });
    });
});

}  // namespace
}  // namespace qbr::bench
