// Every product and merge on small whole numbers, in two parts, against loops over dense matrices.
#include <algorithm>
#include <random>
#include <vector>

#include "tests/graph/exports.h"

namespace qbr::test {
namespace {

// Rows are handled in two calls, 0 to 20 and 20 to 37, so that a second part with a shifted start
// is tested too.
constexpr int n = 37, half = 20;
enum semiring { plus_times, min_plus, any_times };

// The seed is fixed, but all draws share this generator: another draw anywhere changes the
// matrices that come after it.
std::mt19937 generator(7);
int below(int end) {
  return int(generator() % unsigned(end));
}

// The same random matrix twice: as compressed rows for the kernels, and dense for the loops that
// work out what to expect. Columns ascend within a row, and the entries of row i lie from start[i]
// up to start[i + 1].
template <class R, class C, class V>
struct matrix {
  std::vector<R> start{0};
  std::vector<C> column;
  std::vector<V> value;
  int dense[n][n]{};
  // Stored entries may be zero, so dense alone cannot tell them from places without an entry.
  bool has[n][n]{};

  explicit matrix(int percent) {
    for (int i = 0; i < n; ++i) {
      // Out of seven rows one is empty, one nearly empty and one full. The others are filled by
      // the given percentage.
      const int filled = i % 7 == 3 ? 0 : i % 7 == 4 ? 3 : i % 7 == 5 ? 100 : percent;
      for (int j = 0; j < n; ++j) {
        has[i][j] = below(100) < filled;
        if (has[i][j]) column.push_back(j), value.push_back(V(dense[i][j] = below(4)));
      }
      start.push_back(R(column.size()));
    }
  }
  // Null stands for a matrix without values. Otherwise the pointer is moved to the row's first
  // value, to go with a column pointer moved by the same start[row].
  const V* values(bool wanted, int row = 0) const { return wanted ? value.data() + start[row] : nullptr; }
};

// Compares as a whole and prints both lists on failure, along with the name of the kernel, since
// many kernels run in one test.
template <class T>
void expect_equal(const std::string& name, const std::vector<T>& expected, const std::vector<T>& actual) {
  EXPECT_TRUE(expected == actual) << name << ": " << testing::PrintToString(actual) << " in place of "
                                  << testing::PrintToString(expected);
}

// Holds the operands for one choice of types. Each method below runs one family of kernels on them
// and repeats the work with dense loops.
template <class R, class C, class V>
struct products {
  matrix<R, C, V> a{30}, b{20};
  std::vector<V> x;
  // The numbers of x once more as int, so that the expected results do not depend on arithmetic in
  // V.
  int whole_x[n];

  products() {
    for (int& v : whole_x) x.push_back(V(v = below(4)));
  }

  // Without values an element counts as what leaves the factor alone: 0 where elements are added,
  // 1 where they are multiplied. Element 3 and factor 2 make 5 or 6 with values, and 2 in both
  // cases without.
  int combine(semiring s, bool values, int element, int factor) const {
    return s == min_plus ? (values ? element : 0) + factor : (values ? element : 1) * factor;
  }

  template <class T>
  void times_vector(const std::string& name, semiring s, bool values, bool join) {
    // The old y is 2 everywhere. Without join it must vanish even in empty rows; with join it
    // takes part in the result.
    std::vector<T> y(n, T(2)), expected(n);
    for (int i = 0; i < n; ++i) {
      // What an empty row yields: INT32_MAX where the least is sought, otherwise 0.
      int64_t result = s == min_plus ? INT32_MAX : 0;
      bool first = true;
      for (int j = 0; j < n; ++j) {
        if (!a.has[i][j]) continue;
        const int64_t term = combine(s, values, a.dense[i][j], whole_x[j]);
        // For any_times the first term of a row is kept. It may be zero, so a flag and not the
        // result tells whether one has been found.
        result = s == plus_times ? result + term : s == min_plus ? std::min(result, term) : first ? term : result;
        first = false;
      }
      if (join) result = s == min_plus ? std::min<int64_t>(result, 2) : result + 2;
      expected[i] = T(result);
    }
    // The kernel finds its first row at the front of y, values, starts and columns, so these are
    // moved to the row `from`. x is indexed by column and stays whole.
    for (int from : {0, half})
      kernel<int, R, C, V>(name)(i64(from), i64(from ? n : half), y.data() + from, +x.data(), a.values(values, from),
                                 a.start.data() + from, a.column.data() + a.start[from]);
    expect_equal(name, expected, y);
  }

