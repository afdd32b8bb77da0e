#pragma once

#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVTeam;

/// The teams on the map.
class TeamManager {
public:
    static TeamManager* instance();

    void addTeam(TAVTeam* team);
    TAVTeam* getTeam(int32_t id);
    void removeTeam(int32_t id);
    void setTeamByList(const std::vector<engine::Ref<TAVTeam>>& teams);
};
