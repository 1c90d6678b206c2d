// Transforms of random shapes against the definition.
#include <atomic>
#include <mutex>
#include <set>

#include "dft/commit/chain.h"
#include "dft/commit/four_step.h"
#include "frame/core.h"
#include "tests/dft/records.h"
#include "tests/support/core_replacement.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

template <class R>
void check_random(int rounds) {
  for (int i = 0; i < rounds; ++i) {
    // Set before the record is made, as the slots report this number whenever they are asked.
    threads = random(1, 4);
    settings s;
    // Seven rounds of eight have one to four dimensions, the rest five to seven.
    const int rank = std::max(1, random(0, 7) ? random(1, 4) : random(5, 7));
    s.lengths = random_lengths(rank);
    s.transforms = random(0, 2) ? random(1, 9) : 1;
    // The two scales differ, so a direction that took the other's scale would show.
    if (random(0, 2) == 0) s.scales[0] = 0.5, s.scales[1] = 3;
    s.placement = random(0, 1) ? in_place : out_of_place;
    s.through_core = random(0, 1);
    s.domain = complex_domain;
    s.storage = random(0, 3) ? complex_values : separate_arrays;
    check_complex<R>(s);

    s.domain = real_domain;
    s.storage = complex_values;
    // Matters only where the spectrum is stored as pairs in place; the packed rounds below ignore
    // it.
    s.wide_rows = random(0, 3) == 0;
    check_real<R>(s);
    // check_real() knows the places of packed spectra for one and two dimensions only.
    if (rank <= 2) {
      s.storage = packed_reals;
      s.format = random(ccs, perm);
      check_real<R>(s);
    }
  }
}

// ---- Enough numbers for several threads: the same bits as on one ----

template <class R>
void check_threads(const settings& s, int way, const layout& in, const layout& out) {
  // Twice the size has room for pairs or for two separate arrays, the imaginary parts then
  // starting at in.size.
  std::vector<R> a(2 * in.size), results[2];
  for (R& x : a) x = R(random_value());
  for (int several : {0, 1}) {
    threads = several ? random(2, 5) : 1;
    // A fresh copy for each run, because a transform in place overwrites its input.
    std::vector<R> from = a, &to = results[several];
    to.resize(2 * out.size);
    dfti_node* d = create<R>(s, in, out);
    // The shape must be long enough to be shared among threads. Otherwise both runs would take the
    // same way and their equality would show nothing.
    CHECK(d->methods->commit(d) == 0 && duration(*d) >= shortest_shared, "%s", describe(s).c_str());
    const int status = s.storage == separate_arrays
                           ? compute(d, way, from.data(), from.data() + in.size, to.data(), to.data() + out.size)
                           : compute(d, way, from.data(), to.data());
    CHECK(status == 0, "%s", describe(s).c_str());
    d->free(d);
    if (s.placement == in_place) to = from;
  }
  // No tolerance: dividing the work must not change how a number is computed. The gaps of an
  // output array start as zeros in both runs and are compared too, and a NaN would fail as it
  // equals nothing.
  CHECK(results[0] == results[1], "%s way %d", describe(s).c_str(), way);
}
template <class R>
void check_threads(const std::vector<int>& lengths, int transforms) {
  for (int domain : {complex_domain, real_domain})
    for (int way : {0, 1})
      for (int through_core : {0, 1}) {
        settings s{domain, out_of_place, complex_values, ccs, lengths, transforms, {0.5, 3}, bool(through_core)};
        std::vector<int> half = lengths;
        // The spectrum has n / 2 + 1 pairs along dimension 0. It is the output going forward and
        // the input going back, hence the choice by way below.
        if (domain == real_domain) half[0] = half[0] / 2 + 1;
        const layout in = random_layout(way ? half : lengths, transforms, true, false),
                     out = random_layout(way ? lengths : half, transforms, true, false);
        check_threads<R>(s, way, in, out);
        // Packed spectra are taken for at most two dimensions, and the core library's way refuses
        // separate arrays beyond one, as check_complex() expects.
        if (lengths.size() > 2 || (through_core && domain == complex_domain && lengths.size() > 1)) continue;
        // Despite its name this layout may have gaps. One serves both sides because separate
        // arrays and perm have as many elements as the lengths say, while ccs would need more.
        const layout dense = random_layout(lengths, transforms, true, false);
        s.storage = domain == complex_domain ? int(separate_arrays) : int(packed_reals);
        s.format = perm;
        check_threads<R>(s, way, dense, dense);
      }
}

