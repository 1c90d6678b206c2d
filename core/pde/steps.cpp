// The steps of Poisson solves, as kernels call them: one record goes through transforms along some axes, tridiagonal
// solves along the last one, and the transforms back.
#include <cmath>

#include "core/pde/even_rows.h"
#include "core/pde/line_between_sides.h"
#include "core/pde/lines.h"
#include "core/pde/periodic_line.h"
#include "core/pde/sphere_rows.h"
#include "core/pde/uneven_rows.h"
#include "frame/export.h"
#include "simd/angles.h"

namespace qbr::pde {
namespace {

enum grid_kind { plane, box, uneven_box };
constexpr int failed = -1000;

// The record's grid.
template <class R>
struct problem {
  pde_step_rec& r;
  grid_kind kind;
  problem_words& words = *r.iparp;
  problem_reals<R>& reals = problem_reals<R>::of(field<R>(r.par_d, r.par_s));
  R* grid = field<R>(r.grid_d, r.grid_s);
  // Unknowns only: single precision in three dimensions.
  bool reduced = std::is_same_v<R, float> && kind != plane && r.reduced;
  grid_shape shape = {{r.nx + 1, r.ny + 1, kind == plane ? 1 : r.nz + 1}};
  int threads = useful_threads(words.threads, shape.count());

  int intervals(int axis) const { return reduced ? words.passed_intervals[axis] : shape.points[axis] - 1; }
  // What the first stored point of a line is.
  int first_value(pair p) const { return reduced && has_given_lower_side(p); }
  int first_mode(pair p) const { return reduced && p == dd; }
};

template <class R>
void transform(pde_step_rec* r, grid_kind kind, int axis, int direction, pair sides, bool forward) {
  const problem<R> p{*r, kind};
  const int n = p.intervals(axis);
  void* handle = kind == plane ? r->handle : direction ? r->handle_b : r->handle_a;
  auto run = [&](const auto& line) {
    return transform_lines(forward, line, p.threads, p.grid, p.shape, axis, n, p.first_value(sides),
                           p.first_mode(sides));
  };
  bool done;
  if (sides == pp) {
    const periodic_line<R> line(*r, direction, n, handle);
    done = line && run(line);
    if (!forward) line.release(*r, direction);
  } else {
    done = run(line_between_sides<R>(*r, direction, sides, n, handle));
  }
  if (!done) r->status = failed;
}

// Whether a spectrum over n intervals has a place k that these sides leave unused.
bool is_unused(pair sides, int n, int k) {
  return (k == 0 && sides == dd) || (k == n && sides != nn);
}
// What stands there for an eigenvalue: more than 0 even with q, so that the zeros there stay zeros.
template <class R>
R no_eigenvalue(R q) {
  return 1 + 2 * std::abs(q);
}

// Eigenvalues of one transformed direction, times the square of `unit`. They are computed anew: with the stencil's
// constant added, as the spectra have them, smooth modes keep few digits in single precision.
template <class R>
void write_eigenvalues(pair sides, int n, double unit, R none, int first, int count, R* to) {
  const bool mixed = sides == dn || sides == nd;
  const double angle = (mixed ? M_PI / 4 : sides == pp ? M_PI : M_PI / 2) / n;
  const radians turn;
  for (int k = first; k < first + count; ++k) {
    const double root = 2 * unit * turn((mixed ? 2 * k + 1 : k) * angle).im;
    to[k - first] = is_unused(sides, n, k) ? none : R(root * root);
  }
}

// Tridiagonal solves along the last axis, in units of its step.
template <class R>
void solve(pde_step_rec* r, grid_kind kind, pair sides) {
  const problem<R> p{*r, kind};
  const int last = kind == plane ? 1 : 2, nx = p.shape.points[0], ny = kind == plane ? 1 : p.shape.points[1];
  const double step = p.reals.steps[last];
  core::buffer<R> lambda(uint64_t(nx) * ny), other(ny);
  if (!lambda || !other) {
    r->status = failed;
    return;
  }
  const double q = step * step * p.reals.q;
  auto write = [&](int axis, R* to) {
    const pair ends = pair_of(p.words.sides[axis]);
    write_eigenvalues(ends, p.intervals(axis), step / p.reals.steps[axis], no_eigenvalue(R(q)), p.first_mode(ends),
                      p.shape.points[axis], to);
  };
  if (kind == plane) other[0] = 0;
  else write(1, other);
  R* first = lambda + nx * (ny - 1);
  write(0, first);
  for (int j = 0; j < ny; ++j)
    for (int i = 0; i < nx; ++i) lambda[i + j * nx] = R(double(first[i]) + other[j] + q);

  const int n = p.intervals(last), modes = nx * ny;
  const strip<R> all{modes, lambda, r->singular != 0, p.grid, modes};
  const bool done = run_all(p.threads, modes, strip_width, [&](int first, int count) {
    const strip<R> s = all.part(first, count);
    if (sides != pp) return solve_between_sides(sides, n, s, p.first_value(sides));
    // The first and the last row are the same.
    if (!p.reduced)
      for (int k = 0; k < count; ++k) s.g[k] = R(0.5) * (s.g[k] + s.row(n)[k]);
    if (!solve_even_cycle(n, s)) return false;
    if (!p.reduced) std::copy(s.g, s.g + count, s.row(n));
    return true;
  });
  if (!done) r->status = failed;
}

// Tridiagonal solves along x, where the steps differ. Spectra of z and y hold plain eigenvalues.
void solve_uneven(pde_step_rec* r, pair sides) {
  const problem<float> p{*r, uneven_box};
  const int ny = p.shape.points[1], nz = p.shape.points[2];
  core::buffer<float> lambda(uint64_t(ny) * nz);
  if (!lambda) {
    r->status = failed;
    return;
  }
  auto eigenvalue = [&](int axis, const float* spectrum, int k) {
    const pair ends = pair_of(p.words.sides[axis]);
    return is_unused(ends, p.intervals(axis), k + p.first_mode(ends)) ? no_eigenvalue(p.reals.q) : spectrum[k];
  };
  for (int k = 0; k < nz; ++k)
    for (int j = 0; j < ny; ++j)
      lambda[j + k * ny] = eigenvalue(2, r->spec_a_s, k) + eigenvalue(1, r->spec_b_s, j) + p.reals.q;
  const float* inverse = r->par_s + p.words.mesh;
  if (!solve_uneven_lines(sides, p.threads, p.intervals(0), inverse, lambda.data(), ny * nz, r->singular, p.grid,
                          p.shape.points[0], p.first_value(sides)))
    r->status = failed;
}

template <class R>
void solve_sphere(pde_step_rec* r, bool whole) {
  auto& reals = problem_reals<R>::of(field<R>(r->par_d, r->par_s));
  const sphere_rows<R> rows{reals.steps[2],
                            reals.steps[1],
                            field<R>(r->q_d, r->q_s),
                            field<R>(r->sintab_d, r->sintab_s),
                            field<R>(r->spec_d, r->spec_s),
                            r->ny,
                            r->nx + 1,
                            field<R>(r->grid_d, r->grid_s)};
  const int threads = useful_threads(r->iparp->threads, (r->nx + 1) * (r->ny + 1));
  if (!rows.solve(threads, whole) || (whole && !rows.solve_mean(r->singular))) r->status = failed;
}

}  // namespace
}  // namespace qbr::pde

