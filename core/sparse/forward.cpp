// Routines that hand their arguments to the kernel of the same name. A new matrix is looked through first.
#include "core/kernels.h"
#include "core/sparse.h"

namespace {

using namespace qbr::sparse;

template <class T, class... Handles>
bool are_of(const Handles*... all) {
  return (... && (!all || all->element == element_code<T>));
}

bool all_within(int count, const int* index, int base, int size) {
  using V = qbr::vec<unsigned, 4>;
  const V least = qbr::broadcast<4>(unsigned(base)), past = qbr::broadcast<4>(unsigned(size));
  int p = 0;
  for (; count - p >= 4; p += 4)
    if (qbr::lane_bits((V)qbr::load<4>(index + p) - least >= past)) return false;
  for (; p < count; ++p)
    if (unsigned(index[p] - base) >= unsigned(size)) return false;
  return true;
}

// What a kernel refuses by itself counts as sound here.
bool are_sound(int base, int rows, int columns, int entries, const int* row, const int* column) {
  return !row || !column || (all_within(entries, row, base, rows) && all_within(entries, column, base, columns));
}
bool are_sound(int base, int lines, int others, const int* start, const int* end, const int* index) {
  if (!start || !end || !index || (base != 0 && base != 1)) return true;
  // Lines that follow each other are looked through at once.
  for (int i = 0, first = 0; i < lines; ++i) {
    if (start[i] < base || end[i] < start[i]) return false;
    if (i + 1 < lines && start[i + 1] == end[i]) continue;
    if (!all_within(end[i] - start[first], index + start[first] - base, base, others)) return false;
    first = i + 1;
  }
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
  QBR_SPARSE_TESTED_ROUTINES(FORWARD_SOUND, p, T, handle)
QBR_FOR_EACH_ELEMENT(FORWARD_OF_ELEMENT)
