// The built module exports exactly what frame/exports.def lists.
#include <elf.h>
#include <gtest/gtest.h>

#include <fstream>
#include <iterator>
#include <set>
#include <string>
#include <vector>

#include "frame/library_search.h"

namespace qbr::test {
namespace {

std::set<std::string> listed() {
  std::set<std::string> names;
  std::ifstream list("frame/exports.def");
  for (std::string line; std::getline(list, line);)
    if (line.starts_with("  ")) names.insert(line.substr(2));
  return names;
}

std::set<std::string> exported() {
  std::ifstream file(module_folder() + "qbr_avx2.1.so", std::ios::binary);
  std::string bytes{std::istreambuf_iterator<char>(file), {}};
  std::set<std::string> names;
  if (bytes.size() < sizeof(Elf32_Ehdr)) return names;
  auto* header = reinterpret_cast<const Elf32_Ehdr*>(bytes.data());
  auto* sections = reinterpret_cast<const Elf32_Shdr*>(bytes.data() + header->e_shoff);
  for (int i = 0; i < header->e_shnum; ++i) {
    if (sections[i].sh_type != SHT_DYNSYM) continue;
    auto* symbols = reinterpret_cast<const Elf32_Sym*>(bytes.data() + sections[i].sh_offset);
    const char* text = bytes.data() + sections[sections[i].sh_link].sh_offset;
    for (unsigned s = 0; s < sections[i].sh_size / sizeof(Elf32_Sym); ++s)
      if (symbols[s].st_shndx != SHN_UNDEF && symbols[s].st_size && ELF32_ST_TYPE(symbols[s].st_info) == STT_FUNC)
        names.insert(text + symbols[s].st_name);
  }
  return names;
}

TEST(exports, module_and_list_agree) {
  std::set<std::string> list = listed(), module = exported();
  EXPECT_TRUE(module.count("dll_cpu_version"));
  for (const std::string& name : list) EXPECT_TRUE(module.count(name)) << name << " is listed but not exported";
  for (const std::string& name : module)
    EXPECT_TRUE(list.count(name)) << name << " is exported but not listed: run make exports";
}

TEST(exports, answers_of_the_frame) {
  void* module = load_library("qbr_avx2.1.so");
  ASSERT_TRUE(module);
  auto call = [&](const char* name) { return reinterpret_cast<int (*)()>(find_function(module, name))(); };
  EXPECT_EQ(call("dll_cpu_version"), 7);
  EXPECT_EQ(call("qbr_sparse_d_csr_ctd_sv_ker_i4_avx2"), 0);
}

// Calls a function with its stack so many bytes below a multiple of 16.
void call_with_stack(int below, void* function, const std::vector<const void*>& arguments) {
  auto from = arguments.data();
  int count = int(arguments.size()), room = (4 * count + 15) / 16 * 16 + below;
  asm volatile(
      "mov %%esp, %%ebx\n and $-16, %%esp\n sub %3, %%esp\n"
      "mov %%esp, %%edi\n rep movsl\n call *%0\n mov %%ebx, %%esp"
      : "+a"(function), "+S"(from), "+c"(count), "+d"(room)
      :
      : "ebx", "edi", "memory", "cc", "xmm0", "xmm1", "xmm2", "xmm3", "xmm4", "xmm5", "xmm6", "xmm7");
}

TEST(exports, stacks_of_old_programs) {
  void* multiply = find_function(load_library("qbr_avx2.1.so"), "qbr_blas_avx2_sgbmv");
  ASSERT_TRUE(multiply);
  const int n = 13, beside = 0, step = 1;
  const float one = 1;
  const std::vector<float> a(n, 2), x(n, 3);
  for (int below : {0, 4, 8, 12}) {
    std::vector<float> y(n, 4);
    call_with_stack(below, multiply,
                    {"T", &n, &n, &beside, &beside, &one, a.data(), &step, x.data(), &step, &one, y.data(), &step});
    EXPECT_EQ(y, std::vector<float>(n, 10)) << below;
  }
}

}  // namespace
}  // namespace qbr::test
