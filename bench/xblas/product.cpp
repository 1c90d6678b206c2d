#include <vector>

#include "bench/ceiling.h"
#include "xblas/exports.h"

namespace qbr::xblas {
namespace {

// For each element of the matrix a product and a sum, in double-double arithmetic with what they lose. Nearly all of it
// is additions, and the ceiling counts two operations for an instruction: half is all there is.
template <class T, int Prec>
double operations() {
  constexpr bool floats = std::is_same_v<real_of<T>, float>;
  if (Prec != 214) return is_complex<T> ? 8 : 2;
  if (is_complex<T>) return floats ? 4 + 2 * 6 + 2 * 20 : 4 * 3 + 4 * 20;
  return floats ? 1 + 13 : 3 + 20;
}

// gemv with `code` 111 and 112, symv with 121.
template <class T, int Prec, auto Gemv, auto Symv>
void product(benchmark::State& state) {
  int n = int(state.range(0)), code = int(state.range(1)), one = 1, prec = Prec;
  T factor = element<T>(0.5f);
  std::vector<T> a(n * n, factor), x(n, factor), y(n, factor);
  for (auto _ : state) {
    if (code < 120) Gemv(&code, &n, &n, &factor, a.data(), &n, x.data(), &one, &factor, y.data(), &one, &prec);
    else Symv(&code, &n, &factor, a.data(), &n, x.data(), &one, &factor, y.data(), &one, &prec);
    benchmark::ClobberMemory();
  }
  bench::report_operations<std::conditional_t<Prec == 211, T, double>>(state, operations<T, Prec>() * n * n);
}

void cases(benchmark::internal::Benchmark* b) {
  b->ArgNames({"n", "code"});
  for (int n : {20, 200})
    for (int code : {111, 112, 121}) b->Args({n, code});
}
#define PRODUCT(p, T, prec)                                                                     \
  BENCHMARK(product<T, prec, qbr_xblas_avx2_blas_##p##gemv_x, qbr_xblas_avx2_blas_##p##symv_x>) \
      ->Name("xblas/" #p "/" #prec)                                                             \
      ->Apply(cases);
#define PRODUCTS(p, T) PRODUCT(p, T, 212) PRODUCT(p, T, 214)
QBR_FOR_EACH_ELEMENT(PRODUCTS)

}  // namespace
}  // namespace qbr::xblas
