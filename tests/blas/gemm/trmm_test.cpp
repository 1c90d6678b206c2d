/*
 * Multiplies matrices of whole numbers by triangles with gemm::trmm, solves back with gemm::trsm,
 * and compares both with a plain product. triangular_product makes the data of a case,
 * for_all_letters goes through sides, triangles, views and diagonals, and check runs both routines
 * and demands equality without a tolerance. Some tests go round these routines: they describe the
 * operation, the factor and the result, derive the kernel info from them, and then call its
 * driver. Everything works in place, so the right-hand side goes in where the answer comes out.
 */
#include <cfenv>

#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/triangle.h"
#include "blas/gemm/small/trmm_unrolled.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

template <class T>
class Triangular : public testing::Test {};
TYPED_TEST_SUITE(Triangular, element_types);

// A number whose reciprocal is exact.
template <class T>
T pivot(random_values& random) {
  using R = real_of<T>;
  // Powers of two have exact reciprocals, so dividing by such a pivot adds no rounding that would
  // spoil a test for equality.
  const R size = std::ldexp(R(1), random.between(-1, 2));
  if constexpr (is_complex<T>) {
    // The bits of parts ask for a real part (1) and an imaginary one (2); starting at 1 keeps the
    // pivot from being zero. With both, 2 - 2i has the reciprocal 0.25 + 0.25i, which is exact
    // again.
    const int parts = random.between(1, 3);
    return {parts & 1 ? size : 0, parts & 2 ? -size : 0};
  } else {
    return random.between(0, 1) ? size : -size;
  }
}

struct letters {
  side s;
  triangle u;
  view v;
  bool unit;
};

// Calls f for 24 combinations: 2 sides, 2 triangles, 3 views and 2 kinds of diagonal. A return
// inside f skips one combination, not the rest.
template <class F>
void for_all_letters(F f) {
  for (side s : {side::left, side::right})
    for (triangle u : {triangle::upper, triangle::lower})
      for (view v : {view::n, view::t, view::c})
        for (bool unit : {false, true}) f(letters{s, u, v, unit});
}

// A triangle and a matrix of whole numbers to one side of it, and their product. One equation can have a pivot of its
// own; it holds nothing else, so that its right-hand side is exact.
template <class T>
struct triangular_product {
  // Members are initialized in this order, and later ones rely on it: whole draws from random,
  // stored copies from whole, and product needs both whole and x.
  int order;
  random_values random;
  test_matrix<T> whole, stored, x, product;

  triangular_product(letters l, int m, int n, int special = -1, real_of<T> special_pivot = 0)
      : order(l.s == side::left ? m : n),
        whole(order, order,
              [&](int i, int j) {
                if (i == j && i == special) return element<T>(special_pivot);
                if (i == j) return l.unit ? element<T>(1) : pivot<T>(random);
                // An equation is a row of op(A) on the left and a column of it on the right. In A
                // itself that is row i for left with view n and for right with a transposed view,
                // otherwise column j.
                if (((l.s == side::left) == (l.v == view::n) ? i : j) == special) return T{};
                return (i < j) == (l.u == triangle::upper) ? random.whole_value<T>() : T{};
              }),
        stored(order, order,
               [&](int i, int j) {
                 // The opposite triangle and the diagonal of a unit triangle get unread<T>() here,
                 // while whole has the zeros and ones that they stand for. The two matrices thus
                 // differ just where a routine must not look.
                 bool read = i == j ? !l.unit : (i < j) == (l.u == triangle::upper);
                 return read ? whole(i, j) : unread<T>();
               }),
        x(whole_numbers<T>(m, n, 2)),
        product(l.s == side::left ? plain_product(l.v, whole, view::n, x, m, n, order)
                                  : plain_product(view::n, x, l.v, whole, m, n, order)) {}
};

