// Products of block rows with a vector: nine blocks a row, in the caches and beyond them.
#include "bench/measure.h"
#include "frame/public.h"
#include "qbr/kernels/sparse.h"

namespace qbr::bench {
namespace {

template <class T>
void add(auto multiply) {
  constexpr int in_row = 9;
  for (int b : {2, 3, 4, 8, 13})
    for (int megabytes : {1, 128}) {
      // The size counts the values without their indices: 1 MB of doubles in 2 x 2 blocks gives
      // 1000000 / (8 * 2 * 2 * 9) + 1 = 3473 rows.
      const int rows = megabytes * 1000000 / (sizeof(T) * b * b * in_row) + 1;
      measure<T>(name("sparse/spmv/%/blocks_of_", b, 'x', b, '/', megabytes, "_MB"), elements<T>(rows, in_row, b, b),
                 [=](stopwatch& time) {
                   // After the loop start has rows + 1 offsets, and the blocks of row i lie from
                   // start[i] up to start[i + 1].
                   array<int> start{0}, column;
                   for (int i = 0; i < rows; ++i) {
                     // The nine blocks lie seven columns apart and wrap round at the last column.
                     // Of 3473 rows, row 3470 begins with columns 3470, 4 and 11, so columns do
                     // not ascend there.
                     for (int k = 0; k < in_row; ++k) column.push_back((i + 7 * k) % rows);
                     start.push_back(int(column.size()));
                   }
                   const array<T> value(column.size() * b * b, element<T>(0.5f)), x(rows * b, element<T>(1));
                   array<T> y(x.size());
                   time([&] {
                     multiply(0, rows, b, 0, T{}, element<T>(1), y.data(), x.data(), value.data(), start.data(),
                              column.data());
                   });
                 });
    }
}
#define MEASURE(p, T) add<T>(qbr_sparse_##p##_bsr0ng_n_mv_ker_i4_avx2);
const bool added = [] {
  QBR_FOR_EACH_ELEMENT(MEASURE)
  return true;
}();

}  // namespace
}  // namespace qbr::bench
