// Transform records as programs meet them: through the exported functions, with layouts that have gaps.
#pragma once

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdarg>
#include <cstdio>
#include <functional>
#include <random>
#include <string>
#include <thread>
#include <vector>

#include "frame/library_search.h"
#include "frame/records/dft.h"
#include "tests/support/guarded.h"

namespace qbr::test {

using namespace dft;
using wide = long double;
constexpr wide pi = 3.14159265358979323846264338327950288L;

// Text beyond 399 characters is cut, as vsnprintf writes no more than the size it is given, the
// closing zero included. The attribute has the compiler check the arguments against the format, so
// a long double needs %Lg.
[[gnu::format(gnu_printf, 1, 2)]] inline std::string formatted(const char* format, ...) {
  char buffer[400];
  va_list values;
  va_start(values, format);
  std::vsnprintf(buffer, sizeof buffer, format, values);
  va_end(values);
  return buffer;
}
// With a text that says which case it was
#define CHECK(condition, ...) \
  if (!(condition)) ADD_FAILURE() << #condition << "  " << formatted(__VA_ARGS__)

// Goes up when exported() looks up a creating function, not when a record comes into being. The
// test in memory of the caller skips itself unless this is still 0.
inline int records_made = 0;

// Of this program, so that the memory of what it calls can fail.
template <class Signature>
inline Signature* exported(const std::string& name) {
  records_made += name.starts_with("dfti_create");
  void* found = find_function(nullptr, ("qbr_dft_avx2_" + name).c_str());
  // The comma keeps both calls under the one condition. A missing name ends the process here,
  // because the callers use the pointer without a check.
  if (!found) std::printf("missing: %s\n", name.c_str()), std::exit(1);
  return reinterpret_cast<Signature*>(found);
}

// The seed is fixed, so the same tests run in the same order draw the same shapes; one draw more
// or less shifts what comes later. The engine has no lock, so draws belong on the main thread.
inline std::mt19937 engine(7);
// Both ends can come up. random(0, 2) is 0 in one case of three, and the odds in the functions
// below rest on that.
inline int random(int low, int high) {
  return std::uniform_int_distribution<int>(low, high)(engine);
}
inline wide random_value() {
  return std::uniform_real_distribution<double>(-1, 1)(engine);
}

struct cell {
  wide re, im;
};

// The transform along every dimension by its definition, dimension 0 being the fastest.
inline void define(std::vector<cell>& x, const std::vector<int>& lengths, int sign) {
  // The distance between neighbours along the current dimension, which is the product of the
  // lengths before it: for lengths {2, 3} it is 1 and then 2. The result replaces x and is not
  // scaled.
  int inner = 1;
  for (int n : lengths) {
    std::vector<cell> line(n), turns(n);
    for (int i = 0; i < n; ++i) turns[i] = {cosl(2 * pi * i / n), sign * sinl(2 * pi * i / n)};
    for (int start = 0; start < int(x.size()); ++start) {
      // A line begins where the index along this dimension is 0. With inner 2 and n 3, the starts
      // 0 and 1 pass, while 2 to 5 lie on lines already begun.
      if (start / inner % n) continue;
      for (int k = 0; k < n; ++k) {
        cell sum{0, 0};
        for (int j = 0; j < n; ++j) {
          // Turns repeat after n, so the product is reduced to an index of the table. It is taken
          // in 64 bits to keep it from overflowing.
          const cell a = x[start + j * inner], w = turns[int64_t(j) * k % n];
          sum.re += a.re * w.re - a.im * w.im;
          sum.im += a.re * w.im + a.im * w.re;
        }
        // Kept aside until the line is done, because the later sums still need the inputs in x.
        line[k] = sum;
      }
      for (int k = 0; k < n; ++k) x[start + k * inner] = line[k];
    }
    inner *= n;
  }
}

// Steps that leave gaps, the batch anywhere among the dimensions.
struct layout {
  // Counted in elements of the array described, which are reals or pairs, so users multiply by two
  // where elements are pairs. size includes the offset and a gap at the end.
  int offset = 0, distance = 0, size = 0;
  std::vector<int> steps;

