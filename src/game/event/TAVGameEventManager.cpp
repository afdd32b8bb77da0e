/*
 * Provides the one shared story manager, which is created on the first call of instance() and
 * lives until the program ends. The other methods each pass their own name to notBuilt and ignore
 * their arguments. Those with a result return null or false, which stand for no event, no NPC and
 * no running story.
 */
#include "game/event/TAVGameEventManager.h"

#include "engine/util/NotBuilt.h"

TAVGameEventManager* TAVGameEventManager::instance() {
    static TAVGameEventManager manager;
    return &manager;
}

void TAVGameEventManager::resetEventSystem() {
    notBuilt("TAVGameEventManager::resetEventSystem");
}

void TAVGameEventManager::notifyMissionRespone() {
    notBuilt("TAVGameEventManager::notifyMissionRespone");
}

QVGameEvent* TAVGameEventManager::getCurrentEvent() {
    notBuilt("TAVGameEventManager::getCurrentEvent");
    // Callers have to cope with null; onMCSelected does so through its dynamic_cast.
    return nullptr;
}

void TAVGameEventManager::completeEvent(QVGameEvent* /*event*/) {
    notBuilt("TAVGameEventManager::completeEvent");
}

void TAVGameEventManager::init() {
    notBuilt("TAVGameEventManager::init");
}

void TAVGameEventManager::clean() {
    notBuilt("TAVGameEventManager::clean");
}

void TAVGameEventManager::modelHasLeft(CModel* /*model*/) {
    notBuilt("TAVGameEventManager::modelHasLeft");
}

bool TAVGameEventManager::isEventStarted() {
    notBuilt("TAVGameEventManager::isEventStarted");
    // On false, StoryViewAction::execute returns before it looks for a scene.
    return false;
}

CNPC* TAVGameEventManager::getEventNPC() {
    notBuilt("TAVGameEventManager::getEventNPC");
    return nullptr;
}

void TAVGameEventManager::triggerEvent(CNPC* /*npc*/) {
    notBuilt("TAVGameEventManager::triggerEvent");
}

bool TAVGameEventManager::isWaitingForBattle() {
    notBuilt("TAVGameEventManager::isWaitingForBattle");
    return false;
}
