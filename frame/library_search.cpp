#include "frame/library_search.h"

namespace qbr {

std::vector<std::string> library_paths(std::string_view name, std::string_view module_folder) {
  if (module_folder.empty()) return {};
  auto beside = [&](std::string_view folder) { return std::string(module_folder).append(folder).append(name); };
  if (name.starts_with("qbr_")) return {beside("")};
  // What other core libraries share their work with. This one has threads of its own.
  if (name.starts_with("qwf12.dll")) return {beside("../qwf/vc14/"), beside("")};
  if (name.starts_with("libwqrt5md.dll")) return {beside("../compiler/"), beside("")};
  return {};
}

}  // namespace qbr
