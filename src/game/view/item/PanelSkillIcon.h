#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/SkillIconPressedListener.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine
class TAVSkill;

/// A skill as an icon, or an empty place for one. A tap selects it; its owner clears the selection.
class PanelSkillIcon : public LayoutView<PanelSkillIcon> {
public:
    static constexpr const char* LAYOUT = "skillIcon";
    static const LayoutBindings<PanelSkillIcon> s_bindings;

    void setSkillIconView(TAVSkill* skill);  ///< Null for none.
    TAVSkill* getSkill() const { return m_skill; }

    // One of three states; normal at first
    void setNormalState();
    void setUpgradestate();            ///< It can be raised by a level.
    void setLockedState(short level);  ///< Until the player has that level.
    /// Hides the level that opens the skill, and the mark that the skill can be raised.
    void hideUpgradeHints();

    void setSkillSelectedState(bool selected);
    void setIconGray(bool gray);
    bool canMove() const { return m_skill && m_state != State::Locked; }  ///< Whether a finger can drag it.

    engine::Weak<SkillIconPressedListener> listener;

    void onLoadCompleted() override;

private:
    enum class State { Normal, Upgradable, Locked };

    void setState(State state);
    void onSkillPressed();

    State m_state = State::Normal;
    engine::Weak<TAVSkill> m_skill;

    engine::Weak<engine::Sprite> m_skillIcon;
    engine::Weak<engine::Sprite> m_lockIcon;
    engine::Weak<engine::Sprite> m_upgradeIcon;
    engine::Weak<engine::Sprite> m_selectedIcon;
    engine::Weak<engine::Label> m_upgradeLabel;
};
