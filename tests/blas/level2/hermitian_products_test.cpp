/*
 * Calls the hemv, hbmv and hpmv entry points for the four element types on one matrix, kept as a
 * full triangle, a band and a packed triangle. One test compares them with level2::gemv on the
 * whole matrix, in whole numbers, where the order of summation cannot matter. The other folds the
 * bits of rounded results into one digest for each function and compares these with known ones.
 * Arguments go by pointer as in BLAS, a vector as the start of its memory and its step.
 */
#include "blas/level2/level2.h"
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/level1/vectors.h"
#include "tests/blas/level2/storages.h"

namespace qbr::test {
namespace {

template <class T>
constexpr auto hemv = by_element<T>(qbr_blas_avx2_xssymv, qbr_blas_avx2_xdsymv, qbr_blas_avx2_chemv,
                                    qbr_blas_avx2_zhemv);
template <class T>
constexpr auto hbmv = by_element<T>(qbr_blas_avx2_ssbmv, qbr_blas_avx2_dsbmv, qbr_blas_avx2_chbmv, qbr_blas_avx2_zhbmv);
template <class T>
constexpr auto hpmv = by_element<T>(qbr_blas_avx2_sspmv, qbr_blas_avx2_dspmv, qbr_blas_avx2_chpmv, qbr_blas_avx2_zhpmv);

template <class T>
class HermitianProducts : public testing::Test {};
TYPED_TEST_SUITE(HermitianProducts, element_types);

// With `width` diagonals beside the main one. What must not be read of the stored triangle holds NaN.
template <class T>
struct hermitian_matrix {
  test_matrix<T> whole, stored;

