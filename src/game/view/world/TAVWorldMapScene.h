#pragma once

#include "game/view/scene/WindowScene.h"
#include "game/view/world/PanelWorldMap.h"

/// The map of the world.
class TAVWorldMapScene : public WindowScene<PanelWorldMap> {
public:
    TAVWorldMapScene() : WindowScene(SYNCS_STEPS) { makeView(); }
};
