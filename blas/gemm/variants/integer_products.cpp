// Products of whole numbers of 8 and 16 bits. Those of matrices run on the real products, tile by tile: no sum within a
// tile outgrows the digits of a real number, so that every result is exact.
#include <algorithm>

#include "blas/elementwise.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/variants/convert.h"
#include "frame/export.h"

namespace qbr::gemm {

namespace {

// Halves go away from zero, a NaN to the smallest number.
template <class V>
QBR_INLINE auto round_saturated(V x) {
  // Works on a single double as well as on a vector of them: `store_tile` passes both widths,
  // `integer_gemv` single numbers. Both limits are whole numbers that a double holds exactly.
  constexpr int n = lanes_of<V>;
  const V up = x + 0.5, down = x - 0.5, most = broadcast<n>(2147483647.0), least = broadcast<n>(-2147483648.0);
  // The half is added on the side of the sign and the conversion below cuts towards zero: 2.5
  // becomes 3.0 and then 3, -2.5 becomes -3.0 and then -3, 2.4 becomes 2.9 and then 2. A NaN fails
  // `x >= 0` and then `down > least`, which leaves `least`.
  const V rounded = select<V>(x >= V{}, select<V>(up < most, up, most), select<V>(down > least, down, least));
  // The value has to be within the limits by now, since converting a double outside the range of
  // int32_t is undefined.
  if constexpr (n == 1) return int32_t(rounded);
  else return __builtin_convertvector(rounded, vec<int32_t, n>);
}

// ---- Matrices ----

// Steps of a tile: 128 products of (-128 - 128) and (255 + 127) take 24 bits, all that a float has.
constexpr int most_steps = 128;

template <int Lanes, class E>
QBR_INLINE vec<int32_t, Lanes> load_integers(const E* p) {
  if constexpr (Lanes == 1) return *p;
  else {
    // A vector is filled from exactly eight bytes: four numbers of 16 bits to go with four
    // doubles, or eight of 8 bits to go with eight floats. Any other width fails to compile.
    static_assert(Lanes * sizeof(E) == 8);
    const __m128i x = _mm_loadl_epi64((const __m128i*)p);
    if constexpr (sizeof(E) == 2) return (vec<int32_t, Lanes>)_mm_cvtepi16_epi32(x);
    else if constexpr (std::is_signed_v<E>) return (vec<int32_t, Lanes>)_mm256_cvtepi8_epi32(x);
    else return (vec<int32_t, Lanes>)_mm256_cvtepu8_epi32(x);
  }
}

// One factor as the caller stores it, with the number that is added to each of its elements. Tiles
// are converted from it on demand.
template <class E>
struct operand {
  view v;
  const E* data;
  int ld, offset;

  // rows x columns of op(X) + offset, from (row, column) on, as stored and without gaps. Returns the leading dimension.
  template <class R>
  int convert(int row, int column, int rows, int columns, R* to) const {
    // A turned operand is copied in its stored layout, and the real product is given `v` to turn
    // it. For 3 steps and 5 columns of a turned B, 5 x 3 numbers are written and 5 is returned.
    if (v != view::n) std::swap(row, column), std::swap(rows, columns);
    convert_matrix<full_lanes<R>>(rows, columns, data + row + column * ld, ld, to, rows,
                                  [this](auto lanes, const E* p) {
                                    // The offset is added in 32 bits, so -128 + -128 gives -256
                                    // instead of wrapping, and the sum is still exact as an R.
                                    const auto sum = load_integers<lanes>(p) + offset;
                                    if constexpr (lanes == 1) return R(sum);
                                    else return __builtin_convertvector(sum, vec<R, lanes>);
                                  });
    return rows;
  }
};

// What becomes of the sums: alpha * sum + beta * C + offset, computed in doubles and rounded once.
struct integer_result {
  double alpha, beta;
  int32_t* c;
  int ldc;
  // 'C' takes one offset for each row of C, 'R' one for each column; any other letter takes
  // offset[0] for all elements.
  char offset_kind;
  const int32_t* offset;

