/*
 * Puts the skill panel into a window with a money bar and no tabs. The title is general until
 * setData names the skill.
 */
#include "game/view/player/TAVPlayerSkillPopupView.h"

TAVPlayerSkillPopupView* TAVPlayerSkillPopupView::create() {
    return engine::createWithInit<TAVPlayerSkillPopupView>();
}

TAVPlayerSkillPopupView::TAVPlayerSkillPopupView()
    : TAVBasePopupView(PopupType::Middle, !HAS_TAB, HAS_MONEY_BAR),
      m_content(PanelPlayerSkillPopup::createView()) {
    setTitle("技能");
    getContentLayer()->addChild(m_content);
}

void TAVPlayerSkillPopupView::setData(TAVSkill* skill, int32_t learnedLevel, bool canLearn) {
    if (!skill || !m_content) return;
    m_content->setSkill(skill);
    m_content->setLevel(learnedLevel);
    m_content->setCanLearn(canLearn);
    // Comes after all three setters, so the panel is drawn once, with values that belong together.
    m_content->refreshView();
    setTitle(skill->name);
}
