/*
 * Runs public BLAS and LAPACK routines, which may share large work among threads, and the kernels
 * that work alone on the same input, and demands identical results. Each pair starts from copies
 * of one buffer, and the whole buffers are compared afterwards. Nothing here checks that a result
 * is mathematically right, just that sharing the work leaves no trace in it. The cases cover
 * products, triangular solves, factorizations, tridiagonal solves, and vectors that overlap their
 * own result.
 */
#include <limits>
#include <vector>

#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "qbr/kernels/lapack.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// The public routine, and the kernel, which works alone.
#define PAIR(by, name) by(name, qbr_blas_, name) by(name##_alone, qbr_blas_avx2_x, name)
// Expands to QBR_BY_ELEMENT(scal, qbr_blas_, scal) and QBR_BY_ELEMENT(scal_alone, qbr_blas_avx2_x,
// scal). COMPARE below relies on the suffix _alone.
PAIR(QBR_BY_ELEMENT, scal)
PAIR(QBR_BY_ELEMENT, axpy)
PAIR(QBR_BY_ELEMENT, gemv)
PAIR(QBR_BY_ELEMENT, gemm)
PAIR(QBR_BY_ELEMENT, gemmt)
PAIR(QBR_BY_ELEMENT, symm)
PAIR(QBR_BY_ELEMENT, syrk)
PAIR(QBR_BY_ELEMENT, syr2k)
PAIR(QBR_BY_ELEMENT, trmm)
PAIR(QBR_BY_ELEMENT, trsm)
PAIR(QBR_BY_REAL, ger)
PAIR(QBR_BY_COMPLEX, geru)
PAIR(QBR_BY_COMPLEX, hemm)
PAIR(QBR_BY_COMPLEX, herk)
PAIR(QBR_BY_COMPLEX, her2k)
QBR_BY_ELEMENT(getrf, qbr_lapack_, getrf)
QBR_BY_ELEMENT(getrf_alone, qbr_lapack_ps_avx2_, getrf_small)
QBR_BY_ELEMENT(getrs, qbr_lapack_, getrs)
QBR_BY_ELEMENT(getrs_alone, qbr_lapack_ps_avx2_, getrs_small)
QBR_BY_ELEMENT(dttrsb, qbr_lapack_, dttrsb)
QBR_BY_ELEMENT(dttrsb_alone, qbr_lapack_ps_avx2_x, dttrsb)

template <class T>
class large_results : public testing::Test {};
TYPED_TEST_SUITE(large_results, element_types);

