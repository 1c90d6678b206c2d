/*
 * Checks updates of general matrices by a product of two vectors, and of full or packed triangles
 * by one or two such products. With whole numbers the results are exact and are compared with
 * plain formulas; with real numbers the expected values repeat the order and the roundings of the
 * functions. Other tests cover zero factors, empty sizes, shares of threads and extreme factors.
 * In the triangle tests for_each_kind goes through the cases, and stored chooses the full or the
 * packed function for each.
 */
#include "blas/level2/rank_updates.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

// Conjugation changes nothing for real elements, so geru and gerc share the real functions.
template <class T>
constexpr auto geru = by_element<T>(qbr_blas_avx2_xsger, qbr_blas_avx2_xdger, qbr_blas_avx2_xcgeru,
                                    qbr_blas_avx2_xzgeru);
template <class T>
constexpr auto gerc = by_element<T>(qbr_blas_avx2_xsger, qbr_blas_avx2_xdger, qbr_blas_avx2_xcgerc,
                                    qbr_blas_avx2_xzgerc);
template <class T>
constexpr auto her = by_element<T>(qbr_blas_avx2_xssyr, qbr_blas_avx2_xdsyr, qbr_blas_avx2_cher, qbr_blas_avx2_zher);
template <class T>
constexpr auto her2 = by_element<T>(qbr_blas_avx2_xssyr2, qbr_blas_avx2_xdsyr2, qbr_blas_avx2_cher2,
                                    qbr_blas_avx2_zher2);
template <class T>
constexpr auto hpr = by_element<T>(qbr_blas_avx2_sspr, qbr_blas_avx2_dspr, qbr_blas_avx2_chpr, qbr_blas_avx2_zhpr);
template <class T>
constexpr auto hpr2 = by_element<T>(qbr_blas_avx2_sspr2, qbr_blas_avx2_dspr2, qbr_blas_avx2_chpr2, qbr_blas_avx2_zhpr2);
QBR_BY_REAL(syr_in_thread, qbr_blas_avx2_x, syr_in_thread)
QBR_BY_REAL(syr2_in_thread, qbr_blas_avx2_x, syr2_in_thread)

// A triangle of a matrix, full or packed. Everything around it holds NaN.
template <class T>
struct stored {
  triangle u;
  // 0 marks packed storage and makes update choose the packed functions. A full triangle has at
  // least 1, even for n = -1. This must stay declared before memory, whose size is computed from
  // it.
  int lda;
  guarded<T> memory;

  // For n = 3 a full triangle has lda 4 and 2 * 4 + 3 = 11 elements, a packed one has 6. The extra
  // row of a full one separates its columns, so a write below row n - 1 hits NaN and not the next
  // column.
  stored(triangle u, int n, bool packed, auto value)
      : u(u),
        lda(packed ? 0 : std::max(n, 0) + 1),
        memory(n <= 0   ? 0
               : packed ? n * (n + 1) / 2
                        : (n - 1) * lda + n) {
    T* next = memory;
    for (int j = 0; j < n; ++j)
      for (int i = u == triangle::upper ? 0 : j; i < (u == triangle::upper ? j + 1 : n); ++i)
        *(packed ? next++ : memory + i + j * lda) = value(i, j);
  }

  void update(real_of<T> alpha, const test_vector<T>& x) {
    const char* uplo = u == triangle::upper ? "U" : "L";
    if (lda) her<T>(uplo, &x.n, &alpha, x.memory, &x.elements.step, memory, &lda);
    else hpr<T>(uplo, &x.n, &alpha, x.memory, &x.elements.step, memory);
  }
  void update(T alpha, const test_vector<T>& x, const test_vector<T>& y) {
    const char* uplo = u == triangle::upper ? "u" : "l";
    if (lda) her2<T>(uplo, &x.n, &alpha, x.memory, &x.elements.step, y.memory, &y.elements.step, memory, &lda);
    else hpr2<T>(uplo, &x.n, &alpha, x.memory, &x.elements.step, y.memory, &y.elements.step, memory);
  }
};

