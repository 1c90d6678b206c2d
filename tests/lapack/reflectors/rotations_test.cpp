/*
 * Replays plane rotations in plain scalar code, with one product fused where the kernels are
 * expected to fuse it, and demands equal results without a tolerance. The first test applies a
 * sequence of real rotations to the rows of a matrix; a table of variants tells which rows meet,
 * in which order, and how each column rounds. The second rotates two vectors pair by pair, where
 * the order of the factors in a complex product depends on the steps. The replay works on a copy
 * taken before the kernel overwrites its input.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(lasr_lvf, qbr_lapack_ps_avx2_, lasr_lvf)
QBR_BY_ELEMENT(lasr_lvb, qbr_lapack_ps_avx2_, lasr_lvb)
QBR_BY_ELEMENT(lasr_ltf, qbr_lapack_ps_avx2_, lasr_ltf)
QBR_BY_ELEMENT(lasr_ltb, qbr_lapack_ps_avx2_, lasr_ltb)
QBR_BY_ELEMENT(lasr_lbf, qbr_lapack_ps_avx2_, lasr_lbf)
QBR_BY_ELEMENT(lasr_lbb, qbr_lapack_ps_avx2_, lasr_lbb)
QBR_BY_ELEMENT(lartv, qbr_lapack_ps_avx2_, lartv)

template <class T>
class PlaneRotations : public testing::Test {};
TYPED_TEST_SUITE(PlaneRotations, element_types);

// c * own + s * other, where `fused` names the product that is not rounded.
template <class R>
R rotated(char fused, R c, R own, R s, R other) {
  // A letter other than 'c' and 's', such as the '-' in the table below, rounds both products
  // before the sum.
  return fused == 'c' ? fma(c, own, s * other) : fused == 's' ? fma(s, other, c * own) : c * own + s * other;
}

// How the upper and the lower row of a rotation round in groups of four columns, a pair and a single column. Columns
// before them, as many as fill four vectors, round as "cc".
struct rounding {
  const char *four, *two, *one;
};

template <class T>
struct variant {
  decltype(lasr_lvf<T>) apply;
  char plane;  // v: neighbours, t: with the first row, b: with the last one
  bool forward;
  rounding real, complex;

  // With four lanes `most` is 16, so of 23 columns 0 to 15 round as "cc", 16 to 19 as `four`, 20
  // and 21 as `two` and 22 as `one`. With 22 columns the last two are a pair and `one` is not
  // used.
  const char* round(int j, int n) const {
    const rounding& by = is_complex<T> ? complex : real;
    const int most = 4 * full_lanes<T>;
    return j < n / most * most ? "cc" : j < n / 4 * 4 ? by.four : n % 2 && j == n - 1 ? by.one : by.two;
  }
};

TYPED_TEST(PlaneRotations, sequences_round_each_element_as_written) {
  using T = TypeParam;
  using R = real_of<T>;
  const rounding cc{"cc", "cc", "cc"}, sc{"sc", "sc", "sc"};
  const variant<T> variants[] = {{lasr_lvf<T>, 'v', true, {"cs", "cs", "cs"}, {"sc", "cc", "s-"}},
                                 {lasr_lvb<T>, 'v', false, sc, {"sc", "cc", "sc"}},
                                 {lasr_ltf<T>, 't', true, cc, cc},
                                 {lasr_ltb<T>, 't', false, cc, cc},
                                 {lasr_lbf<T>, 'b', true, sc, sc},
                                 {lasr_lbb<T>, 'b', false, sc, sc}};
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  for (const auto& v : variants)
    for (int m : {1, 2, 3, 6, 11})
      for (int n = 0; n < 41; ++n) {
        SCOPED_TRACE(testing::Message() << v.plane << v.forward << ", " << m << " x " << n);
        test_matrix<T> a(m, n, any, m == 6 ? 506 : 1);  // also 512 elements apart, where fewer columns go together
        // A single row has no rotation: both arrays are empty then, and the matrix must come back
        // as it was.
        guarded<R> c(m - 1), s(m - 1);
        for (int k = 0; k < m - 1; ++k) c[k] = random.real_value<R>(), s[k] = random.real_value<R>();
        test_matrix<T> expected = a;
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < m - 1; ++i) {
            // Rotations share rows, so their order shows in the result. Backwards, six rows take k
            // from 4 down to 0.
            const int k = v.forward ? i : m - 2 - i;
            // The factors are real, so a complex element is rotated as two separate real parts.
            R* x = (R*)&expected(v.plane == 't' ? 0 : k, j);
            R* y = (R*)&expected(v.plane == 'b' ? m - 1 : k + 1, j);
            for (size_t part = 0; part < sizeof(T) / sizeof(R); ++part) {
              // x is overwritten first, but the new y needs the old x.
              const R before = x[part];
              x[part] = rotated(v.round(j, n)[0], c[k], before, s[k], y[part]);
              y[part] = rotated(v.round(j, n)[1], c[k], y[part], -s[k], before);
            }
          }
        v.apply(&m, &n, c, s, a.data(), &a.ld);
        EXPECT_TRUE(a == expected);
      }
}

TYPED_TEST(PlaneRotations, pairs_round_each_element_as_written) {
  using T = TypeParam;
  using R = real_of<T>;
  random_values random;
  auto any = [&](auto...) { return random.real_value<T>(); };
  // A step of zero makes the leading dimension zero, so x is one element that takes part in each
  // pair and gathers the results one after the other, in the copy as in the kernel.
  for (auto [incx, incy, incc] : {std::array{1, 1, 1}, {1, 1, 2}, {2, 1, 1}, {1, 3, 1}, {0, 1, 1}})
    for (int n : {0, 1, 3, 8, 15}) {
      SCOPED_TRACE(testing::Message() << n << " pairs, steps " << incx << ' ' << incy << ' ' << incc);
      // Each vector is a row of a matrix whose columns are so far apart.
      test_matrix<T> x(1, n, any, incx - 1), y(1, n, any, incy - 1), s(1, n, any, incc - 1);
      test_matrix<R> c(
          1, n, [&](int, int) { return random.real_value<R>(); }, incc - 1);
      test_matrix<T> x_expected = x, y_expected = y;
      for (int i = 0; i < n; ++i) {
        T &xi = x_expected(0, i), &yi = y_expected(0, i);
        const T before = xi, si = s(0, i);
        const bool together = incx == 1 && incy == 1 && incc == 1;
        // Swapping the factors of a complex product can change its rounding. With all steps 1 the
        // factors of s * y trade places.
        T from_y = together ? product(si, yi) : product(yi, si), from_x = product(before, conj(si));
        // These are the pairs after the last full group of four: 12, 13 and 14 of 15, or all of 3.
        if (std::is_same_v<T, complex<float>> && together && i >= n / 4 * 4) from_x = product(conj(si), before);
        xi = multiply_add(c(0, i), xi, from_y);
        yi = multiply_add(c(0, i), yi, -from_x);
      }
      lartv<T>(&n, x.data(), &incx, y.data(), &incy, c.data(), s.data(), &incc);
      EXPECT_TRUE(x == x_expected && y == y_expected);
    }
}

}  // namespace
}  // namespace qbr::test
