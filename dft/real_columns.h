// Short lines of reals side by side, to half spectra of complex values and back.
#pragma once

namespace qbr::dft {

// Element j of line l lies at x[j*x_step + l], and a complex one takes two places. x and y share no memory. There are
// as many lines as a full vector has lanes, at least.
template <class R>
using real_columns_function = void (*)(const R* x, int x_step, R* y, int y_step, int count);

// Null where there is none, as beyond this length.
constexpr int longest_real_column = 128;
template <class R>
__attribute__((visibility("hidden"))) real_columns_function<R> real_columns_of_length(int n, bool back);

}  // namespace qbr::dft