TYPED_TEST(large_results, have_the_same_bits_from_one_thread_and_from_several) {
  using T = TypeParam;
  using R = real_of<T>;
  const int m = 301, n = 170, ld = 640, one = 1, few = 8;
  // For double 24'000'000 / 8 / 640 + 1 = 4688 columns, so that first takes a little over 24 MB.
  const int wide = 24'000'000 / sizeof(T) / ld + 1;  // more than caches hold
  // The elements of first seen as 20 long columns: for double 640 * 4688 / 20 = 150016 rows.
  const int tall = ld * wide / 20, narrow = 20;
  random_values random;
  auto matrix = [&](int columns) {
    std::vector<T> all(ld * columns);
    // Small beside the unit diagonal of the solve below, where larger values could grow from row
    // to row.
    for (T& x : all) x = R(1. / 256) * random.real_value<T>();
    return all;
  };
  const std::vector<T> first = matrix(wide), second = matrix(m), before = matrix(ld);
  const T *const a = first.data(), *const b = second.data(), alpha = random.real_value<T>();
  const R beta = random.real_value<R>();

  // The last arguments are the result and the distance of its columns.
  auto compare_from = [&](const std::vector<T>& before, const char* name, auto run, auto run_alone, auto... arguments) {
    // Rows between the height of a result and ld are compared too, so a stray write by one of the
    // two shows.
    std::vector<T> result = before, expected = before;
    run(arguments..., result.data(), &ld);
    run_alone(arguments..., expected.data(), &ld);
    EXPECT_SAME_VALUES(expected, result) << name;
  };
  auto compare = [&](auto... arguments) { compare_from(before, arguments...); };
#define COMPARE(name, ...) compare(#name, name<T>, name##_alone<T>, __VA_ARGS__)
  COMPARE(gemv, "N", &ld, &wide, &alpha, a, &ld, b, &one, &alpha);
  // Here a is the matrix and also the vector of tall elements; both are just read.
  COMPARE(gemv, "T", &tall, &narrow, &alpha, a, &tall, a, &one, &alpha);
  COMPARE(gemm, "N", "T", &m, &n, &n, &alpha, a, &ld, b, &ld, &alpha);
  COMPARE(gemm, "T", "N", &n, &m, &n, &alpha, a, &ld, b, &ld, &alpha);
  // This result has wide columns, more than before holds, so it starts from first.
  compare_from(first, "gemm", gemm<T>, gemm_alone<T>, "N", "N", &ld, &wide, &few, &alpha, b, &ld, a, &ld, &alpha);
  // The opposite shape: a long inner dimension and a result of just 8 columns. Here b is read as a
  // matrix of wide rows.
  COMPARE(gemm, "N", "N", &ld, &few, &wide, &alpha, a, &ld, b, &wide, &alpha);
  COMPARE(gemmt, "U", "T", "T", &m, &n, &alpha, a, &ld, b, &ld, &alpha);
  COMPARE(symm, "L", "U", &m, &n, &alpha, a, &ld, b, &ld, &alpha);
  COMPARE(trmm, "R", "U", "T", "N", &n, &m, &alpha, a, &ld);
  COMPARE(trsm, "L", "L", "N", "U", &m, &n, &alpha, a, &ld);
  std::vector<T> tiny_pivot = first;  // its reciprocal would be infinite
  // The step of ld + 1 walks down the diagonal. The first pivot is the smallest denormal number,
  // the others are 1.
  for (int j = 0; j < n; ++j) tiny_pivot[j * (ld + 1)] = element<T>(j ? 1 : std::numeric_limits<R>::denorm_min());
  COMPARE(trsm, "R", "U", "T", "N", &m, &n, &alpha, tiny_pivot.data(), &ld);
  COMPARE(syrk, "L", "N", &m, &n, &alpha, a, &ld, &alpha);
  COMPARE(syr2k, "U", "T", &m, &n, &alpha, a, &ld, b, &ld, &alpha);
  if constexpr (is_complex<T>) {
    std::vector<T> x = second, y = first;
    // Infinity times 0 is a NaN, so leaving out a zero column and computing it give different
    // results; both runs have to decide alike.
    x[0].re = std::numeric_limits<R>::infinity();
    for (int j = 0; j < wide; j += 3) y[j] = {};  // such a column may see that infinity or not
    compare_from(first, "geru", geru<T>, geru_alone<T>, &ld, &wide, &alpha, x.data(), &one, y.data(), &one);
    COMPARE(hemm, "R", "L", &m, &n, &alpha, a, &ld, b, &ld, &alpha);
    COMPARE(herk, "U", "C", &m, &n, &beta, a, &ld, &beta);
    COMPARE(her2k, "L", "N", &m, &n, &alpha, a, &ld, b, &ld, &beta);
  } else {
    compare_from(first, "ger", ger<T>, ger_alone<T>, &ld, &wide, &alpha, b, &one, b, &one);
  }
}

