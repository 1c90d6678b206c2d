#include <algorithm>
#include <cstring>

#include "tests/pde/captured_log.h"
#include "tests/pde/routines.h"

namespace qbr::test {
namespace {

TEST(poisson, messages_show_their_values) {
  constexpr struct {
    int code;
    bool from_0;
    int lines;
    const char* shows;
  } cases[] = {{0, true, 7, "is 12"},          {0, false, 7, "words(13)"}, {22, true, 5, "5, 6, 7, 8, 9, 10 and 11"},
               {3, true, 7, "0.25"},           {904, false, 5, "-3"},      {900, true, 4, "no unique"},
               {10020, false, 8, "10 and 11"}, {31, true, 5, "45 and 65"}, {33, true, 6, "no text"}};
  captured_log log("QBR_Poisson_Library_Log.txt");
  for (auto& c : cases) {
    int32_t numbers[125];
    for (int i = 0; i < 125; ++i) numbers[i] = i;
    pde::problem_words words;
    std::memcpy(&words, numbers, sizeof words);
    words.errors = words.warnings = -1;  // to the log
    const double reals[] = {0.25, 1, 2, -3};
    (c.from_0 ? qbr_pdepl_avx2_d_pl_print_diagnostics_c : qbr_pdepl_avx2_d_pl_print_diagnostics_f)(&c.code, &words,
                                                                                                   reals, "", 0);
    const std::string text = log.text();
    EXPECT_EQ(std::count(text.begin(), text.end(), '\n'), c.lines) << text;
    EXPECT_NE(text.find(c.shows), text.npos) << text;
  }
}

}  // namespace
}  // namespace qbr::test
