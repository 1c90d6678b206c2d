// Rows that are added up in single precision: in which order depends on all three types.
#include <vector>

#include "tests/graph/exports.h"
#include "tests/support/numbers.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

// Whole numbers are made large enough for products to wrap: in 64 bits they reach about 2^59. In
// 32 bits the second factor is cut to 1, and two numbers near 2^20 still wrap.
template <class V>
V any_value(random_values& random) {
  if constexpr (std::is_floating_point_v<V>) return random.real_value<V>();
  else return V(random.between(-1 << 20, 1 << 20)) * V(1 + (i64(1) << 39));
}

// Whole numbers are multiplied unsigned, where wrapping is defined, and only then rounded to
// single precision: 65537 * 65536 in 32 bits gives 65536. Products of doubles are made in double
// precision and rounded once.
template <class V>
fp32 product_of(V x, V a) {
  if constexpr (std::is_floating_point_v<V>) return fp32(x * a);
  else if constexpr (sizeof(V) == 8) return fp32(i64(uint64_t(x) * uint64_t(a)));
  else return fp32(i32(uint32_t(x) * uint32_t(a)));
}

// The tests go from special to general, and their order matters: bytes with 8-byte R take the
// first shape whatever C is. Fused steps are left to fp32 values with 8-byte R.
template <class R, class C, class V>
sum_shape order_with_values() {
  if (std::is_same_v<V, i64>) return one_by_one;
  if (std::is_same_v<V, bl> && sizeof(R) == 8) return {8, 2, 16};
  if (std::is_same_v<V, bl> && sizeof(C) == 8) return {4, 1, 4};
  return {.lanes = 8, .accumulators = 1, .block = 8, .fused = std::is_same_v<V, fp32> && sizeof(R) == 8 ? all : 0};
}

TEST(graph_sums_of_rows, have_their_order) {
  for_each_type([]<class R, class C, class V>() {
    // Lengths lie just below, at and above the blocks of 4, 8 and 16, so that both full blocks and
    // remainders occur.
    const int lengths[] = {
        0, 3, 4, 7, 8, 15, 16, 17, 31, 44, sizeof(V) == 1 ? 20015 : 90};  // short sums of bytes are exact
    const int rows = std::size(lengths), columns = 50;
    random_values random(3);
    // The starts begin at 5 while the columns begin at 0: a kernel may use starts only as
    // distances from the first one.
    std::vector<R> start{5};
    std::vector<C> column;
    std::vector<V> value, x;
    for (int j = 0; j < columns; ++j) x.push_back(any_value<V>(random));
    for (int n : lengths) {
      start.push_back(start.back() + n);
      for (int t = 0; t < n; ++t)
        column.push_back(random.between(0, columns - 1)), value.push_back(any_value<V>(random));
    }
    for (bool with_values : {true, false})
      for (bool add : {false, true}) {
        std::vector<fp32> y(rows), expected(rows);
        for (int i = 0, at = 0; i < rows; at += lengths[i++]) {
          auto from = [&](int first) {
            // Adds the term t of this row to a sum. Rounding must match the kernel's: a fused step
            // rounds once, and a double without a matrix value is added in double precision before
            // the sum is rounded.
            return [&, first](fp32 sum, int t, bool fused) {
              const V a = value[first + t], its_x = x[column[first + t]];
              if constexpr (std::is_same_v<V, fp32>)
                if (with_values && fused) return fma(its_x, a, sum);
              if constexpr (std::is_same_v<V, fp64>)
                if (!with_values) return fp32(sum + its_x);
              return sum + (with_values ? product_of(its_x, a) : fp32(its_x));
            };
          };
          // Doubles without matrix values change their shape on the way: of 44 terms, 32 go in
          // blocks of 16 and the other 12 in blocks of 4, starting from the sum so far.
          const int n = lengths[i], in_blocks = n / 16 * 16;
          fp32 sum = 0;
          if (with_values) sum = staged_model(order_with_values<R, C, V>(), sum, n, from(at));
          else if (std::is_same_v<V, i64>) sum = staged_model(one_by_one, sum, n, from(at));
          else if (!std::is_same_v<V, fp64>) sum = staged_model({8, 2, 16}, sum, n, from(at));
          else
            sum = staged_model({4, 1, 4}, staged_model({8, 2, 16}, sum, in_blocks, from(at)), n - in_blocks,
                               from(at + in_blocks));
          // The old y is random, so a plain kernel must overwrite it, and a "_plus" kernel must
          // add it after the row's sum is complete. The comparison below is exact.
          y[i] = random.real_value<fp32>();
          expected[i] = add ? sum + y[i] : sum;
        }
        const std::string name =
            std::string("mxv_plus_times_fp32") + (with_values ? "" : "_nomatval") + (add ? "_plus" : "");
        kernel<int, R, C, V>(name)(i64(0), i64(rows), y.data(), +x.data(), with_values ? +value.data() : nullptr,
                                   +start.data(), +column.data());
        EXPECT_EQ(expected, y) << name;
      }
  });
}

}  // namespace
}  // namespace qbr::test
