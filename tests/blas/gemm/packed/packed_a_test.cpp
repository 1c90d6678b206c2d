// Products that read an op(A) packed before: by one caller after the other (staged), or by groups of threads (team).
#include <thread>
#include <vector>

#include "blas/gemm/packed/team.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {
namespace {

using gemm::stage;

QBR_BY_ELEMENT(gemm_internal, qbr_blas_avx2_x, gemm_internal)
QBR_BY_ELEMENT(gemm_internal_team, qbr_blas_avx2_x, gemm_internal_team)

// op(A) with more rows and steps than are packed. The numbers are whole, so that every road gives the same bits.
template <class T>
struct factors {
  const char* transa;
  test_matrix<T> a = whole_numbers<T>(120, 120, 1), b = whole_numbers<T>(30, 40, 2);

  // Runs one stage for m rows from `first` and k steps from `step` of op(A). A product must be right in any case.
  template <class Run>
  bool run(stage what, int first, int m, Run f, int step = 0, int k = 20) const {
    const int n = 40;
    // Turned, a row of op(A) is a column of a, so the indices change places to reach the same
    // element of op(A).
    const T *block = *transa == 'N' ? &a(first, step) : &a(step, first), alpha = element<T>(2),
            beta = kinds_of_factor<T>()[2];
    test_matrix<T> c = whole_numbers<T>(m, n, 3), expected = c;
    bool done = f(what, gemm::gemm_arguments<T>{transa, "N", &m, &n, &k, &alpha, block, &a.ld, b.data(), &b.ld, &beta,
                                                c.data(), &c.ld});
    // The comparison does not ask whether the stage reported success: a compute that declines the
    // packing has to form the product from `block` all the same. The returned flag therefore tells
    // which road was taken, not whether c is right.
    if (what == gemm::compute) {
      gemm::gemm(view_of(transa), view::n, m, n, k, alpha, block, a.ld, b.data(), b.ld, beta, expected.data(), c.ld);
      EXPECT_TRUE(c == expected) << transa << ", " << m << " rows from " << first;
    }
    return done;
  }
};

// Whether the stage did what it is there for.
template <class T>
bool run_staged(void** state, stage what, const gemm::gemm_arguments<T>& x) {
  // The entry takes the stage as an int by address and returns nonzero when it did not do its
  // work, hence the negation. `state` goes in by address because set_up has to store its result
  // there.
  const int number = what;
  return !gemm_internal<T>(x.transa, x.transb, x.m, x.n, x.k, x.alpha, x.a, x.lda, x.b, x.ldb, x.beta, x.c, x.ldc,
                           &number, state);
}

template <class T>
class PackedA : public testing::Test {};
using elements = testing::Types<float, double, complex<float>, complex<double>>;
TYPED_TEST_SUITE(PackedA, elements);

TYPED_TEST(PackedA, staged) {
  using T = TypeParam;
  const int mr = gemm::block_sizes<T>.mr;
  // With 0 no request fails; the object is here for its count of what is still held at the end.
  failing_memory memory(0);
  for (const char* transa : {"N", "t"}) {
    void* state = nullptr;
    factors<T> x{transa};
    auto run = [&](stage what, int first, int m, int step = 0, int k = 20) {
      return x.run(
          what, first, m, [&](stage what, auto arguments) { return run_staged(&state, what, arguments); }, step, k);
    };
    EXPECT_FALSE(run(gemm::compute, 0, 100)) << "no state";
    EXPECT_TRUE(run(gemm::set_up, 0, 100));
    EXPECT_FALSE(run(gemm::compute, 0, 100)) << "nothing packed";
    EXPECT_TRUE(run(gemm::pack_factor, 0, 100));
    EXPECT_TRUE(run(gemm::compute, 0, 100));
    // A compute may read part of the packing if it starts at a multiple of mr and ends within the
    // packed rows: 4 * mr + (100 - 4 * mr) is exactly 100, while 101 in its place below is one row
    // too many.
    EXPECT_TRUE(run(gemm::compute, 4 * mr, 100 - 4 * mr));
    EXPECT_TRUE(run(gemm::compute, 2 * mr, 50)) << "the last rows lie within a full group";
    EXPECT_FALSE(run(gemm::compute, 2 * mr + 1, 20)) << "between two groups";
    EXPECT_FALSE(run(gemm::compute, 4 * mr, 101 - 4 * mr)) << "more rows than packed";
    EXPECT_FALSE(run(gemm::compute, 0, 50, 1)) << "other steps";
    EXPECT_FALSE(run(gemm::compute, 0, 50, 0, 19)) << "fewer steps";
    // a has only 120 steps, so the refusal must come before op(A) is read.
    EXPECT_FALSE(run(gemm::pack_factor, 0, 100, 0, 1000)) << "no room for that many steps";
    EXPECT_FALSE(run(gemm::compute, 0, 100)) << "the old packing is forgotten";
    // The failed packing has not spoilt the state: it can be filled again without a new set_up,
    // here with fewer rows. The same holds for drop, which takes the packing away but leaves the
    // state to tear_down.
    EXPECT_TRUE(run(gemm::pack_factor, 0, 90));
    EXPECT_TRUE(run(gemm::compute, 0, 90));
    EXPECT_TRUE(run(gemm::drop, 0, 1));
    EXPECT_FALSE(run(gemm::compute, 0, 90));
    EXPECT_FALSE(run(gemm::query, 0, 1)) << "a stage of teams alone";
    EXPECT_TRUE(run(gemm::tear_down, 0, 1));
    EXPECT_EQ(memory.held(), 0);
  }
}

TYPED_TEST(PackedA, staged_while_another_thread_packs) {
  using T = TypeParam;
  void* state = nullptr;
  factors<T> x{"N"};
  auto staged = [&](stage what, auto arguments) { return run_staged(&state, what, arguments); };
  // The state must exist before the threads start and is torn down only after they are joined;
  // only packing and computing may overlap.
  x.run(gemm::set_up, 0, 100, staged);
  auto repeat = [&](stage what) {
    // `what` is captured by value, since the parameter of `repeat` is gone while the thread still
    // runs.
    return std::thread([&, what] {
      // The run comes first in the condition, so it happens for either stage. A compute may find
      // the packing in the making and return false, but its product is still checked in run();
      // each packing must succeed.
      for (int i = 0; i < 100; ++i) EXPECT_TRUE(x.run(what, 0, 100, staged) || what == gemm::compute);
    });
  };
  std::thread threads[] = {repeat(gemm::compute), repeat(gemm::compute), repeat(gemm::pack_factor)};
  for (std::thread& t : threads) t.join();
  x.run(gemm::tear_down, 0, 1, staged);
}

// All members run the same stage, each on its thread. Returns what they agree on.
template <class T>
bool run_group(int size, void** array, int region, stage what, const gemm::gemm_arguments<T>& x, int slot = 0) {
  // One barrier for one stage: it lives on this stack frame, which is left only after all members
  // are joined.
  alignas(64) qbr_team_barrier barrier{};
  const int slots = 2, regions = 2, number = what;
  // Ints and not bools, because std::vector<bool> shares bytes between elements and the members
  // write theirs at the same time.
  std::vector<int> done(size);
  std::vector<std::thread> threads;
  for (int i = 0; i < size; ++i)
    threads.emplace_back([&, i] {
      done[i] = !gemm_internal_team<T>(x.transa, x.transb, x.m, x.n, x.k, x.alpha, x.a, x.lda, x.b, x.ldb, x.beta, x.c,
                                       x.ldc, &number, array, &slot, &slots, &region, &regions, &i, &size, &barrier);
    });
  for (std::thread& t : threads) t.join();
  EXPECT_EQ(std::count(done.begin(), done.end(), done[0]), size) << "members disagree";
  return done[0];
}

TYPED_TEST(PackedA, teams) {
  using T = TypeParam;
  const int mr = gemm::block_sizes<T>.mr;
  for (int size : {1, 3})
    for (const char* transa : {"N", "T"}) {
      void* array = nullptr;
      factors<T> x{transa};
      auto run = [&](stage what, int first, int m, int region = 0) {
        return x.run(what, first, m,
                     [&](stage what, auto arguments) { return run_group<T>(size, &array, region, what, arguments); });
      };
      EXPECT_FALSE(run(gemm::compute, 0, 100)) << "no array";
      EXPECT_TRUE(run(gemm::set_up, 0, 100));
      EXPECT_FALSE(run(gemm::compute, 0, 100)) << "nothing packed";
      EXPECT_TRUE(run(gemm::pack_factor, 0, 100));
      EXPECT_TRUE(run(gemm::compute, 0, 100));
      EXPECT_TRUE(run(gemm::compute, 2 * mr, 50));
      EXPECT_FALSE(run(gemm::compute, 1, 50));
      // A second group, with region 1, reads the packing while the group below, with region 0,
      // reads it and packs anew. Its flags are ignored because a packing may be under way; its
      // products are still compared in run().
      std::thread other([&] {
        for (int i = 0; i < 20; ++i) run(gemm::compute, 0, 100, 1);
      });
      for (int i = 0; i < 20; ++i) {
        run(gemm::compute, 0, 100, 0);
        EXPECT_TRUE(run(gemm::pack_factor, 0, 100));
      }
      other.join();
      EXPECT_TRUE(run(gemm::pack_factor, 0, 20)) << "a member without rows";
      EXPECT_TRUE(run(gemm::compute, 0, 20));
      T place{};
      // Only `a` is set, so query has to do without sizes and the other operands. It writes its
      // answer where `a` points; for types other than double it succeeds too but leaves the zero
      // there.
      gemm::gemm_arguments<T> asked{};
      asked.a = &place;
      EXPECT_TRUE(run_group<T>(size, &array, 0, gemm::query, asked));
      EXPECT_EQ(is_zero(place), (!std::is_same_v<T, double>)) << "double alone learns where the packing lies";
      EXPECT_TRUE(run(gemm::drop, 0, 1));
      EXPECT_FALSE(run(gemm::compute, 0, 20));
      EXPECT_FALSE(run(stage(6), 0, 1)) << "no stage";
      EXPECT_TRUE(run(gemm::tear_down, 0, 1));
    }
}

TYPED_TEST(PackedA, without_memory) {
  using T = TypeParam;
  factors<T> x{"N"};
  // The request of this number fails, so each value breaks off the work at another point. The
  // flags are not looked at, as any stage may decline, but compute must still give the right
  // product and tear_down must leave nothing held.
  for (int failing = 1; failing <= 5; ++failing) {
    failing_memory memory(failing);
    void *state = nullptr, *array = nullptr;
    for (stage what : {gemm::set_up, gemm::pack_factor, gemm::compute, gemm::tear_down}) {
      x.run(what, 0, 100, [&](stage what, auto arguments) { return run_staged(&state, what, arguments); });
      x.run(what, 0, 100, [&](stage what, auto arguments) { return run_group<T>(1, &array, 0, what, arguments); });
    }
    EXPECT_EQ(memory.held(), 0) << failing;
  }
}

// Nothing of what it held is left, whether there is memory for its new buffers or not.
TYPED_TEST(PackedA, a_team_sets_up_its_array_again) {
  using T = TypeParam;
  factors<T> x{"N"};
  for (int failing = 0; failing <= 8; ++failing) {
    failing_memory memory(failing);
    void* array = nullptr;
    auto run = [&](stage what, int slot) {
      return x.run(what, 0, 100,
                   [&](stage what, auto arguments) { return run_group<T>(1, &array, 0, what, arguments, slot); });
    };
    run(gemm::set_up, 0);
    run(gemm::pack_factor, 1);
    run(gemm::compute, 1);
    // set_up meets an array that still owns the packing in slot 1. It has to release that, or the
    // count at the end would not be 0, and the compute after it must not find the old rows.
    run(gemm::set_up, 1);
    EXPECT_FALSE(run(gemm::compute, 1)) << failing;
    run(gemm::tear_down, 0);
    EXPECT_EQ(memory.held(), 0) << failing;
  }
}

TEST(Team, shares_out_whole_blocks) {
  // Whole blocks are dealt out evenly, the first members taking one more where they don't divide,
  // and the incomplete block goes to the last member. 100 in blocks of 12 is 8 blocks and 4 over:
  // 3, 3 and 2 blocks give 36, 36 and 24 + 4. With 30 there are 2 blocks and 6 over, so the third
  // of four members gets nothing.
  struct {
    int members, total, block;
    std::vector<int> lengths;
  } cases[] = {{4, 10, 1, {3, 3, 2, 2}},
               {3, 100, 12, {36, 36, 28}},
               {4, 30, 12, {12, 12, 0, 6}},
               {4, 10, 12, {0, 0, 0, 10}},
               {1, 10, 12, {10}}};
  for (auto& c : cases) {
    auto part = [&](int i) { return gemm::team_member{i, c.members, nullptr}.part(c.total, c.block); };
    // Each part must begin where the one before ended, so that the parts cover the total without
    // gap or overlap.
    for (int i = 0, next = 0; i < c.members; ++i) {
      EXPECT_EQ(part(i).first, next);
      EXPECT_EQ(part(i).count(), c.lengths[i]);
      next = part(i).last;
    }
    EXPECT_EQ(part(c.members).count(), 0) << "no member";
  }
}

}  // namespace
}  // namespace qbr::test
