#include "game/view/social/TAVRelationPopupView.h"

#include "game/view/social/PanelCellRelationTable.h"

TAVRelationPopupView* TAVRelationPopupView::create() {
    return engine::createWithInit<TAVRelationPopupView>();
}

TAVRelationPopupView::TAVRelationPopupView() : FriendsPopup(!HAS_TAB) {
    setTitle("好友");
    getContentLayer()->addChild(getFriends());
}
