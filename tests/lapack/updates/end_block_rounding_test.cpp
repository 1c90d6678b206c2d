// The order of operations in each element, which decides its last bits.
#include <optional>
#include <vector>

#include "lapack/updates/end_block.h"
#include "tests/support/core_replacement.h"
#include "tests/support/numbers.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// A copy of an array that begins `offset` bytes behind a 64-byte boundary
template <class T>
struct placed {
  std::vector<char> memory;
  T* data;

  placed(const std::vector<T>& values, int offset) : memory(values.size() * sizeof(T) + 128) {
    // Setting the low six bits and adding 1 gives the next 64-byte boundary, even when the memory
    // already starts on one: 0x1000 becomes 0x1040. That uses up to 64 of the 128 spare bytes and
    // leaves the rest for `offset`. The pointer leads into this object's own vector, so a copy of
    // the object would still point at the original's memory.
    data = reinterpret_cast<T*>((reinterpret_cast<uintptr_t>(memory.data()) | 63) + 1 + offset);
    std::memcpy(data, values.data(), values.size() * sizeof(T));
  }
};

// Where arrays lie: `lead` rows before a 16-byte boundary, or (-1) without a boundary in common. With `stable` this
// makes no difference.
template <class T>
struct setting {
  // A column of 24 elements fills a whole number of 16-byte blocks for the four element types, so
  // every column of a matrix lies alike relative to the boundary and one `lead` describes them
  // all.
  static constexpr int block = 16 / sizeof(T), ld = 24;
  bool upper, stable;
  int nb, lead, n = 23;

  // With floats and lead = 1 the array starts 12 bytes behind a boundary, so one element comes
  // before the next.
  int offset() const { return lead < 0 ? 0 : (block - lead) % block * int(sizeof(T)); }
  // Without a common boundary this array is shifted by one real number against the others.
  int other_offset() const { return offset() + (lead < 0 ? sizeof(real_of<T>) : 0); }
  // The first row from `from` on that lies on a boundary, but not beyond `to`. With blocks of 4,
  // lead = 1 and from = 6 it is 6 + (1 - 6 + 64) % 4 = 9. Adding 64 keeps the remainder from being
  // negative.
  int first_boundary(int from, int to) const {
    return stable || lead < 0 ? from : std::min(to, from + (lead - from + 64) % block);
  }
};

template <class T>
void for_each_setting(auto check) {
  // Of 7 columns, four are taken together and three singly in products, or three pairs and one
  // single in rank-two updates; 8 columns leave no rest.
  for (bool upper : {false, true})
    for (int nb : {7, 8})
      for (bool stable : {false, true})
        for (int lead = -1; lead < setting<T>::block; ++lead) {
          // The replacement lives for one round of the loop, so the stable rounds meet the
          // library's own answer.
          std::optional<replaced<int (*)(int)>> query;  // the core library itself wants stable bits
          if (!stable) query.emplace(core::cbwr_get, [](int) { return 1; });
          SCOPED_TRACE(testing::Message() << (upper ? "upper" : "lower") << (stable ? ", stable" : "") << ", nb " << nb
                                          << ", lead " << lead);
          check(setting<T>{upper, stable, nb, lead});
        }
}
template <class T>
std::vector<T> random_elements(int count) {
  // One generator goes on from call to call, so arrays drawn one after another do not restart the
  // same sequence.
  static random_values random;
  std::vector<T> values(count);
  for (T& v : values) v = random.real_value<T>();
  return values;
}
template <class T>
void expect_same_bits(const std::vector<T>& expected, const T* actual) {
  // Whole arrays are compared, including elements that should not change, so a stray write is
  // noticed too. The first difference ends the check.
  for (size_t i = 0; i < expected.size(); ++i)
    ASSERT_TRUE(compare_bits(expected[i], actual[i])) << "at " << i % setting<T>::ld << ", " << i / setting<T>::ld;
}

