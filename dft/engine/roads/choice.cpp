/*
 * Picks the way to transform a given length by comparing estimated costs. best_road settles short
 * lengths at once; for the others, the consider functions go through the factorings of n and offer
 * plans to a choice, which keeps the cheapest. Some of them call best_road again for a factor, for
 * n - 1 or for the length of a convolution, so the estimates build on each other. best_real_road
 * starts from the same estimates for real lines. Nothing is kept between calls.
 */
#include "dft/engine/roads/choice.h"

#include <algorithm>
#include <climits>

#include "dft/engine/passes/real_pass.h"
#include "dft/engine/passes/short_lines.h"
#include "dft/engine/passes/short_rows.h"
#include "dft/engine/roads/tiles.h"

namespace qbr::dft::engine {

// A length without a pass gives {0, 0} and would look free, so callers have to check that the pass
// exists before they trust a cost.
pass_costs costs_of(int n) {
  switch (n) {
#define CASE(N, first, last) \
  case N:                    \
    return {first, last};
    QBR_FOR_EACH_PASS(CASE)
#undef CASE
  }
  return {};
}

namespace {

// `call` is the flat price of a function call, in the unit of road_plan::cost.
constexpr int longest_turned_pass = 32, call = 40;
constexpr int longest_strand = 1300;

}  // namespace

// Tries each n = a * b with a first pass of a and a turned pass of b. For n = 60 and b = 5, that
// is 5 passes of length 12 and then 12 of length 5. If no factoring fits, the result is `never`
// and f stays as it was, so f may be used only after a look at the cost.
template <class R>
double best_strand(int n, strand_factors& f) {
  double best = never;
  for (int b = 2; b <= longest_turned_pass; ++b) {
    const int a = n / b;
    if (n % b != 0 || a < wide<R> || a > longest_pass || !pass_of_length<R, pass_kind::columns>(a) ||
        !pass_of_length<R, pass_kind::turned_columns>(b))
      continue;
    const double cost = cell / wide<R> * (b * costs_of(a).first + a * costs_of(b).last) + b * call;
    if (cost < best) best = cost, f = {a, b};
  }
  return best;
}

namespace {

// The comparison is strict: of equal costs the plan offered first stays, and a plan that costs
// `never` or more is refused. Callers rely on this and offer sums of impossible strands unchecked.
struct choice {
  road_plan best;
  bool found() const { return best.cost < never; }
  void consider(const road_plan& p) {
    if (p.cost < best.cost) best = p;
  }
};

// Beyond the caches that the work area of three passes needs, two sweeps are quicker.
template <class R>
bool is_long(int n) {
  // The limit is 245760 bytes, which is 15360 complex doubles or 30720 complex floats.
  return n * sizeof(complex<R>) > 240 << 10;
}

template <class R>
double cost_of_passes(int rows, int columns) {
  return double(vectors<R>(rows)) * costs_of(columns).last + double(vectors<R>(columns)) * costs_of(rows).first;
}

// Each divisor `last` is tried as the length of the pass along the rows. Up to 64 rows can be done
// by one pass down the columns, so two passes end at 64 * 64 = 4096 numbers; up to 1300 rows can
// be done by a strand. For n = 4096, last = 64 allows both, while last = 32 leaves 128 rows and
// thus only the strand.
template <class R>
void consider_passes(int n, choice& roads) {
  for (int last = cell; last <= std::min(longest_pass, n / 2); ++last) {
    if (n % last != 0 || !pass_of_length<R, pass_kind::rows>(last)) continue;
    const int rows = n / last;
    const double cost = double(vectors<R>(rows)) * costs_of(last).last + 2 * call;
    // Very short columns are all overhead where lines lie side by side.
    if (rows >= (n > 32 ? 8 : wide<R>)&&rows <= longest_pass && pass_of_length<R, pass_kind::columns>(rows)) {
      // Without a turned pass of this length, many_lines cannot run the two passes straight down
      // columns and copies them to rows, hence the tenth on top.
      const double both = cost + vectors<R>(last) * costs_of(rows).first;
      const bool suits_columns = pass_of_length<R, pass_kind::turned_columns>(last);  // see many_lines
      roads.consider({road_plan::two_passes, suits_columns ? both : 1.1 * both, rows, last});
    }
    strand_factors f;
    if (rows <= longest_strand && last >= line_columns<R>) {
      // Columns are counted in whole cells, rounded up. If the strand does not exist, the sum is
      // at least `never` and the plan is refused.
      const double all = cost + (last + cell - 1) / cell * best_strand<R>(rows, f);
      // Results of the last pass lie `rows` elements apart, so a crowded distance costs more, and
      // most at multiples of 16384 bytes, such as 1024 complex doubles.
      const double crowd = !crowded<R>(rows) ? 1 : rows * sizeof(complex<R>) % 16384 ? 1.15 : 1.3;
      const double wide = last < 32 ? 1.05 : 1;
      roads.consider({road_plan::three_passes, (is_long<R>(n) ? 1.34 : 1.2) * crowd * wide * all, rows, last, f});
    }
  }
}

// Numbers change places one by one, which costs as much as some steps.
template <class R>
void consider_powers(int n, choice& roads) {
  // n has to be a prime. The comparison of roads below relies on the order of the enum: it rules
  // out chirp, plane, sums, powers and whole for n - 1. The cost is that of two transforms of n -
  // 1 numbers and a bit, plus the moves.
  if (n > longest_by_powers || smallest_factor(n) != n) return;
  const road_plan rest = best_road<R>(n - 1);
  if (rest.road >= road_plan::two_passes) roads.consider({road_plan::powers, 2.1 * rest.cost + 9 * n});
}

// Of lengths with a larger prime.
template <class R>
void consider_rows_of_primes(int n, choice& roads) {
  // The bound n / wide<R> leaves at least one vector of columns. With 254 = 2 * 127, for example,
  // two rows of the prime 127 are joined by a pass of 2.
  for (int rows = 2; rows <= std::min(longest_pass, n / wide<R>); ++rows) {
    const int columns = n / rows;
    if (n % rows != 0 || !pass_of_length<R, pass_kind::columns>(rows)) continue;
    if (columns <= longest_summed || (columns <= longest_by_powers && smallest_factor(columns) == columns))
      roads.consider({road_plan::plane,
                      rows * (best_road<R>(columns).cost + call) + vectors<R>(columns) * costs_of(rows).first + 9 * n,
                      rows, columns});
  }
}

template <class R>
void consider_chirp(int n, choice& roads) {
  // Differences of two indices below n take 2n - 1 values, and a convolution of at least that
  // length keeps them apart. It takes one transform there and one back.
  const int length = length_of_convolution<R>(2 * n - 1);
  roads.consider({road_plan::chirp, 2 * best_road<R>(length).cost + (sizeof(R) == 8 ? 20 : 8) * n});
}

template <class R>
void consider_sweeps(int n, choice& roads) {
  // First n = m * (n / m) is tried with a strand for either factor. Only if no plan exists at all
  // by then, the second loop looks for one strand and leaves the rest to best_road.
  constexpr int width = line_columns<R>, longest_column = longest_pass * longest_pass / cell;
  const double copies = n / wide<R> * 25.0;
  for (int m = std::min(longest_column, n / width); m >= width; --m) {
    strand_factors f, g;
    if (n % m != 0) continue;
    const double down = best_strand<R>(m, f);
    if (down == never) continue;
    const double lines = std::max(m, n / m) > 512 ? 1.2 : m * sizeof(complex<R>) > 2048 ? 1.1 : 1;
    const double both = n / m / cell * down + m / cell * best_strand<R>(n / m, g);
    // Rows of results that start inside a cache line, or columns that are read twice.
    const double broken = m % width != 0 ? 1.5 : n / m % width != 0 ? 1.1 : 1;
    roads.consider({road_plan::sweeps, copies * broken + lines * both, m, n / m, f, g});
  }
  // Goes from the longest column down and stops at the first that works, since found() then holds.
  // The recursion ends because n / m is shorter than n.
  if (n <= 1 << 12) return;
  for (int m = longest_column; !roads.found() && m > longest_pass; --m) {
    strand_factors f;
    if (n % m != 0 || best_strand<R>(m, f) == never) continue;
    const double rest = best_road<R>(n / m).cost;
    if (rest < never)
      roads.consider({road_plan::split, 3 * copies + n / m / cell * best_strand<R>(m, f) + m * rest, m, n / m, f});
  }
}

}  // namespace

template <class R>
double cost_of_sums(int n) {
  // For 101 doubles this is 10201 * 0.5 + 80 = 5180.5. Even or longer lengths cost `never`, which
  // a choice refuses.
  return n % 2 == 1 && n <= longest_summed ? n * n * (sizeof(R) == 8 ? 0.5 : 0.27) + 2 * call : never;
}

template <class R>
road_plan best_road(int n) {
  if (n == 1 || rows_of_length<R>(n)) return {road_plan::whole, double(costs_of(n).first)};
  // These factors are fixed, not compared: line::plan passes the turns made for them to the
  // function that does both passes at once.
  if (const line_factors f = factors_of_short_line(n); f.rows)
    return {road_plan::two_passes, cost_of_passes<R>(f.rows, f.columns), f.rows, f.columns};
  choice roads;
  consider_passes<R>(n, roads);
  if (is_long<R>(n)) consider_sweeps<R>(n, roads);
  // The roads for larger primes are tried only when neither passes nor sweeps fit.
  if (roads.found()) return roads.best;
  roads.consider({road_plan::sums, cost_of_sums<R>(n)});
  consider_powers<R>(n, roads);
  consider_rows_of_primes<R>(n, roads);
  // A chirp has to compete only with powers or with a plane whose rows are longer than sums allow.
  if (!roads.found()) consider_sweeps<R>(n, roads);
  else if (roads.best.road == road_plan::powers || roads.best.columns > longest_summed) consider_chirp<R>(n, roads);
  // With nothing found, this is the default plan: a chirp that costs `never`. make_road can still
  // build it, while other estimates that include it are refused.
  return roads.best;
}

// Compares the first six multiples of 16 whose other factors are 2, 3 and 5. For least = 1999,
// these are 2000, 2048, 2160, 2304, 2400 and 2560. The bound on i keeps i * unit within an int;
// beyond it the result is 0. Of equal costs the shorter length wins.
template <class R>
int length_of_convolution(int least) {
  constexpr int unit = 16, most = 6;  // lengths to compare
  int best = 0, compared = 0;
  double cost = never;
  for (int i = (least + unit - 1) / unit; compared < most && i <= INT_MAX / unit / 2; ++i) {
    int other = i;
    for (int p : {2, 3, 5})
      while (other % p == 0) other /= p;
    if (other != 1) continue;
    ++compared;
    const road_plan p = best_road<R>(i * unit);
    if (p.cost < cost) cost = p.cost, best = i * unit;
  }
  return best;
}

// ---- Real lines ----

namespace {

// Rows of the cheapest two passes, or 0 if none cost less than that.
template <class R>
int rows_of_real_passes(int n, double least) {
  // `least` comes in as the cost to beat and falls with each better factoring. The spectrum of a
  // real numbers is known from a / 2 + 1 of them, so the last pass is counted for that many rows
  // in whole vectors: for a = 16 and w = 4, 9 rows make 3 vectors.
  constexpr int w = wide<R>;
  int best = 0;
  for (int a = 2 * w - 2; a <= std::min(32, n / (2 * w)); ++a) {
    const int b = n / a;
    if (n % a != 0 || b < 2 * w || !real_passes_of<R>(a).first || !real_passes_of<R>(b).first) continue;
    const double cost = (b + 2 * w - 1) / (2 * w) * (costs_of(a).first * 5 / 4 + 10) +
                        (a / 2 + w) / w * costs_of(b).last * 11 / 10 + 80;
    if (cost < least) best = a, least = cost;
  }
  return best;
}

// Few rows are best if two passes do the rest.
template <class R>
int rows_of_parts(int n) {
  // n is odd here, so only odd divisors are tried. Without a divisor that leaves two real passes,
  // the largest one up to the root of n that has a pass is taken.
  int best = 0;
  for (int a = 3; a * a <= n; a += 2) {
    if (n % a != 0 || !pass_of_length<R, pass_kind::columns>(a)) continue;
    best = a;
    if (rows_of_real_passes<R>(n / a, never)) break;
  }
  return best;
}

}  // namespace

template <class R>
road_plan best_real_road(int n) {
  constexpr int w = wide<R>;
  // Half the length as complex numbers, plus the step that joins the halves. Odd lengths start
  // from `never`, so that any two real passes beat it.
  const double halves = n % 2 ? never : best_road<R>(n / 2).cost + n / (4 * w) * (w == 2 ? 22 : 17) + 260;
  // The order of these tests is the choice; the costs in the returned plans are not estimates.
  if (const int rows = rows_of_real_passes<R>(n, halves)) return {road_plan::two_passes, 0, rows, n / rows};
  if (n % 2 == 0) return {road_plan::halves};
  const road_plan other = best_road<R>(n);
  // On the other roads, real numbers take more than half of the time.
  if (n <= longest_summed && cost_of_sums<R>(n) < other.cost + 800) return {road_plan::sums};
  choice powers;  // real numbers gain by them where complex ones prefer a chirp, too
  consider_powers<R>(n, powers);
  if (powers.found()) return {road_plan::powers, 0, 1, n - 1};
  // The n - 1 numbers are convolved at a length of at least 2(n - 1) - 1 = 2n - 3, as n - 1 itself
  // has no quick road. For n = 1019 that is 2035 or more.
  if (smallest_factor(n) == n && n <= longest_by_powers)
    return {road_plan::powers, 0, 1, length_of_convolution<R>(2 * n - 3)};
  if (other.road == road_plan::chirp) return {road_plan::chirp};
  const int rows = rows_of_parts<R>(n);
  return {road_plan::parts, 0, rows, n / rows};
}

template double best_strand<double>(int, strand_factors&);
template double best_strand<float>(int, strand_factors&);
template road_plan best_road<double>(int);
template road_plan best_road<float>(int);
template road_plan best_real_road<double>(int);
template road_plan best_real_road<float>(int);
template int length_of_convolution<double>(int);
template int length_of_convolution<float>(int);

}  // namespace qbr::dft::engine
