// Reports that go to a log file, without the file.
#pragma once

#include <gtest/gtest.h>

#include <cstdio>
#include <cstring>

#include "frame/core_text.h"
#include "tests/support/core_replacement.h"

namespace qbr::test {

// One at a time.
class captured_log {
 public:
  explicit captured_log(const char* name) : open_(core::fopen, open) { expected = name; }

  static inline char text[4096];  // of the last report

 private:
  static std::FILE* open(const char* name, const char* mode) {
    EXPECT_STREQ(name, expected);
    EXPECT_STREQ(mode, "a+");
    std::memset(text, 0, sizeof text);
    return fmemopen(text, sizeof text - 1, "w");
  }
  static inline const char* expected;
  replaced<std::FILE* (*)(const char*, const char*)> open_;
};

}  // namespace qbr::test
