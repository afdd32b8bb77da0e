/*
 * Keeps a kind and a place as the selection, and redraws the list and the drop button from them.
 * Forgetting takes two steps: a question that carries the skill, then a request to the server once
 * the player agrees.
 */
#include "game/view/pet/PanelPetSkillList.h"

#include "game/net/requests/PetRequests.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"

void PanelPetSkillList::refreshView() {
    // Kinds count from 1, so button 0 stands for kind 1.
    for (size_t i = 0; i < m_kindButtons.size(); i++)
        if (m_kindButtons[i]) m_kindButtons[i]->setHighlighted(static_cast<int32_t>(i) + 1 == m_kind);
    if (!m_pet) return;
    showSkills(*m_pet, m_kind);
    refreshDropButton();
}

/// Only skills of the plain type can be forgotten.
void PanelPetSkillList::refreshDropButton() {
    if (const TAVModelSkill* skill = selected()) setShown(m_dropButton, skill->m_type == 0);
}

void PanelPetSkillList::onTypePressed(int kind) {
    m_kind = kind;
    // The old place belongs to the previous kind's list, so it is reset before the redraw.
    selectFirst();
    refreshView();
}

void PanelPetSkillList::onIconPressed(int index) {
    LearnedSkillList::onIconPressed(index);
    refreshDropButton();
}

void PanelPetSkillList::onDropPressed() {
    constexpr int kTag = 0;
    TAVConfirmPopupView* question = Popups::showConfirm(kTag, "确认遗忘技能吗？", this);
    question->setSubject(selected());
}

void PanelPetSkillList::confrimOkPressed(PanelConfirm* dialog) {
    const auto* skill = dialog->subject<TAVModelSkill>();
    if (m_pet && skill) PetRequests::sendPetRemoveSkill(m_pet->m_id, skill->m_skillID);
}
