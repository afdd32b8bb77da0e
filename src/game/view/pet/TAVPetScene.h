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

    // The server has answered
    void refreshSkill() { refreshPetList(); }
    void refreshRemovePet() { refreshPetList(); }
    void refreshPetList();
    void refreshPetBattleSetting();
    void refreshEvolution(int32_t petID);
    void refreshPetEvolution(int32_t petID);  ///< Only the popup and the pet's page.
    void refreshPetPopupView();
    void refreshUseItem();  ///< Something of the bag was used on a pet.
    void refreshPetWiKi();
};
