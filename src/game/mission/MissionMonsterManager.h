#pragma once

#include <cstdint>
#include <string>

/// The monsters and helpers that mission texts name.
class MissionMonsterManager {
public:
    static MissionMonsterManager* instance();

    std::string getMonsterName(int32_t id);  ///< "NULL" when the id is unknown.
};
