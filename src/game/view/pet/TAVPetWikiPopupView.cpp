/*
 * Shows a PanelPetWiki in a window of type FullView. Closing it changes to the world scene instead
 * of running the base class's close.
 */
#include "game/view/pet/TAVPetWikiPopupView.h"

#include "game/view/pet/PanelPetWiki.h"
#include "game/view/scene/TAVSceneManager.h"

TAVPetWikiPopupView* TAVPetWikiPopupView::createView() {
    return engine::createWithInit<TAVPetWikiPopupView>();
}

TAVPetWikiPopupView::TAVPetWikiPopupView() : TAVBasePopupView(PopupType::FullView) {
    setTitle("图鉴");
    if (PanelPetWiki* wiki = PanelPetWiki::createView()) addChild(wiki);
}

void TAVPetWikiPopupView::onClose() {
    TAVSceneManager::gotoWorld();
}
