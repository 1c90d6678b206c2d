/*
 * Compares the compact gemm bit by bit with a model that computes each element of C alone. The two
 * product_element overloads, for real and complex numbers, follow the rounding steps expected of
 * the kernels, so a new order of operations there needs the same change here. scaled_by gives the
 * start value beta * C, and the main test sends formats, layouts, operations and sizes through
 * both. A last test passes unusual codes, leading dimensions and counts.
 */
#include "frame/public.h"
#include "qbr/kernels/blas.h"
#include "tests/blas/compact/batch.h"

namespace qbr::test {
namespace {

using namespace compact;

QBR_BY_ELEMENT(gemm, qbr_blas_avx2_x, gemm_compact)

template <class T>
class CompactGemm : public testing::Test {};
TYPED_TEST_SUITE(CompactGemm, element_types);

// One element of C, given op(A)'s row and op(B)'s column as stored, from the order of operations that callers rely on.
template <class R, class A, class B>
R product_element(bool whole_vectors, int ta, int tb, int k, R alpha, A a, B b, R c) {
  // alpha joins a in packs below 32 bytes and b in wider ones; only the groups of a dot product
  // apply it to a sum.
  bool dots = ta != not_transposed && tb == not_transposed;
  if (!whole_vectors) {
    for (int l = 0; l < k; ++l) c = fma(b(l), alpha * a(l), c);
  } else if (!dots) {
    for (int l = 0; l < k; ++l) c = fma(a(l), alpha * b(l), c);
  } else {
    int l = 0;
    // k = 7 makes a group of four, a pair and a single term, so c is rounded three times. A group
    // or pair starts with its last term, the only product that is rounded by itself.
    for (; l + 4 <= k; l += 4) {
      R s = a(l + 3) * b(l + 3);
      s = fma(a(l + 2), b(l + 2), s);
      s = fma(a(l + 1), b(l + 1), s);
      s = fma(a(l), b(l), s);
      c = fma(alpha, s, c);
    }
    if (l + 2 <= k) {
      c = fma(alpha, fma(a(l), b(l), a(l + 1) * b(l + 1)), c);
      l += 2;
    }
    if (l < k) c = fma(a(l), alpha * b(l), c);
  }
  return c;
}

template <class R, class A, class B>
complex<R> product_element(bool whole_vectors, int ta, int tb, int k, complex<R> alpha, A row, B column, complex<R> c) {
  bool ca = ta == conjugate_transposed, cb = tb == conjugate_transposed;
  // minus_im is computed with both signs turned and not as -im: when rounding down, the negative
  // of a rounded number and the rounded negative can differ in the last bit.
  R ar, ai, br, bi, re, im, minus_im = 0;
  auto multiply = [&](int l) {
    ar = row(l).re, ai = row(l).im, br = column(l).re, bi = column(l).im;
    if (!ca && !cb) re = fma(br, ar, -(ai * bi)), im = fma(br, ai, ar * bi);
    if (ca && !cb) re = fma(bi, ai, ar * br), im = fma(-ai, br, ar * bi), minus_im = fma(ai, br, -(ar * bi));
    if (!ca && cb) re = fma(bi, ai, ar * br), im = fma(-bi, ar, ai * br), minus_im = fma(bi, ar, -(ai * br));
    if (ca && cb) re = fma(br, ar, -(ai * bi)), im = fma(-ai, br, -(ar * bi)), minus_im = fma(ai, br, ar * bi);
  };
  if (whole_vectors) {
    for (int l = 0; l < k; ++l) {
      multiply(l);
      // c.re goes in negated and the result is negated again, so the inner step rounds im *
      // alpha.im - c.re. When rounding down, that can differ from rounding c.re - im * alpha.im.
      if (!ca && !cb) c = {fma(re, alpha.re, -fma(im, alpha.im, -c.re)), fma(im, alpha.re, fma(alpha.im, re, c.im))};
      else if (ca && cb)
        c = {fma(alpha.im, minus_im, fma(re, alpha.re, c.re)), fma(im, alpha.re, fma(alpha.im, re, c.im))};
      else c = {fma(alpha.im, minus_im, fma(re, alpha.re, c.re)), fma(alpha.im, re, fma(alpha.re, im, c.im))};
    }
    return c;
  }
  // Term l goes to sum l % D. With k = 17 and D = 8 sixteen terms go round the sums twice and one
  // is left for the last loop; with k = 7 all seven are left.
  constexpr int D = 32 / sizeof(R);
  complex<R> s[D] = {};
  int blocks = k / D * D;
  for (int l = 0; l < blocks; ++l) {
    multiply(l);
    s[l % D] = complex<R>{fma(re, alpha.re, -(alpha.im * im)), fma(im, alpha.re, alpha.im * re)} + s[l % D];
  }
  complex<R> sum =
      D == 8 ? ((s[0] + s[4]) + (s[2] + s[6])) + ((s[1] + s[5]) + (s[3] + s[D - 1])) : (s[0] + s[2]) + (s[1] + s[3]);
  for (int l = blocks; l < k; ++l) {
    multiply(l);
    // Here the other of the two products is rounded first: ai * bi, where multiply rounds ar * br.
    if (ca != cb) {
      re = fma(ar, br, ai * bi);
      if (ca || ta == not_transposed) im = ca ? fma(ar, bi, -(ai * br)) : fma(ai, br, -(ar * bi));
      else minus_im = fma(ar, bi, -(ai * br));
    }
    if (cb && ta != not_transposed)
      sum = {fma(re, alpha.re, alpha.im * minus_im) + sum.re, sum.im - fma(minus_im, alpha.re, -(alpha.im * re))};
    else sum = {fma(re, alpha.re, -(alpha.im * im)) + sum.re, fma(im, alpha.re, alpha.im * re) + sum.im};
  }
  // Without terms c must come back as it is: adding a zero sum would turn -0 into +0.
  return k > 0 ? sum + c : c;
}

template <class T>
T scaled_by(T beta, T c) {
  // A zero beta gives zero even where C holds NaN or infinity. A beta of one keeps the bits of C,
  // also where a complex product with 1 + 0i would turn an infinity into NaN.
  if (is_zero(beta)) return T{};
  if (is_one(beta)) return c;
  if constexpr (is_complex<T>) return {fma(c.re, beta.re, -(beta.im * c.im)), fma(beta.im, c.re, beta.re * c.im)};
  else return beta * c;
}

TYPED_TEST(CompactGemm, every_bit_of_every_case) {
  using T = TypeParam;
  random_values random;
  T one = element<T>(1), zero{}, some = random.real_value<T>();
  struct {
    int m, n, k;
    T alpha, beta;
  } sizes[] = {
      {1, 1, 1, some, some}, {5, 2, 7, some, one}, {3, 7, 9, one, zero}, {4, 3, 17, some, some}, {2, 3, 0, some, some}};
  const unsigned mode = _mm_getcsr();
  for (int format : {0, 181, 182, 183})
    for (int layout : {column_major, row_major})
      for (int ta : {not_transposed, transposed, conjugate_transposed})
        for (int tb : {not_transposed, transposed, conjugate_transposed})
          for (auto [m, n, k, alpha, beta] : sizes) {
            SCOPED_TRACE(testing::Message() << "format " << format << " layout " << layout << " op " << ta << ' ' << tb
                                            << ' ' << m << 'x' << n << 'x' << k);
            // The odd k, here all but 0, run with rounding down, which shows whether a sign was
            // turned before or after rounding. Model and kernel need the same mode, so it is reset
            // only after both are done.
            if (k % 2) _mm_setcsr(mode | _MM_ROUND_DOWN);
            bool a_turned = ta != not_transposed, b_turned = tb != not_transposed;
            int nm = format == 183 ? 17 : 15;  // some small packs fill whole vectors, one is left over
            batch<T> a(layout, format, nm, a_turned ? k : m, a_turned ? m : k, 1);
            batch<T> b(layout, format, nm, b_turned ? n : k, b_turned ? k : n, 2), c(layout, format, nm, m, n, 1);
            a.fill(mixed_values<T>(random)), b.fill(mixed_values<T>(random)), c.fill(mixed_values<T>(random));
            // Matrices behind the last full pack keep their values here, so gemm must not touch
            // them: of 17 matrices of doubles in format 183, whose width is 8, that is the last
            // one.
            batch<T> expected = c;
            bool rows = layout == row_major, whole = c.width * sizeof(real_of<T>) >= 32;
            for (int p = 0; p < c.full(); ++p)
              for (int i = 0; i < m; ++i)
                for (int j = 0; j < n; ++j) {
                  auto row = [&](int l) { return a_turned ? a.get(p, l, i) : a.get(p, i, l); };
                  auto column = [&](int l) { return b_turned ? b.get(p, j, l) : b.get(p, l, j); };
                  T start = scaled_by(beta, c.get(p, i, j));
                  // Row by row, the transposed matrices are multiplied: B comes first.
                  expected.set(p, i, j,
                               rows ? product_element(whole, tb, ta, k, alpha, column, row, start)
                                    : product_element(whole, ta, tb, k, alpha, row, column, start));
                }
            gemm<T>(layout, ta, tb, m, n, k, alpha, a.numbers, a.ld, b.numbers, b.ld, beta, c.numbers, c.ld, format,
                    nm);
            _mm_setcsr(mode);
            ASSERT_TRUE(same_numbers(expected, c));
          }
}

// What a caller may get wrong without a message: other codes have a meaning, and a leading dimension that is too small
// must not lead out of the arrays.
TEST(compact_gemm, odd_arguments) {
  random_values random;
  batch<double> a(column_major, format_256, 4, 3, 3), b(a), before(a);
  a.fill(mixed_values<double>(random)), b.fill(mixed_values<double>(random)), before.fill(mixed_values<double>(random));
  auto run = [&](int layout, int ta, int lda, int ldb, int ldc, int nm, int k = 3) {
    batch<double> c = before;
    gemm<double>(layout, ta, 0, 3, 3, k, 1, a.numbers, lda, b.numbers, ldb, 2, c.numbers, ldc, format_256, nm);
    return c;
  };
  // Layout 0 and operation 114 must act as by columns and not transposed; the next check shows
  // that this run did change C.
  EXPECT_TRUE(same_numbers(run(column_major, not_transposed, 3, 3, 3, 4), run(0, 114, 3, 3, 3, 4)));
  EXPECT_FALSE(same_numbers(before, run(0, 114, 3, 3, 3, 4)));
  EXPECT_TRUE(same_numbers(before, run(column_major, 111, 2, 3, 3, 4)));
  EXPECT_TRUE(same_numbers(before, run(column_major, 111, 3, 2, 3, 4)));
  EXPECT_TRUE(same_numbers(before, run(column_major, 111, 3, 3, 2, 4)));
  // Three matrices fill no pack of four doubles, so C must stay as it was.
  EXPECT_TRUE(same_numbers(before, run(column_major, 111, 3, 3, 3, 3)));
  EXPECT_TRUE(same_numbers(before, run(column_major, 111, 3, 3, 3, -4)));
  // A negative k counts as 0.
  EXPECT_TRUE(same_numbers(run(column_major, 112, 3, 3, 3, 4, 0), run(column_major, 112, 3, 3, 3, 4, -3)));
}

}  // namespace
}  // namespace qbr::test
