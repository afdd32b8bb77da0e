/*
 * Keeps the icons from QVIconReader in a map by iconID. A successful loadFromBigfile replaces the
 * whole content, and loadFromLocal calls it just while the map is empty.
 */
#include "game/world/npc/QVNPCIconManager.h"

#include "game/world/npc/QVIconReader.h"
#include "platform/engine/base/Log.h"

QVNPCIconManager* QVNPCIconManager::instance() {
    static QVNPCIconManager manager;
    return &manager;
}

bool QVNPCIconManager::loadFromLocal(const std::string& resourceName) {
    return !m_icons.empty() || loadFromBigfile(resourceName);
}

bool QVNPCIconManager::loadFromBigfile(const std::string& resourceName) {
    const std::vector<QVNPCIcon> icons = QVIconReader::readFromFile(resourceName);
    if (icons.empty()) {
        engine::log("[Error]NPCIconManager::localFromLocal, result is empty");
        return false;
    }
    m_icons.clear();
    // When two records share an id, the first one stays.
    for (const QVNPCIcon& icon : icons) m_icons.try_emplace(icon.iconID, icon);
    return true;
}

const QVNPCIcon* QVNPCIconManager::getNPCIcon(int iconId) const {
    const auto found = m_icons.find(iconId);
    // The pointer leads into the map, so it's valid only until clear() or the next successful
    // loadFromBigfile.
    return found == m_icons.end() ? nullptr : &found->second;
}
