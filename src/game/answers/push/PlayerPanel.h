#pragma once

#include "game/view/scene/OpenViews.h"
#include "game/view/world/PanelNewWorld.h"

/// Level, VIP and face over the map show what the player is now.
inline void updatePlayerPanel() {
    for (auto* panel : openViews<PanelNewWorld>()) panel->updatePlayerInfo();
}
