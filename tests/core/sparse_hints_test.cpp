/*
 * Checks by name that the core module exports four hint functions, such as
 * qbr_sparse_set_sm_hint_i4.
 */
#include <gtest/gtest.h>

#include "frame/modules.h"
#include "tests/support/system.h"

namespace qbr::test {
namespace {

TEST(public_sparse, still_has_the_hints_of_earlier_headers) {
  const auto names = exported_functions(core_module);
  for (std::string hint : {"symgs", "lu_smoother", "sm", "qr"})
    EXPECT_TRUE(names.contains("qbr_sparse_set_" + hint + "_hint_i4")) << hint;
}

}  // namespace
}  // namespace qbr::test
