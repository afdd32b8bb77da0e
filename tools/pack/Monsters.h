#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "tools/pack/BigFiles.h"
#include "tools/pack/References.h"

namespace pack {

/// Somebody whom players fight. The client only knows the number and the name, for the texts of missions.
struct Monster {
    /// What it does at times, in place of a plain blow.
    struct Habit {
        enum Kind { UsesSkill, Defends, Eats, RunsAway };
        Kind kind;
        int skill;   ///< Only of `UsesSkill`.
        int chance;  ///< In percent, whenever it could.
    };
    struct Gift {
        int item;
        int chance;  ///< In percent.
    };

    int id = 0;
    std::string name;
    int figure = 0;
    int level = 1;
    int calling = 0;  ///< One of the players' jobs: each is strong against another one. 0: none.
    bool isMagic = false;
    int pet = 0;  ///< The pet that it becomes when it's caught; 0: nobody can catch it.

    // In percent of what is usual at its level
    int hitPoints = 100;
    int speed = 100;
    int attack = 100;
    int defence = 100;
    // In percent of all blows
    int dodge = 2;
    int heavyBlows = 3;

    std::vector<std::string> words;
    std::vector<Habit> habits;
    std::vector<Gift> gifts;
};

/// Monsters who fight together, one wave after the other.
struct MonsterGroup {
    struct Member {
        int monster;
        int place;
        int level;  ///< 0: the monster's own.
    };

    int id = 0;
    bool letsCatch = false;  ///< Every net catches.
    std::vector<std::vector<Member>> waves{1};
};

/// Reads the monsters.
///
///     monster 2 抱着面包的松鼠
///       figure 10102               what it looks like; the numbers are those of the NPCs' looks
///       level 3                    1 unless given
///       calling hunter             it is strong against one calling, and weak against another one
///       magic                      its plain blows are magic
///       hit points 120             in percent of what is usual at its level, like speed, attack and defence
///       dodges 15                  in percent of the blows against it; 2 unless given
///       hits hard 10               in percent of its own blows; 3 unless given
///       pet 4                      becomes this one when it's caught
///       says 不给！                at times; seven characters fit into the bubble
///       uses skill 1701 at 30      in percent of its turns, when the skill has rested
///       defends at 10
///       eats at 20                 when it has lost more than half of its hit points
///       runs away at 25            also when it has lost more than half of its hit points
///       leaves 4001 at 30          an item, in percent of the times when it's beaten
std::map<int, Monster> readMonsters(const std::filesystem::path& monsters, References& references);

/// Reads the groups of monsters. A story names them: "fight 3".
///
///     group 3
///       monster 3 at 5             places 1, 3, 5, 7 and 9 are in front, 0, 2, 4, 6 and 8 behind them
///       next wave                  the monsters below this line come when all above are beaten
///       monster 3 at 4 level 16    with this level in place of its own
///       lets itself be caught      every net catches
std::map<int, MonsterGroup> readGroups(const std::filesystem::path& groups, References& references);

/// Checks the monsters and the groups, and adds the monsters' names: the game knows nothing else of them.
void addMonsters(const std::filesystem::path& sources, References& references, Resources& resources);

}  // namespace pack
