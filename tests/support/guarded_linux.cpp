/*
 * Takes pages from mmap, closes the last one to reads and writes and lets the data end at its
 * edge; a moved-from object has no pages_ and unmaps nothing. Failure of mmap shows as MAP_FAILED,
 * not as null.
 */
#include <sys/mman.h>

#include <new>
#include <utility>

#include "tests/support/guarded.h"

namespace qbr::test {

constexpr size_t page = 4096;

guarded_bytes::guarded_bytes(size_t bytes) : mapped_((bytes + page - 1) / page * page + page) {
  pages_ = mmap(nullptr, mapped_, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0);
  if (pages_ == MAP_FAILED) throw std::bad_alloc();
  char* end = static_cast<char*>(pages_) + mapped_ - page;
  mprotect(end, page, PROT_NONE);
  data_ = end - bytes;
}

guarded_bytes::guarded_bytes(guarded_bytes&& other) noexcept
    : data_(other.data_), pages_(std::exchange(other.pages_, nullptr)), mapped_(other.mapped_) {}

guarded_bytes::~guarded_bytes() {
  if (pages_) munmap(pages_, mapped_);
}

}  // namespace qbr::test
