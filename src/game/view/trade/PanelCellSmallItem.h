/*
 * Brings together the low row view of a bag item, its row data and the list. updateCellItemList
 * hands the items to showRecords, and the row data passes its item to the view in fill.
 */
#pragma once

#include <vector>

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A low row of a list of bag items.
class PanelCellSmallItem : public LayoutView<PanelCellSmallItem> {
public:
    static constexpr const char* LAYOUT = "cellSmallItem";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellSmallItem> s_bindings;

    void setCellSmallItem(const TAVPlayerItem* item);

private:
    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
};

class PanelCellSmallItemData : public ViewCellData<PanelCellSmallItem> {
public:
    explicit PanelCellSmallItemData(TAVPlayerItem* item) : m_item(item) {}

    TAVPlayerItem* getPlayerItem() const { return m_item; }

private:
    void fill(PanelCellSmallItem* view) override { view->setCellSmallItem(m_item); }

    // The Ref keeps the item alive as long as its row data, even if the bag drops it.
    engine::Ref<TAVPlayerItem> m_item;
};

class PanelCellSmallItemTable : public ListLayer<PanelCellSmallItemData> {
public:
    void updateCellItemList(const std::vector<engine::Ref<TAVPlayerItem>>& items) {
        // The records are pointers here and could be null, so a rule for null is needed.
        showRecords(items, NullRecord::IsLeftOut);
    }
};