// Rows with room for whole spectra, in each place and storage.
template <class R>
void check_threads_with_rows() {
  // A row of n + 2 = 10 reals has room for the 5 pairs of a half spectrum, so reals and spectra
  // can lie in the same rows. Counted in pairs, the same row is 5 long.
  constexpr int n = 8, count = 20000, row = n + 2;
  const layout rows{0, row, row * count, {1}}, half_rows{0, row / 2, row * count, {1}};
  for (int placement : {in_place, out_of_place})
    for (auto [domain, storage] :
         {std::pair{complex_domain, complex_values}, {real_domain, complex_values}, {real_domain, packed_reals}})
      for (int way : {0, 1}) {
        // Only here does one side count pairs while the other counts reals. Packed spectra in ccs
        // take n + 2 reals and fit the rows as they are.
        const bool half = domain == real_domain && storage == complex_values;
        check_threads<R>({domain, placement, storage, ccs, {n}, count, {0.5, 3}, true}, way,
                         half && way ? half_rows : rows, half && !way ? half_rows : rows);
      }
}

// An impulse, whose spectrum is known.
template <class R>
void check_long_line() {
  constexpr int n = 1001 * 1000, place = 12345;
  const layout dense{0, n, n, {1}};
  for (int placement : {in_place, out_of_place}) {
    std::vector<R> results[2];
    for (int several : {0, 1}) {
      threads = several ? 3 : 1;
      dfti_node* d = create<R>({complex_domain, placement, complex_values, ccs, {n}, 1, {0.5, 1}, false}, dense, dense);
      CHECK(d->methods->commit(d) == 0, "commit");
      // The cast holds only if the commitment chose the four-step way for this length, since
      // release_data carries no type.
      auto& data = *static_cast<four_step_data<R>*>(d->release_data);
      // With several threads the work area is marked as taken, so the call has to do without it
      // and must still give the same numbers as the run that could use it.
      data.busy = several;  // another call has the work area
      std::vector<R> a(2 * n), b(2 * n);
      a[2 * place] = 1;
      CHECK(compute(d, 0, a.data(), b.data()) == 0, "compute");
      // The call must leave the mark as it found it: a call that did not take the area must not
      // release it either.
      CHECK(data.busy == several && data.lock == 0, "work area");
      results[several] = placement == in_place ? a : b;
      d->free(d);
    }
    CHECK(results[0] == results[1], "placement %d", placement);
    // The step leaves 993 of the 1001000 outputs to look at. k has 64 bits because place * k goes
    // beyond 12 billion.
    for (int64_t k = 0; k < n; k += 1009) {
      // An impulse at place gives output k the angle -2 pi place k / n. The product is reduced by
      // n first, which keeps the angle small and the sine and cosine exact enough.
      const wide angle = -2 * pi * (place * k % n) / n;
      // Halved because the record has a forward scale of 0.5.
      const wide error =
          std::max(fabsl(results[0][2 * k] - cosl(angle) / 2), fabsl(results[0][2 * k + 1] - sinl(angle) / 2));
      CHECK(error < names<R>::tolerance, "output %d: %Lg", int(k), error);
    }
  }
}

// ---- Memory that fails at the n-th request ----

