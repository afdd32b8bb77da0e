/*
 * Shows one good, either as an offer to buy or as the player's own, and sends the request that
 * belongs to the pressed button. refreshViewByTradeGood stores the good, fills the parts that both
 * forms share, and then arranges the buttons and labels for the form asked for. Buying and
 * collecting money send at once, while taking a good back waits for a confirmation. After
 * collecting or taking back, TradeMgr is also told which good it was.
 */
#include "game/view/trade/PanelTradeItemInfo.h"

#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVText.h"
#include "game/net/requests/TradeRequests.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Scene.h"

const LayoutBindings<PanelTradeItemInfo> PanelTradeItemInfo::s_bindings = {
    member("buyButton", &PanelTradeItemInfo::m_buyButton),
    member("getItemButton", &PanelTradeItemInfo::m_getItemButton),
    member("getMoneyButton", &PanelTradeItemInfo::m_getMoneyButton),
    member("iconLayer", &PanelTradeItemInfo::m_iconLayer),
    member("equipinfoLayer", &PanelTradeItemInfo::m_equipinfoLayer),
    member("levelLabel", &PanelTradeItemInfo::m_levelLabel),
    member("nameLabel", &PanelTradeItemInfo::m_nameLabel),
    member("priceLabel", &PanelTradeItemInfo::m_priceLabel),
    member("priceTitleLabel", &PanelTradeItemInfo::m_priceTitleLabel),
    member("timeLabel", &PanelTradeItemInfo::m_timeLabel),
    member("itemInfo", &PanelTradeItemInfo::m_itemInfo),
    member("attrInfo", &PanelTradeItemInfo::m_attrInfo),
    member("intensifyAttr", &PanelTradeItemInfo::m_intensifyAttr),
    member("itemType", &PanelTradeItemInfo::m_itemType),
    member("incomeLabel", &PanelTradeItemInfo::m_incomeLabel),
    member("incomeValue", &PanelTradeItemInfo::m_incomeValue),
    member("money1Icon", &PanelTradeItemInfo::m_money1Icon),
    member("incomeIcon", &PanelTradeItemInfo::m_incomeIcon),
    handler("onBuyPressed", &PanelTradeItemInfo::onBuyPressed),
    handler("onGetItemPressed", &PanelTradeItemInfo::onGetItemPressed),
    handler("onGetMoneyPressed", &PanelTradeItemInfo::onGetMoneyPressed),
};

namespace {

// Decides what the owner can do: take back a good on sale, collect the money for a sold one, and
// neither for a locked one.
enum Status { OnSale = 1, Locked = 2, Sold = 3 };

}  // namespace

void PanelTradeItemInfo::refreshViewByTradeGood(TAVTradeGood* good, bool /*unused*/, TradeItemInfoType type) {
    if (!good) return;
    // Must come before the refresh methods, as refreshTime and refreshOwn read m_good without
    // checking it.
    setTradeGood(good);
    const TAVItem* item = CGameData::instance()->getItem(good->m_goodID);
    if (!item || item->isMissing) return;
    showItem(*item, good->m_goodCount, good->m_itemImproveCount);
    setText(m_priceLabel, std::to_string(good->m_reqMoney1));
    refreshTime();
    if (type == Own)
        refreshOwn();
    else
        refreshBrowsed();
}

void PanelTradeItemInfo::refreshTime() {
    constexpr engine::Color3 kGreen{38, 120, 30}, kRed{190, 40, 20};
    // A time of 0 still counts as running and is shown in green; from -1 on the good is over and
    // the text turns red.
    const bool isOver = m_good->m_remainingTime < 0;
    if (!m_timeLabel) return;
    m_timeLabel->setString(isOver ? "已过期"
                                  : TAVText::getHourMinTimeText(m_good->m_remainingTime) + "后过期");
    m_timeLabel->setColor(isOver ? kRed : kGreen);
}

void PanelTradeItemInfo::refreshBrowsed() {
    constexpr float kHeightOfPrice = 40;  // only the price is shown there
    for (engine::Node* part :
         std::initializer_list<engine::Node*>{m_money1Icon, m_priceLabel, m_priceTitleLabel})
        if (part) part->setY(kHeightOfPrice);
    for (engine::Node* part : std::initializer_list<engine::Node*>{
             m_getItemButton, m_getMoneyButton, m_incomeIcon, m_incomeValue, m_incomeLabel})
        setShown(part, false);
    setShown(m_buyButton, true);
}

void PanelTradeItemInfo::refreshOwn() {
    // The time matters just while the good is on sale, so the label that refreshTime has filled is
    // hidden again for other statuses.
    setShown(m_timeLabel, m_good->m_status == OnSale);
    for (engine::Node* part :
         std::initializer_list<engine::Node*>{m_incomeIcon, m_incomeValue, m_incomeLabel})
        setShown(part, true);
    setText(m_incomeValue, std::to_string(m_good->getIncome()));
    updateSellButtonByStatus(m_good->m_status);
}

void PanelTradeItemInfo::updateSellButtonByStatus(int status) {
    setShown(m_buyButton, false);
    setShown(m_getMoneyButton, status == Sold);
    // Asks what the status is not, so a value outside the enum also offers taking back. Status 1
    // shows this button, 2 shows neither, and 3 shows the one for the money.
    setShown(m_getItemButton, status != Sold && status != Locked);
}

// ---- What the player does

void PanelTradeItemInfo::onBuyPressed() {
    // There is no good before the first refresh, and then a press does nothing.
    if (m_good) TradeRequests::sendBuyGood(m_good->m_id);
}

void PanelTradeItemInfo::onGetItemPressed() {
    // The view asks no other question, so confrimOkPressed doesn't need to check this number.
    constexpr int kTakeBack = 1;
    if (!m_good) return;
    TAVConfirmPopupView* question =
        Popups::showConfirm(scene(), kTakeBack, "确认下架该商品么？", !Popups::kHasCloseButton,
                            Popups::kTwoButtons, !Popups::kRed, this);
    // The question carries the good along, for confrimOkPressed to read.
    question->setSubject(m_good);
}

void PanelTradeItemInfo::confrimOkPressed(PanelConfirm* dialog) {
    // Taken from the dialog and not from m_good, which may have been replaced while the question
    // was open.
    auto* good = dialog->subject<TAVTradeGood>();
    if (!good) return;
    TradeRequests::sendTradeCancel(good->m_id);
    waitForReply(good);
}

void PanelTradeItemInfo::onGetMoneyPressed() {
    if (!m_good) return;
    TradeRequests::sendGetTradeMoney(m_good->m_id);
    waitForReply(m_good);
}

void PanelTradeItemInfo::waitForReply(TAVTradeGood* good) {
    TradeMgr::instance()->setCurrentGood(good);
    // Looks at the list as it is now; nothing here removes the good from it.
    if (TradeMgr::instance()->getSellTradeList().empty()) setVisible(false);
}
