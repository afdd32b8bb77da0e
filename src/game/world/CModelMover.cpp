#include "game/world/CModelMover.h"

#include "engine/util/NotBuilt.h"

CModelMover::CModelMover(CModel* /*model*/) {}

bool CModelMover::initMove(int /*gx*/, int /*gy*/) {
    notBuilt("CModelMover::initMove");
    return false;
}

void CModelMover::cancelMove(bool /*standStill*/) {
    notBuilt("CModelMover::cancelMove");
}

void CModelMover::endStep() {
    notBuilt("CModelMover::endStep");
}

void CModelMover::setSpeed(float /*pixelsPerFrame*/) {
    notBuilt("CModelMover::setSpeed");
}

void CModelMover::changeDirection(int /*direction*/) {
    notBuilt("CModelMover::changeDirection");
}

engine::Point CModelMover::getMovePixels(int /*direction*/) const {
    notBuilt("CModelMover::getMovePixels");
    return {};
}

void CModelMover::moveUpdate(float /*seconds*/) {
    notBuilt("CModelMover::moveUpdate");
}

void CModelMover::resetModelQueue(bool /*toPlace*/) {
    notBuilt("CModelMover::resetModelQueue");
}

int CModelMover::cancelModelQueueMove(bool /*standStill*/) {
    notBuilt("CModelMover::cancelModelQueueMove");
    return 0;
}

void CModelMover::handleModelQueueMove() {
    notBuilt("CModelMover::handleModelQueueMove");
}

void CModelMover::updateFollowerMoveList(const std::vector<int>& /*steps*/, CModel* /*follower*/,
                                         int /*place*/) {
    notBuilt("CModelMover::updateFollowerMoveList");
}

void CModelMover::cancelFollowing(bool /*standStill*/) {
    notBuilt("CModelMover::cancelFollowing");
}

void CModelMover::printMove() const {
    notBuilt("CModelMover::printMove");
}

void CModelMover::updateMovePositionByFrame(int /*direction*/) {
    notBuilt("CModelMover::updateMovePositionByFrame");
}