struct {
  // Counts the requests to both allocating functions together, those that fail included.
  std::atomic<int> asked;
  // The number of the request that fails, counted from 1 since asked is set to 0 before each run.
  // 0 lets every request through.
  int failing;
  std::mutex mutex;  // threads ask for memory, too
  // Blocks handed out and not yet given back; what is left after a record is freed was leaked.
  std::set<void*> held;
  void forget(void* block) {
    const std::lock_guard guard(mutex);
    held.erase(block);
  }
  // The functions that were in place before. The replacements call them, and they are put back at
  // the end.
  void* (*malloc)(uint32_t, uint32_t);
  void* (*allocate)(uint32_t, uint32_t);
  void (*free)(void*);
  void (*deallocate)(void*);
} memory;

template <class R>
void check_without_memory(const settings& s) {
  const layout in = random_layout(s.lengths, s.transforms, true, false);
  std::vector<int> half = s.lengths;
  if (s.domain == real_domain) half[0] = half[0] / 2 + 1;
  const layout out = s.placement == in_place ? in : random_layout(half, s.transforms, true, false);
  // Room for pairs in either layout. The contents stay zeros because only statuses and blocks are
  // looked at here.
  std::vector<R> a(2 * (in.size + out.size)), b = a;  // of either layout
  int successes = 0, n = 0;
  // Each run fails one request later than the last, until a run makes fewer than n. If creation,
  // commitment and computing ask 7 times, the runs 1 to 7 fail one request each and run 8 ends the
  // loop.
  while (!successes && ++n < 500) {
    memory.asked = 0, memory.failing = n;
    dfti_node* d = nullptr;
    const std::string name = std::string("dfti_create_") + names<R>::p + (s.domain == complex_domain ? "cmd" : "rmd");
    int status =
        exported<int(dfti_node**, int, const int*, void*)>(name)(&d, s.lengths.size(), s.lengths.data(), nullptr);
    // After a failed creation there is no record to free, and the check of held blocks below shows
    // whether anything stayed behind.
    if (!status) {
      std::vector<int32_t> steps{0};
      steps.insert(steps.end(), in.steps.begin(), in.steps.end());
      d->methods->set_input_strides(d, steps.data());
      steps.assign(1, 0);
      steps.insert(steps.end(), out.steps.begin(), out.steps.end());
      d->methods->set_output_strides(d, steps.data());
      d->methods->set_input_distance(d, in.distance), d->methods->set_output_distance(d, out.distance);
      d->methods->set_transforms(d, s.transforms);
      d->placement = s.placement;
      d->complex_storage = s.storage;
      d->conj_even_storage = complex_values;
      status = d->methods->commit(d);
      R *const from = a.data(), *const to = s.placement == in_place ? from : b.data();
      // With separate arrays the imaginary parts start halfway through each array.
      const int parts = a.size() / 2;
      // Backward runs from the output to the input, so one record serves both directions. The
      // first failure ends the loop, and the record is freed in either case.
      for (int way = 0; way < 2 && !status; ++way) {
        R *const x = way ? to : from, *const y = way ? from : to;
        if (s.storage == complex_values) status = compute(d, way, x, y);
        else if (s.placement == in_place) status = compute(d, way, x, x + parts);
        else status = compute(d, way, x, x + parts, y, y + parts);
      }
      d->free(d);
    }
    // Success is allowed even when a request failed, since a way that needs no memory may have
    // been taken instead. Any other status is an error.
    CHECK(status == 0 || status == no_memory, "%s: %d", describe(s).c_str(), status);
    CHECK(memory.held.empty(), "%s: %d blocks held after request %d", describe(s).c_str(), int(memory.held.size()), n);
    // Emptied so that a leak is reported for one request and not again for those after it.
    memory.held.clear();
    // Fewer requests than n mean that none was refused: the whole course ran undisturbed, and by
    // the next check it must have succeeded.
    successes += memory.asked < n;
    CHECK(memory.asked >= n || status == 0, "%s: %d", describe(s).c_str(), status);
  }
  memory.failing = 0;
}
void check_failing_memory() {
  qbr::core::malloc.get(), qbr::core::allocate.get(), qbr::core::free.get(), qbr::core::deallocate.get();
  auto obtain = [](void* block) {
    const std::lock_guard guard(memory.mutex);
    memory.held.insert(block);
    return block;
  };
  // Static so that the replacements, which must convert to plain function pointers, can use it
  // without a capture.
  static auto keep = obtain;
  // The old function is known only once exchange() returns, so no request may come in between. The
  // same holds for the three below.
  memory.malloc = qbr::core::malloc.exchange([](uint32_t n, uint32_t to) -> void* {
    return ++memory.asked == memory.failing ? nullptr : keep(memory.malloc(n, to));
  });
  memory.allocate = qbr::core::allocate.exchange([](uint32_t n, uint32_t to) -> void* {
    return ++memory.asked == memory.failing ? nullptr : keep(memory.allocate(n, to));
  });
  // Forgotten before it is freed. The other way round, another thread could be given the same
  // address in between, and its entry would be erased.
  memory.free = qbr::core::free.exchange([](void* p) { memory.forget(p), memory.free(p); });
  memory.deallocate = qbr::core::deallocate.exchange([](void* p) { memory.forget(p), memory.deallocate(p); });
  for (int transforms : {1, 3})
    for (int domain : {complex_domain, real_domain})
      for (int placement : {in_place, out_of_place})
        for (const std::vector<int>& lengths :
             std::vector<std::vector<int>>{{5000}, {40, 60}, {30, 20, 20}, {9, 11, 10, 9}}) {
          // In place one layout is used for both sides, which for reals suits a single line only:
          // rows of pairs and rows of reals need different steps.
          if (domain == real_domain && placement == in_place && (lengths.size() > 1 || transforms > 1)) continue;
          for (int storage : {complex_values, separate_arrays})
            if (storage == complex_values || domain == complex_domain)
              check_without_memory<double>({domain, placement, storage, ccs, lengths, transforms, {1, 1}, false});
        }
  // Put back last, after the records made here have been freed through the replacements.
  qbr::core::malloc.exchange(memory.malloc), qbr::core::allocate.exchange(memory.allocate);
  qbr::core::free.exchange(memory.free), qbr::core::deallocate.exchange(memory.deallocate);
}

