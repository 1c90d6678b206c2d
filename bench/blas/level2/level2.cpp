/*
 * Registers timings of the level 2 routines for each element type, in one initializer for full and
 * packed matrices and another for bands. Both use one helper, which allocates a matrix and two
 * vectors, then times a lambda that gets them and makes the call. The cost given with each case
 * counts elements of the matrix, not operations.
 */
#include "blas/level2/level2.h"

#include "bench/measure.h"

namespace qbr::bench {
namespace {

// Matrices of zeros: with its unit diagonal a triangle leaves the vector as it is.
template <class T>
void add(const std::string& routine, size_t size, cost c, int n, auto run) {
  measure<T>("blas/%" + routine, c, [=](stopwatch& time) {
    // x and y start as ones and belong to this measurement alone, so what a routine writes can't
    // reach another case.
    array<T> a(size), x(n, element<T>(1)), y(x);
    time([&] { run(a.data(), strided(x.data(), 1), strided(y.data(), 1)); });
  });
}

// A few rows, what fits into the second-level cache, and what is far beyond all caches.
const bool full_and_packed = for_each_element([]<class T>(T one) {
  using namespace level2;
  // With doubles the matrices take 2048 bytes, 180000 bytes and 128 MB.
  for (int n : {16, 150, 4000}) {
    const size_t size = size_t(n) * n;
    // Half leaves out the extra n / 2 elements of the diagonal: 11250 are counted at n = 150,
    // where a triangle has 11325.
    const cost all = elements<T>(n, n), half = elements<T>(0.5, n, n);
    for (view op : {view::n, view::t, view::c})
      add<T>(name("gemv/", op, '/', n), size, all, n,
             [=](T* a, auto x, auto y) { gemv(op, n, n, one, a, n, x, one, y); });
    // The helper offers two vectors, but gem2v writes two results besides reading its inputs. The
    // n elements allocated behind the matrix serve as the second result, and x is passed for both
    // inputs.
    add<T>(name("gem2v/", n), size + n, all, n,
           [=](T* a, auto x, auto y) { gem2v(n, n, one, a, n, x, x, one, y, strided(a + size, 1)); });
    add<T>(name("ger/", n), size, all, n, [=](T* a, auto x, auto y) { geru(n, n, one, x, y, a, n); });

    const char* kind = is_complex<T> ? "he" : "sy";
    for (triangle u : {triangle::upper, triangle::lower}) {
      add<T>(name(kind, "mv/", u, '/', n), size, half, n, [=](T* a, auto x, auto y) {
        if constexpr (is_complex<T>) hemv(u, n, one, a, n, x, one, y);
        else symv(u, n, one, a, n, x, one, y);
      });
      // A packed triangle needs n * (n + 1) / 2 elements, 136 of the 256 allocated at n = 16.
      add<T>(name(is_complex<T> ? "hpmv/" : "spmv/", u, '/', n), size, half, n,
             [=](T* a, auto x, auto y) { hpmv(u, n, one, a, x, one, y); });
      // The factor is a plain 1 and not a T: a rank-one update keeps a matrix Hermitian only if
      // its factor is real.
      add<T>(name(kind, "r/", u, '/', n), size, half, n, [=](T* a, auto x, auto) { her(u, n, 1, x, a, n); });
      add<T>(name(kind, "r2/", u, '/', n), size, half, n, [=](T* a, auto x, auto y) { her2(u, n, one, x, y, a, n); });
      for (view op : {view::n, view::t}) {
        const std::string rest = name('/', u, '/', op, '/', n);
        // These four work in place on x, so the next repetition starts from the last result. The
        // argument true stands for the unit diagonal.
        add<T>("trmv" + rest, size, half, n, [=](T* a, auto x, auto) { trmv(u, op, true, n, a, n, x); });
        add<T>("trsv" + rest, size, half, n, [=](T* a, auto x, auto) { trsv(u, op, true, n, a, n, x); });
        add<T>("tpmv" + rest, size, half, n, [=](T* a, auto x, auto) { tpmv(u, op, true, n, a, x); });
        add<T>("tpsv" + rest, size, half, n, [=](T* a, auto x, auto) { tpsv(u, op, true, n, a, x); });
      }
    }
  }
});

const bool bands = for_each_element([]<class T>(T one) {
  using namespace level2;
  // Three bands of 144000 to 161600 bytes in doubles, then three of about 95 MB.
  for (auto [n, diagonals] : {std::pair{6000, 3}, {2000, 9}, {200, 101}, {4000000, 3}, {1300000, 9}, {120000, 101}}) {
    const size_t size = size_t(n) * diagonals;
    const cost all = elements<T>(n, diagonals);
    // A triangular band has width diagonals beside the main one; gbmv puts half of them on each
    // side. That needs odd numbers of diagonals: 9 gives a width of 8 and 4 on each side.
    const int width = diagonals - 1, lda = diagonals;
    for (view op : {view::n, view::t}) {
      const std::string rest = name('/', op, '/', n, '/', diagonals, "_diagonals");
      add<T>("gbmv" + rest, size, all, n,
             [=](T* a, auto x, auto y) { gbmv(op, n, n, width / 2, width / 2, one, a, lda, x, one, y); });
      for (triangle u : {triangle::upper, triangle::lower}) {
        add<T>(name("tbmv/", u, rest), size, all, n,
               [=](T* a, auto x, auto) { tbmv(u, op, true, n, width, a, lda, x); });
        add<T>(name("tbsv/", u, rest), size, all, n,
               [=](T* a, auto x, auto) { tbsv(u, op, true, n, width, a, lda, x); });
      }
    }
    // Only one triangle of the band is stored and counted: 9 stored diagonals stand for a matrix
    // with 17.
    for (triangle u : {triangle::upper, triangle::lower})
      add<T>(name(is_complex<T> ? "hbmv/" : "sbmv/", u, '/', n, '/', diagonals, "_diagonals"), size, all, n,
             [=](T* a, auto x, auto y) { hbmv(u, n, width, one, a, lda, x, one, y); });
  }
});

}  // namespace
}  // namespace qbr::bench
