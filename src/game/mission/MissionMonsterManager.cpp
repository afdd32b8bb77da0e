/*
 * Gives out the shared instance, whose name lookup answers with the text "NULL" for any id.
 */
#include "game/mission/MissionMonsterManager.h"

#include "engine/util/NotBuilt.h"

MissionMonsterManager* MissionMonsterManager::instance() {
    static MissionMonsterManager manager;
    return &manager;
}

std::string MissionMonsterManager::getMonsterName(int32_t /*id*/) {
    notBuilt("MissionMonsterManager::getMonsterName");
    return "NULL";
}
