/*
 * Compares gemm_direct and gemmt_direct with scalar models that repeat their order of additions,
 * their grouping and their fused steps. Because the models round at the same places, the results
 * can be compared with == and need no tolerance. The views of A and B choose the model, and the
 * position of an element in C chooses the shape of its sum. Expected values are worked out before
 * each call, since they need the old C that the call overwrites.
 */
#include "blas/gemm/direct/whole_operation.h"

#include <array>

#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// Element (i, j) of a real product, one number at a time. a(p) and b(p) are the p-th factors of its sum.
template <class R>
struct real_element {
  int i, j, m, n, k;
  R alpha, beta, old;

  static constexpr bool single = std::is_same_v<R, float>;
  static constexpr int width = full_lanes<R>;
  // Columns go in pairs, so an odd n leaves the last one alone: column 4 of 5, but none of 4.
  bool lone_column() const { return n % 2 && j == n - 1; }

  // Beta goes in first, then k is used up in steps of 8, 4, 2 and 1, each continuing from c. A k
  // of 31 gives 8, 8, 8, 4, 2, 1. Alpha is multiplied into b before a comes in, which fixes one of
  // the roundings.
  R by_columns(auto a, auto b) const {
    R c = beta == 0 ? 0 : beta == 1 ? old : beta * old;
    for (int l = 0; l < k;) {
      auto add = [&](R x, int t) { return fma(a(l + t), alpha * b(l + t), x); };
      auto times = [&](int t) { return a(l + t) * (alpha * b(l + t)); };
      const int left = k - l, depth = left >= 8 ? 8 : left >= 4 ? 4 : left >= 2 ? 2 : 1;
      // Rows beyond the last whole vector are grouped differently. In a lone column, steps of
      // depth 4 also count whole groups of four rows as vectors: with m = 7 these are rows 0 to 3.
      const bool in_vector = i < m / width * width || (depth == 4 && lone_column() && i < m / 4 * 4);
      // Short steps are one chain of fused additions. The others build partial sums and join them
      // at the end; the order of terms within each matters, since floating-point addition is not
      // associative.
      if (depth <= 2 || (depth == 4 && in_vector))
        for (int t = 0; t < depth; ++t) c = add(c, t);
      else if (depth == 4) c = add(add(c, 2), 0) + add(times(3), 1);
      else if (in_vector) c = (add(add(c, 6), 4) + add(times(7), 5)) + (add(times(2), 0) + add(times(3), 1));
      else if (lone_column()) c = (add(add(c, 5), 7) + add(times(4), 6)) + (add(times(1), 3) + add(times(0), 2));
      else c = add(add(add(add(c, 2), 0) + add(times(3), 1), 6), 4) + add(times(7), 5);
      l += depth;
    }
    return c;
  }

  // alpha * sum is rounded by itself, while beta * old is fused into it. A zero beta leaves old
  // unread.
  R finished(R sum) const { return beta == 0 ? alpha * sum : fma(beta, old, alpha * sum); }

  R by_rows(auto a, auto b) const {
    auto add = [&](R sum, int p, bool fused) { return fused ? fma(a(p), b(p), sum) : sum + a(p) * b(p); };
    sum_shape s;
    // The two columns of a pair differ: the even one keeps two accumulators, the odd one a single
    // one. In a lone column the rows in whole groups of four have one accumulator, and the rows
    // left over have 16 / width.
    if (!lone_column()) s = j % 2 ? sum_shape{width, 1, 16, true, 0} : sum_shape{width, 2, 16, true};
    else if (i < m / 4 * 4) s = {.lanes = width, .accumulators = 1, .block = width, .fused_rest = !single};
    else s = {width, 16 / width, 16, !single};
    return finished(staged_model<R>(s, 0, k, add));
  }