  // The matrix is stored by columns.
  template <class T>
  void times_vector_by_columns(const std::string& name, semiring s, bool values) {
    // Here terms join what y already holds, so the expected numbers start as a copy of it.
    std::vector<T> y(n, T(2)), expected = y;
    for (int i = 0; i < n; ++i)
      for (int j = 0; j < n; ++j) {
        if (!a.has[i][j]) continue;
        const T term = T(combine(s, values, a.dense[i][j], whole_x[i]));
        // For any_times the last term wins, unlike in the products by rows.
        expected[j] = s == plus_times ? T(expected[j] + term) : s == min_plus ? std::min(expected[j], term) : term;
      }
    // Now i belongs to x, which is moved along with the starts. y stays whole, because a column
    // can reach any result, and the second call goes on with the y of the first.
    for (int from : {0, half})
      kernel<int, R, C, V>(name)(i64(from), i64(from ? n : half), y.data(), x.data() + from, a.values(values, from),
                                 a.start.data() + from, a.column.data() + a.start[from]);
    expect_equal(name, expected, y);
  }

  // Entries at the places of a mask, each a row of a times a row of b.
  template <class T>
  void masked(const std::string& name, const matrix<R, C, V>& mask, bool mask_counts, bool with_a, bool with_b,
              auto call) {
    // With drop, an entry for which no two elements met has its column complemented and is
    // counted. Without it the columns stay as they are and the count is 0.
    for (bool drop : {false, true}) {
      std::vector<C> columns = mask.column, expected_columns;
      std::vector<T> values, expected;
      int64_t dropped = 0;
      for (int i = 0; i < n; ++i)
        for (int j = 0; j < n; ++j) {
          if (!mask.has[i][j]) continue;
          // The array goes in with the values of the mask, 0 to 2, and comes out with the results.
          values.push_back(T(below(3)));
          // Stored zeros can meet and make a sum of 0; such an entry is not dropped. Hence the
          // flag beside the sum.
          bool met = false;
          T sum = 0;
          for (int k = 0; k < n; ++k)
            if (a.has[i][k] && b.has[j][k])
              met = true, sum += T((with_a ? a.dense[i][k] : 1) * (with_b ? b.dense[j][k] : 1));
          // A zero in the mask rules the entry out, but only when dropping is asked for and the
          // mask's values count.
          if (drop && mask_counts && values.back() == 0) sum = 0, met = false;
          expected.push_back(sum);
          // The complement is negative even for column 0, which becomes -1, and complementing
          // again gives the column back.
          expected_columns.push_back(drop && !met ? ~C(j) : C(j));
          dropped += drop && !met;
        }
      int64_t counted = 0;
      for (int from : {0, half}) counted += int64_t(call(from, from ? n : half, columns.data(), values.data(), drop));
      expect_equal(name, expected, values);
      expect_equal(name, expected_columns, columns);
      EXPECT_EQ(dropped, counted) << name;
    }
  }
  template <class T>
  void masked_by_pattern(const std::string& name, bool values, bool mask_counts) {
    masked<T>(name, a, mask_counts, values, values, [&](int from, int to, C* columns, T* results, bool drop) {
      // The matrices are passed whole with true row numbers, but the output begins at the first
      // entry of the range, hence the shift by a.start[from].
      const int skipped = int(a.start[from]);
      return kernel<uint64_t, R, C, V>(name)(C(from), C(to), +a.start.data(), +a.column.data(), a.values(values),
                                             +b.start.data(), +b.column.data(), b.values(values), columns + skipped,
                                             results + skipped, i32(drop));
    });
    const R* const no_starts = nullptr;
    const C* const no_columns = nullptr;
    const V* const no_values = nullptr;
    // A range that ends before it begins must touch none of the null pointers and report nothing
    // dropped.
    EXPECT_EQ(0u, (kernel<uint64_t, R, C, V>(name)(C(5), C(3), no_starts, no_columns, no_values, no_starts, no_columns,
                                                   no_values, (C*)nullptr, (T*)nullptr, i32(1))));
  }
  template <class T>
  void masked_by_another(const std::string& name) {
    const matrix<R, C, V> mask(40);
    for (int options = 0; options < 8; ++options) {
      // Each bit switches one set of values. Option 5, for example, uses those of the mask and of
      // b, but not those of a.
      const bool mask_counts = options & 1, with_a = options & 2, with_b = options & 4;
      masked<T>(name, mask, mask_counts, with_a, with_b, [&](int from, int to, C* columns, T* results, bool drop) {
        // In contrast to the kernels that have a as their mask, the output is not shifted here:
        // the mask's starts lead to the right place.
        return kernel<uint64_t, R, C, V>(name)(i64(from), i64(to), i32(mask_counts), +a.start.data(), +a.column.data(),
                                               a.values(with_a), +b.start.data(), +b.column.data(), b.values(with_b),
                                               +mask.start.data(), columns, results, i32(drop));
      });
    }
  }

