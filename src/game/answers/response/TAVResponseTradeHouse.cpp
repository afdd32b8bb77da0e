/*
 * Carries replies of the trade house to TradeMgr and the open trade views. Parsing keeps the
 * operation and, when browsing, the goods. Then execute stores the player's own goods, deals with
 * a refusal, and otherwise confirms the operation or refreshes the lists. Cancel and GetMoney act
 * on the good that TradeMgr holds as the current one, not on the ID in the reply.
 */
#include "game/answers/response/TAVResponseTradeHouse.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgTradeHouse.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/trade/TAVTradeView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// The good whose button was pressed is no longer on sale.
void removeCurrentGood(const std::string& text) {
    Toasts::showToastText(text);
    // The current good is used without a check, so callers must make sure that there is one.
    TradeMgr::instance()->removeSellTradeGoodByID(TradeMgr::instance()->getCurrentGood()->m_id);
    // Comes after the removal, so that the sell list is rebuilt without the good.
    for (auto* window : openViews<TAVTradeView>()) window->updateSellList();
}

}  // namespace

std::string TAVResponseTradeHouse::toString() {
    return "TradeHouse " + TAVResponse::toString();
}

void TAVResponseTradeHouse::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readSignedByte();
    engine::log("TAVResponseTradeGood OP %c", m_op);
    int32_t tradeID = 0;
    switch (m_op) {
        case TAVMsgTradeHouse::SellItem:
            engine::log("%s", rcText.c_str());
            break;
        case TAVMsgTradeHouse::BuyItem:
            // The ID is read for the log only and is not kept for execute.
            tradeID = in->readInt();
            engine::log("TAVMsgTradeHouse::OP_BUY tradeID=%d", tradeID);
            break;
        case TAVMsgTradeHouse::Cancel:
            tradeID = in->readInt();
            engine::log("TAVMsgTradeHouse::OP_CANCEL tradeID=%d", tradeID);
            break;
        case TAVMsgTradeHouse::GetMoney:
            tradeID = in->readInt();
            engine::log("TAVMsgTradeHouse::OP_GET_MONEY tradeID=%d", tradeID);
            break;
        case TAVMsgTradeHouse::BrowseGood:
        case TAVMsgTradeHouse::BrowseMyGood:
            goodList = in->readObjectList<TAVTradeGood>();
            break;
        default:
            break;
    }
}

void TAVResponseTradeHouse::execute() {
    log("ResponseTradeHouse::execute");
    TradeMgr* trade = TradeMgr::instance();
    // After a failure this list is empty.
    if (m_op == TAVMsgTradeHouse::BrowseMyGood) trade->setSellTradeList(goodList);
    const bool isBrowsing = m_op == TAVMsgTradeHouse::BrowseGood || m_op == TAVMsgTradeHouse::BrowseMyGood;
    // A failed browse without a text doesn't count as a refusal: it goes on to the switch, and the
    // views are refreshed with no goods. With a text, or for another operation such as BuyItem,
    // the failure ends here.
    if (hasFailed() && (!rcText.empty() || !isBrowsing)) {
        Toasts::showToastText(rcText);
        // The reply doesn't say whether it was a search, or the next page.
        trade->setNewSearch(false);
        for (auto* window : openViews<TAVTradeView>()) window->pageIsRefused();
        return;
    }
    log("TAVResponseTradeGood OP %d", m_op);
    const TAVTradeGood* current = trade->getCurrentGood();
    switch (m_op) {
        case TAVMsgTradeHouse::SellItem:
            Toasts::showToastText("商品已成功上架");
            break;
        case TAVMsgTradeHouse::BuyItem:
            Toasts::showToastText("已成功购买该商品!");
            break;
        case TAVMsgTradeHouse::Cancel:
            // Without a current good there is nothing to remove, and no toast appears either.
            if (current) removeCurrentGood("下架商品已经放进你的背包");
            break;
        case TAVMsgTradeHouse::GetMoney:
            // The text, with the income in it, is complete before removeCurrentGood starts, so
            // current is read while the good is still in the list.
            if (current) removeCurrentGood("交易成功，获得" + std::to_string(current->getIncome()) + "钻石!");
            break;
        case TAVMsgTradeHouse::BrowseGood:
            // The goods found go straight to the views; unlike the player's own, they are not
            // stored in TradeMgr here.
            for (auto* window : openViews<TAVTradeView>()) window->refreshBuyListView(goodList);
            break;
        case TAVMsgTradeHouse::BrowseMyGood:
            // Needs no list, because the goods were given to TradeMgr at the start of this method.
            for (auto* window : openViews<TAVTradeView>()) window->updateSellList();
            break;
        default:
            break;
    }
}
