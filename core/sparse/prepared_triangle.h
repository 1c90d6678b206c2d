// Which solves a prepared triangle serves.
#pragma once

#include "core/sparse/matrix.h"

namespace qbr::sparse {

constexpr bool solves_upwards(int32_t op, description d) {
  return (d.fill != lower) == (op == plain);
}
constexpr bool of_whole_blocks(int32_t storage, description d) {
  return storage == bsr && (d.type == block_triangular || d.type == block_diagonal);
}
// What else a solve depends on. Factors of blocks serve for unit diagonals, too.
inline int32_t solve_variant(const handle& h, int32_t op, description d) {
  const bool is_complex = h.element >= element_code<complex<double>>, blocks = of_whole_blocks(h.storage, d);
  return (d.diagonal == unit && !blocks) + 2 * (is_complex && op == conjugated) + 4 * (op != plain) + 8 * blocks;
}
// The matrix that a solve runs through from row to row, if there is one. Blocks of which a triangle of numbers is
// wanted are written out for any operation.
inline compressed_matrix* rows_to_solve(const handle& h, int32_t op, description d) {
  if ((d.type != triangular && d.type != block_triangular) || (h.storage != csr && h.storage != bsr)) return nullptr;
  return op == plain || (h.storage == bsr && d.type == triangular) ? h.matrix : h.turned;
}

}  // namespace qbr::sparse
