/*
 * Checks the BLAS entry points in three ways. Small calls with known answers show that arguments
 * and results arrive through the core functions and the qbr_blas ones. A macro then runs each
 * listed routine and its counterpart in the kernel module on equal arguments, and compares what
 * both return and leave in memory. Last, illegal arguments must give a message and leave the
 * output alone. Random operands are made from fixed seeds, so two runs start from the same bytes.
 */
#include <array>
#include <climits>

#include "core/blas.h"
#include "frame/core/blas.h"
#include "tests/support/exports.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

TEST(public_blas, arguments_and_results_arrive) {
  complex<float> x[] = {{1, 2}, {0, 0}, {3, 0}}, y[] = {{0, 1}, {2, 0}};
  // With a step of 2 the zero in x is skipped, and x is conjugated: (1 - 2i) * i + 3 * 2 = 8 + i.
  EXPECT_SAME_BITS((complex<float>{8, 1}), core::dotc(2, x, 2, y, 1));
  const int two = 2, one = 1;
  EXPECT_EQ(qbr_blas_scnrm2(&two, y, &one), std::sqrt(5.0f));
  // A step of -1 walks y from its end: y[1] gets i * (1 + 2i) and becomes i, y[0] gets i * 3 and
  // becomes 4i.
  core::axpy(2, complex<float>{0, 1}, x, 2, y, -1);
  EXPECT_SAME_BITS((complex<float>{0, 4}), y[0]);
  EXPECT_SAME_BITS((complex<float>{0, 1}), y[1]);
  double a[] = {1, 0, 0, 1}, v[] = {-3, 4};
  // Positions count from 1, so the 4 in second place gives 2.
  EXPECT_EQ(core::iamax(2, v, 1), 2);
  core::geru(2, 2, 2.0, v, 1, v, 1, a, 2);
  // Columns lie one after the other: a[2] is row 0 of column 1, 0 + 2 * -3 * 4.
  EXPECT_EQ(a[2], -24);
}

TEST(public_blas, scales_and_adds_magnitudes_in_steps_forward_only) {
  const int n = 3, back = -1;
  const double two = 2;
  double x[] = {1, 2, 3};
  // A negative step makes both routines return at once, with x as it was and a sum of 0.
  qbr_blas_dscal(&n, &two, x, &back);
  EXPECT_EQ(x[0], 1);
  EXPECT_EQ(qbr_blas_dasum(&n, x, &back), 0);
}

// An array of whatever numbers its routine asks for, the same ones each time
class any_numbers {
 public:
  explicit any_numbers(int seed) : seed_(seed) {}
  template <class N>
  operator N*() {
    using T = std::remove_const_t<N>;
    // The numbers are made when the object is converted to a pointer, since only then the element
    // type is known. Smaller types leave the rest of the memory zero.
    random_values random(seed_);
    auto numbers = reinterpret_cast<T*>(memory_.data());
    for (int i = 0; i < 60; ++i) numbers[i] = random.real_value<T>();
    return numbers;
  }
  bool operator==(const any_numbers&) const = default;

 private:
  int seed_;
  alignas(16) std::array<char, 60 * sizeof(complex<double>)> memory_{};
};

// The kernel module's function of the same name, which may begin with an x
template <class Routine>
Routine* kernel_of(const std::string& name) {
  void* kernels = load_library(kernel_module);
  // The plain name is tried first, and the one with an x only if that gives null.
  void* found = find_function(kernels, ("qbr_blas_avx2_" + name).c_str());
  return reinterpret_cast<Routine*>(found ? found : find_function(kernels, ("qbr_blas_avx2_x" + name).c_str()));
}

