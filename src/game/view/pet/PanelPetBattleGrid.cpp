/*
 * Shows one place for a battle pet, either with its pet or with an invitation, and posts the
 * player's choices as actions. A tap on a free place leads from onPetPressed() through
 * showPetMenuView() to a chooser, which answers with onPetSelected(). That answer and the rest
 * button both end in post(). Neither changes m_pet, so a new state appears only after setTAVPet()
 * and refreshView().
 */
#include "game/view/pet/PanelPetBattleGrid.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetHead.h"
#include "game/view/pet/PetMenuView.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/view/pet/TAVPetSettingPopupView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

using engine::log;

const LayoutBindings<PanelPetBattleGrid> PanelPetBattleGrid::s_bindings = {
    member("petHead", &PanelPetBattleGrid::m_headLayer),
    member("petInfoLabel", &PanelPetBattleGrid::m_info),
    member("petNameLabel", &PanelPetBattleGrid::m_name),
    member("clickLabel", &PanelPetBattleGrid::m_invitation),
    member("petPosType", &PanelPetBattleGrid::m_mainMark),
    member("setSkillBut", &PanelPetBattleGrid::m_skillButton),
    member("restBut", &PanelPetBattleGrid::m_restButton),
    handler("onPetPressed", &PanelPetBattleGrid::onPetPressed),
    handler("onRestPressed", &PanelPetBattleGrid::onRestPressed),
    handler("onSetSkillPressed", &PanelPetBattleGrid::onSetSkillPressed),
};

void PanelPetBattleGrid::refreshView() {
    setPicture(m_mainMark, PetViewHelper::getPetMainOffSignFile(m_isMain));
    const TAVPetModel* kind = m_pet ? m_pet->getPetModel() : nullptr;
    // A pet whose model is missing or has the ID 0 is drawn like a free place.
    refreshByPetModel(kind && kind->id != 0 ? kind : nullptr);
}

// Null draws the free place: empty texts, head icon 0, and the invitation instead of the two
// buttons. A kind that isn't null comes from m_pet, so m_pet can be read in that case.
void PanelPetBattleGrid::refreshByPetModel(const TAVPetModel* kind) {
    setText(m_name, kind ? kind->name : "");
    setText(m_info, kind ? engine::formatted("LV%d（领导力：%d） ", m_pet->m_level, kind->reqLp) : "");
    if (m_head) m_head->setPetIcon(kind ? kind->icon : 0, kind ? kind->quality : 0);
    setShown(m_invitation, !kind);
    setShown(m_skillButton, kind);
    setShown(m_restButton, kind);
}

void PanelPetBattleGrid::showPetMenuView() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    std::vector<engine::Ref<TAVPet>> pets;
    player->getPetList(pets);
    // Pets that already fight drop out, and so do those with a battle pet of the same group. The
    // list can thus end up empty although the player owns pets.
    std::erase_if(pets, [player](const TAVPet* pet) {
        return player->isBattlePet(pet->m_id) || player->isHasSameGroupBattlePet(pet->m_id);
    });
    if (pets.empty()) return Toasts::showToastText("已经没有可以选择的宠物！ ");
    PetViewHelper::addPetMenuView(scene(), pets, m_position, this);
}

void PanelPetBattleGrid::onPetSelected(PetMenuView* chooser, TAVPet* pet) {
    if (!chooser || !pet) return;
    chooser->removeFromParent();
    post(TAVActionType::SetBattlePet, pet->m_id);
}

void PanelPetBattleGrid::post(int action, int32_t petID) const {
    auto* order = new TAVAction(action, petID);
    // The constructor takes just the action and the pet, so the place has to be filled in before
    // the action is queued.
    order->intParams[1] = m_position;
    TAVActionManager::instance()->addAction(order);
}

void PanelPetBattleGrid::onLoadCompleted() {
    // The head has a layout of its own, so it is created here and hung into the layer that the
    // bindings have found.
    m_head = PanelPetHead::createView();
    if (m_head && m_headLayer) m_headLayer->addChild(m_head);
}

void PanelPetBattleGrid::onPetPressed() {
    log("onPetPressed");
    if (!m_pet) showPetMenuView();
}

void PanelPetBattleGrid::onRestPressed() {
    log("onRestPressed");
    post(TAVActionType::RestPet, m_pet ? m_pet->m_id : 0);
}

void PanelPetBattleGrid::onSetSkillPressed() {
    log("onSetSkillPressed");
    TAVPetSettingPopupView* popup = TAVPetSettingPopupView::create();
    popup->setPet(m_pet);
    popup->refreshView();
    scene()->addChild(popup);
}
