/*
 * Serves the tests with Linux calls: page mappings, exported names read from the bytes of an ELF
 * file on disk, lookups in modules already loaded, and forked children.
 */
#include <dlfcn.h>
#include <elf.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fstream>
#include <iterator>

#include "frame/library_search.h"
#include "tests/support/system.h"

namespace qbr::test {

void* map_pages(size_t bytes) {
  void* pages = mmap(nullptr, bytes, PROT_READ | PROT_WRITE, MAP_PRIVATE | MAP_ANONYMOUS, -1, 0);
  // mmap reports failure as MAP_FAILED, which is not null, so it is turned into the null that
  // callers test for.
  return pages == MAP_FAILED ? nullptr : pages;
}
void protect_pages(void* first, size_t bytes, bool readable) {
  mprotect(first, bytes, readable ? PROT_READ : PROT_NONE);
}
void unmap_pages(void* first, size_t bytes) {
  munmap(first, bytes);
}

std::set<std::string> exported_functions(const char* module) {
  std::ifstream file(module_folder() + module, std::ios::binary);
  std::string bytes{std::istreambuf_iterator<char>(file), {}};
  std::set<std::string> names;
  if (bytes.size() < sizeof(Elf32_Ehdr)) return names;
  auto* header = reinterpret_cast<const Elf32_Ehdr*>(bytes.data());
  auto* sections = reinterpret_cast<const Elf32_Shdr*>(bytes.data() + header->e_shoff);
  for (int i = 0; i < header->e_shnum; ++i) {
    if (sections[i].sh_type != SHT_DYNSYM) continue;
    auto* symbols = reinterpret_cast<const Elf32_Sym*>(bytes.data() + sections[i].sh_offset);
    // sh_link of a symbol table is the index of its string section, into which st_name is an
    // offset.
    const char* text = bytes.data() + sections[sections[i].sh_link].sh_offset;
    for (unsigned s = 0; s < sections[i].sh_size / sizeof(Elf32_Sym); ++s)
      if (symbols[s].st_shndx != SHN_UNDEF && symbols[s].st_size && ELF32_ST_TYPE(symbols[s].st_info) == STT_FUNC)
        names.insert(text + symbols[s].st_name);
  }
  return names;
}

void* function_beside(void* other, const char* name) {
  Dl_info module;
  dladdr(other, &module);
  // RTLD_NOLOAD yields the module already in memory and loads nothing.
  return dlsym(dlopen(module.dli_fname, RTLD_NOW | RTLD_NOLOAD), name);
}

std::optional<int> in_forked_process(const std::function<int()>& f) {
  const pid_t child = fork();
  // _exit runs no exit handlers and flushes no buffers inherited from the parent, which would
  // print twice.
  if (child == 0) _exit(f());
  int status;
  const bool ended = waitpid(child, &status, 0) == child && WIFEXITED(status);
  // Just 8 bits of f's result arrive: 256 reads as 0.
  return ended ? WEXITSTATUS(status) : -1;
}

}  // namespace qbr::test