// The signs of zeros don't count.
template <class T>
bool same_numbers(const test_matrix<T>& x, const test_matrix<T>& y) {
  // -0 + 0 gives +0 and other numbers stay as they are. This writes into both arguments in spite
  // of the const, which fixes the matrix but not its elements.
  for (int j = 0; j < x.cols; ++j)
    for (int i = 0; i < x.rows; ++i) x(i, j) = x(i, j) + T{}, y(i, j) = y(i, j) + T{};
  return x == y;
}

template <class T>
void check(int m, int n, int failing_request = 0) {
  for_all_letters([&](letters l) {
    SCOPED_TRACE(testing::Message() << "side " << int(l.s) << ", triangle " << int(l.u) << ", view " << int(l.v)
                                    << ", unit " << l.unit << ", " << m << " x " << n);
    triangular_product<T> p(l, m, n);
    for (T alpha : kinds_of_factor<T>()) {
      // Runs one routine on a copy of from and expects alpha * to. trmm takes x to alpha *
      // product; trsm gets product and has to come back to alpha * x.
      auto turns = [&](const test_matrix<T>& from, const test_matrix<T>& to, auto run) {
        test_matrix<T> b = from, expected(m, n, [&](int i, int j) { return product(alpha, to(i, j)); });
        failing_memory memory(failing_request);
        run(l.s, l.u, l.v, l.unit, m, n, alpha, p.stored.data(), p.stored.ld, b.data(), b.ld);
        return memory.held() == 0 && same_numbers(expected, b);
      };
      ASSERT_TRUE(turns(p.x, p.product, gemm::trmm<T>));
      ASSERT_TRUE(turns(p.product, p.x, gemm::trsm<T>));
    }
  });
}

// A work buffer whose panels end at an unreadable page each.
template <class T>
struct exact_buffer {
  // record.get is a plain function pointer, so its lambda can't capture this and finds the memory
  // through these statics. A second exact_buffer of the same T would redirect the first, so use
  // one at a time.
  static inline void *a, *b;
  guarded_bytes memory_a, memory_b;
  gemm::buf_rec record;

  exact_buffer(gemm::buf_rec sizes)
      : memory_a(sizes.mb * sizes.kb * sizeof(T)), memory_b(sizes.nb * sizes.kb * sizeof(T)), record(sizes) {
    a = memory_a.data(), b = memory_b.data();
    record.get = [](gemm::buf_rec* r) {
      r->base = a;
      r->a.ptr = static_cast<char*>(a);
      r->b.ptr = static_cast<char*>(b);
      return 0;
    };
  }
};

}  // namespace

TYPED_TEST(Triangular, whole_numbers) {
  constexpr int small = gemm::largest_small_triangle<TypeParam>;
  const struct {
    int order, others;
  } shapes[] = {{1, 3}, {13, 31}, {30, 1}, {150, 1}, {small, 5}, {small + 1, 5}, {260, 2}, {400, 3}, {40, 400}};
  for (auto s : shapes) {
    // The order of the triangle is m on the left and n on the right. Running each shape both ways
    // gives either side both orders: {13, 31} makes triangles of 13 and of 31 on the left as well
    // as on the right.
    check<TypeParam>(s.order, s.others);
    check<TypeParam>(s.others, s.order);
  }
}

TYPED_TEST(Triangular, without_a_work_buffer) {
  check<TypeParam>(90, 7, 1);
  check<TypeParam>(7, 90, 1);
}

