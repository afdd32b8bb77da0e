/*
 * Declares the content of the purchase question, which gets its offer and number from outside and
 * reports consent through a ShopConfirmListener.
 */
#pragma once

#include "game/view/LayoutView.h"
#include "game/view/shop/ShopConfirmListener.h"

class TAVShopItem;

/// What the player is about to buy, and what it costs.
class PanelShopConfirm : public LayoutView<PanelShopConfirm> {
public:
    static constexpr const char* LAYOUT = "shopConfirm";
    static const LayoutBindings<PanelShopConfirm> s_bindings;

    // A null offer or an unknown item leaves the view as it was.
    void setViewByShopItem(const TAVShopItem* offer, int count);
    // The offer must not be null, as it is read without a test. Amounts are for all `count`
    // pieces, not for one.
    void refreshConsume(const TAVShopItem* offer, int count);
    void setListener(ShopConfirmListener* listener);  ///< Not kept.

private:
    void onBuyPressed();  ///< Tells the listener and closes the popup.

    engine::Weak<engine::Label> m_noticeLabel;
    engine::Weak<engine::Label> m_consumeLaber;
    engine::Weak<engine::Label> m_consumeText;
    engine::Weak<engine::Label> m_cost1;
    engine::Weak<engine::Label> m_cost2;
    engine::Weak<engine::Label> m_cost3;
    engine::Weak<engine::Label> m_costPoint;
    engine::Weak<engine::Sprite> m_money1Icon;
    engine::Weak<engine::Sprite> m_money2Icon;
    engine::Weak<engine::Sprite> m_money3Icon;
    engine::Weak<engine::Layer> m_itemIcon;
    // Weak, so this view doesn't keep the page alive, and it must be tested before each use.
    engine::Weak<ShopConfirmListener> m_listener;
};
