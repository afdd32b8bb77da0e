#include "game/view/pet/PanelPetWikiPage.h"

#include <algorithm>

#include "game/view/pet/PanelPetWikiSlot.h"

const LayoutBindings<PanelPetWikiPage> PanelPetWikiPage::s_bindings = {
    member("slotLayer1", &PanelPetWikiPage::m_places, 0),
    member("slotLayer2", &PanelPetWikiPage::m_places, 1),
    member("slotLayer3", &PanelPetWikiPage::m_places, 2),
    member("slotLayer4", &PanelPetWikiPage::m_places, 3),
    member("slotLayer5", &PanelPetWikiPage::m_places, 4),
    member("slotLayer6", &PanelPetWikiPage::m_places, 5),
    member("slotLayer7", &PanelPetWikiPage::m_places, 6),
    member("slotLayer8", &PanelPetWikiPage::m_places, 7),
    member("slotLayer9", &PanelPetWikiPage::m_places, 8),
    member("slotLayer10", &PanelPetWikiPage::m_places, 9),
    member("slotLayer11", &PanelPetWikiPage::m_places, 10),
    member("slotLayer12", &PanelPetWikiPage::m_places, 11),
    member("slotLayer13", &PanelPetWikiPage::m_places, 12),
    member("slotLayer14", &PanelPetWikiPage::m_places, 13),
    member("slotLayer15", &PanelPetWikiPage::m_places, 14),
    member("slotLayer16", &PanelPetWikiPage::m_places, 15),
    member("slotLayer17", &PanelPetWikiPage::m_places, 16),
    member("slotLayer18", &PanelPetWikiPage::m_places, 17),
    member("slotLayer19", &PanelPetWikiPage::m_places, 18),
    member("slotLayer20", &PanelPetWikiPage::m_places, 19),
};

void PanelPetWikiPage::setPetModelList(PanelPetWiki* wiki, const TableRows<TAVPetModel>& models,
                                       size_t start) {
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