  // Elements further than width from the diagonal stay zero in whole and are stored as zeros too.
  // So the full and packed triangles describe the same matrix as the band, and one expected result
  // serves all three functions.
  hermitian_matrix(triangle u, int n, int width, auto value) : whole(n, n, [](int, int) { return T{}; }), stored(n, n) {
    for (int j = 0; j < n; ++j)
      for (int i = 0; i <= j; ++i) {
        if (j - i <= width) whole(i, j) = i < j ? value() : element<T>(real_part(value()));
        whole(j, i) = conj(whole(i, j));
        T& a = u == triangle::upper ? stored(i, j) : stored(j, i);
        a = u == triangle::upper ? whole(i, j) : whole(j, i);
        // Only the real part of a Hermitian diagonal counts, so the imaginary one gets a value
        // that must not be read.
        if constexpr (is_complex<T>)
          if (i == j) a.im = unread<real_of<T>>();
      }
  }
  static real_of<T> real_part(T v) {
    if constexpr (is_complex<T>) return v.re;
    else return v;
  }
};

TYPED_TEST(HermitianProducts, exact_on_whole_numbers) {
  using T = TypeParam;
  // Widths of n or more, as in {4, 9}, ask for more diagonals than the matrix has.
  constexpr struct {
    int n, width;
  } sizes[] = {{0, 0},  {1, 0},  {2, 1},  {3, 0},  {4, 9},   {5, 2},   {7, 7},   {9, 8},
               {12, 3}, {13, 4}, {18, 9}, {23, 8}, {40, 17}, {41, 18}, {50, 37}, {51, 60}};
  random_values random;
  auto whole = [&] { return random.whole_value<T>(); };
  for (triangle u : {triangle::upper, triangle::lower})
    for (auto [n, width] : sizes) {
      hermitian_matrix<T> a(u, n, width, whole);
      bool upper = u == triangle::upper;
      test_matrix<T> band = band_of(a.stored, upper ? 0 : width, upper ? width : 0);
      guarded<T> triangle = packed(u, a.stored);
      for (steps s : all_steps)
        for (T alpha : {element<T>(0), whole()})
          for (T beta : {element<T>(0), element<T>(1), element<T>(-1)}) {
            test_vector<T> x(n, s.x, random), y(n, s.y, random);
            for (int i = 0; i < n; ++i) x.elements[i] = whole(), y.elements[i] = is_zero(beta) ? unread<T>() : whole();
            test_vector<T> expected = y;
            level2::gemv(view::n, n, n, alpha, a.whole.data(), a.whole.ld, x.elements, beta, expected.elements);
            auto check = [&, n = n, width = width](const char* name, auto multiply) {
              test_vector<T> result = y;
              multiply(result.memory);
              // ASSERT_TRUE leaves only this lambda, so the remaining functions are still checked
              // after a failure.
              ASSERT_TRUE(compare_values(expected.memory, result.memory))
                  << name << ", " << (upper ? "upper" : "lower") << ", n " << n << ", width " << width << ", steps "
                  << s.x << ' ' << s.y;
            };
            // Points at 'u' for upper and at 'L' for lower, so one small and one capital letter
            // are tried.
            const char* uplo = &"uL"[!upper];
            if (s.y != 0 || is_complex<T>)
              check("hemv", [&, n = n](T* y) {
                hemv<T>(uplo, &n, &alpha, a.stored.data(), &a.stored.ld, x.memory, &s.x, &beta, y, &s.y);
              });
            check("hbmv", [&, n = n, width = width](T* y) {
              hbmv<T>(uplo, &n, &width, &alpha, band.data(), &band.ld, x.memory, &s.x, &beta, y, &s.y);
            });
            check("hpmv", [&, n = n](T* y) { hpmv<T>(uplo, &n, &alpha, triangle, x.memory, &s.x, &beta, y, &s.y); });
          }
    }
}

// All results in one number for each function. It changes when a sum is formed in another order or rounded elsewhere:
// callers count on their last bits, so a change that was not meant is an error.
struct digests {
  uint32_t hemv = 0, hbmv = 0, hpmv = 0;
};
constexpr digests known[] = {{2434018573, 2882684264, 2370678342},  // s
                             {1206554108, 989969744, 2876159130},   // d
                             {1079987425, 2891407254, 4073096737},  // c
                             {392569380, 1122247029, 2229810765}};  // z

TYPED_TEST(HermitianProducts, keep_their_bits) {
  using T = TypeParam;
  // The digests depend on the sequence of draws from this generator: a draw added, dropped or
  // moved changes them even if the functions stay the same.
  random_values random;
  // Products of such numbers need up to 60 bits, more than the 53 of a double, so sums get rounded
  // and their order shows.
  auto any = [&](auto...) { return random.whole_value<T>((1 << 30) - 1); };
  digests found;
  for (const char* uplo : {"U", "L"})
    for (int step : {1, -2})
      for (int n = 1; n < 40; ++n) {
        bool upper = *uplo == 'U';
        const int width = n * 2 / 3;
        test_matrix<T> a(n, n, any), band = band_of(a, upper ? 0 : width, upper ? width : 0);
        // A name before :: is looked up among types and namespaces only, so triangle::upper still
        // works although the variable hides the type.
        guarded<T> triangle = packed(upper ? triangle::upper : triangle::lower, a);
        test_vector<T> x(n, step, random), y(n, 1, random);
        for (int i = 0; i < n; ++i) x.elements[i] = any(), y.elements[i] = any();
        T alpha = any(), beta = element<T>(1);
        auto add = [&](uint32_t& digest, auto multiply) {
          test_vector<T> result = y;
          multiply(result.memory);
          // The factor is odd, so from one digest two different words never lead to the same next
          // digest. A double gives two words.
          for (auto* p = (const uint32_t*)result.memory.begin(); p < (const uint32_t*)result.memory.end(); ++p)
            digest = (digest ^ *p) * 16777619;
        };
        int one = 1;
        add(found.hemv, [&](T* y) { hemv<T>(uplo, &n, &alpha, a.data(), &a.ld, x.memory, &step, &beta, y, &one); });
        add(found.hbmv,
            [&](T* y) { hbmv<T>(uplo, &n, &width, &alpha, band.data(), &band.ld, x.memory, &step, &beta, y, &one); });
        add(found.hpmv, [&](T* y) { hpmv<T>(uplo, &n, &alpha, triangle, x.memory, &step, &beta, y, &one); });
      }
  // complex<float> gives 2 * 1 + 0 = 2, the line marked c.
  const digests& expected = known[2 * is_complex<T> + std::is_same_v<real_of<T>, double>];
  EXPECT_EQ(found.hemv, expected.hemv);
  EXPECT_EQ(found.hbmv, expected.hbmv);
  EXPECT_EQ(found.hpmv, expected.hpmv);
}

}  // namespace
}  // namespace qbr::test
