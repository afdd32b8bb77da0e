#pragma once

#include <utility>

#include "game/data/item/TAVShopItem.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// An offer in a list of two columns.
class PanelCellShopItem : public LayoutView<PanelCellShopItem> {
public:
    static constexpr const char* LAYOUT = "cellShopItemHalf";
    static constexpr engine::Size ROW_SIZE{220, 68};
    static const LayoutBindings<PanelCellShopItem> s_bindings;

    void setShopItem(const TAVShopItem* offer);
    void setHighlighted(bool highlighted);

private:
    /// The list tells the window. Without this handler the button wouldn't show that it is touched.
    void onItemPressed() {}
    bool showPrice(const TAVShopItem& offer);  ///< False when the picture of the money is missing.
    void showBadge(uint8_t badge);

    engine::Weak<engine::Button> m_button;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_moneyLabel;
    engine::Weak<engine::Sprite> m_moneyIcon;
    engine::Weak<engine::Sprite> m_tagIcon;
};

class PanelCellShopItemData : public ViewCellData<PanelCellShopItem> {
public:
    explicit PanelCellShopItemData(TAVShopItem* offer) : m_offer(offer) {}

    TAVShopItem* getShopItem() const { return m_offer; }
    /// With its type, as a shop may offer an item twice: for money, and for other items.
    std::pair<int32_t, int8_t> getID() const { return {m_offer->m_itemID, m_offer->m_type}; }

private:
    void fill(PanelCellShopItem* view) override { view->setShopItem(m_offer); }

    engine::Ref<TAVShopItem> m_offer;
};

class PanelCellShopItemTable : public ListLayer<PanelCellShopItemData> {
public:
    PanelCellShopItemTable() : ListLayer(2) {}

    void updateCellShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers) {
        showRecords(offers, NullRecord::IsLeftOut);
    }
};
