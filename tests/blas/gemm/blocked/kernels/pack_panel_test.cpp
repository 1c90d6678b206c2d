/*
 * Packs random matrices and looks for each source element, conjugated and scaled as asked, at its
 * expected place in the panel. The places come from in_a and in_b, so a new panel layout has to be
 * entered there as well.
 */
#include "blas/gemm/blocked/kernels/kernel_set.h"
#include "tests/blas/gemm/blocked/kernels/panels.h"
#include "tests/support/guarded.h"
#include "tests/support/numbers.h"

namespace qbr::test {
namespace {

template <class T>
class PackPanel : public testing::Test {};
TYPED_TEST_SUITE(PackPanel, element_types);

template <class T>
bool is_nan(T x) {
  // A complex number counts as NaN only if both of its parts are.
  if constexpr (is_complex<T>) return x.re != x.re && x.im != x.im;
  else return x != x;
}

// Packs scale * op(S) and looks up every element. S has `lines` rows for an A panel, as many columns for a B panel.
template <class T, view V, bool PanelA>
void check(int lines, int k, T scale) {
  SCOPED_TRACE(testing::Message() << (PanelA ? "A" : "B") << " view " << int(V) << ", " << lines << " lines, depth "
                                  << k << ", scale " << testing::PrintToString(scale));
  // True if the lines of one step are neighbours in a source column. That holds for A panels with
  // view::n and for B panels with the other views: an A panel of 5 lines and depth 9 then has a 5
  // x 9 source, otherwise a 9 x 5 one.
  bool adjacent = PanelA == (V == view::n);
  int height = adjacent ? lines : k, width = adjacent ? k : lines, ld = height + 3;
  guarded<T> source(ld * (width - 1) + height), panel(lines * k);
  random_values random;
  for (int j = 0; j < width; ++j)
    for (int i = 0; i < height; ++i) source[i + j * ld] = random.real_value<T>();
  // Scale -1 must turn this zero into -0. The signaling NaN below must keep its bits, apart from
  // signs, with scales 1 and -1; arithmetic would make it quiet.
  source[0] = element<T>(0);
  if (height > 1) source[1] = element<T>(std::numeric_limits<real_of<T>>::signaling_NaN());

  if constexpr (PanelA) gemm::pack_a<T, V>(k, lines, source, ld, scale, panel);
  else gemm::pack_b<T, V>(k, lines, source, ld, scale, panel);

  for (int line = 0; line < lines; ++line)
    for (int p = 0; p < k; ++p) {
      T want = source[adjacent ? line + p * ld : p + line * ld];
      if constexpr (V == view::c) want = conj(want);
      if (is_one(-scale)) want = -want;
      else if (is_one(scale)) want = want;
      // Every product is rounded before the parts are added.
      else if constexpr (is_complex<T>)
        want = {want.re * scale.re - want.im * scale.im, want.im * scale.re + want.re * scale.im};
      else want = want * scale;
      T got = panel[(PanelA ? in_a<T>(line, p, lines, k) : in_b<T>(p, line, lines, k)).index];
      // Multiplication need not preserve the bits of a NaN, so with other scales any NaN is
      // accepted.
      if (is_one(scale) || is_one(-scale) || !is_nan(want)) EXPECT_SAME_BITS(want, got) << line << ", " << p;
      else EXPECT_TRUE(is_nan(got)) << line << ", " << p;
    }
}

template <class T, view V>
void check_view() {
  constexpr int mr = gemm::block_sizes<T>.mr;
  // The NaN scale makes every expected element NaN, even the zero at the start of the source.
  T factor = element<T>(2.7), nan = element<T>(NAN);
  if constexpr (is_complex<T>) factor.im = -1.3;
  for (T scale : {element<T>(1), element<T>(-1), factor, nan})
    for (int k : {1, 4, 9, 23})
      for (int lines : {1, 2, 5, mr - 1, 2 * mr + 1}) {
        check<T, V, true>(lines, k, scale);
        check<T, V, false>(lines, k, scale);
      }
}

TYPED_TEST(PackPanel, every_element_has_its_place) {
  check_view<TypeParam, view::n>();
  check_view<TypeParam, view::t>();
  if constexpr (is_complex<TypeParam>) check_view<TypeParam, view::c>();
}

}  // namespace
}  // namespace qbr::test
