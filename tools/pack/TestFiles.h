#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"

namespace pack {

/// Writes into the package's folder "test" what developer scenes and self-checks read and nobody writes by
/// hand: copies of packed files, and small archives and differences.
///
/// Takes a folder in which `res` is packed and `package` holds what is copied as it is. What the world hasn't
/// got has no copy.
void writeTestFiles(const Resources& resources, const std::filesystem::path& world);

}  // namespace pack
