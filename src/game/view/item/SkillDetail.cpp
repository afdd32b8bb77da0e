/*
 * Fills the view of a skill with its present level and, beside it, the next one. showSkill stores
 * the skill, decides whether it is active or passive, looks up the next level and then fills both
 * columns. The two kinds share the labels for the next level but put different values into them,
 * so texts and visibility must change together. A derived view may call lockIcon afterwards, as
 * the icon is made anew by each showSkill.
 */
#include "game/view/item/SkillDetail.h"

#include "game/data/battle/TAVBuffModel.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/PanelSkillIcon.h"

using engine::formatted;

namespace {

std::string textOfBuff(int32_t id) {
    const TAVBuffModel* buff = CGameData::instance()->getBuffModel(id);
    return TAVText::getBuffText(buff->power, buff->powerValue);
}

/// The buffs of a skill that is used in fights.
std::string effectOf(const TAVSkill& skill) {
    const std::string first = textOfBuff(skill.buff1), second = textOfBuff(skill.buff2);
    // Says "none" only if both buffs lack a text; a single text stands without the other.
    if (first.empty() && second.empty()) return "无";
    return first.empty() ? second : first + " " + second;
}

/// The buffs of a skill that always works, as two lines.
std::pair<std::string, std::string> passiveEffectsOf(const TAVSkill& skill) {
    const std::string first = textOfBuff(skill.buff1), second = textOfBuff(skill.buff2);
    // If only the second buff has a text, it moves up, so the first line isn't left blank.
    return first.empty() ? std::pair(second, first) : std::pair(first, second);
}

std::string increaseOf(const TAVSkill& skill) {
    // The bonus counts hundredths of a percent, and the division drops the rest: 1250 reads "12%".
    return formatted("%d%%", skill.bonus / 100);
}

std::string coolDownOf(const TAVSkill& skill) {
    return formatted("%d回合", skill.cdRound);
}

}  // namespace

void SkillDetail::showSkill(TAVSkill* skill) {
    setTAVSkill(skill);
    if (!skill) return;
    // A type that is neither of the two keeps the kind of the skill shown before.
    if (skill->type == TAVSkill::Active) m_isActive = true;
    if (skill->type == TAVSkill::Passive) m_isActive = false;
    // Levels are separate entries under the same id: for level 3 this looks up level 4. Null means
    // that the highest level is reached, and showNextLevel relies on that.
    m_next = CGameData::instance()->getSkill(skill->id, skill->level + 1);
    showPresentLevel();
    showNextLevel();
}

void SkillDetail::showIcon() {
    if (!m_iconLayer) return;
    // Removes the icon of the skill shown before, which would otherwise stay beneath the new one.
    m_iconLayer->removeAllChildren();
    m_icon = PanelSkillIcon::createView();
    if (!m_icon) return;
    m_icon->setSkillIconView(m_skill);
    m_icon->disable();
    m_iconLayer->addChild(m_icon);
}

void SkillDetail::showPresentLevel() {
    showIcon();
    setText(m_name, m_skill->name);
    setText(m_type, TAVText::getUseTypeText(m_skill->useType));
    setText(m_description, m_skill->info);
    setText(m_level, std::to_string(m_skill->level));
    setText(m_range, TAVText::getSkillRangeText(m_skill->range));
    setText(m_increase, increaseOf(*m_skill));
    setText(m_effect, effectOf(*m_skill));
    setText(m_cool, coolDownOf(*m_skill));
    // The texts for both kinds are filled in any case; the loops below then show only the group
    // that fits the skill.
    const auto [first, second] = passiveEffectsOf(*m_skill);
    setText(m_passiveEffect, first);
    setText(m_passiveSecondEffect, second);

    for (engine::Label* label : {m_rangeLabel.get(), m_range.get(), m_increaseLabel.get(), m_increase.get(),
                                 m_effectLabel.get(), m_effect.get(), m_coolLabel.get(), m_cool.get()})
        setShown(label, m_isActive);
    for (engine::Label* label : {m_passiveLabel.get(), m_passiveEffect.get(), m_passiveSecondEffect.get()})
        setShown(label, !m_isActive);
}

void SkillDetail::showNextLevel() {
    // A passive skill has arrows for its level and its effect, but three texts, because the effect
    // takes two lines.
    constexpr size_t kSharedRows = 2, kPassiveTexts = 3;  // the other rows are only for active skills
    const bool isThere = m_next;
    for (size_t i = 0; i < m_arrows.size(); i++) {
        setShown(m_arrows[i], isThere && (m_isActive || i < kSharedRows));
        setShown(m_nextLevel[i], isThere && (m_isActive || i < kPassiveTexts));
    }
    for (engine::Node* node :
         std::initializer_list<engine::Node*>{m_needLevelLabel, m_needLevelValue, m_needMoneyLabel,
                                              m_needMoneyValue, m_moneyImage, m_studyButton})
        setShown(node, isThere);
    // The note about the highest level takes turns with the costs and the study button: one or the
    // other is visible.
    setShown(m_fullLevel, !isThere);
    if (!isThere) return;

    setText(m_needMoneyValue, std::to_string(m_next->reqMoney3));
    setText(m_nextLevel[0], std::to_string(m_next->level));
    // Texts 1 to 4 are range, increase, effect and cooldown for an active skill; for a passive
    // one, 1 and 2 are its effect lines.
    if (m_isActive) {
        setText(m_nextLevel[1], TAVText::getSkillRangeText(m_next->range));
        setText(m_nextLevel[2], increaseOf(*m_next));
        setText(m_nextLevel[3], effectOf(*m_next));
        setText(m_nextLevel[4], coolDownOf(*m_next));
    } else {
        const auto [first, second] = passiveEffectsOf(*m_next);
        setText(m_nextLevel[1], textOfBuff(m_next->buff1).empty() ? first : first + " ");
        setText(m_nextLevel[2], second);
    }
}

void SkillDetail::lockIcon(int level) {
    if (!m_icon) return;
    m_icon->setLockedState(static_cast<short>(level));
    // With a next level, the view's own labels for the needed level are visible, so the icon
    // needn't repeat it. At the highest level those are hidden, and the icon keeps its text.
    if (m_next) m_icon->hideUpgradeHints();
}
