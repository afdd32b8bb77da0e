/*
 * Wraps one evolution page in a large popup, and passes the pet and later refreshes on to it.
 * Without a page the popup still opens, but it is empty and both calls do nothing.
 */
#include "game/view/pet/TAVPetEvolutionPopupView.h"

#include "game/view/pet/PanelNewPetEvolution.h"

TAVPetEvolutionPopupView* TAVPetEvolutionPopupView::create() {
    return engine::createWithInit<TAVPetEvolutionPopupView>();
}

TAVPetEvolutionPopupView::TAVPetEvolutionPopupView()
    : TAVBasePopupView(PopupType::Large), m_content(PanelNewPetEvolution::createView()) {
    setTitle("宠物进化");
    setTag(TAG);
    if (m_content) getContentLayer()->addChild(m_content);
}

void TAVPetEvolutionPopupView::setPet(TAVPet* pet) {
    if (m_content) m_content->setPet(pet);
}

void TAVPetEvolutionPopupView::updateView(int32_t petID) {
    if (m_content) m_content->refreshEvolutionView(petID);
}
