#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"

namespace pack {

/// Takes in the texts that the game reads as they stand, once they have been found in order: its constants
/// and its tables of sounds.
void addTextFiles(const std::filesystem::path& sources, Resources& resources);

/// Refuses layouts that aren't XML. What is in them is for the engine to judge.
void checkLayouts(const std::filesystem::path& folder);

}  // namespace pack
