#pragma once

#include "game/data/battle/TAVSkill.h"
#include "game/view/LayoutView.h"
#include "game/world/CPlayer.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

class PanelSkillIcon;

/// Shows what a skill does now, and at its next level. The derived views, for the skills of players and of
/// pets, show what the next level costs, and ask the server for it. Derive from SkillDetailView, which adds
/// the layout.
class SkillDetail : public PanelBase {
public:
    virtual TAVSkill* getTAVSkill() const { return m_skill; }
    virtual void setTAVSkill(TAVSkill* skill) { m_skill = skill; }
    virtual CPlayer* getCPlayer() const { return m_player; }
    virtual void setCPlayer(CPlayer* player) { m_player = player; }
    int32_t getSkillID() const { return m_skill ? m_skill->id : 0; }  ///< 0 without a skill.

protected:
    /// Shows everything except the costs. Null changes nothing on the screen.
    void showSkill(TAVSkill* skill);
    /// Puts a lock on the icon: the skill opens at this level. To be called after `showSkill`.
    void lockIcon(int level);

    virtual void onStudyPressed() = 0;
    virtual void onClosePressed() = 0;

    engine::Ref<TAVSkill> m_next;  ///< The skill at its next level; null at the highest level.

    engine::Weak<engine::Label> m_needLevelLabel;
    engine::Weak<engine::Label> m_needLevelValue;
    engine::Weak<engine::Label> m_needMoneyLabel;
    engine::Weak<engine::Label> m_needMoneyValue;
    engine::Weak<engine::Sprite> m_moneyImage;
    engine::Weak<engine::Button> m_studyButton;
    engine::Weak<engine::Button> m_closeButton;  ///< Hidden until shown.

    // What `showSkill` fills
    std::array<engine::Weak<engine::Sprite>, 5> m_arrows;
    std::array<engine::Weak<engine::Label>, 5> m_nextLevel;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Label> m_type;
    engine::Weak<engine::Label> m_description;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_rangeLabel;
    engine::Weak<engine::Label> m_range;
    engine::Weak<engine::Label> m_increaseLabel;
    engine::Weak<engine::Label> m_increase;
    engine::Weak<engine::Label> m_effectLabel;
    engine::Weak<engine::Label> m_effect;
    engine::Weak<engine::Label> m_coolLabel;
    engine::Weak<engine::Label> m_cool;
    engine::Weak<engine::Label> m_passiveLabel;
    engine::Weak<engine::Label> m_passiveEffect;
    engine::Weak<engine::Label> m_passiveSecondEffect;
    engine::Weak<engine::Sprite> m_fullLevel;

private:
    void showIcon();
    void showPresentLevel();
    void showNextLevel();

    engine::Ref<TAVSkill> m_skill;
    engine::Ref<CPlayer> m_player;
    engine::Weak<PanelSkillIcon> m_icon;
    bool m_isActive = true;  ///< True for a skill that is used in fights, false for one that always works.
};

template <class View>
class SkillDetailView : public LayoutView<View, SkillDetail> {
public:
    static constexpr const char* LAYOUT = "playerSkillInfoView";
    static const LayoutBindings<View> s_bindings;
};

template <class View>
const LayoutBindings<View> SkillDetailView<View>::s_bindings = {
    members("arrow%d", 0, &SkillDetailView::m_arrows),
    members("nextLevel%d", 0, &SkillDetailView::m_nextLevel),
    member("iconLayer", &SkillDetailView::m_iconLayer),
    member("nameLabel", &SkillDetailView::m_name),
    member("typeLabel", &SkillDetailView::m_type),
    member("skillDescLabel", &SkillDetailView::m_description),
    member("levelLable", &SkillDetailView::m_level),
    member("rangeLable", &SkillDetailView::m_rangeLabel),
    member("rangeValue", &SkillDetailView::m_range),
    member("increaseLable", &SkillDetailView::m_increaseLabel),
    member("increaseValue", &SkillDetailView::m_increase),
    member("effectLable", &SkillDetailView::m_effectLabel),
    member("effectValue", &SkillDetailView::m_effect),
    member("coolLable", &SkillDetailView::m_coolLabel),
    member("coolValue", &SkillDetailView::m_cool),
    member("effectOneLable", &SkillDetailView::m_passiveLabel),
    member("effectOneValue", &SkillDetailView::m_passiveEffect),
    member("effectTwoValue", &SkillDetailView::m_passiveSecondEffect),
    member("needLevelLabel", &SkillDetailView::m_needLevelLabel),
    member("needLevelValue", &SkillDetailView::m_needLevelValue),
    member("needMoneyLabel", &SkillDetailView::m_needMoneyLabel),
    member("needMoneyValue", &SkillDetailView::m_needMoneyValue),
    member("moneyIMG", &SkillDetailView::m_moneyImage),
    member("fullLevel", &SkillDetailView::m_fullLevel),
    member("studyButton", &SkillDetailView::m_studyButton),
    member("closeButton", &SkillDetailView::m_closeButton),
    handler("onStudyPressed", &SkillDetailView::onStudyPressed),
    handler("onClosePressed", &SkillDetailView::onClosePressed),
};
