// Random convolutions, and slow models of them.
#pragma once

#include <vector>

#include "conv/direct.h"
#include "conv/orders.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"
#include "tests/support/sum_models.h"

namespace qbr::test {

using namespace conv;

// The type of the data and that of the arithmetic
template <class T, class W>
struct types {
  using data = T;
  using arithmetic = W;
};
using convolution_types = testing::Types<types<double, double>, types<float, double>, types<float, float>,
                                         types<complex<double>, complex<double>>,
                                         types<complex<float>, complex<double>>, types<complex<float>, complex<float>>>;

// Lengths up to those given, anything that is allowed for the rest. Operands hold whole numbers, so that plain sums are
// exact, or full mantissas.
template <class T>
struct random_problem {
  bool convolution;
  std::vector<int> nx, ny, nz, start, decimation, sx, sy, sz;
  std::vector<guarded<T>> arrays;  // x, y, z

  random_problem(random_values& random, int rank, int most_x, int most_y, bool whole_numbers) {
    convolution = random.between(0, 1);
    int elements[3] = {1, 1, 1};
    bool dense[3];
    for (bool& d : dense) d = random.between(0, 1);
    // Picks the stride of array a in the next dimension and widens its span so far, counted in
    // elements. With length 4 and stride -2 the span grows from 1 to 7, so the next stride is at
    // least 7 in size and no two places meet. A dense array with lengths 4 and 3 gets strides 1
    // and 4.
    auto stride = [&](int a, int n, bool may_repeat) {
      int& so_far = elements[a];
      int s = dense[a] ? so_far : (random.between(0, 2) ? 1 : -1) * so_far * random.between(1, 2);
      // A stride of 0 repeats one element along the dimension. Operands may do so, but results
      // would overwrite each other.
      if (!dense[a] && may_repeat && !random.between(0, 9)) s = 0;
      if (s) so_far += std::abs(s) * (n - 1);
      return s;
    };
    for (int d = 0; d < rank; ++d) {
      nx.push_back(random.between(1, most_x)), ny.push_back(random.between(1, most_y));
      // These are the first and last lag at which x and y overlap: 0 to nx + ny - 2 for a
      // convolution, 1 - nx to ny - 1 for a correlation.
      const int low = convolution ? 0 : 1 - nx[d], high = low + nx[d] + ny[d] - 2;
      start.push_back(random.between(0, 1) ? low : random.between(low, high));
      decimation.push_back(random.between(0, 2) ? 1 : random.between(1, 5));
      // Counts the results from start to the last lag. With high 5, start 1 and decimation 2 there
      // are 3, at lags 1, 3 and 5.
      const int all = (high - start[d]) / decimation[d] + 1;
      nz.push_back(random.between(0, 1) ? all : random.between(1, all));
      sx.push_back(stride(0, nx[d], true)), sy.push_back(stride(1, ny[d], true));
      sz.push_back(stride(2, nz[d], false));
    }
    // The spans are complete only after the loop over dimensions, so the arrays are made here.
    for (int n : elements) arrays.emplace_back(n);
    for (int a : {0, 1})
      for (T& v : arrays[a]) v = whole_numbers ? random.whole_value<T>() : random.real_value<T>();
  }
  int rank() const { return int(nx.size()); }
  problem<T> view() const {
    // The view points into this object and must not outlive it. Its results can be written
    // although the object is const.
    return {convolution,
            rank(),
            {arrays[0], nx.data(), sx.data()},
            {arrays[1], ny.data(), sy.data()},
            {arrays[2], nz.data(), sz.data()},
            start.data(),
            decimation.data()};
  }
};

template <class T>
std::ostream& operator<<(std::ostream& out, const random_problem<T>& p) {
  using testing::PrintToString;
  return out << (p.convolution ? "convolution" : "correlation") << ", lengths " << PrintToString(p.nx) << ' '
             << PrintToString(p.ny) << ' ' << PrintToString(p.nz) << ", strides " << PrintToString(p.sx) << ' '
             << PrintToString(p.sy) << ' ' << PrintToString(p.sz) << ", start " << PrintToString(p.start)
             << ", decimation " << PrintToString(p.decimation);
}

// In place of threads
template <int pieces>
void run_in_turn(void (*piece)(int, int, void*), void* context) {
  for (int i = 0; i < pieces; ++i) piece(i, pieces, context);
}

using place = std::vector<int>;
// Counts like an odometer from first to last, both included. The body runs before any limit is
// looked at, so no range may be empty. If `from` equals the rank it runs once, which is how a grid
// of two dimensions gets its single pass over the higher ones.
template <class Body>
void for_each_place(const place& first, const place& last, int from, Body body) {  // dimension `from` fastest
  place k = first;
  for (size_t d = from; d <= k.size();) {
    body(k);
    for (d = from; d < k.size() && ++k[d] > last[d]; ++d) k[d] = first[d];
    if (d == k.size()) return;
  }
}

// The direct method, one output at a time, on the operands that its sums get.
template <class T, class W>
struct direct_model {
  // Only a reference is kept, so the sums must outlive the model. It has to stand before unit,
  // which is initialized from it.
  const sums<T>& s;
  const bool unit = s.unit();

