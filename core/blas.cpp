// Each public routine checks its arguments, then hands them to the kernel of the same name.
#include "core/blas.h"

#include "core/arguments.h"
#include "core/kernels.h"
#include "core/shared_products.h"

using qbr::is_letter;
using namespace qbr::arguments;

namespace {

// How a routine shares a large result among threads, if it does.
template <auto Routine>
struct sharing {
  static constexpr unsigned least_area = 0;
};
#define SHARE(name, ...) \
  template <>            \
  struct sharing<qbr_blas_##name> : qbr::blocks::__VA_ARGS__ {};
#define SHARE_OF_EACH_ELEMENT(p, T)       \
  SHARE(p##axpy, vector_sum<T>)           \
  SHARE(p##axpby, scaled_sum<T>)          \
  SHARE(p##copy, vector_copy<T>)          \
  SHARE(p##scal, scaling<T>)              \
  SHARE(p##gemv, matrix_times_vector<T>)  \
  SHARE(p##gemm, product<T>)              \
  SHARE(p##symm, symmetric_product<T>)    \
  SHARE(p##trmm, triangular_operation<T>) \
  SHARE(p##trsm, triangular_operation<T>) \
  SHARE(p##gemmt, triangle_of_product<T>) \
  SHARE(p##syrk, rank_k_update<T>)        \
  SHARE(p##syr2k, rank_2k_update<T>)
#define SHARE_OF_REAL(p, T) SHARE(p##ger, rank_one_update<T>)
#define SHARE_OF_COMPLEX(p, T)                      \
  SHARE(p##geru, rank_one_update<T>)                \
  SHARE(p##gerc, rank_one_update<T>)                \
  SHARE(p##hemm, symmetric_product<T>)              \
  SHARE(p##herk, rank_k_update<T, qbr::real_of<T>>) \
  SHARE(p##her2k, rank_2k_update<T, qbr::real_of<T>>)
QBR_FOR_EACH_REAL(SHARE_OF_REAL)
QBR_FOR_EACH_ELEMENT(SHARE_OF_EACH_ELEMENT)
QBR_FOR_EACH_COMPLEX(SHARE_OF_COMPLEX)

// The product of a routine's first two sizes. It is too large to count only where alpha is 0, and no matrix there.
template <class... More>
QBR_INLINE unsigned area(const int* m, const int* n, More...) {
  return unsigned(*m) * *n;
}
template <class... More>
QBR_INLINE unsigned area(const char*, More... more) {
  return area(more...);
}

// Of vectors it is their length.
template <class T, class... More>
QBR_INLINE unsigned area(const int* n, const T*, More...) {
  return *n;
}

template <auto Routine, class... Arguments>
QBR_INLINE bool is_large(Arguments... arguments) {
  using how = sharing<Routine>;
  bool large = area(arguments...) >= how::least_area;
  if constexpr (requires { how::is_thin_but_large(arguments...); }) large |= how::is_thin_but_large(arguments...);
  return large;
}

// The first call comes here whatever its size. Parts of a small result would take another road than the whole.
template <auto Routine, auto& Kernel, class... Arguments>
[[gnu::noinline]] auto share(Arguments... arguments) {
  if (is_large<Routine>(arguments...)) return sharing<Routine>::template run<Kernel>(arguments...);
  return Kernel(arguments...);
}

template <auto Routine, auto& Kernel, class... Arguments>
QBR_INLINE auto hand_on(Arguments... arguments) {
  if constexpr (sharing<Routine>::least_area == 0) return Kernel(arguments...);
  else
    return qbr::blocks::choose<Kernel, share<Routine, Kernel, Arguments...>>(is_large<Routine>(arguments...))(
        arguments...);
}

}  // namespace

#define FORWARD(result, name, kernel, parameters, arguments, ...)                                        \
  QBR_JUMP result qbr_blas_##name parameters {                                                           \
    static constinit qbr::bound_function<result parameters> run{qbr::kernels, "qbr_blas_avx2_" #kernel}; \
    if (!legal(#name __VA_OPT__(, ) __VA_ARGS__)) return result();                                       \
    return hand_on<qbr_blas_##name, run> arguments;                                                      \
  }
QBR_FOR_EACH_BLAS_ROUTINE(FORWARD)
