// Complex results to the last bit: which factor of a product is split, which decides that of an imaginary part; and
// that a call for a part of the work leaves what the whole would have left there.
#include <gtest/gtest.h>

#include <cstring>
#include <random>
#include <string>
#include <vector>

#include "simd/complex.h"
#include "tests/support/exports.h"

namespace qbr::test {
namespace {

// v: the stored value, x: the element of the dense operand, in what an entry adds to its own row and, where it acts
// there too or only there, to the row that its column names. A minus stands for nothing.
struct split_case {
  const char *name, *single_precision, *double_precision;
};
// check reads the kernel's properties from fixed positions of the name: 0 is the number at which
// rows and columns start, 1 the operation, 2 the kind of matrix, 3 the triangle, 5 a c where dense
// operands lie by rows, 8 an s for a solve, 9 an m for many columns. A name must therefore keep
// its length and its underscores. The solves in these tables have a u at position 4, as the tested
// matrix has no entry on its diagonal. For 0nslnc__mvout_par, single precision splits v for the
// own row and x for the other, double precision v for both.
constexpr split_case cases[] = {
    {"0ng__c__mvout_par", "x-", "x-"}, {"1sg__f__mvout_par", "x-", "x-"}, {"0tg__c__mvout_par", "-x", "-v"},
    {"1cg__f__mvout_par", "-x", "-v"}, {"0ng__c__mmout_par", "v-", "x-"}, {"0ng__f__mmout_par", "x-", "x-"},
    {"0tg__c__mmout_par", "-x", "-v"}, {"1cg__f__mmout_par", "-x", "-v"}, {"0ntlnc__mmout_par", "x-", "x-"},
    {"0ttlnc__mvout_seq", "-v", "-v"}, {"1ctuuf__mvout_seq", "-x", "-v"}, {"0ttunc__mmout_par", "-x", "-v"},
    {"0nslnc__mvout_par", "vx", "vv"}, {"1nslnf__mvout_par", "vx", "xv"}, {"0nhlnc__mvout_par", "xv", "xv"},
    {"0nhluc__mvout_par", "xx", "xv"}, {"0csunc__mvout_par", "xv", "xv"}, {"0nslnf__mmout_par", "vx", "xv"},
    {"0ntluc__svout_seq", "v-", "v-"}, {"1stluf__svout_seq", "v-", "x-"}, {"0ntuuc__svout_seq", "x-", "x-"},
    {"1ttluf__svout_seq", "-v", "-v"}, {"0ntluc__smout_par", "x-", "x-"}, {"1ttuuf__smout_par", "-x", "-v"},
};
// Close relatives can differ: 0ntlnc__mvout_par splits x and 0ntluc__mvout_par v, so an
// expectation cannot be carried over from one kernel to its neighbour.
constexpr split_case coo_cases[] = {
    {"0ng__c__mvout_par", "x-", "x-"}, {"1sg__f__mvout_par", "x-", "x-"}, {"0ntlnc__mvout_par", "x-", "x-"},
    {"0ntluc__mvout_par", "v-", "v-"}, {"0nslnc__mvout_par", "vv", "vv"}, {"1ssunf__mvout_par", "vv", "vv"},
    {"0nhluc__mvout_par", "vv", "vv"}, {"0nal_c__mvout_par", "vv", "vv"}, {"0ng__c__mmout_par", "v-", "x-"},
    {"1ng__f__mmout_par", "x-", "x-"}, {"0ntluc__mmout_par", "x-", "x-"}, {"1ntluf__mmout_par", "v-", "v-"},
    {"0nslnc__mmout_par", "xx", "vv"}, {"1nslnf__mmout_par", "vv", "vv"}, {"0nhluc__mmout_par", "xv", "xv"},
    {"0nal_c__mmout_par", "xx", "xx"}, {"1nal_f__mmout_par", "vv", "xx"}, {"0ntluc__svout_seq", "x-", "x-"},
    {"1stuuf__smout_par", "x-", "x-"},
};
constexpr split_case dia_cases[] = {
    {"1ng__f__mvout_par", "x-", "x-"}, {"1tg__f__mvout_par", "-x", "-x"}, {"1cg__f__mvout_par", "-x", "-x"},
    {"1ntluf__mvout_par", "x-", "x-"}, {"1nsunf__mvout_par", "xx", "xx"}, {"1nhlnf__mvout_par", "xx", "xx"},
    {"1cal_f__mvout_par", "xx", "xx"}, {"1ng__f__mmout_par", "v-", "x-"}, {"1csluf__mmout_par", "vv", "xx"},
    {"1nal_f__mmout_par", "vv", "xx"}, {"1ntluf__svout_seq", "x-", "x-"}, {"1ntuuf__svout_seq", "v-", "v-"},
    {"1ttluf__svout_seq", "-x", "-x"}, {"1ntuuf__smout_par", "x-", "x-"}, {"1ctluf__smout_par", "-v", "-x"},
};

// A matrix of two rows with one entry v beside the diagonal, times a vector with one element x.
template <class T>
void check(char precision, const std::string& format, const std::string& name, const char* expected) {
  const std::string symbol = std::string("qbr_spblas_avx2_") + precision + format + name;
  SCOPED_TRACE(symbol);
  const auto call = find_kernel<void(...)>(symbol);
  const char operation = name[1], kind = name[2];
  const bool solve = name[8] == 's', many = name[9] == 'm', by_rows = name[5] == 'c';
  // The entry lies in row 1, column 0, or for an upper triangle in row 0, column 1. For
  // 1nslnf__mvout_par, row and base are 1, so column becomes 1, stored_row 2 and distance -1.
  const int base = name[0] - '0', row = name[3] != 'u', columns = !many ? 1 : solve ? 4 : 5;
  const int first = 1, m = 2, ld = by_rows ? columns : m, column = 1 - row + base;
  // With row = 1 these are {0, 0} and {0, 1}: row 0 is empty and row 1 holds the entry. The
  // offsets count from 0 even where the column numbers count from 1.
  const int start[] = {0, 1 - row}, end[] = {1 - row, 1};
  const int cuts_rows = format == "csr" && by_rows && kind == 'g' && (operation == 'n' || operation == 's');
  // What the range from first to last means depends on the kernel: rows of the result where
  // cuts_rows holds, here 1 to 2, otherwise dense columns, 1 to 5. Only the csr product with many
  // columns uses it.
  const int last = cuts_rows ? m : columns;
  const int count = 1, stored_row = row + base, distance = 1 - 2 * row;
  std::mt19937 random(1);
  auto any = [&] { return real_of<T>(std::normal_distribution<double>()(random)); };
  for (int place : {0, 1}) {
    if (expected[place] == '-') continue;
    const int target = place ? 1 - row : row;
    // The mirrored entry of a Hermitian matrix is the conjugate, and a conjugating operation
    // conjugates once more. Where both apply, v itself counts again, which an "or" would miss.
    const bool conjugated = (operation == 's' || operation == 'c') != (kind == 'h' && place == 1);
    T v, x, want, other;
    // Draws until both ways to split round the imaginary part differently. On numbers where they
    // agree, a kernel that splits the wrong factor would pass unnoticed.
    do {
      v = {any(), any()}, x = {any(), any()};
      const T entry = conjugated ? conj(v) : v;
      // The entry as first argument stands for a split v; an x in the table exchanges the two
      // results.
      want = product(entry, x), other = product(x, entry);
      if (expected[place] == 'x') std::swap(want, other);
    } while (want.im == other.im);
    // Ten elements are enough for the largest case, two rows of five columns. As c starts at zero
    // and alpha is one, a product leaves nothing but v times x in the target.
    T b[10]{}, c[10]{};
    const T one{1, 0}, zero{};
    auto at = [&](int i, int j) { return by_rows ? i * ld + j : i + j * ld; };
    // x goes into the row opposite the target, the same in every column, so each column must give
    // the same bits wherever the kernel takes it. For a lower entry, place 0 has target 1 and x in
    // row 0; place 1 has it the other way round.
    for (int j = 0; j < columns; ++j) b[at(1 - target, j)] = x;
    const int shift = 0;
    T diagonal[2]{};  // as it is stored by diagonals
    // A diagonal is indexed by row. The element that stays zero belongs to a column outside the
    // matrix: with distance -1, row 0 would need column -1.
    diagonal[row] = v;
    if (format == "dia") {
      if (solve && many) call(&first, &columns, &m, diagonal, &m, &distance, nullptr, b, &ld, &count, &count);
      else if (solve) call(&m, diagonal, &m, &distance, b, &count, &count);
      else if (many) call(&first, &columns, &m, &m, &one, diagonal, &m, &distance, &count, b, &ld, nullptr, c, &ld);
      else call(nullptr, nullptr, &m, &m, &one, diagonal, &m, &distance, &count, b, c);
    } else if (format == "coo") {
      if (solve && many) call(&first, &columns, &m, nullptr, nullptr, &v, &stored_row, &column, &count, b, &ld);
      else if (solve) call(&m, nullptr, nullptr, &v, &stored_row, &column, &count, nullptr, b);
      else if (many) call(&first, &columns, &m, &m, &one, &v, &stored_row, &column, &count, b, &ld, c, &ld, &zero);
      else call(&first, &count, &m, &m, &one, &v, &stored_row, &column, &count, b, c);
    } else if (solve && many) call(&first, &columns, &m, &columns, &one, &v, &column, start, end, b, &ld, &shift);
    else if (solve) call(&m, &one, &v, &column, start, end, b);
    else if (many) call(&first, &last, &m, &columns, &m, &one, &v, &column, start, end, b, &ld, c, &ld, &zero);
    else if (name.ends_with("seq")) call(&m, &m, &one, &v, &column, start, end, b, c, &zero);
    else call(&first, &m, &m, &m, &one, &v, &column, start, end, b, c, &zero);
    for (int j = 0; j < columns; ++j) {
      const T result = solve ? b[at(target, j)] : c[at(target, j)];
      // A solve leaves 0 - v * x in the target, and the mirrored entry of kind a counts with a
      // minus. Taking the sign off the result keeps one want for all cases.
      const T got = solve || (kind == 'a' && place == 1) ? -result : result;
      EXPECT_TRUE(got.re == want.re && got.im == want.im) << "place " << place << ", column " << j;
    }
  }
}

TEST(sparse_complex_products, split_the_same_factor_always) {
  auto check_all = [](const char* format, const auto& cases) {
    for (const split_case& c : cases) {
      check<complex<float>>('c', format, c.name, c.single_precision);
      check<complex<double>>('z', format, c.name, c.double_precision);
    }
  };
  check_all("csr", cases);
  check_all("coo", coo_cases);
  check_all("dia", dia_cases);
}

// Single precision may take four entries of a row at once, and then splits other factors than for one that is left.
struct row_case {
  const char *name, *split;  // of five entries
};
// The first four letters are for the group, the fifth for the entry left over, which agrees with
// the single entry in cases: 0ng__c__mvout_par ends in x here and has x there. Conjugating kernels
// in this table split x throughout.
constexpr row_case long_rows[] = {{"0ng__c__mvout_par", "vvvvx"}, {"1sg__f__mvout_par", "xxxxx"},
                                  {"0nal_c__mvout_par", "vvvvx"}, {"0cal_c__mvout_par", "xxxxx"},
                                  {"1nal_f__mvout_par", "vvvvx"}, {"0ntuuc__svout_seq", "vvvvx"},
                                  {"1ntuuf__svout_seq", "vvvvx"}, {"0stuuc__svout_seq", "xxxxx"}};

TEST(sparse_complex_products, split_other_factors_in_groups_of_four) {
  using T = complex<float>;
  constexpr int m = 6, first = 1;
  constexpr T one{1, 0}, zero{};
  std::mt19937 random(3);
  auto any = [&] { return float(std::normal_distribution<double>()(random)); };
  for (const row_case& r : long_rows) {
    SCOPED_TRACE(r.name);
    const std::string name = r.name;
    const auto call = find_kernel<void(...)>("qbr_spblas_avx2_ccsr" + name);
    const bool solve = name[8] == 's', conjugated = name[1] != 'n';
    // All five entries share one row. A product uses the last row with columns 0 to 4; a solve
    // uses row 0 with columns 1 to 5, above the diagonal, so the empty rows below leave their
    // elements of b as they were given.
    const int base = name[0] - '0', row = solve ? 0 : m - 1;
    int start[m + 1], column[m - 1];
    // For a product this gives 0 six times and then 5, for a solve 0 and then 5 six times. The
    // array of ends is the same one, moved on by one element.
    for (int i = 0; i <= m; ++i) start[i] = i > row ? m - 1 : 0;
    for (int k = 0; k < m - 1; ++k) column[k] = k + solve + base;
    // x moves from column to column, so that each entry in turn is the only one with a nonzero
    // product.
    for (int place = 0; place < m - 1; ++place) {
      T value[m - 1], x, want, other;
      do {
        for (T& v : value) v = {any(), any()};
        x = {any(), any()};
        const T v = conjugated ? conj(value[place]) : value[place];
        want = product(v, x), other = product(x, v);
        if (r.split[place] == 'x') std::swap(want, other);
      } while (want.im == other.im);
      T b[m]{}, c[m]{};  // one element of the operand counts
      b[place + solve] = x;
      if (solve) call(&m, &one, value, column, start, start + 1, b);
      else call(&first, &m, &m, &m, &one, value, column, start, start + 1, b, c, &zero);
      const T got = solve ? -b[row] : c[row];
      EXPECT_TRUE(got.re == want.re && got.im == want.im) << "place " << place;
    }
  }
}

// Pieces of one call: stored entries of a vector product, dense columns of everything else.
template <class T>
void check_parts(char precision, const std::string& format, const std::string& name) {
  const std::string symbol = std::string("qbr_spblas_avx2_") + precision + format + name;
  SCOPED_TRACE(symbol);
  const auto call = find_kernel<void(...)>(symbol);
  // Both sizes are odd, so that groups of an even width leave a rest in rows and in columns.
  constexpr int n = 23, most = 13;
  const bool solve = name[8] == 's', many = name[9] == 'm', by_rows = name[5] == 'c';
  const int base = name[0] - '0', ld = by_rows ? most : n;
  std::mt19937 random(2);
  auto any = [&] {
    auto part = [&] { return real_of<T>(std::normal_distribution<double>()(random)); };
    return T{part(), part()};
  };
  std::vector<T> value, b(n * most), old(n * most);
  std::vector<int> row, column, distance;
  for (T& e : b) e = any();
  for (T& e : old) e = any();
  // Coordinates are drawn freely: 115 entries in no order, on both sides of the diagonal, and the
  // same position may come up twice.
  if (format == "coo") {
    for (int k = 0; k < 5 * n; ++k)
      value.push_back(any()), row.push_back(int(random() % n) + base), column.push_back(int(random() % n) + base);
  } else {
    // Products get their diagonals unsorted. Solves get them in ascending order and only from
    // their own triangle, with the main diagonal first for upper and last for lower.
    if (!solve) distance = {-9, 4, 0, -1};
    else if (name[3] == 'u') distance = {0, 1, 5, 9};
    else distance = {-9, -4, -1, 0};
    for (size_t k = 0; k < n * distance.size(); ++k) value.push_back(any());
  }
  const int count = int(format == "coo" ? value.size() : distance.size()), work = many ? most : count;
  // Positions in distance, counted from 1: for an upper triangle the main diagonal is number 1 and
  // the others are 2 to 4, for a lower one it is number 4 and the others are 1 to 3.
  const int from = name[3] == 'u' ? 2 : 1, to = from + 2, main = name[3] == 'u' ? 1 : 4;
  const T alpha = any(), beta = any();
  // Runs the parts one after another on the same copy of old, so that each finds what the earlier
  // ones left. Solves overwrite this copy in place and do not use b.
  auto run = [&](std::vector<int> ends) {
    std::vector<T> c = old;
    for (size_t part = 1; part < ends.size(); ++part) {
      // Both bounds are inclusive and count from 1: ends of 3 and 8 give 4 to 8, and two equal
      // ends of 3 give 4 to 3, an empty part that must change nothing.
      const int first = ends[part - 1] + 1, *last = &ends[part];
      if (format == "coo" && solve)
        call(&first, last, &n, nullptr, nullptr, value.data(), row.data(), column.data(), &count, c.data(), &ld);
      else if (format == "coo" && many)
        call(&first, last, &n, &n, &alpha, value.data(), row.data(), column.data(), &count, b.data(), &ld, c.data(),
             &ld, &beta);
      else if (format == "coo")
        call(&first, last, &n, &n, &alpha, value.data(), row.data(), column.data(), &count, b.data(), c.data());
      else if (solve)
        call(&first, last, &n, value.data(), &n, distance.data(), nullptr, c.data(), &ld, &from, &to, &main, &main);
      else
        call(&first, last, &n, &n, &alpha, value.data(), &n, distance.data(), &count, b.data(), &ld, nullptr, c.data(),
             &ld);
    }
    return c;
  };
  const std::vector<T> whole = run({0, work});
  // Without this, a kernel that does nothing would pass, as its parts would match the whole.
  EXPECT_NE(0, std::memcmp(whole.data(), old.data(), whole.size() * sizeof(T)));
  // With 13 columns the cuts are 1 and 12, 6 and 7, then 3, 0, 5, 4 and 1, so groups of columns
  // begin at other places than in the whole.
  for (const auto& ends : {std::vector<int>{0, 1, work}, {0, work / 2, work}, {0, 3, 3, 8, work - 1, work}}) {
    const std::vector<T> parts = run(ends);
    EXPECT_EQ(0, std::memcmp(whole.data(), parts.data(), whole.size() * sizeof(T))) << ends.size() - 1 << " parts";
  }
}

TEST(sparse_complex_products, are_the_same_in_parts) {
  auto check_all = [](const char* format, std::initializer_list<const char*> names) {
    for (const char* name : names)
      check_parts<complex<float>>('c', format, name), check_parts<complex<double>>('z', format, name);
  };
  check_all("coo",
            {"1ng__f__mvout_par", "1sg__f__mvout_par", "0nslnc__mvout_par", "1ssunf__mvout_par", "0nhunc__mvout_par",
             "1nhlnf__mvout_par", "0nal_c__mvout_par", "1sau_f__mvout_par", "0ng__c__mmout_par", "1sg__f__mmout_par",
             "0ntluc__mmout_par", "1stunf__mmout_par", "0nsuuc__mmout_par", "1sslnf__mmout_par", "0nhlnc__mmout_par",
             "1nhuuf__mmout_par", "0sal_c__mmout_par", "1nau_f__mmout_par", "0sd_nc__mmout_par", "0ntlnc__smout_par",
             "1stuuf__smout_par", "0ntuuc__smout_par"});
  check_all("dia",
            {"1ng__f__mmout_par", "1tg__f__mmout_par", "1cg__f__mmout_par", "1ntlnf__mmout_par", "1ctuuf__mmout_par",
             "1nslnf__mmout_par", "1csuuf__mmout_par", "1nhlnf__mmout_par", "1thunf__mmout_par", "1cal_f__mmout_par",
             "1tau_f__mmout_par", "1ntlnf__smout_par", "1ctunf__smout_par", "1ttluf__smout_par", "1ntuuf__smout_par"});
}

}  // namespace
}  // namespace qbr::test
