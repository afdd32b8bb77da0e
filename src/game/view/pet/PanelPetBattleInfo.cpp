/*
 * Fills the card of one battle pet and sends a request when the player closes it. setPet() takes
 * name, quality, icon and attack type from the pet's model, but level, leader value and rLevel
 * from the pet itself. closePressed() then uses the pet that setPet() stored.
 */
#include "game/view/pet/PanelPetBattleInfo.h"

#include "game/data/pet/TAVPetModel.h"
#include "game/data/player/AttackType.h"
#include "game/net/requests/PetRequests.h"
#include "game/view/pet/PetViewHelper.h"
#include "platform/engine/text/Label.h"

// The layout counts its stars from 0 and PetStars from 1, so starIcon0 is star 1 and starIcon4 is
// star 5.
const LayoutBindings<PanelPetBattleInfo> PanelPetBattleInfo::s_bindings = {
    member("leaderValue", &PanelPetBattleInfo::m_leaderValue),
    member("petLevelLabel", &PanelPetBattleInfo::m_level),
    member("petNameLabel", &PanelPetBattleInfo::m_name),
    member("rLevelIcon", &PanelPetBattleInfo::m_rLevelIcon),
    member("typeIcon", &PanelPetBattleInfo::m_typeIcon),
    member("petIconLayer", &PanelPetBattleInfo::m_iconLayer),
    PetStars::member("starIcon0", 1, &PanelPetBattleInfo::m_stars),
    PetStars::member("starIcon1", 2, &PanelPetBattleInfo::m_stars),
    PetStars::member("starIcon2", 3, &PanelPetBattleInfo::m_stars),
    PetStars::member("starIcon3", 4, &PanelPetBattleInfo::m_stars),
    PetStars::member("starIcon4", 5, &PanelPetBattleInfo::m_stars),
    handler("closePressed", &PanelPetBattleInfo::closePressed),
};

void PanelPetBattleInfo::setPet(TAVPet* pet) {
    m_pet = pet;
    const TAVPetModel* kind = pet ? pet->getPetModel() : nullptr;
    // Nothing is redrawn without a usable model, but m_pet has already changed, so closePressed()
    // follows the new pet.
    if (!kind || kind->id == 0) return;
    setName(kind->name);
    setQuality(kind->quality);
    setPetIcon(kind->icon);
    setTypeIcon(kind->atkType);
    setText(m_level, engine::formatted(" Lv%d", pet->m_level));
    // Comes after setName() and the level's text, because the level is placed relative to the
    // name.
    PetViewHelper::putBehind(m_level, m_name, 0);
    setText(m_leaderValue, std::to_string(pet->getRequiredLP()));
    setPetReLevelIcon(pet->m_rLevel);
}

void PanelPetBattleInfo::setPetIcon(int icon) {
    engine::log("iconFile=%s", PetViewHelper::getPetHeadIconFile(icon).c_str());
    PetViewHelper::showHead(m_iconLayer, icon);
}

void PanelPetBattleInfo::setTypeIcon(int atkType) {
    // Any other attack type leaves the sign as it was.
    const bool isKnown = atkType == MeleeAttack || atkType == MagicAttack;
    if (isKnown) setPicture(m_typeIcon, PetViewHelper::getTypeIconPath(atkType));
}

void PanelPetBattleInfo::setPetReLevelIcon(int rLevel) {
    engine::log("rLevel=%d", rLevel);
    // A negative number keeps the old picture. From 0 on it becomes part of the file name, so 3
    // gives word_r3.png.
    if (rLevel < 0) return;
    setPicture(m_rLevelIcon, engine::formatted("game/gui/panelResources/pet/word_r%d.png", rLevel));
}

void PanelPetBattleInfo::closePressed() {
    if (m_pet) PetRequests::sendUnsetBattlePet(m_pet->m_id);
}
