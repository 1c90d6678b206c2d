// What a program intends to do with a matrix: which hints each format takes, and which of them optimise gets to see.
#include "tests/sparse/matrices.h"

// Exported without a declaration.
extern "C" {
// With C linkage nothing compares these lines with the definitions: a wrong parameter list would
// still link, and the call would go wrong.
int qbr_sparse_set_symgs_hint_i4(qbr::sparse::handle*, int, qbr::sparse::description, int);
int qbr_sparse_set_lu_smoother_hint_i4(qbr::sparse::handle*, int, qbr::sparse::description, int);
int qbr_sparse_set_sm_hint_i4(qbr::sparse::handle*, int, qbr::sparse::description, int, int, int);
}

namespace qbr::test {
namespace {

using namespace sparse;

constexpr description any{general, 0, 0}, low{triangular, lower, non_unit};

TEST(sparse_hints, of_every_kind) {
  struct {
    // Also the index of this kind's slot in the handle's processed array.
    hint_kind kind;
    int in_rows, in_blocks;  // what the hint returns
    // The lambdas capture nothing, which lets them become plain function pointers.
    int (*give)(handle*);
  } cases[] = {
      {solve_hint, success, success, [](handle* h) { return qbr_sparse_set_sv_hint_i4(h, plain, low, 9); }},
      {solves_hint, unsupported, success,
       [](handle* h) { return qbr_sparse_set_sm_hint_i4(h, plain, low, by_rows, 3, 9); }},
      {product_hint, success, success, [](handle* h) { return qbr_sparse_set_mv_hint_i4(h, plain, any, 9); }},
      {dot_hint, success, unsupported, [](handle* h) { return qbr_sparse_set_dotmv_hint_i4(h, plain, any, 9); }},
      {dense_hint, success, success, [](handle* h) { return qbr_sparse_set_mm_hint_i4(h, plain, any, by_rows, 3, 9); }},
      {symgs_hint, success, unsupported, [](handle* h) { return qbr_sparse_set_symgs_hint_i4(h, plain, any, 9); }},
      {smoother_hint, success, success, [](handle* h) { return qbr_sparse_set_lu_smoother_hint_i4(h, plain, any, 9); }},
  };
  // One set of arrays serves all four formats: the matrix has only its diagonal, so rows and
  // columns look alike, and blocks of size 1 are the numbers themselves.
  int start[] = {0, 1, 2}, index[] = {0, 1};
  double value[] = {1, 2};
  owned rows, columns, entries, blocks;
  ASSERT_EQ(qbr_sparse_d_create_csr_i4(&rows, 0, 2, 2, start, start + 1, index, value), success);
  ASSERT_EQ(qbr_sparse_d_create_csc_i4(&columns, 0, 2, 2, start, start + 1, index, value), success);
  ASSERT_EQ(qbr_sparse_d_create_coo_i4(&entries, 0, 2, 2, 2, index, index, value), success);
  ASSERT_EQ(qbr_sparse_d_create_bsr_i4(&blocks, 0, by_rows, 2, 2, 1, start, start + 1, index, value), success);
  for (auto& c : cases) {
    for (handle* h : {rows.h, blocks.h}) {
      const int expected = h->storage == csr ? c.in_rows : c.in_blocks;
      EXPECT_EQ(c.give(h), expected) << c.kind;
      // A hint that is taken goes to the front of the list and points to its kind's slot in the
      // handle. A refused one must not appear there, so the comparison has to be false then.
      EXPECT_EQ(h->hints && h->hints->kind == &h->processed[c.kind], expected == success) << c.kind;
    }
    EXPECT_EQ(c.give(columns), unsupported) << c.kind;
    EXPECT_EQ(c.give(entries), unsupported) << c.kind;
  }
  // One call of optimise has to deal with the whole list, not just its front: six hints were taken
  // for rows and five for blocks.
  for (handle* h : {rows.h, blocks.h}) {
    EXPECT_EQ(qbr_sparse_optimize_i4(h), success);
    for (const hint* one = h->hints; one; one = one->next) EXPECT_EQ(one->processed, hint::done);
  }
}

// Two hints differ only in what their kind of matrix reads.
TEST(sparse_hints, for_equal_matrices) {
  int start[] = {0, 1, 2};
  double value[] = {1, 2};
  // A general or block diagonal matrix reads neither triangle nor diagonal, a diagonal one only
  // whether its diagonal is of ones, a block triangular one only the triangle, and a triangular
  // one both. Different types are never equal, even if the rest is.
  struct {
    description first, second;
    bool equal;
  } cases[] = {{{general, 0, 0}, {general, lower, unit}, true},
               {{diagonal, lower, unit}, {diagonal, upper, unit}, true},
               {{diagonal, lower, unit}, {diagonal, lower, non_unit}, false},
               {{block_diagonal, lower, unit}, {block_diagonal, upper, non_unit}, true},
               {{block_triangular, lower, unit}, {block_triangular, lower, non_unit}, true},
               {{block_triangular, lower, unit}, {block_triangular, upper, unit}, false},
               {{triangular, lower, unit}, {triangular, lower, non_unit}, false},
               {{triangular, lower, unit}, {triangular, upper, unit}, false},
               {{triangular, lower, unit}, {symmetric, lower, unit}, false}};
  for (auto& c : cases) {
    owned h;
    // start gives the column indices too: its first two numbers are 0 and 1.
    ASSERT_EQ(qbr_sparse_d_create_csr_i4(&h, 0, 2, 2, start, start + 1, start, value), success);
    ASSERT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, c.first, 9), success);
    // Optimising in between shows that an equal hint is still recognised once the first one has
    // been processed.
    ASSERT_EQ(qbr_sparse_optimize_i4(h), success);
    ASSERT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, c.second, 9), success);
    EXPECT_EQ(h->hints->next == nullptr, c.equal) << &c - cases;
    // The operation counts as well: the first description again, but transposed, makes a new hint
    // at the front.
    ASSERT_EQ(qbr_sparse_set_mv_hint_i4(h, transposed, c.first, 9), success);
    EXPECT_EQ(h->hints->operation, transposed) << &c - cases;
  }
}