// ---- Memory of the caller ----

// The first record of a process decides, so this has one of its own. Returns the number of faults.
int faults_with_caller_memory() {
  alignas(64) static char room[1 << 16];
  // The second member tells whether records are really written, 1, or only counted, 0; next moves
  // on in both cases.
  dfti_mem_cursor cursor{room, 1};
  dfti_memctx context{&cursor, nullptr, nullptr, 0};
  const int n = 100;
  // A fault is counted instead of reported through the test library, because this runs in a forked
  // process whose failures the parent would not see.
  auto create = exported<int(dfti_node**, int, dfti_memctx*)>("dfti_create_dc1d");
  dfti_node *d = nullptr, *other = nullptr;
  int faults = create(&d, n, &context) != 0 || reinterpret_cast<char*>(d) != room;
  const int used = cursor.next - room;
  faults += used != 512 + 4 * 64;
  faults += create(&other, n, nullptr) != 0 || cursor.next != room + used;  // has memory of its own
  std::vector<double> a(2 * n), b(2 * n);
  a[2] = b[2] = 1;
  // One record lies in the caller's room and the other does not; both must turn the same input
  // into the same numbers.
  for (dfti_node* each : {d, other}) {
    set_threads(*each->thread_iface);
    faults += each->methods->commit(each) != 0 || compute(each, 0, each == d ? a.data() : b.data()) != 0;
    each->free(each);
  }
  // Equality alone would also hold if nothing had been computed. The spectrum of an impulse at
  // element 1 has cos(2 pi / 100), about 0.998, where the 1 was.
  faults += a != b || a[2] == 1;
  // Over an existing record that only counts: nothing is written but the cursor.
  cursor = {room, 0};
  context.reuse = 1;
  faults += create(&d, n, &context) != 0 || cursor.next - room != used;

  // With the records of further dimensions it counts what a commitment takes, and has nothing that could compute.
  auto create_several = exported<int(dfti_node**, int, const int*, dfti_memctx*)>("dfti_create_dcmd");
  const int lengths[] = {20, 10, 9};
  int taken[2];
  for (int counts : {0, 1}) {
    // First the records are written and committed, then the same is only counted over them. Both
    // passes start at room, so the distances covered by next can be compared.
    cursor = {room, !counts};
    context.reuse = counts;
    faults += create_several(&d, 3, lengths, &context) != 0 || d->methods->commit(d) != 0;
    taken[counts] = cursor.next - room;
    // The commitment of the written record is undone before the counting pass reuses its memory.
    if (!counts) d->uncommit(d);
  }
  faults += taken[0] != taken[1] || d->compute_fwd;
  return faults;
}

