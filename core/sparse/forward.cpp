// Routines that hand their arguments to the kernel of the same name. A new matrix is looked through first.
#include "core/kernels.h"
#include "frame/records/sparse.h"

namespace {

using namespace qbr::sparse;

// Tells whether each matrix given holds elements of type T. A null handle passes, because its
// element cannot be read and the kernel is left to answer for it. The kernel that runs is picked
// by T alone, so a matrix of another type has to be stopped before the call.
template <class T, class... Handles>
bool are_of(const Handles*... all) {
  // The test for null comes first in each term, so no null handle is dereferenced. The fold ends
  // at the first matrix that does not fit.
  return (... && (!all || all->element == element_code<T>));
}

// Tells whether the indices lie from base up to, but not including, base + size. One unsigned
// comparison tests both ends, because an index below base wraps round to a huge number. With base
// 1 and size 5, index 5 gives 4 and passes, 6 gives 5 and fails, and 0 gives 4294967295 and fails.
// A count of zero or less passes without a read.
bool all_within(int count, const int* index, int base, int size) {
  using V = qbr::vec<unsigned, 4>;
  // The lanes are unsigned so that the comparison below is, too. With signed lanes an index under
  // base would give a negative number and pass.
  const V least = qbr::broadcast<4>(unsigned(base)), past = qbr::broadcast<4>(unsigned(size));
  int p = 0;
  // Asking for count - p, not for p + 4, avoids an overflow when count is near the top of int.
  for (; count - p >= 4; p += 4)
    if (qbr::lane_bits((V)qbr::load<4>(index + p) - least >= past)) return false;
  // p carries on where the groups stopped: of 10 indices two groups take 8, and this loop takes
  // those at 8 and 9.
  for (; p < count; ++p)
    if (unsigned(index[p] - base) >= unsigned(size)) return false;
  return true;
}

// What a kernel refuses by itself counts as sound here.
bool are_sound(int base, int rows, int columns, int entries, const int* row, const int* column) {
  // Either array being null ends the test before an index is read.
  return !row || !column || (all_within(entries, row, base, rows) && all_within(entries, column, base, columns));
}
// The same for compressed lines, which are rows for csr and bsr but columns for csc, so that csc
// passes n before m. start and end give a line's places in index, counted from base; others is how
// many different numbers an index may take. For bsr the lines and the indices count blocks.
bool are_sound(int base, int lines, int others, const int* start, const int* end, const int* index) {
  if (!start || !end || !index || (base != 0 && base != 1)) return true;
  // Lines that follow each other are looked through at once.
  for (int i = 0, first = 0; i < lines; ++i) {
    // This has to come before the line's range is used. A start below base would point in front of
    // index, and an end below start could give a negative count, which all_within accepts.
    if (start[i] < base || end[i] < start[i]) return false;
    // A run grows while the next line starts where this one ends. The last line has no successor
    // and so closes the run; start[lines] is not read.
    if (i + 1 < lines && start[i + 1] == end[i]) continue;
    // Checks lines first to i in one call. With base 1, start {1, 3} and end {3, 4} make one run
    // of 4 - 1 = 3 indices. With base 0, start {0, 4} and end {2, 6} leave a gap, so two calls
    // check 2 indices each, and places 2 and 3 are not read.
    if (!all_within(end[i] - start[first], index + start[first] - base, base, others)) return false;
    first = i + 1;
  }
  return true;
}

}  // namespace

// Routines whose kernels do all the work. M(name, parameters, arguments)
#define HANDLE_ROUTINES(M)                                                                                         \
  M(destroy, (handle * a), (a))                                                                                    \
  M(copy, (const handle* a, description d, handle** out), (a, d, out))                                             \
  M(convert_csr, (handle * a, int op, handle** out), (a, op, out))                                                 \
  M(convert_bsr, (handle * a, int block, int layout, int op, handle** out), (a, block, layout, op, out))           \
  M(optimize, (handle * a), (a))                                                                                   \
  M(spmm, (int op, handle* a, handle* b, handle** out), (op, a, b, out))                                           \
  M(sp2m, (int opa, description da, handle* a, int opb, description db, handle* b, int request, handle** out),     \
    (opa, da, a, opb, db, b, request, out))                                                                        \
  M(syrk, (int op, handle* a, handle** out), (op, a, out))                                                         \
  M(sypr, (int op, handle* a, handle* b, description db, handle** out, int request), (op, a, b, db, out, request)) \
  M(ee_init, (int* parameters), (parameters))                                                                      \
  M(get_error_info, (const handle* a, int* info), (a, info))                                                       \
  M(set_verbose_mode, (int mode), (mode))                                                                          \
  M(set_mv_hint, (handle * a, int op, description d, int calls), (a, op, d, calls))                                \
  M(set_dotmv_hint, (handle * a, int op, description d, int calls), (a, op, d, calls))                             \
  M(set_sv_hint, (handle * a, int op, description d, int calls), (a, op, d, calls))                                \
  M(set_mm_hint, (handle * a, int op, description d, int layout, int size, int calls),                             \
    (a, op, d, layout, size, calls))                                                                               \
  M(set_memory_hint, (handle * a, int value), (a, value))

