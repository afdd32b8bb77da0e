/*
 * Handles the replies to browsing, buying and exchanging in a shop. `parseDataBlock` reads the
 * operation, and for a successful browse also the offers; `execute` then shows the server's text
 * and updates whichever scene is running. Only browsing leads to `showOffers`, and only an
 * exchange refreshes what the player can still spend.
 */
#include "game/net/response/TAVResponseBrowseItemShop.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgItemShop.h"
#include "game/scene/RunningScene.h"
#include "game/scene/TAVGuildShopScene.h"
#include "game/scene/TAVNPCShopScene.h"
#include "game/scene/TAVRankScene.h"
#include "game/scene/TAVSceneManager.h"
#include "game/scene/TAVShopScene.h"
#include "game/view/TAVViewHelper.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBrowseItemShop::toString() {
    std::string text =
        engine::formatted("BrowseItemShop %s m_shopID=%d shopName=%s shopItemSize=%zu",
                          TAVResponse::toString().c_str(), m_shopID, shopName.c_str(), shopItems.size());
    for (const auto& item : shopItems) text += " shopItems[i]=" + item->toString();
    return text;
}

void TAVResponseBrowseItemShop::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // The operation is read before the check for failure, because `execute` needs it after a
    // failed request, too.
    m_op = in->readByte();
    if (hasFailed() || m_op != TAVMsgItemShop::Browse) return;
    m_shopID = in->readInt();
    shopName = in->readString();
    shopItems = in->readObjectList<TAVShopItem>();
}

// The text is shown for success and failure alike. A purchase ends after the toast, as it is
// neither a browse nor an exchange.
void TAVResponseBrowseItemShop::execute() {
    log("ResponseBrowseItemShop::execute");
    TAVViewHelper::showToastText(rcText);
    log("rtCode = %d", rc);
    log("m_op=%d", m_op);
    if (m_op == TAVMsgItemShop::Browse) showOffers();
    if (m_op != TAVMsgItemShop::Exchange) return;
    if (auto* scene = runningScene<TAVRankScene>()) scene->refreshLadderExchangeItemInfo();
    if (auto* scene = runningScene<TAVGuildShopScene>(); scene && !hasFailed()) scene->refreshPlayerPoint();
}

/// In the shop that is open, or in a new one.
void TAVResponseBrowseItemShop::showOffers() {
    // The first scene that matches takes the offers. A new shop is opened only if none of these is
    // running and there is something to show, so a reply without offers never leads to an empty
    // shop.
    if (auto* scene = runningScene<TAVRankScene>()) {
        scene->refreshLadderExchangeView(shopItems);
    } else if (auto* scene = runningScene<TAVGuildShopScene>()) {
        // After a failure the guild shop keeps the list it has.
        if (!hasFailed()) scene->refreshShopItemList(shopItems);
    } else if (auto* scene = runningScene<TAVNPCShopScene>()) {
        scene->updateShopList(shopItems);
    } else if (auto* scene = runningScene<TAVShopScene>()) {
        scene->updateShopList(shopItems);
    } else if (!shopItems.empty()) {
        constexpr int kFirstTab = 0;
        TAVSceneManager::gotoShop(shopItems, kFirstTab, false);
    }
}
