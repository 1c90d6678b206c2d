/*
 * Compares sums of absolute values bit for bit with models of their order, since adding in another
 * order may round otherwise. Neighbouring elements follow the model written out here, those at
 * other steps `staged_model`; a complex number counts as |re| + |im|.
 */
#include "tests/blas/level1/vectors.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

template <class T>
constexpr auto asum = by_element<T>(qbr_blas_avx2_xsasum, qbr_blas_avx2_xdasum, qbr_blas_avx2_xscasum,
                                    qbr_blas_avx2_xdzasum);

// Elements side by side: the last ones go to the leading accumulators before any of these are added.
template <class R>
R side_by_side_model(int n, const R* x) {
  constexpr int lanes = full_lanes<R>;
  R sums[4 * lanes]{}, lane[lanes];
  // Blocks shrink by halves down to one vector, and the last may be partly filled: with 8 lanes,
  // 45 elements go as 32, 8 and 5.
  for (int i = 0, room = 4 * lanes; i < n; i += room) {
    while (n - i < room && room > lanes) room /= 2;
    for (int s = 0; s < room && i + s < n; ++s) sums[s] += std::abs(x[i + s]);
  }
  for (int l = 0; l < lanes; ++l) lane[l] = (sums[l] + sums[l + lanes]) + (sums[l + 2 * lanes] + sums[l + 3 * lanes]);
  if constexpr (lanes == 4) return (lane[0] + lane[1]) + (lane[2] + lane[3]);
  else return ((lane[0] + lane[1]) + (lane[4] + lane[5])) + ((lane[2] + lane[3]) + (lane[6] + lane[7]));
}

template <class T>
void check_order(sum_shape apart) {
  using R = real_of<T>;
  auto size = [](T v) {
    if constexpr (is_complex<T>) return std::abs(v.re) + std::abs(v.im);
    else return std::abs(v);
  };
  with_vectors<T>({1, 1}, [](int n, strided<T> x, auto) {
    // A complex vector is summed as 2n reals, its parts falling into lanes of their own.
    auto parts = reinterpret_cast<const R*>(x.first);
    EXPECT_SAME_BITS(side_by_side_model(is_complex<T> ? 2 * n : n, parts), call(asum<T>, n, x));
  });
  for (int step : {2, -1})
    with_vectors<T>({step, 1}, [=](int n, strided<T> x, auto) {
      R expected = staged_model(apart, R(0), n, [=](R sum, int i, bool) { return sum + size(x[i]); });
      EXPECT_SAME_BITS(expected, call(asum<T>, n, x)) << step;
    });
}

TEST(absolute_sums, keep_their_order) {
  check_order<float>({8, 2, 16});
  check_order<double>({4, 4, 16, true});
  check_order<complex<float>>({4, 2, 8});
  check_order<complex<double>>({4, 4, 16, true});
}

TEST(absolute_sums, of_one_complex_number) {
  const complex<float> x{3, -4};
  const complex<double> y{-5, 6};
  // The sum of the parts, 3 + 4, not the modulus 5.
  EXPECT_EQ(qbr_blas_avx2_scabs1(&x), 7);
  EXPECT_EQ(qbr_blas_avx2_dcabs1(&y), 11);
}

}  // namespace
}  // namespace qbr::test
