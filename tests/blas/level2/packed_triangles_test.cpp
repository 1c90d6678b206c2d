/*
 * Predicts each element of tpmv and tpsv results with a scalar model of the order and the
 * roundings of their sums, so a change of order shows as a difference. In packed_row, multiplied()
 * predicts an element of a product and solution() a solved one. Both build on term and add, and on
 * staged_model for long sums; short orders are written as strings that sum reads. Products are
 * predicted from the untouched vector, solutions one after the other, since each needs those
 * before it.
 */
#include "blas/level2/level2.h"
#include "tests/blas/level2/storages.h"
#include "tests/blas/level2/triangles.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// Element i of op(A) * x, or of a solution whose elements before it in their order are known. Columns go in blocks of
// four from the first one in that order; those that are left over come last, in transposed solves first.
template <class T>
struct packed_row {
  static constexpr int lanes = full_lanes<T>;
  static constexpr bool is_double = std::is_same_v<real_of<T>, double>, single_complex = is_complex<T> && !is_double;

  const test_triangle<T>& a;
  strided<T> x;
  int i;
  bool solved;
  int n = a.stored.rows;
  view op = a.kind.op;
  bool transposed = op != view::n, upper = a.kind.u == triangle::upper, unit = a.kind.unit;
  bool side_by_side = a.kind.step == 1;

  // Which factor of a complex product is split matters for solves alone.
  T term(int k, bool split_matrix = false) const {
    // The diagonal of a unit triangle counts as 1 and is not multiplied.
    if (k == i && unit) return x[k];
    return split_matrix ? product(a(i, k), solved ? -x[k] : x[k]) : product(solved ? -x[k] : x[k], a(i, k));
  }
  // For a solution the terms come negated, so adding them subtracts. Complex elements ignore
  // fused: their product is formed first and then added.
  T add(T sum, int k, bool fused, bool split_matrix = false) const {
    if constexpr (!is_complex<T>)
      if (fused) return fma(solved ? -x[k] : x[k], a(i, k), sum);
    return sum + term(k, split_matrix);
  }
  // In prefix notation: +ab is a + b, Fka is a with term k fused, k that term alone, s what was there before. Terms are
  // counted from element j on.
  T sum(const char*& order, int j, T s) const {
    char c = *order++;
    if (c == 's') return s;
    if (c == '+') {
      // The left operand needs its own statement: both calls move order on, and C++ does not fix
      // which operand of + is evaluated first. "+F01+23" gives fma(x0, a0, t1) + (t2 + t3), where
      // t is a term alone.
      T left = sum(order, j, s);
      return left + sum(order, j, s);
    }
    if (c != 'F') return term(j + c - '0');
    int k = j + *order++ - '0';
    return k == i && unit ? sum(order, j, s) + x[k] : add(sum(order, j, s), k, true);
  }
  T in_order(const char* order, int j, T s = {}) const { return sum(order, j, s); }

  // k is the row within the block on the diagonal, the digits are its columns. Row 2 of a real
  // lower block, "F2F01", starts with term 1, fuses term 0 and then term 2. Strings with s also
  // place the sum of the terms outside the block.
  const char* square_order(int k) const {
    using four = const char* [4];
    if (!transposed) {
      if (is_complex<T>) {
        if (!upper) return four{"0", "+01", "++012", "+++0123"}[k];
        if (side_by_side) return four{"+++1230", "++123", "+23", "3"}[k];
        return is_double ? four{"+++0123", "++123", "+23", "3"}[k] : four{"+01", "1", "+23", "3"}[k];
      }
      if (!upper) return unit ? four{"0", "F01", "F1F02", "+3F2F01"}[k] : four{"0", "F01", "F2F01", "F3F2F01"}[k];
      if (k == 0 && !side_by_side) return unit ? "+++0123" : "+F01+23";
      return unit ? four{"+0F3F12", "F3F21", "F32", "3"}[k] : four{"F0F3F12", "F3F12", "F23", "3"}[k];
    }
    if (is_complex<T>) {
      if (!upper) return four{"+++0123", "++123", "+23", "3"}[k];
      if (k < 2 && !(single_complex && side_by_side)) return k ? "+10" : "0";
      if (is_double && side_by_side) return k == 2 ? "++210" : unit ? "+++3120" : "+++2130";
      if (is_double) return k == 2 ? (unit ? "++201" : "++012") : unit ? "+++3012" : "+++0123";
      if (!side_by_side) return k == 2 ? (unit ? "++021" : "++012") : unit ? "+++0312" : "+++0123";
      return four{"+s0", "++1s0", "+++12s0", unit ? "++++1320s" : op == view::t ? "++++0s123" : "++++1230s"}[k];
    }
    if (!upper) return unit ? four{"+++0123", "++123", "+23", "3"}[k] : four{"+F01+23", "+F123", "F23", "3"}[k];
    if (k < 2) return k ? "F10" : "0";
    if (side_by_side) return k == 2 ? "+F210" : unit ? "+++3120" : "+F31+20";
    return k == 2 ? (unit ? "++201" : "F2+01") : unit ? "+++3012" : "+F30+12";
  }

