/*
 * Compares the matrix norms lange, lansy and lanhe with plain loops in long double. with_values
 * supplies elements for ordinary, infinite, NaN, huge and tiny matrices, the tests decide where
 * the special ones go, and expect_norms asks for one norm after another. For lansy and lanhe the
 * unused triangle holds NaN, and a full copy of the matrix feeds the loops. The last test instead
 * fixes the order in which a long column is added up, to the bit.
 */
#include <cmath>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/matrix.h"
#include "tests/support/sum_models.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(lange, qbr_lapack_ps_avx2_x, lange)
QBR_BY_ELEMENT(lansy, qbr_lapack_ps_avx2_x, lansy)
QBR_BY_COMPLEX(lanhe, qbr_lapack_ps_avx2_x, lanhe)

// Overflows end the process, unless a norm is infinite.
template <class T>
class Norms : public testing::Test {
  // Read before SetUp changes the register, so TearDown can put back the state found. Clearing a
  // mask bit is what turns an overflow into a trap.
  const unsigned before_ = _mm_getcsr();
  void SetUp() override { _mm_setcsr(before_ & ~_MM_MASK_OVERFLOW); }
  void TearDown() override { _mm_setcsr(before_); }
};
TYPED_TEST_SUITE(Norms, element_types);

// The modulus of complex elements is five times as large, so sums are exact.
template <class T>
T sized(real_of<T> size) {
  // 3 * 3 + 4 * 4 = 5 * 5, so the modulus needs no rounding.
  if constexpr (is_complex<T>) return {3 * size, -4 * size};
  else return -size;
}

// A NaN replaces the maximum and then stays, because no number compares greater than it. Without
// elements the result is 0.
long double largest(const std::vector<long double>& sizes) {
  long double most = 0;
  for (long double size : sizes)
    if (size > most || size != size) most = size;
  return most;
}

// Compares norm(letter, work) with plain loops. `work` gets the sums of the rows where `keeps_rows` says so.
template <class T>
void expect_norms(const test_matrix<T>& a, bool keeps_rows, auto norm) {
  using R = real_of<T>;
  std::vector<long double> all, rows(a.rows), columns(a.cols);
  long double squares = 0;
  for (int j = 0; j < a.cols; ++j)
    for (int i = 0; i < a.rows; ++i) {
      all.push_back(modulus(a(i, j)));
      rows[i] += all.back();
      columns[j] += all.back();
      squares += all.back() * all.back();
    }
  for (char letter : std::string("MmOo1Ii")) {
    const R expected = largest(letter == 'M' || letter == 'm' ? all : letter == 'I' || letter == 'i' ? rows : columns);
    guarded<R> work(a.rows);
    EXPECT_TRUE(same_value(expected, norm(&letter, work))) << letter;
    // Setting the bit 0x20 turns 'I' into 'i', so both letters have their row sums checked.
    for (int i = 0; keeps_rows && (letter | 0x20) == 'i' && i < a.rows; ++i)
      EXPECT_TRUE(same_value(R(rows[i]), work[i]));
  }
  for (char letter : std::string("FfEe")) {
    const R expected = std::sqrt(squares), actual = norm(&letter, nullptr);
    // Infinity / infinity and 0 / 0 are NaN and would fail the test of the ratio, so equal values
    // are accepted first.
    EXPECT_TRUE(same_value(expected, actual) ||
                std::abs(actual / expected - 1) < (4 + a.cols) * std::numeric_limits<R>::epsilon())
        << letter << ' ' << expected << ' ' << actual;
  }
  // Unknown letters give 0. The byte 0x11 is among them because setting the bit 0x20 in it, as for
  // small letters, would make it '1'.
  for (char letter : std::string("L \x11")) EXPECT_EQ(norm(&letter, nullptr), 0);
}

// Calls check(value) for a few kinds of matrices: value(i, j, k) is an element of size 1 to 3, or a special one where k
// is 0 or 1.
template <class T>
void with_values(auto check) {
  using R = real_of<T>;
  constexpr R infinity = std::numeric_limits<R>::infinity();
  // Leaves 14 bits of room: 77 moduli of at most 5 * 3 add up to at most 1155, less than 2^14 =
  // 16384. So sums stay finite while the square of a single element overflows, and with the
  // negated exponent it underflows.
  constexpr int exponent = std::numeric_limits<R>::max_exponent - 14;
  struct {
    R usual, special[2];
  } const kinds[] = {{1, {2, 1}},
                     {1, {infinity, 3}},
                     {1, {infinity, infinity}},
                     {1, {unread<R>(), infinity}},
                     {1, {-unread<R>(), infinity}},
                     {1, {2, -unread<R>()}},
                     {std::ldexp(R(1), exponent), {1, 0}},
                     {std::ldexp(R(1), -exponent), {0, 0}}};
  for (const auto& kind : kinds) {
    SCOPED_TRACE(testing::Message() << kind.usual << ", " << kind.special[0] << ", " << kind.special[1]);
    check([&](int i, int j, int k) {
      return sized<T>(k == 0 || k == 1 ? kind.special[k] : kind.usual * R(1 + (i + 2 * j) % 3));
    });
  }
}

