/*
 * Provides the one shared mission manager, created on the first call of instance(). The other
 * methods each pass their own name to notBuilt, and those with a result then return a fixed value,
 * except that getNPCName builds its text from the id. No method changes any state.
 */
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
    // Callers must check for null before they read the mission.
    return nullptr;
}

bool TAVMissionManager::isMissionVisible(int32_t /*id*/, int /*npcId*/) {
    notBuilt("TAVMissionManager::isMissionVisible");
    return false;
}

bool TAVMissionManager::checkCondition(int32_t /*missionId*/, int8_t /*flags*/) {
    notBuilt("TAVMissionManager::checkCondition");
    return false;
}

std::string TAVMissionManager::getNPCName(int32_t npcId) {
    notBuilt("TAVMissionManager::getNPCName");
    // The id becomes part of the text, so NPC 12 gives "N_12" and two NPCs can still be told
    // apart.
    return engine::formatted("N_%d", npcId);
}

int32_t TAVMissionManager::getPlayerMissionStatus(int32_t /*id*/) {
    notBuilt("TAVMissionManager::getPlayerMissionStatus");
    // A caller that compares this with 4 takes the mission as not open.
    return -1;
}

// The pointer is neither stored nor deleted here, so the mission remains the caller's.
void TAVMissionManager::acceptMission(TAVPlayerMission* /*mission*/) {
    notBuilt("TAVMissionManager::acceptMission");
}

void TAVMissionManager::removeMission(int32_t /*id*/) {
    notBuilt("TAVMissionManager::removeMission");
}

void TAVMissionManager::resetMission(int32_t /*id*/) {
    notBuilt("TAVMissionManager::resetMission");
}

void TAVMissionManager::setNextMission(int32_t /*id*/) {
    notBuilt("TAVMissionManager::setNextMission");
}

void TAVMissionManager::addMissionTarget(int32_t /*id*/, int /*target*/, int32_t /*change*/) {
    notBuilt("TAVMissionManager::addMissionTarget");
}

void TAVMissionManager::setMissionTarget(int32_t /*id*/, int /*target*/, int32_t /*value*/) {
    notBuilt("TAVMissionManager::setMissionTarget");
}

std::string TAVMissionManager::getMissionTargetName(TAVMissionTarget* /*target*/, bool /*withMap*/) {
    notBuilt("TAVMissionManager::getMissionTargetName");
    // This is an empty string, so a caller can append or measure it without a check.
    return {};
}

void TAVMissionManager::setActivePlayer(CPlayer* /*player*/) {
    notBuilt("TAVMissionManager::setActivePlayer");
}

void TAVMissionManager::clearActivePlayer() {
    notBuilt("TAVMissionManager::clearActivePlayer");
}

void TAVMissionManager::updateAllMissionSchedule() {
    notBuilt("TAVMissionManager::updateAllMissionSchedule");
}
