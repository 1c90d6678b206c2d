// Solves from a known solution. Diagonal blocks have 8 on their diagonal and small numbers beside it, so that no step
// rounds and no row changes its place.
#include <gtest/gtest.h>

#include "frame/core/lapack.h"
#include "frame/public.h"
#include "frame/records/sparse.h"
#include "qbr/kernels/sparse.h"
#include "tests/sparse/bsr/block_matrix.h"
#include "tests/sparse/bsr/exports.h"
#include "tests/support/core_replacement.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// Called without their module, so that their memory can fail.
QBR_BY_ELEMENT(solve, qbr_sparse_, _bsr_nt_sv_noopt_i4_avx2)
QBR_BY_ELEMENT(solve_diagonal, qbr_sparse_, _bsr_ntd_sm_ker_i4_avx2)

template <class T>
class BlockSolves : public testing::Test {
 protected:
  random_numbers<T> random{std::mt19937(11)};

  // Block row `without` has no diagonal block: its unknowns are only what the other blocks leave.
  block_matrix<T> solvable(int b, int rows, int base, bool by_columns, bool lower_blocks, int without = 2) {
    std::vector<int> starts{base}, columns;
    for (int i = 0; i < rows; ++i) {
      for (int j = 0; j < rows; ++j)
        if (j == i ? i != without : random.between(0, 1)) columns.push_back(j + base);
      starts.push_back(base + int(columns.size()));
    }
    block_matrix<T> a{b,
                      rows,
                      base,
                      by_columns,
                      starts,
                      {starts.begin() + 1, starts.end()},
                      guarded<int>(columns.size()),
                      guarded<T>(columns.size() * b * b)};
    std::copy(columns.begin(), columns.end(), a.columns.begin());
    for (T& v : a.values) v = narrow<T>({double(random.between(-1, 1)), double(random.between(-1, 1))});
    for (int i = 0; i < rows; ++i)
      for (int p = starts[i] - base; p < starts[i + 1] - base; ++p)
        if (columns[p] - base == i)
          for (int r = 0; r < b; ++r)
            for (int c = 0; c < b; ++c) {
              T& v = a.values[size_t(p) * b * b + (by_columns ? c * b + r : r * b + c)];
              if (r == c) v = element<T>(8);
              else if (lower_blocks ? c > r : false) v = T{};
            }
    return a;
  }

  // right = factor * t * solution, where a row without a diagonal block counts as one with the identity.
  guarded<T> right_side(plain_matrix t, const guarded<T>& solution, double factor = 1) {
    guarded<T> right(t.size());
    for (int r = 0; r < int(t.size()); ++r) {
      if (t[r][r] == 0.) t[r][r] = 1;
      number sum = 0;
      for (int c = 0; c < int(t.size()); ++c) sum += t[r][c] * widen(solution[c]);
      right[r] = narrow<T>(factor * sum);
    }
    return right;
  }
  guarded<T> whole_numbers(int n) {
    guarded<T> x(n);
    for (T& v : x) v = random.whole();
    return x;
  }
};
TYPED_TEST_SUITE(BlockSolves, element_types);

// What solves of single block rows find: factors of each diagonal block as it is stored, or of the transposed one.
// Where there is none, they are those of the identity.
template <class T>
struct prepared_rows {
  std::vector<int> diagonals, pivots;
  std::vector<T> reciprocals, factors;
  decltype(by_element<T>(qbr_solve_record_s(), qbr_solve_record_d(), qbr_solve_record_c(),
                         qbr_solve_record_z())) record{};

  prepared_rows(const block_matrix<T>& a, bool turned)
      : pivots(a.rows * a.size), reciprocals(a.rows * a.size, element<T>(0.125)), factors(a.rows * a.size * a.size) {
    const int b = a.size;
    for (int i = 0; i < a.rows; ++i) {
      int p = a.starts[i] - a.base;
      const int end = a.ends[i] - a.base;
      while (p < end && a.columns[p] - a.base < i) ++p;
      diagonals.push_back(p);
      const T* const block = p < end && a.columns[p] - a.base == i ? a.values + p * b * b : nullptr;
      T* const own = &factors[i * b * b];
      for (int r = 0; r < b; ++r)
        for (int c = 0; c < b; ++c) own[r * b + c] = block ? block[turned ? c * b + r : r * b + c] : element<T>(r == c);
      core::factor(b, own, &pivots[i * b]);
    }
    record.reciprocals = reciprocals.data();
    record.factors = factors.data();
    record.pivots = pivots.data();
  }
};

