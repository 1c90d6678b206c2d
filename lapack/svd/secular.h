// The secular equation of a merged singular value problem.
#pragma once

namespace qbr::lapack {

// Root i (from 0) of 1/rho + sum(z^2 / (d^2 - sigma^2)) = 0, which lies above d[i] and below the next pole.
// `differences` and `sums` get d - sigma and d + sigma, accurate however close the root is to a pole. False if it does
// not converge.
template <class R>
bool find_secular_root(int n, int i, const R* d, const R* z, R* differences, R rho, R& sigma, R* sums);

}  // namespace qbr::lapack
