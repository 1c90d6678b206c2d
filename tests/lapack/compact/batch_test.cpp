// What all compact factorizations share, the way of a batch through them, and factors worked out by hand.
#include <cfenv>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "qbr/kernels/lapack.h"
#include "tests/lapack/compact/model.h"

namespace qbr::test {
namespace {

using namespace compact;

// These give the kernels one name for all element types, as in getrfnp<T> below.
QBR_BY_ELEMENT(getrfnp, qbr_lapack_ps_avx2_, getrfnp_compact_ps)
QBR_BY_ELEMENT(getrinp, qbr_lapack_ps_avx2_, getrinp_compact_ps)
QBR_BY_ELEMENT(potrf, qbr_lapack_ps_avx2_, potrf_compact_ps)
QBR_BY_ELEMENT(geqrf, qbr_lapack_ps_avx2_, geqrf_compact_ps)
QBR_BY_ELEMENT(gepack, qbr_blas_avx2_x, gepack_compact)
QBR_BY_ELEMENT(gemm, qbr_blas_avx2_x, gemm_compact)
QBR_BY_ELEMENT(geunpack, qbr_blas_avx2_x, geunpack_compact)

class compact_batch : public testing::Test {
  // Detection answers the same on every machine, so the tests do not depend on the processor they
  // run on.
  replaced<int (*)()> detect_{core::cpu_detect, [] { return 7; }};
};

// A batch together with the arguments of the factorizations, which are passed by address and
// therefore need variables. Each step works in place and returns the call itself, so that
// lu().inverse() goes on with the factors.
template <class T>
struct call {
  // Must stay the first member: the defaults of later ones read it, and members are initialized in
  // order.
  batch<T> a;
  int format, nm = a.nm;
  int layout = a.by_columns ? column_major : row_major;
  // info starts as 7, so that done() notices a routine that does not set it to 0.
  int uplo = lower, size = 0, info = 7;
  int m = a.rows, n = a.columns, ld = a.ld;
  guarded<real_of<T>> work{size_t(std::max(1, n*a.pack_size()))}, tau{size_t(n * a.pack_size())};

