#pragma once

#include <array>
#include <vector>

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetMenuListener.h"
#include "game/view/popup/PanelConfirmListener.h"

class QVSpriteImageView;

/// Feeds up to six other pets to a pet, which raises its level.
class PanelUPLevelPet : public LayoutView<PanelUPLevelPet>,
                        public PetMenuListener,
                        public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "upLevelPet";
    static const LayoutBindings<PanelUPLevelPet> s_bindings;

    void setData(TAVPet* pet);  ///< Null changes nothing.

    void onPetSelected(PetMenuView* chooser, TAVPet* pet) override;
    void confrimOkPressed(PanelConfirm* /*dialog*/) override { sendUpLevelAction(); }
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    void onLoadCompleted() override;

private:
    static constexpr size_t POSITIONS = 6;

    void onUpLevelPressed();

    void showPetMenuView(int position);
    std::vector<engine::Ref<TAVPet>> getReqPetList() const;  ///< The pets that can still be chosen.
    bool isSelectedPet() const;
    bool isNeedConfirm() const;  ///< True when one of the chosen pets has more than three stars.
    void sendUpLevelAction();

    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<QVSpriteImageView> m_figure;
    std::array<engine::Weak<engine::Sprite>, POSITIONS> m_icons;
    std::array<engine::Weak<engine::Label>, POSITIONS> m_names;
    std::array<int32_t, POSITIONS> m_chosenIDs{};  ///< 0 where none is chosen.
    engine::Ref<TAVPet> m_pet;
};
