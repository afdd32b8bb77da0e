/*
 * Passes the server's answers and tab changes on to the mall's window, and drops them while
 * getView gives none, so a caller need not check whether the window exists. It also watches
 * executed actions and shows a toast when a payment has succeeded.
 */
#include "game/view/shop/TAVShopScene.h"

#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/view/widget/Toasts.h"

void TAVShopScene::gotoTabView(int tab, bool isPressed) {
    if (getView()) getView()->gotoTab(tab, isPressed);
}

void TAVShopScene::actionDidExecute(TAVAction* action) {
    if (action->type == TAVActionType::PaySucceeded) Toasts::showToastText("充值成功!");
}

void TAVShopScene::updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (getView()) getView()->updateShopItemView(offers);
}

void TAVShopScene::updatePayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers) {
    if (getView()) getView()->updatePayInfoView(offers);
}

void TAVShopScene::updateItemCount(int32_t leftCount, int32_t itemID) {
    if (getView()) getView()->updateItemCount(leftCount, itemID);
}

void TAVShopScene::updateVIPInfo() {
    if (getView()) getView()->updateVIPInfo();
}
