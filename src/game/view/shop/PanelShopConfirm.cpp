/*
 * Shows the item and its full price in a question, and passes the player's consent to a listener.
 * setViewByShopItem() looks up the item and then has refreshConsume() lay out the costs in one
 * row. Unlike the offer page, this view has a place for gold. Pressing the button tells the
 * listener first and then closes the popup around the view.
 */
#include "game/view/shop/PanelShopConfirm.h"

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/shop/CostRow.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelShopConfirm> PanelShopConfirm::s_bindings = {
    member("noticeLabel", &PanelShopConfirm::m_noticeLabel),
    member("consumeLaber", &PanelShopConfirm::m_consumeLaber),
    member("consumeText", &PanelShopConfirm::m_consumeText),
    member("cost1", &PanelShopConfirm::m_cost1),
    member("cost2", &PanelShopConfirm::m_cost2),
    member("cost3", &PanelShopConfirm::m_cost3),
    member("costPoint", &PanelShopConfirm::m_costPoint),
    member("money1Icon", &PanelShopConfirm::m_money1Icon),
    member("money2Icon", &PanelShopConfirm::m_money2Icon),
    member("money3Icon", &PanelShopConfirm::m_money3Icon),
    member("itemIcon", &PanelShopConfirm::m_itemIcon),
    handler("onBuyPressed", &PanelShopConfirm::onBuyPressed),
};

void PanelShopConfirm::setViewByShopItem(const TAVShopItem* offer, int count) {
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    // Nothing changes without an item, and refreshConsume() is reached only with an offer that
    // isn't null.
    if (!item) return;
    setText(m_noticeLabel, "确认购买：" + item->name + "吗？");
    ItemIcon::showIn(m_itemIcon, item->itemID);
    refreshConsume(offer, count);
}

void PanelShopConfirm::refreshConsume(const TAVShopItem* offer, int count) {
    // The costs below show just the parts they use, so a second call with another offer would
    // otherwise leave old amounts visible.
    for (engine::Node* part : std::initializer_list<engine::Node*>{
             m_money1Icon, m_cost1, m_money2Icon, m_cost2, m_money3Icon, m_cost3, m_costPoint})
        setShown(part, false);
    CostRow row(m_money1Icon);
    if (!row.add(CostRow::Diamonds, m_money1Icon, m_cost1, offer->m_money1, count)) return;
    if (!row.add(CostRow::Gold, m_money2Icon, m_cost2, offer->m_money2, count)) return;
    if (!row.add(CostRow::Silver, m_money3Icon, m_cost3, offer->m_money3, count)) return;
    if (offer->m_gpoints > 0)
        row.addText(m_costPoint, "积分 " + std::to_string(int64_t{offer->m_gpoints} * count));
    // An offer without money or points still gets a text in the row, so the price isn't blank.
    if (!offer->costsMoney() && offer->m_gpoints <= 0) row.addText(m_cost1, "无");
    setShown(m_consumeLaber, offer->costsItems());
    setShown(m_consumeText, offer->costsItems());
    setText(m_consumeLaber, CostRow::getThingsText(*offer, count));
}

void PanelShopConfirm::setListener(ShopConfirmListener* listener) {
    m_listener = listener;
}

void PanelShopConfirm::onBuyPressed() {
    // The popup is looked up while this view is still inside it. The reference also keeps it alive
    // through the listener's call and its own removal, so it isn't destroyed while this method
    // runs.
    const engine::Ref<TAVBasePopupView> popup = TAVBasePopupView::around(this);
    // The listener may be gone by now, for example when its page was closed. The popup then closes
    // without a purchase.
    if (m_listener) m_listener->confrimOkPressed();
    if (popup) popup->removeFromParent();
}
