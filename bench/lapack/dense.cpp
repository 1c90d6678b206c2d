// Factors of small dense matrices, and what is made of them. Each call has a fresh copy of its matrix.
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/lapack.h"

namespace qbr::bench {
namespace {

// getrf and getrs go through the general entry points and are measured up to order 1000; the other
// four call the small AVX2 kernels directly and stop at 100 or below.
QBR_BY_ELEMENT(getrf, qbr_lapack_, getrf)
QBR_BY_ELEMENT(getri, qbr_lapack_ps_avx2_, getri_small)
QBR_BY_ELEMENT(potrf, qbr_lapack_ps_avx2_, potrf_small)
QBR_BY_ELEMENT(geqrf, qbr_lapack_ps_avx2_, geqrf_small)
QBR_BY_ELEMENT(getrs, qbr_lapack_, getrs)
QBR_BY_ELEMENT(gesvd_square, qbr_lapack_ps_avx2_, gesvd_square_small)

// Random elements between -1 and 1. With a diagonal the matrix is a good factor, or positive definite.
template <class T>
array<T> matrix(int n, real_of<T> diagonal) {
  array<T> a(n * n);
  auto* x = reinterpret_cast<real_of<T>*>(a.data());
  unsigned bits = 1;
  // A complex element counts as two reals, so both of its parts are random. The unsigned product
  // wraps around, and read as a signed number over 2^31 it falls between -1 and 1: the first is
  // 1015568748 / 2^31, about 0.473. The fixed start gives the same matrix in every run.
  for (size_t i = 0; i < sizeof(T) / sizeof *x * a.size(); ++i)
    x[i] = int(bits = bits * 1664525 + 1013904223) / real_of<T>(1u << 31);
  // For real elements a diagonal of n outweighs the rest of its row: with n = 4 the other three
  // add up to at most 3. Zero leaves the random diagonal in place.
  for (int i = 0; diagonal > 0 && i < n; ++i) a[i + i * n] = element<T>(diagonal);
  return a;
}

// `steps` are its multiply-adds, as a share of n^3.
template <class T>
void add(const std::string& routine, int n, double steps, int diagonal, auto run) {
  measure<T>(name("lapack/%", routine, '/', n), multiply_adds<T>(steps, n, n, n), [=](stopwatch& time) {
    const array<T> before = matrix<T>(n, diagonal);
    // The buffers serve all routines: `more` takes tau or the vectors, `work` the workspace or the
    // singular values. A routine that needs more than 4n elements of `work` needs a change here.
    array<T> a(before), more(n * n), work(4 * n);
    array<int> ipiv(n);
    // Row numbers count from one and stay within the matrix: n = 5 gives 5, 5, 4, 4, 3.
    for (int i = 0; i < n; ++i) ipiv[i] = n - i / 2;
    // The routines overwrite their matrix, so the copy has to be inside the timed part and counts
    // towards the result.
    time([&] {
      std::copy(before.begin(), before.end(), a.begin());
      run(a.data(), more.data(), work.data(), ipiv.data());
    });
  });
}

// Outside the lambdas, since a copy captured by value would be const and could not take the
// status.
int info;

const bool factors = for_each_element([]<class T>(T) {
  for (int n : {2, 3, 4, 5, 8, 16, 32, 100, 1000})
    add<T>("getrf/lu", n, 1. / 3, 0, [=](T* a, T*, T*, int* ipiv) { getrf<T>(&n, &n, a, &n, ipiv, &info); });
  for (int n : {2, 3, 4, 5, 8, 16, 32, 100}) {
    add<T>("getri/inverse", n, 2. / 3, n,
           [=](T* a, T*, T* work, const int* ipiv) { getri<T>(&n, a, &n, ipiv, work, &n, &info); });
    for (const char* uplo : {"lower", "upper"})
      add<T>(name("potrf/cholesky/", uplo), n, 1. / 6, n,
             [=](T* a, T*, T*, int*) { potrf<T>(uplo, &n, a, &n, &info); });
    add<T>("geqrf/qr", n, 2. / 3, 0,
           [=](T* a, T* tau, T* work, int*) { geqrf<T>(&n, &n, a, &n, tau, work, &n, &info); });
  }
});

// Only b is overwritten, so only b is refilled. Both substitutions together take n * n
// multiply-adds for a column: 160,000 for order 100 with 16 columns.
const bool solves = for_each_element([]<class T>(T one) {
  for (const char* trans : {"n", "c"})
    for (int n : {2, 4, 7, 8, 16, 100, 1000})
      for (int columns : {1, 16})
        measure<T>(name("lapack/%getrs/lu/", trans, '/', n, 'x', columns), multiply_adds<T>(n, n, columns),
                   [=](stopwatch& time) {
                     const array<T> factor = matrix<T>(n, n);
                     array<T> b(n * columns);
                     array<int> ipiv(n);
                     for (int i = 0; i < n; ++i) ipiv[i] = n - i / 2;
                     time([&] {
                       std::fill(b.begin(), b.end(), one);
                       getrs<T>(trans, &n, &columns, factor.data(), &n, ipiv.data(), b.data(), &n, &info);
                     });
                   });
});

const bool singular_values = for_each_element([]<class T>(T) {
  for (int n : {1, 2, 3, 4, 5, 8, 16, 32})
    for (const char* job : {"n", "y"})
      add<T>(name("gesvd/svd", *job == 'y' ? "/vectors" : ""), n, 4, 0, [=](T* a, T* u, T* s, int*) {
        // Room for the largest order in the loop above; a larger one needs a larger array.
        static T vt[32 * 32];
        auto run = [&](auto... more) {
          gesvd_square<T>(job, job, &n, &n, a, &n, &reinterpret_cast<real_of<T>&>(*s), &n, u, &n, &n, vt, &n, nullptr,
                          nullptr, more..., &info);
        };
        // The complex routine takes one more pointer before `info`, which the pack supplies.
        if constexpr (is_complex<T>) run(nullptr);
        else run();
      });
});

// Multiply-adds as is usual for this algorithm
const bool eigenvalues = for_each<double>([](double) {
  for (int n : {2, 3, 4, 8, 16, 32, 64, 100})
    for (const char* job : {"n", "v"})
      add<double>(name("geev/eigenvalues", *job == 'v' ? "/vectors" : ""), n, *job == 'v' ? 13 : 5, 0,
                  [=](double* a, double* v, double* work, int*) {
                    // Has to match the 4n elements that `add` allocates for `work`. Likewise wr
                    // and wi hold just the largest order, 100.
                    const int size = 4 * n;
                    static double wr[100], wi[100];
                    qbr_lapack_ps_avx2_dgeev_small("N", job, &n, a, &n, wr, wi, nullptr, &n, v, &n, work, &size, &info);
                  });
});

}  // namespace
}  // namespace qbr::bench