  T multiplied() const {
    bool from_first = upper != transposed;
    // place counts rows in the order of the work. For n = 13 taken from the end, i = 12 has place
    // 0 in the block that starts at 9, while i = 0 has place 12 and is left over.
    int place = from_first ? i : n - 1 - i, whole = n / 4 * 4;
    int size = single_complex && upper && !transposed && !side_by_side ? 2 : 4;
    auto block_at = [&](int place) { return from_first ? place : n - size - place; };
    bool alone = place >= whole;
    int j = block_at(place / size * size), next = alone ? whole : (place / size + 1) * size;
    T value = alone ? term(i) : in_order(square_order(i - j), j);
    if (!transposed) {
      for (; next < whole; next += size) {
        int b = block_at(next);
        // Above a block of an upper matrix, eight lanes cover only a multiple of 8 rows: for b =
        // 12, rows 0 to 7 go in a vector and 8 to 11 take the other order.
        bool in_vector = side_by_side && (!upper || lanes == 4 || i < b / 8 * 8);
        const char* real = in_vector ? "+F3F2F01s" : "+F1F2sF03";
        value = in_order(!is_complex<T> ? real : size == 2 ? "++01s" : "++++0123s", b, value);
      }
      for (int k = alone ? place + 1 : whole; k < n; ++k)
        value = add(value, from_first ? k : n - 1 - k, true, is_double);
      return value;
    }
    // The rows outside the square
    int first = upper ? 0 : alone ? i + 1 : j + 4, last = !upper ? n : alone ? i : j;
    bool backwards = single_complex && upper && !side_by_side, square_last = single_complex && upper && side_by_side;
    // A block of 99 * lanes is longer than any row here, as n is at most 40, so a row left over
    // never fills one.
    sum_shape shape{.lanes = lanes, .accumulators = 1, .block = alone ? 99 * lanes : lanes};
    shape.fused_rest = !alone && (is_double || !side_by_side);
    // Here the terms outside the block are summed first, from zero, and the order string of the
    // square takes that sum as s.
    if (!alone && square_last) value = {};
    value = staged_model(shape, value, last - first, [&](T sum, int t, bool fused) {
      return add(sum, backwards ? last - 1 - t : first + t, fused);
    });
    return !alone && square_last ? in_order(square_order(i - j), j, value) : value;
  }

