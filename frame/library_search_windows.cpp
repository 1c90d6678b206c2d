#include <windows.h>

#include <cstdio>
#include <cstdlib>

#include "frame/library_search.h"

namespace qbr {

namespace {

// Texts are in UTF-8 here and in UTF-16 for the system, which alone has names for all folders.
std::wstring wide(const std::string& text) {
  std::wstring result(text.size(), 0);  // never longer
  result.resize(MultiByteToWideChar(CP_UTF8, 0, text.data(), int(text.size()), result.data(), int(result.size())));
  return result;
}
std::string narrow(const std::wstring& text) {
  std::string result(3 * text.size(), 0);
  result.resize(WideCharToMultiByte(CP_UTF8, 0, text.data(), int(text.size()), result.data(), int(result.size()),
                                    nullptr, nullptr));
  return result;
}

// It stays when the program lets it go: a thread may still be about to end, and each load would use up a bit more of
// what the system has for the compiler's runtime, until the process ends after a thousand.
const HMODULE this_module = [] {
  HMODULE module = nullptr;
  GetModuleHandleExW(GET_MODULE_HANDLE_EX_FLAG_FROM_ADDRESS | GET_MODULE_HANDLE_EX_FLAG_PIN,
                     reinterpret_cast<const wchar_t*>(&module_folder), &module);
  return module;
}();

std::string last_error() {
  wchar_t text[256];
  constexpr DWORD plain = FORMAT_MESSAGE_FROM_SYSTEM | FORMAT_MESSAGE_IGNORE_INSERTS | FORMAT_MESSAGE_MAX_WIDTH_MASK;
  const DWORD length = FormatMessageW(plain, nullptr, GetLastError(), 0, text, std::size(text), nullptr);
  return narrow(std::wstring(text, length ? length - 1 : 0));  // it ends with a space
}

}  // namespace

std::string module_folder() {
  std::wstring path(32768, 0);  // no path is longer
  path.resize(GetModuleFileNameW(this_module, path.data(), DWORD(path.size())));
  path.resize(path.rfind(L'\\') + 1);
  return narrow(path);
}

void* load_library(const char* name, std::string* failure) {
  auto paths = library_paths(name, module_folder());
  paths.push_back(name);
  for (const std::string& path : paths) {
    if (HMODULE library = LoadLibraryW(wide(path).c_str())) return library;
    if (failure) *failure += (failure->empty() ? "" : "; ") + path + ": " + last_error();
  }
  return nullptr;
}

void* find_function(void* library, const char* name) {
  const HMODULE module = library ? static_cast<HMODULE>(library) : GetModuleHandleW(nullptr);
  return reinterpret_cast<void*>(GetProcAddress(module, name));
}

void end_process(const std::string& reason) {
  const std::string text = "qbr: " + reason;
  if (!GetStdHandle(STD_ERROR_HANDLE)) FatalAppExitW(0, wide(text).c_str());  // a program without a console
  std::fprintf(stderr, "%s\n", text.c_str());
  std::abort();
}

}  // namespace qbr
