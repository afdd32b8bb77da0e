#include "game/view/rank/PanelLadderExchange.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/Button.h"

void PanelLadderExchange::onLoadCompleted() {
    ShopViewPage::onLoadCompleted();
    Buttons::setControlButtonTitle(m_buyButton, "兑换");
    setShown(m_shopBuyLayer, false);
    setShown(m_labGPoint, false);
}

void PanelLadderExchange::refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    setShown(m_shopBuyLayer, !offers.empty());
    showOffers(offers);
}

void PanelLadderExchange::onBuyPressed() {
    constexpr int kQuestion = 0;
    const TAVShopItem* offer = getSelectedOffer();
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    if (!item || item->isMissing) return;
    const int count = getCount();
    if (count <= 0) return Toasts::showToastText("购买数量必须大于0！");
    if (count > item->maxStackCount) return Toasts::showToastText("超过可兑换数量上限！");
    m_order = {offer->m_itemID, static_cast<int16_t>(count)};
    if (item->type != TAVItem::Mount) return send();
    Popups::showConfirm(kQuestion, "兑换新坐骑后，原坐骑镶嵌的宝石和强化属性会消失，确定要兑换新坐骑吗？",
                        !Popups::kHasCloseButton, Popups::kTwoButtons, !Popups::kRed, this);
}

void PanelLadderExchange::confrimOkPressed(PanelConfirm* /*dialog*/) {
    send();
}

void PanelLadderExchange::send() const {
    ShopRequests::sendExchangeShop(SHOP, m_order.itemID, m_order.count);
}
