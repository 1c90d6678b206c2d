/*
 * Solves triangular systems in place with trsv. On whole numbers the right side is made from a
 * known solution, which has to come back exactly. For numbers that round, solved_in_order computes
 * the elements in the order of solving, each from those before it, and has to match trsv bit for
 * bit. It takes small systems from in_plain_order and models larger ones by how their sums are
 * divided.
 */
#include <algorithm>

#include "tests/blas/level2/triangles.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(trsv, qbr_blas_avx2_x, trsv)

template <class T>
class Trsv : public testing::Test {};
TYPED_TEST_SUITE(Trsv, element_types);

TYPED_TEST(Trsv, exact_on_whole_numbers) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    for (int n : {0, 1, 3, 4, 10, 31, 32, 33, 70}) {
      random_values random;
      test_triangle<T> a(kind, n, [&](int i, int j) {
        T v = random.whole_value<T>();
        return i == j && is_zero(v) ? element<T>(2) : v;
      });
      test_vector<T> x(n, kind.step, random);
      for (int i = 0; i < n; ++i) x.elements[i] = random.whole_value<T>();
      test_vector<T> expected = x;
      // The roles are turned round here: `expected` is the solution, and x receives the right side
      // that trsv gets.
      a.multiply(expected, x);
      trsv<T>(kind.uplo(), kind.trans(), kind.diag(), &n, a.stored.data(), &a.stored.ld, x.memory, &kind.step);
      ASSERT_TRUE(compare_values(expected.memory, x.memory)) << kind << ", n " << n;
    }
  });
}

// Quotients whose squares leave the range of their type.
TEST(Trsv, divides_by_extreme_numbers) {
  const int one = 1;
  for (double size : {1e-200, 1e200}) {
    // The conjugate of i * size divides size, which gives i for both sizes. Squaring the divisor
    // would give 1e-400, which becomes zero, or 1e400, which overflows.
    complex<double> a{0, size}, x{size, 0};
    trsv<complex<double>>("U", "C", "N", &one, &a, &one, &x, &one);
    EXPECT_SAME_BITS((complex<double>{0, 1}), x);
  }
}

