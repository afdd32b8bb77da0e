#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// A map, as the world map shows it.
class MapArea : public engine::Object {
public:
    std::string toString() const;

    int32_t mapID = 0;
    std::string mapName;
    int16_t areaID = 0;  ///< The region that it lies in.
    std::string areaName;
    int16_t gx = 0;  ///< The cell where a traveller arrives.
    int16_t gy = 0;
    int16_t reqLevel = 0;  ///< The level that a player needs to travel there.
    bool isEnable = false;
};
