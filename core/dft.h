// The public discrete Fourier transforms of qbr_core.1. A descriptor says what the data are; committed, it transforms
// any number of arrays, for several threads at once. Every function returns a status, 0 for success.
//
//   using namespace qbr::dft;
//   void* transform;
//   const int lengths[] = {480, 640};  // rows of 640 numbers
//   qbr_dft_dfticreatedescriptor_d_md(&transform, complex_domain, 2, lengths);
//   qbr_dft_dfticommitdescriptor(transform);
//   qbr_dft_dfticomputeforward(transform, image);  // in place; nothing is scaled
//   qbr_dft_dftifreedescriptor(&transform);
//
// n real numbers have n/2 + 1 complex results R0, R1 + i*I1 ..; the others are their conjugates:
//
//   qbr_dft_dfticreatedescriptor_d_md(&transform, real_domain, 1, &n);
//   qbr_dft_dftisetvalue(transform, half_spectrum, complex_values);
//   qbr_dft_dftisetvalue(transform, placement, out_of_place);
//   qbr_dft_dfticommitdescriptor(transform);
//   qbr_dft_dfticomputeforward(transform, signal, spectrum);
//
// Several rows of them begin n complex values apart in the spectrum, unless steps say otherwise. In place there must be
// steps, for rows of 640 numbers {0, 642, 1} and {0, 321, 1}. Steps belong to what a call reads and writes: for the way
// back exchange them and commit again.
#pragma once

#include "frame/dft_records.h"
#include "frame/export.h"

namespace qbr::dft {

// What qbr_dft_dftisetvalue can set before a commit. Values are ints unless it says so; their names are in the record's
// header.
enum parameter {
  forward_scale = 4,   // a double, like the next one: 1.0, since 1 would be misread
  backward_scale,      //
  half_spectrum = 10,  // of real data: complex_values or packed_reals (the default)
  placement,           // in_place (the default) or out_of_place
  packing = 21,        // of packed reals: ccs (the default) R0 0 R1 I1 .., pack R0 R1 I1 .., perm R0 R(n/2) R1 I1 ..;
                       // as ccs a line needs room for n + 2 numbers, in place, too
  user_threads = 26,   // how many threads of the program will share the descriptor
  transforms = 101,    // how many, each `distance` elements behind the one before, which has no default
  input_distance,      //
  output_distance,     //
  input_steps,         // the address of ints: an offset, then the elements between neighbours for each length
  output_steps,        //
  thread_limit,        // for one call; 0 sets none
  complex_storage      // complex_values (the default) or separate_arrays: real parts, then imaginary ones
};

}  // namespace qbr::dft

// `domain` is qbr::dft::complex_domain or real_domain. Of the lengths, 1 to 7, the last one is that of neighbours.
QBR_EXPORT int qbr_dft_dfticreatedescriptor_s_md(void** handle, int domain, int rank, const int* lengths);
QBR_EXPORT int qbr_dft_dfticreatedescriptor_d_md(void** handle, int domain, int rank, const int* lengths);
QBR_EXPORT int qbr_dft_dftisetvalue(void* handle, int parameter, ...);
QBR_EXPORT int qbr_dft_dfticommitdescriptor(void* handle);
// The arrays that the settings ask for: one in place, two out of place, twice as many for separate parts.
QBR_EXPORT int qbr_dft_dfticomputeforward(void* handle, void* in, ...);
QBR_EXPORT int qbr_dft_dfticomputebackward(void* handle, void* in, ...);
QBR_EXPORT int qbr_dft_dftifreedescriptor(void** handle);
// Nonzero if the status belongs to that class; class 0 is success.
QBR_EXPORT int qbr_dft_dftierrorclass(int status, int error);

// The same for lines of numbers in place, with every argument by address. By default n reals need room for n + 2 here,
// too.
#define QBR_DECLARE_LINES(p, R)                                                                                   \
  QBR_EXPORT int qbr_dft_dfti_create_descriptor_##p##_1d(void** handle, const void* precision, const int* domain, \
                                                         const int* dimension, const int* length);                \
  QBR_EXPORT int qbr_dft_dfti_compute_forward_##p(void** handle, R* data);                                        \
  QBR_EXPORT int qbr_dft_dfti_compute_backward_##p(void** handle, R* data);
QBR_DECLARE_LINES(s, float)
QBR_DECLARE_LINES(d, double)
#undef QBR_DECLARE_LINES
QBR_EXPORT int qbr_dft_dfti_set_value_intval(void** handle, const int* parameter, const int* value);
QBR_EXPORT int qbr_dft_dfti_commit_descriptor_external(void** handle);
QBR_EXPORT int qbr_dft_dfti_free_descriptor_external(void** handle);
QBR_EXPORT int qbr_dft_dfti_error_message_external(char* text, int size, const int* status);
