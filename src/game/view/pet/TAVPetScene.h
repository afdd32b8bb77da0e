#pragma once

#include <cstdint>

#include "game/view/pet/TAVPetView.h"
#include "game/view/scene/WindowScene.h"

/// The window of the pets. Its views post what the player wants done with a pet; the requests go from here.
class TAVPetScene : public WindowScene<TAVPetView> {
public:
    TAVPetScene() : WindowScene(SYNCS_STEPS) {}

    void backToPreviousScene() override {}
    void onEnter() override;
    void actionDidExecute(TAVAction* action) override;

    void addPetPopupView(int32_t petID);  ///< A page with all about the pet, over the window.

    // What open views do, for those who know only the scene
    void refreshPetList();
    void refreshSkill() { refreshPetList(); }
    void refreshRemovePet() { refreshPetList(); }
    void refreshPetPopupView() { refreshPetList(); }
    void refreshUseItem() { refreshPetList(); }
    void refreshEvolution(int32_t petID);
    void refreshPetEvolution(int32_t petID) { refreshEvolution(petID); }
    void refreshPetBattleSetting();
    void refreshPetWiKi();
};
