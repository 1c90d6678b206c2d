// Every classic kernel on whole numbers, against the dense matrix that the letters of its name mean. All sums are
// exact.
//
// What does not count holds NaN and may lie far outside, empty rows may end before they start, arguments that are not
// read are null, dense operands have NaN around them, and each call is split in two.
#include <gtest/gtest.h>

#include <algorithm>
#include <random>
#include <string>
#include <vector>

#include "simd/complex.h"
#include "spblas/csr/orders.h"
#include "spblas/csr/row_sum.h"
#include "tests/support/exports.h"
#include "tests/support/guarded.h"

namespace qbr::test {
namespace {

using std::string;
using kernel = void (*)(...);
using none = const int*;
// Far beyond any size used here, yet small enough that adding it to an index or taking it away
// stays within an int.
constexpr int far = 1 << 28;
// A row that every type adds up in vectors.
constexpr int long_row = spblas::shortest_in_vectors<spblas::orders<double>[0].unit_triangle_row, double>;

// It keeps its default seed, so a failing case comes back in the next run of the same build. All
// cases draw from it in turn, so a change in one changes those after it.
std::mt19937 generator;
int pick(int from, int to) {
  // Both ends can come up: pick(-3, 3) takes a remainder from 0 to 6 and adds it to -3.
  return from + int(generator() % unsigned(to - from + 1));
}

template <class T>
T number(int re, int im) {
  if constexpr (is_complex<T>) return {real_of<T>(re), real_of<T>(im)};
  else return T(re);
}
template <class T>
T any() {
  // Small whole numbers keep sums and products exact even in single precision. The second number
  // is drawn for real types too, and dropped.
  return number<T>(pick(-3, 3), pick(-3, 3));
}
template <class T>
T any_divisor() {
  // One of 1 and 2, and for complex types also i and -2i. Their inverses are exact as well, such
  // as i / 2 for -2i, so a kernel may divide or multiply by the inverse.
  const int i = pick(0, is_complex<T> ? 3 : 1);
  return i < 2 ? number<T>(i + 1, 0) : number<T>(0, i == 2 ? 1 : -2);
}
template <class T>
bool same(T a, T b) {
  // NaN counts as equal to NaN here, unlike with ==, so that untouched places can be compared.
  if constexpr (is_complex<T>) return same(a.re, b.re) && same(a.im, b.im);
  else return a == b || (a != a && b != b);
}

template <class T>
struct matrix {
  int rows, columns;
  // Value-initialised from the sizes declared before it, so matrix<T>{rows, columns} starts at
  // zero. Elements lie by columns.
  std::vector<T> elements = std::vector<T>(size_t(rows) * columns);
  T& operator()(int i, int j) { return elements[i + size_t(j) * rows]; }
};

// A dense operand as kernels get it, with NaN in its gaps.
template <class T>
struct operand {
  bool by_rows;
  int ld;
  guarded<T> data;
  operand(matrix<T>& from, bool by_rows, int least_ld)
      : by_rows(by_rows),
        ld(std::max((by_rows ? from.columns : from.rows) + 1, least_ld)),
        data(size_t(ld) * (by_rows ? from.rows : from.columns)) {
    for (int i = 0; i < from.rows; ++i)
      for (int j = 0; j < from.columns; ++j) at(i, j) = from(i, j);
  }
  T& at(int i, int j) { return data.data()[by_rows ? i * ld + j : i + j * ld]; }
};

// The six letters after the format. "0ttlnc" has base 0, operation t, kind t, half l, diagonal n
// and layout c.
struct letters {
  string format;
  int base;
  char operation, kind, half, diagonal, layout;
  letters(string format, const string& s)
      : format(format), base(s[0] - '0'), operation(s[1]), kind(s[2]), half(s[3]), diagonal(s[4]), layout(s[5]) {}

