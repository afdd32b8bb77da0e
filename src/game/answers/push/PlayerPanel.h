#pragma once

#include "game/view/scene/RunningScene.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/TAVWorldView.h"

/// Level, VIP and face over the map show what the player is now.
inline void updatePlayerPanel() {
    auto* scene = runningScene<TAVWorldScene>();
    TAVWorldView* view = scene ? scene->getWorldView() : nullptr;
    if (view && view->getPanelNewWorld()) view->getPanelNewWorld()->updatePlayerInfo();
}
