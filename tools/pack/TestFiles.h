#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"

namespace pack {

/// Writes files for developer scenes and self-checks into the package's folder "test": copies of packed
/// files, small archives, and differences between files.
///
/// `world` must already have the packed `res`, and in `package` the files that are copied unchanged. Files
/// that this world doesn't have are left out.
void writeTestFiles(const Resources& resources, const std::filesystem::path& world);

}  // namespace pack
