/*
 * Builds the text of a skill popup from the skill's present level and its next one. refreshView
 * reads m_skill, m_level and m_canLearn, so these must be set before it is called.
 */
#include "game/view/player/PanelPlayerSkillPopup.h"

#include "game/data/tables/CGameData.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

using engine::formatted;

namespace {

std::string textOf(const TAVSkill& skill) {
    return formatted("%s\nLv%d\n冷却回合：%d  范围：%s\n", skill.name.c_str(), skill.level, skill.cdRound,
                     "xxx");
}

}  // namespace

const LayoutBindings<PanelPlayerSkillPopup> PanelPlayerSkillPopup::s_bindings = {
    member("dropButton", &PanelPlayerSkillPopup::m_dropButton),
    member("learnButton", &PanelPlayerSkillPopup::m_learnButton),
    member("infoLabel", &PanelPlayerSkillPopup::m_info),
    handler("onLearnPressed", &PanelPlayerSkillPopup::close),
    handler("onDropPressed", &PanelPlayerSkillPopup::close),
};

void PanelPlayerSkillPopup::refreshView() {
    setShown(m_learnButton, m_canLearn);
    setShown(m_dropButton, m_level > 0);
    setText(m_info, infoText());
}

std::string PanelPlayerSkillPopup::infoText() const {
    if (!m_skill) return "";
    std::string text;
    // Level 0 has no present part, and the text starts with level 1 as the next one. At level 3,
    // rows 3 and 4 are shown.
    const TAVSkill* present = m_level > 0 ? CGameData::instance()->getSkill(m_skill->id, m_level) : nullptr;
    if (present) text += textOf(*present);
    const TAVSkill* next = CGameData::instance()->getSkill(m_skill->id, m_level + 1);
    // At the highest level there is no next row, and the text ends with the present one.
    if (!next) return text;
    text += "\n下一等级\n" + textOf(*next);
    if (m_canLearn) text += formatted("学习需求：等级%d 银币%d", next->reqLevel, next->reqMoney3);
    return text;
}

void PanelPlayerSkillPopup::close() {
    // Without a skill, a press does nothing.
    if (m_skill) TAVBasePopupView::closeAround(this);
}
