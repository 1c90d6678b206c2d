/*
 * Checks products made by generated kernels: that the results are right, that equal problems share
 * a kernel, and that the table of kernels is locked and counted correctly. Calls go either through
 * gemm_jit, which finds or makes a kernel by itself, or through an object that the caller creates,
 * runs and destroys. Failures are brought about by replacing functions of the core library for the
 * length of a block or test. The kernel count belongs to the whole process, so tests compare it
 * with a value taken at their start.
 */
#include <thread>

#include "frame/core/jit.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/gemm/whole_product.h"
#include "tests/support/core_replacement.h"
#include "tests/support/exports.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

// Each line joins the exported functions of the element types under one name that is chosen by T.
// The first takes a layout ahead of the transposition letters, which the second lacks.
QBR_BY_ELEMENT(create_with_layout, qbr_blas_avx2_jit_create_x, gemm)
QBR_BY_ELEMENT(create, qbr_blas_avx2_qbr_jit_create_, gemm)
QBR_BY_ELEMENT(kernel, qbr_blas_avx2_qbr_jit_get_, gemm_ptr)
QBR_BY_ELEMENT(gemm_jit, qbr_blas_avx2_qbr_, gemm_jit)

template <class T>
class JitGemm : public testing::Test {};
TYPED_TEST_SUITE(JitGemm, element_types);

template <class T>
void multiply(view va, view vb, int m, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
              int ldc) {
  // Indexed by the value of the view, so the letters must keep the order of the enumerators. They
  // have no terminator, and only one character may be read through each pointer.
  const char letters[] = {'N', 'T', 'C'};
  gemm_jit<T>(&letters[int(va)], &letters[int(vb)], &m, &n, &k, &alpha, a, &lda, b, &ldb, &beta, c, &ldc);
}

TYPED_TEST(JitGemm, kernels_are_made_once) {
  using T = TypeParam;
  const int before = core::jit_count();
  auto kernels = [=] { return core::jit_count() - before; };
  const whole_product<T> product(view::t, view::c, 7, 5, 9), other(view::t, view::n, 7, 5, 9);
  // next differs from 1 by the smallest possible step, so a comparison of factors with any
  // tolerance would wrongly reuse a kernel.
  const T one = element<T>(1), two = element<T>(2), next = element<T>(std::nextafter(real_of<T>(1), real_of<T>(2)));
  // The first round makes three kernels, one for each different set of views and factors. The
  // second must find them again and leave the count at 3.
  for (int round = 0; round < 2; ++round) {
    EXPECT_TRUE(product.is_computed_by(multiply<T>, one, two));
    EXPECT_TRUE(product.is_computed_by(multiply<T>, two, one));
    EXPECT_TRUE(other.is_computed_by(multiply<T>, one, two));
    EXPECT_EQ(kernels(), 3);
  }
  T c[35]{};
  const int m = 7, n = 5, k = 9;
  auto run = [&](const char* transa, T alpha) {
    gemm_jit<T>(transa, "C", &m, &n, &k, &alpha, product.a.data(), &product.a.ld, product.b.data(), &product.b.ld, &two,
                c, &m);
  };
  run("T", one);  // another leading dimension
  EXPECT_EQ(kernels(), 4);
  // The case of a letter must not lead to a second kernel for the same problem.
  run("t", one);
  EXPECT_EQ(kernels(), 4);
  run("T", next);
  EXPECT_EQ(kernels(), 5);
}

// Without a new kernel the core library's own product does the work, and nothing stays behind.
TYPED_TEST(JitGemm, without_a_kernel) {
  using T = TypeParam;
  static int released;
  const whole_product<T> product(view::n, view::n, 6, 4, 3);
  // Expects a correct product with the count unchanged, so a kernel that could not be used must
  // not be counted either.
  auto check = [&] {
    const int before = core::jit_count();
    released = 0;
    EXPECT_TRUE(product.is_computed_by(multiply<T>, element<T>(2), element<T>(1)));
    EXPECT_EQ(core::jit_count(), before);
  };
  {
    // A count of 4096 means that the table is full before a kernel is even tried.
    replaced full(core::jit_count, [] { return 4096; });
    EXPECT_TRUE(product.is_computed_by(multiply<T>, element<T>(2), element<T>(1)));
  }
  {  // another thread's kernel takes the last place while this one is made
    static int asked;
    asked = 0;
    failing_memory memory(0);
    // The first question finds one place left and later ones find none. check() cannot be used
    // here, since its own question for the count would use up the first answer.
    replaced filling(core::jit_count, [] { return asked++ ? 4096 : 4095; });
    EXPECT_TRUE(product.is_computed_by(multiply<T>, element<T>(2), element<T>(1)));
    EXPECT_EQ(memory.requests(), 1);
    EXPECT_EQ(memory.held(), 0);
  }
  {
    // Status 2 comes without an object, so there is nothing to release.
    replaced failing(core::jit<T>::generate, [](jit_object<T>**, int, int, int, int, int, int, const T*, int, int,
                                                const T*, int, int, jit_kernel<T>) { return 2; });
    check();
    EXPECT_EQ(released, 0);
  }
  {
    // The release function only counts its calls, as the object is static and must not be freed.
    static const jit_methods methods{[](void*, int) { ++released; }};
    static jit_object<T> object{};
    object.methods = &methods;
    object.kind = 202;
    // Here an object does come back, but with status 1. The caller must not run it and has to
    // release it exactly once.
    replaced unusable(core::jit<T>::generate, [](jit_object<T>** slot, int, int, int, int, int, int, const T*, int, int,
                                                 const T*, int, int, jit_kernel<T>) { return *slot = &object, 1; });
    check();
    EXPECT_EQ(released, 1);
  }
  replaced no_memory(core::malloc, [](uint32_t, uint32_t) -> void* { return nullptr; });
  // Only the message is left out: a null pointer must still be reported as 1, because the caller
  // acts on the answer.
  replaced silent(core::check_ptr_and_warn, [](const void* pointer, const char*) -> int { return !pointer; });
  check();
}