  // One half is stored and stands for both.
  bool mirrored() const { return kind == 's' || kind == 'h' || kind == 'a'; }
  // Transposing a symmetric matrix changes nothing and a Hermitian one only conjugates it, so
  // among the mirrored kinds this is left to the 'a' kind.
  bool transposed() const {
    if (format == "coo" || kind == 'd') return false;
    return mirrored() ? kind == 'a' && operation == 't' : operation == 't' || operation == 'c';
  }
  // 's' conjugates without transposing. A transposed Hermitian matrix is its conjugate, hence the
  // last case.
  bool conjugated() const { return operation == 's' || operation == 'c' || (kind == 'h' && operation == 't'); }
  bool uses(int i, int j) const {
    if (kind == 'g') return true;
    // Also false for '_', so the 'a' kind has a zero diagonal whatever is stored there.
    if (i == j) return diagonal == 'n';
    // For the 'a' kind the operation t swaps the half that is read: "l" then takes entries above
    // the diagonal.
    const bool lower = (half == 'l') != (kind == 'a' && operation == 't');
    return kind != 'd' && (lower ? j < i : j > i);
  }
};

template <class T>
class one_case {
 public:
  // The first letter of the piece tells solving from multiplying, the second a dense matrix from a
  // single vector. A large case grows the rows for a vector and the dense columns for a matrix.
  one_case(letters f, string piece, bool large)
      : f(f), piece(piece), many(piece[1] == 'm'), solves(piece[0] == 's'), high(large && !many), wide(large && many) {}

  void run(kernel call) {
    auto any_size = [&] { return high ? long_row + pick(0, 15) : pick(1, 12); };
    // All kinds but the general one are square.
    rows = any_size(), columns = f.kind == 'g' ? any_size() : rows;
    // Split in two, 12 * full_lanes columns or more leave at least 6 * full_lanes to one of the
    // pieces.
    width = wide ? 12 * full_lanes<T> + pick(0, 7) : many ? pick(1, 19) : 1;
    by_rows = many && f.layout == 'c';
    matrix<T> meant{rows, columns};
    store(meant);
    // store() left the diagonal out of meant, since a stored one does not count here; the ones are
    // put in afterwards.
    if (f.diagonal == 'u')
      for (int i = 0; i < rows; ++i) meant(i, i) = number<T>(1, 0);
    matrix<T> op{f.transposed() ? columns : rows, f.transposed() ? rows : columns};
    for (int i = 0; i < rows; ++i)
      for (int j = 0; j < columns; ++j)
        (f.transposed() ? op(j, i) : op(i, j)) = f.conjugated() ? conj(meant(i, j)) : meant(i, j);

    alpha = is_complex<T> ? number<T>(2, -1) : number<T>(2, 0);
    beta = pick(0, 1) ? T{} : any<T>();
    matrix<T> x{op.columns, width}, y{op.rows, width};
    for (T& e : x.elements) e = any<T>();
    const matrix<T> product = times(op, x);
    // A solver is given op * x and has to find x again, so no second solver is needed as a
    // reference. The csr diagonal kernels also multiply by alpha.
    if (solves) {
      y = product;
      if (f.kind == 'd' && f.format == "csr")
        for (T& e : x.elements) e = rounded_product(alpha, e);
    } else {
      // The remaining multiplications take no beta and add to what is there.
      const bool scales = f.format == "csr" || (f.format == "coo" && many);
      for (size_t i = 0; i < y.elements.size(); ++i) {
        T &old = y.elements[i], result = rounded_product(alpha, product.elements[i]);
        // With a zero beta the old result is NaN, which shows whether a kernel multiplies it by
        // zero instead of overwriting it.
        old = scales && is_zero(beta) ? unread<T>() : any<T>();
        if (!scales || !is_zero(beta)) result = result + (scales ? rounded_product(beta, old) : old);
        if (f.format == "coo" && !many && f.mirrored() && f.diagonal == 'u')  // each of the two calls adds the ones
          result = result + rounded_product(alpha, x.elements[i]);
        wanted.push_back(result);
      }
    }
    const int least_ld = by_rows || pick(0, 15) ? 0 : 1024;  // columns that share their places in the cache
    operand<T> b(x, by_rows, least_ld), c(y, by_rows, least_ld);
    if (f.format == "csr") solves ? solve_rows(call, c) : multiply_rows(call, b, c);
    if (f.format == "coo") solves ? solve_entries(call, c) : multiply_entries(call, b, c);
    if (f.format == "dia") solves ? solve_diagonals(call, c) : multiply_diagonals(call, b, c);
    // Solvers work in place: c goes in as the right side and comes out as the solution.
    if (solves) wanted = x.elements;
    // Each element is set to NaN once it is checked, so the loop below can go over the whole
    // memory, gaps included, and expect nothing but NaN.
    for (int i = 0; i < y.rows; ++i)
      for (int j = 0; j < width; ++j) {
        ASSERT_TRUE(same(c.at(i, j), wanted[i + size_t(j) * y.rows])) << "element " << i << ", " << j;
        c.at(i, j) = unread<T>();
      }
    for (T e : c.data) ASSERT_TRUE(same(e, unread<T>())) << "wrote beside the result";
  }

