#include "core/services/large_pages.h"

namespace qbr {

void prefer_large_pages(void*, size_t) {}  // only few users may have them

}  // namespace qbr
