// How routines of the BLAS cut large results into blocks. `run` has the arguments of the public routine, and Kernel is
// what works on a block, or on the whole.
#pragma once

#include <cstdlib>

#include "core/blocks.h"
#include "frame/public.h"
#include "simd/complex.h"

namespace qbr::blocks {

// Results with fewer elements are not shared unless they are thin: parts could take another road than the whole.
struct level_3 {
  static constexpr unsigned least_area = 10000;
};

QBR_BY_ELEMENT(gemm, qbr_blas_, gemm)

// Shorter blocks of a product would take the road of thin ones.
constexpr int least = 72, most = 512;
inline int least_columns(const char* transa) {
  return is_letter(transa, 'N') ? 24 : 56;
}
// A block of sums with few terms may be longer: it needs no more work memory.
inline int longest(int usual, int terms) {
  return usual * std::max(1, 256 / std::max(1, terms));
}
// Where alpha is 0, nothing is multiplied.
template <class T>
int terms(const T* alpha, int k) {
  return is_zero(*alpha) ? std::min(k, 1) : k;
}
// Updates of one triangle by few terms take as long as by twenty.
template <class T>
int terms_of_update(const T* alpha, int k) {
  return is_zero(*alpha) || k == 0 ? std::min(k, 1) : std::max(k, 20);
}
// Kernels take so many rows at once.
template <class T>
constexpr int row_group = 96 / sizeof(T);

// A factor may lie in the result, which some blocks change before others begin: this has the pointer lead to a copy.
template <class T>
class steady {
 public:
  explicit steady(const T*& factor) : value_(*factor) { factor = &value_; }

 private:
  const T value_;
};

template <class T>
T* at(T* c, const int* ldc, part rows, part columns) {
  return c + rows.first + columns.first * *ldc;
}
// Where those of op(A) begin.
template <class T>
const T* rows_of(const char* trans, const T* a, const int* lda, part rows) {
  return a + rows.first * (is_letter(trans, 'N') ? 1 : *lda);
}
template <class T>
const T* columns_of(const char* trans, const T* a, const int* lda, part columns) {
  return a + columns.first * (is_letter(trans, 'N') ? *lda : 1);
}

// ---- Level 2 waits for the memory, of which several threads get more. ----

template <class T>
constexpr int beyond_caches = 24'000'000 / sizeof(T);

// Where a part of a vector begins: with a negative step at its end.
template <class T>
T* elements_of(T* x, const int* step, int length, part p) {
  return x + (*step > 0 ? p.first : p.first + p.count - length) * *step;
}

template <class T>
struct matrix_times_vector {
  static constexpr unsigned least_area = beyond_caches<T>;
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* trans, const int* m, const int* n, const T* alpha, const T* a,
                                              const int* lda, const T* x, const int* incx, const T* beta, T* y,
                                              const int* incy) {
    const steady same_alpha(alpha), same_beta(beta);
    const bool by_rows = is_letter(trans, 'N');
    const int length = by_rows ? *m : *n;
    // The memory gives shorter pieces of columns too slowly, and few columns if they are short.
    const int least = by_rows ? 1248 / sizeof(T) : *m < 50000 ? 48 : 8;
    const parts all = cut(length, 16, least, 1 << 20, by_rows ? 48 : 8);
    in_blocks(1. * sizeof(T) * *m * terms(alpha, *n), all, {1}, [=](part p, part) {
      Kernel(trans, by_rows ? &p.count : m, by_rows ? n : &p.count, alpha, rows_of(trans, a, lda, p), lda, x, incx,
             beta, elements_of(y, incy, length, p), incy);
    });
  }
};

