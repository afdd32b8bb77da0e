/*
 * Shows where a pet comes from and what the reset costs, and posts ResetPetLevel once the player
 * agrees. The button only opens a question; the action is posted from confrimOkPressed, which the
 * dialog calls on this page as its listener.
 */
#include "game/view/pet/PanelResetPet.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelResetPet> PanelResetPet::s_bindings = {
    member("costMoney", &PanelResetPet::m_cost),
    member("nowBorn", &PanelResetPet::m_born),
    member("petInfoLayer", &PanelResetPet::m_petInfoLayer),
    handler("onResetPressed", &PanelResetPet::onResetPressed),
};

void PanelResetPet::refreshView() {
    PetCardPage::refreshView();
    const TAVPetModel* kind = m_pet ? m_pet->getPetModel() : nullptr;
    // A kind with id 0 counts as no kind, and the two labels then keep their text.
    if (!kind || kind->id == 0) return;
    const char* born = getPetBornText(kind->birthPlace);
    engine::log("refreshPetValue, i=%d, value=%s", 0, born);
    setText(m_born, born);
    setText(m_cost, "0");
}

const char* PanelResetPet::getPetBornText(int birthPlace) {
    switch (birthPlace) {
        case 2:
            return "合成";
        case 3:
            return "宝宝";
        case 4:
            return "神兽";
        // Each value except 2, 3 and 4 ends here, so 0 and 1 read as wild too.
        default:
            return "野生";
    }
}

void PanelResetPet::onResetPressed() {
    constexpr int kQuestion = 0;
    Popups::showConfirm(TAVBasePopupView::around(this), kQuestion, "是否确认宠物还童？ ",
                        !Popups::kHasCloseButton, Popups::kTwoButtons, !Popups::kRed, this);
}

void PanelResetPet::confrimOkPressed(PanelConfirm* /*dialog*/) {
    // The pet is checked again because setData can change it while the question is open. The
    // action goes to the pet that the page holds at this moment.
    if (m_pet)
        TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ResetPetLevel, m_pet->m_id));
}