  int at(const std::vector<int>& index, int t) const {
    int place = offset + t * distance;
    for (size_t k = 0; k < steps.size(); ++k) place += index[k] * steps[k];
    return place;
  }
};
// Each step is at least as long as what the steps before it cover, so no two elements share a
// place. Dense, lengths {4, 3} and 2 transforms get the steps 1 and 4, distance 12 and size 24.
inline layout random_layout(const std::vector<int>& lengths, int transforms, bool keep_order, bool dense) {
  const int rank = lengths.size();
  // The entry equal to rank stands for the batch, the others for the dimensions.
  std::vector<int> order(rank + 1);
  for (int i = 0; i <= rank; ++i) order[i] = i;
  if (!dense) {
    // The rotation brings the batch to the front, where numbers of different transforms alternate
    // while the dimensions keep their order. With keep_order nothing beyond that may change.
    if (!keep_order && random(0, 1)) std::shuffle(order.begin(), order.end(), engine);
    else if (random(0, 3) == 0) std::rotate(order.begin(), order.end() - 1, order.end());
  }
  layout l;
  l.steps.resize(rank);
  int step = dense ? 1 : random(0, 2) ? 1 : random(2, 3);
  for (int k : order) {
    (k == rank ? l.distance : l.steps[k]) = step;
    step *= k == rank ? transforms : lengths[k];
    // In one case of three a gap follows: after step 1 and length 4, the next step is then 5 to 7
    // instead of 4.
    if (!dense) step += random(0, 2) ? 0 : random(1, 3);
  }
  l.offset = dense || random(0, 3) ? 0 : random(1, 5);
  l.size = l.offset + step;
  return l;
}

inline void for_each(const std::vector<int>& lengths, const std::function<void(const std::vector<int>&, int)>& visit) {
  std::vector<int> index(lengths.size(), 0);
  int total = 1;
  for (int n : lengths) total *= n;
  for (int i = 0; i < total; ++i) {
    // The number is taken apart with dimension 0 fastest, as in define(), so i is also the place
    // in the array that define() works on. For lengths {2, 3}, 5 gives the index {1, 2}.
    int rest = i;
    for (size_t k = 0; k < lengths.size(); ++k) index[k] = rest % lengths[k], rest /= lengths[k];
    visit(index, i);
  }
}

// ---- Random transforms ----

inline int threads = 1;
inline void set_threads(dfti_thread_iface& slots) {
  // These lambdas capture nothing and read the global when they are called, so a change of threads
  // also reaches records that exist already.
  slots.most_threads = slots.count = slots.batch_count = [] { return threads; };
  slots.rules = [] { return 1; };
  for (auto& run : slots.run)
    run = [](int pieces, dfti_thread_iface::piece piece, void* context) {
      if (pieces % 2) {  // one after the other, the last first
        for (int i = pieces; i-- > 0;) piece(i, pieces, context);
      } else {
        // An even number of pieces runs at once on real threads, an odd one backwards on the
        // calling thread. Pieces that lean on their order or write to the same places can thus
        // show in the results.
        std::vector<std::thread> team;
        for (int i = 0; i < pieces; ++i) team.emplace_back(piece, i, pieces, context);
        for (auto& thread : team) thread.join();
      }
    };
}

// domain, placement, transforms and through_core have no default, so a variable declared without
// values needs them set before use.
struct settings {
  int domain, placement, storage = complex_values, format = ccs;
  std::vector<int> lengths;
  int transforms;
  // Indexed by way: the first for forward, the second for backward.
  double scales[2] = {1, 1};
  bool through_core;       // only the core library's way
  bool wide_rows = false;  // of a half spectrum in place: they take four times the room of reals
};

template <class R>
struct names;
template <>
struct names<float> {
  static constexpr const char* p = "s";
  static constexpr wide tolerance = 3e-6L;
};
template <>
struct names<double> {
  static constexpr const char* p = "d";
  static constexpr wide tolerance = 1e-13L;
};

inline std::string describe(const settings& s) {
  std::string text = s.domain == complex_domain ? "complex" : "real";
  text += s.placement == in_place ? " in" : " out";
  text += " storage " + std::to_string(s.storage) + " format " + std::to_string(s.format);
  for (int n : s.lengths) text += " " + std::to_string(n);
  return text + " x" + std::to_string(s.transforms) + (s.through_core ? " through core" : "") + " threads " +
         std::to_string(threads);
}

template <class R>
inline dfti_node* create(const settings& s, const layout& in, const layout& out) {
  const int rank = s.lengths.size();
  dfti_node* d = nullptr;
  // The name is put together from precision, domain and shape: float, real and two dimensions give
  // dfti_create_srmd. A single dimension has a function of its own that takes the length by value.
  const std::string name = std::string("dfti_create_") + names<R>::p + (s.domain == complex_domain ? "c" : "r");
  const int status =
      rank == 1 ? exported<int(dfti_node**, int, void*)>(name + "1d")(&d, s.lengths[0], nullptr)
                : exported<int(dfti_node**, int, const int*, void*)>(name + "md")(&d, rank, s.lengths.data(), nullptr);
  CHECK(status == 0 && d, "creation");
  set_threads(*d->thread_iface);
  const dfti_node_methods& m = *d->methods;
  // The offset travels as the first stride, ahead of one step for each dimension, so the array
  // holds rank + 1 numbers.
  std::vector<int32_t> steps{in.offset};
  steps.insert(steps.end(), in.steps.begin(), in.steps.end());
  m.set_input_strides(d, steps.data());
  steps.assign(1, out.offset);
  steps.insert(steps.end(), out.steps.begin(), out.steps.end());
  m.set_output_strides(d, steps.data());
  m.set_input_distance(d, in.distance);
  m.set_output_distance(d, out.distance);
  m.set_transforms(d, s.transforms);
  m.set_scale(d, s.scales[0], 4);
  m.set_scale(d, s.scales[1], 5);
  d->placement = s.placement;
  (s.domain == complex_domain ? d->complex_storage : d->conj_even_storage) = s.storage;
  d->packed_format = s.format;
  // Static because the record goes on pointing here after create() has returned. Records of the
  // same R share it, and the second slot stays null.
  static const dfti_bkd* core_only[2] = {};
  if (s.through_core) {
    // The entry whose free is null is taken for the core library's. The search has no other end,
    // so the list must hold such an entry.
    auto backend = d->bkdlist;
    while ((*backend)->free) ++backend;
    core_only[0] = *backend;
    d->bkdlist = core_only;
  }
  return d;
}

// Arguments in the order of compute entries.
inline int compute(dfti_node* d, int way, void* a, void* b = nullptr, void* c = nullptr, void* e = nullptr) {
  // With separate arrays the order is real and imaginary input, then real and imaginary output;
  // with pairs it is input, then output. A record without an entry for this direction gives -1
  // instead of a call through null.
  auto entry =
      reinterpret_cast<int (*)(dfti_node*, void*, void*, void*, void*, int)>(way ? d->compute_bwd : d->compute_fwd);
  return entry ? entry(d, a, b, c, e, 0) : -1;
}

// What an array must hold: numbers, or what was there before.
template <class R>
struct expectation {
  struct number {
    int place;
    wide value;
  };
  std::vector<number> numbers;
  std::vector<int> any;  // may have been written
  // Errors are judged in relation to this magnitude, not number by number, since small outputs
  // carry the rounding of large ones.
  wide largest = 0;

