// Products of which one triangle counts: those of a matrix with itself (syrk, herk), of two with each other (syr2k,
// her2k), and general ones (gemmt). Each road rounds in its own way: every number by which this file chooses one
// decides last bits.
#include "blas/gemm/blocked/drivers.h"
#include "blas/gemm/direct/whole_operation.h"
#include "blas/gemm/level3.h"
#include "blas/gemm/small/gemm_complex.h"
#include "blas/gemm/small/gemm_real.h"
#include "blas/gemm/small/thin_complex.h"
#include "blas/gemm/small/tiny_product.h"
#include "blas/strided.h"
#include "frame/core.h"
#include "frame/export.h"
#include "simd/unrolled.h"

namespace qbr::gemm {

namespace {

// True where C keeps its value: it is empty, or beta is 1 and no product is added. With k = 0 and
// beta = 2 this is false, since the triangle still has to be scaled.
template <class T>
bool changes_nothing(int n, int k, T alpha, T beta) {
  return n <= 0 || (is_one(beta) && (k <= 0 || is_zero(alpha)));
}

// One operand as stored, with the view under which it enters the product. It does not own the
// data, so both factors may point to the same matrix, as they do in rank_k.
template <class T>
struct factor {
  view v;
  const T* data;
  int ld;
};

// The triangle of C as part of a whole product with few rows, which has the same bits as packed blocks.
template <class T>
[[gnu::noinline]] void update_thin_triangle(bool hermitian, triangle u, int n, int k, T alpha, const factor<T>& a,
                                            const factor<T>& b, T beta, T* c, int ldc) {
  // The product fills the whole square, but one triangle of it goes back to C. The zeros give the
  // other triangle defined values to add to. n may not exceed most_thin_rows.
  T whole[most_thin_rows * most_thin_rows]{};
  auto copy = [=](const T* from, int ld_from, T* to, int ld_to) {
    for (int j = 0; j < n; ++j) {
      const range r = triangle_rows(u, j, n);
      std::copy_n(from + r.first + j * ld_from, r.count(), to + r.first + j * ld_to);
      // This runs on the way in and on the way out. The first time it drops whatever imaginary
      // part C held on its diagonal, the second time what rounding left there.
      if (hermitian) to[j + j * ld_to].im = 0;
    }
  };
  // With a zero beta C is not read at all, so a NaN in it cannot survive into the result.
  if (!is_zero(beta)) {
    copy(c, ldc, whole, n);
    // Not beside the triangle: zeros lie there, and beta may be infinite.
    for (int j = 0; j < n; ++j) apply_beta(triangle_rows(u, j, n), beta, whole + j * n);
    // The triangle is already scaled. Passing the old beta on would apply it twice.
    beta = element<T>(1);
  }
  thin_complex_gemm(a.v, b.v, n, n, k, alpha, a.data, a.ld, b.data, b.ld, beta, whole, n);
  copy(whole, n, c, ldc);
}

// The triangle of C := alpha * op(A) * op(B) + beta * C. Without a work buffer, the direct selector carries out
// `alone`. Returns whether there was one, or no need of it.
template <class T>
bool update_triangle(operation op, operation alone, triangle u, int n, int k, T alpha, const factor<T>& a,
                     const factor<T>& b, T beta, T* c, int ldc) {
  // Thin complex triangles leave here, before any descriptor is built. A zero alpha is left to the
  // driver.
  if constexpr (is_complex<T>)
    if (n <= most_thin_rows && !is_zero(alpha)) {
      update_thin_triangle(op == op_herk, u, n, k, alpha, a, b, beta, c, ldc);
      return true;
    }
  const char *transa = letter_of(a.v), *transb = letter_of(b.v);
  op_desc<T> call = describe_operation(op, {.uplo = letter_of(u), .transa = transa, .transb = transb}, alpha, beta);
  matrix_desc op_a = describe_matrix(transa, n, k, a.data, a.ld), op_b = describe_matrix(transb, k, n, b.data, b.ld),
              result = describe_matrix("N", n, n, c, ldc);
  // Marks the triangle of C that may be written. It is added to the flags that describe_matrix
  // set, which stay.
  result.flags |= flag_of(u);
  kernel_info<T> info = initialize_kernel_info(call, op_a, op_b);
  int32_t diag = 0;
  // A result of no_buffer means that the driver has left the work undone, so the direct selector
  // does it below. The distinction matters to rank_2k, whose first call may then have finished
  // both products.
  if (info.tri_driver(&call, &op_a, &op_b, &result, &diag, nullptr, &info) != no_buffer) return true;
  call.op = alone;
  info.direct(&call, &op_a, &op_b, &result);
  return false;
}

// op(A) * op(A) transposed, where op takes A as it is or turned: the views of both factors.
struct pair_of_views {
  // Any view but n is replaced by the turned one. For herk, n gives A times its conjugate
  // transpose, and the other views give the conjugate transpose times A.
  view first, second;
  pair_of_views(view v, view turned)
      : first(v == view::n ? view::n : turned), second(v == view::n ? turned : view::n) {}
};

// Up to this order the whole product takes less time than its triangle: GEMM has roads of its own for small matrices.
template <class T>
constexpr int largest_whole = is_complex<T>               ? 16
                              : std::is_same_v<T, double> ? 24
                                                          : 32;

// The triangle of C := W + beta * C.
template <class T, bool Hermitian>
void add_triangle(triangle u, int n, const T* w, T beta, T* c, int ldc) {
  // W is packed with leading dimension n. A beta of 0 leaves C unread, and one of 1 skips the
  // multiplication, which could make a NaN of an infinite complex element.
  const bool clears = is_zero(beta), adds = is_one(beta);
  for (int j = 0; j < n; ++j, w += n, c += ldc) {
    // The diagonal belongs to either triangle. For n = 4 and j = 1, upper takes rows 0 and 1,
    // lower takes rows 1 to 3.
    const int first = u == triangle::upper ? 0 : j, count = u == triangle::upper ? j + 1 : n - j;
    if constexpr (Hermitian) c[j].im = 0;  // whatever it held
    in_vectors<T>(count, [=](auto lanes, int i) QBR_ALWAYS_INLINE {
      auto sum = load<lanes>(w + first + i);
      if (!clears) {
        const auto old = load<lanes>(c + first + i);
        sum = sum + (adds ? old : scaled(broadcast<lanes>(beta), old));
      }
      store(c + first + i, sum);
    });
    // Once more after the sum, as W may bring a rounded imaginary part to the diagonal.
    if constexpr (Hermitian) c[j].im = 0;
  }
}

// Whether a product may go through the stack square. Complex ones are bounded in depth as well. A
// zero alpha is refused, so a call with k at 0, whose alpha has been cleared, does not come this
// way.
template <class T>
bool is_small(int n, int k, T alpha) {
  return n <= largest_whole<T> && (!is_complex<T> || k <= largest_small_depth) && !is_zero(alpha);
}

// Forms the product in a square on the stack and adds its triangle to C. The smallest ones are
// summed straight into C instead. n must be within largest_whole, as is_small checks.
template <class T, bool Hermitian = false>
[[gnu::noinline]] void update_small_triangle(triangle u, int n, int k, T alpha, const factor<T>& a, const factor<T>& b,
                                             T beta, T* c, int ldc) {
  // Half of the dot products are less than what vectors save.
  const int tiny = is_complex<T> || a.v == view::n ? 3 : 6;
  if (std::max(n, k) <= tiny) {
    // Needed on both sides of the product: before it, so that a stray imaginary part is not scaled
    // by beta, and after it, so that none is left by rounding.
    auto make_diagonal_real = [=] {
      if constexpr (Hermitian)
        for (int j = 0; j < n; ++j) c[j * (ldc + 1)].im = 0;
    };
    make_diagonal_real();
    tiny_product(a.v, b.v, n, k, alpha, a.data, a.ld, b.data, b.ld, beta, c, ldc,
                 [=](int j) { return triangle_rows(u, j, n); });
    return make_diagonal_real();
  }
  T w[largest_whole<T> * largest_whole<T>];
  // Beta is 0 here, so the uninitialized square is only written. The real road is told which
  // triangle is wanted, while the complex one computes all of W. add_triangle reads just the
  // triangle in both cases.
  if constexpr (is_complex<T>) gemm(a.v, b.v, n, n, k, alpha, a.data, a.ld, b.data, b.ld, element<T>(0), w, n);
  else
    small_real_gemm<T>(a.v, b.v, n, n, k, alpha, a.data, a.ld, b.data, b.ld, 0, w, n,
                       u == triangle::upper ? part::upper : part::lower);
  add_triangle<T, Hermitian>(u, n, w, beta, c, ldc);
}

// The same matrix serves as both factors, under two views. Control falls from the direct sums for
// herk through the small square to the triangle driver, and the first that fits does all the work.
template <class T, bool Hermitian>
void rank_k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, T beta, T* c, int ldc) {
  if (changes_nothing(n, k, alpha, beta)) return;
  if (k <= 0) alpha = T{};  // infinite factors do not count either
  pair_of_views views(v, Hermitian ? view::c : view::t);
  if constexpr (Hermitian) {
    constexpr int few = std::is_same_v<real_of<T>, float> ? 4 : 8;  // these sums are quicker by themselves
    // For these views each element of C is a dot product of two columns of A. Alpha and beta were
    // widened from real numbers by herk, so their real parts hold all of them.
    if (v != view::n && n <= few && k <= few) return herk_direct(u, v, n, k, alpha.re, a, lda, beta.re, c, ldc);
  }
  const factor<T> first{views.first, a, lda}, second{views.second, a, lda};
  if (is_small(n, k, alpha)) return update_small_triangle<T, Hermitian>(u, n, k, alpha, first, second, beta, c, ldc);
  operation op = Hermitian ? op_herk : op_syrk;
  // Both operation codes are the same, so the direct selector finishes the job where the driver
  // has no buffer. The result needs no check.
  update_triangle(op, op, u, n, k, alpha, first, second, beta, c, ldc);
}

// W + transposed W for a square W of order n, times alpha, onto a triangle of C. Hermitian: the second term conjugated.
template <class T, bool Hermitian>
void add_both_halves(triangle u, int n, T alpha, const T* w, int ldw, T beta, T* c, int ldc) {
  // W holds a single product, and the second is its mirror image. Element (i, j) of the sum is
  // therefore made from W(i, j) and W(j, i), and W must be complete on both sides of the diagonal.
  bool clear = is_zero(beta);
  for (int j = 0; j < n; ++j, c += ldc) {
    if constexpr (Hermitian) c[j].im = 0;  // whatever it held
    auto update = [&](auto lanes, int i) {
      using V = vec<T, lanes>;
      // The first runs down column j of W, the second along row j with a stride of ldw. At i = 2
      // and j = 1 they begin at W(2, 1) and W(1, 2).
      V here = load<lanes>(w + i + j * ldw), there = load_strided<lanes>(w + j + i * ldw, ldw);
      V old = clear ? V{} : load<lanes>(c + i);
      V sum;
      if constexpr (is_complex<T>) {
        V turned = scaled(alpha, there);
        // Conjugating after the scaling conjugates alpha too, as her2k wants for its second term.
        // With alpha = 2i and an element 1 + i, the scaled value -2 + 2i becomes -2 - 2i, which is
        // -2i times 1 - i.
        if constexpr (Hermitian) turned = conj(turned);
        sum = scaled(alpha, here) + turned;
        // The Hermitian beta is real. Multiplying by its real part alone avoids products of 0 with
        // an infinite element, which would be NaN.
        if (!clear) sum = sum + (Hermitian ? beta.re * old : scaled(beta, old));
      } else if (clear) {
        sum = fma(alpha, here + there, V{});
      } else if (lanes == 1) {
        // A single element adds its halves before alpha meets them, while a full vector multiplies
        // each half by alpha. The two round differently, so the last bits of an element depend on
        // whether it falls in the tail of its column.
        sum = fma(alpha, here + there, beta * old);
      } else {
        sum = fma(beta, old, fma(alpha, here, alpha * there));
      }
      store(c + i, sum);
    };
    int i = u == triangle::upper ? 0 : j, end = u == triangle::upper ? j + 1 : n;
    constexpr int whole = full_lanes<T>;
    // Full vectors come first, then single elements. With 4 lanes and 7 rows that is one vector
    // and three single steps, and nothing outside the triangle is written.
    for (; i + whole <= end; i += whole) update(lane_count<whole>{}, i);
    for (; i < end; ++i) update(lane_count<1>{}, i);
    if constexpr (Hermitian) c[j].im = 0;
  }
}

// Two roads for moderate orders form one product W and mirror it. The last one runs the triangle
// driver twice, once for each product.
template <class T, bool Hermitian>
void rank_2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
             int ldc) {
  if (changes_nothing(n, k, alpha, beta)) return;
  if (k <= 0) alpha = T{};  // infinite factors do not count either
  pair_of_views views(v, Hermitian ? view::c : view::t);

  auto update_by = [=](T* w, int ldw) {
    // Alpha stays out of W, because the mirrored term may need its conjugate. add_both_halves
    // applies it, and beta as well.
    gemm(views.first, views.second, n, n, k, element<T>(1), a, lda, b, ldb, element<T>(0), w, ldw);
    add_both_halves<T, Hermitian>(u, n, alpha, w, ldw, beta, c, ldc);
  };
  constexpr int largest = 128, ldw = 192;
  constexpr uint32_t alignment = 4 << 20;  // W lies alike in the caches of every call
  if (n <= largest_whole<T> && !is_zero(alpha)) {
    T w[largest_whole<T> * largest_whole<T>];
    return update_by(w, n);
  }
  // Without the buffer nothing has been written yet, and the triangle drivers below can still do
  // the work.
  if (n <= largest && !is_zero(alpha))
    if (core::buffer<T> w(largest * ldw, alignment); w) return update_by(w.data(), ldw);

  constexpr operation both = Hermitian ? op_her2k : op_syr2k, half = Hermitian ? op_her2k_half : op_syr2k_half;
  factor<T> first_a{views.first, a, lda}, second_a{views.second, a, lda};
  factor<T> first_b{views.first, b, ldb}, second_b{views.second, b, ldb};
  // False means that the direct selector has carried out the full operation, second product
  // included. Going on would add that product again.
  if (!update_triangle(both, both, u, n, k, alpha, first_a, second_b, beta, c, ldc)) return;
  // The first call has applied beta, so this one adds with a beta of 1. If the buffer is missing
  // now, just the remaining half may be done directly: the first product is already in C.
  if (!update_triangle(both, half, u, n, k, Hermitian ? conj(alpha) : alpha, first_b, second_a, element<T>(1), c, ldc))
    core::check_ptr_and_warn(nullptr, Hermitian ? "her2k" : "syr2k");
}

}  // namespace

