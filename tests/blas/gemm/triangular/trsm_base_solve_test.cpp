/*
 * Checks that the triangular solve in trsm_driver gives the bits of a plain substitution loop for
 * several sizes, both sides, both triangles and the three views. The loop works on a copy of B,
 * one line after another, and the driver then overwrites B itself. Random real values make
 * differences in rounding visible.
 */
#include "blas/gemm/triangular/trsm_driver.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

template <class T>
class TrsmBaseSolve : public testing::Test {};
TYPED_TEST_SUITE(TrsmBaseSolve, element_types);

// The wider intermediate type and the point where it is rounded back decide the last bits, so
// neither may change on its own.
template <class T>
T reciprocal(T d) {
  if constexpr (!is_complex<T>) {
    return 1 / d;
  } else if constexpr (std::is_same_v<real_of<T>, float>) {
    const double re = d.re, im = d.im, square = re * re + im * im;
    return {float(re / square), float(-im / square)};
  } else {
    const long double re = d.re, im = d.im, inverse = 1 / (re * re + im * im);
    return {double(re * inverse), double(-im * inverse)};
  }
}

}  // namespace

// Each element of B takes the solved unknowns one by one, then the reciprocal of the pivot. No size, side or position
// changes its bits.
TYPED_TEST(TrsmBaseSolve, order_of_operations) {
  using T = TypeParam;
  random_values random;
  auto any = [&](int, int) { return random.real_value<T>(); };
  for (int order : {8, 48})
    for (int others : {8, 24})
      for (side s : {side::left, side::right})
        for (triangle u : {triangle::upper, triangle::lower})
          for (view v : {view::n, view::t, view::c}) {
            // A lower triangle on the left in view n gives true, and its first unknown has no
            // others to wait for.
            const bool left = s == side::left, forwards = left != ((u == triangle::upper) == (v == view::n));
            test_matrix<T> a(order, order, any), b(left ? order : others, left ? others : order, any), x = b;
            // Covers the pivot too, when both arguments are the same, so view c also conjugates
            // the diagonal.
            auto factor = [&](int unknown, int solved) {
              const T f = left == (v == view::n) ? a(unknown, solved) : a(solved, unknown);
              return v == view::c ? conj(f) : f;
            };
            for (int l = 0; l < others; ++l)
              for (int i = 0; i < order; ++i) {
                const int unknown = forwards ? i : order - 1 - i;
                T& y = left ? x(unknown, l) : x(l, unknown);
                for (int k = 0; k < i; ++k) {
                  const int solved = forwards ? k : order - 1 - k;
                  y = multiply_add(-factor(unknown, solved), left ? x(solved, l) : x(l, solved), y);
                }
                // The reciprocal is rounded before it multiplies, which may differ in the last bit
                // from a division.
                y = rounded_product(reciprocal(factor(unknown, unknown)), y);
              }
            gemm::trsm_driver(s, u, v, false, b.rows, b.cols, element<T>(1), a.data(), a.ld, b.data(), b.ld);
            EXPECT_TRUE(x == b) << "side " << int(s) << ", triangle " << int(u) << ", view " << int(v) << ", order "
                                << order << ", " << others << " lines";
          }
}

}  // namespace qbr::test
