#pragma once

#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/shop/OfferPage.h"

/// The page on which the player exchanges fame for goods.
class PanelLadderExchange : public ShopViewPage<PanelLadderExchange>, public PanelConfirmListener {
public:
    static constexpr int32_t SHOP = 5;  ///< The id of the shop with the offers.

    void refreshLadderExchangeView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshLadderExchangeItemInfo() { refreshInfoView(getSelectedOffer()); }  ///< The player has paid.

    void refreshConsume(const TAVShopItem* offer) override;
    void onLoadCompleted() override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    /// The offer in the question to the player. It is stored, because the list may change before he answers.
    struct Order {
        int32_t itemID = 0;
        int16_t count = 0;
    };

    void onBuyPressed() override;
    void addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) override;
    void send() const;

    Order m_order;
};