TYPED_TEST(BlockSolves, find_the_solution) {
  using T = TypeParam;
  const int rows = 5;
  for (int b : {1, 2, 3, 4, 5, 6, 7, 8, 11})
    for (int round = 0; round < 4; ++round)
      for (int lower : {0, 1}) {
        const int base = round & 1, layout = round >> 1, n = rows * b;
        const auto a = this->solvable(b, rows, base, layout, true);
        const auto t = kept(a.stored(), [&](int r, int c) { return lower ? c / b <= r / b : c / b >= r / b; });
        const guarded<T> solution = this->whole_numbers(n), right = this->right_side(t, solution, 2), y(n),
                         untouched(n);
        auto run = [&](T* to) {
          return solve<T>(rows, b, layout, element<T>(0.5), a.values, a.columns, a.starts.data(), a.ends.data(), right,
                          to, sparse::non_unit, base, lower ? 'L' : 'U');
        };
        EXPECT_EQ(sparse::success, run(y));
        ASSERT_TRUE(compare_values(solution, y)) << "size " << b << ", round " << round;
        failing_memory memory(1 + (round & 1));
        EXPECT_EQ(sparse::no_memory, run(untouched));
        EXPECT_NE(widen(untouched[0]), widen(untouched[0]));
        EXPECT_EQ(0, memory.held());
      }
}

// For one vector or several: with a triangle of a matrix in rows of blocks, with one of the transposed matrix, of which
// the same arrays hold the columns, and with the diagonal alone.
TYPED_TEST(BlockSolves, classic_sweeps) {
  using T = TypeParam;
  const int none = 0;
  for (int b : {1, 2, 3, 4, 5, 7, 8, 11, 70})
    for (int base : {0, 1})
      for (int width : {1, b > 20 ? 2 : 9})
        for (int stored : {0, 1}) {  // the diagonal, which else is one of ones
          const int rows = b > 20 ? 2 : 5, n = rows * b, ld = (base ? n : width) + 2;
          auto a = this->solvable(b, rows, base, base, false);
          if (!stored)
            for (T& v : a.values)
              if (widen(v) == 8.) v = unread<T>();
          const std::string suffix = base ? "_" : "_cspblas_";
          auto check = [&](const std::string& kernel, plain_matrix t, int vectors, auto... options) {
            for (int r = 0; r < n && !stored; ++r) t[r][r] = 1;
            auto at = [&](int r, int k) { return vectors == 1 ? r : base ? k * ld + r : r * ld + k; };
            guarded<T> x(at(n - 1, vectors - 1) + 1), expected(x.size());
            for (int k = 0; k < vectors; ++k) {
              const guarded<T> solution = this->whole_numbers(n), right = this->right_side(t, solution);
              for (int r = 0; r < n; ++r) expected[at(r, k)] = solution[r], x[at(r, k)] = right[r];
            }
            call<T, void>("spblas_avx2_?" + kernel, &options..., &rows, &width, &b, +a.values, +a.columns,
                          a.starts.data(), a.ends.data(), +x, &ld, &none);
            EXPECT_SAME_VALUES(expected, x) << kernel << ", size " << b << ", " << width << " vectors";
          };
          const plain_matrix s = a.stored();
          for (int lower : {0, 1}) {
            auto on_side = [&](int r, int c) { return r == c ? stored : lower ? c < r : c > r; };
            check("bsr" + suffix + "gauss", kept(s, on_side), width, lower, stored);
            check("bsc" + suffix + "gauss", kept(turned(s), on_side), width, lower, stored);
          }
          if (stored) check("bsr" + suffix + "invdiag", kept(s, [](int r, int c) { return r == c; }), base ? 1 : width);
        }
}

