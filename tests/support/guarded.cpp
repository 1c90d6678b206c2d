/*
 * Maps whole pages for the data and one more behind them, which it then protects; data_ is placed
 * so that the last byte touches that page. For 5000 bytes, mapped_ is 12288 and data_ starts at
 * offset 3192.
 */
#include "tests/support/guarded.h"

#include <cpuid.h>

#include <cstring>
#include <new>
#include <utility>

#include "tests/support/system.h"

namespace qbr::test {

constexpr size_t page = 4096;

bool emulated() {
  static const bool known = [] {
    unsigned level, name[3];
    __cpuid(0x40000000, level, name[0], name[1], name[2]);
    return std::memcmp(name, "TCGTCGTCGTCG", sizeof name) == 0;
  }();
  return known;
}

guarded_bytes::guarded_bytes(size_t bytes) : mapped_((bytes + page - 1) / page * page + page) {
  pages_ = map_pages(mapped_);
  if (!pages_) throw std::bad_alloc();
  char* end = static_cast<char*>(pages_) + mapped_ - page;
  if (emulated()) std::memset(end, 0xff, page);  // NaN, which its vectors also read in masked lanes
  protect_pages(end, page, emulated());
  data_ = end - bytes;
}

// The source gives up pages_, so that only one destructor unmaps them.
guarded_bytes::guarded_bytes(guarded_bytes&& other) noexcept
    : data_(other.data_), pages_(std::exchange(other.pages_, nullptr)), mapped_(other.mapped_) {}

guarded_bytes::~guarded_bytes() {
  if (pages_) unmap_pages(pages_, mapped_);
}

}  // namespace qbr::test
