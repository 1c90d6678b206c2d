/*
 * Writes messages for chosen codes, from 0 or from 1 and in both precisions, and looks for the
 * values they should quote. The words handed over hold their own indices, so a number in the text
 * tells which word was read. captured_log empties its file for each report, so a count of lines
 * covers one report.
 */
#include <algorithm>
#include <cstring>

#include "tests/pde/captured_log.h"
#include "tests/pde/routines.h"

namespace qbr::test {
namespace {

QBR_BY_REAL(write_from_0, qbr_pdepl_avx2_, _pl_print_diagnostics_c)
QBR_BY_REAL(write_from_1, qbr_pdepl_avx2_, _pl_print_diagnostics_f)

// To the log
template <class R>
void write_message(int code, bool from_0) {
  int32_t numbers[125];
  for (int i = 0; i < 125; ++i) numbers[i] = i;
  pde::problem_words words;
  std::memcpy(&words, numbers, sizeof words);
  words.errors = words.warnings = -1;
  const R reals[] = {0.25, 1, 2, -3};
  (from_0 ? write_from_0<R> : write_from_1<R>)(&code, &words, reals, "", 0);
}

TEST(poisson, messages_show_their_values) {
  // Word 12 appears as words(13) where counting starts from 1; 0.25 and -3 are the first and last
  // entries of reals.
  constexpr struct {
    int code;
    bool from_0;
    int lines;
    const char* shows;
  } cases[] = {{0, true, 7, "is 12"},          {0, false, 7, "words(13)"}, {22, true, 5, "5, 6, 7, 8, 9, 10 and 11"},
               {3, true, 7, "0.25"},           {904, false, 5, "-3"},      {900, true, 4, "no unique"},
               {10020, false, 8, "10 and 11"}, {31, true, 5, "45 and 65"}, {33, true, 6, "no text"}};
  const captured_log log("QBR_Poisson_Library_Log.txt");
  for (auto& c : cases)
    for (auto* write : {write_message<float>, write_message<double>}) {
      write(c.code, c.from_0);
      const std::string text = log.text();
      EXPECT_EQ(std::count(text.begin(), text.end(), '\n'), c.lines) << text;
      EXPECT_NE(text.find(c.shows), text.npos) << text;
    }
}

TEST(poisson, a_lost_message_is_mentioned) {
  const std::string text = shown_without_log([] { write_message<double>(0, false); });
  EXPECT_NE(text.find("QBR_Poisson_Library_Log.txt cannot be opened"), text.npos) << text;
}

}  // namespace
}  // namespace qbr::test