// Blocks of every kind cross each other already in a small matrix.
TYPED_TEST(Triangular, small_blocks) {
  using T = TypeParam;
  constexpr int mr = gemm::block_sizes<T>.mr, nr = gemm::block_sizes<T>.nr;
  for_all_letters([&](letters l) {
    const bool left = l.s == side::left;
    const int m = 7 * mr + 5, n = left ? 5 : 31;
    triangular_product<T> p(l, m, n);
    for (gemm::operation what : {gemm::op_trmm, gemm::op_trsm}) {
      SCOPED_TRACE(testing::Message() << "operation " << what << ", side " << int(l.s) << ", triangle " << int(l.u)
                                      << ", view " << int(l.v) << ", unit " << l.unit);
      test_matrix<T> b = what == gemm::op_trmm ? p.x : p.product;
      const char *side = left ? "L" : "R", *uplo = l.u == triangle::upper ? "U" : "L", *diag = l.unit ? "U" : "N";
      auto op = gemm::describe_operation(what, {side, uplo, diag, gemm::letter_of(l.v)}, element<T>(1), element<T>(1));
      auto factor = gemm::describe_triangular_matrix(l.u, l.v, l.unit, left ? m : n, p.stored.data(), p.stored.ld);
      auto result = gemm::describe_matrix(nullptr, m, n, b.data(), b.ld);
      auto info = gemm::initialize_kernel_info(op, factor, result);
      gemm::buf_rec sizes = gemm::initialize_buffers<T>(factor, result, info.blk);
      // These sizes replace the usual ones and have to be set before exact_buffer, which measures
      // its memory by them. On the left, the order 7 * mr + 5 exceeds three times kb = 2 * mr, so
      // at least four blocks lie along the diagonal.
      sizes.kb = left ? 2 * mr : 6 * nr;
      sizes.mb = 3 * mr;
      sizes.nb = left ? 2 * nr : 4 * nr;
      exact_buffer<T> buffer(sizes);
      info.driver(&op, &factor, &result, nullptr, &buffer.record, &info);
      EXPECT_TRUE(same_numbers(what == gemm::op_trmm ? p.product : p.x, b));
    }
  });
}

// Small products have the last bits of packed blocks. For few real elements nothing fixes them.
TYPED_TEST(Triangular, small_products_add_up_as_packed_ones) {
  using T = TypeParam;
  random_values random;
  auto any = [&](int, int) { return random.real_value<T>(); };
  for (auto [order, others] : {std::pair{2, 3}, {5, 17}, {11, 2}, {31, 40}, {64, 9}})
    for_all_letters([&, order = order, others = others](letters l) {
      if (!is_complex<T> && order <= gemm::largest_unrolled) return;
      const bool left = l.s == side::left;
      const int m = left ? order : others, n = left ? others : order;
      // These are arbitrary reals, so results are rounded and depend on the order of operations.
      // Both b and packed are overwritten below, though declared const.
      const test_matrix<T> a(order, order, any), b(m, n, any), packed = b;
      const T alpha = random.real_value<T>();
      gemm::trmm(l.s, l.u, l.v, l.unit, m, n, alpha, a.data(), a.ld, b.data(), b.ld);

      const char *side = left ? "L" : "R", *uplo = l.u == triangle::upper ? "U" : "L", *diag = l.unit ? "U" : "N";
      auto op = gemm::describe_operation(gemm::op_trmm, {side, uplo, diag, gemm::letter_of(l.v)}, alpha, element<T>(1));
      auto factor = gemm::describe_triangular_matrix(l.u, l.v, l.unit, order, a.data(), a.ld);
      auto result = gemm::describe_matrix(nullptr, m, n, packed.data(), packed.ld);
      auto info = gemm::initialize_kernel_info(op, factor, result);
      // The driver is called directly here, whatever trmm chose for this order. The comparison is
      // == and not same_numbers, so signs of zeros count too.
      info.driver(&op, &factor, &result, nullptr, nullptr, &info);
      EXPECT_TRUE(b == packed) << "side " << int(l.s) << ", triangle " << int(l.u) << ", view " << int(l.v) << ", unit "
                               << l.unit << ", " << m << " x " << n;
    });
}

// Programs that call the driver may name any class of kernels.
TYPED_TEST(Triangular, classes_of_kernels) {
  using T = TypeParam;
  const int m = 257, n = 26;
  triangular_product<T> p({side::left, triangle::upper, view::n, false}, m, n);
  auto op = gemm::describe_operation(gemm::op_trmm, {"L", "U", "N", "N"}, element<T>(1), element<T>(1));
  auto factor = gemm::describe_triangular_matrix(triangle::upper, view::n, false, m, p.stored.data(), p.stored.ld);
  auto result = gemm::describe_matrix(nullptr, m, n, p.x.data(), p.x.ld);
  // The fourth argument names the blocking instead of leaving the choice to the sizes. The driver
  // overwrites p.x, but p.product was computed from it earlier and stays valid as the expected
  // result.
  auto info = gemm::initialize_kernel_info(op, factor, result, gemm::blocking<T>(gemm::class_unpacked));
  info.driver(&op, &factor, &result, nullptr, nullptr, &info);
  EXPECT_TRUE(same_numbers(p.product, p.x));
}

