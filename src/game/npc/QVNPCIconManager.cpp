/*
 * Hands out one shared manager, built on the first call of instance; both lookups report to
 * notBuilt and give false or null.
 */
#include "game/npc/QVNPCIconManager.h"

#include "engine/util/NotBuilt.h"

QVNPCIconManager* QVNPCIconManager::instance() {
    static QVNPCIconManager manager;
    return &manager;
}

bool QVNPCIconManager::loadFromLocal(const std::string& /*resourceName*/) {
    notBuilt("QVNPCIconManager::loadFromLocal");
    return false;
}

// Null for any iconId, so callers must check before they read the icon.
const QVNPCIcon* QVNPCIconManager::getNPCIcon(int /*iconId*/) {
    notBuilt("QVNPCIconManager::getNPCIcon");
    return nullptr;
}
