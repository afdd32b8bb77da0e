/*
 * Shows the skills of a player's job in twenty places, filtered by kind. setPlayer loads the whole
 * list into m_skills, and showKind picks one kind from it into m_shown. The index in m_shown is
 * also the index of the button, icon and mark, which is how onSkillPressed gets from a button back
 * to its skill. Learned levels are read from m_player at each use and not stored here.
 */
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

// The places are numbered from 0 in the layout, but the kinds from 1, so skillType1 is
// m_kindButtons[0]. The three type handlers pass a fixed kind to showKind.
const LayoutBindings<PanelPlayerSkill> PanelPlayerSkill::s_bindings = {
    members("iconButton%d", 0, &PanelPlayerSkill::m_buttons),
    members("skillIcon%d", 0, &PanelPlayerSkill::m_icons),
    members("up%d", 0, &PanelPlayerSkill::m_upgradeMarks),
    members("skillType%d", 1, &PanelPlayerSkill::m_kindButtons),
    members("typeIcon%d", 1, &PanelPlayerSkill::m_kindIcons),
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
    // Stored first, because showPlayer and showKind read it. Without a record or without skills
    // for the job, the page isn't redrawn.
    m_player = player;
    const TAVPlayer* record = player ? player->getPlayerData() : nullptr;
    if (!record) return;
    TableRows<TAVSkill> skills;
    TAVGameDB::instance()->getSkillListByJob(record->getJob(), &skills);
    if (skills.empty()) return;
    // m_shown holds plain pointers to the rows of the previous list, so showKind has to rebuild it
    // after this.
    m_skills = std::move(skills);
    showPlayer();
    showKind(TAVSkill::Active);
}

// Uses m_player and its record without a check: setPlayer calls it only when both exist.
void PanelPlayerSkill::showPlayer() {
    const TAVPlayer& player = *m_player->getPlayerData();
    setText(m_count, formatted("技能：%d/20", player.getSkillSize()));
    setText(m_level, formatted("LV%d", player.m_level));
    ValueBar::show(m_hpBar, m_hp, player.get(TAVAttrID::Hp), player.get(TAVAttrID::HpMax));
    if (m_figure) m_figure->setWithIcon(player.m_icon);
}

void PanelPlayerSkill::showKind(int kind) {
    // Index 0 belongs to kind 1, hence the added 1. Exactly the button of the chosen kind is
    // highlighted.
    for (size_t i = 0; i < m_kindButtons.size(); i++)
        if (m_kindButtons[i]) m_kindButtons[i]->setHighlighted(static_cast<int>(i) + 1 == kind);
    m_shown.clear();
    // Skills keep the order of the table. With 25 of one kind, the first 20 are shown and the rest
    // are left out, so m_shown never outgrows the places.
    for (TAVSkill* skill : m_skills)
        if (skill->type == kind && m_shown.size() < PLACES) m_shown.push_back(skill);

    // Goes through all places and not just the filled ones, to hide what a longer kind left
    // behind. A skill without a picture leaves its place empty but keeps its index, so the later
    // ones still match their buttons.
    for (size_t i = 0; i < PLACES; i++) {
        const TAVSkill* skill = i < m_shown.size() ? m_shown[i] : nullptr;
        engine::Texture* icon = skill ? CRes::getSkillIconTexture(skill->icon) : nullptr;
        setShown(m_icons[i], icon);
        // A picture exists only when there is a skill, so testing it first also protects the
        // dereference.
        setShown(m_upgradeMarks[i], icon && canLearn(*skill));
        if (!icon || !m_icons[i]) continue;
        constexpr uint8_t kLearned = 255, kNotLearned = 100;
        m_icons[i]->setTexture(icon);
        m_icons[i]->setOpacity(learnedLevel(*skill) > 0 ? kLearned : kNotLearned);
    }
}

// A negative level counts as 0, so that canLearn asks for level 1 of a skill that isn't learned.
int32_t PanelPlayerSkill::learnedLevel(const TAVSkill& skill) const {
    return m_player ? std::max(m_player->getSkillLevelByID(skill.id), 0) : 0;
}

// Looks up the row of the level after the learned one: at level 3 it asks for level 4. No such row
// means that the skill can't go higher. Only the player's level is compared, not the cost, and a
// level equal to the required one is enough.
bool PanelPlayerSkill::canLearn(const TAVSkill& skill) const {
    const TAVPlayer* player = m_player ? m_player->getPlayerData() : nullptr;
    const engine::Ref<TAVSkill> next = TAVGameDB::instance()->getSkill(skill.id, learnedLevel(skill) + 1);
    return next && player && player->m_level >= next->reqLevel;
}

void PanelPlayerSkill::onSkillPressed(engine::Object* button) {
    // An unknown button gives the end of the array, so place becomes 20. That is never below the
    // size of m_shown, and the next check catches it together with presses on empty places.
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
    // The popup gets its model before refreshView, and is filled before it joins the scene.
    popup->setModel(m_player->getData());
    popup->refreshView();
    engine::Director::instance()->runningScene()->addChild(popup);
}

void PanelPlayerSkill::onLoadCompleted() {
    constexpr bool kMirrored = true;
    m_figure = Pictures::addSpriteImageViewToParent(m_spriteLayer, QVSpriteImageView::FIGURE, !kMirrored);
}
