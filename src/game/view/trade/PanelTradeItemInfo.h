/*
 * Declares the view for the details of a good, which also listens for the answer to its own
 * question about taking the good back. The stored good ties it together: a refresh sets it, and
 * the helpers and buttons work on it. The parts of the layout are held weakly, the good by an
 * owning reference.
 */
#pragma once

#include "game/data/item/TAVTradeGood.h"
#include "game/view/LayoutView.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/trade/TradedItemInfo.h"

namespace engine {
class Button;
}

/// Details of a good, with buttons to buy it, to take it back, or to collect the money for it.
class PanelTradeItemInfo : public LayoutView<PanelTradeItemInfo, TradedItemInfo>,
                           public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "tradeItemInfoView";
    static const LayoutBindings<PanelTradeItemInfo> s_bindings;

    // Browsed offers the buy button, Own shows the income and the buttons that fit the status.
    enum TradeItemInfoType { Browsed = 0, Own = 1 };

    void refreshViewByTradeGood(TAVTradeGood* good, bool unused,
                                TradeItemInfoType type);  ///< A null good changes nothing.

    void confrimOkPressed(PanelConfirm* dialog) override;
    // Nothing to undo, because the request is sent only after OK.
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}
    virtual TAVTradeGood* getTradeGood() const { return m_good; }
    // Stores the good without redrawing; refreshViewByTradeGood does both.
    virtual void setTradeGood(TAVTradeGood* good) { m_good = good; }

private:
    void refreshTime();
    void refreshBrowsed();
    void refreshOwn();
    void updateSellButtonByStatus(int status);

    void onBuyPressed();
    void onGetItemPressed();
    void onGetMoneyPressed();
    void waitForReply(TAVTradeGood* good);

    engine::Weak<engine::Button> m_buyButton;
    engine::Weak<engine::Button> m_getItemButton;
    engine::Weak<engine::Button> m_getMoneyButton;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Label> m_priceTitleLabel;
    engine::Weak<engine::Label> m_timeLabel;
    engine::Weak<engine::Label> m_incomeLabel;
    engine::Weak<engine::Label> m_incomeValue;
    engine::Weak<engine::Sprite> m_money1Icon;
    engine::Weak<engine::Sprite> m_incomeIcon;

    engine::Ref<TAVTradeGood> m_good;
};
