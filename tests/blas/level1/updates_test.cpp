#include <cmath>

#include "blas/level1/level1.h"
#include "tests/blas/level1/vectors.h"

namespace qbr::test {
namespace {

template <class T>
class Updates : public testing::Test {
 protected:
  // `run` must leave the same memory as `each` called for one element after the other.
  void compare(auto run, auto each) {
    random_values random;
    for (steps s : all_steps) {
      if (!is_complex<T> && s.y == 0) continue;  // a sum into one real element has an order of its own
      for (int n : {-1, 0, 1, 2, 3, 7, 8, 9, 15, 37, 70}) {
        test_vector<T> x(n, s.x, random), y(n, s.y, random), x_expected = x, y_expected = y;
        run(n, x.elements, y.elements);
        for (int i = 0; i < n; ++i) each(x_expected.elements[i], y_expected.elements[i], i);
        EXPECT_TRUE(x == x_expected && y == y_expected) << "n " << n << ", steps " << s.x << ' ' << s.y;
      }
    }
  }
  T alpha = element<T>(0.7), beta = element<T>(-1.3), zero = element<T>(0), one = element<T>(1);
  Updates() {
    if constexpr (is_complex<T>) alpha.im = 0.3, beta.im = 1.9;
  }
};
TYPED_TEST_SUITE(Updates, element_types);

TYPED_TEST(Updates, of_each_element) {
  using T = TypeParam;
  T alpha = this->alpha, beta = this->beta;
  auto times_alpha = [=](T x) {
    if constexpr (is_complex<T>) return product(x, alpha);
    else return alpha * x;
  };
  this->compare([=](int n, auto x, auto y) { axpy(n, alpha, x, y); },
                [=](T& x, T& y, int) { y = multiply_add(alpha, x, y); });
  this->compare([=](int n, auto x, auto y) { axpby(n, alpha, x, beta, y); },
                [=](T& x, T& y, int) {
                  if constexpr (is_complex<T>) y = multiply_add(beta, y, times_alpha(x));
                  else y = fma(alpha, x, beta * y);
                });
  this->compare([=](int n, auto x, auto y) { copy(n, x, y); }, [=](T& x, T& y, int) { y = x; });
  this->compare([=](int n, auto x, auto y) { swap(n, x, y); }, [=](T& x, T& y, int) { std::swap(x, y); });
  this->compare([=](int n, auto x, auto) { scal(n, real_of<T>(0.7), x); },
                [=](T& x, T&, int) { x = real_of<T>(0.7) * x; });
}

}  // namespace
}  // namespace qbr::test
