#pragma once

#include <functional>
#include <string>
#include <vector>

#include "services/Records.h"
#include "services/Reply.h"
#include "services/World.h"

namespace services {

/// Players who go as one: what the leader does, all of them do. Nobody keeps a team of one.
struct Team {
    static constexpr size_t kMostMembers = 5;

    int32_t id = 0;
    int32_t leader = 0;
    std::vector<int32_t> members = {};  ///< With the leader, in the order in which they came.

    bool isFull() const { return members.size() >= kMostMembers; }
};

/// In a team that somebody else leads.
bool follows(const Player& player);
inline constexpr const char* kFollowsTheLeader = "你正跟着队长，不能自己走开。";

/// Who does what this player does: first itself, then all who follow it.
Party partyOf(Player& player, World& world);

/// Who can't come along and why: "栗子还太小，去不了那里。" Empty when all can. What is asked of each player
/// has no subject: "还太小，去不了那里。", or is empty.
std::string obstacleOf(const Party& party, const std::function<std::string(const Player&)>& obstacle);

// Changes of teams. Everybody on the map hears of them, and the members read them.

/// The member leads when it was alone until now.
void joinTeam(Player& player, Player& member, World& world);
/// A leader hands over first. The words are for the player, unless he has asked for it.
void leaveTeam(Player& player, World& world, const std::string& words = "你离开了队伍。");
void appointLeader(const Player& player, World& world);
void dissolveTeam(Player& player, World& world);
void leaveAbsentBehind(World& world);  ///< Who has been gone for a minute leaves the team.

/// The others in the player's team, if there is one, read his name and what he has done: "回来啦！"
void tellTeamMates(const Player& player, const std::string& deed, World& world);

ByteWriter teamRecord(const Team& team, World& world);
/// Those that somebody on the player's map belongs to, itself included.
std::vector<const Team*> teamsOnMap(const Player& player, World& world);

}  // namespace services
