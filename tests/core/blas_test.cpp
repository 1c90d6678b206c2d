#include "core/blas.h"

#include "frame/core_blas.h"
#include "frame/library_search.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_blas, every_routine_has_its_kernel) {
  void* kernels = load_library("qbr_avx2.1.so");
#define CHECK(result, name, kernel, parameters, arguments) \
  EXPECT_TRUE(find_function(kernels, "qbr_blas_avx2_" #kernel)) << #name;
  QBR_FOR_EACH_BLAS_ROUTINE(CHECK)
}

TEST(public_blas, arguments_and_results_arrive) {
  complex<float> x[] = {{1, 2}, {0, 0}, {3, 0}}, y[] = {{0, 1}, {2, 0}};
  EXPECT_SAME_BITS((complex<float>{8, 1}), core::dotc(2, x, 2, y, 1));
  EXPECT_EQ(core::nrm2(2, y, 1), std::sqrt(5.0f));
  core::axpy(2, complex<float>{0, 1}, x, 2, y, -1);
  EXPECT_SAME_BITS((complex<float>{0, 4}), y[0]);
  EXPECT_SAME_BITS((complex<float>{0, 1}), y[1]);
  double a[] = {1, 0, 0, 1}, v[] = {-3, 4};
  EXPECT_EQ(core::iamax(2, v, 1), 2);
  core::geru(2, 2, 2.0, v, 1, v, 1, a, 2);
  EXPECT_EQ(a[2], -24);
}

}  // namespace
}  // namespace qbr::test
