#include "game/world/TAVPlayerCollisionHandler.h"

#include "engine/util/NotBuilt.h"

void TAVPlayerCollisionHandler::update() {
    notBuilt("TAVPlayerCollisionHandler::update");
}

CNPC* TAVPlayerCollisionHandler::getLastNPC() const {
    notBuilt("TAVPlayerCollisionHandler::getLastNPC");
    return nullptr;
}

void TAVPlayerCollisionHandler::setLastNPC(CNPC* /*npc*/) {
    notBuilt("TAVPlayerCollisionHandler::setLastNPC");
}

void TAVPlayerCollisionHandler::forgetLastTouched() {
    notBuilt("TAVPlayerCollisionHandler::forgetLastTouched");
}
