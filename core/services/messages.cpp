/*
 * Turns the number of a message into one line of text. message_format splits the numbers into
 * ranges, each with its table of paragraphs; find picks the paragraph and line_of the line in it,
 * filling in the names of what the message is about. For programs that count from 1,
 * counted_from_1 then rewrites the indices in the finished line. The result is still a format: the
 * caller adds the values, so the conversions in a line must agree with what is passed for its
 * number. The tables are constant and lines are returned by value, so threads share nothing that
 * changes.
 */
#include "core/services/messages.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>

namespace qbr {
namespace {

// A paragraph's lines have the numbers from `first` on, by which kernels put their messages together: see
// pde/poisson/messages.cpp and pde/trig/messages.cpp. @ stands for `subject`, # for `place`.
struct paragraph {
  // Tables are sorted by this number, as find relies on it. Callers know the numbers, so a
  // paragraph can grow only as far as the next one's first number.
  int first;
  // Lines are separated by \n, and the last one ends with the text. A percent sign starts a
  // conversion: %s takes a text, also for counts, and %g a double.
  const char* lines;
  const char* subject = "";
  const char* place = "";
};

// Five lines: the paragraph for x starts at 13 and has the numbers 13 to 17, and that for y starts
// at 18. A sixth line could not be reached, as 18 already finds the next paragraph.
constexpr char size[] =
    "The number of intervals along @ is %s.\n"
    "It must be positive:\n"
    "change it where the problem is initialised,\n"
    "and initialise it again.\n"
    "The library keeps it in #.";
constexpr char span[] =
    "The problem reaches over %g along @.\n"
    "Its upper end must lie above its lower end:\n"
    "change them where the problem is initialised,\n"
    "and initialise it again.\n"
    "The library keeps the distance in #.";
constexpr char side[] =
    "The kind of the @ is %s.\n"
    "It must be 0 for given values, 1 for given slopes or 2 for a periodic direction:\n"
    "use the letters D, N and P where the problem is initialised.\n"
    "The library keeps it in #.";
constexpr char lone_period[] =
    "Only one of the sides across @ is periodic: their kinds are %s and %s.\n"
    "Both sides of a periodic direction are the same line or plane,\n"
    "so both need the letter P,\n"
    "or neither of them:\n"
    "change them where the problem is initialised,\n"
    "and initialise it again.";
// Here @ is no name but the upper limit, 15 or 63.
constexpr char flags[] =
    "The element # is %s.\n"
    "It must lie between 0 and @.\n"
    "The library never changes it:\n"
    "set it to 0.";
// Here @ is the whole first line, so that paragraphs with different complaints share the second
// one.
constexpr char transform[] =
    "@\n"
    "The type of the transform is %s.";
constexpr char state[] =
    "The problem is in no state for this step.\n"
    "Steps run in the order init, commit, solve, free;\n"
    "after a failure start with init.";
constexpr char step[] =
    "The step of the grid along @ is %g.\n"
    "It must be positive:\n"
    "commit the problem from its initialised state.";

// Those of Poisson problems.
constexpr paragraph problems[] = {
    {10, "Poisson and Helmholtz problems"},
    {11, "Error:"},
    {12, "Warning:"},
    {13, size, "x", "words[12]"},
    {18, size, "y", "words[13]"},
    {23, size, "the first angle", "words[12]"},
    {28, size, "the second angle", "words[13]"},
    {33, size, "z", "words[14]"},
    {38, "The number of intervals along x is %s.\nThe transform along x\ncannot have this length:\nchange it."},
    {42, "The number of intervals along the first angle is %s.\nAll round the sphere\nit must be even:\nchange it."},
    {46, "The number of intervals along the first angle is %s.\nIts transform\ncannot have this length:\nchange it."},
    {50, "The number of intervals along y is %s.\nThe transform along y\ncannot have this length:\nchange it."},
    {54, span, "x", "reals[0]"},
    {59, span, "y", "reals[1]"},
    {64, span, "the first angle", "reals[0]"},
    {69, span, "the second angle", "reals[1]"},
    {74, span, "z", "reals[2]"},
    {79, flags, "15", "words[5]"},
    {83, flags, "63", "words[5]"},
    {87, side, "lower x side", "words[6]"},
    {91, side, "upper x side", "words[7]"},
    {95, side, "lower y side", "words[8]"},
    {99, side, "upper y side", "words[9]"},
    {103, "The switch for warnings is %s.\nOn a sphere it must be 0 or 1.\nIt stands in words[2]:\nchange it."},
    {107, side, "lower z side", "words[10]"},
    {111, side, "upper z side", "words[11]"},
    {115,
     "The elements words[5] to words[9] are %s, %s, %s, %s and %s.\nThese sides don't fit together:\nchange them."},
    {118,
     "The elements words[5] to words[11] are %s, %s, %s, %s, %s, %s and %s.\nOnly one z side is periodic:\n"
     "give the letter P to both or neither."},
    {121, state},
    {124, state},
    {127, "There is no solver for these sides (words[5] is %s).\nSomething changed them after the commit."},
    {129, transform, "The transform along the first direction could not be initialised."},
    {131, transform, "The transform along the second direction could not be initialised."},
    {133, transform, "The transform along the first direction could not be set up."},
    {135, transform, "The transform along the second direction could not be set up."},
    {137, transform, "The first transform of a periodic direction could not be initialised."},
    {139,
     "The second transform of a periodic direction could not be initialised.\nIt has half the direction's length."},
    {141, transform, "The first transform of a periodic direction could not be set up: is the direction too short?"},
    {143, "The second transform of a periodic direction could not be set up.\nIt has half the direction's length."},
    {145, transform, "The grid could not be transformed: has the problem been committed?"},
    {148,
     "The grid could not be transformed.\nThe types of the transforms are %s and %s.\nHas the problem been committed, "
     "and is there enough memory?"},
    {151, transform, "The transform could not be released."},
    {153, "The transforms could not be released.\nTheir types are %s and %s.\nWere they set up?"},
    {156, "The tridiagonal systems could not be solved.\nIs there enough memory?"},
    {158, "The boundary values could not be taken in.\nCommit the problem again."},
    {160, "The solution could not be completed.\nCommit the problem again."},
    {162, step, "the last direction"},
    {165, "The right side could not be scaled.\nCommit the problem again."},
    {167, "The problem has no unique solution: the one whose mean is 0 was taken.\nThe solver goes on."},
    {169, "The layout in words[15] to words[26] has changed since the commit.\nThe solver goes by the new one."},
    {173, "Check its result: there may be no unique one."},
    {174, transform, "The first transform could not be released."},
    {176, "The second transform could not be released.\nThe problem has two of them.\nWas it set up?"},
    {179, "The eigenvalues along the first angle could not be computed.\nIs its step 0?"},
    {181, "The boundary values could not be taken in.\nCommit the problem again."},
    {183, "The solution could not be completed.\nCommit the problem again."},
    {185, step, "the second angle"},
    {188, "The right side could not be scaled.\nCommit the problem again."},
    {190, "The problem has no unique solution.\nThe one whose mean is 0 was taken."},
    {192, "The layout has changed since the commit.\nThe solver goes by the new one."},
    {194, "The coefficient q is negative: %g.\nThere may be no unique solution,\nor one with a large error."},
    {197,
     "Something was reported that has no text.\nThe message's number is unknown:\nkernels and core library\n"
     "may come from different releases."},
    {201, "The log file QBR_Poisson_Library_Log.txt cannot be opened."},
    {202, "A report is lost."},
    {1184, lone_period, "x"},
    {1190, lone_period, "y"},
    {1196, lone_period, "z"},
};
// Shares number 167 with a line that takes no value, while this one needs a double. message_format
// takes it when `values` is not 0.
constexpr paragraph negative_q{167, "The coefficient q is negative: %g."};

// Each line is a format of its own: the first takes a text, the second a double and the third
// nothing.
constexpr char boundary_value[] =
    "The value @ is %s,\n"
    "above the tolerance of %g.\n"
    "Transforms of this type take it for 0.";

// Those of one transform, counted from the start of its block.
constexpr paragraph transforms[] = {
    {0, "The state in words[6] is %s, not 0.\nInitialise the transform again."},
    {2, "The length in words[0] is %s.\nIt must be at least 2."},
    {4,
     "The type in words[5] is %s.\nTypes 0 and 1 are sines and cosines between whole steps,\n"
     "2 and 3 cosines and sines between whole and half steps,\n4 and 5 those between half steps."},
    {8, "The tables hold a sine that is 0.\nOnly commit may write them.\nInitialise the transform again."},
    {11,
     "The transform has not run.\nThe state in words[6] is %s, not 0:\nan earlier step has failed or left a warning."
     "\nSet it to 0 to go on after a warning."},
    {15, "The result is not scaled.\nThe length in words[0] is %s.\nIt must not change after the commit."},
    {18,
     "The tolerance in reals[0] is %g.\nIt must not be negative.\nBoundary values up to it\ncount as 0.\nIt is now "
     "%g."},
    {23, boundary_value, "f[0]"},
    {26, boundary_value, "f[n]"},
    {29, boundary_value, "f[n]"},
    {32, "The number of threads in words[9] is %s.\nIt must not be negative.\nIt is now %s."},
    {35, boundary_value, "f[0]"},
    {38, "The real line below the transform reports: %s."},
};
// The last paragraph above starts at 38 and has one line, so a block has 39 numbers. Four blocks
// lie one after another from 410 to 565, and 449 is the first line of the second. A longer table
// needs a larger block, which moves the numbers of all blocks after the first.
constexpr int transform_block = 39, first_transform_block = 410;

// For numbers below 10 and from 396 to 409. Those between paragraphs, such as 5 or 400, give an
// empty line, because line_of runs out of lines.
constexpr paragraph others[] = {
    {0, "qbr:"},
    {396, "Trigonometric transforms"},
    {397, "Error:"},
    {398, "Warning:"},
    {407, "Something was reported that has no text."},
    {408, "The log file %s cannot be opened."},
    {409, "A report is lost."},
};

// `number` counts the lines of the paragraph from 0.
short_line line_of(const paragraph& p, int number) {
  const char* from = p.lines;
  // Each round goes behind one more line break. When there is none left, the paragraph has no such
  // line and the result is empty.
  for (; number > 0; --number) {
    from = std::strchr(from, '\n');
    if (!from) return {};
    ++from;
  }
  short_line line;
  // Replacements are copied as they are: an @ or # in them stays, and a percent sign would become
  // part of the format.
  for (; *from && *from != '\n'; ++from)
    if (*from == '@') line += p.subject;
    else if (*from == '#') line += p.place;
    else line += *from;
  return line;
}

template <size_t N>
short_line find(const paragraph (&paragraphs)[N], int id) {
  const paragraph* best = nullptr;
  for (const paragraph& p : paragraphs)
    if (p.first <= id) best = &p;
  return best ? line_of(*best, id - best->first) : short_line{};
}

// words[12] becomes words(13).
short_line counted_from_1(const short_line& line) {
  short_line result;
  for (const char* c = line; *c; ++c) {
    char* end = nullptr;
    // Without digits strtol leaves `end` at its start, so f[n] stays as it is, while f[0] becomes
    // f(1). Where there is no bracket, `end` stays null.
    const long element = *c == '[' ? std::strtol(c + 1, &end, 10) : 0;
    if (end && end != c + 1 && *end == ']') {
      char number[16];
      std::snprintf(number, sizeof number, "(%ld)", element + 1);
      result += number;
      // `end` is at the closing bracket, and the loop's own step goes past it.
      c = end;
    } else {
      result += *c;
    }
  }
  return result;
}

}  // namespace

// Each text exists twice, for programs that count elements from 0 and from 1.
short_line message_format(int id, int values) {
  // 1202 to 1219 repeat 1184 to 1201. The ranges are tested from the top down, so each test relies
  // on those before it.
  if (id >= 1202) return counted_from_1(find(problems, id - 18));
  if (id >= 1184) return find(problems, id);
  if (id >= first_transform_block) {
    const int block = (id - first_transform_block) / transform_block;
    const short_line line = find(transforms, (id - first_transform_block) % transform_block);
    // Numbers from 566 to 1183 belong to no block and give an empty line.
    return block > 3 ? short_line{} : block % 2 ? line : counted_from_1(line);
  }
  if (id < 10 || id > 395) return find(others, id);
  const bool from_1 = id > 202;
  // 203 to 395 repeat 10 to 202 for counting from 1: 220 becomes 27, and its words[12] becomes
  // words(13).
  if (from_1) id -= 193;
  // Compared after the subtraction, so that 360 has both meanings, too.
  const short_line line = id == 167 && values ? line_of(negative_q, 0) : find(problems, id);
  return from_1 ? counted_from_1(line) : line;
}

}  // namespace qbr