// y after the product
template <class T>
std::vector<T> product_model(setting<T> s, T alpha, const std::vector<T>& a, const std::vector<T>& x, T beta,
                             std::vector<T> y) {
  constexpr int lanes = full_lanes<T>;
  const int n = s.n;
  constexpr bool real = !is_complex<T>;
  auto at = [&](int i, int j) { return a[i + j * s.ld]; };
  auto add_dot = [](T sum, T aij, T xi, bool fused) {
    if constexpr (is_complex<T>) return sum + product_conj(xi, aij);
    else return fused ? fma(aij, xi, sum) : sum + aij * xi;
  };
  // Scaling by beta comes before the products. Of 23 rows the first 16 take one form and the last
  // 7 the other; the order of the factors can matter to the bits of a complex product.
  for (int i = 0; i < n; ++i) y[i] = i < n / 8 * 8 ? scaled(beta, y[i]) : product(y[i], beta);

  for (int done = 0, count; done < s.nb; done += count) {
    // Columns go in fours from the outer end of the block, then one at a time; stable bits need
    // single columns throughout.
    count = s.stable || s.nb - done < 4 ? 1 : 4;
    // Here c is the leftmost column of the group, and from..to are the rows outside its diagonal
    // block. For 23 rows and nb = 7 the first upper group has c = 19 and rows 0 to 18, the first
    // lower one c = 0 and rows 4 to 22.
    const int c = s.upper ? n - done - count : done, from = s.upper ? 0 : c + count, to = s.upper ? c : n;
    const int boundary = s.first_boundary(from, to), vectors_end = to - (to - boundary) % lanes;
    T t[4], sums[4];
    for (int k = 0; k < count; ++k) {
      t[k] = scaled(alpha, x[c + k]);
      T start{};
      // Rows before the boundary are summed one by one, and their sum is where the model of the
      // vector loop starts.
      for (int i = from; i < boundary; ++i) start = add_dot(start, at(i, c + k), x[i], i > from);
      const sum_shape shape = count == 4 ? sum_shape{lanes, 1, lanes, false, all, false, true}
                              : real     ? sum_shape{lanes, 2, 16, true, all, true}
                                         : sum_shape{lanes, 1, 2 * lanes};
      sums[k] = staged_model(shape, start, to - boundary, [&](T sum, int i, bool fused) {
        return add_dot(sum, at(boundary + i, c + k), x[boundary + i], fused);
      });
    }
    // Four products added to a sum: one by one from number `first` on, or in pairs
    auto add_four = [&](T sum, int first, bool pairs, auto term) {
      // Numbers 2 and 0 go onto the sum, 3 and 1 onto a zero, and the two halves meet at the end.
      // This form reads four terms, so callers ask for it just when count is 4.
      if (pairs) return term(0, term(2, sum)) + term(1, term(3, T{}));
      // The numbers wrap around: from first = 1 the order is 1, 2, 3, 0.
      for (int k = 0; k < count; ++k) sum = term((first + k) % count, sum);
      return sum;
    };
    for (int i = from; i < to; ++i) {
      auto term = [&](int k, T sum) { return add_scaled(t[k], at(i, c + k), sum); };
      // In this case the products are added up among themselves before y joins them, which rounds
      // differently from adding them to y in turn.
      if (!real && s.upper && i < boundary) y[i] = y[i] + add_four(T{}, 0, false, term);
      else y[i] = add_four(y[i], 0, real && count == 4 && (i < boundary || i >= vectors_end), term);
    }
    const bool shared = !s.stable && s.lead >= 0;
    // The diagonal block itself: each row takes its dot product from `sums` and the products with
    // the columns of the group.
    for (int r = 0; r < count; ++r) {
      auto term = [&](int k, T sum) {
        // The imaginary part of a diagonal element is ignored.
        if (k == r) return multiply_add(real_part(at(c + k, c + k)), t[k], sum);
        // True where row c + r of column c + k lies in the stored triangle; otherwise the mirrored
        // element is taken and conjugated.
        if (s.upper == (r < k)) return add_scaled(t[k], at(c + r, c + k), sum);
        const T mirrored = conj(at(c + k, c + r));
        if constexpr (is_complex<T>)
          return sum + (s.upper && shared && s.lead == 0 && k > 0 ? product(mirrored, t[k]) : product(t[k], mirrored));
        else return fma(t[k], mirrored, sum);
      };
      auto finish = [&](T sum) {
        if (!real && !s.upper && count == 1 && shared && s.lead == 0) return sum + product(alpha, sums[r]);
        return add_scaled(alpha, sums[r], sum);
      };
      // The dot product comes in before the block's own products for an upper triangle and after
      // them for a lower one.
      T sum = s.upper ? finish(y[c + r]) : y[c + r];
      sum = add_four(sum, s.upper && shared && s.lead == 0, real && count == 4 && (!s.upper || (shared && s.lead > 0)),
                     term);
      y[c + r] = s.upper ? sum : finish(sum);
    }
  }
  return y;
}

template <class T>
class EndBlockRounding : public testing::Test {};
TYPED_TEST_SUITE(EndBlockRounding, element_types);

