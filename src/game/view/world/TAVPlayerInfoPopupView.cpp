#include "game/view/world/TAVPlayerInfoPopupView.h"

#include "engine/util/NotBuilt.h"

TAVPlayerInfoPopupView* TAVPlayerInfoPopupView::create() {
    notBuilt("TAVPlayerInfoPopupView::create");
    return nullptr;
}

void TAVPlayerInfoPopupView::initViewByData(TAVPlayerInfo* /*info*/) {
    notBuilt("TAVPlayerInfoPopupView::initViewByData");
}

void TAVPlayerInfoPopupView::setViewType(int /*viewType*/) {
    notBuilt("TAVPlayerInfoPopupView::setViewType");
}
