/*
 * Lists the learned skills of a model and writes the chosen one into an automatic slot. The model
 * and setTarget have to come before refreshView, which uses the mode to pick the list. A tap on an
 * icon only moves the selection; the buttons to set and to remove both end in setSkillID.
 */
#include "game/view/pet/PanelSetSkillSelect.h"

#include "game/view/pet/PanelPetSkillIcon.h"
#include "game/view/popup/TAVBasePopupView.h"

using engine::log;

void PanelSetSkillSelect::setTarget(int32_t mode, int32_t slotIndex) {
    m_mode = mode;
    m_slotIndex = slotIndex;
}

void PanelSetSkillSelect::refreshView() {
    if (!m_model) return;
    showSkills(*m_model, m_mode);
    refreshSelectedSkillImage();
}

void PanelSetSkillSelect::onLoadCompleted() {
    LearnedSkillList::onLoadCompleted();
    setShown(m_filterLayer, false);
    setShown(m_dropButton, false);
}

void PanelSetSkillSelect::onIconPressed(int index) {
    LearnedSkillList::onIconPressed(index);
    refreshSelectedSkillImage();
}

/// Shows the frame around the selected skill, and the button to set or to remove it. When the list is empty,
/// the player can still remove the skill that is set.
void PanelSetSkillSelect::refreshSelectedSkillImage() {
    const TAVModelSkill* skill = selected();
    if (!skill && !isEmpty()) return;
    for (size_t i = 0; i < PLACES; i++)
        if (m_icons[i]) m_icons[i]->setSelectedImageVisible(skill && i == m_selectedPlace);
    const int32_t present = m_mode == AutomaticSkill ? m_model->getAutoSkill(m_slotIndex) : 0;
    // At most one of the two buttons shows. With skill 7 in the slot, selecting 7 offers to remove
    // it and selecting 9 offers to set 9. With nothing in the slot, only setting is possible.
    const bool canBeEmptied = present > 0 && (!skill || skill->m_skillID == present);
    setShown(m_setButton, skill && !canBeEmptied);
    setShown(m_unsetButton, canBeEmptied);
}

void PanelSetSkillSelect::onSetPressed() {
    log("onSetPressed");
    const TAVModelSkill* skill = selected();
    if (!skill) return;
    log("Skill = %d, lv=%d, index=%d", skill->m_skillID, skill->m_skillLevel, m_slotIndex);
    setSkillID(skill->m_skillID);
}

void PanelSetSkillSelect::onUnsetPressed() {
    constexpr int32_t kNone = 0;
    setSkillID(kNone);
}

void PanelSetSkillSelect::setSkillID(int32_t skillID) {
    // In other modes nothing is stored, but the waiting view is still updated and the popup still
    // closes.
    if (m_model && m_mode == AutomaticSkill) m_model->setAutoSkill(m_slotIndex, skillID);
    if (m_needRefreshView) m_needRefreshView->updateView();
    // This has to stay the last step, because this view is inside the popup that closes here.
    TAVBasePopupView::removeAround(this);
}
