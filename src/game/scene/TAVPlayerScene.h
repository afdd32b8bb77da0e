#pragma once

#include "game/scene/TAVBaseScene.h"

/// The own player: state, bag, skills, forge.
class TAVPlayerScene : public TAVBaseScene {
public:
    void backToPreviousScene() override {}

    void refreshBag();
    void refreshForge(int page);  ///< 0 improve, 1 gems, 2 make.
    void refreshSkill();
    void refreshWindowTitle();
    void playPetEggAni();

    bool isUsingPetEgg = false;  ///< The item that is being used is an egg.
};
