#pragma once

#include <cstdint>
#include <map>
#include <string>

#include "game/world/mission/MissionMonster.h"
#include "platform/engine/base/Ref.h"

class QVDataBlock;

/// The monsters and helpers that mission texts name. Reads their file when the first name is asked for.
class MissionMonsterManager {
public:
    static MissionMonsterManager* instance();
    MissionMonsterManager() { loadFromLocal(); }

    MissionMonster* getMissionMonster(int32_t id) const;  ///< Or null.
    std::string getMonsterName(int32_t id) const;         ///< "NULL" when the id is unknown.

    void loadFromLocal() { loadFromFile("map/event/monster.dat"); }
    void loadFromFile(const std::string& path);
    void readFromBlock(QVDataBlock& in);  ///< When two have the same id, the later one counts.

private:
    std::map<int32_t, engine::Ref<MissionMonster>> m_monsters;
};
