// Runs a task: brings its arrays together, checks them and chooses the method.
#include <algorithm>

#include "conv/by_transforms.h"
#include "conv/direct.h"
#include "frame/core.h"
#include "frame/records/convolution.h"
#include "frame/records/convolution_routines.h"

using namespace qbr;
using namespace qbr::conv;

namespace {

// Strides of an array without gaps.
const int* strides_of(int rank, const int* length, const int* given, per_dimension& own) {
  if (given) return given;
  // Each step is the product of the lengths before it, so lengths 3, 4, 5 give strides 1, 3, 12.
  // The lengths are still unchecked here, so the product is taken unsigned, where overflow wraps
  // instead of being undefined. The result points into `own`, which has to outlive its use.
  for (int d = 0, step = 1; d < rank; step = int(uint32_t(step) * uint32_t(length[d++]))) own[d] = step;
  return own.data();
}

// Transforms would round its whole numbers, and spread an infinity over results that don't contain it.
template <class T>
bool is_short_line(const problem<T>& p) {
  const auto [less, more] = std::minmax(p.x.length[0], p.y.length[0]);
  // Lengths 100 and 412 still count as short, 100 and 413 don't. Subtracting avoids a sum of two
  // lengths that could overflow.
  return p.rank == 1 && (less < 64 || more <= 512 - less);
}

struct call {
  qbr_conv_task& task;
  const void *x, *y;
  void* z;
  const int *x_stride, *y_stride, *z_stride;

  int run() const {
    const bool is_complex = task.data_type == complex_numbers, in_single = task.internal_precision == single;
    if (task.data_precision == single) {
      if (is_complex) return in_single ? run<complex<float>, complex<float>>() : run<complex<float>, complex<double>>();
      return in_single ? run<float, float>() : run<float, double>();
    }
    // Only lines refuse this pair of precisions; with more dimensions, numbers in double precision
    // are computed in double whatever the task asks.
    if (task.rank == 1 && in_single) return mixed_precisions;
    return is_complex ? run<complex<double>, complex<double>>() : run<double, double>();
  }

 private:
  // W is the type of the arithmetic.
  template <class T, class W>
  int run() const {
    // The rank is not checked yet, and a larger one would write past the ends of the arrays below.
    // The problem gets the rank as given, so that check() can refuse it.
    const int stored = std::clamp(task.rank, 0, most_dimensions);
    const bool is_convolution = task.kind == convolution;
    per_dimension of_x, of_y, of_z, start{}, decimation;
    decimation.fill(1);
    if (!is_convolution)
      for (int d = 0; d < stored; ++d) start[d] = 1 - task.x_shape[d];
    // Without a given start, outputs begin at the first lag with a term: 0 for a convolution, -2
    // for a correlation with an x of length 3.
    const problem<T> p{is_convolution,
                       task.rank,
                       {static_cast<const T*>(x), task.x_shape, strides_of(stored, task.x_shape, x_stride, of_x)},
                       {static_cast<const T*>(y), task.y_shape, strides_of(stored, task.y_shape, y_stride, of_y)},
                       {static_cast<T*>(z), task.z_shape, strides_of(stored, task.z_shape, z_stride, of_z)},
                       task.start ? task.start : start.data(),
                       task.decimation ? task.decimation : decimation.data()};
    if (int wrong = check(p)) return wrong;
    if (overlap(p.rank, p.x, p.z) || overlap(p.rank, p.y, p.z)) {  // operands stay until all results are there
      const core::block<T> results(elements(p.rank, p.z.length));
      if (!results) return no_memory;
      // The new block overlaps neither operand, so this goes only one level deep. The null stride
      // makes the results dense, and z stays untouched unless the run succeeds.
      const int status = call{task, x, y, results, x_stride, y_stride, nullptr}.run<T, W>();
      if (status == done)
        copy_box(p.rank, p.z.length, dense_box<const T>(p.rank, p.z.length, results), box_of(p.rank, p.z));
      return status;
    }
    return mode_for(p) == directly ? direct<T, W>(p) : by_transforms<T, W>(p, task.choices);
  }

  template <class T>
  int mode_for(const problem<T>& p) const {
    // Comes before the task's own mode, so even a request for transforms is overruled here.
    if (is_short_line(p)) return directly;
    if (task.mode == directly || task.mode == with_transforms) return task.mode;
    // A reference, so that the choice is stored in the task: later runs keep it, even if their
    // strides differ.
    int& quickest = task.choices.mode;
    if (!quickest) quickest = is_quicker_directly(p, task.choices) ? directly : with_transforms;
    return quickest;
  }
};

}  // namespace

QBR_EXPORT int qbr_conv_avx2_exec(qbr_conv_task* task, const void* x, const int* x_stride, const void* y,
                                  const int* y_stride, void* z, const int* z_stride) {
  if (!task) return null_argument;
  // A failure sticks: after one, each further call returns the same status without looking at its
  // arrays.
  if (task->status) return task->status;
  task->committed = 1;
  return task->status = call{*task, x, y, z, x_stride, y_stride, z_stride}.run();
}

QBR_EXPORT int qbr_conv_avx2_execx(qbr_conv_task* task, const void* y, const int* y_stride, void* z,
                                   const int* z_stride) {
  if (!task) return null_argument;
  return qbr_conv_avx2_exec(task, task->x_fixed, task->x_stride, y, y_stride, z, z_stride);
}