template <class T>
void check_product(setting<T> s) {
  auto a = random_elements<T>(s.n * s.ld), x = random_elements<T>(s.n), y = random_elements<T>(s.n);
  auto scalars = random_elements<T>(2);
  // The kernel works on placed copies, so the model below still gets y as it was before the call.
  placed<T> a_here(a, s.offset()), x_here(x, s.other_offset()), y_here(y, s.offset());
  lapack::hemv_nb({s.upper, s.n, s.nb}, scalars[0], a_here.data, s.ld, x_here.data, scalars[1], y_here.data);
  expect_same_bits(product_model(s, scalars[0], a, x, scalars[1], y), y_here.data);
}

TYPED_TEST(EndBlockRounding, of_products) {
  for_each_setting<TypeParam>(check_product<TypeParam>);
}

TYPED_TEST(EndBlockRounding, of_products_with_few_rows) {
  using T = TypeParam;
  // The block is the whole matrix here, with sizes on both sides of the limit `few_rows`. A size
  // must not exceed ld, which is 24.
  for (bool upper : {false, true})
    for (int n : {5, lapack::few_rows<T>, lapack::few_rows<T> + 1})
      check_product(setting<T>{.upper = upper, .stable = true, .nb = n, .lead = -1, .n = n});
}

// How an element of the stored triangle is reached in updates
template <class T>
struct place {
  bool corner = false;  // the diagonal element that only one of two columns has
  bool right = false;   // in the right one of two columns
  bool vector;          // in a whole vector
  int left_over;        // how many rows follow the last vector up to this one

  place(setting<T> s, int i, int j, bool pairs) {
    // Columns are paired from the outer end of the block; with nb = 7 the first six form pairs and
    // the seventh stands alone.
    const int from_end = s.upper ? s.n - 1 - j : j;
    pairs = pairs && from_end < s.nb / 2 * 2;
    // For an upper triangle the outermost column is the right one of its pair, for a lower
    // triangle the left one.
    right = pairs && from_end % 2 == !s.upper;
    corner = pairs && i == j && right == s.upper;
    // The rows that both columns have. For the upper pair 21 and 22 these are 0 to 21, and the
    // element (22, 22) is the corner.
    const int c = j - right, from = s.upper ? 0 : c + pairs, to = s.upper ? c + 1 : s.n;
    const int boundary = s.first_boundary(from, to), vectors_end = to - (to - boundary) % full_lanes<T>;
    vector = i >= boundary && i < vectors_end;
    left_over = i - vectors_end;
  }
};

// The updated triangle; element(i, j, before) returns the new value.
template <class T>
std::vector<T> updated(setting<T> s, std::vector<T> a, auto element) {
  // Elements outside the block's triangle keep their old values, so the comparison also shows that
  // the kernel leaves them alone.
  for (int j = 0; j < s.n; ++j)
    for (int i = s.upper ? 0 : j; i < (s.upper ? j + 1 : s.n); ++i)
      if (s.upper ? j >= s.n - s.nb : j < s.nb) a[i + j * s.ld] = element(i, j, a[i + j * s.ld]);
  return a;
}

TYPED_TEST(EndBlockRounding, of_rank_two_updates) {
  using T = TypeParam;
  for_each_setting<T>([](setting<T> s) {
    auto a = random_elements<T>(s.n * s.ld), x = random_elements<T>(s.n), y = random_elements<T>(s.n);
    const T alpha = random_elements<T>(1)[0];
    placed<T> a_here(a, s.offset()), x_here(x, s.other_offset()), y_here(y, s.offset());
    lapack::her2_nb({s.upper, s.n, s.nb}, alpha, x_here.data, y_here.data, a_here.data, s.ld);
    auto expected = updated(s, a, [&](int i, int j, T aij) {
      const T t1 = scaled(alpha, conj(y[j])), t2 = scaled(conj(alpha), conj(x[j]));
      const place<T> p(s, i, j, !s.stable);
      const bool pairs = !s.stable && (s.upper ? s.n - 1 - j : j) < s.nb / 2 * 2, shared = s.lead >= 0;
      // Which product is added first, or whether the two are added to each other before that. In
      // single precision, 1 plus 2^-24 twice in turn stays 1, while 1 plus their sum is 1 + 2^-23.
      enum { x_first, y_first, together } order = x_first;
      if constexpr (is_complex<T>) {
        if (pairs && s.upper) order = p.corner ? shared ? x_first : y_first : shared || !p.vector ? together : x_first;
        if (pairs && !s.upper) order = p.corner || !p.vector ? together : x_first;
        const T with_x = scaled(t1, x[i]), with_y = scaled(t2, y[i]);
        T sum = order == x_first   ? aij + with_x + with_y
                : order == y_first ? aij + with_y + with_x
                                   : aij + (with_x + with_y);
        // The diagonal of a complex matrix comes out with a zero imaginary part.
        return i == j ? element<T>(sum.re) : sum;
      } else {
        if (pairs && s.upper) order = p.corner ? shared ? x_first : y_first : shared && p.vector ? y_first : x_first;
        if (pairs && !s.upper && p.corner) order = y_first;
        // The inner fma is the one done first, and each rounds once.
        return order == x_first ? fma(y[i], t2, fma(x[i], t1, aij)) : fma(x[i], t1, fma(y[i], t2, aij));
      }
    });
    expect_same_bits(expected, a_here.data);
  });
}