  // From alpha * sums, rows x columns without gaps, to C from (row, column) on.
  void store_tile(int row, int column, int rows, int columns, const double* sums) const {
    for (int j = column; j < column + columns; ++j, sums += rows)
      in_steps(rows, true, sums, [=, this](auto lanes, int step) {
        using V = vec<double, lanes>;
        auto load_wide = [=](const int32_t* p) -> V {
          if constexpr (lanes == 1) return double(*p);
          else return __builtin_convertvector(load<lanes>(p), V);
        };
        const int i = row + step;
        int32_t* cij = c + i + j * ldc;
        V x = alpha * load<lanes>(sums + step);
        // With beta zero the old C is not read, so it may be uninitialised.
        if (beta != 0) x = beta * load_wide(cij) + x;
        // The offset goes in before the rounding. With alpha 0.5, a sum of 5, beta 0 and an offset
        // of 1, the element is 3.5 and is stored as 4; rounding 2.5 first would also give 4, but a
        // sum of -5 gives -1.5 and -2, not -3 + 1 = -2 by luck of the numbers alone.
        x = x +
            (offset_kind == 'C' ? load_wide(offset + i) : broadcast<lanes>(double(offset[offset_kind == 'R' ? j : 0])));
        store(cij, round_saturated(x));
      });
  }
};

// The work area of tiles of `size` rows and columns.
template <class R>
constexpr int area(int size) {
  // Counted in elements of R: two converted operands of size x 128, one product and the sums,
  // which are doubles and so take two floats each. A size of 256 needs 65536 + 65536 * 3 = 262144
  // floats.
  return 2 * size * most_steps + size * size * (1 + sizeof(double) / sizeof(R));
}

template <class R, class A, class B>
void multiply_tiles(int size, R* memory, int m, int n, int k, operand<A> a, operand<B> b,
                    const integer_result& result) {
  // The sums come first, so that the start of the memory, which must be aligned for doubles,
  // serves them whatever R is. This layout has to agree with `area`.
  double* sums = reinterpret_cast<double*>(memory);
  R *tile_a = reinterpret_cast<R*>(sums + size * size), *tile_b = tile_a + size * most_steps,
    *product = tile_b + size * most_steps;
  for (int j = 0; j < n; j += size)
    for (int i = 0; i < m; i += size) {
      const int rows = std::min(size, m - i), columns = std::min(size, n - j);
      // Starting from zero also covers k <= 0: the loop over p is skipped, and C becomes beta * C
      // plus the offset.
      std::fill_n(sums, rows * columns, 0);
      for (int p = 0; p < k; p += most_steps) {
        const int steps = std::min(most_steps, k - p);
        const int lda = a.convert(i, p, rows, steps, tile_a), ldb = b.convert(p, j, steps, columns, tile_b);
        // The factor R(0) makes each product start afresh, so that it holds at most 128 steps.
        // Adding up across steps happens only in the doubles below.
        gemm(a.v, b.v, rows, columns, steps, R(1), tile_a, lda, tile_b, ldb, R(0), product, rows);
        // Product and sums have no gaps between columns, so the whole tile is passed through as
        // one run.
        in_steps(rows * columns, true, sums, [=](auto lanes, int e) {
          vec<double, lanes> more;
          // Floats are widened before they are added, since the total over several groups of steps
          // may need more than 24 bits.
          if constexpr (std::is_same_v<R, float>) more = load_widened<lanes>(product + e);
          else more = load<lanes>(product + e);
          store(sums + e, load<lanes>(sums + e) + more);
        });
      }
      result.store_tile(i, j, rows, columns, sums);
    }
}

// A function of its own, so that calls with memory take little of a stack.
template <class R, class A, class B>
[[gnu::noinline]] void multiply_without_memory(int m, int n, int k, operand<A> a, operand<B> b,
                                               const integer_result& result) {
  constexpr int small = 16;
  // For floats this is 2 * 16 * 128 + 256 * 3 = 4864 elements, or 19456 bytes; for doubles 4608
  // elements, or 36864 bytes.
  alignas(32) R area_on_stack[area<R>(small)];
  multiply_tiles(small, area_on_stack, m, n, k, a, b, result);
}

template <class R, class A, class B>
void integer_gemm(int m, int n, int k, operand<A> a, operand<B> b, const integer_result& result) {
  // The larger of m and n is enough for a tile in either direction, and small products ask for
  // little memory.
  const int size = std::min(256, std::max(m, n));
  if (core::buffer<R> memory(area<R>(size)); memory) return multiply_tiles<R>(size, memory, m, n, k, a, b, result);
  multiply_without_memory<R>(m, n, k, a, b, result);
}

// ---- Bytes times a vector ----

template <bool UnsignedA>
uint32_t sum_singly(int n, const uint8_t* a, const uint8_t* x) {
  // The sum is unsigned so that an overflow wraps modulo 2^32 instead of being undefined. Of a and
  // x one is always read as signed and the other as unsigned: bytes 200 and 0xFF give 200 * -1 =
  // -200 with an unsigned a.
  uint32_t sum = 0;
  for (int i = 0; i < n; ++i) sum += UnsignedA ? a[i] * int8_t(x[i]) : int8_t(a[i]) * x[i];
  return sum;
}

// Widens the bytes to 16 bits before multiplying. A pair of products is at most 2 * 255 * 128 =
// 65280 in size and is added in 32 bits, so nothing saturates here, unlike in `paired_sum`.
template <bool UnsignedA>
uint32_t exact_sum(int n, const uint8_t* a, const uint8_t* x) {
  if (n < 16) return sum_singly<UnsignedA>(n, a, x);
  auto in_16_bits = [](bool is_unsigned, const uint8_t* p) {
    const __m128i bytes = _mm_loadu_si128((const __m128i*)p);
    return is_unsigned ? _mm256_cvtepu8_epi16(bytes) : _mm256_cvtepi8_epi16(bytes);
  };
  vec<uint32_t, 8> sum{};
  int i = 0;
  for (; n - i >= 16; i += 16)
    sum += (vec<uint32_t, 8>)_mm256_madd_epi16(in_16_bits(UnsignedA, a + i), in_16_bits(!UnsignedA, x + i));
  return sum_neighbours(sum) + sum_singly<UnsignedA>(n - i, a + i, x + i);
}

// Neighbouring products are added in pairs that stay within 16 bits, except for the last n mod 4.
template <bool UnsignedA>
uint32_t paired_sum(int n, const uint8_t* a, const uint8_t* x) {
  using V = vec<int32_t, 8>;
  vec<uint32_t, 8> sum{};
  auto add = [&](V ai, V xi) {
    // The instruction reads its first argument as unsigned and its second as signed, hence the
    // swap. Its 16-bit sums saturate: 255 * 127 + 255 * 127 = 64770 becomes 32767.
    const __m256i pairs =
        UnsignedA ? _mm256_maddubs_epi16((__m256i)ai, (__m256i)xi) : _mm256_maddubs_epi16((__m256i)xi, (__m256i)ai);
    // Multiplying by ones adds neighbouring 16-bit sums into 32-bit lanes, which then wrap like
    // the single sums.
    sum += (vec<uint32_t, 8>)_mm256_madd_epi16(pairs, _mm256_set1_epi16(1));
  };
  int i = 0;
  for (; n - i >= 32; i += 32) add(load<8>((const int32_t*)(a + i)), load<8>((const int32_t*)(x + i)));
  // Whole groups of four take the same saturating path as the full blocks. With n = 39, 32 bytes
  // go in the loop, 4 here and the last 3 singly.
  if (const int fours = (n - i) / 4) {
    add(load_first<8>((const int32_t*)(a + i), fours), load_first<8>((const int32_t*)(x + i), fours));
    i += 4 * fours;
  }
  return sum_neighbours(sum) + sum_singly<UnsignedA>(n - i, a + i, x + i);
}

// Each y(i) takes the sum over one line of k bytes; the lines start lda bytes apart.
template <bool UnsignedA>
void integer_gemv(int m, int k, float alpha, const uint8_t* a, int lda, const uint8_t* x, float beta, int32_t* y,
                  int incy) {
  if (m <= 0) return;
  // Without real scaling everything stays in wrapping 32-bit arithmetic, on the paired sums. All
  // other factors take the exact sums and a rounding that saturates.
  if (alpha == 1 && (beta == 0 || beta == 1)) {
    for (int i = incy ? 0 : m - 1; i < m; ++i) {  // one element for all holds the last result
      const uint32_t sum = paired_sum<UnsignedA>(k, a + i * lda, x);
      y[i * incy] = beta == 0 ? sum : y[i * incy] + sum;
    }
  } else {
    for (int i = 0; i < m; ++i) {
      // The wrapped sum is read as signed before it becomes a double; otherwise -200 would count
      // as 4294967096.
      const double sum = int32_t(exact_sum<UnsignedA>(k, a + i * lda, x));
      y[i * incy] = round_saturated(fma(double(y[i * incy]), double(beta), alpha * sum));
    }
  }
}

}  // namespace

// Clearing bit 0x20 turns a small letter into its capital, so 'c' and 'C' choose the same offsets.
// The offset of B has the signed type of the same width.
#define EXPORT_GEMM(name, A, B, R)                                                                                    \
  QBR_EXPORT void qbr_blas_avx2_xgemm_##name(                                                                         \
      const char* transa, const char* transb, const char* offsetc, const int* m, const int* n, const int* k,          \
      const float* alpha, const A* a, const int* lda, const A* ao, const B* b, const int* ldb,                        \
      const std::make_signed_t<B>* bo, const float* beta, int32_t* c, const int* ldc, const int32_t* oc) {            \
    const integer_result result{*alpha, *beta, c, *ldc, char(*offsetc & ~0x20), oc};                                  \
    integer_gemm<R>(*m, *n, *k, operand<A>{view_of(transa), a, *lda, *ao}, operand<B>{view_of(transb), b, *ldb, *bo}, \
                    result);                                                                                          \
  }
// For 16 bits the factors reach 65536 in size with their offsets, and 128 products reach 2^39: too
// much for a float, but well within the 53 bits of a double.
EXPORT_GEMM(s16s16s32, int16_t, int16_t, double)
EXPORT_GEMM(s8u8s32, int8_t, uint8_t, float)

QBR_EXPORT void qbr_blas_avx2_xgemv_s8u8s32(const void*, const void*, const int* m, const int* k, const float* alpha,
                                            const uint8_t* a, const int* lda, const void*, const uint8_t* x,
                                            const void*, const void*, const float* beta, int32_t* y, const int* incy,
                                            const void*, int a_is_unsigned) {
  // Only the signedness of A is chosen; x is then read with the opposite one.
  const auto run = a_is_unsigned ? integer_gemv<true> : integer_gemv<false>;
  run(*m, *k, *alpha, a, *lda, x, *beta, y, *incy);
}

}  // namespace qbr::gemm
