#include "game/world/TeamManager.h"

#include "engine/util/NotBuilt.h"
#include "game/data/social/TAVTeam.h"

TeamManager* TeamManager::instance() {
    static auto* instance = new TeamManager;
    return instance;
}

TeamManager::TeamManager() = default;

TeamManager::~TeamManager() = default;

void TeamManager::addTeam(TAVTeam* /*team*/) {
    notBuilt("TeamManager::addTeam");
}

void TeamManager::setTeamByList(const std::vector<engine::Ref<TAVTeam>>& /*teams*/) {
    notBuilt("TeamManager::setTeamByList");
}

TAVTeam* TeamManager::getTeam(int32_t /*id*/) {
    notBuilt("TeamManager::getTeam");
    return nullptr;
}

void TeamManager::removeTeam(int32_t /*id*/) {
    notBuilt("TeamManager::removeTeam");
}

void TeamManager::cleanup() {
    notBuilt("TeamManager::cleanup");
}
