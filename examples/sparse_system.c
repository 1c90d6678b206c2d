/* Solves a sparse system by conjugate gradients: a net of 300 x 300 knots hangs in a frame and sinks under its weight.
 * A thread between two knots is an entry on either side of the diagonal, of which the program stores the upper one. */
#include <stdio.h>

#include "qbr/blas.h"
#include "qbr/sparse.h"

enum { width = 300, knots = width * width };
static const double weight = 1e-4;
static int start[knots + 1], column[3 * knots];
static double value[3 * knots], depth[knots], rest[knots], better[knots], way[knots], pull[knots];

/* Four threads hold each knot, those at the edge by the frame. */
static void make_net(void) {
  int i, k = 0;
  for (i = 0; i < knots; ++i) {
    column[k] = i, value[k++] = 4;
    if ((i + 1) % width != 0) column[k] = i + 1, value[k++] = -1;
    if (i + width < knots) column[k] = i + width, value[k++] = -1;
    start[i + 1] = k;
  }
}

int main(void) {
  const qbr_sparse_description net = {QBR_SPARSE_SYMMETRIC, QBR_SPARSE_UPPER, QBR_SPARSE_NON_UNIT};
  const qbr_sparse_description triangle = {QBR_SPARSE_TRIANGULAR, QBR_SPARSE_UPPER, QBR_SPARSE_NON_UNIT};
  const int n = knots, side_by_side = 1;
  const double one = 1;
  double before = 1, now, ratio, along, length, back, error;
  int i, step, status;
  qbr_sparse_matrix* a;

  make_net();
  status = qbr_sparse_d_create_csr_i4(&a, 0, n, n, start, start + 1, column, value);
  if (status) return status;
  status |= qbr_sparse_set_dotmv_hint_i4(a, QBR_SPARSE_PLAIN, net, 300);
  status |= qbr_sparse_set_sv_hint_i4(a, QBR_SPARSE_TRANSPOSED, triangle, 300);
  status |= qbr_sparse_set_sv_hint_i4(a, QBR_SPARSE_PLAIN, triangle, 300);
  status |= qbr_sparse_optimize_i4(a);

  for (i = 0; i < n; ++i) rest[i] = weight;
  for (step = 0; !status && step < 1000 && qbr_blas_dnrm2(&n, rest, &side_by_side) > 1e-12; ++step) {
    /* The lower triangle times the upper one, divided by the diagonal, is nearly the matrix. */
    status |= qbr_sparse_d_trsv_i4(a, QBR_SPARSE_TRANSPOSED, triangle, 4, rest, pull);
    status |= qbr_sparse_d_trsv_i4(a, QBR_SPARSE_PLAIN, triangle, 1, pull, better);
    now = qbr_blas_ddot(&n, rest, &side_by_side, better, &side_by_side);
    ratio = now / before;
    before = now;
    qbr_blas_daxpby(&n, &one, better, &side_by_side, &ratio, way, &side_by_side);
    status |= qbr_sparse_d_dotmv_i4(a, QBR_SPARSE_PLAIN, net, 1, way, 0, pull, &along);
    length = now / along;
    back = -length;
    qbr_blas_daxpy(&n, &length, way, &side_by_side, depth, &side_by_side);
    qbr_blas_daxpy(&n, &back, pull, &side_by_side, rest, &side_by_side);
  }

  for (i = 0; i < n; ++i) rest[i] = weight;
  status |= qbr_sparse_d_mv_i4(a, QBR_SPARSE_PLAIN, net, 1, depth, -1, rest);
  error = qbr_blas_dnrm2(&n, rest, &side_by_side);
  status |= qbr_sparse_destroy_i4(a);
  printf("%d unknowns in %d steps: the middle sinks by %.3f, error %.1e\n", n, step, depth[n / 2 + width / 2], error);
  return status || !(error < 1e-11);
}
