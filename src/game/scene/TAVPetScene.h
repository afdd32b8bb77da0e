/*
 * Offers one refresh call for each part of the pet window, so a caller can name just what has
 * changed; going back does nothing here.
 */
#pragma once

#include <cstdint>

#include "game/scene/TAVBaseScene.h"

/// The pets.
class TAVPetScene : public TAVBaseScene {
public:
    void backToPreviousScene() override {}

    void refreshSkill();
    void refreshRemovePet();
    void refreshPetList();
    void refreshPetBattleSetting();
    void refreshEvolution(int32_t petID);
    void refreshUseItem();
    void refreshPetWiKi();
};
