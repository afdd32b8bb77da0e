#pragma once

#include "game/net/TAVControl.h"

/// An NPC disappears from this map. In a territory one may also appear.
class TAVControlMapNPC : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t { Hide = 0, ShowInTerritory = 1, HideInTerritory = 2 };

    int16_t m_index = 0;  ///< Of the NPC on the map.
    uint8_t op = 0;
    int32_t value = 0;  ///< The NPC's id.
};
