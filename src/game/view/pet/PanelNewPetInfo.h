#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetListener.h"
#include "game/view/popup/PanelConfirmListener.h"

class PanelPetInfoViewBig;
class PanelPetSkillInfo;

/// A page with everything about a pet, over the window of the pets.
class PanelNewPetInfo : public LayoutView<PanelNewPetInfo>, public PanelConfirmListener, public PetListener {
public:
    static constexpr const char* LAYOUT = "newPetInfoView";
    static const LayoutBindings<PanelNewPetInfo> s_bindings;
    static constexpr int TAG = 1007;

    void setData(TAVPet* pet);  ///< Null changes nothing.
    void refresView();          ///< Shows the current values, if the player still has the pet.
    void onPetsChanged() override { refresView(); }
    void close();  ///< The views below the page show again.

    void confrimOkPressed(PanelConfirm* dialog) override;  ///< Releases the pet. The page stays open.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    void onLoadCompleted() override;
    bool onTouchBegan(engine::Touch*) override { return true; }  // nothing beneath is pressed

private:
    void onSellPressed();
    void onBackPressed();

    engine::Weak<engine::Layer> m_petInfoLayer;
    engine::Weak<engine::Layer> m_activeLayer;
    engine::Weak<engine::Layer> m_passiveLayer;
    engine::Weak<PanelPetInfoViewBig> m_card;
    engine::Weak<PanelPetSkillInfo> m_activeSkills;
    engine::Weak<PanelPetSkillInfo> m_passiveSkills;
    engine::Ref<TAVPet> m_pet;
};
