#include "game/view/player/PanelPlayerSkill.h"

#include <algorithm>

#include "game/data/player/TAVAttrID.h"
#include "game/data/style/CRes.h"
#include "game/data/tables/TAVGameDB.h"
#include "game/view/player/TAVPlayerSettingPopupView.h"
#include "game/view/player/TAVPlayerSkillPopupView.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/ValueBar.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/GradientLayer.h"
#include "platform/engine/tree/Scene.h"

using engine::formatted;

const LayoutBindings<PanelPlayerSkill> PanelPlayerSkill::s_bindings = {
    member("iconButton0", &PanelPlayerSkill::m_buttons, 0),
    member("iconButton1", &PanelPlayerSkill::m_buttons, 1),
    member("iconButton2", &PanelPlayerSkill::m_buttons, 2),
    member("iconButton3", &PanelPlayerSkill::m_buttons, 3),
    member("iconButton4", &PanelPlayerSkill::m_buttons, 4),
    member("iconButton5", &PanelPlayerSkill::m_buttons, 5),
    member("iconButton6", &PanelPlayerSkill::m_buttons, 6),
    member("iconButton7", &PanelPlayerSkill::m_buttons, 7),
    member("iconButton8", &PanelPlayerSkill::m_buttons, 8),
    member("iconButton9", &PanelPlayerSkill::m_buttons, 9),
    member("iconButton10", &PanelPlayerSkill::m_buttons, 10),
    member("iconButton11", &PanelPlayerSkill::m_buttons, 11),
    member("iconButton12", &PanelPlayerSkill::m_buttons, 12),
    member("iconButton13", &PanelPlayerSkill::m_buttons, 13),
    member("iconButton14", &PanelPlayerSkill::m_buttons, 14),
    member("iconButton15", &PanelPlayerSkill::m_buttons, 15),
    member("iconButton16", &PanelPlayerSkill::m_buttons, 16),
    member("iconButton17", &PanelPlayerSkill::m_buttons, 17),
    member("iconButton18", &PanelPlayerSkill::m_buttons, 18),
    member("iconButton19", &PanelPlayerSkill::m_buttons, 19),
    member("skillIcon0", &PanelPlayerSkill::m_icons, 0),
    member("skillIcon1", &PanelPlayerSkill::m_icons, 1),
    member("skillIcon2", &PanelPlayerSkill::m_icons, 2),
    member("skillIcon3", &PanelPlayerSkill::m_icons, 3),
    member("skillIcon4", &PanelPlayerSkill::m_icons, 4),
    member("skillIcon5", &PanelPlayerSkill::m_icons, 5),
    member("skillIcon6", &PanelPlayerSkill::m_icons, 6),
    member("skillIcon7", &PanelPlayerSkill::m_icons, 7),
    member("skillIcon8", &PanelPlayerSkill::m_icons, 8),
    member("skillIcon9", &PanelPlayerSkill::m_icons, 9),
    member("skillIcon10", &PanelPlayerSkill::m_icons, 10),
    member("skillIcon11", &PanelPlayerSkill::m_icons, 11),
    member("skillIcon12", &PanelPlayerSkill::m_icons, 12),
    member("skillIcon13", &PanelPlayerSkill::m_icons, 13),
    member("skillIcon14", &PanelPlayerSkill::m_icons, 14),
    member("skillIcon15", &PanelPlayerSkill::m_icons, 15),
    member("skillIcon16", &PanelPlayerSkill::m_icons, 16),
    member("skillIcon17", &PanelPlayerSkill::m_icons, 17),
    member("skillIcon18", &PanelPlayerSkill::m_icons, 18),
    member("skillIcon19", &PanelPlayerSkill::m_icons, 19),
    member("up0", &PanelPlayerSkill::m_upgradeMarks, 0),
    member("up1", &PanelPlayerSkill::m_upgradeMarks, 1),
    member("up2", &PanelPlayerSkill::m_upgradeMarks, 2),
    member("up3", &PanelPlayerSkill::m_upgradeMarks, 3),
    member("up4", &PanelPlayerSkill::m_upgradeMarks, 4),
    member("up5", &PanelPlayerSkill::m_upgradeMarks, 5),
    member("up6", &PanelPlayerSkill::m_upgradeMarks, 6),
    member("up7", &PanelPlayerSkill::m_upgradeMarks, 7),
    member("up8", &PanelPlayerSkill::m_upgradeMarks, 8),
    member("up9", &PanelPlayerSkill::m_upgradeMarks, 9),
    member("up10", &PanelPlayerSkill::m_upgradeMarks, 10),
    member("up11", &PanelPlayerSkill::m_upgradeMarks, 11),
    member("up12", &PanelPlayerSkill::m_upgradeMarks, 12),
    member("up13", &PanelPlayerSkill::m_upgradeMarks, 13),
    member("up14", &PanelPlayerSkill::m_upgradeMarks, 14),
    member("up15", &PanelPlayerSkill::m_upgradeMarks, 15),
    member("up16", &PanelPlayerSkill::m_upgradeMarks, 16),
    member("up17", &PanelPlayerSkill::m_upgradeMarks, 17),
    member("up18", &PanelPlayerSkill::m_upgradeMarks, 18),
    member("up19", &PanelPlayerSkill::m_upgradeMarks, 19),
    member("skillType1", &PanelPlayerSkill::m_kindButtons, 0),
    member("skillType2", &PanelPlayerSkill::m_kindButtons, 1),
    member("skillType3", &PanelPlayerSkill::m_kindButtons, 2),
    member("typeIcon1", &PanelPlayerSkill::m_kindIcons, 0),
    member("typeIcon2", &PanelPlayerSkill::m_kindIcons, 1),
    member("typeIcon3", &PanelPlayerSkill::m_kindIcons, 2),
    member("skillCountLabel", &PanelPlayerSkill::m_count),
    member("lvText", &PanelPlayerSkill::m_level),
    member("hpBar", &PanelPlayerSkill::m_hpBar),
    member("hpText", &PanelPlayerSkill::m_hp),
    member("mpBar", &PanelPlayerSkill::m_mpBar),
    member("mpText", &PanelPlayerSkill::m_mp),
    member("spriteLayer", &PanelPlayerSkill::m_spriteLayer),
    handler("onType1Pressed", &PanelPlayerSkill::showKind, TAVSkill::Active),
    handler("onType2Pressed", &PanelPlayerSkill::showKind, TAVSkill::Passive),
    handler("onType3Pressed", &PanelPlayerSkill::showKind, TAVSkill::Automatic),
    handler("onSkilllPressed", &PanelPlayerSkill::onSkillPressed),
    handler("onSetPressed", &PanelPlayerSkill::onSetPressed),
};

