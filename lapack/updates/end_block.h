// Symmetric and Hermitian operations that keep to an end block of the matrix: the last nb columns of a stored upper
// triangle or the first nb of a lower one. Vectors have a step of 1.
//
// Where the core library allows it, hemv_nb and her2_nb take several columns at once, unless they are short, and last
// bits then depend on the addresses of the arrays. Those of her2k_nb never do.
#pragma once

#include <algorithm>

#include "blas/range.h"
#include "lapack/arithmetic.h"

namespace qbr::lapack {

// The rows before the first one that begins at a 16-byte boundary in all three matrices, or `no_lead` if they share
// none. `steps` is the union of the bits of their leading dimensions; a vector counts as a matrix of one column.
constexpr int no_lead = -1;
template <class T>
int common_lead(const T* a, const T* b, const T* c, int steps) {
  auto address = [](const T* p) { return reinterpret_cast<uintptr_t>(p); };
  uintptr_t differences = (address(a) ^ address(b)) | (address(a) ^ address(c)) | steps * sizeof(T);
  if (differences % 16 || address(a) % sizeof(T)) return no_lead;
  return -address(a) % 16 / sizeof(T);
}

// How many of the rows lie before such a boundary.
template <class T>
int rows_to_lead(int lead, range rows) {
  constexpr unsigned block = 16 / sizeof(T);
  return lead == no_lead ? 0 : std::min(rows.count(), int(unsigned(lead - rows.first) % block));
}

struct end_block {
  bool upper;
  int n, nb;

  end_block(bool upper, int n, int nb) : upper(upper), n(n), nb(std::min(nb, n)) {}
  bool empty() const { return nb < 1; }

  // Calls f(lane_count<K>{}, j) for K columns from j on, beginning at the end of the matrix, then f(lane_count<1>{}, j)
  // for those left over.
  template <int K, class F>
  void for_each_group(F f) const {
    auto first = [this](int done, int count) { return upper ? n - done - count : done; };
    int done = 0;
    for (; nb - done >= K; done += K) f(lane_count<K>{}, first(done, K));
    for (; K > 1 && done < nb; ++done) f(lane_count<1>{}, first(done, 1));
  }

  // The rows of the stored triangle that `count` columns from j on have in common
  range shared_rows(int j, int count) const { return upper ? range{0, j + 1} : range{j + count - 1, n}; }
};

// Products with so many rows take their columns one by one without a question to the core library.
template <class T>
constexpr int few_rows = is_complex<T> ? 10 : 14;

// y := beta * y + alpha * A * x, where A has only its rows and columns of the block and zeros elsewhere. A zero beta
// does not read y. The diagonal's imaginary parts have no effect.
template <class T>
void hemv_nb(end_block block, T alpha, const T* a, int lda, const T* x, T beta, T* y);

// The columns of the block of A += alpha * x * y^H + conj(alpha) * y * x^H. The diagonal becomes real.
template <class T>
void her2_nb(end_block block, T alpha, const T* x, const T* y, T* a, int lda);

// The columns of the block of C -= A * B^H + B * A^H. A and B have k columns. The diagonal keeps its imaginary parts.
template <class T>
void her2k_nb(end_block block, int k, const T* a, int lda, const T* b, int ldb, T* c, int ldc);

}  // namespace qbr::lapack
