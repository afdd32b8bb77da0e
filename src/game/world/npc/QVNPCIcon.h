#pragma once

#include <string>

#include "game/data/player/QVIcon.h"

/// How an NPC looks who wears what players wear.
struct QVNPCIcon : QVIcon {
    int32_t iconID = 0;
    std::string label;
};
