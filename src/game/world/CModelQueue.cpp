#include "game/world/CModelQueue.h"

#include "engine/util/NotBuilt.h"
#include "game/world/CModel.h"

CModelQueue::CModelQueue() = default;

CModelQueue::~CModelQueue() = default;

void CModelQueue::addModel(CModel* /*model*/) {
    notBuilt("CModelQueue::addModel");
}

void CModelQueue::removeModel(CModel* /*model*/) {
    notBuilt("CModelQueue::removeModel");
}

void CModelQueue::setLeader(CModel* /*model*/) {
    notBuilt("CModelQueue::setLeader");
}

void CModelQueue::resetModelList() {
    notBuilt("CModelQueue::resetModelList");
}

int64_t CModelQueue::getLeaderModelID() const {
    notBuilt("CModelQueue::getLeaderModelID");
    return 0;
}

CModel* CModelQueue::getModel(int64_t /*id*/) const {
    notBuilt("CModelQueue::getModel");
    return nullptr;
}

CModel* CModelQueue::getModelByOrder(int /*place*/) const {
    notBuilt("CModelQueue::getModelByOrder");
    return nullptr;
}

bool CModelQueue::containsModel(CModel* /*model*/) const {
    notBuilt("CModelQueue::containsModel");
    return false;
}

void CModelQueue::cancelAllModelMoveList(bool /*standStill*/) {
    notBuilt("CModelQueue::cancelAllModelMoveList");
}

void CModelQueue::resetAllModelPosition() {
    notBuilt("CModelQueue::resetAllModelPosition");
}

void CModelQueue::resetAllModelPotionTo(int /*gx*/, int /*gy*/) {
    notBuilt("CModelQueue::resetAllModelPotionTo");
}

std::string CModelQueue::toString() const {
    notBuilt("CModelQueue::toString");
    return {};
}
