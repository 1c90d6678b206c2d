/*
 * Advises Linux to back large blocks with huge pages; a refusal is ignored.
 */
#include <sys/mman.h>

#include <cstdint>

#include "core/services/large_pages.h"

namespace qbr {

void prefer_large_pages(void* start, size_t bytes) {
  constexpr uintptr_t page = 4096, worthwhile = 4 << 20;
  if (bytes < worthwhile) return;
  // madvise needs a page-aligned start: 5000 goes up to 8192, and the end goes down.
  const uintptr_t first = (reinterpret_cast<uintptr_t>(start) + page - 1) / page * page,
                  end = (reinterpret_cast<uintptr_t>(start) + bytes) / page * page;
  madvise(reinterpret_cast<void*>(first), end - first, MADV_HUGEPAGE);
}

}  // namespace qbr
