#pragma once

#include "game/view/shop/OfferPage.h"
#include "game/view/shop/ShopConfirmListener.h"

/// The page of a shop. The window that holds it names the shop, before each list:
///
///     page->setShopID(2);
///     page->setShopItemList(offers);
class PanelShopBase : public ShopViewPage<PanelShopBase>, public ShopConfirmListener {
public:
    void setShopID(int32_t id);  ///< Another one begins with its first offer selected.
    int32_t getShopID() const { return m_shopID; }
    /// From the first one on. Without offers the page hides, and stays as it is behind that.
    void setShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshItemCount(int32_t leftCount, int32_t itemID);  ///< Of every offer with that item.
    void refreshPlayerPoint();  ///< The player has paid with points: shows how many are left.

    void setSelectedTab(int tab) { m_tab = tab; }  ///< Of the mall.
    void setBuyButtonText(const std::string& text);
    /// Offers are exchanged, not sold. Those that take things always are.
    void setExchange(bool isExchange) { m_isExchange = isExchange; }
    bool getExchange() const;

    void confrimOkPressed() override;
    void onLoadCompleted() override;

private:
    void onBuyPressed() override;  ///< Asks first.
    void addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) override;
    void showTime(const TAVItem& item) override;

    /// What the player is asked about: the list may change meanwhile.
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
