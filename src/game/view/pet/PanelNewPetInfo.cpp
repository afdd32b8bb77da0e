/*
 * Shows one pet as a card with its active and passive skills, and lets the player release it.
 * setData passes the pet on to three child views, which onLoadCompleted has put into the layers of
 * the layout. When the pets change, refresView looks the pet up again and repeats this. The
 * release goes through a confirmation dialog and ends as an action in the queue.
 */
#include "game/view/pet/PanelNewPetInfo.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/pet/PanelPetInfoViewBig.h"
#include "game/view/pet/PanelPetSkillInfo.h"
#include "game/view/popup/Popups.h"
#include "game/world/CWorld.h"

const LayoutBindings<PanelNewPetInfo> PanelNewPetInfo::s_bindings = {
    member("petInfoLayer", &PanelNewPetInfo::m_petInfoLayer),
    member("skillInfoLayer1", &PanelNewPetInfo::m_activeLayer),
    member("skillInfoLayer2", &PanelNewPetInfo::m_passiveLayer),
    handler("onSellPressed", &PanelNewPetInfo::onSellPressed),
    handler("onBackPressed", &PanelNewPetInfo::onBackPressed),
};

void PanelNewPetInfo::onLoadCompleted() {
    // Without this the page would get no touches, and onTouchBegan could not keep them from the
    // views beneath.
    setTouchEnabled(true);
    m_card = PanelPetInfoViewBig::createView();
    m_activeSkills = PanelPetSkillInfo::createView();
    m_passiveSkills = PanelPetSkillInfo::createView();
    if (m_petInfoLayer) m_petInfoLayer->addChild(m_card);
    if (m_activeLayer) m_activeLayer->addChild(m_activeSkills);
    if (m_passiveLayer) m_passiveLayer->addChild(m_passiveSkills);
}

void PanelNewPetInfo::setData(TAVPet* pet) {
    if (!pet) return;
    m_pet = pet;
    if (m_card) m_card->setPet(pet);
    if (m_activeSkills) m_activeSkills->setData(pet, TAVSkill::Active);
    if (m_passiveSkills) m_passiveSkills->setData(pet, TAVSkill::Passive);
}

void PanelNewPetInfo::refresView() {
    // Looks the pet up by id, so the page moves on to the object that the world holds now. If the
    // pet is gone, for example after its release, the last values stay on the page.
    TAVPet* pet = m_pet ? CWorld::instance()->getMyPet(m_pet->m_id) : nullptr;
    if (!pet) return;
    setData(pet);
    if (m_activeSkills) m_activeSkills->refreshSkillInfo(pet);
    if (m_passiveSkills) m_passiveSkills->refreshSkillInfo(pet);
}

void PanelNewPetInfo::close() {
    if (!parent()) return;
    // Must happen before removeFromParent, after which the siblings can no longer be reached
    // through parent().
    for (engine::Node* sibling : parent()->children()) sibling->setVisible(true);
    removeFromParent();
}

void PanelNewPetInfo::onBackPressed() {
    close();
    engine::log("onBackPressed");
}

void PanelNewPetInfo::onSellPressed() {
    constexpr int kQuestion = 1;
    engine::log("onSellPressed");
    // Only asks. The page passes itself as listener, and confrimOkPressed does the work if the
    // player agrees.
    Popups::showConfirm(this, kQuestion, "确认放生该宠物么？", !Popups::kHasCloseButton, Popups::kTwoButtons,
                        Popups::kRed, this);
}

void PanelNewPetInfo::confrimOkPressed(PanelConfirm* /*dialog*/) {
    if (m_pet) TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ReleasePet, m_pet->m_id));
}
