// Transforms of arrays of any rank, one or many, complex or real: the plan that everybody else asks for.
#pragma once

#include <span>

#include "dft/engine/many_lines.h"
#include "dft/engine/many_real_lines.h"

namespace qbr::dft::engine {

// n elements, and how many real numbers neighbours lie apart in the input and in the output, not less than 0: 2 for
// neighbouring complex numbers, 1 for real ones.
struct dimension {
  int n, from, to;
};

// Where the parts of element 0 lie. Real arrays have no second one.
template <class R>
struct parts {
  R *re, *im;
};

// Complex numbers with exp(-2*pi*i*j*k/n) or exp(+2*pi*i*j*k/n); real ones forward to their half spectra, and back. Of
// those there are only elements 0 .. n/2 of the last dimension.
enum class kind { forward, backward, to_spectra, to_real };

template <class R>
class grid {
 public:
  // Transforms the dimensions `along`, at least one, for all places in the dimensions `over`; the outermost comes
  // first. Results are multiplied by `scale`. False if memory is missing.
  bool plan(kind, std::span<const dimension> over, std::span<const dimension> along, R scale = 1);

  // Output and input may be the same if their steps agree; else they must not overlap, and the input stays as it is.
  // False if there is no memory for the work area: nothing has happened then. A plan never changes, so that any number
  // of threads may use it.
  bool run(parts<const R> from, parts<R> to) const;
  bool run(const complex<R>* from, complex<R>* to) const {
    return is_row_ ? lines_.row().run(from, to) : run({&from->re, &from->im}, {&to->re, &to->im});
  }
  bool run(const R* from, complex<R>* to) const {
    return is_row_ ? real_.row().run(from, &to->re) : run({from, nullptr}, {&to->re, &to->im});
  }
  bool run(const complex<R>* from, R* to) const {
    return is_row_ ? real_.row().run(&from->re, to) : run({&from->re, &from->im}, {to, nullptr});
  }

 private:
  using element = complex<R>;

  bool plan(kind, const dimension* own, int over, int along, R scale);
  void run(parts<const R> x, parts<R> y, element* work) const;
  bool stages(parts<R> y) const;
  void run_staged(parts<const R> x, parts<R> y, element* work) const;
  void back(parts<const R> x, parts<R> y, element* work) const;
  void back_in_place(parts<R> x, parts<R> y, element* work) const;
  size_t elements_of_copy(parts<const R> x) const;
  void copy_spectra(parts<const R> x, parts<R> y) const;
  void lines_through(const many_lines<R>& l, parts<R> x, int step, element* work) const;

  // The outermost dimension, and what lies at each of its places.
  kind kind_{};
  dimension own_{};
  bool transformed_ = false;
  bool is_row_ = false;      // one line of neighbours
  many_lines<R> lines_;      // along it
  many_real_lines<R> real_;  // the same for the last dimension of real arrays
  kept<grid> inner_;         // null for the last dimension
  int spectrum_step_ = 0;    // of own_, on the side of complex numbers
  // Places of complex numbers that lie equally far apart, all there are in this grid; 0 if they don't.
  int places_ = 0, distance_ = 0;
  size_t span_ = 0;     // of their parts, from the first to beyond the last
  size_t copied_ = 0;   // the span that has to be copied
  int staged_row_ = 0;  // elements between the rows of a plane in the work area; 0: there are no planes
  size_t work_elements_ = 0;
};

}  // namespace qbr::dft::engine
