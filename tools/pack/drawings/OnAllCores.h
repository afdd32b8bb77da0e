#pragma once

#include <cstddef>
#include <functional>

namespace drawings {

/// Does `work` once for every number below `count`, on all cores. When it throws for several numbers, the
/// error of the smallest one is thrown on, so that the same texts always give the same message.
void onAllCores(size_t count, const std::function<void(size_t)>& work);

}  // namespace drawings