TYPED_TEST(large_results, of_factors_and_solves_as_well) {
  using T = TypeParam;
  const int order = 340, columns = 60, ld = 450;
  struct result {
    std::vector<T> factors, x;
    std::vector<int> pivots = std::vector<int>(order);
    // Not 0, so that a factorization that fails to set it is not followed by a solve.
    int info = -1;
  };
  random_values random;
  result before{std::vector<T>(ld * ld), std::vector<T>(ld * columns)};
  for (T& x : before.factors) x = random.real_value<T>();
  for (T& x : before.x) x = random.real_value<T>();
  struct {
    // The last shape is singular: its column 201, counted from 1, is zeroed and stays zero through
    // elimination, so info must be 201.
    int m, n, zero_pivot;
  } shapes[] = {{order, order, 0}, {order, ld, 0}, {ld, order, 201}};
  for (auto [m, n, zero_pivot] : shapes) {
    // This changes before for good, so shapes with a zero pivot have to come after the regular
    // ones.
    if (zero_pivot) std::fill_n(&before.factors[(zero_pivot - 1) * ld], ld, T{});
    result expected = before, shared = before;
    auto run = [&, m = m, n = n](auto factor, auto solve, result& r) {
      factor(&m, &n, r.factors.data(), &ld, r.pivots.data(), &r.info);
      // The solve uses the leading square of 340 rows and columns, which the wide shape has as
      // well. After a zero pivot it is left out, and x stays as it was in both results.
      if (r.info == 0) solve("T", &order, &columns, r.factors.data(), &ld, r.pivots.data(), r.x.data(), &ld, &r.info);
    };
    run(getrf_alone<T>, getrs_alone<T>, expected);
    run(getrf<T>, getrs<T>, shared);
    EXPECT_SAME_VALUES(expected.factors, shared.factors) << m << " x " << n;
    EXPECT_SAME_VALUES(expected.x, shared.x) << m << " x " << n;
    EXPECT_EQ(expected.pivots, shared.pivots);
    EXPECT_EQ(shared.info, zero_pivot);
  }
}

TYPED_TEST(large_results, of_tridiagonal_solves_too) {
  using T = TypeParam;
  const int n = 9001, columns = 39;
  random_values random;
  std::vector<T> matrix(n), shared(n * columns);
  for (T& x : matrix) x = real_of<T>(1. / 32) * random.real_value<T>();
  for (T& x : shared) x = random.real_value<T>();
  std::vector<T> expected = shared;
  int info;
  auto run = [&](auto solve, std::vector<T>& x) {
    // One array stands for three arguments; that will do, as the two runs need to agree and not to
    // solve a particular system.
    solve("N", &n, &columns, matrix.data(), matrix.data(), matrix.data(), x.data(), &n, &info);
  };
  run(dttrsb<T>, shared);
  run(dttrsb_alone<T>, expected);
  EXPECT_SAME_VALUES(expected, shared);
}

TYPED_TEST(large_results, may_hold_what_they_are_made_of) {
  using T = TypeParam;
  const int n = 12'000'000 / sizeof(T), one = 1, two = 2, standing = 0, order = 640, few = 40;
  const T third = element<T>(real_of<T>(1) / 3);
  random_values random;
  // The calls below reach x + 2 + 2 * (n - 1), which is element 2 * n, hence the one extra
  // element.
  std::vector<T> others(order * few), shared(2 * n + 1);
  for (T& x : others) x = random.real_value<T>();
  for (T& x : shared) x = random.real_value<T>();
  std::vector<T> expected = shared;
  auto run = [&](auto axpy, auto scal, auto gemm, std::vector<T>& all) {
    const T* const a = others.data();
    // Element 204800 lies within the vector that scal changes and within the 640 x 640 result of
    // gemm, so the factor is overwritten by the very call that uses it.
    T *const x = all.data(), *const factor = x + order * order / 2;
    // With a step of 0 each element takes a multiple of x[0], which is itself among the elements
    // changed.
    axpy(&n, a, x, &standing, x, &one);
    axpy(&n, a, x + 1, &two, x, &two);         // in each other's gaps
    // A chain, x[2] += x[0] / 3, then x[4] += x[2] / 3, so a thread cannot start in the middle
    // without the end of the part before. The factor of a third keeps the sums from growing
    // without bound.
    axpy(&n, &third, x, &two, x + two, &two);  // each element takes the one before
    scal(&n, factor, x, &one);
    gemm("N", "T", &order, &order, &few, factor, a, &order, a, &order, factor, x, &order);
  };
  run(axpy<T>, scal<T>, gemm<T>, shared);
  run(axpy_alone<T>, scal_alone<T>, gemm_alone<T>, expected);
  EXPECT_SAME_VALUES(expected, shared);
}

}  // namespace
}  // namespace qbr::test
