/* What the headers of qbr share. They are plain C and C++, from C89 and C++98 on, for every compiler of 32-bit x86.
 *
 * Other languages declare the same functions: C's calling convention (cdecl), plain names, int and addresses of 32
 * bits. What goes by value lies on the stack, records and complex numbers member after member. A function that ends in
 * `...` is declared with the arguments that a call passes.
 */
#ifndef QBR_TYPES_H
#define QBR_TYPES_H

#if !defined(__i386__) && !defined(_M_IX86)
#error "qbr serves 32-bit x86 programs: compile with -m32, or for x86 on Windows"
#endif

/* QBR_CALL is for programs whose compiler has another calling form by default. */
#ifdef _WIN32
#define QBR_CALL __cdecl
#define QBR_IMPORT __declspec(dllimport)
#else
#define QBR_CALL
#define QBR_IMPORT
#endif
#ifndef QBR_API /* the library itself exports what programs import */
#ifdef __cplusplus
#define QBR_API extern "C" QBR_IMPORT
#else
#define QBR_API extern QBR_IMPORT
#endif
#endif

/* Integers of 64 bits, which the oldest C lacks */
#ifdef _MSC_VER
typedef __int64 qbr_int64;
typedef unsigned __int64 qbr_uint64;
#else
typedef int qbr_int64 __attribute__((mode(DI)));
typedef unsigned qbr_uint64 __attribute__((mode(DI)));
#endif

/* Complex numbers. To pass those of your language without casts, define both before the first header of qbr:
 *
 *   C99  #define QBR_COMPLEX_FLOAT float _Complex          #define QBR_COMPLEX_DOUBLE double _Complex
 *   C++  #define QBR_COMPLEX_FLOAT std::complex<float>     #define QBR_COMPLEX_DOUBLE std::complex<double>
 */
#ifdef QBR_COMPLEX_FLOAT
typedef QBR_COMPLEX_FLOAT qbr_complex_float;
typedef QBR_COMPLEX_DOUBLE qbr_complex_double;
#else
typedef struct {
  float re, im;
} qbr_complex_float;
typedef struct {
  double re, im;
} qbr_complex_double;
#endif

#endif
