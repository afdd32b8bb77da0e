/*
 * Spreads the player's pet places over pages that scroll. refreshView() works out the number of
 * pages and rebuilds them all, and createPage() fills one page, starting at the place that its
 * number gives.
 */
#include "game/view/pet/PanelPetGallery.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/pet/PanelPetGalleryPage.h"
#include "game/world/CWorld.h"
#include "libs/uiExtension/ScrollLayer.h"

const LayoutBindings<PanelPetGallery> PanelPetGallery::s_bindings = {
    member("galleryView", &PanelPetGallery::m_pagesLayer),
};

void PanelPetGallery::refreshView() {
    constexpr engine::Point kDots{230, -23};
    constexpr int kPerPage = PanelPetGalleryPage::TILES;
    if (!m_pagesLayer) return;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const int places = player ? player->getMaxPetCount() : 0;
    const int tiles = places < TAVGameCfg::MAX_PET_SLOT_COUNT ? places + 1 : places;
    // Rounds up, so that a partly filled page counts. Twelve places and the offer make 13 tiles,
    // and (13 + 5) / 6 gives 3 pages.
    const auto pages = static_cast<size_t>((tiles + kPerPage - 1) / kPerPage);
    // Without this the old pages and their reminder would stay under the new ones.
    m_pagesLayer->removeAllChildren();
    m_pagesLayer->addChild(initScrollLayer(pages));
    addReminder(m_pagesLayer, pages, kDots);
}

engine::Node* PanelPetGallery::createPage(size_t number) {
    PanelPetGalleryPage* page = PanelPetGalleryPage::createView();
    if (page) page->setPetList(this, number * PanelPetGalleryPage::TILES);
    return page;
}

void PanelPetGallery::scrollLayerScrollingStarted(ScrollLayer* layer) {
    PetPages::scrollLayerScrollingStarted(layer);
    engine::log("PanelPetGallery::scrollLayerScrollingStarted!!!!!");
}
