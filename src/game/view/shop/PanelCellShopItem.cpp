/*
 * Fills one cell of the offer list with the item's name, icon, price and badge. setShopItem()
 * looks up the item and calls showPrice(), whose result decides whether the badge is updated. A
 * cell shows either a single money price or the type of the item, never both.
 */
#include "game/view/shop/PanelCellShopItem.h"

#include <algorithm>
#include <iterator>

#include "game/data/item/TAVItem.h"
#include "game/data/item/TAVShopItem.h"
#include "game/data/tables/CGameData.h"
#include "game/data/tables/TAVText.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/shop/CostRow.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellShopItem> PanelCellShopItem::s_bindings = {
    member("button", &PanelCellShopItem::m_button),
    member("iconLayer", &PanelCellShopItem::m_iconLayer),
    member("itemName", &PanelCellShopItem::m_itemName),
    member("itemType", &PanelCellShopItem::m_itemType),
    member("moneyLabel", &PanelCellShopItem::m_moneyLabel),
    member("moneyIcon", &PanelCellShopItem::m_moneyIcon),
    member("tagIcon", &PanelCellShopItem::m_tagIcon),
    handler("onItemPressed", &PanelCellShopItem::onItemPressed),
};

void PanelCellShopItem::setShopItem(const TAVShopItem* offer) {
    const TAVItem* item = offer ? CGameData::instance()->getItem(offer->m_itemID) : nullptr;
    // Without a known item the method stops before it changes anything, so the cell keeps its
    // content.
    if (!item || item->isMissing) return;
    setText(m_itemName, item->name);
    setText(m_itemType, TAVText::getItemClassText(item));
    ItemIcon::showIn(m_iconLayer, item->itemID);
    if (showPrice(*offer)) showBadge(offer->m_tag);
}

/// For an offer that costs items or points, the row shows the type of the item instead of the price.
bool PanelCellShopItem::showPrice(const TAVShopItem& offer) {
    const bool takesMoney = !offer.costsItems() && offer.m_gpoints <= 0;
    setShown(m_itemType, !takesMoney);
    setShown(m_moneyIcon, takesMoney);
    setShown(m_moneyLabel, takesMoney);
    const int32_t prices[] = {offer.m_money1, offer.m_money2, offer.m_money3};
    // Takes the first price above 0 in the order of CostRow::Money, so an offer with several
    // prices shows one of them here.
    const auto price = std::ranges::find_if(prices, [](int32_t each) { return each > 0; });
    // This counts as success, so the badge is still updated when there is no price to show.
    if (!takesMoney || price == std::end(prices)) return true;
    // The position in the array plus 1 is the number of the money. Prices of 0, 50 and 0 give
    // position 1, so the number is 2, which is CostRow::Gold, and the file is icon_money2.png.
    const std::string picture = CostRow::getMoneyFile(static_cast<int>(price - prices) + 1);
    if (!engine::Files::exists(picture)) return false;
    setPicture(m_moneyIcon, picture);
    setText(m_moneyLabel, std::to_string(*price));
    return true;
}

void PanelCellShopItem::showBadge(uint8_t badge) {
    constexpr const char* kNames[] = {"new", "recommend", "hot"};
    // Badges count from 1 and the names from 0, so badge 2 shows "recommend". 0 and numbers above
    // 3 hide the icon, which also removes the badge of an offer shown earlier in this cell.
    const bool hasBadge = badge >= 1 && badge <= std::size(kNames);
    setShown(m_tagIcon, hasBadge);
    if (hasBadge)
        setPicture(m_tagIcon,
                   engine::formatted("game/gui/panelResources/word/word_%s.png", kNames[badge - 1]));
}

void PanelCellShopItem::setHighlighted(bool highlighted) {
    if (m_button) m_button->setHighlighted(highlighted);
}
