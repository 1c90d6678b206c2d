// The files of the two modules.
#pragma once

namespace qbr {

#ifdef _WIN32
inline constexpr char kernel_module[] = "qbr_avx2.1.dll", core_module[] = "qbr_core.1.dll";
#else
inline constexpr char kernel_module[] = "qbr_avx2.1.so", core_module[] = "qbr_core.1.so";
#endif

}  // namespace qbr
