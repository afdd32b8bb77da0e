#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/data/tables/TableRows.h"
#include "game/view/LayoutView.h"
#include "game/world/CPlayer.h"

namespace engine {
class GradientLayer;
}
class QVSpriteImageView;

/// All skills of a job, one kind at a time. Learned skills are bright. The game doesn't open this page:
/// players see PanelNewPlayerSkill.
class PanelPlayerSkill : public LayoutView<PanelPlayerSkill> {
public:
    static constexpr const char* LAYOUT = "playerSkillView";
    static const LayoutBindings<PanelPlayerSkill> s_bindings;

    void setPlayer(CPlayer* player);

    void onLoadCompleted() override;

private:
    void showPlayer();
    void showKind(int kind);
    void onSkillPressed(engine::Object* button);
    void onSetPressed();

    bool canLearn(const TAVSkill& skill) const;
    int32_t learnedLevel(const TAVSkill& skill) const;  ///< 0: it isn't learned.

    static constexpr size_t PLACES = 20;
    std::array<engine::Weak<engine::Control>, PLACES> m_buttons;
    std::array<engine::Weak<engine::Sprite>, PLACES> m_icons;
    std::array<engine::Weak<engine::Sprite>, PLACES> m_upgradeMarks;
    std::array<engine::Weak<engine::Control>, 3> m_kindButtons;
    std::array<engine::Weak<engine::Sprite>, 3> m_kindIcons;
    engine::Weak<engine::Label> m_count;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::GradientLayer> m_hpBar;
    engine::Weak<engine::Label> m_hp;
    engine::Weak<engine::GradientLayer> m_mpBar;  // nobody has magic points any more
    engine::Weak<engine::Label> m_mp;
    engine::Weak<engine::Layer> m_spriteLayer;
    engine::Weak<QVSpriteImageView> m_figure;

    engine::Ref<CPlayer> m_player;
    TableRows<TAVSkill> m_skills;    // all skills of the job
    std::vector<TAVSkill*> m_shown;  // the skills of the chosen kind
};