// One block of the triangle, number by number, in the order in which its elements are solved.
template <class T>
std::vector<T> solved_in_order(const test_triangle<T>& a, int n, const test_vector<T>& vector) {
  triangle_kind kind = a.kind;
  constexpr int lanes = full_lanes<T>;
  bool side_by_side = kind.step == 1, upper = kind.u == triangle::upper, transposed = kind.op != view::n;
  constexpr bool twice = std::is_same_v<real_of<T>, double>;
  // The first element is solved first for a lower triangle, or for an upper one that is
  // transposed.
  bool upwards = upper == transposed;  // from the first element to the last one
  std::vector<T> x(n);
  for (int i = 0; i < n; ++i) x[i] = vector.elements[i];
  auto place = [=](int p) { return upwards ? p : n - 1 - p; };
  // The order of factors in a complex product is part of the model, since it decides how the
  // product rounds.
  auto subtract = [&](T sum, int i, int k, bool fused = true) {
    if constexpr (!is_complex<T>) return fused ? fma(-a(i, k), x[k], sum) : sum - a(i, k) * x[k];
    else if (!transposed) return sum - scaled(x[k], a(i, k));
    else return sum - (kind.op == view::c && side_by_side ? product(x[k], a(i, k)) : product(a(i, k), x[k]));
  };
  const bool in_pairs = !is_complex<T> && transposed && side_by_side;
  // Orders up to 20 are solved in plain order, except for real transposed systems with step 1.
  // Those work in pairs if they are double, upper or of order 8 at most, so a lower float system
  // of order 9 is plain again.
  if (n <= 20 && !(in_pairs && (twice || upper || n <= 8))) {
    for (int p = 0; p < n; ++p) x[place(p)] = in_plain_order(a, n, strided(x.data(), 1), place(p), true);
    return x;
  }
  for (int p = 0; p < n; ++p) {
    int i = place(p), before = 0;  // so many elements go into one sum
    std::vector<int> order;        // the rest
    if (transposed) {
      // Elements solved before the current group or pair go into one staged sum, and those inside
      // it follow singly. For place 5 of a pairwise solve, four go into the sum and place 4 comes
      // after.
      if (is_complex<T> && twice) before = p < n % 4 ? p : p - (p - n % 4) % 4;
      else before = side_by_side ? p / 2 * 2 : p;
      bool from_first = upwards || side_by_side;
      // With step 1 the sum runs up through memory in both directions of solving: for n 32 and
      // `before` 4, solving downwards, it takes elements 28 to 31. With other steps it begins with
      // the element solved first.
      auto row = [&](int r) { return from_first == upwards ? place(r) : place(before - 1 - r); };
      sum_shape shape;
      if (is_complex<T>) shape = {lanes, 1, twice ? 2 : 8};
      else if (!side_by_side) shape = upwards ? sum_shape{lanes, 16 / lanes, 16} : sum_shape{lanes / 2, 16 / lanes, 8};
      else if (p % 2) shape = {lanes, 1, 16, true, 0};
      else if (p + 1 < n) shape = {lanes, 2, 16, true};
      else shape = {lanes, 16 / lanes, 16, twice};
      if (is_complex<T> && !twice && !side_by_side && !upwards && kind.op == view::t) {
        T sums[3] = {x[i]};
        int r = 0;
        // Of four terms the second and the fourth share a sum, while the first and the third have
        // their own. The first sum starts with x[i], and what is left after the fours is
        // subtracted from the folded total.
        for (; before - r >= 4; r += 4)
          for (int k = 0; k < 4; ++k) sums[k % 2 ? 1 : k] = subtract(sums[k % 2 ? 1 : k], i, row(r + k));
        x[i] = before >= 4 ? (sums[0] + sums[1]) + sums[2] : x[i];
        for (; r < before; ++r) x[i] = subtract(x[i], i, row(r));
      } else {
        x[i] = staged_model(shape, x[i], before,
                            [&](T sum, int r, bool fused) { return subtract(sum, i, row(r), fused); });
      }
    }
    for (int q = before; q < p; ++q) order.push_back(place(q));
    // Four elements of a double complex vector are solved together, and then subtracted from the others.
    if (is_complex<T> && twice && !transposed) {
      int group = p / 4 * 4;
      // Fewer than four elements at the end are solved singly: for n 21 place 20 is its own group.
      if (n - group < 4) group = p;
      if (upper)
        for (int g = 0; g + 4 <= group; g += 4) std::reverse(&order[g], &order[g] + 4);
      // Inside its own group the element solved first is subtracted last: place 7 takes places 5,
      // 6 and then 4.
      if (!kind.unit && !side_by_side && p > group) std::rotate(&order[group], &order[group] + 1, &order[p - 1] + 1);
    }
    for (int k : order) x[i] = subtract(x[i], i, k);
    if (!kind.unit) x[i] = quotient(x[i], a(i, i));
  }
  return x;
}

TYPED_TEST(Trsv, keeps_its_order) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    for (int n : {1, 2, 3, 8, 9, 20, 21, 31, 32}) {
      random_values random;
      test_triangle<T> a(kind, n,
                         [&](int i, int j) { return scaled(element<T>(i == j ? 1 : 0.125), random.real_value<T>()); });
      test_vector<T> x(n, kind.step, random);
      std::vector<T> expected = solved_in_order(a, n, x);
      trsv<T>(kind.uplo(), kind.trans(), kind.diag(), &n, a.stored.data(), &a.stored.ld, x.memory, &kind.step);
      for (int i = 0; i < n; ++i) EXPECT_SAME_BITS(expected[i], x.elements[i]) << kind << ", n " << n << ", " << i;
    }
  });
}

}  // namespace
}  // namespace qbr::test
