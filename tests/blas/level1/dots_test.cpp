/*
 * Checks the last bits of dot products against models that add in a stated order, as
 * floating-point sums depend on it. Routine and model get the same vectors, so a change in slots,
 * stages or fusing can show up as a difference.
 */
#include "tests/blas/level1/vectors.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(dot, qbr_blas_avx2_x, dot)
QBR_BY_COMPLEX(dotu, qbr_blas_avx2_x, dotu)
QBR_BY_COMPLEX(dotc, qbr_blas_avx2_x, dotc)

template <class R>
void check_real_order(steps s, sum_shape shape) {
  with_vectors<R>(s, [=](int n, strided<R> x, strided<R> y) {
    R expected = staged_model(
        shape, R(0), n, [=](R sum, int i, bool fused) { return fused ? fma(x[i], y[i], sum) : sum + x[i] * y[i]; });
    EXPECT_SAME_BITS(expected, call(dot<R>, n, x, y));
  });
}

TEST(dots, real_sums_keep_their_order) {
  check_real_order<float>({1, 1}, {8, 4, 32, true});
  check_real_order<float>({1, 2}, {4, 2, 8});
  check_real_order<double>({1, 1}, {4, 4, 16, true});
  check_real_order<double>({-1, -1}, {2, 4, 8});
}

// Four running sums a slot: products of like parts and of unlike ones.
template <class R>
struct parts {
  // The four kinds of product stay apart until the end, so one run of the model serves both dotu
  // and dotc, which differ just in the signs of `ii` and `ir`.
  R rr = 0, ii = 0, ri = 0, ir = 0;
  parts operator+(parts b) const { return {rr + b.rr, ii + b.ii, ri + b.ri, ir + b.ir}; }
};

template <class R>
void check_complex_order(steps s, int slots) {
  with_vectors<complex<R>>(s, [=](int n, auto x, auto y) {
    // With both steps negative the sum runs upwards in memory, from the last pair to the first;
    // with one negative it keeps the order of the indices.
    if (s.x < 0 && s.y < 0) x = x.upwards(n), y = y.upwards(n);
    auto p = halving_model<parts<R>>(slots, n, [=](parts<R> sum, int i) {
      return parts<R>{fma(x[i].re, y[i].re, sum.rr), fma(x[i].im, y[i].im, sum.ii), fma(x[i].re, y[i].im, sum.ri),
                      fma(x[i].im, y[i].re, sum.ir)};
    });
    complex<R> plain, conjugated;
    // BLAS takes the lowest address together with the signed step.
    dotu<R>(&plain, &n, x.upwards(n).first, &s.x, y.upwards(n).first, &s.y);
    dotc<R>(&conjugated, &n, x.upwards(n).first, &s.x, y.upwards(n).first, &s.y);
    EXPECT_SAME_BITS((complex<R>{p.rr - p.ii, p.ri + p.ir}), plain);
    EXPECT_SAME_BITS((complex<R>{p.rr + p.ii, p.ri - p.ir}), conjugated);
  });
}

TEST(dots, complex_sums_keep_their_order) {
  check_complex_order<float>({1, 1}, 8);
  check_complex_order<float>({2, 1}, 2);
  check_complex_order<double>({-1, -1}, 4);
  check_complex_order<double>({-1, 1}, 2);
}

TEST(dots, of_floats_in_double) {
  for (steps s : {steps{1, 1}, {-1, -1}, {-2, 1}})
    with_vectors<float>(s, [=](int n, strided<float> x, strided<float> y) {
      // A product of two floats has at most 48 bits and is exact in double, so fusing would change
      // nothing and the flag is ignored.
      auto add = [=](double sum, int i, bool = false) { return sum + double(x[i]) * y[i]; };
      EXPECT_SAME_BITS(float(staged_model({4, 2, 8}, 0.1f + 0.0, n, add)), call(qbr_blas_avx2_xsdsdot, n, 0.1f, x, y));
      const double sum = call(qbr_blas_avx2_xdsdot, n, x, y);
      // The step of y alone decides: -2 and 1 keep the order of the indices.
      if (s.y < 0) x = x.upwards(n), y = y.upwards(n);
      auto add_upwards = [=](double sum, int i) { return sum + double(x[i]) * y[i]; };
      EXPECT_SAME_BITS(halving_model<double>(x.contiguous() ? 8 : 2, n, add_upwards), sum);
    });
}

}  // namespace
}  // namespace qbr::test