TYPED_TEST(Triangular, zero_alpha_reads_nothing) {
  using T = TypeParam;
  for (int n : {3, 100}) {
    // Neither a nor b is given values. The result must be zeros whatever b holds: computing 0 * b
    // would let a NaN or an infinity through.
    test_matrix<T> a(n, n), zeros(n, n, [](int, int) { return T{}; });
    for (side s : {side::left, side::right})
      for (auto run : {gemm::trmm<T>, gemm::trsm<T>}) {
        test_matrix<T> b(n, n);
        run(s, triangle::upper, view::n, false, n, n, T{}, a.data(), a.ld, b.data(), b.ld);
        EXPECT_TRUE(b == zeros);
      }
  }
}

// A pivot whose reciprocal is infinite.
TYPED_TEST(Triangular, subnormal_pivot) {
  using T = TypeParam;
  // For float this is 2^-147, whose reciprocal 2^147 is beyond the largest float. Whole numbers
  // times tiny are multiples of the smallest subnormal, so the right-hand side is exact and
  // dividing by the pivot gives x back.
  const real_of<T> tiny = 4 * std::numeric_limits<real_of<T>>::denorm_min();
  for_all_letters([&](letters l) {
    if (l.unit) return;
    for (int order : {23, 300}) {
      SCOPED_TRACE(testing::Message() << "side " << int(l.s) << ", triangle " << int(l.u) << ", view " << int(l.v)
                                      << ", order " << order);
      const int m = l.s == side::left ? order : 13, n = l.s == side::left ? 13 : order;
      triangular_product<T> p(l, m, n, 20, tiny);
      // Cleared after the case is built, so that a flag found below comes from trsm. Forming 1 /
      // tiny would raise FE_OVERFLOW.
      std::feclearexcept(FE_ALL_EXCEPT);
      gemm::trsm(l.s, l.u, l.v, false, m, n, element<T>(1), p.stored.data(), p.stored.ld, p.product.data(),
                 p.product.ld);
      EXPECT_FALSE(std::fetestexcept(FE_OVERFLOW));
      EXPECT_TRUE(same_numbers(p.x, p.product));
    }
  });
}

// What is solved before a pivot of zero stays right.
TYPED_TEST(Triangular, zero_pivot) {
  using T = TypeParam;
  for_all_letters([&](letters l) {
    if (l.unit) return;
    for (int order : {24, 45, 300}) {
      SCOPED_TRACE(testing::Message() << "side " << int(l.s) << ", triangle " << int(l.u) << ", view " << int(l.v)
                                      << ", order " << order);
      // Tells in which direction the unknowns are found. Left, upper, view n starts from the last
      // row, so forwards is false; right, upper, view n starts from the first column, so it is
      // true.
      const bool left = l.s == side::left, forwards = left != ((l.u == triangle::upper) == (l.v == view::n));
      const int m = left ? order : 13, n = left ? 13 : order, zero = 20;
      triangular_product<T> p(l, m, n, zero, 0);
      gemm::trsm(l.s, l.u, l.v, false, m, n, element<T>(1), p.stored.data(), p.stored.ld, p.product.data(),
                 p.product.ld);
      for (int j = 0; j < n; ++j)
        for (int i = 0; i < m; ++i) {
          const int line = left ? i : j;
          const bool before = forwards ? line < zero : line > zero;
          ASSERT_TRUE(!before || same_value(p.x(i, j), p.product(i, j))) << i << ", " << j;
        }
    }
  });
}

}  // namespace qbr::test
