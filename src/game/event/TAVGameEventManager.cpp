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
    return nullptr;
}

void TAVGameEventManager::completeEvent(QVGameEvent* /*event*/) {
    notBuilt("TAVGameEventManager::completeEvent");
}
