/*
 * Draws one pet as a figure with its name, stars and signs. setSlotDate shows or hides all parts
 * together and stores the pet, and refreshView copies its values into them. The figure view is
 * created once on loading and refilled for each pet.
 */
#include "game/view/pet/PanelNewPetSlot.h"

#include "game/view/pet/PetViewHelper.h"
#include "game/world/figure/QVSpriteImageView.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelNewPetSlot> PanelNewPetSlot::s_bindings = {
    member("slot_bg", &PanelNewPetSlot::m_background),
    member("text_name", &PanelNewPetSlot::m_name),
    member("raceIcon", &PanelNewPetSlot::m_raceIcon),
    member("icon_type", &PanelNewPetSlot::m_typeIcon),
    member("icon_r", &PanelNewPetSlot::m_rLevelIcon),
    member("layerSpriteIcon", &PanelNewPetSlot::m_layerSpriteIcon),
    member("starLayer", &PanelNewPetSlot::m_starLayer),
};

void PanelNewPetSlot::setSlotDate(TAVPet* pet) {
    // The background is not in this list, so an empty slot still shows its frame. Null leaves
    // m_pet as it was, with its parts hidden.
    for (engine::Node* part : std::initializer_list<engine::Node*>{
             m_name, m_typeIcon, m_raceIcon, m_rLevelIcon, m_layerSpriteIcon, m_starLayer})
        setShown(part, pet != nullptr);
    if (!pet) return;
    m_pet = pet;
    refreshView();
}

void PanelNewPetSlot::refreshView() {
    if (!m_pet) return;
    constexpr engine::Point kStarRow{87.5f, 15};
    constexpr float kStarStep = 18;
    setText(m_name, m_pet->m_name);
    // The helpers write into the existing views, so this can be repeated whenever the pet's values
    // change.
    PetViewHelper::showFigure(m_figure, m_pet);
    PetViewHelper::showAttackType(m_typeIcon, m_pet);
    PetViewHelper::showStarRow(m_starLayer, m_pet->m_quality, kStarRow, kStarStep);
    PetViewHelper::showRLevel(m_rLevelIcon, m_pet);
    PetViewHelper::showSign(m_raceIcon, PetViewHelper::getRaceIconPath(m_pet->getRace()));
}

void PanelNewPetSlot::disableBackground() {
    if (m_background) m_background->setEnabled(false);
}

void PanelNewPetSlot::onLoadCompleted() {
    // Has to exist before the first pet arrives, since refreshView only fills the figure and never
    // creates it.
    m_figure = PetViewHelper::addFigure(m_layerSpriteIcon);
}
