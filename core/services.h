// What programs may ask of qbr_core.1 itself, or do in its place.
#pragma once

#include "frame/export.h"

// 7 where the kernels can run, on processors with AVX2 and FMA; elsewhere 0. There the first call of another routine
// ends the process.
QBR_EXPORT int qbr_serv_cpu_detect();

// Routines that find an illegal argument call this with its position, from 1 on, and return. It writes a line to
// stderr. On Linux a program that has a function of this name gets the call instead.
QBR_EXPORT void qbr_serv_xerbla(const char* routine, const int* position, int length);
