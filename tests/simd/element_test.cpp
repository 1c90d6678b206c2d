/*
 * Checks how one letter is read as a view, a triangle and a unit diagonal: small letters count
 * like capitals, X means view c, and letters foreign to a question still get an answer, so "n"
 * gives the lower triangle.
 */
#include "simd/element.h"

#include <gtest/gtest.h>

namespace qbr::test {
namespace {

TEST(letters, every_other_one_has_a_meaning) {
  struct {
    const char* letter;
    view v;
    triangle t;
    bool unit;
  } cases[] = {{"N", view::n, triangle::lower, false}, {"n", view::n, triangle::lower, false},
               {"t", view::t, triangle::lower, true},  {"C", view::c, triangle::lower, true},
               {"X", view::c, triangle::lower, true},  {"u", view::c, triangle::upper, true}};
  for (auto& c : cases) {
    EXPECT_EQ(view_of(c.letter), c.v) << c.letter;
    EXPECT_EQ(triangle_of(c.letter), c.t) << c.letter;
    EXPECT_EQ(is_unit(c.letter), c.unit) << c.letter;
  }
}

}  // namespace
}  // namespace qbr::test
