#pragma once

#include <filesystem>
#include <map>

#include "tools/pack/BigFiles.h"
#include "tools/pack/Events.h"

namespace pack {

/// What the maps must know of the NPCs who stand on them.
struct Npcs {
    /// The NPCs whose story starts without a tap, each with how many cells it wanders to each side.
    std::map<int, SourceLine::Pair> meetingWhoComesNear;
    Outcomes outcomes;
};

/// Reads everybody whom the player can meet, and what happens then.
///
///     npc 101 白胡子村长
///       look 3                      from looks.txt, or from 10001 on a figure of its own
///       wanders 2x1                 two cells to the left and right, one up and down; otherwise stands still
///       meets whoever comes near    the story starts when a player comes near; otherwise when he taps
///       is a way out                a way to another map; in a dungeon it shows when the level is done
///       is a guard                  of a dungeon: gone once it's beaten, and when the level is done
///       greets TEXT
///       whispers TEXT               up to twice
///       shown while mission 3 new, open, done, completed      any of these four; up to twice
///       story
///         ...                       Events.h has the language
Npcs addNpcs(const std::filesystem::path& npcs, References& references, Resources& resources);

/// Reads how people are dressed: "look 3 man 村长 1=10002 3=30001" has the number of the look, the sex, a
/// label, and the pieces that the figure wears, by place. Other places stay as they are.
void addLooks(const std::filesystem::path& looks, References& references, Resources& resources);

}  // namespace pack
