// Files that tests write.
#pragma once

#include <filesystem>
#include <random>
#include <string>

namespace qbr::test {

// A name that no other test takes: many run at once.
inline std::string temporary_file() {
  return (std::filesystem::temp_directory_path() / ("qbr_" + std::to_string(std::random_device{}()))).string();
}

}  // namespace qbr::test
