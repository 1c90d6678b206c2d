/*
 * Maps a length to the double-precision row transform compiled for it, and gives null for others,
 * such as 18 or 20.
 */
#include "dft/engine/passes/short_rows.h"

#define QBR_FOR_EACH_ROW(M) \
  M(2) M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(11) M(12) M(13) M(14) M(15) M(16) M(17) M(19) M(23)

namespace qbr::dft::engine {

template <>
rows_function<double> rows_of_length<double>(int n) {
  switch (n) {
#define CASE(N) \
  case N:       \
    return run_rows<N, double>;
    QBR_FOR_EACH_ROW(CASE)
  }
  return nullptr;
}

}  // namespace qbr::dft::engine
