// The sweeps of the LU smoother. What they leave is chosen, in whole numbers, and what they start from follows from it.
#include <gtest/gtest.h>

#include <algorithm>

#include "frame/public.h"
#include "frame/records/block_solve.h"
#include "frame/records/sparse.h"
#include "qbr/kernels/blas.h"
#include "qbr/kernels/sparse.h"
#include "tests/sparse/bsr/block_matrix.h"
#include "tests/sparse/bsr/exports.h"
#include "tests/support/core_replacement.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

// Called without its module, so that its memory can fail.
QBR_BY_ELEMENT(sweep_up, qbr_sparse_, _bsr_ng_lu_smoother_upper_solve_def_i4_avx2)

QBR_BY_REAL(create_product, qbr_blas_avx2_qbr_jit_create_, gemm)

using vector = std::vector<number>;

// Adds into its own copy of x, so the caller's vector stays as it was. The loop runs over x alone:
// y must be at least as long.
vector operator+(vector x, const vector& y) {
  for (size_t i = 0; i < x.size(); ++i) x[i] += y[i];
  return x;
}
// Only for square matrices, as columns are counted by the number of rows.
vector operator*(const plain_matrix& a, const vector& x) {
  vector y(a.size());
  for (size_t r = 0; r < a.size(); ++r)
    for (size_t c = 0; c < a.size(); ++c) y[r] += a[r][c] * x[c];
  return y;
}
// Results are compared for equality, so this conversion and the one back must not round; the tests
// feed them whole numbers.
template <class T>
guarded<T> as_array(const vector& x) {
  guarded<T> v(x.size());
  std::transform(x.begin(), x.end(), v.begin(), narrow<T>);
  return v;
}
template <class T>
vector as_numbers(const guarded<T>& x) {
  vector v(x.size());
  std::transform(x.begin(), x.end(), v.begin(), widen<T>);
  return v;
}

// A matrix of which `width` block columns count, and blocks that stand for the inverses of those on its diagonal.
template <class T>
struct smoothed_matrix {
  static constexpr int rows = 5;
  int b, width;
  block_matrix<T> a;
  plain_matrix inverse;
  guarded<T> d;

  // The inverses lie in d one after another, each by rows: for b = 2, r = 3 and c = 1 the number
  // goes to d[7] and to inverse[3][3]. They are random and unrelated to the diagonal blocks in a,
  // which a sweep must not touch.
  smoothed_matrix(random_numbers<T>& random, int b, int base, int width)
      : b(b),
        width(width),
        a(random_blocks<T>(random, b, rows, base, false, base, false)),
        inverse(rows * b, vector(rows * b)),
        d(rows * b * b) {
    for (int r = 0; r < rows * b; ++r)
      for (int c = 0; c < b; ++c) inverse[r][r / b * b + c] = widen(d[r * b + c] = random.whole());
  }
  // The diagonal block itself never counts. The width limits the upper part alone: with width 4,
  // column 4 is passed over and row 3 has nothing left.
  bool counts(bool up, int i, int j) const { return up ? j > i && j < width : j < i; }
  plain_matrix part(bool up) const {
    return kept(a.stored(), [=, this](int r, int c) { return counts(up, r / b, c / b); });
  }

  // down(first, last, r, y) and up(first, last, y, x) sweep over block rows first .. last - 1. The first one may leave
  // products with the inverses to its caller.
  template <class Down, class Up>
  void expect(random_numbers<T>& random, Down down, Up up, bool divides = true) const {
    auto whole_numbers = [&] {
      vector v(rows * b);
      for (number& x : v) x = widen(random.whole());
      return v;
    };
    // Two calls split at cut show that the second goes on from what the first one left. If first
    // and cut are both 1, the first range is empty. y is compared in full, so a sweep from row 1
    // has to leave row 0 solved too.
    const int first = random.between(0, 1), cut = random.between(1, rows - 1);  // row 0 is found in any case
    // Worked backwards: a row takes the products of its lower blocks with y off r, then y is the
    // inverse times what remains. So r starts at rest + lower * solved and must end at rest.
    const vector rest = whole_numbers(), solved = inverse * rest;
    const guarded<T> r = as_array<T>(rest + part(false) * solved),
                     y = divides ? guarded<T>(rows * b) : as_array<T>(solved);
    EXPECT_EQ(0, down(first, cut, +r, +y));
    EXPECT_EQ(0, down(cut, rows, +r, +y));
    EXPECT_EQ(rest, as_numbers(r)) << "size " << b;
    EXPECT_EQ(solved, as_numbers(y)) << "size " << b;

    // This writes through d although expect is const, so a smoothed_matrix serves for one call:
    // another sweep down would read the spoilt inverse.
    std::fill(d.end() - b * b, d.end(), unread<T>());  // the last row has no blocks beyond the diagonal
    const vector found = whole_numbers(), old = whole_numbers();
    // Upwards the inverse applies to the products only: z loses inverse * (upper * z), and x gains
    // what remains. x starts from old numbers to show that it is added to, not overwritten.
    const guarded<T> z = as_array<T>(found + inverse * (part(true) * found)), x = as_array<T>(old);
    // The later rows come first, since the rows before cut need their final z.
    EXPECT_EQ(0, up(cut, rows, +z, +x));
    EXPECT_EQ(0, up(0, cut, +z, +x));
    EXPECT_EQ(found, as_numbers(z)) << "size " << b;
    EXPECT_EQ(old + found, as_numbers(x)) << "size " << b;
  }
};

