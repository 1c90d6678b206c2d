// The built module exports exactly what frame/exports.def lists and the headers declare.
#include <gtest/gtest.h>

#include <algorithm>
#include <cctype>
#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <vector>

#include "blas/gemm/blocked/drivers.h"
#include "tests/support/exports.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

std::set<std::string> listed() {
  std::set<std::string> names;
  std::ifstream list("frame/exports.def");
  for (std::string line; std::getline(list, line);)
    if (line.starts_with("  ")) names.insert(line.substr(2));
  return names;
}

TEST(exports, module_and_list_agree) {
  std::set<std::string> list = listed(), module = exported_functions(kernel_module);
  EXPECT_TRUE(module.count("dll_cpu_version"));
  for (const std::string& name : list) EXPECT_TRUE(module.count(name)) << name << " is listed but not exported";
  for (const std::string& name : module)
    EXPECT_TRUE(list.count(name)) << name << " is exported but not listed: run make exports";
}

TEST(exports, headers_declare_each_once) {
  std::map<std::string, int> declarations;
  for (const auto& header : std::filesystem::directory_iterator("include/qbr/kernels")) {
    std::ifstream file(header.path());
    const std::string text(std::istreambuf_iterator<char>(file), {});
    const std::regex declared("QBR_CALL (\\w+)\\(");
    for (std::sregex_iterator found(text.begin(), text.end(), declared), end; found != end; ++found)
      ++declarations[(*found)[1]];
  }
  for (const std::string& name : listed()) {
    EXPECT_EQ(declarations[name], 1) << name << ": run make headers";
    declarations.erase(name);
  }
  for (const auto& [name, count] : declarations) ADD_FAILURE() << name << " is declared but not exported";
}

// A public routine finds its kernel by name at its first call, and a kernel the core library's functions.
TEST(exports, each_module_finds_what_it_calls_by_name) {
  const std::set<std::string> kernels = exported_functions(kernel_module), core = exported_functions(core_module);
  for (const char* module : {kernel_module, core_module}) {
    std::ifstream file(module_folder() + module, std::ios::binary);
    const std::string bytes(std::istreambuf_iterator<char>(file), {});
    auto in_name = [](char c) { return std::isalnum(static_cast<unsigned char>(c)) || c == '_'; };
    for (size_t at = 0, end; (at = bytes.find("qbr_", at)) != bytes.npos; at = end) {
      end = std::find_if_not(bytes.begin() + at, bytes.end(), in_name) - bytes.begin();
      const std::string name = bytes.substr(at, end - at);
      if (in_name(bytes[at - 1]) || name == "qbr_" || end == bytes.size() || bytes[end]) continue;
      EXPECT_TRUE(kernels.count(name) || core.count(name)) << name << ", which " << module << " calls";
    }
  }
}

TEST(exports, answers_of_the_frame) {
  EXPECT_EQ(find_kernel<int()>("dll_cpu_version")(), 7);
  EXPECT_EQ(find_kernel<int()>("qbr_sparse_d_csr_ctd_sv_ker_i4_avx2")(), 0);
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

TEST(exports, products_made_for_old_programs) {
  const int n = 2;
  const complex<double> one{1, 0}, a[4]{{2, 0}}, b[4]{{3, 0}};
  void* create = reinterpret_cast<void*>(find_kernel<void()>("qbr_blas_avx2_qbr_jit_create_zgemm"));
  for (int below : {0, 4, 8, 12}) {
    void* object = nullptr;
    complex<double> c[4]{};
    call_with_stack(below, create, {&object, "N", "N", &n, &n, &n, &one, &n, &n, &one, &n});
    call_with_stack(below, find_kernel<void*(void*)>("qbr_blas_avx2_qbr_jit_get_zgemm_ptr")(object), {object, a, b, c});
    EXPECT_EQ(c[0].re, 6) << below;
    find_kernel<int(void*)>("qbr_blas_avx2_qbr_jit_destroy")(object);
  }
}

TEST(exports, stacks_of_old_programs) {
  void* multiply = reinterpret_cast<void*>(find_kernel<void()>("qbr_blas_avx2_sgbmv"));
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

TEST(exports, routines_of_records_on_such_stacks) {
  const double three = 3;
  for (int below : {0, 4, 8, 12}) {
    double x = 2;
    auto op = gemm::describe_operation(gemm::op_trmm, {"L", "U", "N", "N"}, 1.0, 1.0);
    auto a = gemm::describe_triangular_matrix(triangle::upper, view::n, false, 1, &three, 1);
    auto b = gemm::describe_matrix(nullptr, 1, 1, &x, 1);
    auto info = gemm::initialize_kernel_info(op, a, b);
    call_with_stack(below, reinterpret_cast<void*>(info.driver), {&op, &a, &b, nullptr, nullptr, &info});
    EXPECT_EQ(x, 6) << below;
  }
}

}  // namespace
}  // namespace qbr::test
