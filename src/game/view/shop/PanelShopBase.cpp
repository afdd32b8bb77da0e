#include "game/view/shop/PanelShopBase.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/shop/TAVShopConfirmPopupView.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"

void PanelShopBase::onLoadCompleted() {
    ShopViewPage::onLoadCompleted();
    setVisible(false);
}

void PanelShopBase::setShopID(int32_t id) {
    constexpr int kNothing = -1;
    if (id != m_shopID) setSelectIndex(kNothing);  // it may sell the same, too
    m_shopID = id;
}

void PanelShopBase::setShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    setVisible(!offers.empty());
    setShown(m_shopBuyLayer, true);
    showOffers(offers);
}

void PanelShopBase::refreshItemCount(int32_t leftCount, int32_t itemID) {
    if (TAVShopItem* offer = getOffer(itemID)) offer->m_remainCount = leftCount;
    refreshInfoView(getSelectedOffer());
}

void PanelShopBase::refreshPlayerPoint() {
    refreshConsume(getSelectedOffer());
}

void PanelShopBase::setBuyButtonText(const std::string& text) {
    Buttons::setControlButtonTitle(m_buyButton, text);
}

bool PanelShopBase::getExchange() const {
    constexpr int8_t kSale = 1;
    return m_isExchange || (getSelectedOffer() && getSelectedOffer()->m_type != kSale);
}

// ---- Buying

void PanelShopBase::onBuyPressed() {
    constexpr int kExchangeTab = 1;
    const int count = getCount();
    if (count <= 0) return Toasts::showToastText("购买数量必须大于0！");
    const TAVShopItem* offer = getSelectedOffer();
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    if (!item || item->isMissing) return;
    if (count > item->maxStackCount) return Toasts::showToastText("超过可购买的上限！");

    m_order = {m_shopID, offer->m_itemID, static_cast<int16_t>(count),
               m_tab == kExchangeTab || getExchange()};
    TAVShopConfirmPopupView* question = TAVShopConfirmPopupView::create();
    question->setShopItemInfo(offer, count);
    question->setListener(this);
    Popups::open(question);
}

void PanelShopBase::confrimOkPressed() {
    const auto send = m_order.isExchange ? ShopRequests::sendExchangeShop : ShopRequests::sendBuyShop;
    send(m_order.shopID, m_order.itemID, m_order.count);
}
