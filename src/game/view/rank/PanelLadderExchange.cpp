/*
 * Sells goods for fame on top of the general shop page, which supplies the offers, the selection
 * and the count. A press on the buy button checks the count, stores the order and sends it, either
 * at once or after the player has agreed in a dialog.
 */
#include "game/view/rank/PanelLadderExchange.h"

#include "game/data/item/TAVItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/popup/Popups.h"
#include "game/view/shop/CostRow.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CWorld.h"
#include "platform/engine/control/Button.h"

void PanelLadderExchange::onLoadCompleted() {
    ShopViewPage::onLoadCompleted();
    Buttons::setControlButtonTitle(m_buyButton, "兑换");
    // The purchase area stays hidden until a refresh brings at least one offer.
    setShown(m_shopBuyLayer, false);
    setShown(m_labGPoint, false);
}

void PanelLadderExchange::refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers) {
    setShown(m_shopBuyLayer, !offers.empty());
    setCount("1");
    showOffers(offers);
}

void PanelLadderExchange::refreshConsume(const TAVShopItem* offer) {
    if (offer) engine::log("itemCount=%d", getCount());
    ShopViewPage::refreshConsume(offer);
}

/// Shows the price in fame, even if it is 0.
void PanelLadderExchange::addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // A negative fame means that the offer has no price in fame, while 0 is still shown. With a
    // price of 50, a count of 3 and 400 fame in hand, the row reads "声望:150(当前400)". The text "无"
    // appears only if the offer costs neither money nor fame.
    if (offer.m_fame >= 0 && player)
        row.addText(m_fameLabel, "声望:" + std::to_string(offer.m_fame * count) + "(当前" +
                                     std::to_string(player->get(TAVAttrID::Fame)) + ")");
    if (!offer.costsMoney() && offer.m_fame < 0) row.addText(m_cost1, "无");
}

void PanelLadderExchange::onBuyPressed() {
    constexpr int kQuestion = 0;
    const TAVShopItem* offer = getSelectedOffer();
    const TAVItem* item = getItemOf(offer);
    // `offer` is read only after this check, so a press without an item ends here.
    if (!item) return;
    const int count = getCount();
    if (count < 1) return Toasts::showToastText("购买数量必须大于0！");
    if (count > item->maxStackCount) return Toasts::showToastText("超过可兑换数量上限！");
    // Stored before the branch, because `send` reads the order from here both on the direct way
    // and after the dialog.
    m_order = {offer->m_itemID, static_cast<int16_t>(count)};
    // A new mount costs the old one its gems and upgrades, so only this type of item needs a
    // confirmation.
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