// Each block row by itself, once those are there that it needs.
TYPED_TEST(BlockSolves, find_the_solution_row_by_row) {
  using T = TypeParam;
  constexpr int rows = 5, order[] = {0, 1, 2, 3, 4, 3, 2, 1, 0};  // down, then up
  for (int b : {1, 2, 3, 4, 5, 6, 7, 8, 11})
    for (int round = 0; round < 32; ++round) {
      const int layout = round & 1, turned = round >> 1 & 1, unit = round >> 2 & 1, base = this->random.between(0, 1);
      const bool lower = round & 8;
      const int type =
          round & 16 ? this->random.between(sparse::block_triangular, sparse::block_diagonal) : int(sparse::triangular);
      const int side = type == sparse::triangular ? 1 : b, n = rows * b;
      // Lower rows know only where they start. Where a triangle of numbers lies on the diagonal, it has to be there.
      const auto a = this->solvable(b, rows, base, layout, side == b, lower && side == 1 ? -1 : 2);
      const auto t = kept(a.stored(), [=](int r, int c) {
        const int row = r / side, column = c / side;
        return row == column ? !unit : (column < row) == lower;
      });
      const guarded<T> solution = this->whole_numbers(n), right = this->right_side(t, solution, 2), y(n);
      const prepared_rows<T> prepared(a, turned);
      for (int k = 0; k < rows; ++k)
        call<T>(lower ? "sparse_?_bsr_ntl_sv_ker_i4_avx2" : "sparse_?_bsr_ntu_sv_ker_i4_avx2", unit,
                lower ? k : rows - 1 + k, b, layout, element<T>(0.5), +a.values, +a.columns,
                lower ? a.starts.data() : a.ends.data(), order, prepared.diagonals.data(), +right, +y, base,
                &prepared.record, type, turned);
      ASSERT_TRUE(compare_values(solution, y)) << "size " << b << ", round " << round;
    }
}

TYPED_TEST(BlockSolves, of_diagonal_blocks) {
  using T = TypeParam;
  constexpr int rows = 5, vectors = 3;
  for (int b : {1, 5, 65})
    for (int round = 0; round < 4; ++round) {
      const int layout = round & 1, turned = round >> 1, n = rows * b;
      const auto a = this->solvable(b, rows, 0, layout, true);
      const auto t = kept(a.stored(), [=](int r, int c) { return r / b == c / b; });
      const guarded<T> solution = this->whole_numbers(n), right = this->right_side(t, solution, 2), y(n);
      const prepared_rows<T> prepared(a, turned);
      for (int i = 0; i < rows; ++i)
        call<T>("sparse_?_bsr_ntd_sv_ker_i4_avx2", int(layout == turned ? 'T' : 'N'), i, b, element<T>(0.5), 0, +right,
                +y, &prepared.record);
      ASSERT_TRUE(compare_values(solution, y)) << "size " << b << ", round " << round;
      if (layout == turned) continue;  // several vectors have the blocks as they are
      for (int by_rows : {0, 1}) {
        guarded<T> x(n * vectors), all(n * vectors), expected(n * vectors);
        for (int r = 0; r < n; ++r)
          for (int k = 0; k < vectors; ++k) {
            const int at = by_rows ? r * vectors + k : k * n + r;
            x[at] = scaled(element<T>(k + 1), right[r]);
            expected[at] = scaled(element<T>(k + 1), solution[r]);
          }
        auto solve_row = [&](int i) {
          return solve_diagonal<T>(i, rows, b, by_rows ? sparse::by_rows : sparse::by_columns, vectors, element<T>(0.5),
                                   x, all, &prepared.record);
        };
        const failing_memory memory(1);  // no row needs any
        for (int i = 0; i < rows; ++i) EXPECT_EQ(0, solve_row(i));
        ASSERT_TRUE(compare_values(expected, all)) << "size " << b << ", by rows " << by_rows;
      }
    }
}

// In base 0 a backward sweep over block columns takes the last product off first: 2^24 would swallow the 1.
TEST(block_solves, classic_sweeps_over_block_columns_keep_their_order) {
  using T = complex<float>;
  constexpr int b = 3, m = 2, zero = 0, one = 1, starts[] = {0, 0, 2}, rows[] = {0, 1};
  T values[2 * b * b]{}, x[m * b]{};
  values[0] = {1, 0}, values[b] = {0x1p24f, 0}, values[2 * b] = {-0x1p24f, 0};
  for (int c = 0; c < b; ++c) x[b + c] = {1, 0};
  call<T, void>("spblas_avx2_?bsc_cspblas_gauss", &zero, &zero, &m, &one, &b, values, rows, starts, starts + 1, x,
                &zero, &zero);
  EXPECT_EQ(x[0].re, -1);
}

// The place of the diagonal block is then the end of the last row, and of the arrays.
TEST(block_solves, last_row_without_a_diagonal_block) {
  const guarded<int> columns(1, 0);
  const guarded<double> values(1, 2);
  const int starts[] = {0, 0}, row = 1, diagonals[] = {0, 1};
  const double x[] = {3, 10};
  double y[] = {3, 0};
  const void* const prepared[14]{};
  call<double>("sparse_?_bsr_ntl_sv_ker_i4_avx2", 1, 0, 1, 0, 1.0, +values, +columns, starts, &row, diagonals, x, y, 0,
               prepared, 25, 0);
  EXPECT_EQ(y[1], 4);
}

}  // namespace
}  // namespace qbr::test
