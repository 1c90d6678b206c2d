// Each public copy checks its arguments, then hands them to the kernel of the same name.
#include <algorithm>
#include <type_traits>

#include "core/arguments.h"
#include "core/kernels.h"
#include "core/threads.h"
#include "frame/public.h"

using qbr::is_letter;
using namespace qbr::arguments;

namespace {

// R conjugates the elements but leaves each where it is, so it does not count as turned. Only T
// and C make rows of a into columns of the result.
bool is_turned(char trans) {
  return is_letter(&trans, 'T') || is_letter(&trans, 'C');
}
// The length of the lines in which op(a) lies, where a has m rows and n columns.
int line(char ordering, char trans, int m, int n) {
  // By rows and as it is, a line is a row of n elements. Either change alone makes it m, both
  // together make it n again. A matrix of 3 rows and 5 columns that lies by rows has lines of 5
  // elements, and its transpose has lines of 3.
  return is_letter(&ordering, 'R') != is_turned(trans) ? n : m;
}

// All copies begin with the same seven arguments.
bool legal_copy(const char* routine, char ordering, char trans, int m, int n, int lda, int position_of_ldb, int ldb,
                int position_of_count = 0, int count = 0) {
  // The numbers are positions in the public signature. The line of a is measured with N, as a lies
  // there before any turn, and that of b with trans, as b holds op(a): for 3 rows and 5 columns by
  // rows with T, lda is held against 5 and ldb against 3. Routines without a count leave the
  // defaults, a size of 0.
  return legal(routine, letter(1, &ordering, "RC"), letter(2, &trans, "NTRC"), size(3, &m), size(4, &n),
               rows(7, &lda, line(ordering, 'N', m, n)), rows(position_of_ldb, &ldb, line(ordering, trans, m, n)),
               size(position_of_count, &count));
}
// Goes through all groups before the kernel sees one, so a single illegal group leaves the whole
// batch undone. In both batch routines the number of groups and the sizes come right after ldb,
// hence the positions one and two higher.
bool legal_copies(const char* routine, char ordering, const char* trans, const int* m, const int* n, const int* lda,
                  int position_of_ldb, const int* ldb, int groups, const int* sizes) {
  for (int g = 0; g < groups; ++g)
    if (!legal_copy(routine, ordering, trans[g], m[g], n[g], lda[g], position_of_ldb, ldb[g], position_of_ldb + 2,
                    sizes[g]))
      return false;
  // A negative number of groups skips the loop above and is caught here.
  return legal(routine, size(position_of_ldb + 1, &groups));
}
bool legal_steps(const char* routine, char ordering, char trans, int m, int n, int lda, int a_step, int ldb,
                 int b_step) {
  // With steps between elements, lines may lie interleaved: elements 10 apart leave room for lines
  // that are 1 apart. So the length of a line says nothing about lda and ldb, and they are held
  // against 1 just like the steps.
  return legal(routine, letter(1, &ordering, "RC"), letter(2, &trans, "NTRC"), size(3, &m), size(4, &n),
               rows(7, &lda, 1), rows(8, &a_step, 1), rows(10, &ldb, 1), rows(11, &b_step, 1));
}
bool legal_sum(const char* routine, char ordering, char transa, char transb, int m, int n, int lda, int ldb, int ldy) {
  // Here m and n belong to y, so a turned operand has n rows and m columns. The same function
  // still gives the length of its lines: for y with 3 rows and 5 columns by rows, a turned a has 5
  // rows of 3 elements, and lda is held against 3.
  return legal(routine, letter(1, &ordering, "RC"), letter(2, &transa, "NTRC"), letter(3, &transb, "NTRC"), size(4, &m),
               size(5, &n), rows(8, &lda, line(ordering, transa, m, n)), rows(11, &ldb, line(ordering, transb, m, n)),
               rows(13, &ldy, line(ordering, 'N', m, n)));
}

// Calls part(first, count) for shares of the lines, which hold so many bytes, and of which one thread does so many in a
// nanosecond: several cache lines of turned operands at a time.
template <class Part>
void share_lines(int lines, double bytes, int speed, const Part& part) {
  // In a turned operand, 64 lines of the result are 64 neighbours within each stored line: 256
  // bytes for floats, or four cache lines of 64 bytes.
  constexpr int group = 64, large_share = 4 << 20;
  // The quotient is the time in nanoseconds that one thread would need. If threads help, up to 16
  // pieces are allowed, which is also the limit of threads, and beyond 64 MiB one for each 4 MiB.
  // The number of threads itself does not enter, so the cuts follow from the data.
  const int wanted = qbr::threads_help(bytes / speed) ? std::max(16, int(bytes / large_share)) : 1;
  const int groups = (lines + group - 1) / group, pieces = std::clamp(groups, 1, wanted);
  qbr::run_pieces(pieces, [=, &part](int i) {
    // Borders lie on whole groups, except that the last is cut to the number of lines. For 10000
    // lines in 25 pieces there are 157 groups: the first border is at 157 / 25 = 6 groups or 384
    // lines, the last at 10048, cut to 10000. The product may exceed an int, hence the wider type.
    // Without lines there is one empty share.
    auto border = [=](int i) { return std::min(int(int64_t(groups) * i / pieces) * group, lines); };
    part(border(i), border(i + 1) - border(i));
  });
}

// Kernels hand copies to threads if these have more than 16 rows and columns. Large ones with fewer go there from here.
bool is_long_strip(int m, int n, size_t element) {
  // Expects checked sizes, as a negative one would become huge in the unsigned product. The first
  // factor is widened so that the product does not overflow an int. 16 rows of 20000 floats are
  // 1280000 bytes and count as long; 16 rows of 10000 do not reach 1 MiB.
  return std::min(m, n) <= 16 && uint64_t(m) * n * element > 1 << 20;
}

// Cuts the sum along the lines of y, so that each share writes lines of its own and no two threads
// meet in one.
template <class T, class Run>
void add(Run& run, char ordering, char transa, char transb, int m, int n, T alpha, const T* a, int lda, T beta,
         const T* b, int ldb, T* y, int ldy) {
  const bool by_rows = is_letter(&ordering, 'R');
  share_lines(by_rows ? m : n, double(m) * n * sizeof(T), 30, [=, &run](int first, int count) {
    // Where line `first` of op(x) begins. As x lies, that is `first` whole lines further on; in a
    // turned x it is element `first` of the first line, so the step is 1 instead of ld.
    auto from = [=](char trans, const T* x, int ld) { return x + first * (is_turned(trans) ? 1 : ld); };
    // A share is a smaller sum of the same kind: the count takes the place of m by rows and of n
    // by columns, while the other size and all distances stay.
    run(ordering, transa, transb, by_rows ? count : m, by_rows ? n : count, alpha, from(transa, a, lda), lda, beta,
        from(transb, b, ldb), ldb, y + first * ldy, ldy);
  });
}

// Lines that stay where they begin do not depend on each other. But squares of complex floats without gaps are rounded
// in their own way: such a matrix stays whole, and no part of another is one.
template <class T, class Run>
void copy_in_place(Run& run, char ordering, char trans, int m, int n, T alpha, T* a, int lda, int ldb) {
  const bool by_rows = is_letter(&ordering, 'R');
  const int lines = by_rows ? m : n, length = by_rows ? n : m;
  // Without gaps means that the distance equals the length of a line. Other element types may be
  // cut anywhere.
  const bool squares_differ = std::is_same_v<T, qbr::complex<float>> && lda == length;
  // If the matrix is turned or its distance changes, elements move into places that other lines
  // still have to be read from, so only one call for the whole can do it.
  if (is_turned(trans) || lda != ldb || (squares_differ && lines == length))
    return run(ordering, trans, m, n, alpha, a, lda, ldb);
  auto part = [=, &run](int first, int count) {
    run(ordering, trans, by_rows ? count : m, by_rows ? n : count, alpha, a + first * lda, lda, ldb);
  };
  share_lines(lines, double(m) * n * sizeof(T), 90, [=](int first, int count) {
    // A share that happens to be such a square goes in two halves. Take 5000 lines of 256
    // elements: 16 pieces of 79 groups put the first border at 4 groups or 256 lines, a square,
    // which becomes two parts of 128 lines. In one piece, the count is 5000 and nothing is halved.
    const int ahead = squares_differ && count == length ? count / 2 : 0;
    if (ahead) part(first, ahead);
    part(first + ahead, count - ahead);
  });
}

}  // namespace

