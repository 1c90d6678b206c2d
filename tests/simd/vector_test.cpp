/*
 * Checks the basic vector operations for float and double in 16 and 32 bytes: partial and strided
 * access, transposing, signs, sums of lanes and rounding. Most tests fill lanes with 1, 2, 3 and
 * so on, so a lane in the wrong place shows as a wrong number. Where rounding or the sign of 0
 * matters, bits are compared, since 0 and -0 are equal as values.
 */
#include "simd/vector.h"

#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

template <class T>
class Vector : public testing::Test {};
using vector_types = testing::Types<vec<float, 4>, vec<float, 8>, vec<double, 2>, vec<double, 4>>;
TYPED_TEST_SUITE(Vector, vector_types);

// Lanes 1, 2, 3, ... times `step`.
template <class V>
V counted(int step = 1) {
  V v{};
  for (int l = 0; l < lanes_of<V>; ++l) v[l] = scalar_of<V>(step * (l + 1));
  return v;
}

TYPED_TEST(Vector, first_lanes_touch_no_other_memory) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  // The array has just k elements, from none to a full vector. Lanes that are not loaded must be
  // 0.
  for (int k = 0; k <= n; ++k) {
    guarded<R> array(k, R(7));
    V v = load_first<n>(array.data(), k);
    for (int l = 0; l < n; ++l) EXPECT_EQ(v[l], l < k ? R(7) : R(0));
    store_first(array.data(), k, counted<V>());
    for (int l = 0; l < k; ++l) EXPECT_EQ(array[l], R(l + 1));
  }
}

TYPED_TEST(Vector, strided_lanes_and_their_order) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  for (int step : {1, 3, -2}) {
    guarded<R> array((n - 1) * std::abs(step) + 1);
    // With a negative step, lane 0 lies at the end of the array: for n = 4 and step -2 it is
    // element 6, and the last lane is element 0.
    R* first = array + (step < 0 ? (1 - n) * step : 0);
    store_strided(first, step, counted<V>());
    int touched = 0;
    // Only a NaN differs from itself, so this counts the elements that were written. There must be
    // n, and none between them.
    for (R x : array) touched += x == x;
    EXPECT_EQ(touched, n);
    EXPECT_SAME_BITS(counted<V>(), load_strided<n>(first, step));
  }
  int32_t index[n];
  R source[n];
  for (int l = 0; l < n; ++l) index[l] = n - 1 - l, source[l] = R(l + 1);
  EXPECT_SAME_BITS(reverse(counted<V>()), gather<n>(source, index));
  V square[n];
  // Row i holds 100i + l + 1 in lane l, so each number tells where it came from.
  for (int i = 0; i < n; ++i) square[i] = counted<V>() + broadcast<n>(R(100 * i));
  transpose(square);
  for (int i = 0; i < n; ++i)
    for (int l = 0; l < n; ++l) EXPECT_EQ(square[i][l], R(100 * l + i + 1));
  // With half as many rows, each 16-byte half is transposed on its own. For n = 8, lane 6 of row 1
  // becomes 206, which was lane 5 of row 2.
  if constexpr (sizeof(V) == 32) {
    V halves[n / 2];
    for (int i = 0; i < n / 2; ++i) halves[i] = counted<V>() + broadcast<n>(R(100 * i));
    transpose(halves);
    for (int i = 0; i < n / 2; ++i)
      for (int l = 0; l < n; ++l) EXPECT_EQ(halves[i][l], R(100 * (l % (n / 2)) + l / (n / 2) * (n / 2) + i + 1));
  }
}

TYPED_TEST(Vector, kept_lanes_hide_a_nan) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  // The other lanes must be cleared by their bits: a product with 0 would leave a NaN.
  V v = broadcast<n>(unread<R>());
  v[1] = 5;
  V kept = keep_lanes(v, 1, 2);
  for (int l = 0; l < n; ++l) EXPECT_SAME_BITS(R(l == 1 ? 5 : 0), R(kept[l]));
}

TYPED_TEST(Vector, signs) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  // Only the sign bit is set in -0.0, so the vector serves as a mask of signs.
  V v = broadcast<n>(R(-0.0));
  EXPECT_SAME_BITS(V{}, magnitude(v));
  EXPECT_SAME_BITS(-counted<V>(), with_sign(counted<V>(), v));
  EXPECT_SAME_BITS(counted<V>(), flip_sign(-counted<V>(), v));
  EXPECT_SAME_BITS(R(0), magnitude(R(-0.0)));
}

