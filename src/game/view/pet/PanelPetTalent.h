#pragma once

#include "game/view/LayoutView.h"
#include "game/view/pet/PetItemPage.h"

/// Pills that raise a pet's talent, and the bonuses that the talent gives. More talent gives a larger bonus
/// to each value.
class PanelPetTalent : public LayoutView<PanelPetTalent, PetItemPage> {
public:
    static constexpr const char* LAYOUT = "petTalent";
    static const LayoutBindings<PanelPetTalent> s_bindings;

    void setPet(TAVPet* pet) override;
    void refreshPetTalentInfo();

    void onLoadCompleted() override;

private:
    int32_t getItemID(size_t position) const override;
    void showPetInfo() override { refreshPetTalentInfo(); }
    void showTalent();

    void onResetTalent();
    void selectButtonPressed(engine::Object* sender);

    std::array<engine::Weak<engine::Label>, 5> m_values;   ///< Hit points, speed, attack and both defences.
    std::array<engine::Weak<engine::Label>, 5> m_bonuses;  ///< The talent's bonus for each value.
    engine::Weak<engine::Layer> m_bonusLayer;
    engine::Weak<engine::Layer> m_talentLayer;
    engine::Weak<engine::Label> m_talent;
    std::array<engine::Weak<engine::Control>, 3> m_selectButtons;
};
