/*
 * Puts the friends list straight into a window without tabs. Writing a letter is handled here and
 * does not remove the menu; the other choices, and a menu without a friend, go to FriendsPopup.
 * Cancelling a question is only logged.
 */
#include "game/view/social/TAVRelationPopupView.h"

#include "game/view/popup/MenuPopupView.h"
#include "game/view/social/PanelCellRelationView.h"
#include "game/world/social/MenuHelper.h"

TAVRelationPopupView* TAVRelationPopupView::create() {
    return engine::createWithInit<TAVRelationPopupView>();
}

TAVRelationPopupView::TAVRelationPopupView() : FriendsPopup(!HAS_TAB) {
    setTitle("好友");
    getContentLayer()->addChild(getFriends());
}

void TAVRelationPopupView::onMenuSelected(MenuPopupView* menu, const std::string& text) {
    auto* receiver = dynamic_cast<TAVPlayerRelation*>(menu->getObject());
    if (!receiver || text != MenuHelper::WRITE_MAIL) return FriendsPopup::onMenuSelected(menu, text);
    engine::log("TAVRelationPopupView::onMenuSelected");
    writeTo(receiver);
}

void TAVRelationPopupView::confrimCancelPressed(PanelConfirm* /*dialog*/) {
    engine::log("Cancel");
}