  // B is read along a row.
  R crossed(auto a, auto b) const {
    // The first product is rounded and the other three are fused onto it, so `order` decides which
    // one gets the extra rounding.
    auto four = [&](int l, std::array<int, 4> order) {
      R sum = a(l + order[0]) * b(l + order[0]);
      for (int t : {1, 2, 3}) sum = fma(a(l + order[t]), b(l + order[t]), sum);
      return sum;
    };
    R sum = 0;
    int l = 0;
    // Groups of four are added straight to the sum here. A k of 43 makes ten groups and leaves
    // three single products.
    if (single || !lone_column()) {
      for (; l + 4 <= k; l += 4) sum = sum + four(l, lone_column() ? std::array{1, 0, 2, 3} : std::array{2, 3, 1, 0});
    } else {
      // A lone column of doubles goes through blocks of 32, then 8, then 4. A k of 43 is 32 + 8
      // and three single products; 70 is twice 32, then 4 and two single ones.
      if (k >= 32) {
        R lanes[4]{};
        for (; l + 32 <= k; l += 32)
          for (int q = 0; q < 8; ++q) lanes[q % 4] = lanes[q % 4] + four(l + 4 * q, {1, 0, 2, 3});
        sum = (lanes[0] + lanes[2]) + (lanes[1] + lanes[3]);
      }
      if (l + 8 <= k) {
        // The sum so far goes on in the first half only; the second starts from zero and joins it
        // after the last block of 8.
        R y[2] = {sum, 0};
        for (; l + 8 <= k; l += 8)
          for (int q = 0; q < 2; ++q) y[q] = y[q] + four(l + 4 * q, {3, 2, 1, 0});
        sum = y[0] + y[1];
      }
      if (l + 4 <= k) sum = sum + four(l, {1, 0, 2, 3}), l += 4;
    }
    // The rest is not fused: each product is rounded before it is added.
    for (; l < k; ++l) sum = sum + a(l) * b(l);
    return finished(sum);
  }
};

// Element (i, j) of a complex product. `rows` is the number of rows that the column holds, i counts from the first.
template <class T>
struct complex_element {
  view va, vb;
  int i, rows, k;
  T alpha, beta, old;

  T by_columns(auto a, auto b) const {
    T c = is_zero(beta) ? T{} : is_one(beta) ? old : scaled(beta, old);
    // alpha * b(l) comes first and is rounded before a(l) is multiplied in.
    for (int l = 0; l < k; ++l) c = c + scaled(scaled(alpha, b(l)), a(l));
    return c;
  }
  T by_rows(auto a, auto b) const {
    constexpr int lanes = full_lanes<T>;
    const bool lone = rows % 2 && i == rows - 1;
    const int block = lone ? 8 : 2 * lanes;
    auto add = [&](T sum, int l, bool) {
      // Swapping the arguments of product() leaves the value as it is but can change its
      // roundings. The swap holds for whole blocks only; the products after the last one go back
      // to b first.
      const bool split_a = va == view::t && vb != view::n && l < k / block * block;
      return sum + (split_a ? product(a(l), b(l)) : product(b(l), a(l)));
    };
    const T sum = scaled(alpha, staged_model<T>({lanes, 1, block}, T{}, k, add));
    return is_zero(beta) ? sum : scaled(beta, old) + sum;
  }
};

// Real elements of one triangle.
template <class R>
R triangle_element(view va, view vb, int i, int rows, int k, R alpha, R beta, R old, auto a, auto b) {
  constexpr int lanes = full_lanes<R>;
  auto add = [&](R sum, int l, bool fused) { return fused ? fma(a(l), b(l), sum) : sum + a(l) * b(l); };
  if (va == view::n) {
    R c = beta == 0 ? 0 : beta == 1 ? old : beta * old;
    for (int l = 0; l < k; ++l) c = fma(alpha * b(l), a(l), c);
    return c;
  }
  // Rows go in pairs counted from the first row of the column. With beta zero they all count as
  // lone, otherwise only the last of an odd number does: row 4 of 5.
  const bool tb = vb != view::n, lone = beta == 0 || (rows % 2 && i == rows - 1);
  sum_shape s{lanes, 16 / lanes, 16, !std::is_same_v<R, float>};
  // This replaces the shape above by a plain sum, one product after another.
  if (tb && beta == 0) s = {1, 1, 1};
  else if (!lone && i % 2) s = tb ? sum_shape{lanes, 1, 16, false, 1} : sum_shape{lanes, 1, 16, true, 0};
  else if (!lone && !tb) s = {lanes, 2, 16, true};
  const R sum = alpha * staged_model<R>(s, 0, k, add);
  return beta == 0 ? sum : fma(beta, old, sum);
}

template <class T>
class DirectProducts : public testing::Test {
 protected:
  // Calls check(va, vb, k, alpha, beta, value) for every way to multiply.
  void each_call(auto check) {
    // The lambda refers to this generator and ignores the indices, so every element takes the next
    // number.
    random_values random;
    auto value = [&](int, int) { return random.real_value<T>(); };
    T alpha = element<T>(-1.7), beta = element<T>(0.3);
    if constexpr (is_complex<T>) alpha.im = 0.9, beta.im = -1.1;
    // A k of zero leaves only the work of beta. The others end in different remainders after
    // blocks of 32, 16, 8 and 4.
    for (int k : {0, 1, 3, 4, 7, 8, 15, 16, 28, 31, 43, 70})
      for (view va : {view::n, view::t, view::c})
        for (view vb : {view::n, view::t, view::c})
          for (T b : {element<T>(0), element<T>(1), beta}) check(va, vb, k, alpha, b, value);
  }
  // Builds the stored matrix whose view is rows x cols, so a transposed one has its sizes
  // exchanged.
  static test_matrix<T> operand(view v, int rows, int cols, auto value) {
    return v == view::n ? test_matrix<T>(rows, cols, value) : test_matrix<T>(cols, rows, value);
  }
  static T at(view v, const test_matrix<T>& x, int i, int j) {
    return v == view::n ? x(i, j) : v == view::t ? x(j, i) : conj(x(j, i));
  }
};
TYPED_TEST_SUITE(DirectProducts, element_types);