  call& lu() {
    getrfnp<T>(&layout, &m, &n, a.numbers, &ld, &info, &format, &nm);
    return done();
  }
  call& inverse() {
    getrinp<T>(&layout, &n, a.numbers, &ld, work, &size, &info, &format, &nm);
    return done();
  }
  call& cholesky() {
    potrf<T>(&layout, &uplo, &n, a.numbers, &ld, &info, &format, &nm);
    return done();
  }
  call& qr() {
    geqrf<T>(&layout, &m, &n, a.numbers, &ld, tau, work, &size, &info, &format, &nm);
    return done();
  }
  call& done() {
    EXPECT_EQ(0, info);
    return *this;
  }
  // The sign of a zero counts only where it is asked for.
  void expect(std::vector<T> numbers, bool signs = false) {
    // Adding 0 turns -0 into +0 and leaves other numbers alone, since the comparison would tell
    // the two zeros apart.
    if (!signs)
      for (auto& x : a.numbers) x += 0;
    EXPECT_TRUE(same_numbers(repeated<T>(format, n, numbers), a)) << "format " << format;
  }
};
// Fills the whole batch with copies of one matrix, given row by row.
template <class T>
call<T> on(int format, int columns, std::vector<T> numbers) {
  return {repeated<T>(format, columns, numbers), format};
}

TEST_F(compact_batch, known_factors) {
  using C = complex<double>;
  using F = complex<float>;
  double inf = std::numeric_limits<double>::infinity(), nan = unread<double>();
  for (int format : {format_128, format_256}) {
    // The two formats differ in the last bit and in the signs of zeros, so some expected numbers
    // depend on this.
    bool plain = format == format_256;
    // The multiplier 4 / 2 = 2 takes the place of the 4, and 5 - 2 * 1 = 3 remains.
    on<double>(format, 2, {2, 1, 4, 5}).lu().expect({2, 1, 2, 3});
    on<C>(format, 2, {{2, 0}, {1, 0}, {4, 0}, {5, 0}})
        .lu()
        .expect({{2, 0}, {1, 0}, {2, 0}, {3, plain ? -0.0 : 0.0}}, true);
    // One format divides by the pivot, the other multiplies by its rounded reciprocal, which
    // rounds twice.
    float third = 1.f / 3, l = plain ? 5.f / 3 : third * 5;
    on<float>(format, 2, {3, 1, 5, 1}).lu().expect({3, 1, l, 1 - l});
    // A zero pivot stays in its matrix and is not reported.
    on<double>(format, 4, {1, 1, 1, 1, 1, 1, 2, 3, 1, 2, 3, 4, 1, 3, 4, 6})
        .lu()
        .expect({1, 1, 1, 1, 1, 0, 1, 2, 1, inf, -inf, -inf, 1, inf, nan, nan});

    // The input is already factored, with the ones on the diagonal of the lower factor left out.
    // The last element of the inverse is 1 / 8 = 0.125, and the one to its left 0.125 * -0.5 =
    // -0.0625.
    on<double>(format, 3, {2, 1, 0.5, 0.5, 4, 2, 0.25, 0.5, 8})
        .inverse()
        .expect({0.5625, -0.125, -0.0, -0.125, 0.28125, -0.0625, 0, -0.0625, 0.125}, true);
    float minus = plain ? -0.f : 0.f;
    on<F>(format, 2, {{0, 1}, {1, 0}, {0, 1}, {2, 0}})
        .inverse()
        .expect({{0.5, -1}, {minus, 0.5}, {0, -0.5}, {0.5, plain ? 0.f : -0.f}}, true);

    // Stands above the diagonal, which must be neither read nor changed when the lower half is
    // factored.
    C none = unread<C>();
    on<C>(format, 3, {{4, 0}, none, none, {2, 2}, {6, 0}, none, {2, -2}, {0, 0}, {7, 0}})
        .cholesky()
        .expect({{2, 0}, none, none, {1, 1}, {2, 0}, none, {1, -1}, {0, 1}, {2, 0}});
    // The plain arithmetic takes no notice of an imaginary part on the diagonal.
    if (plain) on<F>(format, 2, {{4, 3}, {}, {2, 0}, {5, 0}}).cholesky().expect({{2, 0}, {}, {1, 0}, {2, 0}});

    // The column has length 5, and the result takes the sign opposite to the 3: -5. Below it
    // stands 4 / (3 + 5) = 0.5, and tau is (5 + 3) / 5 = 1.6.
    auto column = on<double>(format, 1, {3, 4});
    column.qr().expect({-5, 0.5});
    EXPECT_EQ(1.6, column.tau[0]);
    // One format heeds the sign of the -0 and gives 1, the other takes it for positive and gives
    // -1.
    double sign = plain ? 1 : -1;
    on<double>(format, 1, {-0.0, 1}).qr().expect({sign, -sign});
    // Even a single complex number is reflected, to make it real. Imaginary parts of tau follow
    // one pack width after the real ones.
    auto one = on<C>(format, 1, {{3, 4}});
    one.qr().expect({{-5, 0}});
    EXPECT_EQ(1.6, one.tau[0]);
    EXPECT_EQ(0.8, one.tau[one.a.width]);
  }
}

TEST_F(compact_batch, what_does_not_count_raises_no_exception) {
  std::feclearexcept(FE_ALL_EXCEPT);
  for (int format : {format_128, format_256}) {
    // Just the first matrix of the pack counts; the others become zero, and dividing by their
    // pivots would raise an exception.
    auto beside_zeros = [=] {
      auto one = on<double>(format, 2, {4, 2, 2, 3});
      one.nm = 1;
      for (int k = one.nm; k < one.a.width; ++k)
        for (int i = 0; i < 4; ++i) one.a.set(k, i / 2, i % 2, 0);
      return one;
    };
    beside_zeros().lu().inverse();
    beside_zeros().cholesky();
    // Nothing lies below the last pivot.
    on<double>(format, 2, {1, 0, 0, 0}).lu();
    on<double>(format, 2, {1, 0, 0, 0}).cholesky();
    // 1e20 squared is beyond the range of float, so the last element, with nothing below it, must
    // not be squared for a length.
    on<float>(format, 2, {1, 1, 1, 1e20f}).qr();
  }
  EXPECT_FALSE(std::fetestexcept(FE_INVALID | FE_DIVBYZERO | FE_OVERFLOW));
}

TEST_F(compact_batch, what_is_no_batch_is_left_alone) {
  auto untouched = [](int format, int nm, int order) {
    // The numbers are a proper batch each time. Only the arguments change, so a routine that went
    // ahead would be seen to alter them.
    auto c = on<double>(format_256, 2, {2, 1, 4, 5});
    batch<double> before = c.a;
    c.format = format, c.nm = nm, c.m = c.n = order;
    c.lu().inverse().cholesky().qr();
    return bool(same_numbers(before, c.a));
  };
  // The counterexample: proper arguments do change the numbers, without which the checks below
  // would prove nothing.
  EXPECT_FALSE(untouched(format_256, 1, 2));
  EXPECT_TRUE(untouched(format_256, 0, 2));
  EXPECT_TRUE(untouched(format_256, -9, 2));
  EXPECT_TRUE(untouched(0, 4, 2));
  EXPECT_TRUE(untouched(format_256, 4, 0));
  EXPECT_TRUE(untouched(format_256, 4, -1));
}

TEST_F(compact_batch, queries_answer_with_a_size_that_suffices) {
  // A size of -1 asks for the work size. The matrix pointers are null and must not be followed,
  // and both routines must give the same answer.
  auto query = [](auto number, int format, int n) {
    using T = decltype(number);
    real_of<T> work[2] = {};
    int size = -1, info = 7, layout = column_major;
    getrinp<T>(&layout, &n, nullptr, &n, &work[0], &size, &info, &format, nullptr);
    EXPECT_EQ(0, info);
    geqrf<T>(&layout, &n, &n, nullptr, &n, nullptr, &work[1], &size, &info, &format, nullptr);
    EXPECT_EQ(work[0], work[1]);
    return work[0];
  };
  EXPECT_EQ(24, query(complex<double>{}, 182, 3));
  EXPECT_EQ(48, query(float{}, 183, 3));
  EXPECT_EQ(-3, query(double{}, 180, 3));
  // Four numbers for each of 16777217 columns are 67108868. The nearest float would be the smaller
  // 67108864, so the answer has to be rounded up.
  EXPECT_EQ(67108872, query(float{}, 181, 16777217));  // 67108868 is no float
  // Here the exact size is 2147483644, and rounding up would give 2^31, which no int holds. The
  // answer is the float below it.
  EXPECT_EQ(2147483520, query(float{}, 181, 536870911));
  EXPECT_EQ(2147483644, query(double{}, 181, 1073741822));
}

// From ordinary matrices to their inverses and back, with a pack that is not full.
TEST_F(compact_batch, inverse_times_matrix_is_the_identity) {
  constexpr int n = 5, nm = 10;
  random_values random;
  std::vector<std::vector<double>> matrices(nm, std::vector<double>(n * n));
  std::vector<double*> address;
  for (auto& a : matrices) {
    // No rows are exchanged, so pivots must stay away from zero; the 40 on the diagonal sees to
    // that.
    for (int i = 0; i < n * n; ++i) a[i] = random.real_value<double>() + 40 * (i % (n + 1) == 0);
    address.push_back(a.data());
  }
  call<double> a{{column_major, format_256, nm, n, n}, format_256};
  gepack<double>(column_major, n, n, address.data(), n, a.a.numbers, n, format_256, nm);
  // The factorization overwrites a, so the product needs a copy taken before. The result gets its
  // shape this way, and its numbers are replaced.
  batch<double> original = a.a, result = a.a;
  a.lu().inverse();
  // Ten matrices fill three packs of four, the last one only half. The product runs over all
  // twelve places.
  int whole_packs = 12;
  gemm<double>(column_major, not_transposed, not_transposed, n, n, n, 1, original.numbers, n, a.a.numbers, n, 0,
               result.numbers, n, format_256, whole_packs);
  // The products replace the ordinary matrices, which are then compared with the identity.
  geunpack<double>(column_major, n, n, address.data(), n, result.numbers, n, format_256, nm);
  for (auto& product : matrices)
    for (int i = 0; i < n * n; ++i) EXPECT_NEAR(i % (n + 1) == 0, product[i], 1e-14);
}

}  // namespace
}  // namespace qbr::test
