/*
 * Fills one page of the encyclopaedia by giving each model in a window of the list a new
 * PanelPetWikiSlot, whose place is the model's distance from `start`.
 */
#include "game/view/pet/PanelPetWikiPage.h"

#include <algorithm>

#include "game/view/pet/PanelPetWikiSlot.h"

const LayoutBindings<PanelPetWikiPage> PanelPetWikiPage::s_bindings = {
    members("slotLayer%d", 1, &PanelPetWikiPage::m_places),
};

void PanelPetWikiPage::setPetModelList(PanelPetWiki* wiki, const TableRows<TAVPetModel>& models,
                                       size_t start) {
    // With 45 models and a start of 40, the end is 45, so places 0 to 4 are filled and the others
    // stay untouched.
    const size_t end = std::min(models.size(), start + ENTRIES);
    for (size_t i = start; i < end; i++) setPetWikiSoltView(wiki, i - start, models[i]);
}

void PanelPetWikiPage::setPetWikiSoltView(PanelPetWiki* wiki, size_t index, TAVPetModel* model) {
    if (!m_places[index]) return;
    m_places[index]->removeAllChildren();
    PanelPetWikiSlot* slot = PanelPetWikiSlot::createView();
    if (!slot) return;
    slot->setWiki(wiki);
    slot->setPetModel(model);
    m_places[index]->addChild(slot);
}
