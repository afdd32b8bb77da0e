#pragma once

#include "game/view/scene/OpenViews.h"
#include "game/view/world/PanelNewWorld.h"

/// Refreshes the player's level, VIP level and portrait, which are shown over the map.
inline void updatePlayerPanel() {
    for (auto* panel : openViews<PanelNewWorld>()) panel->updatePlayerInfo();
}
