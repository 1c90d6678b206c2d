/*
 * Checks the compact QR factorization, both the matrix and the scalars of its reflectors, bit for
 * bit. The model turns each column into a reflector, applies it to the columns on the right, and
 * leaves R on and above the diagonal and the reflector's tail below. compare_with_model knows
 * nothing of the scalars, so the model appends them to a shared tau, one list for each matrix, and
 * run compares and clears it. This relies on the models being done before run is called.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/compact/model.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(geqrf, qbr_lapack_ps_avx2_, geqrf_compact_ps)

template <class T>
class CompactQr : public testing::Test {};
TYPED_TEST_SUITE(CompactQr, element_types);

template <class R>
void factor_one(single_matrix<R>& a, std::vector<R>& tau, rounding how) {
  int m = a.rows, n = a.columns;
  bool e = how.estimated;
  for (int j = 0; j < std::min(m, n); ++j) {
    // For the column (3, 4), s is 16, beta -5, t = (-5 - 3) / -5 = 1.6 and the tail 4 / (3 + 5) =
    // 0.5.
    R alpha = a(j, j), s = 0, beta = alpha, t = 0;
    for (int i = j + 1; i < m; ++i) s = how.plain ? s + a(i, j) * a(i, j) : fma(a(i, j), a(i, j), s);
    R norm = root(s, e);
    // Without a tail the column stays as it is and t is 0. Estimated roots of sums below the
    // smallest normal number are 0 and end up here too.
    if (norm != 0) {
      if (how.plain) {
        // copysign sees the sign of -0 and makes beta positive, whereas the comparison in the
        // other branch takes -0 for positive and makes it negative.
        beta = -std::copysign(std::sqrt(fma(alpha, alpha, s)), alpha);
      } else {
        // Dividing by the larger part keeps squares in range: 3 and 4 give 4 * root(1 + 0.75 *
        // 0.75) = 5.
        R p = std::abs(alpha), q = std::abs(norm), most = p > q ? p : q, least = p < q ? p : q, r = most;
        if (least != 0) {
          R ratio = quotient(least, most, e);
          r = most * root(fma(ratio, ratio, 1), e);
        }
        beta = alpha >= 0 ? -std::abs(r) : std::abs(r);
      }
      t = quotient(beta - alpha, beta, e);
      for (int i = j + 1; i < m; ++i) a(i, j) = quotient(a(i, j), alpha - beta, e);
    }
    tau.push_back(t);
    // The leading 1 of the reflector stands in the diagonal's place while the other columns are
    // updated; beta returns afterwards.
    a(j, j) = 1;
    std::vector<R> w(n);
    for (int c = j + 1; c < n; ++c)
      for (int i = j; i < m; ++i) w[c] = how.plain ? w[c] + a(i, j) * a(i, c) : fma(a(i, c), a(i, j), w[c]);
    for (int c = j + 1; c < n; ++c)
      for (int i = j; i < m; ++i) a(i, c) = fma(a(i, j), -t * w[c], a(i, c));
    a(j, j) = beta;
  }
}

template <class R>
void factor_one(single_matrix<complex<R>>& a, std::vector<complex<R>>& tau, rounding how) {
  using C = complex<R>;
  int m = a.rows, n = a.columns;
  bool e = how.estimated;
  for (int j = 0; j < std::min(m, n); ++j) {
    R re = a(j, j).re, im = a(j, j).im, s = 0;
    C diagonal = a(j, j), t{};
    for (int i = j + 1; i < m; ++i) {
      C x = a(i, j);
      s = how.plain   ? s + fma(x.re, x.re, x.im * x.im)
          : how.whole ? fma(x.re, x.re, fma(x.im, x.im, s))
                      : fma(x.im, x.im, fma(x.re, x.re, s));
    }
    R norm = root(s, e);
    // An imaginary part alone calls for a reflector, since the diagonal has to become real: 3 + 4i
    // with nothing below gives beta = -5 and t = 1.6 + 0.8i.
    if (norm != 0 || im != 0) {
      R beta;
      if (how.plain) {
        beta = -std::copysign(std::sqrt(fma(norm, norm, fma(re, re, im * im))), re);
      } else {
        R p = std::abs(re), q = std::abs(im), most = p > q ? p : q, length;
        most = most > std::abs(norm) ? most : std::abs(norm);
        // Only a NaN in im gets here, when norm is 0: it fails both comparisons. The sum passes it
        // on.
        if (most == 0) {
          length = p + q + norm;
        } else {
          R x = quotient(p, most, e), y = quotient(q, most, e), z = quotient(norm, most, e);
          length = most * root(fma(z, z, fma(x, x, y * y)), e);
        }
        beta = 0 <= re ? -std::abs(length) : std::abs(length);
      }
      t = {quotient(beta - re, beta, e), quotient(-im, beta, e)};
      C z = reciprocal(how.plain ? C{-(beta - re), im} : C{re - beta, im}, how);
      for (int i = j + 1; i < m; ++i) a(i, j) = how.plain ? product(a(i, j), z) : product(z, a(i, j));
      diagonal = {beta, 0};
    }
    tau.push_back(t);
    a(j, j) = {1, 0};
    // u is -conj(t), so the columns are multiplied by the conjugate transpose of the reflector.
    C u{-t.re, t.im};
    std::vector<C> w(n);
    for (int c = j + 1; c < n; ++c)
      for (int i = j; i < m; ++i) {
        C x = conj(a(i, c)), v = a(i, j);
        w[c] = w[c] + (how.plain ? product(x, v) : product(v, x));
      }
    for (int c = j + 1; c < n; ++c) {
      C f = how.plain ? product(u, conj(w[c])) : product(conj(w[c]), u);
      for (int i = j; i < m; ++i) {
        C v = a(i, j), &x = a(i, c);
        if (how.plain) x = {fma(f.re, v.re, -fma(f.im, v.im, -x.re)), fma(f.im, v.re, fma(f.re, v.im, x.im))};
        else x = x + product(f, v);
      }
    }
    a(j, j) = diagonal;
  }
}

TYPED_TEST(CompactQr, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  auto values = mixed_values<T>(random);
  // Some columns need no reflector, some diagonals are -0.
  auto mostly = [&](int k, int i, int j) {
    T x = values(k, i, j);
    if (k % 5 == 0 && i > j) return T{};
    if (k % 5 == 1 && i == j) return -T{};
    // The elements i - j form a matrix of rank two, so from the third column on little more than
    // rounding errors is left to reflect.
    return k % 5 == 2 ? element<T>(real_of<T>(i - j)) : x;
  };
  std::vector<std::vector<T>> tau;
  for (auto [m, n] : {std::pair{1, 1}, {2, 1}, {4, 4}, {7, 7}, {3, 6}, {6, 3}, {1, 4}, {0, 2}, {12, 7}}) {
    auto run = [&, m = m, n = n](batch<T>& a, int layout, int format, int nm) {
      int info = 7, size = 0, parts = sizeof(T) / sizeof(real_of<T>);
      batch<T> scalars(column_major, format, nm, std::min(m, n), 1);
      guarded<real_of<T>> work(n * a.width * parts);
      geqrf<T>(&layout, &m, &n, a.numbers, &a.ld, scalars.numbers, work, &size, &info, &format, &nm);
      EXPECT_EQ(0, info);
      batch<T> expected = scalars;
      expected.fill([&](int k, int i, int) { return tau[k][i]; });
      // Place nm pads the last pack, and whatever the kernel left there is accepted.
      for (int i = 0; i < expected.rows; ++i) expected.set(nm, i, 0, scalars.get(nm, i, 0));
      EXPECT_TRUE(same_numbers(expected, scalars));
      tau.clear();
    };
    compare_with_model<T>(m, n, mostly, run, [&](auto& a, rounding how) { factor_one(a, tau.emplace_back(), how); });
  }
}

}  // namespace
}  // namespace qbr::test
