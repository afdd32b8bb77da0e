/*
 * Declares a cell that stores a skill, a selection flag and its position in the owning list. The
 * setters only store values, and `refreshView` makes them visible.
 */
#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"

class PanelPetSelectSkillList;

/// A skill of a PanelPetSelectSkillList. A tap selects it, and the next tap deselects it.
class PanelPetSelectSkill : public LayoutView<PanelPetSelectSkill> {
public:
    static constexpr const char* LAYOUT = "petSelectSkill";
    static const LayoutBindings<PanelPetSelectSkill> s_bindings;

    void setOwner(PanelPetSelectSkillList* owner, int32_t index);
    virtual TAVSkill* getSkill() const { return m_skill; }
    virtual void setSkill(TAVSkill* skill) { m_skill = skill; }
    void setSelected(bool isSelected) { m_isSelected = isSelected; }
    void refreshView();

private:
    void onSkillPressed();

    engine::Weak<engine::Sprite> m_selectedImage;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Label> m_name;
    // Weak, because the owner holds this cell in its node tree and a counted link back would keep
    // both alive.
    engine::Weak<PanelPetSelectSkillList> m_owner;
    // Passed to the owner as the key of the skill when the player taps.
    int32_t m_index = 0;
    engine::Ref<TAVSkill> m_skill;
    bool m_isSelected = false;
};
