/*
 * Handles the answers of shops. parseDataBlock reads the operation and, for a Browse that
 * succeeded, the shop and its offers. execute toasts the text, then gives the offers to the
 * running scene through showOffers or, after an Exchange, refreshes what the ladder or guild scene
 * shows of the player. The class of the running scene decides where offers go; the shop's id
 * matters only when no shop scene is running.
 */
#include "game/answers/response/TAVResponseBrowseItemShop.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/view/guild/TAVGuildShopScene.h"
#include "game/view/rank/TAVRankScene.h"
#include "game/view/scene/FreeScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/shop/TAVNPCShopScene.h"
#include "game/view/shop/TAVShopScene.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBrowseItemShop::toString() {
    return RecordText("BrowseItemShop " + TAVResponse::toString())
        .add("m_shopID", m_shopID)
        .add("shopName", shopName)
        .add("shopItemSize", shopItems.size())
        .addEach("shopItems[i]", shopItems);
}

void TAVResponseBrowseItemShop::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // Read before the failure check, so that execute knows the operation of a failed answer, too.
    m_op = in->readByte();
    if (hasFailed() || m_op != TAVMsgItemShop::Browse) return;
    m_shopID = in->readInt();
    shopName = in->readString();
    shopItems = in->readObjectList<TAVShopItem>();
}

void TAVResponseBrowseItemShop::execute() {
    log("ResponseBrowseItemShop::execute");
    // Toasted whatever the result is, which is why toastFailure isn't used here.
    Toasts::showToastText(rcText);
    log("rtCode = %d", rc);
    log("m_op=%d", m_op);
    if (m_op == TAVMsgItemShop::Browse) showOffers();
    if (m_op != TAVMsgItemShop::Exchange) return;
    // The ladder scene is refreshed after a failed exchange as well, the guild shop only after a
    // successful one.
    if (auto* scene = runningScene<TAVRankScene>()) scene->refreshLadderExchangeItemInfo();
    if (auto* scene = runningScene<TAVGuildShopScene>(); scene && !hasFailed()) scene->refreshPlayerPoint();
}

/// Shows the offers in the shop that is open. If none is open, the mall opens with its own offers. Those of
/// another shop have come too late: the player has left it.
void TAVResponseBrowseItemShop::showOffers() {
    constexpr int kFirstTab = 0;
    if (auto* scene = runningScene<TAVRankScene>()) {
        scene->refreshLadderExchangeView(shopItems);
    } else if (auto* scene = runningScene<TAVGuildShopScene>()) {
        // After a failure shopItems is empty, so the guild shop keeps the list that it already
        // shows.
        if (!hasFailed()) scene->refreshShopItemList(shopItems);
    } else if (auto* scene = runningScene<TAVNPCShopScene>()) {
        scene->updateShopList(shopItems);
    } else if (auto* scene = runningScene<TAVShopScene>()) {
        scene->updateShopList(shopItems);
    } else if (m_shopID == TAVShopView::getShopID(kFirstTab) && !shopItems.empty() && mayReplaceScene()) {
        // Reached only with the shop id of the first tab, at least one offer and a scene that may
        // be replaced. A failed answer has no offers and so never opens the mall.
        TAVSceneManager::gotoShop(shopItems, kFirstTab, false);
    }
}