TYPED_TEST(EndBlockRounding, of_rank_2k_updates) {
  using T = TypeParam;
  constexpr int k = 10;
  for_each_setting<T>([](setting<T> s) {
    // The arrays are still placed at the offsets of every setting, and where the query is replaced
    // the replacement stays; just the model is held to one order.
    s.stable = true;  // one order, wherever the arrays lie
    auto a = random_elements<T>(k * s.ld), b = random_elements<T>(k * s.ld), c = random_elements<T>(s.n * s.ld);
    placed<T> a_here(a, s.offset()), b_here(b, s.other_offset()), c_here(c, s.offset());
    lapack::her2k_nb({s.upper, s.n, s.nb}, k, a_here.data, s.ld, b_here.data, s.ld, c_here.data, s.ld);
    auto expected = updated(s, c, [&](int i, int j, T cij) {
      const place<T> at(s, i, j, false);
      auto A = [&](int row, int l) { return a[row + l * s.ld]; };
      auto B = [&](int row, int l) { return b[row + l * s.ld]; };
      int l = 0;
      if constexpr (is_complex<T>) {
        constexpr bool single = std::is_same_v<T, complex<float>>;
        auto subtract = [&](T x, T factor, bool split_factor) {
          cij = cij - (split_factor ? product(conj(factor), x) : product(x, conj(factor)));
        };
        for (; l < k; ++l) {
          subtract(A(i, l), B(j, l), single);
          subtract(B(i, l), A(j, l), single);
        }
      } else {
        // Two groups of four columns; the last two of the ten are left to the loop below.
        for (; l < 8; l += 4) {
          T p[4], q[4], with_p[4], with_q[4];
          for (int m = 0; m < 4; ++m)
            p[m] = A(i, l + m), with_p[m] = B(j, l + m), q[m] = B(i, l + m), with_q[m] = A(j, l + m);
          T t, u, v, w;
          if (at.vector) {
            // The sum is built with its sign turned, so that c can enter as -cij and the products
            // can be added. Whole vectors begin with A times B, single rows with B times A, and
            // the order inside the pairs differs as well.
            t = fma(p[2], with_p[2], fma(p[3], with_p[3], -cij));
            u = fma(q[2], with_q[2], q[3] * with_q[3]);
            v = fma(p[0], with_p[0], p[1] * with_p[1]);
            w = fma(q[0], with_q[0], q[1] * with_q[1]);
          } else {
            t = fma(q[3], with_q[3], fma(q[2], with_q[2], -cij));
            u = fma(p[3], with_p[3], p[2] * with_p[2]);
            v = fma(q[1], with_q[1], q[0] * with_q[0]);
            w = fma(p[1], with_p[1], p[0] * with_p[0]);
          }
          // Turns the sign back: with cij = 10 and products adding up to 3, 3, 4 and 5, t is -7
          // and the result is (0 + 7 - 3) - (4 + 5) = -5.
          cij = (T(0) - t - u) - (v + w);
        }
        for (; l < k; ++l) cij = fma(-B(i, l), A(j, l), fma(-A(i, l), B(j, l), cij));
      }
      return cij;
    });
    expect_same_bits(expected, c_here.data);
  });
}

// Twice an element of A can be too large where its product with B is not.
TEST(EndBlock, large_diagonals_stay_finite) {
  // Twice `large` is 3e308 and overflows a double, while large * small is about 1. A diagonal
  // element should therefore go from 4 to 4 - 2 * 1 = 2.
  const double large = 1.5e308, small = 1 / 1.5e308;
  const std::vector<double> a{large, small, 0, 0}, b{small, large, 0, 0};
  for (bool upper : {true, false})
    for (int offset : {0, 8}) {
      placed<double> a_here(a, 0), b_here(b, offset), c_here({4, 4, 4, 4}, 0);
      lapack::her2k_nb({upper, 2, 2}, 1, a_here.data, 2, b_here.data, 2, c_here.data, 2);
      // Just the diagonal is checked: the element beside it involves large * large, which is
      // infinite.
      EXPECT_DOUBLE_EQ(2, c_here.data[0]);
      EXPECT_DOUBLE_EQ(2, c_here.data[3]);
    }
}

}  // namespace
}  // namespace qbr::test