  T solution() const {
    if (n <= 16) return in_plain_order(a, n, x, i, true);
    bool from_first = upper == transposed;
    int place = from_first ? i : n - 1 - i, rest = n % 4;
    T value = x[i];
    // The product with the element solved as number `place`
    auto subtract = [&](T from, int place, bool fused, bool split_matrix) {
      return add(from, from_first ? place : n - 1 - place, fused, split_matrix);
    };
    if (is_complex<T> && is_double && !side_by_side) {  // every element by itself
      // Transposed sums run in two lanes that take pairs of terms by turns: for place 13, terms 0,
      // 1, 4, 5 go to value and 2, 3, 6, 7 to other; 8 to 12 follow one by one after the lanes are
      // joined.
      int in_pairs = transposed ? place / 8 * 8 : 0;
      T other{};
      for (int t = 0; t < in_pairs; ++t) {
        T& lane = t / 2 % 2 ? other : value;
        lane = subtract(lane, t, false, true);
      }
      if (in_pairs) value = value + other;
      for (int t = in_pairs; t < place; ++t) {
        bool last_odd = place % 2 && t == place - 1;
        value = subtract(value, t, false, !transposed || (op == view::t && !last_odd));
      }
    } else if (transposed && place < rest) {
      for (int t = 0; t < place; ++t) {
        bool nearest_first = is_complex<T> && is_double && !upper && unit;
        value = subtract(value, nearest_first ? place - 1 - t : t, false, false);
      }
    } else if (transposed) {
      // own counts the elements of the same block that are already solved. For n = 18 and place 9,
      // rest is 2, own 3 and before 6: six terms go through staged_model, then places 6, 7 and 8
      // follow.
      int own = (place - rest) % 4, before = place - own;
      // Within this branch in_order is a flag and hides the method.
      bool in_order = upper && side_by_side;
      sum_shape shape{.lanes = lanes, .accumulators = 1, .block = lanes};
      shape.fused_rest = !is_complex<T> && (is_double || !in_order);
      value = staged_model(shape, value, before, [&](T sum, int t, bool fused) {
        bool in_vector = fused;  // of complex elements
        return subtract(sum, t, fused,
                        in_vector ? op == view::t || !in_order : op == view::t && upper && !(is_double && unit));
      });
      for (int k = 0; k < own; ++k)
        value = subtract(value, before + k, true,
                         is_double || op == view::c || own == 3 || (own == 2 && !(k == 1 && unit)));
    } else {
      bool alone = place >= n - rest;
      int before = alone ? n - rest : place / 4 * 4;
      for (int b = 0; b < before; b += 4) {
        // m rows lie beyond the block. For a lower matrix with n = 18 and b = 0, m is 14, so rows
        // 4 to 15 go in vectors, while 16 and 17 do not.
        int j = from_first ? b : n - 4 - b, m = upper ? j : n - 4 - j;
        bool in_vector = side_by_side && (upper ? i : i - 4 - j) < m / 4 * 4;
        if (!is_complex<T>) value = in_order(in_vector ? "F3F2F1F0s" : "+F0F2sF13", j, value);
        else
          for (int k = j; k < j + 4; ++k) value = add(value, k, false, is_double || !in_vector);
      }
      // The digits are offsets from before. Place 11 of an upper matrix with a step other than 1
      // has before = 8 and "120", so it takes places 9, 10 and 8.
      const char* order = "012";
      if (!alone && !(upper && side_by_side)) {
        using four = const char* [4];
        order = upper                                ? four{"", "0", "10", "120"}[place % 4]
                : is_complex<T> && is_double && unit ? four{"", "0", "01", "021"}[place % 4]
                                                     : four{"", "0", "10", "210"}[place % 4];
      }
      for (int k = 0; k < place - before; ++k)
        value = subtract(value, before + order[k] - '0', true, is_double || alone || place % 4 < 3);
    }
    return unit ? value : quotient(value, a(i, i));
  }
};

template <class T>
class PackedTriangles : public testing::Test {};
TYPED_TEST_SUITE(PackedTriangles, element_types);

TYPED_TEST(PackedTriangles, keep_their_order) {
  using T = TypeParam;
  for_each_triangle([](triangle_kind kind) {
    bool from_end = (kind.u == triangle::upper) == (kind.op == view::n);
    // Solutions are modelled in plain order up to 16 and in blocks of four above; 17, 18, 35 and
    // 40 leave 1, 2, 3 and 0 elements over.
    for (int n : {1, 2, 3, 12, 13, 16, 17, 18, 35, 40}) {
      random_values random;
      test_triangle<T> a(kind, n,
                         [&](int i, int j) { return scaled(element<T>(i == j ? 1 : 0.125), random.real_value<T>()); });
      guarded<T> triangle = packed(kind.u, a.stored);
      test_vector<T> x(n, kind.step, random), product = x, solution = x, result = x;
      for (int i = 0; i < n; ++i) product.elements[i] = packed_row<T>{a, x.elements, i, false}.multiplied();
      level2::tpmv(kind.u, kind.op, kind.unit, n, triangle.data(), result.elements);
      EXPECT_TRUE(product == result) << "product, " << kind << ", n " << n;
      for (int p = 0; p < n; ++p) {
        int i = from_end ? n - 1 - p : p;
        solution.elements[i] = packed_row<T>{a, solution.elements, i, true}.solution();
      }
      level2::tpsv(kind.u, kind.op, kind.unit, n, triangle.data(), x.elements);
      EXPECT_TRUE(solution == x) << "solution, " << kind << ", n " << n;
    }
  });
}

}  // namespace
}  // namespace qbr::test
