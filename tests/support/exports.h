// The kernel module's functions for names that a test puts together; qbr/kernels/ declares the others.
#pragma once

#include <stdexcept>
#include <string>

#include "frame/library_search.h"
#include "frame/public.h"

namespace qbr::test {

// The types must be exactly those of the function.
template <class Signature>
Signature* find_kernel(const std::string& name) {
  void* found = find_function(load_library(kernel_module), name.c_str());
  if (!found) throw std::runtime_error("no export " + name);
  return reinterpret_cast<Signature*>(found);
}

template <class T>
constexpr char letter = by_element<T>('s', 'd', 'c', 'z');

}  // namespace qbr::test
