// The order of the additions in kernels on compressed rows, and which factor a complex product splits.
#include "frame/public.h"
#include "qbr/kernels/sparse.h"
#include "tests/sparse/matrices.h"

namespace qbr::test {
namespace {

using namespace sparse;

// Rows that don't fill a slice have four vectors of sums, and what lies in one lane beside a large term is lost.
TEST(sparse_row_orders, dot_products_of_short_slices) {
  // Both triangles are empty, so y is the diagonal and dot the sum of its 16 terms, 14 of them
  // ones. A 1 added to 2^60 is lost. Adding in order would leave 7, the ones behind row 8; 12
  // means that only two were lost.
  const int n = 16, bounds[] = {0, n}, first = 0, threads[] = {0, 1}, start[] = {0, 0};
  std::vector<double> x(n, 1), diagonal = x, y(n);
  diagonal[0] = 0x1p60, diagonal[8] = -0x1p60;
  triangle_data data{};
  data.height = 40;
  // The fields aren't const but the arrays are, so the kernel may only read through them.
  data.block_start = const_cast<int*>(bounds);
  data.thread_blocks = const_cast<int*>(threads);
  data.block_order = data.thread_slices = const_cast<int*>(&first);
  data.below.start = data.above.start = const_cast<int*>(start);
  row_data rows{};
  rows.diagonal = diagonal.data();
  double dot = 0;
  qbr_sparse_d_dotmv_symgs_ker_i4_avx2(&rows, &data, general, 0, 0, x.data(), y.data(), 0, &dot);
  EXPECT_EQ(12, dot);
}

TEST(sparse_row_orders, products_by_diagonals_are_rounded_with_the_old_vector) {
  // The exact product (1 + e)(1 + e) is 1 + 2e + e^2. Rounded by itself it loses e^2 and the
  // result is 0; e^2 remains only if y is taken off in the same rounding.
  const int start[] = {0, 1}, column = 0;
  const double e = std::numeric_limits<double>::epsilon(), value[8] = {1 + e}, x = 1;
  double y = 1 + 2 * e;
  qbr_sparse_d_dia_mv_ker_i4_avx2(0, 1, 1, start, &column, value, 1 + e, -1, &x, &y);
  EXPECT_EQ(e * e, y);
}

TEST(sparse_row_orders, rows_of_short_slices_are_solved_in_lanes) {
  // Rows 0 to 3 have no entries, so x is 1 there, and row 4 takes 2^60, 1, -2^60 and 1 off 0. One
  // after another that gives -1, as the first 1 is lost; -2 needs the large terms to cancel apart
  // from the ones.
  const int none = 0, start[] = {0, 0, 0, 0, 0, 4}, column[] = {0, 1, 2, 3};
  const complex<float> value[] = {{0x1p60f, 0}, {1, 0}, {-0x1p60f, 0}, {1, 0}},
                       b[] = {{1, 0}, {1, 0}, {1, 0}, {1, 0}, {}};
  complex<float> x[5]{};
  qbr_sparse_c_sv_fwd_ker_u_i4_avx2(8, 1, 5, &none, value, &none, &none, 0, start, column, value, b, x, x);
  EXPECT_EQ(-2, x[4].re);
}

// Imaginary parts tell which factor was split.
TEST(sparse_row_orders, factors_of_complex_products) {
  // The imaginary part of v * t is (1 + e)(-1 - 2e) + (1 + e), exactly -2e - 2e^2, which is
  // second. If the left product is rounded by itself, to -1 - 3e, the sum is -2e, which is first.
  const float e = std::numeric_limits<float>::epsilon(), first = -2 * e, second = first * (1 + e);
  const complex<float> v{1 + e, 1}, t{1 + e, -1 - 2 * e}, values[] = {v, v, v, v, v}, b[] = {t, {}};
  const int none = 0, start[] = {0, 5}, inside[] = {0, 0, 1}, column[] = {0, 1, 2, 3, 4};
  complex<float> y[5]{}, x[2]{};
  qbr_sparse_c_csr_ng_t_mv_ker_i4_avx2(1, 5, 0, {}, {1, 0}, y, &t, values, start, column);
  // Both get the same product v * t, so only the place in the row decides which factor is split.
  EXPECT_EQ(first, y[3].im);
  EXPECT_EQ(second, y[4].im);
  // Row 0 has no entries here, so x[0] is t and x[1] is 0 - v * t, hence the sign below.
  qbr_sparse_c_sv_fwd_ker_u_i4_avx2(2, 1, 0, &none, values, start, &none, 0, inside, column, values, b, x, x);
  EXPECT_EQ(-second, x[1].im);

  // v split gives the second, t split the first.
  const complex<float> one{1, 0}, ones[] = {one, one, one, one, one, one, one, one}, row[8] = {v}, from[8] = {t};
  const int all = 8, first_column[8]{};
  complex<float> z[8]{};
  // All eight columns are 0 and only row[0] isn't zero, so z[0] receives a single product. The
  // exchange clears it for the next call.
  auto multiply = [&](int operation, int type, complex<float> alpha, const complex<float>* x) {
    qbr_sparse_c_csr_mv_def_ker_i4_avx2(0, 1, 0, &none, &all, first_column, row, alpha, {}, x, z, operation, type,
                                        lower, non_unit);
    return std::exchange(z[0], {}).im;
  };
  EXPECT_EQ(first, multiply(transposed, general, one, from));
  EXPECT_EQ(second, multiply(transposed, triangular, one, from));
  EXPECT_EQ(first, multiply(plain, triangular, one, from));
  // With ones the row gives v, and t comes in as the factor of the whole product.
  EXPECT_EQ(second, multiply(plain, general, t, ones));
  qbr_sparse_c_dia_mv_ker_i4_avx2(0, 1, 1, inside + 1, &none, row, one, {}, from, z);
  EXPECT_EQ(first, z[0].im);
  complex<float> dot{};
  qbr_sparse_c_dotmv_all_ker_i4_avx2(1, 1, 0, &none, row, inside + 1, &none, row, inside, ones, z, from, z + 7, &dot);
  EXPECT_EQ(second, dot.im);
}

TEST(sparse_row_orders, conjugated_diagonals_are_rounded_with_the_old_vector) {
  const int start[] = {0, 1}, column = 0;
  // value * value is 1 + 2^-11 + 2^-24. A float can't hold the last term beside the 1, so a
  // product rounded by itself would leave 0 with y.
  const float value = 1 + 0x1p-12f;
  const complex<float> z_value{value, 0}, one{1, 0};
  float y = -1 - 0x1p-11f;
  complex<float> z{y, 0};
  qbr_sparse_s_csr_mv_def_ker_i4_avx2(0, 1, 0, start, start + 1, &column, &value, 1, 1, &value, &y, conjugated,
                                      diagonal, lower, non_unit);
  qbr_sparse_c_csr_mv_def_ker_i4_avx2(0, 1, 0, start, start + 1, &column, &z_value, one, one, &z_value, &z, conjugated,
                                      diagonal, lower, non_unit);
  EXPECT_EQ(0x1p-24f, y);
  EXPECT_EQ(0x1p-24f, z.re);
}

TEST(sparse_row_orders, parts_of_doubles_in_groups) {
  random_values random(13);
  // Each part repeats one number, so y[0] and y[4] have the same terms and can differ only by the
  // order of adding them.
  double b[9], parts[9][5], old = random.real_value<double>();
  for (int k = 0; k < 9; ++k) std::fill_n(parts[k], 5, b[k] = random.real_value<double>());
  // In a vector and behind it
  auto merged = [&](int count) {
    double y[] = {old, old, old, old, old};
    qbr_sparse_d_csr_mv_merge1_i4_avx2(0, 5, 5, count, parts[0], y);
    return std::pair(y[0], y[4]);
  };
  // The parentheses are what is tested, and regrouping them may change the last bits. With seven
  // or nine parts the vector adds the old value to the last part, the element behind it to b[0].
  const double six = ((old + b[0]) + (b[1] + b[2])) + ((b[3] + b[4]) + b[5]),
               seven = ((old + b[0]) + (b[1] + b[2])) + ((b[3] + b[4]) + (b[5] + b[6]));
  EXPECT_EQ(std::pair(six, six), merged(6));
  EXPECT_EQ(std::pair(((b[0] + b[1]) + (b[2] + b[3])) + ((b[6] + old) + (b[4] + b[5])), seven), merged(7));
  EXPECT_EQ(std::pair((((b[4] + b[5]) + (b[6] + b[7])) + ((b[8] + old) + (b[0] + b[1]))) + (b[2] + b[3]),
                      seven + (b[7] + b[8])),
            merged(9));
}

// What is added to a term that is far larger than the others is lost, until a third one takes that away.
TEST(sparse_row_orders, products_with_dense_blocks) {
  std::vector<double> a(64 * 64, 1), x(64, 1), y(64);
  triangle_data data{};
  data.dense = a.data();
  data.dense_order = 8;
  // Columns 5 and 6 of row 0, as the upper triangle is read by columns. Exactly the row gives 6,
  // from left to right 1.
  a[5 * 8] = 0x1p60, a[6 * 8] = -0x1p60;
  qbr_sparse_d_mv_symgs_ker_1thr_i4_avx2(nullptr, &data, triangular, upper, 0, x.data(), y.data());
  EXPECT_EQ(3, y[0]);
  data.dense_order = 64;
  // Columns 0 and 16 of row 23, as the lower triangle is read by rows. Up to the diagonal there
  // are 22 ones, and 21 means that one was lost; from left to right only 7 would remain.
  a[23 * 64] = 0x1p60, a[23 * 64 + 16] = -0x1p60;
  qbr_sparse_d_mv_symgs_ker_1thr_i4_avx2(nullptr, &data, triangular, lower, 0, x.data(), y.data());
  EXPECT_EQ(21, y[23]);
}

}  // namespace
}  // namespace qbr::test