  // What two elements make: with neither, one.
  template <class T>
  void by_rows(const std::string& name, bool with_a, bool with_b, bool counts_once) {
    std::vector<R> start(n + 1);
    std::vector<i64> marks(n, 0);
    // The first phase leaves the number of entries of row i in start[i + 1], and the sums below
    // turn these into starts: 2, 0, 3 become 0, 2, 2, 5. The second phase needs them complete, so
    // both halves are counted first.
    for (int from : {0, half})
      kernel<int, R, C, V>("mxm_gus_phase1")(i64(from), i64(from ? n : half), +a.start.data(), +a.column.data(),
                                             +b.start.data(), +b.column.data(), start.data(), marks.data());
    for (int i = 0; i < n; ++i) start[i + 1] += start[i];
    // There is no room to spare: a count that is too small would let the second phase write past
    // the end.
    std::vector<C> columns(start[n]), expected_columns;
    std::vector<T> values(columns.size()), expected;
    for (int i = 0; i < n; ++i)
      for (int j = 0; j < n; ++j) {
        bool met = false;
        T sum = 0;
        for (int k = 0; k < n; ++k) {
          if (!a.has[i][k] || !b.has[k][j]) continue;
          const T term = T((with_a ? a.dense[i][k] : 1) * (with_b ? b.dense[k][j] : 1));
          // Where a place counts once, the term replaces the sum. With neither value used it is 1,
          // however many pairs meet.
          sum = counts_once ? term : T(sum + term);
          met = true;
        }
        if (met) expected_columns.push_back(C(j)), expected.push_back(sum);
      }
    // The marks are handed on as the first phase left them, with n + 1, a number beyond all rows,
    // as the last argument. Values are passed even to kernels that do not use them.
    for (int from : {0, half})
      kernel<int, R, C, V>(name)(i64(from), i64(from ? n : half), +a.start.data(), +a.column.data(), a.values(true),
                                 +b.start.data(), +b.column.data(), b.values(true), +start.data(), columns.data(),
                                 values.data(), marks.data(), i64(n + 1));
    expect_equal(name, expected_columns, columns);
    expect_equal(name, expected, values);
  }

  void merged(const std::string& name, semiring s) {
    constexpr bool bytes = sizeof(V) == 1;
    for (int parts : {1, 2, 6, 8, 9, 17, 40}) {
      std::vector<V> partial(parts * n), y(n), expected(n);
      // Two out of three numbers are 1 for min_plus and 0 otherwise, so that any_times often has
      // parts to pass over.
      for (V& v : partial) v = V(below(3) ? s == min_plus : below(4));
      for (int i = 0; i < n; ++i) {
        V& e = expected[i] = y[i] = V(below(4));
        for (int p = 0; p < parts; ++p) {
          const V v = partial[p * n + i];
          // For any_times the last part that is not zero wins, and y stays if there is none: 2
          // with the parts 0, 3, 0 becomes 3.
          e = s == plus_times ? V(e + v) : s == min_plus ? std::min(e, v) : v != 0 ? v : e;
        }
        // Sums and minima of bytes come out as 0 or 1. The expected sum is at most 40 * 3 + 3 =
        // 123, so it cannot wrap to 0 in a byte before this.
        if (bytes && s != any_times) e = e != 0;
      }
      // Part p begins at p * n. Neither pointer is moved for the second range, as the kernel
      // counts from the front of each part.
      for (int from : {0, 5})
        kernel<int, R, C, V>(name)(i64(from), i64(from ? n : 5), i64(n), i32(parts), +partial.data(), y.data());
      expect_equal(name, expected, y);
    }
  }