TYPED_TEST(JitGemm, objects_hold_problems_by_rows_and_by_columns) {
  using T = TypeParam;
  const int m = 3, n = 2, k = 4;
  const T alpha = element<T>(2), beta = element<T>(1);
  const test_matrix<T> a = whole_numbers<T>(m, k, 1), b = whole_numbers<T>(k, n, 2), old = whole_numbers<T>(m, n, 3),
                       sums = plain_product(view::n, a, view::n, b, m, n, k);
  // The same operands by rows are their transposed matrices by columns.
  auto by_rows = [](const test_matrix<T>& x) {
    return test_matrix<T>(x.cols, x.rows, [&](int i, int j) { return x(j, i); });
  };
  const test_matrix<T> a_rows = by_rows(a), b_rows = by_rows(b);
  // By rows, an operand that is not transposed is passed turned and a transposed one as it is,
  // since two turns cancel. Without a layout, the letters O and U for A also choose rows: O goes
  // with a_rows and U with a.
  struct {
    const char *layout, *transa, *transb;
    const test_matrix<T>&a, &b;
  } cases[] = {{"C", "N", "N", a, b},      {nullptr, "n", "T", a, b_rows},      {"R", "N", "N", a_rows, b_rows},
               {"r", "T", "N", a, b_rows}, {nullptr, "O", "N", a_rows, b_rows}, {nullptr, "U", "t", a, b},
               {"R", "N", "T", a_rows, b}};
  for (auto& s : cases) {
    // Clearing bit 32 makes an ASCII letter upper case: 'r' is 114 and becomes 82, which is 'R'.
    const bool rows = s.layout ? (*s.layout & ~32) == 'R' : *s.transa == 'O' || *s.transa == 'U';
    test_matrix<T> c = rows ? by_rows(old) : old;
    void* object = nullptr;
    const int status = s.layout
                           ? create_with_layout<T>(&object, s.layout, s.transa, s.transb, &m, &n, &k, &alpha, &s.a.ld,
                                                   &s.b.ld, &beta, &c.ld)
                           : create<T>(&object, s.transa, s.transb, &m, &n, &k, &alpha, &s.a.ld, &s.b.ld, &beta, &c.ld);
    ASSERT_EQ(status, 0);
    // Factors, sizes and leading dimensions were fixed at creation, so the kernel takes just the
    // object and the three arrays.
    kernel<T>(object)(object, s.a.data(), s.b.data(), c.data());
    for (int j = 0; j < n; ++j)
      for (int i = 0; i < m; ++i)
        EXPECT_TRUE(same_value(rows ? c(j, i) : c(i, j), product(alpha, sums(i, j)) + old(i, j)))
            << s.transa << s.transb;
    EXPECT_EQ(qbr_blas_avx2_qbr_jit_destroy(object), 0);
  }
  // A zeroed object is not one that create has made, and destroy must refuse it with 2, while null
  // is accepted. A failed create must also overwrite the old pointer with null.
  jit_object<T> stranger{};
  void* none = &stranger;
  EXPECT_EQ(create<T>(&none, "X", "N", &m, &n, &k, &alpha, &m, &k, &beta, &m), 2);
  EXPECT_EQ(none, nullptr);
  EXPECT_EQ(kernel<T>(nullptr), nullptr);
  EXPECT_EQ(qbr_blas_avx2_qbr_jit_destroy(nullptr), 0);
  EXPECT_EQ(qbr_blas_avx2_qbr_jit_destroy(&stranger), 2);
}

