// Norms of general matrices, and of symmetric and Hermitian ones from one triangle.
#include <algorithm>
#include <cmath>

#include "blas/elementwise.h"
#include "blas/level1/level1.h"
#include "frame/export.h"
#include "lapack/norms/moduli.h"
#include "lapack/norms/scaled_norm.h"
#include "simd/sums.h"

namespace qbr::lapack {
namespace {

// Computes the largest modulus, the greatest column or row sum of moduli, or the root of the sum
// of squares of a matrix. An exported function turns the caller's letter into an enumerator and
// runs lange for a full matrix, or lansy for one stored triangle, inside a wrapper that handles
// overflow traps. Sums of squares are first formed plainly in double, and again with scaling if
// the total leaves a guarded range. Row sums are gathered in the caller's work array, which the
// other norms leave alone.
enum class norm { none, largest, one, infinity, frobenius };

// O and 1 both ask for column sums, F and E both for the root of the squares. For none, lange and
// lansy return 0.
norm norm_of(const char* letter) {
  if (is_letter(letter, 'M')) return norm::largest;
  if (is_letter(letter, 'O') || *letter == '1') return norm::one;
  if (is_letter(letter, 'I')) return norm::infinity;
  return is_letter(letter, 'F') || is_letter(letter, 'E') ? norm::frobenius : norm::none;
}

// The sum of the squares of many columns, in doubles.
template <class R>
class plain_squares {
  using V = vec<double, 4>;

 public:
  // Groups of 4 left over from the steps of 16 go to the first sum, and a last 1 to 3 elements to
  // the second. With n = 23 that is one step of 16, one group of 4 and 3 single elements.
  QBR_INLINE void add(int n, const R* x) {
    V sums[4]{};
    auto square = [&](V& sum, vec<R, 4> v) { sum = fma(widened(v), widened(v), sum); };
    int i = 0;
    for (; n - i >= 16; i += 16)
#pragma GCC unroll 4
      for (int k = 0; k < 4; ++k) square(sums[k], load<4>(x + i + 4 * k));
    for (; n - i >= 4; i += 4) square(sums[0], load<4>(x + i));
    if (i < n) square(sums[1], load_first<4>(x + i, n - i));
    sum_ = sum_ + ((sums[0] + sums[1]) + (sums[2] + sums[3]));
  }
  // The parts of complex elements lie side by side, so n of them are added as 2 * n real numbers.
  template <class T>
  requires(is_complex<T>) QBR_INLINE void add(int n, const T* x) {
    add(2 * n, &x->re);
  }
  double value() const {
    return sum_halves(sum_);
  }

