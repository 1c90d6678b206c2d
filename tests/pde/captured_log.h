// Reports that go to a log file, in a file of the tests.
#pragma once

#include <gtest/gtest.h>

#include <cstdio>
#include <fstream>
#include <iterator>
#include <string>

#include "frame/core/text.h"
#include "tests/support/core_replacement.h"
#include "tests/support/temporary_file.h"

namespace qbr::test {

// One at a time.
class captured_log {
 public:
  explicit captured_log(const char* name) : open_(core::fopen, open) {
    expected = name;
    file = temporary_file();
  }
  ~captured_log() { std::remove(file.c_str()); }

  // Of the last report
  std::string text() const {
    std::ifstream in(file);
    return {std::istreambuf_iterator<char>(in), {}};
  }

 private:
  static std::FILE* open(const char* name, const char* mode) {
    EXPECT_STREQ(name, expected);
    EXPECT_STREQ(mode, "a+");
    return std::fopen(file.c_str(), "w");
  }
  static inline const char* expected;
  static inline std::string file;
  replaced<std::FILE* (*)(const char*, const char*)> open_;
};

// What the screen shows of a report whose log file cannot be opened.
template <class Report>
std::string shown_without_log(Report report) {
  const replaced open(core::fopen, [](const char*, const char*) -> std::FILE* { return nullptr; });
  testing::internal::CaptureStderr();
  report();
  return testing::internal::GetCapturedStderr();
}

}  // namespace qbr::test
