/*
 * Checks a guard object that moves a matrix to other memory, redirects the caller's pointer and
 * leading dimension, and brings the elements back when its scope ends. Without memory the caller
 * goes on in place.
 */
#include "lapack/spaced.h"

#include "tests/support/core_replacement.h"
#include "tests/support/guarded.h"
#include "tests/support/matrix.h"

namespace qbr::test {
namespace {

TEST(spaced, a_matrix_comes_back_with_what_was_written_elsewhere) {
  for (int failing_request : {0, 1}) {
    const failing_memory memory(failing_request);
    test_matrix<double> a(3, 13, 509);
    {
      double* elements = a.data();
      int ld = a.ld;
      const lapack::spaced<double> elsewhere(a.rows, a.cols, elements, ld);
      // Request 1 is the first, so it fails and the pointer stays; with 0 none fails and the
      // pointer moves.
      EXPECT_EQ(elements == a.data(), failing_request == 1);
      for (int j = 0; j < a.cols; ++j)
        for (int i = 0; i < a.rows; ++i) elements[i + j * ld] = 10 * i + j;
    }
    // Read after the scope, when the elements are back: 10 * 2 + 8.
    EXPECT_EQ(a(2, 8), 28);
    EXPECT_EQ(a(1, 3), 13);
    EXPECT_EQ(memory.held(), 0);
  }
}

TEST(spaced, a_triangle_leaves_the_other_one_alone) {
  for (triangle u : {triangle::lower, triangle::upper}) {
    const bool lower = u == triangle::lower;
    test_matrix<double> a(23, 23, 489);
    {
      double* elements = a.data();
      int ld = a.ld;
      const lapack::spaced<double> elsewhere(u, a.rows, elements, ld);
      elements[lower ? 3 : 3 * ld] = 1;
      // Written to the matrix itself while the copy is in use; copying the full square back would
      // undo it.
      a(lower ? 0 : 3, lower ? 3 : 0) = 2;  // as another thread may do
    }
    EXPECT_EQ(a(lower ? 3 : 0, lower ? 0 : 3), 1);
    EXPECT_EQ(a(lower ? 0 : 3, lower ? 3 : 0), 2);
  }
}

}  // namespace
}  // namespace qbr::test