 private:
  V sum_{};
};

// Whether a sum of squares has lost nothing to the ends of the range
inline bool in_range(double squares) {
  // Squares lost to underflow are too small to matter beside a total above 2^-900. Zero, infinity
  // and NaN fail the test too and take the scaled route.
  return squares > 0x1p-900 && squares < 0x1p+1000;
}

template <class T>
using squares_of_columns = sum_of_squares<real_of<T>, !std::is_same_v<T, complex<double>>>;

// For the rows (1, -2) and (3, 4) the column sums are 4 and 6, so norm one is 6; the row sums are
// 3 and 7, so norm infinity is 7. Only the latter needs work, with room for m elements.
template <class T>
real_of<T> lange(norm which, int m, int n, const T* a, int lda, real_of<T>* work) {
  using R = real_of<T>;
  if (m == 0 || n == 0) return 0;
  R result = 0;
  auto each_column = [=](auto f) {
    for (int j = 0; j < n; ++j) f(a + j * lda);
  };
  switch (which) {
    case norm::largest: {
      largest<T> most;
      each_column([&](const T* x) { most.add(m, x); });
      return most.value();
    }
    case norm::one: {
      constexpr int lanes = full_lanes<R>, accumulators = std::is_same_v<T, complex<float>> ? 4 : 8;
      constexpr sum_shape shape{lanes, accumulators, lanes * accumulators, true};
      each_column([&](const T* x) {
        // larger hands on a NaN from either side, so one bad column sum is not hidden by later
        // ones.
        result = larger(result, staged_sum<shape>(R(0), m, [=](auto lanes, int i) { return moduli<lanes>(x + i); }));
      });
      return result;
    }
    case norm::infinity:
      std::fill_n(work, std::max(m, 0), R(0));
      each_column([=](const T* x) {
        in_vectors<R>(m, [=](auto lanes, int i) { store(work + i, load<lanes>(work + i) + moduli<lanes>(x + i)); });
      });
      return largest_of(m, work);
    case norm::frobenius: {
      plain_squares<R> squares;
      each_column([&](const T* x) { squares.add(m, x); });
      if (in_range(squares.value())) return R(root(squares.value()));
      squares_of_columns<T> sum;
      // The lengths of the columns are joined through ratios of at most 1, so that their own
      // squares are never formed.
      each_column([&](const T* x) { sum.add(nrm2(m, strided(x, 1))); });
      return sum.root();
    }
    default:
      return 0;
  }
}

// Of a diagonal element. Sums take a single complex one unrounded.
template <bool Hermitian, class T>
QBR_INLINE auto diagonal_size(const T* a) {
  // The diagonal of a Hermitian matrix is real by definition, so an imaginary part stored there is
  // ignored.
  if constexpr (Hermitian) return magnitude(a->re);
  else if constexpr (std::is_same_v<T, complex<float>>) return root(double(a->re) * a->re + double(a->im) * a->im);
  else return moduli<1>(a);
}

template <bool Hermitian, class T>
real_of<T> lansy(norm which, bool upper, int n, const T* a, int lda, real_of<T>* work) {
  using R = real_of<T>;
  auto diagonal = [=](int j) { return diagonal_size<Hermitian>(a + j + j * lda); };
  // The stored elements of a column outside of the diagonal
  auto first = [=](int j) { return upper ? 0 : j + 1; };
  auto count = [=](int j) { return upper ? j : n - 1 - j; };
  auto column = [=](int j) { return a + first(j) + j * lda; };
  switch (which) {
    case norm::largest: {
      largest<T> most;
      for (int j = 0; j < n; ++j) {
        most.add(count(j), column(j));
        most.add(R(diagonal(j)));
      }
      return most.value();
    }
    // Symmetry makes the column sums equal to the row sums, so one computation serves both norms.
    // work needs n elements.
    case norm::one:
    case norm::infinity: {
      constexpr int lanes = full_lanes<R>;
      constexpr sum_shape shape =
          std::is_same_v<T, complex<double>> ? sum_shape{lanes, 1, lanes} : sum_shape{lanes, 2, 16, true};
      // Each element counts for its column and for its row.
      auto add_column = [=](R start, int j) QBR_ALWAYS_INLINE {
        const T* x = column(j);
        R* rows = work + first(j);
        return staged_sum<shape>(start, count(j), [=](auto lanes, int i) {
          const auto sizes = moduli<lanes>(x + i);
          store(rows + i, load<lanes>(rows + i) + sizes);
          return sizes;
        });
      };
      // work[j] is assigned when column j is reached and only later columns add to it, so it needs
      // no clearing. The sums are complete only after the last column.
      if (upper) {
        for (int j = 0; j < n; ++j) work[j] = R(add_column(0, j) + diagonal(j));
        return largest_of(n, work);
      }
      std::fill_n(work, std::max(n, 0), R(0));
      R result = 0;
      // Earlier columns have already put the part of row j left of the diagonal into work[j], so
      // this sum is final. With 1 and 3 on the diagonal and 2 below it, column 0 gives 1 + 2 = 3
      // and leaves 2 in work[1]; column 1 gives 2 + 3 = 5.
      for (int j = 0; j < n; ++j) result = larger(result, add_column(R(work[j] + diagonal(j)), j));
      return result;
    }
    case norm::frobenius: {
      plain_squares<R> squares;
      double on_diagonal = 0;
      for (int j = 0; j < n; ++j) {
        squares.add(count(j), column(j));
        const T d = a[j + j * lda];
        on_diagonal = fma(double(real_part(d)), double(real_part(d)), on_diagonal);
        if constexpr (is_complex<T> && !Hermitian) on_diagonal = fma(double(d.im), double(d.im), on_diagonal);
      }
      // A stored element off the diagonal stands for two of the matrix. Diagonal 1 and 3 with 2
      // beside it gives 2 * 4 + 10 = 18.
      const double all = 2 * squares.value() + on_diagonal;
      if (in_range(all)) return R(root(all));
      squares_of_columns<T> sum;
      for (int j = 0; j < n; ++j) sum.add(nrm2(count(j), strided(column(j), 1)));
      // This doubling has to come after the columns and before the diagonal, whose elements count
      // once.
      sum.ssq *= 2;
      for (int j = 0; j < n; ++j) sum.add(R(diagonal(j)));
      return sum.root();
    }
    default:
      return 0;
  }
}

// Squares may overflow where the norm does not. A program that traps overflows hears only of an infinite norm, which is
// formed again with its settings.
template <class F>
QBR_INLINE auto trapping_results_only(const F& norm) {
  // A clear mask bit means that overflows trap. Only then is there a quiet first pass; otherwise
  // the norm is formed once. A second pass is possible because the norms set up work afresh.
  const unsigned settings = _mm_getcsr();
  bool quietly = !(settings & _MM_MASK_OVERFLOW);
  if (quietly) _mm_setcsr(settings | _MM_MASK_OVERFLOW);
  for (;; quietly = false) {
    const auto result = norm();
    if (!quietly) return result;
    // The caller's settings come back before either way out, which also drops the flags raised in
    // the quiet pass.
    _mm_setcsr(settings);
    if (!std::isinf(result)) return result;
  }
}

}  // namespace

// Any uplo other than U selects the lower triangle.
#define EXPORT(p, T)                                                                                                 \
  QBR_EXPORT real_of<T> qbr_lapack_ps_avx2_x##p##lange(const char* norm, const int* m, const int* n, const T* a,     \
                                                       const int* lda, real_of<T>* work) {                           \
    return trapping_results_only([=] { return lange(norm_of(norm), *m, *n, a, *lda, work); });                       \
  }                                                                                                                  \
  QBR_EXPORT real_of<T> qbr_lapack_ps_avx2_x##p##lansy(const char* norm, const char* uplo, const int* n, const T* a, \
                                                       const int* lda, real_of<T>* work) {                           \
    return trapping_results_only(                                                                                    \
        [=] { return lansy<false>(norm_of(norm), is_letter(uplo, 'U'), *n, a, *lda, work); });                       \
  }
#define EXPORT_HERMITIAN(p, T)                                                                                         \
  QBR_EXPORT real_of<T> qbr_lapack_ps_avx2_x##p##lanhe(const char* norm, const char* uplo, const int* n, const T* a,   \
                                                       const int* lda, real_of<T>* work) {                             \
    return trapping_results_only([=] { return lansy<true>(norm_of(norm), is_letter(uplo, 'U'), *n, a, *lda, work); }); \
  }
QBR_FOR_EACH_ELEMENT(EXPORT)
QBR_FOR_EACH_COMPLEX(EXPORT_HERMITIAN)

}  // namespace qbr::lapack
