/*
 * Checks, bit for bit, the compact kernel that inverts a matrix given as its factors L and U in
 * one array. The scalar model inverts U in place, then works back through the columns to solve X *
 * L = inverse of U, where the unit diagonal of L is implied. compare_with_model feeds both the
 * same values.
 */
#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/compact/model.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(getrinp, qbr_lapack_ps_avx2_, getrinp_compact_ps)

template <class T>
class CompactInverse : public testing::Test {};
TYPED_TEST_SUITE(CompactInverse, element_types);

template <class T>
void invert(batch<T>& a, int layout, int format, int nm) {
  int n = a.rows, info = 7, size = 0;
  int numbers = n * a.width * int(sizeof(T) / sizeof(real_of<T>));
  // work[0] is read even for order 0, hence at least one number. The size passed is 0, yet the
  // call has to succeed and report the full count there.
  guarded<real_of<T>> work(std::max(numbers, 1));
  getrinp<T>(&layout, &n, a.numbers, &a.ld, work, &size, &info, &format, &nm);
  EXPECT_EQ(0, info);
  EXPECT_EQ(numbers, work[0]);
}

// y + m * x and x * m.
template <class T>
T add(T y, T m, T x, bool plain) {
  if constexpr (!is_complex<T>) return fma(m, x, y);
  else if (!plain) return y + product(m, x);
  else return {fma(m.re, x.re, -fma(m.im, x.im, -y.re)), fma(m.im, x.re, fma(m.re, x.im, y.im))};
}
template <class T>
T times(T x, T m, bool plain) {
  return plain ? product(x, m) : product(m, x);
}

// Real matrices up to order 6 in the default format: the inverse of U by sums of their own.
template <class R>
void invert_small_triangle(single_matrix<R>& x) {
  single_matrix<R> u = x;
  int n = x.rows;
  for (int i = 0; i < n; ++i) x(i, i) = 1 / u(i, i);
  // g is the distance from the diagonal. Going outwards means that each sum finds the nearer
  // elements of its row finished.
  for (int g = 1; g < n; ++g)
    for (int r = 0, c = g; c < n; ++r, ++c) {
      // p times x(r, r) covers the first two terms of the sum, because x(r, r + 1) is -x(r, r) *
      // u(r, r + 1) * x(r + 1, r + 1).
      R p = g < 3 ? 0 : fma(x(r + 1, r + 1) * u(r + 1, c), u(r, r + 1), -u(r, c));
      R q = g < 4 ? 0 : fma(-x(r, r + 2), u(r + 2, c), -(x(r, r + 3) * u(r + 3, c)));
      if (g == 1) x(r, c) = -(u(r, c) * x(r, r)) * x(c, c);
      if (g == 2) x(r, c) = -fma(x(r, r), u(r, c), x(r, r + 1) * u(r + 1, c)) * x(c, c);
      if (g == 3) x(r, c) = fma(p, x(r, r), -(x(r, r + 2) * u(r + 2, c))) * x(c, c);
      if (g == 4) x(r, c) = fma(p, x(r, r), q) * x(c, c);
      if (g == 5) x(r, c) = -fma(x(r, r + 4), u(r + 4, c), -fma(p, x(r, r), q)) * x(c, c);
    }
}

template <class T>
void invert_one(single_matrix<T>& a, rounding how) {
  int n = a.rows;
  bool small = how.plain && n <= 6;
  if constexpr (!is_complex<T>)
    if (small) invert_small_triangle(a);
  if (!small || is_complex<T>)
    for (int j = 0; j < n; ++j) {
      a(j, j) = reciprocal(a(j, j), how);
      for (int k = 0; k < j; ++k) {
        // t is kept because a(k, j) is overwritten below. For U = (2 1; 0 4), a(0, 1) becomes 1 *
        // 0.5, then 0.5 * -0.25 = -0.125.
        T t = a(k, j);
        for (int r = 0; r < k; ++r) a(r, j) = add(a(r, j), a(r, k), t, how.plain);
        a(k, j) = times(t, a(k, k), how.plain);
      }
      for (int r = 0; r < j; ++r) a(r, j) = times(a(r, j), -a(j, j), how.plain);
    }
  for (int j = n - 2; j >= 0; --j) {
    std::vector<T> l(n);
    // The multipliers move out first: their places start at zero and collect elements of the
    // inverse.
    for (int i = j + 1; i < n; ++i) l[i] = a(i, j), a(i, j) = T{};
    for (int k = j + 1; k < n; ++k)
      for (int r = 0; r < n; ++r)
        if (small && r > j && k == j + 1) a(r, j) = times(-l[k], a(r, k), true);
        else a(r, j) = add(a(r, j), a(r, k), -l[k], how.plain);
  }
}

TYPED_TEST(CompactInverse, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  for (int n : {0, 1, 2, 3, 4, 5, 6, 7, 10})
    compare_with_model<T>(n, n, mixed_values<T>(random), invert<T>, [](auto& a, auto r) { invert_one(a, r); });
}

}  // namespace
}  // namespace qbr::test
