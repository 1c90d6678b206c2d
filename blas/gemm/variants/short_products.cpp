// Products of matrices in bfloat16 with single-precision results, and in half precision throughout.
#include "blas/gemm/level3.h"
#include "blas/gemm/variants/convert.h"
#include "blas/gemm/variants/short_floats.h"
#include "blas/strided.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// What a product of each format gives, and how it adds up: a function of the number of terms alone.
template <class Format>
struct products;

// Terms with even and odd numbers apart, each times alpha, the even ones onto the old result.
template <>
struct products<bfloat16> {
  using result = float;
  static constexpr const char* name = "GEMM_BF16BF16F32";

  // Results in single precision already have the form the sums work in, so they pass through
  // unchanged in both directions.
  template <class V>
  static QBR_INLINE V read(V x) {
    return x;
  }
  template <class V>
  static QBR_INLINE V write(V x) {
    return x;
  }

  // The old result starts the even chain and zero the odd one. With five terms, 0 and 2 go to the
  // even chain, 1 and 3 to the odd one, then the chains are joined and term 4 is added last.
  template <class V>
  struct sum {
    V even, odd, alpha;
    // add_to declares an array of sums and assigns them afterwards, which takes a default
    // constructor.
    sum() = default;
    QBR_INLINE sum(float alpha, V old) : even(old), odd{}, alpha(broadcast<lanes_of<V>>(alpha)) {}
    QBR_INLINE void add_pair(V a0, V x0, V a1, V x1) {
      // The product a0 * x0 is rounded before fma applies alpha and adds it. Multiplying alpha
      // into x0 beforehand would change the bits of the result.
      even = fma(alpha, a0 * x0, even);
      odd = fma(alpha, a1 * x1, odd);
    }
    // Has to come after the last pair and before add_last, which continues the even chain alone.
    QBR_INLINE void join_pairs() { even = even + odd; }
    QBR_INLINE void add_last(V a, V x) { even = fma(alpha, a * x, even); }
    QBR_INLINE V total() const { return even; }
  };
};

// One chain, times alpha at the end. Results are cut, not rounded; only a product with work memory rounds them.
template <>
struct products<half> {
  using result = uint16_t;
  static constexpr const char* name = "HGEMM";

  template <class V>
  static QBR_INLINE auto read(V x) {
    return half::widen(x);
  }
  template <class V>
  static QBR_INLINE auto write(V x) {
    return half::truncate(x);
  }

  // The old result stays out of the chain until total, where alpha * terms + old is formed with
  // one rounding.
  template <class V>
  struct sum {
    V terms, old, alpha;
    sum() = default;
    QBR_INLINE sum(float alpha, V old) : terms{}, old(old), alpha(broadcast<lanes_of<V>>(alpha)) {}
    // The inner fma takes the lower-numbered term, so a pair extends the chain just as two calls
    // of add_last would.
    QBR_INLINE void add_pair(V a0, V x0, V a1, V x1) { terms = fma(a1, x1, fma(a0, x0, terms)); }
    // With one chain there is nothing to join; the function exists so that add_to can treat both
    // formats alike.
    QBR_INLINE void join_pairs() {}
    QBR_INLINE void add_last(V a, V x) { terms = fma(a, x, terms); }
    QBR_INLINE V total() const { return fma(alpha, terms, old); }
  };
};

template <class Format>
using result_of = typename products<Format>::result;

// y := beta * y
template <class Format>
void scale(int n, float beta, strided<result_of<Format>> y) {
  using P = products<Format>;
  if (beta == 1) return;
  // With beta 0 the old y is not read, so a NaN in it disappears. In half precision the scaled
  // value is cut before anything is added to it: 3 times 1.0009765625 is 3.0029296875 and is
  // stored as 3.001953125, where rounding would give 3.00390625.
  for (int i = 0; i < n; ++i) y[i] = beta == 0 ? result_of<Format>{} : P::write(beta * P::read(y[i]));
}

template <class V>
struct two_terms {
  V first, second;
};

// Terms p and p + 1 of `Lanes` results from i on.
template <class Format, bool Turned, int Lanes>
QBR_INLINE two_terms<vec<float, Lanes>> load_terms(const uint16_t* a, int lda, int i, int p) {
  if constexpr (!Turned) {
    // Neighbouring results are neighbours in a column of A, and the next term lies a whole column,
    // lda elements, further on.
    a += i + p * lda;
    return {Format::widen(load<Lanes>(a)), Format::widen(load<Lanes>(a + lda))};
  } else if constexpr (Lanes == 1) {
    // Turned, the terms of one result run down a column of A, so p and p + 1 are adjacent.
    a += p + i * lda;
    return {Format::widen(a[0]), Format::widen(a[1])};
  } else {
    // One 32-bit load fetches terms p and p + 1 of one result, with p in the lower half, as x86 is
    // little-endian. The step counts bytes: lda elements of 2 bytes each. Both terms must exist,
    // or the load would reach past the last term.
    auto both = [p = (const char*)(a + p + i * lda), step = 2 * lda](int l) {
      return load<1>((const uint32_t*)(p + l * step));
    };
    // Exactly eight results are gathered, so turned loads work with 1 or 8 lanes and no other
    // number.
    const vec<uint32_t, 8> pairs{both(0), both(1), both(2), both(3), both(4), both(5), both(6), both(7)};
    return {Format::widen_lower(pairs), Format::widen_upper(pairs)};
  }
}

