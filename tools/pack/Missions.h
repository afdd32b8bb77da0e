#pragma once

#include <array>
#include <cstdint>
#include <filesystem>
#include <string>
#include <vector>

#include "tools/pack/BigFiles.h"
#include "tools/pack/Conditions.h"
#include "tools/pack/References.h"

namespace pack {

/// Something to do for the people of the world, and what they give for it.
struct Mission {
    enum class Completion { Accepted = 0, NeedsNoAcceptance = 1, AtOnce = 2 };

    struct Place {
        int npc = 0;
        int map = 0;
    };
    struct Target {
        enum Type { Collect = 1, Defeat = 2 };
        Type type;
        int id;  ///< Of the item or monster.
        int count;
        Place place;
    };
    struct Item {
        int id = 0;
        int count = 0;
    };

    int id = 0;
    bool isMain = false;
    int level = 1;
    int next = 0;
    bool repeats = false;
    bool isShared = false;
    Completion completion = Completion::Accepted;
    Place start;
    Place end;
    std::string name, story, tooEarly, accepted, open, done, hint;
    std::vector<Target> targets;
    int exp = 0, money2 = 0, money3 = 0;
    std::vector<Item> items;
    std::array<Item, 4> jobItems{};  ///< One for each job, the first for job 1.
    std::vector<int> pets;           ///< The pets that join the player.
    std::vector<int> formulas;       ///< What the player learns to make.
    Conditions conditions;
};

/// Reads the missions.
///
///     mission 3 丢失的风铃
///       main                            the main line, which has one mission at a time; otherwise a side one
///       level 2                         from this level on; 1 unless given
///       needs CONDITIONS                further conditions, as in Conditions.h
///       next 4                          the one that follows
///       starts at 101 on 1001           at this NPC on this map; the NPC's story must have "mission 3"
///       ends at 102 on 1002             the same for the NPC who gives the reward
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
///       gives 1 of 100000 to warriors   or to rangers, wizards, hunters: one line for each of them
///       brings pet 2                    it joins the player: a row of tbl_pet_model
///       teaches formula 100022          what the blacksmith can make from now on: a row of tbl_item_formula
///       repeats
///       shared                          with the team
///       needs no acceptance             can be handed in at once
///       completes at once               as soon as a story comes to it; no window or list shows it
std::vector<Mission> readMissions(const std::filesystem::path& missions, References& references);

void addMissions(const std::filesystem::path& missions, References& references, Resources& resources);

}  // namespace pack
