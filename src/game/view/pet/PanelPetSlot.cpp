/*
 * Shows either a pet or a lock, and turns short taps into actions. `setSlotDate` stores the state
 * and `refreshView` draws it on the nodes that `onLoadCompleted` made. A touch first notes its
 * time and clears the gallery's scrolling flag; the press handlers then ask `takeTap` whether it
 * still counts as a tap.
 */
#include "game/view/pet/PanelPetSlot.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

using engine::log;

const LayoutBindings<PanelPetSlot> PanelPetSlot::s_bindings = {
    member("unlock", &PanelPetSlot::m_unlock),
    member("lock", &PanelPetSlot::m_lock),
    member("slot_bg", &PanelPetSlot::m_background),
    member("layerSpriteIcon", &PanelPetSlot::m_layerSpriteIcon),
    member("text_name", &PanelPetSlot::m_name),
    member("text_level", &PanelPetSlot::m_level),
    member("icon_battle_info", &PanelPetSlot::m_battleInfoIcon),
    member("icon_type", &PanelPetSlot::m_typeIcon),
    member("icon_r", &PanelPetSlot::m_rLevelIcon),
    handler("onPetPressed", &PanelPetSlot::onPetPressed),
    handler("onLockPressed", &PanelPetSlot::onLockPressed),
};

void PanelPetSlot::onLoadCompleted() {
    setTouchEnabled(true);
    // The figure and the star row are made once here, and `refreshView` only changes what they
    // show.
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
    m_stars = engine::Node::create();
    if (m_unlock) m_unlock->addChild(m_stars);
}

void PanelPetSlot::setSlotDate(TAVPet* pet, bool isLocked) {
    m_pet = pet;
    m_isLocked = isLocked;
    refreshView();
}

void PanelPetSlot::refreshView() {
    constexpr engine::Point kStarRow{95, 140};
    constexpr float kStarStep = 25, kGap = 5;
    setShown(m_unlock, !m_isLocked);
    setShown(m_lock, m_isLocked);
    // A locked place keeps its old texts and figure, since the layer with the pet is hidden. The
    // lines below also run without a pet, to clear what an earlier one left.
    if (m_isLocked) return;

    setText(m_name, m_pet ? m_pet->m_name : "");
    setText(m_level, m_pet ? engine::formatted("LV%d", m_pet->m_level) : "");
    PetViewHelper::putBehind(m_level, m_name, kGap);
    PetViewHelper::showBattleMark(m_battleInfoIcon, m_pet);
    PetViewHelper::showFigure(m_figure, m_pet);
    PetViewHelper::showAttackType(m_typeIcon, m_pet);
    PetViewHelper::showStarRow(m_stars, m_pet ? m_pet->m_quality : 0, kStarRow, kStarStep);
    PetViewHelper::showRLevel(m_rLevelIcon, m_pet);
}

// ---- Touches

bool PanelPetSlot::onTouchBegan(engine::Touch* /*touch*/) {
    if (m_gallery) m_gallery->setIsScrolling(false);
    m_touchedAt = QVTimeUtil::currentTimeMillis();
    return false;
}

/// True for a short press that didn't turn the page.
bool PanelPetSlot::takeTap() {
    // A press of 999 ms still counts, one of 1000 ms doesn't. Setting the time to 0 afterwards
    // uses up the touch: another press without a new touch is measured from 0 and is too long.
    constexpr int64_t kTooLong = 1000;
    if (!m_gallery || m_gallery->getIsScrolling()) return false;
    if (QVTimeUtil::currentTimeMillis() - m_touchedAt >= kTooLong) return false;
    m_touchedAt = 0;
    return true;
}

void PanelPetSlot::onPetPressed() {
    // `takeTap` runs first, so a tap on an empty place is used up as well.
    if (!takeTap() || !m_pet) return;
    log("PanelPetSlot::onPetPressed!!");
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ShowPet, m_pet->m_id));
}

void PanelPetSlot::onLockPressed() {
    if (!takeTap()) return;
    log("PanelPetSlot::onLockPressed!!");
    askToBuySlot(!CAN_CANCEL);
}
