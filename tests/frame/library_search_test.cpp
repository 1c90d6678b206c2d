#include "frame/library_search.h"

#include <gtest/gtest.h>

#include "frame/bound_function.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

TEST(library_search, family_beside_the_module_and_runtimes_in_their_folders) {
  struct {
    const char *name, *folder;
    std::vector<std::string> paths;
  } cases[] = {
      {"qbr_core.1.so", "/opt/qbr/", {"/opt/qbr/qbr_core.1.so"}},
      {"qbr_core.1.so", "/", {"/qbr_core.1.so"}},
      {"QBR_core.1.so", "/opt/qbr/", {}},
      {"qwf12.dll", "/opt/qbr/", {"/opt/qbr/../qwf/vc14/qwf12.dll", "/opt/qbr/qwf12.dll"}},
      {"qwf12.dll.2", "/opt/qbr/", {"/opt/qbr/../qwf/vc14/qwf12.dll.2", "/opt/qbr/qwf12.dll.2"}},
      {"libwqrt5md.dll", "/opt/qbr/", {"/opt/qbr/../compiler/libwqrt5md.dll", "/opt/qbr/libwqrt5md.dll"}},
      {"libm.so.6", "/opt/qbr/", {}},
      {"qbr_core.1.so", "", {}},  // folder unknown: left to the system's search
  };
  for (const auto& c : cases) EXPECT_EQ(library_paths(c.name, c.folder), c.paths) << c.name << " in " << c.folder;
}

TEST(library_search, finds_the_core_library_beside_this_program) {
  std::string failure;
  void* core = load_library(core_module, &failure);
  ASSERT_TRUE(core);
  EXPECT_TRUE(find_function(core, "qbr_serv_allocate"));
  EXPECT_FALSE(find_function(core, "qbr_serv_nothing"));
  EXPECT_EQ(failure, "");
  EXPECT_FALSE(load_library("qbr_missing.1.so", &failure));
  EXPECT_NE(failure.find("qbr_missing.1.so"), std::string::npos);
}

TEST(library_search, programs_end_with_a_message_about_what_is_missing) {
  library none("qbr_missing.1.so"), refused(core_module, [](void*) -> const char* { return "it is too old"; }),
      core(core_module);
  const std::string module = core_module;
  for (auto& [from, message] : {std::pair{&none, std::string("qbr: cannot use qbr_missing.1.so: ")},
                                {&refused, "qbr: cannot use " + module + ": it is too old"},
                                {&core, "qbr: " + module + " has no function qbr_serv_nothing"}}) {
    testing::internal::CaptureStderr();
    const auto result = in_forked_process([from = from] { return from->find("qbr_serv_nothing") != nullptr; });
    const std::string said = testing::internal::GetCapturedStderr();
    if (!result) return;
    EXPECT_EQ(*result, -1);
    EXPECT_TRUE(said.starts_with(message)) << said;
  }
}

}  // namespace
}  // namespace qbr::test
