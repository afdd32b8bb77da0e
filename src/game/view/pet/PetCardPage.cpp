/*
 * Keeps a pet and hands it to a PanelPetInfo card, which is created on loading and placed where
 * the layout has its petInfoLayer.
 */
#include "game/view/pet/PetCardPage.h"

#include "game/view/pet/PanelPetInfo.h"

void PetCardPage::setData(TAVPet* pet) {
    m_pet = pet;
    refreshView();
}

void PetCardPage::refreshView() {
    if (m_card) m_card->setDate(m_pet);
}

void PetCardPage::onLoadCompleted() {
    m_card = PanelPetInfo::createView();
    if (!m_card) return;
    if (m_petInfoLayer) m_card->setPosition(m_petInfoLayer->position());
    addChild(m_card);
}
