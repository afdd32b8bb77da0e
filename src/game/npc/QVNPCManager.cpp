/*
 * Keeps one manager for the whole program, whose two lookups call notBuilt and answer false or
 * null.
 */
#include "game/npc/QVNPCManager.h"

#include "engine/util/NotBuilt.h"

QVNPCManager* QVNPCManager::instance() {
    static QVNPCManager manager;
    return &manager;
}

bool QVNPCManager::loadFromLocal(const std::string& /*resourceName*/) {
    notBuilt("QVNPCManager::loadFromLocal");
    return false;
}

// The answer is null whatever the npcId, so check it before use.
QVNPCData* QVNPCManager::getNPCData(int /*npcId*/) {
    notBuilt("QVNPCManager::getNPCData");
    return nullptr;
}
