// Quotients of complex doubles are formed in the x87 unit. Programs for Windows set it to 53 digits, and still get the
// bits of all others.
#include "simd/extended_precision.h"

#include <gtest/gtest.h>

#include <vector>

#include "blas/gemm/direct/whole_operation.h"
#include "blas/level2/level2.h"
#include "frame/core/lapack.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "qbr/kernels/sparse.h"
#include "qbr/kernels/spblas.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

using Z = complex<double>;

QBR_BY_ELEMENT(getrf, qbr_lapack_ps_avx2_, getrf_small)
QBR_BY_ELEMENT(getrs, qbr_lapack_ps_avx2_, getrs_small)
QBR_BY_ELEMENT(getc2, qbr_lapack_ps_avx2_, getc2)
constexpr int n = 12, one = 1;

// Bits 0x300 of the control word choose the digits: 0x300 stands for 64 and 0x200 for 53. Both
// bits are cleared first and the others stay as they were.
void set_digits(int control) {
  uint16_t word;
  asm volatile("fnstcw %0" : "=m"(word));
  word = uint16_t((word & ~0x300) | control);
  asm volatile("fldcw %0" ::"m"(word));
}

// Each solve gets a matrix a of n by n numbers and a right side x behind it, and runs once per
// setting.
TEST(x87_unit, may_have_any_setting) {
  const std::pair<const char*, void (*)(Z * a, Z * x)> solves[] = {
      {"trsv", [](Z* a, Z* x) { level2::trsv(triangle::upper, view::n, false, n, a, n, strided(x, 1)); }},
      {"tbsv", [](Z* a, Z* x) { level2::tbsv(triangle::lower, view::t, false, n, 3, a, n, strided(x, 1)); }},
      {"tpsv", [](Z* a, Z* x) { level2::tpsv(triangle::upper, view::c, false, n, a, strided(x, 1)); }},
      {"trsm",
       [](Z* a, Z* x) {
         gemm::trsm_direct(side::left, triangle::lower, view::n, false, n, 1, Z{1, 0}, a, n, x, n);
       }},
      {"getrf, getrs",
       [](Z* a, Z* x) {
         // getrs needs the factors and pivots that getrf has just left in a and pivots.
         int pivots[n], info;
         getrf<Z>(&n, &n, a, &n, pivots, &info);
         getrs<Z>("N", &n, &one, a, &n, pivots, x, &n, &info);
       }},
      {"getc2",
       [](Z* a, Z*) {
         int rows[n], columns[n], info;
         getc2<Z>(&n, a, &n, rows, columns, &info);
       }},
      {"dtsvb",
       [](Z* a, Z* x) {
         int info;
         qbr_lapack_ps_avx2_zdtsvb(&n, &one, a, a + n, a + 2 * n, x, &n, &info);
       }},
      {"skysv",
       [](Z* a, Z* x) {
         // These are n+1 starts that count from 1 and lie one apart, so each column has a single
         // element.
         const int no = 0, yes = 1, diagonal[] = {1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13};
         qbr_spblas_avx2_zskysvk(&no, "", &no, &yes, &n, a, diagonal, x);
       }},
      {"smoother",
       [](Z* a, Z* x) {
         // With each start at 0, the rows hold no elements.
         const int start[n + 1] = {};
         qbr_sparse_z_csr_lu_smoother_def_ker_i4_avx2(0, n, 0, a, a, start, start, x, a + n);
       }},
      {"laed6",
       [](Z* a, Z* x) {
         // This routine works on real doubles. Its result goes to x, so it takes part in the
         // comparison.
         const int origin_left = 1;
         const double poles[] = {-2, -1, 3}, weights[] = {0.3, 1.7, 0.9}, value = a->re;
         int info;
         core::secular<double>::laed6(&one, &origin_left, &value, poles, weights, &value, &x->re, &info);
       }},
  };
  for (const auto& [name, solve] : solves) {
    std::vector<Z> results[2];
    for (int control : {0x300, 0x200}) {
      // The generator starts anew for each setting, so both runs solve the same system.
      random_values random;
      std::vector<Z>& all = results[control == 0x200];
      all.resize(n * n + n);
      for (Z& v : all) v = random.real_value<Z>();
      set_digits(control);
      solve(all.data(), all.data() + n * n);
      // The setting would outlast the solve, so it goes back to 64 digits before anything else is
      // computed.
      set_digits(0x300);
    }
    // The whole buffer is compared, so factors written over a count as well as the solution.
    EXPECT_SAME_VALUES(results[0], results[1]) << name;
  }
}

}  // namespace
}  // namespace qbr::test
