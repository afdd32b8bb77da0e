#include "game/world/CModelQueueMgr.h"

#include "engine/util/NotBuilt.h"
#include "game/world/CModelQueue.h"

CModelQueueMgr* CModelQueueMgr::instance() {
    static auto* instance = new CModelQueueMgr;
    return instance;
}

CModelQueueMgr::CModelQueueMgr() = default;

CModelQueueMgr::~CModelQueueMgr() = default;

void CModelQueueMgr::addModelQueue(CModelQueue* /*queue*/) {
    notBuilt("CModelQueueMgr::addModelQueue");
}

void CModelQueueMgr::removeModelQueue(CModelQueue* /*queue*/) {
    notBuilt("CModelQueueMgr::removeModelQueue");
}

void CModelQueueMgr::removeModelQueueByLeaderID(int64_t /*id*/) {
    notBuilt("CModelQueueMgr::removeModelQueueByLeaderID");
}

void CModelQueueMgr::clean() {
    notBuilt("CModelQueueMgr::clean");
}

CModelQueue* CModelQueueMgr::getModelQueueByModel(CModel* /*model*/) {
    notBuilt("CModelQueueMgr::getModelQueueByModel");
    return nullptr;
}

CModelQueue* CModelQueueMgr::getModelQueueByLeader(CModel* /*model*/) {
    notBuilt("CModelQueueMgr::getModelQueueByLeader");
    return nullptr;
}

CModelQueue* CModelQueueMgr::getModelQueueByLeader(int64_t /*id*/) {
    notBuilt("CModelQueueMgr::getModelQueueByLeader");
    return nullptr;
}

CModelQueue* CModelQueueMgr::updateModelQueue(CModel* /*model*/) {
    notBuilt("CModelQueueMgr::updateModelQueue");
    return nullptr;
}

CModelQueue* CModelQueueMgr::createTeamModelQueue(CModel* /*leader*/) {
    notBuilt("CModelQueueMgr::createTeamModelQueue");
    return nullptr;
}

CModelQueue* CModelQueueMgr::createNPCModelQueue(CModel* /*model*/) {
    notBuilt("CModelQueueMgr::createNPCModelQueue");
    return nullptr;
}

void CModelQueueMgr::resetAllModelPositionAndMoveByLeader(int64_t /*id*/) {
    notBuilt("CModelQueueMgr::resetAllModelPositionAndMoveByLeader");
}

void CModelQueueMgr::resetAllModelQueueModel() {
    notBuilt("CModelQueueMgr::resetAllModelQueueModel");
}

void CModelQueueMgr::resetModelQueueByTeam(TAVTeam* /*team*/) {
    notBuilt("CModelQueueMgr::resetModelQueueByTeam");
}

std::string CModelQueueMgr::toString() const {
    notBuilt("CModelQueueMgr::toString");
    return {};
}
