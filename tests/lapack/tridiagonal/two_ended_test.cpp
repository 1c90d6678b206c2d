/*
 * Tests the tridiagonal solver that eliminates from both ends towards the middle without
 * exchanging rows. Systems are multiplied out from chosen factors, so that the solution and the
 * factor left in dl and d are known beforehand; that factor is then handed to the core library's
 * own solve. Other tests compare bits between the combined driver and the separate factor and
 * solve steps, follow the order of pivots up to a bad one, and catch the trace line through
 * replaced core functions.
 */
#include <string>

#include "frame/public.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/core_replacement.h"
#include "tests/support/matrices.h"

namespace qbr::test {
namespace {

QBR_BY_ELEMENT(dtsvb, qbr_lapack_ps_avx2_, dtsvb)
QBR_BY_ELEMENT(dttrfb, qbr_lapack_ps_avx2_, dttrfb)
QBR_BY_ELEMENT(dttrsb, qbr_lapack_ps_avx2_x, dttrsb)

template <class T>
class TwoEnded : public testing::Test {};
TYPED_TEST_SUITE(TwoEnded, element_types);

template <class T>
void copy(const guarded<T>& from, const guarded<T>& to) {
  // A const guarded array still gives write access to its elements; `to` must be at least as long
  // as `from`.
  std::copy(from.begin(), from.end(), to.begin());
}

// A tridiagonal matrix and the factor that it must get.
template <class T>
struct factored {
  // These must be declared before `a`: the function that initializes `a` also fills them, so they
  // have to be constructed by then.
  guarded<T> multipliers, reciprocals, du;
  test_matrix<T> a;

  factored(int n, random_values& random)
      : multipliers(n - 1), reciprocals(n), du(n - 1), a(product_of_factors(n, random)) {}
  guarded<T> dl() const { return diagonal(1, 0); }
  guarded<T> d() const { return diagonal(0, 0); }

