// What `make bench` prints.
#pragma once

#include <map>
#include <string>
#include <vector>

namespace qbr::bench {

struct result {
  std::string name;
  double seconds, rate;
  const char* unit;
  double share;  // of the peak, or 0
};

inline std::string header_of(const std::string& name) {
  return name.substr(0, name.find('/'));
}

// Each header by itself, the largest shares first. If there are seconds from before, they stand beside the others, and
// what lost most comes first.
void print_table(std::vector<result>, const std::map<std::string, double>& before);

}  // namespace qbr::bench
