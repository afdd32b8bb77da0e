#pragma once

#include <string>

#include "game/data/player/QVIcon.h"

/// The looks of an NPC who is drawn like a player, with the same clothes.
struct QVNPCIcon : QVIcon {
    int32_t iconID = 0;
    std::string label;
};
