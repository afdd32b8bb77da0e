/*
 * Adds the shop's id, its offers and the purchase to the common offer page. A purchase takes two
 * steps: onBuyPressed() checks the number, stores an order and opens a question, and
 * confrimOkPressed() sends the stored order once the player agrees. The shop's id must be set
 * before its list, because a changed id clears the selection, and the list then selects its first
 * offer.
 */
#include "game/view/shop/PanelShopBase.h"

#include "engine/util/QVTimeUtil.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/shop/CostRow.h"
#include "game/view/shop/TAVShopConfirmPopupView.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"

namespace {

// In milliseconds. The 64-bit type keeps long times from overflowing: 43,200 minutes give
// 2,592,000,000, more than an int can hold.
constexpr int64_t kMinute = 60'000;

std::string pointsText(int64_t price) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    const int32_t owned = player ? player->get(TAVAttrID::GPoints) : 0;
    return "积分 " + std::to_string(price) + "（当前积分:" + std::to_string(owned) + "）";
}

}  // namespace

void PanelShopBase::onLoadCompleted() {
    ShopViewPage::onLoadCompleted();
    // The page stays hidden until setShopItemList() gets at least one offer.
    setVisible(false);
}

void PanelShopBase::setShopID(int32_t id) {
    constexpr int kNothing = -1;
    // otherwise the same item would stay selected in the new shop
    if (id != m_shopID) setSelectIndex(kNothing);
    m_shopID = id;
}

void PanelShopBase::setShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    m_offers = offers;
    setVisible(!offers.empty());
    if (offers.empty()) return;
    setShown(m_shopBuyLayer, true);
    showOffers(offers);
}

void PanelShopBase::refreshItemCount(int32_t leftCount, int32_t itemID) {
    for (TAVShopItem* offer : m_offers)
        if (offer->m_itemID == itemID) offer->m_remainCount = leftCount;
    // Goes through the same path as a new list, so the rows and the details both show the new
    // count. The list is assigned to itself on the way, which a vector allows.
    setShopItemList(m_offers);
}

void PanelShopBase::refreshPlayerPoint() {
    const TAVShopItem* offer = getSelectedOffer();
    if (offer && offer->m_gpoints > 0) setText(m_labGPoint, pointsText(offer->m_gpoints));
}

void PanelShopBase::addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) {
    if (offer.m_gpoints > 0) row.addText(m_labGPoint, pointsText(offer.m_gpoints * count));
    // m_cost1 is free for this text, because an offer without a money price has put no amount
    // there. An offer that costs only items gets it too, next to the list of those items.
    if (!offer.costsMoney() && offer.m_gpoints <= 0) row.addText(m_cost1, "无");
}

void PanelShopBase::showTime(const TAVItem& item) {
    if (!item.isExpiring()) return;
    // A fixed date takes precedence over a duration in minutes.
    setText(m_labTime,
            "时效：" + (item.expireDate > 0 ? QVTimeUtil::getTimeStr(item.expireDate, "%m月%d日后到期")
                                            : QVTimeUtil::getTimeStr(item.expireMinutes * kMinute)));
    setShown(m_labTime, true);
}

void PanelShopBase::setBuyButtonText(const std::string& text) {
    Buttons::setControlButtonTitle(m_buyButton, text);
}

bool PanelShopBase::getExchange() const {
    constexpr int8_t kSale = 1;
    // Each type other than 1 is an exchange, even after setExchange(false).
    return m_isExchange || (getSelectedOffer() && getSelectedOffer()->m_type != kSale);
}

// ---- Buying

void PanelShopBase::onBuyPressed() {
    constexpr int kExchangeTab = 1;
    const int count = getCount();
    if (count <= 0) return Toasts::showToastText("购买数量必须大于0！");
    const TAVShopItem* offer = getSelectedOffer();
    const TAVItem* item = getItemOf(offer);
    if (!item) return;
    if (count > item->maxStackCount) return Toasts::showToastText("超过可购买的上限！");

    // The order must be complete before the popup opens, since the answer is handled from m_order
    // alone.
    m_order = {m_shopID, offer->m_itemID, static_cast<int16_t>(count),
               m_tab == kExchangeTab || getExchange()};
    TAVShopConfirmPopupView* question = TAVShopConfirmPopupView::create();
    question->setShopItemInfo(offer, count);
    question->setListener(this);
    Popups::open(question);
}

void PanelShopBase::confrimOkPressed() {
    // Both requests take the same arguments, so only the function differs. The selection and the
    // box aren't read again, and the player gets what he was asked about.
    const auto send = m_order.isExchange ? ShopRequests::sendExchangeShop : ShopRequests::sendBuyShop;
    send(m_order.shopID, m_order.itemID, m_order.count);
}