  void add(int place, wide value) {
    numbers.push_back({place, value});
    largest = std::max(largest, fabsl(value));
  }
  void compare(const guarded<R>& a, bool gaps, const settings& s, const char* what) const {
    std::vector<char> known(a.size());
    wide worst = 0;
    for (auto [place, value] : numbers) {
      const wide error = fabsl(a.data()[place] - value);
      worst = error <= worst ? worst : error;  // takes NaN, too
      // Without this a NaN would be forgotten: comparing the next error with it is false as well,
      // so that error would take its place. 1e30 stays and fails the check.
      if (error != error) worst = 1e30L;
      known[place] = 1;
    }
    // The floor of 1e-3 keeps the bound above zero where zeros are expected. For doubles with a
    // largest number of 20 the bound is 2e-12.
    CHECK(worst <= names<R>::tolerance * std::max(largest, wide(1e-3)), "%s %s: error %.3Lg of %.3Lg", what,
          describe(s).c_str(), worst, largest);
    if (!gaps) return;
    for (int place : any) known[place] = 1;
    int touched = 0;
    // Untouched places hold NaN, which is not equal to itself, so a place that equals itself has
    // been written.
    for (size_t i = 0; i < a.size(); ++i) touched += !known[i] && a.data()[i] == a.data()[i];
    CHECK(touched == 0, "%s %s: %d gaps written", what, describe(s).c_str(), touched);
  }
};

template <class R>
inline std::vector<std::vector<cell>> random_cells(int transforms, int total, bool real) {
  std::vector<std::vector<cell>> all(transforms, std::vector<cell>(total));
  // Rounded to R first, so that the definition starts from exactly the numbers the library gets.
  // Otherwise the rounding of the input would count as an error of the transform.
  for (auto& x : all)
    for (cell& c : x) c = {wide(R(random_value())), real ? 0 : wide(R(random_value()))};
  return all;
}

template <class R>
inline void check_complex(settings s) {
  int total = 1;
  for (int n : s.lengths) total *= n;
  const bool separate = s.storage == separate_arrays, in = s.placement == in_place;
  const layout from = random_layout(s.lengths, s.transforms, false, random(0, 2) == 0);
  const layout to = in ? from : random_layout(s.lengths, s.transforms, false, random(0, 2) == 0);
  // In place the record is at times given an output layout that does not fit, with the lengths as
  // steps and a distance of 1. It must have no influence, as the results are looked for where the
  // input lay.
  dfti_node* d = create<R>(s, from, in && random(0, 1) ? layout{0, 1, 1, s.lengths} : to);
  const int status = d->methods->commit(d);
  if (s.through_core && separate && d->rank > 1 && !status) {  // only lines
    // The commitment succeeds and the refusal comes from compute(), so this array merely provides
    // pointers to pass.
    guarded<R> a(8);
    CHECK(compute(d, 0, a.data(), a.data(), a.data(), a.data()) == unsupported, "%s", describe(s).c_str());
    return d->free(d);
  }
  CHECK(status == 0, "commit %d: %s", status, describe(s).c_str());
  if (status) return d->free(d);
  for (int way : {0, 1}) {
    auto x = random_cells<R>(s.transforms, total, false);
    const int unit = separate ? 1 : 2;
    guarded<R> a(unit * from.size), ai(separate ? from.size : 0), b(unit * to.size), bi(separate ? to.size : 0);
    expectation<R> re, im, input;
    for (int t = 0; t < s.transforms; ++t) {
      for_each(s.lengths, [&](const std::vector<int>& index, int i) {
        const int at = from.at(index, t) * unit;
        a.data()[at] = R(x[t][i].re);
        (separate ? ai.data()[at] : a.data()[at + 1]) = R(x[t][i].im);
        // Out of place, the numbers put into a must still be there afterwards, with its gaps
        // unwritten.
        input.add(at, x[t][i].re);
        if (!separate) input.add(at + 1, x[t][i].im);
      });
      // This replaces x[t] by its transform, so the input has to be stored before.
      define(x[t], s.lengths, way ? 1 : -1);
      for_each(s.lengths, [&](const std::vector<int>& index, int i) {
        const int at = to.at(index, t) * unit;
        re.add(at, x[t][i].re * s.scales[way]);
        separate ? im.add(at, x[t][i].im * s.scales[way]) : re.add(at + 1, x[t][i].im * s.scales[way]);
      });
    }
    const int result =
        separate ? in ? compute(d, way, a.data(), ai.data()) : compute(d, way, a.data(), ai.data(), b.data(), bi.data())
                 : compute(d, way, a.data(), in ? nullptr : b.data());
    CHECK(result == 0, "compute %d: %s", result, describe(s).c_str());
    re.compare(in ? a : b, true, s, way ? "backward" : "forward");
    if (separate) im.compare(in ? ai : bi, true, s, "imaginary");
    if (!in) input.compare(a, true, s, "input");
  }
  d->free(d);
}
// ---- Half spectra ----

// Calls visit(place in reals from the first element, index in the whole spectrum, 0 real or 1 imaginary part).
inline void packed_places(int format, int n, const std::function<void(int, int, int)>& visit) {
  // For n = 4, ccs has output 1 at 2 and 3 and output 2 at 4; pack has them at 1, 2 and 3; perm
  // has output 2 at 1 and output 1 at 2 and 3. For odd n, perm equals pack. The imaginary parts of
  // outputs 0 and n / 2 are zero and get no visit, though ccs has room for them.
  for (int k = 0; 2 * k <= n; ++k) {
    const bool real = k == 0 || 2 * k == n;
    int place = format == ccs ? 2 * k : format == pack || n % 2 ? 2 * k - 1 : real ? 1 : 2 * k;
    // For output 0 the formulas give -1 in pack and 1 in perm of even n.
    if (k == 0) place = 0;
    visit(place, k, 0);
    if (!real) visit(place + 1, k, 1);
  }
}

template <class R>
inline void check_real(settings s) {
  const int rank = s.lengths.size(), n0 = s.lengths[0];
  int total = 1;
  for (int n : s.lengths) total *= n;
  const bool in = s.placement == in_place, rows = s.storage == complex_values || s.format == complex_rows;
  const int unit = rows ? 2 : 1;
  std::vector<int> reals = s.lengths, spectrum = s.lengths;
  // The outputs past n0 / 2 are conjugates of others and are not stored: 7 reals give 4 pairs, 8
  // give 5. In ccs each dimension gets two more reals instead.
  if (rows) spectrum[0] = n0 / 2 + 1;
  else if (s.format == ccs)
    for (int& n : spectrum) n += 2;
  // In place and packed, reals and spectrum share one layout, so it is drawn with the lengths of
  // the spectrum, the larger of the two in ccs.
  layout real =
      random_layout(in ? (rows ? std::vector<int>(reals) : spectrum) : reals, s.transforms, true, random(0, 2) == 0);
  layout half = in && !rows ? real : random_layout(spectrum, s.transforms, true, random(0, 2) == 0);
  if (in && rows) {
    if (s.wide_rows) {
      // For lengths {7, 5} the rows of reals start 7 apart, and those of the spectrum 14 pairs, or
      // 28 reals, apart.
      real = half = random_layout(reals, s.transforms, true, true);
      for (int k = 1; k < rank; ++k) half.steps[k] *= 2;
      half.distance *= 2, half.size *= 2;
    } else if (rank > 1 || random(0, 1)) {  // rows start together
      if (half.steps[0] != 1) half = random_layout(spectrum, s.transforms, true, true);
      real = half;
      // A pair takes the room of two reals, so rows start together when the steps of the reals are
      // twice those of the pairs. For 8 reals, rows of 5 pairs are rows of 10 reals with 2 unused.
      real.steps[0] = 1;
      for (int k = 1; k < rank; ++k) real.steps[k] *= 2;
      real.distance *= 2, real.offset *= 2, real.size *= 2;
      // A distance below the last step means that the batch lies within the transform, and a dense
      // layout is taken instead. real is copied anew here, so its steps are doubled once more
      // below.
      if (half.distance < half.steps[rank - 1])
        half = random_layout(spectrum, s.transforms, true, true), real = half, real.size *= 2, real.distance *= 2;
      for (int k = 1; k < rank; ++k) real.steps[k] = 2 * half.steps[k];
    } else {
      // A single dimension may also have unrelated steps for reals and pairs. If both steps are 1,
      // one dense layout serves both, with the distance doubled for the reals.
      real.offset = half.offset = 0;
      if (real.steps[0] == 1 && half.steps[0] == 1)
        half = real = random_layout(spectrum, s.transforms, true, true), real.distance *= 2;
    }
  }
  for (int way : {0, 1}) {
    const layout &from = way ? half : real, &to = way ? real : half;
    // The directions swap the two layouts, so each gets a record of its own, where check_complex()
    // uses one for both.
    dfti_node* d = create<R>(s, from, to);
    const int status = d->methods->commit(d);
    CHECK(status == 0, "commit %d: %s", status, describe(s).c_str());
    if (status) {
      d->free(d);
      continue;
    }
    auto x = random_cells<R>(s.transforms, total, true);
    // In place the array must hold either layout. One counts reals and the other possibly pairs,
    // so both are brought to reals first.
    const int size = std::max(real.size, unit * half.size);
    guarded<R> a(in ? size : way ? unit * half.size : real.size), b(in ? 0 : way ? real.size : unit * half.size);
    expectation<R> result;
    for (int t = 0; t < s.transforms; ++t) {
      const std::vector<cell> data = x[t];
      define(x[t], s.lengths, -1);
      // Backward: the input is a spectrum, and the result the data times their number.
      auto put_real = [&](const std::vector<int>& index, int i) {
        const int at = real.at(index, t);
        // The input is the spectrum without a scale, so going back multiplies by the number of
        // elements: for lengths {4, 3} and a scale of 3, the data come out 36 times as large.
        if (way) result.add(at, data[i].re * total * s.scales[1]);
        else a.data()[at] = R(data[i].re);
      };
      auto put_half = [&](int at, wide value) {
        if (way) a.data()[at] = R(value);
        else result.add(at, value * s.scales[0]);
      };
      for_each(s.lengths, put_real);
      if (rows) {
        for_each(spectrum, [&](const std::vector<int>& index, int) {
          int i = 0;
          // The index in the half spectrum becomes the number in the whole one, which has longer
          // rows. For lengths {8, 3}, the index {2, 1} gives 1 * 8 + 2 = 10.
          for (int k = rank - 1; k >= 0; --k) i = i * s.lengths[k] + index[k];
          const int at = 2 * half.at(index, t);
          put_half(at, x[t][i].re);
          // Only in one dimension are these imaginary parts sure to be zero. With more, the
          // conjugate of such an output may be another output of the spectrum.
          const bool zero = rank == 1 && (index[0] == 0 || 2 * index[0] == n0);
          if (zero && way) return;  // holds NaN and must not be read
          put_half(at + 1, zero ? 0 : x[t][i].im);
        });
      } else if (rank == 1) {
        packed_places(s.format, n0, [&](int place, int k, int part) {
          put_half(half.at({place}, t), part ? x[t][k].im : x[t][k].re);
        });
      } else {
        const int n1 = s.lengths[1];
        packed_places(s.format, n0, [&](int place, int k, int part) {
          // Along dimension 1 these columns are spectra of reals themselves, so they are packed
          // once more. The other columns are stored whole, their real and imaginary parts at
          // neighbouring places. Lengths {4, 4} in perm take 4 + 4 + 2 * 4 = 16 reals.
          if (k == 0 || 2 * k == n0)
            packed_places(s.format, n1, [&](int second, int j, int column_part) {
              const cell& value = x[t][k + j * n0];
              put_half(half.at({place, second}, t), column_part ? value.im : value.re);
            });
          else
            for (int j = 0; j < n1; ++j)
              put_half(half.at({place, j}, t), part ? x[t][k + j * n0].im : x[t][k + j * n0].re);
        });
      }
      if (!rows && s.format == ccs && (in || !way))  // places of zeros
        for_each(spectrum, [&](const std::vector<int>& index, int) { result.any.push_back(half.at(index, t)); });
    }
    const int done_status = compute(d, way, a.data(), in ? nullptr : b.data());
    CHECK(done_status == 0, "compute %d: %s", done_status, describe(s).c_str());
    // Where reals and pairs share an array in different layouts, what is left of the input may lie
    // in the gaps of the output, so gaps are not looked at.
    result.compare(in ? a : b, !(in && rows), s, way ? "backward" : "forward");
    d->free(d);
  }
}

inline std::vector<int> random_lengths(int rank) {
  // Indexed by rank, which must be 1 to 7. The bounds fall with the rank because the work of
  // define() grows with the product of the lengths.
  static const int most[] = {0, 200, 40, 20, 9, 6, 4, 3};
  std::vector<int> lengths(rank);
  for (int& n : lengths) n = random(0, 9) ? random(1, most[rank]) : 1;
  if (rank == 1 && random(0, 4) == 0) lengths[0] = std::vector{96, 128, 168, 256, 512, 1000, 1021}[random(0, 6)];
  // Equal lengths along all dimensions; the cap matters for two and three dimensions, whose bounds
  // are above 16.
  if (rank > 1 && random(0, 4) == 0) lengths.assign(rank, std::min(lengths[0], 16));
  return lengths;
}

}  // namespace qbr::test