  W x_at(const place& k) const { return at(s.x, k); }
  // The model always correlates, pairing x[k] with y[k + lag], because a convolution arrives with
  // x already reversed.
  W y_at(place k, const place& lag) const {
    for (int d = 0; d < s.rank; ++d) k[d] += lag[d];
    return at(s.y, k);
  }
  static W at(const box<const T>& b, const place& k) {
    const T* p = b.first;
    for (size_t d = 0; d < k.size(); ++d) p += k[d] * b.step[d];
    return converted<W>(*p);
  }
  // who names the factor that goes first into product. Results are compared by their bits, so the
  // model keeps the order of factors too.
  template <class V>
  static V by(split who, V x, V y) {
    return who == split::x ? product(x, y) : product(y, x);
  }
  // Real terms are rounded once if fused and twice if not. For complex numbers the flag has no
  // effect here.
  static W add(split who, W sum, W x, W y, bool fused) {
    if constexpr (is_complex<W>) return sum + by(who, x, y);
    else return fused ? fma(x, y, sum) : sum + x * y;
  }

  W line_alone(const line_order& o, int first, int last, int lag) const {
    const int n = last - first + 1;
    auto x = [&](int t) { return x_at({first + t}); };
    auto y = [&](int t) { return y_at({first + t}, {lag}); };
    auto p = [&](int t) { return by(o.single, x(t), y(t)); };
    // Happens when a result has no terms of its own before or after the part it shares with its
    // neighbours.
    if (n <= 0) return W{};
    if (n > 4)
      return staged_model(o.alone, W{}, n, [&](W s, int t, bool f) { return add(o.single, s, x(t), y(t), f); });
    if constexpr (is_complex<W>) {
      W sum = p(0);
      for (int t = 1; t < n; ++t) sum = sum + p(t);
      return sum;
    } else {
      // Short real lines have fixed orders. For three terms, product 1 is rounded first, then
      // terms 0 and 2 are fused in; four terms are added as two pairs.
      if (n == 1) return p(0);
      if (n == 2) return fma(x(0), y(0), p(1));
      if (n == 3) return fma(x(2), y(2), fma(x(0), y(0), p(1)));
      return fma(x(1), y(1), p(2)) + fma(x(0), y(0), p(3));
    }
  }
  // Results go in groups of four that share the elements of x which all four need. With nx 8, ny
  // 20, start -2 and decimation 1, results 0 to 3 share elements 2 to 7. Result 1, at lag -1, also
  // needs element 1, which it adds up alone.
  W line(int k) const {
    const line_order o = order_of_line<T, W>(s.convolution, unit, s.decimation[0] > 1);
    const int nx = s.x_length[0], ny = s.y_length[0], nz = s.z_length[0];
    auto lag = [&](int k) { return s.start[0] + k * s.decimation[0]; };
    auto first = [&](int k) { return std::max(0, -lag(k)); };
    auto last = [&](int k) { return std::min(ny - 1 - lag(k), nx - 1); };
    const int from = first(k / 4 * 4), to = last(k / 4 * 4 + 3), n = to - from + 1;
    // Results after the last full group are added up alone, such as 8 and 9 of 10, and so are
    // groups that have no element in common.
    if (k >= nz / 4 * 4 || n <= 0) return line_alone(o, first(k), last(k), lag(k));
    // Terms that fill whole lanes and those left over may take their factors in different orders.
    // With 4 lanes and n = 6 the last two are left over.
    W shared = staged_model({o.lanes, 1, o.lanes, false, all, false, o.fused_rest}, W{}, n, [&](W sum, int t, bool f) {
      return add(t < n - n % o.lanes ? o.shared : o.shared_rest, sum, x_at({from + t}), y_at({from + t}, {lag(k)}), f);
    });
    // The parentheses are part of the order: the terms before the shared ones, then the shared
    // ones, then those after.
    return (line_alone(o, first(k), from - 1, lag(k)) + shared) + line_alone(o, to + 1, last(k), lag(k));
  }

