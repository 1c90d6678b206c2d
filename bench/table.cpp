#include "bench/table.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

namespace qbr::bench {

namespace {

std::string number(double x) {
  char text[20];
  std::snprintf(text, sizeof text, "%.*f", x < 10 ? 2 : x < 100 ? 1 : 0, x);
  return text;
}
std::string time_text(double seconds) {
  for (const char* unit : {" s ", " ms", " us"}) {
    if (seconds >= 1) return number(seconds) + unit;
    seconds *= 1000;
  }
  return number(seconds) + " ns";
}

}  // namespace

void print_table(std::vector<result> list, const std::map<std::string, double>& before) {
  std::stable_sort(list.begin(), list.end(), [](const result& a, const result& b) {
    return header_of(a.name) != header_of(b.name) ? header_of(a.name) < header_of(b.name) : a.share > b.share;
  });
  size_t width = 0;
  for (const result& m : list) width = std::max(width, m.name.size());
  std::printf("%*s        time      rate              of peak%s\n", int(width), "",
              before.empty() ? "" : "      before  speed-up");
  std::string header;
  for (const result& m : list) {
    if (header_of(m.name) != header) std::printf("\n"), header = header_of(m.name);
    const std::string rate = m.rate > 0 ? number(m.rate) : "";
    std::printf("%-*s  %10s  %8s %s", int(width), m.name.c_str(), time_text(m.seconds).c_str(), rate.c_str(), m.unit);
    const int rest = 20 - int(std::strlen(m.unit));
    if (m.share > 0) std::printf("%*.0f %%", rest - 2, 100 * m.share);
    if (const auto old = before.find(m.name); old != before.end())
      std::printf("%*s  %10s  %8.2f", m.share > 0 ? 0 : rest, "", time_text(old->second).c_str(),
                  old->second / m.seconds);
    std::printf("\n");
  }
}

}  // namespace qbr::bench
