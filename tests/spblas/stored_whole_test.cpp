// One triangle of a matrix whose rows are stored whole. They are long enough for vectors, in which both sides meet.
#include <string>
#include <vector>

#include "tests/support/exports.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

template <class T>
class StoredWhole : public testing::Test {};
TYPED_TEST_SUITE(StoredWhole, element_types);

TYPED_TEST(StoredWhole, only_the_triangle_counts) {
  using T = TypeParam;
  using kernel = void(const int* first, const int* last, const int* m, const int* n, const T* alpha, const T* values,
                      const int* columns, const int* start, const int* end, const T* x, T* y, const T* beta);
  const int n = 70, first = 1;
  const T alpha = element<T>(2), beta = element<T>(0);
  random_values random;
  std::vector<int> columns, start, end;
  for (int i = 0; i < n; ++i) {
    for (int j = 0; j < n; ++j) columns.push_back(j);
    start.push_back(i * n), end.push_back(i * n + n);
  }
  for (std::string form : {"ln", "lu", "un", "uu"}) {
    const bool upper = form[0] == 'u', unit = form[1] == 'u';
    // Each array starts out filled with unread values. The loops below store only those elements
    // of values that count, so a kernel that lets the other triangle, or the diagonal of a unit
    // form, into a sum spoils it. No share of the old y enters expected either: the call has to
    // overwrite it.
    guarded<T> values(n * n), x(n), y(n), expected(n);
    for (T& xi : x) xi = random.whole_value<T>();
    for (int i = 0; i < n; ++i) {
      // A unit diagonal adds x[i] without a look at values. Form lu in row 3 then takes columns 0
      // to 2, where upper and i < j are both false, and passes over column 3 and all after it.
      T sum = unit ? x[i] : T{};
      for (int j = 0; j < n; ++j)
        if (i == j ? !unit : upper == (i < j)) sum = sum + product(values[i * n + j] = random.whole_value<T>(), x[j]);
      expected[i] = product(alpha, sum);
    }
    auto multiply = find_kernel<kernel>(std::string("qbr_spblas_avx2_") + letter<T> + "csr0nt" + form + "c__mvout_par");
    multiply(&first, &n, &n, &n, &alpha, values, columns.data(), start.data(), end.data(), x, y, &beta);
    EXPECT_SAME_VALUES(expected, y) << form;
  }
}

}  // namespace
}  // namespace qbr::test
