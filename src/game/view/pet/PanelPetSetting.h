#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/view/LayoutView.h"

class PanelAutoSkill;

/// What a pet does in fights: the skills that it uses on its own, and one that it doesn't use yet.
class PanelPetSetting : public LayoutView<PanelPetSetting> {
public:
    static constexpr const char* LAYOUT = "setPetSkill";
    static const LayoutBindings<PanelPetSetting> s_bindings;

    void setPet(TAVPet* pet);  ///< The player changes this very pet. Shows with `refreshView`.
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
