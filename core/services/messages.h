// The catalogue of messages: several lines of text for each thing that kernels report.
#pragma once

#include <cstddef>

namespace qbr {

// A line of text that needs no memory: many messages say that there is none. What doesn't fit is cut.
class short_line {
 public:
  operator const char*() const { return text_; }
  void operator+=(char c) {
    if (length_ + 1 < sizeof text_) text_[length_++] = c;
  }
  void operator+=(const char* text) {
    while (*text) *this += *text++;
  }

 private:
  char text_[250] = {};
  size_t length_ = 0;
};

// The line with that number as a format for its values, texts or one double; empty if there is none. `values` chooses
// where one number serves two messages.
short_line message_format(int id, int values);

}  // namespace qbr
