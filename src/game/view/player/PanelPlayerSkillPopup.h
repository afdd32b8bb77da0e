/*
 * Holds the skill to describe, the level learned so far and whether learning is allowed. The
 * setters only overwrite this state and draw nothing, so several can be called in a row before a
 * single refresh. A new panel has level 0 and doesn't allow learning.
 */
#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"

namespace engine {
class Control;
}

/// Describes a skill on its current level and on the next one.
class PanelPlayerSkillPopup : public LayoutView<PanelPlayerSkillPopup> {
public:
    static constexpr const char* LAYOUT = "playerSkillPopup";
    static const LayoutBindings<PanelPlayerSkillPopup> s_bindings;

    // Call `refreshView` after these
    virtual TAVSkill* getSkill() const { return m_skill; }
    virtual void setSkill(TAVSkill* skill) { m_skill = skill; }
    virtual int32_t getLevel() const { return m_level; }
    virtual void setLevel(int32_t level) { m_level = level; }  ///< 0: it isn't learned.
    virtual bool getCanLearn() const { return m_canLearn; }
    virtual void setCanLearn(bool canLearn) { m_canLearn = canLearn; }
    void refreshView();

private:
    std::string infoText() const;
    void close();

    // Weak, so these members don't keep the controls alive, whereas the Ref below holds on to the
    // skill.
    engine::Weak<engine::Control> m_dropButton;
    engine::Weak<engine::Control> m_learnButton;
    engine::Weak<engine::Label> m_info;
    engine::Ref<TAVSkill> m_skill;
    int32_t m_level = 0;
    bool m_canLearn = false;
};