TEST(public_blas, each_routine_does_what_its_kernel_does) {
  // Arguments by the names that they have in core/blas.h
  const char *side = "R", *uplo = "L", *trans = "N", *transa = "T", *transb = "N", *diag = "U";
  // Leading sizes 6, 7 and 8 exceed the largest dimension, 5, so a stray write between columns
  // shows in the comparison. Even 8 * 5 elements stay within the 60 of any_numbers.
  const int sizes[] = {5, 4, 3, 1, 2, 6, 7, 8, 2, -3}, places[] = {9, 2, 30, 2};
  const int *m = &sizes[0], *n = &sizes[1], *k = &sizes[2], *kl = &sizes[3], *ku = &sizes[4], *lda = &sizes[5],
            *ldb = &sizes[6], *ldc = &sizes[7], *incx = &sizes[8], *incy = &sizes[9];
// Each run makes its own operands and returns copies of them, inputs included, so a changed input
// counts as a difference too. The lambda is generic so that the branch not taken is never
// instantiated: a void result could not be assigned.
#define COMPARE(type, name, kernel, parameters, arguments, ...)                                                    \
  {                                                                                                                \
    auto run = [=](auto routine) {                                                                                 \
      any_numbers a(1), b(2), c(3), s(4), x(5), y(6), d1(7), d2(8), x1(9), y1(10), alpha(11), beta(12), param(13), \
          start(14), result(15);                                                                                   \
      double returned = 0;                                                                                         \
      if constexpr (std::is_void_v<type>) routine arguments;                                                       \
      else returned = routine arguments;                                                                           \
      return std::pair(returned, std::array{a, b, c, s, x, y, d1, d2, x1, y1, alpha, beta, param, start, result}); \
    };                                                                                                             \
    EXPECT_TRUE(run(qbr_blas_##name) == run(kernel_of<decltype(qbr_blas_##name)>(#name))) << #name;                \
  }
  QBR_FOR_EACH_BLAS_ROUTINE(COMPARE)
}

// What the routine writes about its arguments.
template <class Routine, class... Arguments>
std::string complaint(Routine routine, Arguments... arguments) {
  testing::internal::CaptureStderr();
  routine(arguments...);
  return testing::internal::GetCapturedStderr();
}

TEST(public_blas, the_first_illegal_argument_is_reported_and_nothing_written) {
  const int n = 2, less = 1, minus = -1, zero = 0, one = 1;
  const double alpha = 1, a[] = {1, 2, 3, 4}, untouched[] = {5, 6, 7, 8};
  double c[] = {5, 6, 7, 8};
  auto message = [](int position, const char* name) {
    return "qbr: parameter " + std::to_string(position) + " of " + name + " has an illegal value\n";
  };
  // The zero step in fifth place is illegal as well, but only the first fault is named.
  EXPECT_EQ(complaint(qbr_blas_dsyr2, "L", &minus, &alpha, a, &zero, a, &one, c, &n), message(2, "DSYR2"));
  EXPECT_EQ(complaint(qbr_blas_dgemv, "x", &n, &n, &alpha, a, &n, a, &one, &alpha, c, &one), message(1, "DGEMV"));
  EXPECT_EQ(complaint(qbr_blas_dtrsv, "u", "n", "n", &n, a, &less, c, &one), message(6, "DTRSV"));
  EXPECT_EQ(complaint(qbr_blas_dsyrk, "U", "T", &n, &n, &alpha, a, &less, &alpha, c, &less), message(7, "DSYRK"));
  // A symmetric complex update has no conjugated form, so "C" is refused. The null pointers show
  // that this is decided before operands are read.
  EXPECT_EQ(complaint(qbr_blas_zsyrk, "U", "C", &n, &n, nullptr, nullptr, &n, nullptr, nullptr, &n),
            message(2, "ZSYRK"));
  EXPECT_EQ(complaint(qbr_blas_dtrsm, "L", "U", "N", "X", &n, &n, &alpha, a, &n, c, &n), message(4, "DTRSM"));
  const int most = INT_MAX;  // diagonals, which with the middle one are more than an int can count
  // The leading size must be at least k + 1, which would wrap to a negative int here and let 1
  // pass.
  EXPECT_EQ(complaint(qbr_blas_dtbmv, "L", "N", "N", &n, &most, a, &one, c, &one), message(7, "DTBMV"));
  EXPECT_TRUE(std::equal(c, c + 4, untouched));
  // A legal call is silent and does solve: the diagonal counts as ones, a[2] = 3 is the element
  // above it, so c[0] = 5 - 3 * 6.
  EXPECT_EQ(complaint(qbr_blas_dtrsm, "L", "U", "N", "U", &n, &n, &alpha, a, &n, c, &n), "");
  EXPECT_EQ(c[0], 5 - 3 * 6);
}

}  // namespace
}  // namespace qbr::test