// The views and the factors are independent here, and nothing makes the product symmetric. The
// caller vouches that one triangle is enough. The diagonal is left as computed, since Hermitian
// stays false.
template <class T>
void gemmt(triangle u, view va, view vb, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c,
           int ldc) {
  if (changes_nothing(n, k, alpha, beta)) return;
  if (k <= 0) alpha = T{};  // infinite factors do not count either
  const factor<T> first{va, a, lda}, second{vb, b, ldb};
  if (is_small(n, k, alpha)) return update_small_triangle<T>(u, n, k, alpha, first, second, beta, c, ldc);
  update_triangle(op_gemmt, op_gemmt, u, n, k, alpha, first, second, beta, c, ldc);
}

template <class T>
void syrk(triangle u, view v, int n, int k, T alpha, const T* a, int lda, T beta, T* c, int ldc) {
  rank_k<T, false>(u, v, n, k, alpha, a, lda, beta, c, ldc);
}
// The real alpha and beta become complex numbers with a zero imaginary part, so that rank_k can
// serve syrk and herk alike.
template <class T>
void herk(triangle u, view v, int n, int k, real_of<T> alpha, const T* a, int lda, real_of<T> beta, T* c, int ldc) {
  rank_k<T, true>(u, v, n, k, element<T>(alpha), a, lda, element<T>(beta), c, ldc);
}
template <class T>
void syr2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, T beta, T* c, int ldc) {
  rank_2k<T, false>(u, v, n, k, alpha, a, lda, b, ldb, beta, c, ldc);
}
// Alpha is complex here but beta is real: a complex beta would spoil the real diagonal.
template <class T>
void her2k(triangle u, view v, int n, int k, T alpha, const T* a, int lda, const T* b, int ldb, real_of<T> beta, T* c,
           int ldc) {
  rank_2k<T, true>(u, v, n, k, alpha, a, lda, b, ldb, element<T>(beta), c, ldc);
}

