/*
 * Fills one gallery page with its tiles, which are created once on loading and then given their
 * contents by setPetList().
 */
#include "game/view/pet/PanelPetGalleryPage.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetSlot.h"
#include "game/world/CWorld.h"

const LayoutBindings<PanelPetGalleryPage> PanelPetGalleryPage::s_bindings = {
    members("slot%d", 1, &PanelPetGalleryPage::m_places),
};

void PanelPetGalleryPage::onLoadCompleted() {
    for (size_t i = 0; i < m_tiles.size(); i++) {
        m_tiles[i] = PanelPetSlot::createView();
        if (m_places[i] && m_tiles[i]) m_places[i]->addChild(m_tiles[i]);
    }
}

void PanelPetGalleryPage::setPetList(PanelPetGallery* gallery, size_t start) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    std::vector<engine::Ref<TAVPet>> pets;
    if (player) player->getPetList(pets);
    const auto owned = static_cast<size_t>(player ? player->getMaxPetCount() : 0);
    const auto most = static_cast<size_t>(TAVGameCfg::MAX_PET_SLOT_COUNT);
    for (size_t i = 0; i < m_tiles.size(); i++) {
        const size_t index = start + i;
        if (!m_tiles[i]) continue;
        // The index counts across all pages. With 8 places, a higher limit and start = 6, the
        // tiles show places 6 and 7, offer place 8 and hide 9 to 11.
        const bool isForSale = index == owned && index < most;
        m_tiles[i]->setVisible(index < owned || isForSale);
        m_tiles[i]->setGallery(gallery);
        // A player can have more places than pets. Such a place gets null, and the check against
        // the size keeps the access inside the list.
        m_tiles[i]->setSlotDate(index < owned && index < pets.size() ? pets[index] : nullptr, isForSale);
    }
}