TYPED_TEST(Norms, of_general_matrices) {
  using T = TypeParam;
  with_values<T>([](auto value) {
    for (auto [m, n] : {std::pair{1, 1}, {3, 5}, {7, 2}, {77, 2}, {0, 3}, {3, 0}})
      for (int place : {0, m / 2, m - 1}) {  // in whole vectors and behind them
        // Row place has the special elements in columns 0 and 1, so its row sum can meet both
        // while a column sum meets at most one.
        test_matrix<T> a(m, n, [&](int i, int j) { return value(i, j, i == place ? j : -1); });
        expect_norms(a, n > 0, [&](const char* letter, real_of<T>* work) {
          return lange<T>(letter, &a.rows, &a.cols, a.data(), &a.ld, work);
        });
      }
  });
}

// One triangle and, for a Hermitian matrix, the real parts of the diagonal are all that is read.
template <class T, bool Hermitian>
void expect_triangle_norms(auto norm) {
  with_values<T>([=](auto value) {
    for (int n : {0, 1, 2, 6, 41})
      for (int place : {0, n / 2, n - 1})
        for (const char* uplo : {"U", "u", "L", "x"}) {
          // A letter such as "x" counts as lower.
          const bool upper = *uplo == 'U' || *uplo == 'u';
          auto stored = [&](int i, int j) {
            const bool special = i == place || j == place;
            // The diagonal element at place gets special 0 and its direct neighbours special 1, so
            // sums through place meet both.
            T x = value(i, j, special && i == j ? 0 : special && std::abs(i - j) == 1 ? 1 : -1);
            if constexpr (Hermitian)
              if (i == j) x.im = unread<real_of<T>>();
            return x;
          };
          test_matrix<T> a(n, n, [&](int i, int j) { return upper == (i < j) || i == j ? stored(i, j) : unread<T>(); });
          test_matrix<T> full(n, n, [&](int i, int j) {
            // value(i, j) is not symmetric, so both halves are taken from the triangle in use. No
            // conjugate is needed, as it has the same modulus.
            T x = upper == (i < j) ? stored(i, j) : stored(j, i);
            if (Hermitian && i == j) x = element<T>(real_part(x));
            return x;
          });
          SCOPED_TRACE(testing::Message() << uplo << ", order " << n << ", place " << place);
          expect_norms(full, upper, [&](const char* letter, real_of<T>* work) {
            return norm(letter, uplo, &n, a.data(), &a.ld, work);
          });
        }
  });
}

TYPED_TEST(Norms, of_symmetric_matrices) {
  expect_triangle_norms<TypeParam, false>(lansy<TypeParam>);
}
TYPED_TEST(Norms, of_hermitian_matrices) {
  // For real types the body is empty and the test passes without a call.
  if constexpr (is_complex<TypeParam>) expect_triangle_norms<TypeParam, true>(lanhe<TypeParam>);
}

TYPED_TEST(Norms, add_up_long_columns_in_their_order) {
  using T = TypeParam;
  using R = real_of<T>;
  // With a single column the one-norm is one plain sum, which the model splits into lanes *
  // accumulators partial sums.
  const int lanes = full_lanes<R>, accumulators = std::is_same_v<T, complex<float>> ? 4 : 8, m = 150, n = 1;
  random_values random;
  test_matrix<T> a(m, n, [&](int, int) { return random.real_value<T>(); });
  // In this range the roots of complex<double> are those of plain double arithmetic.
  auto size = [&](int i) -> R {
    if constexpr (std::is_same_v<T, complex<double>>)
      return std::sqrt(a(i, 0).re * a(i, 0).re + a(i, 0).im * a(i, 0).im);
    else return modulus(a(i, 0));
  };
  const R expected = staged_model(sum_shape{lanes, accumulators, lanes * accumulators, true}, R(0), m,
                                  [&](R sum, int i, bool) { return sum + size(i); });
  EXPECT_SAME_BITS(expected, lange<T>("O", &m, &n, a.data(), &a.ld, nullptr));
}

}  // namespace
}  // namespace qbr::test
