/*
 * Compares trans::add bit for bit with a model that computes each element from scaled and
 * add_scaled. The first test walks small shapes, all pairs of operations and results written onto
 * the first operand; the second takes a result too large for the cache and addresses its lines by
 * hand. Both read their operands through element_of, so that turned and conjugated ones share one
 * formula.
 */
#include "tests/trans/matrices.h"

namespace qbr::test {
namespace {

template <class T>
class sums_of_matrices : public testing::Test {};
TYPED_TEST_SUITE(sums_of_matrices, element_types);

TYPED_TEST(sums_of_matrices, round_each_element_as_written) {
  using T = TypeParam;
  random_values random;
  const T alpha = random.real_value<T>(), beta = random.real_value<T>();
  for (int lines : sides)
    for (int length : sides)
      for (char of_a : operations)
        for (char of_b : operations) {
          auto operand = [&](trans::operation op) {
            // A turned operand is stored with its sides exchanged: for a result of 2 lines of 5 it
            // has 5 lines of 2.
            const auto [n, m] = op.turned ? std::pair(length, lines) : std::pair(lines, length);
            return random_lines<T>(random, n, m, some_gap(random, m));
          };
          const auto op_a = trans::operation_of(of_a), op_b = trans::operation_of(of_b);
          const auto a = operand(op_a), b = operand(op_b);
          // scaled rounds one product before add_scaled takes the other, so the order can show in
          // the last bit. The product of b is left to add_scaled for T with N and T with T, but
          // not for T with C.
          const bool b_first = op_a.turned && (!op_b.turned || (of_a == 'T' && of_b == 'T'));
          auto want = [&](int j, int i) {
            const T x = element_of(a, op_a, i, j), y = element_of(b, op_b, i, j);
            return b_first ? add_scaled(beta, y, scaled(alpha, x)) : add_scaled(alpha, x, scaled(beta, y));
          };
          const trans::line_shape shape('R', lines, length);
          const test_matrix<T> y(length, lines, 1);
          trans::add(shape, op_a, alpha, a.data(), a.ld, op_b, beta, b.data(), b.ld, y.data(), y.ld);
          ASSERT_TRUE(y == test_matrix<T>(length, lines, want, 1)) << lines << " x " << length << ' ' << of_a << of_b;
          if (op_a.turned) continue;
          // The result takes the place of a, so the expected matrix gets the same gap.
          const test_matrix<T> expected(length, lines, want, a.ld - length);  // before a is overwritten
          trans::add(shape, op_a, alpha, a.data(), a.ld, op_b, beta, b.data(), b.ld, a.data(), a.ld);
          ASSERT_TRUE(a == expected) << lines << " x " << length << ' ' << of_a << of_b << " onto an operand";
        }
}

TYPED_TEST(sums_of_matrices, past_the_cache) {
  using T = TypeParam;
  random_values random;
  const int lines = far_lines, length = far_length<T>, ld = far_ld<T>, first = 5;
  const T alpha = random.real_value<T>(), beta = random.real_value<T>();
  const auto plain = random_lines<T>(random, lines, length, 0), turned = random_lines<T>(random, length, lines, 0);
  const guarded<T> y(lines * ld);
  for (const char* letters : {"NN", "NT", "CT"}) {
    const auto of_a = trans::operation_of(letters[0]), of_b = trans::operation_of(letters[1]);
    const auto &a = of_a.turned ? turned : plain, &b = of_b.turned ? turned : plain;
    trans::add(trans::line_shape('R', lines, length), of_a, alpha, a.data(), a.ld, of_b, beta, b.data(), b.ld,
               y.data() + first, ld);
    int wrong = 0;
    for (int i = 0; i < lines; ++i)
      for (int j = 0; j < length; ++j) {
        // None of the three pairs puts b first, so one order serves them all.
        const T want = add_scaled(alpha, element_of(a, of_a, i, j), scaled(beta, element_of(b, of_b, i, j)));
        wrong += !same_bits(want, y[i * ld + first + j]);
      }
    EXPECT_EQ(wrong, 0) << letters;
    EXPECT_SAME_VALUES(std::vector<T>(1, unread<T>()), std::vector<T>(1, y[first + length]));
  }
}

}  // namespace
}  // namespace qbr::test
