// Routines that hand their arguments to the kernel of the same name. A new matrix is looked through first.
#include "core/kernels.h"
#include "core/sparse.h"

namespace {

using namespace qbr::sparse;

bool all_within(int count, const int* index, int base, int size) {
  for (int p = 0; p < count; ++p)
    if (unsigned(index[p] - base) >= unsigned(size)) return false;
  return true;
}

// What a kernel refuses by itself counts as sound here.
bool are_sound(int base, int rows, int columns, int entries, const int* row, const int* column) {
  return !row || !column || (all_within(entries, row, base, rows) && all_within(entries, column, base, columns));
}
bool are_sound(int base, int lines, int others, const int* start, const int* end, const int* index) {
  if (!start || !end || !index || (base != 0 && base != 1)) return true;
  for (int i = 0; i < lines; ++i)
    if (start[i] < base || end[i] < start[i] || !all_within(end[i] - start[i], index + start[i] - base, base, others))
      return false;
  return true;
}

}  // namespace

#define FORWARD(name, parameters, arguments) FORWARD_SOUND(name, parameters, arguments, true)
#define FORWARD_SOUND(name, parameters, arguments, sound)                                                   \
  int qbr_sparse_##name##_i4 parameters {                                                                   \
    static constinit qbr::bound_function<int parameters> run{qbr::kernels, "qbr_sparse_" #name "_i4_avx2"}; \
    return sound ? run arguments : int(bad_value);                                                          \
  }

QBR_SPARSE_HANDLE_ROUTINES(FORWARD, handle, description)
#define FORWARD_OF_ELEMENT(p, T)                     \
  QBR_SPARSE_ELEMENT_ROUTINES(FORWARD, p, T, handle) \
  QBR_SPARSE_CONSTRUCTORS(FORWARD_SOUND, p, T, handle)
QBR_FOR_EACH_ELEMENT(FORWARD_OF_ELEMENT)