TYPED_TEST(DirectProducts, whole) {
  using T = TypeParam;
  for (auto [m, n] : {std::pair{1, 1}, {3, 2}, {7, 3}, {14, 5}, {21, 4}})
    this->each_call([&, m = m, n = n](view va, view vb, int k, T alpha, T beta, auto value) {
      const auto a = this->operand(va, m, k, value), b = this->operand(vb, k, n, value);
      test_matrix<T> c = is_zero(beta) ? test_matrix<T>(m, n) : test_matrix<T>(m, n, value), expected = c;
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i) {
          auto x = [&](int l) { return this->at(va, a, i, l); };
          auto y = [&](int l) { return this->at(vb, b, l, j); };
          if constexpr (is_complex<T>) {
            complex_element<T> e{va, vb, i, m, k, alpha, beta, c(i, j)};
            // A transposed A with a conjugated B also goes by columns here. In one triangle,
            // below, the same pair goes by rows.
            const bool by_columns = va == view::n || (va == view::t && vb == view::c);
            expected(i, j) = by_columns ? e.by_columns(x, y) : e.by_rows(x, y);
          } else {
            real_element<T> e{i, j, m, n, k, alpha, beta, c(i, j)};
            expected(i, j) = va == view::n ? e.by_columns(x, y) : vb == view::n ? e.by_rows(x, y) : e.crossed(x, y);
          }
        }
      gemm::gemm_direct(va, vb, m, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
      EXPECT_TRUE(c == expected) << m << " x " << n << " x " << k << ", views " << int(va) << int(vb) << ", beta "
                                 << testing::PrintToString(beta);
    });
}

TYPED_TEST(DirectProducts, in_one_triangle) {
  using T = TypeParam;
  for (int n : {1, 2, 5, 12})
    for (triangle u : {triangle::upper, triangle::lower})
      this->each_call([&](view va, view vb, int k, T alpha, T beta, auto value) {
        const auto a = this->operand(va, n, k, value), b = this->operand(vb, k, n, value);
        test_matrix<T> c(n, n);
        // For n = 5, column 1 holds rows 0 and 1 of the upper triangle, or rows 1 to 4 of the
        // lower one.
        auto first = [&](int j) { return u == triangle::upper ? 0 : j; };
        auto rows = [&](int j) { return u == triangle::upper ? j + 1 : n - j; };
        // Only the triangle gets numbers. The other elements are the same in c and expected, so a
        // write outside the triangle shows in the comparison.
        if (!is_zero(beta))
          for (int j = 0; j < n; ++j)
            for (int i = 0; i < rows(j); ++i) c(first(j) + i, j) = value(i, j);
        test_matrix<T> expected = c;
        // With k zero and beta one the models are left out: C has to stay as it is.
        for (int j = 0; j < n && (k || !is_one(beta)); ++j)
          for (int i = 0; i < rows(j); ++i) {
            auto x = [&](int l) { return this->at(va, a, first(j) + i, l); };
            auto y = [&](int l) { return this->at(vb, b, l, j); };
            // The reference serves as the old value first and takes the result afterwards.
            T& e = expected(first(j) + i, j);
            if constexpr (is_complex<T>) {
              complex_element<T> model{va, vb, i, rows(j), k, alpha, beta, e};
              e = va == view::n ? model.by_columns(x, y) : model.by_rows(x, y);
            } else {
              e = triangle_element(va, vb, i, rows(j), k, alpha, beta, e, x, y);
            }
          }
        gemm::gemmt_direct(u, va, vb, n, k, alpha, a.data(), a.ld, b.data(), b.ld, beta, c.data(), c.ld);
        EXPECT_TRUE(c == expected) << n << ", k " << k << ", triangle " << int(u) << ", views " << int(va) << int(vb)
                                   << ", beta " << testing::PrintToString(beta);
      });
}

}  // namespace
}  // namespace qbr::test
