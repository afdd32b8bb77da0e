#pragma once

#include "game/data/item/TAVShopItem.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/shop/PanelCellShopItem.h"

/// An offer in a list.
class PanelCellShopItemData : public ViewCellData<PanelCellShopItem> {
public:
    explicit PanelCellShopItemData(TAVShopItem* offer) : m_offer(offer) {}

    TAVShopItem* getShopItem() const { return m_offer; }
    int32_t getID() const { return m_offer->m_itemID; }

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
