#pragma once

#include <functional>
#include <string>
#include <vector>

#include "services/Records.h"
#include "services/Reply.h"
#include "services/World.h"

namespace services {

/// Players who go together: what the leader does, all of them do. A team has at least two members.
struct Team {
    static constexpr size_t kMostMembers = 5;

    int32_t id = 0;
    int32_t leader = 0;
    std::vector<int32_t> members = {};  ///< With the leader, in the order in which they came.

    bool isFull() const { return members.size() >= kMostMembers; }
};

/// Whether the player is in a team that somebody else leads.
bool follows(const Player& player);
inline constexpr const char* kFollowsTheLeader = "你正跟着队长，不能自己走开。";

/// The players who do what this one does: himself first, then all who follow him.
Party partyOf(Player& player, World& world);

/// Tells which player can't come along, and why: "栗子还太小，去不了那里。" Empty when all can. `obstacle`
/// returns the reason for one player, without his name: "还太小，去不了那里。", or an empty text.
std::string obstacleOf(const Party& party, const std::function<std::string(const Player&)>& obstacle);

// Changes of teams. The clients of everybody on the map hear of them, and the members read a line.

/// Adds the player to the member's team. A member without a team founds one and leads it.
void joinTeam(Player& player, Player& member, World& world);
/// When the leader leaves, the next member leads. The player reads `words`, unless it was his own request.
void leaveTeam(Player& player, World& world, const std::string& words = "你离开了队伍。");
void appointLeader(const Player& player, World& world);
void dissolveTeam(Player& player, World& world);
void leaveAbsentBehind(World& world);  ///< Players without a connection for a minute leave their teams.

/// The others in the player's team, if he has one, read his name and what he has done: "回来啦！"
void tellTeamMates(const Player& player, const std::string& deed, World& world);

ByteWriter teamRecord(const Team& team, World& world);
/// The teams of everybody on the player's map, his own first.
std::vector<const Team*> teamsOnMap(const Player& player, World& world);

}  // namespace services
