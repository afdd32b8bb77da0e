#pragma once

#include <map>
#include <set>
#include <string>
#include <vector>

#include "tools/pack/References.h"

namespace pack {

/// A place on a map where a story takes the player.
struct Arrival {
    int npc;  ///< The NPC whose story it is.
    int map;
    SourceLine::Pair cell;
    SourceLine where;         ///< In the sources.
    bool isEntrance = false;  ///< Of a dungeon: players also walk there from other maps.
};

/// Where stories lead.
struct Outcomes {
    std::vector<Arrival> arrivals;
    std::map<int, std::set<int>> fights;  ///< Groups of monsters, by the NPC whose story it is.
};

/// Somebody whom the player meets.
struct Person {
    int npc;
    std::string name;
    int look;  ///< From looks.txt: people with such a look also have a portrait.
};

/// Reads what happens when the player meets this person: the lines run from top to bottom, and what is
/// indented below a line belongs to it.
///
///     say TEXT                      the person speaks, with a portrait or as the figure on the map
///       reply TEXT                  the only answer, in place of a tap
///     player says TEXT
///     narrate TEXT                  on a dark screen
///     choose PROMPT                 the player takes one of the options and missions inside
///       option TEXT
///         ...
///     first                         only the first one inside whose conditions are met
///       when CONDITIONS
///         ...
///       otherwise
///         ...
///     fight GROUP                   a battle with this group of monsters, from groups.txt
///       won                         "won" and "lost" may be left out, both together
///         ...
///       lost
///         ...
///     mission N                     offers it, later reminds the player of it, and in the end rewards it
///     travel to MAP at X,Y          21000 at 0,0 leads out of a guild's hall, to where the player came from
///     go on                         to the next level of the dungeon, or out of it after the last one
///     shop N
///     dungeon N                     opens its entrance
///     end
///
/// The last six end the story, and so does a fight without "won" and "lost". The line "needs CONDITIONS"
/// below any of these lets it happen only then.
///
/// After a fight, the game hides the NPC for 40 to 50 seconds, except with the group 1010. So an NPC who
/// fights may not also have a mission, a shop or a way for the player.
std::string readEvents(const Person& person, const std::vector<SourceBlock>& story, References& references,
                       Outcomes& outcomes);

/// The kind of reference for NPCs whose story has the line "mission N".
References::Kind storyWithMission(int mission);

}  // namespace pack