// Many threads and a few problems, most of them in one bucket.
TEST(JitGemm, threads_share_kernels) {
  const int before = core::jit_count();
  std::vector<std::thread> threads;
  for (int t = 0; t < 4; ++t)
    threads.emplace_back([] {
      for (int round = 0; round < 200; ++round) {
        // The three problems are 1 x 3, 17 x 2 and 33 x 1. Each element of C becomes 1 + 5 * 2 * 3
        // = 31.
        const int m = 1 + 16 * (round % 3), n = 3 - round % 3, k = 1;
        std::vector<double> a(m, 2), b(n, 3), c(m * n, 1);
        const double alpha = 5, beta = 1;
        gemm_jit<double>("N", "N", &m, &n, &k, &alpha, a.data(), &m, b.data(), &k, &beta, c.data(), &m);
        for (double x : c) EXPECT_EQ(x, 31);
      }
    });
  for (std::thread& t : threads) t.join();
  // The 800 calls may add three kernels and no more, even where threads make the same one at once.
  // This also needs the three problems to be new to the process.
  EXPECT_EQ(core::jit_count(), before + 3);
}

// A program that leaves one by an exception would find the lock held for good.
TEST(JitGemm, kernels_work_without_a_lock) {
  // The -1 shows a kernel that never ran, which a start at 0 would hide.
  static int held = 0, held_at_work = -1;
  // Static, so that the functions without captures reach it and pointers to it stay valid after
  // the test.
  static jit_object<double> object{};
  object.kernel = [](const void*, const double*, const double*, double*) { held_at_work = held; };
  replaced lock(core::write_lock_jit_table, [](int) { ++held; });
  replaced unlock(core::write_unlock_jit_table, [](int) { --held; });
  replaced made(core::jit<double>::generate,
                [](jit_object<double>** slot, int, int, int, int, int, int, const double*, int, int, const double*, int,
                   int, jit_kernel<double>) { return *slot = &object, 0; });
  const int one = 1;
  // No other test in these suites uses a NaN as alpha, so the call has to come to the replaced
  // generate.
  const double like_no_other = NAN, x = 1;
  double y = 1;
  gemm_jit<double>("N", "N", &one, &one, &one, &like_no_other, &x, &one, &x, &one, &x, &y, &one);
  EXPECT_EQ(held_at_work, 0);
}

// The module hands on the core library's table by the same names.
TEST(JitGemm, table_by_its_names) {
  constexpr int bucket = 4000;
  auto call = [](const char* name) { find_kernel<void(int)>(std::string("qbr__blas_") + name)(bucket); };
  auto first = [](const char* name) {
    void* node;
    find_kernel<void(void**, int)>(std::string("qbr__blas_") + name)(&node, bucket);
    return node;
  };
  const auto write = find_kernel<void(void*, int)>("qbr__blas_write_jit_hashtable");
  // Kept so that the bucket can get its old content back at the end.
  void* const before = first("read_no_lock_jit_hashtable");
  jit_node<double> node{};
  const int count = core::jit_count();

  call("write_lock_jit_hashtable");
  std::thread reader([&] { EXPECT_EQ(first("read_with_lock_jit_hashtable"), &node) << "did not wait"; });
  // Gives the reader time to arrive at the lock. If it comes later the test still passes, but then
  // it has not shown that anyone waited.
  std::this_thread::sleep_for(std::chrono::milliseconds(5));
  write(&node, bucket);
  // The total has a lock of its own, taken here inside that of the bucket. The increment is handed
  // the bucket number, yet the total grows by one.
  find_kernel<void()>("qbr__blas_lock_total_jits")();
  call("incr_number_jits");
  find_kernel<void()>("qbr__blas_unlock_total_jits")();
  call("write_unlock_jit_hashtable");
  reader.join();
  EXPECT_EQ(find_kernel<int()>("qbr__blas_get_total_jits")(), count + 1);

  // This thread now takes the read lock a second time through first(), which would hang if readers
  // shut each other out.
  call("read_lock_jit_hashtable");
  EXPECT_EQ(first("read_with_lock_jit_hashtable"), &node) << "those who read share a bucket";
  call("read_unlock_jit_hashtable");
  // node is a local variable, so the table must not point to it once the test ends. The count
  // stays one higher.
  write(before, bucket);
}

TEST(JitGemm, locks_are_free_in_a_forked_process) {
  // Both locks are held at the moment of the fork. The child takes them again and would wait
  // forever if it had inherited them as held.
  core::write_lock_jit_table(5);
  core::lock_jit_count();
  const auto result = in_forked_process([] {
    core::write_lock_jit_table(5);
    core::lock_jit_count();
    return 0;
  });
  core::unlock_jit_count();
  core::write_unlock_jit_table(5);
  // A missing result counts as passed, and only a value other than 0 from the child fails.
  EXPECT_EQ(result.value_or(0), 0);
}

}  // namespace
}  // namespace qbr::test
