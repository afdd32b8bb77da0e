/*
 * Declares a panel that keeps one pet and fills labels, icons and two bars from it. The private
 * refresh steps divide that work into texts, signs, hit points and experience. The widgets are
 * weak links to nodes of the loaded layout, while the pet is held by a counted reference.
 */
#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"
#include "game/view/pet/PetStars.h"

namespace engine {
class GradientLayer;
}
class QVSpriteImageView;

/// A pet in short, with bars for its hit points and its experience.
class PanelPetInfo : public LayoutView<PanelPetInfo> {
public:
    static constexpr const char* LAYOUT = "petInfoView";
    static const LayoutBindings<PanelPetInfo> s_bindings;

    void setDate(TAVPet* pet);
    void refreshView();

    void onLoadCompleted() override;

private:
    void refreshTexts();
    void refreshSigns();
    void refreshHp();
    void refreshExp();

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_hp;
    engine::Weak<engine::Label> m_exp;
    engine::Weak<engine::Label> m_tiredness;
    engine::Weak<engine::Label> m_talent;
    engine::Weak<engine::GradientLayer> m_hpBar;
    engine::Weak<engine::GradientLayer> m_expBar;
    engine::Weak<engine::Sprite> m_battleInfoIcon;
    engine::Weak<engine::Sprite> m_bornIcon;
    engine::Weak<engine::Sprite> m_raceIcon;
    engine::Weak<engine::Sprite> m_typeIcon;
    engine::Weak<engine::Sprite> m_godIcon;
    engine::Weak<engine::Sprite> m_rLevelIcon;
    engine::Weak<engine::Layer> m_layerSpriteIcon;
    engine::Weak<QVSpriteImageView> m_figure;
    PetStars m_stars;
    // Counted, unlike the weak links above, so the pet's data stays alive for later refreshes even
    // if other holders let go of it.
    engine::Ref<TAVPet> m_pet;
};
