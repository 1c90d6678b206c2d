// The exports by their names, in which `?` stands for the letter of the element type: call<T>("sparse_?_..",
// arguments).
#pragma once

#include "tests/support/exports.h"

namespace qbr::test {

template <class T, class Result = int, class... Arguments>
Result call(std::string name, Arguments... arguments) {
  name.replace(name.find('?'), 1, 1, letter<T>);
  return find_kernel<Result(Arguments...)>("qbr_" + name)(arguments...);
}

}  // namespace qbr::test
