// Memory for the kernels.
#include <stdlib.h>

#include <cstdint>
#include <cstring>
#include <mutex>

#include "frame/export.h"

namespace {

// Stands right before each block.
struct header {
  void* start;     // what the C library returned
  uint32_t bytes;  // from the block's address on
};

header& header_of(void* block) {
  return static_cast<header*>(block)[-1];
}

void* obtain(uint32_t bytes, uint32_t alignment) {
  if (alignment < alignof(max_align_t)) alignment = alignof(max_align_t);
  uint64_t total = uint64_t(bytes) + alignment + sizeof(header);
  char* start = total > SIZE_MAX ? nullptr : static_cast<char*>(malloc(size_t(total)));
  if (!start) return nullptr;
  auto address = (reinterpret_cast<uintptr_t>(start) + sizeof(header) + alignment - 1) / alignment * alignment;
  void* block = reinterpret_cast<void*>(address);
  header_of(block) = {start, bytes};
  return block;
}

void release(void* block) {
  if (block) free(header_of(block).start);
}

// A few released blocks. In a 32-bit process the C library maps and unmaps megabytes at each request, which takes
// longer than the small solves that ask for them.
class kept_blocks {
 public:
  void* take(uint32_t bytes, uint32_t alignment) {
    std::lock_guard guard(mutex_);
    void** best = nullptr;
    for (void*& block : blocks_) {
      if (!block || reinterpret_cast<uintptr_t>(block) % alignment) continue;
      uint32_t size = header_of(block).bytes;
      if (size >= bytes && size / 2 <= bytes && (!best || size < header_of(*best).bytes)) best = &block;
    }
    void* found = best ? *best : nullptr;
    if (found) *best = nullptr;
    return found;
  }

  // Returns the block that has to go for it.
  void* keep(void* block) {
    if (header_of(block).bytes > largest) return block;
    std::lock_guard guard(mutex_);
    for (void*& place : blocks_)
      if (!place) return place = block, nullptr;
    void* oldest = blocks_[next_];
    blocks_[next_] = block;
    next_ = (next_ + 1) % places;
    return oldest;
  }

 private:
  static constexpr int places = 8;
  static constexpr uint32_t largest = 16 << 20;
  std::mutex mutex_;
  void* blocks_[places] = {};
  int next_ = 0;
};

kept_blocks kept;

#ifdef __SANITIZE_ADDRESS__
constexpr bool keeps_blocks = false;  // so that each block has its own end, and each use after release shows
#else
constexpr bool keeps_blocks = true;
#endif

}  // namespace

QBR_EXPORT void* qbr_serv_allocate(uint32_t bytes, uint32_t alignment) {
  if (alignment == 0) alignment = 1;
  void* block = keeps_blocks ? kept.take(bytes, alignment) : nullptr;
  return block ? block : obtain(bytes, alignment);
}

QBR_EXPORT void qbr_serv_deallocate(void* block) {
  if (block) release(keeps_blocks ? kept.keep(block) : block);
}

QBR_EXPORT void* qbr_serv_malloc(uint32_t bytes, uint32_t alignment) {
  return obtain(bytes, alignment);
}

QBR_EXPORT void* qbr_serv_calloc(uint32_t count, uint32_t bytes, uint32_t alignment) {
  uint64_t total = uint64_t(count) * bytes;
  void* block = total > UINT32_MAX ? nullptr : obtain(uint32_t(total), alignment);
  return block ? memset(block, 0, size_t(total)) : nullptr;
}

QBR_EXPORT void qbr_serv_free(void* block) {
  release(block);
}
