#pragma once

#include <cstddef>
#include <functional>

namespace drawings {

/// Does `work` for every number below `count`, each one once, on all cores. Of several faults that of the
/// smallest number is thrown, so that the same texts give the same message.
void onAllCores(size_t count, const std::function<void(size_t)>& work);

}  // namespace drawings
