#pragma once

#include <cstdint>

#include "game/view/pet/TAVPetView.h"
#include "game/view/scene/WindowScene.h"

/// The window of the pets. Its views post actions when the player wants something for a pet. This scene sends
/// the requests.
class TAVPetScene : public WindowScene<TAVPetView> {
public:
    TAVPetScene() : WindowScene(SYNCS_STEPS) {}

    void backToPreviousScene() override {}
    void onEnter() override;
    void actionDidExecute(TAVAction* action) override;

    void addPetPopupView(int32_t petID);  ///< Opens a page with everything about the pet, over the window.

    // These only pass the call on to the open views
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
