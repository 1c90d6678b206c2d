// The core library's discrete Fourier transforms of arrays without gaps.
#pragma once

#include <algorithm>
#include <atomic>
#include <utility>

#include "frame/core.h"
#include "frame/records/dft.h"
#include "simd/element.h"

namespace qbr::core {

namespace transforms {
using create = function<int(void** handle, int domain, int rank, const int* lengths)>;  // the fastest one last
inline constinit create create_single{"qbr_dft_dfticreatedescriptor_s_md"},
    create_double{"qbr_dft_dfticreatedescriptor_d_md"};
inline constinit function<int(void* handle, int parameter, ...)> set{"qbr_dft_dftisetvalue"};
inline constinit function<int(void* handle)> commit{"qbr_dft_dfticommitdescriptor"};
inline constinit function<int(void*handle, void*data, ...)> forward{"qbr_dft_dfticomputeforward"},
    backward{"qbr_dft_dfticomputebackward"};
inline constinit function<int(void** handle)> release{"qbr_dft_dftifreedescriptor"};
// Nonzero if the status belongs to that class; class 0 is success.
inline constinit function<int(int status, int error)> is_class{"qbr_dft_dftierrorclass"};
}  // namespace transforms

// Calls piece(i, n, context) for each i below a number n that it chooses, perhaps at once on several threads.
inline constinit function<void(void (*piece)(int i, int n, void* context), void* context)> do_parallel{
    "qbr_conv_do_parallel"};

// False if it failed, here and below.
inline bool succeeded(int status) {
  return transforms::is_class(status, 0);
}
inline bool release(void* transform) {
  return !transform || succeeded(transforms::release(&transform));
}

// T is the type of the data. Complex numbers are transformed in place. The spectrum of real ones has half + 1 complex
// values in the first dimension; its rows begin as many complex values apart as the rows of the data have reals.
template <class T>
class transform {
 public:
  using spectrum = complex<real_of<T>>;

  // The first length is the one of neighbouring elements. To prepare a transform takes longer than to use it: the one
  // in `kept`, if any, is for the same lengths and type. In the end this one lies there.
  transform(int rank, const int* length, void*& kept) : kept_(kept), handle_(kept_.exchange(nullptr)) {
    if (handle_) return;
    int last_first[7];
    std::reverse_copy(length, length + rank, last_first);
    auto& create = std::is_same_v<real_of<T>, float> ? transforms::create_single : transforms::create_double;
    create(&handle_, is_complex<T> ? dft::complex_domain : dft::real_domain, rank, last_first);
    if (!handle_) return;
    if constexpr (!is_complex<T>) {
      transforms::set(handle_, QBR_DFT_PLACEMENT, int(dft::out_of_place));
      transforms::set(handle_, QBR_DFT_PACKING, int(dft::complex_rows));
      transforms::set(handle_, QBR_DFT_HALF_SPECTRUM, int(dft::complex_values));
    }
    double elements = 1;
    for (int d = 0; d < rank; ++d) elements *= length[d];
    transforms::set(handle_, QBR_DFT_BACKWARD_SCALE, 1 / elements);
    // What lies in one thread's cache would have to come back from those of others after each transform.
    if (elements < 400000) transforms::set(handle_, QBR_DFT_THREAD_LIMIT, 1);
    if (!succeeded(transforms::commit(handle_))) release(std::exchange(handle_, nullptr));
  }
  transform(const transform&) = delete;
  ~transform() { release(kept_.exchange(handle_)); }

  bool ready() const { return handle_; }
  bool forward(T* data, spectrum* result) const {
    if constexpr (is_complex<T>) return succeeded(transforms::forward(handle_, data));
    else return succeeded(transforms::forward(handle_, data, result));
  }
  bool backward(spectrum* data, T* result) const {
    if constexpr (is_complex<T>) return succeeded(transforms::backward(handle_, data));
    else return succeeded(transforms::backward(handle_, data, result));
  }

 private:
  std::atomic_ref<void*> kept_;  // threads that run one task get one each
  void* handle_;
};

}  // namespace qbr::core
