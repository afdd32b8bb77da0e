#pragma once

#include <cstdint>

#include "game/data/TAVAction.h"

/// Asks the server for the way to another map.
class TAVJumpMapAction : public TAVAction {
public:
    enum Kind { OverLand = 0, IntoTheDungeon = 1, OutOfTheDungeon = 2 };

    TAVJumpMapAction(int kind, int32_t mapID, int16_t gx, int16_t gy);
    void execute() override;

private:
    int m_kind;
    int32_t m_mapID;
    int16_t m_gx;
    int16_t m_gy;
};
