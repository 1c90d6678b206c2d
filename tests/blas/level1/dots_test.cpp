#include "blas/level1/level1.h"
#include "tests/blas/level1/vectors.h"

namespace qbr::test {
namespace {

template <class T>
class Dots : public testing::Test {};
TYPED_TEST_SUITE(Dots, element_types);

TYPED_TEST(Dots, exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  for (steps s : all_steps)
    for (int n : {-1, 0, 1, 2, 3, 7, 8, 9, 15, 37, 70}) {
      test_vector<T> x(n, s.x, random), y(n, s.y, random);
      for (int i = 0; i < n; ++i) x.elements[i] = random.whole_value<T>(), y.elements[i] = random.whole_value<T>();
      T plain{}, conjugated{};
      for (int i = 0; i < n; ++i) {
        plain = multiply_add(x.elements[i], y.elements[i], plain);
        conjugated = multiply_add(conj(x.elements[i]), y.elements[i], conjugated);
      }
      EXPECT_SAME_BITS(plain, dotu<T>(n, x.elements, y.elements)) << "n " << n << ", steps " << s.x << ' ' << s.y;
      EXPECT_SAME_BITS(conjugated, dotc<T>(n, x.elements, y.elements)) << "n " << n << ", steps " << s.x << ' ' << s.y;
    }
}

}  // namespace
}  // namespace qbr::test