struct kind {
  triangle u;
  bool packed;
  steps s;
  int n;
};
void for_each_kind(auto check) {
  for (triangle u : {triangle::upper, triangle::lower})
    for (bool packed : {false, true})
      for (steps s : {steps{1, 1}, {1, 2}, {-2, -1}})
        for (int n : {-1, 0, 1, 2, 3, 8, 9, 21, level2::long_triangle + 2}) {
          SCOPED_TRACE(testing::Message() << (u == triangle::upper ? "upper" : "lower") << (packed ? " packed" : "")
                                          << ", steps " << s.x << ' ' << s.y << ", n " << n);
          check(kind{u, packed, s, n});
        }
}

// A Hermitian update leaves the diagonal real, whatever stood in its imaginary part before.
template <class T>
T with_real_diagonal(T v, int i, int j) {
  if constexpr (is_complex<T>)
    if (i == j) v.im = 0;
  return v;
}

template <class T>
class RankUpdates : public testing::Test {};
TYPED_TEST_SUITE(RankUpdates, element_types);

TYPED_TEST(RankUpdates, of_triangles) {
  using T = TypeParam;
  for_each_kind([](kind k) {
    random_values random;
    test_vector<T> x(k.n, k.s.x, random), y(k.n, k.s.y, random);
    for (int i = 0; i < k.n; ++i) x.elements[i] = random.whole_value<T>(), y.elements[i] = random.whole_value<T>(1);
    T alpha = random.whole_value<T>();
    // Depends on i and j alone, so all five matrices below start from equal values.
    auto old = [](int i, int j) {
      T v = element<T>(i - 3 * j);
      if constexpr (is_complex<T>) v.im = i == j ? unread<real_of<T>>() : i + j;  // that of the diagonal has no meaning
      return v;
    };
    stored<T> one(k.u, k.n, k.packed, old), two(k.u, k.n, k.packed, old), untouched(k.u, k.n, k.packed, old);
    auto xi = [&](int i) { return x.elements[i]; };
    auto yi = [&](int i) { return y.elements[i]; };
    stored<T> one_expected(k.u, k.n, k.packed, [&](int i, int j) {
      return with_real_diagonal(old(i, j) + scaled(real_of<T>(3), product(xi(i), conj(xi(j)))), i, j);
    });
    // The second term is the mirrored conjugate of the first, which keeps the sum Hermitian and
    // makes one triangle enough.
    stored<T> two_expected(k.u, k.n, k.packed, [&](int i, int j) {
      T sum = product(alpha, product(xi(i), conj(yi(j)))) + product(conj(alpha), product(yi(i), conj(xi(j))));
      return with_real_diagonal(old(i, j) + sum, i, j);
    });
    // A zero factor must change nothing, not even clear the imaginary parts of the diagonal. This
    // has to come before the update by 3, which does clear them.
    one.update(0, x);
    one.update(T{}, x, y);
    EXPECT_SAME_VALUES(untouched.memory, one.memory);
    one.update(3, x);
    EXPECT_SAME_VALUES(one_expected.memory, one.memory);
    two.update(alpha, x, y);
    EXPECT_SAME_VALUES(two_expected.memory, two.memory);
  });
}

TYPED_TEST(RankUpdates, of_general_matrices) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (steps s : all_steps)
    for (int m : {0, 1, 7, level2::long_columns - 1, level2::long_columns + 6})
      for (int n : {0, 1, 4, 7}) {
        test_vector<T> x(m, s.x, random), y(n, s.y, random);
        for (int i = 0; i < m; ++i) x.elements[i] = whole();
        for (int j = 0; j < n; ++j) y.elements[j] = whole();
        T alpha = whole();
        test_matrix<T> plain(m, n, whole), conjugated = plain, plain_expected = plain, conjugated_expected = plain;
        // The expected values are formed before the calls because geru overwrites plain.
        for (int j = 0; j < n; ++j)
          for (int i = 0; i < m; ++i) {
            T t = product(alpha, x.elements[i]), yj = y.elements[j];
            plain_expected(i, j) = plain(i, j) + product(t, yj);
            conjugated_expected(i, j) = plain(i, j) + product(t, conj(yj));
          }
        geru<T>(&m, &n, &alpha, x.memory, &s.x, y.memory, &s.y, plain.data(), &plain.ld);
        gerc<T>(&m, &n, &alpha, x.memory, &s.x, y.memory, &s.y, conjugated.data(), &conjugated.ld);
        EXPECT_SAME_VALUES(plain_expected.memory, plain.memory) << m << ' ' << n << ' ' << s.x << ' ' << s.y;
        EXPECT_SAME_VALUES(conjugated_expected.memory, conjugated.memory) << m << ' ' << n << ' ' << s.x << ' ' << s.y;
      }
}

