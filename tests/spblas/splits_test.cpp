// Which factor of a complex product is split: it decides the last bit of an imaginary part.
#include <gtest/gtest.h>

#include <random>
#include <string>

#include "frame/library_search.h"
#include "simd/complex.h"

namespace qbr::test {
namespace {

// v: the stored value, x: the element of the dense operand, in what an entry adds to its own row and, where it acts
// there too or only there, to the row that its column names. A minus stands for nothing.
struct split_case {
  const char *name, *single_precision, *double_precision;
};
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

// A matrix of two rows with one entry v beside the diagonal, times a vector with one element x.
template <class T>
void check(char precision, const std::string& name, const char* expected) {
  const std::string symbol = std::string("qbr_spblas_avx2_") + precision + "csr" + name;
  SCOPED_TRACE(symbol);
  const auto call = (void (*)(...))find_function(load_library("qbr_avx2.1.so"), symbol.c_str());
  ASSERT_TRUE(call);
  const char operation = name[1], kind = name[2];
  const bool solve = name[8] == 's', many = name[9] == 'm', by_rows = name[5] == 'c';
  const int base = name[0] - '0', row = name[3] != 'u', columns = !many ? 1 : solve ? 4 : 5;
  const int first = 1, m = 2, ld = by_rows ? columns : m, column = 1 - row + base;
  const int start[] = {0, 1 - row}, end[] = {1 - row, 1};
  const int last = by_rows && kind == 'g' && (operation == 'n' || operation == 's') ? m : columns;  // rows or columns
  std::mt19937 random(1);
  auto any = [&] { return real_of<T>(std::normal_distribution<double>()(random)); };
  for (int place : {0, 1}) {
    if (expected[place] == '-') continue;
    const int target = place ? 1 - row : row;
    const bool conjugated = (operation == 's' || operation == 'c') != (kind == 'h' && place == 1);
    T v, x, want, other;
    do {
      v = {any(), any()}, x = {any(), any()};
      const T entry = conjugated ? conj(v) : v;
      want = product(entry, x), other = product(x, entry);
      if (expected[place] == 'x') std::swap(want, other);
    } while (want.im == other.im);
    T b[10]{}, c[10]{};
    const T one{1, 0}, zero{};
    auto at = [&](int i, int j) { return by_rows ? i * ld + j : i + j * ld; };
    for (int j = 0; j < columns; ++j) b[at(1 - target, j)] = x;
    const int shift = 0;
    if (solve && many) call(&first, &columns, &m, &columns, &one, &v, &column, start, end, b, &ld, &shift);
    else if (solve) call(&m, &one, &v, &column, start, end, b);
    else if (many) call(&first, &last, &m, &columns, &m, &one, &v, &column, start, end, b, &ld, c, &ld, &zero);
    else if (name.ends_with("seq")) call(&m, &m, &one, &v, &column, start, end, b, c, &zero);
    else call(&first, &m, &m, &m, &one, &v, &column, start, end, b, c, &zero);
    for (int j = 0; j < columns; ++j) {
      const T got = solve ? -b[at(target, j)] : c[at(target, j)];
      EXPECT_TRUE(got.re == want.re && got.im == want.im) << "place " << place << ", column " << j;
    }
  }
}

TEST(sparse_complex_products, split_the_same_factor_always) {
  for (const split_case& c : cases) {
    check<complex<float>>('c', c.name, c.single_precision);
    check<complex<double>>('z', c.name, c.double_precision);
  }
}

}  // namespace
}  // namespace qbr::test
