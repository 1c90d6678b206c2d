/*
 * Picks the single-precision real row transform compiled for a length and a way, and gives null
 * for lengths outside the list, such as 18.
 */
#include "dft/engine/passes/short_rows.h"

#define QBR_FOR_EACH_REAL_ROW(M) \
  M(2) M(3) M(4) M(5) M(6) M(7) M(8) M(9) M(10) M(11) M(12) M(13) M(14) M(15) M(16) M(17) M(19) M(21) M(25)

namespace qbr::dft::engine {

template <>
real_rows_function<float> real_rows_of_length<float>(int n, bool back) {
  switch (n) {
#define CASE(N) \
  case N:       \
    return back ? run_real_rows<N, true, float> : run_real_rows<N, false, float>;
    QBR_FOR_EACH_REAL_ROW(CASE)
  }
  return nullptr;
}

}  // namespace qbr::dft::engine
