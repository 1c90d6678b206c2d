// The 26 kernels of power-of-two transforms: each against its model bit by bit, whole transforms against the
// definition, and against each other where the cut changes no bit.
#include <algorithm>
#include <cstring>
#include <random>

#include "dft/power_of_two/table.h"
#include "frame/core/angles.h"
#include "frame/records/dft.h"
#include "qbr/kernels/dft.h"
#include "tests/dft/power_of_two/model.h"
#include "tests/dft/records.h"
#include "tests/support/core_replacement.h"

namespace qbr::test::power_of_two {
namespace {

// Feeds random numbers to the kernels and compares the results, byte by byte, with the scalar
// loops of model.h run over the same turns. Tables come in two forms, by place and in bit-reversed
// records, and are built here with NaN in places not to be read; those made by
// qbr_dft_avx2_c_fft_init are checked separately, in memory filled with a pattern. Openings,
// pieces, reversal and closings are then chained into whole transforms and measured against the
// defining sum. One random engine serves all tests, so the numbers drawn depend on which tests ran
// before.
QBR_BY_PRECISION(r22b0h, qbr_dft_avx2_, c, z, r22b0h)
QBR_BY_PRECISION(r22b0sh, qbr_dft_avx2_, c, z, r22b0sh)
QBR_BY_PRECISION(r22ib0f, qbr_dft_avx2_, c, z, r22ib0f)
QBR_BY_PRECISION(r22ibff, qbr_dft_avx2_, c, z, r22ibff)
QBR_BY_PRECISION(rad2bs, qbr_dft_avx2_, c, z, rad2bs)
QBR_BY_PRECISION(r2ibrev, qbr_dft_avx2_, c, z, r2ibrev)
QBR_BY_PRECISION(bitrevh, qbr_dft_avx2_, c, z, bitrevh)
QBR_BY_PRECISION(bitrevn, qbr_dft_avx2_, c, z, bitrevn)
QBR_BY_PRECISION(parh, qbr_dft_avx2_, c, z, 1d_parh)
QBR_BY_PRECISION(parfh, qbr_dft_avx2_, c, z, 1d_parfh)
QBR_BY_PRECISION(par, qbr_dft_avx2_, c, z, 1d_par)
QBR_BY_PRECISION(parf_dft, qbr_dft_avx2_, c, z, 1d_parf_dft)

std::mt19937 engine(7);

// Some zeros of both signs and some ones, so that sums vanish.
template <class R>
numbers<R> random_numbers(int n) {
  // Four of the sixteen kinds give a special value. x is drawn even when it is then dropped, so
  // the kind does not change how far the engine moves on.
  auto one = [] {
    int kind = int(engine() % 16);
    R x = std::uniform_real_distribution<R>(-1, 1)(engine);
    return kind == 0 ? R(0) : kind == 1 ? -R(0) : kind == 2 ? R(1) : kind == 3 ? R(-1) : x;
  };
  numbers<R> z(n);
  for (auto& x : z) x = {one(), one()};
  return z;
}

// ---- Tables ----

void* block;
// The size last asked of pattern_memory, noted even when the request is refused.
uint32_t block_bytes;
// Read by the replaced cpu_detect and by single_table, so it must be set before a table is made.
// It lives at file level because a lambda turned into a plain function pointer cannot capture.
int processor;

// Takes the place of core::malloc in check_tables. It hands out the one current block, filled with
// 0x5a so that numbers the code leaves alone can be told from written ones; a null block or
// another alignment acts as failed memory.
void* pattern_memory(uint32_t bytes, uint32_t alignment) {
  block_bytes = bytes;
  if (alignment != 4096) return nullptr;
  return block ? std::memset(block, 0x5a, bytes) : nullptr;
}

// The first quarter of a circle of n as (cos, -sin). The angle grows by repeated addition in
// double, and its rounding is part of the expected bits: k * step could give other floats.
std::vector<complex<float>> direct_turns(int n) {
  double step = 6.283185307179586 / n, angle = step;
  std::vector<complex<float>> all{{1, 0}};
  for (int k = 1; k < n / 4; ++k, angle += step) all.push_back({core::cosf(float(angle)), -core::sinf(float(angle))});
  return all;
}

// What has to stand at the table's start, from the values' definitions; 0x5a5a5a5a where nothing may be written.
std::vector<float> expected_table(int m, size_t size) {
  std::vector<float> t(size);
  std::memset(t.data(), 0x5a, 4 * size);
  int n = 1 << m;
  // The index lists begin after 2n floats, behind the turns of every order.
  auto* lists = reinterpret_cast<uint32_t*>(t.data() + 2 * n);
  if (m == 3) t[4] = core::cosf(float(6.283185307179586 / 8));
  if (m == 13 || m == 14) {
    // Turns by place: the circle of g fills g / 2 floats from offset n - g, four cosines and then
    // their four sines. For n = 8192 the circles of 8192, 4096 and 2048 start at 0, 4096 and 6144.
    size_t at = 0;
    for (int g = n; g >= 2048; g /= 2, at += g)
      for (int k = 0; auto w : direct_turns(g))
        t[at + k / 4 * 8 + k % 4] = w.re, t[at + k / 4 * 8 + 4 + k % 4] = w.im, ++k;
  }
  if (m >= 15) {
    auto w = direct_turns(n);
    // The product is rounded once, with the sum, so which of the two products goes into the fused
    // step decides the last bit.
    auto fused = [](float a, float b, float c) { return __builtin_fmaf(a, b, c); };
    for (int r = 0; r < n / 4; ++r) {
      // Record r belongs to the turn of k = r with its m - 2 bits reversed, which makes it the
      // turn of group r in a transform with bit-reversed output.
      int k = int(reversed(r, m - 2));
      // An odd r has k >= n / 8, so 2k would pass the end of the stored quarter. It is taken a
      // quarter back and turned by -i below: r = 1 gives k = n / 8, index 0 and thus the first
      // turn (0, -1).
      auto c = w[k], a = w[r % 2 ? 2 * k - n / 4 : 2 * k];
      complex<float> first = a, third = {fused(a.re, c.re, -(a.im * c.im)), fused(a.re, c.im, a.im * c.re)};
      if (r % 2) {
        first = {a.im, -a.re};
        // Both branches form the same product of first and c. They differ in which half of each
        // sum is rounded before the fused step, and the table has to match that in either half.
        if (r >= n / 8) third = {fused(c.re, a.im, a.re * c.im), fused(c.im, a.im, -(a.re * c.re))};
        else third = {fused(c.im, a.re, a.im * c.re), fused(-c.re, a.re, c.im * a.im)};
      }
      float record[] = {first.re, first.im, c.re, c.im, third.re, third.im};
      std::memcpy(&t[6 * r], record, 24);
      // The short records repeat the first four numbers of the long ones. They start 16 floats
      // behind the long records, which take 6 * n / 4 = 3n / 2 floats.
      if (r < n / 1024) std::memcpy(&t[n / 2 * 3 + 16 + 4 * r], record, 16);
    }
    // Has to follow the loop, since it overwrites short record 0, whose turns are all 1. t[8] is
    // the cosine of an eighth, from record 1; t[14] and t[15] are the cosine and negated sine of a
    // sixteenth, from record 2.
    for (int i = 0; i < 4; ++i) {
      t[n / 2 * 3 + i] = t[n / 2 * 3 + 16 + i] = t[8];
      t[n / 2 * 3 + 4 + i] = t[14], t[n / 2 * 3 + 8 + i] = t[15];
    }
  }
  // Writes a zero, the number of entries and the entries, and returns the place behind them, so
  // that lists can be chained. With width 2 the count is one of pairs.
  auto list = [](uint32_t* at, auto entries, int width) {
    at[0] = 0, at[1] = uint32_t(entries.size()) / width;
    std::copy(entries.begin(), entries.end(), at + 2);
    return at + 2 + entries.size();
  };
  std::vector<uint32_t> a, b, c;
  uint32_t tiles = n / 16;
  if (m >= 13) {
    // Pairs of tiles with their mirror images, each pair once. Tiles that are their own image stay
    // in the list, unlike in the shorter orders below.
    for (uint32_t p = 0; p < tiles; ++p)
      if (p <= reversed(p, m - 4)) a.push_back(p), a.push_back(reversed(p, m - 4));
    list(lists, a, 2);
  } else if (m >= 5) {
    // i has m - 4 bits but is reversed over m - 2, so the entries of the first list are multiples
    // of 4. For m = 5 they are 0 and 4.
    for (uint32_t i = 0; i < tiles; ++i) {
      a.push_back(reversed(i, m - 2));
      if (i < reversed(i, m - 4)) b.push_back(i);
    }
    // Swaps for the last quarter of the places, listed from their lower end; places that are their
    // own mirror image drop out.
    for (uint32_t p = 3 * n / 4; p < uint32_t(n); ++p)
      if (p < reversed(p, m)) c.push_back(p), c.push_back(reversed(p, m));
    list(lists, a, 1);
    // The second list stands at a fixed distance and not right behind the first, whose n / 16
    // entries end earlier. The gap keeps its 0x5a pattern, which the comparison checks too. The
    // third list follows the second directly.
    list(list(lists + 3 * n / 16 + 2, b, 1), c, 2);
  }
  return t;
}

// Counts calls of the uncommit hook over the whole of check_tables.
int uncommitted_count;

// The aligned start of a new table.
float* single_table(int m) {
  static dfti_node record;
  std::memset(static_cast<void*>(&record), 0, sizeof record);
  record.length = 1 << m, record.log2_length = m;
  record.uncommit = [](dfti_node*) { ++uncommitted_count; };
  int status = qbr_dft_avx2_c_fft_init(&record, &record);
  if (status) return nullptr;
  // Rounds up to the next boundary and moves on a full unit when the address is already on one, so
  // the start lies strictly behind the block's own start. With unit 64, address 4112 gives 4160
  // and 4160 gives 4224.
  uintptr_t unit = processor >= 6 ? 4096 : 64;
  return reinterpret_cast<float*>((reinterpret_cast<uintptr_t>(record.aux_block_a) / unit + 1) * unit);
}

void check_tables() {
  replaced memory(core::malloc, pattern_memory);
  replaced detect(
      core::cpu_detect, +[] { return processor; });
  // The orders cover each branch of expected_table, and the two processor values cover both
  // alignments.
  for (int m : {0, 2, 3, 4, 5, 8, 12, 13, 14, 15, 16})
    for (int p : {5, 7}) {
      processor = p;
      // Three halves of n complex numbers plus room for the alignment: order 3 on processor 5 asks
      // for 8 * (12 + 64) = 608 bytes.
      size_t bytes = 8 * ((3u << m) / 2 + (p == 7 ? 4096 : 64));
      guarded<char> memory_block(bytes, 0);
      block = memory_block.data();
      float* start = single_table(m);
      CHECK(start && block_bytes == bytes, "order %d", m);
      // Runs up to the end of the block, so stray writes behind the table are found as well.
      size_t size = (memory_block.end() - reinterpret_cast<char*>(start)) / 4;
      auto expected = expected_table(m, size);
      size_t i = 0;
      while (i < size && !std::memcmp(start + i, &expected[i], 4)) ++i;
      CHECK(i == size, "order %d: number %zu is %g, not %g", m, i, double(start[i]), double(expected[i]));
      // The block opens with the length and a zero. If there is a gap before the aligned start,
      // the next word must still hold the pattern; if the start is at float 2, that word already
      // belongs to the table.
      float head[2] = {float(1 << m), 0};
      CHECK(!std::memcmp(block, head, 8) && (start == (float*)block + 2 || ((uint32_t*)block)[2] == 0x5a5a5a5a),
            "order %d", m);
    }
  block = nullptr;
  // Without a block the allocation fails. The count of 1 also shows that none of the successful
  // calls above used the hook.
  CHECK(!single_table(15) && uncommitted_count == 1, "no memory");
  dfti_node record{};
  record.length = 1 << 28;
  CHECK(qbr_dft_avx2_c_fft_init(&record, &record) == 9, "too long");
  record.length = 48;
  CHECK(qbr_dft_avx2_c_fft_init(&record, &record) == 9, "no power of two");
}

// A table for both precisions; what nobody may read is NaN.
template <class R>
struct table {
  int m;
  std::vector<R> memory;
  R* start;
  bool placed;
  table(int order, bool by_place) : m(order), placed(by_place) {
    int n = 1 << m;
    // Filled with unread numbers first, so a kernel that strays into a place not set below gets
    // NaN in its results.
    memory.assign(2 * n + 64, unread<R>());
    start = reinterpret_cast<R*>((reinterpret_cast<uintptr_t>(memory.data()) + 63) / 64 * 64);
    auto turn = [&](int place, int circle) { return constant_turn<R>(circle, place); };
    if (by_place) {
      // The layout of expected_table, but down to circles of 16 and with vectors of 16 bytes: four
      // floats or two doubles of cosines, then as many sines.
      R* at = start;
      constexpr int b = 16 / sizeof(R);
      for (int g = n; g >= 16; g /= 2, at += g)
        for (int k = 0; k < g / 4; ++k)
          at[k / b * 2 * b + k % b] = turn(k, g).re, at[k / b * 2 * b + b + k % b] = turn(k, g).im;
      return;
    }
    R* pairs = const_cast<R*>(dft::power_of_two::turn_table<R>{start, m}.pairs());
    R* fixed = const_cast<R*>(dft::power_of_two::turn_table<R>{start, m}.eighths());
    // Records of the turns 2k, k and 3k. Since k / n is the reversed fraction of g, record g means
    // the same angle for every order: record 1 is a quarter, an eighth and three eighths. One
    // large table can therefore serve shorter transforms.
    for (int g = 0; g < n / 4; ++g) {
      int k = int(reversed(g, m - 2));
      auto a = turn(2 * k, n), b = turn(k, n), c = turn(3 * k, n);
      R record[] = {a.re, a.im, b.re, b.im, c.re, c.im};
      // Record 0 stays unread, because group 0 has turns of 1 and needs no multiplication.
      if (g == 1 || g > 1) std::memcpy(start + 6 * g, record, sizeof record);
      if (g < n / 512 || g < 64)
        if (g * 4 + 4 <= n / 4) std::memcpy(pairs + 4 * g, record, 4 * sizeof(R));
    }
    for (int i = 0; i < 4; ++i) {
      // Must come after the records and pairs are filled, from which it copies and whose first
      // pair record it replaces. In double precision that record becomes NaN instead, and the
      // eighth's cosine goes into record 0 of the long ones.
      if (sizeof(R) == 4) fixed[i] = pairs[i] = start[8], fixed[4 + i] = start[14], fixed[8 + i] = start[15];
      else pairs[i] = unread<R>();
    }
    if (sizeof(R) == 8) start[4] = start[5] = start[8];
  }
  const R* pairs() const { return dft::power_of_two::turn_table<R>{start, m}.pairs(); }
  const R* fixed() const { return dft::power_of_two::turn_table<R>{start, m}.eighths(); }
};

// ---- Kernels against their models ----

// Runs both on the same numbers, with arrays that end at an unreadable page and begin at odd places.
template <class R, class Kernel, class Model>
void compare(const char* what, int detail, int n, bool split_in, bool split_out, Kernel kernel, Model model) {
  auto z = random_numbers<R>(n);
  // The copy is taken before the kernel runs, as kernels work in place. Both runs thus start from
  // the same bytes.
  guarded<R> x(2 * n);
  write(z, x.data(), split_in);
  std::vector<R> copy(x.begin(), x.end());
  copy.resize(2 * n + 8);
  // Looks for an address that is 8 past a multiple of 16. From an aligned start that is two floats
  // or one double further on, well within the 8 spare numbers; memmove is needed because the old
  // and new ranges overlap.
  R* shifted = copy.data();
  while (reinterpret_cast<uintptr_t>(shifted) % 16 != 8 % 16 || shifted == copy.data()) ++shifted;
  if (shifted - copy.data() > 8) shifted = copy.data() + 1;
  std::memmove(shifted, x.data(), 2 * n * sizeof(R));
  kernel(x.data());
  kernel(shifted);
  model(z);
  std::vector<R> expected(2 * n);
  write(z, expected.data(), split_out);
  int i = 0;
  while (i < 2 * n && !std::memcmp(&x.data()[i], &expected[i], sizeof(R))) ++i;
  CHECK(i == 2 * n, "%s %d, %zu bytes: number %d is %.17g, not %.17g", what, detail, sizeof(R), i, double(x.data()[i]),
        double(expected[i]));
  CHECK(!std::memcmp(shifted, x.data(), 2 * n * sizeof(R)), "%s %d elsewhere", what, detail);
}

// Runs opening and closing passes for odd and even numbers of stages, since an odd number adds a
// single stage. The longest case is 32 << 9 = 16384 numbers, and the one table of order 20 covers
// all of them.
template <class R>
void check_passes() {
  R scale = R(0.7), one = 1;
  table<R> t(20, false);
  for (int stages : {1, 2, 3, 4, 5, 8, 9}) {
    int span = 32, n = span << stages, chunk = 8;
    compare<R>(
        "forward start", stages, n, true, true, [&](R* x) { r22b0h<R>(x, &n, t.pairs(), &chunk, &stages); },
        [&](auto& z) { forward_start(z.data(), n, t.pairs(), stages, one); });
    compare<R>(
        "forward opening", stages, n, false, true, [&](R* x) { r22b0sh<R>(x, &n, t.pairs(), &chunk, &stages, &scale); },
        [&](auto& z) { forward_start(z.data(), n, t.pairs(), stages, scale); });
    compare<R>(
        "backward start", stages, n, true, true, [&](R* x) { r22ib0f<R>(x, &span, t.pairs(), &chunk, &stages); },
        [&](auto& z) { backward_start(z.data(), span, t.pairs(), stages, one); });
    compare<R>(
        "backward closing", stages, n, true, false,
        [&](R* x) { r22ibff<R>(x, &span, t.pairs(), &chunk, &stages, &scale); },
        [&](auto& z) { backward_start(z.data(), span, t.pairs(), stages, scale); });
  }
}

template <class R>
void check_places() {
  R scale = R(0.7);
  for (int m : {11, 13}) {
    table<R> t(m, true);
    // Circles shorter than the table's start at 2^m - length: for m = 11 the circle of 1024 begins
    // 1024 numbers in. Within a vector the sine stands b numbers behind its cosine.
    auto get = [&](int length, int place) {
      constexpr int b = 16 / sizeof(R);
      const R* at = t.start + (1 << m) - length + place / b * 2 * b + place % b;
      return complex<R>{at[0], at[b]};
    };
    int n = 1 << m, zero = 0, groups = 1, chunk = 4, reps = n / 16;
    for (int stages = 1; stages <= m - 6; ++stages) {
      compare<R>(
          "forward by place", stages, n, false, true,
          [&](R* x) { rad2bs<R>(x, &zero, &n, &stages, t.start, &reps, &chunk, nullptr, &groups); },
          [&](auto& z) { forward_places(z.data(), n, stages, get); });
      // The count is a sixteenth of the first block worked on. Going forward that block has n
      // numbers; going backward it has 2 * half, which gives half / 8.
      int half = n >> stages, half_reps = half / 8;
      compare<R>(
          "backward by place", stages, n, true, false,
          [&](R* x) { r2ibrev<R>(x, &half, &half_reps, t.start, &chunk, &stages); },
          [&](auto& z) { backward_places(z.data(), n, stages, get); });
    }
    for (int cuts = 0; cuts <= m - 4; ++cuts) {
      // A piece longer than 1024 first takes top single stages by place, then transforms of 1024.
      // With d = 13 that is 3 stages and 8 transforms.
      int d = m - cuts, size = 1 << d, top = std::max(d - 10, 0), inner = 1 << std::min(d, 10);
      compare<R>(
          "forward placed piece", cuts, size, true, false,
          [&](R* x) { par<R>(x, &size, &groups, t.start, &cuts, &m, &scale); },
          [&](auto& z) {
            forward_places(z.data(), size, top, get);
            for (int b = 0; b < size; b += inner) forward_whole(&z[b], std::min(d, 10), scale);
          });
      compare<R>(
          "backward placed piece", cuts, size, false, true,
          [&](R* x) { parf_dft<R>(x, nullptr, nullptr, t.start, &cuts, &scale, &m); },
          [&](auto& z) {
            // The mirror of the forward order: the short transforms come first and the stages by
            // place last. The scale goes in with the short ones.
            for (int b = 0; b < size; b += inner) backward_whole(&z[b], std::min(d, 10), scale);
            if (top) backward_places(z.data(), size, top, get);
          });
    }
  }
}

// A piece of 2^d numbers at position p, put together from the loops of the model. It is split into
// runs of at most 2^14 floats or 2^13 doubles, and these into blocks of 512; forward goes from
// long to short, backward the other way.
template <class R>
void model_piece(bool back, complex<R>* x, int d, const table<R>& t, int p) {
  constexpr int run = sizeof(R) == 4 ? 14 : 13;
  auto block = [&](complex<R>* b, int q, int j) {
    back ? backward_block(b, q, t.start, t.fixed(), j) : forward_block(b, q, t.start, t.fixed(), j);
  };
  // Run 0 goes to the start loops, which skip its turns of 1. Besides saving work this avoids
  // short record 0, which does not hold turns.
  auto join = [&](complex<R>* b, int span, int stages, int r) {
    if (!stages) return;
    if (back) r ? backward_join(b, span, t.pairs(), stages, r) : backward_start(b, span, t.pairs(), stages, R(1));
    else
      r ? forward_join(b, span << stages, t.pairs(), stages, r)
        : forward_start(b, span << stages, t.pairs(), stages, R(1));
  };
  if (d <= 9) return block(x, d, p);
  int e = std::min(d, run), runs = 1 << (d - e);
  if (!back) join(x, 1 << e, d - e, p);
  for (int o = 0; o < runs; ++o) {
    complex<R>* r = x + (o << e);
    if (!back) join(r, 512, e - 9, p * runs + o);
    // Block numbers count over the whole transform. For floats with d = 15 and p = 0 there are two
    // runs of 2^14, and run 1 holds blocks 32 to 63.
    for (int i = 0; i < 1 << (e - 9); ++i) block(r + 512 * i, 9, ((p * runs + o) << (e - 9)) + i);
    if (back) join(r, 512, e - 9, p * runs + o);
  }
  if (back) join(x, 1 << e, d - e, p);
}

template <class R>
void check_pieces() {
  for (int m : {15}) {
    table<R> t(m, false);
    // Piece sizes go from the whole 2^15 down to 8. Positions 0 to 5 are tried one by one, then
    // 15, 45, 135 and so on, to reach far records at little cost.
    for (int cuts = 0; cuts <= m - 3; ++cuts)
      for (int p = 0; p < 1 << cuts; p = p < 5 ? p + 1 : 3 * p) {
        int n = 1 << (m - cuts);
        compare<R>(
            "forward piece", 100 * cuts + p, n, true, false,
            [&](R* x) { parh<R>(x, &n, nullptr, t.start, &cuts, &m, &p); },
            [&](auto& z) { model_piece(false, z.data(), m - cuts, t, p); });
        compare<R>(
            "backward piece", 100 * cuts + p, n, false, true,
            [&](R* x) { parfh<R>(x, &n, nullptr, t.start, &cuts, &m, &p); },
            [&](auto& z) { model_piece(true, z.data(), m - cuts, t, p); });
      }
  }
}

template <class R>
void check_reversal() {
  for (int m : {0, 1, 2, 3, 4, 5, 6, 7, 9, 12, 13, 14}) {
    int n = 1 << m;
    // Needs the copy, because the input would be overwritten before all of it is read.
    auto reverse = [&](auto& z) {
      auto old = z;
      for (int i = 0; i < n; ++i) z[reversed(i, m)] = old[i];
    };
    compare<R>(
        "reversal h", m, n, false, false, [&](R* x) { bitrevh<R>(x, &n, nullptr, nullptr); }, reverse);
    compare<R>(
        "reversal n", m, n, false, false, [&](R* x) { bitrevn<R>(x, &n, nullptr, nullptr); }, reverse);
    // The remaining kernel is called in single precision alone.
    if (sizeof(R) == 8) continue;
    // Float 2n + 1 holds the number of list entries, two for each swap, and the swaps follow from
    // 2n + 2. For n = 8 the swaps are 1 with 4 and 3 with 6, so the count is 4 and the entries are
    // 2.5, 8, 6.5 and 12.
    std::vector<float> list(2 * n + 2, unread<float>());
    for (int i = 0; i < n; ++i)
      if (i < int(reversed(i, m))) list.push_back(float(2 * i) + 0.5f), list.push_back(float(2 * reversed(i, m)));
    list[2 * n + 1] = float(list.size() - 2 * n - 2);
    compare<float>(
        "reversal s", m, n, false, false, [&](float* x) { qbr_dft_avx2_cbitrevs(x, &n, nullptr, list.data()); },
        reverse);
  }
}

// ---- Whole transforms, cut in every way ----

template <class R>
double error(const numbers<R>& in, const R* out, int m, int sign, R scale) {
  long double worst = 0, largest = 0;
  int n = 1 << m;
  static std::vector<complex<long double>> circle;
  // The circle is kept between calls and rebuilt when the length changes.
  if (int(circle.size()) != n) {
    circle.resize(n);
    for (int i = 0; i < n; ++i) {
      long double angle = 2 * 3.14159265358979323846264338327950288L * i / n;
      circle[i] = {cosl(angle), sinl(angle)};
    }
  }
  // Compares up to five outputs with the defining sum, as all n would cost n * n steps. Above
  // length 5 they are picked at random.
  for (int s = 0; s < std::min(n, 5); ++s) {
    int f = n <= 5 ? s : int(engine() % n);
    long double re = 0, im = 0;
    for (int i = 0; i < n; ++i) {
      // The unsigned product may wrap without harm, since n is a power of two and divides 2^32.
      auto w = circle[uint32_t(i) * uint32_t(f) % n];
      w.im *= sign;
      re += in[i].re * w.re - in[i].im * w.im, im += in[i].re * w.im + in[i].im * w.re;
    }
    re *= scale, im *= scale;
    long double wrong = std::max(fabsl(re - out[2 * f]), fabsl(im - out[2 * f + 1]));
    // Written with a negation so that NaN enters too; the next line then returns 1, far above what
    // is allowed.
    if (!(wrong <= worst)) worst = wrong;
    if (wrong != wrong) return 1;
    largest = std::max({largest, fabsl(re), fabsl(im)});
  }
  return double(worst / largest);
}

template <class R>
void check_whole() {
  R scale = R(0.3);
  double allowed = sizeof(R) == 4 ? 1e-6 : 2e-15;
  int chunk = 8, zero = 0, one = 1;
  for (int m : {12, 13, 15, 16})
    for (int sign : {-1, 1}) {
      bool placed = m <= 14;
      table<R> t(m, placed);
      int n = 1 << m;
      auto in = random_numbers<R>(n);
      std::vector<R> first;
      // By place there is one cut, into pieces of 1024. With records the pieces go from n / 2 down
      // to 512.
      for (int cuts = placed ? m - 10 : 1; cuts <= (placed ? m - 10 : m - 9); ++cuts) {
        std::vector<R> x(2 * n);
        write(in, x.data(), false);
        int size = n >> cuts, reps = 1;
        // Goes from the last piece to the first: pieces do not depend on one another, so the order
        // must not matter.
        auto pieces = [&](auto piece) {
          for (int p = (1 << cuts) - 1; p >= 0; --p) piece(x.data() + 2 * p * size, p);
        };
        if (sign < 0 && placed) {
          rad2bs<R>(x.data(), &zero, &n, &cuts, t.start, &reps, &chunk, nullptr, &one);
          pieces([&](R* y, int) { par<R>(y, &size, &one, t.start, &cuts, &m, &scale); });
        } else if (sign < 0) {
          r22b0sh<R>(x.data(), &n, t.pairs(), &chunk, &cuts, &scale);
          pieces([&](R* y, int p) { parh<R>(y, &size, nullptr, t.start, &cuts, &m, &p); });
        }
        // Shared by both directions. Forward leaves bit-reversed order, which is put right here;
        // backward expects bit-reversed input and so has its pieces and closing after it.
        bitrevn<R>(x.data(), &n, nullptr, nullptr);
        if (sign > 0 && placed) {
          pieces([&](R* y, int) { parf_dft<R>(y, nullptr, nullptr, t.start, &cuts, &scale, &m); });
          r2ibrev<R>(x.data(), &size, &reps, t.start, &chunk, &cuts);
        } else if (sign > 0) {
          pieces([&](R* y, int p) { parfh<R>(y, &size, nullptr, t.start, &cuts, &m, &p); });
          r22ibff<R>(x.data(), &size, t.pairs(), &chunk, &cuts, &scale);
        }
        double e = error(in, x.data(), m, sign, scale);
        CHECK(e < allowed, "order %d, %d cuts, sign %d: error %g", m, cuts, sign, e);
        if (first.empty()) first = x;
        // Forward with records is exempt: group 1 of an opening multiplies a sum by the eighth's
        // cosine, while run 1 of a piece multiplies both parts and then adds. The cut decides
        // which happens, and so the last bits.
        CHECK(x == first || (sign < 0 && !placed), "order %d, %d cuts, sign %d", m, cuts, sign);
      }
    }
}

TEST(power_of_two, tables_hold_what_is_documented) {
  check_tables();
}
TEST(power_of_two, another_table_takes_the_place_of_the_first) {
  const failing_memory memory(0);
  dfti_node record{};
  record.length = 8, record.log2_length = 3;
  // The second call gets a record that already has a table. One block held afterwards means that
  // tables do not pile up.
  for (int tables = 0; tables < 2; ++tables) EXPECT_EQ(qbr_dft_avx2_c_fft_init(&record, &record), 0);
  EXPECT_EQ(memory.held(), 1);
  core::free(record.aux_block_a);
}
TEST(power_of_two, reversal) {
  check_reversal<float>(), check_reversal<double>();
}
TEST(power_of_two, stages) {
  check_passes<float>(), check_passes<double>();
  check_places<float>(), check_places<double>();
}
TEST(power_of_two, pieces) {
  check_pieces<float>(), check_pieces<double>();
}
TEST(power_of_two, every_cut_gives_the_same_transform) {
  check_whole<float>(), check_whole<double>();
}

}  // namespace
}  // namespace qbr::test::power_of_two
