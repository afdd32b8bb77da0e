#pragma once

#include <cstdint>
#include <vector>

#include "game/data/item/TAVShopItem.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

class PanelShopBase;

/// The two shops in the hall of a guild. Players pay with diamonds in one, and with guild points in the
/// other. Each shop asks the server for its offers once, when it is first opened.
class TAVGuildShopView : public TAVBasePopupView, public TAVTabViewListener {
public:
    static TAVGuildShopView* createView();
    TAVGuildShopView();

    /// Fills the open shop.
    void updateCurShopItemView(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshPlayerPoint();                   ///< The player has paid with guild points.
    void setCurShopViewVisible(bool isVisible);  ///< Shows or hides the page of the open tab.

    // Whether the server has been asked for the offers
    void setMoeny1ShopInit(bool isAsked) { m_isMoney1ShopAsked = isAsked; }
    bool getMoeny1ShopInit() const { return m_isMoney1ShopAsked; }
    void setPointShopInit(bool isAsked) { m_isPointShopAsked = isAsked; }
    bool getPointShopInit() const { return m_isPointShopAsked; }

    void onTabPressed(int index) override;
    void onClose() override;  ///< Back to the map.

private:
    PanelShopBase* currentPage() const;

    engine::Ref<PanelShopBase> m_money1Page;
    engine::Ref<PanelShopBase> m_pointPage;
    int32_t m_shopID;
    bool m_isMoney1ShopAsked = false;
    bool m_isPointShopAsked = false;
};
