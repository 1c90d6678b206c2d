/*
 * Counts requests and unreleased blocks in variables of the whole file while a failing_memory has
 * these functions in the core's place; each new object resets them, so two must not overlap.
 */
#include "tests/support/core_replacement.h"

#include <cstdlib>
#include <type_traits>

namespace qbr::test {

namespace {
int failing, asked, out;

void* allocate(uint32_t bytes, uint32_t alignment) {
  if (++asked == failing) return nullptr;
  ++out;
  // Rounds to a multiple of the alignment that is never 0: 0 bytes at 64 take 64.
  return std::aligned_alloc(alignment, (uint64_t(bytes) + alignment) / alignment * alignment);
}
void deallocate(void* block) {
  --out;
  std::free(block);
}
}  // namespace

failing_memory::failing_memory(int failing_request)
    : allocate_(core::allocate, allocate),
      deallocate_(core::deallocate, deallocate),
      warn_(core::check_ptr_and_warn, [](const void* pointer, const char*) -> int { return pointer == nullptr; }) {
  failing = failing_request;
  asked = out = 0;
}
int failing_memory::requests() const {
  return asked;
}
int failing_memory::held() const {
  return out;
}

}  // namespace qbr::test