  // Adds one row of n products to a running sum. The helpers x and y move k[0], which is why its
  // first value is saved.
  W row(W sum, place k, const place& lag, int n) const {
    constexpr sum_shape shapes[] = {order_of_row<T, W>(false), order_of_row<T, W>(true)};
    const sum_shape shape = shapes[unit];
    const int first = k[0];
    auto x = [&](int t) { return k[0] = first + t, x_at(k); };
    auto y = [&](int t) { return k[0] = first + t, y_at(k, lag); };
    if constexpr (!is_complex<W>) {
      if (n == 1) return fma(x(0), y(0), sum);
      if (n <= 4) {
        // Two to four real terms are summed apart and then added to sum with one more rounding,
        // whereas a single term is fused straight into it.
        W terms = x(0) * y(0);
        for (int t = 1; t < n; ++t) terms = fma(x(t), y(t), terms);
        return sum + terms;
      }
    } else if (n <= 4 || shape.accumulators == 3) {
      // Of every four terms the first goes to sum, the second and fourth to others[0] and the
      // third to others[1]. With n = 6 the three are then merged, and terms 4 and 5 are added to
      // the result one by one.
      W others[2]{};
      const int whole = n <= 4 ? 0 : n / 4 * 4;
      for (int t = 0; t < whole; ++t) {
        W& to = t % 4 == 0 ? sum : others[t % 4 == 2];
        to = add(split::y, to, x(t), y(t), false);
      }
      // Skipped without full groups, since adding positive zeros would turn a sum of -0 into +0.
      if (whole) sum = (sum + others[0]) + others[1];
      for (int t = whole; t < n; ++t) sum = add(split::y, sum, x(t), y(t), false);
      return sum;
    }
    return staged_model(shape, sum, n, [&](W s, int t, bool f) { return add(split::y, s, x(t), y(t), f); });
  }
  W grid(const place& output) const {
    place lag(s.rank), first(s.rank), last(s.rank);
    auto clip = [&](int d, int k) {
      lag[d] = s.start[d] + k * s.decimation[d];
      first[d] = std::max(0, -lag[d]);
      last[d] = std::min(s.y_length[d] - 1 - lag[d], s.x_length[d] - 1);
    };
    const int k = output[1];
    int from = 0, to = -1;
    // Finds the rows that all four results of a group need, as line() does for elements. clip
    // overwrites first and last, so the limits of this output itself are set only afterwards.
    if (k < s.z_length[1] / 4 * 4) clip(1, k / 4 * 4), from = first[1], clip(1, k / 4 * 4 + 3), to = last[1];
    for (int d = 0; d < s.rank; ++d) clip(d, output[d]);
    W total{};
    // Each place in the higher dimensions gets a sum of its own over rows a to b, which is then
    // added to the total.
    auto rows = [&](int a, int b) {
      if (a > b) return;
      for_each_place(first, last, 2, [&](place at) {
        W sum{};
        for (at[1] = a; at[1] <= b; ++at[1]) sum = row(sum, at, lag, last[0] - first[0] + 1);
        total = total + sum;
      });
    };
    if (from > to) return rows(first[1], last[1]), total;
    // Shared rows are added element by element into the one total, and before the rows that belong
    // to this output alone.
    for_each_place(first, last, 2, [&](place at) {
      for (at[1] = from; at[1] <= to; ++at[1])
        for (at[0] = first[0]; at[0] <= last[0]; ++at[0]) total = add(split::x, total, x_at(at), y_at(at, lag), true);
    });
    rows(first[1], from - 1), rows(to + 1, last[1]);
    return total;
  }
};

// Calls body(place in z, address of the element).
template <class T, class Body>
void for_each_result(const problem<T>& p, Body body) {
  const box<T> z = box_of(p.rank, p.z);
  place none(p.rank), last(p.z.length, p.z.length + p.rank);
  for (int& n : last) --n;
  for_each_place(none, last, 0, [&](const place& k) {
    T* at = z.first;
    for (int d = 0; d < p.rank; ++d) at += k[d] * z.step[d];
    body(k, at);
  });
}

// The sum by its definition.
template <class T>
T plain_sum(const problem<T>& p, const place& k) {
  const auto x = box_of(p.rank, p.x), y = box_of(p.rank, p.y);
  auto element_of = [](T v) -> complex<double> {
    if constexpr (is_complex<T>) return {v.re, v.im};
    else return {v, 0};
  };
  complex<double> sum{0, 0};
  place none(p.rank), last(p.x.length, p.x.length + p.rank);
  for (int& n : last) --n;
  for_each_place(none, last, 0, [&](const place& i) {
    const T *a = x.first, *b = y.first;
    for (int d = 0; d < p.rank; ++d) {
      const int t = p.start[d] + k[d] * p.decimation[d], j = p.convolution ? t - i[d] : t + i[d];
      // Terms outside y count as zero. The return leaves only this one term, and b is not read
      // before all dimensions have passed.
      if (j < 0 || j >= p.y.length[d]) return;
      a += i[d] * x.step[d], b += j * y.step[d];
    }
    sum = sum + product(element_of(*a), element_of(*b));
  });
  if constexpr (is_complex<T>) return converted<T>(sum);
  else return T(sum.re);
}

// Runs a problem of whole numbers, whose results may be rounded as arithmetic in W rounds them.
template <class W, class T, class Run>
void expect_sums(const random_problem<T>& r, Run run) {
  const auto p = r.view();
  ASSERT_EQ(run(p), done) << r;
  // Operands are at most 4 in each part; the error grows with the root of how many there are.
  double squares = 16;
  // For 4 elements in x this gives 64 with root 8, so the allowed error is 2e-15 * 16 * 8 =
  // 2.56e-13 in double arithmetic.
  for (int n : r.nx) squares *= n;
  const double error = (sizeof(real_of<W>) == 4 ? 1e-6 : 2e-15) * 16 * std::sqrt(squares);
  for_each_result(p, [&](const place& k, T* z) {
    const T want = plain_sum(p, k);
    if constexpr (is_complex<T>)
      ASSERT_LE(std::abs(z->re - want.re) + std::abs(z->im - want.im), error)
          << r << " at " << testing::PrintToString(k);
    else ASSERT_LE(std::abs(*z - want), error) << r << " at " << testing::PrintToString(k);
    *z = unread<T>();
  });
  const T nothing = unread<T>();
  for (const T& z : r.arrays[2]) ASSERT_TRUE(same_bits(z, nothing)) << r;
}

}  // namespace qbr::test