TEST(sparse_hints, that_are_refused) {
  int start[] = {0, 1, 2};
  // The real matrices take value[0] as their two doubles, the complex one takes both elements.
  complex<double> value[2]{};
  owned h, wide, complex_ones;
  ASSERT_EQ(qbr_sparse_d_create_csr_i4(&h, 0, 2, 2, start, start + 1, start, &value[0].re), success);
  ASSERT_EQ(qbr_sparse_d_create_csr_i4(&wide, 0, 2, 3, start, start + 1, start, &value[0].re), success);
  ASSERT_EQ(qbr_sparse_z_create_csr_i4(&complex_ones, 0, 2, 2, start, start + 1, start, value), success);
  EXPECT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, any, 0), bad_value);
  // A symmetric matrix reads its triangle, so a number there that names none is refused, while the
  // 0 in a general description passes.
  EXPECT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, {symmetric, 43, non_unit}, 1), bad_value);
  EXPECT_EQ(qbr_sparse_set_mm_hint_i4(h, plain, any, 100, 3, 1), bad_value);  // no layout
  EXPECT_EQ(qbr_sparse_set_mm_hint_i4(h, plain, any, by_rows, 0, 1), bad_value);
  // A general matrix will do for products but not for a solve. The next one is triangular, but has
  // 2 rows and 3 columns.
  EXPECT_EQ(qbr_sparse_set_sv_hint_i4(h, plain, any, 1), unsupported);
  EXPECT_EQ(qbr_sparse_set_sv_hint_i4(wide, plain, low, 1), bad_value);
  // Each of these three changes one thing in a hint that of_every_kind sees taken: the operation,
  // the type of matrix, the type of element.
  EXPECT_EQ(qbr_sparse_set_lu_smoother_hint_i4(h, transposed, any, 1), unsupported);
  EXPECT_EQ(qbr_sparse_set_lu_smoother_hint_i4(h, plain, low, 1), unsupported);
  EXPECT_EQ(qbr_sparse_set_lu_smoother_hint_i4(complex_ones, plain, any, 1), unsupported);
  // A refused hint leaves nothing behind, whichever check stopped it.
  for (handle* one : {h.h, wide.h, complex_ones.h}) EXPECT_FALSE(one->hints);
}

// Programs may repeat themselves before every product.
TEST(sparse_hints, that_are_equal_are_kept_once) {
  // The first eight numbers are also the column indices, which makes a diagonal matrix of order 8.
  int start[] = {0, 1, 2, 3, 4, 5, 6, 7, 8};
  double value[8]{};
  for (int calls : {5, 50})  // for a few nothing is prepared
    for (bool changes : {false, true}) {
      owned h;
      ASSERT_EQ(qbr_sparse_d_create_csr_i4(&h, 0, 8, 8, start, start + 1, start, value), success);
      for (int round = 0; round < 3; ++round) {
        if (changes) {
          // Changes the number at row 0, column 0 between the rounds. The hint then has to be
          // taken and prepared again, still without a second entry in the list.
          EXPECT_EQ(qbr_sparse_d_set_value_i4(h, 0, 0, round), success);
        }
        EXPECT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, any, calls), success);
        EXPECT_EQ(qbr_sparse_optimize_i4(h), success);
        // Checked in each round, so what 50 calls are worth must be there after every optimise,
        // and 5 must not add up to more over the rounds.
        EXPECT_EQ(h->processed[product_hint] != nullptr, calls == 50);
        EXPECT_FALSE(h->hints->next);
      }
    }
}

TEST(sparse_hints, wait_for_copies_to_be_allowed) {
  int start[] = {0, 1, 2, 3, 4, 5, 6, 7, 8};
  double value[8]{};
  owned h;
  ASSERT_EQ(qbr_sparse_d_create_csr_i4(&h, 0, 8, 8, start, start + 1, start, value), success);
  ASSERT_EQ(qbr_sparse_set_mv_hint_i4(h, plain, any, 50), success);
  // The order matters: without copies optimise succeeds but prepares nothing, and the hint has to
  // stay open, as it isn't given again before the second round. The other way round the slot would
  // be filled already.
  for (int allowed : {no_copies, may_copy}) {
    ASSERT_EQ(qbr_sparse_set_memory_hint_i4(h, allowed), success);
    ASSERT_EQ(qbr_sparse_optimize_i4(h), success);
    EXPECT_EQ(h->processed[product_hint] != nullptr, allowed == may_copy);
  }
}

}  // namespace
}  // namespace qbr::test
