#include "game/world/TAVPlayerMoveController.h"

#include "engine/util/NotBuilt.h"

TAVPlayerMoveController::TAVPlayerMoveController() = default;

TAVPlayerMoveController::~TAVPlayerMoveController() = default;

void TAVPlayerMoveController::onMove(float /*x*/, float /*y*/) {
    notBuilt("TAVPlayerMoveController::onMove");
}

void TAVPlayerMoveController::moveToModel(CModel* /*model*/) {
    notBuilt("TAVPlayerMoveController::moveToModel");
}

void TAVPlayerMoveController::moveToPosition(int /*gx*/, int /*gy*/) {
    notBuilt("TAVPlayerMoveController::moveToPosition");
}

void TAVPlayerMoveController::update(float /*seconds*/) {
    notBuilt("TAVPlayerMoveController::update");
}

void TAVPlayerMoveController::removeIndicator() {
    notBuilt("TAVPlayerMoveController::removeIndicator");
}
