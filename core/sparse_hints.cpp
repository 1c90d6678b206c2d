// Hints that no public routine reads. The header leaves them out, yet programs that were built with an earlier one do
// not start without them.
#include "core/kernels.h"
#include "frame/sparse_records.h"

using namespace qbr::sparse;

#define HINT(name, parameters, arguments)                                                                            \
  QBR_EXPORT int qbr_sparse_set_##name##_hint_i4 parameters {                                                        \
    static constinit qbr::bound_function<int parameters> run{qbr::kernels, "qbr_sparse_set_" #name "_hint_i4_avx2"}; \
    return run arguments;                                                                                            \
  }
HINT(symgs, (handle * a, int op, description d, int calls), (a, op, d, calls))
HINT(lu_smoother, (handle * a, int op, description d, int calls), (a, op, d, calls))
HINT(sm, (handle * a, int op, description d, int layout, int size, int calls), (a, op, d, layout, size, calls))
HINT(qr, (handle * a, int value), (a, value))