// p becomes the start of the routine's name and T the type of its numbers. The arguments go to the
// kernel without a test.
#define ELEMENT_ROUTINES(M, p, T)                                                                                  \
  M(p##_export_csr, (const handle* a, int* base, int* m, int* n, int** start, int** end, int** column, T** value), \
    (a, base, m, n, start, end, column, value))                                                                    \
  M(p##_export_csc, (const handle* a, int* base, int* m, int* n, int** start, int** end, int** row, T** value),    \
    (a, base, m, n, start, end, row, value))                                                                       \
  M(p##_export_bsr,                                                                                                \
    (const handle* a, int* base, int* layout, int* m, int* n, int* block, int** start, int** end, int** column,    \
     T** value),                                                                                                   \
    (a, base, layout, m, n, block, start, end, column, value))                                                     \
  M(p##_set_value, (handle * a, int row, int column, T value), (a, row, column, value))                            \
  M(p##_update_values, (handle * a, int count, const int* row, const int* column, T* value),                       \
    (a, count, row, column, value))

// Those that look at their arguments first: at the type of a matrix, and the constructors at every index once, so that
// nothing has to later. M(name, parameters, arguments, test)
#define TESTED_ROUTINES(M, p, T)                                                                                       \
  M(p##_spmmd, (int op, handle* a, handle* b, int layout, T* c, int ldc), (op, a, b, layout, c, ldc), are_of<T>(a, b)) \
  M(p##_create_coo, (handle * *out, int base, int m, int n, int entries, int* row, int* column, T* value),             \
    (out, base, m, n, entries, row, column, value), are_sound(base, m, n, entries, row, column))                       \
  M(p##_create_csr, (handle * *out, int base, int m, int n, int* start, int* end, int* column, T* value),              \
    (out, base, m, n, start, end, column, value), are_sound(base, m, n, start, end, column))                           \
  M(p##_create_csc, (handle * *out, int base, int m, int n, int* start, int* end, int* row, T* value),                 \
    (out, base, m, n, start, end, row, value), are_sound(base, n, m, start, end, row))                                 \
  M(p##_create_bsr,                                                                                                    \
    (handle * *out, int base, int layout, int m, int n, int block, int* start, int* end, int* column, T* value),       \
    (out, base, layout, m, n, block, start, end, column, value), are_sound(base, m, n, start, end, column))

// The constant true leaves no refusal, so the kernel is called whatever the arguments are.
#define FORWARD(name, parameters, arguments) FORWARD_SOUND(name, parameters, arguments, true)
// Defines one exported function with a bound_function of its own: copy gives qbr_sparse_copy_i4,
// bound to "qbr_sparse_copy_i4_avx2". The parameters keep their parentheses, so that they serve
// both as the function's list and in the type int(...). The test is evaluated inside the function
// and must use the parameters' names. If it fails, the kernel is not called and nothing is written
// through out.
#define FORWARD_SOUND(name, parameters, arguments, sound)                                                   \
  QBR_EXPORT int qbr_sparse_##name##_i4 parameters {                                                        \
    static constinit qbr::bound_function<int parameters> run{qbr::kernels, "qbr_sparse_" #name "_i4_avx2"}; \
    return sound ? run arguments : int(bad_value);                                                          \
  }
// These names carry no element, so they are defined once, outside the expansion for each element
// below.
HANDLE_ROUTINES(FORWARD)
#define FORWARD_OF_ELEMENT(p, T)  \
  ELEMENT_ROUTINES(FORWARD, p, T) \
  TESTED_ROUTINES(FORWARD_SOUND, p, T)
QBR_FOR_EACH_ELEMENT(FORWARD_OF_ELEMENT)

// Hints that serve no public routine are not declared, but programs built with an earlier release may call them.
#define HINT(name, parameters, arguments)               \
  QBR_EXPORT int qbr_sparse_set_##name##_i4 parameters; \
  FORWARD(set_##name, parameters, arguments)
HINT(symgs_hint, (handle * a, int op, description d, int calls), (a, op, d, calls))
HINT(lu_smoother_hint, (handle * a, int op, description d, int calls), (a, op, d, calls))
HINT(sm_hint, (handle * a, int op, description d, int layout, int size, int calls), (a, op, d, layout, size, calls))
HINT(qr_hint, (handle * a, int value), (a, value))