template <class T>
struct rank_one_update {
  static constexpr unsigned least_area = beyond_caches<T>;
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const int* m, const int* n, const T* alpha, const T* x, const int* incx,
                                              const T* y, const int* incy, T* a, const int* lda) {
    const steady same_alpha(alpha);
    // Whether a column whose factor is zero sees the infinities of x may depend on its place in a group of four.
    in_blocks(1. * sizeof(T) * *m * terms(alpha, *n), {1}, cut(*n, 16, 24, 1 << 20, 4), [=](part, part q) {
      Kernel(m, &q.count, alpha, x, incx, elements_of(y, incy, *n, q), incy, a + q.first * *lda, lda);
    });
  }
};

// ---- Level 1, too ----

// Whether vectors have no element in common, or are the same. Others are left to one thread.
template <class T>
bool are_apart(int n, const T* x, int incx, const T* y, int incy) {
  if (incy == 0) return false;
  if (x == y && incx == incy) return true;
  constexpr int64_t size = sizeof(T);
  const int64_t step_x = size * std::abs(int64_t(incx)), step_y = size * std::abs(int64_t(incy));
  const int64_t distance = std::abs(int64_t(uintptr_t(y)) - int64_t(uintptr_t(x)));
  if (distance >= (x < y ? step_x : step_y) * (n - 1) + size) return true;
  // Rows of one matrix, or real parts and imaginary ones, lie in each other's gaps.
  return step_x == step_y && distance % step_y >= size && distance % step_y <= step_y - size;
}

template <class T>
struct level_1 {
  static constexpr unsigned least_area = beyond_caches<T> / 2;
  // An element costs as much as five terms of a product.
  template <class Run>
  static void in_parts(int n, bool apart, const Run& run) {
    in_blocks(apart ? 5. * sizeof(T) * n : 0, cut(n, 16, 1 << 14, 1 << 24, 16), {1}, [=](part p, part) { run(p); });
  }
};

template <class T>
struct vector_sum : level_1<T> {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const int* n, const T* alpha, const T* x, const int* incx, T* y,
                                              const int* incy) {
    const steady same_alpha(alpha);
    level_1<T>::in_parts(*n, !is_zero(*alpha) && are_apart(*n, x, *incx, y, *incy), [=](part p) {
      Kernel(&p.count, alpha, elements_of(x, incx, *n, p), incx, elements_of(y, incy, *n, p), incy);
    });
  }
};

template <class T>
struct scaled_sum : level_1<T> {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const int* n, const T* alpha, const T* x, const int* incx, const T* beta,
                                              T* y, const int* incy) {
    const steady same_alpha(alpha), same_beta(beta);
    level_1<T>::in_parts(*n, are_apart(*n, x, *incx, y, *incy), [=](part p) {
      Kernel(&p.count, alpha, elements_of(x, incx, *n, p), incx, beta, elements_of(y, incy, *n, p), incy);
    });
  }
};

template <class T>
struct vector_copy : level_1<T> {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const int* n, const T* x, const int* incx, T* y, const int* incy) {
    level_1<T>::in_parts(*n, are_apart(*n, x, *incx, y, *incy), [=](part p) {
      Kernel(&p.count, elements_of(x, incx, *n, p), incx, elements_of(y, incy, *n, p), incy);
    });
  }
};

template <class T>
struct scaling : level_1<T> {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const int* n, const T* alpha, T* x, const int* incx) {
    const steady same_alpha(alpha);
    level_1<T>::in_parts(*n, true, [=](part p) { Kernel(&p.count, alpha, elements_of(x, incx, *n, p), incx); });
  }
};

// ---- Level 3 ----

