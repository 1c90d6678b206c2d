/*
 * Holds the compact Cholesky kernel to a scalar model, bit for bit. compare_with_model first
 * applies factor_one to one matrix after another, then runs potrf on the whole batch and compares.
 * As the last bits have to agree, the order of terms and the choice between fma and separate
 * operations in factor_one are part of what is checked. An accessor that swaps indices lets one
 * model serve both triangles.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/compact/model.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(potrf, qbr_lapack_ps_avx2_, potrf_compact_ps)

template <class T>
class CompactCholesky : public testing::Test {};
TYPED_TEST_SUITE(CompactCholesky, element_types);

// g(i, j), i >= j, is the element of the factor: that of the upper triangle is (j, i).
template <class R, class G>
void factor_one(int n, bool is_upper, rounding how, G g) {
  bool small = how.plain && n <= 5;
  for (int j = 0; j < n; ++j) {
    R d = g(j, j);
    // Orders up to 5 fuse each term even in plain arithmetic; from order 6 on the square and the
    // difference are separate operations.
    for (int k = 0; k < j; ++k) d = how.plain && !small ? d - g(j, k) * g(j, k) : fma(-g(j, k), g(j, k), d);
    g(j, j) = root(d, how.estimated);
    R r = reciprocal(g(j, j), how);
    for (int i = j + 1; i < n; ++i) {
      R s = g(i, j);
      for (int k = 0; k < j; ++k)
        s = how.plain && !small && is_upper ? s - g(i, k) * g(j, k) : fma(-g(i, k), g(j, k), s);
      // Column n - 2 has one element below its diagonal (n = 5: row 4 of column 3). Small matrices
      // divide there, and r * s could differ in the last bit.
      g(i, j) = small && j == n - 2 ? s / g(j, j) : r * s;
    }
  }
}

// (a, b) are the parts of g(i, k), (c, e) those of g(j, k).
template <class C, class G>
requires is_complex<C>
void factor_one(int n, bool is_upper, rounding how, G g) {
  using R = real_of<C>;
  bool small = how.plain && n <= 5;
  for (int j = 0; j < n; ++j) {
    R c[4], e[4], d = g(j, j).re;
    // Small orders end at 5, so four places hold all earlier columns. The min keeps larger orders,
    // whose loops read g directly, inside the arrays.
    for (int k = 0; k < std::min(j, 4); ++k) c[k] = g(j, k).re, e[k] = g(j, k).im;
    if (small && j == 3) {
      R p = fma(-e[0], e[0], fma(-e[1], e[1], fma(-e[2], e[2], d)));
      d = p - fma(c[0], c[0], fma(c[1], c[1], c[2] * c[2]));
    } else if (small && j == 4) {
      // y1 carries -d, so x1 - y1 is d less terms 2 and 3, and x0 - y0 takes off terms 0 and 1.
      R x1 = fma(-e[2], e[2], -(e[3] * e[3])), y1 = fma(c[2], c[2], fma(c[3], c[3], -d));
      R x0 = fma(-e[0], e[0], -(e[1] * e[1])), y0 = fma(c[0], c[0], c[1] * c[1]);
      d = (x1 - y1) + (x0 - y0);
    } else if (small) {
      for (int k = j - 1; k >= 0; --k) d = fma(-c[k], c[k], fma(-e[k], e[k], d));
    } else {
      for (int k = 0; k < j; ++k) {
        C y = g(j, k);
        d = how.plain ? d - fma(y.re, y.re, y.im * y.im) : fma(-y.im, y.im, fma(-y.re, y.re, d));
      }
    }
    R diagonal = root(d, !how.plain);
    // Outside plain arithmetic the imaginary part of the input stays on the diagonal and enters
    // the reciprocal of the pivot below.
    g(j, j) = {diagonal, how.plain ? 0 : g(j, j).im};
    for (int i = j + 1; i < n; ++i) {
      R re = g(i, j).re, im = g(i, j).im, a[4], b[4];
      for (int k = 0; k < std::min(j, 4); ++k) a[k] = g(i, k).re, b[k] = g(i, k).im;
      if (small && j == 3) {
        re = fma(-b[0], e[0], fma(-b[1], e[1], fma(-b[2], e[2], re))) - fma(a[0], c[0], fma(a[1], c[1], a[2] * c[2]));
        im = fma(a[0], e[0], fma(a[1], e[1], fma(a[2], e[2], im))) - fma(b[0], c[0], fma(b[1], c[1], b[2] * c[2]));
      } else {
        for (int step = 0; step < j; ++step) {
          int k = small ? j - 1 - step : step;
          C x = g(i, k), y = g(j, k);
          if (!how.plain) {
            re = fma(-x.im, y.im, fma(-x.re, y.re, re)), im = fma(x.re, y.im, fma(-x.im, y.re, im));
          } else if (small || !is_upper) {
            re = fma(-x.re, y.re, fma(-x.im, y.im, re)), im = fma(-x.im, y.re, fma(x.re, y.im, im));
          } else {
            re = re - fma(x.re, y.re, x.im * y.im), im = im - fma(-x.re, y.im, x.im * y.re);
          }
        }
      }
      if (how.plain) {
        // d is still the square of the diagonal, so this is the reciprocal of the root with one
        // division: d = 4 gives 2 / 4 = 0.5.
        R r = diagonal / d;
        g(i, j) = {r * re, r * im};
      } else {
        C r = reciprocal(g(j, j), how);
        g(i, j) = {fma(re, r.re, -(r.im * im)), fma(im, r.re, r.im * re)};
      }
    }
  }
}

TYPED_TEST(CompactCholesky, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  auto values = mixed_values<T>(random);
  for (int uplo : {upper, lower})
    for (int n : {0, 1, 2, 3, 4, 5, 6, 9}) {
      SCOPED_TRACE(uplo);
      auto positive_definite = [&](int k, int i, int j) {
        T x = values(k, i, j);
        // Large diagonals hide the last bits of what is subtracted; small ones make some matrices indefinite.
        if (i == j) return (8 << k % 4) * element<T>(1) + x;
        return (i < j) == (uplo == upper) ? x : unread<T>();
      };
      auto run = [&](batch<T>& a, int layout, int format, int nm) {
        // The 7 reveals an info that is not written; 0 is expected for the indefinite matrices
        // too.
        int info = 7;
        potrf<T>(&layout, &uplo, &n, a.numbers, &a.ld, &info, &format, &nm);
        EXPECT_EQ(0, info);
      };
      compare_with_model<T>(n, n, positive_definite, run, [&](auto& a, rounding how) {
        factor_one<T>(n, uplo == upper, how, [&](int i, int j) -> T& { return uplo == upper ? a(j, i) : a(i, j); });
      });
    }
}

}  // namespace
}  // namespace qbr::test
