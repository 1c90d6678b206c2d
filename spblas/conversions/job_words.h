// What the conversions have in common: rows in three arrays on one side, and a list of words that say what is wanted.
#pragma once

#include "frame/export.h"
#include "spblas/csr/rows.h"

namespace qbr::spblas {

// The words of `job` that they share.
struct job_words {
  explicit job_words(const int* job)
      : back(job[0] != 0), base(job[1]), other_base(job[2]), capacity(job[4]), parts(job[5]) {}
  bool back;  // from the other format to rows
  int base, other_base, capacity, parts;
};

}  // namespace qbr::spblas