using namespace qbr::pde;

#define FOR_EACH_PAIR(M, ...) \
  M(dd, __VA_ARGS__) M(dn, __VA_ARGS__) M(nd, __VA_ARGS__) M(nn, __VA_ARGS__) M(pp, __VA_ARGS__)

#define EXPORT_TRANSFORM(sides, p, R, grid, ...)                             \
  QBR_EXPORT void qbr_pdepl_##p##_ft_##grid##_##sides(pde_step_rec* r) {     \
    transform<R>(r, __VA_ARGS__, sides, true);                               \
  }                                                                          \
  QBR_EXPORT void qbr_pdepl_##p##_inv_ft_##grid##_##sides(pde_step_rec* r) { \
    transform<R>(r, __VA_ARGS__, sides, false);                              \
  }
#define EXPORT_SOLVE(sides, p, R, grid, kind)                            \
  QBR_EXPORT void qbr_pdepl_##p##_lu_##grid##_##sides(pde_step_rec* r) { \
    solve<R>(r, kind, sides);                                            \
  }

// Axis and transformed direction.
#define EXPORT_STEPS(p, R)                                        \
  FOR_EACH_PAIR(EXPORT_TRANSFORM, p, R, 2d, plane, 0, 0)          \
  FOR_EACH_PAIR(EXPORT_TRANSFORM, p, R, 3d_x, box, 0, 0)          \
  FOR_EACH_PAIR(EXPORT_TRANSFORM, p, R, 3d_y, box, 1, 1)          \
  FOR_EACH_PAIR(EXPORT_SOLVE, p, R, 2d, plane)                    \
  FOR_EACH_PAIR(EXPORT_SOLVE, p, R, 3d, box)                      \
  QBR_EXPORT void qbr_pdepl_##p##_lu_sph_2d_dd(pde_step_rec* r) { \
    solve_sphere<R>(r, false);                                    \
  }                                                               \
  QBR_EXPORT void qbr_pdepl_##p##_lu_sph_2d_pp(pde_step_rec* r) { \
    solve_sphere<R>(r, true);                                     \
  }
QBR_FOR_EACH_REAL(EXPORT_STEPS)
FOR_EACH_PAIR(EXPORT_TRANSFORM, s, float, 3d_z, box, 2, 0)

#define EXPORT_UNEVEN(sides, ...)                                         \
  QBR_EXPORT void qbr_pdepl_s_lu_nonuniform_3d_##sides(pde_step_rec* r) { \
    solve_uneven(r, sides);                                               \
  }
FOR_EACH_PAIR(EXPORT_UNEVEN, )

QBR_EXPORT void qbr_pdepl_pl_get_max_thread(int32_t* threads, int32_t*) {
  *threads = qbr::thread_count();
}