  void check_all() {
    const struct {
      const char* name;
      semiring s;
    } rings[] = {{"plus_times", plus_times}, {"min_plus", min_plus}, {"any_times", any_times}};
    for (auto [name, s] : rings)
      for (bool values : {true, false}) {
        const std::string ring = name, suffix = values ? "" : "_nomatval";
        times_vector<i32>("mxv_" + ring + "_i32" + suffix, s, values, false);
        times_vector_by_columns<i32>("mxv_csc_" + ring + "_i32" + suffix, s, values);
        // min_plus is tested on i32 only, and it alone has the form that joins y by the minimum.
        if (s == min_plus) {
          times_vector<i32>("mxv_min_plus_i32" + suffix + "_min", s, values, true);
          continue;
        }
        times_vector<fp32>("mxv_" + ring + "_fp32" + suffix, s, values, false);
        times_vector_by_columns<fp32>("mxv_csc_" + ring + "_fp32" + suffix, s, values);
        if (s == plus_times) times_vector<fp32>("mxv_plus_times_fp32" + suffix + "_plus", s, values, true);
      }
    for (bool values : {true, false})
      for (bool mask : {true, false}) {
        const std::string suffix = std::string(values ? "" : "_nomatval") + (mask ? "" : "_nomaskval");
        masked_by_pattern<i32>("mxm_dot_aliased_phase2_plus_times_i32" + suffix, values, mask);
        masked_by_pattern<i64>("mxm_dot_aliased_phase2_plus_times_i64" + suffix, values, mask);
      }
    masked_by_another<fp32>("mxm_dot_fallback_phase2_plus_times_fp32");
    masked_by_another<i32>("mxm_dot_fallback_phase2_plus_times_i32");
    masked_by_another<i64>("mxm_dot_fallback_phase2_plus_times_i64");
    by_rows<bl>("mxm_gus_phase2_any_pair_bl", false, false, true);
    by_rows<fp32>("mxm_gus_phase2_plus_first_fp32", true, false, false);
    by_rows<fp32>("mxm_gus_phase2_plus_second_fp32", false, true, false);
    by_rows<fp32>("mxm_gus_phase2_plus_times_fp32", true, true, false);
    by_rows<i32>("mxm_gus_phase2_plus_times_i32", true, true, false);
    by_rows<i64>("mxm_gus_phase2_plus_times_i64", true, true, false);
    merged("merge_plus", plus_times);
    merged("merge_min", min_plus);
    merged("merge_any", any_times);
  }
};

// A row adds at most 37 products of at most 3 * 3, so 333 is the largest sum and exact in fp32
// too. The order of additions therefore cannot show.
TEST(graph_products, are_exact_on_whole_numbers) {
  for_each_type([]<class R, class C, class V>() { products<R, C, V>().check_all(); });
}

TEST(graph_products, wrap_whole_numbers) {
  using list = std::vector<i32>;
  list sums(9, INT32_MAX);
  kernel<int, i32, i32, i32>("merge_plus")(i64(0), i64(9), i64(9), i32(1), +list(9, 1).data(), sums.data());
  EXPECT_EQ(sums, list(9, INT32_MIN));
  // Each product is 65537 * 65536 = 2^32 + 65536 and must wrap to 65536 before it becomes a float,
  // so nine of them make 9 << 16.
  const list start{0, 9}, columns(9, 0), values(9, 1 << 16), x{(1 << 16) + 1};
  fp32 y = -1;
  kernel<int, i32, i32, i32>("mxv_plus_times_fp32")(i64(0), i64(1), &y, +x.data(), +values.data(), +start.data(),
                                                    +columns.data());
  EXPECT_EQ(y, 9 << 16);
}

}  // namespace
}  // namespace qbr::test