template <class T>
struct product : level_3 {
  // With few rows or columns C is small, but what the product reads may be large.
  template <class... More>
  static bool is_thin_but_large(const char*, const char*, const int* m, const int* n, const int* k, More...) {
    return (unsigned(*m) + *n) * *k >= 500000;
  }
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* transa, const char* transb, const int* m, const int* n,
                                              const int* k, const T* alpha, const T* a, const int* lda, const T* b,
                                              const int* ldb, const T* beta, T* c, const int* ldc) {
    const steady same_alpha(alpha), same_beta(beta);
    const bool shallow = *k < 32;  // waits for C, which the memory gives sooner by long columns
    const int wanted = shallow ? 16 : 32, most = longest(blocks::most, *k);
    const int narrowest = least_columns(transa) * (*m < 2 * least ? 1 : 2);  // each packs its rows of A again
    const parts columns = cut(*n, shallow && *n >= 16 * least ? 16 : 8, std::min(narrowest, least), most);
    const int times = columns.count == 1 ? 2 : 1;  // a dozen columns take a road that depends on the rows, too
    const parts rows = cut(*m, std::max(1, wanted / columns.count), times * least, most, row_group<T>);
    // To read a matrix costs as much as two more rows or columns, unless the result is empty.
    const double bytes = *m && *n ? sizeof(T) * (*m + 2.) * (*n + 2.) * terms(alpha, *k) : 0;
    in_blocks(bytes, rows, columns, [=](part r, part q) {
      Kernel(transa, transb, &r.count, &q.count, k, alpha, rows_of(transa, a, lda, r), lda,
             columns_of(transb, b, ldb, q), ldb, beta, at(c, ldc, r, q), ldc);
    });
  }
};

// A square matrix A that stands on one side of B works on each of B's lines by itself, with that share of its elements.
template <class T, class Block>
void beside_square(double share, const char* side, const int* m, const int* n, const T* alpha, const Block& block) {
  constexpr int wanted = 16, most = 1536 / sizeof(T);
  const bool left = is_letter(side, 'L');
  const int order = left ? *m : *n;
  // Solves with tiny pivots take rows of complex<float> in eights, and those left over in another way.
  constexpr int group = std::is_same_v<T, complex<float>> ? 24 : row_group<T>;
  // Small squares take the roads of GEMM, and complex ones up to 128 their own where there are few lines.
  const int least = order > 128 ? std::max(12, left ? 0 : group) : order > 32 ? 24 : blocks::least;
  const double bytes = share * sizeof(T) * *m * *n * terms(alpha, order);
  if (left) in_blocks(bytes, {*m}, cut(*n, wanted, least, longest(most, order)), block);
  else in_blocks(bytes, cut(*m, wanted, least, longest(most, order), group), {*n}, block);
}

template <class T>
struct symmetric_product : level_3 {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* side, const char* uplo, const int* m, const int* n,
                                              const T* alpha, const T* a, const int* lda, const T* b, const int* ldb,
                                              const T* beta, T* c, const int* ldc) {
    const steady same_alpha(alpha), same_beta(beta);
    beside_square(1, side, m, n, alpha, [=](part r, part q) {
      Kernel(side, uplo, &r.count, &q.count, alpha, a, lda, at(b, ldb, r, q), ldb, beta, at(c, ldc, r, q), ldc);
    });
  }
};

// Products and solves
template <class T>
struct triangular_operation : level_3 {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* side, const char* uplo, const char* transa, const char* diag,
                                              const int* m, const int* n, const T* alpha, const T* a, const int* lda,
                                              T* b, const int* ldb) {
    const steady same_alpha(alpha);
    beside_square(0.5, side, m, n, alpha, [=](part r, part q) {
      Kernel(side, uplo, transa, diag, &r.count, &q.count, alpha, a, lda, at(b, ldb, r, q), ldb);
    });
  }
};

// ---- One triangle of a square C: GEMM makes the blocks beside its diagonal. ----

template <class T>
parts sides(const int* n, int least = blocks::least) {
  return cut(*n, 8, least, most, row_group<T>);
}