TYPED_TEST(RankUpdates, of_a_row_round_alike_in_flat_and_high_matrices) {
  using T = TypeParam;
  random_values random;
  const int flat = 2, high = level2::long_columns, n = 5;
  // The steps stay positive: with a negative one a BLAS vector starts at the far end of its
  // memory, so the flat call would take other elements of x than the high one.
  for (int step : {1, 2}) {
    test_vector<T> x(high, step, random), y(n, 1, random);
    const T alpha = random.real_value<T>();
    const test_matrix<T> old(high, n, [&](int, int) { return random.real_value<T>(); });
    for (auto update : {geru<T>, gerc<T>}) {
      test_matrix<T> few = old, many = old;
      update(&flat, &n, &alpha, x.memory, &step, y.memory, &y.elements.step, few.data(), &few.ld);
      update(&high, &n, &alpha, x.memory, &step, y.memory, &y.elements.step, many.data(), &many.ld);
      for (int j = 0; j < n; ++j) EXPECT_SAME_BITS(many(1, j), few(1, j)) << "column " << j << ", step " << step;
    }
  }
}

// A column with a zero factor is left alone, whatever the other factors are. Single complex updates without
// conjugation make an exception.
TYPED_TEST(RankUpdates, columns_without_a_share) {
  using T = TypeParam;
  constexpr bool single_complex = std::is_same_v<T, complex<float>>;
  // Infinity times zero is NaN, so a column that is computed after all loses its ones, while one
  // left alone keeps them. Nine columns at step 2 reach element 16 of zeros.
  const T infinite = element<T>(std::numeric_limits<real_of<T>>::infinity()), one = element<T>(1), zeros[20]{};
  const int unit = 1, columns = 9;
  for (int m : {1, level2::long_columns - 1, level2::long_columns})
    for (int step : {1, 2})
      for (bool conjugated : {false, true}) {
        const std::vector<T> x(m, infinite);
        std::vector<T> a(m * columns, one);
        (conjugated ? gerc<T> : geru<T>)(&m, &columns, &one, x.data(), &unit, zeros, &step, a.data(), &m);
        for (int j = 0; j < columns; ++j) {
          // Without conjugation a single complex update is expected to skip just columns 0 and 4
          // of the nine, and these only at step 1.
          const bool left_alone = conjugated || !single_complex || (step == 1 && (j == 0 || j == 4));
          EXPECT_EQ(same_bits(one, a[j * m + m - 1]), left_alone) << m << " rows, column " << j << ", step " << step;
        }
      }
  const real_of<T> alpha = 1;
  for (int n : {2, level2::long_triangle - 1, level2::long_triangle}) {
    std::vector<T> x(n, infinite), a(n * n, one);
    x.back() = T{};
    her<T>("U", &n, &alpha, x.data(), &unit, a.data(), &n);
    her2<T>("U", &n, &one, x.data(), &unit, x.data(), &unit, a.data(), &n);
    const T* last_column = &a[(n - 1) * n];
    for (int i = 0; i < n; ++i) EXPECT_SAME_BITS(one, last_column[i]) << "order " << n;
    if constexpr (!is_complex<T>) {  // a thread's share of the upper triangle is updated
      const int more = 0;
      // The last column still holds ones at this point, and infinity times its zero factor turns
      // the first of them into NaN.
      syr_in_thread<T>("U", &n, &alpha, x.data(), &unit, a.data(), &n, &more);
      EXPECT_FALSE(same_bits(one, last_column[0])) << "order " << n;
    }
  }
}

