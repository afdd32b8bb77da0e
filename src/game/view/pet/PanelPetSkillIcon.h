#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"

/// The picture of a skill, which can have a frame around it. It takes no presses.
class PanelPetSkillIcon : public LayoutView<PanelPetSkillIcon> {
public:
    static constexpr const char* LAYOUT = "petSkillIcon";
    static const LayoutBindings<PanelPetSkillIcon> s_bindings;

    virtual TAVSkill* getSkill() const { return m_skill; }
    /// Null for no skill. Call `refreshView` afterwards.
    virtual void setSkill(TAVSkill* skill) { m_skill = skill; }
    void refreshView();
    void setSkillIcon(int icon);
    void setSelectedImageVisible(bool isVisible);

    void onLoadCompleted() override { setSelectedImageVisible(m_isSelected); }

private:
    engine::Weak<engine::Sprite> m_selectedImage;
    engine::Weak<engine::Sprite> m_icon;
    engine::Ref<TAVSkill> m_skill;
    bool m_isSelected = false;
};