template <class T>
struct triangle_of_product : level_3 {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* uplo, const char* transa, const char* transb, const int* n,
                                              const int* k, const T* alpha, const T* a, const int* lda, const T* b,
                                              const int* ldb, const T* beta, T* c, const int* ldc) {
    const steady same_alpha(alpha), same_beta(beta);
    const double bytes = 0.5 * sizeof(T) * *n * *n * terms(alpha, *k);
    in_triangle(bytes, is_letter(uplo, 'U'), sides<T>(n), least_columns(transa), [=](part r, part q) {
      const T *x = rows_of(transa, a, lda, r), *y = columns_of(transb, b, ldb, q);
      T* const to = at(c, ldc, r, q);
      if (r.first == q.first) Kernel(uplo, transa, transb, &r.count, k, alpha, x, lda, y, ldb, beta, to, ldc);
      else gemm<T>(transa, transb, &r.count, &q.count, k, alpha, x, lda, y, ldb, beta, to, ldc);
    });
  }
};

// C += A * A^T and the like, where the other factor has the same matrix in another view. R is the type of beta, which
// is real for a Hermitian C.
template <class T, class R>
const char* other_view(const char* trans) {
  return !is_letter(trans, 'N') ? "N" : std::is_same_v<T, R> ? "T" : "C";
}
template <class T, class R>
T as_element(R x) {
  if constexpr (std::is_same_v<T, R>) return x;
  else return element<T>(x);
}

template <class T, class R = T>
struct rank_k_update : level_3 {
  // Here it is A that may be small.
  template <class... More>
  static bool is_thin_but_large(const char*, const char*, const int* n, More...) {
    return *n >= 300;
  }
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* uplo, const char* trans, const int* n, const int* k,
                                              const R* alpha, const T* a, const int* lda, const R* beta, T* c,
                                              const int* ldc) {
    const steady same_alpha(alpha), same_beta(beta);
    const double bytes = 0.5 * sizeof(T) * *n * *n * terms_of_update(alpha, *k);
    in_triangle(bytes, is_letter(uplo, 'U'), sides<T>(n), least_columns(trans), [=](part r, part q) {
      const T *x = rows_of(trans, a, lda, r), *y = rows_of(trans, a, lda, q);
      T* const to = at(c, ldc, r, q);
      if (r.first == q.first) return Kernel(uplo, trans, &r.count, k, alpha, x, lda, beta, to, ldc);
      const T factor = as_element<T>(*alpha), kept = as_element<T>(*beta);
      gemm<T>(trans, other_view<T, R>(trans), &r.count, &q.count, k, &factor, x, lda, y, lda, &kept, to, ldc);
    });
  }
};

template <class T, class R = T>
struct rank_2k_update : level_3 {
  template <auto& Kernel>
  QBR_ENTRY [[gnu::noinline]] static void run(const char* uplo, const char* trans, const int* n, const int* k,
                                              const T* alpha, const T* a, const int* lda, const T* b, const int* ldb,
                                              const R* beta, T* c, const int* ldc) {
    const steady same_alpha(alpha), same_beta(beta);
    constexpr int least = 144;  // smaller ones on the diagonal would take another road
    const double bytes = 1. * sizeof(T) * *n * *n * terms(alpha, *k);
    in_triangle(bytes, is_letter(uplo, 'U'), sides<T>(n, least), least_columns(trans), [=](part r, part q) {
      const T *ar = rows_of(trans, a, lda, r), *br = rows_of(trans, b, ldb, r);
      T* const to = at(c, ldc, r, q);
      if (r.first == q.first) return Kernel(uplo, trans, &r.count, k, alpha, ar, lda, br, ldb, beta, to, ldc);
      auto add = [=](T factor, const T* x, const int* ldx, const T* y, const int* ldy, T kept) {
        gemm<T>(trans, other_view<T, R>(trans), &r.count, &q.count, k, &factor, x, ldx, y, ldy, &kept, to, ldc);
      };
      add(*alpha, ar, lda, rows_of(trans, b, ldb, q), ldb, as_element<T>(*beta));
      add(std::is_same_v<T, R> ? *alpha : conj(*alpha), br, ldb, rows_of(trans, a, lda, q), lda, element<T>(1));
    });
  }
};

}  // namespace qbr::blocks
