#pragma once

#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/WindowScene.h"

/// The player's own window: stats, bag, skills.
class TAVPlayerScene : public WindowScene<TAVPlayerView> {
public:
    TAVPlayerScene() : WindowScene(SYNCS_STEPS) {}
    ~TAVPlayerScene() override;

    void backToPreviousScene() override {}
    void onEnter() override;

    // These only pass the call on to the window
    void refreshState();
    void refreshBag();
    void refreshForge(int work);  ///< A PanelForgeItemInfo::Kind.
    void refreshSkill();
    void refreshWindowTitle();
    void playPetEggAni();

    bool isUsingPetEgg = false;  ///< The item that is being used is an egg.
};
