#include "game/world/TeamManager.h"

#include "engine/util/NotBuilt.h"

TeamManager* TeamManager::instance() {
    static TeamManager manager;
    return &manager;
}

void TeamManager::addTeam(TAVTeam* /*team*/) {
    notBuilt("TeamManager::addTeam");
}

TAVTeam* TeamManager::getTeam(int32_t /*id*/) {
    notBuilt("TeamManager::getTeam");
    return nullptr;
}

void TeamManager::removeTeam(int32_t /*id*/) {
    notBuilt("TeamManager::removeTeam");
}

void TeamManager::setTeamByList(const std::vector<engine::Ref<TAVTeam>>& /*teams*/) {
    notBuilt("TeamManager::setTeamByList");
}
