// The same input gives the same bits, on every system and after every release. A change that is meant to round in
// another way enters its new sums here.
#include <gtest/gtest.h>

#include <vector>

#include "frame/records/convolution_routines.h"
#include "frame/records/dft.h"
#include "frame/records/sparse.h"

namespace qbr::test {
namespace {

// From -1 to 1, by whole numbers: no system has a say in them.
template <class T>
std::vector<T> numbers(int n) {
  using R = real_of<T>;
  std::vector<T> x(n);
  auto* parts = reinterpret_cast<R*>(x.data());
  // The length seeds the sequence, so equal lengths give equal numbers. Unsigned arithmetic wraps
  // modulo 2^32 alike everywhere.
  uint32_t seed = n;
  for (size_t i = 0; i < n * sizeof(T) / sizeof(R); ++i) {
    seed = seed * 1664525 + 1013904223;
    // The shift leaves whole numbers from -2^23 to 2^23 - 1, which float and double both hold
    // exactly, and dividing by a power of two does not round them.
    parts[i] = R(int32_t(seed) >> 8) / (1 << 23);
  }
  return x;
}

template <class T>
uint32_t sum_of_bits(const std::vector<T>& x) {
  auto* words = reinterpret_cast<const uint32_t*>(x.data());
  uint32_t sum = 0;
  // Takes words of 4 bytes, two for a double. Each is mixed into what came before, so order
  // counts, and so does the sign of a zero, which a comparison of numbers would miss.
  for (size_t i = 0; i < x.size() * sizeof(T) / 4; ++i) sum = (sum ^ words[i]) * 16777619 + (sum >> 15);
  return sum;
}

uint32_t product() {
  const int n = 75;
  const double one = 1, half = 0.5;
  // The extra element gives b another seed; with n * n it would equal a. It lies past the matrix
  // in c but is summed too.
  auto a = numbers<double>(n * n), b = numbers<double>(n * n + 1), c = b;
  qbr_blas_dgemm("N", "T", &n, &n, &n, &half, a.data(), &n, b.data(), &n, &one, c.data(), &n);
  return sum_of_bits(c);
}

uint32_t solve() {
  const int n = 40, lines = 3;
  int pivots[n], info;
  auto a = numbers<complex<double>>(n * n), b = numbers<complex<double>>(n * lines);
  qbr_lapack_zgetrf(&n, &n, a.data(), &n, pivots, &info);
  qbr_lapack_zgetrs("N", &n, &lines, a.data(), &n, pivots, b.data(), &n, &info);
  return sum_of_bits(b);
}

uint32_t sparse_solve() {
  const int n = 300;
  auto values = numbers<complex<double>>(3 * n), x = numbers<complex<double>>(n), y = x;
  std::vector<int> start{0}, column;
  for (int i = 0; i < n; ++i) {
    // Columns rise within a row and repeats are dropped: row 1 asks for 0, 0, 1 and gets 0, 1. The
    // size test recognises a row that is still empty, where back() belongs to the row before;
    // without it row 1 would lose its 0. i comes last, so each row has the diagonal that the
    // triangular solve divides by.
    for (int j : {i / 3, i / 2, i})
      if (column.size() == size_t(start.back()) || column.back() < j) column.push_back(j);
    start.push_back(int(column.size()));
  }
  sparse::handle* a;
  qbr_sparse_z_create_csr_i4(&a, 0, n, n, start.data(), &start[1], column.data(), values.data());
  // y is the product of the matrix and x. The solve then overwrites x with the solution for y,
  // which without rounding would be the old x.
  qbr_sparse_z_mv_i4(a, sparse::plain, {sparse::general, 0, 0}, {1, 0}, x.data(), {0, 0}, y.data());
  qbr_sparse_z_trsv_i4(a, sparse::plain, {sparse::triangular, sparse::lower, sparse::non_unit}, {1, 0}, y.data(),
                       x.data());
  qbr_sparse_destroy_i4(a);
  return sum_of_bits(x) + sum_of_bits(y);
}

uint32_t transforms() {
  uint32_t sum = 0;
  // Two powers of two, small and large, then 8 * 125 and a prime.
  for (int n : {64, 1000, 1009, 16384}) {
    auto x = numbers<complex<double>>(n);
    void* transform;
    qbr_dft_dfticreatedescriptor_d_md(&transform, dft::complex_domain, 1, &n);
    qbr_dft_dfticommitdescriptor(transform);
    qbr_dft_dfticomputeforward(transform, x.data());
    qbr_dft_dftifreedescriptor(&transform);
    sum = 31 * sum + sum_of_bits(x);
  }
  return sum;
}

uint32_t convolution() {
  const int nx = 300, ny = 2000, nz = nx + ny - 1;
  auto x = numbers<float>(nx), y = numbers<float>(ny), z = numbers<float>(nz);
  qbr_conv_task* task;
  qbr_conv_newtask(&task, conv::convolution, 0, conv::quickest, conv::real, conv::single, 1, &nx, &ny, &nz);
  qbr_conv_exec(task, x.data(), nullptr, y.data(), nullptr, z.data(), nullptr);
  qbr_conv_deletetask(&task);
  return sum_of_bits(z);
}

uint32_t poisson() {
  const int nx = 30, ny = 20;
  const double low = 0, high = 1, q = 2;
  // side is passed for all four sides, so it has the length of the longest, nx + 1.
  auto f = numbers<double>((nx + 1) * (ny + 1)), side = numbers<double>(nx + 1);
  std::vector<double> reals(QBR_PLANE_REALS(nx, ny));
  qbr_problem_words words{};
  void* transform = nullptr;
  int32_t stat;
  qbr_pdepl_d_init_helmholtz_2d(&low, &high, &low, &high, &nx, &ny, "DNPP", &q, &words, reals.data(), &stat);
  qbr_pdepl_d_commit_helmholtz_2d(f.data(), side.data(), side.data(), side.data(), side.data(), &transform, &words,
                                  reals.data(), &stat);
  qbr_pdepl_d_helmholtz_2d(f.data(), side.data(), side.data(), side.data(), side.data(), &transform, &words,
                           reals.data(), &stat);
  qbr_pdepl_free_helmholtz_2d(&transform, &words, &stat);
  return sum_of_bits(f);
}

TEST(same_bits, in_every_domain) {
  // Different sums prove different bits, while equal sums only make equal bits very likely.
  EXPECT_EQ(product(), 386668349u);
  EXPECT_EQ(solve(), 3464046571u);
  EXPECT_EQ(sparse_solve(), 222538187u);
  EXPECT_EQ(transforms(), 3147648426u);
  EXPECT_EQ(convolution(), 365077983u);
  EXPECT_EQ(poisson(), 1539646494u);
}

}  // namespace
}  // namespace qbr::test
