// What the tests ask of the system.
#pragma once

#include <cstddef>
#include <functional>
#include <optional>
#include <set>
#include <string>

namespace qbr::test {

// Pages of zeros; null when there are none.
void* map_pages(size_t bytes);
void protect_pages(void* first, size_t bytes, bool readable);
void unmap_pages(void* first, size_t bytes);

// The functions that a module beside this program exports.
std::set<std::string> exported_functions(const char* module);
// One of the module, or program, that holds another function.
void* function_beside(void* other, const char* name);

// What f returns in a copy of this process, which ends with it; -1 if it fails before. Nothing where the system copies
// no processes.
std::optional<int> in_forked_process(const std::function<int()>& f);

}  // namespace qbr::test