TEST(transforms, of_random_shapes) {
  check_random<double>(12);
  check_random<float>(12);
}
// The core library's way takes them in lines, whose kernels get pairs of arrays.
TEST(transforms, of_lines_in_separate_arrays) {
  threads = 1;
  for (int placement : {in_place, out_of_place})
    for (int transforms : {1, 1, 1, 1, 1, 3, 3, 3}) {  // each time elsewhere in memory
      const settings s{complex_domain, placement, separate_arrays, ccs, {12}, transforms, {0.5, 3}, true};
      check_complex<double>(s);
      check_complex<float>(s);
    }
  check_complex<double>({complex_domain, in_place, separate_arrays, ccs, {4, 3}, 1, {1, 1}, true});  // refused
}
// With rows that fill a vector and others, on both sides of the longest that have roads of their own.
TEST(transforms, of_small_planes) {
  threads = 1;
  // Small enough to try each pair of lengths with each way of storing the spectrum, where random
  // shapes would meet few of these combinations.
  for (int placement : {in_place, out_of_place})
    for (int n0 : {2, 3, 5, 16, 17})
      for (int n1 : {2, 3, 16, 17})
        for (auto [storage, format] : {std::pair<int, int>{complex_values, ccs},
                                       {packed_reals, ccs},
                                       {packed_reals, pack},
                                       {packed_reals, perm}}) {
          const settings s{real_domain, placement, storage, format, {n0, n1}, random(1, 2), {0.5, 3}, false};
          check_real<double>(s);
          check_real<float>(s);
        }
}
// They are copied first.
TEST(transforms, of_reals_whose_spectra_lie_elsewhere_in_their_array) {
  threads = 1;
  for (int transforms : {1, 2}) {
    // The last value sets wide_rows, which only check_real() looks at.
    const settings s{real_domain, in_place, complex_values, ccs, {7, 5, 4}, transforms, {0.5, 3}, true, true};
    check_real<double>(s);
    check_real<float>(s);
  }
}
// Their batch has a record for each direction in which they stand.
TEST(transforms, that_stand_in_a_grid) {
  threads = 1;
  for (auto [domain, storage] : {std::pair<int, int>{complex_domain, complex_values},
                                 {complex_domain, separate_arrays},
                                 {real_domain, complex_values},
                                 {real_domain, packed_reals}})
    for (int placement : {in_place, out_of_place}) {
      const layout line{0, 0, 500, {1}};
      dfti_node* d = create<double>({domain, placement, storage, ccs, {4}, 1, {1, 1}, false}, line, line);
      const bool pairs = storage == complex_values, half = pairs && domain == real_domain;
      // Three transforms 10 apart, five times 100 apart. The output steps are halved for half
      // spectra because they count pairs: 5 pairs take the room of 10 reals.
      dfti_dim batches[] = {{3, 10, half ? 5 : 10, {}}, {5, 100, half ? 50 : 100, {}}};
      const dfti_dims own = std::exchange(d->batch_user, {2, batches});
      EXPECT_EQ(d->methods->commit(d), 0);
      // The record gets its own batch back before it is freed, as batches lives only as long as
      // this round.
      d->batch_user = own;
      const int unit = pairs && !half ? 2 : 1;
      std::vector<double> re(unit * line.size), im(re.size()), to_re(re.size()), to_im(re.size());
      // Transform 7 is the second in the third group, 1 * 10 + 2 * 100 = 210, or 420 where each
      // element is a pair. The last one starts at 420, within the 500 elements of line.
      auto at = [=](int i, int element) { return unit * (i % 3 * 10 + i / 3 * 100 + element); };
      for (int i = 0; i < 15; ++i) re[at(i, 1)] = 1;
      if (storage == separate_arrays) compute(d, 0, re.data(), im.data(), to_re.data(), to_im.data());
      else compute(d, 0, re.data(), to_re.data());
      // An impulse of 1 adds up to 1 in output 0, wherever in the transform it stands. A transform
      // left out would keep the 0 that was there.
      for (int i = 0; i < 15; ++i) EXPECT_EQ((placement == in_place ? re : to_re)[at(i, 0)], 1);
      d->free(d);
    }
}
TEST(transforms, on_several_threads) {
  // Each shape must be long enough to be shared, which check_threads() verifies. They range from
  // many short lines to single long ones, among them the prime 262147.
  const std::vector<std::pair<std::vector<int>, int>> shapes = {{{320, 130}, 1},    {{64, 256}, 3},  {{40, 60, 20}, 1},
                                                                {{12, 16, 10}, 30}, {{16, 16}, 300}, {{100}, 900},
                                                                {{8}, 20000},       {{1 << 17}, 1},  {{262147}, 1}};
  for (const auto& [lengths, transforms] : shapes) {
    check_threads<double>(lengths, transforms);
    check_threads<float>(lengths, transforms);
  }
  check_threads_with_rows<double>();
  check_threads_with_rows<float>();
}
TEST(transforms, of_a_long_line_on_several_threads) {
  check_long_line<double>();
  check_long_line<float>();
}
TEST(transforms, where_no_thread_starts) {
  threads = 4;
  const layout lines{0, 512, 64 * 512, {1}};
  dfti_node* d =
      create<double>({complex_domain, in_place, complex_values, ccs, {512}, 64, {1, 1}, false}, lines, lines);
  ASSERT_EQ(d->methods->commit(d), 0);
  // Replaced after the commitment, so the record was planned for four threads, but no piece handed
  // over is ever run. The results must be right all the same.
  for (auto& run : d->thread_iface->run) run = [](int, dfti_thread_iface::piece, void*) {};
  std::vector<double> x(2 * lines.size, 1);
  EXPECT_EQ(compute(d, 0, x.data()), 0);
  // The first output of the last of the 64 lines is the sum of 512 ones. It would still be 1 if
  // that line had been left out.
  EXPECT_EQ(x[2 * 63 * 512], 512);
  d->free(d);
}
TEST(transforms, without_memory) {
  check_failing_memory();
}
// Elsewhere they would be quicker.
TEST(transforms, of_small_boxes_in_separate_arrays_where_they_lie) {
  threads = 1;
  // The steps 1, 2 and 2 * 9 = 18 leave no gaps, and 162 is the product of the lengths.
  const layout box{0, 162, 162, {1, 2, 18}};
  dfti_node* d = create<float>({complex_domain, in_place, separate_arrays, ccs, {2, 9, 9}, 1, {1, 1}, false}, box, box);
  ASSERT_EQ(d->methods->commit(d), 0);
  std::vector<float> re(box.size, 1), im(box.size);
  // Declared after the commitment and the arrays, whose own requests must succeed, so that it
  // concerns the computing alone.
  const failing_memory memory(1);
  EXPECT_EQ(compute(d, 0, re.data(), im.data()), 0);
  // The sum over a box of ones is its number of elements, 162.
  EXPECT_EQ(re[0], box.size);
  d->free(d);
}
TEST(transforms, in_memory_of_the_caller) {
  // Records made by earlier tests of this process would be inherited by the forked one, and the
  // first record there would no longer be the caller's.
  if (records_made) GTEST_SKIP() << "needs a process of its own: the first record decides";
  EXPECT_EQ(in_forked_process(faults_with_caller_memory).value_or(0), 0);
}

}  // namespace
}  // namespace qbr::test
