# Builds for 32-bit Windows.
set(CMAKE_SYSTEM_NAME Windows)
set(CMAKE_SYSTEM_PROCESSOR i686)
set(CMAKE_C_COMPILER i686-w64-mingw32-gcc-posix)  # for the test framework
set(CMAKE_CXX_COMPILER i686-w64-mingw32-g++-posix)
