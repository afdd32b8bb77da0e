#pragma once

#include <filesystem>
#include <string>
#include <vector>

#include "services/Commons.h"

namespace services {

struct World;

/// Somebody who lives in the valley without a client. Apart from that he is a player like all others: he only
/// belongs to no account. The file of the players keeps him, too.
struct Resident {
    int32_t id = 0;
    std::string name = {};
    int32_t job = 1;
    int32_t sex = 0;
    int32_t level = 1;
    std::vector<int32_t> pets = {};  ///< Their kinds; the first one walks along.
    int32_t guild = 0;
    int32_t guildTitle = 0;
    int32_t worldBossDamage = 0;  ///< Each day.
    std::string answer = {};      ///< What he writes back to everybody who sends him a letter.
};

struct Residents {
    std::vector<Resident> people;
    std::vector<Guild> guilds;  ///< The guilds of the residents, as they begin.

    std::string answerOf(int32_t id) const;  ///< See `Resident::answer`. Empty when he doesn't answer.
};

/// Reads the residents. Their order is that of the ladder, the best first.
///
///     guild 1 磨坊之友
///       level 3                  of all its buildings; 1 unless given
///       liveness 900
///       notice TEXT              what members read
///
///     resident 900001 阿澈
///       hunter                   or warrior, ranger, wizard
///       female                   or male, unless given
///       level 24
///       pet 40210001             up to five of these lines
///       leads guild 1            or: elder of guild 1, member of guild 1
///       damage 12000             to the world boss, each day
///       answers TEXT             when somebody writes to him
Residents readResidents(const std::filesystem::path& file);

/// Adds the residents who aren't in the world yet, behind all others on the ladder. A resident whose name a
/// player has taken stays away.
void settleResidents(World& world);

}  // namespace services