// y += alpha * op(A) * x, with `results` elements in y and `terms` in x
template <class Format, bool Turned>
void add_products(int results, int terms, float alpha, const uint16_t* a, int lda, strided<const uint16_t> x,
                  strided<result_of<Format>> y) {
  using P = products<Format>;
  // Works out lanes * vectors results from `first` on. Their sums stay in local variables through
  // all terms, so y is read once before the loop and written once after it.
  auto add_to = [=](auto lanes, auto vectors, int first) {
    using V = vec<float, lanes>;
    using sum = typename P::template sum<V>;
    auto value = [=](int p) { return broadcast<lanes>(Format::widen(x[p])); };
    sum sums[vectors];
    unrolled<vectors>([&](auto v) { sums[v] = sum(alpha, P::read(load<lanes>(y, first + v * lanes))); });
    int p = 0;
    for (; terms - p >= 2; p += 2) {
      const V x0 = value(p), x1 = value(p + 1);
      unrolled<vectors>([&](auto v) QBR_ALWAYS_INLINE {
        const auto [a0, a1] = load_terms<Format, Turned, lanes>(a, lda, first + v * lanes, p);
        sums[v].add_pair(a0, x0, a1, x1);
      });
    }
    unrolled<vectors>([&](auto v) {
      const int i = first + v * lanes;
      // Without a pair the odd chain of bfloat16 is still +0, and adding it would turn an old
      // result of -0 into +0.
      if (p > 0) sums[v].join_pairs();
      if (p < terms) {
        // An odd number of terms leaves one over. It is loaded by itself, since a load of two
        // would go beyond the last term; turned, the elements for neighbouring results lie lda
        // apart.
        const uint16_t* last = Turned ? a + p + i * lda : a + i + p * lda;
        sums[v].add_last(Format::widen(load_strided<lanes>(last, Turned ? lda : 1)), value(p));
      }
      store(y, i, P::write(sums[v].total()));
    });
  };
  int i = 0;
  // With a step of 0 all results fall on the same element. Vectors would read the same old value
  // into each lane and lose all but one of the additions, so these go one by one, each adding to
  // what the one before stored.
  if (y.step != 0) {
    // For example, 27 results go as 16, then 8, then three single ones.
    for (; results - i >= 16; i += 16) add_to(lane_count<8>{}, lane_count<2>{}, i);
    for (; results - i >= 8; i += 8) add_to(lane_count<8>{}, lane_count<1>{}, i);
  }
  for (; i < results; ++i) add_to(lane_count<1>{}, lane_count<1>{}, i);
}
template <class Format>
void add_products(view v, int results, int terms, float alpha, const uint16_t* a, int lda, strided<const uint16_t> x,
                  strided<result_of<Format>> y) {
  // The elements are real, so the conjugated view needs nothing beyond the transposed one.
  const auto run = v == view::n ? add_products<Format, false> : add_products<Format, true>;
  run(results, terms, alpha, a, lda, x, y);
}

template <class Format>
void gemv(view v, int m, int n, float alpha, const uint16_t* a, int lda, const uint16_t* x, int incx, float beta,
          result_of<Format>* y, int incy) {
  const int results = v == view::n ? m : n, terms = v == view::n ? n : m;
  const strided<result_of<Format>> to(y, results, incy);
  scale<Format>(results, beta, to);
  // With alpha 0 or no terms, y is only scaled, and a NaN in A or x does not reach it.
  if (alpha != 0 && terms > 0) add_products<Format>(v, results, terms, alpha, a, lda, strided(x, terms, incx), to);
}

// The product without work memory.
template <class Format>
void gemm_direct(view va, view vb, int m, int n, int k, float alpha, const uint16_t* a, int lda, const uint16_t* b,
                 int ldb, float beta, result_of<Format>* c, int ldc) {
  // Each column of C is a matrix-vector product of its own, with column j of op(B) as the vector.
  for (int j = 0; j < n; ++j) {
    const strided<result_of<Format>> column(c + j * ldc, 1);
    scale<Format>(m, beta, column);
    // Column j of a transposed B is its row j, whose elements are ldb apart.
    const strided<const uint16_t> x = vb == view::n ? strided(b + j * ldb, 1) : strided(b + j, ldb);
    add_products<Format>(va, m, k, alpha, a, lda, x, column);
  }
}

