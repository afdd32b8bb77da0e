#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// Where the player should go next: to whom, on which map, and for what.
class TargetData : public engine::Object {
public:
    enum Kind : int8_t { InDungeon = 0, ToStart = 1, ToTarget = 2, ToHandIn = 3 };

    int32_t mapID = 0;
    int32_t missionID = 0;  ///< 0 in a dungeon.
    int32_t status = 0;     ///< A TAVMissionManager::MissionStatus.
    int32_t npcID = 0;
    std::string npcName;
    int8_t kind = InDungeon;
};
