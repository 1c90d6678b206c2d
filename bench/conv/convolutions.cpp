/*
 * Times convolutions through the task interface: a task is created from the shapes, given its
 * arithmetic, executed under the timer and deleted. Direct sums are costed in multiply-adds, the
 * other modes in results, as their number of operations depends on the method.
 */
#include <cmath>

#include "bench/measure.h"
#include "frame/public.h"

namespace qbr::bench {
namespace {

// Full convolutions of lines with 6000 elements, and of images with 300 x 300. W is the type of the arithmetic.
template <class T, class W = T>
void add(const std::string& method, int mode, int rank, int terms) {
  const int side = rank == 1 ? 6000 : 300, most = 2;
  const std::string x = rank == 1 ? name(terms) : name(terms, 'x', terms);
  // For 11 x 11 terms on 300 x 300 elements: 3300 * 3300 = 10890000 products and 310 * 310 = 96100
  // results.
  const double products = std::pow(double(terms) * side, rank), all = std::pow(terms + side - 1, rank);
  measure<T>(
      name("convolution/", method, "/%/", x, rank == 1 ? "_on_6000" : "_on_300x300"),
      mode == QBR_CONV_DIRECTLY ? multiply_adds<W>(products) : results(all), [=](stopwatch& time) {
        const int nx[most] = {terms, terms}, ny[most] = {side, side}, nz[] = {terms + side - 1, terms + side - 1};
        const int kind = is_complex<T> ? QBR_CONV_COMPLEX : QBR_CONV_REAL;
        const int precision[] = {QBR_CONV_FLOAT, QBR_CONV_DOUBLE};
        // For one dimension x is longer than needed; the task reads as many terms as nx tells.
        const array<T> x(terms * terms, element<T>(1)), y(side * (rank == 1 ? 1 : side), element<T>(1));
        array<T> z(all);
        qbr_conv_task* task;
        // The comparison is an index: 0 picks float and 1 double. For complex types real_of gives
        // the type of the parts.
        qbr_conv_newtask(&task, QBR_CONV_CONVOLUTION, 0, mode, kind, precision[sizeof(real_of<T>) == 8], rank, nx, ny,
                         nz);
        // The task was created for data of type T; this sets the arithmetic to W, which differs
        // for floats summed in double.
        qbr_conv_edittask(task, QBR_CONV_ARITHMETIC, &precision[sizeof(real_of<W>) == 8]);
        time([&] { qbr_conv_exec(task, x.data(), nullptr, y.data(), nullptr, z.data(), nullptr); });
        qbr_conv_deletetask(&task);
      });
}

const bool added = for_each_element([]<class T>(T) {
  for (auto [rank, terms] : {std::pair{1, 5}, {1, 16}, {1, 500}, {2, 3}, {2, 11}}) {
    add<T>("direct", QBR_CONV_DIRECTLY, rank, terms);
    if (std::is_same_v<T, float>) add<float, double>("direct_in_double", QBR_CONV_DIRECTLY, rank, terms);
  }
  // 50 x 50 terms appear only here: direct sums would take 15000 * 15000 = 225 million products.
  for (auto [rank, terms] : {std::pair{1, 64}, {1, 500}, {2, 11}, {2, 50}}) {
    add<T>("by_transforms", QBR_CONV_WITH_TRANSFORMS, rank, terms);
    add<T>("quickest", QBR_CONV_QUICKEST, rank, terms);
  }
});

}  // namespace
}  // namespace qbr::bench