// The blocks that count, in the order of a sweep; those of row i begin at place[i].
template <class T>
struct packed_blocks {
  // counts and place go by row number, but columns and values lie in the order of the sweep. place
  // counts blocks, not elements.
  std::vector<int> counts, columns, place;
  std::vector<T> values;

  packed_blocks(const smoothed_matrix<T>& m, bool up) : counts(m.rows), place(m.rows) {
    const block_matrix<T>& a = m.a;
    const int elements = m.b * m.b;
    for (int k = 0; k < m.rows; ++k) {
      const int i = up ? m.rows - 1 - k : k;
      // Taken before the row adds its blocks. Upwards row 4 comes first and has none, so place[4]
      // and place[3] are both 0.
      place[i] = int(columns.size());
      for (int p = a.starts[i] - a.base; p < a.starts[i + 1] - a.base; ++p)
        if (m.counts(up, i, a.columns[p] - a.base)) {
          columns.push_back(a.columns[p]);
          values.insert(values.end(), a.values + p * elements, a.values + (p + 1) * elements);
        }
      counts[i] = int(columns.size()) - place[i];
    }
  }
};

template <class T>
class BlockSmoothers : public testing::Test {
 protected:
  random_numbers<T> random{std::mt19937(3)};
};
TYPED_TEST_SUITE(BlockSmoothers, element_types);

constexpr int sizes[] = {1, 2, 3, 4, 5, 6, 7, 8, 9, 13, 33};

TYPED_TEST(BlockSmoothers, sweep_over_stored_blocks) {
  using T = TypeParam;
  for (int b : sizes)
    for (int round = 0; round < 4; ++round) {
      // Rounds 0 to 3 have base 0, 1, 0, 1 and width 5, 5, 4, 4.
      const smoothed_matrix<T> m(this->random, b, round & 1, round < 2 ? 5 : 4);
      const block_matrix<T>& a = m.a;
      m.expect(
          this->random,
          [&](int first, int last, T* r, T* y) {
            return call<T>("sparse_?_bsr_ng_lu_smoother_lower_solve_def_i4_avx2", first, last, +m.d, b, 0, +a.values,
                           a.starts.data(), +a.columns, r, y);
          },
          [&](int first, int last, T* y, T* x) {
            return call<T>("sparse_?_bsr_ng_lu_smoother_upper_solve_def_i4_avx2", first, last, m.width, +m.d, b, 0,
                           +a.values, a.starts.data(), +a.columns, y, x);
          });
    }
  T y{};
  const int start = 0;
  // There is no row to sweep, yet a block size of 65536, whose square is 2^32, has to be refused.
  // Memory is made to fail only after this call.
  EXPECT_EQ(sparse::no_memory, sweep_up<T>(0, 0, 0, &y, 1 << 16, 0, &y, &start, &start, &y, &y));
  failing_memory memory(1);
  EXPECT_EQ(sparse::no_memory, sweep_up<T>(0, 1, 1, &y, 1, 0, &y, &start, &start, &y, &y));
}

TYPED_TEST(BlockSmoothers, sweep_over_packed_blocks) {
  using T = TypeParam;
  for (int b : sizes)
    for (int base : {0, 1}) {
      const smoothed_matrix<T> m(this->random, b, base, 5);
      const packed_blocks<T> below(m, false), above(m, true);
      const guarded<T> work(is_complex<T> ? b : 2 * b, T{});
      bsr::solve_record<T> prepared{};
      // values and columns are passed from the blocks of row i on, the first row of the sweep, but
      // counts from row 0.
      auto sweep = [&](const char* kernel, int first, int last, const packed_blocks<T>& p, int i, auto... vectors) {
        const T* const values = p.values.data() + p.place[i] * b * b;
        const int *const counts = p.counts.data(), *const columns = p.columns.data() + p.place[i];
        if constexpr (is_complex<T>)
          return call<T>(kernel, first, last, +m.d, b, 0, base, values, counts, columns, vectors...);
        else return call<T>(kernel, first, last, +m.d, b, 0, base, values, counts, columns, vectors..., &prepared);
      };
      auto down = [&](int first, int last, T* r, T* y) {
        return sweep("sparse_?_bsr_ng_fused_lower_solve_i4_avx2", first, last, below, first, r, y);
      };
      auto up = [&](int first, int last, T* y, T* x) {
        return sweep("sparse_?_bsr_ng_fused_upper_solve_i4_avx2", first, last, above, last - 1, y, x, +work);
      };
      // Complex kernels leave y to the caller, so it starts as solved and the sweep down only has
      // to bring r to rest.
      if constexpr (is_complex<T>) m.expect(this->random, down, up, false);
      else {
        // prepared has no product yet. That has to be noticed before the null vectors are read.
        EXPECT_EQ(sparse::broken_handle, down(0, 5, nullptr, nullptr));
        EXPECT_EQ(sparse::broken_handle, up(0, 5, nullptr, nullptr));
        const int column = 1;
        const T one = 1, zero = 0;
        void* product;  // of a block by rows with a vector
        // The product takes matrices by columns, so a block by rows goes in as a transposed one.
        // The factor zero makes it overwrite its result.
        ASSERT_EQ(0, create_product<T>(&product, "T", "N", &b, &column, &b, &one, &b, &b, &zero, &b));
        // The lambdas hold prepared by reference, so they see the product from here on; it has to
        // live until expect returns.
        prepared.product = product;
        m.expect(this->random, down, up);
        qbr_blas_avx2_qbr_jit_destroy(product);
      }
    }
}

}  // namespace
}  // namespace qbr::test
