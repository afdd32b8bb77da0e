#pragma once

#include <string>
#include <vector>

#include "game/data/social/TAVTeam.h"
#include "platform/engine/base/Ref.h"

/// A team of these players. Their names are their ids, and the first one leads.
inline engine::Ref<TAVTeam> teamOf(int32_t id, const std::vector<int32_t>& players) {
    auto team = engine::adopt(new TAVTeam);
    team->id = id;
    for (const int32_t player : players) {
        auto member = engine::adopt(new TAVMember);
        member->playerId = player;
        member->name = std::to_string(player);
        member->leader = player == players.front();
        team->members.push_back(member);
    }
    return team;
}