void PanelPlayerSkill::setPlayer(CPlayer* player) {
    m_player = player;
    const TAVPlayer* record = player ? player->getPlayerData() : nullptr;
    if (!record) return;
    TableRows<TAVSkill> skills;
    TAVGameDB::instance()->getSkillListByJob(record->getJob(), &skills);
    if (skills.empty()) return;
    m_skills = std::move(skills);
    showPlayer();
    showKind(TAVSkill::Active);
}

void PanelPlayerSkill::showPlayer() {
    const TAVPlayer& player = *m_player->getPlayerData();
    setText(m_count, formatted("技能：%d/20", player.getSkillSize()));
    setText(m_level, formatted("LV%d", player.m_level));
    ValueBar::show(m_hpBar, m_hp, player.get(TAVAttrID::Hp), player.get(TAVAttrID::HpMax));
    if (m_figure) m_figure->setWithIcon(player.m_icon);
}

void PanelPlayerSkill::showKind(int kind) {
    for (size_t i = 0; i < m_kindButtons.size(); i++)
        if (m_kindButtons[i]) m_kindButtons[i]->setHighlighted(static_cast<int>(i) + 1 == kind);
    m_shown.clear();
    for (TAVSkill* skill : m_skills)
        if (skill->type == kind && m_shown.size() < PLACES) m_shown.push_back(skill);

    for (size_t i = 0; i < PLACES; i++) {
        const TAVSkill* skill = i < m_shown.size() ? m_shown[i] : nullptr;
        engine::Texture* icon = skill ? CRes::getSkillIconTexture(skill->icon) : nullptr;
        setShown(m_icons[i], icon);
        setShown(m_upgradeMarks[i], icon && canLearn(*skill));
        if (!icon || !m_icons[i]) continue;
        constexpr uint8_t kLearned = 255, kNotLearned = 100;
        m_icons[i]->setTexture(icon);
        m_icons[i]->setOpacity(learnedLevel(*skill) > 0 ? kLearned : kNotLearned);
    }
}

int32_t PanelPlayerSkill::learnedLevel(const TAVSkill& skill) const {
    return m_player ? std::max(m_player->getSkillLevelByID(skill.id), 0) : 0;
}

bool PanelPlayerSkill::canLearn(const TAVSkill& skill) const {
    const TAVPlayer* player = m_player ? m_player->getPlayerData() : nullptr;
    const engine::Ref<TAVSkill> next = TAVGameDB::instance()->getSkill(skill.id, learnedLevel(skill) + 1);
    return next && player && player->m_level >= next->reqLevel;
}

void PanelPlayerSkill::onSkillPressed(engine::Object* button) {
    const auto pressed = std::ranges::find(m_buttons, button, [](const auto& each) { return each.get(); });
    const auto place = static_cast<size_t>(pressed - m_buttons.begin());
    if (place >= m_shown.size()) return;
    TAVSkill* skill = m_shown[place];
    TAVPlayerSkillPopupView* popup = TAVPlayerSkillPopupView::create();
    popup->setData(skill, learnedLevel(*skill), canLearn(*skill));
    engine::Director::instance()->runningScene()->addChild(popup);
}

void PanelPlayerSkill::onSetPressed() {
    if (!m_player) return;
    TAVPlayerSettingPopupView* popup = TAVPlayerSettingPopupView::create();
    popup->setModel(m_player->getData());
    popup->refreshView();
    engine::Director::instance()->runningScene()->addChild(popup);
}

void PanelPlayerSkill::onLoadCompleted() {
    constexpr bool kMirrored = true;
    m_figure = Pictures::addSpriteImageViewToParent(m_spriteLayer, QVSpriteImageView::FIGURE, !kMirrored);
}
