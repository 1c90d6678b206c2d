/*
 * Checks level2::hemv against level2::gemv for complex elements: gemv gets a full Hermitian
 * matrix, hemv one triangle of it, and both must leave the same y. Whole numbers keep the sums
 * exact, so the two may add in different orders and still agree.
 */
#include "blas/level2/level2.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

template <class T>
class Hemv : public testing::Test {};
using complex_elements = testing::Types<complex<float>, complex<double>>;
TYPED_TEST_SUITE(Hemv, complex_elements);

TYPED_TEST(Hemv, exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (triangle u : {triangle::upper, triangle::lower})
    for (steps s : all_steps)
      for (int n : {0, 1, 3, 4, 6, 13, 23})
        for (T alpha : {element<T>(0), whole()})
          for (T beta : {element<T>(0), element<T>(1), T{0, -1}}) {
            test_matrix<T> all(n, n, whole), stored(n, n);
            for (int j = 0; j < n; ++j)
              for (int i = 0; i <= j; ++i) {
                if (i == j) all(i, i).im = 0;
                all(j, i) = conj(all(i, j));
                if (u == triangle::upper) stored(i, j) = all(i, j);
                else stored(j, i) = all(j, i);
                // hemv has to take the diagonal as real, so its stored imaginary part is a value
                // that would spoil the result if it were read.
                if (i == j) stored(i, i).im = unread<real_of<T>>();
              }
            test_vector<T> x(n, s.x, random), y(n, s.y, random);
            // With beta 0 the old y must be overwritten, not scaled, so it starts with unread
            // values.
            for (int i = 0; i < n; ++i) x.elements[i] = whole(), y.elements[i] = is_zero(beta) ? unread<T>() : whole();
            test_vector<T> expected = y;
            level2::gemv(view::n, n, n, alpha, all.data(), all.ld, x.elements, beta, expected.elements);
            level2::hemv(u, n, alpha, stored.data(), stored.ld, x.elements, beta, y.elements);
            ASSERT_TRUE(compare_values(expected.memory, y.memory))
                << "triangle " << int(u) << ", n " << n << ", steps " << s.x << ' ' << s.y;
          }
}

}  // namespace
}  // namespace qbr::test
