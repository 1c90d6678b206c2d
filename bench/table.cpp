/*
 * Sorts measurements and prints them as aligned lines, with earlier times beside them where there
 * are some. The map of earlier seconds decides the layout: if it is empty, lines are grouped by
 * header with a blank line before each group, otherwise they form one list by speed-up.
 */
#include "bench/table.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

namespace qbr::bench {

namespace {

// Keeps about three digits: 4.567 becomes 4.57, 45.67 becomes 45.7 and 456.7 becomes 457.
std::string number(double x) {
  char text[20];
  std::snprintf(text, sizeof text, "%.*f", x < 10 ? 2 : x < 100 ? 1 : 0, x);
  return text;
}
// Goes down a unit until the number reaches 1: 0.00025 s becomes 0.25 ms, then 250 us. What is
// still smaller ends in ns.
std::string time_text(double seconds) {
  for (const char* unit : {" s ", " ms", " us"}) {
    if (seconds >= 1) return number(seconds) + unit;
    seconds *= 1000;
  }
  return number(seconds) + " ns";
}

}  // namespace

void print_table(std::vector<result> list, const std::map<std::string, double>& before) {
  // 0 stands for a name without an earlier time. Such lines sort to the front and get no speed-up
  // printed.
  auto speed_up = [&](const result& r) {
    const auto old = before.find(r.name);
    return old == before.end() ? 0 : old->second / r.seconds;
  };
  std::stable_sort(list.begin(), list.end(), [&](const result& a, const result& b) {
    if (!before.empty()) return speed_up(a) < speed_up(b);
    return header_of(a.name) != header_of(b.name) ? header_of(a.name) < header_of(b.name) : a.share > b.share;
  });
  size_t width = 0;
  for (const result& r : list) width = std::max(width, r.name.size());
  const bool shares = std::any_of(list.begin(), list.end(), [](const result& r) { return r.share > 0; });
  std::printf("%*s        time      rate              %s%s\n", int(width), "", shares ? "of peak" : "       ",
              before.empty() ? "" : "      before  speed-up\n");
  std::string header;
  for (const result& r : list) {
    if (before.empty() && header_of(r.name) != header) std::printf("\n"), header = header_of(r.name);
    const std::string rate = r.rate > 0 ? number(r.rate) : "";
    std::printf("%-*s  %10s  %8s %s", int(width), r.name.c_str(), time_text(r.seconds).c_str(), rate.c_str(), r.unit);
    // Unit and share fill 20 places together, so later columns line up: after "Gflop/s" 13 remain,
    // 11 for the number and 2 for the percent sign with its space.
    const int rest = 20 - int(std::strlen(r.unit));
    if (r.share > 0) std::printf("%*.0f %%", rest - 2, 100 * r.share);
    if (const double change = speed_up(r); change > 0)
      std::printf("%*s  %10s  %8.2f", r.share > 0 ? 0 : rest, "", time_text(change * r.seconds).c_str(), change);
    std::printf("\n");
  }
}

}  // namespace qbr::bench