TYPED_TEST(RankUpdates, without_rows_or_columns_read_nothing) {
  using T = TypeParam;
  // Nothing is compared here: an access through one of the null pointers would crash the test.
  const T one = element<T>(1), *none = nullptr;
  const int zero = 0, three = 3, many = 300, step = 1024;
  geru<T>(&zero, &three, &one, none, &step, none, &step, nullptr, &three);
  geru<T>(&many, &zero, &one, none, &step, none, &step, nullptr, &many);
}

template <class R>
class RealRankUpdates : public testing::Test {};
TYPED_TEST_SUITE(RealRankUpdates, real_types);

TYPED_TEST(RealRankUpdates, shares_make_the_whole) {
  using R = TypeParam;
  constexpr int many = level2::long_triangle, n = many + 22;
  // The shares have 5, 55, many - 48 and 10 columns. The cuts must rise, so many has to be above
  // 48.
  constexpr int cuts[] = {0, 5, 60, many + 12, n};  // shares with a few rows, with some and with many
  const R alpha = 2;
  random_values random;
  for (triangle u : {triangle::upper, triangle::lower})
    for (int step : {1, -2}) {
      test_vector<R> x(n, step, random), y(n, step, random);
      for (int i = 0; i < n; ++i) x.elements[i] = random.whole_value<R>(), y.elements[i] = random.whole_value<R>();
      const bool upper = u == triangle::upper;
      const char* uplo = upper ? "U" : "L";
      auto old = [](int i, int j) { return R(i - j); };
      stored<R> whole(u, n, false, old), parts(u, n, false, old);
      whole.update(alpha, x);
      whole.update(alpha, x, y);
      for (int c = 0; c < 4; ++c) {
        // Upper columns reach up to row 0, lower ones down to row n - 1, and more counts the rows
        // outside the share's own square. For columns 5 to 59 these are 5 rows above or n - 60
        // below.
        const int from = cuts[c], to = cuts[c + 1], first = upper ? 0 : from;
        const int columns = to - from, more = upper ? from : n - to;
        // A share needs columns + more elements from first on. Their lowest address is passed,
        // since that is what BLAS takes together with a negative step.
        const R* xs = x.elements.from(first).upwards(columns + more).first;
        const R* ys = y.elements.from(first).upwards(columns + more).first;
        R* a = parts.memory + from * parts.lda + first;
        syr_in_thread<R>(uplo, &columns, &alpha, xs, &step, a, &parts.lda, &more);
        syr2_in_thread<R>(uplo, &columns, &alpha, xs, &step, ys, &step, a, &parts.lda, &more);
      }
      EXPECT_SAME_VALUES(whole.memory, parts.memory) << uplo << ", step " << step;
    }
}

// Which of its two terms an element of a real matrix takes first.
bool takes_y_first(kind k, int lanes, int i, int j) {
  bool upper = k.u == triangle::upper;
  // With other steps, orders above 20 go in groups of four rows: in upper column 9, rows 0 to 7
  // take y first, 8 and 9 take x first.
  if (k.s.x != 1 || k.s.y != 1) return k.n > 20 && (upper ? i < (j + 1) / 4 * 4 : i - j < (k.n - j) / 4 * 4);
  // Column 9 goes with 8. With 8 lanes this upper pair has 9 / 8 * 8 = 8 rows in vectors, 0 to 7.
  // For lower column 4 of 21, right is 5 and rows 5 to 20 are in vectors.
  int left = j & ~1, right = j | 1;  // columns go in pairs
  if (k.packed || right >= k.n) return false;
  return upper ? i < (left + 1) / lanes * lanes : i >= right && i - right < (k.n - right) / lanes * lanes;
}