// Each way of adding lanes is told apart by values of which only neighbours cancel.
TYPED_TEST(Vector, sums_of_lanes) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  random_values random;
  for (int round = 0; round < 100; ++round) {
    R l[8];
    V v{};
    for (int i = 0; i < n; ++i) v[i] = l[i] = random.real_value<R>();
    R halves, neighbours, pairs;
    // Two lanes have one possible order. With four, neighbours and pairs still agree; with eight,
    // neighbours add the first and third pair before the second and fourth, while pairs finish
    // each half first.
    if constexpr (n == 2) halves = neighbours = pairs = l[0] + l[1];
    else if constexpr (n == 4) {
      halves = (l[0] + l[2]) + (l[1] + l[3]);
      neighbours = pairs = (l[0] + l[1]) + (l[2] + l[3]);
    } else {
      halves = ((l[0] + l[4]) + (l[2] + l[6])) + ((l[1] + l[5]) + (l[3] + l[7]));
      neighbours = ((l[0] + l[1]) + (l[4] + l[5])) + ((l[2] + l[3]) + (l[6] + l[7]));
      pairs = ((l[0] + l[1]) + (l[2] + l[3])) + ((l[4] + l[5]) + (l[6] + l[7]));
    }
    EXPECT_SAME_BITS(halves, sum_halves(v));
    EXPECT_SAME_BITS(neighbours, sum_neighbours(v));
    EXPECT_SAME_BITS(pairs, sum_pairs(v));
  }
}

// Fails when the build fuses what was written apart, or computes scalars with the digits of the x87 unit.
TYPED_TEST(Vector, every_step_rounds_as_written) {
  using V = TypeParam;
  using R = scalar_of<V>;
  constexpr int n = lanes_of<V>;
  const R tiny = std::numeric_limits<R>::epsilon();
  // Volatile keeps the compiler from working out the results beforehand. The square of 1 + tiny is
  // 1 + 2 tiny + tiny * tiny, and rounding drops the last term, so adding c leaves 0 unless the
  // product was fused.
  volatile R above = 1 + tiny, one = 1, minus_square = -(1 + 2 * tiny);
  R a = above, b = one, c = minus_square;
  EXPECT_SAME_BITS(R(0), a * a + c);                   // the product has lost tiny * tiny
  EXPECT_SAME_BITS(tiny * tiny, fma(a, a, c));         // here it has not
  EXPECT_SAME_BITS(R(0), (b + tiny / 4) - b);          // no digits beyond the type's own
  EXPECT_SAME_BITS(R(-0.0), -(fma(b, b, -b) + R(0)));  // a minus that is not folded into the fma
  EXPECT_SAME_BITS(-tiny * tiny, fnma(a, a, -c));
  EXPECT_SAME_BITS(R(0), fnma(b, b, b));
  V va = broadcast<n>(a), vc = broadcast<n>(c);
  EXPECT_SAME_BITS(V{}, va * va + vc);
  EXPECT_SAME_BITS(broadcast<n>(tiny * tiny), fma(va, va, vc));
}

// Boundaries are 32 bytes apart and the answer counts elements: from byte 8 there are 24 bytes
// left, or 3 doubles. From byte 4 whole doubles never meet a boundary, nor do complex doubles of
// 16 bytes from byte 8.
TEST(vector, rows_to_the_next_boundary) {
  alignas(32) char bytes[64];
  EXPECT_EQ(rows_to_boundary((double*)bytes), 0);
  EXPECT_EQ(rows_to_boundary((double*)(bytes + 8)), 3);
  EXPECT_EQ(rows_to_boundary((float*)(bytes + 28)), 1);
  EXPECT_EQ(rows_to_boundary((double*)(bytes + 4)), no_boundary);
  EXPECT_EQ(rows_to_boundary((complex<double>*)(bytes + 16)), 1);
  EXPECT_EQ(rows_to_boundary((complex<double>*)(bytes + 8)), no_boundary);
}

}  // namespace
}  // namespace qbr::test
