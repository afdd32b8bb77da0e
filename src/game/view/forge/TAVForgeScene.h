#pragma once

#include "game/view/forge/TAVForgeView.h"
#include "game/view/scene/WindowScene.h"

/// The blacksmith's window.
class TAVForgeScene : public WindowScene<TAVForgeView> {
public:
    TAVForgeScene() : WindowScene(SYNCS_STEPS) {}

    // Pass the call to the window
    void refreshImprove();
    void refreshGem();
    void refreshMake();
};
