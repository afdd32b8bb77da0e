/*
 * Keeps the names of mission monsters by id. They are read from a block that starts with a count,
 * followed by an id and a name for each record.
 */
#include "game/world/mission/MissionMonsterManager.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"

MissionMonsterManager* MissionMonsterManager::instance() {
    static MissionMonsterManager manager;
    return &manager;
}

MissionMonster* MissionMonsterManager::getMissionMonster(int32_t id) const {
    const auto found = m_monsters.find(id);
    return found == m_monsters.end() ? nullptr : found->second.get();
}

std::string MissionMonsterManager::getMonsterName(int32_t id) const {
    const MissionMonster* monster = getMissionMonster(id);
    return monster ? monster->getName() : "NULL";
}

void MissionMonsterManager::loadFromFile(const std::string& path) {
    // An unreadable file leaves the table as it was.
    if (const auto in = QVResourceReader::instance()->readBlock(path)) readFromBlock(*in);
}

void MissionMonsterManager::readFromBlock(QVDataBlock& in) {
    constexpr int32_t kShortestRecord = 6;
    // Stops at the end of the data even when the count promises more records.
    for (int32_t left = in.readInt(); left > 0 && in.available() >= kShortestRecord; --left) {
        auto monster = engine::adopt(new MissionMonster);
        monster->setID(in.readInt());
        monster->setName(in.readUTF8wL());
        // A repeated id replaces the earlier monster, and loading another file adds to the table.
        m_monsters[monster->getID()] = monster;
    }
}
