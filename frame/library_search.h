// Where the other libraries of the family are found: not by the system's search, but beside this module.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "frame/modules.h"

namespace qbr {

// Full paths to try, in order. `module_folder` ends with a separator. Empty for a library that is not of the family:
// the system's own search finds it. Only how the name begins counts, in exactly this case.
std::vector<std::string> library_paths(std::string_view name, std::string_view module_folder);

// The folder of the module that this code is part of, with its separator; empty when it cannot be had.
std::string module_folder();

// Loads a library, or finds it when it is loaded already. Null when there is none: `failure`, if any, then says why.
void* load_library(const char* name, std::string* failure = nullptr);

// The address of an exported function; null when the library does not have it. Without a library, of the program.
void* find_function(void* library, const char* name);

// Tells the user why.
[[noreturn]] void end_process(const std::string& reason);

}  // namespace qbr