template <class Format>
void short_gemm(view va, view vb, int m, int n, int k, float alpha, const uint16_t* a, int lda, const uint16_t* b,
                int ldb, float beta, result_of<Format>* c, int ldc) {
  // Only an empty C ends here. With k 0 the work goes on, because C must still be scaled by beta.
  if (m <= 0 || n <= 0) return;
  auto missing = [](const converted_matrix& x) {
    return core::check_ptr_and_warn(x.data, products<Format>::name) != 0;
  };
  // Takes over when work memory is missing. Every call of it comes before C is first written, so
  // it starts from the old values.
  auto direct = [&] { gemm_direct<Format>(va, vb, m, n, k, alpha, a, lda, b, ldb, beta, c, ldc); };
  auto convert = [](const uint16_t* from, int ld, const converted_matrix& to) {
    convert_matrix(to.rows, to.columns, from, ld, to.data.data(), to.ld,
                   [](auto lanes, const uint16_t* p) { return Format::widen(load<lanes>(p)); });
  };
  // The copies keep the stored shape of A and B, without transposing; gemm gets the views and
  // turns them itself.
  const converted_matrix x(va == view::n ? m : k, va == view::n ? k : m);
  if (missing(x)) return direct();
  const converted_matrix y(vb == view::n ? k : n, vb == view::n ? n : k);
  if (missing(y)) return direct();
  auto multiply = [&](float* z, int ldz) {
    convert(a, lda, x);
    convert(b, ldb, y);
    gemm(va, vb, m, n, k, alpha, x.data.data(), x.ld, y.data.data(), y.ld, beta, z, ldz);
  };
  if constexpr (std::is_same_v<Format, bfloat16>) {
    // C is in single precision already, so gemm can write into it without another copy.
    multiply(c, ldc);
  } else {
    const converted_matrix z(m, n);
    if (missing(z)) return direct();
    // With beta 0 the copy of C is left unfilled, which is right only as long as gemm does not
    // read it then.
    if (beta != 0) convert(c, ldc, z);
    multiply(z.data, z.ld);
    // Here the finished sum is rounded once, to nearest, so the last bit can differ from that of
    // the direct path, which cuts.
    convert_matrix(m, n, z.data.data(), z.ld, c, ldc,
                   [](auto lanes, const float* p) { return half::narrow(load<lanes>(p)); });
  }
}

}  // namespace

// The unnamed arguments are part of the calling interface and are ignored.
QBR_EXPORT void qbr_blas_avx2_xgemm_bf16bf16f32(const char* transa, const char* transb, const char*, const int* m,
                                                const int* n, const int* k, const float* alpha, const uint16_t* a,
                                                const int* lda, const uint16_t*, const uint16_t* b, const int* ldb,
                                                const uint16_t*, const float* beta, float* c, const int* ldc) {
  short_gemm<bfloat16>(view_of(transa), view_of(transb), *m, *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);
}
QBR_EXPORT void qbr_blas_avx2_xgemv_bf16bf16f32(const char* trans, const int* m, const int* n, const float* alpha,
                                                const uint16_t* a, const int* lda, const uint16_t* x, const int* incx,
                                                const float* beta, float* y, const int* incy) {
  gemv<bfloat16>(view_of(trans), *m, *n, *alpha, a, *lda, x, *incx, *beta, y, *incy);
}

QBR_EXPORT void qbr_blas_avx2_xhgemm(const char* transa, const char* transb, const int* m, const int* n, const int* k,
                                     const uint16_t* alpha, const uint16_t* a, const int* lda, const uint16_t* b,
                                     const int* ldb, const uint16_t* beta, uint16_t* c, const int* ldc) {
  // In this interface alpha and beta are halves too, and widening them loses nothing.
  short_gemm<half>(view_of(transa), view_of(transb), *m, *n, *k, half::widen(*alpha), a, *lda, b, *ldb,
                   half::widen(*beta), c, *ldc);
}
QBR_EXPORT void qbr_blas_avx2_xhgemv(const char* trans, const int* m, const int* n, const uint16_t* alpha,
                                     const uint16_t* a, const int* lda, const uint16_t* x, const int* incx,
                                     const uint16_t* beta, uint16_t* y, const int* incy) {
  gemv<half>(view_of(trans), *m, *n, half::widen(*alpha), a, *lda, x, *incx, half::widen(*beta), y, *incy);
}

}  // namespace qbr::gemm
