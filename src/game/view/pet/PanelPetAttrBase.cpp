/*
 * Joins the panel of values and the pet's card in one view and turns its buttons into actions.
 * setData() hands the same pet to both child views and also keeps it, so that order() can name it.
 * Five buttons go straight to order() with their action type, while the one for removal asks first
 * and reaches order() through confrimOkPressed().
 */
#include "game/view/pet/PanelPetAttrBase.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/pet/PanelPetAttr.h"
#include "game/view/pet/PanelPetInfo.h"
#include "game/view/popup/Popups.h"

const LayoutBindings<PanelPetAttrBase> PanelPetAttrBase::s_bindings = {
    handler("onImprovePressed", &PanelPetAttrBase::order, TAVActionType::ShowPetImprove),
    handler("onResetPressed", &PanelPetAttrBase::order, TAVActionType::ShowPetReset),
    handler("onUpLevelPressed", &PanelPetAttrBase::order, TAVActionType::ShowPetLevelUp),
    handler("onRecoverPressed", &PanelPetAttrBase::order, TAVActionType::ShowPetRecover),
    handler("onResetTalentPressed", &PanelPetAttrBase::order, TAVActionType::ShowPetTalentReset),
    handler("onRemovePressed", &PanelPetAttrBase::onRemovePressed),
};

PanelPetAttrBase::PanelPetAttrBase() {
    initContent();
}

void PanelPetAttrBase::initContent() {
    constexpr engine::Point kValuesPlace{4, 120}, kCardPlace{4, 350};
    m_values = PanelPetAttr::createView();
    m_card = PanelPetInfo::createView();
    if (m_values) m_values->setPosition(kValuesPlace);
    if (m_card) m_card->setPosition(kCardPlace);
    addChild(m_values);
    addChild(m_card);
}

void PanelPetAttrBase::setData(TAVPet* pet) {
    m_pet = pet;
    if (m_values) m_values->setDate(pet);
    if (m_card) m_card->setDate(pet);
}

void PanelPetAttrBase::order(int action) {
    // The action carries the pet's ID and not the pet. Without a pet a press posts nothing.
    if (m_pet) TAVActionManager::instance()->addAction(new TAVAction(action, m_pet->m_id));
}

void PanelPetAttrBase::onRemovePressed() {
    constexpr int kQuestion = 0;
    if (!m_pet) return;
    Popups::showConfirm(kQuestion, "是否确认放生宠物？ ", !Popups::kHasCloseButton, Popups::kTwoButtons,
                        Popups::kRed, this);
}

// order() reads m_pet now, so the action names the pet that the view holds when the player
// confirms.
void PanelPetAttrBase::confrimOkPressed(PanelConfirm* /*dialog*/) {
    order(TAVActionType::ReleasePet);
}
