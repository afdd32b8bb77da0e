#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"

namespace pack {

/// Checks and adds the texts that the game reads unchanged: its constants and its tables of sounds.
void addTextFiles(const std::filesystem::path& sources, Resources& resources);

/// Refuses layouts that aren't XML. The engine checks the rest when it reads them.
void checkLayouts(const std::filesystem::path& folder);

}  // namespace pack
