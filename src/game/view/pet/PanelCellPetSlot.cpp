/*
 * Draws one row of a list of pets: setPet hands the pet to one refresh method for each part of the
 * row, and null stands for an empty place. The name has to be set before the level, because the
 * level label is placed behind the name. One layer holds the look of an unlocked place; setPet
 * shows it and setLockedSlot hides it, so a row can change between the two states.
 */
#include "game/view/pet/PanelCellPetSlot.h"

#include <algorithm>

#include "game/data/pet/TAVPet.h"
#include "game/data/pet/TAVPetModel.h"
#include "game/view/pet/PetViewHelper.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellPetSlot> PanelCellPetSlot::s_bindings = {
    member("unlock", &PanelCellPetSlot::m_unlock),
    member("unlockButton", &PanelCellPetSlot::m_unlockButton),
    member("lockButton", &PanelCellPetSlot::m_lockButton),
    member("layerSpriteIcon", &PanelCellPetSlot::m_layerSpriteIcon),
    member("text_name", &PanelCellPetSlot::m_name),
    member("text_level", &PanelCellPetSlot::m_level),
    member("payLabel", &PanelCellPetSlot::m_payLabel),
    member("icon_battle_info", &PanelCellPetSlot::m_battleInfoIcon),
    member("icon_r", &PanelCellPetSlot::m_rLevelIcon),
    member("icon_job", &PanelCellPetSlot::m_jobIcon),
    member("skillTips", &PanelCellPetSlot::m_skillTips),
    PetStars::member("starIcon1", 1, &PanelCellPetSlot::m_stars),
    PetStars::member("starIcon2", 2, &PanelCellPetSlot::m_stars),
    PetStars::member("starIcon3", 3, &PanelCellPetSlot::m_stars),
    PetStars::member("starIcon4", 4, &PanelCellPetSlot::m_stars),
    PetStars::member("starIcon5", 5, &PanelCellPetSlot::m_stars),
    handler("onPetPressed", &PanelCellPetSlot::onPetPressed),
    handler("onLockPressed", &PanelCellPetSlot::onLockPressed),
};

void PanelCellPetSlot::setPet(TAVPet* pet) {
    // Undoes an earlier setLockedSlot on the same row.
    setShown(m_unlock, true);
    refreshNameText(pet);
    refreshBattleInfoIcon(pet);
    refreshSpriteIcon(pet);
    refreshLevelText(pet);
    refreshJobIcon(pet);
    refreshStarIcon(pet);
    refreshRLevelIcon(pet);
    setShown(m_skillTips, isShowTips(pet));
}

void PanelCellPetSlot::setUnlockButtonHighlighted(bool isHighlighted) {
    // PanelCellPetSlotData::setHighlighted ends here. The check covers a row whose layout has no
    // such button.
    if (m_unlockButton) m_unlockButton->setHighlighted(isHighlighted);
}

void PanelCellPetSlot::setLockButtonHighlighted(bool isHighlighted) {
    if (m_lockButton) m_lockButton->setHighlighted(isHighlighted);
}

bool PanelCellPetSlot::isShowTips(const TAVPet* pet) {
    // Compares ids and not pointers, so a different object for the same pet also matches.
    const auto isThisOne = [pet](const TAVPet* other) { return other->m_id == pet->m_id; };
    // The null check has to come first: the lambda reads pet->m_id, and && keeps it from running
    // for an empty place.
    return pet && std::ranges::any_of(WorldMenuTipsMgr::instance()->petsWithNewSkill, isThisOne);
}

void PanelCellPetSlot::refreshNameText(const TAVPet* pet) {
    setText(m_name, pet ? pet->m_name : "");
}

void PanelCellPetSlot::refreshBattleInfoIcon(const TAVPet* pet) {
    // Null is passed on as it is, so the helper decides what an empty place shows.
    PetViewHelper::showBattleMark(m_battleInfoIcon, pet);
}

void PanelCellPetSlot::refreshSpriteIcon(TAVPet* pet) {
    // The log line and the icon both read from the pet, so null has to leave before them.
    if (!pet) return;
    engine::log("pet=%s", pet->toString().c_str());
    PetViewHelper::showHead(m_layerSpriteIcon, pet->getPetModel()->icon);
}

void PanelCellPetSlot::refreshLevelText(const TAVPet* pet) {
    constexpr float kGap = 5;
    setText(m_level, pet ? engine::formatted("LV%d", pet->m_level) : "");
    PetViewHelper::putBehind(m_level, m_name, kGap);
}

void PanelCellPetSlot::refreshJobIcon(const TAVPet* pet) {
    PetViewHelper::showSign(m_jobIcon, pet ? PetViewHelper::getJobIconPath(pet->getJob()) : "");
}

void PanelCellPetSlot::refreshStarIcon(const TAVPet* pet) {
    // The quality itself is the number given to the stars, and an empty place gives 0. The layout
    // binds five star icons.
    m_stars.show(pet ? pet->m_quality : 0);
}

void PanelCellPetSlot::refreshRLevelIcon(const TAVPet* pet) {
    PetViewHelper::showRLevel(m_rLevelIcon, pet);
}
