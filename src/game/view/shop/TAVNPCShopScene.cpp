/*
 * Gives the view its shop id before requesting the offers, so setshopID() must be called before
 * the scene is entered.
 */
#include "game/view/shop/TAVNPCShopScene.h"

#include "game/net/requests/ShopRequests.h"

void TAVNPCShopScene::onEnter() {
    WindowScene::onEnter();
    if (getView()) getView()->setShopID(m_shopID);
    ShopRequests::sendBrowseShop(m_shopID);
}

void TAVNPCShopScene::updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    if (getView()) getView()->updateShopItemView(offers);
}
