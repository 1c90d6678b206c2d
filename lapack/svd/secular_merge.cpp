/*
 * Finds the k singular values of a merged problem as roots of the secular equation and turns its
 * small singular vectors into those of the whole by matrix products. find_secular_root leaves the
 * distances of each root from all poles in u and vt; recompute_z derives a new z from them, and
 * both together give the vectors. q serves three times: for the signs of z, for the left vectors
 * and then for the right ones. The order of the steps is therefore fixed.
 */
#include <algorithm>

#include "blas/elementwise.h"
#include "blas/level1/level1.h"
#include "frame/core/blas.h"
#include "frame/export.h"
#include "lapack/norms/rescale.h"
#include "lapack/routine_name.h"
#include "lapack/svd/secular.h"

namespace qbr::lapack {
namespace {

// The magnitude of a with the sign of b, except that a zero keeps its own.
template <class R>
R lasd3_sign(R a, R b) {
  // A negative zero in b counts as positive, and a NaN in a changes its sign if b is negative.
  return (b < 0 ? a > 0 || a != a : a < 0) ? -a : a;
}

// to_j := from[places_j] / length, places from 1. Number 0 keeps its place.
template <class R>
void normalize(int k, const R* from, const int* places, strided<R> to) {
  // from = {2, 3, 6} with places {any, 3, 2} has the length 7 and gives 2/7, 6/7, 3/7.
  const R length = nrm2(k, strided(from, 1));
  to[0] = from[0] / length;
  in_vectors<R>(k - 1, [=](auto lanes, int j) {
    const auto moved = gather<lanes>(from - 1, places + j + 1);
    store(to, j + 1, moved / broadcast<lanes>(length));
  });
}

// The z whose exact solutions the computed roots are. Its signs are those that q holds.
template <class R>
void recompute_z(int k, const R* dsigma, const R* u, int ldu, const R* vt, int ldvt, const R* signs, R* z) {
  auto gaps = [=](auto lanes, int i, int j) { return load<lanes>(u + i + j * ldu) * load<lanes>(vt + i + j * ldvt); };
  in_vectors<R>(k, [=](auto lanes, int i) { store(z + i, gaps(lanes, i, k - 1)); });
  for (int j = 0; j < k - 1; ++j) {
    auto multiply = [=](int from, int to, R pole) {
      in_vectors<R>(to - from, [=](auto lanes, int n) {
        const int i = from + n;
        const auto d = load<lanes>(dsigma + i), other = broadcast<lanes>(pole);
        store(z + i, load<lanes>(z + i) * (gaps(lanes, i, j) / (d - other) / (d + other)));
      });
    };
    // Row i is divided by every pole but its own: for j < i by pole j, from j = i on by pole j +
    // 1. Row 1 of three meets pole 0 and then pole 2.
    multiply(0, j + 1, dsigma[j + 1]);
    multiply(j + 1, k, dsigma[j]);
  }
  // The product is negative in exact arithmetic, as the last root lies above all poles; hence the
  // magnitude.
  for (int i = 0; i < k; ++i) z[i] = lasd3_sign(root(magnitude(z[i])), signs[i]);
}

template <class R>
bool lasd3(int nl, int nr, int sqre, int k, R* d, R* q, int ldq, R* dsigma, R* u, int ldu, const R* u2, int ldu2, R* vt,
           int ldvt, R* vt2, int ldvt2, const int* idxc, const int* ctot, R* z) {
  const int n = nl + nr + 1, m = n + sqre, lower = nl + 1;  // the row and column where the lower half begins
  const R one = 1, zero = 0;
  // A single value needs no equation: the vectors are copied, the left one negated unless z[0] >
  // 0.
  if (k == 1) {
    d[0] = magnitude(z[0]);
    copy(m, strided<const R>(vt2, ldvt2), strided(vt, ldvt));
    const bool keep = z[0] > 0;
    in_vectors<R>(n, [=](auto lanes, int i) { store(u + i, keep ? load<lanes>(u2 + i) : -load<lanes>(u2 + i)); });
    return true;
  }

  std::copy_n(z, k, q);
  // z becomes a unit vector, and its squared length takes the part of rho.
  const R length = nrm2(k, strided<const R>(z, 1));
  rescale(length, one, k, 1, z, k);
  for (int j = 0; j < k; ++j)
    if (!find_secular_root(k, j, dsigma, z, u + j * ldu, length * length, d[j], vt + j * ldvt)) return false;
  recompute_z(k, dsigma, u, ldu, vt, ldvt, q, z);

  for (int i = 0; i < k; ++i) {
    R *left = u + i * ldu, *right = vt + i * ldvt;
    in_vectors<R>(k, [=](auto lanes, int j) {
      // This is z / (dsigma^2 - sigma^2), an element of the right vector; the left one has dsigma
      // as a further factor.
      const auto x = load<lanes>(z + j) / load<lanes>(left + j) / load<lanes>(right + j);
      store(right + j, x);
      store(left + j, x * load<lanes>(dsigma + j));
    });
    left[0] = -1;
    normalize(k, left, idxc, strided(q + i * ldq, 1));
  }

  // Columns of u2 and rows of vt2: the first one, `upper` ones of the upper half, then those of the lower half and from
  // `both` on those of both.
  const int upper = ctot[0], both = 1 + upper + ctot[1], of_both = ctot[2], rest = ctot[1] + of_both;
  if (k == 2) {
    core::gemm('N', 'N', n, k, k, one, u2, ldu2, q, ldq, zero, u, ldu);
  } else {
    // Only the groups that reach into the upper rows take part. The second product adds to the
    // first, or overwrites u if there was none.
    if (upper > 0) core::gemm('N', 'N', nl, k, upper, one, u2 + ldu2, ldu2, q + 1, ldq, zero, u, ldu);
    if (of_both > 0)
      core::gemm('N', 'N', nl, k, of_both, one, u2 + both * ldu2, ldu2, q + both, ldq, upper > 0 ? one : zero, u, ldu);
    if (upper <= 0 && of_both <= 0)
      for (int j = 0; j < k; ++j) std::copy_n(u2 + j * ldu2, nl, u + j * ldu);
    copy(k, strided<const R>(q, ldq), strided(u + nl, ldu));
    core::gemm('N', 'N', nr, k, rest, one, u2 + lower + (1 + upper) * ldu2, ldu2, q + 1 + upper, ldq, zero, u + lower,
               ldu);
  }

  // Only now is q free for the right vectors. They go into its rows, after which vt can be
  // overwritten.
  for (int i = 0; i < k; ++i) normalize(k, vt + i * ldvt, idxc, strided(q + i, ldq));
  if (k == 2) {
    core::gemm('N', 'N', k, m, k, one, q, ldq, vt2, ldvt2, zero, vt, ldvt);
    return true;
  }
  core::gemm('N', 'N', k, nl + 1, 1 + upper, one, q, ldq, vt2, ldvt2, zero, vt, ldvt);
  if (of_both > 0) core::gemm('N', 'N', k, nl + 1, of_both, one, q + both * ldq, ldq, vt2 + both, ldvt2, one, vt, ldvt);
  if (upper > 0) {  // the first row takes the place before those of the lower half
    // With upper = 2 and rest = 4, columns 0 and 3 to 6 are needed. Column 0 goes over column 2,
    // which has served its purpose, and 2 to 6 are one block.
    std::copy_n(q, k, q + upper * ldq);
    copy(m - lower, strided<const R>(vt2 + lower * ldvt2, ldvt2), strided(vt2 + upper + lower * ldvt2, ldvt2));
  }
  core::gemm('N', 'N', k, m - lower, 1 + rest, one, q + upper * ldq, ldq, vt2 + upper + lower * ldvt2, ldvt2, zero,
             vt + lower * ldvt, ldvt);
  return true;
}

// The position of a bad argument, or 0.
int lasd3_check(int nl, int nr, int sqre, int k, int ldq, int ldu, int ldu2, int ldvt, int ldvt2) {
  const int n = nl + nr + 1, m = n + sqre;
  // k comes first: k = 0 together with nl = 0 gives 4, not 1.
  if (k < 1 || k > n) return 4;
  if (ldq < k) return 7;
  if (ldu < n) return 10;
  if (ldu2 < n) return 12;
  if (ldvt < m) return 14;
  if (ldvt2 < m) return 16;
  return nl < 1 ? 1 : nr < 1 ? 2 : sqre != 0 && sqre != 1 ? 3 : 0;
}

}  // namespace

// info is minus the position of a bad argument, 1 if a root was not found, and 0 otherwise.
#define EXPORT(p, R)                                                                                                \
  QBR_EXPORT void qbr_lapack_ps_avx2_##p##lasd3(const int* nl, const int* nr, const int* sqre, const int* k, R* d,  \
                                                R* q, const int* ldq, R* dsigma, R* u, const int* ldu, const R* u2, \
                                                const int* ldu2, R* vt, const int* ldvt, R* vt2, const int* ldvt2,  \
                                                const int* idxc, const int* ctot, R* z, int* info) {                \
    if (int bad = lasd3_check(*nl, *nr, *sqre, *k, *ldq, *ldu, *ldu2, *ldvt, *ldvt2)) {                             \
      *info = -bad;                                                                                                 \
      return core::xerbla(name_of<R>("LASD3").text, &bad, 6);                                                       \
    }                                                                                                               \
    *info =                                                                                                         \
        !lasd3(*nl, *nr, *sqre, *k, d, q, *ldq, dsigma, u, *ldu, u2, *ldu2, vt, *ldvt, vt2, *ldvt2, idxc, ctot, z); \
  }
QBR_FOR_EACH_REAL(EXPORT)

}  // namespace qbr::lapack
