/*
 * Multiplies by a triangular matrix and solves with it, the matrix lying once as a band and once
 * as a packed triangle. The first test fills a triangle in full storage, takes op(A) * x from
 * plain loops and runs product and solve in turn on one vector, so that a solve has to undo the
 * product before it. The second calls the level2 functions directly, with an x that holds a zero.
 */
#include "blas/level2/band_columns.h"
#include "blas/level2/level2.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/level2/storages.h"
#include "tests/blas/level2/triangles.h"

namespace qbr::test {
namespace {

using level2::narrow;

QBR_BY_ELEMENT(tbmv, qbr_blas_avx2_, tbmv)
QBR_BY_ELEMENT(tbsv, qbr_blas_avx2_, tbsv)
QBR_BY_ELEMENT(tpmv, qbr_blas_avx2_, tpmv)
QBR_BY_ELEMENT(tpsv, qbr_blas_avx2_, tpsv)

template <class T>
class StoredTriangles : public testing::Test {};
TYPED_TEST_SUITE(StoredTriangles, element_types);

TYPED_TEST(StoredTriangles, exact_on_whole_numbers) {
  using T = TypeParam;
  constexpr struct {
    int n, width;
  } sizes[] = {{0, 0},           {1, 0},   {3, 1},   {5, 9},   {9, 4},   {17, 3},  {17, 16}, {40, 1},
               {51, narrow - 1}, {40, 17}, {41, 25}, {77, 38}, {128, 5}, {400, 3}, {500, 5}, {901, 5}};
  for_each_triangle([&](triangle_kind kind) {
    bool upper = kind.u == triangle::upper;
    const char *uplo = kind.uplo(), *trans = kind.trans(), *diag = kind.diag();
    for (auto [n, width] : sizes) {
      if (n > 128 && kind.step != 1 + n % 2) continue;  // one step for each order, to save time
      random_values random;
      // Elements outside the band are zero, so the full triangle, its band and its packed form are
      // one matrix. A zero on the diagonal becomes 2, for the solves divide by it.
      test_triangle<T> a(kind, n, [&, width = width](int i, int j) {
        T v = random.whole_value<T>();
        return std::abs(i - j) > width ? T{} : i == j && is_zero(v) ? element<T>(2) : v;
      });
      test_vector<T> x(n, kind.step, random);
      for (int i = 0; i < n; ++i) x.elements[i] = random.whole_value<T>();
      test_vector<T> product = x, result = x;
      a.multiply(x, product);
      auto expect = [&, n = n, width = width](const test_vector<T>& expected, const char* name) {
        EXPECT_TRUE(compare_values(expected.memory, result.memory))
            << name << ", " << kind << ", n " << n << ", width " << width;
      };
      // The main diagonal lies in row `width` of an upper band and in row 0 of a lower one.
      test_matrix<T> band = band_of(a.stored, upper ? 0 : width, upper ? width : 0);
      tbmv<T>(uplo, trans, diag, &n, &width, band.data(), &band.ld, result.memory, &kind.step);
      expect(product, "tbmv");
      // `result` still holds the product, which is the right side whose solution is x.
      tbsv<T>(uplo, trans, diag, &n, &width, band.data(), &band.ld, result.memory, &kind.step);
      expect(x, "tbsv");
      guarded<T> triangle = packed(kind.u, a.stored);
      tpmv<T>(uplo, trans, diag, &n, triangle, result.memory, &kind.step);
      expect(product, "tpmv");
      tpsv<T>(uplo, trans, diag, &n, triangle, result.memory, &kind.step);
      expect(x, "tpsv");
    }
  });
}

TYPED_TEST(StoredTriangles, zeros_leave_out_no_column) {
  using T = TypeParam;
  const T one = element<T>(1), infinite = element<T>(std::numeric_limits<real_of<T>>::infinity());
  // Both are the matrix with rows (1, infinity) and (0, 1). With x = (1, 0) the product's first
  // element is 1 + infinity * 0 and the solution's is 1 - infinity * 0, both NaN. Skipping the
  // column because its x is zero would leave 1.
  const T band[] = {unread<T>(), one, infinite, one}, packed[] = {one, infinite, one};
  T vectors[4][2];
  for (auto& x : vectors) x[0] = one, x[1] = T{};
  level2::tbmv(triangle::upper, view::n, false, 2, 1, band, 2, strided(vectors[0], 1));
  level2::tbsv(triangle::upper, view::n, false, 2, 1, band, 2, strided(vectors[1], 1));
  level2::tpmv(triangle::upper, view::n, false, 2, packed, strided(vectors[2], 1));
  level2::tpsv(triangle::upper, view::n, false, 2, packed, strided(vectors[3], 1));
  for (auto& x : vectors) {
    real_of<T> re;
    std::memcpy(&re, x, sizeof re);
    EXPECT_TRUE(std::isnan(re)) << "vector " << &x - vectors;
  }
}

}  // namespace
}  // namespace qbr::test
