#pragma once

#include <filesystem>
#include <vector>

#include "tools/pack/sounds/Synthesizer.h"

namespace pack {

/// The same samples always give the same bytes: an update needn't carry them again.
void writeM4a(const std::filesystem::path& file, const std::vector<Sample>& samples);

}  // namespace pack
