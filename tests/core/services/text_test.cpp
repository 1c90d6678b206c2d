/*
 * Checks the bounded text functions, the printing functions and the message table of core. Buffers
 * are declared shorter to the functions than they are, so that an x behind the declared end
 * reveals a write too far. Results that do not fit are cut, still end with a zero and, from the
 * copying and appending functions, come with a nonzero return.
 */
#include <gtest/gtest.h>

#include <cstdio>
#include <cstring>
#include <fstream>
#include <string>

#include "frame/core/text.h"
#include "tests/support/temporary_file.h"

namespace qbr::test {
namespace {

TEST(core, texts_stay_in_their_buffers) {
  char text[] = "xxxxxxx";
  // The array has 8 bytes; text[6] lies just outside what the functions may use.
  const size_t size = 6;
  EXPECT_EQ(core::strncpy_s(text, size, "ab", size_t(9)), 0);
  EXPECT_EQ(core::strncat_s(text, size, "cdef", size_t(2)), 0);
  EXPECT_STREQ(text, "abcd");
  // After "abcd" one more character fits besides the final zero, so the f is dropped and the call
  // reports it.
  EXPECT_NE(core::strncat_s(text, size, "ef", size_t(9)), 0);
  EXPECT_STREQ(text, "abcde");
  EXPECT_NE(core::strncpy_s(text, size, "ghijklmn", size_t(9)), 0);
  EXPECT_STREQ(text, "ghijk");
  EXPECT_EQ(text[6], 'x');
  EXPECT_NE(core::strncat_s(text, size_t(0), "", size_t(0)), 0);
  core::sprintf_s(text, size, "%d", 1234567);
  EXPECT_STREQ(text, "12345");
}

TEST(core, lines_are_cut_to_their_buffer) {
  char line[8];
  std::memset(line, 'x', sizeof line);
  // Returns the 5 characters written, not the 8 of the whole "ab(1234)" that the standard snprintf
  // would return.
  EXPECT_EQ(core::snprintf_s(line, size_t(6), size_t(5), "%s(%d)", "ab", 1234), 5);
  EXPECT_STREQ(line, "ab(12");
  EXPECT_EQ(line[6], 'x');
}

TEST(core, texts_appear_on_the_screen_and_in_files) {
  testing::internal::CaptureStderr();
  core::printf_s("%.3s", "abcd");
  core::format_print(0, "%.2s\n", 1, "efg");
  core::print(1, 408, 1, "x.txt");
  EXPECT_EQ(testing::internal::GetCapturedStderr(), "abcef\nThe log file x.txt cannot be opened.\n");

  const std::string name = temporary_file();
  // The second round opens the file anew, so its line must follow what the first one wrote and
  // closed.
  for (int line : {1, 2}) {
    FILE* const file = core::fopen(name.c_str(), "a+");
    ASSERT_TRUE(file);
    core::fprintf_s(file, "line %d;", line);
    core::fclose(file);
  }
  std::string text;
  std::getline(std::ifstream(name), text);
  std::remove(name.c_str());
  EXPECT_EQ(text, "line 1;line 2;");
}

// One number may serve two messages; counted from 0 or from 1.
TEST(core, messages_come_with_their_values) {
  EXPECT_STREQ(core::get_msg(13, 1, "7"), "The number of intervals along x is 7.");
  EXPECT_STREQ(core::get_msg(17, 0), "The library keeps it in words[12].");
  // The same message in its other form: index 12 counted from 0 is 13 counted from 1.
  EXPECT_STREQ(core::get_msg(17 + 193, 0), "The library keeps it in words(13).");
  EXPECT_STREQ(core::get_msg(167, 1, -2.5), "The coefficient q is negative: -2.5.");
  // Numbers without a message give an empty text, not a null pointer.
  EXPECT_STREQ(core::get_msg(100000, 0), "");
  EXPECT_STREQ(core::get_msg(-1, 0), "");
}

}  // namespace
}  // namespace qbr::test
