#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"
#include "tools/pack/Npcs.h"
#include "tools/pack/References.h"

namespace pack {

/// Reads all maps, and writes them and the table of them. Refuses a map
///
/// - when no way leads from its entry to one of its NPCs,
/// - when a story takes the player to a cell that isn't free, or near an NPC whose story starts by itself,
/// - when an NPC who attacks players comes near the entry or another NPC,
/// - when its entry or the entrance of one of its dungeons shares a column or a row with the entrance of a
///   dungeon on another map.
void addMaps(const std::filesystem::path& sources, const std::filesystem::path& pictures, const Npcs& npcs,
             References& references, Resources& resources);

}  // namespace pack
