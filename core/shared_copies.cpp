// Copies of matrices that kernels hand over because threads can share them.
#include <algorithm>
#include <utility>

#include "core/kernels.h"
#include "core/threads.h"
#include "frame/export.h"
#include "simd/element.h"

namespace {

// Has no general definition, so an element type without kernels fails to compile.
template <class T>
struct trans_kernels;

// Only copy_here takes steps between the elements of a line, which copy() has to pass on. The
// other two serve the groups of matrices, where each call moves a whole matrix.
#define KERNELS(p, T)                                                                                                 \
  template <>                                                                                                         \
  struct trans_kernels<T> {                                                                                           \
    static inline constinit qbr::bound_function<void(char, char, uint32_t, uint32_t, T, const T*, uint32_t, uint32_t, \
                                                     T*, uint32_t, uint32_t)>                                         \
        copy_here{qbr::kernels, "qbr_trans_avx2_qbr_" #p "omatcopy2_seq"};                                            \
    static inline constinit qbr::bound_function<void(char, char, uint32_t, uint32_t, T, const T*, uint32_t, T*,       \
                                                     uint32_t)>                                                       \
        copy{qbr::kernels, "qbr_trans_avx2_qbr_" #p "omatcopy"};                                                      \
    static inline constinit qbr::bound_function<void(char, char, uint32_t, uint32_t, T, T*, uint32_t, uint32_t)>      \
        copy_in_place{qbr::kernels, "qbr_trans_avx2_qbr_" #p "imatcopy"};                                             \
  };
QBR_FOR_EACH_ELEMENT(KERNELS)

// Bytes in a share: less is done before another thread is awake. Shares of what exceeds all caches are as large as
// kernels need them to store past the caches.
constexpr uint64_t share = 256 << 10, large_share = 4 << 20;

// Whether threads help to move so many bytes.
bool worth_sharing(uint64_t bytes) {
  return qbr::threads_help(double(bytes) / 40);
}

// Lines of the source are shared; eight cache lines of a turned result belong to one thread.
template <class T>
void copy(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, const T* a, uint32_t lda, uint32_t a_step,
          T* b, uint32_t ldb, uint32_t b_step) {
  // T and C both exchange rows and columns; this decides below where a piece's result starts.
  const bool by_columns = qbr::is_letter(&ordering, 'C'),
             turned = qbr::is_letter(&trans, 'T') || qbr::is_letter(&trans, 'C');
  // A line is what lies lda apart in the source: a column when ordered by columns, otherwise a
  // row.
  const uint32_t lines = by_columns ? cols : rows, length = by_columns ? rows : cols;
  // Also keeps the division by line_bytes below from meeting a 0.
  if (!lines || !length) return;
  const uint64_t line_bytes = uint64_t(length) * sizeof(T), all = lines * line_bytes;
  // Elements in 512 bytes, 64 for double. In a turned result neighbouring source lines become
  // neighbouring elements, so pieces of fewer lines could have threads write to the same cache
  // lines.
  constexpr uint32_t grain = 512 / sizeof(T);
  // Source lines that make up a share, which is the large one from 16 MiB on. It is 0 where one
  // line is longer than a share; the rounding below then still gives a whole grain. For 1000 by
  // 1000 doubles a line has 8000 bytes, so 32 lines are wanted and 64 are taken.
  const uint64_t wanted = (all >= 4 * large_share ? large_share : share) / line_bytes;
  const uint32_t at_once =
      worth_sharing(all) ? uint32_t(std::min<uint64_t>((wanted / grain + 1) * grain, lines)) : lines;
  // Up to four last lines go with those before them: alone, they would take the road of small matrices.
  const int last = int((lines - std::min(lines, 5u)) / at_once);
  // With 1000 lines and 64 at once, `last` is 995 / 64 = 15: sixteen pieces, the last with 40
  // lines. With 964 lines it is 14, and the last piece has 68 lines instead of leaving 4 alone.
  qbr::run_pieces(last + 1, [=](int i) {
    const uint32_t first = i * at_once, count = i == last ? lines - first : at_once;
    // Source lines lie lda apart. In the result, line `first` starts first * ldb elements in, but
    // when turned it starts at element `first` of the first line, b_step elements for each.
    trans_kernels<T>::copy_here(ordering, trans, by_columns ? rows : count, by_columns ? count : cols, alpha,
                                a + first * lda, lda, a_step, b + first * (turned ? b_step : ldb), ldb, b_step);
  });
}

// Transposes a square matrix in place and returns 1, or returns 0 with the matrix untouched, and
// the caller has to do it. `tiles` does one of `pieces` shares at a call; shares may run at the
// same time, so no two may touch the same elements.
template <class T>
int turn_square(uint32_t n, T* a, uint32_t lda, void (*tiles)(uint32_t, T*, uint32_t, uint32_t, uint32_t)) {
  // Elements in a cache line of 64 bytes, 8 for double.
  constexpr uint32_t side = 64 / sizeof(T);
  const uint64_t bytes = uint64_t(n) * n * sizeof(T);
  // At most 64, reached at 16 MiB. The limit of 12 MiB below means that there are at least 48 when
  // work is shared.
  const uint32_t pieces = uint32_t(std::min<uint64_t>(bytes / share, 64));
  // Smaller ones lie in this thread's cache, and would come back from those of others.
  if (bytes < 3 * large_share || !worth_sharing(bytes)) return 0;
  qbr::run_pieces(int(pieces), [=](int i) { tiles(n, a, lda, i, pieces); });
  // Swaps the pairs whose larger index lies in the last n % side lines, for n = 1300 doubles those
  // with j from 1296 to 1299. `tiles` must leave them alone, as a second swap would undo the
  // first.
  for (uint32_t j = n - n % side; j < n; ++j)
    for (uint32_t i = 0; i < j; ++i) std::swap(a[i * lda + j], a[j * lda + i]);
  // Tells the caller that nothing is left to do.
  return 1;
}

// Calls copy(i) for each matrix, as many in a piece as make a share.
template <class T, class Copy>
void each_matrix(uint32_t rows, uint32_t cols, uint32_t count, const Copy& copy) {
  // At least 1, as empty matrices would otherwise lead to a division by 0 below.
  const uint64_t bytes = std::max<uint64_t>(uint64_t(rows) * cols * sizeof(T), 1);
  // Matrices of 100 by 100 doubles have 80000 bytes, so 262144 / 80000 + 1 = 4 go into a piece,
  // and ten of them make pieces of 4, 4 and 2. A matrix larger than a share is a piece of its own:
  // it is never split here.
  const uint32_t at_once =
      worth_sharing(bytes * count) ? uint32_t(std::min<uint64_t>(share / bytes + 1, count)) : count;
  // Without matrices count - 1 would wrap around and at_once would be 0, a divisor. The pieces
  // refer to variables of this call, so run_pieces may return only when all of them are done.
  if (count)
    qbr::run_pieces(int((count - 1) / at_once + 1), [&](int piece) {
      // Limits the last piece to what is left, without ever computing an end beyond `count`.
      const uint32_t first = piece * at_once, end = first + std::min(at_once, count - first);
      for (uint32_t i = first; i < end; ++i) copy(i);
    });
}

}  // namespace

// In the calls for groups, letters and sizes are arrays with one entry for each group, and addresses one for each
// matrix. The last word is not used.
#define EXPORT_TRANS(p, T)                                                                                             \
  QBR_EXPORT void qbr_trans_qbr_##p##omatcopy2_par(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha,   \
                                                   const T* a, uint32_t lda, uint32_t a_step, T* b, uint32_t ldb,      \
                                                   uint32_t b_step) {                                                  \
    copy(ordering, trans, rows, cols, alpha, a, lda, a_step, b, ldb, b_step);                                          \
  }                                                                                                                    \
  QBR_EXPORT int qbr_trans_qbr_##p##imatcopy_square_t_par(uint32_t n, T* a, uint32_t lda,                              \
                                                          void (*tiles)(uint32_t, T*, uint32_t, uint32_t, uint32_t)) { \
    return turn_square(n, a, lda, tiles);                                                                              \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_qbr_##p##imatcopy_batch_strided_par(char ordering, char trans, uint32_t rows,              \
                                                                uint32_t cols, T alpha, T* a, uint32_t lda,            \
                                                                uint32_t ldb, uint32_t distance, uint32_t count) {     \
    each_matrix<T>(rows, cols, count, [=](uint32_t i) {                                                                \
      trans_kernels<T>::copy_in_place(ordering, trans, rows, cols, alpha, a + i * distance, lda, ldb);                 \
    });                                                                                                                \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_qbr_##p##omatcopy_batch_strided_par(                                                       \
      char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, const T* a, uint32_t lda, uint32_t a_distance, \
      T* b, uint32_t ldb, uint32_t b_distance, uint32_t count) {                                                       \
    each_matrix<T>(rows, cols, count, [=](uint32_t i) {                                                                \
      trans_kernels<T>::copy(ordering, trans, rows, cols, alpha, a + i * a_distance, lda, b + i * b_distance, ldb);    \
    });                                                                                                                \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_qbr_##p##imatcopy_batch_par(                                                               \
      char ordering, const char* trans, const uint32_t* rows, const uint32_t* cols, const T* alpha, T* const* a,       \
      const uint32_t* lda, const uint32_t* ldb, uint32_t groups, const uint32_t* sizes, uint32_t) {                    \
    for (uint32_t g = 0; g < groups; a += sizes[g++])                                                                  \
      each_matrix<T>(rows[g], cols[g], sizes[g], [=](uint32_t i) {                                                     \
        trans_kernels<T>::copy_in_place(ordering, trans[g], rows[g], cols[g], alpha[g], a[i], lda[g], ldb[g]);         \
      });                                                                                                              \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_qbr_##p##omatcopy_batch_par(                                                               \
      char ordering, const char* trans, const uint32_t* rows, const uint32_t* cols, const T* alpha, const T* const* a, \
      const uint32_t* lda, T* const* b, const uint32_t* ldb, uint32_t groups, const uint32_t* sizes, uint32_t) {       \
    for (uint32_t g = 0; g < groups; a += sizes[g], b += sizes[g++])                                                   \
      each_matrix<T>(rows[g], cols[g], sizes[g], [=](uint32_t i) {                                                     \
        trans_kernels<T>::copy(ordering, trans[g], rows[g], cols[g], alpha[g], a[i], lda[g], b[i], ldb[g]);            \
      });                                                                                                              \
  }
// Groups run one after another, and threads share only the matrices within one. Before the next
// group the address arrays move on by the size of the last one; with two arrays g must grow in the
// second step only, so that both move by the same size. In place, the matrices of a group must not
// overlap, as different threads may write them at once.
QBR_FOR_EACH_ELEMENT(EXPORT_TRANS)
