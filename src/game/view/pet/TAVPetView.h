#pragma once

#include "game/view/pet/PetListener.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelNewPetBattleSetting;
class PanelPetList;
class PanelPetWiki;

/// The window of the pets, with three tabs: the player's pets, the pets that fight, and the encyclopaedia.
/// The encyclopaedia appears after a certain mission.
class TAVPetView : public TAVBasePopupView, public TAVTabViewListener, public PetListener {
public:
    static TAVPetView* createView();
    TAVPetView();

    PanelPetList* getPetList() const { return m_petList; }

    void refreshPetList();
    void refreshBattleSetting();
    void refreshPetWiKi();
    void onPetsChanged() override { refreshPetList(); }
    void onPetEvolved(int32_t petID) override;

    void onTabPressed(int index) override;
    void onClose() override;  ///< Back to the map.

private:
    engine::Ref<PanelPetList> m_petList;
    engine::Ref<PanelNewPetBattleSetting> m_battleSetting;
    engine::Ref<PanelPetWiki> m_wiki;
};