 private:
  static matrix<T> times(matrix<T>& a, matrix<T>& x) {
    matrix<T> y{a.rows, x.columns};
    for (int i = 0; i < a.rows; ++i)
      for (int j = 0; j < x.columns; ++j)
        for (int k = 0; k < a.columns; ++k) y(i, j) = y(i, j) + rounded_product(a(i, k), x(k, j));
    return y;
  }
  // One stored entry, and what it means.
  T enter(matrix<T>& meant, int i, int j) {
    // This goes into the arrays but not into meant, so a kernel that reads it spoils its result.
    if (!f.uses(i, j)) return unread<T>();
    // A solver divides by the diagonal, which therefore must not be zero.
    T v = solves && i == j ? any_divisor<T>() : any<T>();
    if (i == j && f.kind == 'h') v = element<T>(real_part(v));
    meant(i, j) = meant(i, j) + v;
    // The other half, which the kernel has to infer: v at (2, 0) also gives -v, conj(v) or v at
    // (0, 2).
    if (i != j && f.mirrored()) meant(j, i) = meant(j, i) + (f.kind == 'a' ? -v : f.kind == 'h' ? conj(v) : v);
    return v;
  }
  void store(matrix<T>& meant);
  void multiply_rows(kernel, operand<T>&, operand<T>&);
  void solve_rows(kernel, operand<T>&);
  void multiply_entries(kernel, operand<T>&, operand<T>&);
  void solve_entries(kernel, operand<T>&);
  void multiply_diagonals(kernel, operand<T>&, operand<T>&);
  void solve_diagonals(kernel, operand<T>&);

