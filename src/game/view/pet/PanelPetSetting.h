#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

class PanelAutoSkill;

/// The skills of a pet for fights: those for automatic fights, and an active skill, which has no effect yet.
class PanelPetSetting : public LayoutView<PanelPetSetting> {
public:
    static constexpr const char* LAYOUT = "setPetSkill";
    static const LayoutBindings<PanelPetSetting> s_bindings;

    void setPet(TAVPet* pet);  ///< The player's choices change this object. Call `refreshView` afterwards.
    void refreshView();

    void onLoadCompleted() override;
    void updateView() override { refreshView(); }

private:
    void onActiveSkillPressed();

    engine::Weak<engine::Sprite> m_activeSkillIcon;
    engine::Weak<engine::Label> m_activeSkillName;
    engine::Weak<engine::Layer> m_autoSkillLayer;
    engine::Weak<PanelAutoSkill> m_autoSkills;
    engine::Ref<TAVPet> m_pet;
};
