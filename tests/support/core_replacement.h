// Puts a test's own function in the place of one of the core library's, until the end of the scope.
#pragma once

#include "frame/core.h"

namespace qbr::test {

template <class Address>
class replaced {
 public:
  replaced(binding<Address>& where, std::type_identity_t<Address> with)
      : where_(where), before_(where.exchange(with)) {}
  replaced(const replaced&) = delete;
  ~replaced() { where_.exchange(before_); }

 private:
  binding<Address>& where_;
  Address before_;
};

// Memory whose n-th request fails, n counted from 1 (0: none does). Tells whether every block came back.
class failing_memory {
 public:
  explicit failing_memory(int failing_request);
  int requests() const;  // so far
  int held() const;      // blocks that were not released

 private:
  replaced<void* (*)(uint32_t, uint32_t)> allocate_;
  replaced<void (*)(void*)> deallocate_;
  replaced<int (*)(const void*, const char*)> warn_;  // says nothing
};

}  // namespace qbr::test
