/*
 * Checks the copies of trans bit for bit against models that work element by element: from one
 * place to another, in place, with steps between elements and past the cache. Each model decides
 * from shape, operation and factor whether an element is moved unchanged or multiplied, and in
 * which order. expect_copy_in_place serves both tests in place and also limits the memory to be
 * had. The last test replaces two functions of the core library and counts the calls that reach
 * them.
 */
#include "frame/core/trans.h"
#include "tests/support/core_replacement.h"
#include "tests/trans/matrices.h"

namespace qbr::test {
namespace {

template <class T>
class copies : public testing::Test {};
TYPED_TEST_SUITE(copies, element_types);

template <class T>
constexpr bool is_single = std::is_same_v<real_of<T>, float>;

// The factor 1 lets elements be moved without arithmetic; the other, the same in every run, makes
// each a product.
template <class T>
const T factors[] = {element<T>(1), random_values(5).real_value<T>()};

TYPED_TEST(copies, round_each_element_as_written) {
  using T = TypeParam;
  random_values random;
  for (int lines : sides)
    for (int length : sides)
      for (char letter : operations)
        for (T alpha : factors<T>) {
          const auto op = trans::operation_of(letter);
          const int gap = some_gap(random, length), to_lines = op.turned ? length : lines;
          const int to_length = op.turned ? lines : length;
          const auto a = random_lines<T>(random, lines, length, gap);
          // A move keeps the sign of a zero, while a complex product may not: for (-0, -2) times 1
          // the real part is 1 * -0 - 0 * -2 = +0.
          const bool moves = is_one(alpha) && (op.turned || (!op.conjugated && !gap));
          // product(alpha, x) and product(x, alpha) may differ in the last bit. Turned matrices of
          // at most 4 by 4 do not follow the order of other floats.
          const bool splits_factor = is_single<T> && !(op.turned && lines <= 4 && length <= 4);
          const test_matrix<T> want(
              to_length, to_lines,
              [&](int j, int i) {
                const T x = element_of(a, op, i, j);
                return moves ? x : multiplied(splits_factor, alpha, x);
              },
              gap);
          const test_matrix<T> b(to_length, to_lines, gap);
          trans::copy(op, {'R', uint32_t(lines), uint32_t(length)}, alpha, a.data(), a.ld, 1, b.data(), b.ld, 1);
          ASSERT_TRUE(b == want) << lines << " x " << length << ' ' << letter << ' ' << gap;
        }
}

// Also where lines of the result push each other out of the caches.
TYPED_TEST(copies, elements_may_lie_apart) {
  using T = TypeParam;
  random_values random;
  const int lines = 11, length = 7, a_step = 3, b_step = 2;
  const auto a = random_lines<T>(random, lines, length * a_step, 0);
  for (char letter : {'n', 't', 'c'})
    for (T alpha : factors<T>)
      for (int gap : {0, int(512 / sizeof(T))}) {
        const auto op = trans::operation_of(letter);
        const int to_lines = op.turned ? length : lines, to_length = op.turned ? lines : length;
        // A gap is here the whole distance between lines, 512 bytes: 128 floats or 32
        // complex<double>, more than the 22 elements that the longest line takes.
        const int ldb = gap ? gap : to_length * b_step;
        guarded<T> b(to_lines * ldb), want(to_lines * ldb);
        for (int i = 0; i < to_lines; ++i)
          for (int j = 0; j < to_length; ++j) {
            const T x = op.turned ? a(i * a_step, j) : a(j * a_step, i), moved = op.conjugated ? conj(x) : x;
            want[i * ldb + j * b_step] = op.turned && is_one(alpha) ? moved : multiplied(is_single<T>, alpha, moved);
          }
        // With 'C' the lines are columns, so the length of a line comes first.
        trans::copy(op, {'C', length, lines}, alpha, a.data(), a.ld, a_step, b.data(), ldb, b_step);
        // Elements between the steps and between the lines are compared too, so a store into them
        // fails the test.
        EXPECT_EQ(std::memcmp(want, b, b.size() * sizeof(T)), 0) << letter << ' ' << gap;
      }
}

// Everything but the results keeps its bits.
template <class T>
void expect_copy_in_place(random_values& random, int lines, int length, int gap, int to_ld, char letter, T alpha,
                          uint32_t most_memory) {
  const auto op = trans::operation_of(letter);
  const int to_lines = op.turned ? length : lines, to_length = op.turned ? lines : length;
  const auto a = random_lines<T>(random, lines, length, gap);
  // Source and result share this memory, so it must hold the larger of the two.
  const guarded<T> all(std::max(lines * a.ld, to_lines * to_ld));
  std::memcpy(all.data(), a.data(), a.memory.size() * sizeof(T));
  const guarded<T> want(all.size());
  std::memcpy(want.data(), all.data(), all.size() * sizeof(T));

  // Conjugation changes nothing in real numbers, so for them 'C' counts as turning alone.
  const bool only_turned = op.turned && !(is_complex<T> && op.conjugated);
  // Equal sides are not enough: both distances between lines must agree and, unless the matrix is
  // merely turned, there must be no gaps.
  const bool square = lines == length && a.ld == to_ld && (a.ld == lines || only_turned);
  const bool splits_factor = square ? is_single<T> : !is_single<T> && only_turned;
  for (int i = 0; i < to_lines; ++i)
    for (int j = 0; j < to_length; ++j) {
      const T x = element_of(a, op, i, j);
      want[i * to_ld + j] = square && only_turned && is_one(alpha) ? x : multiplied(splits_factor, alpha, x);
    }
  const failing_memory memory(0);
  // A lambda that becomes a function pointer can capture nothing, so the limit and the allocator
  // behind it are static.
  static void* (*allocate)(uint32_t, uint32_t);
  static uint32_t most;
  // Set anew at each call, and before the replacement below: read after it, core::allocate would
  // be the lambda, which would then call itself without end.
  allocate = core::allocate.get(), most = most_memory;
  const replaced limited(core::allocate, [](uint32_t bytes, uint32_t alignment) -> void* {
    return bytes <= most ? allocate(bytes, alignment) : nullptr;
  });
  trans::copy_in_place<T>('R', letter, lines, length, alpha, all, a.ld, to_ld);
  ASSERT_EQ(std::memcmp(all.data(), want.data(), all.size() * sizeof(T)), 0)
      << lines << " x " << length << ' ' << letter << ' ' << a.ld << ' ' << to_ld << ' ' << most_memory;
  ASSERT_EQ(memory.held(), 0);
}

TYPED_TEST(copies, in_place) {
  using T = TypeParam;
  random_values random;
  for (int lines : sides)
    for (int length : sides)
      for (char letter : operations)
        for (T alpha : factors<T>) {
          const bool turned = trans::operation_of(letter).turned;
          const int gap = some_gap(random, length), to_ld = (turned ? lines : length) + random.between(0, 4);
          const uint32_t memory[] = {0, 40, 400, UINT32_MAX};  // with little of it, large ones with gaps take long
          // An index into memory: 13 by 13 turned (169 elements) may draw any limit, while 33 by 8
          // (264) and whatever is not turned get the last, UINT32_MAX.
          const int least = turned && lines * length < 200 ? 0 : 3;
          expect_copy_in_place(random, lines, length, gap, to_ld, letter, alpha, memory[random.between(least, 3)]);
        }
}

TYPED_TEST(copies, squares_in_place) {
  using T = TypeParam;
  random_values random;
  // The last gap puts lines exactly 512 elements apart, whatever the side.
  for (int side : sides)
    for (int gap : {0, 3, 512 - side})
      for (char letter : operations)
        for (T alpha : factors<T>) expect_copy_in_place(random, side, side, gap, side + gap, letter, alpha, UINT32_MAX);
}

// Lines begin anywhere in a cache line.
TYPED_TEST(copies, past_the_cache) {
  using T = TypeParam;
  random_values random;
  const int lines = far_lines, length = far_length<T>, ld = far_ld<T>;
  const auto a = random_lines<T>(random, lines, length, 1), turned = random_lines<T>(random, length, lines, 1);
  const guarded<T> b(lines * ld);
  // The order counts: lines that begin at 5 would already have filled b[length], which the run
  // from 0 expects to find unread.
  for (int first : {0, 5})
    for (bool turns : {false, true})
      for (T alpha : factors<T>) {
        const auto& from = turns ? turned : a;
        const auto op = trans::operation_of(turns ? 'T' : 'N');
        const trans::line_shape shape('C', from.rows, from.cols);
        trans::copy<T>(op, shape, alpha, from.data(), from.ld, 1, b + first, ld, 1);
        int wrong = 0;
        for (int i = 0; i < lines; ++i)
          for (int j = 0; j < length; ++j) {
            const T x = element_of(from, op, i, j);
            wrong += !same_bits(b[i * ld + first + j], turns && is_one(alpha) ? x : scaled(alpha, x));
          }
        EXPECT_EQ(wrong, 0) << first << turns;
        EXPECT_SAME_VALUES(std::vector<T>(1, unread<T>()), std::vector<T>(1, b[first + length]));
      }
  // Without gaps
  const guarded<T> dense(lines * ld);
  for (int i = 0; i < lines * ld; ++i) dense[i] = element<T>(i);
  trans::copy<T>(trans::operation_of('N'), {'R', lines, uint32_t(ld)}, element<T>(1), dense, ld, 1, b, ld, 1);
  EXPECT_EQ(std::memcmp(dense, b, lines * ld * sizeof(T)), 0);
}

// ---- What goes to the core library ----

int copied, offered;
void count_copy(char, char, uint32_t, uint32_t, double, const double*, uint32_t, uint32_t, double*, uint32_t,
                uint32_t) {
  ++copied;
}
// Returning 0 leaves the work to the caller, as the check of b[n] below shows.
int decline(uint32_t, double*, uint32_t, void (*)(uint32_t, double*, uint32_t, uint32_t, uint32_t)) {
  ++offered;
  return 0;
}

TEST(copies, large_ones_are_handed_over) {
  const replaced copy(core::trans<double>::copy, count_copy);
  const replaced square(core::trans<double>::turn_square, decline);
  const std::vector<double> a(300 * 300);
  std::vector<double> b(300 * 300);
  auto shared = [&](uint32_t rows, uint32_t cols) {
    copied = 0;
    trans::copy_or_share('R', 'N', rows, cols, 1., a.data(), cols, 1, b.data(), cols, 1);
    return copied;
  };
  // 64 * 64 = 4096 elements stay here and 4160 are handed over, but a side of 16 keeps even 80000
  // here.
  EXPECT_EQ(shared(64, 64), 0);
  EXPECT_EQ(shared(64, 65), 1);
  EXPECT_EQ(shared(16, 5000), 0);
  EXPECT_EQ(shared(5000, 16), 0);
  EXPECT_EQ(shared(17, 5000), 1);
  EXPECT_EQ(shared(5000, 17), 1);
  auto turned = [&](int n, double alpha) {
    offered = 0;
    b[1] = 3;
    trans::copy_in_place('?', 't', n, n, alpha, b.data(), n, n);
    EXPECT_EQ(b[n], 3 * alpha);
    return offered;
  };
  EXPECT_EQ(turned(256, 1), 0);
  EXPECT_EQ(turned(257, 1), 1);
  EXPECT_EQ(turned(257, 2), 0);
}

}  // namespace
}  // namespace qbr::test
