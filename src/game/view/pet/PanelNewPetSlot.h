#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

class QVSpriteImageView;

/// A pet as a whole figure, in the popups that improve it.
class PanelNewPetSlot : public LayoutView<PanelNewPetSlot> {
public:
    static constexpr const char* LAYOUT = "newPetSlotView";
    static const LayoutBindings<PanelNewPetSlot> s_bindings;

    void setSlotDate(TAVPet* pet);  ///< Null for an empty slot.
    void refreshView();             ///< Shows the current values of the last pet.
    QVSpriteImageView* getFigure() const { return m_figure; }
    void disableBackground();  ///< The background can't be pressed any more.

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Control> m_background;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Sprite> m_raceIcon;
    engine::Weak<engine::Sprite> m_typeIcon;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<engine::Layer> m_starLayer;
    engine::Weak<QVSpriteImageView> m_figure;
    engine::Ref<TAVPet> m_pet;
};
