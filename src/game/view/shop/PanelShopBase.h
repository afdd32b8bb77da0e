#pragma once

#include "game/view/shop/OfferPage.h"
#include "game/view/shop/ShopConfirmListener.h"

/// The page of a shop. The window sets the id of the shop before each new list:
///
///     page->setShopID(2);
///     page->setShopItemList(offers);
class PanelShopBase : public ShopViewPage<PanelShopBase>, public ShopConfirmListener {
public:
    void setShopID(int32_t id);  ///< After a change of the shop, the first offer is selected.
    int32_t getShopID() const { return m_shopID; }
    /// Shows the offers. Without offers the page is hidden, and its content doesn't change.
    void setShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshItemCount(int32_t leftCount, int32_t itemID);  ///< Changes all offers of this item.
    void refreshPlayerPoint();  ///< The player has paid with points: shows how many are left.

    void setSelectedTab(int tab) { m_tab = tab; }  ///< `tab` is the selected tab of the mall.
    void setBuyButtonText(const std::string& text);
    /// True for a shop that exchanges its offers instead of selling them. Offers that cost items are always
    /// exchanged.
    void setExchange(bool isExchange) { m_isExchange = isExchange; }
    bool getExchange() const;

    void confrimOkPressed() override;
    void onLoadCompleted() override;

private:
    void onBuyPressed() override;  ///< Asks first.
    void addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) override;
    void showTime(const TAVItem& item) override;

    /// The offer in the question to the player. It is stored, because the list may change before he answers.
    struct Order {
        int32_t shopID = 0;
        int32_t itemID = 0;
        int16_t count = 0;
        bool isExchange = false;
    };

    std::vector<engine::Ref<TAVShopItem>> m_offers;
    int32_t m_shopID = 0;
    int m_tab = 0;
    bool m_isExchange = false;
    Order m_order;
};