// Takes its type from the public routine, so it fits only kernels with the same parameters; the
// batch routines, whose kernels take one more, spell theirs out. TRANS pastes the prefix to the
// name before this is expanded, so the string gets the finished name.
#define KERNEL(name)                                                  \
  static constinit decltype(qbr::kernel_like(qbr_trans_##name)) run { \
    qbr::kernels, "qbr_trans_avx2_qbr_" #name                         \
  }

// Called for long strips only after the arguments have been checked: sizes, distances and steps
// are not negative by then and keep their values as uint32_t. Plain copies pass 1 for both steps.
#define SHARED_COPY(p, T)                                                                                            \
  QBR_EXPORT void qbr_trans_qbr_##p##omatcopy2_par(char ordering, char trans, uint32_t rows, uint32_t cols, T alpha, \
                                                   const T* a, uint32_t lda, uint32_t a_step, T* b, uint32_t ldb,    \
                                                   uint32_t b_step);
// Has to precede the expansion of TRANS, whose bodies call these functions.
QBR_FOR_EACH_ELEMENT(SHARED_COPY)

#define TRANS(p, T)                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##omatcopy(char ordering, char trans, int m, int n, T alpha, const T* a, int lda, T* b, \
                                          int ldb) {                                                                   \
    KERNEL(p##omatcopy);                                                                                               \
    if (!legal_copy(#p "omatcopy", ordering, trans, m, n, lda, 9, ldb)) return;                                        \
    if (!is_long_strip(m, n, sizeof(T))) return run(ordering, trans, m, n, alpha, a, lda, b, ldb);                     \
    qbr_trans_qbr_##p##omatcopy2_par(ordering, trans, m, n, alpha, a, lda, 1, b, ldb, 1);                              \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##omatcopy2(char ordering, char trans, int m, int n, T alpha, const T* a, int lda,      \
                                           int a_step, T* b, int ldb, int b_step) {                                    \
    KERNEL(p##omatcopy2);                                                                                              \
    if (!legal_steps(#p "omatcopy2", ordering, trans, m, n, lda, a_step, ldb, b_step)) return;                         \
    if (!is_long_strip(m, n, sizeof(T))) return run(ordering, trans, m, n, alpha, a, lda, a_step, b, ldb, b_step);     \
    qbr_trans_qbr_##p##omatcopy2_par(ordering, trans, m, n, alpha, a, lda, a_step, b, ldb, b_step);                    \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##imatcopy(char ordering, char trans, int m, int n, T alpha, T* a, int lda, int ldb) {  \
    KERNEL(p##imatcopy);                                                                                               \
    if (legal_copy(#p "imatcopy", ordering, trans, m, n, lda, 8, ldb))                                                 \
      copy_in_place(run, ordering, trans, m, n, alpha, a, lda, ldb);                                                   \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##omatadd(char ordering, char transa, char transb, int m, int n, T alpha, const T* a,   \
                                         int lda, T beta, const T* b, int ldb, T* y, int ldy) {                        \
    KERNEL(p##omatadd);                                                                                                \
    if (legal_sum(#p "omatadd", ordering, transa, transb, m, n, lda, ldb, ldy))                                        \
      add(run, ordering, transa, transb, m, n, alpha, a, lda, beta, b, ldb, y, ldy);                                   \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##omatcopy_batch_strided(char ordering, char trans, int m, int n, T alpha, const T* a,  \
                                                        int lda, int a_distance, T* b, int ldb, int b_distance,        \
                                                        int count) {                                                   \
    KERNEL(p##omatcopy_batch_strided);                                                                                 \
    if (legal_copy(#p "omatcopy_batch_strided", ordering, trans, m, n, lda, 10, ldb, 12, count))                       \
      run(ordering, trans, m, n, alpha, a, lda, a_distance, b, ldb, b_distance, count);                                \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##imatcopy_batch_strided(char ordering, char trans, int m, int n, T alpha, T* a,        \
                                                        int lda, int ldb, int distance, int count) {                   \
    KERNEL(p##imatcopy_batch_strided);                                                                                 \
    if (legal_copy(#p "imatcopy_batch_strided", ordering, trans, m, n, lda, 8, ldb, 10, count))                        \
      run(ordering, trans, m, n, alpha, a, lda, ldb, distance, count);                                                 \
  }                                                                                                                    \
  /* Kernels get one more word, which means nothing. */                                                                \
  QBR_EXPORT void qbr_trans_##p##omatcopy_batch(char ordering, const char* trans, const int* m, const int* n,          \
                                                const T* alpha, const T* const* a, const int* lda, T* const* b,        \
                                                const int* ldb, int groups, const int* sizes) {                        \
    static constinit qbr::bound_function<void(char, const char*, const int*, const int*, const T*, const T* const*,    \
                                              const int*, T* const*, const int*, int, const int*, int)>                \
        run{qbr::kernels, "qbr_trans_avx2_qbr_" #p "omatcopy_batch"};                                                  \
    if (legal_copies(#p "omatcopy_batch", ordering, trans, m, n, lda, 9, ldb, groups, sizes))                          \
      run(ordering, trans, m, n, alpha, a, lda, b, ldb, groups, sizes, 0);                                             \
  }                                                                                                                    \
  QBR_EXPORT void qbr_trans_##p##imatcopy_batch(char ordering, const char* trans, const int* m, const int* n,          \
                                                const T* alpha, T* const* a, const int* lda, const int* ldb,           \
                                                int groups, const int* sizes) {                                        \
    static constinit qbr::bound_function<void(char, const char*, const int*, const int*, const T*, T* const*,          \
                                              const int*, const int*, int, const int*, int)>                           \
        run{qbr::kernels, "qbr_trans_avx2_qbr_" #p "imatcopy_batch"};                                                  \
    if (legal_copies(#p "imatcopy_batch", ordering, trans, m, n, lda, 8, ldb, groups, sizes))                          \
      run(ordering, trans, m, n, alpha, a, lda, ldb, groups, sizes, 0);                                                \
  }
QBR_FOR_EACH_ELEMENT(TRANS)
