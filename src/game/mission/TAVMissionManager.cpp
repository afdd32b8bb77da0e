#include "game/mission/TAVMissionManager.h"

#include "engine/util/NotBuilt.h"
#include "platform/engine/base/Log.h"

TAVMissionManager* TAVMissionManager::instance() {
    static TAVMissionManager manager;
    return &manager;
}

void TAVMissionManager::init() {
    notBuilt("TAVMissionManager::init");
}

TAVMission* TAVMissionManager::getMission(int32_t /*id*/) {
    notBuilt("TAVMissionManager::getMission");
    return nullptr;
}

std::string TAVMissionManager::getNPCName(int32_t npcId) {
    notBuilt("TAVMissionManager::getNPCName");
    return engine::formatted("N_%d", npcId);
}

int32_t TAVMissionManager::getPlayerMissionStatus(int32_t /*id*/) {
    notBuilt("TAVMissionManager::getPlayerMissionStatus");
    return -1;
}
