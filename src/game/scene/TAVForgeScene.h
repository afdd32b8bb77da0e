#pragma once

#include "game/scene/WindowScene.h"
#include "game/view/forge/TAVForgeView.h"

/// The blacksmith's window.
class TAVForgeScene : public WindowScene<TAVForgeView> {
public:
    TAVForgeScene() : WindowScene(SYNCS_STEPS) {}

    // The server has answered
    void refreshImprove();
    void refreshGem();
    void refreshMake();
};
