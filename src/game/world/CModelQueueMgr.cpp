#include "game/world/CModelQueueMgr.h"

#include "engine/util/NotBuilt.h"

CModelQueueMgr* CModelQueueMgr::instance() {
    static CModelQueueMgr manager;
    return &manager;
}

void CModelQueueMgr::resetModelQueueByTeam(TAVTeam* /*team*/) {
    notBuilt("CModelQueueMgr::resetModelQueueByTeam");
}

void CModelQueueMgr::removeModelQueueByLeaderID(int32_t /*id*/) {
    notBuilt("CModelQueueMgr::removeModelQueueByLeaderID");
}

CModelQueue* CModelQueueMgr::getModelQueueByModel(CModel* /*model*/) {
    notBuilt("CModelQueueMgr::getModelQueueByModel");
    return nullptr;
}
