/* Calls kernels without the public routines: a singular value decomposition, and a search through a graph. The program
 * links with qbr_avx2 alone, which finds the core library beside it. */
#include <math.h>
#include <stdio.h>

#include "qbr/kernels/graph.h"
#include "qbr/kernels/lapack.h"

/* Prints the singular values of a matrix of order 3, and returns by how much their product with u and vt misses it. */
static double decompose(const double* matrix) {
  const int n = 3;
  double a[9], s[3], u[9], vt[9], worst = 0;
  int info, i, j, k;
  for (i = 0; i < 9; ++i) a[i] = matrix[i];
  qbr_lapack_ps_avx2_dgesvd_square_small("Y", "Y", &n, &n, a, &n, s, &n, u, &n, &n, vt, &n, NULL, NULL, &info);
  for (j = 0; j < n; ++j)
    for (i = 0; i < n; ++i) {
      double difference = -matrix[i + j * n];
      for (k = 0; k < n; ++k) difference += u[i + k * n] * s[k] * vt[k + j * n];
      if (!(fabs(difference) <= worst)) worst = fabs(difference);
    }
  printf("Singular values %g, %g, %g; largest error %.1e\n", s[0], s[1], s[2], worst);
  return worst;
}

/* How many steps lead from node 0 to each node; -1 where there is no way. The product with the graph counts for each
 * node its neighbours among those that the last step has reached. */
static void search(int n, const int* starts, const int* columns, int* steps, int* reached, int* neighbours) {
  int i, step, found = 1;
  for (i = 0; i < n; ++i) steps[i] = i == 0 ? 0 : -1, reached[i] = i == 0;
  for (step = 1; found; ++step) {
    qbr_graph_mxv_plus_times_i32_nomatval_def_i32_i32_i32_avx2(0, n, neighbours, reached, NULL, starts, columns);
    for (i = found = 0; i < n; ++i) {
      reached[i] = neighbours[i] && steps[i] < 0;
      if (reached[i]) steps[i] = step, found = 1;
    }
  }
}

int main(void) {
  static const double springs[] = {2, -1, 0, -1, 2, -1, 0, -1, 2};
  /* 0 - 1 - 3, 0 - 2 - 3, 2 - 4 and 5 - 6: node i has the neighbours columns[starts[i]] .. columns[starts[i + 1] - 1].
   */
  static const int starts[] = {0, 2, 4, 7, 9, 10, 11, 12}, columns[] = {1, 2, 0, 3, 0, 3, 4, 1, 2, 2, 6, 5};
  static const int expected[] = {0, 1, 1, 2, 2, -1, -1};
  int steps[7], reached[7], neighbours[7], i, wrong = !(decompose(springs) < 1e-14);

  search(7, starts, columns, steps, reached, neighbours);
  printf("Steps from node 0:");
  for (i = 0; i < 7; ++i) printf(" %d", steps[i]), wrong += steps[i] != expected[i];
  printf("\n");
  return wrong;
}
