/*
 * Keeps the NPC definitions in a map from id to counted reference. loadFromLocal fills it through
 * QVNPCReader, and clear() makes a new load possible.
 */
#include "game/world/npc/QVNPCManager.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCReader.h"

QVNPCManager* QVNPCManager::instance() {
    static QVNPCManager manager;
    return &manager;
}

QVNPCManager::~QVNPCManager() = default;

bool QVNPCManager::loadFromLocal(const std::string& resourceName) {
    if (!m_npcs.empty()) return true;
    if (const auto in = QVResourceReader::instance()->readBlock(resourceName)) {
        // The temporary vector lives until the loop ends, and by then the map holds its own Ref to
        // each NPC that it took.
        for (QVNPCData* npc : QVNPCReader(*in).readNPCList()) addNPCData(npc);
    }
    // Covers both a block that wasn't found and one without NPCs.
    if (m_npcs.empty())
        engine::log("[Error]QVNPCManager::loadFromLocal, no NPCs in %s", resourceName.c_str());
    return !m_npcs.empty();
}

QVNPCData* QVNPCManager::getNPCData(int npcId) const {
    const auto found = m_npcs.find(npcId);
    return found == m_npcs.end() ? nullptr : found->second.get();
}

void QVNPCManager::addNPCData(QVNPCData* npc) {
    m_npcs.try_emplace(npc->getNpcID(), npc);
}

void QVNPCManager::clear() {
    m_npcs.clear();
}
