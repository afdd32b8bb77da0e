#pragma once

#include <utility>

#include "game/data/item/TAVShopItem.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/shop/PanelCellShopItem.h"

/// An offer in a list.
class PanelCellShopItemData : public ViewCellData<PanelCellShopItem> {
public:
    explicit PanelCellShopItemData(TAVShopItem* offer) : m_offer(offer) {}

    TAVShopItem* getShopItem() const { return m_offer; }
    /// A shop may sell a thing, and take others for it, too.
    std::pair<int32_t, int8_t> getID() const { return {m_offer->m_itemID, m_offer->m_type}; }

private:
    void fill(PanelCellShopItem* view) override { view->setShopItem(m_offer); }

    engine::Ref<TAVShopItem> m_offer;
};

/// Offers in two columns.
class PanelCellShopItemTable : public ListLayer<PanelCellShopItemData> {
public:
    PanelCellShopItemTable() : ListLayer(2) {}

    void updateCellShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
        showRecords(offers, NullRecord::IsLeftOut);
    }
};
