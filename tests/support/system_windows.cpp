/*
 * Serves the tests with Windows calls, and reads exported names from the headers of a module
 * loaded into this process rather than from its file.
 */
#include "tests/support/system.h"

#include <windows.h>

#include "frame/library_search.h"

namespace qbr::test {

void* map_pages(size_t bytes) {
  return VirtualAlloc(nullptr, bytes, MEM_RESERVE | MEM_COMMIT, PAGE_READWRITE);
}
void protect_pages(void* first, size_t bytes, bool readable) {
  // VirtualProtect fails without a place for the old protection, though nothing reads it here.
  DWORD before;
  VirtualProtect(first, bytes, readable ? PAGE_READONLY : PAGE_NOACCESS, &before);
}
void unmap_pages(void* first, size_t) {
  // MEM_RELEASE requires a size of 0 and frees the whole reservation.
  VirtualFree(first, 0, MEM_RELEASE);
}

std::set<std::string> exported_functions(const char* module) {
  std::set<std::string> names;
  auto* image = static_cast<const char*>(load_library(module));  // a handle is where the module lies
  if (!image) return names;
  auto* start = reinterpret_cast<const IMAGE_DOS_HEADER*>(image);
  auto* header = reinterpret_cast<const IMAGE_NT_HEADERS*>(image + start->e_lfanew);
  auto* exports = reinterpret_cast<const IMAGE_EXPORT_DIRECTORY*>(
      image + header->OptionalHeader.DataDirectory[IMAGE_DIRECTORY_ENTRY_EXPORT].VirtualAddress);
  // Addresses in the headers are offsets from image; this one leads to a table of further offsets,
  // one for each name.
  auto* places = reinterpret_cast<const DWORD*>(image + exports->AddressOfNames);
  for (DWORD i = 0; i < exports->NumberOfNames; ++i) names.insert(image + places[i]);
  return names;
}

void* function_beside(void* other, const char* name) {
  HMODULE module = nullptr;
  // The reference count stays as it is, so no FreeLibrary is due.
  GetModuleHandleExW(GET_MODULE_HANDLE_EX_FLAG_FROM_ADDRESS | GET_MODULE_HANDLE_EX_FLAG_UNCHANGED_REFCOUNT,
                     static_cast<const wchar_t*>(other), &module);
  return find_function(module, name);
}

std::optional<int> in_forked_process(const std::function<int()>&) {
  return {};
}

}  // namespace qbr::test