  letters f;
  string piece;
  bool many, solves, by_rows;
  bool high;  // a large matrix, in which half of the rows have all their entries, in order
  bool wide;  // so many dense columns that one of two pieces has all the vectors that go together
  int rows, columns, width;
  T alpha, beta;
  std::vector<T> value, wanted;
  std::vector<int> row, column, start, end, distance;
  int lval = 0;
};

template <class T>
void one_case<T>::store(matrix<T>& meant) {
  if (f.format == "dia") {
    // Each diagonal has two slots more than there are rows, and they stay NaN.
    lval = rows + 2;
    // The range goes past the matrix: with 4 rows and 4 columns, the distances -5, -4 and 4 hold
    // no element at all. The main diagonal is always there, as solve_diagonals() looks it up.
    for (int d = -rows - 1; d <= columns; ++d)
      if (d == 0 || pick(0, 2)) distance.push_back(d);
    // Solvers get ranges of diagonals on one side of the main one, so theirs stay in ascending
    // order.
    if (!solves) std::shuffle(distance.begin(), distance.end(), generator);
    value.assign(distance.size() * lval, unread<T>());
    // Slots go by row: row i of diagonal d is at d * lval + i and belongs to column i +
    // distance[d].
    for (size_t d = 0; d < distance.size(); ++d)
      for (int i = 0; i < rows; ++i)
        if (const int j = i + distance[d]; j >= 0 && j < columns) value[d * lval + i] = enter(meant, i, j);
    return;
  }
  // Starts and ends share this offset while the arrays begin at 0, so kernels have to count from
  // the first start. With offset 3, a first row of two entries has start 3 and end 5, and lies at
  // 0 and 1.
  const int offset = pick(0, 5);
  for (int i = 0; i < rows; ++i) {
    start.push_back(offset + int(value.size()));
    std::vector<int> in_row;
    const bool whole = high && pick(0, 1);
    // A solver finds its diagonal stored in every row unless it is one by definition. Other
    // entries come up one time in three.
    for (int j = 0; j < columns; ++j)
      if (whole || (solves && i == j && f.diagonal == 'n') || pick(0, 2) == 0) in_row.push_back(j);
    if (!solves && !whole) std::shuffle(in_row.begin(), in_row.end(), generator);
    // Decided for a whole row, so that in half of the rows the entries that do not count keep
    // their true places.
    const int outside = pick(0, 1) * far;
    for (int j : in_row) {
      value.push_back(enter(meant, i, j));
      const int away = f.uses(i, j) ? 0 : outside;
      row.push_back(i + f.base + (f.format == "coo" && !solves ? away : 0));
      // A moved entry stays on its side of the diagonal, by which kernels tell that it does not
      // count. (2, 1) goes left in its column, (1, 2) goes right, and a diagonal entry keeps equal
      // numbers even where the row moves too.
      column.push_back(i == j ? row.back() : j + f.base + (j < i ? -away : away));
    }
    // An empty row may end up to two places before its start, so a loop has to test for less, not
    // for unequal.
    end.push_back(in_row.empty() ? start.back() - pick(0, 2) : offset + int(value.size()));
  }
  if (f.format == "coo")
    for (size_t k = value.size(); k > 1; --k) {
      const size_t other = generator() % k;
      std::swap(value[k - 1], value[other]), std::swap(row[k - 1], row[other]), std::swap(column[k - 1], column[other]);
    }
}

// The arguments that kernels of a format take side by side, from the members of one_case.
#define ROWS value.data(), column.data(), start.data(), end.data()
#define ENTRIES value.data(), row.data(), column.data()
#define DIAGONALS value.data(), &lval, distance.data()
// Calls twice, with first .. middle and middle + 1 .. last.
#define IN_TWO(limit, ...)                                                                          \
  for (int middle = pick(0, limit), part = 0; part < 2; ++part) {                                   \
    const int ends[] = {1, middle, middle + 1, limit}, *first = ends + 2 * part, *last = first + 1; \
    __VA_ARGS__;                                                                                    \
  }

template <class T>
void one_case<T>::multiply_rows(kernel call, operand<T>& b, operand<T>& c) {
  // Row i of the result then depends on row i of the matrix alone, so pieces of rows write in
  // separate places. Mirrored and transposed kernels write anywhere.
  const bool own_rows = !f.mirrored() && !f.transposed();
  const int height = f.transposed() ? columns : rows;
  const int *m = &rows, *n = own_rows && f.kind != 'd' ? nullptr : &height;
  if (piece == "mvout_seq") return call(m, &height, &alpha, ROWS, b.data.data(), c.data.data(), &beta);
  if (piece == "mmout_seq")
    return call(m, &width, none(), &alpha, ROWS, b.data.data(), &b.ld, c.data.data(), &c.ld, &beta);
  if (many) {
    // These kernels share out the rows, the others the dense columns. The middle may be 0 or the
    // limit, which makes one of the two ranges empty.
    const bool cuts_rows = f.kind == 'g' && own_rows && by_rows;
    IN_TWO(cuts_rows ? rows : width,
           call(first, last, cuts_rows ? nullptr : m, cuts_rows ? &width : nullptr, f.transposed() ? &columns : nullptr,
                &alpha, ROWS, b.data.data(), &b.ld, c.data.data(), &c.ld, &beta))
    return;
  }
  // Where rows are not its own, the first piece applies beta to the whole result, and the second
  // starts from zero in its own vector and is added. With 10 rows, the middle at 4 and a piece
  // that starts at `first`, 4 are skipped and own[0] goes to row 4.
  IN_TWO(rows, {
    if (own_rows || part == 0) {
      call(first, last, none(), n, &alpha, ROWS, b.data.data(), c.data.data(), &beta);
      continue;
    }
    // The second piece has a vector of its own; some upper pieces get theirs from row `first` on.
    const int skipped = f.kind == 's' && f.operation == 'n' && f.half == 'u' && f.diagonal == 'n' ? *first - 1 : 0;
    const int left = height - skipped;
    const T zero{};
    guarded<T> own(left);
    call(first, last, none(), &left, &alpha, ROWS, b.data.data() + skipped, own.data(), &zero);
    for (int i = 0; i < left; ++i) c.at(i + skipped, 0) = c.at(i + skipped, 0) + own.data()[i];
  })
}

template <class T>
void one_case<T>::solve_rows(kernel call, operand<T>& c) {
  const T* factor = f.kind == 'd' ? &alpha : nullptr;
  const int shift = 0;
  if (!many) return call(&rows, factor, ROWS, c.data.data());
  // Right sides do not depend on each other, so they are what is split.
  IN_TWO(width, call(first, last, &rows, none(), factor, ROWS, c.data.data(), &c.ld, &shift))
}

template <class T>
void one_case<T>::multiply_entries(kernel call, operand<T>& b, operand<T>& c) {
  const int count = int(value.size());
  // Handed over where a kernel needs the size: for a unit diagonal, which adds x itself, or to go
  // over a dense result.
  const int* m = f.diagonal == 'u' || (many && f.kind != 't') ? &rows : nullptr;
  // A diagonal of ones needs no entries, so not even their count is given.
  const bool ones = f.kind == 'd' && f.diagonal == 'u';
  if (piece == "mvout_seq")
    return call(m, none(), &alpha, ENTRIES, ones ? nullptr : &count, b.data.data(), c.data.data());
  if (many) {
    IN_TWO(width, call(first, last, m, f.kind == 't' ? &columns : nullptr, &alpha, ENTRIES, ones ? nullptr : &count,
                       b.data.data(), &b.ld, c.data.data(), &c.ld, &beta))
    return;
  }
  // These share out the entries. Both pieces add to the same result, which works because they run
  // one after the other.
  const bool cuts = f.mirrored() || (f.kind == 'g' && f.base == 1);
  if (!cuts) return call(none(), none(), m, none(), &alpha, ENTRIES, &count, b.data.data(), c.data.data());
  IN_TWO(count, call(first, last, m, none(), &alpha, ENTRIES, none(), b.data.data(), c.data.data()))
}

template <class T>
void one_case<T>::solve_entries(kernel call, operand<T>& c) {
  const int count = int(value.size());
  const int* m = f.kind == 'd' ? nullptr : &rows;
  if (!many) return call(m, none(), none(), ENTRIES, &count, none(), c.data.data());
  IN_TWO(width, call(first, last, m, none(), none(), ENTRIES, &count, c.data.data(), &c.ld))
}

template <class T>
void one_case<T>::multiply_diagonals(kernel call, operand<T>& b, operand<T>& c) {
  // The lengths of the result and of the operand, which trade places when transposed.
  const int count = int(distance.size()), height = f.transposed() ? columns : rows,
            inner = f.transposed() ? rows : columns;
  const int* n = f.kind == 'd' ? nullptr : &inner;
  if (!many) return call(none(), none(), &height, n, &alpha, DIAGONALS, &count, b.data.data(), c.data.data());
  IN_TWO(width,
         call(first, last, &height, n, &alpha, DIAGONALS, &count, b.data.data(), &b.ld, none(), c.data.data(), &c.ld))
}

template <class T>
void one_case<T>::solve_diagonals(kernel call, operand<T>& c) {
  const int count = int(distance.size()), lower = f.half == 'l';
  // Counted from 1. With the distances -2, -1, 0 and 3 it is 3, so a lower solver gets 1 to 2 and
  // an upper one 4 to 4. With nothing on that side the range is empty.
  const int main = int(std::find(distance.begin(), distance.end(), 0) - distance.begin()) + 1;
  const int from = lower ? 1 : main + 1, to = lower ? main - 1 : count;
  if (f.kind == 'd') {
    if (many) call(&rows, &width, DIAGONALS, &count, c.data.data(), &c.ld);
    else call(&rows, DIAGONALS, &count, c.data.data());
    return;
  }
  // The place of the main diagonal goes in one of two arguments, depending on the half; the other
  // is null.
  const int *third = lower ? nullptr : &main, *fourth = lower ? &main : nullptr;
  if (!many) return call(&rows, DIAGONALS, c.data.data(), &from, &to, third, fourth);
  IN_TWO(width, call(first, last, &rows, DIAGONALS, none(), c.data.data(), &c.ld, &from, &to, third, fourth))
}

// The names of a format: operations (of real matrices; of complex ones) and halves of each kind.
struct kind_of_matrix {
  // An empty list of operations leaves the kind out, as for Hermitian matrices of real numbers.
  char kind;
  string real, complex;
  std::vector<string> halves;
};
const std::vector<string> triangles{"ln", "lu", "un", "uu"}, sides{"l_", "u_"};
// A base is paired with its layout letter. The first list serves single vectors and the solvers,
// the second the products with dense matrices.
const struct {
  string format;
  std::vector<string> bases, dense_bases;
  std::vector<kind_of_matrix> kinds;
} formats[] = {{"csr",
                {"0c", "1f"},
                {"0c", "0f", "1c", "1f"},
                {{'g', "nt", "ntcs", {"__"}},
                 {'t', "nt", "ntcs", triangles},
                 {'s', "n", "nc", triangles},
                 {'h', "", "nt", triangles},
                 {'a', "n", "nc", sides},
                 {'d', "n", "nc", {"_n"}},
                 {'d', "n", "n", {"_u"}}}},
               {"coo",
                {"0c", "1f"},
                {"0c", "1f"},
                {{'g', "n", "ns", {"__"}},
                 {'t', "n", "ns", triangles},
                 {'s', "n", "ns", triangles},
                 {'h', "", "n", triangles},
                 {'a', "n", "ns", sides},
                 {'d', "n", "ns", {"_n"}},
                 {'d', "n", "n", {"_u"}}}},
               {"dia",
                {"1f"},
                {"1f"},
                {{'g', "nt", "ntc", {"__"}},
                 {'t', "nt", "ntc", triangles},
                 {'s', "n", "nc", triangles},
                 {'h', "", "nt", triangles},
                 {'a', "n", "nc", sides},
                 {'d', "n", "nc", {"_n"}}}}};

template <class T>
int check_all(char precision) {
  int calls = 0;
  auto check = [&](const string& format, const string& name, const string& piece) {
    // For example qbr_spblas_avx2_dcsr0ng__c__mvout_par.
    const string symbol = string("qbr_spblas_avx2_") + precision + format + name + "__" + piece;
    SCOPED_TRACE(symbol);
    const kernel call = find_kernel<void(...)>(symbol);
    ++calls;
    // The first round is the large one. ASSERT leaves just the run it is in, so the test for
    // failures stops the rounds after it.
    for (int round = 0; round < 10 && !testing::Test::HasFailure(); ++round)
      one_case<T>(letters(format, name), piece, round == 0).run(call);
  };
  for (const auto& [format, bases, dense_bases, kinds] : formats)
    for (const auto& k : kinds)
      for (char operation : is_complex<T> ? k.complex : k.real)
        for (const string& half : k.halves) {
          // "1f" with operation t, kind t and half "un" gives "1ttunf".
          auto name = [&](const string& base) { return base.substr(0, 1) + operation + k.kind + half + base[1]; };
          const bool diagonal = k.kind == 'd', rows = format == "csr", dia = format == "dia";
          // Kernels that take the whole matrix at once: for csr the diagonal and the transposed
          // triangular ones, for coo the diagonal ones.
          const bool whole =
              rows ? diagonal || (k.kind == 't' && (operation == 't' || operation == 'c')) : diagonal && !dia;
          for (const string& base : bases) {
            check(format, name(base), whole ? "mvout_seq" : "mvout_par");
            // Triangular and diagonal matrices can be solved with, but not a diagonal of ones.
            if ((k.kind != 't' && !diagonal) || half == "_u") continue;
            check(format, name(base), "svout_seq");
            check(format, name(base), dia && diagonal ? "smout_seq" : "smout_par");
          }
          for (const string& base : dense_bases)
            check(format, name(base), rows && diagonal ? "mmout_seq" : "mmout_par");
        }
  // Names outside the regular pattern of the table.
  for (const string& side : sides) check("dia", "1ta" + side + "f", "mmout_par");
  if (!is_complex<T>)
    for (const string& half : triangles)
      check("coo", "0st" + half + "c", "smout_par"), check("coo", "1st" + half + "f", "smout_par");
  return calls;
}

TEST(classic_sparse_kernels, mean_what_their_names_say) {
  // Counts names, not rounds, so a kernel dropped from the table shows. For csr a real type has
  // 144 and a complex one 330, and two of each make 948. Likewise coo has 472 and dia 316.
  int calls = 0;
#define CHECK(p, T) calls += check_all<T>(#p[0]);
  QBR_FOR_EACH_ELEMENT(CHECK)
  EXPECT_EQ(calls, 948 + 472 + 316);
}

}  // namespace
}  // namespace qbr::test
