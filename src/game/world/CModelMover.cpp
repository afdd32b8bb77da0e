#include "game/world/CModelMover.h"

#include "engine/util/NotBuilt.h"

void CModelMover::initMove(int /*gx*/, int /*gy*/) {
    notBuilt("CModelMover::initMove");
}

void CModelMover::cancelMove() {
    notBuilt("CModelMover::cancelMove");
}

void CModelMover::resetModelQueue(bool /*toPlace*/) {
    notBuilt("CModelMover::resetModelQueue");
}
