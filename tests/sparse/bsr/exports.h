// The exports by their names, in which `?` stands for the letter of the element type: call<T>("sparse_?_..",
// arguments).
#pragma once

#include <stdexcept>
#include <string>

#include "frame/library_search.h"
#include "simd/element.h"

namespace qbr::test {

template <class T>
constexpr char letter = is_complex<T>    ? sizeof(T) == 8 ? 'c' : 'z'
                        : sizeof(T) == 4 ? 's'
                                         : 'd';

template <class T, class Result = int, class... Arguments>
Result call(std::string name, Arguments... arguments) {
  static void* const module = load_library(kernel_module);
  name.replace(name.find('?'), 1, 1, letter<T>);
  void* address = find_function(module, ("qbr_" + name).c_str());
  if (!address) throw std::runtime_error("no export " + name);
  return reinterpret_cast<Result (*)(Arguments...)>(address)(arguments...);
}

}  // namespace qbr::test
