#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"
#include "tools/pack/Npcs.h"
#include "tools/pack/References.h"

namespace pack {

/// Reads all maps and the table of them. All NPCs of a map must be within reach of its entry; where a story
/// takes the player must be free. Whose story starts by itself keeps away from there, and from others if it
/// wanders.
void addMaps(const std::filesystem::path& sources, const std::filesystem::path& pictures, const Npcs& npcs,
             References& references, Resources& resources);

}  // namespace pack
