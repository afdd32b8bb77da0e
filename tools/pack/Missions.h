#pragma once

#include <filesystem>

#include "tools/pack/BigFiles.h"
#include "tools/pack/References.h"

namespace pack {

/// Reads the missions.
///
///     mission 3 丢失的风铃
///       main                            the main line, which has one mission at a time; otherwise a side one
///       level 2                         from this level on; 1 unless given
///       needs CONDITIONS                further conditions, as in Conditions.h
///       next 4                          the one that follows
///       starts at 101 on 1001           at this NPC on this map
///       ends at 102 on 1002
///       story TEXT                      what it is about, when it is offered
///       too early TEXT                  the level isn't reached
///       accepted TEXT
///       open TEXT                       something is left to do
///       done TEXT
///       hint TEXT                       where to go when all is done
///       collect 3 of 100001 at 104 on 1002    so many of an item
///       defeat 5 of 2 at 104 on 1002          so many monsters
///       exp 120
///       money2 5
///       money3 300
///       gives 2 of 100001               an item; up to four of these lines
///       repeats
///       shared                          with the team
///       needs no acceptance             can be handed in at once
void addMissions(const std::filesystem::path& missions, References& references, Resources& resources);

/// Reads the names of those whom missions speak of: "monster 2 偷铃铛的松鼠".
void addMonsters(const std::filesystem::path& monsters, References& references, Resources& resources);

}  // namespace pack