// The last parameter is the type of alpha and beta: T for syrk, the real type for herk.
#define EXPORT_RANK_K(p, T, name, factor)                                                                             \
  template void name<T>(triangle, view, int, int, factor, const T*, int, factor, T*, int);                            \
  QBR_EXPORT void qbr_blas_avx2_x##p##name(const char* uplo, const char* trans, const int* n, const int* k,           \
                                           const factor* alpha, const T* a, const int* lda, const factor* beta, T* c, \
                                           const int* ldc) {                                                          \
    name(triangle_of(uplo), view_of(trans), *n, *k, *alpha, a, *lda, *beta, c, *ldc);                                 \
  }
// Here the last parameter is the type of beta alone. Alpha is a T for both operations.
#define EXPORT_RANK_2K(p, T, name, factor)                                                                         \
  template void name<T>(triangle, view, int, int, T, const T*, int, const T*, int, factor, T*, int);               \
  QBR_EXPORT void qbr_blas_avx2_x##p##name(const char* uplo, const char* trans, const int* n, const int* k,        \
                                           const T* alpha, const T* a, const int* lda, const T* b, const int* ldb, \
                                           const factor* beta, T* c, const int* ldc) {                             \
    name(triangle_of(uplo), view_of(trans), *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);                     \
  }
#define EXPORT_SYMMETRIC(p, T)                                                                                      \
  EXPORT_RANK_K(p, T, syrk, T)                                                                                      \
  EXPORT_RANK_2K(p, T, syr2k, T)                                                                                    \
  template void gemmt<T>(triangle, view, view, int, int, T, const T*, int, const T*, int, T, T*, int);              \
  QBR_EXPORT void qbr_blas_avx2_x##p##gemmt(const char* uplo, const char* transa, const char* transb, const int* n, \
                                            const int* k, const T* alpha, const T* a, const int* lda, const T* b,   \
                                            const int* ldb, const T* beta, T* c, const int* ldc) {                  \
    gemmt(triangle_of(uplo), view_of(transa), view_of(transb), *n, *k, *alpha, a, *lda, b, *ldb, *beta, c, *ldc);   \
  }
// The Hermitian operations follow separately for the complex types, with real_of<T> as the type of
// the factors that must be real.
QBR_FOR_EACH_ELEMENT(EXPORT_SYMMETRIC)
#define EXPORT_HERMITIAN(p, T)          \
  EXPORT_RANK_K(p, T, herk, real_of<T>) \
  EXPORT_RANK_2K(p, T, her2k, real_of<T>)
QBR_FOR_EACH_COMPLEX(EXPORT_HERMITIAN)

}  // namespace qbr::gemm
