#include "blas/level2/level2.h"
#include "tests/blas/level1/vectors.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

template <class T>
class Gemv : public testing::Test {};
TYPED_TEST_SUITE(Gemv, element_types);

// Factors that keep whole numbers small.
template <class T>
T turn() {
  if constexpr (is_complex<T>) return {0, -1};
  else return -1;
}

TYPED_TEST(Gemv, exact_on_whole_numbers) {
  using T = TypeParam;
  random_values random;
  auto whole = [&](auto...) { return random.whole_value<T>(); };
  for (view op : {view::n, view::t, view::c})
    for (steps s : all_steps)
      for (int m : {0, 1, 3, 8, 17, 18, 38})
        for (int n : {0, 1, 3, 8, 15, 20})
          for (T alpha : {element<T>(0), element<T>(1), whole()})
            for (T beta : {element<T>(0), element<T>(1), turn<T>()}) {
              int terms = op == view::n ? n : m, rows = op == view::n ? m : n;
              test_matrix<T> a(m, n, whole);
              test_vector<T> x(terms, s.x, random), y(rows, s.y, random);
              for (int i = 0; i < terms; ++i) x.elements[i] = whole();
              for (int i = 0; i < rows; ++i) y.elements[i] = is_zero(beta) && terms ? unread<T>() : whole();
              test_vector<T> expected = y;
              if (terms)
                for (int i = 0; i < rows; ++i)
                  expected.elements[i] = is_zero(beta) ? T() : product(beta, expected.elements[i]);
              for (int i = 0; i < rows; ++i)
                for (int j = 0; j < terms; ++j) {
                  T aij = op == view::n ? a(i, j) : op == view::t ? a(j, i) : conj(a(j, i));
                  expected.elements[i] = expected.elements[i] + product(alpha, product(aij, x.elements[j]));
                }
              if (is_zero(alpha)) std::fill(a.memory.begin(), a.memory.end(), unread<T>());
              level2::gemv(op, m, n, alpha, a.data(), a.ld, x.elements, beta, y.elements);
              ASSERT_TRUE(compare_values(expected.memory, y.memory))
                  << "op " << int(op) << ", m " << m << ", n " << n << ", steps " << s.x << ' ' << s.y << ", alpha "
                  << testing::PrintToString(alpha) << ", beta " << testing::PrintToString(beta);
            }
}

}  // namespace
}  // namespace qbr::test