 private:
  test_matrix<T> product_of_factors(int n, random_values& random) {
    auto diagonal = [&](auto value) {
      return filled<T>(n, n, 0, [&](int i, int j) { return i == j ? value() : T{}; });
    };
    auto one = [] { return element<T>(1); };
    test_matrix<T> first = diagonal(one), last = diagonal(one), upper = diagonal([&] { return pivot<T>(random); });
    for (int i = 0; i < n; ++i) reciprocals[i] = quotient(element<T>(1), upper(i, i));
    // Multipliers of the upper half act on rows from the left, those of the lower half on columns
    // from the right, and du comes through unchanged. For n = 3 with pivots 2, 4, 2, du = {1, 3}
    // and both multipliers 0.5, the middle diagonal element is 4 + 0.5 * 1 + 3 * 0.5 = 6, and the
    // steps from both ends take it back to 4.
    for (int i = 0; i < n - 1; ++i) {
      upper(i, i + 1) = du[i] = random.whole_value<T>(2);
      (i < n / 2 ? first : last)(i + 1, i) = multipliers[i] = fraction<T>(random);
    }
    return multiply(view::n, multiply(view::n, first, upper), last);
  }
  guarded<T> diagonal(int i, int j) const {
    guarded<T> values(a.rows - i);
    for (T& value : values) value = a(i++, j++);
    return values;
  }
};

// The core library's public solve, which takes the factor as it is for every kind of system.
template <class T>
auto& public_solve() {
  using solve = void(const char*, const int*, const int*, const T*, const T*, const T*, T*, const int*, int*);
  // Within one instantiation the four share the signature for T, so just the one selected below
  // may be called.
  static constinit core::function<solve> s{"qbr_lapack_sdttrsb"}, d{"qbr_lapack_ddttrsb"}, c{"qbr_lapack_cdttrsb"},
      z{"qbr_lapack_zdttrsb"};
  constexpr bool single = std::is_same_v<real_of<T>, float>;
  return is_complex<T> ? (single ? c : z) : (single ? s : d);
}

TYPED_TEST(TwoEnded, exact_systems_are_solved_exactly) {
  using T = TypeParam;
  random_values random;
  for (int n : {1, 2, 3, 4, 5, 6, 7, 20})
    for (int nrhs : {1, 2, 4, 5, 9}) {
      SCOPED_TRACE(testing::Message() << "n " << n << ", nrhs " << nrhs);
      factored<T> system(n, random);
      test_matrix<T> x = filled<T>(n, nrhs, 2, [&](int, int) { return random.whole_value<T>(); });
      guarded<T> dl = system.dl(), d = system.d();
      test_matrix<T> b = multiply(view::n, system.a, x, 2);
      int info = 77;
      dtsvb<T>(&n, &nrhs, dl, d, system.du, b.memory, &b.ld, &info);
      EXPECT_EQ(info, 0);
      EXPECT_TRUE(equal(x, b));
      for (int i = 0; i < n; ++i) EXPECT_SAME_BITS(system.reciprocals[i], d[i]);
      // The difference is tested instead of the bits, so that a zero multiplier may have either
      // sign.
      for (int i = 0; i < n - 1; ++i) EXPECT_TRUE(is_zero(dl[i] - system.multipliers[i]));
      for (auto [letter, op] : {std::pair("No", view::n), {"t", view::t}, {"C", view::c}}) {
        test_matrix<T> b = multiply(op, system.a, x, 2);
        // The diagonals now hold the factor left by dtsvb. Setting info again here shows that this
        // call writes it too.
        public_solve<T>()(letter, &n, &nrhs, dl, d, system.du, b.memory, &b.ld, &(info = 77));
        EXPECT_EQ(info, 0);
        EXPECT_TRUE(equal(x, b)) << letter;
      }
    }
}

TYPED_TEST(TwoEnded, a_column_gets_the_same_bits_in_any_company) {
  using T = TypeParam;
  random_values random;
  const int n = 11, nrhs = 7, one = 1;
  int info;
  guarded<T> dl(n - 1), d(n), du(n - 1);
  for (T& x : dl) x = random.real_value<T>();
  for (T& x : du) x = random.real_value<T>();
  // There is no exchange to avoid a small pivot, so the diagonal is raised.
  for (T& x : d) x = random.real_value<T>() + element<T>(32);
  test_matrix<T> b = filled<T>(n, nrhs, 0, [&](int, int) { return random.real_value<T>(); });
  test_matrix<T> alone = b, driven = b;
  guarded<T> dl2(n - 1), d2(n);
  copy(dl, dl2), copy(d, d2);
  dtsvb<T>(&n, &one, dl2, d2, du, driven.memory, &n, &info);
  dttrfb<T>(&n, dl, d, du, &info);
  for (int i = 0; i < n; ++i) EXPECT_SAME_BITS(d[i], d2[i]);
  for (const char* trans : {"N", "T", "C"}) {
    // b and alone are solved in place and not reset, so the second and third passes start from the
    // results of the one before. Equal bits in one pass are therefore what makes the next
    // comparison meaningful.
    dttrsb<T>(trans, &n, &nrhs, dl, d, du, b.memory, &n, &info);
    for (int j = 0; j < nrhs; ++j) dttrsb<T>(trans, &n, &one, dl, d, du, &alone(0, j), &n, &info);
    for (int i = 0; i < n * nrhs; ++i) EXPECT_SAME_BITS(alone.memory[i], b.memory[i]);
    // driven was solved once, without transposition, so it matches just the first pass.
    const bool compared = *trans == 'N' && !std::is_same_v<T, complex<double>>;
    for (int i = 0; compared && i < n; ++i) EXPECT_SAME_BITS(alone(i, 0), driven(i, 0));
  }
}

// Pivots are tried in the order 1, n, 2, n - 1, ...
TYPED_TEST(TwoEnded, stops_at_the_first_pivot_that_is_zero_or_nan) {
  using T = TypeParam;
  for (int n = 1; n <= 6; ++n)
    for (T bad : {T{}, unread<T>()})
      for (int nrhs : {1, 2})
        for (int good = 0; good < n; ++good) {
          guarded<T> dl(n - 1, element<T>(1)), d(n, bad), du(n - 1, T{}), b(2 * n, element<T>(1));
          // Even steps go down from the top, odd ones up from the bottom. For n = 5 and good = 3
          // the elements 0, 4 and 1 become 1, and the next pivot in turn is number 5 - 3 / 2 = 4,
          // at index 3.
          for (int step = 0; step < good; ++step) d[step % 2 ? n - 1 - step / 2 : step / 2] = element<T>(1);
          const int failing = good % 2 ? n - good / 2 : good / 2 + 1;
          int info = 77;
          dtsvb<T>(&n, &nrhs, dl, d, du, b, &n, &info);
          EXPECT_EQ(info, failing) << n << ' ' << good;
          // The failing pivot is left as it was met, not replaced by a reciprocal.
          EXPECT_SAME_BITS(bad, d[failing - 1]);
          // A single column has come along with the steps from the top: each takes the row above from the next.
          const int steps = nrhs == 1 ? (good + 1) / 2 : 0;
          // With n = 6, good = 5 and one column there are three steps from the top: b becomes 1,
          // 0, 1, 0 and then stays 1. Steps from the bottom leave no trace in b, and with two
          // columns nothing in b changes.
          for (int i = 0; i < 2 * n; ++i) EXPECT_TRUE(is_zero(b[i] - element<T>(i <= steps && i % 2 ? 0 : 1)));
        }
}

// These live outside the test because the replacement functions capture nothing.
int mode;
std::string line;
double clock_now, traced_seconds;

TYPED_TEST(TwoEnded, tells_of_each_traced_call) {
  using T = TypeParam;
  replaced verbose(core::verbose_mode, [] { return &mode; });
  replaced clock(core::dsecnd, [] { return clock_now += 2; });
  replaced print(core::print_verbose_info, [](int, const char* text, double seconds) {
    line = text;
    traced_seconds = seconds;
  });
  const std::string letter = is_complex<T> ? (sizeof(T) == 8 ? "C" : "Z") : (sizeof(T) == 4 ? "S" : "D");
  for (int n : {0, 1, 2})
    for (mode = 0; mode < 3; ++mode) {
      // Arrays are sized for n = 2 and serve the smaller n as well.
      guarded<T> dl(1, T{}), d(2, element<T>(1)), du(1, T{}), b(2);
      d[1] = T{};  // a pivot only where n is 2
      int nrhs = 1, ldb = 5, info;
      line.clear(), clock_now = traced_seconds = 0;
      dtsvb<T>(&n, &nrhs, dl, d, du, b, &ldb, &info);
      char rest[200];
      std::snprintf(rest, sizeof rest, "DTSVB(%d,1,%p,%p,%p,%p,5,%d)", n, (void*)dl.data(), (void*)d.data(),
                    (void*)du.data(), (void*)b.data(), n == 2 ? 2 : 0);
      EXPECT_EQ(line, mode == 1 ? letter + rest : "");
      // The clock moves on by 2 at each reading, so 4 means two readings, one before and one after
      // the work, and their difference is the 2 seconds reported. In modes 0 and 2 it must not be
      // read.
      EXPECT_EQ(clock_now, mode == 1 ? 4 : 0);
      EXPECT_EQ(traced_seconds, mode == 1 ? 2 : 0);
    }
}

}  // namespace
}  // namespace qbr::test
