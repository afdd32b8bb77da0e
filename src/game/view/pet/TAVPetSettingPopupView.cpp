/*
 * Edits a pet's automatic skills on a copy: setPet makes the draft, the panel works on it, and
 * onClose sends the draft's list to the server. The pet that was passed in is only read.
 */
#include "game/view/pet/TAVPetSettingPopupView.h"

#include "game/data/battle/TAVModelSkill.h"
#include "game/net/requests/SkillRequests.h"

TAVPetSettingPopupView* TAVPetSettingPopupView::create() {
    return engine::createWithInit<TAVPetSettingPopupView>();
}

TAVPetSettingPopupView::TAVPetSettingPopupView()
    : TAVBasePopupView(PopupType::Middle), m_content(PanelPetSetting::createView()) {
    setTitle("配置技能");
    getContentLayer()->addChild(m_content);
}

void TAVPetSettingPopupView::setPet(const TAVPet* pet) {
    if (!pet) return;
    m_draft = engine::adopt(new TAVPet);
    m_draft->m_id = pet->m_id;
    m_draft->m_autoSkillList = pet->m_autoSkillList;
    m_draft->setSkillHash(pet->getSkillHash());
    if (m_content) m_content->setPet(m_draft);
}

void TAVPetSettingPopupView::refreshView() {
    if (m_content) m_content->refreshView();
}

void TAVPetSettingPopupView::onClose() {
    // Without an earlier setPet there is no draft, so closing sends nothing.
    if (m_draft) SkillRequests::sendSetPetAutoSkill(m_draft->m_id, m_draft->m_autoSkillList);
    TAVBasePopupView::onClose();
}
