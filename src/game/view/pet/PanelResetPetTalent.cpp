/*
 * Shows a pet's talent and posts a reset action for it. Both buttons lead to order(), and the
 * binding hands over the action type, which is the sole difference between one try and eleven.
 */
#include "game/view/pet/PanelResetPetTalent.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelResetPetTalent> PanelResetPetTalent::s_bindings = {
    member("petInfoLayer", &PanelResetPetTalent::m_petInfoLayer),
    member("currentTalentText", &PanelResetPetTalent::m_talent),
    handler("onReset1Pressed", &PanelResetPetTalent::order, TAVActionType::ResetPetTalentOnce),
    handler("onReset11Pressed", &PanelResetPetTalent::order, TAVActionType::ResetPetTalentElevenTimes),
};

void PanelResetPetTalent::refreshView() {
    PetCardPage::refreshView();
    // Without a pet the label reads 0.
    setText(m_talent, std::to_string(m_pet ? m_pet->getTalent() : 0));
}

void PanelResetPetTalent::order(int action) {
    if (m_pet) TAVActionManager::instance()->addAction(new TAVAction(action, m_pet->m_id));
}
