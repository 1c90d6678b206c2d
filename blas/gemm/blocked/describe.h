// Fills the records that describe a level-3 call, from the letters, shapes and scalars of its caller.
#pragma once

#include "frame/records/gemm.h"

namespace qbr::gemm {

// Element (row, col) of an operand that is used as stored, and of one that is used transposed.
inline char* matrix_elem_addr_col(int32_t row, int32_t col, const matrix_desc* m) {
  return m->base + (uint32_t(col) * uint32_t(m->ld) + uint32_t(row)) * uint32_t(m->esize);
}
inline char* matrix_elem_addr_row(int32_t row, int32_t col, const matrix_desc* m) {
  return matrix_elem_addr_col(col, row, m);
}

inline const char* letter_of(view v) {
  return v == view::n ? "N" : v == view::t ? "T" : "C";
}
inline const char* letter_of(side s) {
  return s == side::left ? "L" : "R";
}
inline const char* letter_of(triangle u) {
  return u == triangle::upper ? "U" : "L";
}
inline int32_t flag_of(triangle u) {
  return u == triangle::upper ? flag_upper : flag_lower;
}

// The place of a letter among `choices`, -1 when it is none of them, `absent` without a letter.
inline int32_t code_of(const char* letter, const char* choices, int32_t absent) {
  if (!letter) return absent;
  for (int32_t i = 0; choices[i]; ++i)
    if (is_letter(letter, choices[i])) return i;
  return -1;
}

// An operand of shape rows x cols after transposition; without a letter it is used as stored and has no flags.
template <class T>
matrix_desc describe_matrix(const char* trans, int rows, int cols, const T* base, int ld) {
  static constexpr int32_t flags[] = {flag_n, flag_t, flag_c};
  int32_t code = code_of(trans, "NTC", code_absent);
  bool as_stored = code == code_n || code == code_absent;
  return {reinterpret_cast<char*>(const_cast<T*>(base)),
          rows,
          cols,
          ld,
          0,
          0,
          rows,
          int32_t(sizeof(T)),
          code == -1 || code == code_absent ? 0 : flags[code],
          as_stored ? matrix_elem_addr_col : matrix_elem_addr_row};
}

template <class T>
matrix_desc describe_triangular_matrix(triangle u, view v, bool unit, int order, const T* base, int ld) {
  matrix_desc m = describe_matrix(letter_of(v), order, order, base, ld);
  m.flags |= flag_of(u) | (unit ? flag_unit : flag_non_unit);
  return m;
}

struct option_letters {
  const char *side = nullptr, *uplo = nullptr, *diag = nullptr, *transa = nullptr, *transb = nullptr;
};

template <class T>
op_desc<T> describe_operation(operation op, option_letters l, T alpha, T beta) {
  return {l.side,
          l.uplo,
          l.diag,
          l.transa,
          l.transb,
          alpha,
          beta,
          code_of(l.side, "LR", code_none),
          code_of(l.uplo, "UL", code_none),
          code_of(l.diag, "UN", code_none),
          code_of(l.transa, "NTC", code_absent),
          code_of(l.transb, "NTC", code_absent),
          op};
}

}  // namespace qbr::gemm