TYPED_TEST(RankUpdates, of_triangles_keep_their_order) {
  using T = TypeParam;
  using R = real_of<T>;
  for_each_kind([](kind k) {
    random_values random;
    test_vector<T> x(k.n, k.s.x, random), y(k.n, k.s.y, random);
    T alpha = random.real_value<T>();
    R factor = random.real_value<R>();
    auto old = [](int i, int j) { return element<T>(real_of<T>(i + 1) / (j + 3)); };
    stored<T> a(k.u, k.n, k.packed, old), expected(k.u, k.n, k.packed, [&](int i, int j) {
      T xi = x.elements[i], yi = y.elements[i], xj = x.elements[j], yj = y.elements[j], aij = old(i, j);
      if constexpr (is_complex<T>) {
        bool single = std::is_same_v<real_of<T>, float>, side_by_side = k.s.x == 1 && k.s.y == 1;
        T t1 = single ? product(conj(yj), alpha) : product(alpha, conj(yj)), t2 = conj(product(xj, alpha));
        T p1 = scaled(t1, xi), p2 = scaled(t2, yi);
        // With both steps 1, and on the diagonal, the products are added to the old element one by
        // one. Elsewhere they are joined first, which rounds differently.
        return with_real_diagonal(side_by_side || i == j ? (aij + p1) + p2 : (p1 + p2) + aij, i, j);
      } else {
        T t1 = alpha * yj, t2 = alpha * xj;
        bool last = k.u == triangle::lower && !k.packed && k.s.x == 1 && k.s.y == 1 && k.n % 2 && j == k.n - 1;
        // The lone last column holds just its diagonal element, where both products are equal, so
        // one fma with 2 * alpha adds them together.
        if (last) return fma(xj * yj, 2 * alpha, aij);
        if (takes_y_first(k, full_lanes<T>, i, j)) return fma(xi, t1, fma(yi, t2, aij));
        return fma(yi, t2, fma(xi, t1, aij));
      }
    });
    a.update(alpha, x, y);
    EXPECT_SAME_VALUES(expected.memory, a.memory);

    stored<T> one(k.u, k.n, k.packed, old), one_expected(k.u, k.n, k.packed, [&](int i, int j) {
      T t = factor * conj(x.elements[j]), xi = x.elements[i], aij = old(i, j);
      // Real updates fuse product and sum. Of the complex ones only those in double at step 1 go
      // through multiply_add, and not on the diagonal.
      bool chained = !is_complex<T> || (std::is_same_v<R, double> && k.s.x == 1 && i != j);
      return with_real_diagonal(chained ? multiply_add(t, xi, aij) : aij + scaled(t, xi), i, j);
    });
    one.update(factor, x);
    EXPECT_SAME_VALUES(one_expected.memory, one.memory);
  });
}

// The last one of an odd number of lower columns takes both products of its diagonal element at once.
TYPED_TEST(RealRankUpdates, round_a_lone_diagonal_element_once) {
  using R = TypeParam;
  const int n = 21, step = 1;
  // half is half the distance from 1 to the next number: 1 + half is a tie that rounds back to 1,
  // and so does the second product, so the first element stays 1. Added at once, 2 * half turns
  // the last one into 1 + digit.
  const R digit = std::numeric_limits<R>::epsilon(), half = digit / 2;
  std::vector<R> ones(n, 1), a(n * n, 1);
  her2<R>("L", &n, &half, ones.data(), &step, ones.data(), &step, a.data(), &n);
  EXPECT_EQ(a.front(), 1);
  EXPECT_EQ(a.back(), 1 + digit);
}

TYPED_TEST(RealRankUpdates, keep_a_lone_diagonal_element_within_range) {
  using R = TypeParam;
  const int one = 1;
  const R huge = std::ldexp(R(1), std::numeric_limits<R>::max_exponent / 4 * 3), most = std::numeric_limits<R>::max();
  const R least = std::numeric_limits<R>::min(), odd = 1 + std::numeric_limits<R>::epsilon();
  // The factors punish a fixed order of multiplying. For float huge is 2^96, so x * y overflows in
  // the first case and underflows in the second. In the third 2 * alpha is infinite, and times 0
  // it would give NaN. In the last two x * y is subnormal and would lose the last bit of odd.
  struct {
    R alpha, x, y, result;
  } cases[] = {{1 / huge, huge, huge, 2 * huge},
               {huge, 1 / huge, 1 / huge, 2 / huge},
               {most, most, 0, 0},
               {1 / least, odd, least / 2, odd},
               {1 / least, least / 2, odd, odd}};
  for (const auto& [alpha, x, y, result] : cases) {
    R a = 0;
    her2<R>("L", &one, &alpha, &x, &one, &y, &one, &a, &one);
    EXPECT_EQ(a, result);
  }
}

}  // namespace
}  // namespace qbr::test
